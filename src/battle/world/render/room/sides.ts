import { Direction } from '../../../../defs/enums/world';
import { battlefield } from '../../battlefield';
import { facingTo } from '../SAnimRender';
import { crowd, type Figure, Rank } from './crowd';
import { view } from './view';

/** Between the middles of two teams' first rows: a hero with his bar, and the name of the player's leader. */
const GAP = 190;
/** Above the player's leader two rows of rivals have room. */
const RIVALS = 355;
/**
 * Who strikes from near by stands in the first row, at most so far behind it, and those who shoot farther back. Before
 * the feet of the rivals' second row stands the name of their leader.
 */
const ROW = { deep: 40, second: 110, rivals: 140 };
/**
 * Around a boss the player's heroes stand in a block with their leader: who strikes from near by beside him, and below
 * them those who shoot. It begins a little beyond him, and goes on to the side where fewer others stand.
 */
const BLOCK = { beyond: 50, beside: 135 };
const CLOSE = { from: -20, to: 62 };
const CIRCLE = { from: 110, to: 260 };
/** It changes sides when so many more of the others stand there. */
const CHANGES_SIDE_FOR = 3;
/** Whoever is farther away is still on his way. Own archers shoot from far. */
const WITH_LEADER = { own: 520, others: 420 };
/** From the player's team to the first of his rivals, who stand at both sides of it. */
const FLANK = 112;
/** What a hero of one's own and somebody beside him need between them. */
const APART = { beside: 68, up: 75, down: 90 };
/** Above the highest of the team there is his name. */
const NAME_HEIGHT = 60;
/** So deep among the others is twice as bad as to be among them at all. */
const DEEP_AMONG_OTHERS = 120;
/** The cosine of 45 degrees. */
const COSINE_OF_45 = 0.7;

/** The rows that two teams in a duel do not leave. Who fell last has left them where they are. */
const rows = { own: 0, others: 0 };
/** Around the player's team. */
const ground = { left: 0, right: 0, top: 0, bottom: 0 };

const block = { isAtRight: true };

/** Finds the side of the leader on which his team has more room. */
export function findBlock(leader: Figure): void {
  const { figures, count } = crowd;
  let more = 0;
  for (let i = 0; i < count; i++) {
    const figure = figures[i];
    if (figure.rank === Rank.other && !isOnHisWay(figure, leader)) more += figure.x > leader.x ? 1 : -1;
  }
  if (Math.abs(more) >= CHANGES_SIDE_FOR) block.isAtRight = more < 0;
}

/** The player's leader is in the first row of his team, and the rivals stand above. */
export function findRows(leader: Figure): void {
  rows.own = leader.y = Math.max(leader.y, view.top + RIVALS);
  rows.others = rows.own - GAP;
}

/** Keeps two teams apart in a duel, and the player's heroes together around a boss. */
export function keepSide(figure: Figure): void {
  const { formation } = battlefield.kind;
  if (formation === 'rows') keepRow(figure);
  if (formation !== 'block' && formation !== 'flanks') return;
  if (figure.rank === Rank.fellow) stayWithLeader(figure, crowd.figures[0]);
  else if (formation === 'flanks' && figure.rank === Rank.other && figure.isFoe) stayAtFlank(figure);
}

/** Beside the player's team, on the side on which he looks for room: when one is full, some go to the other. */
function stayAtFlank(figure: Figure): void {
  if (isOnHisWay(figure, crowd.figures[0])) return;
  const left = ground.left + APART.beside - FLANK;
  const right = ground.right - APART.beside + FLANK;
  if (figure.x > (left + right) / 2) figure.x = Math.max(figure.x, right);
  else figure.x = Math.min(figure.x, left);
}

function keepRow(figure: Figure): void {
  const { isClose, isOwn, rank } = figure;
  const second = isOwn ? ROW.second : ROW.rivals;
  const from = isClose || rank === Rank.leader ? 0 : second;
  const to = isClose ? ROW.deep : Infinity;
  if (isOwn) figure.y = Math.min(Math.max(figure.y, rows.own + from), rows.own + to);
  else figure.y = Math.max(Math.min(figure.y, rows.others - from), rows.others - to);
}

