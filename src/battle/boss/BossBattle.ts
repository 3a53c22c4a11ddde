import { clock } from '../../platform/clock/Clock';
import { random } from '../../platform/clock/random';
import type { PointerNotice } from '../../platform/input/PointerNotice';
import type { Point } from '../../platform/node/geometry';
import { dialogs } from '../../platform/screen/dialogs';
import { stage } from '../../platform/stage/Stage';
import { escapeMarkup } from '../../platform/text/markup';
import { Music } from '../../defs/consts/sounds';
import { BattleEvent, BattleState, BattleType } from '../../defs/enums/battle';
import {
  Action,
  CpType,
  Direction,
  EGroup,
  EntityEvent,
  EType,
  RoleType,
  WorldEvent,
} from '../../defs/enums/world';
import { cmdID } from '../../defs/models/battleEntity';
import type {
  BattleNews,
  BossRecord,
  ChestRecord,
  EnterData,
  HurtRecord,
  MapData,
  MonsterRecord,
  OwnRecord,
  PlayerRecord,
} from '../../defs/protocol/battleMessages';
import * as Lang from '../../defs/lang';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_t_monster,
  cfg_t_skill,
  t_skill_casterEffect,
  t_skill_targetEffect,
} from '../../defs/tables/columns';
import { getLang, type TextId } from '../../defs/util/lang';
import { REVIVE_WAIT } from '../../rules/revival';
import { Game } from '../../core/app/Game';
import type { Entity } from '../../core/ecs/Entity';
import { doCmd } from '../../core/model/commands';
import { afterFrame, ANSWER_TIMEOUT } from '../../core/net/timeouts';
import { Scene } from '../../core/screen/Scene';
import type { BattleEntity, BattleListener } from '../../model/boss/BattleEntity';
import { Battle, type BattleParams, LOOK_EVERY } from '../Battle';
import { BattleMgr } from '../BattleMgr';
import { createEnterEffect } from '../field/arrival';
import { addWordAnime } from '../field/speech';
import { fetchLooks, loadLooks, type Look, lookOfMonster } from '../looks';
import { MapView } from '../MapView';
import { FightRevive } from '../screens/FightRevive';
import type { CMonsterAI } from '../world/ai/CMonsterAI';
import { SAI } from '../world/ai/SAI';
import { BossFightBar } from '../world/bars/BossFightBar';
import { CNameRender } from '../world/bars/CNameRender';
import { SCenterCam } from '../world/camera/SCenterCam';
import { createEffect } from '../world/effect/createEffect';
import type { TeamOptions } from '../world/factory/createTeam';
import { roleOf } from '../world/fight/componentsOf';
import { AT_FEET } from '../world/fight/showHit';
import { type FightKind, kinds } from '../world/kinds';
import { isOwnHero } from '../world/role/sideOf';
import type { HurtData } from '../world/fight/HurtData';
import { showRevive } from '../world/fight/showHurt';
import { distance } from '../world/geometry';
import type { CMovement } from '../world/move/CMovement';
import { SMovement } from '../world/move/SMovement';
import { part } from '../world/part';
import { CAnimRender } from '../world/render/CAnimRender';
import { drawnX, drawnY, RoleSprite } from '../world/render/RoleSprite';
import { SRole } from '../world/role/SRole';
import { World } from '../world/World';
import { Approach } from './Approach';
import { EnterBanners } from './EnterBanners';
import { HurtReports } from './HurtReports';
import { MoveReports } from './MoveReports';
import {
  aimAt,
  aiOf,
  bossEntity,
  bossInfo,
  hpOf,
  infoOf,
  obey,
  type RoleInfo,
  rolesOf,
  type TargetRequest,
} from './roles';
import { Shield } from './Shield';

/** What the world tells of every hit and heal. */
export interface Hit {
  attack: Entity | undefined;
  target: Entity | undefined;
  hurtData: HurtData;
}

