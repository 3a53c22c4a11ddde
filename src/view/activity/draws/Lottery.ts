/*
 * Runs the ticket lottery: single and tenfold draws, and a bar of chests earned by the number of
 * draws. showActivity stores the data, fills in prices and tickets, and leaves the chests to
 * showChests, which places them along the bar by the draws they need. Draws go through drawTimes,
 * where a free draw skips the payment test. Boxes, glows and dots are matched with the chests
 * purely by position, so their order has to agree.
 */
import { callHook, platform } from '../../../core/bridge/platform';
import type { AnswerTo } from '../../../core/model/answers';
import { getEntityPoint } from '../../../core/model/commands';
import { bindClickEvent } from '../../../core/screen/binding';
import { ResFolder, ResType } from '../../../defs/consts/resources';
import { CommonState } from '../../../defs/consts/states';
import { TType } from '../../../defs/enums/app';
import * as Lang from '../../../defs/lang';
import { cmdID } from '../../../defs/models/activityEntity';
import { screens } from '../../../defs/screens/screens';
import { getStyle } from '../../../defs/util/display';
import { getLang } from '../../../defs/util/lang';
import { getResPath } from '../../../defs/util/resPath';
import type { Shown } from '../../../model/activity/kinds';
import { raiseGainWay } from '../../../rules/item/raiseGainWay';
import { tm } from '../../../rules/time/TimeManager';
import { getTimeStr } from '../../../rules/time/timeTexts';
import { LotteryUI } from '../../../ui/activity';
import { hangDots } from '../../../widgets/controls/redDots';
import { iconOf, openBox, showPool } from '../shared/items';
import { numbered } from '../shared/numbered';
import { canPay } from '../shared/paying';
import { activityPicture, bannerOf, dataOf } from '../shared/record';
import { priceOf, type Times } from './drawing';
import { winnersPage } from './winnersPage';

/**
 * The width is merged after the style with this id, so it wins over a width given there.
 */
const STYLE = { id: 20, width: 300 };
const CHEST_PICTURES = ['bronze_box', 'silver_box', 'gold_box', 'dimond_box'];
/** The last chests share a picture. Violet, ember and ruby ones cover all but the first of them. */
const COLOURS = [3, 5, 6];

/** The ticket lottery, with chests for the number of draws. */
export class Lottery extends winnersPage(LotteryUI) {
  static url = screens.Lottery.url;
  static info = screens.Lottery.info;

  private m_data: Shown<'lottery'> | undefined;
  /**
   * Box i belongs to chest i, for the picture, the click and the dot alike.
   */
  private readonly boxes = numbered(this as LotteryUI, 'm_img_box');
  private readonly colours = numbered(this as LotteryUI, 'm_img_Colour');

  override onAwake(): void {
    hangDots(this, {
      rd_lotteryOne: this.m_btn_Lottery1,
      rd_lotteryTen: this.m_btn_Lottery10,
      ...Object.fromEntries(
        this.boxes.map((parent, i) => [
          `rd_lotteryBox${i + 1}`,
          { parent, pos: [20, 0], scale: 0.6 } as const,
        ]),
      ),
    });
    // The position is handed on to onBoxClick, which uses it to find the chest.
    this.boxes.forEach((box, i) => bindClickEvent(box, this, this.onBoxClick, i));
    Object.assign(this.m_div_Reward.style, getStyle(STYLE.id), { width: STYLE.width });
  }

  /**
   * The player's record keeps the free draws at position 4. No data or no entry means none.
   */
  private get freeDraws(): number {
    return this.m_data?.userActivity?.[4] ?? 0;
  }

