import { inWeek, OTHER_WEEKS } from '../activityStops';
import { crawl, toActivities, toScreens } from '../crawl';
import { ME, type Stop, type Stops } from '../Stop';

/** It stays as long as an answer may take, and nobody answers here. */
const INDICATOR = /waiting indicator/;

/** Taps every control while the services do not answer. What could be asked before can be asked afterwards. */
const tryAll = (stop: Stop, behindLinks = false): Stop =>
  stop.allow(INDICATOR).step('silence', async (visit) => {
    const ways = [...toActivities(visit, behindLinks), ...(behindLinks ? toScreens : [])];
    const wrong = await crawl(visit, 'unanswered', ways);
    const others = wrong.filter((fault) => !INDICATOR.test(fault));
    if (others.length > 0) throw new Error(others.join('\n'));
  });

export default {
  'no screen stays locked': tryAll(inWeek(0).asks(ME, 'a_guild_establishGuild', { name: '慢线路' }), true),
  ...Object.fromEntries(OTHER_WEEKS.map((week) => [`no activity of week ${week}`, tryAll(inWeek(week))])),
} satisfies Stops;
