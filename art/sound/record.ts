import { mkdir, rm, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { EFFECTS, makeEffect } from './effects';
import { musicFile, soundFile } from './encode';
import { setLoudness } from './loudness';
import { PIECES } from './music';
import { perform } from './score';
import { SPOKEN } from './talks';
import { speak } from './voices';

/**
 * `npx tsx art/sound/record.ts` plays all music and sounds into "finished", which ships with the project. With
 * names, such as "city sound_001", only those are played anew.
 */
const FINISHED = fileURLToPath(new URL('../finished/', import.meta.url));

/** In LUFS: music stays behind what happens. */
const MUSIC = -21;
const EFFECT = -18;
const SPEECH = -20;

const names = process.argv.slice(2);
let bytes = 0;

async function save(path: string, file: Buffer): Promise<void> {
  bytes += file.length;
  await writeFile(FINISHED + path, file);
}

async function saveSound(name: string, tape: ReturnType<typeof speak>, loudness: number): Promise<void> {
  tape.trim();
  setLoudness(tape, loudness);
  await save(`sound/${name}.mp3`, await soundFile.mp3(tape));
  await save(`sound/${name}.ogg`, await soundFile.ogg(tape));
}

const isWanted = (name: string) => names.length === 0 || names.includes(name);

for (const folder of ['music', 'sound']) {
  if (names.length === 0) await rm(FINISHED + folder, { recursive: true, force: true });
  await mkdir(FINISHED + folder, { recursive: true });
}
for (const [name, piece] of Object.entries(PIECES).filter(([name]) => isWanted(name))) {
  const tape = perform(piece);
  setLoudness(tape, MUSIC);
  await save(`music/${name}.mp3`, await musicFile(tape));
}
for (const [name, effect] of Object.entries(EFFECTS).filter(([name]) => isWanted(name))) {
  const wanted = 'speaker' in effect ? SPEECH : EFFECT + (effect.level ?? 0);
  await saveSound(name, makeEffect(effect), wanted);
}
for (const [name, speech] of [...SPOKEN].filter(([name]) => isWanted(name)))
  await saveSound(name, speak(...speech), SPEECH);
console.log(`${(bytes / 1e6).toFixed(1)} MB`);
