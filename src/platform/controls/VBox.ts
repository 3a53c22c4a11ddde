import { LineBox } from './LineBox';

/** Lines up its children from top to bottom. */
export class VBox extends LineBox {
  protected get across(): boolean {
    return false;
  }
}
