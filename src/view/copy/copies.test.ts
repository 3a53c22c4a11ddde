/*
 * Drives the copy, duel and maze screens through one running game that all the tests share. The
 * tests depend on their order: the level and diamonds come from the setup, and a test that lowers
 * the level for its own needs sets it back, except the last. A step calls a view's own click
 * handler or loads a screen, then lets game time pass until the expected state shows. Values are
 * written to the services' record of the player and read back through the game, so each write is
 * followed by a wait.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { PlayedGame } from '../../../tools/fights/PlayedGame';
import { dialogs } from '../../platform/screen/dialogs';
import { Game } from '../../core/app/Game';
import { presenters } from '../../core/app/presenters';
import { Scene } from '../../core/screen/Scene';
import { BattleType, PvpBattleType } from '../../defs/enums/battle';
import { copyTypeKey } from '../../defs/enums/fights';
import { spItemIdKey } from '../../defs/enums/items';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { screens } from '../../defs/screens/screens';
import { BattleMgr } from '../../battle/BattleMgr';
import { PvpWinOrFail } from '../arena/PvpWinOrFail';
import { ForgeMain } from '../forge/ForgeMain';
import { CopyEntrance } from './CopyEntrance';
import type { CopyNormalItem } from './CopyNormalItem';
import { CopySweepReward } from './CopySweepReward';
import { CopyWinOrFail } from './CopyWinOrFail';
import { MazeMain } from './maze/MazeMain';

const user = dsConsts.UserEntity;
const MINUTE = 60_000;
const PRICE = 60;

let game: PlayedGame;
/**
 * Works only once the player has entered, for the result is asserted to exist. It is looked up
 * anew at each call.
 */
const player = () => game.services.players.find(1001, 26)!;
/**
 * Grants a condition up to 120,000 ms of the game's time; the answer is true when it came to hold.
 */
const until = (isSo: () => boolean) => game.passUntil(isSo, 2 * MINUTE);

beforeAll(async () => {
  for (const kind of ['log', 'warn', 'info'] as const) vi.spyOn(console, kind).mockImplementation(() => {});
  // These stay plain functions that do nothing, so that the maze test can still put a spy on fly.
  presenters.fly = presenters.box = presenters.getItem = presenters.combat = () => {};
  game = await PlayedGame.start();
  await game.enter('mo');
  player().user[user.lvl] = 200;
  player().give([[spItemIdKey.diamond, 1000]]);
  await until(() => game.mine(user.lvl) === 200);
});

afterAll(() => game.close());

/**
 * Returns only when the game itself reads the new level; a screen loaded earlier could still judge
 * by the old one.
 */
async function setLevel(level: number): Promise<void> {
  player().user[user.lvl] = level;
  await until(() => game.mine(user.lvl) === level);
}

/** The first row of the tab with the copies that are fought from their rows. */
async function firstRow(): Promise<CopyNormalItem> {
  Scene.loadView(screens.CopyEntrance.url, screens.CopyEntrance.info, { subId: 1 });
  // The current view is read anew at each poll, because loading takes time: until the entrance is
  // there the list is undefined, and its length counts as 0.
  const list = () => (Scene.curView instanceof CopyEntrance ? Scene.curView.m_list_Normal : undefined);
  await until(() => (list()?.cells.length ?? 0) > 0);
  return list()!.cellAt(0) as CopyNormalItem;
}

test('a copy is won, left by itself, and swept from then on; one tap buys one entry at most', async () => {
  (await firstRow()).onClickFight();
  expect(await until(() => dialogs.topmost instanceof CopyWinOrFail)).toBe(true);
  const { m_list_Reward: loot, m_btn_OK: button } = dialogs.topmost as CopyWinOrFail;
  expect([loot.length, button.visible, Scene.isRootView]).toEqual([1, true, true]);
  // Nobody taps the button here, so the result has to leave by itself within 6 seconds.
  expect(await game.passUntil(() => BattleMgr.isNormalBattle, 6000)).toBe(true);
  expect(dialogs.topmost).toBe(undefined);

  // The entrance is loaded again for the row as it is after the win: sweep in place of fight, and
  // 2 entries left. The sweep then brings it to 1.
  const row = await firstRow();
  expect([row.m_btn_Fight.visible, row.m_btn_Sweep.visible, row.m_txt_Num.text]).toEqual([false, true, '2']);
  row.onClickSweep();
  expect(await until(() => dialogs.topmost instanceof CopySweepReward)).toBe(true);
  expect([row.m_txt_Num.text, row.m_txt_Cost.text]).toEqual(['1', `${PRICE}`]);
  expect(await game.passUntil(() => !dialogs.topmost, 11_000)).toBe(true);

  // As if the server counted in another way: a purchase does not bring the entry.
  const count = vi.spyOn(Game.getEntity('copyEntity'), 'getCopyCount').mockReturnValue(0);
  // With the count held at 0 the tap has to buy an entry, and the purchase seems to bring none.
  // The diamonds must fall by 60 just once, and no sweep may follow.
  const rich = player().count(spItemIdKey.diamond);
  row.onClickSweep();
  await game.pass(2000);
  expect([rich - player().count(spItemIdKey.diamond), dialogs.topmost]).toEqual([PRICE, undefined]);
  count.mockRestore();
  Scene.showRootView();
});

