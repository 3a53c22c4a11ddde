/*
 * Picks the banner by the entry's index, which counts from 0, so level 1 shows vip_mbanner0.
 */
import { ResType } from '../../defs/consts/resources';
import { getResPath } from '../../defs/util/resPath';
import { NobleBannerItemUI } from '../../ui/zel';

/** The picture of one noble level. */
export class NobleBannerItem extends NobleBannerItemUI {
  dataChanged(index: number): void {
    this.m_img_Banner.skin = getResPath(ResType.rt_activityBg, `vip_mbanner${index}`);
  }
}
