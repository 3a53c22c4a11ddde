import { clock } from '../clock/Clock';
import { Label } from '../controls/Label';
import { LineBox } from '../controls/LineBox';
import { FILLED, ScrollArea } from '../controls/ScrollArea';
import type { StageNode } from '../node/StageNode';

/** Room that a list keeps, for the words that stand in its place when it is empty. */
const LEAST_ROOM = 120;
/** Edges that are as close as this belong together. */
const CLOSE = 2;

/** Where a node stands in another: from its upper to its lower edge. */
interface Span {
  top: number;
  bottom: number;
}

/**
 * Takes the room below the last row of a list out of its dialog: grounds and frames behind the list become
 * lower, and what stands below it moves up. While the dialog is open it only grows again, so that no button
 * moves away under a finger.
 */
export class SnugHeight {
  private readonly lists: readonly ScrollArea[];
  /** What is taken out now. */
  private taken = 0;
  private fitted = false;

  constructor(private readonly dialog: StageNode) {
    this.lists = [...scrollingDown(dialog)];
  }

  follow(): void {
    for (const list of this.lists) list.on(FILLED, this, this.changed);
    this.readRoom();
  }

  /** Room below the rows of every list. Panels tell of a change only when their size was read after the last one. */
  private readRoom(): Map<ScrollArea, number> {
    return new Map(this.lists.map((list) => [list, -list.scrollRange(true)]));
  }

  private changed(): void {
    clock.timers.callLater(this, this.fit);
  }

  private fit(): void {
    const { dialog, taken } = this;
    if (dialog.destroyed) return;
    // Pages that are not open count too, so that the tabs stay where they are.
    const room = this.readRoom();
    const used = this.lists.filter(
      (list) => !list.keepsHeight && (isShown(list.parent, dialog) || room.get(list)! < list.height),
    );
    if (used.length === 0) return;
    const tallest = used.reduce((most, list) => (list.height > most.height ? list : most));
    const span = spanIn(dialog, tallest);
    const beside = used.filter((list) => overlap(spanIn(dialog, list), span));
    const free = Math.floor(Math.min(tallest.height - LEAST_ROOM, ...beside.map((list) => room.get(list)!)));
    const change = Math.max(-taken, this.fitted ? Math.min(0, free) : free);
    this.fitted = true;
    if (change === 0) return;
    this.taken += change;
    takeOut(change, span, dialog);
    dialog.height -= change;
  }
}

function* scrollingDown(node: StageNode): Generator<ScrollArea> {
  for (const child of node.children) {
    if (child instanceof ScrollArea) {
      if (child.vScrollBar) yield child;
    } else yield* scrollingDown(child);
  }
}

/** An empty list may be hidden for the words in its place, and has a say all the same. */
function isShown(holder: StageNode | null, within: StageNode): boolean {
  for (let at = holder; at && at !== within; at = at.parent) {
    if (!at.visible) return false;
  }
  return true;
}

const overlap = (one: Span, other: Span): boolean => one.top < other.bottom && other.top < one.bottom;

function spanOf(node: StageNode): Span {
  const scale = Math.abs(node.scaleY);
  const top = node.y - node.pivotY * scale;
  return { top, bottom: top + node.height * scale };
}

function spanIn(holder: StageNode, node: StageNode): Span {
  const span = spanOf(node);
  for (let at = node.parent; at && at !== holder; at = at.parent) {
    const { top } = spanOf(at);
    span.top += top;
    span.bottom += top;
  }
  return span;
}

/** Takes out of a dialog a strip in which nothing shows. */
export function takeStrip(dialog: StageNode, top: number, bottom: number): void {
  takeOut(bottom - top, { top, bottom }, dialog);
  dialog.height -= bottom - top;
}

/** Makes a node's content lower (or higher) at the lower edge of a list, wherever in it the list stands. */
function takeOut(height: number, list: Span, from: StageNode): void {
  const linesUp = from instanceof LineBox;
  for (const child of from.children) {
    const { top, bottom } = spanOf(child);
    const hangs = linesUp || !Number.isNaN(child.bottom) || !Number.isNaN(child.centerY);
    if (top <= list.top + CLOSE && bottom >= list.bottom - CLOSE) {
      if (!(child instanceof ScrollArea))
        takeOut(height, { top: list.top - top, bottom: list.bottom - top }, child);
      const stretches = !Number.isNaN(child.top) && !Number.isNaN(child.bottom);
      if (child.heightIsSet && !stretches) child.height -= height;
    } else if (hangs) continue;
    else if (bottom > list.bottom + CLOSE && top > list.top) child.y -= height;
    else if (child instanceof Label && top >= list.top) child.y -= height / 2;
  }
}
