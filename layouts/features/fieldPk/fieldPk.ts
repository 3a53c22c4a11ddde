/*
 * Describes the field PK screens as data: a main page with three tabs, the pages behind them, the
 * row of the opponent list and the dialog for a met player. Kit calls build each layout once, when
 * the module loads, so a helper such as block or share has to stand above the layout that calls
 * it. Layouts refer to each other by plain strings: a nested or list entry carries the name that
 * another layout passes as its first argument. Pieces for alternative states share one place, with
 * the alternative marked hidden. Sample values stand beside texts and pictures whose own content
 * is empty.
 */
import { ani, bar, btn, coin, img, item, nested, rich, tapArea, txt } from '../../kit/controls';
import { box, card, carrying, hbox, list, panel, pile, row, stack, tabs } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { portrait } from '../../kit/portrait';
import { oneOf, SAMPLE } from '../../kit/samples';
import { onStage, stage } from '../../kit/stage';
import { close, dialog, page, subPage, title, view } from '../../kit/templates';

const WHITE = { colour: '#ffffff' } as const;
/**
 * The ranking layouts in pkRank.ts keep their own constant with this same path, so a new cup
 * picture has to be entered in both files.
 */
const TROPHY = 'ui_grow/co_cup_3.png';
/**
 * Also repeated in pkRank.ts, where it marks the experience gained in a recorded fight.
 */
const EXP = 'ui_item/item_000087.png';
/** Height of the pages below the tabs. */
const PAGE = { w: 640, h: 980 };

/**
 * The captions of the tabs and the nested pages of the stack are in the same order: 野外PK with
 * PKEnemy, 军衔 with PKMilitaryRank, PK信息 with PKInfo. Move or add them in pairs. The size [640,
 * 980] repeats PAGE as a literal, so a change to PAGE has to be made here too.
 */
const hub = page(
  'PKMain',
  { menu: false, pad: 0 },
  tabs('m_tab_PK', ['野外PK', '军衔', 'PK信息'], { x: 91, y: 96 }),
  stack(
    'm_stk_PK',
    { x: 0, y: 156, ...PAGE },
    nested('', 'PKEnemy', { size: [640, 980] }),
    nested('', 'PKMilitaryRank', { size: [640, 980] }),
    nested('', 'PKInfo', { size: [640, 980] }),
  ),
);

/** A card of a page with pieces at places of their own. */
const block = (y: number, h: number, ...pieces: Piece[]): Piece =>
  box('', { x: 55, y, w: 530, h, surface: 'night' }, img('', 'night', { x: 0, y: 0, w: 530, h }), ...pieces);

/**
 * The cards and the list are stacked by hand with gaps of 10: the first card ends at 8 + 124 =
 * 132, the second runs from 142 to 278, and the list from 288 to 964, inside the page height of
 * 980. Making a card taller means moving what follows. In the second card m_txt_CD and m_grp_Cost
 * overlap left of the button at x 384 and both start hidden, so they suit different states. The
 * list's cell must equal the size of PKRoleItem, 530 by 130.
 */
const enemies = subPage(
  'PKEnemy',
  { ...PAGE },
  block(
    8,
    124,
    item('m_item_Reward0', { x: 18, y: 18, scale: 0.86 }),
    item('m_item_Reward1', { x: 116, y: 18, scale: 0.86 }),
    txt('', '每日PK榜第一专属称号', { x: 214, y: 12, w: 300, h: 36, look: 'value' }),
    btn('', '杀手排名', { name: 'Rank', role: 'small', x: 384, y: 50 }),
  ),
  block(
    142,
    136,
    txt('', '高级密探：', { x: 18, y: 16, h: 36 }),
    txt('m_txt_Times', '', { x: 134, y: 16, w: 104, h: 36, look: 'note', sample: '今日已用3次' }),
    btn('', '高级密探', { name: 'SecretAgentAll', role: 'small', x: 384, y: 14 }),
    txt('m_txt_CD', '', {
      x: 234,
      y: 16,
      w: 148,
      h: 36,
      look: 'least',
      text: 'right',
      hidden: true,
      sample: '密探正在休息：00:30',
    }),
    hbox(
      'm_grp_Cost',
      { x: 296, y: 16, h: 36, gap: 4, hidden: true, sample: true },
      coin('', 'diamond', { w: 28, h: 28 }),
      txt('m_txt_Cost', '', { look: 'value', sample: '50' }),
    ),
    txt('', '使用后刷新对手列表，可以更高概率搜索到携带神圣钥匙的玩家', {
      x: 18,
      y: 82,
      w: 498,
      h: 46,
      look: 'least',
      wrap: true,
    }),
  ),
  list('m_list_Role', 'PKRoleItem', { x: 55, y: 288, w: 545, h: 676, cell: [530, 130] }),
);

