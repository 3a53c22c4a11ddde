import { clock } from '../../../platform/clock/Clock';
import type { Entity } from '../../../core/ecs/Entity';
import { CpType } from '../../../defs/enums/world';
import { NameBarBaseUI } from '../../../ui/zel';
import type { CRole } from '../role/CRole';
import { isOwn } from '../role/sideOf';
import type { BarNames, NameBar } from './NameBar';
import { hpShare, placeOver, showValues } from './overRole';

const SHOWN = 3000;

/** A shield keeps companions whole, but the player wants to see that they are hit. */
const isHurt = (role: CRole): boolean => hpShare(role) < 1 || (isOwn(role) && role.hp2 < role.maxHp2Fight);

/** The bar of a monster or a follower. It is seen for a while after every hurt. */
export class NameBarBase extends NameBarBaseUI implements NameBar {
  static readonly PNAME = 'NameBarBase';
  m_exInfo: BarNames | undefined = undefined;
  /** When its health last lay on somebody who matters more. */
  hiddenAt = -Infinity;
  /** False for one monster of many, and for heroes who have the name of their leader. */
  mayHaveName = true;

  override onEnable(): void {
    placeOver(this);
  }

  updateNameViewShow(target: Entity): void {
    const role = target.getComponent<CRole>(CpType.Role);
    if (!role) return;
    showValues(this, role);
    // The name waits until `thinOutNames` has found room for it.
    if (!this.visible) this.m_txt_Name.parent!.alpha = 0;
    this.visible = isHurt(role);
    // The bar of whoever has fallen is removed when his body has faded. Till then it must not hide those who fight.
    this.alpha = role.hp > 0 ? 1 : 0;
    if (this.visible) clock.timers.once(SHOWN, this, this.hideBar);
  }

  rest(): void {
    clock.timers.clear(this, this.hideBar);
    this.m_bar_Hp.value = 0;
  }

  private hideBar(): void {
    this.visible = false;
  }
}
