import { clock } from '../../../platform/clock/Clock';
import type { StageNode } from '../../../platform/node/StageNode';
import { bossBarTop } from '../../../battle/world/bars/bossBarTop';
import { getBossCfg } from '../../../defs/util/rowReaders';
import { boxSizeOf } from '../../../model/boss/ListedBoss';
import { BossPickScoreUI } from '../../../ui/zel';
import { paintSector } from '../../../widgets/controls/sector';

interface Gain {
  bossId: number;
  addScore: number;
  realScore: number;
}

/** Where the boss's bar was: below it stand the heroes. */
const TOP = 130;
/** A whole box fills in this time. */
const FILLS = 7200;
const STAYS = 1000;

/** A ring that fills by the score which an illusion boss has brought, and then goes. */
export class BossPickScore extends BossPickScoreUI {
  private score = 0;
  private goal = 0;
  private size = 1;
  private first = 0;
  private begun = 0;
  private isGoing = false;

  /** It leaves with the screen of its fight. */
  static show(fight: StageNode, gain: Gain): void {
    fight.add(new BossPickScore()).dataChanged(gain);
  }

  dataChanged({ bossId, addScore, realScore }: Gain): void {
    this.mouseEnabled = false;
    this.centerX = 0;
    this.top = bossBarTop(TOP);
    this.size = boxSizeOf(getBossCfg(bossId));
    this.goal = realScore;
    this.m_txt_Max.text = `/${this.size}`;
    this.begun = clock.now;
    this.first = realScore - addScore;
    this.showScore(this.first);
    clock.timers.frameLoop(1, this, this.rise);
  }

  private rise(): void {
    const gained = (this.size * (clock.now - this.begun)) / FILLS;
    this.showScore(Math.min(this.goal, this.first + gained));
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
