import { ResFolder, ResType } from '../../../defs/consts/resources';
import { getResPath } from '../../../defs/util/resPath';
import { clock } from '../../../platform/clock/Clock';
import { ItemData } from '../../../rules/item/ItemData';
import type { Animation } from '../../../widgets/anim/Animation';
import { playAniAndHide } from '../../../widgets/anim/playAniAndHide';
import { ItemIcon } from '../../../widgets/item/ItemIcon';
import { showItem } from '../shared/items';

const STEP = 100;

/** Uncovers prizes one after the other, each with a flash. */
export class Reveal {
  constructor(
    private readonly slots: readonly ItemIcon[],
    private readonly flashes: readonly Animation[],
  ) {}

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
