import { clock } from '../clock/Clock';
import type { Callback } from '../clock/Timers';
import type { Lead } from '../clock/Tween';
import { Change, type Drawn, drawing, Grey } from '../draw/drawing';
import type { Piece, SizeGrid } from '../draw/pieces';
import { insertAt, takeOut } from '../lists';
import { type HitArea, Matrix, type Point, RADIANS, type Transform } from './geometry';
import { NodeEvents } from './NodeEvents';
import { Pose } from './Pose';
import type { PointerNotice } from '../input/PointerNotice';

/** Distances to the parent's edges or centre; NaN where a key is not set. */
interface Anchorage {
  left: number;
  right: number;
  top: number;
  bottom: number;
  centerX: number;
  centerY: number;
}

const NONE: readonly StageNode[] = [];
const NO_PIECES: readonly Piece[] = [];

/** Grid written as "top,right,bottom,left", the way layouts give it. */
export function parseGrid(text: string): SizeGrid | undefined {
  const [top, right, bottom, left] = text.split(',').map(Number);
  return top >= 0 && right >= 0 && bottom >= 0 && left >= 0 ? [top, right, bottom, left] : undefined;
}

/**
 * A thing on the stage. Nodes know their place, size, children and life; the drawing library is behind
 * `drawing` and sees them only when something changed. Fields must never be named like a stored value of
 * a model, because models write their values into screen members of the same name.
 */
export class StageNode {
  name = '';
  /** The record that a list gives to its cell. */
  dataSource: unknown;
  mouseThrough = false;
  /** Unset: the node takes clicks when it is a control or has a pointer listener. */
  mouseEnabled: boolean | undefined = undefined;
  hitArea: HitArea | undefined = undefined;
  /** The name under which the layout's screen holds this node. */
  member = '';

  private _parent: StageNode | null = null;
  private _children: StageNode[] | undefined;
  private _events: NodeEvents | undefined;
  private _anchorage: Anchorage | undefined;
  private readonly _pose = new Pose();
  private _visible = true;
  private _layoutEnabled = true;
  private _gray = false;
  private _disabled = false;
  private _blendMode = '';
  private _mask: StageNode | null = null;
  private _clips = false;
  private _awake = false;
  private _staged = false;
  private _destroyed = false;
  private _sizeRead = false;
  private _changes = 0;
  private _drawn: Drawn | undefined;

  /** Size found by `measure`; counts where no size was set. */
  protected measuredWidth = 0;
  protected measuredHeight = 0;

  // ---- life

  /** Called once, at the first entry to the stage. */
  onAwake(): void {}
  /** Called at every entry to the stage, after the children's. */
  onEnable(): void {}
  onDisable(): void {}
  onDestroy(): void {}

  get destroyed(): boolean {
    return this._destroyed;
  }

  /** True while the node hangs on the stage, visible or not. */
  get staged(): boolean {
    return this._staged;
  }

  /** For the stage itself. */
  protected beStage(): void {
    this._staged = true;
  }

  destroy(destroyChildren = true): void {
    if (this._destroyed) return;
    this.detach();
    this._destroyed = true;
    const children = this._children?.slice() ?? NONE;
    for (const child of children) {
      if (destroyChildren) child.destroy();
      else child.detach();
    }
    this.onDestroy();
    this._events?.clear();
    clock.timers.clearAll(this);
    this._drawn?.destroy();
    this._drawn = undefined;
  }

  private enter(): void {
    this._staged = true;
    if (this._children) for (const child of this._children.slice()) if (child._parent === this) child.enter();
    if (!this._staged) return;
    if (!this._awake) {
      this._awake = true;
      this.onAwake();
    }
    if (this._staged) this.onEnable();
  }

  private leave(): void {
    if (!this._staged) return;
    if (this._children) for (const child of this._children.slice()) child.leave();
    this._staged = false;
    this.onDisable();
  }

  // ---- tree

  get parent(): StageNode | null {
    return this._parent;
  }

  /** The children in drawing order. */
  get children(): readonly StageNode[] {
    return this._children ?? NONE;
  }

