import { CommonState } from '../defs/consts/states';
import type { RoleEquip } from '../model/hero/wearing';
import { player } from '../model/player';
import { any, type DotTable } from './dots';
import { type AboutHero, heroes, type PartDot, placeOf } from './heroes';
import { partner } from './partners';

const SKILLS_FROM = 17;

/** An empty part is filled by the player himself; the dot tells of something better than what he wears. */
const canChange = ({ state }: RoleEquip): boolean => state === CommonState.equip_change;

const hasSkills = (): boolean => player().getLvl() >= SKILLS_FROM;

/** What the heroes wear, and their skills. */
export const roleDots: DotTable = {
  rd_roleEquipList: {
    tells: {
      rd_roleEquipList: () => {
        const parts = heroes().getRoleEquipList();
        return parts.length > 0
          ? parts.map((one): PartDot => ({ part: one.part, red: canChange(one) }))
          : undefined;
      },
    },
    isLit: (about: AboutHero) => heroes().getRoleEquipList(placeOf(about)).some(canChange),
  },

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
    const { skillList = [] } = (hasSkills() && partner('heroManagerEntity').getSkillListInfo?.()) || {};
    const canRise = ({ skillIndex }: { skillIndex: number }): boolean =>
      partner('heroManagerEntity').checkSkillUp?.(skillIndex).success ?? false;
    return skillList.length > 0 ? skillList.map(canRise) : undefined;
  },

  rd_skillUpgrade: (about: AboutHero) =>
    hasSkills() && (partner('heroManagerEntity').checkOneKeySkillUp?.(placeOf(about)).success ?? false),
};
