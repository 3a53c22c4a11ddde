/*
 * Follows a player into the nobility: too young, then without the score, then joined with gifts
 * taken. The first tap on Join must lead to where score is found, and only then is the score
 * given.
 */
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { LinkMainId as to } from '../../../src/defs/screens/links';
import { master, novice, type Stops } from '../Stop';

const commoner = novice.career({ level: 45 });

/**
 * The daily 10 diamonds are taken twice, so `comeBack('Tue 09:00')` has to lie between the two as
 * the start of another day.
 */
export default {
  'too young': novice.link(to.Noble).locked(/级/),
  'joining takes score, and brings gifts': commoner
    .link(to.Noble)
    .photo('not joined')
    .tap('Join')
    .see('GainWay')
    .tap('close')
    .has([item.dScore, 300], [item.diamond, 500])
    .tap('Join')
    .spends(item.dScore, 300)
    .see('NobleLvlUp')
    .wait(3)
    .photo('level-up')
    .tap('Receive')
    .gains(item.diamond, 10)
    .tap('Back')
    .gone('NobleLvlUp')
    .see('m_img_DailyGot')
    .tap('Buy')
    .spends(item.diamond, 232)
    .wait(3)
    .photo('both taken')
    .tap('Right')
    .see('未达成')
    .comeBack('Tue 09:00')
    .tap(['OfflineGain', 'sure'])
    .link(to.Noble)
    .tap('Receive')
    .gains(item.diamond, 10),
  'lower levels give no daily gift': master.link(to.Noble).tap('Left').see('已达成更高等级').wait(1),
} satisfies Stops;
