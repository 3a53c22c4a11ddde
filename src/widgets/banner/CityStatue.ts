/*
 * Fills a statue in the city from a record of the arena: its rank picks the place and the
 * pedestal, and a medal, if there is one, goes above as an animation or a still picture.
 */
import { ResFolder, ResType } from '../../defs/consts/resources';
import type { Row } from '../../defs/tables/access';
import { t_medal_iconId, t_medal_id } from '../../defs/tables/columns';
import { getResPath } from '../../defs/util/resPath';
import { CityStatueUI } from '../../ui/zel';
import { createUIAnime } from '../anim/createUIAnime';

/** Places on the map of the city, the first rank first. */
export const STATUE_PLACES = [
  [1150, 1060],
  [980, 1140],
  [1310, 980],
] as const;
/**
 * Added once to the width of the name: 100 becomes 130.
 */
const NAME_SIDES = 30;

/**
 * `rank` has to be 0, 1 or 2, as there is no place for another and taking its coordinates would
 * throw.
 */
export interface StatueRecord {
  /** From 0. */
  rank: number;
  name: string;
  iconId: number;
  medalCfg?: Row<'t_medal'> | null;
}

/** The statue of one of the three best of the arena. */
export class CityStatue extends CityStatueUI {
  dataChanged({ rank, name, iconId, medalCfg }: StatueRecord): void {
    const [x, y] = STATUE_PLACES[rank];
    this.moveTo(x, y);
    this.m_img_Pedestal.skin = getResPath(ResType.rt_commRes, `statues_bg${rank}`, ResFolder.ui_city);
    this.m_img_role.skin = getResPath(ResType.rt_roleStatue, iconId);
    this.m_txt_Name.text = name;
    // Measured after the text is set, since the width follows the name.
    this.m_grp_Name.width = this.m_txt_Name.width + NAME_SIDES;
    this.m_grp_Title.visible = !!medalCfg;
    if (!medalCfg) return;
    // A medal with an icon id moves; the others show a picture found by their own id.
    const moving = medalCfg[t_medal_iconId];
    if (moving) createUIAnime(this.m_ani_Title, { id: moving, preix: 'medal' }, true);
    else this.m_img_Title.skin = getResPath(ResType.rt_medal, medalCfg[t_medal_id]);
  }
}
