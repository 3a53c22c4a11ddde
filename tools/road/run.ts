import { writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { looseFiles, seriesOf } from '../../art/kinds';
import { rowsOf } from '../../content/data';
import { range } from '../../content/tables/table';
import { ROAD } from '../../server/drawAhead';
import { withoutScreen } from '../tour/withoutScreen';
import { Journey } from './Journey';
import { lookAround } from './looking';

/**
 * `npm run road -- [--days n] [--minutes n] [--list]` plays a new player's first days, and prints his diary. With
 * "--list" he also looks at every page, and the order in which he comes to need pictures is written down.
 */
const { values: options } = parseArgs({
  options: {
    days: { type: 'string', default: '8' },
    minutes: { type: 'string', default: '60' },
    list: { type: 'boolean', default: false },
  },
});

process.env.TZ = 'Asia/Shanghai';

/** The hours at which he sits down. He registers at the first of them. */
const SITTINGS = [10, 20];

const [days, minutes] = [Number(options.days), Number(options.minutes)];
const size = { width: 640, height: 1136 };
const needed = new Set<string>();
const journey = options.list
  ? new Journey(await withoutScreen(size, (path) => needed.add(seriesOf(path))), console.log, lookAround())
  : new Journey(await withoutScreen(size), console.log);
const { diary } = journey;
try {
  await journey.begin();
  for (let day = 1; day <= days; day++) {
    for (const hour of SITTINGS) {
      if (day > 1 || hour > SITTINGS[0]) await journey.comeBack(day, hour);
      await journey.play(minutes);
    }
  }
  if (options.list) {
    const drawn = new Set(looseFiles().map(seriesOf));
    writeFileSync(ROAD, [...needed].filter((series) => drawn.has(series)).join('\n') + '\n');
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
  console.log(`real time: ${Math.round(process.uptime())} s`);
  process.exitCode = diary.faults.size > 0 ? 1 : 0;
} finally {
  await journey.close();
}