  showActivity(data: Shown<'lottery'>): void {
    this.m_data = data;
    const { costItemId, price, price10, showItems } = dataOf(data).lottery;
    this.m_img_Bg.skin = bannerOf(data);
    showPool(numbered(this as LotteryUI, 'm_item_Reward'), showItems);
    this.m_img_ItemIcon1.skin = this.m_img_ItemIcon10.skin = iconOf(costItemId);
    // The tickets the player owns, whereas the two lines below show what the draws cost.
    this.m_txt_Price.text = data.bagData[costItemId];
    this.m_txt_Num1.text = price;
    this.m_txt_Num10.text = price10;
    this.m_div_Reward.innerHTML = getLang(Lang.drawPromise);
    this.m_txt_LotteryNum.text = getLang(Lang.drawsSoFar, data.userActivity?.[2] ?? 0);
    this.showChests(data);
    getEntityPoint(['rd_lottery']);
    // A truthy answer from the hook ends the method, so the text about free draws is then not
    // written here.
    if (callHook('fixed_lottery', data, getLang, tm, TType, getTimeStr, this)) return;
    this.m_txt_FreeTimes.text = getLang(Lang.freeDraws, this.freeDraws);
  }

  private showChests({ chests, stageDraws }: Shown<'lottery'>): void {
    const glows = numbered(this as LotteryUI, 'm_ani_Box');
    const { m_bar_Exp: bar } = this;
    // The last chest's need is the full length of the bar, so there must be at least one chest and
    // the last must need the most.
    const last = chests.at(-1)!.need;
    bar.value = stageDraws / last;
    chests.forEach(({ need, state }, i) => {
      // Each chest stands where the bar reaches it.
      glows[i].x = bar.x + (bar.width * need) / last;
      // Centres the box on the point just given to its glow.
      this.boxes[i].x = glows[i].x - this.boxes[i].width / 2;
      // Chests past the fourth all use the last picture.
      const picture = CHEST_PICTURES[Math.min(i, CHEST_PICTURES.length - 1)];
      const isTaken = state === CommonState.reward_already;
      this.boxes[i].skin = activityPicture(isTaken ? `${picture}_open` : picture);
      // The fifth chest gives 0 and so the first colour. Taken, the sixth gets "re_box_op5". Four
      // pictures and three colours cover seven chests.
      const colour = i - CHEST_PICTURES.length;
      if (colour >= 0)
        this.colours[colour].skin = getResPath(
          ResType.rt_commRes,
          `re_box_${isTaken ? 'op' : 'cl'}${COLOURS[colour]}`,
          ResFolder.ui_right,
        );
      // Only a chest that can be claimed now glows, neither a taken one nor one still out of
      // reach.
      glows[i].visible = state === CommonState.reward_can;
    });
    // The marker tells the next chest's number of draws, above that chest.
    const next = chests.filter(({ state }) => state !== CommonState.reward_cannot).length;
    // The count of chests already reached serves as the position of the next one, which holds as
    // long as they are reached from first to last.
    const { m_img_OpenNum: marker } = this;
    marker.visible = next < chests.length;
    // Once all chests are reached there is no entry at next, and reading its box would fail.
    if (!marker.visible) return;
    marker.x = this.boxes[next].x + (this.boxes[next].width - marker.width) / 2;
    this.m_txt_OpenNum.text = chests[next].need;
  }

  onBoxClick(index: number): void {
    const chest = this.m_data?.chests[index];
    // The chest's state goes along to openBox, and the claim uses its own command with the plain
    // position as index.
    if (chest) openBox(chest.items, chest.state, { id: this.m_activityId, index }, cmdID.getLotteryChest);
  }

  onClickBuy(): void {
    if (this.m_data) raiseGainWay(this.m_data.costItems);
  }

  private drawTimes(times: Times): void {
    if (!this.m_data) return;
    // Only a single draw can be free. Ten draws are always tested against their price, whatever
    // free draws are left.
    const isFree = times === 1 && this.freeDraws > 0;
    if (!isFree && !canPay(priceOf(dataOf(this.m_data).lottery, times))) return;
    // Reported only once the draw is free or payable, so refused clicks are not counted.
    platform.report(`lottery${times}`);
    this.drawPrizes(times, this);
  }

  onClickLottery1(): void {
    this.drawTimes(1);
  }
  onClickLottery10(): void {
    this.drawTimes(10);
  }
  on_cmd_activity_receive(reply: AnswerTo<'cmd_activity_receive'>): void {
    if (reply.errorId === undefined) this.openResult(reply);
  }
}
