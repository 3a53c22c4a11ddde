import { ResType } from '../../defs/consts/resources';
import { getResPath } from '../../defs/util/resPath';
import { AgeArmsItemUI } from '../../ui/zel';

/** A devil arm of another player. */
export class AgeArmsItemOther extends AgeArmsItemUI {
  declare dataSource: { id: number; isSelect?: boolean };

  dataChanged(): void {
    this.m_img_Bg.skin = getResPath(ResType.rt_devilArmsBg, this.dataSource.id);
    this.m_img_Light.visible = this.dataSource.isSelect === true;
  }
}
