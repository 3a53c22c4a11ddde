import { range } from '../../content/tables/table';
import { inWeek, OTHER_WEEKS } from './activityStops';
import { toActivities, toField, toScreens, type Way } from './crawl';
import { ME, type Stop, type Stops } from './Stop';
import type { Visit } from './Visit';

/** One stop for all screens would take minutes, while other processes have nothing left to do. */
const SHARES = 3;

const everyNth = (first: number): Way[] => toScreens.filter((_, place) => place % SHARES === first);

/**
 * Goes to all that the field leads to, to all screens behind links and to the activities of twelve weeks. `tryAll`
 * tries what it finds there.
 */
export function everywhere(tryAll: (stop: Stop, ways: (visit: Visit) => Way[]) => Stop): Stops {
  const evening = inWeek(0).asks(ME, 'a_guild_establishGuild', { name: '慢线路' });
  return {
    'from the field': tryAll(evening, () => [toField, ...toScreens]),
    'from the field without a guild': tryAll(inWeek(6), () => [toField]),
    ...Object.fromEntries(
      range(1, SHARES).map((share) => [
        `behind links, ${share} of ${SHARES}`,
        tryAll(evening, () => everyNth(share - 1)),
      ]),
    ),
    'in activities of week 0': tryAll(evening, (visit) => toActivities(visit)),
    ...Object.fromEntries(
      OTHER_WEEKS.map((week) => [
        `in activities of week ${week}`,
        tryAll(inWeek(week), (visit) => toActivities(visit, false)),
      ]),
    ),
  };
}
