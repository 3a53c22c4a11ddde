/*
 * Shows the story of a boss on a scroll that opens from its middle. The texts are set first
 * because their height decides how far the scroll opens. A mask and two rods then move together
 * for half a second, and the text appears shortly after, when the rods are hidden.
 */
import { clock } from '../../platform/clock/Clock';
import { tween } from '../../platform/clock/Tween';
import { screens } from '../../defs/screens/screens';
import type { Row } from '../../defs/tables/access';
import {
  c_bossOther_copyName,
  c_bossOther_synopsis,
  c_bossOther_synopsisPart2,
} from '../../defs/tables/columns';
import { CooperateStoryUI } from '../../ui/zel';
import { cellText } from '../../rules/text/cellText';

interface Story {
  bossCfg: Row<'c_bossOther'>;
  /** Whoever has beaten the boss reads on. */
  showAll: boolean;
}

/** The scroll rolls apart from its middle, as far as its text needs. */
const MIDDLE = 568;
const ROD = 65;
/**
 * Rolled up, the rods touch: 504 + 65 = 569.
 */
const ROLLED = { mask: 10, top: 504, bottom: 569 };
const PAPER = { most: 808, aroundText: 238 };
const OPENS_IN = 500;
const READ_AFTER = 600;

/** The story of a boss for several players. */
export class CooperateStory extends CooperateStoryUI {
  static url = screens.CooperateStory.url;

  override onOpened({ bossCfg, showAll }: Story): void {
    this.m_txt_Title.text = `《${cellText(bossCfg[c_bossOther_copyName])}》`;
    this.m_txt_story1.text = cellText(bossCfg[c_bossOther_synopsis]);
    this.m_txt_story2.text = cellText(bossCfg[c_bossOther_synopsisPart2]);
    // This must come before the measuring, so that the text left out takes up no height.
    (showAll ? this.m_txt_Need : this.m_txt_story2).detach();
    this.rollOut(Math.min(PAPER.most, this.m_pan_Show.inner.height + PAPER.aroundText));
  }

  private rollOut(height: number): void {
    const { m_img_Mask: mask, m_img_Top: top, m_img_Bottom: bottom } = this;
    this.m_grp_Info.visible = false;
    this.m_grp_Info.height = mask.parent!.height = height;
    mask.height = ROLLED.mask;
    top.y = ROLLED.top;
    bottom.y = ROLLED.bottom;
    tween(mask, { height }, { ms: OPENS_IN });
    // At the full 808 the top rod ends at 568 - 404 = 164 and the bottom one at 568 + 404 - 65 =
    // 907.
    tween(top, { y: MIDDLE - height / 2 }, { ms: OPENS_IN });
    tween(bottom, { y: MIDDLE + height / 2 - ROD }, { ms: OPENS_IN });
    clock.timers.once(READ_AFTER, this, this.showText);
  }

  private showText(): void {
    this.m_img_Top.visible = this.m_img_Bottom.visible = false;
    this.m_grp_Info.visible = true;
  }

  override onDestroy(): void {
    // Closing before the 600 ms are over must not leave showText to run on a destroyed screen.
    clock.timers.clearAll(this);
    super.onDestroy();
  }
}
