import { Screen } from './Screen';

/** A full screen, a part of one, or a list cell. */
export class BaseView extends Screen {
  constructor() {
    super();
    this.createChildren();
  }
}
