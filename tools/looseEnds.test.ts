import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { userRefreshCountKey } from '../src/defs/enums/player';
import * as Lang from '../src/defs/lang';
import type { DotTable } from '../src/points/dots';
import * as tables from '../src/points/tables';

/* What is declared and used at one end only does nothing, and no compiler says so. The sources name what they use. */

/** Only hooks ask for it. */
const UNASKED = ['rd_weekLimitShop'];

/** They count for the dots above them and show none themselves. */
const UNSHOWN = ['rd_jobNewHero', 'rd_twoHeroGiftRecharge', 'rd_weekLimitShop'];

/** The program's own sources in some folders, as one text. */
const sourceOf = (...folders: string[]): string =>
  folders
    .flatMap((folder) =>
      readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((path) => `${folder}/${path}`),
    )
    .filter((path) => /(?<!\.test)\.ts$/.test(path))
    .map((path) => readFileSync(path, 'utf8'))
    .join('\n');

const namesIn = (source: string, pattern: RegExp): Set<string> => new Set(source.match(pattern));

const screens = sourceOf('src/core', 'src/model', 'src/widgets', 'src/battle', 'src/view', 'src/start');
const client = screens + sourceOf('src/points');
const services = sourceOf('src/rules', 'server', 'content');
const rows = Object.values<DotTable>(tables).flatMap((table) => Object.entries(table));

test('somebody asks for every red dot', () => {
  const asked = namesIn(client, /(?<=')rd_\w+(?=')/g);
  expect(rows.flatMap(([name]) => (asked.has(name) ? [] : name))).toEqual(UNASKED);
});

test('every red dot has its place on a screen', () => {
  const shown = namesIn(screens.replace(/getEntityPoint\([^)]*\)/g, ''), /rd_\w+/g);
  const told = rows.flatMap(([name, row]) => ('tells' in row ? Object.keys(row.tells) : name));
  // Screens with several of a kind count them.
  const places = told.filter((name) => !shown.has(name)).map((name) => name.replace(/\d+$/, ''));
  expect([...new Set(places.filter((name) => !shown.has(name)))].sort()).toEqual(UNSHOWN);
});

test('somebody says every text that has a name', () => {
  const said = namesIn(client + services + sourceOf('src/defs'), /(?<=\bLang\.)\w+/g);
  expect(Object.keys(Lang).filter((name) => !said.has(name))).toEqual([]);
});

test('the services count every counter of the day that the client reads', () => {
  const pattern = /(?<=\b(?:counter|userRefreshCountKey)\.)\w+/g;
  const read = namesIn(client, pattern);
  const counted = namesIn(services, pattern);
  const counters = Object.keys(userRefreshCountKey);
  expect(counters.filter((name) => read.has(name) && !counted.has(name))).toEqual([]);
});

test('every value that a screen shows is asked for or told', () => {
  const shown = namesIn(client, /(?<=^ +set )cp_\w+/gm);
  const asked = namesIn(
    (client + sourceOf('src/defs/models')).replace(/\bValue<[^>]*>/g, ''),
    /(?<=')cp_\w+(?=')/g,
  );
  expect([...shown].filter((name) => !asked.has(name))).toEqual([]);
});
