import type { KeyAnimation } from '../../platform/layout/KeyAnimation';
import type { Screen } from '../../platform/screen/Screen';
import { Layer, stage } from '../../platform/stage/Stage';
import { get, restore } from '../../core/base/pool';

/** A view whose layout brings a movement of its own. */
export interface MovingView extends Screen {
  readonly ani1: KeyAnimation;
}

/** Plays a view's movement once. */
export function playOnce(view: MovingView, done: () => void): void {
  view.ani1.offAll();
  view.ani1.once('complete', view, done);
  view.ani1.play(0, false);
}

/** Puts a view from the pool of its class on the stage, above all screens and dialogs. */
export function popUp<T extends Screen>(ViewClass: new () => T): T {
  const view = get(ViewClass.name, ViewClass);
  view.zOrder = Layer.gains;
  return stage.add(view);
}

/** Takes a view off the stage and puts it back into the pool of its class. */
export function putAway(view: Screen): void {
  view.offAll();
  view.close();
  restore(view.constructor.name, view);
}
