import { HEROES, type Job, jobOf } from '../cast';
import { cycle, type Cycle, hum } from './tones';
import { addRoom } from './room';
import { Tape } from './Tape';
import { blend, filter, noise, swell, type Wave } from './wave';

/** Who speaks: nobody uses words, but everybody has a voice. */
interface Speaker {
  hertz: number;
  /** Size of the mouth against a grown man's: smaller sounds brighter. */
  mouth: number;
  /** Seconds of a short syllable. */
  pace: number;
}

const man = (hertz: number, pace = 0.15): Speaker => ({ hertz, mouth: 1, pace });
const woman = (hertz: number, pace = 0.15): Speaker => ({ hertz, mouth: 1.17, pace });

/** Pitch and pace by job: archers talk higher and faster than knights. */
const HERO_VOICES: Readonly<Record<Job, readonly [pitch: number, pace: number]>> = {
  1: [1, 0.15],
  2: [0.94, 0.17],
  3: [1.1, 0.135],
  4: [0.86, 0.17],
};

type HeroVoice = `${'man' | 'woman'}${Job}`;

export const voiceOf = (hero: number): HeroVoice =>
  `${HEROES.find(({ id }) => id === hero)?.male ? 'man' : 'woman'}${jobOf(hero)}`;

const heroVoice = (name: HeroVoice): Speaker => {
  const job = Number(name.slice(-1)) as Job;
  const [pitch, pace] = HERO_VOICES[job];
  return name.startsWith('man') ? man(128 * pitch, pace) : woman(228 * pitch, pace);
};

const TOWN = {
  elder: man(104, 0.19),
  merchant: man(142, 0.12),
  maid: woman(262, 0.14),
  goddess: woman(236, 0.3),
  angel: woman(280, 0.24),
  demon: man(88, 0.2),
  cat: { hertz: 430, mouth: 1.5, pace: 0.16 },
} satisfies Record<string, Speaker>;

export type SpeakerName = HeroVoice | keyof typeof TOWN;

const speakerOf = (name: SpeakerName): Speaker =>
  name in TOWN ? TOWN[name as keyof typeof TOWN] : heroVoice(name as HeroVoice);

/**
 * What is said, syllable by syllable: how it begins ("m", "n" or open), the vowel, half tones above the
 * speaker's own pitch, and a colon for each further length. A comma is a short breath.
 */
export const WORDS = {
  hello: 'na4 o7: ma2',
  cheer: 'ma3 na5 na7 a10::',
  tale: 'mo2 na3 no1 , ma3 ne2 no-1:',
  question: 'ne1 no0 ma2 e7:',
  sigh: 'm3: a1:: o-3:',
  welcome: 'ma2 no5 , na4 ne5 ma7 o3::',
  trade: 'na3 ne4 na5 , na4 mo2 na5 o1:',
  care: 'mo3: a5: , no4 a2::',
  plea: 'o5:: a7:: , mo5: o3::',
  meow: 'mi3 a7: o2:',
  thanks: 'a5: ma7 o4::',
  grin: 'ho0 ho1 ho0 , mo-2 a1:',
} as const;

export type Words = keyof typeof WORDS;

/** Where mouth and throat make a sound ring, in hertz. */
const VOWELS: Readonly<Record<string, readonly number[]>> = {
  a: [730, 1150, 2500],
  e: [500, 1750, 2480],
  i: [300, 2100, 2900],
  o: [480, 860, 2400],
  m: [240, 1000, 2200],
};

const WIDTHS = [90, 130, 220];
const SHARES = [1, 0.5, 0.16];

function vowelOf(sound: string, { hertz, mouth }: Speaker): Cycle {
  const closed = sound === 'm';
  return cycle(hertz, (n, high) => {
    const open = VOWELS[sound].reduce(
      (sum, place, i) => sum + SHARES[i] / (1 + ((high - place * mouth) / WIDTHS[i]) ** 2),
      closed ? 0 : 0.03,
    );
    return (open * (closed ? Math.exp(-high / 500) : 1 / (1 + (high / 3200) ** 2))) / n ** 0.35;
  });
}

const SYLLABLE = /^([mnh]?)([aeio]?)(-?\d+)(:*)$/;

/** Speaks a few syllables; each glides out of the one before. */
export function speak(name: SpeakerName, words: Words): Tape {
  const speaker = speakerOf(name);
  const { hertz, pace } = speaker;
  const cycles = Object.fromEntries(Object.keys(VOWELS).map((sound) => [sound, vowelOf(sound, speaker)]));
  const spoken: [wave: Wave, at: number][] = [];
  let at = 0.02;
  let before: number | undefined;
  for (const token of WORDS[words].split(' ')) {
    const [, start, vowel, height, longer] = SYLLABLE.exec(token) ?? [];
    if (height === undefined) {
      at += pace;
      before = undefined;
      continue;
    }
    const seconds = pace * (1 + longer.length);
    const steps = Number(height);
    const from = (before ?? steps - 1.5) - steps;
    const full = cycles[vowel || 'm'];
    const breath = {
      rise: start === 'h' ? 0.05 : 0.025,
      fall: 0.07,
      vibrato: longer ? 14 : 0,
      turn: 0.35,
      // the pitch sinks a little while a syllable lasts
      glide: (part: number) => from * Math.max(0, 1 - part * 3.5) - part * 0.8,
    };
    const tone = hum(
      hertz * 2 ** (steps / 12),
      seconds,
      start && start !== 'h' ? cycles.m : full,
      breath,
      full,
    );
    const air = swell(filter(filter(noise(seconds, steps + 9), 2600), 900, true), 0.02, seconds * 0.7);
    spoken.push([blend([tone, longer ? 1 : 0.85], [air, start === 'h' ? 0.5 : 0.06]), at]);
    at += seconds;
    before = steps;
  }
  const tape = new Tape(at + 0.8);
  for (const [wave, start] of spoken) tape.lay(wave, start);
  addRoom(tape, 0.9, 0.3);
  return tape;
}
