/*
 * Checks the item rules against a small set of tables that is installed once and shared by all
 * tests: cells, reward lists, costs, loot lists and the count chooser. Ids 66 and 73 have no row
 * on purpose, so they show what unknown items, bosses and loot lists lead to. A changed row can
 * therefore alter the results of several tests.
 */
import { beforeAll, expect, test } from 'vitest';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_reward, cfg_t_item, cfg_t_itemEquip } from '../../defs/tables/columns';
import { setLangTexts } from '../../defs/util/lang';
import { useTables } from '../testing/useTables';
import { createNeedItem, createNeedItems, lacking } from './costs';
import { getItemData, ItemData } from './ItemData';
import {
  getBossFightResultItems,
  getBossRewardInfo,
  getCooperateStrategyInfo,
  getCSGuildBossReward,
  getCSWorldBossInfo,
  getFightResultItems,
  getGuildBattleBoxCfg,
  getLootsItems,
} from './lootLists';
import { Quantity } from './Quantity';
import { createRewardItems, getRewardItems, type Rewards } from './rewards';

const equip = 1;

beforeAll(() => {
  // Item 3 has name 1 with the parameter 7, so its cell reads "Sword +7".
  setLangTexts({ 1: 'Sword +%s' });
  useTables({
    t_item: {
      3: { name: 1, name_para: [7], iconId: 12, color: 7, type: equip, rareLevel: 2 },
      4: { color: 10, type: equip },
      5: { color: 12, type: 7 },
      7: { color: 2, isRare: 1 },
      8: { color: 6 },
      9: { color: 3, type: 23, bagTag: 7 },
      10: { color: 4, type: 15 },
    },
    t_itemEquip: { 3: { job: 2 }, 4: { isSuper: 2 } },
    t_itemEquipSpirit: { 9: { type: 4 } },
    t_talisman: { 10: { job: 3 } },
    c_reward: { 1: { gold: 100, diamond: 0, rewardItems: { 99: 50 } } },
    t_copyLoot: { 71: { showItems: [[7, 1]] }, 72: { showItems: [[8, 2]] } },
    c_bossOther: {
      20: { type: 19, RewardOwner: [[3, 1]], littleMonster: '21,22' },
      995101: { type: 14, RewardOwner: [[3, 1]] },
    },
    c_bossCSWorld: { 30: { rankAward1: [[7, 3]], rankAward3: [[66, 4]], guildAward2nd: [[8, 1]] } },
    t_monster: { 20: {}, 22: {} },
    c_game: { 144: ['', '', '', '100,7001;300,7002'], 165: [0, '71,73', '72'] },
  });
});

const row = (id: number) => getItemById(cfg_t_item, id);

// State 2 still counts as not worn and gives border 16, while 3 shows the item's own colour.
// Without a source there is no state, so colour 10 sets the border, and that colour has no effect.
// A crystal keeps its effect id but hides the effect and has no border.
test.each([
  ['not worn', 3, { state: 2 }, 'ui_comm4/border_16.png', '6', true],
  ['worn', 3, { state: 3 }, 'ui_comm4/border_7.png', '6', true],
  ['without a slot', 4, undefined, 'ui_comm4/border_10.png', null, true],
  ['a crystal', 5, undefined, null, '113', false],
])('border and effect of a cell: %s', (_case, id, source, border, effect, shows) => {
  // The constructor must store the source before it reads the item's row, because the border
  // depends on the source's state.
  const data = new ItemData(row(id), source);
  expect([data.m_bg, data.m_effectId, data.m_showEffect]).toEqual([border, effect, shows]);
  expect(data.original).toBe(source ?? null);
});

test('the row of a kind adds its marks', () => {
  const sword = new ItemData(row(3));
  // A missing equipment row changes nothing, so the mark from the rare level stays. The real row
  // below has neither mark and clears it.
  sword.setEquipCfg(null);
  expect([sword.m_icon, sword.m_quality]).toEqual([
    'ui_item/item_000012.png',
    'ui_comm4/quality_small_2.png',
  ]);
  sword.setEquipCfg(getItemById(cfg_t_itemEquip, 3));
  expect([sword.m_job, sword.m_quality]).toEqual(['ui_comm4/job_small_2.png', null]);
  expect(getItemData(4)!.m_quality).toBe('ui_comm4/ico_jing.png');
  expect([getItemData(9)!.m_spBg, getItemData(9)!.m_spIco]).toEqual([
    'ui_comm4/sp_part_bg_3.png',
    'ui_comm4/sp_part_ico_4.png',
  ]);
  expect(getItemData(10)!.m_job).toBe('ui_comm4/job_small_3.png');
  expect(getItemData(66)).toBeNull();
});