const USUAL_MAP = 13;
const OTHERS = [EGroup.enemy, EGroup.other];
const DEATH_DELAY = 800;
/**
 * Milliseconds that the player waits for pictures of his enemies before he enters. Until then nobody can strike him.
 */
const PATIENCE = 8000;
/** On a map that shows already his heroes wait so long for the pictures of a boss, and then attack him without. */
const BOSS_PATIENCE = 3000;
export const CHEST_LOOK = 558;
/** Whoever opens a chest stands right on its place. It is drawn this much lower, so that it covers only his feet. */
const BEFORE_FEET = 44;
const SCATTER = { skill: 724, reach: 160, ms: 100 };
/** An illusion boss lets go of a target this many pixels beyond what he sees. */
const LETS_GO = 100;
/** When the heroes have lost their target, the leader asks the player for another: how much later, and for how long. */
const ORDERS = { after: 1500, shown: 1500 };

const walk = (role: Entity | undefined, { x, y }: Readonly<Point>): void =>
  role?.getComponent<CMovement>(CpType.Movement)?.pos(x, y);

export function fighterOf(role: Entity): HurtRecord['attack'] {
  const { id, type } = role.get<HurtRecord['attack']>('info')!;
  return type === RoleType.monster ? { id, type } : { id, type, heroId: role.get<number>('heroId') };
}

/**
 * A fight against a boss on a map that players share. The battle service keeps hit points, owner, deaths and the
 * result; this turns what it says into roles and events for the screen, and reports moves, targets and hits.
 * It runs the field and the secret boss, and is the base of all other kinds.
 */
export class BossBattle extends Battle implements BattleListener {
  readonly kind: FightKind = kinds.boss;
  enterData: EnterData = {};
  mapData: MapData = {};
  selfInfoData: OwnRecord = { inspire: 0 };
  /** What the service has last said of the player's own target. */
  targetData: BattleNews['syncTarget'] | undefined;
  /** The master also reports what the boss and the monsters do. */
  isMaster = false;

  protected override needSort = true;
  protected override readonly patience = PATIENCE;
  /** Seconds in the dialog of the fallen. */
  protected readonly reviveTime: number = REVIVE_WAIT.usual;
  protected readonly hurtLoopTime: number = 1500;
  /** A tap on the ground sends the heroes there. */
  protected readonly walksOnTap: boolean = false;
  /** The other players, as they were last described. */
  protected readonly userListObj = new Map<number, PlayerRecord>();
  protected readonly approach = new Approach();
  /** Where the player came in. Before he has, news may still be those of the room that he has left. */
  protected entrance: Readonly<Point> | undefined;
  private readonly moves = new MoveReports((message) => this.battleEntity.syncPos(message));
  private readonly hurts = new HurtReports((records) => this.battleEntity.syncHurt(records));
  private readonly banners = new EnterBanners();
  private readonly shield = new Shield();
  private bossBar: Entity | undefined;
  private isBossLoading = false;
  private bossCameAt = -Infinity;

  constructor(_type: BattleType, subType: number) {
    super(BattleType.boss, subType);
    this.battleEntity.register(this);
    this.listen(WorldEvent.evt_role_remove, this.onRoleRemove);
    this.listen(WorldEvent.evt_change_boss_target, this.onChangeBossTarget);
    this.listen(WorldEvent.evt_sync_battle_hurt, this.onBattleHurt);
  }

  /** The way to the battle service that keeps this kind. */
  get battleEntity(): BattleEntity {
    return BattleMgr.checkIsCSBattle(this.type, this.subType)
      ? BattleMgr.csBattleEntity
      : BattleMgr.battleEntity;
  }
  get inspireNum(): number {
    return this.selfInfoData.inspire ?? 0;
  }
  get isOwner(): boolean {
    return bossInfo()?.ownerId === BattleMgr.userId;
  }
  /** What the kind multiplies the player's damage by. */
  get extraHurt(): number {
    return 1;
  }

  // ---- its course

