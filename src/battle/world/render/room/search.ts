import { MovingPoint } from '../../../../platform/node/geometry';
import { battlefield } from '../../battlefield';
import type { Grid } from '../../path/Grid';
import { SPathFinder } from '../../path/SPathFinder';
import { addCostOfBoxes, cost } from './boxes';
import { crowd, type Figure, Rank } from './crowd';
import { ground } from './formation';
import { findInTheWay } from './inTheWay';
import { keepWithin } from './limits';
import { addCostOfArms, addCostOfSide } from './opponents';
import { WORTHS } from './worths';

/** How far around his place somebody looks for room, and what it costs to go so far from where he is drawn now. */
interface Manner {
  readonly reach: number;
  readonly way: number;
}
const MANNERS = {
  /** The player's team gathers quickly. */
  own: { reach: 110, way: 0.2 },
  /** In the field they meet all the time, and the player loses sight of who is who unless each keeps his side. */
  ownInField: { reach: 110, way: 1.2 },
  /** Others go farther, for nobody looks where exactly they are, but keep calm. */
  foe: { reach: 210, way: 1.2 },
  stranger: { reach: 260, way: 1.7 },
  /** Nobody has seen him yet, and a wave may come from far below the cards. */
  newcomer: { reach: 330, way: 0 },
} satisfies Record<string, Manner>;
/** To be drawn so far from one's place costs as much for all of them. */
const COST_OF_DISTANCE = 0.22;
/** Where many meet, and with a boss, there is more to give way to, and in a row there is room only to the sides. */
const FARTHER = 1.5;
/** For a place among trees or on rocks. */
const COST_OF_CLOSED_GROUND = 0.5;
/** Whoever waits leaves a place only when it is as bad as this. */
const BAD = 1.2;
/** Whoever has found a place keeps it unless another one is better by this. */
const KEEPS_PLACE_FOR = 0.2;

/** Each search looks into so many directions, on so many circles, and the next ones look in between. */
const DIRECTIONS = 16;
const CIRCLES = 5;
const TURNS = 3;
const compass = Array.from({ length: DIRECTIONS * TURNS }, (_, direction) => {
  const angle = (direction / DIRECTIONS / TURNS) * 2 * Math.PI;
  return { x: Math.cos(angle), y: Math.sin(angle) };
});

/** Where things stand in the way on the map. */
let grid: Grid | undefined;

export function findGrid(): void {
  const { map } = battlefield;
  grid = map && SPathFinder.gridOf(map.id, map.width, map.height);
}

/** How the one whose turn it is looks, and the nearest place to his own where he may stand. */
const search = { reach: 0, way: 0, x: 0, y: 0 };
/** From his place to another one, and what that costs. */
class Choice extends MovingPoint {
  cost = NaN;
}
const best = new Choice();

function mannerOf({ isOwn, isStranger, isOfWave, sprite }: Figure): Manner {
  if (isOwn) return battlefield.kind.formation === 'wave' ? MANNERS.ownInField : MANNERS.own;
  if (isOfWave && sprite!.turn < 0) return MANNERS.newcomer;
  return isStranger ? MANNERS.stranger : MANNERS.foe;
}

/** Finds the best place near to where somebody is. If he can stand right there, he does. */
export function lookForRoom(place: number): void {
  const figure = crowd.figures[place];
  const { placeX, placeY } = figure;
  const sprite = figure.sprite!;
  const manner = mannerOf(figure);
  const { formation, isCrowded } = battlefield.kind;
  const goesFarther = isCrowded || crowd.bosses > 0 || formation === 'rows';
  search.reach = manner.reach * (goesFarther ? FARTHER : 1);
  search.way = manner.way;
  sprite.turn = (sprite.turn + 1) % TURNS;
  figure.x = placeX;
  figure.y = placeY;
  keepWithin(figure);
  search.x = figure.x;
  search.y = figure.y;
  best.x = best.y = best.cost = 0;
  // He may have stood farther away than he looks.
  const last = Math.max(
    Math.abs(placeX + sprite.spotX - figure.x),
    Math.abs(placeY + sprite.spotY - figure.y),
  );
  findInTheWay(place, search, Math.max(search.reach, last));
  cost.most = Infinity;
  measure(figure);
  if (cost.sum > 0) {
    best.cost = Infinity;
    figure.x = placeX + sprite.spotX;
    figure.y = placeY + sprite.spotY;
    consider(figure);
    best.cost -= KEEPS_PLACE_FOR;
    figure.x = placeX;
    figure.y = placeY;
    consider(figure);
    lookAround(figure, sprite.turn);
    // Whoever has just come looks into all directions at once.
    if (manner === MANNERS.newcomer) for (let turn = 1; turn < TURNS; turn++) lookAround(figure, turn);
  }
  sprite.spotX = best.x;
  sprite.spotY = best.y;
}

function lookAround(figure: Figure, turn: number): void {
  for (let circle = 1; circle <= CIRCLES; circle++) {
    const share = (circle - turn / TURNS) / CIRCLES;
    if (best.cost <= COST_OF_DISTANCE * share) return;
    const way = share * search.reach;
    for (let i = turn; i < compass.length; i += TURNS) {
      figure.x = search.x + compass[i].x * way;
      figure.y = search.y + compass[i].y * way;
      consider(figure);
    }
  }
}

/** Whether the place where somebody has just been put is the best so far. */
function consider(figure: Figure): void {
  const { placeX, placeY, sprite } = figure;
  const right = figure.x - placeX;
  const down = figure.y - placeY;
  keepWithin(figure);
  const asideX = figure.x - search.x;
  const asideY = figure.y - search.y;
  const wayX = figure.x - placeX - sprite!.asideX;
  const wayY = figure.y - placeY - sprite!.asideY;
  const aside = Math.sqrt(asideX * asideX + asideY * asideY) * COST_OF_DISTANCE;
  const way = Math.sqrt(wayX * wayX + wayY * wayY) * search.way;
  const far = (aside + way) / search.reach + (leadsThroughTeam(figure) ? WORTHS.team.edge : 0);
  if (far >= best.cost) return;
  cost.most = best.cost - far;
  measure(figure);
  if (cost.sum >= cost.most) return;
  best.cost = far + cost.sum;
  best.x = right;
  best.y = down;
}

/** Around a boss nobody passes right through the player's team. */
function leadsThroughTeam({ rank, x, y, placeX, placeY, sprite }: Figure): boolean {
  if (rank !== Rank.other || !battlefield.kind.isCrowded) return false;
  const middleX = (x + placeX + sprite!.asideX) / 2;
  const middleY = (y + placeY + sprite!.asideY) / 2;
  return middleX > ground.left && middleX < ground.right && middleY > ground.top && middleY < ground.bottom;
}

/** Finds what the place costs where somebody has been put. */
function measure(figure: Figure): void {
  cost.sum = grid && !grid.isOpenAt(figure) ? COST_OF_CLOSED_GROUND : 0;
  if (figure.isOfWave) {
    addCostOfArms(figure);
    addCostOfSide(figure);
  }
  addCostOfBoxes(figure);
}

/** Whether somebody stands badly where he is drawn now. */
export function standsBadly(place: number): boolean {
  const figure = crowd.figures[place];
  const { placeX, placeY, sprite } = figure;
  figure.x = placeX + sprite!.asideX;
  figure.y = placeY + sprite!.asideY;
  findInTheWay(place, figure, 0);
  cost.most = BAD;
  measure(figure);
  return cost.sum >= BAD;
}
