/*
 * Leads a team through a chain of boss maps, with one battle object for the whole way. startReady
 * joins or creates a team, and on_syncTeam then keeps the member list and opens the team dialog
 * once. Each on_noticeEnterMap stores its notice, resets what belonged to the previous map and
 * enters the next; the looks to load and the request to enter are taken from that notice. The
 * fight ends with on_syncOver, and leaving the team is part of dtor.
 */
import { Game } from '../../core/app/Game';
import { Scene } from '../../core/screen/Scene';
import { BattleEvent, BattleState, BattleType, BossBattleType } from '../../defs/enums/battle';
import * as Lang from '../../defs/lang';
import type { BattleNews, EnterData, MonsterRecord, TeamMember } from '../../defs/protocol/battleMessages';
import { screens } from '../../defs/screens/screens';
import { c_bossOther_littleMonster, c_bossOther_nextCopy } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getBossCfg } from '../../defs/util/rowReaders';
import { readNumbers } from '../../rules/text/parameters';
import { BattleMgr } from '../BattleMgr';
import { type Look, looksOfMonsters } from '../looks';
import { CNameRender } from '../world/bars/CNameRender';
import { kinds } from '../world/kinds';
import { World } from '../world/World';
import { BossBattle } from './BossBattle';

/**
 * The boss comes first and his servants follow: boss 12 with servants 31 and 32 gives 12, 31, 32.
 */
const withServants = (bossId: number): number[] => [
  bossId,
  ...readNumbers(getBossCfg(bossId)?.[c_bossOther_littleMonster]),
];

/** A team's way along the chain of cooperative bosses. It gathers first; the service then calls it to each map. */
export class CooperateBattle extends BossBattle {
  override readonly kind = kinds.cooperate;
  teamList: readonly TeamMember[] = [];
  private isTeamViewCreated = false;
  private isHudAskedFor = false;
  private notice: BattleNews['noticeEnterMap'] | undefined;

  constructor() {
    super(BattleType.boss, BossBattleType.cooperate);
  }

  /**
   * Before the first team message the list is empty, so this is false.
   */
  get isLeader(): boolean {
    return this.teamList.some(({ id, isLeader }) => isLeader && id === BattleMgr.userId);
  }
  /**
   * A team counts as present as soon as its list contains a leader.
   */
  get isInTeam(): boolean {
    return this.teamList.some(({ isLeader }) => isLeader);
  }

  override dtor(): void {
    super.dtor();
    this.battleEntity.leaveTeam();
  }

  // ---- the team

  protected override startReady(params: EnterData): void {
    // No fight takes place while the team gathers, so the roles in the world must not act on their
    // own.
    World.instance.enableAI(false);
    this.enterData = params;
    this.bossId = params.bossId ?? 0;
    // A team id in the parameters means joining that team; without one, or with 0, a new team is
    // made for the chosen boss.
    if (params.teamId) this.battleEntity.joinTeam(params.teamId);
    else this.battleEntity.createTeam(this.bossId);
  }

  on_syncTeam(team: BattleNews['syncTeam']): void {
    Game.instance.showWaiting(false);
    // The first message opens the dialog with the team as its data; later ones reach it as events.
    if (this.isTeamViewCreated) BattleMgr.emit(BattleEvent.evt_team_info_change, team);
    else Scene.loadDialog(screens.TeamOrganize.url, false, team);
    // From here on a tip no longer counts as a refusal, so on_syncTips leaves the player where he
    // is.
    this.isTeamViewCreated = true;
    this.teamList = team?.memberList ?? [];
    BattleMgr.emit(BattleEvent.evt_boss_userList_change);
  }

  /** Before there is a team, a tip is its refusal. */
  override on_syncTips(news: BattleNews['syncTips']): void {
    super.on_syncTips(news);
    if (!this.isTeamViewCreated) this.returnToField();
  }

  on_beKickTeam(): void {
    Game.instance.error(getLang(Lang.kickedFromTeam));
    Scene.showRootView(true, false, false);
    this.returnToField();
  }

  // ---- its maps

  on_noticeEnterMap(notice: BattleNews['noticeEnterMap']): void {
    // Has to be stored before enterMap, because expected, extras and onMapLoaded read the notice
    // without checking that it is there.
    this.notice = notice;
    this.mapId = notice.mapId;
    // Set before loadBattleUI, which does nothing in any other state.
    this.state = BattleState.fighting;
    // The entrance and the players belong to the map that is being left.
    this.entrance = undefined;
    this.userListObj.clear();
    this.loadBattleUI();
    this.enterMap();
  }

  /** One screen serves all maps, from the first on. */
  protected override loadBattleUI(): void {
    if (this.state !== BattleState.fighting || this.isHudAskedFor) return;
    this.isHudAskedFor = true;
    super.loadBattleUI();
  }

  protected override get expected(): readonly number[] {
    return withServants(this.notice!.id);
  }

  protected override get extras(): readonly Look[] {
    // The looks of the next boss and his servants are named as extras while the present one is
    // still being fought. A next id of 0 or a missing row gives none.
    const next = getBossCfg(this.notice!.id)?.[c_bossOther_nextCopy];
    return next ? looksOfMonsters(withServants(next)) : [];
  }

  protected override onMapLoaded(): void {
    // The entry is asked for once the map is there, with the id and type from the latest notice.
    this.askToEnter({ id: this.notice!.id, mapType: this.notice!.type });
  }

  override on_syncEnter(news: BattleNews['syncEnter']): void {
    if (news.monsterList) this.createMonsters(news.monsterList);
    super.on_syncEnter(news);
  }

  /**
   * Newcomers are not announced in this fight.
   */
  protected override showNewEnterUsers(): void {}

  on_syncMonsterList({ monsterList = [] }: Partial<BattleNews['syncMonsterList']>): void {
    if (monsterList.length > 0) this.createMonsters(monsterList);
  }

  protected override createMonsters(list: readonly MonsterRecord[]): void {
    for (const record of list) {
      const monster = this.createMonster(record);
      if (monster) World.instance.createNameView(monster, CNameRender.other);
    }
    // Sent once for the whole list, also when no monster could be created.
    BattleMgr.emit(BattleEvent.evt_boss_userList_change);
  }

  override on_syncOver(news: BattleNews['syncOver']): void {
    // Only ret 1 brings the result event; the battle ends in either case.
    if (news.ret === 1) BattleMgr.emit(BattleEvent.evt_battle_result, news);
    this.end(false);
  }
}
