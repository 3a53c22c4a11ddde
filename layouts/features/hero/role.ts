/*
 * Builds the pages that open for a single hero: the main page with the worn gear, the fighting
 * values, skills, runes, abyss gear, inheritance and the contract. Pieces that are exported on
 * their own, as arrays or as functions, are spread into these pages and bring fixed coordinates
 * with them, so they fit only where the surrounding box has the same origin. Pages without padding
 * place their parts by hand on a width of 640, mostly from TOP downwards, while padded ones let a
 * list take the height that is left. Everything is evaluated once on loading, so a constant must
 * stand above the page that uses it.
 */
import { behind, ani, bar, btn, coin, img, item, rich, springy, txt } from '../../kit/controls';
import { alt, box, card, carrying, hbox, list, panel, row, tool, vbox } from '../../kit/groups';
import { host } from '../../kit/host';
import type { LayoutSource } from '../../kit/layout';
import type { Piece } from '../../kit/Piece';
import { oneOf, SAMPLE } from '../../kit/samples';
import { onStage, stage } from '../../kit/stage';
import { page, view } from '../../kit/templates';
import { costs, goldCost, ownedCost, ownedOf, withTaps } from '../../kit/upgrade';

/**
 * Puts the anchor in the middle of a piece. The animations give no size, and their x and y name
 * their centre: the first crystal light stands at 134, which is the slot's left edge 84 plus half
 * its width of 100. Many pieces share this one object, so add to it through a spread and never by
 * assignment.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
/**
 * Lets a picture or box take taps itself. Large groups that lie over other pieces carry
 * mouseThrough instead, so that their empty area does not swallow taps meant for what lies below.
 */
const TAPS = { mouseEnabled: true };

/** Pages under the hero bar begin here; the bottom menu ends them. */
const TOP = 228;
/**
 * The screen's 640 less a margin of 16 on both sides. Half of it, 304, is written out as a number
 * in the rune circle and in the gain columns, so a new width must be carried there by hand.
 */
const WIDE = 608;

/** Places of equipment in two columns, first down the left one. */
const columns = (keys: readonly (string | number)[], step: number, scale = 1): Piece[] =>
  keys.map((key, index) =>
    item(`m_equip${key}`, { x: index < 4 ? 0 : 600 - 100 * scale, y: (index % 4) * step, scale }),
  );

/**
 * Pairs the number of a gear place with its light. The position in this list sets the place on
 * screen: slots begin at 84, 208, 332 and 456, and the lights stand 50 further right. The atlas
 * numbers do not follow the order of the places, so move a pair as a whole.
 */
const CRYSTALS = [
  ['4', 'ue/ue49.atlas'],
  ['5', 'ue/ue48.atlas'],
  ['6', 'ue/ue46.atlas'],
  ['7', 'ue/ue47.atlas'],
] as const;

/**
 * The four lights lie at one spot, 42, 38, which is the middle of the slot's width (4 plus half of
 * 76), and all begin hidden. Their own props are spread after MIDDLE and would win over it; two of
 * them add a wrapMode this way. The ground of the name is 100 wide in a box of 84 and therefore
 * starts at -8, to stand out equally on both sides.
 */
export const contract = box(
  'm_grp_Contract',
  { name: 'Contract', x: 150, y: 262, w: 84, h: 96, surface: 'picture', props: TAPS },
  img('', 'skillSlot', { x: 4, y: 0, w: 76, h: 80 }),
  img('m_img_ContractIcon', '', { x: 16, y: 10, w: 52, h: 52, sample: 'ui_role/ct_ico_0.png' }),
  ...(
    [
      ['m_ani_angel', 'ue/ue65.atlas', { wrapMode: 1 }],
      ['m_ani_angel2', 'ue/ue66.atlas', {}],
      ['m_ani_demon', 'ue/ue63.atlas', { wrapMode: 1 }],
      ['m_ani_demon2', 'ue/ue64.atlas', {}],
    ] as const
  ).map(([member, source, props]) =>
    behind(
      ani(member, source, {
        x: 42,
        y: 38,
        light: true,
        plays: true,
        hidden: true,
        props: { ...MIDDLE, ...props },
      }),
    ),
  ),
  img('m_img_ContractBg', '', { x: -8, y: 60, w: 100, h: 32, sample: 'ui_role/ct_txt_0.png' }),
  txt('m_txt_ContractName', '', {
    x: -8,
    y: 62,
    w: 100,
    h: 28,
    look: 'small',
    colour: '#ffffff',
    text: 'center',
    sample: '天使契约',
  }),
);

