/*
 * Lays out the weekly activities: hiring tasks, spending of diamonds, a limited shop and the
 * dialog for buying from it. The pages place their heads by hand and give the rest of the height
 * to one list. The spending page repeats RebateItem from rebate.ts, and the shop list takes the
 * overhang of its goods from the shop's own constant, so both depend on code kept elsewhere. The
 * buying dialog uses the same quantity and ware pieces as TwoRecruitBuyConfirm in twoSeries.ts.
 */
import { activityPage, banner, rewards } from '../../kit/activity';
import { quantity, ware } from '../../kit/buying';
import { btn, coin, img, scaled, txt } from '../../kit/controls';
import { box, carrying, hbox, list } from '../../kit/groups';
import { oneOf } from '../../kit/samples';
import { bareDialog, close, page, title, view } from '../../kit/templates';
import { BARGAIN_HANGS } from '../shop/shop';

/**
 * Returns a coin and its number as a pair, which the caller has to spread into the box so that all
 * six pieces stand in one line with the same gap. The fixed width of 126 keeps the coins in place
 * however long the numbers are.
 */
const money = (member: string, kind: 'gold' | 'score' | 'diamond', sample: string) => [
  coin('', kind),
  txt(member, '', { w: 126, colour: '#ffffff', surface: 'night', sample }),
];

/**
 * In WeekTaskItem the buttons m_btn_BtnGo and m_btn_Achieve share one place and the done mark lies
 * over it; only the first is visible at the start, so showing another means hiding it. In
 * WeekLimitShop the gap between rows is BARGAIN_HANGS + 12 because the same amount is passed on as
 * hang: what hangs from a cell uses up that part, and 12 stay free. Two cells of 260 with 16
 * between them need 536 of the list's 552. In WeekLimitItemInfo the frame, title and close button
 * form one box, listed first so that the rest lies over it.
 */
export const weekly = [
  page(
    'activity/WeekTask',
    { menu: false, ground: 'employ_wtask' },
    list('m_list_EmployTask', 'WeekTaskItem', { w: 546, grow: 1, gap: 12 }),
    txt('', '佣兵福利每周一零点刷新', { w: 546, h: 36, look: 'note', text: 'center', surface: 'picture' }),
  ),

  view(
    'activity/WeekTaskItem',
    { w: 530, h: 210, surface: 'paper' },
    img('', 'paper', { x: 0, y: 0, w: 530, h: 210 }),
    txt('m_txt_Title', '', {
      x: 20,
      y: 12,
      w: 340,
      h: 34,
      look: 'subHead',
      sample: oneOf('雇佣老手', '并肩作战'),
    }),
    txt('m_txt_Num', '', { x: 370, y: 12, w: 140, h: 34, look: 'value', text: 'right', sample: '3/10' }),
    txt('m_txt_Desc', '', { x: 20, y: 48, w: 490, h: 30, look: 'note', sample: '本周雇佣佣兵10次' }),
    img('', 'headingLine', { x: 20, y: 82, w: 490 }),
    rewards('m_list_Rewards', {
      x: 20,
      y: 108,
      w: 250,
      h: 80,
      columns: 3,
      gap: [5, 0],
      cellScale: 0.8,
      props: { mouseEnabled: true },
    }),
    btn('m_btn_BtnGo', '雇佣', { role: 'small', x: 376, y: 118 }),
    btn('m_btn_Achieve', '完成', { role: 'go', x: 376, y: 118, hidden: true }),
    img('m_img_Done', 'ui_comm2/ico_receive.png', { x: 389, y: 110, w: 108, h: 76, hidden: true }),
  ),

  activityPage(
    'activity/WeekDiamondCost',
    {},
    img('', 'night', { x: 30, y: 312, w: 580, h: 56 }),
    txt('m_txt_EndTime', '', {
      x: 320,
      y: 320,
      w: 270,
      h: 40,
      look: 'note',
      text: 'right',
      sample: '剩余3天12:30:00',
    }),
    banner('m_img_Bg', 'ui_bg/activity_spending.jpg'),
    hbox(
      '',
      { x: 50, y: 320, h: 40, gap: 8 },
      txt('', '已消耗', { surface: 'night' }),
      coin('m_img_CostItem', 'diamond', { w: 36, h: 36 }),
      txt('m_txt_CostDiamond', '', { look: 'head', surface: 'night', sample: '12860' }),
    ),
    list('m_list_Rebate', 'RebateItem', { x: 30, y: 380, w: 596, h: 740 }),
  ),

  page(
    'activity/WeekLimitShop',
    { menu: false },
    banner('', 'ui_bg/activity_weekshop.jpg'),
    hbox(
      '',
      { x: 200, y: 312, h: 34, gap: 8 },
      txt('', '下次刷新', { look: 'note' }),
      txt('m_txt_RefreshTime', '', { look: 'value', sample: '2天12:30:00' }),
    ),
    img('', 'money', { x: 46, y: 352, w: 548, h: 40 }),
    hbox(
      '',
      { x: 66, y: 354, h: 36, gap: 8 },
      ...money('m_txt_Gold', 'gold', '128.6万'),
      ...money('m_txt_Score', 'score', '3600'),
      ...money('m_txt_Diamond', 'diamond', '23580'),
    ),
    txt('', '※点击道具可进行购买', { x: 46, y: 400, w: 548, h: 30, look: 'small', text: 'center' }),
    list('m_list_Goods', 'WeekLimitShopItem', {
      x: 52,
      y: 438,
      w: 552,
      h: 682,
      columns: 2,
      gap: [16, BARGAIN_HANGS + 12],
      cell: [260, 190],
      select: true,
      props: { hang: BARGAIN_HANGS },
    }),
    img('', 'ui_comm1/s9_po0.png', { x: 20, y: 202, w: 94, h: 94 }),
    img('', 'ui_monster/head_00806.png', { x: 25, y: 207, w: 84, h: 84 }),
    carrying(
      img('', 'paper', { x: 132, y: 220, w: 250, h: 56 }),
      txt('', '老板好，我叫秒杀～', {
        x: 10,
        y: 8,
        w: 230,
        h: 38,
        look: 'note',
        text: 'center',
        surface: 'paper',
        props: { wordWrap: true },
      }),
    ),
  ),

  bareDialog(
    'activity/WeekLimitItemInfo',
    { w: 580, h: 650 },
    box(
      '',
      { x: 0, y: 0, w: 580, h: 650 },
      img('', 'dialog', { x: 0, y: 0, w: 580, h: 650 }),
      img('', 'ribbon', { x: 100, y: -28, w: 380, h: 74 }),
      title('m_txt_Title', '', { sample: '购买道具' }),
      close(),
    ),
    ...quantity(380),
    hbox(
      '',
      { y: 492, h: 40, gap: 8, props: { centerX: 0 } },
      txt('', '花费:', {}),
      scaled('m_img_CostItemIco', 36, { own: 40, sample: 'ui_comm1/ico_diamond.png' }),
      txt('m_txt_CostItemNum', '', { look: 'value', size: 24, sample: '1280' }),
    ),
    ...ware('顶顶顶顶'),
    btn('', '确定', { name: 'Sure', x: 190, y: 546 }),
  ),
];
