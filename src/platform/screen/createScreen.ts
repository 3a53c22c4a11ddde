import { faults } from '../clock/guard';
import { buildRoot, isNode } from '../layout/buildLayout';
import { complain } from '../layout/complain';
import { loadLayout } from '../layout/layoutFiles';
import type { Screen } from './Screen';

/** Makes the screen that a layout names, on a later frame. `done` hears nothing when that fails. */
export function createScreen<T extends Screen>(
  url: string,
  kind: abstract new () => T,
  done: (screen: T | undefined) => void,
): void {
  loadLayout(url, (layout) => {
    let screen: unknown;
    try {
      if (layout && isNode(layout)) screen = buildRoot(layout, url);
      else if (layout) complain(url, 'is no layout');
    } catch (error) {
      faults.report(error);
    }
    if (screen instanceof kind) {
      screen.url = url;
      return done(screen);
    }
    if (screen) complain(url, `cannot be opened as a ${kind.name}`);
    done(undefined);
  });
}
