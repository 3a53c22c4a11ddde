/*
 * Turns the reply to a draw into what the result screen shows, and fetches the history of prizes
 * won by others. For a result, the prizes come from the reply, the costs from the activity, and
 * the holdings from the player. New partners are found by comparing the prizes with the set that
 * the claim command stored on the model before it sent its request. The history arrives later,
 * through the answer handler.
 */
import { Game } from '../../core/app/Game';
import type { Feature, Later } from '../../core/model/Feature';
import { employLogTypeKey } from '../../defs/enums/activities';
import { itemTypeKey, spItemIdKey as item } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/activityEntity';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import type { Row } from '../../defs/tables/access';
import type { Counts } from '../../defs/tables/cells';
import { t_item_type } from '../../defs/tables/columns';
import { getItemCfg } from '../../defs/util/items';
import type { Draws } from '../../rules/activity/forms';
import { PARTNER_ITEMS } from '../../rules/partner';
import { player } from '../player';
import type { ActivityEntity } from './ActivityEntity';
import type { ClaimReply } from './claims';
import { heldCounts, itemRows } from './goods';

const { lotteryItemsArr, exItem } = dsConsts.ExActivityData;
const { rewardHisList } = dsConsts.ExEmploy;

export interface DrawResult {
  itemCfg: ReturnType<typeof itemRows>;
  bagData: Counts;
  userActivity: readonly unknown[] | undefined;
  /** The last new partner among the prizes, or 0. */
  unlockheroId: number;
  lotteryItemsArr: readonly Counts[];
  exItem: Counts;
  lottery: Draws;
}

export interface Winner {
  userName: string;
  itemCfg: Partial<Row<'t_item'>>;
}

type History = { [rewardHisList]?: readonly { userName: string; items: Counts }[] };

/** Heroes whom the player owns, or whose item he holds. */
export const knownPartners = (): ReadonlySet<number> =>
  new Set([
    ...Object.keys(player().get<object>(prop_UserEntity.heroData) ?? {}).map(Number),
    ...Game.getEntity('bagEntity')
      .getItemListByType(itemTypeKey.heroSkin)
      .map((id) => id - PARTNER_ITEMS),
  ]);

const idsOf = (counts: Counts): number[] => Object.keys(counts).map(Number);

/** What draws have brought: the player's own, and those of everybody. */
export const draws = {
  values: {
    cp_lotteryResult: (
      model: ActivityEntity,
      { actId, data }: { actId: number; data: ClaimReply | { errorId: number } },
    ): DrawResult | undefined => {
      const activity = model.getActivity(actId);
      // The activity may have left the map since the request, and an error reply carries no
      // prizes.
      if (!activity || data.errorId !== undefined) return undefined;
      const { lottery } = activity.actData as { lottery: Draws };
      const { [lotteryItemsArr]: prizes = [], [exItem]: extras = {} } = data;
      // Keeps the order of the prizes and any repeats: {5: 1}, {3: 2, 9: 1}, {5: 1} becomes 5, 3,
      // 9, 5.
      const drawn = prizes.flatMap(idsOf);
      const money = [item.lottery, item.dScore, lottery.costItemId];
      // The stored set matters because a prize may be in the bag by now. The fallback reads the
      // present state, where such a partner already counts as known and would not be reported as
      // new.
      const known = model.partnersBefore ?? knownPartners();
      const partners = drawn.filter((id) => getItemCfg(id)[t_item_type] === itemTypeKey.heroSkin);
      // A partner item's id is the hero's id plus PARTNER_ITEMS, so that offset is taken off
      // before the comparison. If the prizes hold heroes 4, 7 and 9 in this order and 9 was known,
      // unlockheroId is 7.
      return {
        itemCfg: itemRows(drawn, idsOf(extras), money),
        bagData: heldCounts(money),
        userActivity: activity.userActivity as readonly unknown[] | undefined,
        unlockheroId: partners.map((id) => id - PARTNER_ITEMS).findLast((hero) => !known.has(hero)) ?? 0,
        lotteryItemsArr: prizes,
        exItem: extras,
        lottery,
      };
    },
    // This sends the request; the answer handler delivers the winners under the same value name,
    // so both names must stay equal.
    cp_rewardHistory: (model: ActivityEntity, { para }: { para: number }): Later<Winner[]> =>
      model.ask(cmdID.rewardHistory, 'a_employ_getRewardHistory', { type: employLogTypeKey.activity, para }),
  },

  answers: {
    // One item stands for each win. Numeric keys come in ascending order, so it is the item with
    // the lowest id, whatever order the server used.
    [cmdID.rewardHistory]: (model: ActivityEntity, { [rewardHisList]: list = [] }: History = {}): void =>
      model.tell(
        'cp_rewardHistory',
        list.map(({ userName, items }) => ({ userName, itemCfg: getItemCfg(idsOf(items)[0]) })),
      ),
  },
} satisfies Feature<'activityEntity'>;
