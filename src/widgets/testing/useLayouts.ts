/*
 * Fills the file store with the client's layouts and registers `Animation` and the widget classes
 * under `runtime.` names.
 */
import { clientLayouts } from '../../../layouts';
import { files } from '../../platform/files/Files';
import { classes } from '../../platform/layout/ClassRegistry';
import { Animation } from '../anim/Animation';
import * as widgetClasses from '../classes';

/** Builds widgets from the game's own layouts. */
export function useLayouts(): void {
  for (const [path, layout] of Object.entries(clientLayouts())) files.put(path, layout);
  for (const [name, type] of Object.entries({ Animation, ...widgetClasses })) {
    // A name that is taken keeps its class, so repeated calls are possible.
    if (!classes.get(`runtime.${name}`)) classes.add(`runtime.${name}`, type);
  }
}
