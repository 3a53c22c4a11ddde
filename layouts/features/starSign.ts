/*
 * Declares the star spirit screens: a dialog to change or select a spirit, the cell view StarItem,
 * and the detail page with its three tabs. Many pieces share a place and start hidden, because the
 * screen shows them by state. On the detail page the constellation lies outside the stack, so the
 * first two tabs can use the same one while the stack changes what is below it. Heights on those
 * two pages are counted from BELOW, so that one number moves their lower halves.
 */
import { ani, btn, coin, img, nested, rich, txt, type TextOptions } from '../kit/controls';
import { box, carrying, hbox, list, stack, tabs } from '../kit/groups';
import type { Piece } from '../kit/Piece';
import { oneOf, shown } from '../kit/samples';
import { close, dialog, page, title, view } from '../kit/templates';
import { shine } from '../kit/upgrade';

/**
 * For pictures that must take taps themselves: the cell background and the picture on the
 * strengthen button.
 */
const TAPS = { mouseEnabled: true };
/**
 * Spread into text options. The const assertion keeps the type as the literal center instead of
 * any string.
 */
const CENTRE = { text: 'center' } as const;
const POWER = 'ui_item/item_000085.png';

/**
 * Spread first at each use, with the position and size added after it.
 */
const NOTE = { look: 'note', wrap: true } as const;

/** The cells are as wide as the dialog, so they are a little smaller there. */
const CHOICES = { x: 16, y: 0, w: 532, cellScale: 0.93 };

/**
 * The two groups fill the same rectangle and m_grp_Select starts hidden, so show one and hide the
 * other. Their lists share the cell and CHOICES but not the height: 380 leaves room for the level
 * line at 416 and the notes under it, while 546 leaves only the tip at 560.
 */
const change = dialog(
  'StarChange',
  { h: 690 },
  title('m_txt_Title', '更换星灵'),
  box(
    'm_grp_Change',
    { x: 8, y: 62, w: 564, h: 610 },
    list('m_list_Change', 'StarChangeItem', { ...CHOICES, h: 380 }),
    hbox(
      '',
      { x: 20, y: 416, h: 34, gap: 0 },
      txt('', '当前星灵层数：', {}),
      txt('m_txt_Lvl', '99', { look: 'value' }),
      txt('', '（加点数：', {}),
      txt('m_txt_Point', '', { look: 'value', sample: '6/10' }),
      txt('', '）', {}),
    ),
    txt('', '※星灵更换后，新星灵替换原星灵，星灵层数及点亮的星辰保持不变', {
      ...NOTE,
      x: 20,
      y: 454,
      w: 524,
      h: 56,
    }),
    txt('', '※更换星灵有可能导致战力下降', { ...NOTE, x: 20, y: 512, w: 524, h: 30 }),
    txt('', '※每次更换需要消耗', { ...NOTE, x: 20, y: 544, w: 200, h: 34 }),
    coin('', 'diamond', { x: 212, y: 544, w: 34, h: 34 }),
    txt('', '5000', { x: 252, y: 544, w: 100, h: 34, look: 'value' }),
  ),
  box(
    'm_grp_Select',
    { x: 8, y: 62, w: 564, h: 610, hidden: true },
    list('m_list_Select', 'StarChangeItem', { ...CHOICES, h: 546 }),
    txt('m_txt_Tips', '※每开启一个契约栏即可选择一种星灵签订契约', {
      x: 20,
      y: 560,
      w: 524,
      look: 'note',
      ...CENTRE,
    }),
  ),
  btn('', '', { name: 'Help', skin: 'help', x: 20, y: -14, w: 52, h: 52 }),
  close(),
);

/**
 * Builds a new animation at each call, since three buttons of StarItem each carry their own. With
 * its anchor in the middle, 85 and 36 put it at the centre of a button of 170 by 73.
 */
const glow = (): Piece =>
  ani('', 'ue/ue138.atlas', {
    x: 85,
    y: 36,
    light: true,
    plays: true,
    props: { anchorX: 0.5, anchorY: 0.5 },
  });

/**
 * Three buttons of StarItem take this same place and all start hidden; two shown at once would
 * cover each other. Strengthen adds sample after the spread, which makes it the one for previews.
 * The x of 378 also keeps clear of the name, which ends at 376.
 */
const SIGN = { x: 378, y: 42, w: 170, h: 73, hidden: true } as const;

/** Rows show either of the first two, of which one may take two lines, and the last. */
const FACTS = [56, 68, 120] as const;

/** A fact about a star spirit: its name and its value. */
const fact = (
  place: 0 | 1 | 2,
  name: Piece,
  value: string,
  sample: string,
  options: TextOptions = {},
): Piece =>
  hbox(
    `m_grp_Des${place}`,
    { x: 176, y: FACTS[place], h: 30, gap: 0, hidden: true, sample: place !== 0 },
    name,
    txt(value, '', { look: 'value', size: 20, surface: 'picture', sample, ...options }),
  );

