import { Picture } from '../../platform/controls/Picture';

/** Tells the player that something waits behind a button. */
export class RedDot extends Picture {
  constructor() {
    super();
    this.skin = 'ui_comm1/ico_red.png';
  }
}
