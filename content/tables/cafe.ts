import { range, round, type Tables } from './table';

const COFFEE = 45;

export const cafe: Tables = {
  c_demonLotus: range(0, 100).map((lvl) => ({
    lvl,
    advNeedLvl: lvl * 2,
    expcAccLimit: round(2000 * lvl * (1 + lvl / 10)),
    genqiAccLimit: 1000 * lvl,
    expOutput: 2 * lvl,
    advSucceedPro: Math.max(4000, 10_000 - lvl * 80),
    advCosLotus: 5 + lvl * 2,
    treaNeedUserLvl: 35 + lvl,
    treaSucceedPro: Math.max(4000, 10_000 - lvl * 80),
    treaCosGenqi: 100 + lvl * 60,
    treaCosLotus: 5 + lvl * 2,
    treaPropertys: [
      [33, 500 * lvl],
      [34, 42 * lvl],
    ],
  })),
  c_game: { 84: [COFFEE, 100, 0, '0,20,40,80', 500, 3000] },
};
