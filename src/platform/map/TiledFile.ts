/** The parts of the map editor's JSON format (version 1.2, orthogonal, finite) that maps use. */
export interface TiledFile {
  width: number;
  height: number;
  tilewidth: number;
  tileheight: number;
  layers: (TileLayer | ObjectLayer)[];
  tilesets: TileSet[];
}

export interface MapProperty {
  name: string;
  type: string;
  value: string | number | boolean;
}

export interface TileLayer {
  type: 'tilelayer';
  name: string;
  width: number;
  height: number;
  /** Global tile numbers row by row; 0 is an empty place. */
  data: number[];
}

export interface ObjectLayer {
  type: 'objectgroup';
  name: string;
  objects: MapObject[];
  properties?: MapProperty[];
}

export interface MapObject {
  name: string;
  x: number;
  y: number;
  width?: number;
  height?: number;
  properties?: MapProperty[];
}

export interface TileSet {
  firstgid: number;
  image: string;
  imagewidth: number;
  imageheight: number;
  columns: number;
  tilecount: number;
  tilewidth: number;
  tileheight: number;
  margin: number;
  spacing: number;
  name: string;
}

export function isTiledFile(value: unknown): value is TiledFile {
  const file = value as Partial<TiledFile> | undefined;
  return Array.isArray(file?.layers) && Array.isArray(file.tilesets) && Number(file.width) > 0;
}
