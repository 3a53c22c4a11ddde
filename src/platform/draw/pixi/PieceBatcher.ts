/*
 * Packs quads and meshes into six numbers a corner for the shared piece shader. Transform, opacity
 * and grey of the view are worked into the corners here, so elements of different views can share
 * a batch. Floats and words look at the same buffer, which lets colour and marks keep their exact
 * bits.
 */
import { BatchGeometry, Batcher, type BatcherOptions, ExtensionType } from 'pixi.js';
import type { Mesh, Quad } from './elements';
import { GREY, pieceShader, SHARP } from './PieceShader';

/** Floats per corner: place, place in the picture, colour, marks. */
const CORNER = 6;

/** Writes the corners of elements into the buffer that the graphics card reads. */
export class PieceBatcher extends Batcher {
  static readonly extension = { type: [ExtensionType.Batcher], name: 'pieces' };

  readonly name = 'pieces';
  readonly geometry = new BatchGeometry();
  readonly shader;
  protected readonly vertexSize = CORNER;

  constructor(options: BatcherOptions) {
    const shader = pieceShader(options.maxTextures);
    // The shader's last place belongs to the mask: of 16 places a batch may fill 15, or its
    // pictures would collide with the mask's.
    super({ ...options, maxTextures: shader.pictures });
    this.shader = shader;
  }

  override packQuadAttributes(
    quad: Quad,
    floats: Float32Array,
    words: Uint32Array,
    at: number,
    picture: number,
  ): void {
    const { view, bounds, left, top, right, bottom } = quad;
    const { a, b, c, d, tx, ty } = view.groupTransform;
    const { minX, minY, maxX, maxY } = bounds;
    // Opacity fills the byte above the tint's 24 bits: 0.5 * 1 * 255 is 127.5, of which the shift
    // keeps 127.
    const colour = quad.tint | ((view.groupAlpha * quad.alpha * 255) << 24);
    const sharp = quad.sharp && a === 1 && d === 1 && b === 0 ? SHARP : 0;
    // The picture's number takes the upper half, grey and sharpness the lower: grey 4 and sharp
    // give 8 + 1 = 9, from which the shader gets grey back as floor(9 / 2).
    const marks = (picture << 16) | (view.grey * GREY) | sharp;

    // The corners go round from top left to bottom left, as the library's indices for a quad
    // expect.
    floats[at] = a * minX + c * minY + tx;
    floats[at + 1] = b * minX + d * minY + ty;
    floats[at + 2] = left;
    floats[at + 3] = top;
    words[at + 4] = colour;
    words[at + 5] = marks;

    floats[at + 6] = a * maxX + c * minY + tx;
    floats[at + 7] = b * maxX + d * minY + ty;
    floats[at + 8] = right;
    floats[at + 9] = top;
    words[at + 10] = colour;
    words[at + 11] = marks;

    floats[at + 12] = a * maxX + c * maxY + tx;
    floats[at + 13] = b * maxX + d * maxY + ty;
    floats[at + 14] = right;
    floats[at + 15] = bottom;
    words[at + 16] = colour;
    words[at + 17] = marks;

    floats[at + 18] = a * minX + c * maxY + tx;
    floats[at + 19] = b * minX + d * maxY + ty;
    floats[at + 20] = left;
    floats[at + 21] = bottom;
    words[at + 22] = colour;
    words[at + 23] = marks;
  }

  override packAttributes(
    mesh: Mesh,
    floats: Float32Array,
    words: Uint32Array,
    start: number,
    picture: number,
  ): void {
    const { view, positions, uvs } = mesh;
    const { a, b, c, d, tx, ty } = view.groupTransform;
    const colour = mesh.tint | ((view.groupAlpha * mesh.alpha * 255) << 24);
    const marks = (picture << 16) | (view.grey * GREY);
    // Places and picture points come in pairs: the third corner reads from 4 and writes from start
    // + 12.
    for (let i = 0, at = start; i < positions.length; i += 2, at += CORNER) {
      const x = positions[i];
      const y = positions[i + 1];
      floats[at] = a * x + c * y + tx;
      floats[at + 1] = b * x + d * y + ty;
      floats[at + 2] = uvs[i];
      floats[at + 3] = uvs[i + 1];
      words[at + 4] = colour;
      words[at + 5] = marks;
    }
  }
}
