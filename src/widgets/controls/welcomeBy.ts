import type { List } from '../../platform/controls/List';
import type { Picture } from '../../platform/controls/Picture';
import { FILLED } from '../../platform/controls/ScrollArea';

/** Shows who minds a page, and the castle behind him, each whenever the rows of its list end above it. */
export function welcomeBy(list: List, ...pictures: Picture[]): void {
  for (const picture of pictures) {
    list.on(FILLED, picture, () => {
      const free = -list.scrollRange(true);
      picture.visible = list.y + list.height - free <= picture.y;
    });
  }
}
