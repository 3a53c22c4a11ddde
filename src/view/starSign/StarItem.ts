/*
 * Draws one place for a star sign and opens what belongs to it. The state picks one of three
 * looks: a signed place shows its sign and leads to StarDetail, a free one invites signing, and a
 * locked one is gray and tells what opens it. Signing and changing both go through the StarChange
 * dialog, which reads the state again to choose its mode.
 */
import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import * as Lang from '../../defs/lang';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import { c_heartStunt_desc, c_heartStunt_name } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { SignPlace } from '../../model/starSign/signing';
import { cellText } from '../../rules/text/cellText';
import { StarItemUI } from '../../ui/zel';
import type { DotPair } from '../../widgets/controls/rows';

const Ink = { plain: '#ffffff', free: '#e37d04', locked: '#ff4e4e' };
const DOT = [140, 0] as const;

/** One place for a star sign: signed, free or locked. */
export class StarItem extends StarItemUI {
  declare dataSource: SignPlace & DotPair;

  override onAwake(): void {
    this.setupRedMap([
      { key: dot.rd_default1, pos: DOT, parent: this.m_btn_Sign },
      { key: dot.rd_default2, pos: DOT, parent: this.m_btn_Strength },
    ]);
  }

  dataChanged(): void {
    const { index, id, cfg, state, layer, openTips } = this.dataSource;
    const isSigned = state === CommonState.heart_stunt_normal;
    const isFree = state === CommonState.heart_stunt_sign;
    // Places without a sign use background 0, and just the locked ones are grayed.
    this.m_img_Bg.skin = getResPath(ResType.rt_heartItemBg, isSigned ? id : 0);
    this.m_img_Bg.gray = !isSigned && !isFree;
    for (const node of [this.m_txt_Name, this.m_grp_Des1, this.m_grp_Des2, this.m_btn_Strength]) {
      node.visible = isSigned;
    }
    this.m_txt_Name.text = cellText(cfg[c_heartStunt_name]);
    this.m_txt_DesValue1.text = layer;
    this.m_txt_DesValue2.text = cellText(cfg[c_heartStunt_desc]);
    this.m_txt_Title.visible = this.m_txt_Tips.visible = !isSigned;
    // The titles of the places are kept in one text, parted by underscores, and the index of the
    // place picks its own. The text therefore needs as many parts as there are places.
    this.m_txt_Title.text = getLang(Lang.starPlaces).split('_')[index];
    this.m_txt_Title.color = isFree ? Ink.free : Ink.plain;
    this.m_txt_Tips.text = isFree ? getLang(Lang.starPlaceFree) : openTips + getLang(Lang.open);
    this.m_txt_Tips.color = isFree ? Ink.plain : Ink.locked;
    this.m_btn_Sign.visible = isFree;
    // Both dots are set again on each change of data, with a missing value as unlit, so a row
    // given another place doesn't keep an old dot.
    for (const key of [dot.rd_default1, dot.rd_default2])
      this.setupRedPoint(key, this.dataSource[key] ?? false);
  }

  onClickSign(): void {
    Scene.loadDialog(screens.StarChange.url, false, this.dataSource);
  }
  onClickBg(): void {
    // The background responds for signed places too, where the sign button is hidden, so this is
    // the way to change a sign. Locked places ignore the tap.
    if (this.dataSource.state !== CommonState.heart_stunt_not) this.onClickSign();
  }
  onClickStrength(): void {
    const { id, index } = this.dataSource;
    Scene.loadView(screens.StarDetail.url, screens.StarDetail.info, { id, index });
  }
}
