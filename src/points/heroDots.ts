import { CommonState } from '../defs/consts/states';
import { spItemIdKey as item } from '../defs/enums/items';
import { id_c_open } from '../defs/tables/rowIds';
import { player } from '../model/player';
import { any, checkOpen, type DotTable } from './dots';
import { type AboutHero, heroes, type PartDot, placeOf } from './heroes';

const SKILLS_FROM = 17;

interface Slot {
  part: number;
  state: number;
}

/** An empty part is filled by the player himself; the dot tells of something better than what he wears. */
const canChange = ({ state }: Slot): boolean => state === CommonState.equip_change;

/** The first crystal of a slot is in the bag or can be made, or the worn one can be raised. */
const canImprove = (slot: Slot): boolean =>
  slot.state === CommonState.equip_unwear || slot.state === CommonState.equip_comp || canChange(slot);

/** Without a hero the dots stay as they are. */
const partDots = (slots: readonly Slot[], isLit: (slot: Slot) => boolean): PartDot[] | undefined =>
  slots.length > 0 ? slots.map((slot) => ({ part: slot.part, red: isLit(slot) })) : undefined;

const hasSkills = (): boolean => player().getLvl() >= SKILLS_FROM;

/** What the heroes wear, and their skills. */
export const roleDots = {
  rd_roleEquipList: {
    tells: {
      rd_roleEquipList: () => partDots(heroes().getRoleEquipList(), canChange),
    },
    isLit: (about: AboutHero) => heroes().getRoleEquipList(placeOf(about)).some(canChange),
  },

  rd_roleCrystalList: {
    tells: {
      rd_roleCrystalList: () => partDots(heroes().getRoleCrystalList(), canImprove),
    },
    isLit: (about: AboutHero) => heroes().getRoleCrystalList(placeOf(about)).some(canImprove),
  },

  rd_crystalBreak: any('rd_crystalComposeBreak'),
  rd_crystalComposeBreak: (about: AboutHero & { part: number }) =>
    heroes().checkCrystalBreak(about.index, about.part).success,

  rd_runeGroup1: {
    tells: {
      rd_runeWear: ({ index }: AboutHero) =>
        checkOpen(id_c_open.ream) && heroes().checkRuneWearAll(index).success,
      rd_runeUpgrade: ({ index }: AboutHero) =>
        checkOpen(id_c_open.ream) && heroes().checkRuneUpgrade(index).success,
    },
  },

  rd_magicUseStone: () => player().getItemNum(item.magicExtraPoint) > 0,

  rd_roleGroup1: {
    tells: {
      rd_roleSkill: any('rd_skillUpgrade'),
      rd_roleRune: any('rd_runeGroup1'),
      rd_roleAbyss: any('rd_abyssGroup1', 'rd_abyssBag'),
      rd_roleInherit: any('rd_inheritEquipList', 'rd_inheritBag'),
      rd_roleDevil: any('rd_devilGroup1'),
    },
    // Bags and devil arms belong to no hero.
    isLit: any('rd_skillUpgrade', 'rd_runeGroup1', 'rd_abyssGroup1', 'rd_inheritEquipList'),
  },

  /** The first of the offered pieces is the best. */
  rd_equipChooseList: (part: number) => {
    const { eqList: [best] = [], curEquip } = heroes().getEquipChangeInfo(part) ?? {};
    return best && best.evaluate > (curEquip?.evaluate ?? 0) ? [true] : [];
  },

  rd_skillList: () => {
    const { skillList } = heroes().getSkillListInfo();
    if (!hasSkills() || skillList.length === 0) return undefined;
    return skillList.map(({ skillIndex }) => heroes().checkSkillUp(skillIndex).success);
  },

  rd_skillUpgrade: (about: AboutHero) => hasSkills() && heroes().checkOneKeySkillUp(placeOf(about)).success,
} satisfies DotTable;
