/*
 * Fills the shared class registry with the names by which layouts and addresses find their
 * classes. The start classes come from `registerStart`, so that the start scene can do without
 * this module and its many imports; `joinGame` later adds only the rest.
 */
import { unserved } from '../core/app/unserved';
import { FightScene } from '../battle/screens/FightScene';
import { classes, type NodeClass } from '../platform/layout/ClassRegistry';
import { registerStartClasses } from './registerStart';
import { activityLayouts } from '../ui/activity';
import { battleLayouts } from '../ui/battle';
import { otherPlayerLayouts } from '../ui/otherPlayer';
import { zelLayouts } from '../ui/zel';
import { screenClasses } from '../view/screens';

const NAMESPACES: Readonly<Record<string, Readonly<Record<string, NodeClass>>>> = {
  'ui.zel': zelLayouts,
  'ui.zel.activity': activityLayouts,
  'ui.zel.battle': battleLayouts,
  'ui.zel.otherPlayer': otherPlayerLayouts,
};

/** Every class that a layout or an address can name, in one fixed order. */
export function registerClasses(): void {
  registerStartClasses();
  registerGameClasses();
}

/** Those that the start scene does without. */
export function registerGameClasses(): void {
  for (const [namespace, layouts] of Object.entries(NAMESPACES)) {
    // The key in the layout table becomes the last part of the name, as in
    // `ui.zel.activity.LvGiftUI`.
    for (const [name, layout] of Object.entries(layouts)) classes.add(`${namespace}.${name}`, layout);
  }
  classes.add('script/view/zel/Fight', FightScene);
  for (const [name, screen] of Object.entries(screenClasses)) classes.add(`runtime.${name}`, screen);
  // Names are reported without their prefix, the form in which the unserved list keeps screens.
  classes.onMissing = (name) => unserved('screen', name.replace('runtime.', ''));
}
