/** Lights the first pictures of a row of stars. */
export function lightStars(row: StageNode, count: number): void {
  row.children.forEach((star, place) => {
    (star as Picture).skin = getResPath(ResType.rt_commRes, place < count ? 'star_light' : 'star_dark', ResFolder.comm2);
  });
}
