import sharp from 'sharp';
import { DENSITY, type Kind } from './kind';
import { type Family, pathOf, rasterise, type Size, wordOf } from './interface/family';
import { isOfField, START_PICTURES } from './interface/startPictures';
import { type Box, pack } from './pack';

/** Which pictures share a page, and how large all others are: the client places pictures before it has them. */
export interface FileConfig {
  /** Picture pixels per design pixel. */
  density: number;
  /** Place in the page, in its pixels. */
  pages: Record<string, Record<string, Box>>;
  /** Design pixels. */
  sizes: Record<string, Size>;
}

/** Phones take pages of this side. */
const SIDE = 2048;
/** Larger pictures, in design pixels, are files of their own. */
const LARGEST = 75_000;
/** A screen shows a few of these hundreds, from all over the folder: pages would bring megabytes for them. */
const ITEMS = 'ui_item/';

/** Pictures of one folder share pages, except those that are needed first. */
function pageOf(path: string): string {
  if (START_PICTURES.has(path)) return 'start';
  return isOfField(path) ? 'field' : path.slice(0, path.indexOf('/'));
}

/** Knows where every picture stands without drawing any. */
export function planPages(kinds: readonly Kind[], families: readonly Family[]): FileConfig {
  const config: FileConfig = { density: DENSITY, pages: {}, sizes: {} };
  const groups = new Map<string, [string, number, number][]>();
  for (const family of families) {
    for (const word of family.words) {
      const [path, [width, height]] = [pathOf(family, word), family.size];
      const small = width * height <= LARGEST || START_PICTURES.has(path);
      const isAlone = family.slow || family.soft || path.startsWith(ITEMS);
      if (isAlone || !small || Math.max(width, height) * DENSITY > SIDE) continue;
      const group = groups.get(pageOf(path)) ?? [];
      groups.set(pageOf(path), group);
      group.push([path, Math.ceil(width * DENSITY), Math.ceil(height * DENSITY)]);
    }
  }
  const packed = new Set<string>();
  for (const [name, boxes] of groups) {
    pack(boxes, SIDE).forEach((places, i) => {
      config.pages[`atlas/${name}${i ? `_${i + 1}` : ''}.webp`] = places;
      for (const path in places) packed.add(path);
    });
  }
  for (const kind of kinds) {
    if (!kind.size) continue;
    for (const path of kind.paths()) if (!packed.has(path)) config.sizes[path] = kind.size(path);
  }
  return config;
}

const BYTES = 4;

export async function drawPage(places: Record<string, Box>, families: readonly Family[]): Promise<Buffer> {
  const boxes = Object.values(places);
  const width = Math.max(...boxes.map(([x, , w]) => x + w));
  const height = Math.max(...boxes.map(([, y, , h]) => y + h));
  const page = Buffer.alloc(width * height * BYTES);
  await Promise.all(
    Object.entries(places).map(async ([path, [x, y, w, h]]) => {
      const family = families.find((each) => wordOf(each, path) !== undefined);
      if (!family) throw new Error(`Nobody draws ${path}`);
      const picture = await rasterise(family, wordOf(family, path)!).ensureAlpha().raw().toBuffer();
      for (let row = 0; row < h; row++)
        picture.copy(page, ((y + row) * width + x) * BYTES, row * w * BYTES, (row + 1) * w * BYTES);
    }),
  );
  // The many pictures of a page have much in common, which takes some effort to find. Lossy blocks would show
  // where frames are stretched; dropping the lowest bits does not, but for soft lights.
  return sharp(page, { raw: { width, height, channels: BYTES } })
    .webp({ nearLossless: true, quality: 40, effort: 5 })
    .toBuffer();
}