/**
 * For a fact whose label the screen can change, hence a member of its own. Facts 0 and 2 use it,
 * while fact 1 has the fixed label 层数.
 */
const described = (place: number, sample: string): Piece =>
  txt(`m_txt_DesName${place}`, '', { look: 'note', sample });

/**
 * Carries the pieces for every state of a row at once: name and facts for a spirit, title and tip
 * for a slot that can be opened, and three buttons. Facts 0 and 1 start only 12 apart and overlap,
 * so just one of them may show. The strengthen picture is taller than its button and reaches above
 * and below it, yet is centred on it: 15 + 140 + 15 gives 170.
 */
const spirit = view(
  'StarItem',
  { w: 560, h: 170 },
  img('m_img_Bg', '', {
    name: 'Bg',
    x: 0,
    y: 0,
    w: 560,
    h: 170,
    props: TAPS,
    sample: oneOf(...[1000, 2000, 3000].map((sign) => `ui_grow/st_sp_bg_${sign}.png`)),
  }),
  txt('m_txt_Name', '', {
    x: 176,
    y: 16,
    w: 200,
    h: 36,
    look: 'subHead',
    colour: '#ffe9ae',
    hidden: true,
    sample: shown('天琴座'),
  }),
  txt('m_txt_Title', '', { x: 176, y: 44, w: 196, h: 44, look: 'head', hidden: true }),
  txt('m_txt_Tips', '点击可开启新的契约', {
    x: 176,
    y: 92,
    // Longer only where no button stands at its right.
    w: 340,
    h: 36,
    look: 'note',
    hidden: true,
  }),
  fact(0, described(0, '技能：'), 'm_txt_DesValue0', '星辉护佑', { w: 205, h: 30, wrap: true }),
  fact(1, txt('', '层数：', { look: 'note' }), 'm_txt_DesValue1', '12'),
  fact(2, described(2, '点亮：'), 'm_txt_DesValue2', '6/10'),
  carrying(btn('m_btn_Sign', '签订', { ...SIGN }), glow()),
  carrying(
    btn('m_btn_Strength', '强化', { role: 'second', ...SIGN, sample: true }),
    glow(),
    img('m_img_Strength', '', { name: 'Strength', x: 15, y: -24, w: 140, h: 120, props: TAPS }),
  ),
  carrying(btn('m_btn_Change', '更换', { role: 'second', ...SIGN }), glow()),
);

/** The pages lie below the tabs; the constellation covers the upper part of the first two. */
const PAGE = { w: 640, h: 954 } as const;
/**
 * Measured on the page, while BELOW is measured inside the stack, which starts at 166.
 */
const SKY = { x: 40, y: 170, w: 560, h: 490 } as const;
/**
 * On the page this is 166 + 508 = 674, and the sky ends at 170 + 490 = 660, which leaves 14
 * between them. Changing the sky, the stack or this number means checking that sum again.
 */
const BELOW = 508;

/** The screen puts their corners where the stars of the sign are. */
const points = Array.from({ length: 10 }, () =>
  ani('', 'ue/ue26.atlas', { x: 0, y: 0, plays: true, hidden: true }),
);

/** What lighting a star costs, and below it what the player has of that. */
const cost = (place: number, picture: Piece, member: string, sample: string): Piece =>
  box(
    `m_grp_Res${place}`,
    { x: 112 + place * 244, y: BELOW + 164, w: 180, h: 40, surface: 'paper' },
    picture,
    txt(member, '', { x: 50, y: 0, w: 130, h: 40, look: 'subHead', sample }),
  );

/**
 * Sits under the cost in the same column, at x 112 or 356. The offset of 2 continues the
 * numbering: costs are m_grp_Res0 and m_grp_Res1, holdings m_grp_Res2 and m_grp_Res3. A cost ends
 * at BELOW + 204, two above this.
 */
const held = (place: number, member: string, sample: string): Piece =>
  box(
    `m_grp_Res${place + 2}`,
    { x: 112 + place * 244, y: BELOW + 206, w: 180, h: 34, surface: 'paper' },
    txt('', '拥有', { x: 0, y: 0, w: 46, h: 34, look: 'note' }),
    txt(member, '', { x: 50, y: 0, w: 130, h: 34, look: 'value', size: 20, sample }),
  );

/**
 * The paper behind the costs ends at BELOW + 258, so the buttons start 18 under it.
 */
const BUTTONS = BELOW + 276;

/**
 * m_txt_Max lies over the middle of m_grp_Info and starts hidden, so the two are alternatives. The
 * stop button is hidden too and stands at 220, midway between 98 and 342, where it would overlap
 * the other two. mouseThrough lets taps on the empty upper part reach the constellation behind.
 */
