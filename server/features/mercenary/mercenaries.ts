/*
 * Runs the hall where a player hires one mercenary at a time. The stored camp holds the offers,
 * the moment they run out and the journey under way; the requests change it and end in report,
 * which brings it up to date and answers with it. Success and the content of the boxes are fixed
 * on hiring, and the later requests only hand them out. A success ends when the allowed boxes are
 * picked, a failure when the compensation is taken.
 */
import { parameters, rowOf } from '../../../content/data';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cTaskTypeKey as task, entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { cmdID } from '../../../src/defs/models/employEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import {
  COMPENSATION,
  type EmployData,
  type Expedition,
  type MercenaryOffer,
  picksOf,
  renewalPrice,
} from '../../../src/rules/mercenaries';
import { SECOND } from '../../../src/rules/time/serverDays';
import { hasMonthCard } from '../../players/cards';
import type { Deeds } from '../../players/Deed';
import { asGoods } from '../../players/goods';
import type { Goods } from '../../players/Player';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { type Call, type Feature, keepsake } from '../Feature';
import { History } from '../history/History';
import { find, inventOffer, setOut } from './caves';

const { employData } = dsConsts.UserEntity;
const { userData } = dsConsts.ExUserData;

const OFFERS = 4;
const LIST_LASTS = 2 * 3600 * SECOND;
const SPEED_UP = 30 * 60 * SECOND;
/** Clients count whole seconds, and may see the end a little early. */
const GRACE = 2 * SECOND;
/**
 * Row ids of t_employ. Ids from s upwards count as the best.
 */
const TIER = { b: 3, a: 4, s: 5 };

/**
 * Stores the moment of return, not the seconds left, so nothing has to be counted down; report
 * works out leftTime.
 */
type Journey = Omit<Expedition, 'leftTime'> & { ends: number };

interface Camp {
  offers: MercenaryOffer[];
  renews: number;
  journey?: Journey;
}

/**
 * With renews at 0 the list of a new camp is already due, so the first report fills it.
 */
const campOf = keepsake<Camp>('mercenaries', () => ({ offers: [], renews: 0 }));

export const mercenaryDeeds = {
  hiring: { task: task.employNum, entrust: entrust.employNum, opening: 'mercenary', isTallied: true },
  hiringB: { task: task.employ3 },
  hiringA: { task: task.employ4 },
  hiringS: { task: task.employerSNum },
  homecoming: { entrust: entrust.completeEmploy },
} satisfies Deeds;

/**
 * Invented entries have the same shape as those that a_employ_reward notes.
 */
export const findHistory = new History('finds', (random) => {
  const offer = inventOffer(random, true);
  return { id2: offer.id, items: find(random, offer) };
});

/**
 * Wages are in one currency, diamonds if there are any and gold otherwise. With times at 2, wages
 * of 300 gold become 600.
 */
const costOf = ({ gold, diamond }: Pick<Journey, 'gold' | 'diamond'>, times = 1): Goods => [
  diamond > 0 ? [item.diamond, diamond * times] : [item.gold, gold * times],
];

/**
 * Read from the table, because setOut leaves the duration out of the journey.
 */
const durationOf = ({ id }: Journey): number => rowOf('t_employ', id)!.exploreBaseTime! * SECOND;

/** Somebody who neither stands in the hall already nor is on a journey. */
function invite({ player, random }: Call, isPaid = false): MercenaryOffer {
  const { offers, journey } = campOf(player);
  for (;;) {
    // Draws until somebody new turns up. The table must therefore offer at least five different
    // heroes with a weight, or the loop would not end.
    const offer = inventOffer(random, isPaid);
    if (offer.hero !== journey?.hero && offers.every(({ hero }) => hero !== offer.hero)) return offer;
  }
}

function renew(call: Call, isPaid: boolean): void {
  const camp = campOf(call.player);
  // Emptied first, so that those who leave do not keep their heroes out of the new list. invite
  // looks at this same list as it grows.
  camp.offers = [];
  while (camp.offers.length < OFFERS) camp.offers.push(invite(call, isPaid));
  camp.renews = call.now + LIST_LASTS;
}

function takeExtras({ player }: Call, journey: Journey): void {
  // The flag makes a second call harmless: extras taken by request are not given again when the
  // journey closes.
  if (!journey.isGetExtItems) player.give(asGoods(journey.extItems));
  journey.isGetExtItems = 1;
}

function endJourney({ player }: Call): void {
  delete campOf(player).journey;
  player.did(mercenaryDeeds.homecoming);
}

/** Brings the camp up to now, and answers with it. */
function report(call: Call): object {
  const { player, now } = call;
  const camp = campOf(player);
  // The best ones stay until the player has agreed to new ones.
  if (now >= camp.renews && !camp.offers.some(({ id }) => id >= TIER.s)) renew(call, false);
  // Also when the month card has run out between two picks.
  if (camp.journey && camp.journey.reward.length >= picksOf(hasMonthCard(player, now))) {
    takeExtras(call, camp.journey);
    endJourney(call);
  }
  // Rounds up, so 1500 ms are shown as 2 seconds, and a time gone by is shown as 0.
  const secondsTo = (time: number): number => Math.max(0, Math.ceil((time - now) / SECOND));
  const record: EmployData = { eplist: camp.offers, leftRefreshTm: secondsTo(camp.renews) };
  if (camp.journey) {
    const { ends, ...expedition } = camp.journey;
    record.eper = { ...expedition, leftTime: secondsTo(ends) };
  }
  // A copy, because the offers and the journey go on changing in the camp.
  player.user[employData] = structuredClone(record);
  return { [userData]: { [employData]: record } };
}

