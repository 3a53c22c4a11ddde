/*
 * Turns a layout address into a base class that builds its own controls. Each factory closes over
 * the address, so createChildren can hand it to fill, while uiView looks the layout up afresh on
 * every read. An address without a layout is logged and does not throw: the screen then has only
 * the children its base class made.
 */
import { buildLayout } from '../platform/layout/buildLayout';
import { layoutAt, layoutPath } from '../platform/layout/layoutFiles';
import type { Layout } from '../platform/layout/LayoutNode';
import type { StageNode } from '../platform/node/StageNode';
import { Dialog } from '../core/screen/Dialog';
import { Scene } from '../core/screen/Scene';
import { View } from '../core/screen/View';

/** Fills a screen with its layout, which is in memory before the first screen is made. */
function fill(screen: StageNode, address: string): void {
  const layout = layoutAt(address);
  if (layout) buildLayout(screen, layout, layoutPath(address));
  else console.error(`there is no layout "${address}"`);
}

/** The bases of all layout classes: they do nothing but build their controls. */
export function viewLayout(address: string) {
  return class extends View {
    static get uiView(): Layout | undefined {
      return layoutAt(address);
    }
    protected override createChildren(): void {
      // The inherited children go first. A subclass that overrides createChildren must call super
      // before it touches a control of the layout.
      super.createChildren();
      fill(this, address);
    }
  };
}

export function dialogLayout(address: string) {
  return class extends Dialog {
    static get uiView(): Layout | undefined {
      return layoutAt(address);
    }
    protected override createChildren(): void {
      super.createChildren();
      fill(this, address);
    }
  };
}

export function sceneLayout(address: string) {
  return class extends Scene {
    static get uiView(): Layout | undefined {
      return layoutAt(address);
    }
    protected override createChildren(): void {
      super.createChildren();
      fill(this, address);
    }
  };
}
