import { HEROES } from '../cast';
import { voiceOf, type SpeakerName, type Words } from './voices';

type Speech = readonly [speaker: SpeakerName, words: Words];

const FIRST_HEROES = [1, 2, 3, 4];
/** Heroes greet when their page opens: two ways each, from this id on. */
const GREETINGS = 26;
const PARTNER_LINES: readonly Words[] = ['welcome', 'hello', 'tale', 'question', 'cheer', 'sigh'];

/** What is said by talk id. */
const SPEECHES: Readonly<Record<string, Speech>> = {
  0: ['maid', 'welcome'],
  1: ['maid', 'hello'],
  10: ['maid', 'cheer'],
  11: ['goddess', 'tale'],
  12: ['goddess', 'care'],
  13: ['goddess', 'plea'],
  15: ['merchant', 'grin'],
  16: ['merchant', 'hello'],
  17: ['merchant', 'trade'],
  18: ['cat', 'trade'],
  19: ['cat', 'meow'],
  20: ['maid', 'hello'],
  21: ['maid', 'question'],
  22: ['maid', 'tale'],
  23: ['maid', 'thanks'],
  24: ['angel', 'care'],
  25: ['demon', 'grin'],
  ...Object.fromEntries(
    FIRST_HEROES.flatMap((hero, i): [number, Speech][] => [
      [GREETINGS + 2 * i, [voiceOf(hero), 'hello']],
      [GREETINGS + 2 * i + 1, [voiceOf(hero), 'cheer']],
    ]),
  ),
  ...Object.fromEntries(
    HEROES.flatMap(({ id }) =>
      PARTNER_LINES.map((words, line): [string, Speech] => [`${id}_${line}`, [voiceOf(id), words]]),
    ),
  ),
};

const nameOf = ([speaker, words]: Speech) => `talk_${speaker}_${words}`;

/** Every speech that somebody gives, by the name of its file. */
export const SPOKEN: ReadonlyMap<string, Speech> = new Map(
  Object.values(SPEECHES).map((speech) => [nameOf(speech), speech]),
);

/** The client's list: the sound of each talk, without the ending that a device needs. */
export const talkMusic: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(SPEECHES).map(([id, speech]) => [id, `sound/${nameOf(speech)}`]),
);
