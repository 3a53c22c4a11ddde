/*
 * Builds the layouts of a maze screen: a page with three doors, a reward dialog, and a ranking
 * page with the two row views its lists fill. Lists and rows are tied by name alone, so
 * 'MazeAwardItem' and 'MazeRankItem' must read the same in both places. The helpers door and
 * message make the repeated pieces, and the door positions come from DOORS and DOOR, so doors,
 * light and effects move together. Everything is built once when the module loads, which is why
 * constants and helpers stand above the pages that use them.
 */
import { effect, btn, img, item, txt } from '../../kit/controls';
import { box, carrying, hbox, list, panel, row, stack, tabs } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { placeMark } from '../../kit/placeMark';
import { portrait } from '../../kit/portrait';
import { ALONE } from '../../kit/result';
import { icons, oneOf, SAMPLE } from '../../kit/samples';
import { bareDialog, page, rowCell, view } from '../../kit/templates';
import { BUTTONS } from '../../kit/theme';

/**
 * The same object is handed to the doors, their group and the reward groups, so changing it at one
 * place would change them all.
 */
const TAPS = { mouseEnabled: true };

/** Where the screen puts the light over a chosen door. */
const DOORS = [100, 244, 390] as const;
/**
 * Shared by the three doors; their x comes from DOORS. The doors overlap slightly: the first ends
 * at 100 + 150 = 250 while the second starts at 244, and the second ends at 394 while the third
 * starts at 390.
 */
const DOOR = { y: 416, w: 150, h: 220 };

/** The inner side goes up behind the frame when the door opens. */
const door = (place: 0 | 1 | 2): Piece =>
  box(
    place === 1 ? 'm_grp_Door1' : '',
    { name: `Door${place}`, x: DOORS[place] - DOORS[0], y: 0, w: DOOR.w, h: DOOR.h, props: TAPS },
    img('', 'ui_limit/maze_way.png', { x: 0, y: 0, w: DOOR.w, h: DOOR.h }),
    panel(
      '',
      { x: 0, y: 0, w: DOOR.w, h: DOOR.h, scroll: 'none', flow: 'free' },
      img(`m_img_DoorIn${place}`, '', {
        x: 0,
        y: 0,
        w: DOOR.w,
        h: DOOR.h,
        sample: `ui_limit/do_in${place + 1}.png`,
      }),
    ),
    img(`m_img_DoorOut${place}`, '', {
      x: 0,
      y: 0,
      w: DOOR.w,
      h: DOOR.h,
      sample: `ui_limit/do_out${place + 1}.png`,
    }),
    effect(`m_ani_Open${place}`, 'ue/ue92.atlas', { x: 75, y: 110, hidden: true }),
  );

/**
 * Puts centred words on a plate. The words are placed relative to the plate, so their w and h
 * repeat its 360 by 56. The caller's options are spread last and go to the plate, not to the
 * words. With x 140 the middle lies at 140 + 180 = 320, the same x as the maze effect.
 */
const message = (member: string, words: string, options: { y: number; hidden?: boolean }): Piece =>
  carrying(
    img(member, 'plate', { x: 140, w: 360, h: 56, ...options }),
    txt('', words, { x: 0, y: 0, w: 360, h: 56, look: 'subHead', text: 'center', surface: 'night' }),
  );

/**
 * The door group starts at DOORS[0], so door() subtracts that and gets 0, 144 and 290, and the
 * group is 390 - 100 + 150 = 440 wide. The light and the m_ani_Show effects are outside the group
 * and use page positions: an effect sits at the middle of its door, 100 + 75 = 175 across and 416
 * + 110 = 526 down. The light covers a door, so its mouse is off to let taps reach the door below.
 * m_img_NoMaze and m_img_Tip share y 290, so whoever shows one must hide the other.
 */
