/** Where a piece stands in its group. Everything left out comes from the group and the piece's own size. */
export interface Place {
  /** Takes the piece out of the flow and puts it at this point of the enclosing node. */
  x?: number;
  y?: number;
  /** Distances from the far edges of the enclosing node, instead of `x` and `y`. */
  right?: number;
  bottom?: number;
  /** Middle of the piece as a distance from the middle of the enclosing node. */
  middleX?: number;
  middleY?: number;
  w?: number;
  h?: number;
  /** Share of the room that is left along the flow. */
  grow?: number;
  /** Moves the piece forward (below 0) or back in the flow, while members keep their written order. */
  order?: number;
  /** Place across the flow. */
  align?: Align;
}

export type Align = 'start' | 'center' | 'end' | 'stretch';

/** The ground a text stands on; it decides the ink. */
export type Surface = 'night' | 'paper' | 'picture';

export type Value = string | number | boolean;

/** The control that a piece becomes. */
export interface Control {
  type: string;
  /** The screen's member. */
  member?: string;
  props: Record<string, Value>;
  runtime?: string;
  /** What it shows in previews, where the screen would fill it. */
  sample?: Value;
  /** In this direction its place is only room for it: the size follows from its picture, text or children. */
  ownSize?: 'width' | 'height' | 'both';
}

/** A control, or a group that only places its pieces and leaves no trace in the layout. */
export interface Piece {
  control?: Control;
  place: Place;
  flow: 'free' | 'row' | 'column';
  pieces: Piece[];
  gap: number;
  /** Top, right, bottom, left. */
  pad: readonly [number, number, number, number];
  /** How the pieces stand across the flow. */
  across: Align;
  /** How the pieces stand along the flow when room is left. */
  along: 'start' | 'center' | 'end' | 'spread';
  surface?: Surface;
  /** Size of a control without own pieces. */
  natural?: readonly [width: number, height: number];
  /** The pieces replace each other on one spot. */
  alternatives?: boolean;
  /** Texts get their ink when the surface is known. */
  ink?: (surface: Surface) => Record<string, Value>;
}

export const piece = (fields: Partial<Piece>): Piece => ({
  place: {},
  flow: 'free',
  pieces: [],
  gap: 0,
  pad: [0, 0, 0, 0],
  across: 'start',
  along: 'start',
  ...fields,
});
