/*
 * Runs the equip model on small made-up tables and checks smelting, pushes from the server, sales
 * and what a hero can put on. Each test calls own to fill the tables, the bag and one hero. It
 * then acts through doCmd, game.push or publish and reads the outcome from game.said, game.sent or
 * a published value. The variables game and equips are shared and replaced before each test, so
 * own has to run after that.
 */
import { beforeEach, expect, test } from 'vitest';
import { Game } from '../../core/app/Game';
import { doCmd } from '../../core/model/commands';
import { bagTypeKey, itemTypeKey } from '../../defs/enums/items';
import { cmdID, prop_EquipEntity as key } from '../../defs/models/equipEntity';
import { cmdID as heroCmd } from '../../defs/models/heroManagerEntity';
import { prop_UserEntity as user } from '../../defs/models/userEntity';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { setLangTexts } from '../../defs/util/lang';
import { useTables } from '../../rules/testing/useTables';
import type { EquipEntity } from './EquipEntity';
import type { PieceMap } from './pieces';
import { type ModelGame, useGame } from '../testing/useGame';

/**
 * Values for the type and job columns of the rows that own builds. WEAPON is also passed as a part
 * when a hero puts something on.
 */
const WEAPON = 0;
const RING = 4;
const SWORDSMAN = 1;
const MAGE = 2;

/** A piece as a test sees it; what is left out is usual. */
interface Given {
  type?: number;
  job?: number;
  level?: number;
  /**
   * Pieces are compared by this; 1 when left out, so pieces without a score are equals.
   */
  score?: number;
  colour?: number;
  worn?: 1;
  /**
   * Left out, the fifth entry of the record stays undefined and the template's default decides
   * about the lock.
   */
  locked?: true;
  /**
   * Ends up in the isUp column, by which getInheritEquipBag picks its pieces.
   */
  heirloom?: 1;
}

let game: ModelGame;
let equips: EquipEntity;

/** The player is on level 30 and has a swordsman. Each piece has a template of its own. */
function own(pieces: Readonly<Record<number, Given>>, guide = 10_003): void {
  // Piece 1 gets template 1001, piece 2 gets 1002 and so on, so the sale rows for 1001 and 1002
  // belong to pieces 1 and 2.
  const templates = Object.entries(pieces);
  useTables({
    c_game: { 39: [120, 10] },
    c_vip: { 0: { addEquipBag: 5 } },
    t_hero: { 1: { job: SWORDSMAN, skillIds: [] } },
    t_item: Object.fromEntries([
      ...templates.map(([id, { level = 1, colour = 1 }]) => [
        1000 + Number(id),
        { level, color: colour, type: itemTypeKey.equip, bagTag: bagTypeKey.equip, name: 1 },
      ]),
      [99, { name: 2 }],
      [7, { name: 3 }],
    ]) as Record<number, object>,
    t_itemEquip: Object.fromEntries(
      templates.map(([id, { type = WEAPON, job = SWORDSMAN, heirloom }]) => [
        1000 + Number(id),
        { type, job, isUp: heirloom },
      ]),
    ),
    t_sellItem: { 1001: { items: [[99, 20]] }, 1002: { items: [[99, 50]], sells: [[7, 2]] } },
  });
  const bag: PieceMap = {};
  for (const [id, { score = 1, worn = 0, locked }] of templates) {
    bag[id] = [1000 + Number(id), [], score, worn, locked];
  }
  // The guide value decides whether pieces may be given away: the default 10_003 allows it, while
  // the sale test shows 10_002 does not.
  const player = { [user.lvl]: 30, [user.equipBag]: bag, [user.exData]: { 1: guide }, [user.bag]: {} };
  for (const name of ['userEntity', 'bagEntity', 'equipEntity'] as const) Game.getEntity(name).init(player);
  Game.getEntity('heroManagerEntity').init(player, [{ 1: 70, 3: 1, 11: {} }]);
  // Cleared last, so that a test sees only what its own steps cause.
  game.said = [];
  game.sent = [];
}

beforeEach(() => {
  // The game must be made anew before the entity is fetched, or equips would belong to the game of
  // the previous test.
  game = useGame();
  equips = Game.getEntity('equipEntity');
  setLangTexts({ 1: 'sword', 2: 'gold', 3: 'ruby', 2173: 'not yet', 2174: 'not yet' });
});

