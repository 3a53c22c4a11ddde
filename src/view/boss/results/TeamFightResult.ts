/*
 * Shows the player's place, experience and loot after a team fight, then leads back to the normal
 * battle. All the content is written once, in onOpened, from the result and the ranking. The OK
 * button and the countdown on it end in the same method, so leaving works alike with or without a
 * click.
 */
import { Game } from '../../../core/app/Game';
import { GameEvent } from '../../../defs/enums/app';
import * as Lang from '../../../defs/lang';
import type { ResultRecord } from '../../../defs/protocol/battleMessages';
import { LinkMainId } from '../../../defs/screens/links';
import { screens } from '../../../defs/screens/screens';
import { c_bossOther_expAward } from '../../../defs/tables/columns';
import { getLang } from '../../../defs/util/lang';
import { getBossCfg } from '../../../defs/util/rowReaders';
import { BattleMgr } from '../../../battle/BattleMgr';
import { getBossFightResultItems } from '../../../rules/item/lootLists';
import { TeamFightResultUI } from '../../../ui/zel';
import { autoPress } from './autoPress';
import { cheerOwner, showPlace, showRewards } from './resultParts';

type Outcome = readonly [result: Partial<ResultRecord>, ranking?: readonly { userId: number }[] | undefined];

/** The end of a fight against an all-people boss. */
export class TeamFightResult extends TeamFightResultUI {
  static url = screens.TeamFightResult.url;

  override onOpened([{ bossNpcId = 0, items, exp, owner }, ranking = []]: Outcome): void {
    // An absent player gives -1 and so place 0, while index 2 gives place 3.
    const place = ranking.findIndex(({ userId }) => userId === BattleMgr.userId) + 1;
    showPlace(this.m_img_Rank, this.m_txt_Rank, place);
    // This must follow showPlace, which has just written the bare 0 into the label.
    if (place === 0) this.m_txt_Rank.text = getLang(Lang.unranked);
    // With || an exp of 0 also falls back to the boss's table row, and then to 0.
    this.m_txt_Exp.text = exp || (getBossCfg(bossNpcId)?.[c_bossOther_expAward] ?? 0);
    showRewards(this.m_list_Reward, getBossFightResultItems(items));
    autoPress(this.m_btn_OK, () => this.onClickBtnOK());
    cheerOwner(owner);
  }

  onClickBtnOK(): void {
    this.close();
    // A guided fight skips the link to the boss screen, but the normal battle resumes in both
    // cases.
    if (!BattleMgr.isGuideBossBattle) Game.instance.emit(GameEvent.evt_linkTo, LinkMainId.BossWar);
    BattleMgr.backToNormalBattle();
  }
}
