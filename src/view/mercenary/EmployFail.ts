/*
 * Shows a failed expedition: the mercenary's picture, the wages paid and the compensation, both in
 * the same currency. The cp_employFail setter does the filling, and the back button reports to the
 * server and returns to the hall.
 */
import { exeCmd } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { ResType } from '../../defs/consts/resources';
import { cmdID, prop_EmployEntity } from '../../defs/models/employEntity';
import { screens } from '../../defs/screens/screens';
import { getResPath } from '../../defs/util/resPath';
import { COMPENSATION } from '../../rules/mercenaries';
import { EmployFailUI } from '../../ui/zel';
import { backToHall, coinPicture } from './looks';

/** The mercenary is back with nothing but an apology, and twice his wages. */
export class EmployFail extends EmployFailUI {
  static url = screens.EmployFail.url;
  static info = screens.EmployFail.info;

  override onAwake(): void {
    this.follow('employEntity', prop_EmployEntity, 'cp_employFail');
  }

  set cp_employFail({ eper: { hero, gold, diamond = 0 } }: Value<'employEntity', 'cp_employFail'>) {
    // Gold counts if it is not zero, otherwise diamonds: gold 0 with diamond 30 gives 30, and with
    // neither the cost is 0.
    const cost = gold || diamond;
    if (hero) this.m_img_Role.skin = getResPath(ResType.rt_avatar, hero);
    // The same test as for the cost, so picture and number name the same currency.
    this.m_img_Item1.skin = this.m_img_Item2.skin = coinPicture(!gold);
    this.m_txt_Num1.text = cost;
    this.m_txt_Num2.text = cost * COMPENSATION;
  }

  onClickBack(): void {
    exeCmd(cmdID.getFeedBack);
    backToHall();
  }
}
