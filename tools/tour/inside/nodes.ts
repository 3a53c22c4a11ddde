import { Button } from '../../../src/platform/controls/Button';
import { ChoiceRow } from '../../../src/platform/controls/ChoiceRow';
import { List } from '../../../src/platform/controls/List';
import { RichText } from '../../../src/platform/controls/RichText';
import { ScrollArea } from '../../../src/platform/controls/ScrollArea';
import { hitTest } from '../../../src/platform/input/hitTest';
import { Matrix, type Point } from '../../../src/platform/node/geometry';
import type { StageNode } from '../../../src/platform/node/StageNode';
import { Screen } from '../../../src/platform/screen/Screen';
import { stage } from '../../../src/platform/stage/Stage';
import { readMarkup } from '../../../src/platform/text/markup';
import { type Name, stepsOf, type Target } from '../Target';

/** Where on a node a finger tries, as shares of its size: the middle may lie under something else. */
const SPOTS = [0.5, 0.2, 0.8].flatMap((y) => [0.5, 0.2, 0.8].map((x) => ({ x, y })));

/** Anything higher is a page or a dialog. */
const CELL = 300;

const matrix = new Matrix();

/** The node and all that shows in it, in the order of drawing. */
export function shownIn(node: StageNode, found: StageNode[] = []): StageNode[] {
  if (!node.visible) return found;
  found.push(node);
  for (const child of node.children) shownIn(child, found);
  return found;
}

export function wayOut(node: StageNode): StageNode[] {
  return node.parent ? [node, ...wayOut(node.parent)] : [node];
}

export const plain = (markup: string): string =>
  readMarkup(markup)
    .map((run) => (run.kind === 'text' ? run.text : ''))
    .join('');

/** What a node says, without markup. */
export function wordsOf(node: StageNode): string {
  if (node instanceof RichText) return plain(node.innerHTML);
  const { text, label } = node as { text?: unknown; label?: unknown };
  const words = text ?? label;
  return typeof words === 'string' ? words : '';
}

export const titleOf = (node: StageNode): string => node.name || node.member || node.constructor.name;

/** The same for a button in every row of a list, and each time its screen opens. */
export function keyOf(node: StageNode): string {
  const screen = wayOut(node).find((one) => one instanceof Screen);
  return `${screen?.constructor.name}.${titleOf(node)}`;
}

export const says = (words: string, name: Name): boolean =>
  typeof name === 'string' ? words.includes(name) : name.test(words);

/** Those that are called so come before those that only mention it. */
function named(nodes: StageNode[], name: Name): StageNode[] {
  const called = nodes.filter(
    (node) =>
      node.name === name || node.member === name || node.constructor.name === name || wordsOf(node) === name,
  );
  const mention = (node: StageNode): boolean => wordsOf(node) !== '' && says(wordsOf(node), name);
  return [...called, ...nodes.filter((node) => mention(node) && !called.includes(node))];
}

function rowAt(list: List, index: number): StageNode[] {
  if (!list.cellAt(index)) list.scrollTo(index);
  const cell = list.cellAt(index);
  return cell ? [cell] : [];
}

function rowsWith(list: List, name: Name): StageNode[] {
  const inView = (): StageNode[] => list.cells.filter((cell) => named(shownIn(cell), name).length > 0);
  const before = list.scrollBar?.value ?? 0;
  for (let index = 0; index < list.length && inView().length === 0; index++) rowAt(list, index);
  if (inView().length === 0) list.scrollBar?.scrollTo(before);
  return inView();
}

function within(node: StageNode, step: Name | number, isLast: boolean): StageNode[] {
  if (typeof step === 'number') {
    if (node instanceof List) return rowAt(node, step);
    const child = node instanceof ChoiceRow ? node.buttonAt(step) : node.children.at(step);
    return child?.visible ? [child] : [];
  }
  if (!(node instanceof List)) return named(shownIn(node), step);
  const rows = rowsWith(node, step);
  return isLast ? rows.flatMap((row) => named(shownIn(row), step)) : rows;
}

export function find(target: Target): StageNode[] {
  const steps = stepsOf(target);
  return steps.reduce<StageNode[]>(
    (found, step, i) => found.flatMap((node) => within(node, step, i === steps.length - 1)),
    [stage],
  );
}

function onScreen(node: StageNode, spot: Point): Point {
  const point = node.toStage({ x: node.width * spot.x, y: node.height * spot.y });
  stage.readMatrix(matrix).apply(point);
  return point;
}

export function hitAt({ x, y }: Point): StageNode | undefined {
  const isInside = x >= 0 && y >= 0 && x < stage.width && y < stage.height;
  return isInside ? hitTest(stage, x, y).target : undefined;
}

export const middleOf = (node: StageNode): Point => onScreen(node, SPOTS[0]);

/** What a tap on the middle of a node would hit. */
export const coverOf = (node: StageNode): StageNode | undefined => hitAt(middleOf(node));

/** Captions and icons often lie on their button, or share a cell with it, without being its children. */
function liesOn(node: StageNode, hit: StageNode): boolean {
  const { parent } = hit;
  if (node.takesClicks() || !parent?.contains(node)) return false;
  return parent.height <= CELL || (hit instanceof Button && parent === node.parent);
}

/** The cell whose caption a node is, though it stands beside it. */
export function cellOf(node: StageNode): StageNode[] {
  const cell = wayOut(node).find((one) => one.takesClicks());
  return cell && cell.height <= CELL ? [cell] : [];
}

/** A point of the screen at which a tap reaches the node, something in it, or the control it belongs to. */
export function spotOf(node: StageNode): Point | undefined {
  const spots = SPOTS.map((spot) => onScreen(node, spot));
  const belongs = (hit: StageNode): boolean =>
    node.contains(hit) || liesOn(node, hit) || (!node.takesClicks() && hit !== stage && hit.contains(node));
  const isClipped = ({ x, y }: Point): boolean =>
    wayOut(node).some((area) => {
      if (!area.clips) return false;
      const [from, to] = [onScreen(area, { x: 0, y: 0 }), onScreen(area, { x: 1, y: 1 })];
      return x < from.x || y < from.y || x > to.x || y > to.y;
    });
  return spots.find((spot) => {
    const hit = hitAt(spot);
    return hit !== undefined && belongs(hit) && !isClipped(spot);
  });
}

/** Brings a node to the middle of the areas that scroll it. */
export function scrollTo(node: StageNode): void {
  for (const area of wayOut(node).slice(1)) {
    if (!(area instanceof ScrollArea)) continue;
    const { x, y } = area.fromStage(node.toStage({ x: node.width / 2, y: node.height / 2 }));
    area.vScrollBar?.scrollTo(area.vScrollBar.value + y - area.height / 2);
    area.hScrollBar?.scrollTo(area.hScrollBar.value + x - area.width / 2);
  }
}

/** Whether a finger can reach it. */
export const isTappable = (node: StageNode): boolean =>
  node !== stage && node.takesClicks() && SPOTS.some((spot) => hitAt(onScreen(node, spot)) === node);

/** Where a finger can tap it, its middle first. */
export const spotsOn = (node: StageNode): Point[] =>
  SPOTS.map((spot) => onScreen(node, spot)).filter((spot) => hitAt(spot) === node);

export const tappable = (): StageNode[] => shownIn(stage).filter(isTappable);
