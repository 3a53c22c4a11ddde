import type { Direction } from '../../../defs/enums/world';
import { clock } from '../../../platform/clock/Clock';
import { circularOut } from '../../../platform/clock/ease';
import { Tween, tween } from '../../../platform/clock/Tween';
import { Change, Grey } from '../../../platform/draw/drawing';
import type { Piece } from '../../../platform/draw/pieces';
import type { Transform } from '../../../platform/node/geometry';
import type { StageNode } from '../../../platform/node/StageNode';
import { AnimationWrapper } from '../../../widgets/anim/AnimationWrapper';
import type { Animation } from '../../../widgets/anim/Animation';
import { STAND_IN, STAND_IN_TOP } from './standIn';

/** Most pictures come sooner, and a figure that flashes up for a moment disturbs more than a gap. */
const STAND_IN_AFTER = 400;
/** A stranger's pictures may come late in a crowd; after this time they are taken for lost. */
const STRANGER_AFTER = 15_000;
/** How long a figure that is hit lights up. Whoever is hit all the time must not flicker. */
const FLASH = 80;
const REST = 500;

/**
 * Whoever strikes from near by leaps at his foe with the blow: up to this far from him, but no farther than `most`
 * and, from so near, not at all.
 */
const LEAP = { before: 95, least: 8, most: 30, thereMs: 90, backMs: 190 };
/** How far a fighter reaches in a wave or a duel. Whoever is kept farther from his foe dashes up to this distance. */
export const ARM = 160;
/** A blow hurts at once, so whoever dashes is there with it. He strikes for so long, and runs back. */
const DASH = { staysMs: 240, backMs: 190 };
const HOME = { dashX: 0, dashY: 0 };
/** Whoever is drawn this far from where he stands is away at a foe. */
const AWAY_FROM = 20;

/**
 * How fast figures go aside, in pixels per millisecond: slower than a hero walks, unless he runs anyway. Among waves
 * the player's heroes often make room for each other, and would shoot from side to side.
 */
export const PACE = { stands: 0.5, runs: 0.9, inWave: 0.4 };

/** How long somebody takes to appear out of nowhere. */
const APPEARS = 150;

export const NOTHING: readonly Piece[] = [];
/** Pixels that nobody sees. */
const NO_STEP = 0.2;
/** The middle of a sprite of 100 by 100. */
const MIDDLE = 50;
/** Where the feet are in it. */
export const FEET = { x: 50, y: 97 };

/** Sprites whose present animation has no pictures yet. */
const waiting = new Set<RoleSprite>();

/** Lets everybody whose pictures have come show them alone. */
export function checkPictures(): void {
  if (waiting.size === 0) return;
  for (const sprite of waiting) sprite.checkPictures();
}
clock.onMove(checkPictures);

/** The sprite of an entity on the map: its place, its size and where it looks. */
export class RoleSprite extends AnimationWrapper {
  /** Somebody on the map has no pictures yet. */
  static get isOneMissing(): boolean {
    for (const { isMissing } of waiting) if (isMissing) return true;
    return false;
  }

  /** Unset until the entity turns for the first time. */
  aspect: Direction | undefined = undefined;
  isRunning = false;
  /** The last frame in which it was seen running. */
  ranIn = 0;
  /** False for fairies, which have no name to stand under. */
  needsBody = false;
  /** An enemy whose bar stands at the top of the map. */
  hasBossBar = false;
  /** A bar shows over its head, or may do so with the next blow. */
  hasBar = false;
  /** Towards a foe as both are drawn, whatever its role looks at. */
  looksTo: Direction | undefined = undefined;
  /** Its role is somewhere else already, and it is drawn running there. */
  runsAside: Direction | undefined = undefined;
  /** A boss who is drawn above the player's leader, and does not turn his back to him when he runs. */
  isBeforeTeam = false;
  /** How far from its place it is drawn, with all that hangs on it, so that others have room. */
  asideX = 0;
  asideY = 0;
  /** Where it found room, from its place. */
  spotX = 0;
  spotY = 0;
  /** Where it looks first the next time; -1 until it has looked for room. */
  turn = -1;
  /** The side of its hero where a companion is drawn: 1 is the right one, 0 none yet. */
  side: -1 | 0 | 1 = 0;
  /** For how many milliseconds more of it would have shown on the other side. */
  hiddenFor = 0;
  /** Whoever has less is drawn first. */
  depth = 0;
  /** Nothing of it can be drawn yet. */
  isMissing = false;
  /** After so many milliseconds without pictures a stand-in shows. */
  standInAfter = STAND_IN_AFTER;
  /**
   * Nobody looks for it. So its stand-in comes late, its name and bar wait for its pictures, and it lets the player's
   * heroes show through.
   */
  isBystander = false;
  /** A bystander without pictures: nothing of it shows yet. */
  isYetToCome = false;
  /** It has stood somewhere among the others. */
  private isSettled = false;
  private missedAt = 0;
  private flashedAt = -Infinity;
  private standsIn = false;
  private isFrozen = false;
  private ground = NOTHING;
  private isLight = false;
  /** How far it has faded in. */
  appeared = 1;
  /** How far it leaps at whom it strikes. */
  leapX = 0;
  leapY = 0;
  /** How far from where it stands it is drawn while it strikes, with its bar and all that hangs on it. */
  dashX = 0;
  dashY = 0;
  private runBack: Tween | undefined;
  private leaptShare = 0;
  private share = 1;
  private strength = 1;
  private shown = 1;

