/*
 * Collects a hero's skills from its template, its own record and its player, and stores them as
 * two parallel lists of ids and levels. The sources run one after another and hand what they find
 * to a shared `add`, so their order decides the order of the list. Both lists are built anew on
 * each call, so the call has to be repeated after a change in any source.
 */
import { prop_HeroEntity as key } from '../../../defs/models/heroEntity';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { heroEquipIndexKey as slot } from '../../../defs/enums/equipment';
import { getItemById } from '../../../defs/tables/access';
import {
  c_heartStunt_layer,
  c_heartStunt_series,
  c_heartStunt_skillId,
  c_heartStunt_skillId2,
  cfg_c_game,
  cfg_c_heartStunt,
  cfg_t_collector,
  cfg_t_elfWaking,
  cfg_t_elfWakingLvl,
  cfg_t_itemBreak,
  cfg_t_magicKing,
  t_collector_skill,
  t_elfWaking_skills,
  t_elfWakingLvl_lvl,
  t_hero_skillIds,
  t_hero_skillIds2,
  t_itemBreak_skill,
  t_magicKing_skills,
} from '../../../defs/tables/columns';
import { id_c_game } from '../../../defs/tables/rowIds';
import { TAP_SKILL } from '../../../defs/consts/world';
import { readNumbers } from '../../../rules/text/parameters';
import type { HeroEntity } from './HeroEntity';
import { wingPlace } from './records';
import { wingSkills } from './wing';

/** Where the level of the tap skill stands among the slots. */
const TAP_SLOT = 5;
/** Above this level a slot uses its second skill. */
const FIRST_SET = 200;
/** Which skill of a fairy fights. */
const FAIRY_SKILL = 2;
/**
 * Equipment parts whose item can grant a skill through its `t_itemBreak` row.
 */
const CRYSTALS = [slot.paralysisRing, slot.reviveRing, slot.protectRing, slot.harmRing];

type Add = (skillId: number | string | undefined, level?: number) => void;

/** Builds the hero's skills from its template and everything that grants some. */
export function initSkill(hero: HeroEntity): void {
  const ids: number[] = [];
  const levels: number[] = [];
  // Drops missing ids, so sources may pass on a failed lookup unchecked. Ids can arrive as text,
  // as those of the wing do, and become integers here. A level of 0 is kept, because the default
  // of 1 replaces undefined alone.
  const add: Add = (skillId, level = 1) => {
    if (!skillId) return;
    ids.push(Math.trunc(Number(skillId)));
    levels.push(level);
  };
  for (const source of SOURCES) source(hero, add);
  hero.skillIds = ids;
  hero.skillLevels = levels;
}

/**
 * A slot that the hero's level has not opened stays in the list with level 0. A slot without an
 * opening level counts as closed.
 */
function addSlots(hero: HeroEntity, add: Add): void {
  const slotLevels = hero.get<readonly number[]>(key.skillLvlArr) ?? [];
  const opening = readNumbers(getItemById(cfg_c_game, id_c_game.skillRate)?.[4]);
  const skills = hero.cfg?.[t_hero_skillIds] ?? [];
  skills.forEach((skillId, i) => {
    if (skillId === TAP_SKILL) return;
    const level = slotLevels[i] || 1;
    const isOpen = hero.lvl >= Math.trunc(opening[i] ?? Infinity);
    add(level > FIRST_SET ? hero.cfg?.[t_hero_skillIds2]?.[i] : skillId, isOpen ? level : 0);
  });
  // The tap skill goes behind the other slots wherever the template lists it, and its level does
  // not depend on the opening levels.
  for (const skillId of skills) if (skillId === TAP_SKILL) add(skillId, slotLevels[TAP_SLOT] || 1);
}

/**
 * Steps count from layer 1: with 5 steps a layer, 0 to 4 are layer 1 and 12 is layer 3.
 */
function addStarSigns(hero: HeroEntity, add: Add): void {
  const secondFrom = getItemById(cfg_c_game, id_c_game.heartStuntCfg)?.[1] ?? Infinity;
  for (const [id, steps] of Object.entries(hero.heartData)) {
    const sign = getItemById(cfg_c_heartStunt, id);
    if (!sign) continue;
    // A series of 0 would divide by zero, so it counts as 1.
    const perLayer = Math.trunc(sign[c_heartStunt_series] ?? 0) || 1;
    const layer = Math.floor((steps ?? 0) / perLayer) + 1;
    // The uncapped layer picks the skill; the cap of the sign applies just to the level.
    const skillId = sign[layer >= secondFrom ? c_heartStunt_skillId2 : c_heartStunt_skillId];
    add(skillId, Math.min(layer, Math.trunc(sign[c_heartStunt_layer] ?? layer)));
  }
}

function addWingSkills(hero: HeroEntity, add: Add): void {
  const { wingData: wing } = hero;
  // The stored highest total wins over the present sum, so skills once opened remain when the
  // sides are lower.
  const total = wing[wingPlace.maxLvl] || (wing[wingPlace.leftLvl] || 0) + (wing[wingPlace.rightLvl] || 0);
  for (const { skillId, needLv } of wingSkills(hero)) {
    // An empty requirement would turn into 0 and open the skill for everyone, hence the test for
    // it.
    if (needLv !== '' && total >= Number(needLv)) add(skillId);
  }
}

/** The player's fairies help every hero. */
function addFairySkills(hero: HeroEntity, add: Add): void {
  const fairies = hero.userEntity.get<Record<string, number>>(dsConsts.UserEntity.elfWakingData) ?? {};
  for (const [id, levelRow] of Object.entries(fairies)) {
    const skill = getItemById(cfg_t_elfWaking, id)?.[t_elfWaking_skills]?.[FAIRY_SKILL];
    // The player's data holds the id of a level row, not the level itself: row 104 may stand for
    // level 4.
    const level = getItemById(cfg_t_elfWakingLvl, levelRow)?.[t_elfWakingLvl_lvl] ?? 0;
    if (skill && level >= skill[2]) add(skill[0]);
  }
}

function addCupSkills(hero: HeroEntity, add: Add): void {
  for (const skillId of getItemById(cfg_t_collector, hero.cupLvl)?.[t_collector_skill] ?? []) add(skillId);
}

function addSpiritSkills(hero: HeroEntity, add: Add): void {
  for (const skillId of hero.spiritData[0] ?? []) add(skillId);
}

/**
 * The extra skills of an arm are added even when its level is 0; its main skill needs a level and
 * takes it over.
 */
function addArmSkills(hero: HeroEntity, add: Add): void {
  for (const [id, arm] of Object.entries(hero.magicKingData ?? {})) {
    if (arm?.[0]) add(getItemById(cfg_t_magicKing, id)?.[t_magicKing_skills], arm[0]);
    for (const skillId of arm?.[4] ?? []) add(skillId);
  }
}

function addCrystalSkills(hero: HeroEntity, add: Add): void {
  for (const part of CRYSTALS) {
    const itemId = hero.getEquipTempIdByPart(part);
    if (itemId) add(getItemById(cfg_t_itemBreak, itemId)?.[t_itemBreak_skill]);
  }
}

/** In this order the skills stand in the list; the first one is the normal attack. */
const SOURCES = [
  addSlots,
  addStarSigns,
  addWingSkills,
  addFairySkills,
  addCupSkills,
  addSpiritSkills,
  addArmSkills,
  addCrystalSkills,
];
