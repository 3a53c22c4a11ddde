/*
 * Checks which chapters of a partner's story are locked, open, done or claimed, and where their
 * progress comes from. Each case gives the recorded states, then the expected states and progress.
 * The recorded progress is 5 throughout and the rating is 2, so the expected numbers tell the
 * sources apart.
 */
import { expect, test } from 'vitest';
import { Game } from '../../core/app/Game';
import { CommonState } from '../../defs/consts/states';
import { cHeroTaskKey as kind } from '../../defs/enums/tasks';
import { prop_RebirthEntity } from '../../defs/models/rebirthEntity';
import { prop_TaskEntity } from '../../defs/models/taskEntity';
import { type Chapter, ChapterState } from '../../rules/partner';
import { useTables } from '../../rules/testing/useTables';
import { useGame } from '../testing/useGame';

const PARTNER = 104;
const { open, done, claimed } = ChapterState;
const {
  partner_task_lock: LOCKED,
  partner_task_not: OPEN,
  partner_task_can: DONE,
  partner_task_get: CLAIMED,
} = CommonState;

// The first task shows the recorded 5, the second is a yes-or-no task and shows 0 or 1, and the
// third shows the rating 2. Locked chapters keep their progress.
test.each<[string, number[], states: number[], progress: number[]]>([
  ['one after the other', [claimed, done, open], [CLAIMED, DONE, LOCKED], [5, 1, 2]],
  ['only the first open one can be worked on', [open, open, open], [OPEN, LOCKED, LOCKED], [5, 0, 2]],
  [
    'the next opens once the one before is claimed',
    [claimed, claimed, open],
    [CLAIMED, CLAIMED, OPEN],
    [5, 1, 2],
  ],
  ['unknown ones stay locked', [claimed], [CLAIMED, LOCKED, LOCKED], [5, 0, 0]],
])('chapters of a partner: %s', (_, chapters, states, progress) => {
  useTables({
    t_heroTask: {
      1: { heroId: PARTNER, index: 1 },
      2: { heroId: PARTNER, index: 2, type: kind.initHero },
      3: { heroId: PARTNER, index: 3, type: kind.rebirthLvl, target: 4 },
      4: { heroId: 999, index: 1 },
    },
    t_rebirth: { 2: { name: 'bronze' }, 4: { name: 'gold' } },
  });
  useGame();
  const heroes = Game.getEntity('heroManagerEntity');
  // Makes the partner an owned one; otherwise the list would be empty.
  heroes.init({ 44: { [PARTNER]: {} } }, []);
  Game.getEntity('rebirthEntity').set({ [prop_RebirthEntity.rebirthLvl]: 2 });
  // A case with fewer states than tasks leaves the later tasks without a record.
  const records = chapters.map((state, i): Chapter => [i, 5, state]);
  Game.getEntity('taskEntity').set({ [prop_TaskEntity.heroTasks]: { [PARTNER]: records } });
  const tasks = heroes.getHeroBiographyList(PARTNER);
  expect([tasks.map((task) => task.state), tasks.map((task) => task.progress)]).toEqual([states, progress]);
  // This partner has a task in the table but is not owned.
  expect(heroes.getHeroBiographyList(999)).toEqual([]);
});
