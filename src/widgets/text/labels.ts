import type { Callback } from '../../platform/clock/Timers';
import { Box } from '../../platform/controls/Box';
import { HBox } from '../../platform/controls/HBox';
import { Label } from '../../platform/controls/Label';
import type { LineBox } from '../../platform/controls/LineBox';
import { cfg_c_game } from '../../defs/tables/columns';
import { getItemById } from '../../defs/tables/access';
import { id_c_game } from '../../defs/tables/rowIds';
import { tm } from '../../rules/time/TimeManager';
import { setText, type TextControl } from './controls';

/** Words that have come to lie on paper. */
export const PAPER_INK = { surface: 'paper', color: '#5c411f', stroke: 0 } as const;

function boldLabel(text: string | number, colour: string, fontSize: number): Label {
  const label = new Label(text);
  label.bold = true;
  label.fontSize = fontSize;
  label.color = colour;
  return label;
}

/** Labels side by side, each in its colour; those with a width break their lines. */
export function createHBox(
  values: readonly (string | number)[],
  colours: readonly string[],
  fontSize: number,
  leading = 0,
  align: LineBox['align'] = 'middle',
  widths: readonly number[] = [],
): HBox {
  const box = new HBox();
  box.align = align;
  values.forEach((value, i) => {
    const label = boldLabel(value, colours[i], fontSize);
    label.leading = leading;
    if (widths[i]) {
      label.width = widths[i];
      label.wordWrap = true;
    }
    box.add(label);
  });
  return box;
}

/** Labels in rows; one that would go beyond the width begins a new row. */
export function createBox(
  maxWidth: number,
  values: readonly (string | number)[],
  colours: readonly string[],
  fontSize: number,
  rowHeight = 30,
  gap = 25,
): Box {
  const box = new Box();
  let x = 0;
  let row = 0;
  values.forEach((value, i) => {
    const label = boldLabel(value, colours[i], fontSize);
    if (x > 0 && x + label.width > maxWidth) {
      x = 0;
      row++;
    }
    label.moveTo(x, row * rowHeight);
    box.add(label);
    x += label.width + gap;
  });
  return box;
}

/** Counts a label up to its final value, and gives the timers, so that the rest can be cancelled. */
export function changeNum(
  label: TextControl,
  start: number,
  step: number,
  final: number,
  count: number,
  target?: object,
  interval = 50,
): Callback[] {
  return Array.from({ length: count }, (_, i) =>
    tm.later(
      () => {
        if (!label.destroyed) setText(label, i === count - 1 ? final : start + step * (i + 1));
      },
      target,
      interval * (i + 1),
    ),
  );
}

/** Names of players who have killed others turn yellow, then red. */
export function getNameColorByPkValue(pkValue: number): string {
  const limits = getItemById(cfg_c_game, id_c_game.pkOutCfg);
  if (pkValue >= (limits?.[6] ?? Infinity)) return '#ff0000';
  return pkValue >= (limits?.[5] ?? Infinity) ? '#fff000' : '#ffffff';
}
