import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { spItemIdKey as item } from '../../defs/enums/items';
import { prop_HeroEntity as key } from '../../defs/models/heroEntity';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  c_lvl_skillNeedGold,
  c_lvl_skillNeedItems,
  cfg_c_game,
  cfg_c_lvl,
  cfg_t_skill,
  t_hero_skillIds,
  t_hero_skillIds2,
} from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code } from '../../defs/tables/rowIds';
import { getItemCfg } from '../../defs/util/items';
import type { HeroEntity } from './record/HeroEntity';
import { type Cost, createNeedItem } from '../../rules/item/costs';
import { readNumbers } from '../../rules/text/parameters';
import type { CheckResult } from '../equip/spirits';
import type { HeroManagerEntity } from './HeroManagerEntity';
import { type Obstacle, resultOf } from '../check';

/** A skill of a hero in its place. */
export interface SkillPlace {
  skillIndex: number;
  skillId: number;
  skillLv: number;
  /** The player's level that opens the place. */
  lvLimit: number;
  skillCfg: Row<'t_skill'> | null;
  open: 0 | 1;
}

/** A skill of the player's own, with what the next level costs. */
export interface OwnSkill extends SkillPlace {
  hasGold: number;
  /** Nothing at the top level. */
  needItems: Cost | undefined;
}

export interface HeroSkills {
  skList: OwnSkill[];
  /** What the player holds, and what raising all skills at once costs. */
  needs: { hasItems: Cost; up10Items: Cost };
}

/** New levels by place. */
type Plan = Record<number, number>;

/** From here on skills are raised as those of a magister: with reels, and by the magic level. */
const MAGIC = 200;
const TOP = 400;
const LEVELS_AT_ONCE = 10;
/** The place of the tap skill in the list; its row is never locked. */
const TAP_PLACE = 5;

/** The places of any hero in their order, each with its first skill. */
export function skillPlaces(hero: HeroEntity): SkillPlace[] {
  const levels = hero.get<readonly number[]>(key.skillLvlArr) ?? [];
  const openings = readNumbers(getItemById(cfg_c_game, id_c_game.skillRate)?.[4]);
  return (hero.cfg?.[t_hero_skillIds] ?? []).map((skillId, skillIndex) => ({
    skillIndex,
    skillId,
    skillLv: levels[skillIndex] || 1,
    lvLimit: Math.trunc(openings[skillIndex] ?? 0),
    skillCfg: getItemById(cfg_t_skill, skillId),
    open: 0,
  }));
}

/** What the step from a level to the next one asks for. */
function stepFrom(level: number) {
  const row = getItemById(cfg_c_lvl, level);
  const isMagic = level >= MAGIC;
  return {
    gold: row?.[c_lvl_skillNeedGold] ?? 0,
    reels: (isMagic && row?.[c_lvl_skillNeedItems]) || 0,
    magicLvl: isMagic ? (level - MAGIC + 1) * 10 : 0,
    isLast: !getItemById(cfg_c_lvl, level + 1),
  };
}

/** Gold and reels from one level to another. */
export function getSkillNeeds(from: number, to: number): [gold: number, reels: number] {
  const needs: [number, number] = [0, 0];
  for (let level = from; level < to; level++) {
    const { gold, reels } = stepFrom(level);
    needs[0] += gold;
    needs[1] += reels;
  }
  return needs;
}

const reelCost = (count: number, held: number, gold: number): Cost =>
  createNeedItem(item.magicReel, count, getItemCfg(item.magicReel) as Row<'t_item'>, held, gold);

const goldCost = (gold: number): Cost => createNeedItem(0, 0, {} as Row<'t_item'>, 0, gold);

