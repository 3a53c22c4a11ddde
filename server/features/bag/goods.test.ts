/*
 * Plays through wearing, selling, smelting, opening and making with a headless client against a
 * running game. Each test gets a game of its own with one newly registered player, puts goods
 * straight into his bag on the server's side, then sends requests and compares the code m, which
 * is undefined on success, and what he owns afterwards with what is expected. Two tests end by
 * comparing the client's own copy of bag, equipment and gold with the server's.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { rowOf, rowsOf } from '../../../content/data';
import { pieceId } from '../../../content/tables/equip';
import { Game } from '../../../src/core/app/Game';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_msgCode as code } from '../../../src/defs/tables/rowIds';
import { getSaleList } from '../../../src/model/equip/selling';
import type { Player } from '../../players/Player';
import type { Services } from '../../services/startServices';
import { clock } from '../../../src/platform/clock/Clock';
import { HeadlessClient } from '../../testing/HeadlessClient';
import { type RunningGame, startGame } from '../../testing/startGame';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const [WEAPON, RING] = [0, 4];
const [STONE, GOLD] = [18, 99];

let game: RunningGame;
let services: Services;
let client: HeadlessClient;
let player: Player;

beforeEach(async () => {
  game = await startGame();
  ({ services } = game);
  client = new HeadlessClient(game.port);
  await client.enter('Register', 'mo');
  [player] = [...services.players.all()];
});

afterEach(async () => {
  client.close();
  await game.stop();
});

/** What the client believes to own is what the player owns. */
function expectInStep(): void {
  clock.advance(50);
  expect(Game.getEntity('equipEntity').equipBag).toEqual(player.user[user.equipBag]);
  expect(Game.getEntity('bagEntity').bag).toEqual(player.user[user.bag]);
  expect(Game.getEntity('userEntity').getGold()).toBe(player.user[user.gold]);
}

test('pieces are worn, kept, sold and smelted', async () => {
  const old = 1;
  const sword = player.givePiece(pieceId(1, 1, WEAPON, 1));
  // Each differs from the sword in one argument of pieceId, and so meets a refusal of its own
  // below: wrong part, wrong person, level not open.
  const [ring, staff, high] = [
    pieceId(1, 1, RING, 1),
    pieceId(1, 2, WEAPON, 1),
    pieceId(1, 1, WEAPON, 9),
  ].map((template) => player.givePiece(template));
  const [{ [hero.id]: heroId }] = player.state.heroes;
  const wear = async (equipId: unknown, index = WEAPON) =>
    (await client.ask('a_equip_changeEquip', { heroId, index, equipId })).m;

  // An id sent as text is accepted too. The sword then takes the place of the piece owned from the
  // beginning, whose field 3 goes back to 0.
  expect([await wear(String(old)), await wear(sword)]).toEqual([undefined, undefined]);
  expect(player.user[user.equipBag]).toMatchObject({ [old]: { 3: 0 }, [sword]: { 3: 1 } });
  expect(Game.getEntity('heroManagerEntity').isEquipInpart(0, WEAPON)).toBe(true);
  const refusals = [
    [sword, WEAPON, code.haveEquip],
    [ring, WEAPON, code.equipNotHere],
    [ring, 24, code.equipNotHere],
    [staff, WEAPON, code.equipNotPerson],
    [high, WEAPON, code.NoLvlOpen],
    [99, WEAPON, code.noEquipInBag],
    ['__proto__', WEAPON, code.paramsError],
  ] as const;
  for (const [id, part, refusal] of refusals) expect([id, await wear(id, part)]).toEqual([id, refusal]);

  const stones = player.count(STONE);
  const gold = player.count(GOLD);
  const smelt = async (...equipArr: unknown[]) => (await client.ask('a_smelt_smelt', { equipArr })).m;
  await client.ask('a_equip_updateEquipItemLockStatus', { equipId: ring, isLocked: true });
  // Both lists begin with a piece that could be smelted; one bad piece refuses the whole list, and
  // the old piece is still there for the next request.
  expect([await smelt(old, ring), await smelt(old, sword)]).toEqual([
    code.equipLockNotSale,
    code.equipOnNotResolve,
  ]);
  // The array is filled from left to right, so the stones are counted before this smelting and
  // show that the refused ones brought nothing. The old piece is listed twice, as number and as
  // text, and the request still succeeds.
  expect([player.count(STONE), await smelt(old, String(old), staff)]).toEqual([stones, undefined]);
  await client.ask('a_equip_sellEquipItems', { equipIdArr: [high] });
  expect(Object.keys(player.user[user.equipBag])).toEqual([sword, ring].map(String));
  expect([player.count(STONE) - stones, player.count(GOLD) > gold]).toEqual([4, true]);
  expectInStep();
});

