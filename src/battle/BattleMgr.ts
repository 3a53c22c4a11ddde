import { Game } from '../core/app/Game';
import type { Callback } from '../platform/clock/Timers';
import { scenes } from '../platform/screen/scenes';
import { battles } from '../core/login/comeBack';
import { doCmd } from '../core/model/commands';
import { Model } from '../core/model/Model';
import type { ModelOf } from '../core/model/Models';
import { Scene } from '../core/screen/Scene';
import { unserved } from '../core/app/unserved';
import {
  BattleEvent,
  BattleState,
  BattleType,
  BossBattleType,
  FakeBattleType,
  PveBattleType,
} from '../defs/enums/battle';
import * as Lang from '../defs/lang';
import { cmdID as userCmd } from '../defs/models/userEntity';
import { dsConsts } from '../defs/protocol/dsConsts';
import { screens } from '../defs/screens/screens';
import { getItemById } from '../defs/tables/access';
import { cfg_c_game } from '../defs/tables/columns';
import { id_c_game, id_c_msgCode, id_c_open } from '../defs/tables/rowIds';
import { getLang } from '../defs/util/lang';
import { getOpenConditon } from '../defs/util/rowReaders';
import { LEAST_ROOM } from '../defs/consts/bag';
import { player } from '../model/player';
import { battle } from '../rules/battle';
import type { Battle, BattleParams } from './Battle';
import { screensOf } from './battleScreens';
import { battlefield } from './world/battlefield';
import { kinds } from './world/kinds';
import { World } from './world/World';

export type BattleClass = new (type: BattleType, subType: number) => Battle;

const user = dsConsts.UserEntity;

const INSPIRE_DAMAGE = 30;

/** Fights that run over the connection between servers. */
const CROSS_SERVER = new Set<number>(
  (['huanjingBoss', 'csTianMingBoss', 'csWorldBoss', 'devilBoss', 'csGuildBoss', 'cooperate'] as const).map(
    (name) => BossBattleType[name],
  ),
);

/** Owner of the one battle that runs. */
export class BattleMgr extends Model {
  static instance: BattleMgr | undefined;
  /** By type plus subtype. */
  static readonly factory = new Map<number, BattleClass>();
  /** Starting a battle closes the open screens. Set this to false to keep them for the next start only. */
  static needCloseOther = true;

  private running: Battle | undefined;

  static setup(controllers: ReadonlyMap<number, BattleClass>): void {
    for (const [key, controller] of controllers) BattleMgr.factory.set(key, controller);
    BattleMgr.create();
    battle.running = BattleMgr;
    battle.startBattle = (type, subType, params) =>
      void BattleMgr.startBattle(type, subType, params as BattleParams);
    battles.comeBack = () => BattleMgr.comeBack();
  }

  /** Runs after a reconnection. The server has ended any fight by then, so none is resumed. */
  private static comeBack(): void {
    const wasFighting = BattleMgr.battle?.state === BattleState.fighting;
    if (wasFighting && !BattleMgr.isNormalBattle && !BattleMgr.isCity)
      BattleMgr.create().error(id_c_msgCode.connectFail);
    const { isStory } = BattleMgr;
    if (!isStory) {
      Scene.topViewInfo.city = false;
      Scene.showRootView();
    }
    // It ends before its map is cleared, for it listens to those who stand there.
    while (BattleMgr.battle) BattleMgr.endBattle(true);
    BattleMgr.copyEntity.giveUpLostFight();
    // The field only begins anew, and what lies over it stays open.
    BattleMgr.needCloseOther = !isStory;
    World.instance.clearMap(false);
    BattleMgr.startBattle(BattleType.normal, 0);
  }

  static create(): BattleMgr {
    return (BattleMgr.instance ??= new BattleMgr());
  }

  // ---- starting and ending

  /**
   * Ends the running battle and starts another. Returns the battle that runs then, or undefined when it may
   * not start.
   */
  static startBattle(type: BattleType, subType: number, params?: BattleParams): Battle | undefined {
    const manager = BattleMgr.create();
    if (!manager.checkCondition(type)) return undefined;
    const Controller = BattleMgr.factory.get(type + subType);
    if (!Controller) {
      unserved('fight', type + subType);
      manager.tips(getLang(Lang.featureOff));
      return undefined;
    }
    const isFromCity = BattleMgr.isCity;
    const { running } = manager;
    if (running) {
      if (running.destroyed || (type === BattleType.normal && subType === running.subType)) return undefined;
      if (!mayReplace(running, type, subType)) {
        manager.error(id_c_msgCode.copyFightNow);
        return undefined;
      }
      // Ending a battle can start the field battle (when its abort is refused at once), which must be ended too.
      while (manager.running) BattleMgr.endBattle(true);
    }
    manager.run(new Controller(type, subType));
    manager.running!.start(BattleMgr.makeBattleParams(type, subType, params, isFromCity));
    // If the new copy was refused at once, the field battle is already running in its place.
    Scene.topViewInfo.city = BattleMgr.isCity;
    Scene.topViewInfo.notNormalBattle = !BattleMgr.isNormalBattle;
    // The menus of the field go at once, not when the new map is there.
    if (!BattleMgr.isNormalBattle && Scene.isRootView) scenes.emit(Scene.ShowView, Scene.topViewInfo);
    return manager.running;
  }

