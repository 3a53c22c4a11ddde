/*
 * Checks which running battle gives way to another, what a new battle is started with, and how a
 * battle leads back to the field. A sham battle that fights at once is registered for all kinds
 * used here, so the outcomes come from the manager's rules and not from a battle's own course. The
 * manager, the sham player and the recorded messages are shared by the tests; they are reset
 * before each one, and a test then changes the player or the state of a battle to set up its case.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Game } from '../core/app/Game';
import { BaseMap } from '../core/base/BaseMap';
import { Scene } from '../core/screen/Scene';
import { cmdDispather } from '../core/model/CmdDispatcher';
import { BattleState, BattleType, BossBattleType, PveBattleType, PvpBattleType } from '../defs/enums/battle';
import { id_c_msgCode } from '../defs/tables/rowIds';
import { useTables } from '../rules/testing/useTables';
import { Battle, type BattleParams } from './Battle';
import { type BattleClass, BattleMgr } from './BattleMgr';
import { confirmQuit } from './screens/confirmQuit';
import { battlefield } from './world/battlefield';
import { kinds as fightKinds } from './world/kinds';

const { normal, pve, pvp, boss, city } = BattleType;
const error = vi.fn();
/**
 * Stands in for whatever entity the manager asks for. The methods read the fields when they are
 * called, so a test can change `room` or `isOpen` while a battle runs.
 */
const player = Object.assign(new BaseMap(), {
  isOpen: true,
  room: 100,
  isAuto: false,
  isAutoFight: () => player.isAuto,
  isInForceGuide: () => false,
  checkOpen: () => ({ isOpen: player.isOpen, tips: 'closed' }),
  getEquipBagSurplusGrid: () => player.room,
  getNormalCurCopyId: () => 100_007,
  getNormalCurCopyPass: () => 7,
});

/** Fights at once and remembers how it was left. */
class Sham extends Battle {
  /**
   * A copy for each battle, so that comparing `battlefield.kind` by identity tells two shams
   * apart.
   */
  readonly kind = { ...fightKinds.copy };
  params: BattleParams = {};
  left: boolean[] = [];
  /**
   * Skips the inherited start, so no screen is loaded and no answer of a server is awaited.
   */
  override start(params: BattleParams): void {
    this.params = params;
    this.state = BattleState.fighting;
  }
  override end(abort: boolean): void {
    // `finish` is true just once, on leaving the fighting state, so a second end adds nothing to
    // `left`.
    if (this.finish(abort)) this.left.push(abort);
  }
}

const kinds = [
  normal,
  city,
  pve + PveBattleType.normal,
  pve + PveBattleType.vip7,
  pve + PveBattleType.paTa,
  pve + PveBattleType.guild,
  pvp + PvpBattleType.arena,
  boss + BossBattleType.cooperate,
  boss + BossBattleType.devilBoss,
];

/**
 * Splits a kind into type and subtype: 2007 would become 2000 and 7. This needs types in whole
 * thousands and subtypes below 1000.
 */
const startKind = (kind: number, params?: BattleParams): Sham | undefined => {
  const subType = kind % 1000;
  return BattleMgr.startBattle((kind - subType) as BattleType, subType, params) as Sham | undefined;
};

beforeEach(() => {
  useTables({ c_open: {} });
  error.mockClear();
  Object.assign(player, { isOpen: true, room: 100, isAuto: false });
  Game.instance = { error, msgBox() {}, showWaiting() {} } as unknown as Game;
  vi.spyOn(Game, 'getEntity').mockImplementation(() => player as never);
  vi.spyOn(Scene, 'loadDialog').mockImplementation(() => {});
  // The manager outlives a test, so the battle left from the one before has to end first.
  BattleMgr.endBattle(true);
  BattleMgr.setup(new Map(kinds.map((kind) => [kind, Sham as BattleClass])));
});

