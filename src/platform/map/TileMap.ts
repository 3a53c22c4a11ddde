import { clock } from '../clock/Clock';
import { files } from '../files/Files';
import { StageNode } from '../node/StageNode';
import { layTiles, type Tile } from './Tile';
import { isTiledFile, type MapObject, type ObjectLayer, type TiledFile } from './TiledFile';

/** Sent by the map's sprite when every tile in view has its picture. */
export const TILES_DONE = 'allTextureDone';

/** A tile map seen through a viewport. Everything on it moves and scales with the ground. */
export class TileMap {
  /** The window on the map: it takes the taps. */
  readonly sprite = new StageNode();

  private readonly ground = new StageNode();
  private readonly containers = new Map<string, StageNode>();
  private file: TiledFile | undefined;
  private tiles: Tile[] = [];
  private left = 0;
  private top = 0;
  private raised = 0;
  private hiddenAbove = 0;
  private hiddenBelow = 0;
  private zoom = 1;
  private waiting = 0;
  private closed = false;

  constructor() {
    this.sprite.mouseEnabled = true;
    this.sprite.add(this.ground);
    this.ground.setSize(0, 0);
  }

  /** Reads a map file. `done` hears whether that worked; a closed map never calls it. */
  load(path: string, done: (loaded: boolean) => void): void {
    files.load(path, (file) => {
      if (this.closed) return;
      if (file !== undefined && !isTiledFile(file)) console.warn(`"${path}" is no map file`);
      if (isTiledFile(file)) this.build(path, file);
      done(this.file !== undefined);
    });
  }

  private build(path: string, file: TiledFile): void {
    this.file = file;
    this.ground.setSize(this.mapWidth, this.mapHeight);
    this.tiles = layTiles(path, file);
    for (const tile of this.tiles) this.ground.add(tile);
    this.show();
  }

  close(): void {
    this.closed = true;
    this.sprite.destroy();
  }

  get mapWidth(): number {
    return this.file ? this.file.width * this.file.tilewidth : 0;
  }

  get mapHeight(): number {
    return this.file ? this.file.height * this.file.tileheight : 0;
  }

  /** The paths of all pictures that the map is made of. */
  get pictures(): readonly string[] {
    return [...new Set(this.tiles.map((tile) => tile.texture.page.path))];
  }

  /** Every tile in view has its picture. */
  get hasGround(): boolean {
    return this.file !== undefined && this.tiles.every((tile) => tile.isLoaded || !tile.visible);
  }

  /** The object layer of a name. */
  layer(name: string): ObjectLayer | undefined {
    return this.file?.layers.find(
      (one): one is ObjectLayer => one.type === 'objectgroup' && one.name === name,
    );
  }

  object(layer: string, name: string): MapObject | undefined {
    return this.layer(layer)?.objects.find((one) => one.name === name);
  }

  /** A container above the tiles at the place of an object; it scrolls and scales with the map. */
  container(object: MapObject): StageNode {
    let container = this.containers.get(object.name);
    if (!container) {
      container = this.ground.add(new StageNode());
      container.moveTo(object.x, object.y);
      container.setSize(this.mapWidth, this.mapHeight);
      container.mouseThrough = true;
      container.zOrder = 1;
      this.containers.set(object.name, container);
    }
    return container;
  }

  get viewWidth(): number {
    return this.sprite.width;
  }

  get viewHeight(): number {
    return this.sprite.height;
  }

  setViewSize(width: number, height: number): void {
    this.sprite.setSize(width, height);
    this.show();
  }

  /** Puts a map point into the window's upper left corner, as far as the map reaches. */
  moveViewPort(x: number, y: number): void {
    const left = Math.round(x);
    const top = Math.round(y);
    if (left === this.left && top === this.top) return;
    this.left = left;
    this.top = top;
    this.show();
  }

  /** How much higher in the window everything is shown than where it was put. */
  protected set lift(pixels: number) {
    if (pixels === this.raised) return;
    this.raised = pixels;
    this.show();
  }

  /** So many pixels at the window's upper and lower edge are hidden by something else and need no ground. */
  protected hideEdges(above: number, below: number): void {
    if (above === this.hiddenAbove && below === this.hiddenBelow) return;
    this.hiddenAbove = above;
    this.hiddenBelow = below;
    this.show();
  }

  /** What to add to a map point to get the window's point. */
  get viewPortX(): number {
    return -within(this.left, this.mapWidth, this.viewWidth);
  }

  get viewPortY(): number {
    const { hiddenAbove, hiddenBelow, mapHeight, viewHeight } = this;
    return -within(this.top + this.raised, mapHeight + hiddenBelow, viewHeight, hiddenAbove);
  }

  /** Size of the picture, about the middle of the window. */
  get scale(): number {
    return this.zoom;
  }
  set scale(scale: number) {
    this.zoom = scale;
    this.show();
  }

  private show(): void {
    const { ground, zoom, viewPortX, viewPortY, viewWidth, viewHeight } = this;
    const x = zoomed(viewPortX, zoom, this.mapWidth, viewWidth);
    const y = zoomed(viewPortY, zoom, this.mapHeight, viewHeight, this.hiddenBelow, this.hiddenAbove);
    ground.scale = zoom;
    ground.moveTo(x, y);
    for (const tile of this.tiles) {
      const seen =
        tile.x * zoom + x < viewWidth &&
        tile.y * zoom + y < viewHeight &&
        (tile.x + tile.width) * zoom + x > 0 &&
        (tile.y + tile.height) * zoom + y > 0;
      if (seen && !tile.visible) this.fetch(tile);
      tile.visible = seen;
    }
  }

  /** The picture's arrival counts even where nothing can be drawn, so that waiting screens go on. */
  private fetch(tile: Tile): void {
    this.waiting++;
    files.load(tile.texture.page.path, () => {
      tile.isLoaded = true;
      this.waiting--;
      if (this.waiting === 0) clock.timers.callLater(this, this.reportTiles);
    });
  }

  private reportTiles(): void {
    if (!this.closed) this.sprite.emit(TILES_DONE);
  }
}

/** A small map stays where it was put; a large one never shows what lies outside it. */
const within = (start: number, size: number, window: number, hiddenAbove = 0): number =>
  size >= window ? Math.max(-hiddenAbove, Math.min(start, size - window)) : start;

/** Where ground begins that shrinks about the middle of the window: its edges stay outside, as far as it reaches. */
function zoomed(offset: number, zoom: number, size: number, window: number, below = 0, above = 0): number {
  const start = window / 2 + (offset - window / 2) * zoom;
  const last = window - below - size * zoom;
  return last > 0 ? start : Math.max(last, Math.min(start, above));
}