  /** Adds a child on top, or moves it there. */
  add<T extends StageNode>(child: T): T {
    return this.insert(child, this.children.length);
  }

  /** Adds a child at a place in the drawing order, or moves it there. */
  insert<T extends StageNode>(child: T, position: number): T {
    if (this._destroyed || child._destroyed) return child;
    const old = child._parent;
    if (old === this) this.take(child);
    else if (old) child.detach();
    const list = (this._children ??= []);
    insertAt(list, this.placeFor(child, position), child);
    child._parent = this;
    this.redraw(Change.children);
    if (old === this) {
      this.childrenChanged();
      return child;
    }
    child.place();
    this.childrenChanged();
    if (this._staged) child.enter();
    return child;
  }

  /** Takes the node off its parent; it stays usable. */
  detach(): void {
    const parent = this._parent;
    if (!parent) return;
    parent.take(this);
    this._parent = null;
    parent.redraw(Change.children);
    this.leave();
    parent.childrenChanged();
  }

  detachChildren(): void {
    for (const child of this.children.slice()) child.detach();
  }

  destroyChildren(): void {
    for (const child of this.children.slice()) child.destroy();
  }

  childNamed(name: string): StageNode | undefined {
    return this.children.find((child) => child.name === name);
  }

  contains(node: StageNode | null): boolean {
    for (let at = node; at; at = at._parent) if (at === this) return true;
    return false;
  }

  get zOrder(): number {
    return this._pose.zOrder;
  }

  /** Siblings are drawn in ascending order, equal ones in the order of the list. */
  set zOrder(order: number) {
    if (order === this._pose.zOrder) return;
    this._pose.zOrder = order;
    const parent = this._parent;
    if (!parent) return;
    const position = parent._children!.indexOf(this);
    parent.take(this);
    insertAt(parent._children!, parent.placeFor(this, position), this);
    parent.redraw(Change.children);
  }

  private take(child: StageNode): void {
    takeOut(this._children!, child);
  }

  /** The wished position, moved as far as the drawing order demands. */
  private placeFor(child: StageNode, position: number): number {
    const list = this._children!;
    const { zOrder } = child._pose;
    let at = Math.max(0, Math.min(position, list.length));
    while (at > 0 && list[at - 1]._pose.zOrder > zOrder) at--;
    while (at < list.length && list[at]._pose.zOrder < zOrder) at++;
    return at;
  }

  // ---- place and size

  get x(): number {
    return this._pose.x;
  }
  set x(x: number) {
    if (x === this._pose.x) return;
    this._pose.x = x;
    this.moved();
  }

  get y(): number {
    return this._pose.y;
  }
  set y(y: number) {
    if (y === this._pose.y) return;
    this._pose.y = y;
    this.moved();
  }

  moveTo(x: number, y: number): void {
    if (x === this._pose.x && y === this._pose.y) return;
    this._pose.x = x;
    this._pose.y = y;
    this.moved();
  }

  /** For tweens: what the setters of these names do, but all at once and without a box for each fraction. */
  followLeads(leads: readonly Lead[]): void {
    const pose = this._pose;
    let changes = 0;
    for (const { key, value, live } of leads) {
      if (!live) continue;
      switch (key) {
        case 'x':
          pose.x = value;
          changes |= Change.position;
          break;
        case 'y':
          pose.y = value;
          changes |= Change.position;
          break;
        case 'scaleX':
          pose.scaleX = value;
          changes |= Change.place;
          break;
        case 'scaleY':
          pose.scaleY = value;
          changes |= Change.place;
          break;
        case 'alpha':
          pose.alpha = value;
          changes |= Change.look;
          break;
        default:
          (this as unknown as Record<string, number>)[key] = value;
      }
    }
    if (changes === 0) return;
    this.redraw(changes);
    const parent = this._parent;
    if (changes & Change.position && parent?._sizeRead) parent.contentChanged();
    if (!(changes & Change.place)) return;
    if (this._anchorage) this.place();
    parent?.childrenChanged();
  }

