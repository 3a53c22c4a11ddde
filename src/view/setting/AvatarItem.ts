/*
 * Draws one head of the avatar list: grey while its hero is not active, lit and ticked while it is
 * selected.
 */
import { quietly } from '../../core/screen/binding';
import { ResType } from '../../defs/consts/resources';
import { getResPath } from '../../defs/util/resPath';
import type { HeadIcon } from '../../model/user/profile';
import { AvatarItemUI } from '../../ui/zel';

export class AvatarItem extends AvatarItemUI {
  declare dataSource: HeadIcon;

  dataChanged(): void {
    const { heroId, isActive, isSelect } = this.dataSource;
    this.m_img_Ico.skin = getResPath(ResType.rt_head, heroId);
    this.m_img_Ico.gray = !isActive;
    this.m_img_Light.visible = this.m_ckb_Select.visible = isSelect;
    // Set quietly, so that drawing the tick does not count as the player choosing.
    quietly(() => (this.m_ckb_Select.selected = isSelect));
  }
}
