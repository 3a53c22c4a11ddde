import { Button } from '../../src/platform/controls/Button';
import { FrameAnimation } from '../../src/platform/controls/FrameAnimation';
import { Label } from '../../src/platform/controls/Label';
import { List } from '../../src/platform/controls/List';
import { Panel } from '../../src/platform/controls/Panel';
import { Picture } from '../../src/platform/controls/Picture';
import { RichText } from '../../src/platform/controls/RichText';
import { TextInput } from '../../src/platform/controls/TextInput';
import type { Layout, LayoutNode } from '../../src/platform/layout/LayoutNode';
import { Matrix } from '../../src/platform/node/geometry';
import type { StageNode } from '../../src/platform/node/StageNode';
import { BaseView } from '../../src/platform/screen/BaseView';
import { readInsets } from '../../src/platform/text/padding';
import { type Turn, turnsOf } from './arrange';

/** What looks like a fault and is meant, with the reason. */
const MEANT: readonly (readonly [fault: RegExp, reason: string])[] = [
  [/m_KillShow leaves/, 'slides in from outside'],
  [/(m_img_Arrow2?|m_img_Guide|arrow\.png) leaves/, 'points at its box, or from it to the next'],
  [/leaves m_box_Owner right/, 'actions stand beside the ground of the owner, and come and go with him'],
  [/^AbyssEquipResonate: m_grp_All leaves/, 'the dialog grows when it shows its second part'],
  [/^LootItem: m_txt_Name leaves/, 'the name stands below the thing'],
  [/^SeckillItem: .* leaves m_grp_Info bottom/, 'the card hangs below its cell, whose size is fixed'],
  [/^battle\/KillAnime: .*band\.png leaves/, 'the band runs across the whole screen'],
  [/^Noble: m_list_Banner and m_img_(Left|Right) take/, 'arrows lie on the edges of the list that they turn'],
  [/^PartnerMain: m_grp_Job\d and item\d take/, 'the choice of a job goes with another page'],
  [/^BossWar: .* is written across/, 'the counts go with the first two pages'],
  [/^battle\/HJBossBattle: m_txt_Reborn is written/, 'while the boss is gone, nobody can be attacked'],
  [/^StarDetail: m_txt_Layer is written across/, 'the constellation goes with the first two pages'],
  [/ m_txt_(Rebate|Discount) is written across/, 'a badge sits on a corner'],
];

/** Ribbons, frames and signs stand out of what they are fixed to. */
const STANDS_OUT = 32;
/** Words under a small picture may be wider than it. */
const WORDS_STAND_OUT = 10;
/** Neighbours may touch, and numbers are rounded. */
const TOUCH = 8;
const ROUNDED = 1;
/** A text may shrink a little to fit; more than that looks wrong beside its neighbours. */
const LEAST_SHRINK = 0.9;

interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** A node of the layout as it stands in the built view. */
interface Placed {
  layout: LayoutNode;
  node: StageNode;
  parent: Placed | undefined;
  /** Place in the view's measure. */
  box: Box;
  /** What panels leave to be seen of its children. */
  pane: Box;
  turns: readonly Turn[];
  hidden: boolean;
}

const EVERYWHERE: Box = { left: -Infinity, top: -Infinity, right: Infinity, bottom: Infinity };

const matrix = new Matrix();

function boxOf(node: StageNode, view: StageNode): Box {
  const corners = [0, node.width].flatMap((x) => [0, node.height].map((y) => ({ x, y })));
  for (let at = node; at !== view; at = at.parent!) {
    at.readMatrix(matrix);
    for (const corner of corners) matrix.apply(corner);
  }
  const xs = corners.map(({ x }) => x);
  const ys = corners.map(({ y }) => y);
  return { left: Math.min(...xs), top: Math.min(...ys), right: Math.max(...xs), bottom: Math.max(...ys) };
}

const common = (one: Box, other: Box): Box => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});

const depth = ({ props }: LayoutNode): number => Number(props.zOrder ?? 0);

