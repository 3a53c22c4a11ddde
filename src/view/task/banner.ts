/** The picture of an entrust. */
export const bannerOf = (entrustId: number): string => `ui_bg/entrust_gift${entrustId}.jpg`;
