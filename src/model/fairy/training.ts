/*
 * Wakes, trains and evolves the fairy of the selected hero. Every command checks the hero's state
 * or means before it sends a request, and the answers update the hero first and then publish
 * cp_roleWing. Training goes one step at a time or straight to the top; for the latter the chosen
 * kind and the use of diamonds are remembered on the entity, and cp_wingUpgrade shows them beside
 * an estimate of the cost. Waking and evolving also tell cp_wing_changed, because the shape
 * differs.
 */
import type { PlainRecord } from '../../core/base/values';
import { type Feature, told } from '../../core/model/Feature';
import { wingFosTypeKey as kind, type WingFosType } from '../../defs/enums/heroes';
import { spItemIdKey as item } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game, cfg_t_wing, t_wing_needExp } from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code } from '../../defs/tables/rowIds';
import { FULL_STARS, TEARS_A_TRAINING } from '../../rules/fairies';
import { allows, type CheckResult, type Obstacle, resultOf, shortOf } from '../check';
import { checkHero } from '../hero/checkHero';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import type { WingOpt } from '../hero/record/wing';

/**
 * Without a limit the default is Infinity, so such a fairy is never at its cap.
 */
const isAtCap = ({ wingId, wingIdLimit = Infinity }: WingOpt): boolean => wingId >= wingIdLimit;

/** How the fairies of the heroes are woken, trained and evolved. */
export class Fairies {
  /** What was chosen for the last training to the top. */
  wingUpgradeType: WingFosType = kind.advFoster;
  isUseStoneOpt = false;

  checkFairyActive(this: HeroManagerEntity, index?: number): CheckResult {
    return checkHero(this, index, (hero) => (hero.isWingActived() ? [code.isActivate] : undefined));
  }

  checkFairyTrain(
    this: HeroManagerEntity,
    index?: number,
    fosType: WingFosType = kind.advFoster,
  ): CheckResult {
    // State comes before payment: a sleeping or capped fairy is refused whatever the player holds.
    // Advanced training is paid in tears, the other kind in gold, where a missing price counts as
    // 0.
    return checkHero(this, index, (hero) => {
      if (!hero.isWingActived()) return [code.noActivate];
      const wing = hero.getWingOpt();
      if (isAtCap(wing)) return [code.wingStrenghMax];
      if (fosType === kind.advFoster) return shortOf(item.plumage, TEARS_A_TRAINING);
      return wing.gold < (wing.comTrain ?? 0) ? [code.gainWay, item.gold, 1] : undefined;
    });
  }

  checkFairyEvolve(this: HeroManagerEntity, index?: number): CheckResult {
    return checkHero(this, index, (hero) => {
      if (!hero.isWingActived()) return [code.noActivate];
      const wing = hero.getWingOpt();
      // The very top is tested before the cap, so that it gets its own message. Below both,
      // evolving still needs the full number of stars.
      if (wing.isMax) return [code.lvlMaxed];
      if (isAtCap(wing)) return [code.wingStrenghMax];
      return wing.nowStarCount < FULL_STARS ? [code.NoLvlOpen] : undefined;
    });
  }
}

/** The experience from a row to the last star of its stage. */
export function getTotalNeedExpWing(wingId: number, stars: number): number {
  // Rows of one stage must have consecutive ids. Two stars short of full, starting at row 14, this
  // adds up rows 14 and 15; with full stars the loop does not run and the sum is 0. A gap in the
  // table ends the sum early.
  let sum = 0;
  for (let step = 0; step < FULL_STARS - stars; step++) {
    const row = getItemById(cfg_t_wing, wingId + step);
    if (!row) break;
    sum += row[t_wing_needExp] ?? 0;
  }
  return sum;
}

/** What training to the last star costs without luck. The diamonds are below 0 when tears are left over. */
function getWingUpNeedData(wing: WingOpt) {
  const { wingId, nowStarCount, nowExp, comTrain = 0, advTrain = 0, featherCount } = wing;
  // Position 0 is the experience of a training with tears and position 5 that of one with gold. A
  // missing or zero entry becomes 1, which avoids dividing by 0.
  const training = getItemById(cfg_c_game, id_c_game.wingCrit);
  // The experience already gathered on the current star is taken off the total.
  const remaining = getTotalNeedExpWing(wingId, nowStarCount) - nowExp;
  // Part of a training counts as a whole one: 250 remaining at 100 each needs 3.
  const featherNeed = Math.ceil(remaining / (training?.[0] || 1));
  return {
    goldNeed: comTrain * Math.ceil(remaining / (training?.[5] || 1)),
    featherNeed,
    diamondNeed: (featherNeed - featherCount) * advTrain,
  };
}

/**
 * At the cap nextLevel equals level, so no rise is promised.
 */
const getWingDataUpgrage = (wing: WingOpt) => ({
  level: wing.wingLvl,
  star: wing.nowStarCount,
  nextLevel: wing.wingLvl + (isAtCap(wing) ? 0 : 1),
});

