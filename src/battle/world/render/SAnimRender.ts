import type { Entity } from '../../../core/ecs/Entity';
import { System } from '../../../core/ecs/System';
import { Action, CpType, Direction } from '../../../defs/enums/world';
import { clock } from '../../../platform/clock/Clock';
import { quinticIn } from '../../../platform/clock/ease';
import { tween } from '../../../platform/clock/Tween';
import { Animation } from '../../../widgets/anim/Animation';
import type { Atlas } from '../../../platform/files/Texture';
import { MovingPoint, type Point } from '../../../platform/node/geometry';
import { remember } from '../../../platform/remember';
import { distance } from '../geometry';
import { CAnimRender } from './CAnimRender';
import { looksLikeBoss } from './looksLikeBoss';
import { drawnX, drawnY, PACE } from './RoleSprite';

/** Where a point lies from another. Points within 5 px have no facing: -1. */
export interface Aspect {
  distance: number;
  /** Radians from the right, 0 to pi. */
  angle: number;
  aspect: Direction | -1;
}

const NEAR = 5;
/** How long a single action counts whose frames are not there, and how long one without pictures. */
const UNLOADED = 400;
const UNPLAYED = 300;
const DEATH = 400;
/** Whoever falls is seen as a figure first and then turns into light, of which a whole group would blind. */
const GHOST = 0.35;
const LIGHT_AFTER = 260;
const DEATH_SCALE = 1.2;
const GONE = { scaleX: 0, scaleY: 0 };

/** Facings above and below, by the angle from the right: each up to so many twelfths of a turn. */
const SECTORS = [
  { end: 1, above: Direction.right, below: Direction.right },
  { end: 2, above: Direction.up_right, below: Direction.down_right },
  { end: 4, above: Direction.up, below: Direction.down },
  { end: 5, above: Direction.up_left, below: Direction.down_left },
] as const;

/** The sides that are drawn; the others are mirrored. */
export const SIDES = [
  Direction.up,
  Direction.up_right,
  Direction.right,
  Direction.down_right,
  Direction.down,
] as const;

const here = new MovingPoint();
const there = new MovingPoint();

/** The facing of `aspectTo` alone. */
export function facingTo(from: Readonly<Point>, to: Readonly<Point>): Aspect['aspect'] {
  const x = to.x - from.x;
  const y = to.y - from.y;
  const way = Math.sqrt(x * x + y * y);
  if (way <= NEAR) return -1;
  const angle = Math.acos(x / way);
  for (const { end, above, below } of SECTORS) if (angle < (end * Math.PI) / 6) return y > 0 ? below : above;
  return Direction.left;
}

/** Draws the entities and tells when a single action is over. */
export class SAnimRender extends System<CAnimRender> {
  protected override interval = 0;

  constructor() {
    super(CpType.AnimRender, 1);
  }

  /** Five directions are drawn; the left ones mirror those of the right. */
  static getResPath(
    prefix: string,
    id: number | string,
    action?: Action,
    aspect?: Direction,
    sub?: string,
  ): string {
    const drawn = aspect === undefined ? '' : `/${isMirrored(aspect) ? aspect - 4 : aspect}`;
    return `${prefix}${id}${action ? `_${action}` : ''}${sub ?? ''}${drawn}.atlas`;
  }

  static aspectTo(from: Readonly<Point>, to: Readonly<Point>): Aspect {
    const aspect = facingTo(from, to);
    if (aspect === -1) return { distance: 0, angle: 0, aspect };
    const way = distance(from, to);
    return { distance: way, angle: Math.acos((to.x - from.x) / way), aspect };
  }

  /** Turns an entity's picture towards another entity. */
  static aspectToEntity(source: Entity, target: Entity): void {
    const render = source.getComponent<CAnimRender>(CpType.AnimRender);
    if (!render || !target.transform) return;
    render.aspect = facingTo(render.sprite, target.transform);
  }

  /** Lets an entity's picture look at another entity until it turns by itself. */
  static glanceAt(source: Entity, target: Entity): void {
    const render = source.getComponent<CAnimRender>(CpType.AnimRender);
    if (render && target.transform) render.glance(facingTo(render.sprite, target.transform));
  }

  /** From its next action on a picture looks at a foe where he is drawn, until its role turns or walks. */
  static keepEyesOn(source: Entity, target: Entity): void {
    const render = source.getComponent<CAnimRender>(CpType.AnimRender);
    if (!render || !target.transform) return;
    here.x = drawnX(render.sprite);
    here.y = drawnY(render.sprite);
    there.x = drawnX(target.transform);
    there.y = drawnY(target.transform);
    // Nobody would know a boss from behind, and from the side he shows little of his face.
    if (looksLikeBoss(source)) there.y = Math.max(there.y, here.y + Math.abs(there.x - here.x));
    const facing = facingTo(here, there);
    if (facing !== -1) render.sprite.looksTo = facing;
  }

