import { ResFolder, ResType } from '../../../defs/consts/resources';
import { getResPath } from '../../../defs/util/resPath';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';

/** The first places of a ranking have a picture, the others their number. Places count from 0. */
export function showPlace(picture: Picture, label: Label, place: number, pictured: number): void {
  picture.visible = place < pictured;
  label.visible = !picture.visible;
  if (picture.visible) picture.skin = getResPath(ResType.rt_commRes, `rank_ico${place + 1}`, ResFolder.comm2);
  else label.text = place + 1;
}
