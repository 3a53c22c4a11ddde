/*
 * Draws one candidate in the hall's list, with name, duration, chance of success and the pictures
 * for his quality. The texts come from the helpers shared with the detail dialog, so both places
 * word them alike. Tapping the button opens that dialog.
 */
import { Scene } from '../../core/screen/Scene';
import { ResFolder, ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { screens } from '../../defs/screens/screens';
import { getResPath } from '../../defs/util/resPath';
import type { Candidate } from '../../model/mercenary/hiring';
import { EmployItemUI } from '../../ui/zel';
import { chanceOf, minutesOf, nameOf } from './looks';

/** One mercenary in the list. */
export class EmployItem extends EmployItemUI {
  declare dataSource: Candidate;

  dataChanged(): void {
    const candidate = this.dataSource;
    const { id, hero } = candidate.ep;
    this.m_txt_Name.text = nameOf(candidate);
    this.m_txt_Time.text = minutesOf(candidate, Lang.minutes);
    this.m_txt_Rate.text = chanceOf(candidate);
    // The id picks both quality pictures: id 3 gives ti_c3 and ep_q3.
    this.m_img_Title.skin = getResPath(ResType.rt_commRes, `ti_c${id}`, ResFolder.comm2);
    this.m_img_Type.skin = getResPath(ResType.rt_commRes, `ep_q${id}`, ResFolder.ui_left);
    this.m_img_Icon.skin = getResPath(ResType.rt_head, hero);
  }

  onClickEmploy(): void {
    // Hands over only the place in the list; the dialog fetches the details for it by itself.
    Scene.loadDialog(screens.EmployInfo.url, false, { index: this.dataSource.index });
  }
}
