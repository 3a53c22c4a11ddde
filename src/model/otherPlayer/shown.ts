/*
 * Turns the stored state of another player into the values that screens read, and handles the
 * commands that change it. Asking for a player sends a request, and its answer goes to meet, which
 * replaces the heroes; choosing a hero moves just the selected index. The values built with ofHero
 * then read whichever hero is selected at that moment, and turn a null from their view into
 * undefined. The views themselves largely come from the modules for heroes, crystals, contracts,
 * abyss and devil arms.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { CommonState } from '../../defs/consts/states';
import { cmdID } from '../../defs/models/enemyManagerEntity';
import { getItemById } from '../../defs/tables/access';
import {
  c_lvl_propertys,
  c_lvl_upStarPropAdd,
  cfg_c_lvl,
  t_itemEquip_propValue,
  t_itemEquip_slotStrengthProperty,
} from '../../defs/tables/columns';
import { generalPlace } from '../../defs/util/equipSlots';
import type { HeroEntity } from '../hero/record/HeroEntity';
import type { EnemyManagerEntity } from './EnemyManagerEntity';
import { abyssEquips, abyssPiece, holyPart } from '../abyss/worn';
import { devilArmInfo, devilArms } from '../devilArms/worn';
import { roleContract } from '../contract/contracts';
import { roleCrystals, wornCrystal } from '../crystal/crystals';
import { forgeSlot } from '../forge/slots';
import type { HeroSlot } from '../hero/lineUp';
import { fightSheet } from '../hero/sheet';
import { skillPlaces } from '../hero/skills';
import { GENERAL_PARTS, wornEquip } from '../hero/wearing';

const MOST_HEROES = 4;
/**
 * Divides the star bonus from the table: 250 there is shown as 2.5.
 */
const PERCENT = 100;

/**
 * Gives four places whatever the number of heroes. With two heroes and index 1, places 0 and 1 are
 * normal, place 1 is selected, and places 2 and 3 are locked.
 */
function heroSlots({ heroList, selectedIndex }: EnemyManagerEntity): HeroSlot[] {
  return Array.from({ length: MOST_HEROES }, (_, index) => {
    // Set before the hero is looked up, so a locked place can be the selected one too.
    const slot = { index, isSelect: index === selectedIndex };
    const hero = heroList[index];
    if (!hero) return { ...slot, state: CommonState.hero_lock };
    const { cfg: heroCfg, fightSort: pos, combat } = hero;
    return { ...slot, state: CommonState.hero_normal, heroCfg, pos, combat };
  });
}

/** A general part with everything that its slot adds. */
function pieceInDetail(hero: HeroEntity, part: number) {
  const slot = forgeSlot(hero, part);
  // An empty part carries nothing but its state, so a reader has to look at the state before the
  // other fields.
  if (!slot) return { state: CommonState.equip_null };
  const { state, strengthLvl: strLvl, starLvl, breakLvl: starTop, itemCfg, itemEquipCfg: equipCfg } = slot;
  // The row of the break level has one entry for each general part, with the property first and
  // its value second. If the row or the entry is missing, both stay undefined.
  const [starTopPropKey, starTopPropValue] =
    getItemById(cfg_c_lvl, starTop)?.[c_lvl_propertys]?.[generalPlace(part)] ?? [];
  // The strength value grows evenly with the level: a table value of 12 at strength level 5 gives
  // 60. A missing row makes the strength and star values 0, while the property key stays
  // undefined.
  return {
    state,
    equipData: hero.getEquipInfoByPart(part),
    itemCfg,
    equipCfg,
    strLvl,
    strPropKey: equipCfg?.[t_itemEquip_slotStrengthProperty],
    strPropValue: (equipCfg?.[t_itemEquip_propValue] ?? 0) * strLvl,
    starLvl,
    starPropValue: (getItemById(cfg_c_lvl, starLvl)?.[c_lvl_upStarPropAdd] ?? 0) / PERCENT,
    starTop,
    starTopPropKey,
    starTopPropValue,
    gemCfg: slot.gemCfg,
  };
}

/** A value of the selected hero; nothing is published while there is none. */
const ofHero =
  <P extends unknown[], T>(view: (hero: HeroEntity, ...params: P) => T | null) =>
  ({ selectedHero }: EnemyManagerEntity, ...params: P) =>
    (selectedHero && view(selectedHero, ...params)) ?? undefined;

/** What another player lets see of his heroes: the same as the own screens show, without what can be done. */
export const shown = {
  values: {
    cp_heroChange: (enemies: EnemyManagerEntity) => enemies.selectedIndex,
    cp_enemyHeroShowList: (enemies: EnemyManagerEntity) => enemies.heroList,
    cp_heroList: (enemies: EnemyManagerEntity) => {
      const heroList = heroSlots(enemies);
      // curHero is the same object as its entry in the list, and it may be a locked place.
      return { curHero: heroList[enemies.selectedIndex], heroList };
    },
    cp_roleHeroInfo: ofHero((hero) => hero.cfg),
    cp_roleProp: ofHero(fightSheet),
    cp_heroSkill: ofHero((hero) => ({ skList: skillPlaces(hero).sort((a, b) => b.skillLv - a.skillLv) })),

    cp_roleEquipList: ofHero((hero) => GENERAL_PARTS.map((part) => wornEquip(hero, part))),
    cp_normalEquipInfo: ofHero((hero, { part }: { part: number }) => pieceInDetail(hero, part)),
    cp_roleCrystalList: ofHero(roleCrystals),
    cp_crystalBreakInfo: ofHero((hero, { part }: { part: number }) => wornCrystal(hero, part)),
    cp_roleContractInfo: ofHero(roleContract),

    cp_abyssEquipList: ofHero(abyssEquips),
    cp_abyssEquip: ofHero((hero, { part }: { part: number }) => abyssPiece(hero, part)),
    cp_abyssHZFD: ofHero((hero, { type }: { type: number }) => holyPart(hero, type)),
    cp_devilArmsList: devilArms,
    cp_devilArmsInfo: (enemies: EnemyManagerEntity, { armsId }: { armsId: number }) => {
      const armsData = enemies.getDevilArmsInfo(armsId);
      // Spread last, so these nulls replace any costs that devilArmInfo may have filled in.
      const costs = { changeNeed: null, lvlUpNeed: null, affixLimitAdd: null };
      // Without a record of the arms the result is undefined, and devilArmInfo is not called.
      return armsData && { ...devilArmInfo(armsId, armsData), ...costs };
    },
  },

  commands: {
    [cmdID.heroChange]: (enemies: EnemyManagerEntity, { index }: { index: number }) => {
      // Choosing the hero who is already selected tells nothing.
      if (index !== enemies.selectedIndex) enemies.tell('cp_heroChange', index);
    },
    // This just sends the question; the heroes change once the answer below reaches meet.
    [cmdID.getShowHeroData]: (
      enemies: EnemyManagerEntity,
      { userId, serverId }: { userId: unknown; serverId?: unknown },
    ) => enemies.ask(cmdID.getShowHeroData, 'a_hero_getShowHeroData', { userId, serverId }),
  },

  answers: {
    /** The connection drops an answer that a later question has overtaken. */
    [cmdID.getShowHeroData]: (enemies: EnemyManagerEntity, answer: PlainRecord = {}) => {
      // Has to come first, because the name and the level are read from the fight data that it
      // stores.
      enemies.meet(answer);
      return { nickName: enemies.getUserName(), lvl: enemies.getLvl() };
    },
  },
} satisfies Feature<'enemyManagerEntity'>;
