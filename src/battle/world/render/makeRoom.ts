import type { Entity } from '../../../core/ecs/Entity';
import { CpType, EGroup, EType } from '../../../defs/enums/world';
import { type BattleMap, battlefield } from '../battlefield';
import { roleOf } from '../fight/componentsOf';
import { bodyOf } from '../fight/reach';
import type { CAddon } from '../role/CAddon';
import { looksLikeBoss } from './looksLikeBoss';
import { drawnTop, drawnY, RoleSprite } from './RoleSprite';

/** The oval that a hero stands on. Those with a larger body need more. */
const WIDTH = 80;
const HEIGHT = 92;
/** How far a boss's face reaches from his middle, and a hero with the bar over his head, at their natural size. */
const FACE = { beside: 40, down: 15 };
const HERO = { beside: 44, up: 88, down: 55 };
/** The player's leader also shows his name. */
const LEADER = { beside: 61, up: 122, down: 55 };
/** The player's leader needs more room than his fellows, or he is lost among them. */
const LEADER_ROOM = { usual: 1.25, duel: 1.25, war: 1.5 };
/** Whoever stands in the middle of a boss steps to the side. */
const LEAST_ASIDE = 0.3;
/** Within so many widths of a boss it shows who is higher. */
const BESIDE = 1.5;
/** Whoever is this near to a boss's middle may leave to either side. */
const MIDDLE = 20;
const HERO_BODY = 0.5;
/** Nobody is drawn farther than this from where he is. Where many meet there is more to give way to. */
const FARTHEST = { usual: 75, boss: 110, duel: 120, aroundBoss: 160, war: 160 };
/** Teams that fight each other stand in one heap unless everybody keeps more room. */
const ROOM = { usual: 1, duel: 1.3, war: 1.2 };
/** A column of buttons and half a hero. */
const EDGE = 115;
/** The menu, the chat and what stands above them, with the feet of a hero. */
const BELOW = { buttons: 290, panels: 400 };
/** What a second makes good of an overlap and of the way back, many times over. */
const GIVE = 12;
const RETURN = 1.5;
/** Pixels per millisecond; half the pace of a hero's walk. */
const PACE = 0.25;
/** Of two who come along the same line, one steps to the left and one to the right at least this much. */
const ASIDE = 1;
/** Companions give way before heroes do. */
const PET_WEIGHT = 0.25;
/** Teams that are nearer have no front between them; the last one counts. */
const FRONT = 150;

/** Somebody who needs room: where he is, and where he is drawn. */
class Figure {
  sprite: RoleSprite | undefined = undefined;
  id = 0;
  isOwn = false;
  isLeader = false;
  isBoss = false;
  size = 1;
  scale = 1;
  /** 0 for those who stay where they are. */
  lightness = 1;
  placeX = NaN;
  placeY = NaN;
  x = NaN;
  y = NaN;
}

/** What this frame makes good. Fractions that are handed from function to function would leave garbage. */
const frame = { given: 0, kept: 0, step: 0, farthest: 0, room: 1, leaderRoom: 1 };

/** Used again in every frame; only the first `count` count. */
const figures: Figure[] = [];
let count = 0;

/**
 * Moves what is drawn of figures that would stand on one another, and brings them back when there is room. Where
 * they are does not change. The player's leader gives way only to a boss, and bosses only to him; who is higher on the
 * map stays above the others.
 */
