/*
 * Declares the layouts of the star soul screens as plain data: every constant is built once when
 * the module loads, and the single exported array hands them on. Small builders (`low`, `gain`,
 * `light`, `column`) return pieces that the layouts place at fixed pixel positions. Layouts refer
 * to each other by string name, so the tray nests the soul view nine times as 'StarSoulItem', and
 * renaming a view means changing those strings too. Text passed as `sample` only stands in for
 * content that is filled in at run time.
 */
import { facts, FILL, ROW, worn } from '../kit/choosing';
import { behind, ani, btn, img, item, nested, rich, txt } from '../kit/controls';
import { box, carrying, hbox, list, panel } from '../kit/groups';
import type { Piece } from '../kit/Piece';
import { host } from '../kit/host';
import { icons, oneOf, SAMPLE, shown } from '../kit/samples';
import { close, dialog, page, title, view } from '../kit/templates';

/**
 * The same object goes to the `m_grp_StarSoul` boxes of both the compose dialog and the tray, so a
 * change here reaches both.
 */
const TAPS = { mouseEnabled: true };
/**
 * `as const` keeps the type at the literal 'center'; without it the type would widen to string
 * when spread into the text options.
 */
const CENTRE = { text: 'center' } as const;

/**
 * Three lines, a name and two properties, which is the most that a row of height `LOW` has to
 * hold.
 */
const SOUL =
  '<span color="#ce7200">天琴之魂</span><br>攻击：<span color="#360a0a">12850</span><br>' +
  '生命：<span color="#360a0a">98640</span>';

/** Souls have two properties at most. */
const LOW = 168;
/**
 * Copies the piece and its place, so the one passed in stays unchanged. `h` is written after the
 * spread and therefore wins over the height that `worn` chose, while x, y and width are kept.
 */
const low = (piece: Piece): Piece => ({ ...piece, place: { ...piece.place, h: LOW } });

/**
 * The worn soul and the cells of the list share the height `LOW`, so the card on top matches the
 * rows it can be replaced with. The list ends at 240 + 617 = 857, which leaves the note at 870
 * free.
 */
const change = dialog(
  'StarSoulChange',
  { h: 930 },
  title('m_txt_Title', '星魂替换'),
  low(
    worn(
      btn('', '卸下', { name: 'Unload', role: 'small', x: 390, y: 47, w: 124, props: { centerY: 0 } }),
      facts('m_div_Prop', 120, SOUL),
    ),
  ),
  list('m_list_StarSoul', 'StarSoulChangeItem', { x: 24, y: 240, w: ROW + 8, h: 617, cell: [ROW, LOW] }),
  txt('m_txt_Desc', '', {
    x: 20,
    y: 870,
    w: 540,
    look: 'note',
    ...CENTRE,
    sample: '※同名星魂只能装备一个',
  }),
  close(),
);

/**
 * One row serves both levels of the tree: the two groups fill the same rectangle, and the parent
 * starts hidden, so whoever fills a row has to show one group and hide the other. With rows 43
 * apart, the child's paper ends at 2 + 39 = 41 and its selection frame at 1 + 41 = 42, so neither
 * runs into the next row.
 */
const compRow = view(
  'StarSoulCompItem',
  { w: 150, h: 50 },
  box(
    'm_grp_Parent',
    { x: 0, y: 0, w: 150, h: 50, hidden: true, props: FILL },
    carrying(
      img('', 'tab', {
        x: 0,
        y: 0,
        w: 150,
        h: 47,
        props: { skin: 'ui_comm1/night.png', sizeGrid: '20,20,20,20' },
      }),
      txt('m_txt_ParentName', '', {
        x: 28,
        y: 0,
        w: 98,
        h: 47,
        colour: '#ffe9ae',
        ...CENTRE,
        sample: '橙色星魂',
      }),
    ),
    img('m_img_Arrow', 'ui_left/en_arrow1.png', {
      // The red dot lies on the right end.
      x: 7,
      y: 14,
      w: 22,
      h: 22,
      props: { anchorX: 0.5, anchorY: 0.5 },
    }),
  ),
  box(
    'm_grp_Child',
    { x: 0, y: 0, w: 150, h: 50, props: FILL },
    carrying(
      // The rows of levels follow each other every 43, and their red dots lie at 125.
      img('', 'paper', { x: 4, y: 2, w: 142, h: 39 }),
      txt('m_txt_ChildName', '', {
        x: 2,
        y: 0,
        w: 118,
        h: 39,
        size: 17,
        ...CENTRE,
        surface: 'paper',
        sample: oneOf('天琴之魂', '巨蟹之魂', '射手之魂'),
      }),
    ),
    img('m_img_Select', 'heroSlotChosen', {
      x: 2,
      y: 1,
      w: 146,
      h: 41,
      hidden: true,
      props: { sizeGrid: '20,20,20,20' },
    }),
  ),
);

