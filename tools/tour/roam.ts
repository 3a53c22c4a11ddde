import type { Mishap } from '../../server/testing/Mishaps';
import { Random } from '../../src/platform/clock/random';
import type { Visit } from './Visit';

/** Taps between two mishaps. */
const ROUND = 50;
const MISHAPS: readonly Mishap[] = ['cut', { refuse: 'systemError' }, { refuse: 'noDiamond' }];

/** Stands in the console when somebody follows a link to an activity that has ended. */
const ENDED = '活动未开启';

/** Random taps in rounds, each with one request that goes wrong. Refusals are no faults here. */
export async function roam(visit: Visit, taps: number, seed: number): Promise<void> {
  const random = new Random(seed);
  const { mishaps } = visit.world.services;
  for (let left = taps; left > 0;) {
    const round = Math.min(ROUND, left);
    let made = await visit.ask('roam', Math.ceil(round / 2), random.whole(0, 2 ** 31));
    mishaps.plan('*', random.pick(MISHAPS)!);
    made += await visit.ask('roam', Math.floor(round / 2), random.whole(0, 2 ** 31));
    mishaps.clear();
    left -= Math.max(1, made);
    const faults = made < round ? await visit.leave() : await visit.ask('takeFaults');
    visit.takeRefusals();
    const fault = faults.find((one) => one !== ENDED);
    if (fault) throw new Error(`within ${taps - left} taps: ${fault}`);
  }
}
