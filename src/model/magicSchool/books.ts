/*
 * Works out how far a hero has come in each magic book, and handles raising one book by a level
 * and resetting all of them. `bookOf` turns the hero's stored entry for a book into table rows,
 * and `school` gathers those of the selected hero into the value `cp_magicBook`. The commands test
 * what they can on the client before they ask the server. The answers first write the returned
 * fields into the hero and then publish `cp_magicBook`, because the value is built from the hero
 * and would show old levels in the other order.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { heroPropKey as prop, magicBookTypeKey, type MagicBookType } from '../../defs/enums/heroes';
import * as Lang from '../../defs/lang';
import { prop_HeroEntity } from '../../defs/models/heroEntity';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_c_game,
  cfg_t_magicBook,
  cfg_t_magicLvl,
  t_magicBook_needPoint,
  t_magicBook_nextId,
  t_magicBook_propertys,
  t_magicBook_usedPoint,
} from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { allows, type CheckResult } from '../check';
import { checkHero } from '../hero/checkHero';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import type { HeroEntity } from '../hero/record/HeroEntity';
import { confirmPaid } from '../confirm';

/** A book's row is its type times this, plus its level. */
const ROWS = 1000;

/**
 * `school` and `usedPoints` both walk this list, so a book type added to the enum is shown and
 * counted without a change here.
 */
export const BOOKS = Object.values(magicBookTypeKey);

/**
 * The order matters: `leftProp` and `rightProp` carry bare sums without property ids, each at the
 * place of its property in these lists.
 */
const LEFT = [prop.attackScale2, prop.maxHpScale2, prop.defenceScale2, prop.magicDefenceScale2];
const RIGHT = [prop.hitScale2, prop.criticalScale2, prop.dodgeScale2, prop.disCriticalScale2];

export interface Book {
  bookId: number;
  bookLv: number;
  curCfg: Row<'t_magicBook'>;
  /** `null` at the last level. */
  nextCfg: Row<'t_magicBook'> | null;
}

/**
 * The remainder cuts the type out of the stored row id: for type 2 and an entry of 2003 the level
 * is 2003 % 1000 = 3 and the row 2 * 1000 + 3 = 2003. A book without an entry stands at level 0,
 * so here at row 2000.
 */
function bookOf(hero: HeroEntity, type: MagicBookType): Book {
  const bookLv = (hero.getHeroMagicbookData()[type] ?? 0) % ROWS;
  const bookId = type * ROWS + bookLv;
  // Each book needs a row for every level that a hero can hold, level 0 included, since the
  // callers read `curCfg` without a test.
  const curCfg = getItemById(cfg_t_magicBook, bookId)!;
  const nextId = curCfg[t_magicBook_nextId];
  return { bookId, bookLv, curCfg, nextCfg: nextId ? getItemById(cfg_t_magicBook, nextId) : null };
}

/**
 * Reads the current row of each book and does not add up the rows below it, so the column has to
 * hold the total spent up to that level.
 */
const usedPoints = (hero: HeroEntity): number =>
  BOOKS.reduce((sum, type) => sum + (bookOf(hero, type).curCfg[t_magicBook_usedPoint] ?? 0), 0);

function school({ selectedHero: hero, userEntity: user }: HeroManagerEntity) {
  if (!hero) return undefined;
  const books = BOOKS.map((type) => [type, bookOf(hero, type)] as const);
  const bonuses = books.flatMap(([, { curCfg }]) => curCfg[t_magicBook_propertys] ?? []);
  // Several books may raise the same property, so the pairs of all books are searched: [id, 10] in
  // one and [id, 20] in another give 30. A property that no book raises gives 0.
  const sumOf = (property: number): number =>
    bonuses.reduce((sum, [id, value]) => sum + (id === property ? value : 0), 0);
  return {
    magicLv: user.getMagisterLvl(),
    magicExp: user.getExp(),
    magicCfg: getItemById(cfg_t_magicLvl, user.getMagisterLvl()),
    stoneNum: hero.get<number>(prop_HeroEntity.magicBookExtraPoint) ?? 0,
    usedNum: usedPoints(hero),
    bookInfo: Object.fromEntries(books) as Record<MagicBookType, Book>,
    leftProp: LEFT.map(sumOf),
    rightProp: RIGHT.map(sumOf),
  };
}

/** The books that the heroes study with the points of the player's magic level. */
export class MagicBooks {
  /**
   * Gives the message code that stands against the next level, or undefined if nothing does. The
   * last level is tested before the points, so a finished book never reports a lack of points.
   */
  checkMagicBookStudy(this: HeroManagerEntity, index: number | undefined, type: MagicBookType): CheckResult {
    return checkHero(this, index, (hero) => {
      // Without an entry, the default row comes from a list in the game settings. Types count from
      // 1 and the list from 0, hence `type - 1`.
      const id =
        hero.getHeroMagicbookData()[type] ??
        getItemById(cfg_c_game, id_c_game.magicBookDefaultId)?.[type - 1] ??
        0;
      // The levels of a book have consecutive ids, so after 2003 a missing row 2004 means that the
      // book is finished.
      if (!getItemById(cfg_t_magicBook, id + 1)) return [code.lvMax];
      // The price of a step stands in the row that the hero leaves: going from 2003 to 2004 costs
      // what row 2003 says. Having exactly that many points is enough.
      const price = getItemById(cfg_t_magicBook, id)?.[t_magicBook_needPoint] ?? 0;
      return price > hero.getMagicLeftNum() ? [code.magicPointUnenough] : undefined;
    });
  }
}

export const magicBooks = {
  values: { cp_magicBook: school },

  commands: {
    [cmdID.magicBookUp]: (heroes: HeroManagerEntity, { type }: { type: MagicBookType }): void => {
      const hero = heroes.selectedHero;
      if (!hero || !allows(heroes, heroes.checkMagicBookStudy(undefined, type))) return;
      heroes.ask(cmdID.magicBookUp, 'a_hero_addMagicPoint', { heroId: hero.id, bookType: type });
    },
    [cmdID.magicBookReset]: (heroes: HeroManagerEntity): void => {
      const hero = heroes.selectedHero;
      if (!hero) return;
      // With no points spent there is nothing to give back, so the player gets a message and is
      // not asked to pay.
      if (usedPoints(hero) === 0) {
        heroes.tips(getLang(Lang.noMagicPointsSpent));
        return;
      }
      // The price is the second cell of the settings row, and 0 if the row is missing.
      const price = getItemById(cfg_c_game, id_c_game.resetMagicbookCost)?.[1] ?? 0;
      confirmPaid(
        heroes,
        code.noticeResetMagicbook,
        () => [price],
        () => heroes.buy(cmdID.magicBookReset, 'a_hero_resetMagicPoint', { heroId: hero.id }),
      );
    },
  },

  answers: {
    [cmdID.magicBookUp]: (heroes: HeroManagerEntity, record: PlainRecord = {}): PlainRecord => {
      heroes.updateHeroEntity(record);
      heroes.publish('cp_magicBook');
      return record;
    },
    [cmdID.magicBookReset]: (heroes: HeroManagerEntity, answer?: PlainRecord): void => {
      heroes.updateHeroEntityEx(answer);
      heroes.publish('cp_magicBook');
    },
  },
} satisfies Feature<'heroManagerEntity'>;
