/*
 * Registers a made-up atlas under a path, so that code which looks it up there finds frames
 * without loading a picture.
 */
import { files } from '../../../platform/files/Files';
import type { Atlas } from '../../../platform/files/Texture';

/** Makes an atlas of empty frames known, 80 px wide. */
export function putAtlas(path: string, frames: number, height = 60, bodyWidth = 8): void {
  const texture = {
    page: { path, source: undefined },
    frame: [0, 0, 8, 8],
    width: bodyWidth,
    height: 8,
  } as const;
  // One object serves as every frame of the atlas.
  const frame = { texture, x: 0, y: 0, width: 80, height };
  files.put(path, { path, frames: Array.from({ length: frames }, () => frame) } satisfies Atlas);
}
