/*
 * Checks the rules that allow or refuse work on gear, and the search for spare contracts. Each
 * test starts from small tables and a new game, then heroWith fills the player's models and a
 * single hero. The table of cases runs one check each and compares the refusal, with its data, to
 * the expected list. The amounts are chosen so that five of each material fall short by a number
 * that shows how the cost was summed.
 */
import { beforeEach, expect, test } from 'vitest';
import { Game } from '../../core/app/Game';
import { prop_UserEntity as user } from '../../defs/models/userEntity';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { useTables } from '../../rules/testing/useTables';
import { useGame } from '../testing/useGame';
import type { HeroManagerEntity } from './HeroManagerEntity';

const [STONE, ESSENCE, FEATHER, FOOD, KERNEL] = [950, 39, 52, 60, 61];
const [WEAPON, SWORD, CONTRACT] = [0, 12, 18];
/**
 * ARMS and ESSENCE are both 39 without being related: one is a key in the hero record, the other
 * an item id.
 */
const [SLOTS, ARMS] = [11, 39];

beforeEach(() => {
  // The refusals follow from these numbers. An abyss piece costs 20 stones, so with 5 held 15 are
  // missing. An inherited piece costs 30 and then 16 more to reach 602, which level 50 allows; 603
  // asks for level 51 and is not counted, so 46 less 5 leaves 41. A star costs 7 feathers, so 2
  // are missing.
  useTables({
    c_game: {
      79: [ESSENCE, '601:30'],
      134: [STONE, '701:20'],
      160: [FOOD, 5, 25, 0, '5,10', '2,5,8', KERNEL],
    },
    t_hero: { 1: { job: 1, skillIds: [] } },
    t_item: {
      ...Object.fromEntries(
        [STONE, ESSENCE, FEATHER, FOOD, KERNEL, 601, 701, 801, 802].map((id) => [id, {}]),
      ),
      602: { level: 50 },
      603: { level: 51 },
      702: { level: 60 },
      1_100_001: {},
      1_200_001: {},
    },
    t_itemEquip: { 601: { isUp: 1 }, 602: { isUp: 1 }, 603: { isUp: 1 }, 701: {}, 702: {} },
    t_inheritedEquip: { 601: { nextId: 602, num: 16 }, 602: { nextId: 603, num: 22 }, 603: {} },
    t_holyEquip: { 701: { nextId: 702, num: 18 }, 702: {} },
    t_itemAngelDemon: { 801: { star: 3 }, 802: { star: 4 } },
    t_angelDemonEquip: { 801: { nextStarId: 802, starNeedItems: [[FEATHER, 7]] }, 802: { nextStarId: 802 } },
    t_magicKing: { 1: { job: 1, reqItems: [FOOD, 30] } },
    t_magicKingLvl: { 1: { needExp: 25 }, 2: { needExp: 0 }, 3: {} },
  });
  useGame();
});

/** A hero of level 50 who holds five of each material. A piece's id is that of its template. */
function heroWith(record: object): HeroManagerEntity {
  // The bag is keyed by template id, so that the id which a case puts in a slot also finds its
  // piece here.
  const player = {
    [user.lvl]: 50,
    [user.bag]: Object.fromEntries([STONE, ESSENCE, FEATHER, FOOD, KERNEL].map((id) => [id, 5])),
    [user.equipBag]: Object.fromEntries([601, 602, 701, 702].map((id) => [id, [id, [], 1, 1]])),
  };
  // The player's models are filled first, because the player's own hero reads his level and his
  // worn pieces from them.
  for (const name of ['userEntity', 'equipEntity', 'bagEntity'] as const) Game.getEntity(name).init(player);
  const heroes = Game.getEntity('heroManagerEntity');
  // The given record is spread last, so that a case can replace the empty slots.
  heroes.init(player, [{ 1: 10, 3: 1, [SLOTS]: {}, ...record }]);
  return heroes;
}

const wearing = (part: number, id: number) => heroWith({ [SLOTS]: { [part]: id } });
/**
 * Builds one arm of the given level. The kernels paid are a running total: the slots cost 2, 5 and
 * 8, together 15, so 14 still leaves a slot to extend and 15 does not.
 */
const armed = (level: number, kernels = 0) => heroWith({ [ARMS]: { 1: [level, 0, [], kernels, []] } });

// prettier-ignore
test.each([
  ['an abyss piece is made of stones', () => heroWith({}).checkAbyssEquipCompose(0, SWORD), [code.gainWay, STONE, 15]],
  ['an abyss piece is made once', () => wearing(SWORD, 701).checkAbyssEquipCompose(0, SWORD), [code.isActivate]],
  ['the level is asked before the stones', () => wearing(SWORD, 701).checkAbyssEquipUp(0, SWORD), [code.roleLvlUnable2, 60]],
  ['the last abyss piece stays', () => wearing(SWORD, 702).checkAbyssEquipUp(0, SWORD), [code.lvlMaxed]],
  ['an inherited piece costs the whole way', () => heroWith({}).checkInheritEquipCompose(0, WEAPON), [code.gainWay, ESSENCE, 41]],
  ['an inherited piece waits for the level', () => wearing(WEAPON, 602).checkInheritEquipUp(0, WEAPON), [code.lvlMaxed]],
  ['a contract at the limit of its star', () => wearing(CONTRACT, 801).checkContractUpgrade(0, 0), [code.lvlMaxed]],
  ['a star costs feathers', () => wearing(CONTRACT, 801).checkContractUpgrade(0, 1), [code.gainWay, FEATHER, 2]],
  ['the fourth star is the last', () => wearing(CONTRACT, 802).checkContractUpgrade(0, 1), [code.upStarMax]],
  ['arms are deformed before they are fed', () => armed(0).checkDevilArmsUp(1), [code.noActivate]],
  ['arms are fed within a grade', () => armed(1).checkDevilArmsUp(1), []],
  ['a grade does not end early', () => armed(1).checkDevilArmsUpGrade(1), [code.NoLvlOpen]],
  ['arms take no food where a grade ends', () => armed(2).checkDevilArmsUp(1), [code.systemError]],
  ['one kernel is missing for the last slot', () => armed(1, 14).checkAffixExtend(1), []],
  ['all slots are paid', () => armed(1, 15).checkAffixExtend(1), [code.systemError]],
])('%s', (_, check, obstacle) => {
  const { success, code: reason, codeData = [] } = check();
  // An allowed action is written as an empty list; a refusal is its code followed by its data.
  expect(success ? [] : [reason, ...codeData]).toEqual(obstacle);
});

test('spare first contracts are found by kind, up to the wanted number', () => {
  const [ANGEL, DEMON] = [1_100_001, 1_200_001];
  const heroes = heroWith({});
  // A spare piece differs from the worn one in its last number, 0 in place of 1; piece 1 is
  // therefore expected in none of the results.
  const spare = (id: number) => [id, [], 1, 0];
  Game.getEntity('equipEntity').init({
    [user.equipBag]: { 1: [ANGEL, [], 1, 1], 2: spare(ANGEL), 3: spare(DEMON), 4: spare(ANGEL) },
  });
  // Without a wanted number both spare angels come back, as keys of the bag and not as template
  // ids.
  expect(heroes.getAngelDemonInitEquipIds(undefined, 0)).toEqual(['2', '4']);
  expect(heroes.getAngelDemonInitEquipIds(1, 0)).toEqual(['2']);
  expect(heroes.getAngelDemonInitEquipIds(5, 1)).toEqual(['3']);
  // A kind that no piece has gives an empty list.
  expect(heroes.getAngelDemonInitEquipIds(5, 2)).toEqual([]);
});