function stayWithLeader(figure: Figure, leader: Figure): void {
  if (leader.rank !== Rank.leader || isOnHisWay(figure, leader)) return;
  const { from, to } = figure.isClose ? CLOSE : CIRCLE;
  const { beyond, beside } = BLOCK;
  figure.x = Math.min(
    Math.max(figure.x, leader.x - (block.isAtRight ? beyond : beside)),
    leader.x + (block.isAtRight ? beside : beyond),
  );
  figure.y = Math.min(Math.max(figure.y, leader.y + from), leader.y + to);
}

function isOnHisWay({ placeX, placeY, isOwn }: Figure, leader: Figure): boolean {
  const far = isOwn ? WITH_LEADER.own : WITH_LEADER.others;
  return Math.abs(placeX - leader.placeX) > far || Math.abs(placeY - leader.placeY) > far;
}

/** Finds where the player's team stands, after all of them have taken their places. */
export function findGround(): void {
  const { figures, count } = crowd;
  ground.left = ground.top = Infinity;
  ground.right = ground.bottom = -Infinity;
  for (let i = 0; i < count && figures[i].rank !== Rank.other; i++) {
    const figure = figures[i];
    if (!figure.isOwn || isOnHisWay(figure, figures[0])) continue;
    ground.left = Math.min(ground.left, figure.x - APART.beside);
    ground.right = Math.max(ground.right, figure.x + APART.beside);
    ground.top = Math.min(ground.top, figure.y - APART.up);
    ground.bottom = Math.max(ground.bottom, figure.y + APART.down);
  }
}

/** How far somebody stands among the player's heroes: 0 for outside, from 1 on for inside. */
export function amongOwn({ x, y }: Figure): number {
  const deep = Math.min(x - ground.left, ground.right - x, y - ground.top, ground.bottom - y);
  return deep > 0 ? 1 + deep / DEEP_AMONG_OTHERS : 0;
}

/** How far around the leader somebody would be drawn from where he is: 0 up to 45 degrees, 1.7 for opposite. */
export function turnedFrom({ x, y, placeX, placeY }: Figure): number {
  const leader = crowd.figures[0];
  const fromX = placeX - leader.x;
  const fromY = placeY - leader.y;
  const toX = x - leader.x;
  const toY = y - leader.y;
  const ways = Math.sqrt((fromX * fromX + fromY * fromY) * (toX * toX + toY * toY));
  return ways === 0 ? 0 : Math.max(0, COSINE_OF_45 - (fromX * toX + fromY * toY) / ways);
}

/** Whether others around a boss would pass right through the player's team on their way to a place. */
export function crossesTeam({ rank, x, y, placeX, placeY, sprite }: Figure): boolean {
  if (rank !== Rank.other || !battlefield.kind.isCrowded) return false;
  const middleX = (x + placeX + sprite!.asideX) / 2;
  const middleY = (y + placeY + sprite!.asideY) / 2;
  const isBeside = middleX < ground.left || middleX > ground.right;
  return !isBeside && middleY > ground.top - NAME_HEIGHT && middleY < ground.bottom;
}

/** In a duel everybody looks at the nearest of the others, where they are drawn. */
export function lookAtFoes(): void {
  const { figures, count } = crowd;
  for (let i = 0; i < count; i++) {
    const figure = figures[i];
    let nearest: Figure | undefined;
    let least = Infinity;
    for (let j = 0; j < count; j++) {
      const other = figures[j];
      const x = other.x - figure.x;
      const y = other.y - figure.y;
      const way = x * x + y * y;
      if (other.isOwn === figure.isOwn || way >= least) continue;
      nearest = other;
      least = way;
    }
    const facing = nearest ? facingTo(figure, nearest) : -1;
    if (facing !== -1) figure.sprite!.looksTo = facing;
  }
}

/** Whoever of the player's team has turned or walked looks at the boss before it again, where he is drawn. */
export function lookAtBoss(): void {
  const { figures, count, boss } = crowd;
  if (!boss) return;
  boss.sprite!.looksTo ??= Direction.down;
  for (let i = 0; i < count && figures[i].rank !== Rank.other; i++) {
    const figure = figures[i];
    if (!figure.isOwn || figure.sprite!.looksTo !== undefined) continue;
    const facing = facingTo(figure, boss);
    if (facing !== -1) figure.sprite!.looksTo = facing;
  }
}
