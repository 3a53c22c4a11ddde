/** A look for rich text; what a style leaves out stays as the text element has it. */
export interface StyleRecord {
  /**
   * Required, so a style can't leave the size to the element. The table runs from 15 (style 44) to
   * 34 (style 30).
   */
  readonly fontSize: number;
  /**
   * Also required, so ordinary weight has to be written out as false, as style 35 does.
   */
  readonly bold: boolean;
  /**
   * Written as a hex string with a leading #. Styles 9 and 12 are both centred and bold, but only
   * 9 brings its own white; 12 keeps the element's colour.
   */
  readonly color?: string;
  /**
   * Horizontal placement; the type admits no 'right', so a right-aligned style needs a wider union
   * first.
   */
  readonly align?: 'left' | 'center';
  readonly valign?: 'middle';
  /**
   * Space between lines. Leaving it out differs from 0, which would override the element's own
   * value: styles 1, 2 and 3 differ only here, with none, 10 and 14.
   */
  readonly leading?: number;
  /**
   * Outline width, which may be a fraction: 0.5 in style 36, 3 in style 38.
   */
  readonly stroke?: number;
  /**
   * The type doesn't tie this to stroke, so set both together. Style 36 repeats its text colour
   * here, which thickens the letters, while 38 puts a purple edge around the same green.
   */
  readonly strokeColor?: string;
}

/**
 * Numbers run from 1 to 49 without a gap. Any other number, such as 0 or 50, still compiles but
 * gives undefined, so a reader must handle that case. An entry is one shared object, and changing
 * it alters every text that uses its number.
 */
export const Style: Readonly<Record<number, StyleRecord | undefined>> = {
  1: { fontSize: 22, bold: true, color: '#705a3f' },
  2: { fontSize: 22, bold: true, color: '#705a3f', leading: 10 },
  3: { fontSize: 22, bold: true, color: '#705a3f', leading: 14 },
  4: { fontSize: 16, bold: true, color: '#705a3f', leading: 14 },
  5: { fontSize: 25, bold: true, leading: 14 },
  6: { fontSize: 26, bold: true, color: '#705a3f', align: 'center', leading: 10 },
  7: { fontSize: 28, bold: true, color: '#705a3f', leading: 15 },
  8: { fontSize: 20, bold: true, color: '#705a3f', leading: 10 },
  9: { fontSize: 24, bold: true, color: '#ffffff', align: 'center' },
  10: { fontSize: 24, bold: true, leading: 14 },
  11: { fontSize: 18, bold: true },
  12: { fontSize: 28, bold: true, align: 'center' },
  13: { fontSize: 20, bold: true },
  14: { fontSize: 16, bold: true, leading: 12 },
  15: { fontSize: 22, bold: true, leading: 8 },
  16: { fontSize: 20, bold: true, leading: 12 },
  17: { fontSize: 22, bold: true, color: '#ffffff', align: 'left' },
  18: { fontSize: 22, bold: true, color: '#51413b', align: 'center', leading: 10 },
  19: { fontSize: 22, bold: true, color: '#ffffff', align: 'left', leading: 10 },
  20: { fontSize: 22, bold: true, color: '#51413b', align: 'left', leading: 10 },
  21: { fontSize: 22, bold: true, color: '#360a0a', align: 'left', leading: 5 },
  22: { fontSize: 20, bold: true, color: '#5c411f' },
  23: { fontSize: 20, bold: true, color: '#4f2a03', align: 'left', leading: 10 },
  24: { fontSize: 22, bold: true, color: '#666666', align: 'left', leading: 5 },
  25: { fontSize: 20, bold: true, color: '#360a0a', align: 'left', leading: 5 },
  26: { fontSize: 20, bold: true, leading: 4 },
  27: { fontSize: 20, bold: true, color: '#ffffff', leading: 4 },
  28: { fontSize: 24, bold: true, align: 'left', leading: 10 },
  29: { fontSize: 18, bold: true, color: '#ffffff', align: 'left', leading: 5 },
  30: { fontSize: 34, bold: true, color: '#ffffff', align: 'left', leading: 10 },
  31: { fontSize: 20, bold: true, align: 'left', valign: 'middle', leading: 4 },
  32: { fontSize: 24, bold: true, align: 'left', leading: 3 },
  33: { fontSize: 18, bold: true, color: '#51413b', leading: 10 },
  34: { fontSize: 18, bold: true, color: '#705a3f', leading: 5 },
  35: { fontSize: 20, bold: false, color: '#ffffff', align: 'center' },
  36: {
    fontSize: 22,
    bold: true,
    color: '#43C665',
    align: 'left',
    leading: 5,
    stroke: 0.5,
    strokeColor: '#43C665',
  },
  37: { fontSize: 18, bold: true, color: '#d38716' },
  38: {
    fontSize: 22,
    bold: true,
    color: '#43C665',
    align: 'left',
    leading: 5,
    stroke: 3,
    strokeColor: '#540a9c',
  },
  39: { fontSize: 22, bold: true, color: '#705a3f', leading: 15 },
  40: { fontSize: 20, bold: true, leading: 10 },
  41: { fontSize: 20, bold: true, align: 'left', leading: 5 },
  42: { fontSize: 22, bold: true, color: '#604012', leading: 10 },
  43: { fontSize: 24, bold: true, leading: 5 },
  44: { fontSize: 15, bold: true, align: 'left', leading: 5 },
  45: { fontSize: 28, bold: true, color: '#51413b', align: 'left', leading: 10 },
  46: { fontSize: 20, bold: true, color: '#ffffff', align: 'left', leading: 10 },
  47: { fontSize: 20, bold: true, color: '#ffffff' },
  48: { fontSize: 20, bold: true, color: '#ffffff', align: 'center', leading: 5 },
  49: { fontSize: 25, bold: true, color: '#705a3f', leading: 5 },
};
