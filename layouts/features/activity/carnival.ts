/*
 * Lays out the carnival: a page with four buttons over a stack of four parts, and the views and
 * rows those parts are made of. The weekly tasks stand directly in the stack, while challenges,
 * awards and exchange are views of their own, nested by name and given the same size. The parts
 * stand in the order of the buttons, so a new one has to go to the same position in both. Each
 * list names its row view without the folder. Finished marks, spare buttons and gauge forms begin
 * hidden and share their place with what they replace.
 */
import { asked, banner, rewards, rowRewards, shining } from '../../kit/activity';
import { chosenFrame } from '../../kit/chosenFrame';
import { btn, img, item, nested, txt } from '../../kit/controls';
import { box, carrying, hbox, list, stack } from '../../kit/groups';
import { pageButtons } from '../../kit/pageButtons';
import type { Piece } from '../../kit/Piece';
import { oneOf } from '../../kit/samples';
import { standingTabs } from '../../kit/standingTabs';
import { page, view } from '../../kit/templates';

/** The room of the pages below their buttons. */
const PAGE = { x: 0, y: 0, w: 640, h: 736 };
/**
 * Size handed to the three nested views, which set their own w and h from PAGE too, so both sides
 * change together. As const makes it a pair of exactly two numbers, not an array of any length.
 * The stack puts PAGE at y 386, so its content ends at 386 + 736 = 1122, and coordinates inside a
 * part count from the top of the stack.
 */
const size = [PAGE.w, PAGE.h] as const;
/**
 * Sample picture of the carnival token, shared by the task reward, the upgrade cost, the
 * experience line, the purse and the prices, so that one currency looks the same throughout.
 */
const TOKEN = 'ui_activity/gift_1.png';

/**
 * One standing tab for each week, in order. The tabs begin at x 10 and the task panel at x 132, so
 * a label has at most 122 before it would run under the panel. The same list of tasks serves all
 * the weeks: it begins at y 84, 10 below the header with points and times, and ends at 84 + 652 =
 * 736, the full height of the part.
 */
const WEEKS = ['第一周', '第二周', '第三周', '第四周', '第五周'];

/** The gauge between two levels; the row shows one of its forms. */
const gauge = (form: string, y: number, h: number, hidden = false, ...more: Piece[]): Piece =>
  box(
    `m_grp_${form}`,
    { x: 268, y: 0, w: 24, h: 100, hidden },
    img('', 'ui_comm1/vscroll.png', { x: 7, y, w: 10, h, props: { sizeGrid: '5,0,5,0' } }),
    // It fills from below.
    img(`m_img_${form}`, 'ui_comm1/vscroll_bar.png', {
      x: 7,
      y,
      w: 10,
      h,
      props: { sizeGrid: '5,0,5,0', bottom: 100 - y - h },
    }),
    ...more,
  );

/**
 * Award rows are 100 high with no gap, so their gauges join into one line through the middle, x
 * 280. Normal fills the row; Bottom has just the upper half, for the row where the line ends
 * below, and Top just the lower half, for the row where it ends above. Each filling is held by its
 * bottom distance, 100 - y - h, which is 50 for Bottom and 0 for the others, so changing its
 * height moves the upper edge. A row must show one form at a time, as they overlap. Exchange goods
 * take 3 * 190 + 2 * 11 = 592 of 606.
 */
