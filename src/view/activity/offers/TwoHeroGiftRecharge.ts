import { localStore } from '../../../core/base/localStore';
import { LocalKeys } from '../../../defs/consts/storage';
import { screens } from '../../../defs/screens/screens';
import type { Shown } from '../../../model/activity/kinds';
import { TwoHeroGiftRechargeUI } from '../../../ui/activity';
import { activityPage } from '../shared/activityPage';

/** Packs around a partner, for real money. */
export class TwoHeroGiftRecharge extends activityPage(TwoHeroGiftRechargeUI) {
  static url = screens.TwoHeroGiftRecharge.url;
  static info = screens.TwoHeroGiftRecharge.info;

  /** Nothing changes while it is covered, and new data would play all fades again. */
  override onEnable(): void {}

  showActivity({ rechargeDataArr }: Shown<'twoHeroGiftRecharge'>): void {
    if (rechargeDataArr.length === 0) return this.closeItself();
    this.m_list_HeroGift.array = rechargeDataArr;
    localStore.set(LocalKeys.twoHeroGiftRechargeRd, true);
  }
}
