import { range } from '../../../content/tables/table';
import { HOUR } from '../../../src/rules/time/serverDays';
import { type Call, type Feature, keepsake } from '../Feature';

/** Whoever stays away longer finds what has happened in so many hours. */
const MOST = 24;

const lastVisits = keepsake('visits', () => ({ at: 0 }));

function passHours(call: Call): void {
  const { player, now } = call;
  const last = lastVisits(player);
  const since = Math.max(last.at || now, now - MOST * HOUR);
  const hours = range(1, Math.floor((now - since) / HOUR)).map((passed) => since + passed * HOUR);
  last.at = hours.at(-1) ?? since;
  // Nobody's entry waits for his neighbours.
  call.afterwards(hours.length > 0 ? [player] : [], (own) => {
    for (const at of hours) for (const feature of player.rules.features) feature.visited?.(own, at);
  });
  call.later(HOUR, passHours);
}

/** Neighbours come by while the hours pass. */
export const visits: Feature = { entered: passHours };
