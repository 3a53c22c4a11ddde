/*
 * Raises devil arms and reports what a rise brought. A command checks the arms, keeps their record
 * in raisedArms and sends its request. When a feeding or a grade step is answered, the hero is
 * updated and the kept record is compared with the new one, so that tips can name the gain in
 * damage or slots. This makes raisedArms a state shared between commands and answers. The list
 * view has a task of its own: it requests arms when a hero has none.
 */
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import type { CommandOf, Feature, Later } from '../../core/model/Feature';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import {
  cfg_t_magicKing,
  cfg_t_magicKingLvl,
  t_magicKing_reqItems,
  t_magicKingLvl_limit,
  t_magicKingLvl_needExp,
  t_magicKingLvl_steps,
  t_skill_name,
} from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { createNeedItems, type Need } from '../../rules/item/costs';
import { cellText } from '../../rules/text/cellText';
import { allows, type Obstacle, resultOf, shortOf } from '../check';
import type { CheckResult } from '../equip/spirits';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import type { ArmRecord, HeroRecord } from '../hero/record/records';
import { subjectOf } from '../hero/steps';
import {
  affixSlots,
  armsDamage,
  type ArmsInfo,
  armsParameter,
  type DevilArm,
  devilArm,
  devilArmInfo,
  devilArms,
  energyOf,
} from './worn';

interface About {
  armsId: number;
}

const levelRow = (level: number) => getItemById(cfg_t_magicKingLvl, level);
const feeding = (): number[] => [Number(armsParameter(0)), Number(armsParameter(1))];
const deformCost = (armsId: number): readonly number[] =>
  getItemById(cfg_t_magicKing, armsId)?.[t_magicKing_reqItems] ?? [];

const lacks = ([id, count]: readonly number[]): Obstacle | undefined => shortOf(id, count) && [code.noItem];

/** What keeps arms from rising, by feeding or by a step to the next grade. */
function obstacleOf(arms: ArmRecord | undefined, isGradeStep: boolean): Obstacle | undefined {
  if (!arms) return [code.noCareer];
  const [level = 0] = arms;
  // An empty record counts as level 0 too, that is, as arms not yet deformed.
  if (level === 0) return [code.noActivate];
  // Asked before the grade, so the last level reports its maximum whichever way it is to be
  // raised.
  if (!levelRow(level + 1)) return [code.lvlMaxed];
  // A level without needed experience closes its grade. From there the grade step leads on and
  // feeding is refused; at other levels it is the other way round.
  const endsGrade = !levelRow(level)?.[t_magicKingLvl_needExp];
  if (isGradeStep) return endsGrade ? undefined : [code.NoLvlOpen];
  return endsGrade ? [code.systemError] : lacks(feeding());
}

/** The hero model's questions about devil arms. */
export class ArmsGrowth {
  /** The arms as they were when the request went out; the changed hero may be pushed before the answer comes. */
  raisedArms: ArmRecord = [];

  getDevilArmsInfo(this: HeroManagerEntity, armsId: number): ArmRecord | undefined {
    return devilArm(this, armsId);
  }
  getDevilArmsList(this: HeroManagerEntity): DevilArm[] {
    return devilArms(this);
  }
  getMaxAffixCount(this: HeroManagerEntity, armsId: number): number {
    const arms = devilArm(this, armsId);
    // An empty record gives 0 without asking affixSlots, which would start counting from level 0.
    return arms?.length ? affixSlots(arms) : 0;
  }

  /** The next grade that brings a slot, or else the last one. */
  getNextStage(level: number): [steps: number, limit: number] {
    const limitAt = (one: number): number => levelRow(one)?.[t_magicKingLvl_limit] ?? 0;
    let at = level;
    // Climbs until the limit exceeds that of the starting level or the table ends. Say levels 4, 5
    // and 6 have limits 2, 2 and 3: from 4 it passes 5 and stops at 6, giving that row's steps and
    // 3.
    while (levelRow(at + 1) && limitAt(at) <= limitAt(level)) at++;
    return [levelRow(at)?.[t_magicKingLvl_steps] ?? 0, limitAt(at)];
  }

  /** The highest energy of any hero's arms. */
  getTopMagicKingPoint(this: HeroManagerEntity): number {
    // The leading 0 is the result without heroes, where Math.max of nothing would be -Infinity. Of
    // each hero the first arms count, and missing arms have energy 0.
    return Math.max(
      0,
      ...this.heroList.map((hero) => energyOf(Object.values(hero.magicKingData ?? {})[0]?.[2])),
    );
  }

  checkDevilArmsDeformed(this: HeroManagerEntity, armsId: number): CheckResult {
    const arms = devilArm(this, armsId);
    if (!arms) return resultOf([code.noCareer]);
    return resultOf(arms[0] ? [code.isActivate] : lacks(deformCost(armsId)));
  }
  checkDevilArmsUp(this: HeroManagerEntity, armsId: number): CheckResult {
    return resultOf(obstacleOf(devilArm(this, armsId), false));
  }
  checkDevilArmsUpGrade(this: HeroManagerEntity, armsId: number): CheckResult {
    return resultOf(obstacleOf(devilArm(this, armsId), true));
  }
}

export interface OwnArms extends ArmsInfo {
  changeNeed: Need[] | null;
  lvlUpNeed: Need[] | null;
  affixLimitAdd: [steps: number, limit: number] | null;
}

