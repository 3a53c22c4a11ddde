import type { StageNode } from '../../platform/node/StageNode';
import { unwatch, watch } from '../../core/model/commands';
import { SMALL_DOT } from '../../core/screen/RedDot';
import type { RedMark } from '../../core/screen/Watchable';
import { followScreens, type Shown } from '../../widgets/controls/followScreens';

/** Shows a menu while the rule holds; `comes` runs each time when the player has not seen it before. */
export function showWhile(menu: StageNode, rule: (info: Shown) => boolean, comes: () => void): void {
  let wasSeen = false;
  followScreens(menu, (info) => {
    const isSeen = (menu.visible = rule(info));
    if (isSeen && !wasSeen) comes();
    wasSeen = isSeen;
  });
}

interface Dotted extends StageNode {
  setupRedMap(marks: readonly RedMark[]): void;
  setupRedPoint(key: number, show: boolean): void;
}

/** Hangs red dots on a menu. They show what the red-dot service says from now on. */
export function followDots(menu: Dotted, marks: readonly RedMark[]): void {
  const keys = marks.map((mark) => mark.key);
  const hear = (changed: Readonly<Record<string, unknown>>): void => {
    if (menu.destroyed) return unwatch('pointEntity', hear, menu, keys);
    for (const [key, show] of Object.entries(changed)) menu.setupRedPoint(Number(key), show === true);
  };
  menu.setupRedMap(marks.map((mark) => ({ scale: SMALL_DOT, ...mark })));
  watch('pointEntity', hear, menu, keys);
}
