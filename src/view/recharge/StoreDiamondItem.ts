/*
 * Shows one pack of the diamond store and starts its payment on a tap. dataChanged draws the pack
 * from its table row, its item and its channel price. The tap looks the price entry up again by
 * the pack's id and sends both ids with the pay command.
 */
import { callHook, platform } from '../../core/bridge/platform';
import { exeCmd } from '../../core/model/commands';
import { ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/rechargeEntity';
import {
  c_recharge_desc,
  c_recharge_desc_para,
  c_recharge_diamond,
  c_recharge_dscore,
  c_recharge_id,
  t_item_iconId,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { type ChannelPrice, channelPriceOf, type RechargeOffer } from '../../model/recharge/offers';
import { StoreDiamondItemUI } from '../../ui/zel';

/** A pack of diamonds. */
export class StoreDiamondItem extends StoreDiamondItemUI {
  declare dataSource: RechargeOffer;

  private get rechargeId(): number {
    return this.dataSource.rechargeCfg[c_recharge_id];
  }

  /** Only packs with a price are listed. */
  private get sold(): ChannelPrice {
    // The lookup may find nothing, and then reading the price in dataChanged would throw, so an
    // offer without a channel price must not reach this cell.
    return channelPriceOf(this.rechargeId)!;
  }

  dataChanged(): void {
    const { rechargeCfg: pack, itemCfg } = this.dataSource;
    const { price } = this.sold;
    const tag = pack[c_recharge_desc];
    this.m_txt_Diamond.text = pack[c_recharge_diamond] ?? 0;
    this.m_txt_Score.text = pack[c_recharge_dscore] ?? 0;
    this.m_img_Icon.skin = getResPath(ResType.rt_itemIcon, itemCfg?.[t_item_iconId] ?? 0);
    this.m_grp_Tag.visible = Boolean(tag);
    // The parameter cell may hold one value or a list, and flat() evens that out: 5 gives "5", [5,
    // 10] gives "5,10", and a missing cell gives an empty string.
    if (tag) this.m_txt_Tag.text = getLang(tag, [pack[c_recharge_desc_para] ?? []].flat().join(','));
    // A hook that returns something truthy has dealt with the price itself, and the usual text is
    // then left alone.
    if (!callHook('fixed_stroeDiamond', price, getLang, this))
      this.m_txt_Price.text = getLang(Lang.price, price);
  }

  onClickBg(): void {
    const { rechargeId } = this;
    const { goodsId } = this.sold;
    platform.report(`charge rId: ${rechargeId} goodId: ${goodsId}`);
    exeCmd(cmdID.pay, { rechargeId, goodsId });
  }
}
