/*
 * Lays out the task page with its three tabs and the row used by its list of daily tasks. The
 * activity strip `day` is built beforehand as a constant and then placed in the first tab. Its
 * chests, numbers and glows all take their x from `onBar`, which in turn reads the place of the
 * bar, so the strip is adjusted through `BAR` and `RATES` and not piece by piece. Members that
 * come in series carry their index in their name, counted from 0.
 */
import { ani, bar, btn, coin, img, rich, tapArea, txt } from '../../kit/controls';
import { box, carrying, hbox, list, stack, tabs } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { oneOf } from '../../kit/samples';
import { onStage, stage } from '../../kit/stage';
import { page, view } from '../../kit/templates';

/**
 * Centres a piece on its x and y. The glows rely on this: 34, 40 in `weekBox` is the middle of a
 * 68 pixel chest that starts at 0, 6.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
/**
 * Spread over the chest pictures of the week and of the day, which are plain images and have to
 * receive taps.
 */
const TAPS = { mouseEnabled: true };

/**
 * `place` becomes part of both member names, giving `m_img_Res0` with `m_txt_ResNum0` and so on.
 * It also picks the sample by truthiness: 0 gives '20', and 1 gives '12500'.
 */
const reward = (place: number, x: number, sample: string): Piece =>
  hbox(
    '',
    { x, y: 68, h: 28, gap: 4 },
    img(`m_img_Res${place}`, '', { w: 28, h: 28, sample }),
    txt(`m_txt_ResNum${place}`, '', { look: 'note', sample: place ? '12500' : '20' }),
  );

/**
 * The states share the right end, from x = 424 to 560: the done stamp, the `Get` pair and the `Go`
 * pair. Stamp and buttons start hidden, and `sample: true` concerns only `m_btn_Go`. Both tap
 * areas cover the same rectangle over the full height of the row, so a button and its area have to
 * be switched together. Carried pieces count from their carrier: the aim starts at 108 + 226 = 334
 * and ends at 424, exactly where the tap area begins.
 */
const taskRow = view(
  'TaskItem',
  { w: 560, h: 110, surface: 'paper' },
  img('', 'paper', { x: 0, y: 0, w: 560, h: 110 }),
  carrying(
    img('', 'lineAcross', { x: 108, y: 40, w: 316, h: 2 }),
    txt('m_txt_TaskTitle', '', {
      x: 0,
      y: -32,
      w: 230,
      h: 30,
      sample: oneOf('强化大师', '挑战金币副本3次', '击败世界BOSS'),
    }),
    txt('m_txt_TaskAim', '', {
      x: 226,
      y: -32,
      w: 90,
      h: 30,
      look: 'value',
      text: 'right',
      sample: oneOf('12/20', '3/3', '0/1'),
    }),
  ),
  carrying(
    img('m_img_TaskBg', '', {
      x: 14,
      y: 13,
      w: 82,
      h: 82,
      sample: oneOf('ui_right/ta_bg1.png', 'ui_right/ta_bg2.png'),
      props: { sizeGrid: '20,20,20,20' },
    }),
    img('m_img_TaskIco', '', {
      x: 9,
      y: 9,
      w: 64,
      h: 64,
      sample: oneOf('ui_task/task_2.png', 'ui_task/task_6.png', 'ui_task/task_4.png'),
    }),
  ),
  txt('m_txt_TaskDesc', '', {
    x: 108,
    y: 43,
    w: 316,
    h: 26,
    look: 'small',
    sample: '累计强化装备20次　+20 活跃',
  }),
  reward(0, 108, 'ui_item/item_001721.png'),
  reward(1, 210, 'ui_comm1/ico_gold.png'),
  img('m_img_Done', 'ui_comm2/ico_receive.png', { x: 436, y: 16, hidden: true }),
  tapArea('m_img_Get', 'Get', { x: 424, y: 0, w: 136, h: 110 }),
  btn('m_btn_Get', '完成', { role: 'miniGo', x: 436, y: 28, hidden: true }),
  tapArea('m_img_Go', 'Go', { x: 424, y: 0, w: 136, h: 110 }),
  btn('m_btn_Go', '前往', { role: 'mini', x: 436, y: 28, hidden: true, sample: true }),
);

/**
 * The index is used twice: `place` 0 names the members and the tap name `WeekBox0`, while the
 * sample picture counts from 1, so it shows `we_box_cl1`. Goal and points are fixed captions
 * without a member name and cannot be addressed later. With a width of 210, the box at 176 ends at
 * 386, before the second one at 400.
 */