export function makeRoom(everybody: readonly (Entity | undefined)[], ms: number): void {
  if (ms === 0) return;
  frame.kept = Math.max(0, 1 - (RETURN * ms) / 1000);
  frame.given = Math.min(0.5, (GIVE * ms) / 1000);
  frame.step = PACE * ms;
  const kind = battlefield.isWarOfGuilds ? 'war' : battlefield.isPvp ? 'duel' : 'usual';
  frame.room = ROOM[kind];
  frame.leaderRoom = LEADER_ROOM[kind];
  frame.farthest = FARTHEST[kind];
  gather(everybody);
  sort();
  for (let i = 1; i < count; i++) {
    const lower = figures[i];
    for (let j = i - 1; j >= 0; j--) {
      const upper = figures[j];
      if (lower.placeY - upper.placeY > 2 * frame.farthest + 2 * HEIGHT) break;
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
    if (entity?.type === EType.angel) goAlong(entity);
  }
}

function gather(everybody: readonly (Entity | undefined)[]): void {
  count = 0;
  for (let i = 0; i < everybody.length; i++) {
    const entity = everybody[i];
    const sprite = entity?.transform;
    // Those who fall stay where they were seen last.
    if (!entity || !(sprite instanceof RoleSprite) || !sprite.animation || !entity.actived) continue;
    const isPet = entity.type === EType.pet;
    if (!isPet && !entity.getComponent(CpType.Fight)) continue;
    const figure = (figures[count++] ??= new Figure());
    figure.sprite = sprite;
    figure.id = entity.id;
    figure.isOwn = entity.group === EGroup.main || entity.group === EGroup.friend;
    figure.size = isPet ? sprite.scale : bodyOf(roleOf(entity)) / HERO_BODY;
    figure.scale = sprite.scale;
    figure.isLeader = entity.group === EGroup.main;
    figure.isBoss = looksLikeBoss(entity);
    figure.lightness = figure.isLeader || figure.isBoss ? 0 : isPet ? 1 / PET_WEIGHT : 1;
    figure.placeX = sprite.x;
    figure.placeY = sprite.y;
    figure.x = figure.placeX + sprite.asideX * frame.kept;
    figure.y = figure.placeY + sprite.asideY * frame.kept;
  }
}

/** The highest on the map first. */
function sort(): void {
  for (let i = 1; i < count; i++) {
    const figure = figures[i];
    let place = i;
    for (; place > 0 && figures[place - 1].placeY > figure.placeY; place--)
      figures[place] = figures[place - 1];
    figures[place] = figure;
  }
}

/**
 * Everybody near a boss is drawn in front of him, and must not cover his face with head, bar or name. He rises above
 * the player's leader, who goes down by what is missing then, or beside him; others leave by the nearest way.
 */
function showFace(boss: Figure): void {
  for (let i = 0; i < count; i++) if (isLeaderBelow(boss, figures[i])) riseAbove(boss, figures[i]);
  for (let i = 0; i < count; i++) {
    const hero = figures[i];
    if (!hero.isBoss && !isLeaderBelow(boss, hero)) leaveFace(boss, hero);
  }
}

/** Whoever has passed a boss is drawn beside him: below, he would look the wrong way. */
const isLeaderBelow = (boss: Figure, { isLeader, y, placeY }: Figure): boolean =>
  isLeader && y >= boss.y && placeY >= boss.placeY;

function riseAbove(boss: Figure, leader: Figure): void {
  const x = (leader.x - boss.x) / (FACE.beside * boss.scale + LEADER.beside * leader.scale);
  const below = leader.y - boss.y;
  if (x >= 1 || x <= -1) return;
  const missing = (FACE.down * boss.scale + LEADER.up * leader.scale) * Math.sqrt(1 - x * x) - below;
  if (missing <= 0) return;
  const rise = Math.min(missing, Math.max(0, FARTHEST.boss - boss.placeY + boss.y));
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
  if (hero.placeY <= boss.placeY) {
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

/** Moves two figures apart by a share of what they cover of each other. */
function part(upper: Figure, lower: Figure): void {
  if (upper.isBoss || lower.isBoss) return;
  const size =
    ((upper.size + lower.size) / 2) * frame.room * (upper.isLeader || lower.isLeader ? frame.leaderRoom : 1);
  const x = (lower.x - upper.x) / (WIDTH * size);
  if (x >= 1 || x <= -1) return;
  const y = (lower.y - upper.y) / (HEIGHT * size);
  if (x * x + y * y >= 1 && y > 0) return;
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

/** From the player's team to the other one. */
const front = { x: 0, y: -1 };

/** Between two teams nobody is drawn behind the first of the others. */
function keepFronts(): void {
  let [x, y, own] = [0, 0, 0];
  for (let i = 0; i < count; i++) if (figures[i].isOwn) own++;
  if (own === 0 || own === count) return;
  for (let i = 0; i < count; i++) {
    const { placeX, placeY, isOwn } = figures[i];
    const weight = isOwn ? -1 / own : 1 / (count - own);
    x += placeX * weight;
    y += placeY * weight;
  }
  const way = Math.sqrt(x * x + y * y);
  if (way > FRONT) {
    front.x = x / way;
    front.y = y / way;
  }
  keepFront(true, 1);
  keepFront(false, -1);
}

function keepFront(isOwn: boolean, way: number): void {
  const x = front.x * way;
  const y = front.y * way;
  let first = Infinity;
  for (let i = 0; i < count; i++) {
    const other = figures[i];
    if (other.isOwn !== isOwn) first = Math.min(first, other.placeX * x + other.placeY * y);
  }
  for (let i = 0; i < count; i++) {
    const figure = figures[i];
    if (figure.isOwn !== isOwn) continue;
    const most = Math.max(first, figure.placeX * x + figure.placeY * y);
    const beyond = figure.x * x + figure.y * y - most;
    if (beyond <= 0) continue;
    figure.x -= x * beyond;
    figure.y -= y * beyond;
  }
}

/** Those who shoot keep their distance, also where the screen ends or buttons stand. */
function stayInView(map: BattleMap): void {
  const left = EDGE - map.viewPortX;
  const right = map.viewPortWidth - EDGE - map.viewPortX;
  const bottom = map.viewPortHeight - (battlefield.hasPanels ? BELOW.panels : BELOW.buttons) - map.viewPortY;
  if (!isLeaderWithin(left, right, bottom)) return;
  for (let i = 0; i < count; i++) {
    const figure = figures[i];
    if (!figure.isOwn || figure.isLeader) continue;
    figure.x = Math.min(Math.max(figure.x, left), right);
    figure.y = Math.min(figure.y, bottom);
  }
}

/** Else the view shows something else for a while, and nobody follows it there. */
function isLeaderWithin(left: number, right: number, bottom: number): boolean {
  for (let i = 0; i < count; i++) {
    const { isLeader, placeX, placeY } = figures[i];
    if (isLeader) return placeX >= left && placeX <= right && placeY <= bottom;
  }
  return false;
}

/** At the edge of a map the view stands still, and whoever walks on would vanish under the buttons. */
function leaveEdges(width: number): void {
  for (let i = 0; i < count; i++) {
    const figure = figures[i];
    figure.x = Math.min(Math.max(figure.x, EDGE), width - EDGE);
  }
}

/** Whatever moved them, who is higher on the map stays above those who stand near him. */
function keepOrder(): void {
  for (let i = 1; i < count; i++) {
    const lower = figures[i];
    for (let j = i - 1; j >= 0; j--) {
      const upper = figures[j];
      if (lower.placeY - upper.placeY > 2 * frame.farthest) break;
      if (upper.y <= lower.y || upper.placeY === lower.placeY) continue;
      if (Math.abs(upper.x - lower.x) > WIDTH) continue;
      if (lower.lightness === 0) upper.y = lower.y;
      else lower.y = upper.y;
    }
  }
}

function settle(figure: Figure): void {
  const sprite = figure.sprite!;
  let x = figure.x - figure.placeX;
  let y = figure.y - figure.placeY;
  const far = Math.sqrt(x * x + y * y) / (figure.isBoss ? FARTHEST.boss : frame.farthest);
  if (far > 1) {
    x /= far;
    y /= far;
  }
  x -= sprite.asideX;
  y -= sprite.asideY;
  const fast = Math.max(1, Math.sqrt(x * x + y * y) / frame.step);
  sprite.standAside(sprite.asideX + x / fast, sprite.asideY + y / fast);
}

/** A fairy floats over its hero. */
function goAlong(angel: Entity): void {
  const owner = angel.getComponent<CAddon>(CpType.Addon)?.target?.transform;
  const sprite = angel.transform;
  if (owner instanceof RoleSprite && sprite instanceof RoleSprite)
    sprite.standAside(owner.asideX, owner.asideY);
}
