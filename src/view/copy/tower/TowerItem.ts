import { callHook } from '../../../core/bridge/platform';
import { CommonState } from '../../../defs/consts/states';
import * as Lang from '../../../defs/lang';
import { getLang } from '../../../defs/util/lang';
import type { FloorCell } from '../../../model/copy/tower';
import { TowerItemUI } from '../../../ui/zel';
import { createUIAnime } from '../../../widgets/anim/createUIAnime';

declare module '../../../ui/Parts' {
  interface Parts {
    TowerItem: TowerItem;
  }
}

/** From the middle of whoever waits down to the front edge of his ledge. */
const DEPTH = 88;
/** Over the highest ledge begins the frame. */
const HEIGHT = 186;

/** A floor of the tower: who waits there, or the chest that he has left. */
export class TowerItem extends TowerItemUI {
  private readonly ledge = {
    scale: this.m_ani_Boss.scaleY,
    y: this.m_ani_Boss.y,
    depth: DEPTH,
    height: HEIGHT,
  };

  dataChanged({ state, floorNum, expGet = 0, monsterId = 0 }: FloorCell): void {
    const isThere = state !== CommonState.tower_copy_not;
    const isPassed = state === CommonState.tower_copy_passed;
    this.m_txt_Floor.text = isThere ? getLang(Lang.floorNumber, floorNum) : getLang(Lang.comingSoon);
    this.m_ani_Boss.visible = isThere && !isPassed;
    this.m_img_Box.visible = this.m_img_Pass.visible = isPassed;
    this.m_img_Exp.visible = state === CommonState.tower_copy_fight;
    if (!isThere) return;
    if (!isPassed) createUIAnime(this.m_ani_Boss, { id: monsterId, ledge: this.ledge });
    this.m_txt_Exp.text = `EXP: ${expGet}`;
    callHook('fixed_Exp', this, expGet);
  }
}
