/*
 * Answers requests to activate, train, promote and pray for a hero's fairy, and turns its state
 * into hero properties and combat power. That state is one number array on the hero's record,
 * changed in place, and the record goes back in the answer. Training pays first and then adds
 * experience, which moves the fairy row by row through t_wing until the stage has its full stars;
 * a separate request then opens the next stage. The two prayer sides grow by chance, apart from
 * the stars, once the fairy has reached the required stage.
 */
import { parameters, rowOf, rowsOf } from '../../../content/data';
import { combatOfAlone } from '../../../content/growth';
import { heroPropKey as prop, wingFosTypeKey, wingStrengthKey } from '../../../src/defs/enums/heroes';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cTaskTypeKey as task, entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Pairs } from '../../../src/defs/tables/cells';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { DIAMONDS_A_TEAR, FULL_STARS, TEARS_A_TRAINING } from '../../../src/rules/fairies';
import { raisedBy } from '../../../src/rules/medals';
import type { Deeds } from '../../players/Deed';
import { heroOf } from '../../players/heroOf';
import { isOpen } from '../../players/openings';
import type { Player } from '../../players/Player';
import type { HeroRecord } from '../../players/records';
import { flag, whole } from '../../services/input';
import { chance } from '../../services/luck';
import { refuse } from '../../services/refuse';
import { dropBonus } from '../activity/dropBonus';
import type { Call, Feature } from '../Feature';

const { wingArr } = dsConsts.HeroEntity;
const { heroData, isWingCrit, strengthArr, extData } = dsConsts.ExUserData;

/** Places of a hero's wing list. */
const [ROW, STAGE, STARS, EXP, LEFT, RIGHT, PRAYERS] = [0, 1, 2, 3, 4, 5, 6];

/**
 * The defaults replace only missing parameters; a 0 in the table stays 0. The seventh place is
 * left empty, and the name after it depends on that gap.
 */
const [
  expOfTear = 1,
  luckyChance = 0,
  luckyTimes = 1,
  diamondsOfTear = 0,
  gold = 0,
  expOfGold = 1,
  ,
  prayerStage = 0,
] = parameters[id_c_game.wingCrit]!;

const A_PERCENT = 100;

/**
 * A stage of 0 means that the hero has no active fairy, which is why filtering with Boolean counts
 * the active ones.
 */
const stagesOf = ({ state }: Player): number[] => state.heroes.map((record) => record[wingArr][STAGE]);

function propertiesOf({ [wingArr]: wing }: HeroRecord): Pairs {
  if (!wing[STAGE]) return [];
  const { attack = 0, defence = 0, maxHp = 0, magicDefence = 0 } = rowOf('t_wing', wing[ROW])!;
  // The left side raises attack and defence, the right one health and magic defence. A side is
  // looked up even if nobody has prayed for it yet, so t_wingStrength needs a row for the starting
  // level too.
  const [left, right] = [LEFT, RIGHT].map((side) => rowOf('t_wingStrength', wing[side])!);
  return [
    ...raisedBy([[prop.attackTemp, attack]], left.attack ?? 0),
    ...raisedBy([[prop.defenceTemp, defence]], left.defence ?? 0),
    ...raisedBy([[prop.maxHpTemp, maxHp]], right.maxHp ?? 0),
    ...raisedBy([[prop.magicDefenceTemp, magicDefence]], right.magicDefence ?? 0),
  ];
}

/** The combat power of the fairies of all heroes. */
export const fairyCombat = ({ state }: Player): number =>
  state.heroes.reduce((sum, record) => sum + combatOfAlone(propertiesOf(record)), 0);

const deeds = {
  fairyTraining: { task: task.wingTrain, entrust: entrust.wingFos, opening: 'wing' },
  fairyRaising: { entrust: entrust.upWing, done: { a_hero_wingFos: () => 1, a_hero_wingFos2Top: () => 1 } },
  fairyStage: { task: task.wing, reached: (player) => Math.max(...stagesOf(player)) },
  fairies: { entrust: entrust.activeWing, reached: (player) => stagesOf(player).filter(Boolean).length },
  fairyCombat: { entrust: entrust.wingAllCombat, reached: fairyCombat },
} satisfies Deeds;

