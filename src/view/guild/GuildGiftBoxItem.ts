/*
 * Draws one red envelope and sends the request to open it. An envelope is in one of three states:
 * on offer, received or expired. `dataChanged` decides between the first two, and the countdown
 * moves an offered one to expired through `offer` while the screen stays open.
 */
import { exeCmd } from '../../core/model/commands';
import { color } from '../../defs/consts/colors';
import * as Lang from '../../defs/lang';
import { cmdID } from '../../defs/models/guildEntity';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { t_item_color } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import type { Envelope } from '../../model/guild/gifts';
import { itemColour, itemName } from '../../rules/text/cellText';
import { getTimeStr } from '../../rules/time/timeTexts';
import { GuildGiftBoxItemUI } from '../../ui/zel';
import { showItems } from '../../widgets/controls/itemStrip';
import type { Marked } from '../../widgets/controls/rows';
import { countDown, stopCountDown } from '../../widgets/text/countDown';
import { explainItems } from '../../widgets/controls/rewardCells';
import { plainCell } from './rewardCells';

/**
 * `step` is the distance between the left edges of neighbouring cells, so the cells stand at 0,
 * 104, 208 and so on.
 */
const CONTENTS = { scale: 0.9, step: 104 };
/** Its usual colour cannot be read on paper. */
const RED_GRADE = 6;

/** A red envelope. */
export class GuildGiftBoxItem extends GuildGiftBoxItemUI {
  declare dataSource: Marked<Envelope>;

  override onAwake(): void {
    explainItems(this.m_grp_Reward);
    this.setupRedMap([{ key: dot.rd_default1, pos: [105, -5], parent: this.m_btn_Receive }]);
  }

  dataChanged(): void {
    const {
      giveUser,
      itemCfg,
      costNum,
      rewards,
      endTime,
      isReceived,
      [dot.rd_default1]: isMarked = false,
    } = this.dataSource;
    this.m_txt_Name.text = getLang(Lang.giftFrom, giveUser);
    this.m_txt_BoxName.text = itemName(itemCfg);
    this.m_txt_BoxName.color = itemCfg[t_item_color] === RED_GRADE ? color[202] : itemColour(itemCfg);
    // An envelope without a price shows no text here instead of a price of "undefined".
    this.m_txt_Cost.text = costNum === undefined ? '' : getLang(Lang.contributionPrice, costNum);
    showItems(
      this.m_grp_Reward,
      rewards.map((reward) => plainCell(reward, false)),
      CONTENTS.scale,
    );
    // Has to come after `showItems`, which fills the group; the places are set here to fit the
    // smaller cells.
    this.m_grp_Reward.children.forEach((cell, place) => (cell.x = place * CONTENTS.step));
    this.m_img_Done.visible = isReceived;
    // Set before the countdown starts, so that its end has the last word on an envelope that has
    // run out.
    this.offer(!isReceived, false);
    // The row may still be counting for what it showed before. Left running, that countdown would
    // end by showing a received envelope as expired.
    if (isReceived) stopCountDown(this.m_txt_Time);
    else
      countDown(
        this.m_txt_Time,
        endTime,
        (ms) => getLang(Lang.giftsLeft, getTimeStr(ms)),
        () => this.offer(false, true),
      );
    this.setupRedPoint(dot.rd_default1, isMarked);
  }

  /**
   * Button, time and price appear and go together. A received envelope passes false twice, so
   * neither the offer nor the expiry note is seen.
   */
  private offer(isOffered: boolean, hasExpired: boolean): void {
    this.m_btn_Receive.visible = this.m_txt_Time.visible = this.m_txt_Cost.visible = isOffered;
    this.m_txt_Expire.visible = hasExpired;
  }

  onClickReceive(): void {
    // The price goes along with the id, exactly as the record holds it.
    const { id, costNum } = this.dataSource;
    exeCmd(cmdID.getGiftBox, { id, costNum });
  }
}
