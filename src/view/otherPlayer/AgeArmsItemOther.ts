/*
 * Draws one devil arm as a row: the background picture follows the arm's id and turns grey while
 * the state is devil_arms_not, and the light shows when isSelect is exactly true.
 */
import { ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import { getResPath } from '../../defs/util/resPath';
import type { DevilArm } from '../../model/devilArms/worn';
import { AgeArmsItemUI } from '../../ui/zel';

/** A devil arm of another player. */
export class AgeArmsItemOther extends AgeArmsItemUI {
  declare dataSource: DevilArm & { isSelect?: boolean };

  dataChanged(): void {
    this.m_img_Bg.skin = getResPath(ResType.rt_devilArmsBg, this.dataSource.id);
    this.m_img_Bg.gray = this.dataSource.state === CommonState.devil_arms_not;
    this.m_img_Light.visible = this.dataSource.isSelect === true;
  }
}
