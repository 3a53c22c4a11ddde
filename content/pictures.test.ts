/*
 * Checks that the pictures, animations and fonts which the tables and layouts name are among the
 * paths that the art kinds plan to draw. Both kinds of test gather the paths asked for, take away
 * the planned ones and expect nothing to remain, so a failure lists just the paths that are
 * missing. Only path names are compared.
 */
import { expect, test } from 'vitest';
import { KINDS } from '../art/kinds';
import { clientLayouts } from '../layouts';
import { parts } from './tables';

type Row = Record<string, unknown>;

/**
 * Puts zeros in front up to the length: padded(5) turns 528 into 00528, which gives
 * ui_monster/head_00528.png.
 */
const padded = (length: number) => (value: unknown) => String(value).padStart(length, '0');

/** Where the game looks for the pictures that its tables name. */
const PLACES: readonly (readonly [
  table: string,
  column: string,
  paths: readonly string[],
  write?: (value: unknown) => string,
])[] = [
  ['c_guildGrown', 'icon', ['ui_task/task_*.png']],
  ['t_monster', 'displayID', ['ui_monster/head_*.png'], padded(5)],
  [
    't_hero',
    'id',
    ['ui_hero/r_head_*.png', 'ui_hero/r_avatar_*.png', 'ui_hero/r_avatar_s*.png', 'ui_hero/sta_r*.png'],
  ],
  [
    't_hero',
    'job',
    ['ui_partner/job_bg*.jpg', 'ui_role/quene_bg*.jpg', 'ui_comm4/job_small_*.png', 'ui_bg/fairy_bg*.jpg'],
  ],
  ['t_medal', 'id', ['ui_medal/medal_*.png']],
  ['t_medal', 'chatIconId', ['ui_medal/medal_m*.png'], padded(5)],
  ['t_magicKing', 'id', ['ui_role/da_ico_*.png', 'ui_role/da_bg_*.png']],
  ['t_affixRes', 'iconId', ['ui_comm4/ico_cz*.png']],
  ['t_collector', 'jpg', ['ui_grow/co_cup_*.png']],
  [
    't_heroArms',
    'iconId',
    ['ui_artico/art_ico_*.png', 'ui_artico/art_name_*.png', 'ui_artani/art_ani_*.png'],
  ],
  ['t_elfWaking', 'icon', ['ui_grow/fa_ico_*.png']],
  ['t_copy', 'type', ['ui_itbg/co_it_bg*.png']],
  ['t_employ', 'id', ['ui_comm2/ti_c*.png', 'ui_left/ep_q*.png']],
  ['c_guildGift', 'icon', ['ui_guild/gu_gi_*.png']],
  ['c_heartStunt', 'id', ['ui_grow/st_sp_bg_*.png', 'ui_bg/heart_bg_*.png']],
  ['c_entrust', 'id', ['ui_bg/entrust_gift*.jpg', 'ui_left/en_ico*.png']],
];

const planned = new Set(KINDS.flatMap((kind) => kind.paths()));

/**
 * A table may be spread over several parts. Their rows are joined, and a part without the table
 * adds none.
 */
const rowsOf = (table: string): Row[] =>
  parts.flatMap((part) => (part as Record<string, Row[] | undefined>)[table] ?? []);

for (const [table, column, paths, write = String] of PLACES) {
  test(`the pictures of ${table} by ${column} are drawn`, () => {
    const values = new Set(rowsOf(table).map((row) => row[column]));
    // Rows may leave the column out, and undefined would otherwise be asked for as part of a path.
    values.delete(undefined);
    // Without this, a misspelt table or column would leave nothing to ask for, and the test would
    // pass.
    expect(values.size).toBeGreaterThan(0);
    const asked = [...values].flatMap((value) => paths.map((path) => path.replace('*', write(value))));
    expect(asked.filter((path) => !planned.has(path))).toEqual([]);
  });
}

test('the pictures, animations and fonts that layouts name are drawn', () => {
  const asked = new Set<string>();
  const layouts = JSON.stringify(clientLayouts());
  for (const [, path] of layouts.matchAll(/"([\w-]+\/[\w/.-]+\.(?:png|jpg|atlas))"/g)) asked.add(path);
  // Layouts give a font by its bare name, so folder and ending are added before the comparison.
  for (const [, font] of layouts.matchAll(/"font":"(\w+)"/g)) asked.add(`font/${font}.fnt`);
  expect(asked.size).toBeGreaterThan(10);
  expect([...asked].filter((path) => !planned.has(path))).toEqual([]);
});
