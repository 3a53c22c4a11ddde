import { expect, test } from 'vitest';
import { isFinished } from '../../art/files';
import { isSlow, ownerOf } from '../../art/kinds';
import { withoutScreen } from '../tour/withoutScreen';
import { Journey } from './Journey';
import { MINUTE } from './Traveller';

const STRETCH = 20;

/** What takes long to draw. */
const isFigure = (path: string): boolean => {
  const owner = ownerOf(path);
  return owner !== undefined && isSlow(owner);
};

test('a newcomer gets through the tutorial and the first entrusts, and meets something new all the time', async () => {
  const lines: string[] = [];
  const asked = new Set<string>();
  const venue = await withoutScreen({ width: 640, height: 1136 }, (path) => asked.add(path));
  const journey = new Journey(venue, (line) => lines.push(line));
  try {
    await journey.begin();
    await journey.play(STRETCH);
    const { diary } = journey;
    const story = lines.join('\n');
    expect([...diary.faults]).toEqual([]);
    expect(diary.finishedEntrusts, story).toBeGreaterThanOrEqual(2);
    const times = [...diary.openings.values(), diary.played];
    const longestLull = Math.max(...times.slice(1).map((time, i) => time - times[i]));
    expect(longestLull / MINUTE, story).toBeLessThan(8);
    const unfinished = [...asked].filter((path) => isFigure(path) && !isFinished(path));
    expect(unfinished, 'tools/finishArt.ts draws them').toEqual([]);
  } finally {
    await journey.close();
  }
}, 180_000);