/** The layout's own nodes; cells and parts with a class of their own have other layouts. */
function flatten(layout: LayoutNode, node: StageNode, view: StageNode, parent?: Placed): Placed[] {
  if (node instanceof List) return [];
  const { children } = node instanceof Panel ? node.inner : node;
  const drawn = (layout.child ?? []).toSorted((one, other) => depth(one) - depth(other));
  return drawn.flatMap((child, index) => {
    const box = boxOf(children[index], view);
    const pane = parent?.pane ?? EVERYWHERE;
    const placed: Placed = {
      layout: child,
      node: children[index],
      parent,
      box,
      pane: children[index].clips ? common(box, pane) : pane,
      turns: [...(parent?.turns ?? []), ...(turnsOf.get(child) ?? [])],
      hidden: parent?.hidden || child.props.visible === false,
    };
    return [placed, ...flatten(child, placed.node, view, placed)];
  });
}

const nameOf = ({ layout: { type, props } }: Placed): string =>
  String(props.var ?? props.name ?? props.text ?? props.label ?? props.skin ?? type);

const isText = ({ node }: Placed): boolean =>
  node instanceof Label && !(node instanceof TextInput) && node.text !== '';

const SHARE = { left: 0, center: 0.5, right: 1, top: 0, middle: 0.5, bottom: 1 } as const;

/** Where the words of a text are. */
function inkOf({ node, box }: Placed): Box {
  const { textWidth, textHeight, width, height, align, valign, padding } = node as Label;
  const [above, after, below, before] = readInsets(padding);
  const scaleX = (box.right - box.left) / width;
  const scaleY = (box.bottom - box.top) / height;
  const left = box.left + (before + (width - before - after - textWidth) * SHARE[align]) * scaleX;
  const top = box.top + (above + (height - above - below - textHeight) * SHARE[valign]) * scaleY;
  return { left, top, right: left + textWidth * scaleX, bottom: top + textHeight * scaleY };
}

/** The node whose room counts: pictures and buttons only carry what lies on them. */
function holderOf({ parent }: Placed): Placed | undefined {
  const carries = parent?.node instanceof Picture || parent?.node instanceof Button;
  return parent && carries ? holderOf(parent) : parent;
}

/** Grounds of screens reach further up, for tall phones. */
const GROUND = /^ui_bg\//;

function placeFault(placed: Placed, screen: Box): string {
  const { node, layout } = placed;
  const holder = holderOf(placed);
  // Effects shine beyond their place, a mask shows a part of its node, and a panel moves what it holds.
  if (node instanceof FrameAnimation || node.mask || holder?.node instanceof Panel) return '';
  if (GROUND.test(String(layout.props.skin))) return '';
  const words = isText(placed);
  const box = words ? inkOf(placed) : placed.box;
  const room = holder?.box ?? screen;
  const beside = words ? WORDS_STAND_OUT : STANDS_OUT;
  const ways = [
    ['left', room.left - box.left, beside],
    ['top', room.top - box.top, STANDS_OUT],
    ['right', box.right - room.right, beside],
    ['bottom', box.bottom - room.bottom, beside],
  ] as const;
  const out = ways.filter(([, way, most]) => way > most);
  if (out.length === 0) return '';
  const sides = out.map(([side, way]) => `${side} by ${Math.round(way)}`).join(' and ');
  return `leaves ${holder ? nameOf(holder) : 'the layout'} ${sides}`;
}

/** Faults of a line that had to be changed to fit. */
function lineFault(node: Label | Button, text: string, size: number): string {
  const shown = node.pieces.find((piece) => piece.kind === 'text');
  if (shown?.kind !== 'text') return '';
  if (shown.text.endsWith('…') && !text.endsWith('…')) return `is cut to "${shown.text}"`;
  return shown.style.size < size * LEAST_SHRINK ? `shrinks from ${size} to ${shown.style.size}` : '';
}

