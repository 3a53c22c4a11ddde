import { type Batch, type Batcher, type BLEND_MODES, Texture } from 'pixi.js';
import type { NodeView } from './NodeView';

/** Red and blue change places: the card wants the colour's bytes in the other order. */
export const cardColour = (colour: number): number =>
  ((colour & 0xff) << 16) | (colour & 0xff00) | ((colour >> 16) & 0xff);

export const WHITE = 0xffffff;

/** Something that goes to the graphics card in one batch with its neighbours. */
abstract class Element {
  readonly batcherName = 'pieces';
  readonly topology = 'triangle-list';
  texture: Texture = Texture.WHITE;
  /** In the card's order of bytes. */
  tint = WHITE;
  alpha = 1;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  declare _batcher: Batcher;
  declare _batch: Batch;

  constructor(readonly view: NodeView) {}

  get blendMode(): BLEND_MODES {
    return this.view.groupBlendMode;
  }
}

/** A rectangle of a picture. */
export class Quad extends Element {
  readonly packAsQuad = true;
  readonly attributeSize = 4;
  readonly indexSize = 6;
  readonly bounds = { minX: 0, minY: 0, maxX: 0, maxY: 0 };
  /** Texts stand on whole pixels of the display, or they would be soft. */
  sharp = false;
  left = 0;
  top = 0;
  right = 1;
  bottom = 1;

  place(x: number, y: number, width: number, height: number): void {
    const { bounds } = this;
    bounds.minX = x;
    bounds.minY = y;
    bounds.maxX = x + width;
    bounds.maxY = y + height;
  }

  /** Chooses the part of the picture, as fractions of its size. */
  cut(left: number, top: number, right: number, bottom: number): void {
    this.left = left;
    this.top = top;
    this.right = right;
    this.bottom = bottom;
  }
}

/** Triangles, each corner with its place in the picture. */
export class Mesh extends Element {
  readonly packAsQuad = false;
  readonly attributeOffset = 0;
  readonly indexOffset = 0;
  positions: number[] | Float32Array = [];
  uvs: number[] | Float32Array = [];
  indices: number[] | Uint16Array = [];

  get attributeSize(): number {
    return this.positions.length / 2;
  }

  get indexSize(): number {
    return this.indices.length;
  }
}

/** The elements of one node. They are kept from one drawing to the next, so that a change is numbers only. */
export class Elements {
  readonly list: (Quad | Mesh)[] = [];
  private count = 0;
  private changed = false;

  constructor(private readonly view: NodeView) {}

  get length(): number {
    return this.count;
  }

  /** How large a design pixel of the node is on the stage. */
  get scale(): number {
    const { a, b } = this.view.groupTransform;
    return Math.hypot(a, b);
  }

  begin(): void {
    this.count = 0;
    this.changed = false;
  }

  quad(texture: Texture): Quad {
    const old = this.list[this.count];
    return this.take(old?.packAsQuad ? old : new Quad(this.view), texture);
  }

  mesh(texture: Texture): Mesh {
    const old = this.list[this.count];
    return this.take(old && !old.packAsQuad ? old : new Mesh(this.view), texture);
  }

  /** To be called when an element needs more or less room than before. */
  resized(): void {
    this.changed = true;
  }

  /** True when the batches no longer fit. */
  end(): boolean {
    if (this.list.length > this.count) {
      this.list.length = this.count;
      this.changed = true;
    }
    return this.changed;
  }

  private take<T extends Quad | Mesh>(element: T, texture: Texture): T {
    if (element !== this.list[this.count]) {
      this.list[this.count] = element;
      this.changed = true;
    }
    this.count++;
    if (element.texture !== texture) {
      if (!this.changed) this.changed = !element._batcher.checkAndUpdateTexture(element, texture);
      element.texture = texture;
    }
    return element;
  }
}
