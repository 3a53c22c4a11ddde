/*
 * Names a fish's picture by its item id: 4 gives fish_4.
 */
import { ResFolder, ResType } from '../../defs/consts/resources';
import { getResPath } from '../../defs/util/resPath';

export const fishPicture = (itemId: number): string =>
  getResPath(ResType.rt_commRes, `fish_${itemId}`, ResFolder.ui_fish);
