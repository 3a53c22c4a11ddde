import { parseArgs } from 'node:util';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';
import { range } from '../../content/tables/table';
import { LinkMainId as to } from '../../src/defs/screens/links';
import { HOUR } from '../../src/rules/time/serverDays';
import { runStop } from '../tour/runStop';
import { master, ME, type Stop } from '../tour/Stop';
import type { Visit } from '../tour/Visit';
import { withoutScreen } from '../tour/withoutScreen';
import { keepOpen } from './keptOpen';
import { DOT, lacking, steady } from './readings';
import { RENEWED } from './screens';

/**
 * `npm run night -- [--hours n]` leaves the game running without a screen from Sunday to Monday. Afterwards its
 * screens must say what they say after a new login, also those that were open at midnight, and nothing may have piled
 * up.
 */
const { values: options } = parseArgs({ options: { hours: { type: 'string', default: '24' } } });
const hours = Number(options.hours);

process.env.TZ = 'Asia/Shanghai';
setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc') as () => void;

const FRAME = 100;
/** What is used up on Sunday shows on these. */
const USED = ['TaskMain', 'ShopGroceries', 'ArenaMain', 'GuildDonate', 'GuildTask'] as const;
/** Devils come and go between two readings. */
const VISITED = 'DevilField';
/** By how much the later half of the run may lie above the earlier one. */
const SLACK = { megabytes: 5, timers: 3, listeners: 0, serviceTimers: 5 };

type Reading = Map<string, string[]>;
type Level = Record<keyof typeof SLACK, number>;

const levels: Level[] = [];
const readings = { sunday: new Map(), monday: new Map(), anew: new Map() } satisfies Record<string, Reading>;

const read = (stop: Stop, into: Reading): Stop =>
  RENEWED.reduce(
    (before, name) =>
      before.step(`read ${name}`, async (visit) => {
        await visit.ask('closeAll');
        await visit.ask('link', [to[name]]);
        await visit.ask('wait', 2000);
        const lines = await visit.ask('read');
        // Some dots go out for the day once they were seen, which a new client does not know.
        into.set(name, steady(lines.filter((line) => !line.startsWith(DOT))));
        await visit.ask('closeAll');
      }),
    stop,
  );

/** What screens that were open at midnight did not notice. */
const overslept: string[] = [];

async function passHour(visit: Visit): Promise<void> {
  const [day, next] = [0, HOUR].map((ms) => new Date(visit.world.now + ms).getDay());
  const pass = (): Promise<void> => visit.ask('wait', HOUR, FRAME);
  if (day === next) await pass();
  else overslept.push(...(await keepOpen(visit, pass)).filter((fault) => !fault.startsWith(VISITED)));
  if (await visit.ask('shows', 'Index')) throw new Error('the game is back at its start');
  const { timers, listeners } = await visit.ask('census');
  collectGarbage();
  const megabytes = Math.round(process.memoryUsage().heapUsed / 1e5) / 10;
  levels.push({ megabytes, timers, listeners, serviceTimers: visit.world.services.game.schedule.size });
  console.log(new Date(visit.world.now).toString().slice(0, 21), JSON.stringify(levels.at(-1)));
}

function stale(): string[] {
  const { sunday, monday, anew }: Record<string, Reading> = readings;
  const differing = RENEWED.filter((name) => name !== VISITED).flatMap((name) => {
    const [kept, fresh] = [monday.get(name)!, anew.get(name)!];
    const [old, missed] = [lacking(kept, fresh), lacking(fresh, kept)];
    return old.length + missed.length > 0
      ? [`${name} shows [${old.join('; ')}], but after a login [${missed.join('; ')}]`]
      : [];
  });
  const unchanged = USED.filter((name) => lacking(sunday.get(name)!, monday.get(name)!).length === 0);
  return [...differing, ...unchanged.map((name) => `${name} was not renewed`)];
}

function grown(): string[] {
  const half = Math.ceil(levels.length / 2);
  return (Object.keys(SLACK) as (keyof Level)[]).flatMap((kind) => {
    const values = levels.map((level) => level[kind]);
    const [early, late] = [Math.max(...values.slice(0, half)), Math.max(...values.slice(half))];
    return late > early + SLACK[kind] ? [`${kind} grew from ${early} to ${late}`] : [];
  });
}

const sunday = master
  // The run's middle is midnight.
  .at(`Sun ${24 - Math.ceil(hours / 2)}:10`)
  .asks(ME, 'a_guild_establishGuild', { name: '守夜人' })
  .tap('Task', ['m_list_Task', '新的一天', 'Get'], 'Back')
  .link(to.ShopGroceries)
  .tap(['m_list_Goods', '皇家猫粮'], 'Max', 'Sure', 'Back')
  .link(to.ArenaMain)
  .tap(['m_list_Battle', 0, 'Battle'])
  .until('PvpWinOrFail', 120)
  .until('ArenaMain')
  .link(to.GuildDonate)
  .tap(['m_list_Donate', 2, 'Donate']);

const monday = range(1, hours).reduce(
  (before, hour) => before.step(`hour ${hour}`, passHour),
  read(sunday, readings.sunday),
);
const whole = read(read(monday, readings.monday).comeBack(), readings.anew);

const { failure } = await runStop(whole, await withoutScreen({ width: 640, height: 1136 }));
const faults = failure ? [failure] : [...overslept, ...stale(), ...grown()];
console.log(
  faults.join('\n') || `${RENEWED.length} screens say what they say after a login; nothing has grown.`,
);
process.exit(faults.length > 0 ? 1 : 0);
