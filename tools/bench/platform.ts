/*
 * Gathers the figures from the browser and then those that need none, and prints both times of
 * each with their ratio.
 */
import { crowd } from './crowd';
import { headless } from './headless';

/** The platform beside the barest way to the same results. */
export async function platform(tell: (line: string) => void): Promise<void> {
  const figures = [...(await crowd()), ...headless()];
  tell(`${''.padEnd(50)}platform     bare    times`);
  for (const { what, platform: own, bare, goal, note } of figures) {
    const times = own / bare;
    const columns = [own.toFixed(3), bare.toFixed(3), times.toFixed(2)].map((text) => text.padStart(9));
    // Times of 1.2 are within a goal of 1.25; without a goal the note takes this place.
    const verdict = goal && `${times <= goal ? 'within' : 'over'} the goal of ${goal}`;
    tell(`${what.padEnd(49)}${columns.join('')}   ${verdict ?? note ?? ''}`);
  }
}
