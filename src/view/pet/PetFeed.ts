/*
 * Feeds a pet once or several times and shows how its aptitude moved. A button sends the command,
 * the answer stores the change in m_pointChange and asks for the pet again, and the value that
 * then arrives repaints the page and ends in showChange. The change must be stored before the pet
 * is asked for, or the repaint would find nothing to show.
 */
import { clock } from '../../platform/clock/Clock';
import * as Lang from '../../defs/lang';
import { cmdID, prop_HeroTalismanEntity } from '../../defs/models/heroTalismanEntity';
import { screens } from '../../defs/screens/screens';
import type { NeedItem } from '../../defs/util/items';
import { getLang } from '../../defs/util/lang';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import type { Value } from '../../core/model/inferred';
import { PetFeedUI } from '../../ui/zel';
import { showUpAni } from '../../widgets/anim/showUpAni';
import { showNamedCost } from '../../widgets/controls/namedCost';
import { hangDots } from '../../widgets/controls/redDots';
import { showProperties } from './petLooks';
import { findTreat, petPage, PROPERTY_INK, Treat } from './petPage';

const Ink = { rise: '#51ff7e', drop: '#fc64dd' };
const Effect = { success: 1, failure: 2 } as const;
const EFFECT_AT = [320, 958] as const;
const CHANGE_SHOWS = 500;
const MOST_FEEDS = 10;

/** Feeding moves a pet's aptitude up, and sometimes down. */
export class PetFeed extends petPage(PetFeedUI, 'cp_petRefine') {
  static url = screens.PetFeed.url;
  static info = screens.PetFeed.info;

  declare onOpened: (pet: { petId: number }) => void;

  private m_needItemInfo: NeedItem | undefined;
  /**
   * The result of the last feeding, waiting for the next repaint; 0 means there is nothing to
   * show.
   */
  private m_pointChange = 0;

  override onAwake(): void {
    this.m_txt_UpPoint.visible = false;
    hangDots(this, { rd_petFeed1: this.m_btn_BtnUpOne, rd_petFeed10: this.m_btn_BtnUpTen });
    this.watch('heroTalismanEntity', prop_HeroTalismanEntity);
  }

  set cp_petRefine(pet: Value<'heroTalismanEntity', 'cp_petRefine'>) {
    const {
      maxZiZhi,
      petData: [, aptitude],
    } = pet;
    // Only the first needed item counts as food; it is also what the button for many feeds reckons
    // with.
    const [need] = Object.values(pet.needItems.items);
    this.m_needItemInfo = need;
    this.showPet(pet, this.m_txt_GiftName, this.m_txt_GiftZiZhi, 'rd_petFeedGroup1');
    this.m_txt_CurPoint.text = aptitude;
    // The fraction is cut off, not rounded: an aptitude of 459 reads 45%.
    this.m_txt_CurPer.text = `${Math.trunc(aptitude / 10)}%`;
    // An aptitude above the maximum just fills the bar, while the label beside it keeps the real
    // numbers.
    this.m_bar_Zizhi.value = Math.min(1, aptitude / maxZiZhi);
    this.m_txt_BarLabel.text = `${aptitude}/${maxZiZhi}`;
    this.m_txt_UpPer.text = getLang(Lang.successChance, Math.min(100, pet.upPer));
    this.m_txt_Diamond.text = pet.guardDiamond;
    showProperties([this.m_div_Prop], pet.petProp, PROPERTY_INK);
    showNamedCost([this.m_img_Cost, this.m_txt_CostName, this.m_txt_CostNum], need);

    const buttons = [this.m_btn_BtnUpOne, this.m_img_BtnUpOne, this.m_btn_BtnUpTen];
    // At the maximum the feeding controls give way to m_txt_Max. The two conditions are exact
    // opposites, so they have to change together.
    for (const part of [...buttons, this.m_grp_Cost, this.m_grp_Protect, this.m_txt_UpPer])
      part.visible = aptitude < maxZiZhi;
    this.m_txt_Max.visible = aptitude >= maxZiZhi;
    this.showChange();
  }

  private showChange(): void {
    const { m_txt_UpPoint: label, m_pointChange: change } = this;
    if (change !== 0) {
      label.text = change > 0 ? `+${change}` : change;
      label.color = change > 0 ? Ink.rise : Ink.drop;
      label.visible = true;
    }
    // Cleared at once, so that a later repaint without a feeding does not show the same change
    // again. The label itself stays until the timer hides it.
    this.m_pointChange = 0;
    clock.timers.once(CHANGE_SHOWS, this, this.hideChange);
  }

  private hideChange(): void {
    this.m_txt_UpPoint.visible = false;
  }

  onClickBtnUpOne(): void {
    this.feed(1);
  }

  /** As often as the food lasts. */
  onClickBtnUpTen(): void {
    // With 25 in stock and 3 needed this gives 8 feeds; with 50 it gives 16, capped at 10. With 2
    // it gives 0, raised to 1, so a command is still sent. Before the first value arrives the
    // defaults also lead to 1.
    const { num = 0, needNum = 1 } = this.m_needItemInfo ?? {};
    this.feed(Math.max(1, Math.min(MOST_FEEDS, Math.trunc(num / needNum))));
  }

  private feed(num: number): void {
    exeCmd(cmdID.baptizeTrump, { trumpId: this.m_petId, isCheck: this.m_ckb_CkbUse.selected, num }, this);
  }

  on_cmd_heroTalisman_baptizeTrump(answer: AnswerTo<'cmd_heroTalisman_baptizeTrump'>): void {
    // An answer with an error counts as no change, and the pet is asked for again even then. Both
    // a change of 0 and a drop play the failure effect.
    this.m_pointChange = answer.errorId === undefined ? answer.changePoint : 0;
    showUpAni(this.m_pointChange > 0 ? Effect.success : Effect.failure, EFFECT_AT, 680);
    this.askForPet();
  }

  onClickBuyCake(): void {
    findTreat(Treat.cake);
  }
}
