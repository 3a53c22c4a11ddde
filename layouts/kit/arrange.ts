/*
 * Turns a tree of pieces into layout nodes with fixed, rounded places. Sizes are measured from the
 * leaves upwards, while places are handed down from the enclosing room. A piece without a control
 * yields no node: its pieces land in the holder of the nearest enclosing control and are measured
 * from that control's corner. A control with pieces opens a holder of its own that starts at 0, 0.
 * The surface passes down through both kinds, the turns only through groups.
 */
import type { LayoutNode } from '../../src/platform/layout/LayoutNode';
import type { Align, Piece, Surface } from './Piece';

type Size = readonly [width: number, height: number];

/** How large a piece wants to be. */
export function sizeOf(piece: Piece): Size {
  const { w, h } = piece.place;
  // With both sides given the contents are not measured, so they may be larger than the piece.
  if (w !== undefined && h !== undefined) return [w, h];
  const [width, height] = contentSize(piece);
  return [w ?? width, h ?? height];
}

/**
 * Adds up lengths along the flow and takes the largest across it. A row with gap 10, pad [5, 8, 5,
 * 8] and pieces of 100 x 40 and 60 x 50 measures 100 + 60 + 10 + 16 = 186 by 50 + 10 = 60.
 */
function contentSize(piece: Piece): Size {
  if (piece.natural && piece.pieces.length === 0) return piece.natural;
  const [top, right, bottom, left] = piece.pad;
  // Pinned pieces do not enlarge their group, so one that holds nothing else measures its padding,
  // or its natural size where that is larger.
  const flowing = piece.pieces.filter((one) => !isPinned(one));
  const sizes = flowing.map(sizeOf);
  const widths = sizes.map(([width]) => width);
  const heights = sizes.map(([, height]) => height);
  const gaps = Math.max(0, sizes.length - 1) * piece.gap;
  const sum = (lengths: number[]): number => lengths.reduce((total, one) => total + one, 0);
  const most = (lengths: number[]): number => Math.max(0, ...lengths);
  const width = piece.flow === 'row' ? sum(widths) + gaps : most(widths);
  const height = piece.flow === 'column' ? sum(heights) + gaps : most(heights);
  const [leastWidth, leastHeight] = piece.natural ?? [0, 0];
  return [Math.max(leastWidth, width + left + right), Math.max(leastHeight, height + top + bottom)];
}

/**
 * One coordinate is enough to leave the flow; w, h, grow, order and align keep a piece in it.
 */
const isPinned = ({ place }: Piece): boolean =>
  place.x !== undefined ||
  place.y !== undefined ||
  place.right !== undefined ||
  place.bottom !== undefined ||
  place.middleX !== undefined ||
  place.middleY !== undefined;

