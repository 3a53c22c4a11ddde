import type { Box } from '../../platform/controls/Box';
import type { StageNode } from '../../platform/node/StageNode';
import { ItemIcon } from '../item/ItemIcon';
import type { ItemData } from '../../rules/item/ItemData';

/** Shows items side by side in a box of a screen; cells that are there already are used again. */
export function showItems(
  box: StageNode & Partial<Pick<Box, 'surface'>>,
  items: readonly ItemData[],
  scale = 1,
): void {
  const cells = box.children.filter((child) => child instanceof ItemIcon);
  for (const cell of cells.slice(items.length)) cell.destroy();
  for (const [index, item] of items.entries()) {
    const cell = cells[index] ?? box.add(Object.assign(new ItemIcon(), { surface: box.surface ?? '' }));
    cell.scale = scale;
    cell.dataChanged(index, item);
  }
}
