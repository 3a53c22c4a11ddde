/*
 * Fills the diamond store from two models, the offers with the score from rechargeEntity and the
 * player's own data from userEntity. Values arrive through the setters, which write them straight
 * into the controls, so the screen keeps no state of its own.
 */
import { getEntityInfo } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { prop_RechargeEntity } from '../../defs/models/rechargeEntity';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import { formatByWan } from '../../rules/text/numbers';
import { StoreDiamondUI } from '../../ui/zel';

/** Diamonds for money. */
export class StoreDiamond extends StoreDiamondUI {
  static url = screens.StoreDiamond.url;
  static info = screens.StoreDiamond.info;

  override onAwake(): void {
    this.follow('rechargeEntity', prop_RechargeEntity, 'cp_rechargeList');
    this.watch('userEntity', prop_UserEntity);
    getEntityInfo('userEntity');
  }

  set diamond(count: number) {
    this.m_txt_DiaNum.text = formatByWan(count);
  }

  /**
   * Offers and score come as one value, so the list and the number above it change together.
   */
  set cp_rechargeList({ rechargeList, dScoreNum }: Value<'rechargeEntity', 'cp_rechargeList'>) {
    this.m_list_Recharge.array = rechargeList;
    this.m_txt_DsNum.text = formatByWan(dScoreNum);
  }
}