test.each([
  ['the field', normal, pve + PveBattleType.normal, true],
  ['the city', city, pvp + PvpBattleType.arena, true],
  ['a copy', pve + PveBattleType.vip7, pvp + PvpBattleType.arena, false],
  ['a copy', pve + PveBattleType.vip7, pve + PveBattleType.vip7, true],
  ['a copy', pve + PveBattleType.vip7, pve + PveBattleType.paTa, true],
  ['a copy', pve + PveBattleType.vip7, pve + PveBattleType.normal, false],
  ['a fight between players', pvp + PvpBattleType.arena, pve + PveBattleType.guild, false],
  ['a common boss', boss + BossBattleType.cooperate, boss + BossBattleType.cooperate, true],
  ['another boss', boss + BossBattleType.devilBoss, boss + BossBattleType.cooperate, false],
])('%s (%i) gives way to %i: %s', (_name, running, asked, gives) => {
  const old = startKind(running)!;
  const next = startKind(asked);
  // Giving way means a new battle, the old one destroyed and ended once as aborted. A refusal
  // returns undefined and leaves the old one untouched.
  expect([next !== undefined, old.destroyed, old.left]).toEqual([gives, gives, gives ? [true] : []]);
  expect(BattleMgr.battle).toBe(gives ? next : old);
  const refusal = [expect.objectContaining({ id: id_c_msgCode.copyFightNow })];
  expect(error.mock.calls).toEqual(gives ? [] : [refusal]);
  expect(battlefield.kind).toBe(BattleMgr.battle!.kind);
});

test.each([
  ['who was called stays', false, BattleState.fighting, false],
  ['whom nobody has called gives way', true, BattleState.fighting, true],
  ['whom the server has not let in yet stays', true, BattleState.init, false],
])('the boss of a stage %s', (_name, isAuto, state, gives) => {
  const old = startKind(pve + PveBattleType.normal)!;
  // The sham is already fighting once started, so the waiting state has to be set afterwards.
  old.state = state;
  player.isAuto = isAuto;
  expect([startKind(pvp + PvpBattleType.arena) !== undefined, old.destroyed]).toEqual([gives, gives]);
});

test('a battle knows its screens, its copy, and whether it came from the city', () => {
  expect(startKind(city)!.params.isFromCity).toBe(false);
  // The city is still running when this one starts, hence `isFromCity`; the copy is the one the
  // player's `getNormalCurCopyId` names.
  expect(startKind(pve)!.params).toEqual({
    copyId: 100_007,
    isFromCity: true,
    battle_url: 'zel/battle/NormalBattle.scene',
    result_url: 'zel/CopyWinOrFail.scene',
    revive_url: 'zel/FightRevive.scene',
  });
  expect(Scene.topViewInfo).toMatchObject({ city: false, notNormalBattle: true });
});

test('a full bag keeps from fights, but never from the field', () => {
  cmdDispather.once('cmd_user_setAutoFight', () => {});
  const field = startKind(normal);
  player.room = 19;
  expect([startKind(pve), BattleMgr.battle]).toEqual([undefined, field]);
  // The room is still 19 here, yet a new field replaces the old one.
  BattleMgr.backToNormalBattle();
  expect(BattleMgr.battle).not.toBe(field);
  player.isOpen = false;
  expect(startKind(city)).toBeUndefined();
  expect(BattleMgr.isNormalBattle).toBe(true);
});

test('a battle that is over neither leads to the field nor ends again', () => {
  const old = startKind(pve)!;
  old.end(false);
  // The fight is over by now, so this second end leaves no trace in `left`.
  old.end(true);
  const next = startKind(pve + PveBattleType.paTa)!;
  // The old battle was destroyed when the next one began, so this returns early and the next one
  // goes on.
  old.returnToField();
  expect([old.left, BattleMgr.battle]).toEqual([[false], next]);
  next.returnToField();
  expect([next.left, BattleMgr.isNormalBattle]).toEqual([[true], true]);
});

test('a field that begins while a copy is aborted ends before the next battle', () => {
  const old = startKind(pve + PveBattleType.vip7)!;
  let field: Battle | undefined;
  // Runs while the next battle is being started. The old one is not destroyed yet, so
  // `returnToField` does begin a field in the middle of that.
  old.end = () => {
    old.state = BattleState.abort;
    old.returnToField();
    field = BattleMgr.battle;
  };
  const next = startKind(pve + PveBattleType.paTa);
  expect([field?.type, field?.destroyed, BattleMgr.battle]).toEqual([normal, true, next]);
});

test('who agrees to leave leaves the fight that runs by then, and never the field', () => {
  const floor = pve + PveBattleType.paTa;
  startKind(floor);
  confirmQuit();
  // Answers the latest message with yes. The question was put while the first floor ran, but its
  // callback is called after the second has taken its place.
  const agree = () => (error.mock.lastCall![0] as { cb: (answer: string) => void }).cb('yes');
  const next = startKind(floor)!;
  agree();
  expect([next.left, BattleMgr.isNormalBattle]).toEqual([[true], true]);
  const field = BattleMgr.battle;
  // The same answer given again, now in the field, must leave that very battle running.
  agree();
  expect(BattleMgr.battle).toBe(field);
});
