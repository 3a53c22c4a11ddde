import type { StageNode } from '../../platform/node/StageNode';
import { scenes } from '../../platform/screen/scenes';
import { Scene } from '../../core/screen/Scene';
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
