import { callHook } from '../../../core/bridge/platform';
import { CommonState } from '../../../defs/consts/states';
import { getLang } from '../../../defs/util/lang';
import type { FloorCell } from '../../../model/copy/tower';
import { TowerItemUI } from '../../../ui/zel';
import { createUIAnime } from '../../../widgets/anim/createUIAnime';

declare module '../../../ui/Parts' {
  interface Parts {
    TowerItem: TowerItem;
  }
}

const LANG = { floor: 1108, none: 1109 };

/** A floor of the tower: who waits there, or the chest that he has left. */
export class TowerItem extends TowerItemUI {
  dataChanged({ state, floorNum, expGet = 0, monsterId = 0 }: FloorCell): void {
    const isThere = state !== CommonState.tower_copy_not;
    const isPassed = state === CommonState.tower_copy_passed;
    this.m_txt_Floor.text = isThere ? getLang(LANG.floor, floorNum) : getLang(LANG.none);
    this.m_ani_Boss.visible = isThere && !isPassed;
    this.m_img_Box.visible = this.m_img_Pass.visible = isPassed;
    this.m_img_Exp.visible = state === CommonState.tower_copy_fight;
    if (!isThere) return;
    if (!isPassed) createUIAnime(this.m_ani_Boss, { id: monsterId });
    this.m_txt_Exp.text = `EXP: ${expGet}`;
    callHook('fixed_Exp', this, expGet);
  }
}