  override start(params: BattleParams): void {
    const world = World.instance;
    for (const role of world.findEntitiesByGroup(OTHERS)) world.removeEntity(role);
    super.start(params);
    this.startReady(params as EnterData);
    clock.timers.loop(this.hurtLoopTime, this, this.hurtLoopCb);
  }

  protected startReady(params: EnterData): void {
    this.mapId = params.mapId ?? USUAL_MAP;
    this.state = BattleState.fighting;
    this.enterData = params;
    this.enterMap();
  }

  /** The ids of the monsters whom the player is about to meet, as far as he can know. */
  protected get expected(): readonly number[] {
    const { bossId, id } = this.enterData;
    const boss = bossId || id;
    return boss ? [boss] : [];
  }
  private get expectedRows(): Row<'t_monster'>[] {
    return this.expected.flatMap((id) => getItemById(cfg_t_monster, id) ?? []);
  }

  /** Enemies are awaited before the player enters: once he has, others can strike him behind the cover. */
  protected override get cast(): readonly Look[] {
    return [...this.expectedRows.map(lookOfMonster), ...super.cast];
  }

  protected override get pictures(): readonly string[] {
    return [...this.expectedRows.map(BossFightBar.faceOf), ...BossFightBar.PICTURES];
  }

  /**
   * The page from which the player has come closes when he has entered, and must not light up before, as if nothing had
   * happened. A result closes within this frame.
   */
  protected override endWaiting(): void {
    clock.timers.callLater(this, () => {
      if (this.entrance || (Scene.isRootView && !dialogs.topmost)) super.endWaiting();
    });
  }

  protected override onMapLoaded(): void {
    if (this.walksOnTap) this.setupControls();
    this.askToEnter(this.enterData);
  }

  protected askToEnter(request: EnterData): void {
    this.battleEntity.syncEnter(request);
    this.after(afterFrame(ANSWER_TIMEOUT), this.giveUp);
  }

  /** The service has not let the player in, and without its word the map stays empty. */
  private readonly giveUp = (): void => this.returnToField();

  /** The service tells who is there, and without its boss the fight would be one against nobody. */
  protected override get canBeWatched(): boolean {
    return this.entrance !== undefined && !this.isBossMissing;
  }

  private get isBossMissing(): boolean {
    const boss = bossEntity()?.transform;
    return this.isBossLoading || (boss instanceof RoleSprite && boss.isMissing);
  }

  override end(_abort: boolean): void {
    this.state = BattleState.end;
    this.moves.stop();
    BattleMgr.emit(BattleEvent.evt_battle_over);
  }

  override dtor(): void {
    super.dtor();
    if (!this.entrance) Game.instance.showWaiting(false);
    const world = World.instance;
    this.battleEntity.syncLeave();
    this.battleEntity.register();
    for (const helper of [this.moves, this.banners, this.approach]) helper.stop();
    this.removeBoss();
    for (const chest of world.findEntitiesByType(EType.chest)) world.removeEntity(chest);
    world.enableAI(true);
  }

  protected setupControls(): void {
    const { sprite } = MapView.instance!;
    sprite.on('click', this, this.onTapMap);
    this.atEnd(() => sprite.off('click', this, this.onTapMap));
  }

  protected onTapMap({ x, y }: PointerNotice): void {
    const hero = World.instance.getMainRole();
    const ai = hero && aiOf(hero);
    if (!ai) return;
    ai.enable = false;
    SAI.moveTo(ai, MapView.instance!.placeUnder({ x, y: y - stage.y }));
    this.clearTargets();
  }

  // ---- who is on the map

  /** The records of the other players and the monsters, the boss left out. */
  getListInBattle(): RoleInfo[] {
    return this.recordsOf((role) => hpOf([role]) > 0);
  }

  protected recordsOf(isMeant: (role: Entity) => boolean): RoleInfo[] {
    const roles = World.instance.findEntitiesByGroup(
      OTHERS,
      (role) => role.type !== EType.boss && isMeant(role),
    );
    // The oldest first, so that rows keep their places when somebody comes.
    const records = roles.toReversed().flatMap((role) => infoOf(role) ?? []);
    return [...new Map(records.map((info) => [info.id, info])).values()];
  }