// Integer keys of an object are walked in ascending order, so { 10: 3, 4: 4 } yields 4 before 10,
// while the list around it keeps its own order. A bare id has no count and gives null.
test.each<[string, Rewards, [number, number | null][]]>([
  [
    'a list of all forms',
    [[5, 2], 7, { itemId: 9, count: 1 }, null, { 10: 3, 4: 4 }],
    [
      [5, 2],
      [7, null],
      [9, 1],
      [4, 4],
      [10, 3],
    ],
  ],
  ['a map', { 5: 1, 3: 2 }, [[3, 2], [5, 1]]], // prettier-ignore
  ['nothing', undefined, []],
  ['unknown items and counts of 0', [[66, 1], { itemId: 3, count: 0 }], []],
])('rewards from %s', (_case, rewards, expected) => {
  expect(createRewardItems(rewards).map(({ id, num }) => [id, num])).toEqual(expected);
});

test('money of a reward row joins its items', () => {
  const reward = getItemById(cfg_c_reward, 1)!;
  // Gold is item 99 here, so 100 joins the 50 already listed. The second call must give 150 again:
  // adding to the row's own map instead of a copy would make it 250. No diamonds means no entry.
  expect([getRewardItems(reward), getRewardItems(reward)]).toEqual([{ 99: 150 }, { 99: 150 }]);
  expect(createRewardItems([[9, 1]])[0].spiritCfg).toMatchObject({ A: 9 });
});

test('costs hold only what is asked for', () => {
  // Item id 0 stands for no item, so the cost has no items at all, and the zero diamonds are left
  // out too.
  expect(createNeedItem(0, 1, row(3)!, 0, 500)).toEqual({ gold: 500 });
  expect(createNeedItem(3, 5, row(3)!, 2)).toEqual({ items: { 3: { itemCfg: row(3), needNum: 5, num: 2 } } });
  // Of item 3 the bag holds 4 of 9, so 5 are missing; item 5 is not in the bag and counts as 0
  // held.
  expect(createNeedItems({ 5: 1, 3: 9 }, { 3: 4 }).map((need) => [need.id, lacking(need)])).toEqual([
    [3, 5],
    [5, 1],
  ]);
});

const shown = (items: ItemData[]) => items.map(({ itemId, m_des2 }) => [itemId, m_des2]);

test('what fights and bosses give', () => {
  // Only the first entry's list is read, and the unknown 66 gets no cell.
  const [sword] = getLootsItems([['x', [[3, 2], [66, 1]]]]); // prettier-ignore
  expect([sword.m_des2, sword.m_des3, sword.m_job]).toEqual([2, 'Sword +7', 'ui_comm4/job_small_2.png']);
  expect([getLootsItems([]), getLootsItems(null), getFightResultItems(null)]).toEqual([[], [], []]);
  expect(shown(getFightResultItems({ 5: 2, 3: 1 }))).toEqual([[3, 1], [5, 2]]); // prettier-ignore
  const fight = getBossFightResultItems([[4, 1], [8, 3], [5, 1], [7, 1], [66, 1]]); // prettier-ignore
  expect(shown(fight)).toEqual([[7, ''], [5, ''], [4, ''], [8, 3]]); // prettier-ignore
  const owners = [20, 995101, 66].map((id) => shown(getBossRewardInfo(id).ownerReward));
  // Boss 995101 ignores its own owner list and takes rank 0 of the second guild boss list, which
  // is loot 72.
  expect(owners).toEqual([[[3, 1]], [[8, 2]], []]);
  expect([0, 1, 9].map((rank) => shown(getCSGuildBossReward(rank)))).toEqual([[[7, 1]], [], []]);
  const { rankReward, guildReward } = getCSWorldBossInfo(30);
  // Rank 2 has no awards and is dropped, so the list of rank 3 moves up, whereas guild grades keep
  // their three places. Unknown items keep a cell here, with a null id.
  expect([rankReward.map(shown), guildReward.map(shown)]).toEqual([
    [[[7, 3]], [[null, 4]]],
    [[], [[8, 1]], []],
  ]);
  // Monster 21 has no row but holds its place as null.
  expect(getCooperateStrategyInfo(20).mArr).toEqual([{ A: 20 }, null, { A: 22 }]);
  expect(getGuildBattleBoxCfg()).toEqual([
    { index: 0, needScore: 100, rewardId: 7001 },
    { index: 1, needScore: 300, rewardId: 7002 },
  ]);
});

// The presses of a row build on each other: 1 + 100 is cut to 33, and 33 - 100 is raised to 1.
// With nothing allowed the count stays at 0.
test.each([
  [33, ['Max', 33], ['Plus', 33], ['Min', 1], ['Reduce', 1], ['Plus', 2]],
  [0, ['Plus', 0], ['Reduce', 0]],
])('a count of at most %i', (most, ...presses) => {
  const screen: Record<string, () => void> = {};
  // The constructor puts the click handlers on the empty screen object, named after the buttons.
  const quantity = new Quantity(screen, { most: () => most, show: () => {} });
  for (const [button, count] of presses as [string, number][]) {
    screen[`onClick${button}`]();
    expect([button, quantity.count]).toEqual([button, count]);
  }
});
