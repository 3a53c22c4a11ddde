import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { pick } from '../interface/family';
import type { Kind } from '../kind';
import { EFFECTS } from './effects';
import { PIECES } from './music';
import { SPOKEN } from './talks';

const FINISHED = fileURLToPath(new URL('../finished/', import.meta.url));

const pieces = Object.keys(PIECES);
const speeches = [...SPOKEN.keys()];
const sounds = [...Object.keys(EFFECTS), ...speeches];

/** What a name says about a sound that nobody planned, most telling first. */
const GUESSES: readonly (readonly [name: RegExp, sound: string])[] = [
  [/click|btn|button|tap|open|close/i, 'sound_001'],
  [/coin|gold|money|diamond|buy|sell/i, 'sound_020'],
  [/lose|fail|defeat|die|dead/i, 'sound_032'],
  [/win|succ|victory|award|reward/i, 'end'],
  [/level|lvl|grade|star|up/i, 'sound_021'],
  [/bow|arrow|shoot/i, 'hit_bow'],
  [/staff|magic|fire|ice|skill/i, 'hit_staff'],
  [/lance|spear/i, 'hit_lance'],
  [/sword|hit|slash|attack/i, 'hit_sword'],
];

/** A finished sound that fits a name. */
function guess(name: string): string {
  if (sounds.includes(name)) return name;
  const [, sound] = GUESSES.find(([words]) => words.test(name)) ?? [];
  return sound ?? (/talk|say|voice|npc/i.test(name) ? pick(speeches, name) : 'start');
}

const PATH = /^(?:(music)\/([\w-]+)\.mp3|sound\/([\w-]+)\.(mp3|ogg))$/;

/** Music and sounds. All are recorded; `record.ts` plays them anew. */
export const SOUNDS: Kind = {
  name: 'sounds',
  owns: (path) => PATH.test(path),
  paths: () => [
    ...pieces.map((name) => `music/${name}.mp3`),
    ...sounds.flatMap((name) => [`sound/${name}.mp3`, `sound/${name}.ogg`]),
  ],
  make(path) {
    const [, isMusic, piece, name, ending] = PATH.exec(path)!;
    const file = isMusic
      ? `music/${pieces.includes(piece) ? piece : 'fight'}.mp3`
      : `sound/${guess(name)}.${ending}`;
    return readFile(FINISHED + file);
  },
};
