import type { Entity } from '../../../core/ecs/Entity';
import { MovingPoint } from '../../../platform/node/geometry';
import { battlefield } from '../battlefield';
import { cover, faceEachOther, measureCover } from './room/bossFace';
import { placeCompanions } from './room/companions';
import { crowd, type Figure, gatherCrowd, Rank } from './room/crowd';
import { crowding, findNeighbours, findGrid, measureCrowding } from './room/crowding';
import { findOpponents } from './room/opponents';
import { findPanels } from './room/panels';
import { crossesTeam, findBlock, findGround, findRows, keepSide, lookAtBoss, lookAtFoes } from './room/sides';
import { findView, stayInView } from './room/view';
import { PACE } from './RoleSprite';

/** So far from where he is somebody looks for room. Where many meet there is more to give way to. */
const SEARCH_RADIUS = { usual: 110, duel: 220, crowd: 160 };
/** Foes and strangers go farther, for nobody looks where exactly they are. */
const SEARCHES_FARTHER = { foe: 1.9, stranger: 2.4 };
/** Nobody is drawn farther than this from where he is, also to be with his team or in view. */
const FARTHEST = { own: 450, wave: 450, others: 300 };
/** A wave in the field may come from far below the cards, and looks this far for room at first. */
const SEARCH_RADIUS_OF_WAVE = 330;
/** So many look in each frame whether there is a better place for them, one after the other. */
const SEARCHES_A_FRAME = { field: 3, usual: 6 };
/** In milliseconds. In longer frames, of which there are fewer, more look. */
const USUAL_FRAME = 17;
/** Around his place he looks into so many directions, on so many circles, and each time between those of the last. */
const DIRECTIONS = 16;
const CIRCLES = 5;
const TURNS = 3;
/** To stand as far away as somebody looks is as bad as to cover others so much. */
const COST_OF_DISTANCE = 0.22;
/** The same for the way there from where he is drawn now: the player's team gathers, others keep calm. */
const COST_OF_OWN_WAY = 0.2;
const COST_OF_OTHERS_WAY = 1.2;
/** The same for a way that leads right through the player's team. */
const COST_THROUGH_TEAM = 1.5;
/** Whoever has found a place keeps it unless another one is better by this. */
const KEEPS_PLACE_FOR = 0.2;
/** Whoever waits leaves his place only when it is worse than this. */
const WAITS_BELOW = 0.8;

/** How strongly somebody shows while he passes before a boss's face, and how long he takes to fade. Foes stay plain. */
const PASSING = { stranger: 0.25, foe: 0.65, ms: 200 };
/** Whoever covers more of a boss is before his face. */
const ON_FACE = 0.3;
/** So far from the middle of one of the player's heroes somebody stands before him. */
const ON_HERO = { beside: 48, down: 70 };

const compass = Array.from({ length: DIRECTIONS * TURNS }, (_, direction) => {
  const angle = (direction / DIRECTIONS / TURNS) * 2 * Math.PI;
  return { x: Math.cos(angle), y: Math.sin(angle) };
});

/** A place beside the own one, and how bad it is. */
class Choice extends MovingPoint {
  cost = 0;
}

/** Kept from function to function, where fractions that are handed on would leave garbage. */
const frame = {
  ms: 0,
  number: 0,
  /** After so many frames everybody has looked around. */
  turns: 1,
  /** How far people look for room in this kind of fight, and how far the one whose turn it is. */
  usual: 0,
  looks: 0,
  /** How far around his place his neighbours are known. */
  reach: 0,
  /** What the way to a place is worth. */
  way: 0,
  /** How far from where he is he may be drawn. */
  farthest: 0,
};
/** The nearest place where somebody may stand, if nobody else were there. */
const home = new MovingPoint();
const best = new Choice();

/**
 * Moves what is drawn of figures that would stand on one another, and brings them back when there is room. Where
 * they are does not change. One after the other takes his place: the player's leader and bosses first, who give way only
 * to each other, then his fellows, then all others.
 */
