/*
 * Lays out the seven-day activities: a login page with a reward row for each day, and a target
 * page with buttons on top, a column of day tabs and three groups for content. Of the groups only
 * m_grp_Rank is visible at first; m_grp_Target takes the same room and m_grp_WeekTask covers the
 * day column as well, so they are meant to be shown one at a time. SevenTargetRewardItem is the
 * row of both the day list and the week list, at two different widths.
 */
import { activityPage, asked, banner, claim, rewardRow, rewards, rowRewards } from '../../kit/activity';
import { btn, img, txt } from '../../kit/controls';
import { box, list } from '../../kit/groups';
import { pageButtons } from '../../kit/pageButtons';
import { period } from '../../kit/period';
import { placeMark } from '../../kit/placeMark';
import { oneOf } from '../../kit/samples';
import { standingTabs } from '../../kit/standingTabs';
import { page, view } from '../../kit/templates';

/**
 * One label per tab, in day order, with the line break parting the day from what is compared on
 * it. Seven tabs of 60 with six gaps of 6 need 456, from y 388 to 844, and the panel behind them
 * ends at 856. Another day or a higher tab would outgrow that panel.
 */
const DAYS = [
  '第一天 \n宝石等级',
  '第二天 \n符文等级',
  '第三天 \n精灵战力',
  '第四天 \n小队评级',
  '第五天 \n宠物战力',
  '第六天 \n伙伴战力',
  '第七天 \n深渊战力',
];

/**
 * Supplies the three pieces plain, number and badge for the rank row, whose name and rewards begin
 * at x 84 to leave room for them on the left.
 */
const place = placeMark(16, 34);

/** The room of the pages beside the days. */
const PAGE = { x: 128, y: 386, w: 508, h: 734 };

/**
 * Inside m_grp_Rank the list starts at 144 and is 590 high, which fills PAGE's 734 exactly, so a
 * taller head needs a shorter list. SevenTargetRewardItem is drawn 495 wide, but m_list_WeekTask
 * sets its cells to 592. The row follows because its paper is tied to both sides and the pieces at
 * its end are tied to the right: the button's 495 - 350 - 128 gives right 17, the done mark's 495
 * - 362 - 108 gives right 25. Moving either means changing x and right together.
 */
export const sevenDays = [
  activityPage(
    'activity/SevenLogin',
    {},
    banner('m_img_Bg', 'ui_bg/activity_login.jpg'),
    list('m_list_Items', 'SevenLoginItem', { x: 31, y: 312, w: 594, h: 808 }),
    period('m_txt_Time'),
  ),

  rewardRow(
    'activity/SevenLoginItem',
    { w: 577 },
    asked('m_txt_Title', oneOf('第1天', '第2天', '第3天', '第4天', '第5天', '第6天', '第7天')),
    rowRewards('m_list_Rewards', { columns: 4, props: { mouseEnabled: true } }),
    ...claim(['m_btn_Get', 'm_img_Done']),
  ),

  page(
    'activity/SevenTarget',
    { menu: false },
    img('m_img_Bg', 'night', { x: 16, y: 380, w: 104, h: 476 }),
    banner('m_img_Banner', 'ui_bg/s7_rank_1.jpg'),
    pageButtons('m_grp_RankTab', [
      ['m_btn_Rank', '开服排名'],
      ['m_btn_Target', '开服目标'],
      ['m_btn_EquipGrade', '装备评分'],
      ['m_btn_TeamRate', '小队等级'],
    ]),
    standingTabs('m_tab_Day', DAYS, { x: 20, y: 388, w: 96, width: 96, height: 60, gap: 6, size: 17 }),
    box(
      'm_grp_Rank',
      { ...PAGE, surface: 'night' },
      img('', 'night', { x: 0, y: 0, w: 498, h: 134 }),
      txt('m_txt_Rank', '您的排名:未上榜', { x: 18, y: 10, w: 300, h: 32 }),
      txt('m_txt_MyValue', '', { x: 18, y: 42, w: 300, h: 32, look: 'value', sample: '我的宝石等级：128' }),
      txt('m_txt_Time', '本日活动已结束', { x: 18, y: 74, w: 300, h: 28, look: 'bad', size: 20 }),
      btn('', '我要提升', { name: 'Promote', role: 'go', x: 330, y: 26, w: 152 }),
      txt('', '※结算后一小时内通过邮件发送奖励', {
        x: 18,
        y: 102,
        w: 462,
        h: 26,
        look: 'least',
      }),
      list('m_list_SevenDayRank', 'SevenTargetRankItem', { x: 0, y: 144, w: 508, h: 590 }),
    ),
    box(
      'm_grp_Target',
      { ...PAGE, hidden: true },
      list('m_list_DayTarget', 'SevenTargetRewardItem', { x: 0, y: 0, w: 508, h: 734 }),
    ),
    box(
      'm_grp_WeekTask',
      { x: 24, y: 386, w: 606, h: 734, hidden: true },
      // Without the days beside them the rows are as wide as the tabs.
      list('m_list_WeekTask', 'SevenTargetRewardItem', { x: 0, y: 0, w: 606, h: 734, cell: [592, 134] }),
    ),
  ),

  view(
    'activity/SevenTargetRankItem',
    { w: 495, h: 130, surface: 'paper' },
    img('', 'paper', { x: 0, y: 0, w: 495, h: 130 }),
    txt('m_txt_Name', '', {
      x: 84,
      y: 8,
      w: 220,
      h: 30,
      look: 'subHead',
      size: 20,
      sample: oneOf('银月守望者', '星野', '长名字的冒险者'),
    }),
    txt('m_txt_Grade', '', {
      x: 306,
      y: 8,
      w: 172,
      h: 30,
      look: 'note',
      text: 'right',
      sample: '宝石等级：286',
    }),
    place.plain,
    place.number,
    place.badge,
    rewards('m_list_Rewards', {
      x: 84,
      y: 42,
      w: 394,
      h: 72,
      columns: 5,
      gap: [8, 0],
      cellScale: 0.72,
      props: { mouseEnabled: true },
    }),
  ),

  view(
    'activity/SevenTargetRewardItem',
    { w: 495, h: 134, surface: 'paper' },
    img('', 'paper', { x: 0, y: 0, w: 495, h: 134, props: { left: 0, right: 0 } }),
    txt('m_txt_Title', '', {
      x: 18,
      y: 10,
      w: 330,
      h: 30,
      look: 'subHead',
      size: 20,
      sample: oneOf('宝石总等级达到50级', '宝石总等级达到100级'),
    }),
    txt('m_txt_Grade', '', {
      x: 350,
      y: 10,
      w: 128,
      h: 30,
      look: 'value',
      size: 20,
      text: 'right',
      sample: '38/50',
      props: { right: 17 },
    }),
    rewards('m_list_Rewards', {
      x: 18,
      y: 44,
      w: 326,
      h: 74,
      columns: 4,
      gap: [8, 0],
      cellScale: 0.74,
      props: { mouseEnabled: true },
    }),
    img('m_img_Done', 'ui_comm2/ico_receive.png', {
      x: 362,
      y: 44,
      w: 108,
      h: 76,
      hidden: true,
      props: { right: 25 },
    }),
    btn('m_btn_Achieve', '完成', { role: 'go', x: 350, y: 50, w: 128, props: { right: 17 } }),
  ),
];
