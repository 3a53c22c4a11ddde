import { circularOut } from '../../platform/clock/ease';
import { Timeline } from '../../platform/clock/Timeline';
import { Tween } from '../../platform/clock/Tween';
import { Picture } from '../../platform/controls/Picture';
import { Shape } from '../../platform/controls/Shape';
import { liesUnder } from '../../platform/input/hitTest';
import { within } from '../../platform/node/geometry';
import { StageNode } from '../../platform/node/StageNode';
import { Layer, stage } from '../../platform/stage/Stage';
import { dialogs } from '../../platform/screen/dialogs';
import { roomAbove } from '../../core/bridge/followFit';
import { platform } from '../../core/bridge/platform';
import { RedDot } from '../../core/screen/RedDot';
import { guideBubble } from '../../defs/consts/guideBubble';
import { tapCorners } from '../../defs/consts/tapCorners';
import { GuideMgr as pictures } from '../../defs/screens/statics';
import { MapView } from '../../battle/MapView';
import { cornersIn, setCorners } from '../../widgets/banner/corners';
import { GuideTips } from '../../widgets/banner/GuideTips';
import { buttonAt } from './buttonAt';
import { findRoom } from './findRoom';
import { type GuideStep, hasPlace, isSpoken } from './guideInfo';
import { type Area, areaOf, legibleIn, type Part } from './legible';

/** Message boxes look for it. */
const MASK = '__guide_mask';
const DARK = { colour: 0, alpha: 0.45 };
/** The dark begins outside the screen: only a hole that lies within it can be cut. */
const BEYOND = 400;

/** The circle's line lies outside the hole. */
const LINE = 3;
const SHRINK = { from: 1000, ms: 300 };
const PULSE = { small: { scaleX: 0.85, scaleY: 0.85 }, ms: 800 };

/** The arrow beside a circle whose radius is 50; others are in proportion. */
const ARROW = { radius: 50, width: 94, height: 72, gap: 47 };
/** By arrow type: left, right, above, below. */
const SIDES = [
  { x: -1, y: 0, rotation: 0 },
  { x: 1, y: 0, rotation: 180 },
  { x: 0, y: -1, rotation: 90 },
  { x: 0, y: 1, rotation: 270 },
];

const BUBBLE = 1;
/** The weight of what lies in the dark. */
const UNLIT = 1 / 24;

function mark(skin: string): Picture {
  const picture = new Picture();
  picture.skin = skin;
  picture.anchorX = picture.anchorY = 0.5;
  return picture;
}

const pulse = (way: Timeline, node: StageNode, small = PULSE.small): Timeline =>
  way.clear().to(node, small, { ms: PULSE.ms }).to(node, { scaleX: 1, scaleY: 1 }, { ms: PULSE.ms });

/** Dialogs stand in the middle of the whole screen, of which tall phones have more above the design. */
function shiftOf({ isDialog }: GuideStep): number {
  const { srHeight, sdHeight } = platform;
  return isDialog ? (Math.abs(srHeight - sdHeight) - srHeight) / 2 : 0;
}

/** While the corners breathe their lines come to lie on the button's rim, but never on its red dot. */
const CORNER_LINE = 8;

/** A button with its red dot, which hangs over its corner; the corners around them stay on the screen. */
function withDots(button: StageNode): Area {
  const dots = button.children.filter((child) => child instanceof RedDot && child.visible);
  const areas = [
    areaOf(button),
    ...dots.map((dot) => {
      const { left, top, right, bottom } = areaOf(dot);
      return { left, top: top - CORNER_LINE, right: right + CORNER_LINE, bottom };
    }),
  ];
  const rim = tapCorners.room / 2;
  return {
    left: Math.max(rim, Math.min(...areas.map(({ left }) => left))),
    top: Math.min(...areas.map(({ top }) => top)),
    right: Math.min(stage.width - rim, Math.max(...areas.map(({ right }) => right))),
    bottom: Math.min(stage.height - rim, Math.max(...areas.map(({ bottom }) => bottom))),
  };
}

const fitsCircle = ({ width, height }: StageNode, radius: number): boolean =>
  width < height * tapCorners.from && height <= 2 * radius;

