/*
 * Lets the player walk to the people of the city by tapping their pictures, and folds that row
 * away on demand. Taps are bound and red dots attached once, on awaking; the dots are asked for
 * again on each refresh. `m_show` holds whether the row is open: `onClickOper` flips it and starts
 * the slide, and `showComplete` settles the label afterwards.
 */
import { tween } from '../../platform/clock/Tween';
import { getEntityPoint } from '../../core/model/commands';
import { bindClickEvent } from '../../core/screen/binding';
import * as Lang from '../../defs/lang';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { getLang } from '../../defs/util/lang';
import { BattleMgr } from '../../battle/BattleMgr';
import { CityBottomMenuUI } from '../../ui/zel';
import { inCity } from '../../widgets/controls/followScreens';
import { MainCity } from '../../battle/city/MainCity';
import { followDots, showWhile } from './following';

const SLIDE = { ms: 400, step: 80, aside: 530 };
const GROUND = { open: 30, closed: 525 };

/** Whoever stands behind each picture, by his row in the table of monsters. */
const TOWNSFOLK = [
  ['m_img_Noble', 810_008],
  ['m_img_Guild', 810_003],
  ['m_img_Tower', 810_002],
  ['m_img_Boss', 810_005],
  ['m_img_Arena', 810_001],
  ['m_img_Goddess', 800_005],
] as const;

/**
 * In the order of `TOWNSFOLK`, since a dot is hung on the picture with the same index:
 * `rd_homeTower`, at 2, goes to `m_img_Tower`. The last picture has no dot.
 */
const DOTS = [dot.rd_homeNoble, dot.rd_homeGuild, dot.rd_homeTower, dot.rd_homeBoss, dot.rd_homeArena];

/** The ways to the people of the city, who lead on to their screens. */
export class CityBottomMenu extends CityBottomMenuUI {
  private m_show = true;

  override onAwake(): void {
    this.mouseThrough = true;
    for (const [picture, npc] of TOWNSFOLK) bindClickEvent(this[picture], this, this.walkTo, npc);
    followDots(
      this,
      DOTS.map((key, i) => ({ key, pos: [45, -5], parent: this[TOWNSFOLK[i][0]] })),
    );
    showWhile(this, inCity, () => this.updateRed());
    this.showComplete();
  }

  override onRefresh(): void {
    super.onRefresh();
    this.updateRed();
  }
  updateRed(): void {
    getEntityPoint(['rd_cityBottomMenuGroup1']);
  }

  private walkTo(npc: number): void {
    // In any other battle the tap does nothing.
    if (BattleMgr.battle instanceof MainCity) BattleMgr.battle.moveTo(npc);
  }

  /** Slides the pictures out of the way, or back. */
  onClickOper(): void {
    const { ms, step, aside } = SLIDE;
    this.m_show = !this.m_show;
    const { m_show: isOpen } = this;
    // Locked until `showComplete`, so that a second tap cannot start a slide against the one still
    // running.
    this.m_txt_Oper.mouseEnabled = false;
    this.m_grp_Content.children.forEach((picture, i) => {
      // They end up over the word that brings them back.
      picture.mouseEnabled = isOpen;
      // When opening, the third picture goes to 2 × 80 = 160; when folding, they all gather at 530
      // and fade out. The places follow the order of the children.
      tween(picture, { x: isOpen ? i * step : aside, alpha: isOpen ? 1 : 0 }, { ms });
    });
    const x = isOpen ? GROUND.open : GROUND.closed;
    // The background takes as long as the pictures, so its end stands for the end of the whole
    // slide.
    tween(this.m_grp_Bg, { x }, { ms, done: () => this.showComplete() });
  }

  private showComplete(): void {
    this.m_txt_Oper.text = getLang(this.m_show ? Lang.foldMenu : Lang.unfoldMenu);
    this.m_txt_Oper.mouseEnabled = true;
  }
}
