import { LineBox } from './LineBox';

/** Lines up its children from left to right. */
export class HBox extends LineBox {
  protected get across(): boolean {
    return true;
  }
}