  /** The figure of a frozen role is grey and stands still, whichever animation it gets meanwhile. */
  get frozen(): boolean {
    return this.isFrozen;
  }
  set frozen(frozen: boolean) {
    this.isFrozen = frozen;
    for (const animation of [this.animation, this.last]) if (animation) animation.frozen = frozen;
    if (frozen) this.stop();
    else this.play();
  }

  /** Shows that somebody hits it. Own heroes turn pale: a team that is hit all at once would look like foes in red. */
  flash(isOwn: boolean, isOneOfMany = false): void {
    if (!this.animation || clock.now < this.flashedAt + REST) return;
    this.flashedAt = clock.now;
    this.animation.flash = isOwn ? Grey.pale : isOneOfMany ? Grey.reddish : Grey.red;
    clock.timers.once(FLASH, this, this.endFlash);
  }

  private endFlash(): void {
    if (this.animation) this.animation.flash = Grey.none;
    if (this.last) this.last.flash = Grey.none;
  }

  /** Somebody who falls turns into light, and leaves nothing on the ground. */
  turnToLight(): void {
    this.isLight = true;
    this.redraw(Change.pieces);
  }

  /** What is drawn on the ground below its feet. */
  get mark(): readonly Piece[] {
    return this.ground;
  }
  set mark(mark: readonly Piece[]) {
    if (mark === this.ground) return;
    this.ground = mark;
    this.redraw(Change.pieces);
  }

  /** The share of its size that it is drawn with, standing on the same spot. */
  get drawnShare(): number {
    return this.share;
  }
  set drawnShare(share: number) {
    if (share === this.share) return;
    this.share = share;
    this.redraw(Change.place);
  }

  /** The share of its strength that it is drawn with, besides its own `alpha`. */
  set drawnStrength(strength: number) {
    if (strength === this.strength) return;
    this.strength = strength;
    this.redraw(Change.look);
  }

  /** Goes a step towards letting through what is behind it: 1 shows it as usual, 0 not at all. */
  fadeTo(goal: number, step: number): void {
    if (goal === this.shown) return;
    this.shown = goal > this.shown ? Math.min(this.shown + step, goal) : Math.max(this.shown - step, goal);
    this.redraw(Change.look);
  }

  fadeIn(): void {
    this.appeared = 0;
    tween<RoleSprite>(this, { appeared: 1 }, { ms: APPEARS, step: () => this.redraw(Change.look) });
  }

  override get alpha(): number {
    return this.isYetToCome ? 0 : super.alpha * this.strength * this.shown * this.appeared;
  }
  override set alpha(alpha: number) {
    super.alpha = alpha;
  }

  /** Leaps at a foe who is drawn this far from where it stands, and dashes before to where its arm reaches. */
  leap(right: number, down: number, arm = Infinity): void {
    const way = Math.sqrt(right * right + down * down);
    const far = Math.min(way - LEAP.before, LEAP.most);
    this.leapX = this.leapY = 0;
    if (far < LEAP.least) return this.dash(0, 0);
    const dash = Math.max(0, way - far - arm);
    this.dash((right / way) * dash, (down / way) * dash);
    this.leapX = (right / way) * far;
    this.leapY = (down / way) * far;
    tween<RoleSprite>(this, { leapt: 1 }, { ms: LEAP.thereMs, ease: circularOut, done: this.leapBack });
  }

  private readonly leapBack = (): void => {
    tween<RoleSprite>(this, { leapt: 0 }, { ms: LEAP.backMs, ease: circularOut });
  };

  private dash(x: number, y: number): void {
    if (x === this.dashX && y === this.dashY) return;
    this.dashX = x;
    this.dashY = y;
    this.redraw(Change.place);
    this.runBack ??= new Tween(this, HOME, {
      ms: DASH.backMs,
      delay: DASH.staysMs,
      step: () => this.redraw(Change.place),
    });
    this.runBack.start();
  }

  /** The share of its leap that it has gone. */
  get leapt(): number {
    return this.leaptShare;
  }
  set leapt(share: number) {
    this.leaptShare = share;
    this.placeFigure(this.animation);
    this.placeFigure(this.last);
  }

  private placeFigure(figure: Animation | undefined): void {
    const size = Math.abs(this.scaleX) * this.share;
    figure?.moveTo(
      MIDDLE + (this.leapX * this.leaptShare) / size,
      MIDDLE + (this.leapY * this.leaptShare) / size,
    );
  }

