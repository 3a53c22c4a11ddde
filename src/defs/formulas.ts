/*
 * The balancing formulas. Few are used by the game itself; the others are there for the shell's
 * hooks, which find them by name and pass their arguments by position.
 */
import { random as chance } from '../platform/clock/random';

/**
 * int cuts toward zero, which turns the fractions below into steps; log is the natural logarithm,
 * not the one to base ten.
 */
const { abs, exp, log, max, min, pow, round, trunc: int } = Math;

/** A whole number; with fractional limits the outer ones come up less often. */
function random(least: number, most: number): number {
  // Both limits count, hence the + 1: random(1, 3) stretches a draw from 0 up to 1 into 1 up to 4,
  // and | 0 cuts that to 1, 2 or 3. The cut also holds the result to 32 bits.
  return (chance.next() * (most - least + 1) + least) | 0;
}

/**
 * Grows with b minus a but stays between 0.005 and 0.5: equal values give 0.005, a lead of 50
 * gives 0.3, and from 84 on the ceiling holds.
 */
export const calBlock = (a: number, b: number) => min(max((b - a) * 0.006, 0.005), 0.5);

export const calBuyGoldDiamond = (count: number) => 10 + 10 * int(count / 2);
export const calBuyGold = (a: number, b: number, base: number) => base + b * a;
/**
 * Doubles with each count, starting from 1: 12, 24, 48. The shift works on 32-bit integers, so the
 * result turns negative at a count of 29.
 */
export const calBuyRealm = (count: number) => 12 << (count - 1);
export const calBuyEquip = (count: number) => 12 << (count - 1);
export const calBuyBoss = (count: number) => 110 * count - 70;

export const calPkOutHonor = (a: number, x: number) => int(a * pow(x, 0.25));
/**
 * The unused first argument keeps the later ones in place for positional calls. For a whole b,
 * random(b, b) is b itself: b = 3 with x and y at 1 gives 503 * 2 * 100 = 100600.
 */
export const calPkOutGold = (_a: number, b: number, x: number, y: number) =>
  (500 + random(b, b)) * (x + y) * 100;
export const calPkOutExpc = (_a: number, b: number, c: number, x: number, y: number) =>
  (50 * c + random(b, b)) * (x + y);

export const calEquipSubjoin = (a: number, c: number) => int(a * ((c + random(1, 20)) / 100));
export const calEquipGrade = (a: number, c: number, b: number) => a + c * b;
export const calSmeltIntensify = (a: number, b: number) => a * int(1 + b / 20);
/**
 * Differences below 2 count as 2, so the result has a floor of 107: 10 against 9 gives 100 *
 * 2^0.1, about 107.2, cut to 107.
 */
export const calKillValue = (a: number, b: number) => int(100 * pow(abs(max(a - b, 2)), 0.1));
export const calSmeltUpId = (id: number) => id + 100000 + random(1, 3) * 10000;
export const calSmeltId = (id: number) => id + random(1, 3) * 10000;
export const calSkillCd = (a: number) => int(a / 6 + 1) * 120;
export const calSkillDiamond = (a: number) => int(a / 300);

/** Combat power: eight properties, each with its weight, scaled by the attack interval. */
export const calBaseCombat = (
  maxHp: number,
  maxHpWeight: number,
  attack: number,
  attackWeight: number,
  defence: number,
  defenceWeight: number,
  magicDefence: number,
  magicDefenceWeight: number,
  critical: number,
  criticalWeight: number,
  disCritical: number,
  disCriticalWeight: number,
  dodge: number,
  dodgeWeight: number,
  hit: number,
  hitWeight: number,
  interval: number,
  divisor: number,
) =>
  int(
    (maxHp * maxHpWeight +
      attack * attackWeight +
      defence * defenceWeight +
      magicDefence * magicDefenceWeight +
      critical * criticalWeight +
      disCritical * disCriticalWeight +
      dodge * dodgeWeight +
      hit * hitWeight) *
      (interval / divisor),
  );
export const calBreakCombat = (a: number, b: number, c: number, d: number) => int(a + b + c + d);
export const calSkillCombat = (
  k: number,
  kWeight: number,
  l: number,
  lWeight: number,
  m: number,
  mWeight: number,
  n: number,
  nWeight: number,
  s: number,
  sWeight: number,
) => int(k * kWeight + l * lWeight + m * mWeight + n * nWeight + s * sWeight);
export const callCountCombat = (a: number, b: number, c: number) => a + b + c;

export const callBuyEquipBag = (count: number) => (int(count / 2) + 3) * 10;
export const callEquipTraGold = (a: number) => int(pow(a * 40000, 0.5));
/**
 * Both limits are cut to whole numbers before the draw, which keeps the outcomes evenly spread:
 * 360 draws 2 or 3, and anything from 0 to below 120 gives 0.
 */
export const callOfflineEquipCount = (b: number) => random(int(b / 180), int(b / 120));
/**
 * c must be above 0 for its logarithm. At c = 1 that logarithm is 0 and the last factor comes to
 * 1; at c = 10 it has shrunk to about 0.91. The 1 added to b makes b = 0 yield 0.
 */
export const callOfflineGold = (a: number, b: number, c: number) =>
  (((a * (c / 10) * log(b + 1)) / 3) * ((-10 * log(c)) / 2.5 + 100)) / 100;
