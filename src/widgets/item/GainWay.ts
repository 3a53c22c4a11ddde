/*
 * Asks the model for the ways to get one item and lays the dialog out when the value arrives
 * through a watched setter. A price in that value decides between two layouts: a plain list of
 * ways, or a list with a purchase form. The form rests on the stored offer, from which the limit,
 * the total and the buy command are all read, while a quantity helper holds the count. A purchase
 * answered without an error closes the dialog.
 */
import type { Label } from '../../platform/controls/Label';
import type { List } from '../../platform/controls/List';
import { Game } from '../../core/app/Game';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import { ResType } from '../../defs/consts/resources';
import { GameEvent } from '../../defs/enums/app';
import { spItemIdKey } from '../../defs/enums/items';
import * as Lang from '../../defs/lang';
import { prop_BagEntity } from '../../defs/models/bagEntity';
import { cmdID } from '../../defs/models/shopEntity';
import { LinkMainId } from '../../defs/screens/links';
import { screens } from '../../defs/screens/screens';
import { getItemById } from '../../defs/tables/access';
import { cfg_t_item, t_item_id } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { dialogs } from '../../platform/screen/dialogs';
import { GainWayUI } from '../../ui/zel';
import { ItemData } from '../../rules/item/ItemData';
import { Quantity } from '../../rules/item/Quantity';
import { riseAboveGuide } from '../popup/riseAboveGuide';
import { itemColour, itemName } from '../../rules/text/cellText';
import { resetImgScale } from '../text/pictures';
import type { GainWayRow, ItemGainWayRecord, ShopOffer } from '../../rules/item/records';

/**
 * Stands both for an offer that says -1 and for one that names no limit, whereas 0 means that
 * nothing is left to buy.
 */
const NO_LIMIT = -1;
const COIN = { price: 28, total: 26 };

/** Where each currency can be had. */
const SOURCES: Readonly<Record<number, LinkMainId | undefined>> = {
  [spItemIdKey.gold]: LinkMainId.StoreGold,
  [spItemIdKey.diamond]: LinkMainId.StoreDiamond,
  [spItemIdKey.prestige]: LinkMainId.ArenaMain,
  [spItemIdKey.dScore]: LinkMainId.StoreDiamond,
};

/** Shows where to get an item that is missing, and sells it at once where a shop has it. */
export class GainWay extends GainWayUI {
  static url = screens.GainWay.url;

  private m_itemId = 0;
  private m_buyNum = 1;
  /**
   * Has no price and no buyIndex, so until a real offer is stored the total is 0 and a tap on buy
   * sends nothing.
   */
  private offer: ShopOffer = { shopType: 0 };
  /**
   * Both entries are functions, so the limit and the total follow whichever offer is stored when
   * they are called.
   */
  private readonly quantity = new Quantity(this, {
    most: () => this.most,
    show: (count) => {
      this.m_txt_Num.text = count;
      this.m_txt_AllPrice.text = this.total;
    },
  });

  override onOpened({ itemId, buyNum }: { itemId: number | string; buyNum?: number }): void {
    // The id may come as a string, but the setter below compares it strictly with the table's id,
    // so it is stored as a number.
    this.m_itemId = Number(itemId);
    // A count of 0 also becomes 1.
    this.m_buyNum = buyNum || 1;
    // An unknown item has no gain ways; the dialog would stay invisible and block the screen.
    if (!getItemById(cfg_t_item, itemId)) {
      this.close();
      return;
    }
    riseAboveGuide(this);
    dialogs.coverFinger('brief');
    // Watching comes before the request, so that the value finds its setter already connected.
    this.watch('bagEntity', prop_BagEntity);
    getEntityInfo('bagEntity', 'cp_itemGainWay', { itemId: this.m_itemId });
  }

