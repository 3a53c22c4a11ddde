/*
 * Lets the player open boxes after a successful expedition. The cp_employSucc setter shows the
 * mercenary and the number of picks left, and layOut fills and deals the boxes. A tap sends the
 * box's index, and the answer opens the box remembered in m_index. When an answer no longer
 * carries an expedition, timers open all the boxes and then return to the hall.
 */
import { clock } from '../../platform/clock/Clock';
import { callHook } from '../../core/bridge/platform';
import type { AnswerTo } from '../../core/model/answers';
import { exeCmd, getEntityInfo, isUnderWay } from '../../core/model/commands';
import { bindClickEvent } from '../../core/screen/binding';
import { Scene } from '../../core/screen/Scene';
import { ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { cmdID, prop_EmployEntity } from '../../defs/models/employEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import type { Spoils } from '../../model/mercenary/expeditions';
import { ItemData } from '../../rules/item/ItemData';
import type { Expedition } from '../../rules/mercenaries';
import { EmploySuccUI } from '../../ui/zel';
import { type Deal, ShuffledBoxes } from '../../widgets/controls/ShuffledBoxes';
import { amountCell } from '../../widgets/item/amountCell';
import { backToHall } from './looks';

const BOXES = [0, 1, 2, 3, 4, 5] as const;
const EXTRAS = [0, 1, 2] as const;
/** After the last pick. */
const ENDING = { showAll: 1000, leave: 5000 };

/**
 * Two rows of three places, in box order: box 0 lies at [115, 435], box 2 at [441, 435] and box 3
 * at [115, 585].
 */
const DEAL: Deal = {
  shownFor: 500,
  middle: [275, 500],
  places: [435, 585].flatMap((y) => [115, 275, 441].map((x) => [x, y] as const)),
};

/** The mercenary is back with six boxes, of which the player may open some. */
export class EmploySucc extends EmploySuccUI {
  static url = screens.EmploySucc.url;
  static info = screens.EmploySucc.info;

  /**
   * The controls of each box, gathered under its index. The same index addresses the expedition's
   * items, its reward list and the pick command, so the order must not change.
   */
  private readonly finds = BOXES.map((i) => ({
    box: this[`m_grp_Box${i}`],
    cover: this[`m_img_Cover${i}`],
    content: this[`m_item_Item${i}`],
    effect: this[`m_ani_Open${i}`],
    light: this[`m_img_Light${i}`],
  }));
  private readonly boxes = new ShuffledBoxes(this.finds, DEAL);
  private picksLeft = 0;
  /** The box that is being opened. */
  private m_index = 0;
  /**
   * Set when it is time to leave, so that a departure held up by another screen can be made up for
   * in onEnable.
   */
  private isOver = false;

  override onAwake(): void {
    this.finds.forEach(({ box }, index) => bindClickEvent(box, this, this.pick, index));
    this.watch('employEntity', prop_EmployEntity);
    getEntityInfo('employEntity', 'cp_employSucc');
  }

  override onDestroy(): void {
    this.boxes.stop();
    clock.timers.clearAll(this);
  }

  set cp_employSucc({ eper, maxNum, cfg_t_item: rows, isOpenReward, needGetExtItems }: Spoils) {
    if (needGetExtItems) exeCmd(cmdID.getExtItems);
    // With maxNum 3 and one box already opened, 2 picks are left; the result never drops below 0.
    // Without an expedition it is 0, which makes pick ignore further taps.
    this.picksLeft = eper ? Math.max(0, maxNum - eper.reward.length) : 0;
    this.m_txt_Num.text = getLang(Lang.picksLeft, this.picksLeft);
    // The record is gone after the last pick. Stopping here leaves the picture and the boxes as
    // they are for the ending.
    if (!eper) return;
    this.m_img_Role.skin = getResPath(ResType.rt_avatar, eper.hero);
    this.m_txt_Title.text = getLang(Lang.pickRewards, maxNum);
    callHook('fixed_EmploySucc', this, getLang);
    // Boxes are dealt only while isOpenReward is false; otherwise this update changes just the
    // texts and the picture.
    if (!isOpenReward) this.layOut(eper, rows);
  }

  private layOut({ items, extItems = {}, reward }: Expedition, rows: Spoils['cfg_t_item']): void {
    this.finds.forEach(({ content }, index) => {
      // Each entry is an object from item id to count, of which the first pair is used: { 12: 3 }
      // gives id '12' and count 3.
      const [[id, count]] = Object.entries(items[index]);
      content.dataChanged(null, Object.assign(amountCell(rows[id], count), { m_showEffect: false }));
    });
    // Boxes picked earlier, as listed in reward, are opened again through the callback, so a
    // player who returns finds them open.
    this.boxes.deal((index) => reward.includes(index) && this.boxes.open(index));

    const extras = Object.keys(extItems);
    this.m_grp_ExtReward.visible = extras.length > 0;
    for (const i of EXTRAS) {
      this[`m_item_Ex${i}`].visible = i < extras.length;
      // Only the cells that have an extra item are filled; the others were just hidden.
      if (i < extras.length) this[`m_item_Ex${i}`].dataChanged(null, new ItemData(rows[extras[i]]));
    }
  }

  private pick(index: number): void {
    // One pick at a time: a second tap during the request would overwrite m_index, and the answer
    // would then open the wrong box.
    if (this.picksLeft === 0 || isUnderWay(cmdID.employReward)) return;
    this.m_index = index;
    exeCmd(cmdID.employReward, { index }, this);
  }

  on_cmd_employ_employReward(answer: AnswerTo<'cmd_employ_employReward'>): void {
    if (answer.errorId !== undefined) return;
    this.boxes.open(this.m_index, true);
    this.finds[this.m_index].light.visible = true;
    // As long as the answer still carries the expedition, there is more to pick and the ending
    // must not start.
    if (answer.employData.eper) return;
    // Both times count from the last pick: the remaining boxes open after 1 second, and the screen
    // leaves after 5.
    clock.timers.once(ENDING.showAll, this, () => BOXES.forEach((index) => this.boxes.open(index)));
    clock.timers.once(ENDING.leave, this, this.goBack);
  }

  /** While another screen lies above, this one stays until the player is back. */
  private goBack(): void {
    this.isOver = true;
    if (Scene.curView === this) backToHall();
  }

  override onEnable(): void {
    // Deferred with callLater rather than changing screens in the middle of being enabled; goBack
    // then checks again that this screen is the current one.
    if (this.isOver) clock.timers.callLater(this, this.goBack);
  }
}
