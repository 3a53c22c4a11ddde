/*
 * Shows the privacy text as markup in a block of set style and width.
 */
import { screens } from '../../defs/screens/screens';
import { getStyle } from '../../defs/util/display';
import { UserPolicyUI } from '../../ui/zel';
import { PRIVACY } from './privacy';

const STYLE = 34;
const WIDTH = 470;

export class UserPolicy extends UserPolicyUI {
  static url = screens.UserPolicy.url;

  override onAwake(): void {
    // The width comes last, so it wins over one that the style may bring.
    Object.assign(this.m_div_Content.style, getStyle(STYLE), { width: WIDTH });
    this.m_div_Content.innerHTML = PRIVACY;
  }
}
