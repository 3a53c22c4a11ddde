/*
 * Shows what a lottery draw has won and lets the player draw again from the same window. The reply
 * handed over on opening and those that on_cmd_activity_receive gets later take one path into
 * cp_lotteryResult, which keeps the lottery, the free draws and the remaining cap, shows the costs
 * and starts two Reveal runs. drawTimes works from those kept values, so it does nothing until a
 * result has come in. The activity type picks the entry in RULES that both ends use.
 */
import { Game } from '../../../core/app/Game';
import { callHook } from '../../../core/bridge/platform';
import type { AnswerTo } from '../../../core/model/answers';
import { exeCmd, getEntityInfo, getEntityPoint } from '../../../core/model/commands';
import type { AskedKey } from '../../../core/model/dots';
import { newActivityTypeKey as type } from '../../../defs/enums/activities';
import { itemTypeKey, spItemIdKey as item } from '../../../defs/enums/items';
import * as Lang from '../../../defs/lang';
import { cmdID, prop_ActivityEntity } from '../../../defs/models/activityEntity';
import { screens } from '../../../defs/screens/screens';
import { t_item_itemLvl, t_item_magicLvl, t_item_type } from '../../../defs/tables/columns';
import { getItemCfg } from '../../../defs/util/items';
import { getLang } from '../../../defs/util/lang';
import type { ClaimReply } from '../../../model/activity/claims';
import type { DrawResult } from '../../../model/activity/draws';
import { held } from '../../../model/activity/goods';
import { dialogs } from '../../../platform/screen/dialogs';
import type { Draws, Good } from '../../../rules/activity/forms';
import { SCORE_FOR_TICKET } from '../../../rules/activity/limits';
import { ItemData } from '../../../rules/item/ItemData';
import { itemName } from '../../../rules/text/cellText';
import { LotteryResultUI } from '../../../ui/activity';
import { hangDots } from '../../../widgets/controls/redDots';
import { iconOf, itemCell, tipItems, wonGoods } from '../shared/items';
import { numbered } from '../shared/numbered';
import { canPay } from '../shared/paying';
import { drawsLeft, isWithinCap, priceOf, type Times } from './drawing';
import { Reveal } from './Reveal';

/** Where the prizes stand. */
const MIDDLE = { alone: { x: 290, y: 250 }, overExtras: { x: 290, y: 182 } };

interface Rules {
  /**
   * Builds the index sent with a draw: ten draws give '2_10' for the recharge lottery and plain 10
   * for the other two.
   */
  index: (times: Times) => number | string;
  /** Where the progress entry counts the draws made. */
  made?: number;
  dots: AskedKey;
}

/**
 * An activity type needs an entry here before it opens this window, because cp_lotteryResult and
 * drawTimes look it up without a fallback. The ticket lottery has no made, so its m_lotteryNum
 * stays Infinity.
 */
const RULES: Readonly<Record<number, Rules>> = {
  [type.lottery]: { index: (times) => times, dots: 'rd_lottery' },
  [type.shopRechargeLottery]: {
    index: (times) => `2_${times}`,
    made: 3,
    dots: 'rd_shopRechargeLotteryGroup2',
  },
  [type.poolLottery]: { index: (times) => times, made: 4, dots: 'rd_poolLottery' },
};

/** Gear tells its level, everything else its name. */
function prizeCell([id, count]: Good): ItemData {
  const cell = itemCell(id, count === 1 ? undefined : count);
  const row = getItemCfg(id);
  // Gear without a magic level, or with 0, falls back to its item level.
  const magicLevel = row[t_item_magicLvl];
  if (row[t_item_type] !== itemTypeKey.equip) cell.m_des3 = itemName(row);
  else
    cell.m_des3 = magicLevel
      ? getLang(Lang.magicLevel, magicLevel)
      : getLang(Lang.level, row[t_item_itemLvl]);
  return cell;
}

/** What a draw has brought, with the buttons to draw again. */
export class LotteryResult extends LotteryResultUI {
  static url = screens.LotteryResult.url;

  readonly m_checkName = 'LotteryResult';
  private m_activityId = 0;
  private m_activityType = 0;
  private m_lottery: Draws | undefined;
  private m_freeNum = 0;
  private m_lotteryNum = Infinity;
  private readonly prizes = new Reveal(
    numbered(this as LotteryResultUI, 'm_item_Item'),
    numbered(this as LotteryResultUI, 'm_ani_Flash'),
  );
  private readonly extras = new Reveal(
    numbered(this as LotteryResultUI, 'm_item_ExItem'),
    numbered(this as LotteryResultUI, 'm_ani_ExFlash'),
  );

  override onAwake(): void {
    const { m_btn_Lottery1: one, m_btn_Lottery10: ten } = this;
    hangDots(this, {
      rd_lotteryOne: one,
      rd_lotteryTen: ten,
      rd_shopRechargeLotteryOne: one,
      rd_shopRechargeLotteryTen: ten,
      rd_poolLotteryOne: one,
      rd_poolLotteryTen: ten,
    });
    this.watch('activityEntity', prop_ActivityEntity);
    tipItems(this);
  }

  /**
   * The id and type must be stored first: the shared handler asks with the id, and the setter
   * looks up RULES by the type.
   */
  override onOpened(data: ClaimReply & { actId: number; activityType: number }): void {
    this.m_activityId = data.actId;
    this.m_activityType = data.activityType;
    this.on_cmd_activity_receive(data);
  }

  /**
   * Both reveals run on timers that touch this window's slots, so they end before the rest is torn
   * down.
   */
  override onDestroy(): void {
    this.prizes.stop();
    this.extras.stop();
    super.onDestroy();
  }