/** The room that a group has, as a place in the enclosing node. */
interface Room {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Where the nodes go: into this list, measured from the corner of this node. */
interface Holder {
  nodes: LayoutNode[];
  width: number;
  height: number;
}

/** One of the pieces that replace each other on a spot. */
export interface Turn {
  spot: Piece;
  index: number;
}

/** The turns that a node takes within its holder, for checks of the finished layout. */
export const turnsOf = new WeakMap<LayoutNode, readonly Turn[]>();

/** Turns the pieces of a node into nodes with fixed places, in the order in which they are written. */
export function arrange(
  group: Piece,
  room: Room,
  holder: Holder,
  surface: Surface,
  turns: readonly Turn[] = [],
): void {
  const [top, right, bottom, left] = group.pad;
  const inner: Room = {
    x: room.x + left,
    y: room.y + top,
    width: room.width - left - right,
    height: room.height - top - bottom,
  };
  const ground = group.surface ?? surface;
  const places = flow(group, inner);
  for (const [index, one] of group.pieces.entries()) {
    // A pinned piece is measured against the holder, not against its group's room or padding. In a
    // holder 640 wide, right 16 and w 100 give x = 524 wherever the group stands.
    const place = isPinned(one) ? pin(one, holder) : places[index];
    put(one, place, holder, ground, group.alternatives ? [...turns, { spot: group, index }] : turns);
  }
}

function put(piece: Piece, room: Room, holder: Holder, surface: Surface, turns: readonly Turn[]): void {
  const { control } = piece;
  if (!control) {
    arrange(piece, room, holder, surface, turns);
    return;
  }
  // A node with a pivot is placed by that point.
  const { anchorX = 0, anchorY = 0 } = control.props as { anchorX?: number; anchorY?: number };
  const { ownSize } = control;
  // The control's own props come last and so override ink, position and size. A size of 0 or less
  // is left out, as is a direction in which the control sizes itself. With anchorX 0.5, a room at
  // x 20 and 100 wide gives x = 70.
  const props = {
    ...piece.ink?.(piece.surface ?? surface),
    x: Math.round(room.x + room.width * anchorX),
    y: Math.round(room.y + room.height * anchorY),
    ...(room.width > 0 && (!ownSize || ownSize === 'height') && { width: Math.round(room.width) }),
    ...(room.height > 0 && (!ownSize || ownSize === 'width') && { height: Math.round(room.height) }),
    ...control.props,
  };
  const node: LayoutNode = { type: control.type, props };
  if (control.member) node.props.var = control.member;
  if (control.runtime) node.props.runtime = control.runtime;
  if (control.sample !== undefined) node.sample = control.sample;
  holder.nodes.push(node);
  if (turns.length > 0) turnsOf.set(node, turns);
  if (piece.pieces.length === 0) return;
  node.child = [];
  const inside = { x: 0, y: 0, width: room.width, height: room.height };
  // The turns are not passed on: they are recorded for the node itself, and its children start
  // afresh in their own holder.
  arrange(piece, inside, { nodes: node.child, width: room.width, height: room.height }, surface);
}

/** A place that the piece itself names. */
function pin(piece: Piece, { width, height }: Holder): Room {
  const { place } = piece;
  const [w, h] = sizeOf(piece);
  let x = place.x ?? 0;
  let y = place.y ?? 0;
  // Naming both edges stretches the piece and overrides its own width: x 16 and right 16 in a
  // holder of 640 leave 608.
  const wide = place.x !== undefined && place.right !== undefined ? width - place.x - place.right : w;
  const tall = place.y !== undefined && place.bottom !== undefined ? height - place.y - place.bottom : h;
  if (place.x === undefined && place.right !== undefined) x = width - place.right - w;
  if (place.y === undefined && place.bottom !== undefined) y = height - place.bottom - h;
  // The middle wins over x and right. An axis on which nothing is named stays at 0.
  if (place.middleX !== undefined) x = (width - w) / 2 + place.middleX;
  if (place.middleY !== undefined) y = (height - h) / 2 + place.middleY;
  return { x, y, width: wide, height: tall };
}

/** Places along and across the flow. */
function flow(group: Piece, room: Room): Room[] {
  const across = group.across;
  if (group.flow === 'free') {
    return group.pieces.map((one) => {
      const [w, h] = sizeOf(one);
      // A free group applies the same alignment on both axes; gap, along, grow and order have no
      // effect here.
      const align = one.place.align ?? across;
      const [x, width] = fit(align, room.x, room.width, w);
      const [y, height] = fit(align, room.y, room.height, h);
      return { x, y, width, height };
    });
  }
  const row = group.flow === 'row';
  const flowing = group.pieces.filter((one) => !isPinned(one));
  // Keyed by the piece object, so a group must not hold the same object twice.
  const lengths = new Map(flowing.map((one) => [one, sizeOf(one)[row ? 0 : 1]]));
  const gaps = Math.max(0, flowing.length - 1) * group.gap;
  const used = [...lengths.values()].reduce((total, one) => total + one, gaps);
  // Negative when the pieces do not fit; growing pieces then shrink, and centred ones begin before
  // the room.
  const left = (row ? room.width : room.height) - used;
  const shares = flowing.reduce((total, one) => total + (one.place.grow ?? 0), 0);
  let at = row ? room.x : room.y;
  let gap = group.gap;
  // Room of 300 with two pieces of 100 and gap 20 leaves 80: centred they start at 40, at the end
  // at 80, and spread the gap becomes 100. Growing pieces use up the room, so along then has no
  // effect.
  if (shares === 0 && group.along === 'center') at += left / 2;
  if (shares === 0 && group.along === 'end') at += left;
  if (shares === 0 && group.along === 'spread' && flowing.length > 1) gap += left / (flowing.length - 1);
  const places = new Map<Piece, Room>();
  for (const one of flowing.toSorted((a, b) => (a.place.order ?? 0) - (b.place.order ?? 0))) {
    const length = lengths.get(one)!;
    // Growth is added to the piece's own length: with 80 left, shares of 1 and 3 add 20 and 60.
    const long = length + (shares > 0 ? (left * (one.place.grow ?? 0)) / shares : 0);
    const start = at;
    at += long + gap;
    const align = one.place.align ?? across;
    const [w, h] = sizeOf(one);
    if (row) {
      const [y, height] = fit(align, room.y, room.height, h);
      places.set(one, { x: start, y, width: long, height });
    } else {
      const [x, width] = fit(align, room.x, room.width, w);
      places.set(one, { x, y: start, width, height: long });
    }
  }
  // Back in written order, so that arrange can match by index. Pinned pieces get the room as a
  // filler, which arrange does not use.
  return group.pieces.map((one) => places.get(one) ?? room);
}

function fit(align: Align, start: number, room: number, length: number): [at: number, length: number] {
  if (align === 'stretch') return [start, room];
  if (align === 'center') return [start + (room - length) / 2, length];
  return [align === 'end' ? start + room - length : start, length];
}
