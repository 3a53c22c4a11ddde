/*
 * Opens the page, loads the file configuration and then shows a title, a row of tabs and the
 * chosen section below them. Choosing a tab clears the page node and builds the section afresh, so
 * nothing a section shows lives on after a change. The number in the address is read once at the
 * start and written on each change, which lets a reload return to the same section.
 */
import { Button } from '../../src/platform/controls/Button';
import { Label } from '../../src/platform/controls/Label';
import { Tab } from '../../src/platform/controls/Tab';
import { openPage } from '../../src/platform/browser/openPage';
import type { FileConfig } from '../../src/platform/files/contents';
import { files } from '../../src/platform/files/Files';
import { StageNode } from '../../src/platform/node/StageNode';
import { stage } from '../../src/platform/stage/Stage';
import { picture, put, type Section, tabLook } from './parts';
import { controls } from './sections/controls';
import { drawing } from './sections/drawing';
import { field } from './sections/field';
import { lists } from './sections/lists';
import { texts } from './sections/texts';
import { widgets } from './sections/widgets';
import { windows } from './sections/windows';
import { world } from './sections/world';

/** The platform's test stage: every part of it, in every state. "#2" in the address opens the second page. */
const SECTIONS: readonly Section[] = [controls, texts, lists, windows, field, drawing, widgets, world];

const TOP = 156;

function addTabs(open: (index: number) => void): void {
  const tabs = put(stage, new Tab(), 16, 94, { space: 4 });
  // The tabs share 608, less the gaps between them: with eight sections (608 - 28) / 8 = 72.5
  // each.
  const width = (608 - 4 * (SECTIONS.length - 1)) / SECTIONS.length;
  for (const [i, { name }] of SECTIONS.entries()) {
    const button = Object.assign(new Button(), { ...tabLook, name: `item${i}`, label: name });
    button.setSize(width, 54);
    tabs.add(button);
  }
  // The handler stands before the first choice is made, because the first section is opened
  // through it.
  tabs.selectHandler = open;
  // The address counts from 1, the tabs from 0: "#2" gives 1, no number gives 0, and "#99" is held
  // to the last section.
  tabs.selectedIndex = Math.min(SECTIONS.length, Number(location.hash.slice(1)) || 1) - 1;
}

function show(): void {
  const page = put(stage, new StageNode(), 0, TOP);
  picture(stage, 'titleBar', 0, 0, 640, 92);
  const title = { fontSize: 32, stroke: 6, strokeColor: '#2a1445', width: 640, align: 'center' } as const;
  put(stage, new Label('Ardelune · Gallery'), 0, 24, title);
  addTabs((index) => {
    page.destroyChildren();
    // A new sheet for each section takes the whole size below the tabs, whatever the section
    // before it did to its own.
    const sheet = page.add(new StageNode());
    sheet.setSize(stage.width, stage.height - TOP);
    SECTIONS[index].build(sheet);
    location.hash = String(index + 1);
  });
}

void openPage(document.body).then(() => {
  stage.bgColor = '#282052';
  stage.scaleMode = 'showall';
  // The base is set before the first load, whose path is relative to it.
  files.base = 'files/';
  files.load<FileConfig>('fileconfig.json', (config) => {
    if (config) files.configure(config);
    // Runs without a configuration too, so a failed load still leaves a page.
    show();
  });
});
