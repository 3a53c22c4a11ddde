/*
 * Turns the state of the heroes' abyss gear into dots for its three groups and its bag. slotDots
 * joins the gear parts and the Holy entries into one list of marks. The first group lights from
 * that list or from a resonance, but only once the feature is unlocked.
 */
import { Game } from '../core/app/Game';
import { id_c_open } from '../defs/tables/rowIds';
import { Holy } from '../model/abyss/abyssGear';
import type { Place } from '../model/hero/steps';
import { checkOpen, type DotTable } from './dots';
import { type AboutHero, heroes } from './heroes';

const isUnlocked = (): boolean => checkOpen(id_c_open.roleAbyss);

const canCompose = (index: Place, part: number): boolean =>
  heroes().checkAbyssEquipCompose(index, part).success;
const canRaise = (index: Place, part: number): boolean => heroes().checkAbyssEquipUp(index, part).success;
const canFeed = (index: Place, type: number): boolean => heroes().checkAbyssHFUp(index, type).success;
/**
 * Types count from 1 and take two places each in holyArr, so type 2 reads place 2. Without info
 * the comparison is false.
 */
const isAsleep = (index: Place, type: number): boolean =>
  heroes().getAbyssHFInfo(index)?.holyArr[(type - 1) * 2] === 0;

const slotDots = (index: Place): { part: number | string; red: boolean }[] => [
  ...heroes()
    .getAbyssEquipListInfo(index)
    .eqList.map(({ part }) => ({ part, red: canCompose(index, part) || canRaise(index, part) })),
  ...Object.entries(Holy).map(([part, type]) => ({
    part,
    red: isAsleep(index, type) || canFeed(index, type),
  })),
];

const canResonate = ({ index }: AboutHero): boolean =>
  isUnlocked() && heroes().getAbyssEquipListInfo(index).activeResonate;

/** The heroes' gear from the abyss. */
export const abyssDots = {
  rd_abyssGroup1: {
    tells: { rd_abyssEquipList: () => slotDots(null), rd_abyssResonance: canResonate },
    // The lock is asked again because canResonate is also false for an unlocked hero without a
    // resonance. The slot marks in tells do not depend on it.
    isLit: (about: AboutHero) =>
      canResonate(about) || (isUnlocked() && slotDots(about.index).some(({ red }) => red)),
  },
  rd_abyssGroup2: {
    tells: {
      rd_abyssEquipCompose: (part: number) => canCompose(null, part),
      rd_abyssEquipUp: (part: number) => canRaise(null, part),
    },
  },
  rd_abyssGroup3: {
    tells: {
      rd_abyssHFActive: (type: number) => isAsleep(null, type),
      rd_abyssHFUpAll: (type: number) => canFeed(null, type),
    },
  },
  rd_abyssBag: () => isUnlocked() && Game.getEntity('equipEntity').getAbyssEquipBag().length > 0,
} satisfies DotTable;