/**
 * Sample names for the opponent row, with a long one among them to show whether the plate has room
 * for it.
 */
const NAMES = oneOf('长名字的银月守望者', '神秘的持钥人', '星见', '赤羽', '霜叶');

/**
 * Two boxes fill the same 530 by 130 cell: m_grp_Role for an opponent, and m_grp_NoRole, hidden at
 * first, for an empty place with its waiting time. Whoever shows one has to hide the other. The
 * name is placed relative to its plate: 8 + 240 leaves 8 of the 256 free, which keeps it centred.
 * The tap area bears the same name as the button, Battle, and reaches beyond the button's upper
 * left corner, from x 376 and y 8.
 */
const enemyRow = view(
  'PKRoleItem',
  { w: 530, h: 130, surface: 'paper' },
  box(
    'm_grp_Role',
    { x: 0, y: 0, w: 530, h: 130 },
    img('', 'paper', { x: 0, y: 0, w: 530, h: 130 }),
    carrying(
      img('', 'ui_comm2/ti_d1.png', { x: 124, y: 14, w: 256, h: 38 }),
      txt('m_txt_RoleName', '', {
        x: 8,
        y: 0,
        w: 240,
        h: 36,
        text: 'center',
        ...WHITE,
        surface: 'picture',
        sample: NAMES,
      }),
    ),
    txt('m_txt_RoleBattle', '', { x: 130, y: 56, w: 250, h: 32, look: 'note', sample: '战斗力：128.6万' }),
    txt('m_txt_KeyGet', '神圣钥匙携带中', {
      x: 130,
      y: 88,
      w: 250,
      h: 30,
      look: 'small',
      colour: '#8a4a12',
      hidden: true,
    }),
    portrait('m_img_Avatar', 98, { x: 16, y: 14 }),
    btn('', '挑战', { name: 'Battle', role: 'go', x: 384, y: 32 }),
    tapArea('m_img_Battle', 'Battle', { x: 376, y: 8, w: 150, h: 112 }),
  ),
  box(
    'm_grp_NoRole',
    { x: 0, y: 0, w: 530, h: 130, hidden: true, surface: 'night' },
    img('', 'night', { x: 0, y: 0, w: 530, h: 130 }),
    txt('m_txt_Time', '', {
      x: 100,
      y: 50,
      h: 30,
      text: 'center',
      props: { centerX: 0, centerY: 0 },
      sample: '00:12:30后出现新的对手',
    }),
    btn('', '密探', { name: 'SecretAgent', role: 'small', x: 384, y: 32 }),
  ),
);

/** Properties of one rank. */
const gains = (side: 'Left' | 'Right', caption: string, x: number, sample: string): Piece =>
  box(
    `m_grp_${side}`,
    { x, y: 392, w: 260, h: 190, surface: 'paper' },
    txt('', caption, { x: 0, y: 0, w: 260, look: 'subHead', text: 'center' }),
    rich(`m_div_${side}Prop`, { x: 50, y: 42, w: 210, h: 148, sample }),
  );

/**
 * The stage and m_img_RankIcon use the same point, 320 and 328, so they must move together. Left
 * and Right span x 36 to 296 and 344 to 604, leaving 48 for the arrow; m_grp_Center lies over that
 * gap and over parts of both columns, so it replaces the comparison instead of joining it. Around
 * the effect icon, frame and animation both start at 34, 610, and the icon of 68 sits inside the
 * frame of 84. At the bottom m_grp_Cost and the hidden m_txt_Max occupy the same band, one for
 * each state.
 */
