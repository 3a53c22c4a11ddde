/*
 * Computes the rows of the magic levels and of the five books, plus three settings in `c_game`. A
 * book's place in `BOOKS` gives its type and the thousands of its ids, so reordering the list
 * renumbers its rows. Both ladders end in a row with a cost of zero, and a book's last row also
 * has no next id.
 */
import { heroPropKey as prop } from '../../src/defs/enums/heroes';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { expOfMonster, KILLS_A_MINUTE, minutesOfLevel, TOP_LEVEL } from './curves';
import { range, round, type Tables } from './table';

/** What each book raises, in the order of `magicBookTypeKey`. */
const BOOKS = [
  [prop.attackScale2],
  [prop.maxHpScale2],
  [prop.defenceScale2, prop.magicDefenceScale2],
  [prop.criticalScale2, prop.dodgeScale2],
  [prop.hitScale2, prop.disCriticalScale2],
];
const TOP_MAGIC = 500;
/**
 * A book's ids leave three digits for the level, so this must stay below 1000.
 */
const TOP_BOOK = 250;
const POINTS_A_LEVEL = 8;
const BONUS_A_LEVEL = 15;
const RESET_PRICE = 200;

/**
 * Steps from levels 0 to 49 cost 1 point, from 50 to 99 cost 2, and so on up to 5. A book at level
 * 100 has thus used 50 + 100 = 150 points, a full one 750.
 */
const bookCost = (level: number) => 1 + Math.floor(level / 50);

/** The step from the highest level to the first magic level costs what the table of levels says. */
const minutesOf = (id: number): number => (id === 0 ? minutesOfLevel(TOP_LEVEL) : 140 * (1 + id / 40));

export const magic: Tables = {
  t_magicLvl: range(0, TOP_MAGIC).map((id) => ({
    id,
    reqExp: id < TOP_MAGIC ? round(minutesOf(id) * KILLS_A_MINUTE * expOfMonster(TOP_LEVEL)) : 0,
    mPropPoint: (id + 1) * POINTS_A_LEVEL,
    minExp: 0,
  })),
  t_magicBook: BOOKS.flatMap((properties, book) =>
    range(0, TOP_BOOK).map((lvl) => ({
      id: (book + 1) * 1000 + lvl,
      type: book + 1,
      lvl,
      usedPoint: range(0, lvl - 1).reduce((sum, level) => sum + bookCost(level), 0),
      needPoint: lvl < TOP_BOOK ? bookCost(lvl) : 0,
      propertys: properties.map((property) => [property, lvl * BONUS_A_LEVEL]),
      nextId: lvl < TOP_BOOK ? (book + 1) * 1000 + lvl + 1 : 0,
    })),
  ),
  c_game: {
    155: BOOKS.map((_, book) => (book + 1) * 1000),
    156: [item.diamond, RESET_PRICE],
    158: [10, '0,50,1.1;50,0,1.2', 10],
  },
};
