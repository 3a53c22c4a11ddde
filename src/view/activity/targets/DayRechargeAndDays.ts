/*
 * Shows two sets of rewards on one page: rows for the worth paid today, and boxes for the number
 * of days with enough payments. showActivity fills both and keeps the goods and states of the
 * boxes in m_boxes, where onBoxClick looks them up by place. The box pictures, days.paras,
 * days.itemsArr and the claimed places share one order, counted from 0. Claims carry the prefix
 * "day_" or "days_", which keeps place 2 of the rows apart from place 2 of the boxes.
 */
import { getEntityPoint } from '../../../core/model/commands';
import { bindClickEvent } from '../../../core/screen/binding';
import { color } from '../../../defs/consts/colors';
import { ResType } from '../../../defs/consts/resources';
import { CommonState } from '../../../defs/consts/states';
import * as Lang from '../../../defs/lang';
import { screens } from '../../../defs/screens/screens';
import { t_item_iconId } from '../../../defs/tables/columns';
import { getItemCfg } from '../../../defs/util/items';
import { getResPath } from '../../../defs/util/resPath';
import type { Shown } from '../../../model/activity/kinds';
import { rewardState } from '../../../model/activity/kinds/lotteries';
import type { Goods } from '../../../rules/activity/forms';
import { DayRechargeAndDaysUI } from '../../../ui/activity';
import { hangDots } from '../../../widgets/controls/redDots';
import { activityPage } from '../shared/activityPage';
import { targetRows } from '../shared/claimRow';
import { openBox } from '../shared/items';
import { numbered } from '../shared/numbered';
import { bannerOf, dataOf, endOf, idOf } from '../shared/record';
import { claimedLast, layDots } from '../shared/rows';
import { showTimeLeft } from '../shared/timeLeft';

const COLOURS = { enough: color[104], short: color[204] };

/** Rewards for today's payments, and five boxes for the days on which enough was paid. */
export class DayRechargeAndDays extends activityPage(DayRechargeAndDaysUI) {
  static url = screens.DayRechargeAndDays.url;
  static info = screens.DayRechargeAndDays.info;

  private m_boxes: { items: Goods; state: number }[] = [];

  override onAwake(): void {
    const pictures = numbered(this as DayRechargeAndDaysUI, 'm_img_Box');
    // The dot names count from 1 and the click places from 0: the first picture carries
    // rd_dayRechargeDays1 and passes 0 to onBoxClick.
    hangDots(this, Object.fromEntries(pictures.map((box, i) => [`rd_dayRechargeDays${i + 1}`, box])));
    pictures.forEach((box, i) => bindClickEvent(box, this, this.onBoxClick, i));
  }

  showActivity(data: Shown<'dayRechargeAndDays'>): void {
    const { day, days, minWorthDiamond } = dataOf(data);
    const { diamondWorth = 0, days: paidDays = 0 } = data.exActivity;
    this.m_img_Banner.skin = bannerOf(data);
    this.m_txt_Num.text = `${diamondWorth}/${minWorthDiamond}`;
    this.m_txt_Num.color = diamondWorth >= minWorthDiamond ? COLOURS.enough : COLOURS.short;
    this.m_txt_DayNum.text = paidDays;
    showTimeLeft(this.m_txt_EndTime, endOf(data), Lang.timeLeftInActivity);
    const rows = targetRows(idOf(data), day, diamondWorth, data.userActivity?.day);
    // Each row carries its own index, so a claimed row that moves to the end still names the right
    // reward.
    this.m_list_Rebate.array = claimedLast(rows.map((row) => ({ ...row, index: `day_${row.index}` })));

    // The share is taken of the number of thresholds: 3 paid days with 5 thresholds give 0.6.
    this.m_bar_Day.value = paidDays / days.paras.length;
    this.m_boxes = days.itemsArr.map((items, i) => ({
      items,
      state: rewardState(data.userActivity?.days?.includes(i) ?? false, paidDays >= days.paras[i]),
    }));
    const pictures = numbered(this as DayRechargeAndDaysUI, 'm_img_Box');
    // There must be a picture for each entry of itemsArr, and each entry needs at least one good,
    // since the first one lends the box its icon.
    this.m_boxes.forEach(({ items, state }, i) => {
      pictures[i].skin = getResPath(ResType.rt_itemIcon, getItemCfg(items[0][0])[t_item_iconId] ?? 0);
      pictures[i].gray = state === CommonState.reward_already;
    });
    getEntityPoint(['rd_dayRechargeAndDays']);
  }

  set rd_dayRechargeList(flags: readonly boolean[]) {
    layDots(this.m_list_Rebate, flags);
  }

  onBoxClick(index: number): void {
    // The boxes are empty until showActivity has run, so an earlier click finds nothing and is
    // ignored.
    const box = this.m_boxes.at(index);
    if (box) openBox(box.items, box.state, { id: this.m_activityId, index: `days_${index}` });
  }
}
