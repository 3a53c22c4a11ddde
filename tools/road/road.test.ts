import { expect, test } from 'vitest';
import { withoutScreen } from '../tour/withoutScreen';
import { Journey } from './Journey';
import { MINUTE } from './Traveller';

const STRETCH = 20;

test('a newcomer gets through the tutorial and the first entrusts, and meets something new all the time', async () => {
  const lines: string[] = [];
  const journey = new Journey(await withoutScreen({ width: 640, height: 1136 }), (line) => lines.push(line));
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
  } finally {
    await journey.close();
  }
}, 180_000);