const military = subPage(
  'PKMilitaryRank',
  { ...PAGE },
  img('', 'well', { x: 16, y: 8, w: 608, h: 356 }),
  ...stage(320, 328),
  img('', 'plate', { x: 190, y: 24, w: 260 }),
  txt('m_txt_Rank', '', {
    x: 190,
    y: 24,
    w: 260,
    h: 42,
    look: 'subHead',
    colour: '#ffe9ae',
    text: 'center',
    sample: '银月骑士长',
  }),
  img('', 'paper', { x: 16, y: 376, w: 608, h: 386 }),
  // The effect below has the frame of the rank.
  img('m_img_RankBg', '', { x: 34, y: 610, w: 84, h: 84, sample: 'ui_comm4/border_5.png' }),
  onStage('m_img_RankIcon', '', 320, 328, [220, 220], 'ui_left/pk_mi_1.png'),
  ani('', 'ue/ue6.atlas', {
    x: 34,
    y: 610,
    plays: true,
    plain: true,
    light: true,
    props: { scaleX: 1.05, scaleY: 1.05 },
  }),
  img('', 'arrow', { x: 300, y: 470 }),
  gains('Left', '当前属性', 36, '生命：12800<br>攻击：1280<br>物防：640<br>法防：640'),
  gains('Right', '下级属性', 344, '生命：13500<br>攻击：1350<br>物防：680<br>法防：680'),
  // It hides the arrow.
  box(
    'm_grp_Center',
    { x: 190, y: 392, w: 260, h: 190, hidden: true, surface: 'paper' },
    img('', 'paper', { x: 0, y: 0, w: 260, h: 190 }),
    rich('m_div_CentertProp', { x: 50, y: 20, w: 200, h: 160, sample: '生命：13500<br>攻击：1350' }),
  ),
  img('', 'lineAcross', { x: 60, y: 594, w: 520 }),
  txt('m_txt_Effect', '军衔效果1阶', { x: 130, y: 608, w: 460, look: 'gold', surface: 'paper' }),
  img('m_img_EffectIcon', '', { x: 42, y: 617, w: 68, h: 68, sample: 'ui_left/pk_mi_1.png' }),
  rich('m_div_SkillDes', {
    x: 130,
    y: 646,
    w: 460,
    h: 56,
    surface: 'paper',
    sample: '野外PK时伤害提升12%',
  }),
  hbox(
    'm_grp_NextAdd',
    { x: 130, y: 712, h: 34, gap: 4 },
    txt('', '下级加成：', { look: 'note', surface: 'paper' }),
    txt('m_txt_NextValue', '', { look: 'good', surface: 'paper', sample: '13%' }),
  ),
  hbox(
    'm_grp_Cost',
    { x: 180, y: 778, h: 42, gap: 6, props: { centerX: 0 } },
    txt('', '升级消耗：', { look: 'note' }),
    img('', TROPHY, { w: 36, h: 36 }),
    txt('m_txt_CostName', '', { sample: '奖杯' }),
    txt('m_txt_CostNum', '', { look: 'value', sample: '1280/960' }),
  ),
  txt('m_txt_Max', '军衔等级已达最高', {
    x: 120,
    y: 780,
    w: 400,
    h: 38,
    look: 'value',
    text: 'center',
    hidden: true,
  }),
  btn('m_btn_Upgrade', '升级', { role: 'wide', x: 154, y: 836 }),
);

/**
 * Shared by the bar and its marks, so that both keep one scale from 0 to 100. The mark for 60
 * points lies at 60 + 520 * 60 / 100 = 372; taking off 30, half its width, starts its text at 342.
 * The mark for 100 starts at 580 - 60 = 520 and so ends flush with the bar.
 */
const BAR = { x: 60, w: 520 };
/** A mark below the bar, at its share of the bar's length; those at its ends stay below it. */
const share = (points: number, text: 'left' | 'center' | 'right' = 'center'): Piece =>
  txt('', String(points), {
    x: BAR.x + (BAR.w * points) / 100 - { left: 0, center: 30, right: 60 }[text],
    y: 628,
    w: 60,
    look: 'small',
    text,
  });

/**
 * Hero window, pedestal and picture panel are all centred on x 320, half the page width, and have
 * to be shifted together. They follow the well because later pieces lie over earlier ones. The
 * sample 64 in m_txt_Red agrees with the bar's value of 0.64: points are hundredths of the bar.
 */
