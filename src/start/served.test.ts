/*
 * Compares what the running game serves with the `UNSERVED` list, in both directions. Nothing that
 * is built may stand in the list, and each known dot, value and screen must be either built or
 * listed. The whole game is set up once, since the checks look into the filled registries.
 */
import { readFileSync } from 'node:fs';
import { beforeAll, expect, test, vi } from 'vitest';
import { RUNTIMES } from '../../layouts/runtimes';
import { faults } from '../platform/clock/guard';
import { classes } from '../platform/layout/ClassRegistry';
import { Game } from '../core/app/Game';
import { cmdDispather } from '../core/model/CmdDispatcher';
import { doCmd, getEntityInfo } from '../core/model/commands';
import type { ModelName } from '../defs/models/tables';
import { prop_PointEntity } from '../defs/models/pointEntity';
import { type Kind, UNSERVED } from '../defs/unserved';
import { useGame } from '../model/testing/useGame';
import { controllers } from '../battle/controllers';
import type { DotTable } from '../points/dots';
import * as dotTables from '../points/tables';
import { registerClasses } from './registerClasses';

const MODELS = JSON.parse(readFileSync('tools/lists/models.json', 'utf8')) as Record<
  string,
  { keys?: object }
>;
/**
 * Only keys that begin with cp_ count, written as model.name, the form that the value check splits
 * again.
 */
const VALUES = Object.entries(MODELS).flatMap(([model, { keys = {} }]) =>
  Object.keys(keys).flatMap((name) => (name.startsWith('cp_') ? `${model}.${name}` : [])),
);

/** The dots that have a row, and those that a row tells. */
const DOTS = new Set(
  Object.values<DotTable>(dotTables).flatMap((table) =>
    Object.entries(table).flatMap(([key, row]) => [key, ...Object.keys('tells' in row ? row.tells : {})]),
  ),
);

beforeAll(() => {
  useGame();
  registerClasses();
});

const isServed: Readonly<Record<Kind, (name: string) => boolean>> = {
  command: (id) => cmdDispather.hasEvent(id),
  value: (row) => {
    const [model, name] = row.split('.') as [ModelName, string];
    // Looks into the map itself, because asking through `getEntityInfo` would report a fault for a
    // missing value.
    return Game.getEntity(model)['values'].has(name);
  },
  dot: (key) => DOTS.has(key),
  // A layout class may keep the place of a page.
  screen: (name) => classes.get(`runtime.${name}`)?.name.endsWith('UI') === false,
  // The list holds strings, while the controllers are keyed by number.
  fight: (kind) => controllers.has(Number(kind)),
};

test.each(Object.keys(isServed) as Kind[])(
  'no %s that is built stands in the list of what is unserved',
  (kind) => {
    // A kind without a list passes as empty.
    expect((UNSERVED[kind] ?? []).filter(isServed[kind])).toEqual([]);
  },
);

test.each([
  ['dot', Object.keys(prop_PointEntity)],
  ['value', VALUES],
  ['screen', Object.keys(RUNTIMES).flatMap((name) => /^runtime\.(.*)/.exec(name)?.[1] ?? [])],
] as const)('every %s is built or is unserved on purpose', (kind, names) => {
  const isListed = (name: string): boolean => UNSERVED[kind]?.includes(name) === true;
  expect(names.filter((name) => !isServed[kind](name) && !isListed(name))).toEqual([]);
});

test('asking for what nobody serves is a fault, unless the list has it', () => {
  // The spy swallows the reports, so that the expected faults do not disturb the run.
  const report = vi.spyOn(faults, 'report').mockImplementation(() => {});
  for (const id of ['cmd_user_relive', 'cmd_user_none']) doCmd(id as 'cmd_sign_list');
  for (const name of ['cp_showTask', 'cp_none']) getEntityInfo('userEntity', name as 'cp_showTask');
  // Empties the queue, so that late reports are counted and no command is left over.
  while (cmdDispather.length > 0) cmdDispather.update();
  expect(report.mock.calls.flat()).toEqual([
    new Error('Nobody serves the command cmd_user_none'),
    new Error('Nobody serves the value userEntity.cp_none'),
  ]);
  report.mockRestore();
});
