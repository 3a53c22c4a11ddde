import type { Entity } from '../../../core/ecs/Entity';
import { EType } from '../../../defs/enums/world';
import { battlefield } from '../battlefield';
import { MOST_RISE, showFace } from './room/bossFace';
import { stayBeside } from './room/companions';
import { crowd, type Figure, gatherCrowd } from './room/crowd';
import { keepFronts } from './room/fronts';
import { leaveEdges, stayInView } from './room/view';
import type { RoleSprite } from './RoleSprite';

/** The oval that a hero stands on. Those with a larger body need more. */
const WIDTH = 80;
const HEIGHT = 92;
/** The player's leader needs more room than his fellows, or he is lost among them. */
const LEADER_ROOM = { usual: 1.25, duel: 1.25, war: 1.5 };
/** Where a crowd fights a boss, strangers leave him still more. */
const STRANGERS = 1.35;
/** Nobody is drawn farther than this from where he is. Where many meet there is more to give way to. */
const FARTHEST = { usual: 75, duel: 120, aroundBoss: 160, war: 160 };
/** Teams that fight each other stand in one heap unless everybody keeps more room. */
const ROOM = { usual: 1, duel: 1.3, war: 1.2 };
/** What a second makes good of an overlap, many times over. */
const GIVE = 12;
/** Pixels per millisecond: half the pace of a hero's walk, and that of the way back. */
const PACE = 0.25;
const RETURN = 0.12;
/** Whoever is slower has found his place, and gives way again only when somebody comes nearer than this. */
const CREEP = 0.03;
const NEAR = 0.75;
/** Milliseconds for which somebody who stands steps aside, and for which he keeps his place then. */
const PATIENCE = 900;
const STAYS = 5000;
/** Of two who come along the same line, one steps to the left and one to the right at least this much. */
const ASIDE = 1;

/** What this frame makes good. Fractions that are handed from function to function would leave garbage. */
const frame = { given: 0, ms: 0, farthest: 0, room: 1, leaderRoom: 1, strangersRoom: 1 };

/**
 * Moves what is drawn of figures that would stand on one another, and brings them back when there is room. Where
 * they are does not change. The player's leader gives way only to a boss, and bosses only to him; who is higher on the
 * map stays above the others.
 */
export function makeRoom(everybody: readonly (Entity | undefined)[], ms: number): void {
  if (ms === 0) return;
  frame.given = Math.min(0.5, (GIVE * ms) / 1000);
  frame.ms = ms;
  const kind = battlefield.isWarOfGuilds ? 'war' : battlefield.isPvp ? 'duel' : 'usual';
  frame.room = ROOM[kind];
  frame.leaderRoom = LEADER_ROOM[kind];
  frame.strangersRoom = frame.leaderRoom * (kind === 'usual' && battlefield.hasPanels ? STRANGERS : 1);
  frame.farthest = FARTHEST[kind];
  gatherCrowd(everybody, RETURN * ms);
  const { figures, count } = crowd;
  for (let i = 1; i < count; i++) {
    const lower = figures[i];
    for (let j = i - 1; j >= 0; j--) {
      const upper = figures[j];
      if (lower.row - upper.row > 2 * frame.farthest + 2 * HEIGHT) break;
      part(upper, lower);
    }
  }
  for (let i = 0; i < count; i++) {
    if (!figures[i].isBoss) continue;
    frame.farthest = Math.max(frame.farthest, FARTHEST.aroundBoss);
    showFace(figures[i]);
  }
  if (battlefield.isPvp) keepFronts();
  if (battlefield.map) {
    stayInView(battlefield.map);
    leaveEdges(battlefield.map.width);
  }
  keepOrder();
  for (let i = 0; i < count; i++) settle(figures[i]);
  for (let i = 0; i < everybody.length; i++) {
    const entity = everybody[i];
    if (entity?.type === EType.angel || entity?.type === EType.pet) stayBeside(entity, PACE * ms);
  }
}

function roomOf(one: Figure, other: Figure): number {
  if (!one.isLeader && !other.isLeader) return frame.room;
  return frame.room * (one.isOwn === other.isOwn ? frame.leaderRoom : frame.strangersRoom);
}

