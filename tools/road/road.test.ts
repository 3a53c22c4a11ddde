/*
 * Plays the start of a new player's game without a screen, then judges it by the diary and by the
 * pictures that the client has asked for. The told lines go along with some checks, so a failure
 * shows the story that led to it.
 */
import { expect, test } from 'vitest';
import { isFinished } from '../../art/files';
import { ownerOf } from '../../art/kinds';
import { withoutScreen } from '../tour/withoutScreen';
import { Journey } from './Journey';
import { MINUTE } from './Traveller';

const STRETCH = 20;

test('a newcomer gets through the tutorial and the first entrusts, and meets something new all the time', async () => {
  const lines: string[] = [];
  const asked = new Set<string>();
  const venue = await withoutScreen({ width: 640, height: 1136 }, { asked: (path) => void asked.add(path) });
  const journey = new Journey(venue, (line) => lines.push(line));
  try {
    await journey.begin();
    await journey.play(STRETCH);
    const { diary } = journey;
    const story = lines.join('\n');
    expect([...diary.faults]).toEqual([]);
    expect(diary.finishedEntrusts, story).toBeGreaterThanOrEqual(2);
    // The end of play closes the list, so a lull still running counts too: openings at 0, 5 and 9
    // minutes with play ending at 20 give 11, which fails.
    const times = [...diary.openings.values(), diary.played];
    const longestLull = Math.max(...times.slice(1).map((time, i) => time - times[i]));
    expect(longestLull / MINUTE, story).toBeLessThan(8);
    const unfinished = [...asked].filter((path) => ownerOf(path) && !isFinished(path));
    expect(unfinished, '"npm run road -- --list" finds them, and tools/finishArt.ts draws them').toEqual([]);
  } finally {
    await journey.close();
  }
});