export function makeRoom(everybody: readonly (Entity | undefined)[], ms: number): void {
  if (ms === 0) return;
  gatherCrowd(everybody);
  const { figures, count } = crowd;
  frame.ms = ms;
  frame.number++;
  const look = battlefield.kind.formation === 'wave' ? SEARCHES_A_FRAME.field : SEARCHES_A_FRAME.usual;
  frame.turns = Math.ceil((count / look) * Math.min(1, USUAL_FRAME / ms));
  frame.usual = usualWay();
  findGrid();
  if (battlefield.kind.formation === 'wave') findOpponents();
  findPanels(ms);
  if (battlefield.map) findView(battlefield.map);
  let isGroundTaken = false;
  for (let i = 0; i < count; i++) {
    if (figures[i].rank === Rank.other && !isGroundTaken) {
      isGroundTaken = true;
      findGround();
    }
    limitWay(figures[i]);
    if (figures[i].rank <= Rank.boss) takeFirst(i);
    else takePlace(i);
  }
  for (let i = 0; i < count; i++) settle(figures[i]);
  if (battlefield.kind.formation === 'rows') {
    lookAtFoes();
  } else {
    showThrough();
    lookAtBoss();
  }
  placeCompanions(everybody, ms);
}

function usualWay(): number {
  if (battlefield.kind.formation === 'rows') return SEARCH_RADIUS.duel;
  return battlefield.kind.isCrowded || crowd.bosses > 0 ? SEARCH_RADIUS.crowd : SEARCH_RADIUS.usual;
}

function limitWay(figure: Figure): void {
  frame.looks = frame.usual * farther(figure);
  frame.way = figure.isOwn ? COST_OF_OWN_WAY : COST_OF_OTHERS_WAY;
  const farthest = figure.isOwn ? FARTHEST.own : figure.isOfWave ? FARTHEST.wave : FARTHEST.others;
  frame.farthest = Math.max(frame.looks, farthest);
}

function farther({ isStranger, isFoe }: Figure): number {
  if (isStranger) return SEARCHES_FARTHER.stranger;
  return isFoe && battlefield.kind.formation !== 'rows' ? SEARCHES_FARTHER.foe : 1;
}

function takeFirst(place: number): void {
  const { figures } = crowd;
  const figure = figures[place];
  figure.x = figure.placeX;
  figure.y = figure.placeY;
  if (battlefield.kind.formation === 'rows' && figure.rank === Rank.leader) findRows(figure);
  stayWithin(figure);
  if (figure.rank === Rank.leader) findBlock(figure);
  if (figure.rank !== Rank.boss) return;
  for (let i = 0; i < place && figures[i].rank === Rank.leader; i++)
    faceEachOther(figure, figures[i], crowd.bosses === 1);
}

function takePlace(place: number): void {
  const figure = crowd.figures[place];
  const sprite = figure.sprite!;
  if (waits(place)) return;
  if (sprite.turn < 0 && figure.isOfWave) {
    // Nobody has seen him yet: no way is too far, and he looks in all directions at once.
    frame.way = 0;
    frame.looks = SEARCH_RADIUS_OF_WAVE;
    lookAround(place);
    for (let turn = 1; turn < TURNS && best.cost > COST_OF_DISTANCE; turn++) lookAround(place);
  } else if (sprite.turn < 0 || place % frame.turns === frame.number % frame.turns) {
    lookAround(place);
  }
  figure.x = figure.placeX + sprite.spotX;
  figure.y = figure.placeY + sprite.spotY;
  stayWithin(figure);
}

/** While the player walks on, the view moves with him, and foes who stand follow it only to get out of somebody's way. */
function waits(place: number): boolean {
  const figure = crowd.figures[place];
  const { rank, sprite } = figure;
  if (battlefield.kind.formation !== 'wave' || rank !== Rank.other) return false;
  if (sprite!.turn < 0 || sprite!.isRunning || !crowd.figures[0].sprite!.isRunning) return false;
  figure.x = figure.placeX + sprite!.asideX;
  figure.y = figure.placeY + sprite!.asideY;
  findNeighbours(place, figure, 0);
  crowding.most = WAITS_BELOW;
  measureCrowding(place);
  return crowding.sum < WAITS_BELOW;
}

function lookAround(place: number): void {
  findBest(place);
  const sprite = crowd.figures[place].sprite!;
  sprite.spotX = best.x;
  sprite.spotY = best.y;
}