const main = page(
  'MazeMain',
  { menu: false, pad: 0 },
  img('', 'night', { x: 16, y: 98, w: 608, h: 104 }),
  txt('m_txt_Jifen', '', {
    x: 44,
    y: 112,
    w: 420,
    look: 'head',
    surface: 'night',
    sample: '我的积分：12850',
  }),
  hbox(
    '',
    { x: 44, y: 154, h: 32, gap: 8 },
    txt('m_txt_TimeLabel', '', { look: 'note', sample: '剩余时间：' }),
    txt('m_txt_Time', '', { look: 'value', sample: '12:30:05' }),
  ),
  img('', 'well', { x: 16, y: 214, w: 608, h: 866 }),
  img('', 'ui_limit/maze_hall.png', { x: 18, y: 216 }),
  effect('m_ani_Maze', 'ue/ue94.atlas', { x: 320, y: 526, plays: true, hidden: true }),
  // The doors' light comes with them.
  img('m_img_Bg', 'glow', { x: 70, y: 320, w: 500, h: 400, props: { alpha: 0.6 } }),
  box(
    'm_grp_Door',
    { x: DOORS[0], y: DOOR.y, w: DOORS[2] - DOORS[0] + DOOR.w, h: DOOR.h, props: TAPS },
    door(0),
    door(1),
    door(2),
  ),
  // The doors stand side by side, so the chosen one has no frame but shines.
  img('m_img_Light', 'glow', {
    x: DOORS[1],
    y: DOOR.y,
    w: DOOR.w,
    h: DOOR.h,
    hidden: true,
    sample: true,
    props: { blendMode: 'lighter', alpha: 0.4, mouseEnabled: false },
  }),
  message('m_img_NoMaze', '迷宫尚未开启', { y: 290, hidden: true }),
  message('m_img_Tip', '选择一扇门', { y: 290 }),
  box(
    'm_grp_Open',
    { x: 16, y: 706, w: 608, h: 374, hidden: true, sample: true, surface: 'paper' },
    img('', 'paper', { x: 0, y: 0, w: 608, h: 278 }),
    txt('m_txt_Des', '', {
      x: 74,
      y: 16,
      w: 460,
      h: 36,
      text: 'center',
      wrap: true,
      sample: '开启失败也能获得20积分',
    }),
    txt('', '成功开启后获得：', { x: 114, y: 102, h: 34, look: 'subHead' }),
    item('m_item_Award', { name: 'Award', x: 344, y: 66 }),
    hbox(
      '',
      { x: 144, y: 218, h: 34, gap: 8, props: { centerX: 0 } },
      txt('', '激活消耗：', { look: 'note' }),
      img('m_img_Key', '', { w: 34, h: 34, sample: 'ui_item/item_001551.png' }),
      txt('m_txt_Num', '', { sample: '迷宫钥匙  12/1' }),
    ),
    btn('', '开启', { name: 'Open', x: 204, y: 296 }),
  ),
  ...[0, 1, 2].map((place) =>
    effect(`m_ani_Show${place}`, 'ue/ue90.atlas', {
      x: DOORS[place] + 75,
      y: DOOR.y + 110,
      light: true,
      hidden: true,
    }),
  ),
  effect('m_ani_Fail', 'ue/ue35.atlas', { x: 320, y: 526, hidden: true }),
  btn('', '', { name: 'Rank', skin: 'ui_comm2/hud_rank.png', x: 528, y: 110, w: 80, h: 80 }),
);

/**
 * Row of m_list_Award. Six rows with the list's gap of 10 need 6 × 130 + 5 × 10 = 830, which fits
 * its height of 890.
 */
const awards = view(
  'MazeAwardItem',
  { w: 560, h: 130, surface: 'paper' },
  img('', 'paper', { x: 0, y: 0, w: 560, h: 130 }),
  img('m_img_Rank', '', {
    x: 18,
    y: 18,
    w: 90,
    h: 90,
    sample: oneOf(...[0, 1, 2, 3, 4, 5].map((place) => `ui_limit/mz_ra${place}.png`)),
  }),
  txt('m_txt_Score', '', { x: 122, y: 48, w: 160, h: 34, sample: '积分达到5000' }),
  hbox('m_grp_Reward', { x: 296, y: 6, h: 90, gap: 8, props: TAPS, sample: icons(3, 0.75, 84) }),
);

/**
 * Called once, and its three pieces go into the row below. The callbacks above have their own
 * parameter of the same name, which has nothing to do with this constant.
 */
const place = placeMark(16, 39);

/**
 * m_grp_HasAward and m_txt_NoAward lie over each other, from 73 to 129 and from 86 to 116. The
 * text starts hidden, so a row without an award has to swap the two, and a reused row has to set
 * both again.
 */
const others = rowCell(
  'MazeRankItem',
  { w: 560, h: 144, pad: 0 },
  place.plain,
  place.badge,
  place.number,
  txt('m_txt_Name', '', { x: 186, y: 9, w: 350, look: 'subHead', sample: '长名字的守望者  Lv.86' }),
  portrait('m_img_Role', 94, { x: 81, y: 24 }),
  txt('m_txt_Score', '', { x: 186, y: 43, w: 350, h: 28, look: 'note', sample: '积分：12850' }),
  hbox(
    'm_grp_HasAward',
    { x: 186, y: 73, h: 56, gap: 6 },
    txt('', '结算奖励：', { look: 'note', surface: 'paper' }),
    hbox('m_grp_Reward', { name: 'Reward', h: 56, gap: 8, props: TAPS, sample: icons(4, 0.56, 66) }),
  ),
  txt('m_txt_NoAward', '结算奖励：暂未达标', { x: 186, y: 86, h: 30, look: 'note', hidden: true }),
);

/**
 * Repeats the size of m_stk_Main, so that both boxes in it fill the stack; change the two sizes
 * together.
 */
const PAGE = { x: 0, y: 0, w: 608, h: 950 };

/**
 * The two boxes stand in the order of the tab labels, awards first and ranking second, so one
 * index can serve both; moving a label means moving its box. The award line comes in pairs here
 * too: m_grp_FHasoAward with m_txt_Fnoaward for the first place, and m_grp_HasAward with
 * m_grp_NoAward at the foot, where both take the same 290 by 70 place. In each pair the variant
 * without an award starts hidden.
 */
