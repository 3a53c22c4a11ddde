/*
 * Makes a tap on a hero in the bar send heroChange to the other player's model, and adds the class
 * to the Parts type.
 */
import { exeCmd } from '../../core/model/commands';
import { cmdID as otherCmd } from '../../defs/models/enemyManagerEntity';
import { HeroItem } from '../hud/HeroItem';

declare module '../../ui/Parts' {
  interface Parts {
    HeroItemOther: HeroItemOther;
  }
}

/** A hero in the bar of another player. */
export class HeroItemOther extends HeroItem {
  protected override select(index: number): void {
    exeCmd(otherCmd.heroChange, { index });
  }
}