/** The skills of the player's own hero: open ones first, higher ones first. */
function ownSkills({ userEntity: user }: HeroManagerEntity, hero: HeroEntity): OwnSkill[] {
  const hasGold = user.getGold();
  const reels = user.getItemNum(item.magicReel);
  const masterSkills = hero.cfg?.[t_hero_skillIds2] ?? [];
  return skillPlaces(hero)
    .map((place): OwnSkill => {
      const { skillIndex, skillLv, lvLimit } = place;
      const skillId = (skillLv > MAGIC && masterSkills[skillIndex]) || place.skillId;
      const step = stepFrom(skillLv);
      return {
        ...place,
        skillId,
        skillCfg: getItemById(cfg_t_skill, skillId),
        open: user.getLvl() >= lvLimit ? 1 : 0,
        hasGold,
        needItems: step.isLast
          ? undefined
          : step.reels
            ? reelCost(step.reels, reels, step.gold)
            : goldCost(step.gold),
      };
    })
    .sort((a, b) => b.open - a.open || b.skillLv - a.skillLv);
}

/** Raises the lowest open skill again and again, until one cannot be raised. */
function planAll({ userEntity: user }: HeroManagerEntity, hero: HeroEntity): [Plan, Obstacle] {
  const plan: Plan = {};
  const places = skillPlaces(hero).filter(({ lvLimit }) => user.getLvl() >= lvLimit);
  if (places.length === 0) return [plan, [0]];
  let [gold, reels] = [user.getGold(), user.getItemNum(item.magicReel)];
  for (;;) {
    const lowest = places.reduce((best, place) => (place.skillLv < best.skillLv ? place : best));
    const step = stepFrom(lowest.skillLv);
    if (lowest.skillLv < MAGIC && lowest.skillLv >= user.getLvl()) return [plan, [code.NoLvlOpen]];
    if (step.isLast) return [plan, [code.lvlMaxed]];
    if (step.magicLvl > user.getMagisterLvl()) return [plan, [code.needMagicLvl, step.magicLvl]];
    if (step.gold > gold) return [plan, [code.gainWay, item.gold, 1]];
    if (step.reels > reels) return [plan, [code.gainWay, item.magicReel, 1]];
    gold -= step.gold;
    reels -= step.reels;
    plan[lowest.skillIndex] = ++lowest.skillLv;
  }
}

/** The plan shown when costs are ignored: ten more levels for each skill, or one for a magister. */
function dreamPlan(skills: readonly OwnSkill[]): Plan {
  const isMagic = skills.every(({ skillLv }) => skillLv >= MAGIC);
  const [step, top] = isMagic ? [1, TOP] : [LEVELS_AT_ONCE, MAGIC];
  const open = skills.filter((skill) => skill.open);
  return Object.fromEntries(
    open.map(({ skillIndex, skillLv }) => [skillIndex, Math.min(skillLv + step, top)]),
  );
}

/** The price of what one tap will do, or of what it would do if the player could pay. */
function priceOfAll(heroes: HeroManagerEntity, hero: HeroEntity, skills: readonly OwnSkill[]): Cost {
  const [possible] = planAll(heroes, hero);
  const plan = Object.keys(possible).length > 0 ? possible : dreamPlan(skills);
  let [gold, reels] = [0, 0];
  for (const { skillIndex, skillLv } of skills) {
    const needs = getSkillNeeds(skillLv, plan[skillIndex] ?? 0);
    gold += needs[0];
    reels += needs[1];
  }
  return reels > 0 ? reelCost(reels, heroes.userEntity.getItemNum(item.magicReel), gold) : goldCost(gold);
}

function obstacleOf(heroes: HeroManagerEntity, hero: HeroEntity, skillIndex: number): Obstacle | undefined {
  const { userEntity: user } = heroes;
  const place = skillPlaces(hero).at(skillIndex);
  if (!place) return [0];
  const { skillLv, lvLimit } = place;
  const step = stepFrom(skillLv);
  if (skillIndex !== TAP_PLACE && user.getLvl() < lvLimit) return [code.NoLvlOpen];
  if (skillLv < MAGIC && skillLv >= user.getLvl()) return [code.roleLvlNotOver];
  if (step.isLast) return [code.lvlMaxed];
  if (step.gold > user.getGold()) return [code.gainWay, item.gold, 1];
  if (step.magicLvl > user.getMagisterLvl()) return [code.needMagicLvl, step.magicLvl];
  if (step.reels > user.getItemNum(item.magicReel)) return [code.gainWay, item.magicReel, 1];
  return undefined;
}

