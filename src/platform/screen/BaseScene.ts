import { Screen } from './Screen';

/** A screen that carries a whole phase of the game. */
export class BaseScene extends Screen {
  constructor() {
    super();
    this.createChildren();
  }
}