interface Training {
  fosType: WingFosType;
  isUseDiamond?: boolean;
}

/** Training to the top goes as far as the player can pay, so it only has to be able to begin. */
function cannotBegin(wing: WingOpt, { fosType, isUseDiamond }: Training): Obstacle | undefined {
  // Gold for a single training is enough to begin.
  if (fosType === kind.comFoster) return shortOf(item.gold, wing.comTrain);
  // One tear is enough to begin, whatever the choice about diamonds. With none left, either
  // diamonds are allowed and must pay for one training, or the lack of tears is the obstacle.
  if (wing.featherCount > 0) return undefined;
  if (!isUseDiamond) return shortOf(item.plumage, TEARS_A_TRAINING);
  return wing.diamond < (wing.advTrain ?? 0) ? [code.noDiamond] : undefined;
}

/**
 * Serves both single training and training to the top. The hero is updated before publishing,
 * since cp_roleWing is built from the hero's data.
 */
function trained(heroes: HeroManagerEntity, answer: PlainRecord = {}): { isWingCrit: boolean } {
  heroes.updateHeroEntityEx(answer);
  heroes.publish('cp_roleWing');
  return { isWingCrit: Boolean(answer[dsConsts.ExUserData.isWingCrit]) };
}

/** The fairy has a new shape, also in the field. */
function reshaped(heroes: HeroManagerEntity, record: PlainRecord = {}): PlainRecord {
  // The whole answer is taken as the hero's record here, while trained hands its answer to
  // updateHeroEntityEx and reads a further field from it.
  heroes.updateHeroEntity(record);
  heroes.publish('cp_roleWing');
  heroes.tell('cp_wing_changed', record);
  return record;
}

export const fairies = {
  values: {
    cp_roleWing: ({ selectedHero: hero }: HeroManagerEntity) => {
      if (!hero) return undefined;
      const wingOpt = hero.getWingOpt();
      return {
        job: hero.job,
        wingOpt,
        isActive: hero.isWingActived(),
        skillArr: hero.getFairySkillList(),
        haveMoney: { gold: wingOpt.gold, diamond: wingOpt.diamond, tear: wingOpt.featherCount },
      };
    },
    // Without a selected hero the value is undefined.
    cp_wingUpgrade: (heroes: HeroManagerEntity) => {
      const wing = heroes.selectedHero?.getWingOpt();
      return (
        wing && {
          curType: heroes.wingUpgradeType,
          useDiamond: heroes.isUseStoneOpt,
          wingData: getWingDataUpgrage(wing),
          upNeedData: getWingUpNeedData(wing),
        }
      );
    },
    cp_wing_changed: told<PlainRecord>(),
  },

  commands: {
    [cmdID.fairyActivate]: (heroes: HeroManagerEntity): void => {
      const hero = heroes.selectedHero;
      // The hero is tested here as well because the request needs its id.
      if (!hero || !allows(heroes, heroes.checkFairyActive())) return;
      heroes.ask(cmdID.fairyActivate, 'a_hero_wingActivate', { heroId: hero.id });
    },
    [cmdID.fairyFos]: (heroes: HeroManagerEntity, { fosType }: { fosType: WingFosType }): void => {
      const hero = heroes.selectedHero;
      if (!hero || !allows(heroes, heroes.checkFairyTrain(undefined, fosType))) return;
      heroes.ask(cmdID.fairyFos, 'a_hero_wingFos', { heroId: hero.id, fosType });
    },
    [cmdID.fairyFos2Top]: (heroes: HeroManagerEntity, training: Training): void => {
      const hero = heroes.selectedHero;
      if (!hero) return;
      const { fosType, isUseDiamond = false } = training;
      // The choice is kept before the check, so it is remembered even when training cannot begin.
      heroes.wingUpgradeType = fosType;
      heroes.isUseStoneOpt = isUseDiamond;
      if (!allows(heroes, resultOf(cannotBegin(hero.getWingOpt(), training)))) return;
      heroes.ask(cmdID.fairyFos2Top, 'a_hero_wingFos2Top', { heroId: hero.id, fosType, isUseDiamond });
    },
    [cmdID.fairyEvolution]: (heroes: HeroManagerEntity): void => {
      const hero = heroes.selectedHero;
      if (!hero || !allows(heroes, heroes.checkFairyEvolve())) return;
      heroes.ask(cmdID.fairyEvolution, 'a_hero_upWing', { heroId: hero.id });
    },
  },

  answers: {
    // The record that reshaped returns is dropped here, whereas evolving passes it on.
    [cmdID.fairyActivate]: (heroes: HeroManagerEntity, record?: PlainRecord): void =>
      void reshaped(heroes, record),
    [cmdID.fairyFos]: trained,
    [cmdID.fairyFos2Top]: trained,
    [cmdID.fairyEvolution]: reshaped,
  },
} satisfies Feature<'heroManagerEntity'>;
