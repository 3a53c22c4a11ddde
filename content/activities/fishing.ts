/*
 * Makes the table rows for fishing: an item and a catch rate for each fish, a chest for each
 * water, and the rewards of ten places. `FISH` is the one source, and its order sets the ids that
 * `fishItem` gives to the exchanges.
 */
import { FishKind } from '../../src/rules/activity/fish';
import { clockTime, HOURS } from '../hours';
import { thing, thingTables } from '../tables/item';
import { join, range, type Tables } from '../tables/table';
import { reward } from '../tables/task';
import { goods } from './goods';

const { big, small, chest } = FishKind;

/** Water, kind, and the usual weight: kilograms for big fish, tenths of one for small ones. */
const FISH = {
  小丑鱼: [1, small, 14, '讲的笑话只有海葵会笑。'],
  比目鱼: [1, small, 24, '两只眼睛挤在一边，看什么都偏心。'],
  灯笼鱼: [1, big, 3000, '沼泽里的路灯，从来不用交电费。'],
  熔岩鳉: [2, small, 20, '捞上来就已经七分熟了。'],
  双尾锦鲤: [2, small, 32, '两条尾巴，双倍好运。'],
  紫晶水母: [2, big, 4200, '摸起来像果冻，称起来像石头。'],
  海之幼龙: [3, big, 5200, '还是个孩子，请轻一点放进鱼篓。'],
  呼呼鲸: [3, big, 6500, '被钓上来的时候还没睡醒。'],
  红钳王: [3, small, 36, '猜拳永远只出剪刀。'],
  八腕先生: [3, big, 3600, '握手要握很久。'],
} as const;

export type FishName = keyof typeof FISH;

const FIRST_FISH = 680;
/**
 * A new fish belongs at the end of `FISH`; anywhere else it shifts the item ids of those after it.
 */
export const fishItem = (name: FishName): number => FIRST_FISH + Object.keys(FISH).indexOf(name);

/** The chest of each water. */
const CHESTS = [100_304, 100_304, 100_305];
/** How likely a whole kind is beside the others of its water, with normal and with gold bait. */
const RATES = { [big]: [120, 600], [small]: [900, 480], [chest]: [60, 180] };

const FIRST_REWARD = 46_001;
const PLACES = range(0, 9);
const REWARDS = join(PLACES.map((place) => FIRST_REWARD + place));
const SUNDAY = 0;

const rows = Object.entries(FISH).map(([name, [regionType, fishType, weight, note]], i) => {
  return { id: i + 1, itemId: FIRST_FISH + i, name, note, regionType, fishType, weight };
});

export const fishingTables: Tables = {
  ...thingTables(
    rows.map(({ itemId, name, note, fishType }) =>
      thing(itemId, name, fishType === big ? 5 : 3, note, { ways: ['fishing'] }),
    ),
  ),
  c_fish: [
    ...rows.map(({ id, itemId, regionType, fishType, weight }) => {
      // Counts the fish itself too, so it is at least 1 and the division below is sound.
      const alike = rows.filter(
        (other) => other.regionType === regionType && other.fishType === fishType,
      ).length;
      // Fish of one kind and water share the rate evenly. The third water has three big ones, so
      // each gets 40 with normal bait and 200 with gold.
      const [nornalBaitRate, goldBaitRate] = RATES[fishType].map((rate) => rate / alike);
      return { id, itemId, regionType, fishType, weight, nornalBaitRate, goldBaitRate, picture: itemId };
    }),
    ...CHESTS.map((itemId, i) => {
      // Undivided, as each water has a single chest.
      const [nornalBaitRate, goldBaitRate] = RATES[chest];
      return { id: 101 + i, itemId, regionType: i + 1, fishType: chest, nornalBaitRate, goldBaitRate };
    }),
  ],
  c_reward: PLACES.map((place) =>
    reward(FIRST_REWARD + place, { diamond: 500 - place * 40, items: { [goods.goldFishBait]: 10 - place } }),
  ),
  c_game: { 161: [REWARDS, REWARDS, 2500, 2, ...HOURS.fishing.map(clockTime), 10, 40, SUNDAY] },
};
