/*
 * Keeps for each hero the page reached in every magic book and turns pages into properties. Only
 * page ids are stored; the free points are worked out anew from the player's magic level, the
 * hero's extra points and the pages. Emptying the page record is therefore all that a reset needs
 * to give the points back.
 */
import { parameters, rowOf } from '../../../content/data';
import { magicBookTypeKey as book } from '../../../src/defs/enums/heroes';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { heroOf } from '../../players/heroOf';
import type { Player } from '../../players/Player';
import type { HeroRecord } from '../../players/records';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import type { Feature } from '../Feature';

const { magicLvl } = dsConsts.UserEntity;
const { magicBookData, magicBookExtraPoint } = dsConsts.HeroEntity;

const BOOKS = Object.values(book);
/** Magic levels of a ready-made player for each level of his books. */
const LEVELS_A_STEP = 2;

/**
 * Book types count from 1, the cells of the parameter row from 0.
 */
const firstPage = (type: number): number => parameters[id_c_game.magicBookDefaultId]![type - 1]!;
const pageOf = (record: HeroRecord, type: number) =>
  rowOf('t_magicBook', record[magicBookData][type] ?? firstPage(type))!;

/**
 * Only the present page of each book is added, so its usedPoint has to cover the pages before it
 * as well.
 */
const usedPoints = (record: HeroRecord): number =>
  BOOKS.reduce((sum, type) => sum + (pageOf(record, type).usedPoint ?? 0), 0);

const freePoints = ({ user }: Player, record: HeroRecord): number =>
  (rowOf('t_magicLvl', user[magicLvl])?.mPropPoint ?? 0) + record[magicBookExtraPoint] - usedPoints(record);

/** The five books on which each hero spends the points of the player's magic level. */
export const magicBooks: Feature = {
  answers: {
    a_hero_addMagicPoint({ player }, { heroId, bookType }) {
      const record = heroOf(player, heroId);
      const type = whole(bookType, book.power, book.skill);
      const { nextId, needPoint = 0 } = pageOf(record, type);
      if (!nextId) refuse('lvMax');
      // Each hero has the full points of the magic level to himself, as only his own pages are
      // subtracted.
      if (needPoint > freePoints(player, record)) refuse('magicPointUnenough');
      record[magicBookData][type] = nextId;
      return record;
    },

    a_hero_resetMagicPoint({ player }, { heroId }) {
      const record = heroOf(player, heroId);
      // This check precedes the payment, so a hero without used points is not charged.
      if (usedPoints(record) === 0) refuse('conditionMiss');
      player.pay([[item.diamond, parameters[id_c_game.resetMagicbookCost]![1]!]]);
      record[magicBookData] = {};
      return { [dsConsts.ExUserData.heroData]: record };
    },
  },

  // Goes through stored pages only: a book never studied adds nothing, though pageOf would show
  // its first page.
  properties: (_player, record) =>
    Object.values(record[magicBookData]).flatMap((page) => rowOf('t_magicBook', page)!.propertys ?? []),

  career({ state }, { magicLevel }) {
    if (magicLevel === 0) return;
    for (const record of state.heroes) {
      for (const type of BOOKS) {
        // Lower types get further: at magic level 10 the step is 5, so type 1 rises by 7 pages and
        // type 5 by 3. Adding this to the first page's id needs consecutive ids within a book.
        const lvl = Math.floor((magicLevel / LEVELS_A_STEP) * (1.6 - type / 5));
        record[magicBookData][type] = firstPage(type) + lvl;
      }
    }
  },

  deeds: {
    magicLevel: { entrust: entrust.magicLvl, reached: ({ user }) => user[magicLvl] },
    skillBook: {
      entrust: entrust.skillMagicLvl,
      // The hero who is furthest in this book counts, not the sum over heroes.
      reached: ({ state }) => Math.max(...state.heroes.map((record) => pageOf(record, book.skill).lvl ?? 0)),
    },
  },
};
