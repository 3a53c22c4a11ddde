import { Picture } from '../../platform/controls/Picture';

/** Scale of the dots on cells, tabs and menus, of which many show at once. */
export const SMALL_DOT = 0.75;

/** Tells the player that something waits behind a button. */
export class RedDot extends Picture {
  constructor() {
    super();
    this.skin = 'ui_comm1/ico_red.png';
  }
}
