/*
 * Adds to the dungeon rules what is special about an abyss: tickets for a multiple, fatigue and a
 * refund. Entering checks everything, takes the tickets and rolls the loot; the end either returns
 * the tickets or adds fatigue, counts the deeds and perhaps calls the trader. Fatigue has no
 * timer; it is brought up to date whenever it is read. Entering reports no ticket to the caller,
 * so the refund happens here alone.
 */
import { parameters, rowOf } from '../../../content/data';
import { range } from '../../../content/tables/table';
import { copyTypeKey } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import { cTaskTypeKey, entrustTaskTypeKey } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { ABYSS_REST, allowsMultiple } from '../../../src/rules/copies';
import { strToObj } from '../../../src/rules/text/parameters';
import type { Deeds } from '../../players/Deed';
import { asGoods, countsOf } from '../../players/goods';
import { mustMeet } from '../../players/openings';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { recordDrop } from '../boss/spoils';
import type { Call, Feature } from '../Feature';
import { callTrader } from '../shop/abyssTrader';
import type { CopyRules } from './copyFights';
import { dungeons, guardOf } from './dungeons';

const user = dsConsts.UserEntity;
const TICKETS = strToObj(parameters[id_c_game.syCopyCfg]![0]);
const MOST_FATIGUE = Number(parameters[id_c_game.syCopyCfg]![4]);
/** For each win, times its multiple. */
const FATIGUE = 10;
const MOST_TIMES = 3;
const TRADER_CHANCE = 0.25;

/** The fatigue that is left by now, and since when it wears off. The rest of the record is the trader's. */
function fatigueOf({ player, now }: Call): [fatigue: number, since: number] {
  const record = (player.user[user.exData][extra.syData] ??= [0, now, 0]) as [number, number];
  // Only full rests count. With fatigue 30 and two and a half rests gone by, 28 is left and the
  // start moves by two rests, so the half is not lost. At 0 the start moves to now; otherwise idle
  // time would wipe out the fatigue of the next win at once.
  const rests = Math.max(0, Math.floor((now - record[1]) / (ABYSS_REST * 1000)));
  record[0] = Math.max(0, record[0] - rests);
  record[1] = record[0] === 0 ? now : record[1] + rests * ABYSS_REST * 1000;
  return record;
}

const deeds = {
  abyssFights: {
    task: cTaskTypeKey.SYCopyNum,
    entrust: entrustTaskTypeKey.abyssNum,
    opening: 'shenyuan',
    isTallied: true,
  },
  abyssWins: { isTallied: true },
} satisfies Deeds;

/** An abyss takes tickets and tires; a defeat gives the tickets back. */
export const abyssFight: CopyRules = {
  ...dungeons,
  enter(call, copyId, many) {
    const { boss } = guardOf(call, copyId);
    mustMeet(call.player, rowOf('t_copy', copyId)!.cond);
    whole(many, 1, allowsMultiple(boss.level, boss.magicLvl) ? MOST_TIMES : 1);
    // Only the fatigue so far matters, so somebody just below the limit may still enter with a
    // multiple of 3 and end above it.
    if (fatigueOf(call)[0] >= MOST_FATIGUE) refuse('cding');
    call.player.pay([[item.shenyuanTessera, TICKETS[copyId] * many]]);
    // Each multiple rolls its own loot, and equal items are then added up.
    const loot = countsOf(range(1, many).flatMap(() => guardOf(call, copyId).loot));
    return { boss: { ...boss, userExp: (boss.userExp ?? 0) * many }, loot: asGoods(loot) };
  },
  end(call, { copyId, many, isWin, loot }) {
    const { player, random } = call;
    if (!isWin) {
      const refund = { [item.shenyuanTessera]: TICKETS[copyId] * many };
      player.give(asGoods(refund));
      return { [dsConsts.ExCopyProgress.bagItems]: refund };
    }
    // The function hands out the stored record itself, so adding to it is saved. It also settles
    // the rest up to now first, so old time does not reduce the new fatigue.
    fatigueOf(call)[0] += FATIGUE * many;
    // A win with multiple 3 counts as three fights but one win.
    player.did(deeds.abyssFights, many);
    player.did(deeds.abyssWins);
    recordDrop(call, player, copyTypeKey.abyss, 0, loot);
    if (random.next() < TRADER_CHANCE) callTrader(call);
    return {};
  },
};

export const abysses: Feature = { deeds };