  getOtherInfo(userId: number): RoleInfo | undefined {
    // The owner of a boss may lie dead when his result is shown.
    return infoOf(rolesOf(userId)[0]) ?? this.userListObj.get(userId);
  }

  protected removeRoles(id: number): void {
    for (const role of rolesOf(id)) World.instance.removeEntity(role);
  }

  on_syncEnter({ me, userList = [], boss }: BattleNews['syncEnter']): void {
    if (!me && !this.entrance) return;
    if (me && boss) this.loadBoss(boss);
    const others = userList.filter(({ id }) => id !== BattleMgr.userId);
    for (const player of others) {
      this.removeRoles(player.id);
      this.userListObj.set(player.id, player);
    }
    this.createOthers(others);
    if (boss) this.createBoss(boss);
    if (me) {
      this.notAfter(this.giveUp);
      this.entrance = me.posArr?.[0] ?? { x: me.x ?? 0, y: me.y ?? 0 };
      this.createTeam(this.entrance);
      this.banners.skip(others);
      BattleMgr.emit(BattleEvent.evt_battle_start);
      this.endWaiting();
      Game.instance.playMusic(Music.battle, true);
    } else {
      this.showNewEnterUsers(others);
    }
    BattleMgr.emit(BattleEvent.evt_boss_userList_change);
    this.letFight();
    fetchLooks(this.extras);
  }

  /**
   * The player's own heroes wait until he can see them. On a map that shows already they also wait a moment until he
   * can see the boss. Everybody else in the room fights on.
   */
  private letFight(): void {
    const isSeen =
      MapView.instance!.isUncovered && (!this.isBossMissing || clock.now > this.bossCameAt + BOSS_PATIENCE);
    World.instance.enableAI(isSeen);
    if (!isSeen) this.after(LOOK_EVERY, this.letFight);
  }

  protected showNewEnterUsers(players: readonly PlayerRecord[]): void {
    this.banners.announce(players);
  }

  on_syncLeave(ids: BattleNews['syncLeave']): void {
    for (const id of ids) {
      this.removeRoles(id);
      this.banners.forget(id);
      this.userListObj.delete(id);
    }
    BattleMgr.emit(BattleEvent.evt_boss_userList_change);
    BattleMgr.emit(BattleEvent.evt_boss_playerLeave, ids);
  }

  private onRoleRemove(info: RoleInfo | undefined): void {
    if (!info?.id) return;
    if (rolesOf(info.id).length === 0) {
      BattleMgr.emit(BattleEvent.evt_boss_playerLeave, [info.id]);
      BattleMgr.emit(BattleEvent.evt_boss_userList_change);
    }
    BattleMgr.emit(BattleEvent.evt_update_btnState);
  }

  protected createTeam(place: Readonly<Point>): Entity[] {
    const { userId: id, userIco: iconId, userName: name } = BattleMgr;
    const info: RoleInfo = { id, type: RoleType.player, iconId, name };
    const team = World.instance.createMyTeam(place);
    for (const role of team) this.enlist(role, info);
    SCenterCam.updateViewPosition(MapView.instance!, place, true);
    createEnterEffect(team);
    return team;
  }

  /** Makes a hero one of a player's team on this map. */
  private enlist(role: Entity, info: RoleInfo): void {
    role.set('info', info);
    role.set('heroId', roleOf(role)!.id);
    obey(role, info.target);
    if (!isOwnHero(role)) role.group = EGroup.other;
    else if (this.state === BattleState.fighting) this.moves.watch(role);
  }

  protected createOthers(players: readonly PlayerRecord[]): void {
    for (const player of players) this.createSingleOther(player);
  }

