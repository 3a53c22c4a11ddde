/*
 * Shows the reward ladder and sells the upgrade that opens its second column. Data arrives through
 * showCarnival, which fills the list from ladderOf and keeps the activity's id, the upgrade's
 * price and the level to scroll to for the later clicks and timers. The ladder runs from the
 * highest level down, so both the scrolling and the dots have to convert from level order to row
 * order. Turning to the tab scrolls again, as does a changed scrollIndex.
 */
import { Game } from '../../../core/app/Game';
import type { AnswerTo } from '../../../core/model/answers';
import { exeCmd, getEntityPoint } from '../../../core/model/commands';
import { spItemIdKey as item } from '../../../defs/enums/items';
import * as Lang from '../../../defs/lang';
import { cmdID } from '../../../defs/models/activityEntity';
import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import { getLang } from '../../../defs/util/lang';
import type { Shown } from '../../../model/activity/kinds';
import { clock } from '../../../platform/clock/Clock';
import type { Good } from '../../../rules/activity/forms';
import { CarnivalAwardUI } from '../../../ui/activity';
import { hangDots } from '../../../widgets/controls/redDots';
import { iconOf } from '../shared/items';
import { canPay, diamondsIn, scoreIn } from '../shared/paying';
import { dataOf, idOf } from '../shared/record';
import { layDots } from '../shared/rows';
import { carnivalPanel, TURNED_TO } from './carnivalPanel';
import { ladderOf } from './ladder';

const ALONE_X = 225;
const SCROLL_AFTER = 100;

/** The carnival's ladder, with a second reward on each level for those who buy the upgrade. */
export class CarnivalAward extends carnivalPanel(CarnivalAwardUI) {
  private m_activityId = 0;
  /**
   * Undefined until the first data, so an earlier click on the upgrade sends nothing.
   */
  private m_price: Good | undefined;
  /** The level that the ladder has been scrolled for. */
  private m_scrollIndex: number | string | undefined;
  /**
   * The level to bring into view, taken from scrollIndex, or from the player's own level when that
   * is negative.
   */
  private m_level = 0;

  override onAwake(): void {
    super.onAwake();
    hangDots(this, { rd_carnivalUpVipBtn: this.m_btn_Upgrade, rd_carnivalRewardAll: this.m_btn_Getall });
    this.on(TURNED_TO, this, this.scrollSoon);
  }

  showCarnival(data: Shown<'carnival'>): void {
    const { reward, rewardUp } = dataOf(data);
    const { lvl = 0, point = 0, vip = 0 } = data.userActivity ?? {};
    this.m_activityId = idOf(data);
    this.m_txt_CurLvl.text = getLang(Lang.levelNow, lvl);
    this.m_img_CurExp.skin = iconOf(item.point);
    // What is still missing for the next level: at lvl 2, with reward[2][0] at 100 and 30 points,
    // it shows 70. At the top there is no next entry to read, so it shows 0.
    this.m_txt_CurExp.text = `：${lvl < reward.length ? reward[lvl][0] - point : 0}`;

    const [price] = rewardUp.costItems;
    this.m_price = price;
    this.m_btn_Upgrade.visible = this.m_txt_Need.visible = this.m_img_NeedItem.visible = !vip;
    // The upgrade button has just been hidden, so the remaining button moves to its place for
    // standing alone.
    if (vip) this.m_btn_Getall.x = ALONE_X;
    this.m_img_NeedItem.skin = iconOf(price[0]);
    this.m_txt_Need.text = price[1];

    this.m_list_Award.array = ladderOf(data);
    const claimed = Number(data.scrollIndex);
    this.m_level = claimed < 0 ? lvl : claimed;
    // An unchanged scrollIndex leaves the list where the player has scrolled it. m_level is set
    // first, because the delayed scroll reads it.
    if (data.scrollIndex !== this.m_scrollIndex) this.scrollSoon();
    this.m_scrollIndex = data.scrollIndex;
    getEntityPoint(['rd_carnivalRewardList']);
  }

  private scrollSoon(): void {
    clock.timers.once(SCROLL_AFTER, this, this.scrollToLevel);
  }
  /** As the third row. */
  private scrollToLevel(): void {
    // Level n stands at row length - 1 - n, so starting two rows above it puts it third. With 11
    // rows and level 4, whose row is 6, the list starts at row 4. Near the top the start is held
    // at 0.
    this.m_list_Award.scrollTo(Math.max(0, this.m_list_Award.length - this.m_level - 3));
  }

  /**
   * Each entry holds the left and the right flag of one level, lowest level first. They are split
   * by side and reversed to match the rows, which begin with the highest level.
   */
  set rd_carnivalRewardList(tiers: readonly (readonly boolean[])[]) {
    [dot.rd_carnivalRewardLeft, dot.rd_carnivalRewardRight].forEach((key, side) =>
      layDots(this.m_list_Award, tiers.map((flags) => flags[side]).reverse(), key),
    );
  }

  /**
   * Passes this along with the command, unlike onClickGetall. The thanks in
   * on_cmd_activity_receive belong to this purchase.
   */
  onClickUpgrade(): void {
    if (this.m_price && canPay(this.m_price))
      exeCmd(cmdID.receive, { id: this.m_activityId, index: '4_0' }, this);
  }
  on_cmd_activity_receive({ errorId }: AnswerTo<'cmd_activity_receive'>): void {
    if (errorId === undefined) Game.instance.error(getLang(Lang.boughtThanks));
  }

  onClickGetall(): void {
    exeCmd(cmdID.receive, { id: this.m_activityId, index: '5_0' });
  }

  getCostDiamond(): number {
    return diamondsIn(this.m_price);
  }
  getCostScore(): number {
    return scoreIn(this.m_price);
  }
}
