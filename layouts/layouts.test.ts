/*
 * Checks the written layouts as plain data, by comparing them and testing their contracts, and as
 * views made from them by name. The checks over all layouts gather their findings into one list
 * and expect it to be empty, so a failure shows the findings for several layouts at once. Two
 * tests build small sources of their own and look at the result instead.
 */
import { expect, test, vi } from 'vitest';
import { writtenLayouts, missingLayouts } from '.';
import { differences } from './kit/compare';
import { brokenContracts } from './kit/contracts';
import { txt } from './kit/controls';
import { headlessViews, looksOf } from './kit/headless';
import { buildLayout } from './kit/layout';
import { dialog, view } from './kit/templates';

/**
 * Cuts the folder and the ending off a path: `zel/activity/Fresh.json` becomes `activity/Fresh`.
 * Both the findings and the views go by this short name.
 */
const layouts = Object.entries(writtenLayouts()).map(
  ([path, layout]) => [path.replace(/^zel\/|\.json$/g, ''), layout] as const,
);
const views = headlessViews();

test('every layout keeps the members, names, texts and cells that screens rely on', () => {
  expect(missingLayouts()).toEqual([]);
  expect(layouts.flatMap(([name, layout]) => differences(name, layout))).toEqual([]);
});

test('a new layout needs no entry in the catalogue', () => {
  const source = dialog('activity/Fresh', { h: 300, preloads: ['ui/a.png'] }, txt('m_txt_Name', 'Fresh'));
  expect(buildLayout(source)).toMatchObject({
    type: 'Dialog',
    props: { width: 580, height: 300, isModal: true, runtime: 'runtime.Fresh' },
    loadList: ['ui/a.png'],
  });
});

test('a layout is as large as it is written, whatever the catalogue knows', () => {
  const source = view('ArenaLogItem', { w: 500, h: 96 }, txt('m_txt_Time', ''));
  expect(buildLayout(source).props).toMatchObject({ width: 500, height: 96 });
});

test('children stand where screens look for them', () => {
  expect(layouts.flatMap(([name, layout]) => brokenContracts(name, layout))).toEqual([]);
});

test('all layouts are built without a complaint', () => {
  const complaints = [vi.spyOn(console, 'warn'), vi.spyOn(console, 'error')];
  // The spies are set before the first view is made, and destroying is part of the run, so a
  // complaint on taking a view down counts too.
  for (const [name] of layouts) views.make(name).destroy();
  for (const complaint of complaints) expect(complaint.mock.calls).toEqual([]);
});

test('nothing leaves its place, texts fit, and every tap has one meaning', () => {
  expect(layouts.flatMap(([name]) => looksOf(views, name))).toEqual([]);
});
