/*
 * Raises the team rating with a bought present, and checks that a player at the top is refused.
 * The novice is first refused for lack of points, then buys and uses a present.
 */
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { LinkMainId as to } from '../../../src/defs/screens/links';
import { master, novice, type Stops } from '../Stop';

const { combat, rebirthLvl } = dsConsts.UserEntity;

/**
 * The present gives 1000 points against a price of 500. Raising the rating leaves 1000 - 500 =
 * 500, shown against the next price as 500/800. At rating 11 the screen says 已满级 and a tap is
 * refused.
 */
export default {
  'a present for the judges raises the rating': novice
    .career({ level: 45 })
    .has([item.diamond, 1000])
    .link(to.TeamRating)
    .photo('no rating')
    .tap('提升评级')
    .refused('addExpUnenough')
    .tap('Buy', ['m_list_Wine', 2, 'Buy'], 'Sure')
    .spends(item.diamond, 300)
    .wait(3)
    .photo('presents')
    .tap(['m_list_Wine', 2, 'Use'])
    .tap(['ItemDetail', '使用'])
    .gains(item.rebirthExp, 1000)
    .tap('Close')
    .see('1000/500')
    .tap('提升评级')
    .check(({ user }, before) => user[rebirthLvl] === 1 && user[combat] > before.user[combat])
    .see('500/800')
    .wait(3)
    .photo('rated'),
  'at the top': master
    .with(({ user }) => (user[rebirthLvl] = 11))
    .link(to.TeamRating)
    .see('已满级')
    .photo('top')
    .tap('提升评级')
    .refused('topLvl'),
} satisfies Stops;
