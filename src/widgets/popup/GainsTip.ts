import { clock } from '../../platform/clock/Clock';
import { Timeline } from '../../platform/clock/Timeline';
import { Label } from '../../platform/controls/Label';
import { Picture } from '../../platform/controls/Picture';
import { StageNode } from '../../platform/node/StageNode';
import type { HeroGains } from '../../core/app/Message';
import { enterLane, hasRoomForTwo, isLaneTaken } from './lane';

const GROUND = { skin: 'ui_comm1/combat_tip_bg.png', sizeGrid: '14,14,14,14' };
const INK = { job: '#ffd476', label: '#e9e6fb', amount: '#a6ee8a' };
/** With all columns it fits between the buttons at both edges of the field. */
const PAD = { x: 8, y: 6 };
const JOB_WIDTH = 44;
const CELL = { width: 104, height: 23, label: 36 };
const COLUMNS = 4;
const FADE = { ms: 160 };
const STAY_MS = 1500;
/** How often those who wait for more room look whether it is there. */
const LOOK_MS = 500;

/**
 * A small card with what one hero has gained. Heroes take turns, and what a new level has brought waits where it would
 * cover the tabs of a page. All wait for the warning of a boss to end, also who is shown when it begins.
 */
export class GainsTip extends StageNode {
  /** By job, then by property. Gains of a hero who still waits add up, so the lane never falls far behind. */
  private static readonly waiting = new Map<string, Map<string, number>>();
  private static isPlaying = false;

  static push(gains: HeroGains): void {
    GainsTip.keep(gains);
    if (!GainsTip.isPlaying) GainsTip.showNext();
  }

  private static keep({ job, rises }: HeroGains): void {
    const sums = GainsTip.waiting.get(job) ?? new Map<string, number>();
    for (const [label, amount] of rises) sums.set(label, (sums.get(label) ?? 0) + amount);
    GainsTip.waiting.set(job, sums);
  }

  private static showNext(): void {
    const { waiting } = GainsTip;
    GainsTip.isPlaying = waiting.size > 0;
    if (!GainsTip.isPlaying) return;
    const next = [...waiting].find(([, rises]) => rises.size <= COLUMNS || hasRoomForTwo());
    if (!next || isLaneTaken()) {
      clock.timers.once(LOOK_MS, GainsTip, GainsTip.showNext);
      return;
    }
    const [job, sums] = next;
    GainsTip.waiting.delete(job);
    const gains = { job, rises: [...sums] };
    const tip: StageNode = new GainsTip(gains);
    const done = (): void => {
      tip.destroy();
      GainsTip.showNext();
    };
    tip.alpha = 0;
    const way = new Timeline().to(tip, { alpha: 1 }, FADE).wait(STAY_MS).to(tip, { alpha: 0 }, FADE);
    way.play({ done });
    enterLane(tip, 'gains', () => {
      way.stop();
      GainsTip.keep(gains);
      done();
    });
  }

  constructor({ job, rises }: HeroGains) {
    super();
    const rows = Math.ceil(rises.length / COLUMNS);
    const columns = Math.ceil(rises.length / rows);
    this.setSize(2 * PAD.x + JOB_WIDTH + columns * CELL.width, 2 * PAD.y + rows * CELL.height);
    Object.assign(this.add(new Picture()), GROUND).setSize(this.width, this.height);
    this.write(job, INK.job, PAD.x, (this.height - CELL.height) / 2, JOB_WIDTH).fontSize = 19;
    for (const [i, [label, amount]] of rises.entries()) {
      const x = PAD.x + JOB_WIDTH + (i % columns) * CELL.width;
      const y = PAD.y + Math.floor(i / columns) * CELL.height;
      this.write(label, INK.label, x, y, CELL.label);
      this.write(`+${amount}`, INK.amount, x + CELL.label, y, CELL.width - CELL.label);
    }
  }

  private write(text: string, color: string, x: number, y: number, width: number): Label {
    const label = Object.assign(this.add(new Label(text)), { color, fontSize: 17, bold: true });
    label.valign = 'middle';
    label.setSize(width, CELL.height);
    label.moveTo(x, y);
    return label;
  }
}