const journeyOf = ({ player }: Call): Journey => campOf(player).journey ?? refuse('noExplore');

function finishedJourney(call: Call, succ: boolean): Journey {
  const journey = journeyOf(call);
  // With 2 seconds of grace, a journey that ends in 1.5 seconds already counts as finished.
  if (journey.ends > call.now + GRACE) refuse('haveExplore');
  if (journey.succ !== succ) refuse(succ ? 'exploreLose' : 'paramsError');
  // A return within the grace becomes final, so the answer shows 0 seconds left. The waiting
  // message then finds another end and stays silent.
  journey.ends = Math.min(journey.ends, call.now);
  return journey;
}

/** Clients do not count the time down, so they are told when the mercenary is back. */
function awaitReturn(call: Call): void {
  const { ends } = journeyOf(call);
  if (ends <= call.now) return;
  call.later(ends - call.now, (then) => {
    // A speed-up changes the end, and a new journey has its own. A wait set for an older end
    // therefore says nothing.
    if (campOf(then.player).journey?.ends === ends) then.push(cmdID.getEmployData, report(then));
  });
}

/** Hired for one expedition at a time. */
export const mercenaries: Feature = {
  deeds: mercenaryDeeds,

  /** The list is old, and the mercenary is back. */
  clockBack({ player, now }) {
    const camp = campOf(player);
    const { journey } = camp;
    // A list made in the future shows that the clock went back. Made at 12:00 it would run until
    // 14:00; with the clock at 10:00 it is due at once, not in four hours.
    if (camp.renews - LIST_LASTS > now) camp.renews = now;
    // The same test for the journey: if it would have begun after now, the mercenary is back.
    if (journey && journey.ends - durationOf(journey) > now) journey.ends = now;
  },

  /** The times in the login record are those of the last answer. */
  entered(call) {
    if (!campOf(call.player).journey) return;
    awaitReturn(call);
    call.push(cmdID.getEmployData, report(call));
  },

  answers: {
    a_employ_getInfo: report,

    a_employ_refresh(call) {
      const { player, now } = call;
      // Must be read before renew sets a new time. It decides the price and also which weights the
      // new offers are drawn with.
      const isPaid = now < campOf(player).renews;
      if (isPaid) player.pay([[item.diamond, renewalPrice(parameters[id_c_game.employCfg])]]);
      renew(call, isPaid);
      return report(call);
    },

    a_employ_employ(call, { idx }) {
      const { player, random, now } = call;
      const camp = campOf(player);
      const place = whole(idx);
      if (camp.journey) refuse('haveExplore');
      // An empty place is refused before anything is paid.
      const offer = camp.offers[place] ?? refuse('paramsError');
      player.pay(costOf(offer));
      camp.journey = { ...setOut(random, offer), ends: now + offer.duration * SECOND };
      // Comes after the journey is stored, so that invite also keeps the hired hero out of the
      // hall.
      camp.offers[place] = invite(call);
      player.did(mercenaryDeeds.hiring);
      if (offer.id === TIER.b) player.did(mercenaryDeeds.hiringB);
      if (offer.id === TIER.a) player.did(mercenaryDeeds.hiringA);
      if (offer.id >= TIER.s) player.did(mercenaryDeeds.hiringS);
      awaitReturn(call);
      return report(call);
    },

    a_employ_reduceCD(call) {
      const journey = journeyOf(call);
      // If the mercenary is already back, no item is used up.
      if (journey.ends > call.now) {
        call.player.pay([[item.employSpeed, 1]]);
        // The end may fall before now; report then shows 0 seconds.
        journey.ends -= SPEED_UP;
        awaitReturn(call);
      }
      return report(call);
    },

    a_employ_reward(call, { idx }) {
      const journey = finishedJourney(call, true);
      const place = whole(idx, 0, journey.items.length - 1);
      if (journey.reward.includes(place)) refuse('noRepeatReward');
      // The number of picks is not checked here: report closes the journey once enough are noted,
      // and a further pick finds none.
      journey.reward.push(place);
      call.player.give(asGoods(journey.items[place]));
      findHistory.note(call, { id2: journey.id, items: journey.items[place] });
      return report(call);
    },

    a_employ_getExtItems(call) {
      takeExtras(call, finishedJourney(call, true));
      return report(call);
    },

    a_employ_feedback(call) {
      // finishedJourney refuses before anything is given, and endJourney then prevents a second
      // payment.
      call.player.give(costOf(finishedJourney(call, false), COMPENSATION));
      endJourney(call);
      return report(call);
    },
  },
};
