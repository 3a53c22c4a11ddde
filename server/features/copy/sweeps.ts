/*
 * Gives the loot of daily copies without a fight, and sells further entries. dailyCopy vets the id
 * that a client sends for both commands. A sweep then works out how many rounds are possible, runs
 * sweepOnce for each of them, and adds up the loot before it is given in one go.
 */
import { parameters, rowOf } from '../../../content/data';
import { range } from '../../../content/tables/table';
import type { CopyType } from '../../../src/defs/enums/fights';
import { copyTypeKey } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { canBeSwept, DAILY_ENTRIES, isStoryCopy } from '../../../src/rules/copies';
import { buyEntry, entriesLeft } from '../../players/copyEntries';
import { giveFinds } from '../../players/finds';
import { mustMeet } from '../../players/openings';
import { asGoods, countsOf } from '../../players/goods';
import type { Goods } from '../../players/Player';
import { copiesOf } from '../../players/story';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import type { Call, Feature } from '../Feature';
import { admit, guardOf } from './dungeons';
import { spoilsOfWaves } from './trials';

const copy = dsConsts.CopyProgressEntity;
const result = dsConsts.ExCopyProgress;

/**
 * Types without a ticket here are limited by their entries alone.
 */
const TICKETS: { readonly [T in CopyType]?: number } = {
  [copyTypeKey.state]: item.realmTessera,
  [copyTypeKey.hell]: item.bossTessera,
};

/** A copy that has a number of entries a day, as clients name it. */
function dailyCopy(sent: unknown): [id: number, type: CopyType] {
  const id = whole(sent);
  // An unknown id has no type, so it finds no DAILY_ENTRIES and is refused like a story copy.
  const type = rowOf('t_copy', id)?.type as CopyType;
  return DAILY_ENTRIES[type] && !isStoryCopy(id) ? [id, type] : refuse('paramsError');
}

/** A gold trial gives the waves that were survived. */
function sweepOnce(call: Call, copyId: number, type: CopyType): Goods {
  // Each round is admitted by itself, so a sweep of 3 passes here three times.
  admit(call, copyId);
  if (type === copyTypeKey.hell) {
    // For this type copyStar holds the number of waves survived, which sets the spoils.
    const { base, bonus } = spoilsOfWaves(call, copyId, copiesOf(call.player, type)[copy.copyStar][copyId]);
    return [...base, ...bonus];
  }
  const { boss, loot } = guardOf(call, copyId);
  return [...loot, [item.exp, boss.userExp ?? 0]];
}

/** The loot of dungeons without a fight, and more entries for today. */
export const sweeps: Feature = {
  answers: {
    a_copy_copyWipe(call, { copyId, num }) {
      const { player, now, quiet } = call;
      const [id, type] = dailyCopy(copyId);
      mustMeet(player, rowOf('t_copy', id)!.cond);
      const progress = copiesOf(player, type);
      if (!canBeSwept(type, id, (one) => progress[copy.copyStar][one] ?? 0)) refuse('notPerfect');
      const ticket = TICKETS[type];
      const tickets = ticket ? player.count(ticket) : Infinity;
      // Asked for 5 with 3 entries and 2 tickets, the player gets 2 rounds. With nothing left the
      // result is still 1, so that admit has to decide on the round instead of an empty sweep
      // being answered.
      const many = Math.max(1, Math.min(whole(num, 1), entriesLeft(player, type, id, now), tickets));
      const found = countsOf(range(1, many).flatMap(() => sweepOnce(call, id, type)));
      // The finds go out in the reply of this call, under result.items.
      quiet();
      giveFinds(player, asGoods(found), now);
      return { [result.copyProgress]: progress, [result.items]: found, [result.wipeCount]: many };
    },

    a_copy_buyCopyCount(call, { copyId }) {
      const { player, now } = call;
      const [id, type] = dailyCopy(copyId);
      // The price in DAILY_ENTRIES is a position in the parameter row, where the diamonds stand,
      // and not the amount itself.
      player.pay([[item.diamond, parameters[id_c_game.buyCopyCost]![DAILY_ENTRIES[type]!.price as 0]!]]);
      buyEntry(player, type, id, now);
      return { [result.copyProgress]: copiesOf(player, type) };
    },
  },
};
