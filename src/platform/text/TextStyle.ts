/** How a text looks. Records are never changed once a piece holds them: a new look is a new record. */
export interface TextStyle {
  readonly font: string;
  readonly size: number;
  readonly colour: string;
  readonly bold: boolean;
  readonly italic: boolean;
  readonly underline: boolean;
  readonly underlineColour: string;
  readonly stroke: number;
  readonly strokeColour: string;
  readonly align: 'left' | 'center' | 'right';
  /** Added to the height of every line. */
  readonly leading: number;
}

export const PLAIN_TEXT: TextStyle = {
  font: '',
  size: 20,
  colour: '#000000',
  bold: false,
  italic: false,
  underline: false,
  underlineColour: '',
  stroke: 0,
  strokeColour: '#000000',
  align: 'left',
  leading: 0,
};
