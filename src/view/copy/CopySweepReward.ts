/*
 * Shows what a sweep has brought and offers the next one on a button that counts down. onOpened
 * displays the first result and follows cp_copySweepAgain, whose setter decides between the again
 * and the OK button, shows the price and starts the countdown. A tap on again sends copyWipe from
 * within this dialog; a success replaces the shown result and refreshes the offer, and a lack of
 * entries leads through one purchase to a second attempt. isFree remembers whether the last offer
 * cost nothing, and tappedAt when the player last tapped.
 */
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import { newDate } from '../../core/base/serverClock';
import { asOpened } from '../../core/base/renewal';
import type { Answer } from '../../core/model/answers';
import { exeCmd } from '../../core/model/commands';
import { LATE_ANSWER } from '../../core/net/timeouts';
import * as Lang from '../../defs/lang';
import { cmdID, prop_CopyEntity } from '../../defs/models/copyEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import type { NextSweep, SweepAnswer, SweepResult } from '../../model/copy/sweeps';
import { clock } from '../../platform/clock/Clock';
import { dialogs } from '../../platform/screen/dialogs';
import { CopySweepRewardUI } from '../../ui/zel';
import { raiseGainWay } from '../../rules/item/raiseGainWay';
import { ItemData } from '../../rules/item/ItemData';
import { countedItem } from '../../rules/item/lootLists';
import { countDown, stopCountDown } from '../../widgets/text/countDown';
import { SECOND } from '../../rules/time/serverDays';
import { isSweeping } from './isSweeping';

const SHOWN = 10 * SECOND;
/** The price stands on the button, before its words. */
const PRICE_WIDTH = 140;

/** What a sweep has brought; for a while another one is offered. */
export class CopySweepReward extends CopySweepRewardUI {
  static url = screens.CopySweepReward.url;

  private m_copyId = 0;
  /** One tap buys one entry at most. */
  private hasBought = false;
  /**
   * Starts as true, so a first offer that already has a price is treated like a change from free
   * to paid.
   */
  private isFree = true;
  private tappedAt = 0;

  override onOpened({ result, copyId }: { result: SweepResult; copyId: number }): void {
    this.m_copyId = copyId;
    // The result goes first, because showResult hides the price and the answer for the next sweep
    // then decides whether it returns.
    this.showResult(result);
    this.follow('copyEntity', prop_CopyEntity, ['cp_copySweepAgain', { copyId }]);
  }

  override onRefresh(): void {
    asOpened(() => super.onRefresh());
  }

  private showResult({ rewards, wipeCount }: SweepResult): void {
    Game.instance.error(getLang(Lang.sweepDone));
    this.m_grp_Need.visible = false;
    this.m_txt_WipeNum.text = getLang(Lang.sweepCount, wipeCount);
    // An entry without a number gets an empty text as its count.
    this.m_list_Reward.array = rewards.map(({ itemCfg, num }) =>
      countedItem(new ItemData(itemCfg), num ?? ''),
    );
  }

  set cp_copySweepAgain({ cost, state }: NextSweep) {
    const { m_btn_Again: again, m_btn_OK: sure } = this;
    // State 0 alone offers another sweep. Any other state shows the OK button, and the price stays
    // hidden whatever the cost is.
    const isOffered = state === 0;
    again.visible = isOffered;
    sure.visible = !isOffered;
    this.m_txt_NeedNum.text = cost;
    this.m_grp_Need.visible = isOffered && cost > 0;
    // The number of sweeps and the price take turns: one is visible exactly when the other is not.
    this.m_txt_WipeNum.visible = !this.m_grp_Need.visible;
    again.labelPadding = this.m_grp_Need.visible ? `0,0,0,${PRICE_WIDTH}` : '';
    // Whoever taps on has not seen the price yet, also when it has come late.
    if (this.isFree && cost > 0) dialogs.coverFinger('untilRest', again);
    // Updated after the comparison above. When the cost goes from 0 to 20 the finger is covered
    // once; a following offer at 20 finds isFree false and is not covered again.
    this.isFree = cost === 0;
    // Both buttons are stopped, since the countdown may have run on the other one, and a leftover
    // would still fire its end.
    this.stopCounting();
    countDown(
      isOffered ? again : sure,
      newDate().getTime() + SHOWN,
      (ms) => getLang(isOffered ? Lang.sweepAgainIn : Lang.sureIn, Math.round(ms / SECOND)),
      () => this.expire(),
    );
  }

  private stopCounting(): void {
    stopCountDown(this.m_btn_Again);
    stopCountDown(this.m_btn_OK);
  }
  override onDestroy(): void {
    // A countdown left running would call expire on a destroyed dialog.
    this.stopCounting();
    super.onDestroy();
  }

  onClickAgain(): void {
    // Checked first, so a tap during a running sweep resets neither hasBought nor tappedAt.
    if (isSweeping()) return;
    this.hasBought = false;
    this.tappedAt = clock.now;
    this.sweep();
  }
  private sweep(): void {
    exeCmd(cmdID.copyWipe, { copyId: this.m_copyId, num: 1, isAgain: true }, this);
  }

  on_cmd_copy_copyWipe(answer: Answer<SweepAnswer>): void {
    if (answer.errorId !== undefined) {
      // The countdown may stand since a purchase.
      this.onRefresh();
    } else if ('noItem' in answer) {
      raiseGainWay(answer.itemId, answer.buyNum);
    } else if ('rewards' in answer) {
      this.showResult(answer);
      // Asks for the next offer, whose setter also starts a new countdown.
      this.onRefresh();
      // Whoever has tapped on for so long has not seen it yet, and would pay for one more.
      if (clock.now - this.tappedAt > LATE_ANSWER.calm.after) dialogs.coverBusyFinger();
    } else if (!this.hasBought) {
      // Allows one purchase per tap: if the sweep that follows it still lacks entries, neither
      // branch runs and no second purchase is sent.
      this.hasBought = true;
      // The player may be asked first.
      this.stopCounting();
      exeCmd(cmdID.buyCopyCount, { copyId: this.m_copyId }, this);
    }
  }

  on_cmd_copy_buyCopyCount(answer: Answer<PlainRecord>): void {
    // The countdown was stopped before the purchase. A refused one therefore has to refresh, which
    // brings the offer and its countdown back, while a success goes on to the sweep.
    if (answer.errorId === undefined) this.sweep();
    else this.onRefresh();
  }
}
