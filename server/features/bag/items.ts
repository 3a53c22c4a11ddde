/*
 * Answers requests to open, sell and make items. Each handler turns what was sent into whole
 * numbers within bounds, looks the item up in the tables and refuses what doesn't fit; then the
 * player pays and only after that receives goods, so that nothing is handed out unpaid. Opening
 * adds random finds to the fixed contents and reports both together.
 */
import { rowOf } from '../../../content/data';
import { rollFind } from '../../../content/spoils';
import { range } from '../../../content/tables/table';
import { chestTypeKey, itemTypeKey, spItemIdKey as item } from '../../../src/defs/enums/items';
import { cmdID as bag } from '../../../src/defs/models/bagEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { giveFinds } from '../../players/finds';
import { countsOf } from '../../players/goods';
import type { Player } from '../../players/Player';
import { jobsOf } from '../../players/story';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import type { Feature } from '../Feature';
import { spending } from './spending';

const user = dsConsts.UserEntity;
const { bagItems: shown } = dsConsts.BagItemChange;
const { bagItems: gained } = dsConsts.ExUserData;

const MOST = 9999;

const times = (goods: readonly (readonly number[])[], count: number): [item: number, count: number][] =>
  goods.map(([id, one]) => [id, one * count]);

/** What is in an item. The player chooses one of the things in some boxes. */
function contentOf(itemId: number, index: unknown): readonly (readonly number[])[] {
  // An item without a row has nothing in it and is refused as not to be opened; a choice beyond
  // the end of the list is refused as a bad argument.
  const row = rowOf('t_itemLogic', itemId);
  const all = row?.create ?? [];
  const chosen =
    row?.chestType === chestTypeKey.choose ? [all[whole(index ?? 0)] ?? refuse('paramsError')] : all;
  return chosen.length > 0 ? chosen : refuse('noOpenNow');
}

function checkLevel({ user: player }: Player, itemId: number): void {
  const { level = 0, magicLvl = 0 } = rowOf('t_item', itemId) ?? refuse('noItem');
  if (player[user.lvl] < level) refuse('noLvlUse');
  if (player[user.magicLvl] < magicLvl) refuse('magicLvlUnenough');
}

/** What players do with the items in their bags. */
export const items: Feature = {
  deeds: spending,

  answers: {
    a_user_getBagChest(call, { chestId, count, index }) {
      const { player, quiet, push } = call;
      const id = whole(chestId);
      const many = whole(count, 1, MOST);
      checkLevel(player, id);
      // The first feature with an effect for this item takes over: the effect replaces the fixed
      // contents, and contentOf isn't asked.
      const effect = call.game.features.map(({ itemEffects }) => itemEffects?.[id]).find(Boolean);
      const goods = effect ? [] : times(contentOf(id, index), many);
      const [key, keys = 0] = rowOf('t_itemLogic', id)?.needItems ?? [];
      // Items and keys are paid in one call, as many keys per item as the row says: two chests at
      // one key each pay 2 and 2.
      player.pay([[id, many], ...(key === undefined ? [] : [[key, keys * many] as const])]);
      player.give(goods);
      effect?.(call, many);
      const jobs = jobsOf(player);
      // Each opened item rolls on its own, so ten chests roll ten times.
      const finds = range(1, many).flatMap(() => rollFind(id, jobs, () => call.random.next()));
      // The fixed goods have been given above and are only counted here, while giveFinds gives the
      // finds as it is called.
      const counts = countsOf([...goods, ...giveFinds(player, finds, call.now)]);
      // Clients read gained experience off its bar, which begins anew with each level.
      const givesExp = goods.some(([good]) => good === item.exp);
      if (givesExp || rowOf('t_item', id)?.type === itemTypeKey.chest) {
        quiet();
        push(bag.itemRewardsShow, { [shown]: counts });
      }
      return { [gained]: counts };
    },

    a_item_sellItems({ player }, { itemId, itemNum }) {
      const id = whole(itemId);
      const many = whole(itemNum, 1, MOST);
      const row = rowOf('t_sellItem', id) ?? refuse('itemSaleError');
      player.pay([[id, many]]);
      player.give(times(row.items ?? [], many));
    },

    a_smelt_compound({ player }, { compoundId, compoundNum }) {
      const id = whole(compoundId);
      const many = whole(compoundNum ?? 1, 1, MOST);
      const row = rowOf('c_compound', id) ?? refuse('equipNotComp');
      // A row has room for four ingredients; slots without an item or with a count of 0 drop out.
      const costs = [
        [row.reqItems1, row.reqCount1],
        [row.reqItems2, row.reqCount2],
        [row.reqItems3, row.reqCount3],
        [row.reqItems4, row.reqCount4],
      ].filter((cost): cost is [number, number] => Boolean(cost[0] && cost[1]));
      player.pay(times(costs, many));
      player.give([[id, many]]);
    },
  },
};
