/*
 * Joins the recharge table with the prices of the running channel and the displayed items to form
 * the store's list. `channelPriceOf` decides whether something is sold at all, both for this list
 * and when an order is placed.
 */
import { platform } from '../../core/bridge/platform';
import type { Feature } from '../../core/model/Feature';
import { spItemIdKey } from '../../defs/enums/items';
import { findItems, getItemById, namedCell, type Row } from '../../defs/tables/access';
import {
  c_recharge_diamond,
  c_recharge_displayId,
  c_recharge_id,
  c_recharge_visible,
  cfg_c_payInfo,
  cfg_c_recharge,
  cfg_t_item,
} from '../../defs/tables/columns';
import { player } from '../player';

export interface ChannelPrice {
  goodsId: number | string;
  price: number;
}

export interface RechargeOffer {
  rechargeCfg: Row<'c_recharge'>;
  payInfoCfg: Row<'c_payInfo'>;
  itemCfg: Row<'t_item'> | null;
}

/** What an offer costs in the running channel; nothing when it is not sold there. */
export function channelPriceOf(rechargeId: number): ChannelPrice | undefined {
  const row = getItemById(cfg_c_payInfo, rechargeId);
  // The cast only satisfies the column's type; at run time the cell of the actual channel is read.
  // A cell of [12, 6] means goods id 12 at price 6.
  const pair = row && namedCell('c_payInfo', row, platform.channelId as 99999);
  return pair ? { goodsId: pair[0], price: pair[1] } : undefined;
}

const diamondsOf = ({ rechargeCfg }: RechargeOffer): number => rechargeCfg[c_recharge_diamond] ?? 0;

function getList(): RechargeOffer[] {
  const listed = findItems(cfg_c_recharge, (row) =>
    Boolean(row[c_recharge_visible] && channelPriceOf(row[c_recharge_id])),
  );
  return listed
    .map((rechargeCfg) => ({
      rechargeCfg,
      payInfoCfg: getItemById(cfg_c_payInfo, rechargeCfg[c_recharge_id])!,
      itemCfg: getItemById(cfg_t_item, rechargeCfg[c_recharge_displayId] ?? 0),
    }))
    .sort((one, other) => diamondsOf(one) - diamondsOf(other));
}

/** The packs of the diamond store. */
export const offers = {
  values: {
    cp_rechargeList: () => ({ rechargeList: getList(), dScoreNum: player().getItemNum(spItemIdKey.dScore) }),
  },
} satisfies Feature<'rechargeEntity'>;
