/*
 * Shows the damage rank of a devil boss and, in the player box, either the player under attack or
 * the leader of the rank. Rank news replace rankData, which then feeds the small rank, the leader,
 * the detail dialog and the attack on the leader. The base screen redraws the player box on
 * changes of target and hp, so fillPlayerBox works from the stored rank and not from an event.
 */
import { Scene } from '../../../core/screen/Scene';
import { BattleEvent, BossBattleType } from '../../../defs/enums/battle';
import * as Lang from '../../../defs/lang';
import type { RankRow } from '../../../defs/protocol/battleMessages';
import { screens } from '../../../defs/screens/screens';
import type { Row } from '../../../defs/tables/access';
import { c_bossOther_startTime } from '../../../defs/tables/columns';
import { id_c_msgCode } from '../../../defs/tables/rowIds';
import { nextStart } from '../../../rules/bossEntries';
import { formatByWan } from '../../../rules/text/numbers';
import { DevilBossBattleUI } from '../../../ui/battle';
import { BattleMgr } from '../../BattleMgr';
import { running } from '../BossBattle';
import { DevilBattle } from '../DevilBattle';
import { leaveTo, PAGES } from '../leaving';
import { BattleScoreRank } from './BattleScoreRank';
import { FieldHud } from './FieldHud';
import { awaitBoss, showPlayer } from './panels';

/** Names begin with their server and a point. */
const withoutServer = (name: string): string => name.slice(name.indexOf('.') + 1);

/** The screen of a devil boss. In the place of an owner it shows who leads in damage. */
export class DevilBossBattle extends FieldHud(DevilBossBattleUI, {
  kind: BossBattleType.devilBoss,
  title: Lang.damageRanks,
  ownPlace: Lang.devilMyRank,
  leaving: id_c_msgCode.exitDevilBoss,
  leave: () => leaveTo(PAGES.devil),
}) {
  private rankData: readonly RankRow[] = [];

  override onAwake(): void {
    super.onAwake();
    this.hear(BattleEvent.evt_boss_damage_rank, this.updateRank);
    this.hear(BattleEvent.evt_boss_refresh_time, this.checkDevilFieldTime);
    // Comes after the listeners, so that a refresh time announced by this call is heard.
    running(DevilBattle)?.showBossFieldRefreshTime();
  }

  private get leaderId(): number | undefined {
    // Relies on the ranks arriving with the highest damage first. It is undefined while the rank
    // is empty.
    return this.rankData.at(0)?.userId;
  }

  fillPlayerBox(): void {
    // A player under attack goes before the leader. If the player attacks 7 while 5 leads, 7 is
    // shown and both buttons are hidden. Without a target 5 is shown, with the clear button if 5
    // is the player himself and the fight button otherwise.
    const { attackedPlayer, leaderId } = this;
    const isLeading = leaderId === BattleMgr.userId;
    showPlayer(this, attackedPlayer ?? leaderId);
    this.m_img_FightOwner.visible = !attackedPlayer && !isLeading;
    this.m_img_ClearDamage.visible = !attackedPlayer && isLeading;
  }

  private updateRank(ranks: readonly RankRow[]): void {
    const { userId: ownId, userName } = BattleMgr;
    const names = new Map(
      running(DevilBattle)
        ?.getListInBattle()
        .map(({ id, name }) => [id, name]),
    );
    // Set last, so the player has a name in the rank even when his own role is not in the battle's
    // list.
    names.set(ownId, userName);
    const rows = ranks.flatMap(({ userId, hurt }) => {
      const name = names.get(userId);
      // A rank row has only an id, so one whose name is not found is dropped. "S1.Ann" becomes
      // "Ann", and a name without a point stays whole, since indexOf gives -1 and the slice then
      // begins at 0.
      return name ? [[withoutServer(name), formatByWan(hurt, 0, 1)] as const] : [];
    });
    // Must be stored before updatePlayerBox, which reads the leader from it.
    this.rankData = ranks;
    this.showRank(
      rows,
      ranks.findIndex(({ userId }) => userId === ownId),
    );
    this.updatePlayerBox();
  }

  private checkDevilFieldTime(row: Row<'c_bossOther'>): void {
    const starts = row[c_bossOther_startTime];
    // A row without start times passes its empty value on instead of a next start.
    awaitBoss(this.m_txt_Refresh, starts && nextStart(starts), Lang.bossComesIn);
  }

  onClickTxtDetail(): void {
    const battleType = BattleScoreRank.battleType.devilBattle;
    Scene.loadDialog(screens.BattleScoreRank.url, false, { battleType, listGRank: this.rankData });
  }

  onClickImgFightOwner(): void {
    // The leader stands in for an owner here, so his id is given explicitly.
    running(DevilBattle)?.attackOwner(this.leaderId);
  }

  onClickImgClearDamage(): void {
    running(DevilBattle)?.clearDamage();
  }
}
