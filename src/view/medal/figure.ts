import type { Picture } from '../../platform/controls/Picture';
import { ResType } from '../../defs/consts/resources';
import type { Row } from '../../defs/tables/access';
import { t_medal_iconId, t_medal_id } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import type { Animation } from '../../widgets/anim/Animation';
import { createUIAnime } from '../../widgets/anim/createUIAnime';

/** Shows a title by its animation, or by its picture if it has none; without a title both hide. */
export function showMedal(picture: Picture, animation: Animation, medal: Row<'t_medal'> | null): void {
  const id = medal?.[t_medal_iconId];
  animation.visible = !!id;
  picture.visible = !!medal && !id;
  if (id) createUIAnime(animation, { id, preix: 'medal' }, true);
  else if (medal) picture.skin = getResPath(ResType.rt_medal, medal[t_medal_id]);
}