/**
 * Returns two separate pieces rather than a group, which is why callers spread the result. Both
 * heights are fixed, and only `x` tells the columns apart: the left one ends at 214 + 168 = 382,
 * just before the right one begins at 384.
 */
const gain = (caption: string, member: string, x: number, sample: string): Piece[] => [
  txt('', caption, { x, y: 272, look: 'value', size: 20, surface: 'paper' }),
  rich(member, { x, y: 306, w: 168, h: 120, size: 20, surface: 'paper', props: { leading: 8 }, sample }),
];

/**
 * The right-hand part is centred on x = 377: the panels (198 + 358 / 2), the arrow (355 + 44 / 2)
 * and the button (287 + 180 / 2) all agree, so they have to be moved together. The tree's box is
 * 150 wide, like the rows of 'StarSoulCompItem'.
 */
const compose = dialog(
  'StarSoulCompose',
  { h: 760, root: { isSnug: false } },
  title('m_txt_Title', '星魂合成'),
  img('', 'well', { x: 24, y: 62, w: 166, h: 646 }),
  img('', 'well', { x: 198, y: 62, w: 358, h: 188 }),
  img('', 'paper', { x: 198, y: 258, w: 358, h: 190 }),
  panel(
    'm_panel_StarSoul',
    { x: 30, y: 74, w: 158, h: 622, flow: 'free' },
    box('m_grp_StarSoul', { x: 2, y: 0, w: 150, h: 622, props: TAPS }),
  ),
  item('m_item_Left', { x: 218, y: 104 }),
  img('', 'arrow', { x: 355, y: 130, w: 44, h: 48 }),
  item('m_item_Right', { x: 436, y: 104 }),
  ...gain('合成前属性：', 'm_div_Left', 214, '攻击：+12850<br>生命：+98640'),
  ...gain('合成后属性：', 'm_div_Right', 384, '攻击：+25700<br>生命：+197280'),
  txt('', '合成消耗:', { x: 214, y: 466, look: 'gold' }),
  hbox('m_grp_Need', { x: 210, y: 508, h: 100, gap: 18, sample: icons(3, 1, 118) }),
  btn('m_btn_Compose', '合成', { x: 287, y: 644, w: 180 }),
  close(),
);

/**
 * The point 70, 70 is the middle of the 140 by 140 soul view, and the anchors of 0.5 centre the
 * animation on it. Each light starts hidden whatever `plays` says, so it has to be made visible
 * before it can be seen.
 */
const light = (member: string, source: string, plays: boolean): Piece =>
  ani(member, source, {
    x: 70,
    y: 70,
    plays,
    light: true,
    hidden: true,
    props: { anchorX: 0.5, anchorY: 0.5 },
  });

/**
 * Nine pictures in the order of the places in `slots`: de and at alternate for indexes 0 to 7, and
 * fi at index 8 belongs to the large place in the middle.
 */
const PLACES = ['de', 'at', 'de', 'at', 'de', 'at', 'de', 'at', 'fi'].map(
  (kind) => `ui_grow/ss_${kind}_wear.png`,
);

/**
 * The icon's `centerY` of -4 agrees with its y: (140 - 80) / 2 - 4 = 26, so change both together.
 * The hidden plate carries `m_txt_Open`, so the text moves and appears with it. Lights 1 to 3 are
 * wrapped in `behind`, while the selecting and unlocking ones stay in front of the icon.
 */