/** The hero before the night sky. */
export const heroWindow: Piece[] = [
  img('', 'heroWindow', { x: 131, y: 223, w: 378, h: 536, props: { sizeGrid: '402,20,16,20' } }),
  img('', 'pedestal', { x: 198, y: 694 }),
  img('m_img_Role', '', { x: 122, y: 272, w: 396, h: 456, sample: SAMPLE.hero }),
];

/**
 * The plate runs from 205 to 435 and so has its middle at 320, the middle of the screen. The name
 * is centred in a box from 250 to 410, ten further right, which leaves the left end of the plate
 * to the job picture.
 */
export const heroName: Piece[] = [
  img('', 'plate', { x: 205, y: 738, w: 230 }),
  img('m_img_Job', '', { x: 216, y: 740, w: 38, h: 38, sample: 'ui_comm4/job_big_1.png' }),
  txt('m_txt_Name', '', { x: 250, y: 738, w: 160, h: 42, look: 'subHead', text: 'center', sample: '赤羽' }),
];

/** What the hero wears, and the four crystals with their lights. */
export const heroGear = (light: 'Crystal' | 'Tring'): Piece[] => [
  box(
    'm_grp_Equip',
    { x: 20, y: 232, w: 600, h: 526, props: { mouseThrough: true } },
    ...columns([0, 1, 2, 3, 11, 10, 9, 8], 142),
  ),
  ...CRYSTALS.map((_, index) => img('', 'skillSlot', { x: 84 + index * 124, y: 798, w: 100, h: 105 })),
  box(
    'm_grp_Crystal',
    // Over the lights, so that the levels can be read.
    { x: 84, y: 800, w: 472, h: 100, props: { zOrder: 1 } },
    ...CRYSTALS.map(([part], index) => item(`m_equip${part}`, { x: index * 124, y: 0 })),
  ),
  ...CRYSTALS.map(([part, source], index) =>
    ani(`m_ani_${light}${part}`, source, {
      x: 134 + index * 124,
      y: 850,
      light: true,
      plays: true,
      hidden: true,
      props: MIDDLE,
    }),
  ),
];

/**
 * The hero window comes first, because tools, name and gear lie over it. The five buttons of 116
 * with four gaps of 7 fill exactly 608. The hidden ring m_img_Tip has its middle at 70, 282, which
 * is the middle of the first gear place: the group begins at 20, 232 and a place is 100 wide. It
 * lets taps through, so the gear under it can still be pressed.
 */
const hub = page(
  'RoleMain',
  { pad: 0 },
  ...heroWindow,
  springy(img('', 'toolDetails', { name: 'PartnerDetail', x: 418, y: 352, props: TAPS })),
  img('', 'toolProperties', { name: 'RoleProperty', x: 418, y: 264, props: TAPS }),
  ...heroName,
  ...heroGear('Crystal'),
  contract,
  row(
    { x: 16, y: 932, gap: 7 },
    ...(
      [
        ['Skill', '技能'],
        ['Rune', '符文'],
        ['Abyss', '深渊'],
        ['Inherit', '传承'],
        ['DevilArms', '魔王'],
      ] as const
    ).map(([name, label]) => btn('', label, { name, role: 'second', w: 116, props: { labelSize: 24 } })),
  ),
  img('m_img_Tip', 'ui_comm0/touch_circle.png', {
    x: -5,
    y: 207,
    w: 150,
    h: 150,
    hidden: true,
    props: { ...MIDDLE, mouseThrough: true },
  }),
);