const lighting = box(
  'm_grp_item0',
  { ...PAGE, surface: 'night', props: { mouseThrough: true } },
  img('', 'paper', { x: 16, y: BELOW, w: 608, h: 258 }),
  box(
    'm_grp_Info',
    { x: 16, y: BELOW, w: 608, h: 160, surface: 'paper' },
    txt('', '本次点亮星辰', { x: 0, y: 16, w: 608, look: 'subHead', ...CENTRE }),
    txt('', '（点亮有几率失败）', { x: 0, y: 48, w: 608, look: 'small', ...CENTRE }),
    hbox(
      '',
      { x: 230, y: 78, h: 36, gap: 8, props: { centerX: 0 } },
      txt('m_txt_PropName', '攻击', { look: 'subHead' }),
      txt('m_txt_PropValue', '', { look: 'good', size: 24, sample: '+1280' }),
    ),
    txt('', '本次点亮星辰消耗', { x: 0, y: 124, w: 608, look: 'note', ...CENTRE }),
  ),
  txt('m_txt_Max', '本契约已升至最高层', {
    x: 16,
    y: BELOW + 60,
    w: 608,
    look: 'head',
    ...CENTRE,
    surface: 'paper',
    hidden: true,
  }),
  cost(0, img('', POWER, { x: 2, y: 0, w: 40, h: 40 }), 'm_txt_PowerCost', '1280'),
  cost(1, coin('', 'gold', { x: 2, y: 0, w: 40, h: 40 }), 'm_txt_GoldCost', '12.5万'),
  held(0, 'm_txt_PowerHave', '128600'),
  held(1, 'm_txt_GoldHave', '1286.5万'),
  carrying(btn('m_btn_Auto', '自动点亮', { x: 342, y: BUTTONS }), shine('', 200, { x: 100, y: 36 })),
  btn('m_btn_Add', '点亮', { role: 'second', x: 98, y: BUTTONS }),
  btn('m_btn_Stop', '停止加点', { role: 'second', x: 220, y: BUTTONS, hidden: true }),
);

/**
 * One entry for each column, three lines in each.
 */
const PROPERTIES = [
  '攻击：+12850<br>生命：+98640<br>命中：+1640',
  '物防：+8640<br>法防：+8640<br>闪避：+960',
];

/**
 * Starts 22 below the top of the paper and ends at BELOW + 376, inside its end at BELOW + 430. At
 * x 56 and 340 the two columns leave 24 between them.
 */
const column = (member: string, x: number, sample: string): Piece =>
  rich(member, { x, y: BELOW + 176, w: 260, h: 200, surface: 'paper', props: { leading: 12 }, sample });

/**
 * The skill stands on the night panel and the attributes on the paper, 10 apart. Like the lighting
 * page it leaves everything above BELOW empty for the constellation.
 */
const properties = box(
  'm_grp_item1',
  { ...PAGE, surface: 'night', props: { mouseThrough: true } },
  img('', 'night', { x: 16, y: BELOW, w: 608, h: 144 }),
  img('', 'paper', { x: 16, y: BELOW + 154, w: 608, h: 276 }),
  carrying(
    img('', 'skillSlot', { x: 34, y: BELOW + 24, w: 92, h: 96 }),
    img('m_img_Skill', '', { x: 14, y: 12, w: 64, h: 64, sample: 'ui_skill/skill_101.png' }),
  ),
  txt('', '永久为角色增加属性！', { x: 390, y: BELOW + 16, w: 216, h: 34, look: 'small', text: 'right' }),
  txt('m_txt_AddSkil', '666结晶', { x: 146, y: BELOW + 16, w: 240, h: 34, look: 'gold', sample: '星辉护佑' }),
  txt('m_txt_SkillDes', '都是噶', {
    x: 146,
    y: BELOW + 54,
    w: 456,
    h: 76,
    look: 'note',
    wrap: true,
    sample: '每次受到攻击时，有12%的几率恢复5%的生命，冷却时间8秒。',
  }),
  column('m_div_Left', 56, PROPERTIES[0]),
  column('m_div_Right', 340, PROPERTIES[1]),
);

/**
 * The tab labels and the stack's pages have to keep the same order: lighting, properties, then the
 * nested StarTray. The stack comes after the constellation and so lies above it, which is why the
 * first two pages need mouseThrough.
 */
const detail = page(
  'StarDetail',
  { pad: 0, menu: false },
  tabs('m_tab_Star', ['点亮星辰', '星灵属性', '星盘'], { x: 136, y: 96, width: 120 }),
  box(
    'm_grp_Constellation',
    SKY,
    img('m_img_Bg', '', { x: 0, y: 0, w: 560, h: 490, sample: 'ui_bg/heart_bg_1000.png' }),
    txt('m_txt_Layer', '', {
      x: 180,
      y: 0,
      w: 200,
      look: 'gold',
      ...CENTRE,
      props: { centerX: 0 },
      sample: '第12层',
    }),
    box('m_grp_AniPoint', { x: 0, y: 0, w: 560, h: 490, props: { mouseThrough: true } }, ...points),
  ),
  stack('m_stk_Star', { x: 0, y: 166, ...PAGE }, lighting, properties, nested('', 'StarTray')),
);

export const stars = [change, spirit, detail];
