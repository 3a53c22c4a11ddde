import type { StageNode } from '../../../../platform/node/StageNode';
import { battlefield } from '../../battlefield';
import { BODY } from './body';
import { crowd, type Figure, Rank } from './crowd';
import { keepOut, limitX, limitY } from './limits';
import { view } from './view';

/** Between the middles of two teams' first rows: a hero with his bar, and the name of the player's leader. */
const GAP = 190;
/** Above the player's leader two rows of rivals have room. */
const RIVALS = 355;
/** Who strikes from near by stands in the first row, at most so far behind it, and those who shoot in the second. */
const ROW = { deep: 40, second: 125 };
/**
 * Around a boss the player's heroes stand in a block with their leader: who strikes from near by beside him, and below
 * them those who shoot. It begins a little beyond him, and goes on to the side where fewer others stand.
 */
const BLOCK = { beyond: 50, beside: 135, close: { from: -20, to: 62 }, far: { from: 110, to: 260 } };
/** It changes sides when so many more of the others stand there. */
const CHANGES_SIDE_FOR = 3;
/** So much room to the edge of the view lets the team stay on that side, and so much lets it go there. */
const SIDE = { least: 70, most: 120 };
/** Whoever is farther from the leader is still on his way. */
const WITH_LEADER = 520;
/** Between the player's team around a boss and the rivals at both sides of it. */
const FLANK = 75;

/** Where the player's leader and the first rival stand in a duel. */
const rows = { own: 0, others: 0 };
const block = { isAtRight: true };
/** What the player's team covers. */
export const ground = { left: 0, right: 0, top: 0, bottom: 0 };

/** The player's leader stands in his team's first row, the rivals above. When he falls, all stay in their rows. */
export function findRows(leader: Figure): void {
  if (leader.rank !== Rank.leader) return;
  rows.own = Math.max(leader.placeY, view.top + RIVALS);
  rows.others = rows.own - GAP;
}

const standInBlock = (): boolean => {
  const { formation } = battlefield.kind;
  return formation === 'block' || formation === 'flanks';
};

/** Finds the side of the leader on which his team has more room. */
export function findBlock(leader: Figure): void {
  if (!standInBlock()) return;
  const { figures, count } = crowd;
  let more = 0;
  for (let i = 0; i < count; i++) {
    const figure = figures[i];
    if (figure.rank === Rank.other && !isOnHisWay(figure)) more += figure.x > leader.x ? 1 : -1;
  }
  if (Math.abs(more) >= CHANGES_SIDE_FOR && roomBeside(leader, more < 0) >= SIDE.most)
    block.isAtRight = more < 0;
  if (roomBeside(leader, block.isAtRight) < SIDE.least) block.isAtRight = !block.isAtRight;
}

/** Where the map ends, the leader may stand at the edge of the view. */
function roomBeside({ x }: Figure, isAtRight: boolean): number {
  if (!view.isFollowed) return Infinity;
  return isAtRight ? view.right - x : x - view.left;
}

function isOnHisWay({ placeX, placeY }: Figure): boolean {
  const [leader] = crowd.figures;
  return Math.abs(placeX - leader.placeX) > WITH_LEADER || Math.abs(placeY - leader.placeY) > WITH_LEADER;
}

/** Finds where the player's team stands, after all of them have taken their places. */
export function findGround(): void {
  const { figures, count } = crowd;
  ground.left = ground.top = Infinity;
  ground.right = ground.bottom = -Infinity;
  for (let i = 0; i < count && figures[i].rank !== Rank.other; i++) {
    const { isOwn, x, y, scale } = figures[i];
    if (!isOwn || isOnHisWay(figures[i])) continue;
    ground.left = Math.min(ground.left, x - BODY.beside * scale);
    ground.right = Math.max(ground.right, x + BODY.beside * scale);
    ground.top = Math.min(ground.top, y - BODY.withBar * scale);
    ground.bottom = Math.max(ground.bottom, y + BODY.half * scale);
  }
}

/** Keeps two teams apart in a duel, and the player's heroes together around a boss. */
export function keepFormation(figure: Figure): void {
  const { formation } = battlefield.kind;
  if (formation === 'rows') keepRow(figure);
  if (!standInBlock() || isOnHisWay(figure)) return;
  if (figure.rank === Rank.fellow) stayWithLeader(figure);
  // When one side is full, some go to the other.
  else if (formation === 'flanks' && figure.rank === Rank.other && figure.isFoe)
    keepOut(ground.left - FLANK, ground.right + FLANK, -Infinity, Infinity);
}

const isInFirstRow = ({ isClose, rank }: Figure): boolean => isClose || rank === Rank.leader;

function keepRow(figure: Figure): void {
  const from = isInFirstRow(figure) ? 0 : ROW.second;
  const to = figure.isClose ? ROW.deep : Infinity;
  if (figure.isOwn) limitY(rows.own + from, rows.own + to);
  else limitY(rows.others - to, rows.others - from);
}

/** The side of somebody in the second row where there is room to strike him; 0 when he has no first row before him. */
export function openSideOf(role: StageNode): -1 | 0 | 1 {
  const { figures, count } = crowd;
  const figure = figures.find(({ sprite }) => sprite === role);
  if (!figure || isInFirstRow(figure)) return 0;
  let isBehind = false;
  let more = 0;
  for (let i = 0; i < count; i++) {
    const other = figures[i];
    if (other === figure || other.isOwn !== figure.isOwn) continue;
    if (isInFirstRow(other)) isBehind = true;
    else more += other.x > figure.x ? 1 : -1;
  }
  if (!isBehind) return 0;
  return more > 0 ? -1 : 1;
}

function stayWithLeader({ isClose }: Figure): void {
  const { rank, x, y } = crowd.figures[0];
  if (rank !== Rank.leader) return;
  const { beyond, beside, close, far } = BLOCK;
  limitX(x - (block.isAtRight ? beyond : beside), x + (block.isAtRight ? beside : beyond));
  const { from, to } = isClose ? close : far;
  limitY(y + from, y + to);
}
