/*
 * Checks what PieceWriter makes of single pieces: when it asks for smaller copies of a page, when
 * a crescent fills in for a late picture, and that a shape without triangles adds no element.
 * Pages and views are bare objects with just the members that the piece at hand reaches, so a
 * writer that reads more of them needs more here.
 */
import { earcut } from 'pixi.js';
import { expect, test, vi } from 'vitest';
import { clock } from '../../clock/Clock';
import type { Page, Texture } from '../../files/Texture';
import { PieceWriter } from './drawPieces';
import { Elements } from './elements';
import type { NodeView } from './NodeView';
import type { Pages } from './Pages';
import type { TextSheets } from './TextSheets';

/** There is no graphics card. */
vi.mock('pixi.js', () => ({ Texture: {}, buildLine: vi.fn(), earcut: vi.fn(() => [0, 1, 2]) }));

const SIDE = 400;

// The first three pictures are 200 wide, half their frame, so the limit is 100 on the stage: 60 *
// 1 and 200 * 0.3 fall below it, 150 does not. The last has a frame of 100 on a page of 400, so it
// is not alone there.
test.each([
  { what: 'a large picture in a small place', width: 60, scale: 1, side: SIDE, isFine: true },
  { what: 'one on a node that is shown small', width: 200, scale: 0.3, side: SIDE, isFine: true },
  { what: 'one in about its own size', width: 150, scale: 1, side: SIDE, isFine: false },
  { what: 'one that shares its page', width: 10, scale: 1, side: 100, isFine: false },
])('$what has smaller copies: $isFine', ({ width, scale, side, isFine }) => {
  const refined: Page[] = [];
  const pages = {
    get: () => ({ texture: { width: SIDE, height: SIDE } }),
    strength: () => 1,
    refine: (page: Page) => refined.push(page),
  } as unknown as Pages;
  const page: Page = { path: 'cup.png', source: undefined };
  const texture: Texture = { page, frame: [0, 0, side, side], width: side / 2, height: side / 2 };
  const elements = new Elements({ groupTransform: { a: scale, b: 0 } } as NodeView);
  const writer = new PieceWriter(pages, {} as TextSheets);
  writer.write({ kind: 'picture', texture, x: 0, y: 0, width, height: width }, elements);
  expect(refined).toEqual(isFine ? [page] : []);
});

// The crescent shows once the wait exceeds MISSED_AFTER, if the piece keeps its place and its
// shorter side is at least 110; 60 is too short.
test.each([
  { what: 'a large picture that is late', ago: 300, keepsPlace: true, width: 200, stands: true },
  { what: 'one that has just been asked for', ago: 50, keepsPlace: true, width: 200, stands: false },
  { what: 'an icon', ago: 300, keepsPlace: true, width: 60, stands: false },
  { what: 'the ground of a fight', ago: 300, keepsPlace: false, width: 200, stands: false },
])('a crescent keeps the place of $what: $stands', ({ ago, keepsPlace, width, stands }) => {
  const pages = { get: () => undefined } as unknown as Pages;
  const page: Page = { path: 'hall.png', source: undefined, wantedAt: clock.now - ago };
  const texture: Texture = { page, frame: [0, 0, SIDE, SIDE], width: SIDE, height: SIDE };
  const elements = new Elements({} as NodeView);
  const writer = new PieceWriter(pages, {} as TextSheets);
  writer.write({ kind: 'picture', texture, x: 0, y: 0, width, height: width, keepsPlace }, elements);
  expect(elements.length > 0).toBe(stands);
});

test('a sector of 0 degrees, which has no triangles, leaves nothing to draw', () => {
  // The mock otherwise returns one triangle. With none, the writer must return before it takes a
  // mesh, or the length would be 1.
  vi.mocked(earcut).mockReturnValueOnce([]);
  const elements = new Elements({} as NodeView);
  const outline = { form: 'pie', x: 0, y: 0, radius: 50, start: 0, end: 0 } as const;
  const piece = { kind: 'shape', x: 0, y: 0, outline, fill: { colour: 0 } } as const;
  new PieceWriter({} as Pages, {} as TextSheets).write(piece, elements);
  expect(elements).toHaveLength(0);
});