/** Fighting values of a hero, in blocks that the screen fills line by line. */
const SHEET = [
  ['m_div_Id', 0, 0, 'ID：1001'],
  ['m_div_Prop1', 0, 56, '生命：1286540<br>攻击：98650<br>物防：45210<br>法防：43870'],
  ['m_div_Prop2', 280, 56, '命中：12480<br>闪避：9650<br>暴击：8720<br>抗暴：6410'],
  ['m_div_Prop3', 0, 226, '麻痹：13%<br>伤害加深：25%<br>致命一击：8%<br>暴击伤害：150%<br>闪避回血：5%'],
  ['m_div_Prop4', 280, 226, '抗麻痹：10%<br>伤害减免：18%<br>致命伤害：30%<br>暴伤减免：12%'],
  ['m_div_PropFormula', 0, 430, '※最终属性＝基础属性×（1＋加成）＋附加属性'],
] as const;

/**
 * Takes the layout's name as an argument, so that the same sheet can be built under more than one
 * name. The three lines are drawn 14 above the next row of blocks: 42 for 56, 212 for 226, 416 for
 * 430. A block with five lines of 24 and a leading of 10 needs about 170, so the one at 226 ends
 * near 396 and clears the line at 416. A sixth line would run into it. The formula gets a width of
 * 400, as nothing stands beside it.
 */
export const propertySheet = (name: string): LayoutSource =>
  page(
    name,
    { pad: 0, menu: false },
    card(
      'paper',
      { x: 16, y: TOP + 8, w: WIDE, h: 640, pad: [20, 40, 28, 40], gap: 14 },
      txt('', '角色属性', { look: 'head', text: 'center' }),
      panel(
        'm_pan_Property',
        { grow: 1, flow: 'free' },
        ...[42, 212, 416].map((y) => img('', 'lineAcross', { x: 0, y, w: 520, h: 2 })),
        ...SHEET.map(([member, x, y, sample]) =>
          rich(member, {
            x,
            y,
            w: member === 'm_div_PropFormula' ? 400 : 240,
            size: 24,
            sample,
            props: { leading: 10 },
          }),
        ),
      ),
    ),
  );

/**
 * The list grows into the height that the fixed parts and the padding leave. It finds its row by
 * the name RoleSkillItem, and its width of 550 is that of the row. The costs and the text for the
 * highest level have the same size, 550 by 64, and share one place, so changing from one to the
 * other leaves the button below where it is.
 */
const skills = page(
  'RoleSkill',
  { pad: [TOP, 16, 106, 16] },
  hbox(
    'm_grp_TopItem',
    { h: 40, gap: 10, props: { centerX: 0 } },
    coin('', 'gold', { w: 36, h: 36 }),
    txt('m_txt_AllGold', '', { colour: '#ffffff', sample: '12865400' }),
    box(
      'm_grp_AllItem',
      { w: 160, h: 40 },
      img('m_img_AllItem', '', { x: 16, y: 2, w: 36, h: 36, sample: 'ui_item/item_000031.png' }),
      txt('m_txt_AllItem', '', { x: 60, y: 0, w: 100, h: 40, colour: '#ffffff', sample: '1280' }),
    ),
  ),
  list('m_list_Skill', 'RoleSkillItem', { w: 550, grow: 1 }),
  alt(
    { w: 550, h: 64 },
    costs(
      'm_grp_BottomItem',
      '消耗',
      { w: 550, h: 64 },
      goldCost('m_txt_CostGold'),
      box(
        'm_grp_CostItem',
        { w: 190, h: 64 },
        img('m_img_CostItem', '', { x: 0, y: 8, w: 48, h: 48, sample: 'ui_item/item_000031.png' }),
        txt('m_txt_CostItem', '', { x: 58, y: 0, w: 130, h: 64, look: 'subHead', sample: '120' }),
      ),
    ),
    txt('m_txt_Max', '已满级', { look: 'gold', w: 550, h: 64, text: 'center', hidden: true }),
  ),
  withTaps('', btn('m_btn_UpTen', '一键升级', { role: 'second', w: 332 })),
);

