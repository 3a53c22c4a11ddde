import { Label } from '../../platform/controls/Label';
import { VBox } from '../../platform/controls/VBox';
import { StageNode } from '../../platform/node/StageNode';
import { propName, propValue } from '../../rules/text/properties';
import { writeOn } from '../item/propertyViews';
import { createHBox } from './labels';

/** Replaces what a box holds by rows, one below the other, in colours that can be read on its ground. */
export function showRows(
  box: StageNode,
  surface: Label['surface'],
  rows: readonly StageNode[],
  gap = 6,
): void {
  box.destroyChildren();
  writeOn(surface, rows);
  if (box instanceof VBox) box.space = gap;
  let y = 0;
  for (const row of rows) {
    box.add(row).y = y;
    y += row.height + gap;
  }
}

/** A row with the name of a property and its value. */
export const propertyRow = (
  id: number,
  value: number,
  colours: readonly string[],
  fontSize: number,
): StageNode => createHBox([`${propName(id)}：`, propValue(id, value)], colours, fontSize);
