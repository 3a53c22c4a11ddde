import { callHook } from '../../../core/bridge/platform';
import { BossBattleType as kind } from '../../../defs/enums/battle';
import type { ItemData } from '../../../rules/item/ItemData';
import { BossItemIconUI } from '../../../ui/zel';

export interface ChanceItem extends ItemData {
  isOwner?: boolean;
  subType?: number;
}

/** How many times the owner's chance is that of the others. */
const TIMES = { allPeople: 2, other: 5 };

/** A reward with how likely it is; the first of a list is certain. */
export class BossItemIcon extends BossItemIconUI {
  declare dataSource: ChanceItem;

  dataChanged(index: number): void {
    const { isOwner = false, subType } = this.dataSource;
    this.m_txt_Num.text = isOwner && subType === kind.quanMing ? TIMES.allPeople : TIMES.other;
    this.m_item_Icon.dataChanged(index, this.dataSource);
    if (callHook('fixed_bossItemIcon', this, isOwner)) return;
    this.m_grp_Low.visible = index > 0 && !isOwner;
    this.m_grp_High.visible = index > 0 && isOwner;
  }
}
