/*
 * Sets the background by the hero's job and loads the fairy's atlas by job and shape, grey while
 * she is not active.
 */
import type { Picture } from '../../platform/controls/Picture';
import { ResType } from '../../defs/consts/resources';
import { getItemById } from '../../defs/tables/access';
import { cfg_t_wing, t_wing_displayID } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import type { WingOpt } from '../../model/hero/record/wing';
import type { Animation } from '../../widgets/anim/Animation';

/** Shows a hero's fairy in her present shape, before the scenery of his job. */
export function showGuardian(
  { m_img_Bg, m_ani_Fairy }: { m_img_Bg: Picture; m_ani_Fairy: Animation },
  { job, wingOpt, isActive }: { job: number; wingOpt: WingOpt; isActive: boolean },
): void {
  m_img_Bg.skin = getResPath(ResType.rt_fairyBg, job);
  // A wingId of 0 falls back to row 1, so there is a shape to draw.
  const shape = getItemById(cfg_t_wing, wingOpt.wingId || 1)![t_wing_displayID];
  m_ani_Fairy.gray = !isActive;
  // Job 2 with shape 3 loads angel/a23_s.atlas. The pivot needs the loaded atlas, so it waits for
  // the callback.
  m_ani_Fairy.loadAtlas(`angel/a${job}${shape}_s.atlas`, (atlas) => atlas && m_ani_Fairy.setPivot(atlas));
}
