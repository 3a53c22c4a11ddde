import { BASELINE } from '../draw/cssFont';
import { splitUnits } from './breakLines';
import type { PictureRun, Run, TextRun } from './markup';
import { textMeter } from './TextMeter';
import type { TextStyle } from './TextStyle';

interface Spot {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface TextSpot extends Spot {
  readonly run: TextRun;
  readonly style: TextStyle;
  text: string;
}

export interface PictureSpot extends Spot {
  readonly run: PictureRun;
}

/** A piece of a line and its place. */
export type FlowSpot = TextSpot | PictureSpot;

export interface Flow {
  readonly spots: readonly FlowSpot[];
  /** Width of the longest line. */
  readonly width: number;
  readonly height: number;
}

export interface FlowOptions {
  readonly style: TextStyle;
  /** Width at which lines break. */
  readonly room: number;
  /** Width in which lines are aligned; that of the longest line when it is not given. */
  readonly alignRoom?: number | undefined;
  /** Small pieces stand in the middle of their line, else on its ground. */
  readonly middle: boolean;
  sizeOf(picture: PictureRun): { width: number; height: number };
}

/** Sets runs of different looks in lines. */
export function flowRuns(runs: readonly Run[], options: FlowOptions): Flow {
  const { style, room, middle } = options;
  const spots: FlowSpot[] = [];
  const lines: { start: number; width: number }[] = [];
  let lineStart = 0;
  let used = 0;
  let top = 0;
  /** Height of an empty line. */
  let plainHeight = style.size;

  const endLine = (): void => {
    const line = spots.slice(lineStart);
    const height = Math.max(0, ...line.map((spot) => spot.height)) || plainHeight;
    for (const spot of line) spot.y = top + (height - spot.height) * (middle ? 0.5 : BASELINE);
    lines.push({ start: lineStart, width: lineWidth(line.at(-1)) });
    top += height + style.leading;
    lineStart = spots.length;
    used = 0;
  };

  const addText = (run: TextRun, look: TextStyle, text: string, width: number): void => {
    const last = spots.length > lineStart ? spots.at(-1) : undefined;
    if (last && 'text' in last && last.run === run) {
      last.text += text;
      last.width += width;
    } else {
      spots.push({ run, style: look, text, x: used, y: 0, width, height: look.size });
    }
    used += width;
  };

  const flowLine = (run: TextRun, look: TextStyle, line: string): void => {
    // Half a link would not look like one.
    if (run.href !== undefined && used > 0) {
      const whole = textMeter.width(line.trimEnd(), look);
      if (whole <= room && used + whole > room) endLine();
    }
    for (const unit of splitUnits(line)) {
      const width = textMeter.width(unit, look);
      const ink = used + width <= room ? width : textMeter.width(unit.trimEnd(), look);
      if (used > 0 && used + ink > room) endLine();
      if (ink <= room) {
        addText(run, look, unit, width);
        continue;
      }
      for (const char of unit) {
        const charWidth = textMeter.width(char, look);
        if (used > 0 && used + charWidth > room) endLine();
        addText(run, look, char, charWidth);
      }
    }
  };

  for (const run of runs) {
    if (run.kind === 'picture') {
      const { width, height } = options.sizeOf(run);
      if (used > 0 && used + width > room) endLine();
      spots.push({ run, x: used, y: 0, width, height });
      used += width;
      continue;
    }
    const look = { ...style, ...run.look };
    plainHeight = look.size;
    run.text.split('\n').forEach((line, i) => {
      if (i > 0) endLine();
      flowLine(run, look, line);
    });
  }
  // A break at the very end opens no line of its own.
  if (spots.length > lineStart) endLine();

  const width = Math.max(0, ...lines.map((line) => line.width));
  alignLines(spots, lines, options.alignRoom ?? width, style.align);
  return { spots, width, height: Math.max(0, top - style.leading) };
}

/** Up to the end of its last piece, without the blanks there. */
function lineWidth(last: FlowSpot | undefined): number {
  if (!last) return 0;
  if (!('text' in last)) return last.x + last.width;
  const blanks = last.text.length - last.text.trimEnd().length;
  return last.x + (blanks ? textMeter.width(last.text.trimEnd(), last.style) : last.width);
}

function alignLines(
  spots: readonly FlowSpot[],
  lines: readonly { start: number; width: number }[],
  room: number,
  align: TextStyle['align'],
): void {
  if (align === 'left') return;
  lines.forEach(({ start, width }, i) => {
    const shift = (room - width) * (align === 'center' ? 0.5 : 1);
    for (const spot of spots.slice(start, lines[i + 1]?.start)) spot.x += shift;
  });
}
