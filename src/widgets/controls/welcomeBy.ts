import type { List } from '../../platform/controls/List';
import type { Picture } from '../../platform/controls/Picture';
import { FILLED } from '../../platform/controls/ScrollArea';

/** Shows who minds a page whenever the rows of its list end above him. */
export function welcomeBy(host: Picture, list: List): void {
  list.on(FILLED, host, () => {
    const free = -list.scrollRange(true);
    host.visible = list.y + list.height - free <= host.y;
  });
}
