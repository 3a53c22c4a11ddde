import { faults } from '../clock/guard';
import { buildRoot, isNode } from '../layout/buildLayout';
import { complain } from '../layout/complain';
import { loadLayout } from '../layout/layoutFiles';
import type { Layout } from '../layout/LayoutNode';
import type { StageNode } from '../node/StageNode';
import type { Screen } from './Screen';

/** Makes the screen that a layout names, on a later frame. `done` hears nothing when that fails. */
export function createScreen<T extends Screen>(
  url: string,
  kind: abstract new () => T,
  done: (screen: T | undefined) => void,
): void {
  loadLayout(url, (layout) => {
    const screen = layout && build(layout, url);
    if (screen instanceof kind) {
      screen.url = url;
      return done(screen);
    }
    if (screen) complain(url, `cannot be opened as a ${kind.name}`);
    screen?.destroy();
    done(undefined);
  });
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
