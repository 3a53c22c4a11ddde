/*
 * Keeps the chests of the city and pays for them while the goddess is there. An arrival gets the
 * count of the day and the chests that lie there, and starts a round that repeats each minute
 * until he is gone. The chests have no timer of their own: arrivals and these rounds fill the
 * empty places, or clear the city outside her hour. Opening a chest marks it, waits two seconds
 * and pays, unless it was let go meanwhile. Visitors and chests live in the shared city record,
 * the count of opened chests with the player.
 */
import { rowOf } from '../../../content/data';
import { goldOfMinute } from '../../../content/tables/curves';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cmdID } from '../../../src/defs/models/battleEntity';
import { type ChestRecord, ChestStatus } from '../../../src/defs/protocol/battleMessages';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { whole } from '../../services/input';
import { isSameDay, weekday } from '../../services/serverDay';
import { cityOf, tellCity, type Visitor } from './cityMap';
import { type Call, type Feature, keepsake } from '../Feature';
import { openTimes } from '../time/openTimes';

const user = dsConsts.UserEntity;
const time = dsConsts.OpenTimeData;

const MINUTE = 60_000;
const OPENING = 2000;
const SUNDAY = 6;
const TOP_LEVEL = 200;

/** Chests that lie in the city at a time, and those that one player may open on a day. */
const CHESTS = 6;
const MOST = 9;
/** Where they may lie, in map pixels. */
const PLACES = [
  [640, 980],
  [760, 1300],
  [1120, 1340],
  [1240, 1140],
  [880, 900],
  [720, 1560],
  [1180, 1580],
  [940, 1720],
  [620, 1140],
  [1320, 1260],
] as const;
const MINUTES_OF_GOLD = 5;
const STONES = 3;

/**
 * The count holds for the day of the last opening alone, so nothing has to reset it at midnight;
 * readers compare the day first.
 */
const opened = keepsake('treasure', () => ({ count: 0, at: 0 }));

/** She comes for an hour a day, and rests on Sundays. */
function isGoddessHere({ now, openedAt }: Call): boolean {
  const times = openTimes(now, openedAt);
  return weekday(now) !== SUNDAY && now >= times[time.godnessOpenTime] && now <= times[time.godnessEndTime];
}

/** Puts new chests in the place of those that were opened. */
function hide(call: Call): ChestRecord[] {
  const city = cityOf(call);
  const isTaken = ([x, y]: readonly [number, number]): boolean =>
    [...city.chests.values()].some((chest) => chest.x === x && chest.y === y);
  const fresh: ChestRecord[] = [];
  while (city.chests.size < CHESTS) {
    // A place is free again once its chest is gone. With ten places and at most five chests lying
    // when one is picked, there is a choice left each time.
    const [x, y] = call.random.pick(PLACES.filter((place) => !isTaken(place)))!;
    const chest = { id: ++city.lastChest, x, y, status: ChestStatus.free, ownerId: 0 };
    city.chests.set(chest.id, chest);
    fresh.push(chest);
  }
  return fresh;
}

function chestsNow(call: Call): ChestRecord[] {
  const { chests } = cityOf(call);
  // Outside her hour the chests are removed, and clear gives undefined, so nothing is announced
  // then.
  const fresh = isGoddessHere(call) ? hide(call) : chests.clear();
  if (fresh?.length) tellCity(call, cmdID.syncChestEnter, fresh);
  return [...chests.values()];
}

function tellCount({ player, now, push }: Call): void {
  const { count, at } = opened(player);
  push(cmdID.syncSelf, { pickedNum: isSameDay(at, now) ? count : 0, pickMax: MOST });
}

/** While somebody is in the city he has a share in what the goddess gives. Answers the chests that lie there. */
export function welcomeToHunt(call: Call, visitor: Visitor): ChestRecord[] {
  tellCount(call);
  attend(call, visitor, isGoddessHere(call));
  return chestsNow(call);
}

function attend(call: Call, visitor: Visitor, wasHere: boolean): void {
  call.later(MINUTE, (next) => {
    const { player } = next;
    // Who left, or left and came back with a new record, ends this round here. Without the
    // comparison a returning visitor would have two rounds and get the experience twice a minute.
    if (cityOf(next).visitors.get(player.id) !== visitor) return;
    const isHere = isGoddessHere(next);
    const chestList = chestsNow(next);
    // The whole list goes out only when she has come or gone since the last round.
    if (isHere !== wasHere) next.push(cmdID.synChestList, { chestList });
    const row = rowOf('c_lvl', Math.min(player.user[user.lvl], TOP_LEVEL));
    if (isHere) player.give([[item.exp, row?.goldnessExp ?? 0]]);
    attend(next, visitor, isHere);
  });
}

function finish(call: Call, visitor: Visitor, chest: ChestRecord): void {
  const { player, now } = call;
  visitor.opening = undefined;
  cityOf(call).chests.delete(chest.id);
  const record = opened(player);
  // The first chest of another day starts again at 1, so 9 from yesterday becomes 1 and not 10.
  record.count = isSameDay(record.at, now) ? record.count + 1 : 1;
  record.at = now;
  player.give([
    [item.gold, Math.round(MINUTES_OF_GOLD * goldOfMinute(player.user[user.lvl]))],
    [item.intensify, STONES],
  ]);
  tellCity(call, cmdID.syncChestProfile, { ...chest, status: ChestStatus.taken }, true);
  tellCount(call);
}

/** Leaves a half-opened chest to the others. */
export function letGo(call: Call, visitor: Visitor): void {
  const { opening: chest } = visitor;
  if (!chest) return;
  // The waiting timer compares this field, so emptying it calls off the payment.
  visitor.opening = undefined;
  chest.status = ChestStatus.free;
  chest.ownerId = 0;
  tellCity(call, cmdID.syncChestProfile, { ...chest }, true);
}

/** While the goddess is in the city, chests lie there. */
export const treasure: Feature = {
  battle: {
    pickChest(call, { chestId }) {
      const { player, now } = call;
      const { visitors, chests } = cityOf(call);
      const visitor = visitors.get(player.id);
      const chest = chests.get(whole(chestId));
      const { count, at } = opened(player);
      if (!visitor || !chest || (isSameDay(at, now) && count >= MOST)) return;
      if (chest.status !== ChestStatus.free) {
        call.push(cmdID.syncChestProfile, chest);
        return;
      }
      // One chest at a time: an earlier one goes back to the others before the new one is marked.
      letGo(call, visitor);
      const mine: ChestRecord = { ...chest, status: ChestStatus.picking, ownerId: player.id };
      chests.set(chest.id, mine);
      visitor.opening = mine;
      tellCity(call, cmdID.syncChestProfile, mine, true);
      call.later(OPENING, (next) => {
        // The object itself is compared, not its id. If he picks a chest, lets it go and picks it
        // again after 1500 ms, the first timer finds another object at 2000 ms, and the second
        // pays at 3500 ms.
        if (visitor.opening === mine) finish(next, visitor, mine);
      });
    },

    unpickChest(call) {
      const visitor = cityOf(call).visitors.get(call.player.id);
      if (visitor) letGo(call, visitor);
    },
  },
};
