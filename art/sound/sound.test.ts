import { existsSync } from 'node:fs';
import { expect, test } from 'vitest';
import { Music, Sound } from '../../src/defs/consts/sounds';
import { SOUNDS } from '.';
import { loudness } from './loudness';
import { climb, keyOf, readChord } from './notes';
import { perform } from './score';
import { talkMusic } from './talks';
import { Tape } from './Tape';
import { RATE, silence } from './wave';

test('everything that the client plays is recorded', () => {
  const sounds = [...Object.values(Sound), ...Object.values(talkMusic)];
  const wanted = [...Object.values(Music), ...sounds.flatMap((name) => [`${name}.mp3`, `${name}.ogg`])];
  expect(wanted.filter((path) => !SOUNDS.paths().includes(path))).toEqual([]);
  const missing = SOUNDS.paths().filter(
    (path) => !existsSync(new URL(`../finished/${path}`, import.meta.url)),
  );
  expect(missing).toEqual([]);
});

test.each([
  ['sound/btn_buy.mp3', 'sound/sound_001.mp3'],
  ['sound/boss_dead.ogg', 'sound/sound_032.ogg'],
  ['music/winter.mp3', 'music/fight.mp3'],
])('%s is nowhere planned and sounds like %s', async (path, like) => {
  expect(SOUNDS.owns(path)).toBe(true);
  expect((await SOUNDS.make(path)).equals(await SOUNDS.make(like))).toBe(true);
});

test.each([
  ['Dm', 'a3', 'a3 d4 f4 a4'],
  ['C/E', 'd3', 'e3 g3 c4 e4'],
  ['Bbmaj7', 'c4', 'd4 f4 a4 bb4'],
])('%s above %s is %s', (chord, floor, notes) => {
  expect(climb(readChord(chord), keyOf(floor), 4)).toEqual(notes.split(' ').map(keyOf));
});

test('a full tone of 997 Hz on one channel has the loudness that the measure is defined by', () => {
  const tape = new Tape(3);
  const tone = silence(3).map((_, i) => Math.sin((2 * Math.PI * 997 * i) / RATE));
  tape.lay(tone, 0, 1, -1);
  expect(loudness(tape)).toBeCloseTo(-3.01, 1);
});

test('what rings over the end of a piece is heard at its start', () => {
  const parts = [{ plays: 'bell', line: '. . . a4' }] as const;
  const { left } = perform({ bar: 1, chords: 'Dm', parts });
  const step = Math.abs(left[0] - left[left.length - 1]);
  const usual = Math.max(
    ...left.slice(-400, -1).map((value, i) => Math.abs(value - left[left.length - 399 + i])),
  );
  expect(Math.abs(left[100])).toBeGreaterThan(0);
  expect(step).toBeLessThanOrEqual(usual * 1.2);
});
