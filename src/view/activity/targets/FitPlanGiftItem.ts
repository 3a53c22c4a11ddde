/*
 * Shows one gift of the points plan with its picture, the points it asks and its red dot. The row
 * data holds all that a click needs, so the cell keeps no state of its own and passes the goods,
 * the state and the claim's index on to openBox.
 */
import { CommonState } from '../../../defs/consts/states';
import * as Lang from '../../../defs/lang';
import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import { getLang } from '../../../defs/util/lang';
import type { Goods } from '../../../rules/activity/forms';
import { FitPlanGiftItemUI } from '../../../ui/activity';
import { openBox } from '../shared/items';
import { activityPicture } from '../shared/record';
import { showRowDot, type Dotted } from '../shared/rows';

export interface FitGift extends Dotted {
  activityId: number;
  index: number;
  /** The points that it asks. */
  key: number;
  items: Goods;
  state: number;
}

export class FitPlanGiftItem extends FitPlanGiftItemUI {
  declare dataSource: FitGift;

  override onAwake(): void {
    // The dot has a fixed place on the gift's group. Its key must be the one that showRowDot uses,
    // which is also the default under which layDots writes the flag into the row.
    this.setupRedMap([{ key: dot.rd_default1, pos: [60, 10], parent: this.m_grp_FitGift }]);
  }

  dataChanged(): void {
    const { index, key, state } = this.dataSource;
    this.m_img_Icon.skin = activityPicture(`gift_${index}`);
    this.m_txt_FitnessValue.text = getLang(Lang.fitPoints, key);
    this.m_grp_FitGift.disabled = state === CommonState.reward_already;
    showRowDot(this);
  }

  onClickIcon(): void {
    const { activityId, index, items, state } = this.dataSource;
    openBox(items, state, { id: activityId, index });
  }
}