  /** The set width, or what the content needs. */
  get width(): number {
    if (this._pose.width >= 0 || this._pose.width < 0) return this._pose.width;
    this.needSize();
    return this.measuredWidth;
  }
  /** NaN gives the size back to the content. */
  set width(width: number) {
    if (Object.is(width, this._pose.width)) return;
    this._pose.width = width;
    this.resized();
  }

  get height(): number {
    if (this._pose.height >= 0 || this._pose.height < 0) return this._pose.height;
    this.needSize();
    return this.measuredHeight;
  }
  set height(height: number) {
    if (Object.is(height, this._pose.height)) return;
    this._pose.height = height;
    this.resized();
  }

  setSize(width: number, height: number): void {
    if (Object.is(width, this._pose.width) && Object.is(height, this._pose.height)) return;
    this._pose.width = width;
    this._pose.height = height;
    this.resized();
  }

  get widthIsSet(): boolean {
    return !Number.isNaN(this._pose.width);
  }

  get heightIsSet(): boolean {
    return !Number.isNaN(this._pose.height);
  }

  get scaleX(): number {
    return this._pose.scaleX;
  }
  set scaleX(scale: number) {
    if (scale === this._pose.scaleX) return;
    this._pose.scaleX = scale;
    this.reshaped();
  }

  get scaleY(): number {
    return this._pose.scaleY;
  }
  set scaleY(scale: number) {
    if (scale === this._pose.scaleY) return;
    this._pose.scaleY = scale;
    this.reshaped();
  }

  /** Both scales in one. */
  get scale(): number {
    return this._pose.scaleX;
  }
  set scale(scale: number) {
    this.scaleX = scale;
    this.scaleY = scale;
  }

  /** Degrees, clockwise. */
  get rotation(): number {
    return this._pose.rotation;
  }
  set rotation(degrees: number) {
    if (degrees === this._pose.rotation) return;
    this._pose.rotation = degrees;
    this.redraw(Change.place);
  }

  get skewX(): number {
    return this._pose.skewX;
  }
  set skewX(degrees: number) {
    this._pose.skewX = degrees;
    this.redraw(Change.place);
  }

  get skewY(): number {
    return this._pose.skewY;
  }
  set skewY(degrees: number) {
    this._pose.skewY = degrees;
    this.redraw(Change.place);
  }

  /** The point that `x` and `y` place, about which the node scales and turns. */
  get pivotX(): number {
    return this._pose.anchorX >= 0 || this._pose.anchorX < 0
      ? this._pose.anchorX * this.width
      : this._pose.pivotX;
  }
  set pivotX(x: number) {
    this._pose.pivotX = x;
    this._pose.anchorX = NaN;
    this.reshaped();
  }

  get pivotY(): number {
    return this._pose.anchorY >= 0 || this._pose.anchorY < 0
      ? this._pose.anchorY * this.height
      : this._pose.pivotY;
  }
  set pivotY(y: number) {
    this._pose.pivotY = y;
    this._pose.anchorY = NaN;
    this.reshaped();
  }

  /** The pivot as a fraction of the size; it follows the size. */
  get anchorX(): number {
    return this._pose.anchorX;
  }
  set anchorX(fraction: number) {
    this._pose.anchorX = fraction;
    this.reshaped();
  }

  get anchorY(): number {
    return this._pose.anchorY;
  }
  set anchorY(fraction: number) {
    this._pose.anchorY = fraction;
    this.reshaped();
  }

  get left(): number {
    return this._anchorage?.left ?? NaN;
  }
  set left(distance: number) {
    this.anchorAt('left', distance);
  }

  get right(): number {
    return this._anchorage?.right ?? NaN;
  }
  set right(distance: number) {
    this.anchorAt('right', distance);
  }

  get top(): number {
    return this._anchorage?.top ?? NaN;
  }
  set top(distance: number) {
    this.anchorAt('top', distance);
  }

  get bottom(): number {
    return this._anchorage?.bottom ?? NaN;
  }
  set bottom(distance: number) {
    this.anchorAt('bottom', distance);
  }

