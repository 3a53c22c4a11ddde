import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import type { DotTable } from './dots';
import * as tables from './tables';

/* A dot that no screen asks for or hangs up would never show, and nothing would say so. Screens name their dots. */

/** Only hooks ask for it. */
const UNASKED = ['rd_weekLimitShop'];

/** They count for the dots above them and show none themselves. */
const UNSHOWN = ['rd_jobNewHero', 'rd_twoHeroGiftRecharge', 'rd_weekLimitShop'];

const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((path) => path.endsWith('.ts') && !path.endsWith('.test.ts') && !path.startsWith('defs'))
  .map((path) => [path, readFileSync(`src/${path}`, 'utf8')] as const);

const rows = Object.values<DotTable>(tables).flatMap((table) => Object.entries(table));

test('somebody asks for every red dot', () => {
  const asked = new Set(sources.flatMap(([, text]) => text.match(/(?<=')rd_\w+(?=')/g) ?? []));
  expect(rows.flatMap(([name]) => (asked.has(name) ? [] : name))).toEqual(UNASKED);
});

test('every red dot has its place on a screen', () => {
  const screens = sources.filter(([path]) => !path.startsWith('points'));
  const shown = new Set(
    screens.flatMap(([, text]) => text.replace(/getEntityPoint\([^)]*\)/g, '').match(/rd_\w+/g) ?? []),
  );
  const told = rows.flatMap(([name, row]) => ('tells' in row ? Object.keys(row.tells) : name));
  // Screens with several of a kind count them.
  const places = told.filter((name) => !shown.has(name)).map((name) => name.replace(/\d+$/, ''));
  expect([...new Set(places.filter((name) => !shown.has(name)))].sort()).toEqual(UNSHOWN);
});