/**
 * Sample icons for the skill row, with paths from skill_101 to skill_105. The row reads this while
 * it is being built, so it has to stay above it.
 */
const SKILLS = oneOf(...[101, 102, 103, 104, 105].map((skill) => `ui_skill/skill_${skill}.png`));

/**
 * Pieces inside a carrying call count from the corner of the picture that carries them: the icon
 * at 13 with a width of 60 has its middle at 43, half of the slot's 86. The second ground covers
 * the first exactly and begins hidden. The text m_txt_NeedLv starts at y 50 and overlaps the item
 * cost, which runs from 36 to 62, so the two cannot be read at the same time.
 */
const skillRow = view(
  'RoleSkillItem',
  { w: 550, h: 130, surface: 'paper' },
  box(
    'm_grp_Info',
    { x: 0, y: 0, w: 550, h: 130, props: { mouseThrough: true } },
    img('m_img_Bg1', 'paper', { x: 0, y: 0, w: 550, h: 130 }),
    img('m_img_Bg2', 'ui_right/ta_bg1.png', {
      x: 0,
      y: 0,
      w: 550,
      h: 130,
      hidden: true,
      props: { sizeGrid: '20,20,20,20' },
    }),
    carrying(
      img('', 'plate', { x: 112, y: 12, w: 292, h: 36 }),
      txt('m_txt_Name', '', {
        w: 280,
        h: 36,
        colour: '#ffe9ae',
        text: 'center',
        surface: 'night',
        sample: '炽月斩 Lv80',
      }),
    ),
    carrying(
      img('', 'skillSlot', { x: 16, y: 18, w: 86, h: 90 }),
      img('m_img_Icon', '', { x: 13, y: 11, w: 60, h: 60, sample: SKILLS }),
    ),
    txt('m_txt_Info', '', {
      x: 116,
      y: 52,
      w: 288,
      h: 70,
      look: 'small',
      wrap: true,
      sample: '挥出炽月之刃，对前方的敌人造成240%伤害，冷却时间8秒',
    }),
    txt('m_txt_NeedLv', '', {
      x: 416,
      y: 50,
      w: 120,
      look: 'bad',
      size: 20,
      text: 'center',
      hidden: true,
      sample: '80级解锁',
    }),
    hbox(
      'm_grp_CostGold',
      { x: 420, y: 10, h: 26, gap: 4 },
      coin('', 'gold', { w: 24, h: 24 }),
      txt('m_txt_CostGold', '', { look: 'small', sample: '125000' }),
    ),
    hbox(
      'm_grp_CostItem',
      { x: 420, y: 36, h: 26, gap: 4 },
      img('m_img_CostItem', '', { w: 24, h: 24, sample: 'ui_item/item_000031.png' }),
      txt('m_txt_CostItem', '', { look: 'small', sample: '12' }),
    ),
    btn('m_btn_Upgrade', '升级', { role: 'miniGo', x: 422, y: 66 }),
  ),
);

/** Six runes stand on the rim of a magic circle, as it is drawn. */
const runes = Array.from({ length: 6 }, (_, place) => {
  // Turns the place into an angle in radians, 60 degrees apart and starting at -120. As y grows
  // downwards, place 0 is at the upper left, and the count goes clockwise: 1 upper right, 2 right,
  // 3 lower right, 4 lower left, 5 left.
  const angle = ((place * 60 - 120) * Math.PI) / 180;
  // Counted inside the group m_grp_Rune, whose left edge is at 16, so 304 is the middle of the
  // screen. Place 0 has a cosine of -0.5 and lands at 202, place 2 at 508 and place 5 at 100.
  const x = Math.round(304 + Math.cos(angle) * 204);
  // The radius is smaller than the one across, 164 against 204, because the circle's picture is
  // wider than it is high, 440 by 360. Place 0 lands at 58 and place 3 at 342. The group begins at
  // 290, so the centre is at 490 on the page, as is that of the picture.
  const y = Math.round(200 + Math.sin(angle) * 164);
  // At a scale of 0.94 a rune measures 94, so taking off 47 brings its middle to the computed
  // point; a new scale needs a new offset. The light is anchored in its middle and takes the point
  // as it is. The pairs are flattened into one list when the group is built.
  return [
    item(`m_rune${place}`, { x: x - 47, y: y - 47, scale: 0.94 }),
    ani(`m_ani_rune${place}`, 'ue/ue147.atlas', {
      x,
      y,
      plain: true,
      plays: true,
      light: true,
      hidden: true,
      props: MIDDLE,
    }),
  ];
});