const soul = view(
  'StarSoulItem',
  { w: 140, h: 140 },
  img('m_img_Bg', '', {
    x: 0,
    y: 0,
    w: 140,
    h: 140,
    props: { centerX: 0, centerY: 0 },
    sample: oneOf(...PLACES),
  }),
  img('m_img_Icon', '', {
    x: 30,
    y: 26,
    w: 80,
    h: 80,
    hidden: true,
    props: { centerX: 0, centerY: -4 },
    sample: shown(SAMPLE.item),
  }),
  txt('m_txt_Lv', '', {
    x: 30,
    y: 116,
    w: 80,
    h: 24,
    look: 'small',
    colour: '#ffffff',
    surface: 'picture',
    ...CENTRE,
    sample: oneOf('Lv12', 'Lv8', 'Lv20'),
  }),
  carrying(
    img('m_img_Open', 'ui_comm1/s9_bg24.png', {
      x: 5,
      y: 124,
      w: 130,
      h: 26,
      hidden: true,
      props: { anchorX: 0.5, anchorY: 0.5 },
    }),
    txt('m_txt_Open', '', { w: 130, h: 26, look: 'least', colour: '#ffffff', ...CENTRE }),
  ),
  behind(light('m_ani_Light1', 'ue/ue97.atlas', true)),
  behind(light('m_ani_Light2', 'ue/ue79.atlas', true)),
  behind(light('m_ani_Light3', 'ue/ue77.atlas', true)),
  light('m_ani_Select1', 'ue/ue96.atlas', true),
  light('m_ani_Select2', 'ue/ue76.atlas', true),
  light('m_ani_Unlock1', 'ue/ue108.atlas', false),
  light('m_ani_Unlock2', 'ue/ue78.atlas', false),
);

/**
 * The list has `grow`, so it takes the height that is left over, and the note stays below it.
 */
const contracts = page(
  'StarSprite',
  { menu: false, pad: [100, 16, 20, 16], endsEarly: 'm_img_Castle' },
  host('starSign'),
  list('m_list_Star', 'StarItem', { w: 570, grow: 1 }),
  txt('', '开启契约栏后可签订新的契约', { look: 'note' }),
);

/** Eight places on a ring, and the large one in its middle. */
const LARGE = 1.3;
/**
 * The pieces get no member name, so their order in this array is what tells the places apart.
 * Index 8 has to stay the middle one.
 */
const slots = Array.from({ length: 9 }, (_, place) => {
  // Starts at the top and goes clockwise in steps of 45 degrees, because y grows downwards: place
  // 0 is at -90 degrees, and place 2 at 0 degrees, to the right.
  const angle = ((place * 45 - 90) * Math.PI) / 180;
  // A radius of 0 puts place 8 on the centre whatever its angle is. With 200 the neighbours just
  // clear each other: place 0 ends at x = 390 and place 1 begins at 391.
  const [radius, scale] = place < 8 ? [200, 1] : [0, LARGE];
  // x and y are the upper left corner, so half the scaled size is taken off the centre 320, 268.
  // Place 0 comes to 250, -2, and the large one to 320 - 91 = 229 and 268 - 91 = 177. Spreading
  // `false` adds nothing, so unscaled places get no `props`.
  return nested('', 'StarSoulItem', {
    x: Math.round(320 + Math.cos(angle) * radius - 70 * scale),
    y: Math.round(268 + Math.sin(angle) * radius - 70 * scale),
    ...(scale !== 1 && { props: { scaleX: scale, scaleY: scale } }),
  });
});

/**
 * Positions are relative to `m_grp_Info`. At x = 48 the column ends at 308, clear of the second
 * one at 332.
 */
const column = (member: string, x: number, sample: string): Piece =>
  rich(member, { x, y: 60, w: 260, h: 150, surface: 'paper', props: { leading: 10 }, sample });

/**
 * `m_txt_Empty` lies over the area of `m_grp_Info` but outside that group, so it can be shown
 * while the group is hidden.
 */
const tray = view(
  'StarTray',
  { w: 640, h: 954, surface: 'night' },
  box('m_grp_StarSoul', { x: 0, y: 0, w: 640, h: 540, props: TAPS }, ...slots),
  box(
    'm_grp_Info',
    { x: 16, y: 556, w: 608, h: 240, surface: 'paper' },
    img('', 'paper', { x: 0, y: 0, w: 608, h: 240 }),
    img('', 'paperMoon', { x: 416, y: 44 }),
    txt('m_txt_Name', '', { x: 24, y: 16, w: 560, look: 'subHead', ...CENTRE, sample: '天琴之魂 Lv12' }),
    column('m_div_Left', 48, '攻击：+12850<br>生命：+98640<br>命中：+1640'),
    column('m_div_Right', 332, '物防：+8640<br>法防：+8640<br>闪避：+960'),
  ),
  txt('m_txt_Empty', '当前没有装备星魂', { x: 16, y: 650, w: 608, look: 'subHead', ...CENTRE, hidden: true }),
  btn('m_btn_Compose', '合成', { role: 'second', x: 98, y: 820 }),
  btn('m_btn_Change', '更换', { x: 342, y: 820 }),
);

/**
 * The only export; a layout that is not listed here cannot be reached by an import.
 */
export const starSouls = [change, compRow, compose, soul, contracts, tray];
