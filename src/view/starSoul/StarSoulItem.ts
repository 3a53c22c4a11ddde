/*
 * Draws one slot of a star sign's tray, and holds no soul data of its own. The tray passes slot
 * data and selection to `dataChanged`, which sets every picture, text and effect anew, so a slot
 * can go from full to empty without leftovers. Red dot and unlock effect come by separate calls,
 * and the effect relies on the size noted by the last `dataChanged`.
 */
import { ResFolder, ResType } from '../../defs/consts/resources';
import { CommonState } from '../../defs/consts/states';
import * as Lang from '../../defs/lang';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { StarSoulItem as statics } from '../../defs/screens/statics';
import { c_starSoul_lvl, t_item_color, t_item_iconId } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { TraySlot } from '../../model/starSign/tray';
import { StarSoulItemUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';

/** The large slot in the middle of the tray. */
const MIDDLE = 8;

/** A slot of a star sign's tray. */
export class StarSoulItem extends StarSoulItemUI {
  private m_isMiddle = false;

  override onAwake(): void {
    this.setupRedMap([{ key: dot.rd_default1, pos: [80, 30] }]);
  }

  dataChanged({ index, state, openTips, itemCfg, starSoulCfg }: TraySlot, isSelect: boolean): void {
    // Kept in a field because `playUnlockAni` gets no index: slot 3 gives false, slot 8 true.
    const isMiddle = (this.m_isMiddle = index >= MIDDLE);
    const grade = itemCfg?.[t_item_color];
    this.m_img_Bg.skin = getResPath(ResType.rt_commRes, statics.bgHook(state, index), ResFolder.ui_grow);
    this.m_txt_Open.text = openTips;
    this.m_img_Open.visible = state === CommonState.star_soul_lock;
    // In the large slot it is as small and sharp as in the others.
    this.m_img_Open.scaleX = this.m_img_Open.scaleY = 1 / this.scaleX;
    this.m_img_Icon.visible = this.m_txt_Lv.visible = !!itemCfg;
    // An empty slot keeps its former icon and level text, but both are hidden by now.
    if (itemCfg) {
      this.m_img_Icon.skin = getResPath(ResType.rt_itemIcon, itemCfg[t_item_iconId] ?? 0);
      this.m_txt_Lv.text = getLang(Lang.level, starSoulCfg?.[c_starSoul_lvl]);
    }
    this.m_ani_Light1.visible = isMiddle && !!itemCfg;
    // In a small slot only grades 6 and 8 shine, each with its own effect; the large slot shines
    // with any soul.
    this.m_ani_Light2.visible = !isMiddle && grade === 6;
    this.m_ani_Light3.visible = !isMiddle && grade === 8;
    this.m_ani_Select1.visible = isSelect && isMiddle;
    this.m_ani_Select2.visible = isSelect && !isMiddle;
  }

  updateRed(isLit: boolean): void {
    this.setupRedPoint(dot.rd_default1, isLit);
  }

  playUnlockAni(): void {
    playAniAndHide(this.m_isMiddle ? this.m_ani_Unlock1 : this.m_ani_Unlock2);
  }
}