  set cp_itemGainWay({ itemCfg, gainWayArr, shopBuyData }: ItemGainWayRecord) {
    // Several of these dialogs may be open; each takes only the value of its own item.
    if (itemCfg[t_item_id] !== this.m_itemId) return;
    // Tests for undefined and not for truth, so an offer with price 0 still gets the purchase
    // form.
    const isSold = shopBuyData?.price !== undefined;
    this.visible = true;
    this.m_grp_Way1.visible = !isSold;
    this.m_grp_Way2.visible = isSold;
    // The background takes the height of the layout that is shown.
    this.m_grp_Bg.height = (isSold ? this.m_grp_Way2 : this.m_grp_Way1).height;
    const item = new ItemData(itemCfg);
    if (isSold) {
      showWays(this.m_list_Way2, this.m_txt_Noway1, gainWayArr);
      this.m_item_Icon2.dataChanged(null, item);
      this.m_txt_Name.text = itemName(itemCfg);
      this.m_txt_Name.color = itemColour(itemCfg);
      this.showOffer(shopBuyData);
    } else {
      showWays(this.m_list_Way1, this.m_txt_Noway0, gainWayArr);
      // This layout has the name in the cell itself, so it must be in the item data before the
      // cell is filled; the other layout has a label for it.
      item.m_des3 = itemName(itemCfg);
      this.m_item_Icon1.dataChanged(null, item);
    }
  }

  private showOffer(offer: ShopOffer): void {
    // Must be stored before the count is set at the end, because the limit and the total are read
    // from this field.
    this.offer = offer;
    const { price = 0, costItemId = 0, limitNum = NO_LIMIT, hideRechargeBtn } = offer;
    this.m_txt_Price.text = price;
    this.m_img_BuyNum.visible = limitNum !== NO_LIMIT;
    this.m_txt_Limit.text = getLang(Lang.purchasesLeft, limitNum);
    this.m_btn_Buy.disabled = limitNum === 0;
    const coin = getResPath(ResType.rt_coinIcon, costItemId);
    resetImgScale(this.m_img_Cost1, coin, COIN.price, COIN.price);
    resetImgScale(this.m_img_Cost2, coin, COIN.total, COIN.total);
    if (hideRechargeBtn) {
      this.m_btn_Recharge.visible = false;
      // The edge anchors are unset so that the remaining button can be centred.
      this.m_btn_Buy.left = this.m_btn_Buy.right = NaN;
      this.m_btn_Buy.centerX = 0;
    }
    // Starts with the count the caller asked for, and setting it goes through the quantity helper
    // that keeps the limit.
    this.quantity.count = this.m_buyNum;
  }

  private get most(): number {
    const { limitNum = NO_LIMIT } = this.offer;
    // A limit of 5 gives 5 and a limit of 0 gives 0; only -1 or a missing one becomes Infinity.
    return limitNum === NO_LIMIT ? Infinity : limitNum;
  }

  private get total(): number {
    return (this.offer.price ?? 0) * this.quantity.count;
  }

  /** For the shell, which asks again before much is spent. */
  getCostDiamond(): number {
    // Zero for an offer in another currency: three pieces at 20 give 60 here if they cost
    // diamonds, and 0 if they cost gold.
    return this.offer.costItemId === spItemIdKey.diamond ? this.total : 0;
  }

  getCostScore(): number {
    return this.offer.costItemId === spItemIdKey.dScore ? this.total : 0;
  }

  onClickBuy(): void {
    const { shopType, buyIndex } = this.offer;
    const num = this.quantity.count;
    // An index of 0 is a valid offer, hence the comparison with undefined.
    if (num > 0 && buyIndex !== undefined) exeCmd(cmdID.buy, { type: shopType, index: buyIndex, num }, this);
  }

  on_cmd_shop_buy({ errorId }: AnswerTo<'cmd_shop_buy'>): void {
    // After a refusal the dialog stays open with its count, so the player can try again.
    if (errorId === undefined) this.close();
  }

  onClickRecharge(): void {
    // A currency without an entry, or an offer that names none, leads nowhere and the tap does
    // nothing.
    const source = SOURCES[this.offer.costItemId ?? 0];
    if (source) Game.instance.emit(GameEvent.evt_linkTo, source);
  }
}

function showWays(list: List, empty: Label, ways: readonly GainWayRow[]): void {
  // The list gets a copy, as the ways come in a read-only array. Either the list or the label for
  // no ways is visible, not both.
  list.array = [...ways];
  list.visible = ways.length > 0;
  empty.visible = ways.length === 0;
}