  get centerX(): number {
    return this._anchorage?.centerX ?? NaN;
  }
  set centerX(distance: number) {
    this.anchorAt('centerX', distance);
  }

  get centerY(): number {
    return this._anchorage?.centerY ?? NaN;
  }
  set centerY(distance: number) {
    this.anchorAt('centerY', distance);
  }

  private anchorAt(key: keyof Anchorage, distance: number): void {
    const anchorage = (this._anchorage ??= {
      left: NaN,
      right: NaN,
      top: NaN,
      bottom: NaN,
      centerX: NaN,
      centerY: NaN,
    });
    anchorage[key] = distance ?? NaN;
    this.place();
  }

  /** Takes the place that the relative keys demand. */
  private place(): void {
    const keys = this._anchorage;
    const parent = this._parent;
    if (!keys || !parent) return;
    const { left, right, top, bottom, centerX, centerY } = keys;
    const room = parent.roomWidth;
    const tall = parent.roomHeight;
    const sx = Math.abs(this._pose.scaleX) || 1;
    const sy = Math.abs(this._pose.scaleY) || 1;
    if (left === left && right === right) this.width = Math.max(0, (room - left - right) / sx);
    if (top === top && bottom === bottom) this.height = Math.max(0, (tall - top - bottom) / sy);

    const pivotX = this.pivotX * sx;
    const pivotY = this.pivotY * sy;
    let { x, y } = this._pose;
    if (left === left) x = left + pivotX;
    else if (right === right) x = room - right - this.width * sx + pivotX;
    else if (centerX === centerX) x = (room - this.width * sx) / 2 + centerX + pivotX;
    if (top === top) y = top + pivotY;
    else if (bottom === bottom) y = tall - bottom - this.height * sy + pivotY;
    else if (centerY === centerY) y = (tall - this.height * sy) / 2 + centerY + pivotY;
    this.moveTo(x, y);
  }

  /** The size that relative keys of the children refer to. */
  protected get roomWidth(): number {
    return this.width;
  }

  protected get roomHeight(): number {
    return this.height;
  }

  /** Finds the size of the content. A child with relative keys counts with its distances, not its place. */
  protected measure(): void {
    let width = 0;
    let height = 0;
    for (const child of this.children) {
      if (child === this._mask) continue;
      const keys = child._anchorage;
      const wide = child.width * Math.abs(child._pose.scaleX);
      const tall = child.height * Math.abs(child._pose.scaleY);
      if (keys) {
        width = Math.max(width, wide + beside(keys.left, keys.right, keys.centerX));
        height = Math.max(height, tall + beside(keys.top, keys.bottom, keys.centerY));
      }
      if (!keys || free(keys.left, keys.right, keys.centerX)) {
        width = Math.max(width, child._pose.x - child.pivotX * child._pose.scaleX + wide);
      }
      if (!keys || free(keys.top, keys.bottom, keys.centerY)) {
        height = Math.max(height, child._pose.y - child.pivotY * child._pose.scaleY + tall);
      }
    }
    this.measuredWidth = width;
    this.measuredHeight = height;
  }

  private needSize(): void {
    if (this._sizeRead) return;
    this._sizeRead = true;
    this.measure();
  }

  /** To be called when the content, and so perhaps an unset size, changed. */
  protected contentChanged(): void {
    // Nobody has read the size since the last change, so nothing depends on it yet.
    if (!this._sizeRead) return;
    this._sizeRead = false;
    if (this._pose.width !== this._pose.width || this._pose.height !== this._pose.height) this.resized();
  }

  /** A child came, went, moved or changed its size. Boxes line up their children here. */
  protected childrenChanged(): void {
    this.contentChanged();
  }

  private moved(): void {
    this.redraw(Change.position);
    const parent = this._parent;
    if (parent && parent._sizeRead) parent.contentChanged();
  }

  /** Scale or pivot changed. */
  private reshaped(): void {
    this.redraw(Change.place);
    if (this._anchorage) this.place();
    this._parent?.childrenChanged();
  }

