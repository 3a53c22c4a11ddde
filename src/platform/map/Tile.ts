import type { PicturePiece } from '../draw/pieces';
import { beside, cut } from '../files/contents';
import { files } from '../files/Files';
import type { Texture } from '../files/Texture';
import { StageNode } from '../node/StageNode';
import type { TiledFile, TileSet } from './TiledFile';

/** One tile of the ground. Its picture is fetched when it comes into view. */
export class Tile extends StageNode {
  /** Its picture has come, or is known to be missing. */
  isLoaded = false;
  private readonly piece: PicturePiece;

  constructor(texture: Texture, x: number, y: number) {
    super();
    this.moveTo(x, y);
    this.setSize(texture.width, texture.height);
    this.visible = false;
    this.piece = { kind: 'picture', texture, x: 0, y: 0, width: texture.width, height: texture.height };
  }

  get texture(): Texture {
    return this.piece.texture!;
  }

  override get pieces(): readonly PicturePiece[] {
    return [this.piece];
  }
}

/** The upper bits of a tile number tell how it is turned; maps do not use them. */
const NUMBER = 0x1fff_ffff;

/** The tiles of all tile layers of a map file. */
export function layTiles(path: string, file: TiledFile): Tile[] {
  const tiles: Tile[] = [];
  for (const layer of file.layers) {
    if (layer.type !== 'tilelayer') continue;
    for (const [place, raw] of layer.data.entries()) {
      const number = raw & NUMBER;
      const set = file.tilesets.findLast((one) => one.firstgid <= number);
      if (number === 0 || !set) continue;
      const column = place % layer.width;
      const row = (place - column) / layer.width;
      // Tiles larger than the grid stand on its lower edge.
      const y = (row + 1) * file.tileheight - set.tileheight;
      tiles.push(new Tile(tileTexture(path, set, number - set.firstgid), column * file.tilewidth, y));
    }
  }
  return tiles;
}

function tileTexture(path: string, set: TileSet, number: number): Texture {
  const column = number % set.columns;
  const row = (number - column) / set.columns;
  const x = set.margin + column * (set.tilewidth + set.spacing);
  const y = set.margin + row * (set.tileheight + set.spacing);
  return cut(files.page(beside(path, set.image)), [x, y, set.tilewidth, set.tileheight], 1);
}
