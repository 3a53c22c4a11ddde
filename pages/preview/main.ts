/*
 * Starts the preview page: it prepares the stage, fetches the sample data, loads the file list and
 * then shows either the layout named in the address or the overview. A choice in the overview
 * changes the address, so the page loads again with that one layout. The show function is also put
 * on the global object, next to isReady, for scripts that drive the page.
 */
import { openPage } from '../../src/platform/browser/openPage';
import { ViewStack } from '../../src/platform/controls/ViewStack';
import type { FileConfig } from '../../src/platform/files/contents';
import { files } from '../../src/platform/files/Files';
import { stage } from '../../src/platform/stage/Stage';
import { SHOWN_SMALL } from '../../src/defs/consts/resources';
import { showOverview } from './overview';
import { type Preview, SampleViews } from '../../layouts/SampleViews';

/**
 * Layouts with sample data, for people who arrange them: "layouts.html" shows all, "layouts.html?show=Bag"
 * one of them.
 */
let views: SampleViews;

/** Shows one layout, in the middle where it does not fill the screen. */
function show(name: string, page = 0, hidden = false): [number, number] {
  // The flag and the restart come before make, so that they hold for the view about to be built.
  views.showsHidden = hidden;
  views.restart();
  stage.destroyChildren();
  const view = views.make(name);
  view.centerX = 0;
  view.centerY = 0;
  stage.add(view);
  // Only stacks held directly in a property of the view are switched; nested ones keep their page.
  for (const node of Object.values(view)) if (node instanceof ViewStack) node.selectedIndex = page;
  return [view.width, view.height];
}

await openPage(document.body);
stage.bgColor = '#4c3f90';
stage.scaleMode = 'showall';
files.base = 'files/';
views = new SampleViews((await (await fetch('preview.json')).json()) as Preview);
files.load<FileConfig>('fileconfig.json', (config) => {
  if (config) files.configure(config, SHOWN_SMALL);
  // Turns a path such as "zel/Bag.json" into "Bag", the form that the address uses.
  const names = Object.keys(views.preview.layouts).map((path) => path.replace(/^zel\/|\.json$/g, ''));
  const wanted = new URLSearchParams(location.search).get('show');
  const make = (name: string) => views.make(name);
  if (wanted) show(wanted);
  else showOverview(names, make, (name) => (location.search = `?show=${name}`));
  Object.assign(globalThis, { show, isReady: () => files.loading === 0 });
});