/**
 * The well ends at 688, the card runs from 698 to 948 and the buttons begin at 956, so a taller
 * card pushes into them. Eight lines of 22 with seven leadings of 6 come to 218 and still fit its
 * 250. The two wide buttons are alternatives in one place; the one for upgrading begins hidden.
 */
const runePage = page(
  'RoleRune',
  { pad: 0 },
  img('', 'well', { x: 16, y: TOP + 8, w: WIDE, h: 452 }),
  img('', 'ui_role/rune_circle.png', { x: 100, y: 310, w: 440, h: 360 }),
  img('', 'plate', { x: 190, y: 246, w: 260 }),
  txt('m_txt_Name', '', {
    x: 190,
    y: 250,
    w: 260,
    h: 42,
    look: 'subHead',
    colour: '#ffe9ae',
    text: 'center',
    sample: '三阶·星月',
  }),
  box('m_grp_Rune', { x: 16, y: 290, w: WIDE, h: 400, props: { mouseThrough: true } }, ...runes.flat()),
  card(
    'night',
    { x: 16, y: 698, w: WIDE, h: 250, pad: [0, 0, 0, 40] },
    box(
      '',
      { grow: 1 },
      // Mostly six lines, and eight at most.
      rich('m_div_Info', {
        x: 0,
        y: 16,
        w: 480,
        size: 22,
        props: { leading: 6, centerY: 0 },
        sample:
          '生命：86500 <span color="#99ff82">+1200</span><br>攻击：12850 <span color="#99ff82">+320</span><br>物防：4520<br>法防：4387<br>命中：1248<br>闪避：965<br>暴击：320<br>抗暴：280',
      }),
    ),
  ),
  txt('m_txt_Max', '符文品阶已达最大', {
    x: 396,
    y: 810,
    w: 212,
    look: 'value',
    text: 'center',
    hidden: true,
  }),
  alt(
    { x: 154, y: 956, w: 332, h: 73 },
    withTaps('m_img_Wear', btn('m_btn_Wear', '一键穿戴', { role: 'wide' })),
    btn('m_btn_Upgrade', '升阶符文', { role: 'wide', hidden: true }),
  ),
);

/** One or two columns on a card; few lines begin further down, in its middle. */
export const gains = (
  member: string,
  caption: Piece,
  text: string,
  middle: number,
  y = 20,
  ...more: Piece[]
): Piece =>
  box(
    member,
    {
      x: 304 + middle - 130,
      y,
      w: 260,
      h: 202 - y,
      flow: 'column',
      across: 'center',
      gap: 6,
      props: { centerX: middle },
    },
    caption,
    rich(text, {
      w: 250,
      h: 166 - y,
      size: 22,
      props: { leading: 10, surface: 'facts' },
      sample: '生命：+86500<br>攻击：+12850<br>物防：+4520',
    }),
    ...more,
  );

/** Abyss gear has a single property, so that its cost finds room on the same card. */
const GEAR_GAIN = 22;

/**
 * Both cards of the abyss page use this frame, and the second adds only its hidden mark, so they
 * replace each other without a jump. It starts 12 below the well, which ends at 692. The width has
 * to stay at WIDE, because the gain columns are placed around 304.
 */
const ABYSS = { x: 16, y: 704, w: WIDE, h: 326, surface: 'paper' } as const;

