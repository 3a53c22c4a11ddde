import { clock } from '../clock/Clock';
import { faults, guard } from '../clock/guard';
import { buildRoot, isNode } from '../layout/buildLayout';
import { complain } from '../layout/complain';
import { loadLayout } from '../layout/layoutFiles';
import type { Layout } from '../layout/LayoutNode';
import type { StageNode } from '../node/StageNode';
import type { Screen } from './Screen';

let loading = 0;
let loadedAt = -Infinity;

/** Milliseconds since a screen last waited for its layout or its pictures; 0 while one does. */
export const sinceScreenLoad = (): number => (loading > 0 ? 0 : clock.now - loadedAt);

/** Makes the screen that a layout names and shows it, on a later frame. `done` hears nothing when that fails. */
export function createScreen<T extends Screen>(
  url: string,
  kind: abstract new () => T,
  show: (screen: T) => void,
  done: (screen: T | undefined) => void,
): void {
  loading++;
  loadLayout(url, (layout) => {
    loading--;
    loadedAt = clock.now;
    const screen = layout && build(layout, url);
    if (screen instanceof kind) {
      screen.url = url;
      return done(tryToShow(screen, show));
    }
    if (screen) complain(url, `cannot be opened as a ${kind.name}`);
    screen?.destroy();
    done(undefined);
  });
}

/** A screen that throws while it opens would cover the game with nothing to close it. */
function tryToShow<T extends Screen>(screen: T, show: (screen: T) => void): T | undefined {
  try {
    show(screen);
    return screen;
  } catch (error) {
    faults.report(error);
    guard(screen, screen.detach);
    guard(screen, screen.destroy);
    return undefined;
  }
}

function build(layout: Layout, url: string): StageNode | undefined {
  try {
    if (isNode(layout)) return buildRoot(layout, url);
    complain(url, 'is no layout');
  } catch (error) {
    faults.report(error);
  }
  return undefined;
}