  on_cmd_activity_receive(data: AnswerTo<'cmd_activity_receive'>): void {
    getEntityInfo('activityEntity', 'cp_lotteryResult', { actId: this.m_activityId, data });
  }

  /** The ticket lottery has free draws, and takes score for missing tickets. */
  private get takesTickets(): boolean {
    return this.m_activityType === type.lottery;
  }

  set cp_lotteryResult({ lottery, userActivity = [], lotteryItemsArr, exItem, unlockheroId }: DrawResult) {
    const { made, dots } = RULES[this.m_activityType];
    this.m_lottery = lottery;
    this.m_freeNum = this.takesTickets ? Number(userActivity[4] ?? 0) : 0;
    if (made !== undefined) this.m_lotteryNum = drawsLeft(lottery, Number(userActivity[made] ?? 0));
    this.showCosts(lottery);

    const prizes = wonGoods(lotteryItemsArr).map(prizeCell);
    const extras = wonGoods([exItem]).map(prizeCell);
    // Reveal.start calls back only when it has prizes, so an empty result must enable the buttons
    // here. Otherwise they stay disabled until a callback frees them.
    this.allowDraws(prizes.length === 0);
    this.m_grp_ExItems.visible = extras.length > 0;
    this.prizes.gather(prizes.length, extras.length > 0 ? MIDDLE.overExtras : MIDDLE.alone);
    // Whoever taps on while ten prizes are uncovered goes on with his tickets, but not with score or diamonds.
    const isCostly = prizes.length > 1 && (!this.takesTickets || this.scoreFor(lottery) > 0);
    const offerMore = (): void => {
      this.allowDraws(true);
      if (isCostly) dialogs.coverUntilRest();
    };
    // Without an extra prize this callback does not run. With a hero to meet it does nothing,
    // which leaves meetPartner to the main prizes, so it is called once.
    this.extras.start(extras, () => {
      if (!unlockheroId) offerMore();
    });
    this.prizes.start(prizes, () => (unlockheroId ? this.meetPartner(unlockheroId) : offerMore()));
    getEntityPoint([dots]);
  }

  private allowDraws(isAllowed: boolean): void {
    this.m_btn_Lottery1.disabled = this.m_btn_Lottery10.disabled = !isAllowed;
  }

  private meetPartner(heroId: number): void {
    this.expire();
    Game.getEntity('heroManagerEntity').tell('cp_unlockPartner', heroId);
  }

  /** The score that ten draws take in place of missing tickets. */
  private scoreFor({ costItemId, price10 }: Draws): number {
    // With price10 at 10 and 7 tickets held, 3 are missing and cost 3 * SCORE_FOR_TICKET. With 10
    // or more held the result is 0.
    return this.takesTickets ? Math.max(0, price10 - held(costItemId)) * SCORE_FOR_TICKET : 0;
  }

  private showCosts(lottery: Draws): void {
    const { costItemId, price, price10 } = lottery;
    this.m_txt_FreeTimes.visible = this.m_freeNum > 0;
    this.m_grp_CostItem1.visible = this.m_freeNum <= 0;
    this.m_img_CostIcon1.skin = iconOf(costItemId);
    this.m_txt_CostNum1.text = price;

    const score = this.scoreFor(lottery);
    // Turns the score back into the tickets that would be spent: of 10 needed, 7 held gives 7 and
    // none held gives 0. At 0 the main icon and number switch to the score, and the second cost is
    // hidden.
    const tickets = price10 - score / SCORE_FOR_TICKET;
    this.m_img_CostIcon10.skin = iconOf(tickets > 0 ? costItemId : item.dScore);
    this.m_txt_CostNum10.text = tickets || score;
    this.m_grp_CostOther.visible = tickets > 0 && score > 0;
    if (!this.m_grp_CostOther.visible) return;
    callHook('fixed_lotteryResult', this);
    this.m_img_CostOtherIcon.skin = iconOf(item.dScore);
    this.m_txt_CostOtherNum.text = score;
  }

  private drawTimes(times: Times): void {
    const { m_lottery: lottery } = this;
    if (!lottery || !isWithinCap(this.m_lotteryNum, times)) return;
    // A free draw covers one. For ten, the ticket lottery accepts tickets topped up with score,
    // and with enough tickets the score needed is 0. canPay is asked just when neither applies.
    const isPaidOtherwise =
      times === 1 ? this.m_freeNum > 0 : this.takesTickets && this.scoreFor(lottery) <= held(item.dScore);
    if (!isPaidOtherwise && !canPay(priceOf(lottery, times))) return;
    const index = RULES[this.m_activityType].index(times);
    exeCmd(cmdID.receive, { id: this.m_activityId, index, isDraw: true }, this);
  }

  onClickLottery1(): void {
    this.drawTimes(1);
  }
  onClickLottery10(): void {
    this.drawTimes(10);
  }

  /**
   * Gives 0 unless the lottery costs one of the given items. The ticket lottery reports 0 for one
   * draw and the substitute score for ten, not its ticket price.
   */
  private costsIn(...money: number[]): Record<number, number> | 0 {
    const { m_lottery: lottery } = this;
    if (!lottery || !money.includes(lottery.costItemId)) return 0;
    return this.takesTickets
      ? { 31: 0, 32: this.scoreFor(lottery) }
      : { 31: lottery.price, 32: lottery.price10 };
  }
  getCostDiamond(): Record<number, number> | 0 {
    return this.costsIn(item.diamond);
  }
  getCostScore(): Record<number, number> | 0 {
    return this.costsIn(item.dScore, item.lottery);
  }
}
