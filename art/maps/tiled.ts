import type { MapEntry } from '../cast';
import { placesOf } from './places';
import { terrainOf } from './terrain';

const property = (name: string, type: 'string' | 'int', value: string | number) => ({ name, type, value });

/** Every tile is a picture of its own, so that only what is seen must be there. */
export const tileSize = ({ width, height }: MapEntry) => {
  const columns = Math.ceil(width / 960);
  const rows = Math.ceil(height / 640);
  return { columns, rows, width: width / columns, height: height / rows };
};

export const tileName = (column: number, row: number) => `${row}_${column}`;

/** A point with a name; those where somebody enters also know a direction. */
const object = (id: number, name: string, x: number, y: number, aspect?: number) => ({
  id,
  name,
  x,
  y,
  type: '',
  width: 0,
  height: 0,
  rotation: 0,
  visible: true,
  point: true,
  properties: aspect === undefined ? undefined : [property('aspect', 'int', aspect)],
});

/** The map file; the game reads the first properties of each list by their place. */
export function tiledMap(map: MapEntry) {
  const { columns, rows, width, height } = tileSize(map);
  const places = placesOf(map, terrainOf(map));
  const count = places.filter(({ name }) => /^pt_\d/.test(name)).length;
  const tiles = Array.from({ length: columns * rows }, (_, i) =>
    tileName(i % columns, Math.floor(i / columns)),
  );
  const layer = { opacity: 1, visible: true, x: 0, y: 0 };
  return {
    version: 1.2,
    tiledversion: '1.2.0',
    type: 'map',
    orientation: 'orthogonal',
    renderorder: 'right-down',
    infinite: false,
    width: columns,
    height: rows,
    tilewidth: width,
    tileheight: height,
    nextlayerid: 3,
    nextobjectid: places.length + 2,
    layers: [
      {
        ...layer,
        id: 1,
        name: 'bk',
        type: 'tilelayer',
        width: columns,
        height: rows,
        data: tiles.map((_, i) => i + 1),
      },
      {
        ...layer,
        id: 2,
        name: 'obj',
        type: 'objectgroup',
        draworder: 'topdown',
        properties: [
          property('mapName', 'string', map.name),
          ...(count > 0 ? [property('ptCount', 'int', count)] : []),
        ],
        objects: [
          object(1, 'root', 0, 0),
          ...places.map(({ name, x, y, aspect }, i) => object(i + 2, name, x, y, aspect)),
        ],
      },
    ],
    tilesets: tiles.map((name, i) => ({
      firstgid: i + 1,
      name,
      image: `${map.id}/${name}.webp`,
      imagewidth: width,
      imageheight: height,
      tilewidth: width,
      tileheight: height,
      columns: 1,
      tilecount: 1,
      margin: 0,
      spacing: 0,
    })),
  };
}