/** The hero model's questions about skills. */
export class Skills {
  /** Of the selected hero when no place is named. */
  getSkillListInfo(this: HeroManagerEntity, index = this.selectedIndex) {
    const hero = this.getHeroByIndex(index);
    const skillList = hero ? ownSkills(this, hero) : [];
    return {
      skillList,
      isMagicSkillLvl: skillList.every(({ skillLv }) => skillLv >= MAGIC),
      hasMagicSkillLvl: skillList.some(({ skillLv }) => skillLv >= MAGIC),
    };
  }

  getSkillNeeds(from: number, to: number): [gold: number, reels: number] {
    return getSkillNeeds(from, to);
  }

  /** Whether the selected hero can raise one skill. */
  checkSkillUp(this: HeroManagerEntity, skillIndex: number): CheckResult {
    const hero = this.selectedHero;
    return resultOf(hero ? obstacleOf(this, hero, skillIndex) : [0]);
  }

  /** Whether a hero can raise any skill, and which ones one tap would raise. */
  checkOneKeySkillUp(this: HeroManagerEntity, index = this.selectedIndex): CheckResult & { extData: Plan } {
    const hero = this.getHeroByIndex(index);
    const [extData, end]: [Plan, Obstacle] = hero ? planAll(this, hero) : [{}, [0]];
    return { ...resultOf(Object.keys(extData).length > 0 ? undefined : end), extData };
  }

  /** A new level of the player opens skills. */
  calSkill(this: HeroManagerEntity): void {
    for (const hero of this.heroList) hero.initSkill();
  }
}

const raised = (heroes: HeroManagerEntity, answer: PlainRecord = {}): PlainRecord => {
  heroes.updateHeroEntityEx(answer);
  heroes.publish('cp_heroSkill');
  heroes.publish('cp_roleHeroInfo');
  return answer;
};

/** The skills of the heroes, and how they rise. */
export const skills = {
  values: {
    cp_heroSkill(heroes: HeroManagerEntity): HeroSkills | undefined {
      const { selectedHero: hero, userEntity: user } = heroes;
      if (!hero) return undefined;
      const { skillList: skList, hasMagicSkillLvl } = heroes.getSkillListInfo();
      const gold = user.getGold();
      const hasItems = hasMagicSkillLvl ? reelCost(0, user.getItemNum(item.magicReel), gold) : goldCost(gold);
      return { skList, needs: { hasItems, up10Items: priceOfAll(heroes, hero, skList) } };
    },
  },

  commands: {
    [cmdID.skillUp]: (heroes: HeroManagerEntity, { skillIndex }: { skillIndex: number }) => {
      const { selectedHero: hero } = heroes;
      if (!hero) return;
      const { success, code: reason = 0, codeData } = heroes.checkSkillUp(skillIndex);
      if (success) heroes.ask(cmdID.skillUp, 'a_hero_upSkill', { heroId: hero.id, index: skillIndex });
      else heroes.error(reason, codeData);
    },

    [cmdID.skillUp2]: (heroes: HeroManagerEntity) => {
      const { selectedHero: hero } = heroes;
      if (!hero) return;
      const { success, code: reason = 0, codeData, extData: skill } = heroes.checkOneKeySkillUp();
      if (success) heroes.ask(cmdID.skillUp2, 'a_hero_upSkill2', { heroId: hero.id, skill });
      else heroes.error(reason, codeData);
    },
  },

  answers: { [cmdID.skillUp]: raised, [cmdID.skillUp2]: raised },
} satisfies Feature<'heroManagerEntity'>;
