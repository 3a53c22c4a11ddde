import { Timeline } from '../../platform/clock/Timeline';
import type { Box } from '../../platform/controls/Box';
import { getLang } from '../../defs/util/lang';
import { GuideTipsUI } from '../../ui/zel';

const STEP_MS = 100;
const FROM_X = 230;
const SQUASHES = [
  [0.85, 1.15],
  [1.15, 0.85],
  [0.95, 1.05],
  [1.05, 0.95],
  [1, 1],
];
const STAY_MS = 2500;
const AWAY = { x: 645, alpha: 0.2 };
const AWAY_MS = 400;

export interface GuideTipRecord {
  /** 1 stays with an arrow, 2 slides in and out. */
  type: number;
  langId: number;
  px: number;
  py: number;
  /** Where the arrow stands, from the middle. */
  cx?: number;
}

/** A short hint of the tutorial. */
export class GuideTips extends GuideTipsUI {
  private way: Timeline | undefined;

  dataChanged({ type, langId, px, py, cx }: GuideTipRecord): void {
    this.moveTo(px, py);
    this.m_grp_Info1.visible = type === 1;
    this.m_grp_Info2.visible = type === 2;
    if (type === 1) {
      this.m_txt_Info1.text = getLang(langId);
      if (cx) this.m_img_Arrow.centerX = cx;
    } else if (type === 2) {
      this.m_txt_Info2.text = getLang(langId);
      this.slide(this.m_grp_Info2);
    }
  }

  override onDestroy(): void {
    this.way?.stop();
  }

  private slide(group: Box): void {
    const way = new Timeline().to<Box>(group, { x: 0 }, { ms: STEP_MS });
    for (const [scaleX, scaleY] of SQUASHES) way.to<Box>(group, { scaleX, scaleY }, { ms: STEP_MS });
    way.to<Box>(group, AWAY, { ms: AWAY_MS, pause: STAY_MS });
    group.x = FROM_X;
    this.way = way.play({ done: () => this.destroy() });
  }
}
