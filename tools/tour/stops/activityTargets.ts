/*
 * Follows activities that reward reaching a target: logging in, paying, spending, clearing copies
 * or doing tasks. A stop first brings the player to the target, by setup, by playing or by writing
 * progress straight into the player's data, then opens the activity, claims and checks the gain.
 * Some also check the other side: a reward claimed twice, a day not yet open, or an activity that
 * has ended.
 */
import { copiesOf } from '../../../server/players/story';
import { copyTypeKey } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { twelveWeeks } from '../twelveWeeks';
import { during, havingPaid } from '../activityStops';
import { master, novice, type Stop, type Stops } from '../Stop';

/**
 * The key under which a player's copies of one type keep their stars.
 */
const { copyStar } = dsConsts.CopyProgressEntity;
const OK = ['GetRewardsInfo', 'sure'];

/**
 * Adds the way to one activity after all steps the given stop already has, so payments and other
 * setup belong in that argument. The title picks the row of the hub's list.
 */
const selected = (stop: Stop, title: string): Stop => stop.tap('mainAct', ['m_list_Activity', title, 'Bg']);
/**
 * The same through the other hub; an activity is listed in only one of the two in these stops.
 */
const limited = (stop: Stop, title: string): Stop => stop.tap('limitAct', ['m_list_Activity', title, 'Bg']);

/**
 * The first day's gift is refused a second time as already received, the second day's as not yet
 * reached. Paying counts tenfold: 30元 show as 300 against a target of 60, and 6 paid beforehand as
 * 60. The partner may not appear while the rewards are still open; he has to come within 2 seconds
 * of closing them, leave by himself within 6 and stay away. In the last stop the visit begins a
 * minute before the week ends and waits 70 seconds, so the claim on the open screen comes too late
 * and must bring nothing, and the hub then lists the next activity.
 */
