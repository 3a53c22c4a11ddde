import { expOfMonster, KILLS_A_MINUTE, TOP_LEVEL } from './curves';
import { range, round, type Tables } from './table';

const BOOKS = [
  ['力量', 50],
  ['体魄', 49],
  ['守护', 51],
  ['幸运', 55],
  ['技艺', 53],
] as const;
const TOP_MAGIC = 500;
const TOP_BOOK = 50;
const bookCost = (level: number) => 1 + Math.floor(level / 5);

export const magic: Tables = {
  t_magicLvl: range(0, TOP_MAGIC).map((id) => ({
    id,
    reqExp: round(KILLS_A_MINUTE * expOfMonster(TOP_LEVEL) * 120 * (1 + id / 40)),
    mPropPoint: id * 2,
    minExp: 0,
  })),
  t_magicBook: BOOKS.flatMap(([, property], book) =>
    range(0, TOP_BOOK).map((lvl) => ({
      id: (book + 1) * 1000 + lvl,
      type: book + 1,
      lvl,
      usedPoint: range(0, lvl - 1).reduce((sum, level) => sum + bookCost(level), 0),
      needPoint: lvl < TOP_BOOK ? bookCost(lvl) : 0,
      propertys: [[property, lvl * 60]],
      nextId: lvl < TOP_BOOK ? (book + 1) * 1000 + lvl + 1 : 0,
    })),
  ),
  c_game: {
    155: BOOKS.map((_, book) => (book + 1) * 1000),
    156: [0, 200],
    158: [10, '0,50,1.1;50,0,1.2', 10],
  },
};