/**
 * The row decides the stage and the stars, so the three places change together, and only here.
 * Experience and prayers keep their values.
 */
function moveTo(wing: number[], id: number): void {
  const { level, star } = rowOf('t_wing', id)!;
  [wing[ROW], wing[STAGE], wing[STARS]] = [id, level!, star!];
}

/** What is left after the last star of a stage waits for the next one. */
function learn(wing: number[], exp: number): void {
  wing[EXP] += exp;
  // One gain can climb several rows: 25 points, with rows that need 10 and then 12, move the fairy
  // up two rows and leave 3, as long as the stars are not full before.
  while (wing[STARS] < FULL_STARS) {
    const { needExp = 0 } = rowOf('t_wing', wing[ROW])!;
    if (wing[EXP] < needExp) return;
    wing[EXP] -= needExp;
    moveTo(wing, wing[ROW] + 1);
  }
}

/** A hero whose fairy is active and can still grow. */
function growing(player: Player, heroId: unknown): HeroRecord {
  const record = heroOf(player, heroId);
  if (!record[wingArr][STAGE]) refuse('noActivate');
  // A missing next row marks the end of growth. learn and moveTo assert that the row they move to
  // exists, so this has to be checked before either is called.
  if (!rowOf('t_wing', record[wingArr][ROW] + 1)) refuse('wingStrenghMax');
  return record;
}

function trainee(player: Player, { heroId, fosType }: { heroId?: unknown; fosType?: unknown }) {
  const record = growing(player, heroId);
  const isAdvanced =
    whole(fosType, wingFosTypeKey.comFoster, wingFosTypeKey.advFoster) === wingFosTypeKey.advFoster;
  // With full stars learn would store the experience but move nothing; a_hero_upWing has to come
  // first.
  if (record[wingArr][STARS] >= FULL_STARS) refuse('conditionMiss');
  return { record, isAdvanced };
}

/** On some days training and praying are lucky so many times as often. */
const luckOfToday = (call: Call): number => dropBonus(call).wingStrengthCrit ?? 1;

/** Tells whether the training was a lucky one. */
function train(call: Call, record: HeroRecord, exp: number, boost: number): boolean {
  // The boost changes how often luck strikes, not what it brings: a boost of 2 doubles the chance,
  // while the factor stays luckyTimes.
  const isLucky = chance(call.random, luckyChance * boost);
  learn(record[wingArr], isLucky ? exp * luckyTimes : exp);
  return isLucky;
}

