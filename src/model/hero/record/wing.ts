/*
 * Works out what a hero's wing gives, now and after the next advance, and which skills its two
 * prayer sides open. The properties come from the wing's row, raised by the strength rows of both
 * sides. The skill functions share one configuration row, which `initSkill` reads through
 * `wingSkills` as well.
 */
import { Scale_Num } from '../../../defs/consts/scale';
import { heroPropKey as p } from '../../../defs/enums/heroes';
import { spItemIdKey } from '../../../defs/enums/items';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../../defs/tables/access';
import {
  cfg_c_game,
  cfg_t_skill,
  cfg_t_wing,
  cfg_t_wingStrength,
  t_wing_attack,
  t_wing_defence,
  t_wing_magicDefence,
  t_wing_maxHp,
  t_wing_name,
  t_wing_needExp,
  t_wingStrength_attack,
  t_wingStrength_defence,
  t_wingStrength_magicDefence,
  t_wingStrength_maxHp,
} from '../../../defs/tables/columns';
import { id_c_game } from '../../../defs/tables/rowIds';
import { getLang } from '../../../defs/util/lang';
import { getCombatByPropObj } from '../../../rules/player';
import { splitText } from '../../../rules/text/parameters';
import type { HeroEntity } from './HeroEntity';
import { wingPlace as place } from './records';

const user = dsConsts.UserEntity;

/**
 * Amounts by property number, under the flat bonus keys.
 */
type Properties = Record<number, number>;
type Strength = Row<'t_wingStrength'> | null;

/** What one side of the prayer makes of a value. */
const raised = (value = 0, rate = 0): number => Math.trunc((value * (Scale_Num + rate)) / Scale_Num);

/** The left side raises attack and defence, the right one hit points and magic defence. */
const wingProperties = (wing: Row<'t_wing'>, left: Strength, right: Strength): Properties => ({
  [p.attackTemp]: raised(wing[t_wing_attack], left?.[t_wingStrength_attack]),
  [p.maxHpTemp]: raised(wing[t_wing_maxHp], right?.[t_wingStrength_maxHp]),
  [p.defenceTemp]: raised(wing[t_wing_defence], left?.[t_wingStrength_defence]),
  [p.magicDefenceTemp]: raised(wing[t_wing_magicDefence], right?.[t_wingStrength_magicDefence]),
});

/** All about a hero's wing: where it stands, what it gives and what training costs. */
export function getWingOpt(hero: HeroEntity) {
  const { wingData, userEntity } = hero;
  const wingId = wingData[place.id] ?? 0;
  const wing = getItemById(cfg_t_wing, wingId);
  // Wings advance by consecutive ids. A hero without a wing has id 0, so row 1 is its next one;
  // when no row follows, the wing is at its maximum.
  const next = getItemById(cfg_t_wing, wingId + 1);
  const leftLvl = Math.trunc(wingData[place.leftLvl] || 0);
  const rightLvl = Math.trunc(wingData[place.rightLvl] || 0);
  // A side without a strength row adds nothing, because its rate counts as 0.
  const left = getItemById(cfg_t_wingStrength, leftLvl);
  const right = getItemById(cfg_t_wingStrength, rightLvl);
  const training = getItemById(cfg_c_game, id_c_game.wingCrit);
  const tears = hero.bagEntity.get<Record<string, number>>(user.bag)?.[spItemIdKey.plumage] ?? 0;
  // Rates are in ten-thousandths: attack 100 with a left rate of 5000 gives 150. The same sides
  // are applied to the next wing, so both sets can be compared directly.
  const nowPro = wing ? wingProperties(wing, left, right) : {};
  const nowExp = Math.trunc(wingData[place.exp] || 0);
  // Also 0 when there is no wing; the percentage below then stays 0 instead of dividing by zero.
  const needExp = Math.trunc(wing?.[t_wing_needExp] ?? 0);
  return {
    wingId,
    wingIdLimit: getItemById(cfg_c_game, id_c_game.initCfg)?.[4],
    wingName: getLang(wing?.[t_wing_name] ?? 0),
    wingLvl: wingData[place.lvl] || 0,
    gold: userEntity.get<number>(user.gold) ?? 0,
    diamond: userEntity.get<number>(user.diamond) ?? 0,
    plumageCount: tears,
    featherCount: tears,
    nowPro,
    nextPro: next ? wingProperties(next, left, right) : {},
    nowStarCount: wingData[place.star] || 0,
    nowExp,
    needExp,
    nowExpPer: needExp ? Math.trunc((nowExp / needExp) * 100) : 0,
    comTrain: training?.[4],
    advTrain: training?.[3],
    strengthOpenLvl: Math.trunc(training?.[7] ?? 0),
    leftLvl,
    rightLvl,
    maxLvl: Math.trunc(wingData[place.maxLvl] || 0),
    wingCombat: getCombatByPropObj(nowPro),
    isMax: !next,
  };
}
/**
 * Taken from the function, so a field added to its result appears in the type by itself.
 */
export type WingOpt = ReturnType<typeof getWingOpt>;

interface SkillStep {
  skillId: string;
  /** The sum of both prayer levels that opens the skill. */
  needLv: string;
}

/** The wing skills of the hero's job. */
export function wingSkills(hero: HeroEntity): SkillStep[] {
  // The first entry lists the needed totals and the entry at the job's number lists that job's
  // skills. Both are matched by position: with '7,8' and '501,502', skill 502 needs a total of 8.
  const rows = getItemById(cfg_c_game, id_c_game.wingSkillCfg);
  const totals = splitText(rows?.[0]);
  // A skill without a total gets an empty `needLv`, which `addWingSkills` treats as not to be
  // opened.
  return splitText(rows?.[hero.job]).map((skillId, i) => ({ skillId, needLv: totals[i] ?? '' }));
}

/**
 * A wing skill with its table row, which is null for an unknown id, and the hero's present total.
 */
export interface FairySkill extends SkillStep {
  skillCfg: Row<'t_skill'> | null;
  curLv: number;
}

/**
 * Lists the job's skills whether open or not, so the caller has to compare `curLv` with `needLv`.
 * `curLv` is the sum of the two sides now and leaves out the stored `maxLvl`, which
 * `addWingSkills` prefers.
 */
export function getFairySkillList(hero: HeroEntity): FairySkill[] {
  const { wingData } = hero;
  const curLv = (wingData[place.leftLvl] || 0) + (wingData[place.rightLvl] || 0);
  return wingSkills(hero).map(({ skillId, needLv }) => {
    const skillCfg = getItemById(cfg_t_skill, skillId);
    return { skillId, skillCfg, curLv, needLv };
  });
}
