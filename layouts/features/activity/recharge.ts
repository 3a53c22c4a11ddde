/*
 * Lays out the recharge pages, their rows, a reminder dialog and the dialog with the QR code. Two
 * rows serve two pages each: RechargeItem is the cell of DayRechargeAndDays and RechargeTotal,
 * EveryDayRechargeItem that of EveryDayRecharge and RechargeDays. A change to such a row therefore
 * has to fit both lists. DayRechargeAndDays sets its pad to 0 and gives its pieces fixed places,
 * with the day chests built by a helper, whereas RechargeTotal mostly leaves the arrangement to
 * cards and rows.
 */
import {
  activityPage,
  asked,
  banner,
  claim,
  GOLDEN,
  rewardRow,
  rewards,
  rowRewards,
} from '../../kit/activity';
import { bar, btn, img, txt } from '../../kit/controls';
import { card, carrying, hbox, list, pile, row } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { oneOf } from '../../kit/samples';
import { bareDialog, close, dialog, title } from '../../kit/templates';
import { timeLeft } from '../../kit/timeLeft';

/**
 * Spread into the name and UID texts of RechargeDlg, ahead of their own options.
 */
const WHITE = { colour: '#ffffff' } as const;
/**
 * The banner picture of both DayRechargeAndDays and RechargeTotal; in the latter it sits inside
 * the card's row.
 */
const GIFT = 'ui_bg/activity_total.jpg';
/** They end before the moon of the banner. */
const PRIZES = { x: 27, y: 180, w: 410, h: 92, cellScale: 0.9 } as const;
/**
 * For the lists that follow other pieces in the flow of a page. The list of DayRechargeAndDays has
 * the same width but a fixed box, from y 560 to 1120.
 */
const ROWS = { w: 592, grow: 1 } as const;

/** Chests of the days stand along the bar. */
const day = (place: number): Piece[] => {
  // Labels are 116 wide at steps of 113, so neighbours overlap by 3. The chest is 64 wide and
  // starts 26 further right, which centres it under its label: for place 2, x is 262, the chest
  // starts at 288, and both have their middle at 320. Member names count from 0, but the day and
  // the chest picture count from 1, so m_img_Box2 shows re_box_cl3 for the third day.
  const x = 36 + place * 113;
  return [
    txt('', `第${place + 1}天`, { x, y: 442, w: 116, h: 26, look: 'small', text: 'center' }),
    img(`m_img_Box${place}`, `ui_right/re_box_cl${place + 1}.png`, {
      x: x + 26,
      y: 376,
      w: 64,
      h: 64,
      props: { mouseEnabled: true },
    }),
  ];
};

/**
 * The bar's value of 0.6 goes with the sample of 3 days out of the five that have a chest. In
 * EveryDayRechargeBill the buttons m_btn_GoTo and m_btn_Receive share one place and the second
 * starts hidden; showing both would lay one over the other. The spread of GOLDEN comes last in its
 * title's options, so it wins over any option of the same name before it. EveryDayRechargeItem is
 * 160 high and its picture has that height too, so both have to change together. Its claim pieces
 * and rewards are moved down to y 74 and 60 accordingly.
 */
