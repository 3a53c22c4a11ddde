/*
 * Shows one free gift, with a button that claims it and closes the page. The button is live only
 * while the show data carries no `userActivity`. Whenever such data comes, the button is set anew
 * and the page's red dot is asked for again.
 */
import { getEntityPoint } from '../../../core/model/commands';
import * as Lang from '../../../defs/lang';
import { screens } from '../../../defs/screens/screens';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import { LvGiftUI } from '../../../ui/activity';
import { hangDots } from '../../../widgets/controls/redDots';
import { tellReady } from '../../../widgets/controls/tellReady';
import { activityPage } from '../shared/activityPage';

/** A gift for every young player. */
export class LvGift extends activityPage(LvGiftUI) {
  static url = screens.LvGift.url;
  static info = screens.LvGift.info;

  override onAwake(): void {
    hangDots(this, { rd_lvGift: this.m_btn_Receive });
  }

  override onEnable(): void {
    super.onEnable();
    tellReady(this);
  }

  showActivity({ userActivity }: Shown<'lvGift'>): void {
    this.m_btn_Receive.disabled = userActivity !== undefined;
    this.m_btn_Receive.label = getLang(userActivity === undefined ? Lang.claimFree : Lang.claimed);
    getEntityPoint(['rd_lvGift']);
  }

  /**
   * The claim names no target, so the page leaves at once without waiting for an answer.
   */
  onClickReceive(): void {
    this.claim();
    this.closeItself();
  }
}
