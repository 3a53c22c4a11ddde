import { clock } from '../clock/Clock';

const MOST_REPEATS = 5;
const PAUSE = 2000;

type Pause = (ms: number) => Promise<unknown>;

const byClock: Pause = (ms) => new Promise((done) => clock.timers.once(ms, {}, done));

/**
 * Loads a part of the program, which browsers do not ask for again by themselves when it was cut on its way. For
 * older ones a script stays lost until the page is reloaded.
 */
export async function insist<T>(load: () => Promise<T>, pause = byClock, repeats = MOST_REPEATS): Promise<T> {
  try {
    return await load();
  } catch (fault) {
    if (repeats === 0) throw fault;
    await pause(PAUSE);
    return insist(load, pause, repeats - 1);
  }
}
