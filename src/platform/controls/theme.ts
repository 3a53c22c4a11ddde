import type { TextStyle } from '../text/TextStyle';

const text: TextStyle = {
  font: '',
  size: 22,
  colour: '#ffffff',
  bold: true,
  italic: false,
  underline: false,
  underlineColour: '',
  struck: false,
  stroke: 0,
  strokeColour: '#1a0f30',
  glossy: false,
  align: 'left',
  leading: 0,
};

/** The looks that controls have until a layout or a screen sets others. */
export const theme = {
  text,
  button: {
    text: { ...text, stroke: 5, strokeColour: '#2c2161', align: 'center', leading: 6 } as TextStyle,
    /** Sizes of the caption by the least height of the button. */
    sizes: [
      [80, 34],
      [70, 28],
      [58, 24],
      [0, 20],
    ],
    /** Free room between the caption and the button's sides. */
    inset: 12,
    /** The face of a pressed button moves down by this. */
    sink: 3,
    /** Colour laid over the picture of a pressed button that has no state of its own for it. */
    pressedTint: 0xd8cce0,
    /** What buttons of every colour wear while they are grey. */
    greyFaces: [
      {
        of: /\/button_(ember|violet|rose|start)\.png$/,
        skin: 'ui_comm1/button_grey.png',
        grid: '26,36,32,36',
      },
      {
        of: /\/(small|mini)_(ember|violet|rose)\.png$/,
        skin: 'ui_comm1/small_grey.png',
        grid: '22,24,26,24',
      },
    ],
  },
  check: { gap: 7, touchHeight: 56 },
  input: {
    width: 160,
    height: 48,
    padding: '0,16,0,16',
    /** Between the lines of a field for long texts. */
    leading: 6,
    promptColour: '#a9a0e0',
    focusColour: '#ffb566',
  },
  scroll: { width: 8, leastThumb: 48, fadeMs: 160 },
} as const;

export function captionSize(height: number): number {
  return theme.button.sizes.find(([least]) => height >= least)?.[1] ?? theme.text.size;
}
