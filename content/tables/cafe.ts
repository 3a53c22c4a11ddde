import { heroPropKey as prop } from '../../src/defs/enums/heroes';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { TOP_LEVEL } from './curves';
import { range, round, type Tables } from './table';

/** Of all three ladders; what luxury brings stands in the table of levels. */
export const TOP_CAFE = 100;

const STORED_SECONDS = 8 * 3600;
const OPENING_PRICES = '10,20,40,80';
/** What each day in a row adds to an opening, and all of them at most. */
const [STREAK_STEP, STREAK_CAP] = [200, 3000];

/** The maid's later lessons help more, as heroes grow and lessons get dearer. */
const maidWorth = (value: number, lvl: number) => Math.round(value * lvl * (1 + 0.15 * lvl));

export const cafe: Tables = {
  c_demonLotus: range(0, TOP_CAFE).map((lvl) => ({
    lvl,
    advNeedLvl: Math.min(lvl + 1, TOP_CAFE),
    expcAccLimit: round(2 * lvl * STORED_SECONDS),
    genqiAccLimit: 100 * lvl,
    expOutput: 2 * lvl,
    advSucceedPro: Math.max(4000, 9000 - lvl * 80),
    advCosLotus: 5 + lvl * 2,
    treaNeedUserLvl: 35 + lvl,
    treaSucceedPro: Math.max(4000, 9000 - lvl * 80),
    treaCosGenqi: 100 + lvl * 40,
    treaCosLotus: 5 + lvl * 2,
    treaPropertys: [
      [prop.maxHpTemp, maidWorth(500, lvl)],
      [prop.attackTemp, maidWorth(42, lvl)],
      [prop.defenceTemp, 2 * lvl],
      [prop.magicDefenceTemp, 2 * lvl],
    ],
  })),
  c_genuineQi: range(1, TOP_LEVEL).map((lvl) => {
    const recovery = (1 + Math.floor(lvl / 70)) / 4;
    return { lvl, recovery, genuLimit: recovery * STORED_SECONDS };
  }),
  c_game: { 84: [item.lotus, TOP_CAFE, 0, OPENING_PRICES, STREAK_STEP, STREAK_CAP] },
};
