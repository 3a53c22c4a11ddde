export const fishPicture = (itemId: number): string =>
  getResPath(ResType.rt_commRes, `fish_${itemId}`, ResFolder.ui_fish);
