import { clock } from '../clock/Clock';
import { faults } from '../clock/guard';
import type { Point } from '../node/geometry';
import type { StageNode } from '../node/StageNode';
import { stage } from '../stage/Stage';
import { hitTest, liesUnder } from './hitTest';
import type { PointerKind, PointerNotice } from './PointerNotice';

/** Pixels of the window, whatever the scale of the stage: fingers roll a little while they tap. */
const SLIP = 10;

/** Whether a finger that has moved this far may still tap; otherwise it scrolls, or has left what it pressed. */
export function isSlip(way: number): boolean {
  return way * stage.view.scale < SLIP;
}

/** What is left of a way after the part in which the finger could still tap. */
export function beyondSlip(way: number): number {
  return Math.sign(way) * Math.max(0, Math.abs(way) - SLIP / stage.view.scale);
}

class Notice implements PointerNotice {
  kind: PointerKind;
  target: StageNode;
  current: StageNode;
  x: number;
  y: number;
  at: number;
  stopped = false;

  constructor(kind: PointerKind, target: StageNode, x: number, y: number, at: number) {
    this.kind = kind;
    this.target = this.current = target;
    this.x = x;
    this.y = y;
    this.at = at;
  }

  stop(): void {
    this.stopped = true;
  }
}

/**
 * The finger or mouse. Points are design pixels from the screen's top left corner. A press chooses its
 * target; whoever hears of the press hears of exactly one end of it, "release" for a tap and
 * "releaseOutside" for anything else, and only a tap makes a click.
 */
export class Pointer {
  /**
   * When the finger did what is dealt with now. A frame that comes late deals with several presses, which were not
   * made at once.
   */
  at = -Infinity;
  private readonly resting = { from: -Infinity, ms: 0 };
  /** When a finger last went down. */
  pressedAt = -Infinity;
  /** Called after a click has gone all its way, with the nodes that it passed from the target outwards. */
  afterClick: (way: readonly StageNode[]) => void = () => {};

  private target: StageNode | undefined;
  /** Who hears of the moves and the end of this press. */
  private listeners: StageNode[] = [];
  private isTap = false;
  private isCaptured = false;
  private startX = 0;
  private startY = 0;
  private readonly moved = new Notice('move', stage, 0, 0, -Infinity);

  /** Where on the screen a finger last went down. */
  get pressedPoint(): Readonly<Point> {
    return { x: this.startX, y: this.startY };
  }

  /** For some milliseconds nothing is pressed or clicked; the stage still hears when a finger goes up. */
  rest(ms: number): void {
    this.resting.from = this.at;
    this.resting.ms = ms;
  }

  /** Whether a press at a time counts. */
  takes(at = clock.now): boolean {
    const { from, ms } = this.resting;
    return at < from || at >= from + ms;
  }

  press(x: number, y: number, at = clock.now): void {
    this.at = at;
    this.cancel(at);
    const takes = this.takes(at);
    this.pressedAt = clock.now;
    const { target, area } = hitTest(stage, x, y);
    if (!target && !liesUnder(stage, x, y)) return;
    this.target = target ?? stage;
    this.startX = this.moved.x = x;
    this.startY = this.moved.y = y;
    this.moved.at = at;
    this.isTap = takes;
    this.isCaptured = false;
    this.listeners = takes ? wayOut(this.target) : [stage];
    if (!takes) return;
    // An area in whose gap the finger lies scrolls, though the tap belongs to what is behind it.
    if (area) this.listeners.unshift(...wayOut(area).filter((node) => !this.listeners.includes(node)));
    this.pass(new Notice('press', this.target, x, y, at));
  }

  move(x: number, y: number, at = clock.now): void {
    const { target, moved } = this;
    if (!target) return;
    moved.target = target;
    moved.x = x;
    moved.y = y;
    moved.at = at;
    moved.stopped = false;
    this.pass(moved);
    if (this.isTap && !this.isOn(target, x, y)) this.isTap = false;
    if (!this.isTap && !this.isCaptured) this.keep((node) => liesUnder(node, x, y));
  }

  release(x: number, y: number, at = clock.now): void {
    this.at = at;
    const { target } = this;
    if (!target) return;
    const way = wayOut(target);
    const taps = this.isTap && this.isOn(target, x, y) && isOpen(target);
    this.end(taps ? 'release' : 'releaseOutside', x, y, at);
    if (!taps || target.destroyed) return;
    deliver(new Notice('click', target, x, y, at), way);
    this.afterClick(way);
  }

  /** The mouse wheel or touchpad. The innermost area that can go on in its direction takes it. */
  wheel(x: number, y: number, down: number, across = 0): void {
    if (!this.takes() || this.target) return;
    const { target, area } = hitTest(stage, x, y);
    const nodes = [area, target].flatMap((node) => (node ? wayOut(node) : []));
    nodes.some((node) => node.turnWheel(down, across));
  }

  /** The finger is lost, for example to the system. */
  cancel(at = clock.now): void {
    this.end('releaseOutside', this.startX, this.startY, at);
  }

  /** For scrolling: the rest of this press belongs to the node alone, and no click follows. */
  capture(node: StageNode): void {
    this.isTap = false;
    this.isCaptured = true;
    this.keep((one) => one === node);
  }

  /** Tells the way outwards, up to a scrolling area that takes the press over. */
  private pass(notice: Notice): void {
    const { listeners } = this;
    for (const node of listeners) if (listeners === this.listeners) tell(node, notice);
  }

  private end(kind: PointerKind, x: number, y: number, at: number): void {
    const { target, listeners } = this;
    if (!target) return;
    this.target = undefined;
    this.listeners = [];
    deliver(new Notice(kind, target, x, y, at), listeners);
  }

  /** The others hear the end of the press now; the stage always hears the true end. */
  private keep(stays: (node: StageNode) => boolean): void {
    const { target, listeners } = this;
    if (!target) return;
    this.listeners = listeners.filter((node) => node === stage || stays(node));
    const others = listeners.filter((node) => !this.listeners.includes(node));
    deliver(new Notice('releaseOutside', target, this.moved.x, this.moved.y, this.moved.at), others);
  }

  private isOn(target: StageNode, x: number, y: number): boolean {
    return isSlip(Math.hypot(x - this.startX, y - this.startY)) || liesUnder(target, x, y);
  }
}

/** The node and all that hold it, up to the stage. */
function wayOut(from: StageNode): StageNode[] {
  const way: StageNode[] = [];
  for (let node: StageNode | null = from; node; node = node.parent) way.push(node);
  return way;
}

function isOpen(node: StageNode): boolean {
  return (
    node.staged && wayOut(node).every((one) => one.visible && !one.disabled && one.mouseEnabled !== false)
  );
}

/**
 * A node answers itself before its listeners do. Stopping a notice keeps it from the listeners further out;
 * the nodes there still answer, except to a click.
 */
function tell(node: StageNode, notice: Notice): void {
  if (node.destroyed) return;
  notice.current = node;
  try {
    if (!notice.stopped || notice.kind !== 'click') node.handlePointer(notice);
    if (!notice.stopped) node.emit(notice.kind, notice);
  } catch (error) {
    faults.report(error);
  }
}

function deliver(notice: Notice, way: readonly StageNode[]): void {
  for (const node of way) tell(node, notice);
}

export const pointer = new Pointer();