  protected createSingleOther(player: PlayerRecord, options?: TeamOptions): Entity[] {
    if (player.hp <= 0) return [];
    const world = World.instance;
    const team = world.createEnemyRoles(player, { ...options, isOther: true });
    for (const [place, role] of team.entries()) {
      this.enlist(role, player);
      world.createNameView(role, place === 0 ? CNameRender.main : CNameRender.other);
    }
    createEnterEffect(team);
    return team;
  }

  // ---- falling and coming back

  on_syncPlayerDie(): void {
    this.approach.stop();
    if (FightRevive.FightReviveOpend) return;
    this.result.isWin = false;
    Scene.loadDialog(this.reviveUrl, false, { isWin: false, time: this.reviveTime });
  }

  on_syncRevive(news: BattleNews['syncRevive']): void {
    if (!this.entrance) return;
    const { id, posArr, x = 0, y = 0 } = news;
    const known = this.userListObj.get(id);
    this.removeRoles(id);
    if (id === BattleMgr.userId) {
      this.createTeam(posArr?.[0] ?? { x, y });
    } else if (known ?? news.data) {
      const player = { ...known, ...news } as PlayerRecord;
      if (known) player.hp = player.maxHp;
      this.userListObj.set(id, player);
      this.createOthers([player]);
    }
    BattleMgr.emit(BattleEvent.evt_boss_userList_change);
  }

  on_syncReviveHero({ id, heroId, hp, x, y }: BattleNews['syncReviveHero']): void {
    const world = World.instance;
    const old = world.getEntityByIds(id, heroId);
    const hero = roleOf(old)?.heroInfo;
    if (!old || !hero) return;
    const info = infoOf(old)!;
    const revivals = roleOf(old)!.curReviveCount;
    const isOwn = isOwnHero(old);
    if (old.group === EGroup.main) SRole.changeMainRole(old);
    world.removeEntity(old);
    const leader = isOwn ? world.getMainRole() : rolesOf(id).at(-1);
    const slot = hero.fightSort ?? 0;
    let role: Entity;
    if (!isOwn) role = world.createEnemyRole(hero, { leader, slot, position: { x, y }, isOther: true });
    else role = leader ? world.createFellowRole(hero, leader, slot) : world.createMainRole(hero, { x, y });
    this.enlist(role, info);
    world.createNameView(role, leader ? CNameRender.other : CNameRender.main);
    roleOf(role)!.curReviveCount = revivals + 1;
    showRevive(roleOf(role)!, hp);
  }

  // ---- the boss

  /** Fetches his pictures before those of all others. */
  private loadBoss({ hp, npcId }: BossRecord): void {
    const row = getItemById(cfg_t_monster, npcId);
    if (!hp || !row) return;
    this.isBossLoading = true;
    const done = (): void => void (this.isBossLoading = false);
    loadLooks([lookOfMonster(row)], [BossFightBar.faceOf(row)], done, { priority: 0 });
  }

  protected createBoss(boss: BossRecord): Entity | undefined {
    const row = getItemById(cfg_t_monster, boss.npcId);
    if (!boss.hp || !row) return undefined;
    const world = World.instance;
    this.removeBoss();
    this.bossId = boss.npcId;
    this.bossCameAt = clock.now;
    const role = world.createBoss(row, boss, { aspect: boss.dir, delayDie: DEATH_DELAY });
    role.set('info', boss);
    obey(role, boss.target);
    // As long as the heroes wait for him.
    if (this.isBossLoading) (role.transform as RoleSprite).standInAfter = BOSS_PATIENCE;
    roleOf(role)!.hp = boss.hp;
    if (this.isMaster) this.moves.watch(role);
    this.bossBar = world.createBossNameView(role, CNameRender.boss);
    this.checkShield(boss);
    return role;
  }

  /** Removes his bar as well, which would stay under that of the next boss. */
  private removeBoss(): void {
    this.shield.close();
    for (const entity of [this.bossBar, bossEntity()]) if (entity) World.instance.removeEntity(entity);
    this.bossBar = undefined;
  }