export const recharge = [
  activityPage(
    'activity/DayRechargeAndDays',
    { pad: 0 },
    img('', 'night', { x: 30, y: 312, w: 580, h: 202 }),
    txt('', '累计天数', { x: 50, y: 322, look: 'note' }),
    txt('m_txt_DayNum', '', { x: 138, y: 318, w: 60, h: 34, look: 'gold', text: 'center', sample: '3' }),
    banner('m_img_Banner', GIFT),
    txt('m_txt_EndTime', '', {
      x: 290,
      y: 322,
      w: 300,
      look: 'note',
      text: 'right',
      sample: '剩余时间：2天12:30:00',
    }),
    bar('m_bar_Day', 'progressTask', { x: 50, y: 472, w: 540, value: 0.6 }),
    txt('', '※每天0点重置', { x: 50, y: 524, look: 'small' }),
    hbox(
      '',
      { x: 330, y: 520, w: 294, h: 30, gap: 4 },
      txt('', '今日累计充值', { look: 'note' }),
      txt('m_txt_Num', '', { look: 'value', sample: '120/300' }),
      txt('', '钻石', { look: 'note' }),
    ),
    ...[0, 1, 2, 3, 4].flatMap(day),
    list('m_list_Rebate', 'RechargeItem', { x: 30, y: 560, w: 592, h: 560 }),
  ),

  activityPage(
    'activity/EveryDayRecharge',
    {},
    banner('m_img_Bg', 'ui_bg/mrkj_banner_1.jpg'),
    img('m_img_BannerTitle', '', { x: 27, y: 96, w: 260, h: 56, sample: 'ui_activity/mrkj_text_1.png' }),
    rewards('m_list_Rewards', PRIZES),
    list('m_list_ChargeItem', 'EveryDayRechargeItem', ROWS),
  ),

  bareDialog(
    'activity/EveryDayRechargeBill',
    { w: 580, h: 560, across: 'start' },
    img('', 'dialog', { x: 0, y: 0, w: 580, h: 560 }),
    img('m_img_Bg', '', { x: 20, y: 24, w: 540, h: 194, sample: 'ui_bg/bg_qqyk2.png' }),
    txt('', '每日充值有礼', {
      x: 240,
      y: 90,
      w: 300,
      h: 60,
      look: 'screenTitle',
      size: 42,
      text: 'center',
      surface: 'picture',
      ...GOLDEN,
    }),
    hbox(
      'm_box_Need',
      { y: 234, h: 38, gap: 8, props: { centerX: 0 } },
      txt('', '今日再充值', {}),
      txt('m_txt_NeedNum', '', { look: 'head', colour: '#ffd476', sample: '300' }),
      txt('', '钻石即可领取', {}),
    ),
    img('', 'well', { x: 40, y: 284, w: 500, h: 152 }),
    rewards('m_list_Reward', { name: '', x: 65, y: 298, w: 450, h: 102, gap: [16, 0], centred: true }),
    btn('m_btn_GoTo', '轻轻一氪', { x: 190, y: 456 }),
    btn('m_btn_Receive', '领取', { x: 190, y: 456, hidden: true }),
    close(),
  ),

  rewardRow(
    'activity/EveryDayRechargeItem',
    { h: 160 },
    img('m_img_Bg', '', { x: 0, y: 0, w: 580, h: 160 }),
    asked('m_txt_Name', oneOf('累计充值1天', '累计充值3天', '累计充值7天')),
    txt('m_txt_Num', '', {
      look: 'value',
      x: 424,
      y: 14,
      w: 136,
      text: 'right',
      sample: oneOf('1/1', '1/3', '1/7'),
    }),
    ...claim(['m_btn_Go', 'm_btn_Get', 'm_img_Done'], { y: 74, w: 152 }),
    rowRewards('m_list_Reward', { y: 60, gap: [5, 0], w: 380, props: { mouseEnabled: true } }),
  ),

  activityPage(
    'activity/RechargeDays',
    {},
    banner('m_img_Bg', 'ui_bg/activity_days.jpg'),
    img('m_img_BannerTitle', 'ui_activity/mrkj_text_3.png', { x: 27, y: 96, w: 260, h: 56 }),
    rewards('m_list_Rewards', PRIZES),
    txt('', '充值满300钻方可领取奖励', { look: 'note' }),
    list('m_list_ChargeItem', 'EveryDayRechargeItem', ROWS),
  ),

  rewardRow(
    'activity/RechargeItem',
    {},
    asked('m_txt_Desc', oneOf('累计充值300钻石', '累计充值1280钻石', '累计充值6480钻石'), { w: 540 }),
    rowRewards('m_list_Rewards'),
    ...claim(['m_btn_Get', 'm_btn_GoTo', 'm_img_HasGet'], { y: 62 }),
  ),

  activityPage(
    'activity/RechargeTotal',
    {},
    card(
      'night',
      { w: 580, pad: [14, 20, 16, 20], gap: 6 },
      row(
        { gap: 6 },
        txt('', '累计充值钻石：', { look: 'note' }),
        txt('m_txt_DiamondNum', '', { look: 'gold', grow: 1, sample: '12860' }),
        banner('m_img_Banner', GIFT),
      ),
      timeLeft('m_txt_Time', { look: 'value', size: 20, sample: '23小时59分59秒' }, '活动剩余时间:'),
    ),
    list('m_list_Rebate', 'RechargeItem', ROWS),
  ),

  dialog(
    'RechargeDlg',
    { h: 640 },
    title('m_txt_Title', '充值'),
    card(
      'night',
      { w: 500, pad: [12, 20, 14, 20], gap: 6 },
      row(
        {},
        txt('', '昵称：', { look: 'note', w: 70 }),
        txt('m_txt_Name', '', { ...WHITE, grow: 1, sample: '银月守望者' }),
      ),
      row(
        {},
        txt('', 'UID：', { look: 'note', w: 70 }),
        txt('m_txt_UID', '', { ...WHITE, grow: 1, sample: '1280036001' }),
      ),
    ),
    pile(
      { w: 300, h: 300, across: 'stretch' },
      carrying(img('', 'paper', { w: 300, h: 300 })),
      row(
        { pad: 20 },
        img('m_img_QRCode', '', { name: 'QRCode', w: 260, h: 260, props: { mouseEnabled: true } }),
      ),
    ),
    txt('', '点击二维码或者截屏保存\n在微信中进行识别保存的图片进行充值', {
      look: 'note',
      text: 'center',
      w: 500,
    }),
    close(),
  ),
];
