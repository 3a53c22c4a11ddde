import { clock } from '../../../platform/clock/Clock';
import { Layer, stage } from '../../../platform/stage/Stage';
import { getBossCfg } from '../../../defs/util/rowReaders';
import { boxSizeOf } from '../../../model/boss/ListedBoss';
import { BossPickScoreUI } from '../../../ui/zel';
import { paintSector } from '../../../widgets/controls/sector';

interface Gain {
  bossId: number;
  addScore: number;
  realScore: number;
}

const TOP = 380;
/** A whole box fills in so many steps. */
const STEP = { ms: 40, count: 180 };
const STAYS = 1000;

/** A ring that fills by the score which an illusion boss has brought, and then goes. */
export class BossPickScore extends BossPickScoreUI {
  private score = 0;
  private goal = 0;
  private size = 1;
  private isGoing = false;

  static show(gain: Gain): void {
    stage.add(new BossPickScore()).dataChanged(gain);
  }

  dataChanged({ bossId, addScore, realScore }: Gain): void {
    this.zOrder = Layer.news;
    this.mouseEnabled = false;
    this.moveTo((stage.width - this.m_grp_Box.width) / 2, TOP);
    this.size = boxSizeOf(getBossCfg(bossId));
    this.goal = realScore;
    this.m_txt_Max.text = `/${this.size}`;
    this.showScore(realScore - addScore);
    clock.timers.loop(STEP.ms, this, this.rise);
  }

  private rise(): void {
    this.showScore(Math.min(this.goal, this.score + this.size / STEP.count));
    const isDone = this.score >= this.goal;
    if (isDone) clock.timers.clear(this, this.rise);
    // Beyond a full ring the number goes on counting for as long as the ring stays.
    if (isDone || this.score >= this.size) this.goSoon();
  }

  private goSoon(): void {
    if (this.isGoing) return;
    this.isGoing = true;
    clock.timers.once(STAYS, this, this.destroy);
  }

  private showScore(score: number): void {
    this.score = score;
    this.m_txt_Cur.text = Math.trunc(score);
    paintSector(this.m_img_Pro, (score / this.size) * 360);
  }
}