  private checkShield({ shield, shieldEndTime }: BattleNews['syncBoss']): void {
    const boss = bossEntity();
    this.hurts.reset();
    if (!boss) return this.shield.close();
    Object.assign(infoOf(boss)!, { shield, shieldEndTime });
    this.shield.show(boss, this.bossBar?.transform as BossFightBar | undefined, { shield, shieldEndTime });
  }

  on_spawnBoss(boss: BattleNews['spawnBoss']): void {
    if (!this.entrance) return;
    this.createBoss(boss);
    BattleMgr.emit(BattleEvent.evt_update_btnState);
  }

  on_syncBoss(shield: BattleNews['syncBoss']): void {
    this.checkShield(shield);
  }

  on_syncBossBack(place: BattleNews['syncBossBack']): void {
    walk(bossEntity(), place);
  }

  on_syncBossOwner({ ownerId }: BattleNews['syncBossOwner']): void {
    const boss = bossInfo();
    if (boss) boss.ownerId = ownerId;
    BattleMgr.emit(BattleEvent.evt_update_btnState, { targetInfo: this.targetData });
    BattleMgr.emit(BattleEvent.evt_update_owner, ownerId);
  }

  on_executeSkill({ skillId }: BattleNews['executeSkill']): void {
    const skill = getItemById(cfg_t_skill, skillId);
    if (!skill) return;
    if (skillId === SCATTER.skill) return this.scatter();
    const boss = bossEntity();
    const id = skill[t_skill_casterEffect] || skill[t_skill_targetEffect];
    if (!boss?.transform || !id) return;
    const x = drawnX(boss.transform);
    const y = drawnY(boss.transform) + AT_FEET;
    createEffect({ id, x, y, aspect: Direction.up, scale: roleOf(boss)!.casterEffectScale });
  }

  private scatter(): void {
    const map = MapView.instance!;
    const { reach, ms } = SCATTER;
    map.shake();
    for (const hero of World.instance.findEntitiesByType(EType.hero)) {
      const sprite = hero.transform!;
      const [x, y] = [sprite.x, sprite.y].map((at) => at + random.whole(-reach, reach));
      const end = SMovement.pushToPosition(map, sprite, x, y, ms);
      if (isOwnHero(hero)) hero.emit(EntityEvent.move, hero, end);
    }
  }

  // ---- monsters and chests

  /** For the kinds that have monsters. */
  protected createMonsters(_list: readonly MonsterRecord[]): void {}

  /** Nothing for one that is there already. */
  protected createMonster(monster: MonsterRecord): Entity | undefined {
    const row = getItemById(cfg_t_monster, monster.npcId);
    if (!row || rolesOf(monster.id).length > 0) return undefined;
    const role = World.instance.createMonster(row, monster, { fadesIn: this.entrance !== undefined });
    role.set('info', monster);
    obey(role, monster.target);
    if (monster.hp) roleOf(role)!.hp = monster.hp;
    return role;
  }

  on_syncMonsterEnter(list: BattleNews['syncMonsterEnter']): void {
    if (this.entrance) this.createMonsters(list);
  }

  get chests(): ChestRecord[] {
    const entities = World.instance.findEntitiesByType(EType.chest);
    return entities.toReversed().map((chest) => chest.get<ChestRecord>('info')!);
  }

  protected createChests(chests: readonly ChestRecord[]): void {
    const known = new Set(this.chests.map(({ id }) => id));
    for (const record of chests.filter(({ id }) => !known.has(id))) {
      const { x, y } = record;
      const look = { prefix: 'monster/m', id: CHEST_LOOK, action: Action.idle, aspect: Direction.down };
      const chest = World.instance.createEntity(
        part(CAnimRender, { ...look, parent: MapView.instance, x, y }),
      );
      chest.type = EType.chest;
      if (chest.transform instanceof RoleSprite) chest.transform.moveAside(0, BEFORE_FEET, 0);
      chest.set('info', record);
    }
    BattleMgr.emit(BattleEvent.evt_boss_userList_change, this.chests);
  }

