/*
 * Lays a button out as a face at the left, centred in the height, and a caption that gets the
 * remaining width. `measure` adds up the same face, gap and caption, so the natural size matches
 * what `addPieces` draws.
 */
import type { Piece } from '../draw/pieces';
import { Button, ButtonState } from './Button';
import { theme } from './theme';

/** A mark with its caption at the right. The room around it takes taps too. */
export abstract class MarkButton extends Button {
  constructor() {
    super();
    this.caption.restyle({ align: 'left', stroke: 0 });
    this.hitArea = {
      contains: (x, y) => {
        // Worked out at each hit, so it follows a changed size. A height of 40 with a
        // `touchHeight` of 60 gives 10 on all four sides; a taller button gets 0 and never
        // shrinks.
        const border = Math.max(0, (theme.check.touchHeight - this.height) / 2);
        return x >= -border && x < this.width + border && y >= -border && y < this.height + border;
      },
    };
  }

  protected override get usualLabelSize(): number {
    return theme.text.size;
  }

  protected override addPieces(pieces: Piece[], width: number, height: number): void {
    const { face, caption } = this;
    // Selected wins over pressed, so a selected mark looks the same while held.
    const state = this.selected ? ButtonState.down : this.pressed ? ButtonState.over : ButtonState.up;
    if (face.loaded) {
      const y = (height - face.height) / 2;
      // A face with fewer states shows its last one instead of a state it lacks.
      pieces.push(face.draw(0, y, face.width, face.height, Math.min(state, face.states - 1)));
    }
    if (caption.empty) return;
    const x = face.width + theme.check.gap;
    pieces.push(caption.draw(x, 0, width - x, height, this.labelSize, state));
  }

  protected override measure(): void {
    const { face, caption } = this;
    const text = caption.empty ? 0 : theme.check.gap + caption.width(this.labelSize);
    this.measuredWidth = face.width + text;
    this.measuredHeight = Math.max(face.height, caption.empty ? 0 : this.labelSize);
  }
}
