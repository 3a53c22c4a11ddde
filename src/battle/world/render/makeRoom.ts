import type { Entity } from '../../../core/ecs/Entity';
import { CpType, EGroup, EType } from '../../../defs/enums/world';
import { battlefield } from '../battlefield';
import { roleOf } from '../fight/componentsOf';
import { bodyOf } from '../fight/reach';
import type { CAddon } from '../role/CAddon';
import { RoleSprite } from './RoleSprite';

/** The oval that a hero stands on. Those with a larger body need more. */
const WIDTH = 80;
const HEIGHT = 92;
/**
 * A boss of a hero's size would stand this far above the player's leader, whose name would cover his face. Those whose
 * face sits low need more than their size says.
 */
const ABOVE = { least: 165, bySize: 65 };
const HERO_BODY = 0.5;
/** Nobody is drawn farther than this from where he is; bosses have to show their faces. */
const FARTHEST = 75;
const FARTHEST_BOSS = 110;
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
  /** 0 for those who stay where they are. */
  lightness = 1;
  placeX = NaN;
  placeY = NaN;
  x = NaN;
  y = NaN;
}

/** What this frame makes good. Fractions that are handed from function to function would leave garbage. */
const frame = { given: 0, kept: 0, step: 0 };

/** Used again in every frame; only the first `count` count. */
const figures: Figure[] = [];
let count = 0;

/**
 * Moves what is drawn of figures that would stand on one another, and brings them back when there is room. Where
 * they are does not change. The player's leader stays, and bosses give way to nobody but him; who is higher on the map stays above the others.
 */
export function makeRoom(everybody: readonly (Entity | undefined)[], ms: number): void {
  if (ms === 0) return;
  frame.kept = Math.max(0, 1 - (RETURN * ms) / 1000);
  frame.given = Math.min(0.5, (GIVE * ms) / 1000);
  frame.step = PACE * ms;
  gather(everybody);
  sort();
  showBosses();
  for (let i = 1; i < count; i++) {
    const lower = figures[i];
    for (let j = i - 1; j >= 0; j--) {
      const upper = figures[j];
      if (lower.placeY - upper.placeY > 2 * FARTHEST + 2 * HEIGHT) break;
      part(upper, lower);
    }
  }
  if (battlefield.isPvp) keepFronts();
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
    figure.isLeader = entity.group === EGroup.main;
    figure.isBoss = entity.type === EType.boss;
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

/** Bosses come close to the player's leader. Those above him are drawn higher, and the others make room there. */
function showBosses(): void {
  for (let i = count - 1; i > 0; i--) {
    const leader = figures[i];
    if (!leader.isLeader) continue;
    for (let j = i - 1; j >= 0; j--) {
      const boss = figures[j];
      if (!boss.isBoss) continue;
      const x = (boss.x - leader.x) / (WIDTH * boss.size);
      if (x >= 1 || x <= -1) continue;
      const above = Math.max(ABOVE.least, ABOVE.bySize * boss.size);
      const missing = boss.y - leader.y + above * Math.sqrt(1 - x * x);
      if (missing > 0) boss.y -= missing * frame.given;
    }
  }
}

/** Moves two figures apart by a share of what they cover of each other. */
function part(upper: Figure, lower: Figure): void {
  const size = (upper.size + lower.size) / 2;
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

function settle(figure: Figure): void {
  const sprite = figure.sprite!;
  let x = figure.x - figure.placeX;
  let y = figure.y - figure.placeY;
  const far = Math.sqrt(x * x + y * y) / (figure.isBoss ? FARTHEST_BOSS : FARTHEST);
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