const weekBox = (place: number, x: number, goal: string, points: string): Piece =>
  box(
    `m_grp_WeekBox${place}`,
    { x, y: 18, w: 210, h: 84 },
    img(`m_img_WeekBox${place}`, '', {
      name: `WeekBox${place}`,
      x: 0,
      y: 6,
      w: 68,
      h: 68,
      sample: `ui_right/we_box_cl${place + 1}.png`,
      props: TAPS,
    }),
    txt('', goal, { x: 74, y: 12, w: 136, look: 'note', colour: '#ffe9ae' }),
    txt('', points, { x: 74, y: 42, w: 136, look: 'least' }),
    ani(`m_ani_WeekBox${place}`, 'ue/ue146.atlas', {
      x: 34,
      y: 40,
      plays: true,
      light: true,
      hidden: true,
      props: { ...MIDDLE, scaleX: 0.8, scaleY: 0.8 },
    }),
  );

/** Chests stand on the bar at their shares of the greatest number. */
const RATES = [25, 50, 75, 100, 150];
/**
 * Spread into the progress bar and read by `onBar`, so moving or resizing the bar takes the chests
 * along.
 */
const BAR = { x: 160, w: 396 };
/**
 * Gives the centre of a mark, not its left edge. 25 comes to 160 + 396 * 25 / 150 = 226, and 150
 * to 556, the right end of the bar. The divisor is written out, so it has to change along with the
 * last entry of `RATES`; otherwise the marks no longer agree with the bar.
 */
const onBar = (rate: number): number => Math.round(BAR.x + (BAR.w * rate) / 150);

/**
 * The three boxes inside run over `RATES` in the same order, so child n of each belongs to the
 * same chest. Pictures and numbers are 60 wide and start 30 left of the mark, while the glows sit
 * on the mark itself through their anchor. Steps of 25 lie 66 pixels apart, so the chests do not
 * touch. The box of glows covers the same area as the chests and comes later, so it needs
 * `mouseThrough` for taps to reach them. The bar's 0.57 matches the sample 85 of 150.
 */
const day = box(
  'm_grp_DayRate',
  { x: 16, y: 782, w: 608, h: 146, surface: 'night' },
  img('', 'night', { x: 0, y: 0, w: 608, h: 146 }),
  txt('', '日活跃', { x: 16, y: 28, w: 130, text: 'center' }),
  txt('m_txt_DailyPoint', '', {
    x: 16,
    y: 62,
    w: 130,
    h: 50,
    look: 'gold',
    size: 36,
    text: 'center',
    sample: '85',
  }),
  bar('m_bar_DailyPoint', 'progressExp', { ...BAR, y: 90, value: 0.57 }),
  box(
    'm_grp_DailyBox',
    { x: 0, y: 30, w: 608, h: 60 },
    ...RATES.map((rate, place) =>
      img('', '', {
        name: `DailyBox${place}`,
        x: onBar(rate) - 30,
        y: 0,
        w: 60,
        h: 60,
        sample: `ui_right/re_box_cl${Math.floor(place / 2 + 0.5) > 2 ? 2 : [0, 0, 1, 1, 2][place]}.png`,
        props: TAPS,
      }),
    ),
  ),
  box(
    'm_grp_DailyNum',
    { x: 0, y: 108, w: 608, h: 26 },
    ...RATES.map((rate) =>
      txt('', String(rate), { x: onBar(rate) - 30, y: 0, w: 60, look: 'small', text: 'center' }),
    ),
  ),
  box(
    'm_grp_DailyAni',
    { x: 0, y: 30, w: 608, h: 60, props: { mouseThrough: true } },
    ...RATES.map((rate) =>
      ani('', 'ue/ue44.atlas', {
        x: onBar(rate),
        y: 30,
        plays: true,
        light: true,
        hidden: true,
        props: { ...MIDDLE, scaleX: 0.7, scaleY: 0.7 },
      }),
    ),
  ),
);

/**
 * `middle` is the distance of the column's centre from the page's centre: -135 gives x = 320 - 135
 * - 105 = 80, and 135 gives 350. `centerX` states the same rule, so both have to come from the one
 * argument. Pieces in `more` join the box after its texts and are hidden along with it. The arrow
 * at 220 lies outside the 210 pixel width on purpose: it spans 300 to 340, in the gap between the
 * columns.
 */
const gains = (
  member: string,
  caption: string,
  text: string,
  middle: number,
  sample: string,
  ...more: Piece[]
): Piece =>
  box(
    member,
    { x: 320 + middle - 105, y: 434, w: 210, h: 190, surface: 'paper', props: { centerX: middle } },
    txt('', caption, { x: 10, y: 0, w: 190, look: 'subHead' }),
    rich(text, { x: 10, y: 40, w: 190, h: 150, size: 22, sample, props: { leading: 10 } }),
    ...more,
  );