  /** Puts an idle entity somewhere at once, while its picture runs there. */
  static hurryTo(entity: Entity, place: Readonly<Point>): void {
    const render = entity.getComponent<CAnimRender>(CpType.AnimRender);
    if (!render) return;
    const { sprite } = render;
    const facing = facingTo(sprite, place);
    sprite.leaveBehind(place.x, place.y);
    const way = Math.hypot(sprite.asideX, sprite.asideY);
    if (facing === -1 || way === 0) return;
    render.runAside(facing);
    clock.timers.once(way / PACE.runs, render, render.runAside, undefined);
  }

  isLoop(action: Action): boolean {
    return action === Action.run || action === Action.idle;
  }

  override execute(render: CAnimRender): void {
    this.play(render);
  }

  play(render: CAnimRender): void {
    const { action } = render;
    if (action === Action.die) this.doDie(render);
    else if (render.noPlay) this.showNothing(render);
    else this.show(render);
  }

  private show(render: CAnimRender): void {
    const { action, drawnAspect: aspect, sprite } = render;
    const loop = this.isLoop(action);
    const path = pathOf(render, aspect);
    const animation = sprite.changeTo(path)!;
    animation.interval = intervalOf(render, loop);
    const size = Math.abs(animation.scaleX);
    animation.scaleX = isMirrored(aspect) ? -size : size;
    if (animation.isReady) {
      sprite.callReady();
      sprite.play(0, loop);
    } else {
      this.load(render, animation, path, loop);
    }
    sprite.checkPictures();
    this.reportLater(render, loop, loop ? 0 : animation.interval * framesOf(render) || UNLOADED);
  }

  private load(render: CAnimRender, animation: Animation, path: string, loop: boolean): void {
    animation.loadAtlas(path, (atlas) => atlas && this.onLoaded(render, animation, atlas, loop));
  }

  private onLoaded(render: CAnimRender, animation: Animation, atlas: Atlas, loop: boolean): void {
    if (!animation.isReady) {
      if (atlas.frames[0]?.width === undefined) {
        console.warn(`null sourceSize ${atlas.path}`);
      } else {
        animation.setPivot(atlas);
        animation.isReady = true;
        render.sprite.callReady();
      }
    }
    if (animation === render.sprite.animation) render.sprite.play(0, loop);
  }

  private showNothing(render: CAnimRender): void {
    const { sprite, parent } = render;
    if (!sprite.parent && parent) {
      parent.addChild(sprite);
      sprite.callReady();
    }
    this.reportLater(render, this.isLoop(render.action), UNPLAYED);
  }

  /** Whatever plays next takes the place of the report that is still to come. */
  private reportLater(render: CAnimRender, loop: boolean, ms: number): void {
    if (loop) clock.timers.clear(render, reportDone);
    else clock.timers.once(ms, render, reportDone, render.action);
  }

  doDie(render: CAnimRender): void {
    if (render.isDying) return;
    render.isDying = true;
    const { animation } = render.sprite;
    if (animation) {
      animation.stop(0);
      animation.scaleX *= DEATH_SCALE;
      animation.scaleY *= DEATH_SCALE;
      const fade = tween(animation, GONE, { ms: DEATH, ease: quinticIn, done: () => fade.release() });
      clock.timers.once(LIGHT_AFTER, render, turnToLight);
    }
    clock.timers.once(DEATH + render.delayDie, render, endDeath);
  }
}

const paths = remember((prefix: string) =>
  remember((id: number | string) =>
    remember((action: Action) =>
      remember((aspect: Direction | undefined) => SAnimRender.getResPath(prefix, id, action, aspect)),
    ),
  ),
);

function pathOf(render: CAnimRender, aspect: Direction | undefined): string {
  const { prefix, id, drawnAction: action, subAction } = render;
  if (subAction) return SAnimRender.getResPath(prefix, id, action, aspect, subAction);
  return paths(prefix)(id)(action)(aspect);
}

/**
 * All sides of an action have as many frames, and any that is known tells how many. A fight must not depend on which
 * side is drawn, on which animations are new, nor on which atlases were swept away.
 */
function framesOf(render: CAnimRender): number {
  if (render.drawnAspect === undefined) return Animation.lengthOf(pathOf(render, undefined));
  for (const side of SIDES) {
    const frames = Animation.lengthOf(pathOf(render, side));
    if (frames > 0) return frames;
  }
  return 0;
}

function isMirrored(aspect: Direction | undefined): boolean {
  return aspect !== undefined && aspect >= Direction.up_left;
}

function intervalOf(render: CAnimRender, loop: boolean): number {
  const { drawnAction: action } = render;
  if (action === Action.attack || action === Action.magic) return CAnimRender.AttackInterval;
  if (action === Action.idle) return CAnimRender.IdleInterval;
  return loop ? CAnimRender.interval : render.interval;
}

function reportDone(this: CAnimRender, action: Action): void {
  System.broadcast(this, action);
}

function turnToLight(this: CAnimRender): void {
  this.sprite.turnToLight();
  const { animation } = this.sprite;
  if (!animation) return;
  animation.blendMode = 'lighter';
  animation.alpha = GHOST;
}

function endDeath(this: CAnimRender): void {
  const { animation } = this.sprite;
  if (animation) {
    animation.blendMode = '';
    animation.alpha = 1;
  }
  System.broadcast(this, Action.die);
}
