import { Button } from '../../platform/controls/Button';
import { Label } from '../../platform/controls/Label';
import { Picture } from '../../platform/controls/Picture';
import { RichText } from '../../platform/controls/RichText';
import type { StageNode } from '../../platform/node/StageNode';
import { scenes } from '../../platform/screen/scenes';
import { RedDot } from '../../core/screen/RedDot';

/** A part of the stage. */
export interface Area {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** Something to read or to tap on a screen. */
export interface Part extends Area {
  /** How much it matters that it can be read: 1 is usual. */
  weight: number;
}

/** The largest letters of notes and the smallest of titles, with their weights. */
const NOTE = { size: 20, weight: 0.7 };
const TITLE = { size: 28, weight: 3 };

function weightOf(node: StageNode): number {
  const size =
    node instanceof Label ? node.fontSize : node instanceof RichText ? node.style.fontSize : undefined;
  if (size === undefined) return 1;
  if (size <= NOTE.size) return NOTE.weight;
  return size >= TITLE.size ? TITLE.weight : 1;
}

const SHARES = { left: 0, top: 0, center: 0.5, middle: 0.5, right: 1, bottom: 1 } as const;

/** Where something that lies in a node shows, or the whole node. */
export function areaOf(node: StageNode, x = 0, y = 0, width = node.width, height = node.height): Area {
  const { x: left, y: top } = node.toStage({ x, y });
  const { x: right, y: bottom } = node.toStage({ x: x + width, y: y + height });
  return {
    left: Math.min(left, right),
    top: Math.min(top, bottom),
    right: Math.max(left, right),
    bottom: Math.max(top, bottom),
  };
}

/** What of an area lies inside another one; turned around where nothing does. */
export const common = (one: Area, other: Area): Area => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});

export const sizeOf = ({ left, top, right, bottom }: Area): number =>
  Math.max(0, right - left) * Math.max(0, bottom - top);

/** Above and below letters. */
const RIM = 8;

function lettersOf(label: Label): Area {
  const { textWidth, textHeight, align, valign, width, height } = label;
  const [right, down] = [(width - textWidth) * SHARES[align], (height - textHeight) * SHARES[valign]];
  return areaOf(label, right, down - RIM, textWidth, textHeight + 2 * RIM);
}

/** Where the children of a node that clips can be read: at its edges they may fade out. */
function clearAreaOf(node: StageNode): Area {
  const { softLeft: left, softTop: top, softRight, softBottom, width, height } = node;
  return areaOf(node, left, top, width - left - softRight, height - top - softBottom);
}

/** Icons and cells are of this size; what is larger is a ground or a scene, and what is smaller decoration. */
const ICON = { least: 40, most: 130 };
const isIconSize = (size: number): boolean => size >= ICON.least && size <= ICON.most;
const isIcon = ({ left, top, right, bottom }: Area): boolean =>
  isIconSize(right - left) && isIconSize(bottom - top);

/** What of a node can be read where only a part of the stage shows it. */
function readIn(view: Area, node: StageNode): Area | undefined {
  if (node instanceof Label) return node.text ? common(lettersOf(node), view) : undefined;
  if (node instanceof RichText) {
    const { contentWidth, contentHeight } = node;
    return common(areaOf(node, 0, 0, contentWidth, contentHeight), view);
  }
  const shown = common(areaOf(node), view);
  const counts =
    node instanceof RedDot ||
    node instanceof Button ||
    (node instanceof Picture && node.skin && isIcon(shown));
  return counts ? shown : undefined;
}

/** Where texts, icons, red dots and buttons show on a screen, but for those inside some nodes. */
export function legibleIn(screen: StageNode, but: readonly (StageNode | undefined)[]): Part[] {
  const found: Part[] = [];
  const search = (node: StageNode, view: Area): void => {
    // With long frames a page has not begun to fade in when words look for room on it.
    const isUnseen = node.alpha === 0 && node.parent !== scenes;
    if (!node.visible || isUnseen || but.includes(node)) return;
    const shown = readIn(view, node);
    if (shown && sizeOf(shown) > 0) found.push({ ...shown, weight: weightOf(node) });
    const inner = node.clips ? common(clearAreaOf(node), view) : view;
    for (const child of node.children) search(child, inner);
  };
  search(screen, { left: -Infinity, top: -Infinity, right: Infinity, bottom: Infinity });
  return found;
}