const ranks = page(
  'MazeRank',
  { menu: false, pad: 0 },
  tabs('m_tab_Rank', ['排行奖励', '排行榜'], { x: 148, y: 98 }),
  stack(
    'm_stk_Main',
    { x: 16, y: 166, w: 608, h: 950 },
    box(
      '',
      PAGE,
      txt('', '每周日19:30结算奖励', { x: 0, y: 6, w: 608, look: 'value', text: 'center' }),
      list('m_list_Award', 'MazeAwardItem', { x: 24, y: 48, w: 576, h: 890, gap: 10 }),
    ),
    box(
      '',
      PAGE,
      img('', 'night', { x: 24, y: 0, w: 560, h: 172 }),
      panel(
        '',
        { x: 34, y: 10, w: 150, h: 150, scroll: 'none', flow: 'free' },
        img('m_img_Role', '', { x: 5, y: 0, w: 140, h: 161, sample: SAMPLE.hero }),
      ),
      box(
        'm_grp_ChInfo',
        { x: 190, y: 12, w: 390, h: 150, surface: 'night' },
        txt('m_txt_Name', '', { x: 62, y: 6, w: 320, look: 'subHead', sample: '银月守望者  Lv.120' }),
        txt('m_txt_Score', '', { x: 62, y: 40, w: 320, look: 'value', sample: '积分：286540' }),
        img('m_img_FirstRank', 'ui_comm2/rank_ico1.png', { x: 0, y: 8, w: 54, h: 60 }),
        hbox(
          'm_grp_FHasoAward',
          { x: 0, y: 88, h: 56, gap: 8 },
          txt('', '结算奖励：', { look: 'note' }),
          box('m_grp_ChReward', { w: 260, h: 56, props: TAPS, sample: icons(4, 0.56, 66) }),
        ),
        txt('m_txt_Fnoaward', '结算奖励：暂未达标', { x: 0, y: 100, h: 32, look: 'note', hidden: true }),
      ),
      list('m_list_Rank', 'MazeRankItem', { x: 24, y: 184, w: 576, h: 650 }),
      img('', 'night', { x: 24, y: 846, w: 560, h: 100 }),
      row(
        { x: 44, y: 858, w: 240, h: 36, surface: 'night' },
        txt('', '我的排名：', { look: 'note' }),
        txt('m_txt_Myrank', '', { look: 'value', w: 130, sample: '128' }),
      ),
      row(
        { x: 44, y: 896, w: 240, h: 36, surface: 'night' },
        txt('', '我的得分：', { look: 'note' }),
        txt('m_txt_MyScore', '', { look: 'value', w: 130, sample: '12850' }),
      ),
      box(
        'm_grp_NoAward',
        { x: 290, y: 862, w: 290, h: 70, hidden: true },
        txt('', '暂未达标', { x: 0, y: 18, w: 290, h: 34, look: 'note', text: 'center', surface: 'night' }),
      ),
      box(
        'm_grp_HasAward',
        { x: 290, y: 862, w: 290, h: 70 },
        box('m_grp_Reward', { x: 20, y: 8, w: 260, h: 56, props: TAPS, sample: icons(4, 0.56, 66) }),
      ),
    ),
  ),
);

/**
 * Centred on x 320, half of the width: rays 70 + 250, ribbon 80 + 240, slot 244 + 76. The order of
 * the pieces matters, as the slot has to come after the rays and the cup to cover them, and the
 * score after the slot. The outline of the title is taken from the main button's edge, so it
 * follows the theme.
 */
const reward = bareDialog(
  'MazeReward',
  { w: 640, h: 740, root: ALONE },
  img('', 'rays', { x: 70, y: 0, w: 500, h: 500, props: { alpha: 0.6 } }),
  effect('m_ani_Cup', 'ue/ue91.atlas', { x: 320, y: 240 }),
  img('', 'rewardBand', { x: 0, y: 420, w: 640, h: 190 }),
  img('', 'ribbonVictory', { x: 80, y: 342, w: 480, h: 96 }),
  txt('', '获得积分', {
    x: 80,
    y: 346,
    w: 480,
    h: 60,
    look: 'screenTitle',
    size: 36,
    colour: '#ffffff',
    text: 'center',
    props: { strokeColor: BUTTONS.main.edge },
  }),
  item('m_item_Award', { x: 270, y: 456 }),
  btn('m_btn_OK', '确定', { x: 220, y: 642 }),
  // Gold on the light of the rays could not be read.
  img('', 'skillSlot', { x: 244, y: 162, w: 152, h: 158 }),
  txt('m_txt_Score', '', {
    x: 250,
    y: 213,
    w: 140,
    h: 50,
    look: 'screenTitle',
    text: 'center',
    font: 'num_6',
    sample: '120',
    props: { anchorX: 0.5, anchorY: 0.5, scaleX: 1.6, scaleY: 1.6 },
  }),
);

/**
 * The row views are listed beside the pages because the lists know them by name and nothing else
 * here exports them.
 */
export const maze = [main, awards, others, ranks, reward];
