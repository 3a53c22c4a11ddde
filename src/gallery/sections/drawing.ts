/*
 * Lays out one gallery page of the drawing features: filled shapes, masks, node effects and text
 * styles. Shapes are wrapped in a small node class so that they can be placed, and used as masks,
 * like other nodes. The remaining blocks loop over tables of properties, one sample per entry, so
 * a new sample is a new entry as long as the row still has room.
 */
import { Label } from '../../platform/controls/Label';
import { Picture } from '../../platform/controls/Picture';
import type { Outline, ShapePiece } from '../../platform/draw/pieces';
import { StageNode } from '../../platform/node/StageNode';
import { heading, note, put, type Section, surface, wear } from '../parts';

/** A node that shows one shape. */
class Shape extends StageNode {
  constructor(readonly piece: ShapePiece) {
    super();
  }

  /**
   * Overrides what the node offers for drawing with its single piece; the array is new at each
   * read, but the piece in it stays the same object.
   */
  override get pieces(): readonly ShapePiece[] {
    return [this.piece];
  }
}

/**
 * The piece sits at the node's origin, so its place on the page comes from put alone. Entries of
 * rest are spread last and add a line or a hole, or replace a default.
 */
const filled = (outline: Outline, colour: number, rest: Partial<ShapePiece> = {}): Shape =>
  new Shape({ kind: 'shape', x: 0, y: 0, outline, fill: { colour }, ...rest });

/** Shapes, masks, grey and light: what controls are made of. */
export const drawing: Section = {
  name: '绘制',
  build(page) {
    heading(page, 10, 'Shapes');
    const line = { colour: 0xffe9ae, width: 3 };
    put(page, filled({ form: 'rectangle', x: 0, y: 0, width: 90, height: 70 }, 0x5d50a8), 20, 50);
    put(
      page,
      filled({ form: 'rectangle', x: 0, y: 0, width: 90, height: 70, radius: 20 }, 0x5d50a8, { line }),
      130,
      50,
    );
    put(page, filled({ form: 'circle', x: 40, y: 35, radius: 35 }, 0xe8602a), 240, 50);
    put(page, filled({ form: 'pie', x: 40, y: 35, radius: 35, start: -90, end: 150 }, 0x37bdbb), 330, 50);
    // Twenty numbers are ten points, x at even and y at odd indexes, around the centre (40, 38).
    // Points are 36 degrees apart, starting straight up, and switch between radius 38 and 16.
    // Indexes 0 and 1 give the tip (40, 0); 2 and 3 give the inner corner near (49.4, 25.1).
    const star = Array.from({ length: 20 }, (_, i) => {
      const radius = i % 4 < 2 ? 38 : 16;
      const angle = (Math.floor(i / 2) * Math.PI) / 5 - Math.PI / 2;
      return i % 2 === 0 ? 40 + Math.cos(angle) * radius : 38 + Math.sin(angle) * radius;
    });
    put(page, filled({ form: 'polygon', points: star }, 0xffd476, { line }), 420, 50);
    // Centred in the rectangle of 90 by 70, which leaves an even frame around it.
    const hole: Outline = { form: 'circle', x: 45, y: 35, radius: 22 };
    put(page, filled({ form: 'rectangle', x: 0, y: 0, width: 90, height: 70 }, 0x000000, { hole }), 520, 50);

    heading(page, 140, 'Masks: picture, shape, rectangle, clipping');
    // The order follows the heading; the undefined entry stands for the box that clips at its own
    // bounds instead of using a mask.
    const masks: (StageNode | undefined)[] = [
      Object.assign(new Picture(), { ...wear('radio'), width: 100, height: 300 }),
      filled({ form: 'pie', x: 50, y: 50, radius: 60, start: -90, end: 200 }, 0xffffff),
      filled({ form: 'rectangle', x: 10, y: 10, width: 60, height: 80 }, 0xffffff),
      undefined,
    ];
    for (const [i, mask] of masks.entries()) {
      const box = put(page, new StageNode(), 30 + i * 150, 180);
      box.setSize(100, 100);
      // Larger than its box of 100 by 100, so that there is something to cut off in the clipped
      // sample too.
      surface(box, 'buttonEmber', 0, 0, 130, 130);
      put(box, new Label('月夜余烬'), 10, 40, { stroke: 5 });
      if (mask) box.mask = mask;
      else box.clips = true;
    }

    heading(page, 310, 'Grey, disabled, transparent, additive, turned, mirrored');
    const looks: Partial<StageNode>[] = [
      {},
      { gray: true },
      { disabled: true },
      { alpha: 0.5 },
      { blendMode: 'lighter' },
      { rotation: 20 },
      { scaleX: -1 },
      { skewX: 20, scaleY: 0.8 },
    ];
    for (const [i, look] of looks.entries()) {
      // The pivot is the middle of the 60 by 60 box, so turning and mirroring happen about its
      // centre and the sample does not swing into its neighbour.
      const box = put(page, new StageNode(), 50 + i * 76, 390, { pivotX: 30, pivotY: 30, ...look });
      box.setSize(60, 60);
      surface(box, 'close', 0, 0, 60, 60);
      put(box, new Label(i + 1), 22, 18, { stroke: 4 });
    }

    heading(page, 450, 'Texts');
    const texts: [string, Partial<Label>][] = [
      ['标题 Title 0123', { fontSize: 32, stroke: 6, strokeColor: '#2a1445' }],
      ['正文 body text, 22', { bold: false }],
      ['下划线 underlined', { underline: true, underlineColor: '#fb8738', color: '#7fe6e0' }],
      ['斜体 italic gypq', { italic: true }],
      ['第一行\n第二行 is longer\n第三行', { align: 'center', leading: 8 }],
      ['右对齐\nto the right', { align: 'right' }],
    ];
    for (const [i, [text, look]] of texts.entries()) {
      // Two columns, filled row by row: text 3 stands at x 330 and y 546.
      put(page, new Label(text), 20 + (i % 2) * 310, 490 + Math.floor(i / 2) * 56, look);
    }
    note(page, 20, 720, 'Plain 16: 角标 caption under icons, the smallest size in use. 1280/96');
  },
};