/** Moves two figures apart by a share of what they cover of each other. */
function part(upper: Figure, lower: Figure): void {
  if (upper.isBoss || lower.isBoss) return;
  const size = ((upper.size + lower.size) / 2) * roomOf(upper, lower);
  noticeTaken(upper, lower, size);
  noticeTaken(lower, upper, size);
  const x = (lower.x - upper.x) / (WIDTH * size);
  if (x >= 1 || x <= -1) return;
  const y = (lower.y - upper.y) / (HEIGHT * size);
  const isSettled = !upper.sprite!.isGivingWay && !lower.sprite!.isGivingWay;
  if (x * x + y * y >= (isSettled ? NEAR * NEAR : 1) && y > 0) return;
  const lightness = upper.lightness + lower.lightness;
  if (lightness === 0) return;

  const down = Math.max(0, y);
  const way = Math.sqrt(x * x + down * down);
  const side = x === 0 ? ((upper.id + lower.id) % 2 === 0 ? 1 : -1) : Math.sign(x);
  const right = Math.max(Math.abs(x), ASIDE) * side;
  const missing = ((1 - way) * frame.given * size) / Math.sqrt(right * right + down * down);
  const moveX = right * missing * WIDTH;
  const moveY = (down * missing - Math.min(0, y) * frame.given * size) * HEIGHT;
  upper.x -= (moveX * upper.lightness) / lightness;
  upper.y -= (moveY * upper.lightness) / lightness;
  lower.x += (moveX * lower.lightness) / lightness;
  lower.y += (moveY * lower.lightness) / lightness;
}

function noticeTaken({ placeX, placeY, sprite }: Figure, other: Figure, size: number): void {
  const x = (other.x - placeX) / (WIDTH * size);
  const y = (other.y - placeY) / (HEIGHT * size);
  if (x * x + y * y < 1) sprite!.isPlaceTaken = true;
}

/** Whatever moved them, who is higher on the map stays above those who stand near him. */
function keepOrder(): void {
  const { figures, count } = crowd;
  for (let i = 1; i < count; i++) {
    const lower = figures[i];
    for (let j = i - 1; j >= 0; j--) {
      const upper = figures[j];
      if (lower.row - upper.row > 2 * frame.farthest) break;
      if (upper.y <= lower.y || upper.row === lower.row) continue;
      if (Math.abs(upper.x - lower.x) > WIDTH) continue;
      if (lower.lightness === 0) upper.y = lower.y;
      else lower.y = upper.y;
    }
  }
}

/** Where there is no room for all, whoever stands would be pushed about for ever. */
function hasHadEnough(sprite: RoleSprite): boolean {
  if (sprite.gaveWayFor < 0) sprite.gaveWayFor = Math.min(0, sprite.gaveWayFor + frame.ms);
  else if (sprite.isGivingWay) sprite.gaveWayFor += frame.ms;
  else sprite.gaveWayFor = Math.max(0, sprite.gaveWayFor - frame.ms / 2);
  if (sprite.gaveWayFor > PATIENCE) sprite.gaveWayFor = -STAYS;
  return sprite.gaveWayFor < 0;
}

function settle(figure: Figure): void {
  const sprite = figure.sprite!;
  let x = figure.x - figure.placeX;
  let y = figure.y - figure.placeY;
  const far = Math.sqrt(x * x + y * y) / (figure.isBoss ? MOST_RISE : frame.farthest);
  if (far > 1) {
    x /= far;
    y /= far;
  }
  x -= sprite.asideX;
  y -= sprite.asideY;
  const way = Math.sqrt(x * x + y * y);
  sprite.isGivingWay = way > CREEP * frame.ms;
  if (!figure.isLeader && !figure.isBoss && hasHadEnough(sprite)) return;
  if (!sprite.isGivingWay) return;
  const fast = Math.max(1, way / (PACE * frame.ms));
  sprite.standAside(sprite.asideX + x / fast, sprite.asideY + y / fast);
}
