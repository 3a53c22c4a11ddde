import { writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { looseFiles, seriesOf } from '../../art/kinds';
import { rowsOf } from '../../content/data';
import { range } from '../../content/tables/table';
import { ROAD } from '../../server/drawAhead';
import { withoutScreen } from '../tour/withoutScreen';
import { Journey } from './Journey';
import { lookAround } from './looking';
import { MINUTE } from './Traveller';

/**
 * `npm run road -- [--days n] [--list]` plays a new player's first days, and prints his diary. With
 * "--list" he also looks at every page, and the order in which he comes to need pictures is written down.
 */
const { values: options } = parseArgs({
  options: {
    days: { type: 'string', default: '8' },
    list: { type: 'boolean', default: false },
  },
});

process.env.TZ = 'Asia/Shanghai';

/**
 * When he sits down, and for how many minutes: he registers at the first of these hours, and the others are those of
 * the timed events.
 */
const SITTINGS = [
  [10, 35],
  [18.75, 15],
  [20.25, 70],
] as const;
const FIRST_HOUR = 60;
/** What he needs by then ships with the project; more has no room there. */
const SHIPPED_MINUTES = 80;

/** Seconds of a stage boss's fight that nobody minds. */
const QUICK = 8;

const days = Number(options.days);
const size = { width: 640, height: 1136 };
/** When he comes to need them, in minutes that he has played. */
const needed = new Map<string, number>();
const need = (path: string): void => {
  const series = seriesOf(path);
  if (!needed.has(series)) needed.set(series, diary.played / MINUTE);
};
const journey = options.list
  ? new Journey(await withoutScreen(size, { asked: need }), console.log, lookAround())
  : new Journey(await withoutScreen(size), console.log);
const { diary } = journey;
try {
  await journey.begin();
  for (let day = 1; day <= days; day++) {
    for (const [hour, minutes] of SITTINGS) {
      const isNew = day === 1 && hour === SITTINGS[0][0];
      if (!isNew) await journey.comeBack(day, hour);
      await journey.play(isNew ? FIRST_HOUR : minutes);
    }
  }
  if (options.list) {
    const drawn = new Set(looseFiles().map(seriesOf));
    const road = [...needed.keys()].filter((series) => drawn.has(series));
    const later = road.findIndex((series) => needed.get(series)! > SHIPPED_MINUTES);
    writeFileSync(ROAD, road.toSpliced(later, 0, '').join('\n') + '\n');
  }
  const { length: entrusts } = rowsOf('c_entrust');
  const lists = {
    'stuck at': [...diary.stuck],
    'tasks never done': diary.neverDone,
    'first steps that came late': journey.lateStarts,
    'days without something new': range(1, days).filter((day) => !diary.news.days.has(day)),
    'the most that opened at once': diary.news.most,
    faults: [...diary.faults],
  };
  console.log(`\nentrusts finished: ${diary.finishedEntrusts} of ${entrusts}`);
  for (const [title, list] of Object.entries(lists)) console.log(`${title}: ${list.join(', ') || 'none'}`);
  const { lost, stageWins, walls } = journey.fights;
  const quick = stageWins.filter((seconds) => seconds <= QUICK).length;
  console.log(
    `stage bosses beaten: ${stageWins.length}, ${quick} of them within ${QUICK} s, ${walls} after a defeat`,
  );
  console.log(
    `fights lost: ${[...lost].map(([against, times]) => `${times} against ${against}`).join(', ') || 'none'}`,
  );
  console.log(`what steps gave:\n  ${journey.growth.join('\n  ')}`);
  console.log(`real time: ${Math.round(process.uptime())} s`);
  process.exitCode = diary.faults.size > 0 ? 1 : 0;
} finally {
  await journey.close();
}
