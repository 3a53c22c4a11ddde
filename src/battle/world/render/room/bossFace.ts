import { drawnTop, drawnY } from '../RoleSprite';
import { crowd, type Figure } from './crowd';

/** How far a boss's face reaches from his middle, and a hero with the bar over his head, at their natural size. */
const FACE = { beside: 40, down: 15 };
const HERO = { beside: 44, up: 88, down: 55 };
/** The player's leader also shows his name. */
const LEADER = { beside: 61, up: 122, down: 55 };
/** Whoever stands in the middle of a boss steps to the side. */
const LEAST_ASIDE = 0.3;
/** Within so many widths of a boss it shows who is higher. */
const BESIDE = 1.5;
/** Whoever is this near to a boss's middle may leave to either side. */
const MIDDLE = 20;
/** A boss is drawn no higher than this above where he is. */
export const MOST_RISE = 110;

/**
 * Everybody near a boss is drawn in front of him, and must not cover his face with head, bar or name. He rises above
 * the player's leader, who goes down by what is missing then, or beside him; others leave by the nearest way.
 */
export function showFace(boss: Figure): void {
  const { figures, count } = crowd;
  for (let i = 0; i < count; i++) if (isLeaderBelow(boss, figures[i])) riseAbove(boss, figures[i]);
  for (let i = 0; i < count; i++) {
    const hero = figures[i];
    if (!hero.isBoss && !isLeaderBelow(boss, hero)) leaveFace(boss, hero);
  }
}

/** Whoever has passed a boss is drawn beside him: below, he would look the wrong way. */
const isLeaderBelow = (boss: Figure, { isLeader, row }: Figure): boolean => isLeader && row >= boss.row;

function riseAbove(boss: Figure, leader: Figure): void {
  const x = (leader.x - boss.x) / (FACE.beside * boss.scale + LEADER.beside * leader.scale);
  const below = leader.y - boss.y;
  if (x >= 1 || x <= -1) return;
  const missing = (FACE.down * boss.scale + LEADER.up * leader.scale) * Math.sqrt(1 - x * x) - below;
  if (missing <= 0) return;
  const rise = Math.min(missing, Math.max(0, MOST_RISE - boss.placeY + boss.y));
  boss.y -= rise;
  leader.y += missing - rise;
}

/**
 * Who is higher on the map stays above and leaves to the side, for a boss is too tall to stand over his head; who is
 * lower leaves by the nearest way.
 */
function leaveFace(boss: Figure, hero: Figure): void {
  const body = hero.isLeader ? LEADER : HERO;
  const width = FACE.beside * boss.scale + body.beside * hero.scale;
  const x = (hero.x - boss.x) / width;
  if (Math.abs(x) >= BESIDE) return;
  if (hero.row <= boss.row) {
    hero.y = Math.min(hero.y, boss.y);
    const y = (hero.y - boss.y) / (drawnHeight(boss) + body.down * hero.scale);
    const least = y <= -1 ? 0 : Math.sqrt(1 - y * y * y * y);
    if (Math.abs(x) < least) hero.x = boss.x + sideOf(boss, hero) * least * width;
    return;
  }
  hero.y = Math.max(hero.y, boss.y);
  const height = FACE.down * boss.scale + body.up * hero.scale;
  const y = (hero.y - boss.y) / height;
  if (x * x + y * y >= 1) return;
  const right = Math.max(Math.abs(x), LEAST_ASIDE * (1 - y)) * sideOf(boss, hero);
  const way = Math.sqrt(right * right + y * y);
  hero.x = boss.x + (right / way) * width;
  hero.y = boss.y + (y / way) * height;
}

/** On the other side of a boss he would look away from him. */
function sideOf(boss: Figure, { id, x, placeX }: Figure): number {
  const across = placeX - boss.placeX;
  return Math.sign(Math.abs(across) > MIDDLE ? across : x - boss.x) || (id % 2 === 0 ? 1 : -1);
}

/** From the middle of a figure to the top of its head. */
const drawnHeight = ({ sprite }: Figure): number => drawnY(sprite!) - drawnTop(sprite!);