test('abyss pieces and heirlooms are locked until the player unlocks them; the furnace never takes them', async () => {
  const kinds = rowsOf('t_itemEquip').filter(({ isLocked }) => isLocked);
  const rare = [kinds.find(({ isSacred }) => isSacred)!, kinds.find(({ isUp }) => isUp)!];
  const ids = rare.map(({ id }) => player.givePiece(id));
  const sword = player.givePiece(pieceId(1, 1, WEAPON, 1));
  player.user[user.lvl] = 200;
  await client.ask('a_user_setCollectGame');
  clock.advance(50);
  const sell = async (equipIdArr: number[]) => (await client.ask('a_equip_sellEquipItems', { equipIdArr })).m;
  const old = getSaleList(Game.getEntity('equipEntity')).low.map(Number);
  expect([old.includes(sword), ids.some((id) => old.includes(id)), await sell(old)]).toEqual([
    true,
    false,
    undefined,
  ]);

  // The server refuses locked pieces by itself, whatever a client proposes.
  expect(await sell(ids)).toBe(code.equipLockNotSale);
  // Unlocking opens the way to a sale but not to the furnace, whose refusal leaves the pieces for
  // the sale that follows.
  for (const equipId of ids) {
    await client.ask('a_equip_updateEquipItemLockStatus', { equipId, isLocked: false });
    expect((await client.ask('a_smelt_smelt', { equipArr: [equipId] })).m).toBe(code.equipNotResolve);
  }
  expect(await sell(ids)).toBe(undefined);
  const unsellable = rowsOf('t_itemEquip').filter(({ id }) => !rowOf('t_sellItem', id));
  expect(unsellable).toEqual([]);
});

test('chests of a kind hold different pieces that the team can wear, and leave room for bosses', async () => {
  const [CHEST, KEY] = [5307, 1551];
  const level = 60;
  player.user[user.lvl] = level;
  player.give([[CHEST, 300], [KEY, 300]]); // prettier-ignore
  await client.ask('a_user_setCollectGame');
  const { v } = await client.ask('a_user_getBagChest', { chestId: CHEST, count: 10 });
  // Field 26 counts the gains by item id. Ids without a row among the equipment drop out, and
  // since keys are unique, kinds holds different pieces.
  const kinds = Object.keys((v as Record<number, object>)[26]).flatMap(
    (id) => rowOf('t_itemEquip', Number(id)) ?? [],
  );
  expect([kinds.length > 3, [...new Set(kinds.map(({ job }) => job))]]).toEqual([true, [1]]);
  expect(kinds.every(({ id }) => rowOf('t_item', id)?.level === level)).toBe(true);
  await client.ask('a_user_getBagChest', { chestId: CHEST, count: 290 });
  // Field 3 is 1 on a worn piece, so these are the pieces lying in the bag after 300 chests.
  const carried = Object.values(player.user[user.equipBag]).filter((piece) => !piece[3]).length;
  expect([player.count(CHEST), carried < 200]).toEqual([0, true]);
});

test('items are opened with their keys, chosen from, made and refused', async () => {
  const [CHEST, KEY, CHOICE, GIFT, RUNE, DUST] = [5101, 1545, 1501, 1680, 50_000, 610];
  player.give([[CHEST, 3], [KEY, 2], [CHOICE, 1], [GIFT, 1], [DUST, 12]]); // prettier-ignore
  // What has changed becomes final with the first request that is not refused.
  await client.ask('a_user_setCollectGame');
  const use = (chestId: number, count = 1, index?: number) =>
    client.ask('a_user_getBagChest', { chestId, count, index });
  const pieces = (): number[] => Object.values(player.user[user.equipBag]).map(([template]) => template);

  // Two keys do not open three chests, and nothing is taken: the next request still finds both
  // keys.
  expect((await use(CHEST, 3)).m).toBe(code.itemUnenough);
  const { v } = await use(CHEST, 2);
  expect(v).toMatchObject({ 26: { [STONE]: 30 } });
  // Of three chests and two keys one chest is left; the three pieces are the one owned at first
  // and one from each chest opened.
  expect([player.count(CHEST), player.count(KEY), pieces().length]).toEqual([1, 0, 3]);
  expect([(await use(CHOICE, 1, 4)).m, (await use(GIFT)).m]).toEqual([code.paramsError, code.noLvlUse]);
  // Choices count from 0, so 2 takes the third thing in the box. The refused 4 has not used the
  // box up.
  await use(CHOICE, 1, 2);
  expect(pieces().at(-1)).toBe(pieceId(4, 3, WEAPON, 2));
  const make = async (compoundNum: number) =>
    (await client.ask('a_smelt_compound', { compoundId: RUNE, compoundNum })).m;
  // A rune takes 5 dust: three would need 15 of the 12, two take 10 and leave 2.
  expect([await make(3), await make(2), await make(-1)]).toEqual([
    code.itemUnenough,
    undefined,
    code.paramsError,
  ]);
  expect([player.count(RUNE), player.count(DUST)]).toEqual([2, 2]);
  expectInStep();
});