const self = subPage(
  'PKInfo',
  { ...PAGE },
  img('', 'well', { x: 16, y: 8, w: 608, h: 466 }),
  img('', 'heroWindow', { x: 165, y: 68, w: 310, h: 352 }),
  img('', 'pedestal', { x: 188, y: 404, w: 264, h: 60 }),
  panel(
    '',
    { x: 155, y: 68, w: 330, h: 380, flow: 'free', scroll: 'none' },
    img('m_img_Role', '', { x: 0, y: 0, w: 330, h: 380, sample: SAMPLE.hero }),
  ),
  txt('m_txt_Name', '', { x: 32, y: 22, w: 340, look: 'head', sample: '长名字的银月守望者' }),
  row(
    { x: 396, y: 24, w: 212, h: 36, gap: 2, along: 'end' },
    txt('', 'PK积分：', { look: 'note' }),
    txt('m_txt_Score', '', { look: 'value', w: 90, sample: '12860' }),
  ),
  img('', 'night', { x: 16, y: 486, w: 608, h: 240 }),
  row(
    { x: 60, y: 506, w: 520, h: 44, gap: 10 },
    txt('', '红名点'),
    txt('m_txt_Red', '', { look: 'bad', size: 28, w: 80, sample: '64' }),
  ),
  bar('m_bar_Red', 'progressTask', { ...BAR, y: 596, value: 0.64 }),
  share(0, 'left'),
  share(60),
  share(100, 'right'),
  txt('m_txt_Tips', '', { x: 400, y: 512, w: 180, look: 'subHead', text: 'right', sample: '红名' }),
  btn('m_btn_Clear', '清除红名点', { x: 200, y: 850, w: 240 }),
  btn('', '', { name: 'Help', skin: 'help', x: 556, y: 660, w: 52, h: 52 }),
  btn('', '战斗记录', { name: 'Record', role: 'second', x: 220, y: 760 }),
  txt('', '※每天主动寻找对手100次后将不再获得经验奖励', {
    x: 50,
    y: 672,
    w: 496,
    h: 40,
    look: 'small',
    text: 'center',
    wrap: true,
  }),
);

/** What a fight brings, its caption before it. */
const worth = (caption: string, picture: Piece, value: Piece): Piece =>
  row({ gap: 10, h: 44 }, txt('', caption, { w: 120 }), picture, value);

/**
 * The picture panel and the name plate share the centre x 290 (165 + 125 and 130 + 160), so the
 * name stays under the figure. In the card below, worth gives each caption a width of 120 and each
 * picture is 36 wide, which lines up the three values whatever the length of the caption.
 */
const encounter = dialog(
  'PVPBattle',
  { gap: 12 },
  title('m_txt_Title', '附近遇到玩家'),
  pile(
    { w: 532, h: 330, across: 'center' },
    img('', 'well', { w: 532, h: 330 }),
    img('', 'glow', { w: 320, h: 320 }),
    panel(
      '',
      { x: 165, y: 64, w: 250, h: 288, flow: 'free', scroll: 'none' },
      img('m_img_Role', '', { x: 0, y: 0, w: 250, h: 288, sample: 'ui_hero/r_avatar_3.png' }),
    ),
    carrying(
      img('', 'ui_comm2/ti_d1.png', { x: 130, y: 344, w: 320, h: 44 }),
      txt('m_txt_Name', '', {
        x: 10,
        y: 0,
        w: 300,
        h: 42,
        look: 'subHead',
        text: 'center',
        sample: '长名字的银月守望者',
      }),
    ),
  ),
  card(
    'paper',
    { w: 532, gap: 4, pad: [12, 24, 16, 90] },
    worth(
      '奖励金币',
      coin('', 'gold', { w: 36, h: 36 }),
      txt('m_txt_Gold', '', { look: 'value', grow: 1, sample: '12.5万' }),
    ),
    worth(
      '奖励经验',
      img('', EXP, { w: 36, h: 36 }),
      txt('m_txt_Exp', '', { look: 'value', grow: 1, sample: '86500' }),
    ),
    worth(
      '敌方战力',
      img('', 'ui_left/en_ico2.png', { w: 36, h: 36 }),
      txt('m_txt_Battle', '', { look: 'value', grow: 1, sample: '1286540' }),
    ),
  ),
  txt('', '※击败后有概率获得伪金币试炼券', { look: 'small', w: 520, text: 'center' }),
  btn('', '打Ta', { name: 'Battle' }),
  close(),
);

/**
 * The module's sole export, so a layout added above stays unused until it is listed here. The row
 * PKRoleItem is an entry of its own because the list names it only by string.
 */
export const fieldPk = [hub, enemies, enemyRow, military, self, encounter];