export const callOfflineExp = (a: number, c: number) => (a * c * ((-10 * log(c)) / 2.5 + 80)) / 100;
export const callEquipLvl = (lvl: number) => int(lvl / 40 + 1) * 10;
/**
 * Level 25 gives 100003, plus 10000 to 30000 and 1000 to 6000 from two separate draws, so the ids
 * run from 111003 to 136003.
 */
export const callOfflineEquipId = (lvl: number) =>
  int(lvl / 10) + 1 + 100000 + random(1, 3) * 10000 + random(1, 6) * 1000;
export const callRefreshShop = (count: number) => min(int(count / 4), 1) * 1000;

/** Diamonds for new opponents in the field, whatever today's count of refreshes. */
export const calRefreshPKCost = (_count: number) => 50;
export const calPkKillCfg = (a: number, b: number) => max(a + b, 0);
export const calPkCombatCfg = (a: number, b: number, c: number) => max(((15 * a) / 100) * c + b, 0);
export const calClearPkCost = (pkValue: number) => int(pkValue / 2);
export const calSmeltGetCurrency = (a: number, b: number) => int((a * b) / 10);
export const calBossRate = (b: number) => min(b * 10, 3500);
export const calQuitGuildCfg = (a: number) => max(60, int(a / 2) * 1200);
export const calRedEnvelopeShareCfg = (a: number, b: number) =>
  max(1, int(((a / b) * random(50, 125)) / 100));

export const calCoffersPersonRecource = (a: number, b: number, c: number, d: number) =>
  int(((a * a * b) / c) * exp(d));
export const calCoffersPersonHp = (a: number, b: number, c: number) => int((a * b * c) / 100);
export const calCoffersAllHp = (a: number, b: number) => (a * b) / 100;
/**
 * The limits stay fractional: 40 gives random(0.75, 0.85), which runs from 0.75 up to 1.85 before
 * the cut and yields 0 or, more often, 1.
 */
export const calCuChests = (b: number) => int(random((0.75 * b) / 40, (0.85 * b) / 40));
export const calAgChests = (b: number) => int(random((0.75 * b) / 120, (0.85 * b) / 120));
export const calAuChests = (b: number) => int(random((0.75 * b) / 360, (0.85 * b) / 360));
export const calCoffersLoot = (a: number, b: number, c: number) => (a + b * 0.018) * c * 0.25;

/** Diamonds that end the rest of the guild copy's cool-down. */
export const calGuildCopyCd = (rest: number) => int(rest / 4);
export const calClearGuildWarCd = (count: number) => 20 + (count - 1) * 30;
export const calInspireGuildWar = (count: number) => 100 + (count - 1) * 100;
export const calIncognito = (count: number) => int(100 * pow(1.1, count - 1));
/** Price of the n-th senior spy of the day. */
export const calSpies = (count: number) => int(420 + 30 * count);
/**
 * A first argument of 0 gives NaN, which equals nothing, itself included, so a caller has to test
 * with Number.isNaN. The second argument only holds its place.
 */
export const calPaTaAward = (a: number, _b: number) => (a === 0 ? Number.NaN : 1000);
export const calEquipLvlCfg = (lvl: number) => int(lvl / 10) + 1;

/** Chance to refine a pet, from its aptitude and the highest one. */
export const calTrumpPro = (aptitude: number, highest: number) => 1.31 - aptitude / highest;
/**
 * The gap is divided by 50 to 100, raised to at least 1, and 3 to 7 is added: a gap of 1000 gives
 * 13 to 27, and no gap still gives 4 to 8.
 */
export const calTrumpAdd = (aptitude: number, highest: number) =>
  int(max((highest - aptitude) / random(50, 100), 1)) + random(3, 7);
export const calTrumpSub = (aptitude: number, highest: number) =>
  int(max((highest - aptitude) / random(30, 100), 1));

export const calGuildBossRepeat = (a: number, b: number, _c: number) => int((b * 0.005 * a) / 110);
export const calBuyLingyun = (count: number) => count * 2 + 5;
export const calFundVipCount = (a: number, b: number) => (a >= b ? 1 : 0);
/** Price of the n-th team boss ticket of the day. */
export const calBuyTeamBoss = (count: number) => 48 << (count - 1);
export const calSmeltGetItem = (a: number, b: number) => int(a * b);

/** About one piece per `span`, more or less a half. */
const pieces = (amount: number, span: number) => round(random(0, 1000) / 1000 - 0.5 + amount / span);
/** The same with a yield that varies by a fifth. */
const variedPieces = (amount: number, span: number) =>
  round(random(0, 1000) / 1000 - 0.5 + ((amount / span) * random(800, 1200)) / 1000);

export const calTieJianNum = (b: number) => variedPieces(b, 60);
export const calMuDunNum = (b: number) => variedPieces(b, 100);
/**
 * The random offset before rounding turns a fraction into a chance: 300 is half a span, so it
 * yields 0 or 1 about equally often.
 */
export const calJunQiNum = (b: number) => pieces(b, 600);
export const calBaiYuMaoNum = (b: number) => variedPieces(b, 60);
export const calJinYuMaoNum = (b: number) => variedPieces(b, 75);
export const calHongYuMaoNum = (b: number) => pieces(b, 120);
export const calCaiYuMaoNum = (b: number) => pieces(b, 400);
export const calHeiYuMaoNum = (b: number) => pieces(b, 750);