export const carnival = [
  page(
    'activity/Carnival',
    { menu: false },
    banner('m_img_Banner', 'ui_bg/carnival_banner_0.jpg'),
    pageButtons('m_grp_CarnivalTab', [
      ['m_btn_Task', '任务'],
      ['m_btn_Challenge', '挑战'],
      ['m_btn_Reward', '奖励'],
      ['m_btn_Exchange', '兑换'],
    ]),
    rewards('m_list_ShowHero', {
      x: 30,
      y: 222,
      w: 320,
      h: 70,
      columns: 4,
      cellScale: 0.7,
      props: { mouseEnabled: true },
      hidden: true,
    }),
    stack(
      'm_stk_Carnival',
      { ...PAGE, y: 386 },
      box(
        '',
        PAGE,
        standingTabs('m_tab_Week', WEEKS, { x: 10, y: 0 }),
        box(
          'm_grp_Task',
          { x: 132, y: 0, w: 498, h: 736, surface: 'night' },
          list('m_list_WeekTank', 'CarnivalWeekTaskItem', { x: 0, y: 84, w: 498, h: 652 }),
          img('', 'night', { x: 0, y: 0, w: 488, h: 74 }),
          txt('m_txt_TankPace', '', {
            x: 16,
            y: 8,
            w: 220,
            h: 30,
            look: 'gold',
            size: 20,
            sample: '本周积分：320/500',
          }),
          txt('m_txt_WeekTime', '', {
            x: 232,
            y: 8,
            w: 240,
            h: 30,
            look: 'bad',
            size: 18,
            text: 'right',
            sample: '3天12:30后结束',
          }),
          txt('m_txt_ActTime', '', {
            x: 16,
            y: 38,
            w: 456,
            h: 28,
            look: 'small',
            sample: '活动截止：12月31日 23:59',
          }),
        ),
      ),
      nested('', 'CarnivalChallenge', { x: 0, y: 0, size }),
      nested('', 'CarnivalAward', { x: 0, y: 0, size }),
      nested('', 'CarnivalExchange', { x: 0, y: 0, size }),
    ),
  ),

  view(
    'activity/CarnivalWeekTaskItem',
    { w: 485, h: 118, surface: 'paper' },
    img('', 'paper', { x: 0, y: 0, w: 485, h: 118 }),
    txt('m_txt_Title', '', {
      x: 18,
      y: 10,
      w: 320,
      h: 30,
      look: 'subHead',
      size: 22,
      sample: oneOf('竞技高手', '勇闯深渊', '装备大师'),
    }),
    txt('m_txt_Describe', '', {
      x: 18,
      y: 40,
      w: 326,
      h: 28,
      look: 'note',
      sample: '竞技场挑战10次（4/10）',
    }),
    img('m_img_Done', 'ui_comm2/ico_receive.png', { x: 360, y: 20, w: 108, h: 76, hidden: true }),
    btn('m_btn_Achieve', '前往', { role: 'mini', x: 360, y: 32 }),
    box(
      'm_grp_Token',
      { x: 18, y: 70, w: 120, h: 34 },
      img('m_img_RewardItem', '', { x: 0, y: 0, w: 34, h: 34, sample: TOKEN }),
      txt('m_txt_Token', '', { x: 40, y: 0, w: 80, h: 34, look: 'value', sample: '×20' }),
    ),
    txt('m_txt_ExpOnly', '', {
      x: 150,
      y: 72,
      w: 200,
      h: 30,
      look: 'small',
      wrap: true,
      sample: '仅获得嘉年华经验',
    }),
  ),

  view(
    'activity/CarnivalChallenge',
    { w: PAGE.w, h: PAGE.h },
    list('m_list_Challenge', 'CarnivalChallengeItem', { x: 30, y: 0, w: 594, h: 736 }),
  ),

  view(
    'activity/CarnivalChallengeItem',
    { w: 580, h: 150, surface: 'paper' },
    img('', 'paper', { x: 0, y: 0, w: 580, h: 150 }),
    asked('m_txt_Name', oneOf('累计击败世界BOSS 20次', '探险通过第100层')),
    txt('m_txt_Num', '', { x: 430, y: 12, w: 130, h: 32, look: 'value', text: 'right', sample: '12/20' }),
    img('m_img_Done', 'ui_comm2/ico_receive.png', { x: 446, y: 50, w: 108, h: 76, hidden: true }),
    rowRewards('m_list_Reward', { columns: 4, props: { mouseEnabled: true } }),
    btn('m_btn_Achieve', '完成', { role: 'go', x: 430, y: 60 }),
  ),

  view(
    'activity/CarnivalAward',
    { w: PAGE.w, h: PAGE.h },
    img('', 'night', { x: 16, y: 0, w: 608, h: 96 }),
    img('', 'night', { x: 16, y: 104, w: 608, h: 546 }),
    list('m_list_Award', 'CarnivalAwardItem', { x: 40, y: 120, w: 576, h: 516, gap: 0 }),
    shining(154, btn('m_btn_Upgrade', '升级至尊嘉年华', { x: 340, y: 660, w: 280 })),
    btn('m_btn_Getall', '一键领取', { role: 'second', x: 20, y: 660, w: 190 }),
    txt('m_txt_Need', '', { x: 276, y: 678, w: 60, h: 36, look: 'value', sample: '980' }),
    img('m_img_NeedItem', '', { x: 234, y: 676, w: 40, h: 40, sample: TOKEN }),
    txt('m_txt_CurLvl', '', {
      x: 28,
      y: 24,
      w: 170,
      h: 48,
      look: 'gold',
      size: 30,
      text: 'center',
      surface: 'night',
      sample: 'Lv.12',
    }),
    img('m_img_CurExp', '', { x: 380, y: 30, w: 36, h: 36, sample: TOKEN }),
    // The number begins with a colon.
    hbox(
      '',
      { x: 424, y: 30, h: 36, gap: 0 },
      txt('', '升级还需', { look: 'value', size: 20, surface: 'night' }),
      txt('m_txt_CurExp', '', { look: 'value', size: 20, surface: 'night', sample: '：320' }),
    ),
  ),

  view(
    'activity/CarnivalAwardItem',
    { w: 560, h: 100, surface: 'night' },
    gauge('Normal', 0, 100),
    gauge(
      'Bottom',
      0,
      50,
      true,
      txt('', 'Lv.0', { x: -18, y: 56, w: 60, h: 30, look: 'note', text: 'center', hidden: true }),
    ),
    gauge('Top', 50, 50, true),
    box(
      'm_grp_Item',
      { x: 0, y: 0, w: 560, h: 100 },
      img('', 'lineAcross', { x: 0, y: 98, w: 560, h: 2 }),
      item('m_item_Award0', { x: 10, y: 8, scale: 0.84 }),
      btn('m_btn_Left', '领取', { role: 'mini', x: 112, y: 24 }),
      item('m_item_Award2', { x: 466, y: 8, scale: 0.84 }),
      txt('m_txt_right', '升级至尊嘉年华可领取', {
        x: 344,
        y: 22,
        w: 112,
        h: 56,
        look: 'small',
        wrap: true,
        props: { overflow: 'hidden' },
      }),
      btn('m_btn_Right', '领取', { role: 'mini', x: 344, y: 24, hidden: true }),
    ),
    img('m_img_Recta', 'plate', { x: 240, y: 31, w: 80, h: 38 }),
    chosenFrame('m_img_Light', 92, 48, { x: 234, y: 26 }),
    txt('m_text_lv', 'Lv.1', {
      x: 240,
      y: 31,
      w: 80,
      h: 38,
      look: 'note',
      text: 'center',
      colour: '#ffffff',
      sample: oneOf('Lv.14', 'Lv.13', 'Lv.12'),
    }),
  ),

  view(
    'activity/CarnivalExchange',
    { w: PAGE.w, h: PAGE.h },
    carrying(
      img('', 'money', { x: 220, y: 0, w: 200, h: 42 }),
      hbox(
        '',
        { x: 50, y: 1, h: 40, gap: 8 },
        img('m_img_Token', '', { w: 36, h: 36, sample: TOKEN }),
        txt('m_txt_Token', '', { look: 'value', surface: 'night', sample: '1280' }),
      ),
    ),
    list('m_list_Goods', 'CarnivalExchangeItem', {
      x: 24,
      y: 56,
      w: 606,
      h: 680,
      columns: 3,
      gap: [11, 12],
      select: true,
    }),
  ),

  view(
    'activity/CarnivalExchangeItem',
    { w: 190, h: 250, surface: 'paper' },
    img('', 'paper', { x: 0, y: 0, w: 190, h: 250 }),
    box(
      'm_grp_Info',
      { name: 'Buy', x: 0, y: 0, w: 190, h: 250, props: { left: 0, right: 0, top: 0, bottom: 0 } },
      txt('m_txt_Name', '', {
        x: 8,
        y: 8,
        w: 174,
        h: 28,
        size: 20,
        text: 'center',
        sample: oneOf('星辉圣剑', '精灵羽毛', '伙伴契约'),
      }),
      item('m_item_Icon', { x: 53, y: 36, scale: 0.84, props: { mouseEnabled: true } }),
      txt('m_txt_Residual', '', {
        x: 8,
        y: 122,
        w: 174,
        h: 24,
        look: 'small',
        text: 'center',
        sample: '剩余5次',
      }),
      btn('m_btn_Achieve', '兑换', { role: 'miniGo', x: 40, y: 180 }),
      hbox(
        '',
        { y: 146, h: 30, gap: 6, props: { centerX: 0 } },
        img('m_img_Monery', '', { w: 30, h: 30, sample: TOKEN }),
        txt('m_txt_Monery', '', { look: 'value', sample: '120' }),
      ),
    ),
    img('m_img_Received', 'ui_comm2/ico_receive.png', { x: 41, y: 46, w: 108, h: 76, hidden: true }),
  ),
];