/** Finds the best place near to where somebody may stand. If he can stand right there, he does. */
function findBest(place: number): void {
  const figure = crowd.figures[place];
  const { placeX, placeY } = figure;
  const sprite = figure.sprite!;
  const { spotX, spotY } = sprite;
  const turn = (sprite.turn = (sprite.turn + 1) % TURNS);
  figure.x = placeX;
  figure.y = placeY;
  stayWithin(figure);
  home.x = figure.x;
  home.y = figure.y;
  best.x = best.y = best.cost = 0;
  crowding.most = Infinity;
  frame.reach = frame.looks;
  findNeighbours(place, home, frame.reach);
  measureCrowding(place);
  if (crowding.sum === 0) return;
  best.cost = Infinity;
  figure.x = placeX + spotX;
  figure.y = placeY + spotY;
  consider(place);
  best.cost -= KEEPS_PLACE_FOR;
  figure.x = placeX;
  figure.y = placeY;
  consider(place);
  for (let circle = 1; circle <= CIRCLES; circle++) {
    const way = (frame.looks * (circle - turn / TURNS)) / CIRCLES;
    if (best.cost <= (COST_OF_DISTANCE * way) / frame.looks) return;
    for (let i = turn; i < compass.length; i += TURNS) {
      figure.x = home.x + compass[i].x * way;
      figure.y = home.y + compass[i].y * way;
      consider(place);
    }
  }
}

/** Whether the place where the figure has just been put is the best so far. */
function consider(place: number): void {
  const figure = crowd.figures[place];
  const x = figure.x - figure.placeX;
  const y = figure.y - figure.placeY;
  stayWithin(figure);
  const asideX = figure.x - home.x;
  const asideY = figure.y - home.y;
  const wayX = figure.x - figure.placeX - figure.sprite!.asideX;
  const wayY = figure.y - figure.placeY - figure.sprite!.asideY;
  const aside = Math.sqrt(asideX * asideX + asideY * asideY);
  const way = Math.sqrt(wayX * wayX + wayY * wayY) * frame.way;
  const far = (aside * COST_OF_DISTANCE + way) / frame.looks + (crossesTeam(figure) ? COST_THROUGH_TEAM : 0);
  if (far >= best.cost) return;
  // He may have stood farther away than he looks, where others are in the way.
  if (aside > frame.reach + 1) findNeighbours(place, home, (frame.reach = aside));
  crowding.most = best.cost - far;
  measureCrowding(place);
  if (crowding.sum >= crowding.most) return;
  best.cost = far + crowding.sum;
  best.x = x;
  best.y = y;
}

function stayWithin(figure: Figure): void {
  keepSide(figure);
  if (battlefield.map) stayInView(figure);
  const x = figure.x - figure.placeX;
  const y = figure.y - figure.placeY;
  const far = Math.sqrt(x * x + y * y) / frame.farthest;
  if (far <= 1) return;
  figure.x = figure.placeX + x / far;
  figure.y = figure.placeY + y / far;
}

/** Draws somebody nearer to the place that he took. In the field the player's heroes hurry, for they often meet. */
function settle({ sprite, x, y, placeX, placeY, rank }: Figure): void {
  const isFast =
    sprite!.isRunning ||
    sprite!.runsAside !== undefined ||
    (rank === Rank.fellow && battlefield.kind.formation === 'wave');
  const step = (isFast ? PACE.runs : PACE.stands) * frame.ms;
  sprite!.moveAside(x - placeX - sprite!.asideX, y - placeY - sprite!.asideY, step);
}

/** The player looks at his team and at the boss: others who pass before them on their way let them through. */
function showThrough(): void {
  const { figures, count } = crowd;
  for (let i = 0; i < count; i++) {
    const figure = figures[i];
    const sprite = figure.sprite!;
    figure.x = figure.placeX + sprite.asideX;
    figure.y = figure.placeY + sprite.asideY;
    if (figure.rank !== Rank.other) continue;
    let goal = 1;
    for (let j = 0; j < i && figures[j].rank < Rank.other; j++) {
      const other = figures[j];
      if (other.rank === Rank.boss) {
        measureCover(other, figure);
        if (cover.share > ON_FACE) goal = figure.isStranger ? PASSING.stranger : PASSING.foe;
      } else if (sprite.isBystander && Math.abs(figure.x - other.x) < ON_HERO.beside) {
        const down = figure.y - other.y;
        if (down > 0 && down < ON_HERO.down) goal = PASSING.stranger;
      }
    }
    sprite.fadeTo(goal, frame.ms / PASSING.ms);
  }
}
