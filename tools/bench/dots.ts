import { runStop } from '../tour/runStop';
import { master, Stop } from '../tour/Stop';
import type { Visit } from '../tour/Visit';
import { withoutScreen } from '../tour/withoutScreen';
import { DESKTOP } from './entrance';

const GOAL = 2;
const ROUNDS = 40;

/** What the dots of the bottom menu take for the richest player. The game goes on between the rounds. */
export async function dots(): Promise<string> {
  const times: number[] = [];
  async function run(visit: Visit): Promise<void> {
    for (let round = 0; round < ROUNDS; round++) {
      await visit.ask('wait', 500);
      times.push(await visit.ask('timeDots', 'rd_mainMenuGroup1'));
    }
  }
  const stop = new Stop(master.setting, [{ title: 'time the dots', place: '', run }]);
  const { failure } = await runStop(stop, await withoutScreen(DESKTOP));
  if (failure) throw new Error(failure);
  const median = times.sort((a, b) => a - b)[ROUNDS / 2];
  return `the bottom menu of the richest player: ${median.toFixed(2)} ms as a rule (goal ${GOAL}), ${times.at(-1)!.toFixed(2)} at worst`;
}
