/*
 * Raises active pets by levels, stars and feeding. Most commands run a check for the selected
 * hero, show its message if it fails, and otherwise ask the server. The checks can also be asked
 * about a hero at another place. Answers publish the page concerned and the pet's main page again,
 * and two of them first report a result to the screen that sent the command.
 */
import { cmdID } from '../../defs/models/heroTalismanEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { t_talismanLvl_needItems, t_talismanStar_needItems } from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import type { PlainRecord } from '../../core/base/values';
import type { Feature, Later } from '../../core/model/Feature';
import { getMaxZiZhi, levelRowOf, type PetEntry, starLimitOf, starRowOf, trumpCfg } from '../../rules/pet';
import { type CheckResult, type Obstacle, resultOf, shortOf, shortOfAny } from '../check';
import { player } from '../player';
import type { HeroTalismanEntity } from './HeroTalismanEntity';

/**
 * Names of the fields that are read from the server's answers.
 */
const { extData, isGetSkill, isFull, baptizeValue } = dsConsts.ExUserData;

/** A refusal without a message. */
const SILENT: Obstacle = [0];

type Place = number | null | undefined;

interface Wish {
  trumpId: number;
}

/**
 * Settles what all checks share: no hero gives a message, a pet that is not active is refused
 * silently. The obstacle function therefore receives an existing entry, and returns undefined when
 * nothing is in the way.
 */
function check(
  pets: HeroTalismanEntity,
  petId: number,
  index: Place,
  obstacle: (pet: Readonly<PetEntry>) => Obstacle | undefined,
): CheckResult {
  const hero = pets.heroAt(index);
  if (!hero) return resultOf([code.noHero]);
  const pet = hero.talismanData[petId];
  return resultOf(pet ? obstacle(pet) : SILENT);
}

/** Whether an active pet can be raised now. Without a place it is about the selected hero. */
export class PetChecks {
  /**
   * The cap is tested before the cost. For several feeds the amount grows with them: 3 times a
   * count of 2 needs 6 items.
   */
  checkPetFeed(this: HeroTalismanEntity, petId: number, index?: Place, times = 1): CheckResult {
    const { feedItem, feedCount } = trumpCfg();
    return check(this, petId, index, ([, aptitude, , capStep]) =>
      aptitude >= getMaxZiZhi(petId, capStep) ? [code.lvMax] : shortOf(feedItem, feedCount * times),
    );
  }

  /**
   * A missing row for the next level means that the pet is at its last one. The price is read from
   * the row of the present level.
   */
  checkPetStrength(this: HeroTalismanEntity, petId: number, index?: Place): CheckResult {
    return check(this, petId, index, ([level]) =>
      levelRowOf(petId, level + 1)
        ? shortOfAny(levelRowOf(petId, level)?.[t_talismanLvl_needItems])
        : [code.lvMax],
    );
  }

  /**
   * At the level's star limit the refusal has no message. Otherwise only the first line of the
   * cost is tested, so further lines do not block the step here.
   */
  checkPetUpStar(this: HeroTalismanEntity, petId: number, index?: Place): CheckResult {
    return check(this, petId, index, ([level, , star]) =>
      star >= starLimitOf(petId, level)
        ? SILENT
        : shortOfAny(starRowOf(petId, star)?.[t_talismanStar_needItems]?.slice(0, 1)),
    );
  }
}

/** The selected hero's id when the check has passed; otherwise its message is shown, if it has one. */
function allowedHero(
  pets: HeroTalismanEntity,
  result: CheckResult,
  afterMessage?: () => void,
): number | undefined {
  const hero = pets.heroAt();
  // A silent refusal has code 0 and shows nothing. Nothing is shown without a selected hero
  // either, though the check then fails with a code.
  if (hero && result.code) pets.error(result.code, result.codeData, afterMessage, pets);
  return result.success ? hero?.id : undefined;
}

/**
 * The answer names the pet, and its id is turned into a number before both pages are published.
 */
