/*
 * Sets the skin of each child in a row by comparing its place with a count.
 */
import type { Picture } from '../../platform/controls/Picture';
import type { StageNode } from '../../platform/node/StageNode';
import { ResFolder, ResType } from '../../defs/consts/resources';
import { getResPath } from '../../defs/util/resPath';

/** Lights the first pictures of a row of stars. */
export function lightStars(row: StageNode, count: number): void {
  // Places start at 0: a count of 3 in a row of five lights places 0 to 2 and darkens 3 and 4, so
  // a lower count also puts stars out.
  row.children.forEach((star, place) => {
    (star as Picture).skin = getResPath(
      ResType.rt_commRes,
      place < count ? 'star_light' : 'star_dark',
      ResFolder.comm2,
    );
  });
}