/**
 * Publishes the list anew and returns the ids in the order of the cells. There are nine cells
 * however few pieces fit; those without a piece carry no equipId and are dropped here.
 */
const furnace = (retain = false): unknown[] => {
  equips.publish('cp_smeltList', { retain });
  const cells = equips.get<{ equipId?: string }[]>(key.cp_smeltList)!;
  expect(cells).toHaveLength(9);
  return cells.flatMap(({ equipId }) => equipId ?? []);
};

const rings = { type: RING };
const mages = { job: MAGE };

// Columns are the case, the pieces, the ids that may be smelted and, where it differs, the ids
// when the best pieces of other jobs are retained. In the case of the levels the player is on 30:
// of 35 and 38 only the 38 is kept, and 41 is kept beside it.
test.each<[string, Record<number, Given>, string[], string[]?]>([
  ['the better one is kept', { 1: { score: 500 }, 2: { score: 400 } }, ['2']],
  ['the worn one is the better one', { 1: { score: 500, worn: 1 }, 2: { score: 400 } }, ['2']],
  ['equals', { 1: {}, 2: {} }, ['1']],
  ['one of equals is worn', { 1: { worn: 1 }, 2: {} }, ['2']],
  ['a hero has two rings', { 1: { ...rings, score: 2 }, 2: rings, 3: { ...rings, score: 2 } }, ['2']],
  ['one for every ten levels above', { 1: { level: 35 }, 2: { level: 38 }, 3: { level: 41 } }, ['1']],
  ['jobs that are to come', { 1: { ...mages, score: 9 }, 2: mages }, ['1', '2'], ['2']],
  ['a locked one is the best', { 1: { score: 9, locked: true }, 2: {} }, ['2']],
  ['an heirloom is the best', { 1: { score: 9, heirloom: 1 }, 2: {} }, ['2']],
  ['a shield is no food for the furnace', { 1: { type: 7 }, 2: { type: 7 } }, []],
])('what may be smelted: %s', (_case, pieces, free, freeOfOthers = free) => {
  own(pieces);
  // Only the row with the mages differs between the two calls: with retain the mage piece of score
  // 9 stays and only piece 2 is free.
  expect([furnace(), furnace(true)]).toEqual([free, freeOfOthers]);
});

test('the furnace takes the least first, and what the player chooses instead', () => {
  const pieces = Object.fromEntries(
    Array.from({ length: 12 }, (_, i) => [
      90 + i,
      { ...mages, colour: i > 9 ? 1 : 2, level: i === 5 ? 9 : 8 },
    ]),
  );
  // Pieces 100 and 101 have the lower colour and come first, then 95 for its higher level, then
  // the rest by id. Piece 200 is the swordsman's only weapon, so it is not put in unasked, but it
  // can still be chosen.
  own({ ...pieces, 200: {} });
  expect(furnace()).toEqual(['100', '101', '95', '90', '91', '92', '93', '94', '96']);
  equips.publish('cp_smeltChangeList');
  const choices = equips.get<{ equipId: string; state: number }[]>(key.cp_smeltChangeList)!;
  expect(choices.filter(({ state }) => !state).map(({ equipId }) => equipId)).toEqual([
    '200',
    '97',
    '98',
    '99',
  ]);
  // The two chosen pieces replace all nine, so two cells are filled and seven are empty.
  doCmd(cmdID.resetSmeltList, { equipList: choices.slice(0, 2) as never });
  const states = equips.get<{ state: number }[]>(key.cp_smeltList)!.map(({ state }) => state);
  expect(states).toEqual([1, 1, 0, 0, 0, 0, 0, 0, 0]);
});

