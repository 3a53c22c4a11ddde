import { readFileSync } from 'node:fs';
import { drawAhead as draw } from '../art/files';
import { looseFiles, seriesOf } from '../art/kinds';

/**
 * What a newcomer's client comes to ask for, in that order; `npm run road -- --list` writes it. An empty line ends
 * his first hours, whose pictures ship.
 */
export const ROAD = new URL('road.txt', import.meta.url);

const readRoad = (): string[] => readFileSync(ROAD, 'utf8').split('\n');

/**
 * Small pictures of pages that the scripted newcomer opens later or not at all: drawing them would leave holes there
 * for a second or more.
 */
const OF_OTHER_PAGES: readonly RegExp[] = [
  // He reaches these later, with the first devil.
  /^(atlas|ui_activity|ui_guild|ui_itbg|ui_limit|ui_monster)\/|^ui_(hero\/host|role\/da)_|^monster_stage\/m601_/,
  // People look around more than he does: at their entrusts and first activities, and on phones above the titles.
  /^ui_bg\/(activity_(level|login|lottery)|entrust_gift\d|kaifu_\w+|over_\w+|s7_(rank|task)_0)\./,
];

/** What ships, so that a newcomer waits for no picture. */
export function filesOfFirstHours(): string[] {
  const road = readRoad();
  const series = new Set(road.slice(0, road.indexOf('')));
  return looseFiles().filter(
    (path) => series.has(seriesOf(path)) || OF_OTHER_PAGES.some((pictures) => pictures.test(path)),
  );
}

const TOLD_PARTS = 10;

/** All files, in the order in which players come to need them. */
function filesByNeed(): string[] {
  const places = new Map(readRoad().map((series, place) => [series, place]));
  const placeOf = (path: string): number => places.get(seriesOf(path)) ?? places.size;
  // Sorted, an atlas stands beside its picture, and one drawing serves both.
  return looseFiles()
    .sort()
    .sort((a, b) => placeOf(a) - placeOf(b));
}

/** Draws what players will need next, and tells how far it is. It does not keep the program alive. */
export async function drawAhead(): Promise<void> {
  let told = -1;
  await draw(filesByNeed(), (done, all) => {
    const part = Math.floor((done / all) * TOLD_PARTS);
    if (part === told) return;
    if (told < 0 && done < all) console.log('Drawing the pictures that players will need next …');
    if (told >= 0 || done < all) console.log(`  ${done} of ${all} pictures are there`);
    told = part;
  });
}
