/*
 * Plays the activities in which a player draws or turns for prizes, checking costs and winnings as
 * well as what the screens say. Stops differ mainly in the activity they run during and in what
 * the player owns, has paid or has drawn before. Results are closed or passed over before the next
 * draw.
 */
import { goods } from '../../../content/activities/goods';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { during, havingPaid } from '../activityStops';
import { master, type Stops } from '../Stop';

const { nickName } = dsConsts.UserEntity;
/**
 * One target, the button within that window; further arguments of a tap are further taps.
 */
const OK = ['GetRewardsInfo', 'sure'];
const CLOSE = ['LotteryResult', 'close'];

/**
 * In the lottery 14 tickets last for a free draw and one of ten. The next ten find 4 tickets, so
 * the missing 6 cost 60 score, and the counter stands at 1 + 10 + 10 = 21. The wardrobe starts
 * with 85 draws: ten make 95, ten more are turned down, and a single one makes 96, with 4 left up
 * to 100. The command then asks the services directly, past the screen's own check. On the task
 * turntable the refused turn must not use up the only one. On the paid one, the player's name may
 * enter the history only after the wheel has stopped.
 */
export default {
  'the lottery: a free draw, tickets, score, and a chest': master
    .lacks(item.lottery)
    .has([item.lottery, 14])
    .tap('lottery')
    .photo('lottery')
    .tap('Lottery1')
    .spends(item.lottery, 0)
    .wait(1)
    .photo('one')
    .tap(['LotteryResult', 'Lottery10'])
    .spends(item.lottery, 10)
    .wait(2)
    .see(['m_txt_CostOtherNum', '60'])
    .photo('ten')
    .tap(['LotteryResult', 'Lottery10'])
    .spends(item.dScore, 60)
    .wait(2)
    .tap(CLOSE)
    .see('累计抽奖：21次')
    .photo('chest')
    .tap('m_img_box1', 'Get')
    .gains(item.diamond, 50)
    .tap(OK, 'Lottery1')
    .see('GainWay'),

  'the wardrobe has a cap': during('poolLottery')
    .with((player) => void (player.user[20][31] = [0, 0, 0, 0, 85]))
    .tap('pool')
    .photo('wardrobe')
    .tap('Lottery10')
    .wait(2)
    .tap(['LotteryResult', 'Lottery10'])
    .told('抽奖次数不够啦')
    .tap(CLOSE)
    .wait(1)
    .tap('Lottery1')
    .see('LotteryResult', ['m_txt_MaxNum', '4'])
    .command('cmd_activity_receive', { id: 31, index: 10 })
    .refused('lotteryTimesUnenough'),

  'a draw whose answer is lost with the link': master
    .tap('lottery')
    .mishap('cmd_activity_receive', 'lost')
    .tap('Lottery1')
    .until('GetRewardsInfo', 20)
    .photo('back'),

  'contracts three ways': havingPaid(during('shopRechargeLottery'), 98)
    .tap('contract')
    .photo('offers')
    .tap('Buy')
    .gains(goods.angel, 1)
    .tap(OK, 'Get')
    .gains(goods.devil, 1)
    .tap(OK, 'm_txt_Tab2')
    .photo('draws')
    .tap('Lottery10')
    .spends(item.dScore, 450)
    .see('LotteryResult'),

  'the turntable of the tasks': during('turnTable')
    .tap('turntable')
    .see('剩余次数：1')
    .photo('wheel')
    .mishap('cmd_activity_receive', { refuse: 'systemError' })
    .tap('Turn')
    .refused('systemError')
    .tap('Turn')
    .wait(2.2)
    .photo('blinking')
    .tap(OK, 'Turn')
    .told('转盘次数用完啦'),

  'the turntable of the time online': during('specialTurnTable')
    .tap('online')
    .see('剩余次数：0')
    .until('剩余次数：1', 75)
    .tap('Turn')
    .wait(3)
    .tap(OK)
    .photo(),

  'the paid turntable and its exchange': during('twoWeekTurnTable')
    .with(({ user }) => (user[nickName] = '暮色旅人'))
    .tap('recruit')
    .photo('wheel')
    .tap('Turn')
    .told('招募令 x 1')
    .spends(item.diamond, 60)
    .wait(1)
    .gone(['m_list_History', '暮色旅人'])
    .wait(2)
    .tap(OK)
    .see(['m_list_History', '暮色旅人'])
    .tap('m_ckb_Ten', 'Turn')
    .gains(goods.summons, 10)
    .wait(2)
    .photo('ten')
    .tap('Again')
    .wait(2)
    .tap(['TwoWeekTurnTableResult', 'close'], 'Recruit')
    .photo('exchange')
    .tap(['m_list_goods', '乐透券', 'Buy'], 'Max')
    .photo('count')
    .tap('Sure')
    .gains(item.lottery, 5),
} satisfies Stops;
