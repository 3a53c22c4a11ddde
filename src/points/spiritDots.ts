/*
 * Decides the dots for spirit slots, drawing and decomposing. One set of checks serves the pages
 * and the summaries above them. Slot checks take a place: the pages pass null, while the summary
 * of a hero passes his index.
 */
import { Game } from '../core/app/Game';
import { id_c_open } from '../defs/tables/rowIds';
import { getSpiritDecomposeList } from '../model/equip/decomposing';
import type { Place } from '../model/hero/steps';
import { isBetterSpirit } from '../model/spirit/spiritSlots';
import { checkOpen, type DotTable } from './dots';
import { type AboutHero, heroes, type PartDot } from './heroes';

/** Better colours are never suggested for decomposing. */
const POOR_COLOURS = [1, 2, 3];

const equips = () => Game.getEntity('equipEntity');
const isUnlocked = (): boolean => checkOpen(id_c_open.spiritOpen);

const canUnlock = (index: Place, part: number): boolean => heroes().checkSpiritUnlock(index, part).success;
const canDraw = (count: number) => (): boolean => isUnlocked() && equips().checkSpiritExplore(count).success;
/**
 * Reads the decompose list by colour; a colour without an entry would throw here, not count as
 * empty.
 */
const hasSpare = (colour: number) => (): boolean => getSpiritDecomposeList(equips())[colour].length > 0;
const canDecompose = (): boolean => isUnlocked() && POOR_COLOURS.some((colour) => hasSpare(colour)());

/**
 * A locked slot lights when it can be unlocked, an open one when there is something to wear, so
 * checkSpiritWear is not asked about locked slots.
 */
const slotDots = (index: Place): PartDot[] =>
  heroes()
    .getSpiritEquipList(index)
    .map(({ part, isLock }) => ({
      part,
      red: isLock ? canUnlock(index, part) : heroes().checkSpiritWear(index, part),
    }));

/** The spirit slots, the treasury and the spare spirits. */
export const spiritDots = {
  rd_spiritList: {
    tells: { rd_spiritList: () => slotDots(null) },
    isLit: ({ index }: AboutHero) => isUnlocked() && slotDots(index).some(({ red }) => red),
  },
  rd_spiritGroup1: { tells: { rd_spiritDecompose: canDecompose, rd_spiritTreasury: canDraw(1) } },
  rd_spiritGroup2: {
    tells: {
      rd_spiritUnlock: (part: number) => canUnlock(null, part),
      rd_spiritWear: (part: number) => heroes().checkSpiritWear(null, part),
    },
  },
  // Without change info the answer is undefined and not an empty list. Otherwise there is one flag
  // for each offered piece, in the order offered.
  rd_spiritChooseList: ({ part, type }: { part: number; type: number }) => {
    const change = heroes().getSpiritChangeInfo(part, type);
    return change?.eqList.map((piece) => isBetterSpirit(piece, change.curEquip));
  },
  rd_spiritDecomposeGroup1: {
    tells: {
      rd_spiritDecompose1: hasSpare(1),
      rd_spiritDecompose2: hasSpare(2),
      rd_spiritDecompose3: hasSpare(3),
    },
    isLit: canDecompose,
  },
  rd_spiritExploreGroup1: { tells: { rd_spiritExplore1: canDraw(1), rd_spiritExplore10: canDraw(10) } },
} satisfies DotTable;
