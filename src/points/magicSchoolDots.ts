/*
 * Tells which magic books a hero can study, for the hero in the question or else the selected one.
 * The growth list asks the same group for the heroes in turn, up to the first that lights.
 */
import { magicBookTypeKey as book, type MagicBookType } from '../defs/enums/heroes';
import { id_c_open } from '../defs/tables/rowIds';
import { any, checkOpen, type DotTable } from './dots';
import { type AboutHero, heroes, placeOf } from './heroes';

const canStudy = (type: MagicBookType) => (about: AboutHero) =>
  heroes().checkMagicBookStudy(placeOf(about), type).success;

/**
 * The group also holds rd_magicSchoolPoint, which looks at the player's items and not at the hero:
 * one such item lights this for the first hero already.
 */
export const checkGrowMagicShool = (): boolean =>
  checkOpen(id_c_open.magister) &&
  heroes().heroList.some((_, index) => any('rd_magicSchoolGroup1')({ index }));

export const magicSchoolDots = {
  rd_magicSchoolGroup1: {
    tells: {
      rd_magicSchoolBook1: canStudy(book.power),
      rd_magicSchoolBook2: canStudy(book.physique),
      rd_magicSchoolBook3: canStudy(book.defense),
      rd_magicSchoolBook4: canStudy(book.luck),
      rd_magicSchoolBook5: canStudy(book.skill),
      rd_magicSchoolPoint: any('rd_magicUseStone'),
    },
  },
  rd_magicSchoolStudy: (about: AboutHero & { type: MagicBookType }) => canStudy(about.type)(about),
} satisfies DotTable;