  on_syncChestEnter(chests: BattleNews['syncChestEnter']): void {
    if (this.entrance) this.createChests(chests);
  }

  // ---- moves and targets

  on_syncPos({ id, type, posArr }: BattleNews['syncPos']): void {
    for (const role of rolesOf(id)) {
      const place =
        type === RoleType.monster ? posArr[0] : posArr.find((one) => one.id === role.get('heroId'));
      if (place && !isOwnHero(role)) walk(role, place);
    }
    // Who is hidden comes back where he is by then.
    const player = this.userListObj.get(id);
    if (player) player.posArr = player.posArr.map((old) => posArr.find((one) => one.id === old.id) ?? old);
  }

  on_syncMasterUser({ id }: BattleNews['syncMasterUser']): void {
    const boss = bossEntity();
    this.isMaster = id === BattleMgr.userId;
    if (!boss) return;
    if (this.isMaster) this.moves.watch(boss);
    else this.moves.unwatch(boss);
    BattleMgr.emit(BattleEvent.evt_update_btnState);
    BattleMgr.emit(BattleEvent.evt_update_owner);
  }

  /** Asks for a target; the heroes turn to it when the service has said so. */
  syncTarget(request: TargetRequest, needChange = true): void {
    if (needChange) this.battleEntity.syncTarget(request);
  }

  clearTargets(): void {
    if (!infoOf(World.instance.getMainRole())) return;
    const hadTarget = Boolean(this.targetData?.target?.id);
    this.targetData = undefined;
    this.syncTarget(aimAt(0, RoleType.monster), hadTarget);
  }

  attackBoss(): void {
    const boss = bossInfo();
    if (boss) this.syncTarget(aimAt(boss.id, RoleType.monster, boss.id));
  }

  /** Attacks a player; without an id the boss's owner. */
  attackOwner(userId?: number): void {
    const boss = bossInfo();
    const id = userId || boss?.ownerId;
    if (boss && id && rolesOf(id).length > 0) this.syncTarget(aimAt(id, RoleType.player, id));
  }

  on_syncTarget(news: BattleNews['syncTarget']): void {
    const { id, type, target } = news;
    const player = this.userListObj.get(id);
    if (player) player.target = target;
    for (const role of rolesOf(id)) {
      const ai = aiOf(role)!;
      infoOf(role)!.target = ai.target = target;
      if (type === RoleType.player) ai.enable = true;
    }
    BattleMgr.emit(BattleEvent.evt_update_targets, news);
    if (id !== BattleMgr.userId) return;
    // Whoever has cleared his target himself knows why his heroes stand still.
    if (this.targetData?.target?.id && !target?.id) this.after(ORDERS.after, () => this.askForOrders());
    this.targetData = news;
    BattleMgr.emit(BattleEvent.evt_update_btnState, { targetInfo: news });
  }

  protected get hasOrders(): boolean {
    return Boolean(this.targetData?.target?.id);
  }

  private askForOrders(): void {
    if (!this.hasOrders) this.say(Lang.heroesWait);
  }

  /** By the leader, if he is there. */
  protected say(words: TextId<0>): void {
    const leader = World.instance.getMainRole();
    if (leader && this.state === BattleState.fighting)
      addWordAnime(getLang(words), leader, { labelShowTime: ORDERS.shown });
  }

  private onChangeBossTarget(ai: CMonsterAI, enemy: Entity): void {
    const monster = ai.entity!;
    const senderId = infoOf(monster)?.id;
    if (!this.isMaster || !senderId) return;
    const request = { type: RoleType.player, heroId: 0, senderId, senderType: RoleType.monster };
    if (!ai.target?.id) {
      this.battleEntity.syncTarget({ ...request, id: infoOf(enemy)?.id ?? 0 });
    } else if (BattleMgr.isHJBossBattle) {
      const isOutOfSight = distance(monster.transform!, enemy.transform!) > ai.role!.seeDistance + LETS_GO;
      if (isOutOfSight) this.battleEntity.syncTarget({ ...request, id: 0 });
    }
  }

