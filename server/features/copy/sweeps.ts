import { parameters, rowOf } from '../../../content/data';
import type { CopyType } from '../../../src/defs/enums/fights';
import { copyTypeKey } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { canBeSwept, DAILY_ENTRIES } from '../../../src/rules/copies';
import { buyEntry, entriesLeft } from '../../players/copyEntries';
import { giveFinds } from '../../players/finds';
import { copiesOf } from '../../players/story';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { checkLevel, guardOf, payEntries } from './dungeons';
import type { Feature } from '../Feature';

const copy = dsConsts.CopyProgressEntity;
const result = dsConsts.ExCopyProgress;

/** A copy that has a number of entries a day, as clients name it. */
function dailyCopy(sent: unknown): [id: number, type: CopyType] {
  const id = whole(sent);
  const type = rowOf('t_copy', id)?.type as CopyType;
  return DAILY_ENTRIES[type] ? [id, type] : refuse('paramsError');
}

/** The loot of dungeons without a fight, and more entries for today. */
export const sweeps: Feature = {
  answers: {
    a_copy_copyWipe(call, { copyId, num }) {
      const { player, now, quiet } = call;
      const [id, type] = dailyCopy(copyId);
      checkLevel(player, id);
      const progress = copiesOf(player, type);
      if (!canBeSwept(type, id, (one) => progress[copy.copyStar][one] ?? 0)) refuse('notPerfect');
      const tickets = type === copyTypeKey.state ? player.count(item.realmTessera) : Infinity;
      const many = Math.min(whole(num, 1), entriesLeft(player, type, id, now), tickets);
      payEntries(call, type, id, Math.max(1, many));
      const found: Record<number, number> = {};
      for (let i = 0; i < many; i++) {
        const { boss, loot } = guardOf(call, id);
        for (const [what, count] of [...loot, [item.exp, boss.userExp ?? 0]]) {
          found[what] = (found[what] ?? 0) + count;
        }
      }
      quiet();
      giveFinds(
        player,
        Object.entries(found).map(([what, count]) => [Number(what), count]),
      );
      return { [result.copyProgress]: progress, [result.items]: found, [result.wipeCount]: many };
    },

    a_copy_buyCopyCount({ player, now }, { copyId }) {
      const [id, type] = dailyCopy(copyId);
      player.pay([[item.diamond, parameters[133]![DAILY_ENTRIES[type]!.price as 0]!]]);
      buyEntry(player, type, id, now);
      return { [result.copyProgress]: copiesOf(player, type) };
    },
  },
};
