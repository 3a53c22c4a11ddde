import { daysLater, serverTime } from '../../server/services/serverDay';

const DAYS = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'] as const;

/** On the server's clock: "20:05", "Sun 20:05" in the tour's own week, or "2027-02-06T20:05". */
export type Moment =
  `${number}:${number}` | `${(typeof DAYS)[number]} ${number}:${number}` | `${number}-${string}`;

/** The first day of the tour's week. */
const MONDAY = '2027-01-04';

export function timeOf(moment: Moment): number {
  const [, day = 'Mon', hour] = /^(?:(\w{3}) )?(\d+:\d+)$/.exec(moment) ?? [];
  const days = DAYS.findIndex((name) => name === day);
  const time = hour ? daysLater(serverTime(`${MONDAY}T${hour.padStart(5, '0')}`), days) : serverTime(moment);
  if (Number.isNaN(time)) throw new Error(`"${moment}" is no moment`);
  return time;
}