/** Height of the pages below the tabs. */
const PAGE = { x: 0, y: 0, w: 640, h: 960 };

/**
 * The boxes in `m_stk_Task` stand in the order of the tab captions, so a new tab needs its box at
 * the same position. In the first one the heights follow closely: the list ends at 130 + 640 =
 * 770, `day` runs from 782 to 928, and the note starts at 932. In the second one `m_grp_Cost` and
 * `m_txt_LvMax` share a line; the latter starts hidden, so showing it means hiding the cost.
 */
const tasksPage = page(
  'TaskMain',
  { pad: [96, 0, 16, 0], gap: 6, menu: false },
  tabs('m_tab_Task', ['每日', '次元壁', '限时玩法'], { width: 120 }),
  stack(
    'm_stk_Task',
    { x: 0, y: 160, w: 640, h: 960 },
    box(
      '',
      PAGE,
      img('', 'night', { x: 16, y: 0, w: 608, h: 118 }),
      txt('', '周活跃', { x: 32, y: 20, w: 120, text: 'center', surface: 'night' }),
      coin('', 'active', { x: 40, y: 58, w: 36, h: 36 }),
      txt('m_txt_WeekPoint', '', {
        x: 80,
        y: 56,
        w: 80,
        h: 40,
        look: 'gold',
        size: 28,
        surface: 'night',
        sample: '640',
      }),
      weekBox(0, 176, '3日目标', '周活跃450可得'),
      weekBox(1, 400, '7日目标', '周活跃1000可得'),
      list('m_list_Task', 'TaskItem', { x: 40, y: 130, w: 572, h: 640 }),
      day,
      txt('', '※周活跃每周日晚12点整刷新', { x: 16, y: 932, w: 608, h: 26, look: 'small', text: 'center' }),
    ),
    box(
      '',
      PAGE,
      img('', 'well', { x: 16, y: 0, w: 608, h: 396 }),
      ani('', 'ue/ue51.atlas', {
        x: 320,
        y: 224,
        plays: true,
        light: true,
        props: { ...MIDDLE, scaleX: 2, scaleY: 2 },
      }),
      ...stage(320, 342, 400, 360),
      onStage('', 'ui_task/wall.png', 320, 352, [300, 220]),
      img('', 'plate', { x: 190, y: 14, w: 260 }),
      txt('m_txt_CybLv', '次元壁XX级', {
        x: 190,
        y: 14,
        w: 260,
        h: 42,
        look: 'subHead',
        colour: '#ffe9ae',
        text: 'center',
      }),
      img('', 'paper', { x: 16, y: 408, w: 608, h: 330 }),
      // The arrow goes with this column, since only the other one is left at the highest level.
      gains(
        'm_grp_Cur',
        '当前属性',
        'm_div_CurProp',
        -135,
        '命中：120<br>闪避：96<br>暴击：88<br>抗暴：64',
        img('', 'arrow', { x: 220, y: 70, w: 40, h: 44 }),
      ),
      gains(
        'm_grp_Next',
        '下级加成',
        'm_div_NextProp',
        135,
        '命中：135<br>闪避：108<br>暴击：96<br>抗暴：72',
      ),
      img('', 'lineAcross', { x: 60, y: 636, w: 520 }),
      txt('m_txt_CybEfLv', '次元壁效果XX级', {
        x: 16,
        y: 646,
        w: 608,
        look: 'value',
        text: 'center',
        surface: 'paper',
      }),
      rich('m_div_LvDesc', {
        x: 130,
        y: 684,
        w: 380,
        h: 34,
        size: 20,
        text: 'center',
        surface: 'paper',
        sample: '受到的伤害减少：1.2% → 1.4%',
      }),
      box(
        'm_grp_Cost',
        { x: 16, y: 760, w: 608, h: 40, flow: 'row', gap: 6, along: 'center', across: 'center' },
        txt('', '升级消耗：'),
        txt('', '活跃度'),
        txt('m_txt_Cost', '', { look: 'value', w: 130, sample: '1280/960' }),
      ),
      txt('m_txt_LvMax', '※次元壁已提升至上限', {
        x: 16,
        y: 764,
        w: 608,
        look: 'value',
        text: 'center',
        hidden: true,
      }),
      btn('m_btn_Upgrade', '升级', { x: 220, y: 818 }),
    ),
    box('', PAGE, list('m_list_Limit', 'CopyLimitItem', { x: 30, y: 6, w: 592, h: 938, cell: [580, 160] })),
  ),
);

/**
 * `day` is not listed because it is a part of the page, whereas the row has to be, since the list
 * asks for it by the name 'TaskItem'.
 */
export const tasks = [tasksPage, taskRow];
