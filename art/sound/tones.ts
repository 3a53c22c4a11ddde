import { random } from '../toon/noise';
import { RATE, silence, swell, type Wave } from './wave';

/** Part of a struck sound: its pitch against the note, its strength, and the seconds until it is gone. */
export type Overtone = readonly [ratio: number, gain: number, seconds: number];

/** Higher overtones would only hiss. */
const HIGHEST = 11_000;
const INAUDIBLE = 0.001;

/** Something struck or plucked that rings by itself. */
export function ring(hertz: number, overtones: readonly Overtone[], rise = 0.002): Wave {
  const heard = overtones.filter(([ratio]) => ratio * hertz < HIGHEST);
  const wave = silence(Math.max(...heard.map(([, , seconds]) => seconds)));
  for (const [ratio, gain, seconds] of heard) {
    const turn = (2 * Math.PI * ratio * hertz) / RATE;
    const keep = INAUDIBLE ** (1 / (seconds * RATE));
    const [again, back] = [2 * keep * Math.cos(turn), keep * keep];
    let before = 0;
    let now = gain * Math.sin(turn) * keep;
    for (let i = 1; i < Math.min(wave.length, seconds * RATE); i++) {
      wave[i] += now;
      [before, now] = [now, again * now - back * before];
    }
  }
  return swell(wave, rise, 0.02);
}

const STEPS = 2048;

/** One swing of a lasting tone. */
export type Cycle = Float32Array;

export function cycle(hertz: number, gain: (overtone: number, hertz: number) => number): Cycle {
  const swing = new Float32Array(STEPS + 1);
  let power = 0;
  for (let n = 1; n * hertz < HIGHEST; n++) {
    const strength = gain(n, n * hertz);
    power += strength * strength;
    // scattered phases keep the peaks low
    const phase = 2 * Math.PI * random(n, 3);
    for (let i = 0; i <= STEPS; i++) swing[i] += strength * Math.sin((2 * Math.PI * n * i) / STEPS + phase);
  }
  const level = 1 / Math.sqrt(power || 1);
  return swing.map((value) => value * level);
}

export interface Breath {
  rise: number;
  fall: number;
  /** Depth in cents; it sets in late, as players do it. */
  vibrato?: number;
  /** How many play together, and how far apart in cents. */
  players?: number;
  apart?: number;
  /** Pitch at a moment from 0 to 1, in half tones from the note. */
  glide?: (part: number) => number;
  /** How much of the time it takes until the first cycle has become the second. */
  turn?: number;
  /** Another take of the same note. */
  take?: number;
}

const cents = (value: number) => 2 ** (value / 1200);
/** Pitch is looked at anew after so many samples. */
const BLOCK = 64;

/** A tone as long as the breath or the bow lasts. Two cycles give a sound that turns from one into the other. */
export function hum(hertz: number, seconds: number, from: Cycle, breath: Breath, to = from): Wave {
  const { rise, fall, vibrato = 0, players = 1, apart = 0, glide, turn = 1, take = 0 } = breath;
  const wave = silence(seconds + fall);
  for (let player = 0; player < players; player++) {
    const luck = (what: number) => random(player * 7 + what, 11 + take * 5);
    const place = players > 1 ? player / (players - 1) - 0.5 : 0;
    const own = hertz * cents(apart * place * 2);
    const speed = 4.8 + luck(1) * 0.8;
    let at = luck(0) * STEPS;
    for (let start = 0; start < wave.length; start += BLOCK) {
      const time = start / RATE;
      const part = start / wave.length;
      const shake = vibrato * Math.min(1, time * 2.5) * Math.sin(2 * Math.PI * (speed * time + luck(2)));
      const changed = Math.min(1, part / turn);
      // a deeper breath is a little higher and a little louder
      const loud = (1 + shake * 0.006) / Math.sqrt(players);
      const step = (own * cents(shake + (glide ? glide(part) * 100 : 0)) * STEPS) / RATE;
      for (let i = start; i < Math.min(start + BLOCK, wave.length); i++) {
        const index = at | 0;
        const rest = at - index;
        const first = from[index] + (from[index + 1] - from[index]) * rest;
        const last = to === from ? first : to[index] + (to[index + 1] - to[index]) * rest;
        wave[i] += (first + (last - first) * changed) * loud;
        at += step;
        if (at >= STEPS) at -= STEPS;
      }
    }
  }
  return swell(wave, rise, fall);
}
