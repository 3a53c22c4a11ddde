/*
 * Raises the left or right side of a hero's fairy by prayer, paid in tears or topped up with
 * diamonds. The command checks the prayer, stores the sum of both sides in lastWingLvl and sends
 * the request. The answer updates the hero, publishes both views and, after a success, compares
 * the stored sum with the new one to find a skill that has just opened.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { wingStrengthKey as side, type WingStrength } from '../../defs/enums/heroes';
import { spItemIdKey as item } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_t_wingStrength,
  t_wingStrength_consume,
  t_wingStrength_needWingLvl,
} from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { DIAMONDS_A_TEAR } from '../../rules/fairies';
import { allows, type CheckResult, shortOf } from '../check';
import { checkHero } from '../hero/checkHero';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import type { HeroEntity } from '../hero/record/HeroEntity';
import type { WingOpt } from '../hero/record/wing';

const { strengthArr, extData } = dsConsts.ExUserData;

export interface Prayed {
  /** Succeeded, unused, rose twice, lost a level. */
  strengthArr: readonly boolean[];
  wingSkillData: { skillCfg: Row<'t_skill'>; isLockNewSkill: true } | undefined;
}

/** The rows of a side's level and of the next one. */
function rowsOf({ leftLvl, rightLvl }: WingOpt, type: WingStrength) {
  const level = type === side.left ? leftLvl : rightLvl;
  // The second row is null when the side stands at the last level of the table.
  return {
    strInfo: getItemById(cfg_t_wingStrength, level),
    nextStrInfo: getItemById(cfg_t_wingStrength, level + 1),
  };
}

/** Prayers raise the two sides of a fairy, when they succeed. */
export class Prayers {
  /** The sum of both sides of the hero who prayed last, before he did. */
  lastWingLvl = 0;

  checkFairyPray(
    this: HeroManagerEntity,
    index: number | undefined,
    type: WingStrength,
    isReplace = false,
  ): CheckResult {
    // Obstacles are tested from the general to the particular: the fairy's level for praying at
    // all, the end of the table, the level this step needs, and payment last. The numbers after a
    // code are the values for its message.
    return checkHero(this, index, (hero) => {
      const wing = hero.getWingOpt();
      if (wing.wingLvl < wing.strengthOpenLvl) return [code.wingLevelRequire, wing.strengthOpenLvl];
      const { strInfo, nextStrInfo } = rowsOf(wing, type);
      if (!strInfo || !nextStrInfo) return [code.wingStrenghMax];
      // Both the level needed and the tears come from the row of the current level, not from the
      // one being reached.
      const { [t_wingStrength_needWingLvl]: stage = 0, [t_wingStrength_consume]: tears = 0 } = strInfo;
      if (stage > wing.wingLvl) return [code.cannotWingStrengh, stage];
      if (!isReplace) return shortOf(item.plumage, tears);
      // Diamonds only cover the missing tears. With 5 needed and 3 held, they must pay for 2; with
      // 5 or more held the right side is 0 or less and no diamonds are needed.
      return wing.diamond < (tears - wing.featherCount) * DIAMONDS_A_TEAR ? [code.noDiamond] : undefined;
    });
  }
}

/** The first skill that the last prayer has opened. */
function checkLockWingSkill(heroes: HeroManagerEntity, hero: HeroEntity): Prayed['wingSkillData'] {
  // A skill counts as opened when its level lies above the stored sum and not above the new one.
  // Going from 9 to 11 finds a skill at 10 or 11, but not one at 9.
  const { maxLvl } = hero.getWingOpt();
  const opened = hero
    .getFairySkillList()
    .find(({ needLv }) => heroes.lastWingLvl < Number(needLv) && Number(needLv) <= maxLvl);
  if (!opened?.skillCfg) return undefined;
  // Moving the stored sum up keeps the same skill from being reported again.
  heroes.lastWingLvl = maxLvl;
  return { skillCfg: opened.skillCfg, isLockNewSkill: true };
}

export const prayers = {
  values: {
    cp_roleWingStr: ({ selectedHero: hero }: HeroManagerEntity, { type }: { type: WingStrength }) => {
      if (!hero) return undefined;
      const wingOpt = hero.getWingOpt();
      const haveMoney = { diamond: wingOpt.diamond, tear: wingOpt.featherCount };
      return {
        type,
        job: hero.job,
        wingOpt,
        isActive: hero.isWingActived(),
        ...rowsOf(wingOpt, type),
        haveMoney,
      };
    },
  },

  commands: {
    [cmdID.fairyPray]: (
      heroes: HeroManagerEntity,
      { type, isReplace }: { type: WingStrength; isReplace: boolean },
    ): void => {
      const hero = heroes.selectedHero;
      if (!hero || !allows(heroes, heroes.checkFairyPray(undefined, type, isReplace))) return;
      // This must be stored before the request, because the answer updates the hero and the old
      // sum would be lost.
      heroes.lastWingLvl = hero.getWingOpt().maxLvl;
      heroes.ask(cmdID.fairyPray, 'a_hero_wingStrength', { heroId: hero.id, part: type, isReplace });
    },
  },

  answers: {
    [cmdID.fairyPray]: (heroes: HeroManagerEntity, answer: PlainRecord = {}): Prayed => {
      const outcome = (answer[strengthArr] ?? []) as readonly boolean[];
      // The hero is updated before publishing, so that the views are built from the new levels.
      const hero = heroes.updateHeroEntityEx(answer);
      heroes.publish('cp_roleWingStr', { type: answer[extData] as WingStrength });
      heroes.publish('cp_roleWing');
      return {
        strengthArr: outcome,
        wingSkillData: outcome[0] && hero ? checkLockWingSkill(heroes, hero) : undefined,
      };
    },
  },
} satisfies Feature<'heroManagerEntity'>;