test('pushes bring, change and take pieces', () => {
  own({ 1: {}, 2: {}, 3: { worn: 1 } });
  const room: unknown[] = [];
  equips.watch((value: Record<string, number>) => room.push(value[key.cp_equipBagSurplusGrid]), 0, [
    key.cp_equipBagSurplusGrid,
  ]);
  // Room starts at 123, with two unworn pieces in 125 cells. Three pieces come and one goes, which
  // leaves 121. The messages are summed by template: 1001 once, 1002 twice.
  game.push(cmdID.update, { 1: { 4: [1002, [], 1, 0], 5: [1001, [], 1, 0], 6: [1002, [], 1, 0] }, 2: [1] });
  expect(game.said).toEqual([[code.getItem, 1001, 1], [code.getItem, 1002, 2]]); // prettier-ignore
  game.push(cmdID.updateNoShow, { 1: { 7: [1001, [], 1, 0] }, 2: [4] });
  // Piece 2 is now worn and frees its cell, so room goes from 120 back to 121.
  game.push(cmdID.updateOne, { 1: 2, 2: [1002, [], 1, 1] });
  // Nobody owns piece 99; the push must not add it to the bag.
  game.push(cmdID.updateOne, { 1: 99, 2: [1002, [], 1, 1] });
  // Piece 4 is still there, though the push without a message listed it under 2. That push also
  // adds nothing to the two messages.
  expect([Object.keys(equips.equipBag), game.said.length]).toEqual([['2', '3', '4', '5', '6', '7'], 2]);
  // 125 cells; worn pieces take none.
  expect(room).toEqual([121, 120, 121, 121]);
});

test('pieces are sold after a question, and some for a price', () => {
  own({ 1: {}, 2: {}, 3: {} });
  // Returns messages before requests, so an expected list shows the question first and then what
  // was sent.
  const sell = (...equipIds: string[]): unknown[] => {
    game.sent = [];
    game.said = [];
    doCmd(cmdID.saleEquip, { equipIds });
    return [...game.said, ...game.sent];
  };
  expect(sell('1')).toEqual([[code.ifSellItem, ' goldx20'], [cmdID.saleEquip, { _0: ['1'] }]]); // prettier-ignore
  expect(sell('2')).toEqual([[code.ifSellItem3, ' rubyx2', ' goldx50'], [code.noItem]]);
  // Template 1003 has no sale row, so there is neither a question nor a request.
  expect(sell('3')).toEqual([]);
  // From here on the question is declined, and nothing may be sent after it.
  game.answer = 'no';
  expect(sell('1')).toEqual([[code.ifSellItem, ' goldx20']]);
  for (const guide of [0, 10_002]) {
    own({ 1: {} }, guide);
    doCmd(cmdID.smelt, { equipIds: ['1'], color: 0 });
    expect([...sell('1'), game.sent]).toEqual(['not yet', []]);
  }
});

test('only what fits is put on, and better pieces are found', () => {
  own({
    1: { score: 5, worn: 1 },
    2: { score: 5 },
    3: { score: 6 },
    4: mages,
    5: { level: 31, score: 9 },
    6: rings,
  });
  const heroes = Game.getEntity('heroManagerEntity');
  const wear = (equipId: string, part = WEAPON): unknown => {
    game.sent = [];
    game.said = [];
    doCmd(heroCmd.equipChange, { part, equipId });
    // Only the first entry counts, so a refusal hides any request that might follow it.
    return [...game.said, ...game.sent][0];
  };
  expect(['9', '1', '4', '5', '6'].map((id) => wear(id))).toEqual(
    [code.noEquipInBag, code.haveEquip, code.equipNotPerson, code.NoLvlOpen, code.equipNotHere].map((id) => [
      id,
    ]),
  );
  // Piece 2 scores no more than the worn piece 1 and can still be put on by hand.
  expect(wear('2')).toEqual([heroCmd.equipChange, { _0: 70, _1: WEAPON, _2: '2' }]);

  const found = (): unknown => {
    const { part, equip } = heroes.getBetterEquip() ?? {};
    return [part, equip?.equipId];
  };
  const states = (): number[] => heroes.getRoleEquipList().map(({ state }) => state);
  // Piece 5 has the best score but needs level 31, so piece 3 is the one found for the weapon.
  expect([states(), found()]).toEqual([[2, 0, 0, 2, 2, 0, 0, 0], [0, '3']]); // prettier-ignore
  game.push(heroCmd.update, [{ 1: 70, 11: { 0: 1, 3: 6 } }]);
  expect([states()[0], found()]).toEqual([4, [0, '3']]);
  game.push(cmdID.update, { 2: [3] });
  // Without piece 3 only an equal of the worn weapon is left, which does not count as better, so
  // the search moves on to the ring.
  expect([states()[0], found()]).toEqual([3, [8, '6']]);
});
