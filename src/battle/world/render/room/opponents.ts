import { cost } from './boxes';
import { crowd, type Figure, Rank } from './crowd';

/** Everybody strikes the newest foe in reach, or goes to the nearest one and begins with him. */
const IN_REACH = 170;
/** Whoever is farther away is still on his way. */
const NEAR = 280;

/** Finds whom each fighter in the field is about to strike. */
export function findOpponents(): void {
  const { figures, count } = crowd;
  for (let i = 0; i < count; i++) figures[i].opponent = opponentOf(figures[i]);
}

function opponentOf(figure: Figure): Figure | undefined {
  const { figures, count } = crowd;
  let newest: Figure | undefined;
  let nearest: Figure | undefined;
  for (let i = 0; i < count; i++) {
    const other = figures[i];
    if (other.isOwn === figure.isOwn) continue;
    const way = wayBetween(figure, other);
    if (way <= IN_REACH && !(newest && newest.id > other.id)) newest = other;
    if (way <= NEAR && !(nearest && way > wayBetween(figure, nearest))) nearest = other;
  }
  return newest ?? nearest;
}

function wayBetween(one: Figure, other: Figure): number {
  const x = one.placeX - other.placeX;
  const y = one.placeY - other.placeY;
  return Math.sqrt(x * x + y * y);
}

/** A place that is so many pixels too far away costs 1, and one that is twice as far too far costs 4. */
const TOO_FAR = 50;

/** Adds what a foe's place costs because blows between him and the player's heroes would be drawn too long. */
export function addCostOfArms(foe: Figure): void {
  const { figures, count } = crowd;
  for (let i = 0; i < count && figures[i].rank !== Rank.other; i++) {
    const hero = figures[i];
    const strikes = foe.opponent === hero || (hero.isClose && hero.opponent === foe);
    if (!strikes || !hero.isOwn) continue;
    const x = hero.x - foe.x;
    const y = hero.y - foe.y;
    const more = (Math.sqrt(x * x + y * y) - Math.max(IN_REACH, wayBetween(hero, foe))) / TOO_FAR;
    if (more > 0) cost.sum += more * more;
  }
}

/** To be drawn at the leader's left while one fights to the right, and up to 45 degrees from there costs nothing. */
const COST_OF_OTHER_SIDE = 1.3;
const COSINE_OF_45 = 0.7;

/** Adds what a foe's place costs because it lies on another side of the leader than he does. */
export function addCostOfSide({ x, y, placeX, placeY }: Figure): void {
  const [leader] = crowd.figures;
  const fromX = placeX - leader.x;
  const fromY = placeY - leader.y;
  const toX = x - leader.x;
  const toY = y - leader.y;
  const ways = Math.sqrt((fromX * fromX + fromY * fromY) * (toX * toX + toY * toY));
  const turned = ways === 0 ? 0 : COSINE_OF_45 - (fromX * toX + fromY * toY) / ways;
  cost.sum += Math.max(0, turned) * COST_OF_OTHER_SIDE;
}
