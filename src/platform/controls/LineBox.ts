import { Box } from './Box';
import { type CrossAlign, lineUp, widest } from './rows';

/** A box that lines up its children, at once after every change. */
export abstract class LineBox extends Box {
  private _space = 0;
  private _align: CrossAlign = '';
  private arranging = false;

  /** True from left to right, false from top to bottom. */
  protected abstract get across(): boolean;

  /** Room between two children. */
  get space(): number {
    return this._space;
  }
  set space(space: number) {
    if (space === this._space) return;
    this._space = space;
    this.childrenChanged();
  }

  /** Where the children stand beside the line; unset leaves them where they are. */
  get align(): CrossAlign {
    return this._align;
  }
  set align(align: CrossAlign) {
    if (align === this._align) return;
    this._align = align;
    this.childrenChanged();
  }

  protected override childrenChanged(): void {
    if (this.arranging) return;
    this.arrange();
    super.childrenChanged();
  }

  protected override resized(): void {
    super.resized();
    this.arrange();
  }

  /** While children move into line, the box must not measure itself after each one. */
  protected override contentChanged(): void {
    if (!this.arranging) super.contentChanged();
  }

  protected arrange(): void {
    if (this.arranging) return;
    this.arranging = true;
    const { across, children } = this;
    const sizeIsSet = across ? this.heightIsSet : this.widthIsSet;
    const room = sizeIsSet ? (across ? this.height : this.width) : widest(children, across);
    lineUp(children, across, this._space, this._align, room);
    this.arranging = false;
  }
}