  /** The size changed: everything that hangs on it follows at once. */
  protected resized(): void {
    const anchored = this._pose.anchorX === this._pose.anchorX || this._pose.anchorY === this._pose.anchorY;
    this.redraw(anchored ? Change.place | Change.pieces : Change.pieces);
    if (this._anchorage) this.place();
    if (this._children) for (const child of this._children) if (child._anchorage) child.place();
    this._parent?.childrenChanged();
    if (this._events?.has('resize')) this.emit('resize');
  }

  /** Writes how this node's points lie in its parent. */
  readMatrix<T extends Transform>(to: T): T {
    const { x, y, scaleX: sx, scaleY: sy, rotation, skewX, skewY } = this._pose;
    if (rotation === 0 && skewX === 0 && skewY === 0) {
      to.a = sx;
      to.b = 0;
      to.c = 0;
      to.d = sy;
    } else {
      const turnY = (rotation + skewY) * RADIANS;
      const turnX = (rotation - skewX) * RADIANS;
      to.a = Math.cos(turnY) * sx;
      to.b = Math.sin(turnY) * sx;
      to.c = -Math.sin(turnX) * sy;
      to.d = Math.cos(turnX) * sy;
    }
    const { pivotX, pivotY } = this;
    to.tx = x - (to.a * pivotX + to.c * pivotY);
    to.ty = y - (to.b * pivotX + to.d * pivotY);
    return to;
  }

  /** Changes a point of this node into the stage's point. */
  toStage<T extends Point>(point: T): T {
    for (let node: StageNode = this; node._parent; node = node._parent) node.readMatrix(scratch).apply(point);
    return point;
  }

  /** Changes a point of the stage into this node's point. */
  fromStage<T extends Point>(point: T): T {
    if (!this._parent) return point;
    this._parent.fromStage(point);
    this.readMatrix(scratch).undo(point);
    return point;
  }

  // ---- look

  get visible(): boolean {
    return this._visible;
  }
  set visible(visible: boolean) {
    if (visible === this._visible) return;
    this._visible = visible;
    this.redraw(Change.look);
  }

  /** False: left out when its parent lines up its children. */
  get layoutEnabled(): boolean {
    return this._layoutEnabled;
  }
  set layoutEnabled(enabled: boolean) {
    if (enabled === this._layoutEnabled) return;
    this._layoutEnabled = enabled;
    this._parent?.childrenChanged();
  }

  /** Something lies over it, so that it is not drawn, but it stays as visible as it was. */
  get isCovered(): boolean {
    return false;
  }

  get alpha(): number {
    return this._pose.alpha;
  }
  set alpha(alpha: number) {
    if (alpha === this._pose.alpha) return;
    this._pose.alpha = alpha;
    this.redraw(Change.look);
  }

  /** Grey look only; the subtree still takes input. */
  get gray(): boolean {
    return this._gray;
  }
  set gray(gray: boolean) {
    if (gray === this._gray) return;
    this._gray = gray;
    this.redraw(Change.look);
  }

  get greyness(): Grey {
    return this._gray || this._disabled ? Grey.plain : Grey.none;
  }

  /** Grey and without input, the whole subtree. */
  get disabled(): boolean {
    return this._disabled;
  }
  set disabled(disabled: boolean) {
    if (disabled === this._disabled) return;
    this._disabled = disabled;
    this.redraw(Change.look);
  }

  /** "lighter" adds the light of this node to what lies below. */
  get blendMode(): string {
    return this._blendMode;
  }
  set blendMode(mode: string) {
    this._blendMode = mode ?? '';
    this.redraw(Change.look);
  }

  /**
   * Shows only what lies under this node's picture or shape. A mask without a parent becomes a child, so
   * that it has its place here; a replaced one leaves again.
   */
  get mask(): StageNode | null {
    return this._mask;
  }
  set mask(mask: StageNode | null) {
    mask ??= null;
    if (mask === this._mask) return;
    const old = this._mask;
    this._mask = mask;
    if (old?._parent === this) old.detach();
    if (mask && !mask._parent) this.add(mask);
    this.redraw(Change.mask);
  }

