/*
 * Buys and exchanges what the activities offer, from level gifts and cards to packs, fish and a
 * bank. Most stops open an offer, take a picture, buy and then compare what was gained or spent
 * with fixed amounts. Several go on to what follows a purchase: an icon that goes away, a counter
 * that falls, or a mail. For the mails the player comes back at a later time and first closes the
 * window about the time away.
 */
import { fishItem } from '../../../content/activities/fishing';
import { goods } from '../../../content/activities/goods';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { during, havingPaid, pastFirstDays } from '../activityStops';
import { master, ME, novice, type Stops } from '../Stop';

/**
 * Closes the reward window, which would otherwise lie over the buttons tapped next.
 */
const OK = ['GetRewardsInfo', 'sure'];
/**
 * Level 55 lies between the two levels in the text that the packs for growing expect: announced
 * from 50, on sale from 60.
 */
const young = novice.career({ level: 55, stage: 40 });

/**
 * The week shop sells 5 keys for 125 diamonds, 25 each; with 5 of 5 bought, a direct command for
 * more must be refused. Of 3 fish one exchange takes 2, hence "1/2" afterwards. Unticking an
 * exchange puts out its dot and ticking lights it again; for the second one the stored ticks are
 * checked as well. The lucky boxes are bought five times beforehand, three of the first and two of
 * the second, so that the one bought on the screen is the last and takes both window and icon with
 * it. One payback has to be still counted down a day later, when its activity icon is gone.
 */
export default {
  'the level gift and the feeding pack': young
    .tap('lvGift')
    .photo('level gift')
    .tap('m_btn_Receive')
    .gains(item.diamond, 200)
    .tap(OK)
    .gone('lvGift')
    .tap('m_img_Recharge')
    .photo('before paying')
    .tap('m_btn_Feeding')
    .photo('feeding')
    .tap('Buy', 'yes')
    .wait(2)
    .gains(item.candy, 30)
    .gone('Feeding', 'm_btn_Feeding'),

  'the fund and the cards': young
    .tap('mainAct', ['m_list_Activity', '天命基金', 'Bg'])
    .photo('fund')
    .tap('Receive', 'cancel')
    .wait(2)
    .tap('Receive', 'yes')
    .wait(2)
    .gains(item.dScore, 4000)
    .gone('TMFund', ['m_list_Activity', '天命基金'])
    .tap(['m_list_Activity', '月卡', 'Bg'])
    .photo('month card')
    .tap('Buy')
    .spends(item.dScore, 1500)
    .see('续期')
    .tap('Back', ['m_list_Activity', '周卡', 'Bg'], 'Buy')
    .see('续期')
    .photo('week card')
    .comeBack('Tue 05:01')
    .until('OfflineGain')
    .tap('sure', 'Email')
    .see('月卡每日钻石', '周卡每日钻石'),

  'two packs a day': master
    .tap('mainAct', ['m_list_Activity', '每日特惠', 'Bg'])
    .photo()
    .tap('Refresh')
    .changes('m_txt_Title')
    .tap('Buy', 'yes')
    .wait(3)
    .see('1/2')
    .tap('Buy', 'yes')
    .wait(3)
    .see('0/2'),

  'packs around a partner': during('twoHeroGiftRecharge')
    .tap('heroGift')
    .wait(2)
    .photo()
    .tap(['m_list_HeroGift', 0, 'Buy'], 'yes')
    .wait(2)
    .gains(goods.present, 30)
    .see(['m_list_HeroGift', 0, '68元']),

  'the week shop': master
    .tap('limitAct', ['m_list_Activity', '每周限购', 'Bg'])
    .photo('shop')
    .tap(['m_list_Goods', '金钥匙'], 'Max')
    .photo('count')
    .tap('Sure')
    .gains(item.goldenKey, 5)
    .spends(item.diamond, 125)
    .tap(OK)
    .see('已购买：5/5')
    .command('cmd_activity_receive', { id: 12, index: '1_1' })
    .refused('overBuyTimes'),

  'fish are exchanged': pastFirstDays(master)
    .has([fishItem('小丑鱼'), 3], [fishItem('比目鱼'), 5])
    .tap('goddrop2')
    .photo()
    .see(['m_list_Exchange', 0, 'RedDot'])
    .tap(['m_list_Exchange', 0, 'm_ckb_Follow'])
    .gone(['m_list_Exchange', 0, 'RedDot'])
    .tap(['m_list_Exchange', 0, 'm_ckb_Follow'])
    .see(['m_list_Exchange', 0, 'RedDot'])
    .tap(['m_list_Exchange', 0, 'Exchange'])
    .spends(fishItem('小丑鱼'), 2)
    .tap(OK)
    .see('剩余9次', '1/2')
    .tap(['m_list_Exchange', 1, 'm_ckb_Follow'])
    .check((player) => JSON.stringify(player.user).includes('[1,0,1,1,1,1]')),

  'the dragon hunt': during('dropItemExchange')
    .has([goods.dragonScale, 8])
    .tap('collect')
    .photo('drops')
    .tap('Market')
    .photo('market')
    .tap(['m_list_Exchange', 0, 'Exchange'])
    .gains(goods.gemDust, 30),

  'packs for growing': havingPaid(young, 6)
    .has([item.dScore, 100])
    .asks(ME, 'a_activity_receive', { activityId: 2 })
    .tap('rechargeGift')
    .photo()
    .tap(['m_list_Gift', 0, 'Buy'])
    .gains(item.diamond, 120)
    .tap(OK)
    .see('50级预告，60级开售'),

  'lucky boxes close when the last is gone': [0, 0, 0, 1, 1]
    .reduce(
      (stop, index) => stop.asks(ME, 'a_activity_receive', { activityId: 34, index }),
      during('twoExchangeLimit'),
    )
    .tap('luckyBox')
    .photo()
    .tap(['m_list_Gift', 0, 'Buy'])
    .spends(item.dScore, 300)
    .gone('TwoRechargeGift', 'luckyBox'),

  'the alchemist pays back': during('exchangeRebate')
    .tap('rebate')
    .photo('packs')
    .tap(['m_list_Alchemist', 0, 'Buy'])
    .spends(item.diamond, 300)
    .tap(OK, 'Back', 'Alchemist')
    .see('学徒的坩埚将在')
    .photo('due')
    .comeBack('Tue 10:05')
    .until('OfflineGain')
    .tap('sure', 'Email')
    .see('等价交换'),

  'a payback is counted down after its activity has ended': pastFirstDays(master.at('Sun 10:00'))
    .tap('rebate', ['m_list_Alchemist', 1, 'Buy'], OK)
    .comeBack(24 * 3600)
    .until('OfflineGain', 20)
    .tap(['OfflineGain', 'sure'])
    .gone('rebate')
    .tap('Alchemist')
    .see('术士的烧瓶将在'),

  'the bank': during('exchangeBank')
    .at('2027-01-24T10:00')
    .tap('limitAct', ['m_list_Activity', '莱斯银行', 'Bg'])
    .photo('bond')
    .tap('Buybond')
    .told('购买成功')
    .spends(item.dScore, 680)
    .tap('Btn1', ['m_list_EnterItem', 0, 'Get'])
    .gains(item.diamond, 175)
    .tap(OK)
    .photo('dividends')
    .tap('Btn2')
    .photo('rebates')
    .tap(['m_list_BankBuyItem', 2, 'Buyreward'])
    .gains(goods.present, 30),
} satisfies Stops;
