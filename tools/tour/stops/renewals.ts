import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { keepOpen } from '../../lasting/keptOpen';
import { during, inWeek } from '../activityStops';
import { crawl, toActivities, toField, toScreens, type Way } from '../crawl';
import { master, ME, type Stop, type Stops } from '../Stop';
import type { Visit } from '../Visit';

const GUILD = { name: '守夜人' };
/** A stop of its own begins at each of these screens, for the sake of equal lengths. */
const FIRST = [0, 5, 18, 40];

const GAIN = 7;
/** The screens ask one after the other, a question in each frame. */
const ANSWERS = 25_000;

const unmoved = (ways: (visit: Visit) => readonly Way[], stop = inWeek(0)): Stop =>
  stop.asks(ME, 'a_guild_establishGuild', GUILD).step('renewals', async (visit) => {
    const moved = await crawl(visit, 'renewed', ways(visit));
    if (moved.length > 0) throw new Error([...new Set(moved)].join('\n'));
  });

/** Keeps all screens open while the bag gains more of everything, and then lets them ask anew. */
const upToDate = (tab: number): Stop =>
  master.asks(ME, 'a_guild_establishGuild', GUILD).step('gain', async (visit) => {
    const { player } = visit;
    const happen = async (): Promise<void> => {
      player.give(Object.keys(player.user[dsConsts.UserEntity.bag]).map((id) => [Number(id), GAIN]));
      await visit.publish();
      await visit.ask('renewAll');
      await visit.ask('wait', ANSWERS);
    };
    const stale = await keepOpen(visit, happen, tab);
    if (stale.length > 0) throw new Error(stale.join('\n'));
  });

export default {
  'they move nothing behind the menus of the field': unmoved(() => [toField, ...toScreens]),
  ...Object.fromEntries(
    FIRST.map((first, share) => [
      `they move nothing behind links, ${share + 1} of ${FIRST.length}`,
      unmoved(() => toScreens.slice(first, FIRST[share + 1])),
    ]),
  ),
  'they move nothing in activities': unmoved((visit) => toActivities(visit)),
  'they do not fade the packs around a partner in anew': unmoved(
    () => [(visit) => visit.ask('tapIfOpen', 'heroGift')],
    during('twoHeroGiftRecharge'),
  ),
  'they bring what the bag has gained': upToDate(0),
  'also to the last tabs': upToDate(-1),
} satisfies Stops;
