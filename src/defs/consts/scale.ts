/** Rates are stored in ten-thousandths. */
export const Scale_Num = 10000;

export const OffsetH = 50;

/** Orders of the two top layers. */
export const ZOrder = {
  dialogLayer: 999,
  guideLayer: 2000,
} as const;

/** Tables that are fetched row by row instead of being shipped. */
export const ReqNetRes = {
  lang: 'shared/c_lang.json',
} as const;
