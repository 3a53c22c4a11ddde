import { CommonState } from '../defs/consts/states';
import { id_c_open } from '../defs/tables/rowIds';
import type { HeroManagerEntity } from '../model/hero/HeroManagerEntity';
import { any, checkOpen, type DotTable, type Part } from './dots';
import { type AboutHero, heroes, type PartDot, placeOf } from './heroes';

type Check = Extract<
  keyof HeroManagerEntity,
  `checkEquip${'Strength' | 'Refine' | 'StarUp' | 'StarBreak' | 'GemUp' | 'Enchant'}`
>;

interface Track {
  /** One after the other, since a part at the end of its stars can be broken through. */
  checks: readonly Check[];
  openId?: number;
}

/** What the forge does, by the numbers under which screens ask; the first ones are its tabs. */
const Forge = { strength: 0, star: 1, gem: 2, enchant: 3, refine: 4 } as const;
const TRACKS: readonly Track[] = [
  { checks: ['checkEquipStrength'] },
  { checks: ['checkEquipStarUp', 'checkEquipStarBreak'], openId: id_c_open.star },
  { checks: ['checkEquipGemUp'], openId: id_c_open.stone },
  { checks: ['checkEquipEnchant'], openId: id_c_open.enchant },
  { checks: ['checkEquipRefine'] },
];

const passes = (check: Check, index: number, part: number): boolean => heroes()[check](index, part).success;

const partDots = (index: number, type: number): PartDot[] =>
  heroes()
    .getForgeEquipList(index)
    .map(({ part, state }) => ({
      part,
      red:
        state === CommonState.equip_wear && TRACKS[type].checks.some((check) => passes(check, index, part)),
    }));

/** Whether the forge can do something for some part of a hero. */
function canForge(about: AboutHero, type: number): boolean {
  const { openId } = TRACKS[type];
  return (openId === undefined || checkOpen(openId)) && partDots(placeOf(about), type).some(({ red }) => red);
}

const forges =
  (type: number): Part =>
  () =>
    canForge({}, type);

/** A button of the forge works on a part of the selected hero. */
const partPasses =
  (check: Check): Part =>
  (part: number) =>
    passes(check, placeOf({}), part);

/** The smith's work on what the heroes wear. */
export const forgeDots = {
  rd_forgeGroup1: {
    tells: {
      rd_forgeStrength: forges(Forge.strength),
      rd_forgeUpStar: forges(Forge.star),
      rd_forgeGem: forges(Forge.gem),
      rd_forgeEnchant: forges(Forge.enchant),
      rd_forgeSpirit: any('rd_spiritList', 'rd_spiritGroup1'),
    },
  },
  rd_forgeEquipList: {
    tells: { rd_forgeEquipList: ({ type = 0 }: { type?: number }) => partDots(placeOf({}), type) },
    isLit: ({ type = 0, ...about }: AboutHero & { type?: number }) => canForge(about, type),
  },
  rd_equipRefineList: {
    tells: { rd_equipRefineList: () => partDots(placeOf({}), Forge.refine) },
    isLit: (about: AboutHero) => canForge(about, Forge.refine),
  },
  rd_equipStrengthAll: forges(Forge.strength),
  rd_equipStrengthRefine: partPasses('checkEquipRefine'),
  rd_equipStarGroup1: {
    tells: {
      rd_equipStarUp: partPasses('checkEquipStarUp'),
      rd_equipStarBreak: partPasses('checkEquipStarBreak'),
    },
  },
  rd_equipGemUp: partPasses('checkEquipGemUp'),
  rd_equipEnchant: partPasses('checkEquipEnchant'),
  rd_equipRefineUp: partPasses('checkEquipRefine'),
} satisfies DotTable;
