/*
 * Hands out the single award that a story stage may carry in its friend column: a number is a
 * partner who joins, a text is a list of goods. The handler checks the stage and the claim,
 * delivers through join or give, and then marks the claim in the player's progress.
 */
import { itemGetTypeKey, itemTypeKey } from '../../../src/defs/enums/items';
import { cmdID } from '../../../src/defs/models/bagEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { rowOf } from '../../../content/data';
import type { Call, Feature } from '../Feature';
import { welcome } from '../partner/joining';
import { countsOf } from '../../players/goods';
import { stageOf } from '../../players/story';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';

const user = dsConsts.UserEntity;
const copy = dsConsts.CopyProgressEntity;

/** Who owns this partner already is given another one. */
const TWICE = { owned: 101, instead: 116 };

/**
 * The replacement applies to partner 101 alone; another id goes to welcome unchanged, owned or
 * not.
 */
function join(call: Call, wanted: number): void {
  const isTwice = wanted === TWICE.owned && wanted in call.player.user[user.heroData];
  welcome(call, isTwice ? TWICE.instead : wanted, itemGetTypeKey.copy);
}

const isPet = (id: number): boolean => rowOf('t_item', id)?.type === itemTypeKey.gift;

/** A new pet is shown with its name. */
function give({ player, quiet, push }: Call, award: string): void {
  // The text "5,2;7,1" becomes [[5, 2], [7, 1]]: two of item 5 and one of item 7.
  const goods = award.split(';').map((part) => part.split(',').map(Number) as [number, number]);
  player.give(goods);
  if (!goods.some(([id]) => isPet(id))) return;
  quiet();
  push(cmdID.itemRewardsShow, { [dsConsts.BagItemChange.bagItems]: countsOf(goods) });
}

/** What some stages give once, beside their loot: a partner, or items. */
export const stageAwards: Feature = {
  answers: {
    a_copy_normalAward(call, { copyId }) {
      const { player } = call;
      const { copyId: current, progress } = stageOf(player);
      const id = whole(copyId);
      const award = rowOf('t_copy', id)?.friend ?? refuse('abnormalData');
      const claimed = progress[copy.isPickAward];
      // The current stage is not beaten yet, so its own award is refused as well.
      if (id >= current) refuse('bossNotPass');
      if (claimed[id]) refuse('hasReceivedReward');
      if (typeof award === 'number') join(call, award);
      else give(call, award);
      // Marked after the delivery, so an award that throws stays unclaimed. Slot 0 keeps the
      // highest claimed id: claiming a lower stage later does not reduce it.
      claimed[id] = 1;
      claimed[0] = Math.max(claimed[0] ?? 0, id);
      return { [dsConsts.ExCopyProgress.copyProgress]: progress };
    },
  },
};
