/*
 * Lists the goods of the rebirth shop and marks the rows that have a red dot. The shop's value
 * fills the list first and then asks for the dots, which arrive through a setter of their own.
 */
import { getEntityPoint } from '../../core/model/commands';
import { shopTypeKey } from '../../defs/enums/shop';
import { prop_PointEntity } from '../../defs/models/pointEntity';
import { prop_RebirthEntity } from '../../defs/models/rebirthEntity';
import { prop_ShopEntity } from '../../defs/models/shopEntity';
import { screens } from '../../defs/screens/screens';
import type { ShopView } from '../../model/shop/offers';
import { TeamBriberyUI } from '../../ui/zel';
import { markRows } from '../../widgets/controls/rows';
import { tellReady } from '../../widgets/controls/tellReady';

/** Presents for the judges, to use or to buy. */
export class TeamBribery extends TeamBriberyUI {
  static url = screens.TeamBribery.url;

  override onAwake(): void {
    this.watch('pointEntity', prop_PointEntity);
    this.follow('shopEntity', prop_ShopEntity, ['cp_shopDataByType', { shopType: shopTypeKey.rebirth }]);
    // For the screen below.
    this.follow('rebirthEntity', prop_RebirthEntity, 'cp_rebirthInfo');
  }

  override onEnable(): void {
    tellReady(this);
  }

  set cp_shopDataByType({ shopType, itemList }: ShopView) {
    // The same property can carry other shops' values, and those must not replace this list.
    if (shopType !== shopTypeKey.rebirth) return;
    this.m_list_Wine.array = itemList;
    // Asked for only now, because the dots are matched to rows that have to be in the list
    // already.
    getEntityPoint(['rd_teamBriberyList']);
  }

  set rd_teamBriberyList(dots: boolean[]) {
    markRows(this.m_list_Wine, dots);
  }

  onClickClose(): void {
    this.close();
  }
}
