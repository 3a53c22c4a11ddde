import { Scene } from '../../core/screen/Scene';
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import { screens } from '../../defs/screens/screens';
import { getStyle } from '../../defs/util/display';
import { getLang } from '../../defs/util/lang';
import { BagFullUI } from '../../ui/zel';

const STYLE = 30;
const TEXT = { lang: Lang.bagFull, colour: color[6] };

/** Stands in the way while there is no room for new pieces, and leads to the furnace. */
export class BagFull extends BagFullUI {
  static url = screens.BagFull.url;

  override onAwake(): void {
    Object.assign(this.m_div_Info.style, getStyle(STYLE), { align: 'center' });
    this.m_div_Info.innerHTML = getLang(TEXT.lang, TEXT.colour);
  }

  onClickMelting(): void {
    this.close();
    Scene.loadDialog(screens.EquipSmelt.url);
  }
}
