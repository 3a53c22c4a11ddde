/*
 * Celebrates a new noble level: the number grows, counts from the old level to the new one and
 * shrinks back, and then an effect plays. The cp_curNobleGift setter stores the level for the two
 * gift buttons, shows the gifts and starts the count. Leaving the screen stops the count and tells
 * the server to clear the level-up flag.
 */
import { Timeline } from '../../platform/clock/Timeline';
import { exeCmd, getEntityInfo } from '../../core/model/commands';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { cmdID, prop_NobleEntity } from '../../defs/models/nobleEntity';
import { screens } from '../../defs/screens/screens';
import { getResPath } from '../../defs/util/resPath';
import type { NobleGift } from '../../model/noble/NobleEntity';
import { NobleLvlUpUI } from '../../ui/zel';
import { playAniAndHide } from '../../widgets/anim/playAniAndHide';
import { buyGift, claimGift, offerItemTips, showGifts } from './gifts';

/** In milliseconds. */
const COUNT = { grow: 200, count: 200, stay: 400, shrink: 200 };
/**
 * The scale of the number while it counts; it ends at 1 again.
 */
const GROWN = 1.5;

/** Counts up to the new noble level, and offers its gifts. */
export class NobleLvlUp extends NobleLvlUpUI {
  static url = screens.NobleLvlUp.url;
  static info = screens.NobleLvlUp.info;

  private m_nobleLv = 0;
  private counting: Timeline | undefined;

  override onAwake(): void {
    offerItemTips(this);
    this.watch('nobleEntity', prop_NobleEntity);
    getEntityInfo('nobleEntity', 'cp_curNobleGift');
  }

  override onDestroy(): void {
    this.counting?.stop();
    exeCmd(cmdID.cleanLvUpFlag);
  }

  set cp_curNobleGift(gift: NobleGift) {
    this.m_txt_Title.text = this.m_nobleLv = gift.nobleLv;
    this.m_img_Noble.skin = getResPath(ResType.rt_commRes, `noble_${gift.nobleLv}`, ResFolder.ui_hero);
    showGifts(this, gift);
    this.showNumAni(gift.oldNobleLv, gift.nobleLv);
  }

  private showNumAni(from: number, to: number): void {
    const label = this.m_txt_NobleLvl;
    // At least one step, so equal levels neither divide by zero nor skip the loop.
    const steps = Math.max(1, to - from);
    label.text = from;
    // If the gift arrives again, the running count is stopped first, or two timelines would move
    // the same label.
    this.counting?.stop();
    this.counting = new Timeline().to(label, { scaleX: GROWN, scaleY: GROWN }, { ms: COUNT.grow });
    // The 200 ms of counting are shared among the steps. From 3 to 6 there are 3 steps of about 67
    // ms, with left going 2, 1, 0 and the labels 4, 5, 6; the last is always the new level.
    for (let left = steps - 1; left >= 0; left--)
      this.counting.wait(COUNT.count / steps).label(String(to - left));
    // The timeline's labels are the numbers themselves: passed writes each one into the text as it
    // is reached.
    this.counting
      .to(label, { scaleX: 1, scaleY: 1 }, { ms: COUNT.shrink, pause: COUNT.stay })
      .play({ passed: (level) => (label.text = level), done: () => playAniAndHide(this.m_ani_LvlUp) });
  }

  onClickBuy(): void {
    buyGift(this.m_nobleLv);
  }
  onClickReceive(): void {
    claimGift(this.m_nobleLv);
  }
}
