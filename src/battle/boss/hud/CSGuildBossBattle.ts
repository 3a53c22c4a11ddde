/*
 * Runs the guild boss's screen on top of FieldHud, which gets its titles, kind and way out as
 * options. Battle events feed it: rank news updates the guild scores, and each update of the lists
 * also renews the marks on swords being gathered. Players' ranks are merely kept here until the
 * player opens the full ranking.
 */
import { Scene } from '../../../core/screen/Scene';
import { BattleEvent, BossBattleType } from '../../../defs/enums/battle';
import * as Lang from '../../../defs/lang';
import { GatherStatus, type RankRow, type ResultRecord } from '../../../defs/protocol/battleMessages';
import { screens } from '../../../defs/screens/screens';
import { id_c_msgCode } from '../../../defs/tables/rowIds';
import { formatByWan } from '../../../rules/text/numbers';
import { CSGuildBossBattleUI } from '../../../ui/battle';
import { BattleMgr } from '../../BattleMgr';
import { BossBattle, running } from '../BossBattle';
import { CSGuildBattle } from '../CSGuildBattle';
import { leaveTo, PAGES } from '../leaving';
import { ownTarget, type RoleInfo, rolesOf } from '../roles';
import { BattleScoreRank, type RankNews } from './BattleScoreRank';
import { FieldHud } from './FieldHud';
import { showPlayer } from './panels';
import { Pickings } from './Pickings';

/** The screen of the guild boss: the guilds' scores, the players of other guilds, and the swords. */
export class CSGuildBossBattle extends FieldHud(CSGuildBossBattleUI, {
  kind: BossBattleType.csGuildBoss,
  listsBoss: true,
  title: Lang.guildScoreRanks,
  ownPlace: Lang.devilGuildRank,
  leaving: id_c_msgCode.tuichu,
  leave: () => leaveTo(PAGES.guildBoss),
}) {
  private listPRank: readonly RankRow[] = [];
  private readonly pickings = new Pickings(15, 100);

  override get resultUrl(): string {
    return screens.BossCSGuildResult.url;
  }

  override onAwake(): void {
    super.onAwake();
    // The short board is redrawn from this event, while the full ranking listens to one of its
    // own.
    this.hear(BattleEvent.evt_boss_damage_rank, this.updateRank);
    // The boss has another name and head once he shows his shape.
    this.hear(BattleEvent.evt_boss_monster_change, () => this.updateOwnTarget(ownTarget()?.id));
  }

  override onDestroy(): void {
    // An empty list takes the marks down before the rest of the screen goes.
    this.pickings.show([]);
    super.onDestroy();
  }

  fillPlayerBox(): void {
    showPlayer(this, this.attackedPlayer);
  }

  override mayAttack({ guildId }: RoleInfo): boolean {
    return guildId !== BattleMgr.guildId;
  }

  override updateLists(): void {
    super.updateLists();
    const all = running(BossBattle)?.getListInBattle() ?? [];
    // The complete set is handed over each time, so a sword that is no longer being gathered is
    // simply absent from it. Without a running fight the list is empty.
    const held = all.filter(({ gatherStatus }) => gatherStatus === GatherStatus.gathering);
    this.pickings.show(
      held.map(({ id, holdingUserId, gatherStatusEndTime }) => ({
        id,
        holderId: holdingUserId,
        secondsLeft: gatherStatusEndTime,
        view: rolesOf(id)[0].transform,
      })),
    );
  }

  private updateRank({ syncRanks, syncGuildRanks }: RankNews): void {
    // Stored before the return below, because news may hold players' ranks and no guilds.
    this.listPRank = syncRanks ?? this.listPRank;
    if (!syncGuildRanks) return;
    this.showRank(
      syncGuildRanks.map(({ guildName, score }) => [guildName, formatByWan(score, 0)]),
      syncGuildRanks.findIndex(({ guildId }) => guildId === BattleMgr.guildId),
    );
  }

  override battleResult(result: ResultRecord): void {
    Scene.loadDialog(screens.BossCSGuildResult.url, false, result);
  }

  onClickTxtDetail(): void {
    const { listPRank } = this;
    // The guilds come from the battle and the players from this screen. If either is still empty,
    // the dialog opens with an empty list and fills with later news.
    const listGRank = running(CSGuildBattle)?.guildRanks ?? [];
    const battleType = BattleScoreRank.battleType.csGuildBoss;
    Scene.loadDialog(screens.BattleScoreRank.url, false, { battleType, listGRank, listPRank });
  }
}
