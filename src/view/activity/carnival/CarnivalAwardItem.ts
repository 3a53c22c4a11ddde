/*
 * Draws one rung of the ladder: its piece of the bar, the normal reward on the left and the
 * upgrade's reward on the right. dataChanged sets everything from the Rung on each call, since a
 * cell may have shown another level before. Clicks on either button go through claim, which turns
 * the rung's level back into the reward's position.
 */
import { exeCmd } from '../../../core/model/commands';
import * as Lang from '../../../defs/lang';
import { cmdID } from '../../../defs/models/activityEntity';
import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import { getLang } from '../../../defs/util/lang';
import type { Button } from '../../../platform/controls/Button';
import type { Goods } from '../../../rules/activity/forms';
import { CarnivalAwardItemUI } from '../../../ui/activity';
import { ItemIcon } from '../../../widgets/item/ItemIcon';
import { showPool } from '../shared/items';
import { activityPicture } from '../shared/record';
import { hangRowDots } from '../shared/rows';
import type { Rung } from './ladder';

const CAPTIONS = { claim: '领取', claimed: '已领取' };
/**
 * Heights at a fill of 1. The top and foot rungs have half the piece of those between them.
 */
const BAR = { end: 50, whole: 100 };
/**
 * Left, then right. onAwake pairs these positions with the buttons, and dataChanged uses the same
 * names as keys of the rung.
 */
const DOTS = [dot.rd_carnivalRewardLeft, dot.rd_carnivalRewardRight] as const;

/**
 * Only the last of the items is shown. Without items both icon and button are hidden, and a
 * claimed reward keeps its button, disabled and relabelled.
 */
function showSide(icon: ItemIcon, button: Button, items: Goods, isOpen: boolean, isClaimed: boolean): void {
  icon.visible = items.length > 0;
  showPool([icon], items.slice(-1));
  button.visible = isOpen && items.length > 0;
  button.disabled = isClaimed;
  button.label = isClaimed ? CAPTIONS.claimed : CAPTIONS.claim;
}

export class CarnivalAwardItem extends CarnivalAwardItemUI {
  declare dataSource: Rung;

  /**
   * Read once, before dataChanged can swap the frame, so that a cell reused for a reached level
   * can get it back.
   */
  private readonly usualFrame = this.m_img_Recta.skin;

  override onAwake(): void {
    hangRowDots(this, [DOTS[0], this.m_btn_Left], [DOTS[1], this.m_btn_Right]);
  }

  dataChanged(place: number): void {
    const { level, normal, vip, isGet, isVip, claimed } = this.dataSource;
    // Rows run from the highest level down: place 0 is the top, and level 0 further down is the
    // foot. A ladder with a single rung counts as top.
    this.showBar(place === 0, place > 0 && level === 0);
    showSide(this.m_item_Award0, this.m_btn_Left, normal, isGet, Boolean(claimed[0]));
    showSide(this.m_item_Award2, this.m_btn_Right, vip, isGet && isVip, Boolean(claimed[1]));
    this.m_txt_right.visible = !isVip;
    this.m_img_Light.visible = isGet;
    this.m_img_Recta.skin = isGet ? this.usualFrame : activityPicture('carnival_award_balck');
    this.m_text_lv.text = getLang(Lang.level, level);
    // A missing flag is passed as false, so a reused cell does not keep the dot of its former
    // level.
    for (const key of DOTS) this.setupRedPoint(key, this.dataSource[key] ?? false);
  }

  private showBar(isTop: boolean, isFoot: boolean): void {
    this.m_grp_Top.visible = isTop;
    this.m_grp_Bottom.visible = isFoot;
    this.m_grp_Normal.visible = !isTop && !isFoot;
    this.m_grp_Item.visible = !isFoot;
    const bar = isTop ? this.m_img_Top : isFoot ? this.m_img_Bottom : this.m_img_Normal;
    // For a rung in the middle: at lvl 2 with 30 of 100 points, ladderOf gives level 2 a fill of
    // 0.8, which is 80 high here.
    bar.height = (isTop || isFoot ? BAR.end : BAR.whole) * this.dataSource.fill;
    bar.visible = bar.height > 0;
  }

  /**
   * Rewards are numbered from 0 but levels from 1, so the left reward of level 3 is "2_2". Level 0
   * has no items, so its buttons stay hidden and no negative number is sent.
   */
  private claim(side: 2 | 3): void {
    exeCmd(cmdID.receive, { id: this.dataSource.activityId, index: `${side}_${this.dataSource.level - 1}` });
  }
  onClickLeft(): void {
    this.claim(2);
  }
  onClickRight(): void {
    this.claim(3);
  }
}