  /** It is at a foe far from where it stands. */
  get isAway(): boolean {
    return Math.abs(this.dashX) + Math.abs(this.dashY) > AWAY_FROM;
  }

  /** How far from its place it is drawn now, also while it strikes. */
  get drawnAsideX(): number {
    return this.asideX + this.dashX;
  }
  get drawnAsideY(): number {
    return this.asideY + this.dashY;
  }

  private standAside(x: number, y: number): void {
    if (Math.abs(x) < NO_STEP && Math.abs(y) < NO_STEP) x = y = 0;
    if (x === this.asideX && y === this.asideY) return;
    this.asideX = x;
    this.asideY = y;
    this.redraw(Change.place);
  }

  /** Is at a place at once, and still drawn where it was. */
  leaveBehind(x: number, y: number): void {
    const asideX = this.asideX + this.x - x;
    const asideY = this.asideY + this.y - y;
    this.moveTo(x, y);
    if (this.isSettled) this.standAside(asideX, asideY);
  }

  /** Draws it nearer to a place, by one step at most. A newcomer is there at once: nobody has seen him elsewhere. */
  moveAside(right: number, down: number, step: number): void {
    const way = Math.sqrt(right * right + down * down);
    const share = this.isSettled && way > step ? step / way : 1;
    this.isSettled = true;
    this.standAside(this.asideX + right * share, this.asideY + down * share);
  }

  override readMatrix<T extends Transform>(to: T): T {
    super.readMatrix(to);
    to.tx += this.drawnAsideX;
    to.ty += this.drawnAsideY;
    if (this.share !== 1) this.shrink(to);
    return to;
  }

  private shrink(to: Transform): void {
    const rest = 1 - this.share;
    to.tx += (to.a * FEET.x + to.c * FEET.y) * rest;
    to.ty += (to.b * FEET.x + to.d * FEET.y) * rest;
    to.a *= this.share;
    to.b *= this.share;
    to.c *= this.share;
    to.d *= this.share;
  }

  override changeTo(url?: string): Animation | undefined {
    const animation = super.changeTo(url);
    if (animation && this.isFrozen) animation.frozen = true;
    if (this.leaptShare > 0) this.placeFigure(animation);
    return animation;
  }

  override play(start?: number, loop?: boolean): void {
    super.play(start, loop);
    if (this.isFrozen) this.stop();
  }

  /** Until the animation can be drawn, the one before it stays, or else soon a stand-in figure shows. */
  checkPictures(): void {
    const isAwaited = !this.destroyed && this.animation?.hasPictures === false;
    if (isAwaited) {
      waiting.add(this);
    } else {
      waiting.delete(this);
      this.dropLast();
    }
    const isMissing = isAwaited && this.needsBody && !this.last?.hasPictures;
    const wasMissing = this.isMissing;
    if (isMissing && !wasMissing) this.missedAt = clock.now;
    this.isMissing = isMissing;
    const missedFor = clock.now - this.missedAt;
    const isYetToCome = isMissing && this.isBystander && missedFor < STRANGER_AFTER;
    if (isYetToCome !== this.isYetToCome) {
      this.isYetToCome = isYetToCome;
      this.redraw(Change.look);
    }
    const standsIn = isMissing && !isYetToCome && missedFor >= this.standInAfter;
    if (standsIn === this.standsIn && isMissing === wasMissing) return;
    this.standsIn = standsIn;
    this.redraw(Change.pieces);
  }

  override get pieces(): readonly Piece[] {
    if (this.isMissing) return this.standsIn ? STAND_IN : NOTHING;
    return this.isLight ? NOTHING : this.ground;
  }
}

/** Where a role is drawn. What lies on the map at its place, such as a shot or a blow, belongs there. */
export const drawnX = (role: StageNode): number =>
  role instanceof RoleSprite ? role.x + role.drawnAsideX : role.x;
export const drawnY = (role: StageNode): number =>
  role instanceof RoleSprite ? role.y + role.drawnAsideY : role.y;

/** Where a role is drawn, except while it dashes at a foe and soon comes back. What tells of it longer stays there. */
export const standsX = (role: StageNode): number =>
  role instanceof RoleSprite ? role.x + role.asideX : role.x;
export const standsY = (role: StageNode): number =>
  role instanceof RoleSprite ? role.y + role.asideY : role.y;

/** Where the feet of a role are drawn. */
export const drawnFeet = (role: StageNode): number =>
  drawnY(role) + (FEET.y - role.pivotY) * Math.abs(role.scaleY);

/** Where the head of a role is drawn; without pictures that of its stand-in. */
export function drawnTop(role: StageNode): number {
  const top = role instanceof RoleSprite && role.hasTop ? role.animTop : STAND_IN_TOP;
  const share = role instanceof RoleSprite ? role.drawnShare : 1;
  return drawnFeet(role) - (FEET.y - top) * Math.abs(role.scaleY) * share;
}
