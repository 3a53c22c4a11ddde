/*
 * Studies a book for combat value, resets all for 200 diamonds, is refused a second reset, and
 * looks at books read through.
 */
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { master, type Stop, type Stops } from '../Stop';

const { combat } = dsConsts.UserEntity;
const { magicBookData, magicBookExtraPoint } = dsConsts.HeroEntity;

/**
 * Wraps a stop, so that records are changed before the school opens.
 */
const toSchool = (stop: Stop): Stop => stop.tap('Promote', ['m_list_Grow', '魔法学院', 'ImgBg']);

export default {
  'a book is studied, and all are reset': toSchool(master)
    .tap('m_img_Book3')
    .photo('school')
    .tap('Study')
    .check((player, before) => player.user[combat] > before.user[combat])
    .tap('Reset', '确定')
    .spends(item.diamond, 200)
    .see('408/408')
    .tap('Reset')
    .told('不用重置'),
  'at the top': toSchool(
    master.with(({ state: { heroes } }) => {
      // Five books, each 1000 above the one before.
      heroes[0][magicBookData] = { 1: 1250, 2: 2250, 3: 3250, 4: 4250, 5: 5250 };
      heroes[0][magicBookExtraPoint] = 3400;
    }),
  )
    .see('读透')
    .photo('top'),
} satisfies Stops;