export default {
  'the hubs, and the days of a new player': master
    .photo('icons')
    .tap('mainAct')
    .photo('selected')
    .tap('Back', 'limitAct')
    .photo('limited')
    .tap(['m_list_Activity', '七日登录', 'Bg'])
    .photo('seven days')
    .tap(['m_list_Items', '第1天', 'Get'])
    .gains(item.diamond, 100)
    .photo('reward')
    .tap(OK)
    .gone(['m_list_Items', 'Get'])
    .wait(1)
    .command('cmd_activity_receive', { id: 21, index: 0 })
    .refused('hasReceivedReward')
    .command('cmd_activity_receive', { id: 21, index: 1 })
    .refused('goalNotGet'),

  'the partner of the second day is introduced once, after the gifts were seen': novice
    .career({ level: 20 })
    .tap('limitAct')
    .comeBack(24 * 3600)
    .tap('sure')
    .tap('limitAct', ['m_list_Activity', '七日登录', 'Bg'], ['m_list_Items', '第2天', 'Get'])
    .wait(2)
    .see('GetRewardsInfo')
    .gone('PartnerDetail')
    .tap(OK)
    .until('PartnerDetail', 2)
    .wait(0.5)
    .photo('his partner')
    .untilGone('PartnerDetail', 6)
    .wait(2)
    .gone('PartnerDetail'),

  'paying reaches the targets of the day and of the week': selected(master, '每日充值')
    .photo('every day')
    .tap(['m_list_ChargeItem', 0, 'Go'], ['m_list_Recharge', '30元'], 'yes')
    .wait(2)
    .tap('Back')
    .see('300/60')
    .photo('paid')
    .tap(['m_list_ChargeItem', 0, 'Get'])
    .gains(item.lottery, 1)
    .tap(OK, 'Back', ['m_list_Activity', '天天有礼', 'Bg'])
    .photo('days')
    .tap(['m_list_ChargeItem', 0, 'Get'])
    .gains(item.diamond, 60)
    .tap(OK, 'Back', 'Back', 'limitAct', ['m_list_Activity', '累计充值', 'Bg'])
    .photo('total')
    .tap(['m_list_Rebate', 0, 'Get'])
    .gains(item.goldenKey, 3),

  'the daily bill follows the first recharge': havingPaid(master, 30)
    .tap('m_img_Recharge')
    .photo('first recharge')
    .tap('Get')
    .gains(item.lottery, 5)
    .tap(OK)
    .tap('m_img_Recharge')
    .photo('bill')
    .tap('Receive')
    .gains(item.lottery, 1)
    .tap(OK, 'Receive', OK)
    .see(['m_txt_NeedNum', '680']),

  'days with boxes': limited(havingPaid(during('dayRechargeAndDays'), 30), '神宠羁绊')
    .photo()
    .tap('m_img_Box0', 'Get')
    .gains(item.candy, 100)
    .tap(OK, ['m_list_Rebate', 0, 'Get'])
    .gains(item.candy, 40),

  'the total of one day': limited(havingPaid(during('twoRechargeTotal'), 6), '今日累充')
    .see('60（今日）')
    .tap(['m_list_Rebate', 0, 'Get'])
    .gains(item.intensify, 120),

  'spending diamonds and score': during('weekDScoreCost')
    .with((player, { services }) =>
      services.game.actFor(player, () =>
        player.pay([
          [item.diamond, 1200],
          [item.dScore, 100],
        ]),
      ),
    )
    .tap('mainAct', ['m_list_Activity', '钻石消耗', 'Bg'])
    .photo('diamonds')
    .tap(['m_list_Rebate', 1, 'Get'])
    .gains(item.starStone, 50)
    .tap(OK, 'Back', ['m_list_Activity', '积分消耗', 'Bg'], ['m_list_Rebate', 0, 'Get'])
    .gains(item.diamond, 30),

  'diamonds spent on draws light the dot of their rewards': master
    .lacks(item.catFood)
    .tap('mainAct')
    .gone(['m_list_Activity', '钻石消耗', 'RedDot'])
    .tap('Back')
    .tap('Shop')
    .wait(2)
    .tap('Pet', 'm_ckb_Ten', 'GanZi')
    .spends(item.diamond, 1000)
    .until('ShopPetResult', 5)
    .wait(2)
    .tap('close', 'Back')
    .wait(2)
    .tap('Back', 'mainAct')
    .see(['m_list_Activity', '钻石消耗', 'RedDot']),

  'passes pay for copies': master
    .with((player) => {
      // Maps the number of a copy to its stars and replaces what was there. One star in this copy
      // is enough for the first reward of 80 diamonds.
      copiesOf(player, copyTypeKey.abyss)[copyStar] = { 20_050: 1 };
      // Two copies with 3 and 2 stars reach the first reward of the second pass and no other, as
      // no button to claim may be left after it.
      copiesOf(player, copyTypeKey.hell)[copyStar] = { 2001: 3, 2002: 2 };
    })
    .tap('mainAct', ['m_list_Activity', '深渊讨伐令', 'Bg'])
    .photo('abyss')
    .tap(['m_list_Reward', 0, 'Get'])
    .gains(item.diamond, 80)
    .tap(OK, 'Back', ['m_list_Activity', '守护女神令', 'Bg'])
    .photo('gold')
    .tap(['m_list_Reward', 0, 'Get'])
    .gains(item.diamond, 30)
    .tap(OK)
    .gone(['m_list_Reward', 'Get']),

  'the fit plan': during('fitPlan')
    .tap('fitPlan')
    .photo()
    .tap(['m_list_Gift', 5, 'm_img_Icon'], 'Get')
    .gains(item.intensify)
    .tap(OK, ['m_list_Task', '竞技场', 'Go'])
    .see('ArenaMain'),

  'the seven-day target': master
    .tap('sevenTarget')
    .see(/我的排名：\d/)
    .photo('ranking')
    .tap('Promote')
    .photo('ways')
    .tap(['JumpWay', 'close'], ['m_tab_Day', 'item1'])
    .told('还没到开放时间')
    .tap('Target')
    .photo('targets')
    .tap(['m_list_DayTarget', 0, 'Achieve'])
    .gains(item.diamond, 30)
    .tap(OK, 'EquipGrade', ['m_list_WeekTask', 0, 'Achieve'], OK, 'TeamRate')
    .photo('levels')
    .comeBack('Tue 00:02')
    .tap('Email')
    .see('新服竞赛奖励'),

  'the drop bonus': during('dropRate').tap('dropRate').photo().tap('GoTo').see('CopyEntrance'),

  'the carnival': during('carnival')
    .with((player) => {
      // Built anew inside the callback, so that a stop played again does not meet arrays filled by
      // the play before.
      const progress = { task: [], challenge: {}, challengeReward: [], rewards: [], exchange: [] };
      // Level 3 opens the ladder up to the award "Lv3" claimed below. With vip at 0 the upgrade is
      // still to be bought, for 980 score, and only after it does claiming all bring the cat food.
      player.user[dsConsts.UserEntity.activity][32] = { ...progress, lvl: 3, point: 0, vip: 0 };
    })
    .tap('carnival')
    .photo('tasks')
    .tap(['m_tab_Week', 'item2'])
    .told('还没到开放时间')
    .tap('Challenge')
    .photo('challenges')
    .tap(['m_list_Challenge', 0, 'Achieve'])
    .gains(item.token, 10)
    .tap(OK, 'm_btn_Reward')
    .photo('ladder')
    .tap(['m_list_Award', 'Lv3', 'Left'])
    .gains(item.starStone, 25)
    .tap(OK, 'Upgrade')
    .told('购买成功')
    .spends(item.dScore, 980)
    .tap('Getall')
    .gains(item.catFood, 2)
    .tap(OK)
    .photo('upgraded')
    .tap('m_btn_Exchange', ['m_list_Goods', 0, 'Achieve'])
    .spends(item.token, 120)
    .tap(OK)
    .photo('exchange'),

  'what counts meanwhile leaves the ladder where it is': during('carnival')
    .tap('carnival', 'm_btn_Reward')
    .drag('m_list_Award', { x: 0, y: 500 })
    .see(/^Lv7$/)
    .with((player) => {
      // Does each known deed once while the ladder is open, so the carnival's progress changes
      // under the screen. The list was dragged to Lv7 before and must still show it; the anchored
      // pattern keeps a longer text such as "Lv70" from passing for it.
      for (const deed of player.rules.deeds.keys()) player.did(deed);
    })
    .wait(2)
    .see(/^Lv7$/),

  'the carnival tells the ways': during('carnival')
    .tap('carnival', ['m_list_WeekTank', 0, 'Achieve'])
    .see('SignIn')
    .tap('Back')
    .lacks(item.token)
    .tap('m_btn_Exchange', ['m_list_Goods', 0, 'Achieve'])
    .refused('gainWay')
    .tap(['GainWay', '嘉年华奖励'])
    .gone('GainWay')
    .see('Carnival'),

  // Each visit feeds the model and the dots with that week's activities.
  'twelve weeks of the calendar': twelveWeeks(),

  'an activity ends under its screen': havingPaid(master.at('Sun 23:59'), 30)
    .tap('limitAct', ['m_list_Activity', '累计充值', 'Bg'])
    .wait(70)
    .tap(['m_list_Rebate', 0, 'Get'])
    .told('活动已经结束了')
    .gains(item.goldenKey, 0)
    .tap('Back')
    .see('神宠羁绊')
    .gone('累计充值'),
} satisfies Stops;