/** The gear around the picture of the chosen piece. */
export const abyssStage: Piece[] = [
  img('', 'well', { x: 16, y: TOP + 8, w: WIDE, h: 456 }),
  ...stage(320, 604),
  img('', 'plate', { x: 178, y: TOP + 18, w: 284 }),
  box(
    'm_grp_Equip',
    { x: 28, y: TOP + 20, w: 584, h: 440, props: { mouseThrough: true } },
    ...[12, 13, 14, 'hz', 17, 16, 15, 'fd'].map((key, index) =>
      item(`m_equip${key}`, { x: index < 4 ? 0 : 500, y: (index % 4) * 110, scale: 0.84 }),
    ),
  ),
  txt('m_txt_Name', '深渊装备', {
    x: 178,
    y: TOP + 18,
    w: 284,
    h: 42,
    look: 'subHead',
    colour: '#ffe9ae',
    text: 'center',
  }),
  box(
    '',
    { x: 0, y: 0, w: 640, h: 760, props: { mouseThrough: true } },
    onStage('m_img_Icon', '', 320, 604, [220, 230], 'ui_abyss/1.png'),
    behind(
      box(
        'm_grp_Ani',
        { x: 320, y: 482, w: 10, h: 10, props: { mouseThrough: true } },
        ani('m_ani_Icon', 'ue/syue_13_000.atlas', {
          x: 0,
          y: 0,
          plays: true,
          light: true,
          hidden: true,
          props: MIDDLE,
        }),
      ),
    ),
  ),
];

/**
 * The two info boxes are alternatives, and the first one shows at the start. Its gain columns are
 * 260 wide and have their middles 140 left and right of 304, so they begin at 34 and 314. The
 * cost, the highest level and the needed level share one line there, and two buttons share the
 * place 138, 234. In the second box four cells of 88, set 116 apart, run from 62 to 498, which
 * leaves 62 on either side of a width of 560. The tools come in a later box of their own, so they
 * belong to neither card.
 */
