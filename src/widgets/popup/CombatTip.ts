import type { Label } from '../../platform/controls/Label';
import { CombatTipUI } from '../../ui/zel';
import { playAniAndHide } from '../anim/playAniAndHide';
import { popUp, putAway } from '../controls/oneShot';
import { tm } from '../../rules/time/TimeManager';
import { enterLane } from './lane';

const MOST_STEPS = 5;
const STEP_MS = 180;
const STAY_MS = 800;

export interface CombatRise {
  /** Before the rise. */
  curCombat: number;
  addCombat: number;
}

/** Counts the combat power up, with the rise beside it. A newer one lies over those that still run. */
export class CombatTip extends CombatTipUI {
  static push(rise: CombatRise): void {
    const view = popUp(CombatTip);
    view.visible = true;
    // The header tells the same.
    enterLane(view, 'combat', () => (view.visible = false));
    view.play(rise);
  }

  play({ curCombat, addCombat }: CombatRise): void {
    const steps = Math.min(MOST_STEPS, addCombat);
    const step = Math.trunc(addCombat / steps);
    const show = (risen: number): void => {
      if (!this.destroyed) this.m_txt_Combat.text = curCombat + risen;
    };
    (this.childNamed('rise') as Label).text = `▲${addCombat}`;
    show(0);
    for (let i = 1; i <= steps; i++) tm.later(show, this, STEP_MS * i, [i < steps ? step * i : addCombat]);
    tm.later(() => putAway(this), this, STEP_MS * steps + STAY_MS);
    playAniAndHide(this.m_ani_Combat);
  }
}
