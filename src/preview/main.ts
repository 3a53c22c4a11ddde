/*
 * Fetches layouts with sample data, registers a view class for the runtime names that have a
 * layout, and shows either the layout named in the address or an overview. Registered classes fill
 * themselves through the same build function as the outer view, so nested parts get samples and
 * full lists too. The order of the top-level steps matters: build reads the fetched data, and
 * classes are registered before anything is shown.
 */
import { openPage } from '../platform/browser/openPage';
import { FrameAnimation } from '../platform/controls/FrameAnimation';
import { List } from '../platform/controls/List';
import { ViewStack } from '../platform/controls/ViewStack';
import type { FileConfig } from '../platform/files/contents';
import { files } from '../platform/files/Files';
import { buildLayout } from '../platform/layout/buildLayout';
import { classes } from '../platform/layout/ClassRegistry';
import type { Layout } from '../platform/layout/LayoutNode';
import type { StageNode } from '../platform/node/StageNode';
import { BaseView } from '../platform/screen/BaseView';
import { stage } from '../platform/stage/Stage';
import { showOverview } from './overview';

/**
 * Layouts with sample data, for people who arrange them: "layouts.html" shows all, "layouts.html?show=Bag"
 * one of them.
 */
interface Preview {
  layouts: Record<string, Layout>;
  /** Path of the layout behind each runtime name. */
  runtimes: Record<string, string>;
}

let preview: Preview;
let showsHidden = false;

/** Stands between samples that take turns. */
const BREAK = '\u2016';
/**
 * Counts the builds of each path. Clearing it in show makes a repeated call start from the first
 * samples again.
 */
const turns = new Map<string, number>();

/** Cells of one list show different samples. */
function takeSamples(layout: Layout, path: string): Layout {
  const turn = turns.get(path) ?? 0;
  turns.set(path, turn + 1);
  // Works on a copy, so the shared layout keeps its alternatives for later turns. With two
  // samples, turns 0, 1, 2 pick the first, the second, the first.
  return JSON.parse(JSON.stringify(layout), (_key, value: unknown) => {
    const samples = typeof value === 'string' ? value.split(BREAK) : [];
    return samples.length > 1 ? samples[turn % samples.length] : value;
  }) as Layout;
}

/** A layout as a view, with full lists. */
function build(node: StageNode, path: string): void {
  const layout = preview.layouts[path];
  if (layout) buildLayout(node, takeSamples(layout, path), path);
  fill(node);
}

function fill(node: StageNode): void {
  if (showsHidden) node.visible = true;
  if (node instanceof List) {
    node.array = Array.from({ length: 30 }, (_, index) => index);
    if (node.selectEnable) node.selectedIndex = 0;
  }
  // A negative index means that no page is chosen yet; a stack that already has one keeps it.
  if (node instanceof ViewStack && node.selectedIndex < 0) node.selectedIndex = 0;
  for (const child of node.children) fill(child);
}

function makeView(name: string): BaseView {
  const view = new BaseView();
  build(view, `zel/${name}.json`);
  view.visible = true;
  // Comes after build, so that it overrides anchors which the layout set.
  view.left = view.right = view.top = view.bottom = view.centerX = view.centerY = NaN;
  return view;
}

/** Shows one layout, in the middle where it does not fill the screen. */
function show(name: string, page = 0, hidden = false): [number, number] {
  showsHidden = hidden;
  turns.clear();
  stage.destroyChildren();
  const view = makeView(name);
  view.centerX = 0;
  view.centerY = 0;
  stage.add(view);
  // Reaches only stacks held in properties of the view itself, and runs after fill has chosen
  // their first pages.
  for (const node of Object.values(view)) if (node instanceof ViewStack) node.selectedIndex = page;
  return [view.width, view.height];
}

await openPage(document.body);
stage.bgColor = '#4c3f90';
stage.scaleMode = 'showall';
files.base = 'files/';
preview = (await (await fetch('preview.json')).json()) as Preview;
classes.add('runtime.Animation', FrameAnimation);
for (const [runtime, path] of Object.entries(preview.runtimes)) {
  const Part = class extends BaseView {
    protected override createChildren(): void {
      build(this, path);
    }
  };
  if (preview.layouts[path]) classes.add(runtime, Part);
}
files.load<FileConfig>('fileconfig.json', (config) => {
  if (config) files.configure(config);
  // "zel/Bag.json" becomes "Bag", which makeView turns back into the path.
  const names = Object.keys(preview.layouts).map((path) => path.replace(/^zel\/|\.json$/g, ''));
  const wanted = new URLSearchParams(location.search).get('show');
  if (wanted) show(wanted);
  else showOverview(names, makeView, (name) => (location.search = `?show=${name}`));
  Object.assign(globalThis, { show, isReady: () => files.loading === 0 });
});
