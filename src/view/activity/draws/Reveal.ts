import { ResFolder, ResType } from '../../../defs/consts/resources';
import { getResPath } from '../../../defs/util/resPath';
import { clock } from '../../../platform/clock/Clock';
import type { Point } from '../../../platform/node/geometry';
import { ItemData } from '../../../rules/item/ItemData';
import type { Animation } from '../../../widgets/anim/Animation';
import { playAniAndHide } from '../../../widgets/anim/playAniAndHide';
import { ItemIcon } from '../../../widgets/item/ItemIcon';
import { showItem } from '../shared/items';

const STEP = 100;
const IN_LINE = 5;
/** From one slot to the next; a prize's name stands between the lines. */
const PITCH = { x: 106, y: 126 };

/** Uncovers prizes one after the other, each with a flash. */
export class Reveal {
  constructor(
    private readonly slots: readonly ItemIcon[],
    private readonly flashes: readonly Animation[],
  ) {}

  /** Puts so many slots, and their flashes, around a point. */
  gather(count: number, middle: Point): void {
    const used = this.slots.slice(0, count);
    const lines = Math.ceil(used.length / IN_LINE);
    used.forEach((slot, i) => {
      const line = Math.floor(i / IN_LINE);
      const inLine = Math.min(IN_LINE, used.length - line * IN_LINE);
      const x = middle.x + ((i % IN_LINE) - (inLine - 1) / 2) * PITCH.x;
      const y = middle.y + (line - (lines - 1) / 2) * PITCH.y;
      slot.moveTo(x - (slot.width * slot.scaleX) / 2, y - (slot.height * slot.scaleY) / 2);
      this.flashes[i].moveTo(x, y);
    });
  }

  /** `done` is called with the last prize. Prizes beyond the slots are not shown. */
  start(prizes: readonly ItemData[], done: () => void): void {
    this.stop();
    const cover = new ItemData();
    cover.m_bg = getResPath(ResType.rt_commRes, 'qu_mark1', ResFolder.comm2);
    this.slots.forEach((slot, i) => {
      const prize = prizes.at(i);
      slot.visible = Boolean(prize?.itemId);
      if (!slot.visible) return;
      slot.dataChanged(null, cover);
      const flash = (): void => playAniAndHide(this.flashes[i]);
      if (i === 0) flash();
      else clock.timers.once(STEP * i, this, flash);
      clock.timers.once(STEP * (i + 1), this, () => showItem(slot, prize!));
    });
    if (prizes.length > 0) clock.timers.once(STEP * Math.min(prizes.length, this.slots.length), this, done);
  }

  stop(): void {
    clock.timers.clearAll(this);
  }
}
