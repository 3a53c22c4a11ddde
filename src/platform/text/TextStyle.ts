/** How a text looks. Records are never changed once a piece holds them: a new look is a new record. */
export interface TextStyle {
  readonly font: string;
  readonly size: number;
  readonly colour: string;
  readonly bold: boolean;
  readonly italic: boolean;
  readonly underline: boolean;
  readonly underlineColour: string;
  /** A line runs through the words. */
  readonly struck: boolean;
  readonly stroke: number;
  readonly strokeColour: string;
  /** Light falls on the letters from above, and a dark edge runs around their outline. */
  readonly glossy: boolean;
  readonly align: 'left' | 'center' | 'right';
  /** Added to the height of every line. */
  readonly leading: number;
}
