import { Box } from '../src/platform/controls/Box';
import { FrameAnimation } from '../src/platform/controls/FrameAnimation';
import { List } from '../src/platform/controls/List';
import { Picture } from '../src/platform/controls/Picture';
import { ViewStack } from '../src/platform/controls/ViewStack';
import { buildLayout } from '../src/platform/layout/buildLayout';
import { classes } from '../src/platform/layout/ClassRegistry';
import type { Layout } from '../src/platform/layout/LayoutNode';
import type { StageNode } from '../src/platform/node/StageNode';
import { BaseView } from '../src/platform/screen/BaseView';

/** What previews are made of. */
export interface Preview {
  /** Layouts with their samples, by path. */
  layouts: Record<string, Layout>;
  /** Path of the layout behind each runtime name. */
  runtimes: Record<string, string>;
}

/** Stands between samples that take turns. */
const BREAK = '\u2016';

/** Makes views that look like the game without its classes: these are replaced by their own layouts. */
export class SampleViews {
  showsHidden = false;
  private readonly turns = new Map<string, number>();

  constructor(readonly preview: Preview) {
    classes.add('runtime.Animation', FrameAnimation);
    classes.add('runtime.BoxScaleEffect', Box);
    classes.add('runtime.ImgScaleEffect', Picture);
    for (const [runtime, path] of Object.entries(preview.runtimes)) {
      const build = (node: StageNode): void => this.build(node, path);
      const Part = class extends BaseView {
        protected override createChildren(): void {
          build(this);
        }
      };
      if (preview.layouts[path]) classes.add(runtime, Part);
    }
  }

  /** By class, whatever folder its layout is in. */
  make(name: string): BaseView {
    const path = Object.keys(this.preview.layouts).find((one) => one.endsWith(`/${name}.json`));
    if (!path) throw new Error(`there is no layout "${name}"`);
    const view = new BaseView();
    this.build(view, path);
    view.visible = true;
    view.left = view.right = view.top = view.bottom = view.centerX = view.centerY = NaN;
    return view;
  }

  /** Begins anew with the samples that take turns. */
  restart(): void {
    this.turns.clear();
  }

  /** A layout in a view, with full lists. */
  private build(node: StageNode, path: string): void {
    const layout = this.preview.layouts[path];
    if (layout) buildLayout(node, this.takeSamples(layout, path), path);
    this.fill(node);
  }

  /** Cells of one list show different samples. */
  private takeSamples(layout: Layout, path: string): Layout {
    const turn = this.turns.get(path) ?? 0;
    this.turns.set(path, turn + 1);
    return JSON.parse(JSON.stringify(layout), (_key, value: unknown) => {
      const samples = typeof value === 'string' ? value.split(BREAK) : [];
      return samples.length > 1 ? samples[turn % samples.length] : value;
    }) as Layout;
  }

  private fill(node: StageNode): void {
    if (this.showsHidden) {
      node.visible = true;
      node.alpha ||= 1;
    }
    if (node instanceof List) {
      node.array = Array.from({ length: 30 }, (_, index) => index);
      if (node.selectEnable) node.selectedIndex = 0;
    }
    if (node instanceof ViewStack && node.selectedIndex < 0) node.selectedIndex = 0;
    for (const child of node.children) this.fill(child);
  }
}
