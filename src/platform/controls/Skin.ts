import type { PicturePiece } from '../draw/pieces';
import { files } from '../files/Files';
import type { Texture } from '../files/Texture';
import { parseGrid } from '../node/StageNode';

/** States already cut from their picture, by picture and number of states. */
const cuts = new WeakMap<Texture, Map<number, Texture[]>>();

function statesOf(texture: Texture, count: number): Texture[] {
  let byCount = cuts.get(texture);
  if (!byCount) cuts.set(texture, (byCount = new Map()));
  let states = byCount.get(count);
  if (!states) {
    const [x, y, width, height] = texture.frame;
    const part = height / count;
    states = Array.from({ length: count }, (_, i) => ({
      page: texture.page,
      frame: [x, y + i * part, width, part],
      width: texture.width,
      height: texture.height / count,
    }));
    byCount.set(count, states);
  }
  return states;
}

/** Path of the moving part that belongs to a track: "task.png" and "task_bar.png". */
export function barSkin(track: string): string {
  return track.replace(/(?=\.\w+$)/, '_bar');
}

/** Path of the sign for more content below, which belongs to the track of a scroll bar. */
export function moreSkin(track: string): string {
  return track.replace(/(?=\.\w+$)/, '_more');
}

/** The picture that a control wears: loaded by path, cut into states, stretched by its grid. */
export class Skin {
  private _path = '';
  private _grid = '';
  private _states = 1;
  private texture: Texture | undefined;
  private readonly piece: PicturePiece = {
    kind: 'picture',
    texture: undefined,
    x: 0,
    y: 0,
    width: 0,
    height: 0,
    grid: undefined,
    keepsPlace: true,
  };

  /** `changed` is called when the picture or its way of drawing is another. */
  constructor(private readonly changed: () => void) {}

  get path(): string {
    return this._path;
  }
  set path(path: string) {
    path ??= '';
    if (path === this._path) return;
    this._path = path;
    this.show(path ? files.texture(path) : undefined);
    if (path && !this.texture) this.load(path);
  }

  private load(path: string): void {
    files.load<Texture>(path, (texture) => {
      if (path === this._path) this.show(texture);
    });
  }

  /** Corners that keep their size when the picture is stretched: "top,right,bottom,left". */
  get grid(): string {
    return this._grid;
  }
  set grid(grid: string) {
    grid ??= '';
    if (grid === this._grid) return;
    this._grid = grid;
    this.piece.grid = this._grid ? parseGrid(this._grid) : undefined;
    this.changed();
  }

  /** Number of states that the picture holds, one below the other. */
  get states(): number {
    return this._states;
  }
  set states(count: number) {
    this._states = Math.max(1, Math.floor(count) || 1);
    this.changed();
  }

  get loaded(): boolean {
    return this.texture !== undefined;
  }

  /** Size of one state. */
  get width(): number {
    return this.texture?.width ?? 0;
  }

  get height(): number {
    return (this.texture?.height ?? 0) / this._states;
  }

  /** Width of the two ends that are never stretched. */
  get endsWidth(): number {
    const { grid } = this.piece;
    return grid ? grid[1] + grid[3] : 0;
  }

  /** The piece that draws a state into a place; the same object each time. */
  draw(x: number, y: number, width: number, height: number, state = 0, tint = 0xffffff): PicturePiece {
    const { piece, texture } = this;
    piece.texture = texture && this._states > 1 ? statesOf(texture, this._states)[state] : texture;
    piece.x = x;
    piece.y = y;
    piece.width = Math.max(0, width);
    piece.height = Math.max(0, height);
    piece.tint = tint;
    return piece;
  }

  private show(texture: Texture | undefined): void {
    this.texture = texture;
    this.changed();
  }
}