function ownArms(heroes: HeroManagerEntity, { armsId }: About): OwnArms | undefined {
  const arms = devilArm(heroes, armsId);
  if (!arms) return undefined;
  const info = devilArmInfo(armsId, arms);
  const needOf = (cost: readonly number[]): Need[] =>
    createNeedItems([cost], Game.getEntity('bagEntity').bag);
  // The two costs exclude each other: level 0 has only changeNeed, higher levels only lvlUpNeed.
  // At the highest level both are null, as there is no next row.
  return {
    ...info,
    changeNeed: arms[0] ? null : needOf(deformCost(armsId)),
    lvlUpNeed: info.nextArmsLvlCfg && needOf(feeding()),
    affixLimitAdd: info.nextArmsLvlCfg && heroes.getNextStage(arms[0] ?? 0),
  };
}

/**
 * Makes the handler of one command. The check is a method of the hero model, so the command and
 * whoever asks beforehand get the same verdict.
 */
const raise =
  (
    command: CommandOf<'heroManagerEntity'>,
    route: `a_hero_magicKing${'Evolution' | 'Up' | 'Up2' | 'Upteps'}`,
    check: `checkDevilArms${'Deformed' | 'Up' | 'UpGrade'}`,
  ) =>
  (heroes: HeroManagerEntity, { armsId }: About): void => {
    if (!allows(heroes, heroes[check](armsId))) return;
    // The check refuses missing arms, so there is a record here. It is taken before the request
    // because raised measures the rise against it.
    heroes.raisedArms = devilArm(heroes, armsId)!;
    heroes.ask(command, route, { magicKingId: armsId });
  };

/** Takes over the changed hero, and gives the arms as they were and as they are. */
function raised(heroes: HeroManagerEntity, answer: PlainRecord): [old: ArmRecord, now: ArmRecord] {
  // Read first, because the field is overwritten below. Moving it on to the new record keeps a
  // second answer from telling the same gain: with two requests out at level 3, the answers report
  // 3 to 4 and then 4 to 5.
  const old = heroes.raisedArms;
  heroes.updateHeroEntityEx(answer);
  heroes.tell('cp_devilArmsList', devilArms(heroes));
  heroes.raisedArms = devilArm(heroes, subjectOf(answer)) ?? old;
  return [old, heroes.raisedArms];
}

function fed(heroes: HeroManagerEntity, answer: PlainRecord = {}): PlainRecord {
  const armsId = subjectOf(answer);
  const [[old = 0], arms] = raised(heroes, answer);
  const name = cellText(devilArmInfo(armsId, arms).skillCfg?.[t_skill_name]);
  // One tip for each level gained: from 3 to 5 there are tips for 4 and 5, and without a rise
  // there are none.
  for (let level = old + 1; level <= (arms[0] ?? 0); level++) {
    // Both values are rounded before the subtraction, so the gains of several levels add up to the
    // difference of the rounded percentages.
    const gain = armsDamage(armsId, levelRow(level)) - armsDamage(armsId, levelRow(level - 1));
    heroes.tips(getLang(Lang.moreJobDamage, name, gain));
  }
  return answer;
}

/** The weapons that strike by themselves: deformed once, then fed. */
export const armsGrowth = {
  values: {
    cp_devilArmsList: (heroes: HeroManagerEntity): Later<DevilArm[]> => {
      // True also for an empty hero list, so nothing is requested then. Otherwise the result of
      // the request stands in for the list.
      const areThere = heroes.heroList.every((hero) => Object.keys(hero.magicKingData ?? {}).length > 0);
      return areThere ? devilArms(heroes) : heroes.ask(cmdID.devilArmsActivate, 'a_hero_magicKingActivate');
    },
    cp_devilArmsInfo: ownArms,
  },

  commands: {
    [cmdID.devilArmsActivate]: (heroes: HeroManagerEntity) =>
      heroes.ask(cmdID.devilArmsActivate, 'a_hero_magicKingActivate'),
    [cmdID.devilArmsDeformed]: raise(
      cmdID.devilArmsDeformed,
      'a_hero_magicKingEvolution',
      'checkDevilArmsDeformed',
    ),
    [cmdID.devilArmsUp]: raise(cmdID.devilArmsUp, 'a_hero_magicKingUp', 'checkDevilArmsUp'),
    [cmdID.devilArmsUp2]: raise(cmdID.devilArmsUp2, 'a_hero_magicKingUp2', 'checkDevilArmsUp'),
    [cmdID.devilArmsUpgrade]: raise(
      cmdID.devilArmsUpgrade,
      'a_hero_magicKingUpteps',
      'checkDevilArmsUpGrade',
    ),
  },

  answers: {
    /** The list goes out even when a hero is still without arms, so that nothing asks in a loop. */
    [cmdID.devilArmsActivate]: (heroes: HeroManagerEntity, answer: PlainRecord = {}): void => {
      const records = (answer[dsConsts.ExUserData.heroData] ?? []) as readonly HeroRecord[];
      for (const record of records) heroes.updateHeroEntity(record);
      heroes.tell('cp_devilArmsList', devilArms(heroes));
    },
    [cmdID.devilArmsDeformed]: (heroes: HeroManagerEntity, answer: PlainRecord = {}): PlainRecord => {
      heroes.updateHeroEntityEx(answer);
      return answer;
    },
    [cmdID.devilArmsUp]: fed,
    [cmdID.devilArmsUp2]: fed,
    [cmdID.devilArmsUpgrade]: (heroes: HeroManagerEntity, answer: PlainRecord = {}): PlainRecord => {
      const [old, now] = raised(heroes, answer);
      // The slots from kernels are part of both counts, so with equal kernels they cancel out: 5
      // slots now less 4 before gives a tip of 1.
      const more = affixSlots(now) - affixSlots(old);
      if (more !== 0) heroes.tips(getLang(Lang.moreAffixSlots, more));
      return answer;
    },
  },
} satisfies Feature<'heroManagerEntity'>;
