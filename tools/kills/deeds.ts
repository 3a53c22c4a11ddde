import { timesDone } from '../../server/players/countDeeds';
import { payments } from '../../server/features/recharge/payments';
import type { PlainLink } from '../../server/testing/PlainLink';
import type { Route } from '../../src/defs/protocol/routeArgs';
import { donationsOf, envelopesOf, ledBy, lettersOf, type Life } from './lives';
import type { Villager } from './settle';

/** A pack of diamonds that also brings the guild a red envelope. */
export const OFFER = 1;

async function isGranted(link: PlainLink, route: Route, args?: object): Promise<boolean> {
  const { m, code } = await link.ask(route, args);
  return m === undefined && code === undefined;
}

/** What players do again and again. */
interface Deed {
  /** Asks for it, the first time with 1. True when it is granted. */
  ask(link: PlainLink, times: number, who: Villager): Promise<boolean>;
  /** How often he has done it, by what is saved. */
  done(life: Life): number;
}

export const deeds = {
  donate: {
    ask: (link, times) => isGranted(link, 'a_guildPerson_pickAct', { actId: 1 + (times % 3) }),
    done: (life) => donationsOf(life).reduce((sum, [, times]) => sum + times, 0),
  },
  openEnvelope: {
    ask: (link, times) => isGranted(link, 'a_guild_getGitfBox', { id: times }),
    done: (life) => envelopesOf(life).length,
  },
  emptyLetter: {
    ask: (link, times) => isGranted(link, 'a_mail_pickItems', { mailId: times }),
    done: (life) => lettersOf(life).filter(({ isEmpty }) => isEmpty).length,
  },
  pay: {
    async ask(link) {
      const { v } = await link.ask('a_recharge_getRequest', { rechargeId: OFFER });
      const order = v as object | undefined;
      return (
        order !== undefined &&
        (await isGranted(link, 'a_recharge_checkPayResult', order)) &&
        (await isGranted(link, 'a_recharge_handleRequest'))
      );
    },
    done: ({ player }) => timesDone(player, payments.ordersPaid),
  },
  found: {
    ask: (link, _times, { id }) => isGranted(link, 'a_guild_establishGuild', { name: `${id}` }),
    done: (life) => Number(ledBy(life) !== undefined),
  },
  /** The chairman sends a friend something from the warehouse. */
  deal: {
    ask: (link, times, { friendId }) =>
      isGranted(link, 'a_guild_dealWareHouse', { idx: times, targetUserId: friendId }),
    done: (life) => -Object.keys(ledBy(life)?.warehouse ?? {}).length,
  },
} satisfies Record<string, Deed>;

export type DeedName = keyof typeof deeds;
export type Counts = Readonly<Record<DeedName, number>>;

export const countDeeds = (times: (name: DeedName) => number): Record<DeedName, number> =>
  Object.fromEntries(Object.keys(deeds).map((name) => [name, times(name as DeedName)])) as Counts;
