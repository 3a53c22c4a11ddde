import { mkdirSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { GameEvent } from '../../src/defs/enums/app';
import { LinkMainId as to } from '../../src/defs/screens/links';
import { SPARE_PIXELS } from '../../src/platform/draw/PictureSweep';
import { MINUTE } from '../../src/rules/time/serverDays';
import { expectPainted } from '../browser/painted';
import { play } from '../browser/play';
import { bePatient } from '../browser/tutorial';
import { OTHERS, RENEWED } from './screens';

/**
 * `npm run sitting -- [--minutes n]` plays in Chromium in real time: field, city, a dungeon, a boss and more than
 * fifty screens. At the end everything must still be drawn, and the pictures of the places that were left be freed.
 */
const { values: options } = parseArgs({ options: { minutes: { type: 'string', default: '20' } } });

const FOLDER = '.cache/sitting';
const FIELD = 'm_txt_WinPro';
/** These are freed as soon as nobody uses them; of the interface's pictures a reserve stays. */
const PASSING = /^(map|monster|role|effect)\//;
/** The field has moved on to other monsters and turns meanwhile, and some may be those of the other places. */
const SLACK = { files: 0.1, pixels: 1.25 };

interface Held {
  paths: string[];
  pixels: number;
}

mkdirSync(FOLDER, { recursive: true });
const game = await play({ as: 'master', at: '2027-01-04T10:00' });
const { page } = game;
const begun = Date.now();

const link = (id: number): Promise<unknown> => page.evaluate(`game.emit('${GameEvent.evt_linkTo}', ${id})`);

/** Checks the pixels, and gives the picture files that are in memory. */
async function look(place: string): Promise<Held> {
  await expectPainted(page, place);
  await game.photo(`${FOLDER}/${place}.png`);
  const held = await page.evaluate<Record<string, number>>('control.pictures()');
  const [paths, pixels] = [Object.keys(held), Object.values(held).reduce((sum, one) => sum + one)];
  const megabytes = (pixels * 4) / 1e6;
  const minutes = ((Date.now() - begun) / MINUTE).toFixed(1);
  console.log(`${minutes} min, ${place}: ${paths.length} picture files, ${Math.round(megabytes)} MB`);
  return { paths, pixels };
}

try {
  // Measuring holds the page for seconds, which would count as a lost link.
  await bePatient(page);
  await game.wait(60);
  const ofField = await look('field');

  await game.tap('Home');
  await game.wait(20);
  const visited = (await look('city')).paths;
  await game.tap('Fight');
  await game.see(FIELD);

  await link(to.CopyGold);
  await game.tap('前往保护');
  await game.wait(10);
  visited.push(...(await look('dungeon')).paths);
  await game.see('前往保护', 240);
  await link(to.RootFight);

  await game.tap('m_img_Boss', 'm_img_Fight');
  await game.see('BtnQuit');
  visited.push(...(await look('boss')).paths);
  await game.see('参战', 180);
  await link(to.RootFight);

  for (const name of [...RENEWED, ...OTHERS]) {
    await link(to[name]);
    await game.wait(2);
    await game.photo(`${FOLDER}/${name}.png`);
    await link(to.RootFight);
  }
  await look('after the screens');

  await game.wait(Math.max(5 * 60, Number(options.minutes) * 60 - (Date.now() - begun) / 1000));
  const atEnd = await look('end');
  const passing = [...new Set(visited)].filter((path) => PASSING.test(path) && !ofField.paths.includes(path));
  const kept = passing.filter((path) => atEnd.paths.includes(path));
  console.log(
    `${passing.length - kept.length} of ${passing.length} picture files of other places were freed.`,
  );
  if (kept.length > passing.length * SLACK.files) game.faults.push(`not freed: ${kept.join(' ')}`);
  if (atEnd.pixels > ofField.pixels * SLACK.pixels + SPARE_PIXELS)
    game.faults.push('the pictures of closed screens were not freed');
} catch (error) {
  game.faults.push(String(error));
  await game.photo(`${FOLDER}/failure.png`);
}
await game.close();
console.log([...new Set(game.faults)].join('\n') || `No fault. The pictures are in ${FOLDER}.`);
process.exit(game.faults.length > 0 ? 1 : 0);
