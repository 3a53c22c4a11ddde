/*
 * Shows a cheap pack for real money with its figure, captions, prices and the level or rating
 * until which it can be bought. The recharge id from the activity's data ties the page together:
 * it tells whether the pack was bought, picks the art and names the payment. Platform hooks may
 * take over the prices and items or the payment. The number of buyers is requested separately and
 * shown through a setter.
 */
import { definitions } from '../../../core/bridge/definitions';
import { localStore } from '../../../core/base/localStore';
import { callHook, platform } from '../../../core/bridge/platform';
import { exeCmd, getEntityInfo } from '../../../core/model/commands';
import { ResFolder, ResType } from '../../../defs/consts/resources';
import { LocalKeys } from '../../../defs/consts/storage';
import { fakeDataTypeKey } from '../../../defs/enums/shop';
import * as Lang from '../../../defs/lang';
import { cmdID as rechargeCmd } from '../../../defs/models/rechargeEntity';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import { getResPath } from '../../../defs/util/resPath';
import { getTextWidth } from '../../../defs/util/textSize';
import type { Shown } from '../../../model/activity/kinds';
import type { BuyerCounts } from '../../../model/activity/mirror';
import { clock } from '../../../platform/clock/Clock';
import { ItemData } from '../../../rules/item/ItemData';
import { FeedingUI } from '../../../ui/activity';
import { activityPage } from '../shared/activityPage';
import { itemCells } from '../shared/items';
import { numbered } from '../shared/numbered';
import { activityPicture, dataOf } from '../shared/record';
import { PAY_REST, showBuyers } from './buyers';

/**
 * This value in the data means that there is no upper bound, just as zero or a missing value does.
 */
const NO_BOUND = 999;
/**
 * The font size is used to measure the old price; the margin is added to the measured width.
 */
const PRICE = { fontSize: 28, margin: 40 };

/** By recharge id: the figure, and the four captions around it. */
const ART: Readonly<Record<number, readonly [figure: string, ...captions: string[]] | undefined>> = {
  41: ['activity_roleBg_115', 'j2_2_txt1', 'j2_1_txt2', 'j2_2_txt3', 'j2_2_txt4'],
  42: ['activity_roleBg_214', 'fstr_txt1', 'fstr_txt2', 'fstr_txt3', 'fstr_txt4'],
  43: ['activity_roleBg_305', 'j3_1_txt1', 'j3_1_txt2', 'j3_1_txt3', 'j3_1_txt4'],
  44: ['activity_roleBg_305', 'j3_2_txt1', 'j3_1_txt2', 'j3_2_txt3', 'j3_2_txt4'],
  45: ['activity_roleBg_407', 'j4_1_txt1', 'j4_1_txt2', 'j4_1_txt3', 'j3_2_txt4'],
  46: ['mowang2_bg', '', '', '', 'mowang_label'],
};

/**
 * A bound of 30 counts, while 0, undefined and 999 do not.
 */
const isBound = (most: number | undefined): most is number => Boolean(most) && most !== NO_BOUND;

/** Until when the player can have the pack. */
function boundText(data: Shown<'feeding'>): string {
  // The rating's bound goes before the level's when both are set. With neither, the text is empty.
  const { maxLvl, maxRebirthLvl } = dataOf(data);
  const { rebirthCfg: names, rebirthLvl, userLvl } = data;
  if (isBound(maxRebirthLvl))
    return getLang(Lang.boughtUntilRating, names[rebirthLvl] ?? '', names[maxRebirthLvl]);
  return isBound(maxLvl) ? getLang(Lang.boughtUntilLevel, userLvl, maxLvl) : '';
}

/** A cheap pack for each stretch of levels. */
export class Feeding extends activityPage(FeedingUI) {
  static url = screens.Feeding.url;
  static info = screens.Feeding.info;

  private m_rechargeId = 0;

  override onAwake(): void {
    // Clears the buyers' line through the setter below before the counts are requested, so the
    // page is drawn without them at first.
    this.cp_fakeData = undefined;
    getEntityInfo('activityEntity', 'cp_fakeData');
  }

  showActivity(data: Shown<'feeding'>): void {
    const { price = 0, oldPrice, items } = data;
    // Must be set before the next steps, as both the check for an earlier purchase and showArt
    // read it.
    this.m_rechargeId = dataOf(data).rechargeId;
    // The player's record lists the recharge ids bought; a pack found there is not offered again.
    if (data.userActivity?.includes(this.m_rechargeId)) return this.closeItself();
    this.showArt();
    this.m_txt_Desc2.text = boundText(data);
    // Stored before the hook, whose early return would otherwise leave it out.
    localStore.set(LocalKeys.feedingRd, true);
    if (callHook('fixed_feeding', data, getLang, getTextWidth, definitions, ItemData, this)) return;

    const usual = getLang(Lang.usualPrice, oldPrice);
    this.m_txt_OldPrice.text = usual;
    // The group follows its text: a price measured at 120 makes it 160 wide.
    this.m_grp_OldPrice.width = getTextWidth(usual, PRICE.fontSize) + PRICE.margin;
    this.m_txt_NewPrice.text = getLang(Lang.limitedPrice, price);
    this.m_txt_Discount.text = getLang(Lang.saving, oldPrice - price);
    this.m_list_Reward.array = itemCells(items);
  }

  private showArt(): void {
    // An id without art of its own uses that of 46, which must therefore stay in the table.
    const [figure, ...captions] = ART[this.m_rechargeId] ?? ART[46]!;
    this.m_img_RoleBg.skin = getResPath(ResType.rt_commRes, figure, ResFolder.ui_bg);
    // Pictures and captions are matched by place. An empty caption hides its picture, so with the
    // art of 46 only the fourth of the four captions is seen.
    numbered(this as FeedingUI, 'm_img_Text').forEach((picture, i) => {
      picture.visible = captions[i] !== '';
      if (picture.visible) picture.skin = activityPicture(captions[i]);
    });
  }

  set cp_fakeData(counts: BuyerCounts | undefined) {
    showBuyers(this.m_txt_Desc, counts, fakeDataTypeKey.payDSGiftNum);
  }

  onClickBuy(): void {
    const { m_rechargeId: rechargeId } = this;
    platform.report(`feeding chargeId:${rechargeId}`);
    // When the hook takes the payment, the button is left as it is and no command is sent.
    if (callHook('fixed_ShowPay', rechargeId)) return;
    // Keeps a second tap from sending another payment. The button comes back after PAY_REST,
    // whatever has become of the first one.
    this.m_btn_Buy.mouseEnabled = false;
    exeCmd(rechargeCmd.pay, { rechargeId });
    clock.timers.once(PAY_REST, this, () => (this.m_btn_Buy.mouseEnabled = true));
  }
}
