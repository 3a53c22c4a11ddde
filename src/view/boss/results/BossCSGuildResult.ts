import type { ResultRecord } from '../../../defs/protocol/battleMessages';
import { screens } from '../../../defs/screens/screens';
import { BattleMgr } from '../../../battle/BattleMgr';
import { getCSGuildBossReward } from '../../../rules/item/lootLists';
import { BossCSGuildResultUI } from '../../../ui/zel';
import { autoPress } from './autoPress';
import { backdrop, showPlace, showRewards } from './resultParts';

const TRUE_FORM = 995001;
const WINNERS = 3;

/** The end of a fight against the guild boss; only the first guilds win something. */
export class BossCSGuildResult extends BossCSGuildResultUI {
  static url = screens.BossCSGuildResult.url;

  override onOpened({ rank = -1, grank = -1, rank1GuildName = '', bossNpcId }: Partial<ResultRecord>): void {
    const hasWon = grank >= 0 && grank < WINNERS;
    this.m_img_Bg.skin = backdrop(hasWon ? 'battle_win_bg2' : 'battle_fail_bg2');
    if (hasWon) showPlace(this.m_img_Rank, this.m_txt_Rank, grank + 1);
    showRewards(this.m_list_Reward, hasWon ? getCSGuildBossReward(rank, bossNpcId === TRUE_FORM) : []);
    this.m_txt_Name.text = rank1GuildName;
    autoPress(this.m_btn_OK, () => this.onClickBtnOK());
  }

  onClickBtnOK(): void {
    BattleMgr.backToNormalBattle();
    this.close();
  }
}
