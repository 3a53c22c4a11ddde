/*
 * Words for spirits: their qualities, suits and changes in value.
 */
import { sized, tint, type Texts } from './text';

/**
 * `spiritHeading` takes a font size before its words. `rise` and `fall` write their own sign, so
 * they need the bare amount: 5 gives （-5%） in `fall`.
 */
export const spirits: Texts = {
  53: ['spiritPieces', '【%s件】'],
  54: ['activeWithPieces', '集齐%s件后激活'],
  55: tint(),
  61: ['spiritHeading', `${sized('%s')}<br>`],
  62: ['quality', '品质：'],
  64: ['qualityGood', '优秀'],
  65: ['qualityRare', '稀有'],
  66: ['qualityEpic', '史诗'],
  67: ['qualityLegendary', '传说'],
  68: ['qualityMythic', '神话'],
  69: ['qualityEternal', '永恒'],
  71: ['rise', '（+%s%）'],
  72: ['fall', '（-%s%）'],
  121: ['spiritProperty', `%s：${tint()}`],
  2094: ['spiritTreasury', '器灵宝库'],
  2138: ['spiritCanUnlock', '可以解锁了！'],
};