  static endBattle(abort: boolean): void {
    const manager = BattleMgr.instance;
    const running = manager?.running;
    if (!running) return;
    if (running.state === BattleState.fighting) running.end(abort);
    running.dtor();
    // Ending it may have started another battle, which must stay.
    if (manager.running === running) manager.run(undefined);
  }

  static backToNormalBattle(): void {
    BattleMgr.endBattle(true);
    BattleMgr.startBattle(BattleType.normal, 0);
  }

  static enterCity(isGirl = false): boolean {
    BattleMgr.endBattle(false);
    return BattleMgr.startBattle(BattleType.city, 0, { isGirl }) !== undefined;
  }

  static leaveCity(): void {
    BattleMgr.backToNormalBattle();
  }

  /** Also tells `battlefield` of it, where the world's systems read what kind of fight it is. */
  private run(battle: Battle | undefined): void {
    this.running = battle;
    battlefield.kind = battle?.kind ?? kinds.field;
    battlefield.subType = BattleMgr.subType;
  }

  static makeBattleParams(
    type: BattleType,
    subType: number,
    params: BattleParams = {},
    isFromCity = false,
  ): BattleParams {
    Object.assign(params, screensOf(type, subType));
    if (type === BattleType.pve && subType === PveBattleType.normal) {
      params.copyId ??= BattleMgr.copyEntity.getNormalCurCopyId();
    }
    params.isFromCity = isFromCity;
    return params;
  }

  /** Whether a battle of this type may start now. The field is always open. */
  checkCondition(type: BattleType): boolean {
    if (type === BattleType.city) return this.checkCity();
    if (type === BattleType.normal || player().isInForceGuide()) return true;
    if (Game.getEntity('equipEntity').getEquipBagSurplusGrid() >= LEAST_ROOM) return true;
    doCmd(userCmd.setAutoFight, { isAuto: false });
    Scene.loadDialog(screens.BagFull.url);
    return false;
  }

  private checkCity(): boolean {
    const test = player().checkOpen(getOpenConditon(id_c_open.mainCity));
    if (test.isOpen) return true;
    this.tips(test.tips);
    BattleMgr.backToNormalBattle();
    return false;
  }

  // ---- events of battles

  static on(event: BattleEvent, callback: Callback, target?: unknown, once = false): void {
    BattleMgr.create().on(event, callback, target, once);
  }
  static once(event: BattleEvent, callback: Callback, target?: unknown): void {
    BattleMgr.create().once(event, callback, target);
  }
  static off(event: BattleEvent, callback?: Callback, target?: unknown): void {
    BattleMgr.create().off(event, callback, target);
  }
  static emit(event: BattleEvent, ...args: unknown[]): void {
    BattleMgr.create().emit(event, ...args);
  }

  // ---- the running battle

  static get battle(): Battle | undefined {
    return BattleMgr.instance?.running;
  }
  static get type(): BattleType {
    return BattleMgr.battle?.type ?? BattleType.normal;
  }
  static get subType(): number {
    return BattleMgr.battle?.subType ?? 0;
  }
  static get mapId(): number {
    return BattleMgr.battle?.mapId ?? -1;
  }
  private static runs(type: BattleType, subType?: number): boolean {
    const { battle } = BattleMgr;
    return battle?.type === type && (subType === undefined || battle.subType === subType);
  }

