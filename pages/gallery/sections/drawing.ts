/*
 * Shows what the platform can draw: shapes, masks, looks of whole nodes and styles of text, each
 * group as a row or grid of samples. The tables give an outline or properties for each sample, and
 * `build` turns them into nodes. Tables of plain values are shared between builds, whereas the
 * masks are nodes and are made anew each time.
 */
import { Label } from '../../../src/platform/controls/Label';
import { Picture } from '../../../src/platform/controls/Picture';
import { Shape, type ShapeLook } from '../../../src/platform/controls/Shape';
import type { Outline } from '../../../src/platform/draw/pieces';
import { StageNode } from '../../../src/platform/node/StageNode';
import { heading, picture, put, type Section, wear } from '../parts';

const LINE = { colour: 0xffe9ae, width: 3 };

/**
 * Goes round the centre in equal steps, with the far and the near radius in turn, starting at the
 * top. Adding `far` to both coordinates keeps the outline from going below zero. For `star(5, 38,
 * 16)` the step is 36 degrees: the first corner is 38, 0 and the second about 47.4, 25.1.
 */
function star(points: number, far: number, near: number): Outline {
  const corners: number[] = [];
  for (let i = 0; i < points * 2; i++) {
    const radius = i % 2 === 0 ? far : near;
    const angle = (i * Math.PI) / points - Math.PI / 2;
    corners.push(far + Math.cos(angle) * radius, far + Math.sin(angle) * radius);
  }
  return { form: 'polygon', points: corners };
}

const SHAPES: readonly [Outline, ShapeLook][] = [
  [{ form: 'rectangle', x: 0, y: 0, width: 84, height: 70 }, { fill: { colour: 0x5d50a8 } }],
  [
    { form: 'rectangle', x: 0, y: 0, width: 84, height: 70, radius: 20 },
    { fill: { colour: 0x5d50a8 }, line: LINE },
  ],
  [{ form: 'circle', x: 42, y: 35, radius: 35 }, { fill: { colour: 0xe8602a } }],
  [{ form: 'pie', x: 42, y: 35, radius: 35, start: -90, end: 150 }, { fill: { colour: 0x37bdbb } }],
  [star(5, 38, 16), { fill: { colour: 0xffd476 }, line: LINE }],
  [
    { form: 'rectangle', x: 0, y: 0, width: 84, height: 70 },
    { fill: { colour: 0, alpha: 0.45 }, hole: { form: 'circle', x: 42, y: 35, radius: 22 } },
  ],
];

/**
 * A function for two reasons: each build needs masks of its own, since the old page is destroyed,
 * and `filled` is declared further down, so it could not be read yet while the file is loading. An
 * entry without a mask stands for clipping by the box itself.
 */
const masks = (): [string, StageNode | undefined][] => [
  ['picture', Object.assign(new Picture(), wear('maskRound'))],
  ['stretched', Object.assign(new Picture(), { ...wear('maskSquare'), width: 100, height: 64, y: 18 })],
  ['pie', new Shape().paint({ form: 'pie', x: 50, y: 50, radius: 60, start: -90, end: 200 }, filled)],
  ['rectangle', new Shape().paint({ form: 'rectangle', x: 14, y: 14, width: 72, height: 72 }, filled)],
  ['clipped', undefined],
];
/** Clips as lists do that have more below. */
class Soft extends StageNode {
  override get softBottom(): number {
    return 24;
  }
}
const filled = { fill: { colour: 0xffffff } };

const LOOKS: readonly [string, Partial<StageNode>][] = [
  ['plain', {}],
  ['gray', { gray: true }],
  ['alpha', { alpha: 0.5 }],
  ['lighter', { blendMode: 'lighter' }],
  ['turned', { rotation: 20 }],
  ['mirrored', { scaleX: -1 }],
  ['skewed', { skewX: 20 }],
];

const TEXTS: readonly [string, Partial<Label>][] = [
  ['标题 Title 0123', { fontSize: 32, stroke: 6, strokeColor: '#c6842c' }],
  ['正文 body text, 22', { bold: false }],
  ['下划线 underlined', { underline: true, underlineColor: '#fb8738', color: '#7fe6e0' }],
  ['斜体 italic gypq', { italic: true }],
  ['第一行\n第二行 is longer\n第三行', { align: 'center', leading: 8 }],
  ['右对齐\nto the right', { align: 'right', leading: 8 }],
];

/**
 * Here `x` is the middle of the caption, not its left edge: the label is 100 wide and starts 50
 * further left.
 */
function caption(page: StageNode, x: number, y: number, text: string): void {
  put(page, new Label(text), x - 50, y, {
    fontSize: 16,
    bold: false,
    color: '#cdc7f2',
    align: 'center',
    width: 100,
  });
}

/** Shapes, masks, grey and light: what controls are made of. */
export const drawing: Section = {
  name: '绘制',
  build(page) {
    heading(page, 8, 'Shapes');
    for (const [i, [outline, look]] of SHAPES.entries()) {
      // Shapes of 84 stand 104 apart, so the sixth begins at 538 and still ends within the page.
      put(page, new Shape().paint(outline, look), 18 + i * 104, 44, { name: `shape${i}` });
    }

    heading(page, 134, 'Masks');
    for (const [i, [name, mask]] of masks().entries()) {
      const box = put(page, mask ? new StageNode() : new Soft(), 20 + i * 125, 172, { name });
      box.setSize(100, 100);
      // Larger than its box of 100, so that there is something for the mask or the clipping to cut
      // away.
      picture(box, 'paper', 0, 0, 140, 140);
      put(box, new Label('Ardelune'), 4, 36, { stroke: 5 });
      if (mask) box.mask = mask;
      else box.clips = true;
      // The boxes are 100 wide and start at 20, hence 70 for the middle of the first.
      caption(page, 70 + i * 125, 280, name);
    }

    heading(page, 316, 'Looks');
    for (const [i, [name, look]] of LOOKS.entries()) {
      // The pivot is the middle of the 72 by 72 box, so that turning, mirroring and skewing leave
      // it over its caption, which uses the same x. The look comes last and may override the rest.
      const box = put(page, new StageNode(), 56 + i * 88, 392, { name, pivotX: 36, pivotY: 36, ...look });
      box.setSize(72, 72);
      picture(box, 'hudBoss', 0, 0, 72, 72);
      put(box, new Label(i + 1), 4, 2, { stroke: 4, fontSize: 18 });
      caption(page, 56 + i * 88, 436, name);
    }

    heading(page, 472, 'Texts');
    for (const [i, [text, look]] of TEXTS.entries()) {
      // Two columns with rows of 54: the fourth text, i = 3, stands at 330, 564.
      put(page, new Label(text), 20 + (i % 2) * 310, 510 + Math.floor(i / 2) * 54, look);
    }
  },
};
