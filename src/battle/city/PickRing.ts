/*
 * Shows a ring that closes in steps of a timer, then counts the chest as picked and removes
 * itself. One call of show does it all: it places the ring, starts the timer and returns the ring.
 */
import { clock } from '../../platform/clock/Clock';
import { Shape } from '../../platform/controls/Shape';
import { stage } from '../../platform/stage/Stage';
import type { OwnRecord } from '../../defs/protocol/battleMessages';
import { PickAnimeUI } from '../../ui/zel';
import { middleOfMap, showOverFight } from '../../widgets/overFight';

const STEP = { ms: 100, degrees: 18 };
const START = -90;
/**
 * Full after 360 / 18 = 20 steps, or 2 seconds. Steps 21 and 22 show the raised count, and step 23
 * destroys the ring.
 */
const FULL = START + 360;
/** The finished ring stays for this many steps. */
const STAYS = 2;
const BELOW_MIDDLE = 150;
const CHESTS = 9;

/** Closes around a hand while the player opens a chest. */
export class PickRing extends PickAnimeUI {
  private readonly sector = new Shape();
  private angle = START;
  private record: OwnRecord = {};

  static show(record: OwnRecord): PickRing {
    const ring = new PickRing();
    ring.mouseEnabled = false;
    showOverFight(ring, {
      x: (stage.width - ring.width) / 2,
      y: middleOfMap() + BELOW_MIDDLE - ring.height / 2,
    });
    ring.start(record);
    return ring;
  }

  private start(record: OwnRecord): void {
    this.record = record;
    this.m_img_Circle.mask = this.sector;
    this.showCount(0);
    clock.timers.loop(STEP.ms, this, this.grow);
  }

  private grow(): void {
    this.angle += STEP.degrees;
    if (this.angle <= FULL) this.paint();
    else if (this.angle <= FULL + STAYS * STEP.degrees) this.showCount(1);
    else this.destroy();
  }

  private paint(): void {
    // The sector is drawn anew from START each time, so the old one is cleared first.
    const radius = this.m_img_Circle.width / 2;
    const pie = { form: 'pie', x: radius, y: radius, radius, start: START, end: this.angle } as const;
    this.sector.clear().paint(pie, { fill: { colour: 0xffffff } });
  }

  private showCount(more: number): void {
    const { pickedNum, pickMax } = this.record;
    // With 3 of 10 picked it reads 3/10, then 4/10; the record itself is not changed. A pickMax
    // that is absent or 0 counts as 9.
    this.m_txt_Extra.text = `${(pickedNum ?? 0) + more}/${pickMax || CHESTS}`;
  }
}
