/*
 * Checks the cost line and the item strip against a small item table and real controls. The cost
 * cases look at the picture path, both texts and the colour; the strip case looks at which cells
 * remain after a second, shorter call.
 */
import { expect, test } from 'vitest';
import { Box } from '../../platform/controls/Box';
import { Label } from '../../platform/controls/Label';
import { Picture } from '../../platform/controls/Picture';
import { packItemStruct } from '../../rules/item/rewards';
import { ItemData } from '../../rules/item/ItemData';
import { useLayouts } from '../testing/useLayouts';
import { useTables } from '../../rules/testing/useTables';
import { showCost } from './costLine';
import { showItems } from './itemStrip';

useLayouts();
useTables({ t_item: { 99: { iconId: 4 }, 500: { iconId: 7 } } });
const item = (id: number) => packItemStruct(id).itemCfg;

// Item 99 counts as money, so its picture comes from its id and not from its iconId 4; item 500
// takes the picture of iconId 7. Of 300 needed, 100 held is too little and turns red, while
// exactly 300 is enough.
test.each([
  [99, 100, 'ui_comm1/ico_gold.png', '#ff0000'],
  [500, 300, 'ui_item/item_000007.png', '#ffffff'],
])('the cost in item %i, of which %i are held', (id, num, path, colour) => {
  const [picture, held, needed] = [new Picture(), new Label(), new Label()];
  showCost(picture, held, needed, { itemCfg: item(id), num, needNum: 300 });
  expect([picture.skin, held.text, held.color, needed.text]).toEqual([path, String(num), colour, '/300']);
});

test('a strip of items uses its cells again and drops those that are too many', () => {
  const box = new Box();
  const show = (...ids: number[]) =>
    showItems(
      box,
      ids.map((id) => new ItemData(item(id))),
    );
  show(99, 500, 99);
  const [first] = box.children;
  // Going from three items to one destroys the last two cells and gives the first one the new
  // item.
  show(500);
  expect(box.children).toEqual([first]);
  expect((first.dataSource as ItemData).itemId).toBe(500);
});
