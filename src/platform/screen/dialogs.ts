import { clock } from '../clock/Clock';
import { backOut } from '../clock/ease';
import { guard } from '../clock/guard';
import { tween } from '../clock/Tween';
import { pointer } from '../input/Pointer';
import { fetchLayout } from '../layout/layoutFiles';
import { StageNode } from '../node/StageNode';
import { Layer, stage } from '../stage/Stage';
import { BaseDialog } from './BaseDialog';
import { createScreen } from './createScreen';
import { type Stay, TapPatch } from './TapPatch';
import { Veil } from './Veil';

/** A click on a control with one of these names closes its dialog. */
export const CLOSING = new Set(['close', 'cancel', 'sure', 'yes', 'ok']);

interface Order {
  url: string;
  closeOthers: boolean;
  params: unknown;
}

const OPENING = { ms: 220, scale: 0.86 };
/** A finger on its way to what has just gone lands so much later. */
const AIMED = 500;
/** A finger that was down so lately may still be tapping. */
const JUST_TAPPED = 1000;

/**
 * The layer of the dialogs, and their manager. Opening and closing run all hooks before they return; the
 * event "closed" tells that a dialog is gone.
 */
export class Dialogs extends StageNode {
  private readonly shown: BaseDialog[] = [];
  /** What is on its way. */
  private readonly ordered = new Set<Order>();
  private readonly veil = new Veil();
  /** Takes the taps that were meant for what has just gone by itself. */
  private readonly catcher = new Veil();
  private readonly patch = new TapPatch();

  constructor() {
    super();
    this.name = 'dialogs';
    this.zOrder = Layer.dialogs;
    this.left = this.right = 0;
    this.catcher.alpha = 0;
    this.coverFrom(0);
  }

  /** Covers the whole screen although the stage begins further down: `y` is the screen's top on the stage. */
  coverFrom(y: number): void {
    this.top = y;
    this.bottom = -y;
  }

  /** Number of open dialogs, indicators included. */
  get count(): number {
    return this.shown.length;
  }

  /** From the lowest to the topmost. */
  get all(): readonly BaseDialog[] {
    return this.shown;
  }

  /** Whether a dialog keeps the player from a node further down. Indicators only do so for a moment. */
  hides(node: StageNode): boolean {
    return this.shown.findIndex((dialog) => dialog.contains(node)) < this.topModal;
  }

  /** Whether an indicator keeps presses from the game. */
  get isBusy(): boolean {
    return this.shown.some((dialog) => dialog.isIndicator);
  }

  /** The topmost dialog that is no indicator. */
  get topmost(): BaseDialog | undefined {
    return this.shown.findLast((dialog) => !dialog.isIndicator);
  }

  /**
   * Opens a new dialog from its layout, on a later frame. `done` hears nothing when that fails. Until then the same
   * order counts once: two taps may come in one frame, and on a slow line people tap again.
   */
  open(
    url: string,
    closeOthers = false,
    params?: unknown,
    done: (dialog: BaseDialog | undefined) => void = () => {},
  ): void {
    const order: Order = { url, closeOthers, params };
    // Files that were out of reach are tried again at once when somebody asks for them.
    if ([...this.ordered].some((earlier) => isSame(earlier, order))) return fetchLayout(url);
    this.ordered.add(order);
    createScreen(
      url,
      BaseDialog,
      (dialog) => this.show(dialog, closeOthers, params),
      (dialog) => {
        this.ordered.delete(order);
        done(dialog);
      },
    );
  }

  /** Opens a dialog, or brings an open one to the top. */
  show(dialog: BaseDialog, closeOthers = false, params?: unknown, withEffect = true): void {
    if (closeOthers) this.closeAll(dialog);
    this.forget(dialog);
    this.shown.push(dialog);
    dialog.keeper = this;
    if (dialog.isPopupCenter) centre(dialog);
    this.add(dialog);
    this.arrange();
    dialog.onOpened(params);
    const grows = withEffect && dialog.isShowEffect && stage.display !== 'none';
    if (grows && dialog.staged) grow(dialog);
  }

  close(dialog: BaseDialog, kind = ''): void {
    if (dialog.keeper !== this) return;
    this.forget(dialog);
    dialog.detach();
    guard(dialog, () => dialog.onClosed(kind));
    if (!dialog.isIndicator) dialog.destroy();
    this.emit('closed', dialog);
  }

  /** Closes a dialog whose time is over. A tap that was aimed at it hits nothing behind it. */
  expire(dialog: BaseDialog): void {
    if (dialog.keeper !== this) return;
    this.close(dialog);
    this.catchLateTaps();
  }

  /** For what goes by itself: a tap that was aimed at it hits nothing that comes in its place. */
  catchLateTaps(): void {
    this.add(this.catcher);
    clock.timers.once(AIMED, this.catcher, this.catcher.detach);
  }