/** The mask over the whole screen with the hole in it, and above it all that points at the hole. */
export class GuideLayers {
  private readonly mask = new StageNode();
  private readonly dark = new Shape();
  private readonly tips = new StageNode();
  private readonly circle = mark(pictures.circlePath);
  private readonly arrow = mark(pictures.arrowPath);
  private readonly pulses = [new Timeline(), pulse(new Timeline(), this.arrow)] as const;
  private shrinking: Tween | undefined;
  private bubble: GuideTips | undefined;
  private hole: { x: number; y: number; radius: number } | undefined;
  /** Where the circle or the corners stand. */
  private drawn: Area | undefined;

  constructor() {
    const { mask, tips } = this;
    mask.name = MASK;
    mask.zOrder = tips.zOrder = Layer.guide;
    mask.mouseEnabled = true;
    mask.hitArea = { contains: (x, y) => this.covers(x, y) };
    mask.add(this.dark).mouseEnabled = false;
    tips.mouseEnabled = false;
    tips.visible = false;
    tips.add(this.circle);
    tips.add(this.arrow);
  }

  private covers(x: number, y: number): boolean {
    const { hole } = this;
    if (hole && Math.hypot(x - hole.x, y - hole.y) <= hole.radius) return false;
    return x >= 0 && y >= 0 && x < stage.width && y < stage.height;
  }

  attach(): void {
    this.mask.y = -platform.srHeight / platform.screenScale;
    stage.add(this.mask);
    stage.add(this.tips);
  }

  detach(): void {
    this.hide();
    this.close();
    this.mask.detach();
    this.tips.detach();
  }

  /** Whether presses reach whatever lies below. */
  get areOpen(): boolean {
    return this.mask.mouseEnabled === false;
  }

  /** Whether a press lies beside the hole. */
  isBeside(x: number, y: number): boolean {
    return liesUnder(this.mask, x, y);
  }

  /** Catches every press. */
  close(): void {
    this.hole = undefined;
    this.mask.mouseEnabled = true;
    this.dark.clear();
  }

  hide(): void {
    this.tips.visible = false;
    for (const pulse of this.pulses) pulse.stop();
    this.shrinking?.stop();
    this.bubble?.destroy();
    this.bubble = undefined;
  }

  /** Puts the circle around the target; `done` comes when it has its size. */
  aim(step: GuideStep, done: () => void): void {
    const { circle } = this;
    this.tips.visible = true;
    this.arrow.visible = false;
    // The button below a person's words is bright enough, and wider than the circle.
    circle.visible = !isSpoken(step) && hasPlace(step);
    circle.scaleX = circle.scaleY = 1;
    this.surround(step);
    // What nobody has to answer keeps no tap from what it means.
    this.mask.mouseEnabled = !step.canSkip;
    if (step.showMask) this.darken();
    const settle = (): void => {
      // A button may have been locked while its screen opened.
      this.surround(step);
      done();
      this.pulses[0].play({ loop: true });
    };
    if (!step.showCircleAni) {
      settle();
      return;
    }
    const goals = { width: circle.width, height: circle.height };
    circle.setSize(SHRINK.from, SHRINK.from);
    this.shrinking = new Tween(circle, goals, { ms: SHRINK.ms, ease: circularOut, done: settle }).start();
  }

  /**
   * A circle, or corners: around a wide button the circle would lie on what stands above and below, across a high one
   * it would hide what that shows, and at the side of the screen it would be cut.
   */
  private surround(step: GuideStep): void {
    const { circle } = this;
    const [x, y] = [step.x, step.y + shiftOf(step)];
    const radius = step.radius + LINE;
    const isCut = x < radius || x > stage.width - radius;
    const button = this.findButton(x, y);
    if (button && (isCut || !fitsCircle(button, radius))) {
      const { left, top, right, bottom } = withDots(button);
      const size = { width: right - left, height: bottom - top };
      circle.moveTo((left + right) / 2, (top + bottom) / 2);
      setCorners(circle, size);
      pulse(this.pulses[0], circle, cornersIn(size));
    } else {
      circle.moveTo(x, y);
      circle.skin = pictures.circlePath;
      circle.sizeGrid = '';
      circle.setSize(2 * radius, 2 * radius);
      pulse(this.pulses[0], circle);
    }
    this.drawn = areaOf(circle);
  }

