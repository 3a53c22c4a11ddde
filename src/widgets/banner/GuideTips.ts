import { Timeline } from '../../platform/clock/Timeline';
import type { Box } from '../../platform/controls/Box';
import { type Point, within } from '../../platform/node/geometry';
import { guideBubble } from '../../defs/consts/guideBubble';
import { getLang } from '../../defs/util/lang';
import { getTextWidth } from '../../defs/util/textSize';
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

/** What is free of words at the ends of the paper, and its height with one line and with two. */
const PAPER = { head: 94, end: 18, heights: [56, 80] } as const;
/** How much of the tip lies over the paper, how near it comes to the paper's end, and what of it is never drawn out. */
const TIP = { over: 9, end: 28, root: '4,0,0,0' };
/** The share of the paper that lies at the head's side of the tip. */
const BEFORE_TIP = 0.6;

export interface GuideTipRecord {
  /** 1 stays with an arrow, 2 slides in and out. */
  type: number;
  langId: number;
  px: number;
  py: number;
  /** Where the arrow stands, from the middle. */
  cx?: number;
  /** The arrow points up. */
  isBelow?: boolean;
  /** A place on the stage below the words, up to which the arrow is drawn out. */
  reach?: Readonly<Point>;
}

/** A short hint of the tutorial. */
export class GuideTips extends GuideTipsUI {
  private way: Timeline | undefined;

  dataChanged(record: GuideTipRecord): void {
    const { type, langId, px, py } = record;
    this.moveTo(px, py);
    this.m_grp_Info1.visible = type === 1;
    this.m_grp_Info2.visible = type === 2;
    if (type === 1) {
      this.fit(record);
    } else if (type === 2) {
      this.m_txt_Info2.text = getLang(langId);
      this.slide(this.m_grp_Info2);
    }
  }

  /** The paper is as large as the words, and stands around its tip as far as the view allows. */
  private fit({ langId, cx = 0, isBelow = false, reach }: GuideTipRecord): void {
    const { m_grp_Info1: group, m_grp_Ground: ground, m_txt_Info1: label, m_img_Arrow: arrow } = this;
    const { head, end, heights } = PAPER;
    const words = getLang(langId);
    const most = this.width - head - end;
    const whole = Math.ceil(getTextWidth(words, label.fontSize));
    const breaks = whole > most;
    const room = breaks ? Math.min(most, whole / 2 + label.fontSize) : whole;
    const height = heights[breaks ? 1 : 0];
    group.setSize(head + room + end, height);
    const tip = this.width / 2 + cx;
    group.x = within(0, tip - group.width * BEFORE_TIP, this.width - group.width);
    group.y = isBelow ? guideBubble.top : guideBubble.foot - height;
    // The head gives way to the tip.
    const isTurned = tip - group.x < head;
    ground.scaleX = isTurned ? -1 : 1;
    label.x = isTurned ? end : head;
    label.width = room;
    label.text = words;
    arrow.x = within(TIP.end, tip - group.x, group.width - TIP.end);
    arrow.scaleY = isBelow ? -1 : 1;
    arrow.y = isBelow ? TIP.over : height - TIP.over;
    if (reach) this.drawOut(reach);
  }

  private drawOut({ x, y }: Readonly<Point>): void {
    const { m_grp_Info1: group, m_img_Arrow: arrow } = this;
    const end = group.fromStage({ x, y });
    const [right, down] = [end.x - arrow.x, end.y - arrow.y];
    arrow.sizeGrid = TIP.root;
    arrow.height = Math.hypot(right, down);
    arrow.rotation = (-Math.atan2(right, down) * 180) / Math.PI;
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