function showAgain(
  pets: HeroTalismanEntity,
  page: 'cp_petLvUp' | 'cp_petStarUp' | 'cp_petRefine',
  answer: PlainRecord,
): void {
  const id = Number(answer[extData]);
  pets.publish(page, { id });
  pets.publish('cp_petForge', { id });
}

/** Levels, stars and feeding. */
export const raising = {
  commands: {
    [cmdID.upTrumpLvl]: (pets: HeroTalismanEntity, { trumpId }: Wish): void => {
      // The level page is handed over for publishing with the message, so it belongs to a refusal
      // only; after success the answer publishes it.
      const heroId = allowedHero(pets, pets.checkPetStrength(trumpId), () =>
        pets.publish('cp_petLvUp', { id: trumpId }),
      );
      if (heroId) pets.ask(cmdID.upTrumpLvl, 'a_talisman_upTrumpLvl', { heroId, trumpId });
    },

    [cmdID.upTrumpStar]: (pets: HeroTalismanEntity, { trumpId }: Wish): void => {
      const heroId = allowedHero(pets, pets.checkPetUpStar(trumpId));
      if (heroId) pets.ask(cmdID.upTrumpStar, 'a_talisman_upTrumpStar', { heroId, trumpId });
    },

    [cmdID.recastTrump]: (pets: HeroTalismanEntity, { trumpId }: Wish): void => {
      // No check is made here beyond the selected hero, so the server decides about the rest.
      const hero = pets.heroAt();
      if (hero) pets.ask(cmdID.recastTrump, 'a_talisman_recastTrump', { heroId: hero.id, trumpId });
    },

    /** Only one feed and one protection are tested here; the server stops when the rest cannot be paid. */
    [cmdID.baptizeTrump]: (
      pets: HeroTalismanEntity,
      { trumpId, isCheck, num }: Wish & { isCheck: boolean; num: number },
    ): void => {
      const heroId = allowedHero(pets, pets.checkPetFeed(trumpId));
      if (!heroId) return;
      // The diamonds matter only when protection is wanted, and having exactly the price is
      // enough.
      if (isCheck && player().getDiamond() < trumpCfg().guardDiamond) pets.error(code.noDiamond);
      else
        pets.ask(cmdID.baptizeTrump, 'a_talisman_baptizeTrump', {
          heroId,
          trumpId,
          isCheck,
          baptizeNum: num,
        });
    },
  },

  answers: {
    [cmdID.upTrumpLvl]: (pets: HeroTalismanEntity, answer: PlainRecord = {}): PlainRecord => {
      showAgain(pets, 'cp_petLvUp', answer);
      return answer;
    },

    /** The screen is answered first: it builds its result from what it showed before the step. */
    [cmdID.upTrumpStar]: (
      pets: HeroTalismanEntity,
      answer: PlainRecord = {},
    ): Later<[hasSkill: boolean, isTop: boolean]> => {
      // Nothing is returned, because the result has already been delivered here. Publishing the
      // pages before this would replace the old values that the screen still needs.
      pets.notifyCmd(cmdID.upTrumpStar, [Boolean(answer[isGetSkill]), Boolean(answer[isFull])]);
      showAgain(pets, 'cp_petStarUp', answer);
    },

    // Recasting is shown on the star page and reports no result of its own.
    [cmdID.recastTrump]: (pets: HeroTalismanEntity, answer: PlainRecord = {}): void =>
      showAgain(pets, 'cp_petStarUp', answer),

    /** The screen is answered first: it shows the change together with the new value. */
    [cmdID.baptizeTrump]: (
      pets: HeroTalismanEntity,
      answer: PlainRecord = {},
    ): Later<{ changePoint: number; addZiZhi: number }> => {
      // A missing value counts as no change, and the same number fills both fields of the result.
      const change = Number(answer[baptizeValue] ?? 0);
      pets.notifyCmd(cmdID.baptizeTrump, { changePoint: change, addZiZhi: change });
      showAgain(pets, 'cp_petRefine', answer);
    },
  },
} satisfies Feature<'heroTalismanEntity'>;