const abyss = page(
  'RoleAbyss',
  { pad: 0 },
  ...abyssStage,
  box(
    'm_grp_Info1',
    ABYSS,
    img('m_img_CurBg', 'paper', { x: 0, y: 0, w: WIDE, h: 212 }),
    gains(
      'm_grp_CurProp',
      txt('m_txt_CurTitle', '当前属性', { look: 'value', w: 250 }),
      'm_div_CurProp',
      -140,
      GEAR_GAIN,
    ),
    gains(
      'm_grp_NextProp',
      txt('', '下级属性', { look: 'good', w: 250 }),
      'm_div_NextProp',
      140,
      GEAR_GAIN,
      img('', 'arrow', { x: -50, y: 12, w: 40, h: 44 }),
    ),
    img('', 'lineAcross', { x: 74, y: 128, w: 460 }),
    hbox(
      'm_grp_Cost1',
      { x: 200, y: 146, h: 34, gap: 6, props: { centerX: 0 } },
      txt('', '消耗', { look: 'note' }),
      img('m_img_CostItem', '', { w: 32, h: 32, sample: 'ui_item/item_000511.png' }),
      ownedOf('m_txt_AllItem', 'm_txt_CostItem'),
    ),
    txt('m_txt_Max1', '等级已达最高', {
      x: 0,
      y: 148,
      w: WIDE,
      look: 'value',
      text: 'center',
      hidden: true,
    }),
    txt('m_txt_Need', '', {
      x: 0,
      y: 148,
      w: WIDE,
      look: 'bad',
      text: 'center',
      hidden: true,
      sample: '需要等级：320',
    }),
    btn('m_btn_Compose', '合成', { role: 'wide', x: 138, y: 234, hidden: true }),
    btn('m_btn_NorPromote', '提升', { role: 'wide', x: 138, y: 234 }),
  ),
  box(
    'm_grp_Info2',
    { ...ABYSS, hidden: true },
    img('', 'paper', { x: 0, y: 0, w: WIDE, h: 246 }),
    btn('m_btn_SeniorInfo', '', { skin: 'help', x: 548, y: 8, w: 48, h: 48 }),
    rich('m_div_AddProp', {
      x: 24,
      y: 26,
      w: 520,
      h: 32,
      size: 22,
      sample: '攻击：+1200　攻击加成：12.5%',
      props: { surface: 'facts' },
    }),
    txt('m_txt_Max2', '等级已达最高', { x: 0, y: 110, w: WIDE, look: 'value', text: 'center', hidden: true }),
    box(
      'm_grp_Cost2',
      { x: 24, y: 60, w: 560, h: 130 },
      txt('', '选择升级所需材料', { x: 0, y: 4, w: 560, look: 'small', text: 'center' }),
      ...[0, 1, 2, 3].map((place) =>
        item(`m_item_Cost${place}`, { x: 62 + place * 116, y: 34, scale: 0.88 }),
      ),
    ),
    bar('m_bar_Senior', 'progressTask', { x: 104, y: 196, w: 400, value: 0.4 }),
    txt('m_txt_AllExp', '', {
      x: 104,
      y: 196,
      w: 400,
      h: 30,
      colour: '#ffffff',
      text: 'center',
      surface: 'picture',
      sample: '320/800',
    }),
    txt('m_txt_AddExp', '', { x: 512, y: 196, w: 84, h: 30, look: 'good', size: 20, sample: '+20' }),
    btn('m_btn_OneKey', '一键升级', { role: 'second', x: 90, y: 252 }),
    btn('m_btn_SenPromote', '提升', { x: 318, y: 252 }),
    btn('m_btn_Activate', '激活', { role: 'wide', x: 138, y: 252, hidden: true }),
  ),
  box(
    '',
    { x: 0, y: 0, w: 640, h: 760, props: { mouseThrough: true } },
    springy(
      img('m_img_Resonate', 'ui_role/aby_res.png', {
        name: 'AbyssResonate',
        x: 132,
        y: 600,
        w: 84,
        h: 84,
        props: TAPS,
      }),
    ),
    tool('m_img_Bag', 'ui_task/task_13.png', '背包', { name: 'AbyssBag', x: 430, y: 600 }),
    behind(
      ani('m_ani_Resonate', 'ue/ue82.atlas', {
        x: 174,
        y: 640,
        plays: true,
        light: true,
        hidden: true,
        props: MIDDLE,
      }),
    ),
  ),
  ani('m_ani_Activate', 'ue/ue88.atlas', { x: 174, y: 640, light: true, hidden: true, props: MIDDLE }),
);

/**
 * Starts 4 below the other padded page of this file and keeps 100 free at the bottom; the list
 * grows into what the hosted part leaves. At 562 the list is 12 wider than its cells of 550.
 */
const inherit = page(
  'RoleInherit',
  { pad: [TOP + 4, 16, 100, 16], endsEarly: 'm_img_Castle' },
  host('inherit', 1008),
  list('m_list_Equip', 'InheritEquipBagItem', { cell: [550, 176], w: 562, grow: 1 }),
);

/**
 * One column of the contract card: a caption and below it an empty vbox. The argument value is no
 * text but the member name of that vbox, while member names the whole column. The y of 164 is
 * fixed, so that two columns stand level. An extra piece counts from the column's corner: the
 * arrow at -56 in the column at 318 lands at 262. The props keys of the pieces have nothing to do
 * with this function.
 */
const props = (member: string, caption: string, value: string, x: number, ...more: Piece[]): Piece =>
  box(
    member,
    { x, y: 164, w: 270, h: 160, flow: 'column', gap: 12 },
    txt('', caption, { look: 'value', w: 270 }),
    vbox(value, { w: 270, gap: 3 }),
    ...more,
  );

