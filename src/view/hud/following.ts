import type { StageNode } from '../../platform/node/StageNode';
import { scenes } from '../../platform/screen/scenes';
import { unwatch, watch } from '../../core/model/commands';
import { Scene } from '../../core/screen/Scene';
import type { RedMark } from '../../core/screen/Watchable';
import type { ScreenInfo } from '../../defs/screens/info';

/** What the screen in front wants around it. */
export interface Shown extends ScreenInfo {
  /** Any battle but the endless one on the field. */
  readonly notNormalBattle?: boolean;
}

/** Tells a menu of every screen that comes to the front. */
export function followScreens(menu: StageNode, tell: (info: Shown) => void): void {
  const hear = (info: Shown): void => {
    if (menu.destroyed) scenes.off(Scene.ShowView, menu, hear);
    else tell(info);
  };
  scenes.on(Scene.ShowView, menu, hear);
}

export const inField = ({ notNormalBattle, rootView, city }: Shown): boolean =>
  !notNormalBattle && !!rootView && !city;

export const inCity = ({ rootView, city }: Shown): boolean => !!rootView && !!city;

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
  menu.setupRedMap(marks);
  watch('pointEntity', hear, menu, keys);
}