  /** Shows and hits only what lies inside the node's size. */
  get clips(): boolean {
    return this._clips;
  }
  set clips(clips: boolean) {
    this._clips = clips;
    this.redraw(Change.mask);
  }

  /** How much still shows above a node that clips. */
  get overhang(): number {
    return 0;
  }

  /** The same at its left and right. */
  get overhangBeside(): number {
    return 0;
  }

  /** Pixels at the upper edge of a node that clips, over which its children fade out. */
  get softTop(): number {
    return 0;
  }

  /** The same at its other edges. */
  get softBottom(): number {
    return 0;
  }

  get softLeft(): number {
    return 0;
  }

  get softRight(): number {
    return 0;
  }

  /** What the node itself draws. */
  get pieces(): readonly Piece[] {
    return NO_PIECES;
  }

  /** Notes what changed since the last frame. A node that was never drawn is read whole when it is. */
  protected redraw(changes: number): void {
    if (this._drawn === undefined) return;
    if (this._changes === 0) drawing.add(this);
    this._changes |= changes;
  }

  /** False until the painter has asked for it. */
  protected get isDrawn(): boolean {
    return this._drawn !== undefined;
  }

  /** For the drawing: hands the changes over. */
  draw(): void {
    const changes = this._changes;
    this._changes = 0;
    this._drawn?.update(changes);
  }

  /** For the painter, which asks for the children of visible nodes only. */
  get drawn(): Drawn {
    return (this._drawn ??= drawing.create(this));
  }

  // ---- input

  /** Buttons, check boxes and inputs take clicks without being told to. */
  protected get clickable(): boolean {
    return false;
  }

  /** Lists, panels and the like are never the target of a click. */
  protected get hollow(): boolean {
    return false;
  }

  takesClicks(): boolean {
    if (this.hollow || this.mouseThrough) return false;
    if (this.mouseEnabled !== undefined) return this.mouseEnabled;
    return (
      this.clickable || (this._events !== undefined && POINTER_EVENTS.some((type) => this._events!.has(type)))
    );
  }

  /** Whether it is a control with a name that its screen answers to, rather than the ground around one. */
  isAimedAt(): boolean {
    return this.name !== '' && this.takesClicks() && (this.mouseEnabled === true || this.clickable);
  }

  /** The platform's own answer to the pointer; runs before listeners and survives `offAll`. */
  handlePointer(_notice: PointerNotice): void {}

  /** The mouse wheel turned over the node. True when the node moved its content by it. */
  turnWheel(_down: number, _across: number): boolean {
    return false;
  }

  // ---- events

  on(type: string, owner: unknown, callback: Callback): this {
    (this._events ??= new NodeEvents()).add(type, callback, owner, false);
    return this;
  }

  once(type: string, owner: unknown, callback: Callback): this {
    (this._events ??= new NodeEvents()).add(type, callback, owner, true);
    return this;
  }

  off(type: string, owner: unknown, callback: Callback): void {
    this._events?.remove(type, callback, owner);
  }

  /** Drops all listeners, or those of one type. */
  offAll(type?: string): void {
    this._events?.clear(type);
  }

  hasListener(type: string): boolean {
    return this._events?.has(type) ?? false;
  }

  emit(type: string, ...args: unknown[]): void {
    this._events?.emit(type, args);
  }
}

/** The pointer events that listeners can ask for. */
export const POINTER_EVENTS = ['press', 'release', 'releaseOutside', 'click'] as const;

const scratch = new Matrix();

const free = (near: number, far: number, centre: number): boolean =>
  near !== near && far !== far && centre !== centre;

/** Room that a child with relative keys needs beside its own size. */
function beside(near: number, far: number, centre: number): number {
  if (near === near) return near + (far === far ? far : 0);
  if (far === far) return far;
  return centre === centre ? Math.abs(centre) * 2 : -Infinity;
}