  /** What lies there below the mask. */
  private findButton(x: number, y: number): StageNode | undefined {
    const { mask } = this;
    const { mouseEnabled } = mask;
    mask.mouseEnabled = false;
    const button = buttonAt(x, y);
    mask.mouseEnabled = mouseEnabled;
    return button;
  }

  private darken(): void {
    const { hole } = this;
    const [width, height] = [stage.width + 2 * BEYOND, stage.height + 2 * BEYOND];
    this.dark
      .clear()
      .paint(
        { form: 'rectangle', x: -BEYOND, y: -BEYOND, width, height },
        { fill: DARK, ...(hole && { hole: { form: 'circle', ...hole } }) },
      );
  }

  /** Lets presses through to the target. */
  open(step: GuideStep): void {
    const above = platform.srHeight / platform.screenScale;
    const { x, y, radius } = step;
    this.hole = { x, y: y + (step.isDialog ? above / 2 : above), radius };
    if (step.showMask) this.darken();
  }

  point(step: GuideStep): void {
    const side = SIDES[step.arrow - 1];
    this.arrow.visible = side !== undefined;
    if (!side) return;
    const radius = step.radius + LINE;
    const scale = radius / ARROW.radius;
    const far = radius + ARROW.gap * scale;
    this.arrow.scaleX = this.arrow.scaleY = 1;
    this.arrow.setSize(ARROW.width * scale, ARROW.height * scale);
    this.arrow.moveTo(step.x + side.x * far, step.y + side.y * far + shiftOf(step));
    this.arrow.rotation = side.rotation;
    this.pulses[1].play({ loop: true });
  }

  /** Words above the target or below it, with a tip, or behind the arrow. They give way to what there is to read. */
  say(step: GuideStep): void {
    const { x, y, tx, ty } = step;
    const { top, foot } = guideBubble;
    const isUnder = ty + top >= y;
    const points = isUnder || ty + foot <= y;
    this.bubble?.destroy();
    const bubble = (this.bubble = new GuideTips());
    this.tips.add(bubble);
    const tell = (px: number, py: number, isBelow: boolean, aside = 0): void =>
      bubble.dataChanged({
        type: BUBBLE,
        langId: step.talk,
        px,
        py,
        cx: x + aside - px - bubble.width / 2,
        isBelow,
      });
    tell(tx, ty + shiftOf(step), isUnder);
    const paper = areaOf(bubble.m_grp_Info1);
    const { above, notch } = roomAbove();
    const target = points && hasPlace(step) ? this.drawn : undefined;
    const place = findRoom({ paper, isBelow: isUnder, target, top: notch - above }, this.legible(step));
    // Farther away the tip would point at whatever stands between.
    bubble.m_img_Arrow.visible = points && (!place || place.touches);
    if (!place) return;
    bubble.width = Math.ceil(paper.right - paper.left);
    const room = place.isBelow ? top : foot - (paper.bottom - paper.top);
    tell(place.left, place.top - room, place.isBelow, place.aside);
  }

  /** What words keep free: in the dark mostly a dialog, and what the hole lights. */
  private legible(step: GuideStep): Part[] {
    const parts = legibleIn(dialogs.topmost ?? stage, [this.tips, MapView.instance?.sprite]);
    if (step.showMask && !step.isDialog) {
      const [x, y] = [step.x, step.y + shiftOf(step)];
      for (const part of parts) {
        const { left, top, right, bottom } = part;
        const isLit = Math.hypot(x - within(left, x, right), y - within(top, y, bottom)) < step.radius;
        if (!isLit) part.weight *= UNLIT;
      }
    }
    if (this.drawn) {
      // The head beside the words may come as near as the line.
      const { left, top, right, bottom } = this.drawn;
      parts.push({ left, top: top + CORNER_LINE, right, bottom: bottom - CORNER_LINE, weight: 1 });
    }
    return parts;
  }
}
