import { AHEAD, files, type LoadOptions } from '../files/Files';
import type { Layout } from './LayoutNode';

const PICTURE = /\.(png|jpe?g|webp)$/;

/** The one file behind "zel/Bag", "zel/Bag.scene" and "zel/Bag.json". */
export function layoutPath(address: string): string {
  return `${address.replace(/\.(scene|json)$/, '')}.json`;
}

/** A layout that is in memory. */
export function layoutAt(address: string): Layout | undefined {
  return files.get<Layout>(layoutPath(address));
}

/**
 * Brings a layout and the pictures that it wants first. `done` hears nothing when there is no layout. Pictures that are
 * there are not asked for, since each answer comes a frame later.
 */
export function loadLayout(
  address: string,
  done: (layout: Layout | undefined) => void,
  options?: LoadOptions,
): void {
  const loadPictures = (layout: Layout | undefined): void => {
    const missing = layout?.loadList?.filter((path) => PICTURE.test(path) && !files.has(path)) ?? [];
    if (missing.length === 0) done(layout);
    else files.loadAll(missing, () => done(layout), undefined, options);
  };
  files.load<Layout>(layoutPath(address), loadPictures, options);
}

/** Fetches a layout and its pictures before anybody needs them. Else words would come before what they stand on. */
export const fetchLayout = (address: string): void => loadLayout(address, () => {}, { priority: AHEAD });
