import { crowd, type Figure } from './crowd';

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

/** How far apart blows between a hero and a foe would be drawn for nothing; anywhere, where none are to come. */
export function armBetween(hero: Figure, foe: Figure): number {
  const strikes = foe.opponent === hero || (hero.isClose && hero.opponent === foe);
  return strikes ? Math.max(IN_REACH, wayBetween(hero, foe)) : Infinity;
}
