import { drawnTop, drawnY } from '../RoleSprite';
import { type Figure, Rank } from './crowd';

/** How far a boss's face reaches from his middle, and a hero with the bar over his head, at their natural size. */
const FACE = { beside: 40, down: 15 };
/** Heroes of others leave his snout free as well. */
const FACE_FOR_OTHERS = 62;
const HERO = { beside: 44, up: 88, down: 55 };
/** The player's leader also shows his name. */
const LEADER = { beside: 61, up: 122, down: 55 };
/** Whoever is this near to a boss's middle may leave to either side. */
const MIDDLE = 20;
/** A boss is drawn no higher than this above where he is. */
const MOST_RISE = 130;

/**
 * The leader near a boss is drawn in front of him, and must not cover his face with head, bar or name: the boss rises
 * above him, and he goes down by what is missing then. Whoever has passed a boss is drawn beside him: below, he would
 * look the wrong way.
 */
export function faceEachOther(boss: Figure, leader: Figure): void {
  const width = widthOf(boss, leader);
  const x = (leader.x - boss.x) / width;
  if (x >= 1 || x <= -1) return;
  if (leader.row < boss.row) {
    const least = leastAside(boss, leader);
    if (Math.abs(x) < least) leader.x = boss.x + sideOf(boss, leader) * least * width;
    return;
  }
  const below = leader.y - boss.y;
  const missing = (FACE.down * boss.scale + LEADER.up * leader.scale) * Math.sqrt(1 - x * x) - below;
  if (missing <= 0) return;
  const rise = Math.min(missing, MOST_RISE);
  boss.y -= rise;
  leader.y += missing - rise;
}

/** How much somebody covers of a boss's face, or a boss of him: 0 for nothing, 1 and more for all. */
export function coverOfFace(boss: Figure, hero: Figure): number {
  const x = (hero.x - boss.x) / widthOf(boss, hero);
  if (x >= 1 || x <= -1) return 0;
  const y = (hero.y - boss.y) / (FACE.down * boss.scale + HERO.up * hero.scale);
  if (hero.row < boss.row) return y > 0 ? 1 + y : Math.max(0, leastAside(boss, hero) - Math.abs(x));
  return y < 0 ? 1 - y : Math.max(0, 1 - Math.sqrt(x * x + y * y));
}

/** On the other side of a boss he would look away from him. */
export function looksAway(boss: Figure, hero: Figure): boolean {
  const across = hero.placeX - boss.placeX;
  return Math.abs(across) > MIDDLE && (hero.x - boss.x) * across < 0;
}

const widthOf = (boss: Figure, hero: Figure): number =>
  (hero.rank === Rank.other ? FACE_FOR_OTHERS : FACE.beside) * boss.scale +
  (hero.rank === Rank.leader ? LEADER : HERO).beside * hero.scale;

/** Who is higher on the map stands at the side, for a boss is too tall to stand over his head. */
function leastAside(boss: Figure, hero: Figure): number {
  const y = (hero.y - boss.y) / (drawnHeight(boss) + HERO.down * hero.scale);
  return y <= -1 ? 0 : Math.sqrt(1 - Math.min(0, y) ** 4);
}

function sideOf(boss: Figure, { id, x, placeX }: Figure): number {
  const across = placeX - boss.placeX;
  return Math.sign(Math.abs(across) > MIDDLE ? across : x - boss.x) || (id % 2 === 0 ? 1 : -1);
}

/** From the middle of a figure to the top of its head. */
const drawnHeight = ({ sprite }: Figure): number => drawnY(sprite!) - drawnTop(sprite!);
