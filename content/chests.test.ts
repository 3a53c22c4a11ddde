/*
 * Checks the tables against each other: keys must have a chest that drops, and items must come
 * from where they say they do.
 */
import { expect, test } from 'vitest';
import { spItemIdKey as item } from '../src/defs/enums/items';
import { taskTypeKey } from '../src/defs/enums/tasks';
import { id_c_game } from '../src/defs/tables/rowIds';
import { goodsOfReward } from '../server/players/goods';
import { parameters, rowOf, rowsOf } from './data';
import { through } from './tables/ways';

test('what a key opens can be found in the field', () => {
  const found = new Set(rowsOf('t_copyLoot').flatMap(({ exItems = [] }) => exItems.map(([item]) => item)));
  const chests = rowsOf('t_itemLogic').flatMap(({ id, needItems: [key] = [] }) => (key ? [{ id, key }] : []));
  // One chest found in the loot is enough for its key, even if others with that key are not.
  const useful = new Set(chests.flatMap(({ id, key }) => (found.has(id) ? [key] : [])));
  expect(useful).toEqual(new Set(chests.map(({ key }) => key)));
});

test('what names the daily tasks as its way comes from them or from their chests', () => {
  const [[way]] = through(['tasks']);
  const tasks = rowsOf('c_task').filter(({ taskType }) => taskType === taskTypeKey.daily);
  // The values of both parameter rows are chest ids; what those chests create counts as given.
  const chests = [id_c_game.vitalityCfg, id_c_game.weekVitalityCfg].flatMap((id) =>
    Object.values(parameters[id]!).flatMap((chest) => rowOf('t_itemLogic', chest as number)?.create ?? []),
  );
  const given = new Set([
    item.vitality,
    ...[...tasks.flatMap(({ rewardId }) => goodsOfReward(rowOf('c_reward', rewardId!)!)), ...chests].map(
      ([id]) => id,
    ),
  ]);
  const promised = rowsOf('t_item').flatMap(({ id, dropId }) =>
    dropId?.some(([one]) => one === way) ? id : [],
  );
  // Filtering first makes a failure list the items that break their promise.
  expect(promised.filter((id) => !given.has(id))).toEqual([]);
});