test('whoever looks for help after a defeat leaves the heroes in the field', async () => {
  BattleMgr.startBattle(BattleType.pve, copyTypeKey.paTa, { copyId: 8001 });
  await until(() => BattleMgr.battle?.copyId === 8001);
  // The defeat is handed to the dialog directly, so the test need not lose a real fight.
  Scene.loadDialog(CopyWinOrFail.url, false, { isWin: false, time: 5, battle: BattleMgr.battle!, loots: [] });
  await until(() => dialogs.topmost instanceof CopyWinOrFail);
  (dialogs.topmost as CopyWinOrFail).onClickEquip();
  expect(await until(() => BattleMgr.isNormalBattle && !dialogs.topmost)).toBe(true);
});

test('after a lost duel the ways to grow that are still closed say so, and the others lead on', async () => {
  await setLevel(20);
  Scene.loadDialog(PvpWinOrFail.url, false, { isWin: false, battleType: PvpBattleType.pk, fightResult: {} });
  await until(() => dialogs.topmost instanceof PvpWinOrFail);
  const result = dialogs.topmost as PvpWinOrFail;
  // Children without a name are no ways to grow and are left out of the comparison.
  const ways = result.m_box_Upwarn.children.filter(({ name }) => name);
  expect(ways.map(({ name, gray }) => [name, gray])).toEqual([
    ['Starup', false],
    ['Gem', true],
    ['Wing', true],
    ['Equip', false],
  ]);
  // A gray way must leave the result on top, while an open one leads to the forge.
  result.onClickGem();
  expect(dialogs.topmost).toBe(result);
  result.onClickStarup();
  expect(await until(() => Scene.curView instanceof ForgeMain)).toBe(true);
  Scene.showRootView();
  // The tests that follow count on the high level again.
  await setLevel(200);
});

test('a climber whose bag is too full for the next floor returns to the field', async () => {
  const battle = BattleMgr.startBattle(BattleType.pve, copyTypeKey.paTa, { copyId: 8001 })!;
  expect(await until(() => battle.copyId === 8001)).toBe(true);
  // Both answers are fixed for this test: no forced guide, and not one free place in the bag.
  const guided = vi.spyOn(Game.getEntity('userEntity'), 'isInForceGuide').mockReturnValue(false);
  const room = vi.spyOn(Game.getEntity('equipEntity'), 'getEquipBagSurplusGrid').mockReturnValue(0);
  Scene.loadDialog(CopyWinOrFail.url, false, {
    isWin: true,
    time: 1,
    battle,
    loots: [],
    fn: battle.returnToField,
  });
  expect(await game.passUntil(() => BattleMgr.isNormalBattle, 3000)).toBe(true);
  expect(BattleMgr.needCloseOther).toBe(true);
  for (const spy of [guided, room]) spy.mockRestore();
});

test('the maze stays shut below its level, and before its first doors taps do nothing', async () => {
  const { url, info } = screens.MazeMain;
  const told = vi.spyOn(presenters, 'fly');
  await setLevel(42);
  Scene.loadView(url, info);
  // A refused screen gives nothing to wait for, so a fixed second passes before the check.
  await game.pass(1000);
  expect([Scene.curView instanceof MazeMain, told.mock.lastCall?.[0]]).toEqual([false, '需等级达到43级']);

  await setLevel(43);
  Scene.loadView(url, info);
  await until(() => Scene.curView instanceof MazeMain);
  const maze = Scene.curView as MazeMain;
  // The view is there but its doors are not dealt yet, so both handlers must return before they
  // touch a door.
  maze.onClickDoor0();
  maze.onClickOpen();
  expect(maze.m_grp_Open.visible).toBe(false);
  expect(await until(() => maze.m_txt_Jifen.text !== '' && maze.m_grp_Door.visible)).toBe(true);
  maze.onClickDoor0();
  expect(maze.m_grp_Open.visible).toBe(true);
});
