/*
 * Lists the ways to win experience, following one value of the bag entity whose setter hands its
 * array of ways to the list.
 */
import type { Value } from '../../core/model/inferred';
import { prop_BagEntity } from '../../defs/models/bagEntity';
import { screens } from '../../defs/screens/screens';
import { LvlUpWayUI } from '../../ui/zel';

/** Where experience can be won. */
export class LvlUpWay extends LvlUpWayUI {
  static url = screens.LvlUpWay.url;

  override onAwake(): void {
    this.follow('bagEntity', prop_BagEntity, 'cp_GetExpWay');
  }

  set cp_GetExpWay({ gainWayArr }: Value<'bagEntity', 'cp_GetExpWay'>) {
    this.m_list_Way.array = gainWayArr;
  }
}