/** A worn contract: its star and level, and what the levels bring. */
export const contractFacts: Piece[] = [
  img('', 'night', { x: 0, y: 0, w: WIDE, h: 134 }),
  img('', 'paper', { x: 0, y: 146, w: WIDE, h: 214 }),
  img('', 'paper', { x: 0, y: 372, w: WIDE, h: 236 }),
  img('', 'paperMoon', { x: 416, y: 404 }),
  item('m_item_Icon', { x: 20, y: 16 }),
  txt('', '星级：', { x: 144, y: 28, h: 36, surface: 'night' }),
  txt('m_txt_StarLv', '', { x: 212, y: 28, w: 160, h: 36, look: 'value', surface: 'night', sample: '3级' }),
  txt('', '等级：', { x: 144, y: 70, h: 36, surface: 'night' }),
  txt('m_txt_Lv', '', { x: 212, y: 70, w: 160, h: 36, look: 'value', surface: 'night', sample: '45级' }),
  props('m_grp_CurLvProp', '当前等级属性', 'm_grp_CurLvVal', 24),
  props(
    'm_grp_NextLvProp',
    '下级等级属性',
    'm_grp_NextLvVal',
    318,
    img('', 'arrow', { x: -56, y: 58, w: 40, h: 44 }),
  ),
];

/**
 * The facts are spread into m_grp_Content and count from its corner. The texts for a reached level
 * limit stand at 318, 164, exactly where the column for the next level begins, so only one of the
 * three can be read at a time. The cost and m_txt_Max overlap in the same way. The replace button
 * and the text for an empty page are siblings of the content and not parts of it, so hiding the
 * content leaves them as they are.
 */
const contractPage = page(
  'RoleContract',
  { pad: 0 },
  box(
    'm_grp_Content',
    { x: 16, y: TOP + 8, w: WIDE, h: 796, props: { mouseEnabled: true }, surface: 'paper' },
    ...contractFacts,
    txt('m_txt_LvlLimit', '已达当前星级的等级上限', {
      x: 318,
      y: 164,
      w: 270,
      look: 'value',
      wrap: true,
      hidden: true,
    }),
    txt('m_txt_LvlMax', '等级已达上限', {
      x: 318,
      y: 164,
      w: 270,
      look: 'value',
      hidden: true,
    }),
    txt('', '升星属性', { x: 24, y: 398, w: 270, look: 'value' }),
    vbox('m_grp_StarProp', { x: 24, y: 436, w: 560, gap: 4 }),
    costs(
      'm_grp_Cost',
      '升级消耗',
      { x: 20, y: 622, w: 568, h: 80 },
      ownedCost('m_img_CostItem', 'm_txt_AllItem', 'm_txt_CostItem'),
    ),
    txt('m_txt_Max', '升星可提升等级上限', {
      x: 0,
      y: 644,
      w: WIDE,
      look: 'value',
      text: 'center',
      surface: 'night',
      hidden: true,
    }),
    btn('m_btn_UpStar', '升星', { role: 'second', x: 82, y: 718 }),
    btn('m_btn_Upgrade', '升级', { x: 326, y: 718 }),
  ),
  springy(
    box(
      'm_grp_Replace',
      { name: 'Replace', x: 520, y: 252, w: 84, h: 100 },
      img('', 'skillSlot', { x: 4, y: 0, w: 76, h: 80 }),
      img('', 'ui_role/ct_ico_1.png', { x: 20, y: 12, w: 44, h: 44 }),
      txt('', '替换', { x: 0, y: 70, w: 84, look: 'note', text: 'center', props: { underline: true } }),
    ),
  ),
  txt('m_txt_Empty', '空空如也，干净如斯', {
    x: 16,
    y: 560,
    w: WIDE,
    look: 'subHead',
    text: 'center',
    hidden: true,
  }),
);

/**
 * Holds finished pages and the skill row. The shared pieces above are exported by themselves and
 * reach this list only inside the pages that spread them. The property sheet is built right here,
 * under the name RoleProperty.
 */
export const role = [
  hub,
  propertySheet('RoleProperty'),
  skills,
  skillRow,
  runePage,
  abyss,
  inherit,
  contractPage,
];