/** The fairy that follows each hero. */
export const fairies: Feature = {
  answers: {
    a_hero_wingActivate({ player }, { heroId }) {
      const record = heroOf(player, heroId);
      if (record[wingArr][STAGE]) refuse('isActivate');
      moveTo(record[wingArr], 1);
      return record;
    },

    a_hero_wingFos(call, args) {
      const { player } = call;
      const { record, isAdvanced } = trainee(player, args);
      // An advanced training spends its tears at once and gets the same experience for each as
      // a_hero_wingFos2Top does, but a single draw decides the luck of them all.
      player.pay([isAdvanced ? [item.plumage, TEARS_A_TRAINING] : [item.gold, gold]]);
      player.did(deeds.fairyTraining);
      const isLucky = train(
        call,
        record,
        isAdvanced ? TEARS_A_TRAINING * expOfTear : expOfGold,
        luckOfToday(call),
      );
      return { [heroData]: record, [isWingCrit]: isLucky };
    },

    /** Trains to the last star of the stage, or as far as the player can pay. Tears are taken one by one. */
    a_hero_wingFos2Top(call, args) {
      const { player } = call;
      const { record, isAdvanced } = trainee(player, args);
      // The price is worked out anew for each step, because the tears can run out on the way. With
      // 3 tears and isUseDiamond set, the first three steps take tears and the fourth takes
      // diamonds.
      const price = (): readonly [item: number, count: number] => {
        if (!isAdvanced) return [item.gold, gold];
        const takesDiamonds = flag(args.isUseDiamond) && player.count(item.plumage) === 0;
        return takesDiamonds ? [item.diamond, diamondsOfTear] : [item.plumage, 1];
      };
      // The default argument is evaluated at each call, so this looks at the price of the coming
      // step.
      const canPay = ([id, count] = price()): boolean => player.count(id) >= count;
      const boost = luckOfToday(call);
      let steps = 0;
      // The first step runs without asking canPay, so it is player.pay that meets a player who
      // cannot afford even one. trainee has already made sure that a star is missing.
      do {
        player.pay([price()]);
        train(call, record, isAdvanced ? expOfTear : expOfGold, boost);
        steps++;
      } while (record[wingArr][STARS] < FULL_STARS && canPay());
      // Advanced steps are single tears, so they are converted to whole trainings, and a started
      // one counts in full: one tear more than a training makes two.
      player.did(deeds.fairyTraining, isAdvanced ? Math.ceil(steps / TEARS_A_TRAINING) : steps);
      return { [heroData]: record };
    },

    a_hero_upWing({ player }, { heroId }) {
      const record = growing(player, heroId);
      const wing = record[wingArr];
      if (wing[STARS] < FULL_STARS) refuse('NoLvlOpen');
      moveTo(wing, wing[ROW] + 1);
      // Adding nothing still spends the experience left over from the last stage. It must follow
      // moveTo, since learn does nothing while the stars are full.
      learn(wing, 0);
      return record;
    },

    a_hero_wingStrength(call, { heroId, part, isReplace }) {
      const { player, random } = call;
      const record = heroOf(player, heroId);
      const wing = record[wingArr];
      const side =
        whole(part, wingStrengthKey.left, wingStrengthKey.right) === wingStrengthKey.left ? LEFT : RIGHT;
      if (wing[STAGE] < prayerStage) refuse('wingLevelRequire', prayerStage);
      const level = wing[side];
      if (!rowOf('t_wingStrength', level + 1)) refuse('wingStrenghMax');
      const {
        needWingLvl = 0,
        consume = 0,
        successPro = 0,
        critPro = 0,
        demotePro,
      } = rowOf('t_wingStrength', level)!;
      if (wing[STAGE] < needWingLvl) refuse('cannotWingStrengh', needWingLvl);
      // Diamonds cover just the missing tears: with a price of 10 and 4 tears in hand, 6 are
      // bought and 4 are taken. Without isReplace the whole price is due in tears.
      const bought = flag(isReplace) ? Math.max(0, consume - player.count(item.plumage)) : 0;
      player.pay([
        [item.plumage, consume - bought],
        [item.diamond, bought * DIAMONDS_A_TEAR],
      ]);
      // The bonus is a fraction while successPro counts in hundredths, so a bonus of 0.05 adds 5.
      const isRaised = chance(random, successPro + (dropBonus(call).wingStrength ?? 0) * A_PERCENT);
      // A double rise needs a success first and a row two levels up; one level below the top it
      // stays a single rise.
      const isDouble =
        isRaised &&
        chance(random, critPro * luckOfToday(call)) &&
        rowOf('t_wingStrength', level + 2) !== undefined;
      const isDropped = !isRaised && level > 0 && chance(random, demotePro);
      // The level changes by 2, 1, 0 or -1. A drop excludes a rise and needs a level above 0, so
      // the side cannot become negative.
      wing[side] += Number(isRaised) + Number(isDouble) - Number(isDropped);
      // The sum is stored beside its parts and has to be renewed whenever a side changes.
      wing[PRAYERS] = wing[LEFT] + wing[RIGHT];
      return { [heroData]: record, [strengthArr]: [isRaised, false, isDouble, isDropped], [extData]: part };
    },
  },

  properties: (_player, record) => propertiesOf(record),
  appraisedIn: dsConsts.HeroEntity.wingCombat,

  career(player, { level }) {
    if (!isOpen(player, 'wing')) return;
    for (const [place, { [wingArr]: wing }] of player.state.heroes.entries()) {
      // Later heroes lag 12 rows each: at level 60 the first three get rows 31, 19 and 7. The
      // lower bound gives even a low level row 1, and the upper one takes the number of rows as
      // the last id.
      moveTo(wing, Math.max(1, Math.min(rowsOf('t_wing').length, level - 29 - place * 12)));
      if (!isOpen(player, 'fairyPray') || wing[STAGE] < prayerStage) continue;
      wing[LEFT] = wing[RIGHT] = wing[STAGE];
      wing[PRAYERS] = wing[LEFT] + wing[RIGHT];
    }
  },

  deeds,
};
