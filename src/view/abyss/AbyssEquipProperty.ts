/*
 * Fills an info window once per opening from the arguments it gets: the side chooses the title in
 * SIDES, and holyText turns the same side and its config row into the markup of the body.
 */
import { callHook } from '../../core/bridge/platform';
import { screens } from '../../defs/screens/screens';
import type { Row } from '../../defs/tables/access';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { AbyssEquipPropertyUI } from '../../ui/zel';
import { ABYSS_STYLE } from './AbyssStage';
import { holyText, type Side, SIDES } from './holySides';

/** All that badge or codex gives at its level. */
export class AbyssEquipProperty extends AbyssEquipPropertyUI {
  static url = screens.AbyssEquipProperty.url;

  override onOpened({ part, cfg }: { part: Side; cfg: Row<'t_holyStrength'> }): void {
    callHook('fixed_DivInfo', this);
    // An unknown part would throw here, as SIDES is indexed unguarded.
    this.m_txt_Title.text = getLang(SIDES[part].lang.title);
    Object.assign(this.m_div_Info.style, getStyle(ABYSS_STYLE));
    this.m_div_Info.innerHTML = holyText(part, cfg);
  }
}