function textFault(placed: Placed): string {
  const { node } = placed;
  if (node instanceof Button) return lineFault(node, node.label, node.labelSize);
  if (node instanceof RichText) return roomFault(node, node.contentWidth, node.contentHeight);
  if (!(node instanceof Label) || !isText(placed)) return '';
  return lineFault(node, node.text, node.fontSize) || roomFault(node, node.textWidth, node.textHeight);
}

function roomFault(node: StageNode, width: number, height: number): string {
  if (width > node.width + ROUNDED) return `is ${Math.round(width)} wide in a room of ${node.width}`;
  return height > node.height + ROUNDED ? `is ${Math.round(height)} high in a room of ${node.height}` : '';
}

const holds = (outer: Placed, inner: Placed): boolean =>
  inner.parent !== undefined && (inner.parent === outer || holds(outer, inner.parent));

const replaceEachOther = (one: Placed, other: Placed): boolean =>
  one.turns.some(({ spot, index }) => other.turns.some((turn) => turn.spot === spot && turn.index !== index));

const meet = (one: Box, other: Box): boolean => {
  const { left, top, right, bottom } = common(one, other);
  return right - left > TOUCH && bottom - top > TOUCH;
};

const within = (inner: Box, outer: Box): boolean =>
  inner.left >= outer.left - TOUCH &&
  inner.top >= outer.top - TOUCH &&
  inner.right <= outer.right + TOUCH &&
  inner.bottom <= outer.bottom + TOUCH;

/** Whether taps are for the node, or for something in its own cells and parts. */
const takesTaps = (node: StageNode): boolean =>
  node.takesClicks() || node instanceof List || (node instanceof BaseView && node.children.some(takesTaps));

/** Both are tapped, and it is not clear which one is meant. `upper` is drawn later. */
function compete(lower: Placed, upper: Placed): boolean {
  const { name } = lower.layout.props;
  if ((name && name === upper.layout.props.name) || holds(lower, upper)) return false;
  const box = common(upper.box, upper.pane);
  // A tap area may lie around a button.
  return meet(common(lower.box, lower.pane), box) && !within(box, lower.box);
}

/** Words that lie whole on a control belong to it; the rest must keep off. */
function writtenAcross(text: Placed, all: readonly Placed[]): Placed | undefined {
  const ink = common(inkOf(text), text.pane);
  return all.find((other, place) => {
    const { node } = other;
    const solid = node instanceof Button || node instanceof List || node instanceof BaseView;
    if (!solid || holds(other, text) || replaceEachOther(other, text)) return false;
    const box = common(other.box, other.pane);
    return meet(ink, box) && !(within(ink, box) && place < all.indexOf(text));
  });
}

/** What is wrong with one node by itself and beside those that are drawn after it. */
function* faultsAt(placed: Placed, shown: readonly Placed[], screen: Box): Generator<string> {
  yield placeFault(placed, screen);
  yield textFault(placed);
  if (placed.hidden) return;
  const across = isText(placed) && writtenAcross(placed, shown);
  if (across) yield `is written across ${nameOf(across)}`;
  for (const upper of shown.slice(shown.indexOf(placed) + 1)) {
    if (replaceEachOther(placed, upper)) continue;
    if (isText(placed) && isText(upper) && meet(inkOf(placed), inkOf(upper)))
      yield `and ${nameOf(upper)} write over each other`;
    if (takesTaps(placed.node) && takesTaps(upper.node) && compete(placed, upper))
      yield `and ${nameOf(upper)} take the same taps`;
  }
}

/** What is wrong with the looks of a view that was built from a layout with samples. */
export function faultsOf(name: string, layout: Layout, view: StageNode): string[] {
  const all = flatten(layout, view, view);
  const shown = all.filter(({ hidden }) => !hidden);
  const screen = { left: 0, top: 0, right: view.width, bottom: view.height };
  return all
    .flatMap((placed) =>
      [...faultsAt(placed, shown, screen)]
        .filter(Boolean)
        .map((fault) => `${name}: ${nameOf(placed)} ${fault}`),
    )
    .filter((fault) => !MEANT.some(([meant]) => meant.test(fault)));
}
