/*
 * Opens the page, loads the file configuration and builds the gallery: a title, a row of tabs and
 * one page node below them. Choosing a tab empties that node, has the section fill a fresh sheet
 * and writes the page number to the address.
 */
import { Button } from '../platform/controls/Button';
import { Label } from '../platform/controls/Label';
import { Tab } from '../platform/controls/Tab';
import { openPage } from '../platform/browser/openPage';
import type { FileConfig } from '../platform/files/contents';
import { files } from '../platform/files/Files';
import { StageNode } from '../platform/node/StageNode';
import { stage } from '../platform/stage/Stage';
import { put, type Section, wear } from './parts';
import { drawing } from './sections/drawing';

/** The platform's test stage: every part of it, in every state. "#2" in the address opens the second page. */
const SECTIONS: readonly Section[] = [drawing];

/**
 * Clears the tabs, which start at 48 and are 52 high.
 */
const TOP = 106;

function show(): void {
  const page = stage.add(new StageNode());
  const open = (index: number): void => {
    page.destroyChildren();
    page.moveTo(0, TOP);
    const sheet = page.add(new StageNode());
    sheet.setSize(stage.width, stage.height - TOP);
    SECTIONS[index].build(sheet);
    location.hash = String(index + 1);
  };

  put(stage, new Label('Gallery of the platform'), 16, 10, {
    fontSize: 26,
    stroke: 6,
    strokeColor: '#2a1445',
  });
  const tabs = new Tab();
  for (const [i, { name }] of SECTIONS.entries()) {
    const button = Object.assign(new Button(), { ...wear('tab'), name: `item${i}`, label: name });
    button.setSize(600 / SECTIONS.length, 52);
    tabs.add(button);
  }
  put(stage, tabs, 16, 48, { space: 2 });
  // Pages are built only through this handler, so it is attached before the index below selects
  // the first one.
  tabs.selectHandler = open;
  // An empty or non-numeric hash counts as 1, and a number past the end is lowered to the last
  // page: "#2" with one section gives index 0.
  tabs.selectedIndex = Math.min(SECTIONS.length, Number(location.hash.slice(1)) || 1) - 1;
}

await openPage(document.body);
stage.bgColor = '#1f1840';
stage.scaleMode = 'showall';
files.base = 'files/';
// The gallery is shown even when the configuration is missing; that only skips configure.
files.load<FileConfig>('fileconfig.json', (config) => {
  if (config) files.configure(config);
  show();
});