  // ---- hits

  protected onBattleHurt({ attack, target, hurtData }: Hit): void {
    if (this.state !== BattleState.fighting || !attack || !target || !infoOf(attack) || !infoOf(target))
      return;
    const isOwn = isOwnHero(attack);
    if (!hurtData.hp || !(isOwn || (this.isMaster && attack.type !== EType.hero))) return;
    const percent = 100 + BattleMgr.inspireCfg.damageUp * this.inspireNum;
    const hurt = Math.floor(isOwn ? (-hurtData.hp * percent * this.extraHurt) / 100 : -hurtData.hp);
    this.hurts.add({ attack: fighterOf(attack), hurt: { ...fighterOf(target), hurt } });
  }

  private hurtLoopCb(): void {
    this.hurts.flush();
  }

  on_syncHp(news: BattleNews['syncHp']): void {
    const { id, heroId, hp } = news;
    const role = roleOf(World.instance.getEntityByIds(id, heroId));
    if (role) role.hp = hp;
    if (id === bossInfo()?.ownerId || id === this.targetData?.target?.id)
      BattleMgr.emit(BattleEvent.evt_update_owner);
  }

  // ---- its end

  on_syncResult(result: BattleNews['syncResult']): void {
    if (!this.entrance || (result.bossNpcId && result.bossNpcId !== this.bossId)) return;
    if (!World.instance.getMainRole()) this.createTeam(this.entrance);
    this.shield.close();
    this.notAfter(this.letFight);
    BattleMgr.emit(BattleEvent.evt_battle_result, { ...result, bossNpcId: this.bossId || undefined });
    World.instance.enableAI(false);
  }

  on_syncOver(_news: BattleNews['syncOver']): void {
    if (this.entrance) this.end(false);
  }

  on_battleServerOff(): void {
    if (BattleMgr.isCSBattle) this.returnToField();
  }

  /** A boss who does not let the player in is not offered to him again in this life. */
  on_enterMapRet(): void {
    const { bossId } = this.enterData;
    if (!this.entrance && bossId) doCmd(cmdID.closedQuickBoss, { bossId });
    this.returnToField();
  }

  // ---- what is only passed on

  on_syncTips({ tips, code }: BattleNews['syncTips']): void {
    if (tips) Game.instance.msgBox(escapeMarkup(tips));
    else if (code) Game.instance.error({ id: code });
  }

  on_syncMapData(data: BattleNews['syncMapData']): void {
    this.mapData = data;
    BattleMgr.emit(BattleEvent.evt_boss_userList_change);
    BattleMgr.emit(BattleEvent.evt_boss_mapData_change, data);
  }

  on_syncSelf(record: BattleNews['syncSelf'] = {}): void {
    this.selfInfoData = record;
    BattleMgr.emit(BattleEvent.evt_boss_damage_self_info, record);
  }

  on_syncEvent(kill: BattleNews['syncEvent']): void {
    BattleMgr.emit(BattleEvent.evt_server_event, kill);
  }

  on_syncRanks(rows: BattleNews['syncRanks']): void {
    BattleMgr.emit(BattleEvent.evt_boss_damage_rank, rows);
  }

  on_syncGuildRanks(rows: BattleNews['syncGuildRanks']): void {
    BattleMgr.emit(BattleEvent.evt_boss_damage_rank, rows);
  }

  on_userRank(syncRanks: BattleNews['userRank']): void {
    BattleMgr.emit(BattleEvent.evt_boss_damage_rank_score, { syncRanks });
  }

  on_guildRankAll(syncGuildRanks: BattleNews['guildRankAll']): void {
    BattleMgr.emit(BattleEvent.evt_boss_damage_rank_score, { syncGuildRanks });
  }
}

/** The running battle, if it is of this kind. */
export function running<B extends Battle>(Kind: abstract new (...args: never[]) => B): B | undefined {
  const { battle } = BattleMgr;
  return battle instanceof Kind ? battle : undefined;
}