  /** Closes a dialog at a tap. What lies behind it hears nothing when the finger taps on. */
  closeTapped(dialog: BaseDialog, stay?: Stay): void {
    if (dialog.keeper !== this) return;
    this.coverFinger(stay);
    this.close(dialog);
  }

  /**
   * What comes to lie under the finger hears nothing when it taps on. A dialog that asks or sells at one tap covers it
   * briefly when it opens. The time counts from now, however long ago the finger has tapped. With `only`, nothing else
   * is covered.
   */
  coverFinger(stay: Stay = 'usual', only?: StageNode): void {
    this.patch.lay(this, stay, clock.frameTime, only);
  }

  /** For what comes in its own time: a finger that is tapping then is covered briefly, and a calm one is heard at once. */
  coverBusyFinger(): void {
    if (clock.now - pointer.pressedAt < JUST_TAPPED) this.coverFinger('brief');
  }

  /**
   * Where the next tap would take much that nobody has chosen: however long a finger taps on, it is heard when it has
   * rested for a second, which counts from its last tap.
   */
  coverUntilRest(stay: 'untilRest' | 'untilRestNarrow' = 'untilRest'): void {
    this.patch.lay(this, stay, pointer.pressedAt);
  }

  /** Closes all dialogs from the top down. Those that open meanwhile stay, and so do indicators. */
  closeAll(except?: BaseDialog): void {
    this.closeThose((dialog) => dialog !== except);
  }

  /** Remembers what is open, and closes it when the result is called. Dialogs that have opened since stay. */
  toClose(): () => void {
    const present = new Set(this.shown);
    return () => this.closeThose((dialog) => present.has(dialog));
  }

  closeGroup(group: string): void {
    this.closeThose((dialog) => dialog.group === group);
  }

  /** Takes a dialog off the list. */
  forget(dialog: BaseDialog): void {
    if (dialog.keeper !== this) return;
    dialog.keeper = undefined;
    this.shown.splice(this.shown.indexOf(dialog), 1);
    this.arrange();
  }

  private closeThose(goes: (dialog: BaseDialog) => boolean): void {
    const going = this.shown.filter((dialog) => !dialog.isIndicator && goes(dialog));
    for (const dialog of going.reverse()) this.close(dialog);
  }

  /** After every change of what is shown. */
  private arrange(): void {
    this.coverOthers();
    this.placeVeil();
  }

  /** Under the topmost modal dialog. */
  private placeVeil(): void {
    const modal = this.shown.findLast((dialog) => dialog.isModal && dialog.parent === this);
    this.veil.detach();
    if (!modal) return;
    this.veil.alpha = modal.veilAlpha;
    this.veil.zOrder = modal.zOrder;
    this.insert(this.veil, this.children.indexOf(modal));
  }

  /** The frame of a dialog that lies under another one would peek out around it. */
  private coverOthers(): void {
    const top = this.topModal;
    for (const [place, dialog] of this.shown.entries()) dialog.isCovered = place < top;
  }

  private get topModal(): number {
    return this.shown.findLastIndex((dialog) => dialog.isModal && !dialog.isIndicator);
  }
}

function isSame(one: Order, other: Order): boolean {
  return one.url === other.url && one.closeOthers === other.closeOthers && isAlike(one.params, other.params);
}

/** Each tap brings its own record with the same content. Lists in it that come from different answers differ. */
function isAlike(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (typeof one !== 'object' || typeof other !== 'object' || !one || !other) return false;
  const fields = new Map(Object.entries(one));
  const others = Object.entries(other);
  return fields.size === others.length && others.every(([name, value]) => fields.get(name) === value);
}

function centre(dialog: BaseDialog): void {
  if (Number.isNaN(dialog.left) && Number.isNaN(dialog.right)) dialog.centerX = 0;
  if (Number.isNaN(dialog.top) && Number.isNaN(dialog.bottom)) dialog.centerY = 0;
}

function grow(dialog: BaseDialog): void {
  const { scaleX, scaleY, alpha } = dialog;
  const { ms } = OPENING;
  dialog.scaleX = scaleX * OPENING.scale;
  dialog.scaleY = scaleY * OPENING.scale;
  dialog.alpha = 0;
  tween(dialog, { scaleX, scaleY }, { ms, ease: backOut });
  tween(dialog, { alpha }, { ms: ms / 2 });
}

export const dialogs = stage.add(new Dialogs());

pointer.afterClick = ([target, ...around]) => {
  if (!CLOSING.has(target.name)) return;
  const dialog = around.find((node) => node instanceof BaseDialog);
  if (dialog) dialogs.close(dialog, target.name);
};
