/*
 * Lays out the bond activity: a page with a banner, three buttons and a stack of three parts, and
 * the two reward rows its lists use. The first part sells the bond, the second lists what its
 * buyer gets day by day, the third what everybody's purchases unlock. The parts stand in the order
 * of the buttons, and that order has to be kept in both.
 */
import { activityPage, asked, BANNER, rewardRow, rowRewards, shining } from '../../kit/activity';
import { btn, coin, img, item, txt } from '../../kit/controls';
import { box, carrying, hbox, list, stack } from '../../kit/groups';
import { pageButtons } from '../../kit/pageButtons';
import { period } from '../../kit/period';
import { oneOf } from '../../kit/samples';

/**
 * Room of one part, counted from the corner of the stack, which has the same width and height; a
 * change of size belongs in both places. From y 390 the parts reach down to 1120.
 */
const PAGE = { x: 0, y: 0, w: 640, h: 730 };

/**
 * The hero item belongs to the page and not to the stack, so it stays whichever part is open. In
 * the buying row the price is centred in a box from x 408 to 558, just above a button of the same
 * width, and the title is cut to 340 to stay clear of it. In the daily row m_img_HasGet begins
 * hidden over the place of m_btn_Get, so a claimed day shows the mark and hides the button.
 */
export const exchangeBank = [
  activityPage(
    'activity/ExchangeBank',
    {},
    img('m_img_Banner', 'ui_bg/activity_bank.jpg', BANNER),
    period('m_txt_Time', { caption: '', sample: '活动时间：12月20日—12月31日' }),
    stack(
      'm_stk_Bank',
      { x: 0, y: 390, w: 640, h: 730 },
      box(
        '',
        PAGE,
        img('', 'night', { x: 16, y: 0, w: 608, h: 710 }),
        img('', 'glow', { x: 140, y: 20, w: 360, h: 360 }),
        img('', 'ui_activity/bond_chest.png', { x: 220, y: 100, w: 200, h: 200 }),
        txt('', '一份债券，天天分红', { x: 16, y: 356, w: 608, h: 46, look: 'screenTitle', text: 'center' }),
        txt('', '活动的每一天都有分红，结束前都能补领\n全服买的人越多，返利商品越多', {
          x: 40,
          y: 416,
          w: 560,
          h: 70,
          look: 'note',
          text: 'center',
        }),
        shining(152, btn('m_btn_Buybond', '立即购买', { role: 'wide', x: 154, y: 590 })),
        hbox(
          '',
          { x: 230, y: 530, h: 40, gap: 6 },
          txt('', '限购价:', {}),
          coin('m_img_CostIcon', 'diamond', { w: 36, h: 36 }),
          txt('m_txt_CostNum', '', { look: 'head', sample: '6480' }),
        ),
      ),
      box('', PAGE, list('m_list_EnterItem', 'BankEnterItem', { x: 30, y: 0, w: 594, h: 730 })),
      box(
        '',
        PAGE,
        txt('', '全大陆已累计购买：', { x: 194, y: 0, h: 40 }),
        list('m_list_BankBuyItem', 'BankBuyItem', { x: 30, y: 48, w: 594, h: 682 }),
        txt('m_txt_BuyNum', '', { x: 396, y: 0, w: 180, h: 40, look: 'gold', sample: '12860' }),
      ),
    ),
    pageButtons('m_grp_RankTab', [
      ['m_btn_Btn0', '债券'],
      ['m_btn_Btn1', '个人分红'],
      ['m_btn_Btn2', '全民返利'],
    ]),
    item('m_item_Hero', { x: 338, y: 130, scale: 0.96 }),
  ),

  rewardRow(
    'activity/BankBuyItem',
    { h: 168 },
    asked('m_txt_Title', oneOf('全民购买达到1000份', '全民购买达到5000份'), { w: 340 }),
    box(
      '',
      { x: 408, y: 51, w: 150, h: 32 },
      hbox(
        '',
        { y: 0, h: 32, gap: 6, props: { centerX: 0 } },
        txt('m_txt_CostNum', '', { look: 'value', sample: '328' }),
        coin('m_img_CostIcon', 'diamond'),
      ),
    ),
    rowRewards('m_list_Rewards', { y: 58, w: 380, columns: 4, props: { mouseEnabled: true } }),
    btn('m_btn_Buyreward', '立即购买', { role: 'go', x: 408, y: 85, w: 150 }),
    carrying(
      img('', 'ui_shop/sh_dis_1.png', { x: 512, y: -4, w: 58, h: 58 }),
      txt('m_txt_Discount', '', {
        x: 0,
        y: 8,
        w: 58,
        h: 30,
        look: 'small',
        colour: '#ffffff',
        text: 'center',
        surface: 'picture',
        sample: '3折',
      }),
    ),
  ),

  rewardRow(
    'activity/BankEnterItem',
    { h: 160 },
    asked('m_txt_Title', oneOf('购买后第1天', '购买后第3天', '购买后第7天')),
    rowRewards('m_list_Rewards', { y: 58, columns: 4, props: { mouseEnabled: true } }),
    img('m_img_HasGet', 'ui_comm2/ico_receive.png', { x: 446, y: 58, w: 108, h: 76, hidden: true }),
    btn('m_btn_Get', '领取', { role: 'go', x: 430, y: 66 }),
  ),
];
