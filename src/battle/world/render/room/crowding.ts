import type { Point } from '../../../../platform/node/geometry';
import { battlefield } from '../../battlefield';
import type { Grid } from '../../path/Grid';
import { SPathFinder } from '../../path/SPathFinder';
import { BODY } from './body';
import { cover, measureCover } from './bossFace';
import { crowd, type Figure, Rank } from './crowd';
import { armBetween } from './opponents';
import { amongOwn, turnedFrom } from './sides';
import { overSigns, signs } from './signs';
import { measurePanels, view } from './view';

/** Foes have horns, wings and rings that are broader than they. */
const FOES = 1.3;
/** The same in the field, where a whole wave needs room. */
const WAVE = 1.2;
/** The player's heroes spread out, so that he sees how each of them fares. */
const FELLOWS = 1.25;
/** Where people fight, others also keep off the player's team. */
const BETWEEN = 1.35;
/** Where a crowd fights a boss, strangers leave the leader still more. */
const STRANGERS = 1.7;
/** Whoever stands above the player's leader must not stand behind his bar and name. */
const ABOVE_NAME = 1.7;
/** From the middle of whoever stands higher to that of the one below him whose bar keeps off his feet. */
const BELOW_FEET = BODY.oval.up + BODY.up;
/** Pixels below which it does not show who is higher. */
const SAME_ROW = 2;

/** How bad it is to stand on another, to cover a boss, or to stand lower than one is. */
const COST_OF_COVERING = 3;
/** The player looks at his own heroes most. */
const COST_OF_COVERING_OWN = 4;
const COST_OF_COVERING_BOSS = 5;
const COST_OF_WRONG_ROW = 1;
/** The same for a place among trees or on rocks. */
const COST_OF_CLOSED_GROUND = 0.5;
/** The same for somebody else above a boss, where he looks out from behind him. */
const COST_BEHIND_BOSS = 0.6;
/** The same for standing among the player's heroes. */
const COST_AMONG_OWN = 1.5;
/** The same for being drawn at the leader's left while he fights to the right. */
const COST_OF_OTHER_SIDE = 1.3;
/** To stand so many pixels too far from whom one fights is as bad as to stand right on another's edge; twice as many, four times. */
const TOO_FAR = 60;

/** Where things stand in the way on the map. */
let grid: Grid | undefined;

export function findGrid(): void {
  const { map } = battlefield;
  grid = map && SPathFinder.gridOf(map.id, map.width, map.height);
}

/** Somebody who may be in the way, and the room that the two need. */
class Neighbour {
  figure: Figure | undefined = undefined;
  width = NaN;
  height = NaN;
  /** They fight each other, and should not be drawn farther apart. */
  arm = Infinity;
}

/** Used again by everybody; only the first `count` neighbours count. */
const near = { all: [] as Neighbour[], count: 0 };

/** Finds who may be in the way of somebody this far around a place. Whoever measures places for him does this first. */
export function findNeighbours(place: number, { x, y }: Readonly<Point>, way: number): void {
  const { figures } = crowd;
  const figure = figures[place];
  near.count = 0;
  for (let i = 0; i < place; i++) {
    const other = figures[i];
    const neighbour = (near.all[near.count] ??= new Neighbour());
    const size = ((other.size + figure.size) / 2) * roomBetween(other, figure);
    neighbour.figure = other;
    neighbour.width = 2 * BODY.oval.beside * size;
    neighbour.height = 2 * BODY.oval.up * size;
    const tallest = Math.max(neighbour.height * ABOVE_NAME, BELOW_FEET * Math.max(other.scale, figure.scale));
    neighbour.arm = figure.isOfWave && other.isOwn ? armBetween(other, figure) : Infinity;
    const isNear = Math.abs(other.x - x) < way + neighbour.width && Math.abs(other.y - y) < way + tallest;
    if (isNear || other.rank === Rank.boss || neighbour.arm < Infinity) near.count++;
  }
}

/** Kept here, for a fraction that a function returns would leave garbage. */
export const crowding = { sum: 0, most: Infinity };

/** Sums up how badly somebody would stand among those who took their places before him, as far as it matters. */
export function measureCrowding(place: number): void {
  const figure = crowd.figures[place];
  measurePanels(figure);
  crowding.sum = view.covered;
  if (signs.length > 0) crowding.sum += overSigns(figure);
  if (grid && !grid.isOpenAt(figure)) crowding.sum += COST_OF_CLOSED_GROUND;
  if (figure.rank === Rank.other && battlefield.kind.isCrowded)
    crowding.sum += amongOwn(figure) * COST_AMONG_OWN;
  if (figure.isOfWave) crowding.sum += turnedFrom(figure) * COST_OF_OTHER_SIDE;
  for (let i = 0; i < near.count && crowding.sum < crowding.most; i++) {
    const neighbour = near.all[i];
    const other = neighbour.figure!;
    if (neighbour.arm < Infinity) addTooFar(neighbour, other, figure);
    if (other.rank === Rank.boss) addBoss(other, figure);
    else if (Math.abs(figure.x - other.x) < neighbour.width) addOther(neighbour, other, figure);
  }
}

function addTooFar({ arm }: Neighbour, hero: Figure, foe: Figure): void {
  const x = hero.x - foe.x;
  const y = hero.y - foe.y;
  const more = (Math.sqrt(x * x + y * y) - arm) / TOO_FAR;
  if (more > 0) crowding.sum += more * more;
}

function addBoss(boss: Figure, figure: Figure): void {
  measureCover(boss, figure);
  crowding.sum += cover.share * COST_OF_COVERING_BOSS;
  if (figure.rank === Rank.other && figure.y < boss.y) crowding.sum += COST_BEHIND_BOSS;
}

function addOther({ width, height }: Neighbour, other: Figure, figure: Figure): void {
  const x = (figure.x - other.x) / width;
  const down = figure.y - other.y;
  const isBehindName = down < 0 && other.rank === Rank.leader;
  const above = isBehindName ? ABOVE_NAME : 1;
  const lower = down > 0 ? figure : other;
  const bar = lower.hasBar ? BELOW_FEET * lower.scale : 0;
  const y = down / Math.max(height * above, bar);
  // With corners, for bars are as wide as their heroes.
  const way = x * x * x * x + y * y * y * y;
  const worst = other.isOwn ? COST_OF_COVERING_OWN : COST_OF_COVERING;
  if (way < 1) crowding.sum += (1 - Math.sqrt(Math.sqrt(way))) * worst;
  // In a duel and around a boss they go where there is room, and so does a wave.
  const { formation, isCrowded } = battlefield.kind;
  if (formation === 'rows' || isCrowded || figure.isOfWave) return;
  const rows = figure.placeY - other.placeY;
  if (Math.abs(rows) > SAME_ROW && down * rows < 0) crowding.sum += COST_OF_WRONG_ROW + Math.abs(y);
}

function roomBetween(one: Figure, other: Figure): number {
  const { isCrowded } = battlefield.kind;
  if (one.isOwn && other.isOwn) return FELLOWS;
  if (one.rank === Rank.leader || other.rank === Rank.leader) return isCrowded ? STRANGERS : FELLOWS;
  if (one.isOwn !== other.isOwn) return isCrowded ? BETWEEN : 1;
  if (one.isOfWave && other.isOfWave) return WAVE;
  return one.isFoe && other.isFoe ? FOES : 1;
}
