/*
 * Fills one pack of the recharge list: banner, prices, saving, and either the time left or a title
 * that tells its worth. New data also fades the items in, and the running fades are kept so that
 * the next data or the cell's end can stop them. A purchase names this cell as its target, and the
 * answer makes it ask for the activity's data again.
 */
import { callHook } from '../../../core/bridge/platform';
import { exeCmd, getEntityInfo } from '../../../core/model/commands';
import * as Lang from '../../../defs/lang';
import { cmdID as rechargeCmd } from '../../../defs/models/rechargeEntity';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import { Timeline } from '../../../platform/clock/Timeline';
import { TwoHeroGiftItemUI } from '../../../ui/activity';
import { ItemIcon } from '../../../widgets/item/ItemIcon';
import { itemCells, showItem } from '../shared/items';
import { bannerPath } from '../shared/record';
import { showSaleTime } from '../shared/timeLeft';

const FADE = 200;

export class TwoHeroGiftRechargeItem extends TwoHeroGiftItemUI {
  declare dataSource: Shown<'twoHeroGiftRecharge'>['rechargeDataArr'][number];

  private m_fades: Timeline[] = [];

  override onDestroy(): void {
    this.stopFades();
  }

  dataChanged(): void {
    const { imgBg, endTime, price, oldPrice } = this.dataSource;
    this.m_img_Banner.skin = bannerPath(imgBg);
    // A pack whose end time is missing or 0 shows its title instead of the time left.
    this.m_grp_Time.visible = Boolean(endTime);
    this.m_txt_Title.visible = !endTime;
    if (endTime) showSaleTime(this.m_txt_Time, endTime);
    else this.m_txt_Title.text = getLang(Lang.giftWorth, oldPrice);
    this.m_txt_OldPrice.text = getLang(Lang.price, oldPrice);
    this.m_txt_NewPrice.text = getLang(Lang.price, price);
    this.m_txt_SubNum.text = getLang(Lang.saving, oldPrice - price);
    callHook('fixed_Subnum', this.m_txt_SubNum, getLang, this.dataSource);
    this.fadeItemsIn();
  }

  private stopFades(): void {
    for (const fade of this.m_fades) fade.stop();
  }

  /** One after the other, each in place of what was there. */
  private fadeItemsIn(): void {
    // Old fades would go on writing `alpha` to the same icons, so they stop before new ones start.
    this.stopFades();
    const cells = itemCells(this.dataSource.items);
    const icons = this.m_grp_Item.children.filter((child) => child instanceof ItemIcon);
    this.m_fades = icons.map((icon, i) => {
      const cell = cells.at(i);
      icon.mouseEnabled = false;
      // An icon with no item fades out and takes no taps; a filled one gets its taps back in
      // `showItem`.
      if (!cell) return new Timeline().to(icon, { alpha: 0 }, { ms: FADE }).play();
      icon.alpha = 0;
      showItem(icon, cell);
      // Icon 0 starts at once; icon 2 waits 400 ms and is full at 600 ms.
      return new Timeline()
        .wait(i * FADE)
        .to(icon, { alpha: 1 }, { ms: FADE })
        .play();
    });
  }

  onClickBuy(): void {
    exeCmd(rechargeCmd.pay, { rechargeId: this.dataSource.rechargeId }, this);
  }
  on_cmd_recharge_pay(): void {
    getEntityInfo('activityEntity', 'cp_activityInfo', { actId: this.dataSource.activityId });
  }
}
