/*
 * Sends the code that was typed in, on a tap or on the enter key, which share one handler.
 */
import { Game } from '../../core/app/Game';
import { exeCmd } from '../../core/model/commands';
import { cmdID } from '../../defs/models/couponEntity';
import { screens } from '../../defs/screens/screens';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { CouponUI } from '../../ui/zel';

/** Takes gift codes, one after the other. */
export class Coupon extends CouponUI {
  static url = screens.Coupon.url;

  override onAwake(): void {
    this.m_txt_Code.on('enter', this, this.onClickExchanges);
  }

  onClickExchanges(): void {
    const code = this.m_txt_Code.text;
    // An empty field sends no command and shows the message for a missing code instead.
    if (code) exeCmd(cmdID.use, code);
    else Game.instance.error({ id: id_c_msgCode.cdKeyNull });
  }
}
