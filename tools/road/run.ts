import { parseArgs } from 'node:util';
import { rowsOf } from '../../content/data';
import { range } from '../../content/tables/table';
import { withoutScreen } from '../tour/withoutScreen';
import { Journey } from './Journey';

/** `npm run road -- [--days n] [--minutes n]` plays a new player's first days, and prints his diary. */
const { values: options } = parseArgs({
  options: { days: { type: 'string', default: '8' }, minutes: { type: 'string', default: '60' } },
});

process.env.TZ = 'Asia/Shanghai';

/** The hours at which he sits down. He registers at the first of them. */
const SITTINGS = [10, 20];

const [days, minutes] = [Number(options.days), Number(options.minutes)];
const journey = new Journey(await withoutScreen({ width: 640, height: 1136 }), console.log);
const { diary } = journey;
try {
  await journey.begin();
  for (let day = 1; day <= days; day++) {
    for (const hour of SITTINGS) {
      if (day > 1 || hour > SITTINGS[0]) await journey.comeBack(day, hour);
      await journey.play(minutes);
    }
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