  static get isNormalBattle(): boolean {
    return BattleMgr.type === BattleType.normal;
  }
  static get isCity(): boolean {
    return BattleMgr.type === BattleType.city;
  }
  static get isBossBattle(): boolean {
    return BattleMgr.runs(BattleType.boss);
  }
  static get isFakeBattle(): boolean {
    return BattleMgr.runs(BattleType.fake);
  }
  static get isPveBattle(): boolean {
    return BattleMgr.runs(BattleType.pve);
  }
  static get isPvpBattle(): boolean {
    return BattleMgr.runs(BattleType.pvp);
  }
  static get isFakeTeam(): boolean {
    return BattleMgr.runs(BattleType.fake, FakeBattleType.team);
  }
  static get isGuideBossBattle(): boolean {
    return BattleMgr.isFakeTeam || BattleMgr.runs(BattleType.fake, FakeBattleType.zhongLi);
  }
  static get isAbyssBattle(): boolean {
    return BattleMgr.runs(BattleType.pve, PveBattleType.abyss);
  }
  /** The boss of a stage. */
  static get isNormalCopy(): boolean {
    return BattleMgr.runs(BattleType.pve, PveBattleType.normal);
  }
  /** The field and the bosses of its stages come and go by themselves, and close nothing that the player has opened. */
  static get isStory(): boolean {
    return BattleMgr.isNormalBattle || BattleMgr.isNormalCopy;
  }
  /** Whether the dialogs over the field stay open when this battle begins. */
  static get keepsDialogs(): boolean {
    return BattleMgr.isNormalCopy || !BattleMgr.needCloseOther;
  }
  static get isHJBossBattle(): boolean {
    return BattleMgr.runs(BattleType.boss, BossBattleType.huanjingBoss);
  }
  static get isDevilBattle(): boolean {
    return BattleMgr.runs(BattleType.boss, BossBattleType.devilBoss);
  }
  static get isCooperateBattle(): boolean {
    return BattleMgr.runs(BattleType.boss, BossBattleType.cooperate);
  }
  static get isCSGuildBoss(): boolean {
    return BattleMgr.runs(BattleType.boss, BossBattleType.csGuildBoss);
  }
  static get isCSWorldBoss(): boolean {
    return BattleMgr.runs(BattleType.boss, BossBattleType.csWorldBoss);
  }
  static get isCSBattle(): boolean {
    return BattleMgr.checkIsCSBattle(BattleMgr.type, BattleMgr.subType);
  }
  static checkIsCSBattle(type: BattleType, bossType: number): boolean {
    return type === BattleType.boss && CROSS_SERVER.has(bossType);
  }

  // ---- short cuts for the battles

  static get userId(): number {
    return player().get<number>(user.id) ?? 0;
  }
  static get userLvl(): number {
    return player().get<number>(user.lvl) ?? 0;
  }
  static get userName(): string {
    return player().get<string>(user.nickName) ?? '';
  }
  static get userIco(): number {
    return player().get<number>(user.iconId) ?? 0;
  }
  static get diamond(): number {
    return player().get<number>(user.diamond) ?? 0;
  }
  static get syCopyData(): unknown[] {
    return player().getSyCopyData();
  }
  static get isMonthUser(): boolean {
    return player().isMonthUser();
  }
  static getExHJbossData(groupType: number): unknown {
    return player().getExHJbossData(groupType);
  }
  static get copyEntity(): ModelOf<'copyEntity'> {
    return Game.getEntity('copyEntity');
  }
  static get timeEntity(): ModelOf<'timeEntity'> {
    return Game.getEntity('timeEntity');
  }
  static get battleEntity(): ModelOf<'battleEntity'> {
    return Game.getEntity('battleEntity');
  }
  static get csBattleEntity(): ModelOf<'csBattleEntity'> {
    return Game.getEntity('csBattleEntity');
  }
  static get isCSBattleConnected(): boolean {
    return BattleMgr.csBattleEntity.client.connected;
  }
  /** The number of the stage that the player is on. */
  static get curNormalCopy(): number {
    return BattleMgr.copyEntity.getNormalCurCopyPass();
  }
  static get guildId(): number | undefined {
    return Game.getEntity('guildEntity').guildId;
  }
  static get fightList(): ReturnType<ModelOf<'heroManagerEntity'>['getFightList']> {
    return Game.getEntity('heroManagerEntity').getFightList();
  }
  static get heroSkin(): ModelOf<'heroManagerEntity'>['heroSkin'] {
    return Game.getEntity('heroManagerEntity').heroSkin;
  }
  static get inspireCfg(): { cost: number; damageUp: number; maxNum: number } {
    const row = getItemById(cfg_c_game, id_c_game.worldBossCfg);
    return { cost: row?.[10] ?? 0, damageUp: INSPIRE_DAMAGE, maxNum: row?.[17] ?? 0 };
  }
  get userEntity(): ModelOf<'userEntity'> {
    return player();
  }
}

/**
 * Any battle may replace the field or the city, and the bosses of stages that come by themselves; only the same kind,
 * a tower floor or a guild copy may replace another copy.
 */
function mayReplace(running: Battle, type: BattleType, subType: number): boolean {
  if (running.type === BattleType.normal || running.type === BattleType.city) return true;
  // Before the server has answered its start, the copy in its place would get that answer.
  if (BattleMgr.isNormalCopy && running.state !== BattleState.init && player().isAutoFight()) return true;
  if (running.type === BattleType.pve) {
    const isAlike = type === BattleType.pve && subType === running.subType;
    return isAlike || subType === PveBattleType.paTa || subType === PveBattleType.guild;
  }
  const { cooperate } = BossBattleType;
  return BattleMgr.isCooperateBattle && type === BattleType.boss && subType === cooperate;
}
