/*
 * Shows how a fight against the guild boss ended and leaves it on OK or through autoPress. The
 * guild's place decides whether there is a prize, the player's own place which one. Whoever sees
 * no rewards reads instead how his guild scored.
 */
import * as Lang from '../../../defs/lang';
import type { ResultRecord } from '../../../defs/protocol/battleMessages';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import { running } from '../../../battle/boss/BossBattle';
import { CSGuildBattle } from '../../../battle/boss/CSGuildBattle';
import { BattleMgr } from '../../../battle/BattleMgr';
import { getCSGuildBossReward } from '../../../rules/item/lootLists';
import { formatByWan } from '../../../rules/text/numbers';
import { BossCSGuildResultUI } from '../../../ui/zel';
import { autoPress } from './autoPress';
import { backdrop, showPlace, showRewards } from './resultParts';

const TRUE_FORM = 995001;
const WINNERS = 3;

/** How near the own guild has come to a reward. */
function ownScore(): string {
  const guilds = running(CSGuildBattle)?.guildRanks ?? [];
  const place = guilds.findIndex(({ guildId }) => guildId === BattleMgr.guildId);
  // A guild that is not on the list has place -1, which finds no entry and so scores 0.
  const score = guilds[place]?.score ?? 0;
  const lines = [
    getLang(Lang.devilGuildRank, place < 0 ? getLang(Lang.none) : place + 1),
    getLang(Lang.guildScore, formatByWan(score)),
  ];
  // The third guild sets the mark: at 50000 against an own 30000, 20000 are missing. With fewer
  // than three guilds, or an own score at least as high, the line is left out.
  const last = guilds[WINNERS - 1];
  if (last && last.score > score) lines.push(getLang(Lang.scoreToPrizes, formatByWan(last.score - score)));
  return [...lines, getLang(Lang.prizesForScorers)].join('\n');
}

/** The end of a fight against the guild boss; only the first guilds win something. */
export class BossCSGuildResult extends BossCSGuildResultUI {
  static url = screens.BossCSGuildResult.url;

  override onOpened({ rank = -1, grank = -1, rank1GuildName = '', bossNpcId }: Partial<ResultRecord>): void {
    // Places count from 0, so 0 to 2 win and the default -1 does not.
    const hasWon = grank >= 0 && grank < WINNERS;
    this.m_img_Bg.skin = backdrop(hasWon ? 'battle_win_bg2' : 'battle_fail_bg2');
    if (hasWon) showPlace(this.m_img_Rank, this.m_txt_Rank, grank + 1);
    showRewards(this.m_list_Reward, hasWon ? getCSGuildBossReward(rank, bossNpcId === TRUE_FORM) : []);
    // Depends on the list's visibility after showRewards, so it must stay below that call.
    this.m_txt_Own.text = this.m_list_Reward.visible ? '' : ownScore();
    this.m_txt_Name.text = rank1GuildName;
    autoPress(this.m_btn_OK, () => this.onClickBtnOK());
  }

  onClickBtnOK(): void {
    BattleMgr.backToNormalBattle();
    this.close();
  }
}
