/*
 * Builds the layouts of the pet screens: pages, sub pages, dialogs and the cells of their lists,
 * all as nested pieces exported together in `pets`. Small helpers return pieces or arrays of
 * pieces for the parts that repeat, and the layouts spread these between their own. Layouts find
 * each other by name: a `list` or `nested` gives the string under which another layout is defined,
 * so a name has to change in both places. Wording and pictures under `sample` are example content,
 * set beside the `m_` member names. No tap is handled here, and apart from shared constants there
 * is no state.
 */
import { FEET } from '../../art/world/figures';
import { ani, bar, btn, check, effect, img, item, nested, rich, tapArea, txt } from '../kit/controls';
import { box, carrying, hbox, list, pile, stack, tabs } from '../kit/groups';
import type { Piece } from '../kit/Piece';
import { onPedestal } from '../kit/pedestal';
import { oneOf, SAMPLE } from '../kit/samples';
import { stars } from '../kit/stars';
import { close, dialog, page, rowCell, subPage, title, view } from '../kit/templates';

/**
 * One object is handed to several pieces as their `props`, or spread into a larger one, so a
 * change here reaches the tabs, the buy slots, the card background, the mixing slots and the link
 * text together.
 */
const TAPS = { mouseEnabled: true };
const PET = 'monster_stage/m716_s/4.atlas';
const RARE = 'ui_comm4/quality_big_5.png';
const CAKE = 'ui_item/item_000592.png';
const CANDY = 'ui_item/item_000056.png';
/**
 * Width of the wells and papers on the full pages. Starting at x 16 they are centred on 320 (16 +
 * 608 / 2), the same x that `stage` gives to the pedestal and the pet.
 */
const WIDE = 608;

/**
 * Makes sample text for a rich text piece, one coloured line per word, joined by breaks so that
 * none trails at the end. The numbers grow with the place: the first word shows 1280 and the
 * fourth 5120. `more` is added to each number, so that two blocks with the same words can be told
 * apart; with 60 the first line reads 1340.
 */
const lines = (words: readonly string[], more = 0): string =>
  words
    .map(
      (word, place) =>
        `<span color="#775E41">${word}：</span><span color="#52A716">${1280 * (place + 1) + more}</span>`,
    )
    .join('<br/>');
const LEFT = lines(['攻击', '生命', '物防', '法防']);
const RIGHT = lines(['命中', '暴击', '闪避', '抗暴']);

/**
 * The keys have to stay `w` and `h`, because the whole object is spread into the picture's
 * options. The height also lines up the light: with `top` 322 and a light of 280 the light starts
 * at 322 + 60 - 280 = 102, so both pictures end at 382.
 */
const PEDESTAL = { w: 262, h: 60 };

/** The pedestal of a pet, in the light of its rarity. `top` is the pedestal's upper edge. */
const pedestal = (x: number, top: number, light: number): Piece[] => [
  img('m_img_Light', '', {
    x: x - light / 2,
    y: top + PEDESTAL.h - light,
    w: light,
    h: light,
    sample: 'ui_shop/pet_light_3.png',
  }),
  img('', 'pedestal', { x: x - PEDESTAL.w / 2, y: top, ...PEDESTAL }),
];

/** A pet on the pedestal at `top`. */
const pet = (x: number, top: number, scale: number): Piece =>
  effect('m_ani_Pet', '', {
    x,
    y: onPedestal(top, scale, PEDESTAL.h),
    plays: true,
    interval: 90,
    sample: PET,
    props: { scaleX: scale, scaleY: scale },
  });

/**
 * Writes a name over a plate. `pile` adds no offset of its own, so plate and text both get the
 * same x and y; inside `carrying`, as in the list rows below, the text starts from 0 instead.
 * `surface` is given on the text because it lies on the dark plate and not on whatever is behind
 * it.
 */
const plated = (member: string, x: number, y: number, w: number, sample: string): Piece =>
  pile(
    {},
    img('', 'plate', { x, y, w }),
    txt(member, '', { x, y, w, h: 42, look: 'subHead', text: 'center', surface: 'night', sample }),
  );

/**
 * Stars stand on a grid of 40, over which the screen moves the mark of the next skill. The bubble is too small to
 * be stretched, and its tip stands over the middle of the box.
 */
const starRow = (): Piece[] => [
  box(
    'm_grp_Tips',
    { x: 177, y: 382, w: 86, h: 56, hidden: true, sample: true },
    img('', 'bubble', { x: 13, y: 0, w: 90, h: 56, props: { sizeGrid: '0,0,0,0' } }),
    txt('', '激活技能', { x: 13, y: 2, w: 90, h: 38, look: 'least', text: 'center', surface: 'paper' }),
  ),
  stars('m_grp_Star', { x: 124, y: 438, step: 40 }),
];

/** The pet on its stage, with its name and what it is worth. */
const stage = (name: string, potential: string, ...more: Piece[]): Piece[] => [
  img('', 'well', { x: 16, y: 98, w: WIDE, h: 380 }),
  ...pedestal(320, 322, 280),
  pet(320, 322, 1.8),
  img('m_img_Rare', '', { x: 34, y: 112, w: 96, h: 52, sample: RARE }),
  plated(name, 180, 112, 280, '余烬幼龙'),
  txt(potential, '', { x: 34, y: 176, w: 220, h: 32, look: 'value', sample: '潜力：1280' }),
  ...more,
];

/** Leads to the shop of what a pet likes. */
const buy = (name: string, picture: `${string}/${string}`): Piece =>
  carrying(
    img('', 'skillSlot', { name, x: 528, y: 116, w: 76, h: 79, props: TAPS }),
    img('', picture, { x: 14, y: 12, w: 48, h: 48 }),
    img('', 'ui_comm2/ico_add.png', { x: 48, y: 46, w: 28, h: 28 }),
  );

/**
 * The picture, name and amount of one thing to be paid. None has an x or y, so they belong inside
 * an `hbox`, which sets them side by side. `place` ends the member names: an empty string gives
 * `m_img_Cost` for a screen with a single cost, while 0 and 1 give `m_img_Cost0` and `m_img_Cost1`
 * where two costs stand on one page.
 */
const cost = (place: number | '', name: string, number = '1280/96'): Piece[] => [
  img(`m_img_Cost${place}`, '', { w: 40, h: 40, sample: 'ui_item/item_000511.png' }),
  txt(`m_txt_CostName${place}`, '', { sample: name }),
  txt(`m_txt_CostNum${place}`, '', { sample: number }),
];

/**
 * The skill list keeps 16 clear above and below within its dark panel. The heights in use fit
 * whole rows: 406 leaves 374 for the list, enough for five cells of 65 with gaps of 12 (373), and
 * 330 leaves 298, enough for four (296). Another height may cut off the last row.
 */
const skills = (y: number, h: number): Piece[] => [
  img('', 'night', { x: 16, y, w: WIDE, h }),
  list('m_list_Skill', 'GiftSkill', { x: 92, y: y + 16, w: 470, h: h - 32, gap: 12, cell: [440, 65] }),
];

/**
 * The level line goes in through the last parameter of `stage`, and so comes before the star row.
 * Both property blocks show two lines, which is what their height of 76 is for, against 150 for
 * four lines elsewhere. The three buttons stand 208 apart, and the first two each have a tap area
 * placed before them in the list, slightly wider than the button.
 */
const detail = page(
  'PetDetail',
  { menu: false, pad: 0 },
  ...stage(
    'm_txt_GiftName',
    'm_txt_QianLi',
    txt('m_txt_Lv', '', { x: 34, y: 210, w: 220, h: 32, look: 'note', sample: '等级：Lv.86' }),
  ),
  ...starRow(),
  img('', 'paper', { x: 16, y: 490, w: WIDE, h: 112 }),
  rich('m_div_PropL', { x: 60, y: 510, w: 250, h: 76, surface: 'paper', sample: lines(['攻击', '生命']) }),
  rich('m_div_PropR', { x: 350, y: 510, w: 250, h: 76, surface: 'paper', sample: lines(['攻击', '生命']) }),
  ...skills(614, 406),
  tapArea('m_img_Feed', 'Feed', { x: 16, y: 1034, w: 190, h: 73 }),
  tapArea('m_img_Strength', 'Strength', { x: 225, y: 1034, w: 190, h: 73 }),
  btn('m_btn_Feed', '宠物投食', { role: 'second', x: 20, y: 1034, w: 184 }),
  btn('m_btn_Strength', '宠物强化', { x: 228, y: 1034, w: 184 }),
  btn('m_btn_UpStar', '宠物升星', { role: 'second', x: 436, y: 1034, w: 184 }),
);

/**
 * The paper runs from y 490 to 786 and has to hold the texts, the hidden notice at 700 and the bar
 * at 738; costs and buttons follow below it. The bar's label is carried by the bar, so its 0, 0 is
 * the bar's corner and its width must follow the bar's 540. Likewise the check box and diamond
 * count from the corner of `m_grp_Protect`, while the texts in the `pile` use page coordinates.
 */
const feed = page(
  'PetFeed',
  { menu: false, pad: 0 },
  ...stage('m_txt_GiftName', 'm_txt_GiftZiZhi'),
  ...starRow(),
  buy('BuyCake', CAKE),
  img('', 'paper', { x: 16, y: 490, w: WIDE, h: 296 }),
  pile(
    { surface: 'paper' },
    txt('', '目前投食后加成', { x: 50, y: 506, w: 250, look: 'subHead', size: 22 }),
    rich('m_div_Prop', { x: 50, y: 546, w: 240, h: 150, sample: LEFT }),
    txt('m_txt_Max', '※已投食出当前星级的潜力上限', {
      x: 40,
      y: 700,
      w: 560,
      look: 'small',
      text: 'center',
      hidden: true,
    }),
    txt('m_txt_UpPer', '', { x: 320, y: 506, w: 280, look: 'good', sample: '成功率：45%' }),
    txt('', '当前潜力：', { x: 320, y: 556, h: 34, look: 'note' }),
    txt('m_txt_CurPoint', '', { x: 424, y: 556, w: 74, h: 34, look: 'value', sample: '1280' }),
    txt('m_txt_UpPoint', '', { x: 500, y: 556, w: 104, h: 34, look: 'good', size: 20, sample: '(+12)' }),
    txt('', '所有属性提升：', { x: 320, y: 604, h: 34, look: 'note' }),
    txt('m_txt_CurPer', '', { x: 464, y: 604, w: 130, h: 34, look: 'value', sample: '128%' }),
  ),
  hbox(
    'm_grp_Cost',
    { x: 130, y: 808, h: 40, gap: 8, props: { centerX: 0 } },
    txt('', '投食消耗：', { look: 'note' }),
    ...cost('', '月光蛋糕'),
  ),
  box(
    'm_grp_Protect',
    { x: 130, y: 862, w: 380, h: 42 },
    check('m_ckb_CkbUse', '消耗', { name: 'CkbUse', x: 20, y: 1 }),
    img('', 'ui_comm1/ico_diamond.png', { x: 122, y: 5, w: 32, h: 32 }),
    txt('m_txt_Diamond', '30', { x: 160, y: 0, w: 50, h: 42, look: 'value' }),
    txt('', '防止潜力下滑', { x: 212, y: 0, w: 160, h: 42, look: 'note' }),
  ),
  carrying(
    bar('m_bar_Zizhi', 'progressTask', { x: 50, y: 738, w: 540, h: 28, sample: 0.64 }),
    txt('m_txt_BarLabel', '', {
      x: 0,
      y: 0,
      w: 540,
      h: 28,
      size: 18,
      colour: '#ffffff',
      text: 'center',
      surface: 'picture',
      sample: '1280/2000',
    }),
  ),
  tapArea('m_img_BtnUpOne', 'BtnUpOne', { x: 96, y: 1000, w: 200, h: 73 }),
  btn('m_btn_BtnUpOne', '投食一次', { role: 'second', x: 96, y: 1000 }),
  btn('m_btn_BtnUpTen', '投食十次', { x: 344, y: 1000 }),
);

/**
 * One side of the comparison between this level and the next. Positions inside count from the box,
 * so only `x` differs between the sides and their lines stay level with each other. `level` pairs
 * a member name with its sample, and `more` raises the sample numbers, so the right side, given
 * 60, reads 1340 where the left reads 1280.
 */
const half = (
  member: string,
  x: number,
  caption: string,
  level: readonly [member: string, sample: string],
  props: string,
  more: number,
): Piece =>
  box(
    member,
    { x, y: 576, w: 250, h: 200, surface: 'paper' },
    txt('', caption, { x: 0, y: 0, h: 34, look: 'note' }),
    txt(level[0], '', { x: 96, y: 0, w: 150, h: 34, look: 'subHead', sample: level[1] }),
    rich(props, { x: 0, y: 42, w: 250, h: 150, sample: lines(['攻击', '生命', '物防', '法防'], more) }),
  );

/**
 * The two halves cover x 50 to 300 and 360 to 610, and the arrow of 40 starts at 300 to fill the
 * gap, so moving a half means moving the arrow too. The two costs use places 0 and 1 to keep their
 * member names apart, and their rows stand 50 apart within `m_grp_Need`. The notice for the
 * highest level starts hidden at y 836, just above that group.
 */
const strength = page(
  'PetStrength',
  { menu: false, pad: 0 },
  ...stage('m_txt_Name', 'm_txt_ZiZhi'),
  txt('', '※潜力越高属性成长越高', {
    x: 34,
    y: 208,
    w: 124,
    h: 50,
    look: 'least',
    wrap: true,
    surface: 'picture',
  }),
  ...starRow(),
  buy('BuyCandy', CANDY),
  img('', 'paper', { x: 16, y: 490, w: WIDE, h: 300 }),
  pile(
    { surface: 'paper' },
    txt('', '当前等级星级上限：', { x: 50, y: 504, h: 32, look: 'note' }),
    txt('m_txt_LimitStar', '', { x: 232, y: 504, w: 60, h: 32, look: 'value', sample: '6星' }),
    txt('m_txt_NextOpen', '', {
      x: 292,
      y: 504,
      w: 200,
      h: 32,
      look: 'small',
      text: 'right',
      sample: 'Lv.100开启',
    }),
    txt('m_txt_NextLimitStar', '', { x: 498, y: 504, w: 90, h: 32, look: 'good', size: 20, sample: '7星' }),
  ),
  img('', 'lineAcross', { x: 50, y: 552, w: 540 }),
  half('m_grp_Cur', 50, '目前加成', ['m_txt_CurLv', 'Lv.86'], 'm_div_CurProp', 0),
  half('m_grp_Next', 360, '下级加成', ['m_txt_NextLv', 'Lv.87'], 'm_div_NextProp', 60),
  img('m_img_Tri', 'arrow', { x: 300, y: 660, w: 40, h: 44 }),
  box(
    'm_grp_Need',
    { x: 120, y: 872, w: 400, h: 100 },
    txt('', '升级消耗：', { x: 20, y: 30, h: 40, look: 'note' }),
    hbox('m_grp_Cost0', { x: 134, y: 4, h: 42, gap: 8 }, ...cost(0, '月光糖果')),
    hbox('m_grp_Cost1', { x: 134, y: 54, h: 42, gap: 8 }, ...cost(1, '宠物经验', '12.8万/2.5万')),
  ),
  txt('m_txt_LvMax', '※宠物等级已提升至上限', {
    x: 120,
    y: 836,
    w: 400,
    look: 'subHead',
    text: 'center',
    hidden: true,
  }),
  tapArea('m_img_Upgrade', 'Upgrade', { x: 220, y: 990, w: 200, h: 73 }),
  btn('m_btn_Upgrade', '升级', { x: 220, y: 990 }),
);

/**
 * `m_txt_CanNot` starts hidden and lies at y 912, across the cost row that begins at 906 and is 40
 * high. Whoever shows the notice has to hide `m_grp_Cost`, or the two texts run into each other.
 * The skill panel ends at 890 (560 + 330), which leaves 16 above the cost row; a taller panel
 * would need the rows below it moved.
 */
const upStar = page(
  'PetUpStar',
  { menu: false, pad: 0 },
  ...stage('m_txt_Name', 'm_txt_ZiZhi'),
  ...starRow(),
  box(
    'm_grp_LimitPotential',
    { x: 34, y: 210, w: 150, h: 62 },
    txt('', '当前潜力上限：', { x: 0, y: 0, h: 32, look: 'note' }),
    txt('m_txt_LimitPotential', '', { x: 0, y: 30, w: 110, h: 32, look: 'value', sample: '2000' }),
  ),
  buy('BuyCandy', CANDY),
  txt('', '1. 升星提高宠物潜力上限\n2. 重铸后可重新升星以激活未激活技能', {
    x: 60,
    y: 488,
    w: 520,
    h: 62,
    look: 'note',
    wrap: true,
  }),
  txt('m_txt_CanNot', '', {
    x: 70,
    y: 912,
    w: 500,
    look: 'bad',
    text: 'center',
    hidden: true,
    sample: '宠物等级达到100级后可升星',
  }),
  ...skills(560, 330),
  hbox(
    'm_grp_Cost',
    { x: 130, y: 906, h: 40, gap: 8, props: { centerX: 0 } },
    txt('', '升星消耗：', { look: 'note' }),
    ...cost('', '余烬幼龙碎片'),
  ),
  btn('', '星级清零', { name: 'ClearStar', role: 'danger', x: 96, y: 1010 }),
  btn('m_btn_UpStar', '升星', { x: 344, y: 1010 }),
  txt('m_txt_Success', '', { x: 170, y: 960, w: 300, look: 'good', text: 'center', sample: '成功率：45%' }),
);

/**
 * Size shared by the stack on the main page, the two sub pages nested in it and the layouts of
 * those sub pages. Keeping it in one place stops a nested page from being larger or smaller than
 * the room it is given.
 */
const PAGE = { w: WIDE, h: 826 };

/** Whose pets they are. He stands on the hills at the foot of a page, where its cards leave room. */
const owner = (member: string, x: number, h: number): Piece =>
  img(member, '', {
    x,
    y: Math.round(1071 - h * 0.95),
    w: Math.round((h * 400) / 460),
    h,
    hidden: true,
    sample: SAMPLE.hero,
  });

/**
 * The stack's four children stand in the order of the four tab captions: pet cards, show,
 * resonance, compose. Move a caption and its child together. Both owners come before the tabs and
 * the stack in the list, so that the cards lie over them, and both start hidden. For the height of
 * 506 the picture becomes 440 wide and starts at y 590 (1071 - 480.7, rounded).
 */
const main = page(
  'PetMain',
  { menu: false, pad: 0, endsEarly: 'm_img_Castle' },
  owner('m_img_OwnerBeside', 204, 506),
  owner('m_img_OwnerBelow', 330, 330),
  tabs('m_tab_Pet', ['宠物养成', '宠物展示', '宠物共鸣', '宠物合成'], {
    x: 74,
    y: 222,
    width: 120,
    props: TAPS,
  }),
  stack(
    'm_stk_Pet',
    { x: 16, y: 288, ...PAGE },
    list('m_list_GiftList', 'PetItem', { x: 19, y: 0, w: 586, h: 822, columns: 3, gap: [0, 20] }),
    nested('', 'PetShow', { size: [PAGE.w, PAGE.h] }),
    list('m_list_GongMing', 'PetResonanceItem', { x: 31, y: 0, w: 564, h: 822, gap: 10 }),
    nested('', 'PetCompose', { size: [PAGE.w, PAGE.h] }),
  ),
);

/** Where the feet of a pet are in its card, and how large it is there. */
const CARD_FEET = 168;
/**
 * Used for the scale itself and for the height of the pet. `FEET` is multiplied by it before being
 * taken from `CARD_FEET`, so the feet stay on 168 when the scale is changed here.
 */
const CARD_SCALE = 1.5;

/**
 * The card's lower edge is used by three things that get in each other's way: the fighting power
 * at y 190, the hidden notice `m_txt_NotHave` at 188 and the hidden button at 172. Showing one
 * calls for hiding what it covers. The glow is carried by the button and goes with it. Taps are
 * enabled on the background and turned off on the job sign, so that the sign does not take them
 * from the card.
 */
const cell = view(
  'PetItem',
  { w: 190, h: 230 },
  img('m_img_Bg', '', {
    name: 'Bg',
    x: 4,
    y: 0,
    w: 182,
    h: 230,
    sample: oneOf(
      'ui_grow/pet_it_bg_1.png',
      'ui_grow/pet_it_bg_1.png',
      'ui_grow/pet_it_bg_1.png',
      'ui_grow/pet_it_bg_2.png',
    ),
    props: TAPS,
  }),
  effect('m_ani_Pet', '', {
    x: 95,
    y: CARD_FEET - FEET * CARD_SCALE,
    plays: true,
    interval: 90,
    sample: PET,
    props: { scaleX: CARD_SCALE, scaleY: CARD_SCALE },
  }),
  img('m_img_Lock', 'ui_comm2/slot_lock.png', { x: 8, y: 8, w: 34, h: 34, hidden: true }),
  // Only the sign of the job.
  item('m_item_Gift', { x: 8, y: 44, sample: false, props: { mouseEnabled: false } }),
  img('m_img_Rare', '', { x: 144, y: 48, w: 34, h: 26, sample: 'ui_comm4/quality_small_3.png' }),
  img('m_img_Open', 'shade', { x: 9, y: 8, w: 172, h: 36 }),
  txt('m_txt_NotHave', '未获得', {
    x: 10,
    y: 188,
    w: 170,
    look: 'note',
    text: 'center',
    surface: 'picture',
    hidden: true,
  }),
  txt('m_txt_title', '', {
    x: 5,
    y: 8,
    w: 146,
    h: 36,
    look: 'small',
    size: 17,
    colour: '#ffffff',
    text: 'center',
    sample: oneOf('余烬幼龙', '墨猫', '月兔', '小雪狼'),
  }),
  txt('m_txt_labelCombat', '战斗力:', { x: 20, y: 190, w: 66, h: 28, look: 'least', surface: 'picture' }),
  txt('m_txt_Combat', '', { x: 86, y: 190, w: 90, h: 28, look: 'value', size: 18, sample: '128650' }),
  carrying(
    btn('m_btn_Active', '激活', { role: 'miniGo', x: 40, y: 172, hidden: true }),
    ani('m_ani_Active', 'ue/ue137.atlas', {
      x: 55,
      y: 26,
      plain: true,
      plays: true,
      light: true,
      props: { anchorX: 0.5, anchorY: 0.5 },
    }),
  ),
);

/**
 * Positions count from the sub page and not from the full page, so the middle is 304 here and not
 * 320. `m_grp_Empty` has the size of the well and starts hidden; it comes before the pedestal and
 * pet, which are drawn over it if they are left showing. `m_grp_Info` spans the full width over
 * the pet's stage, and `mouseThrough` lets taps on its bare parts pass.
 */
const show = subPage(
  'PetShow',
  { ...PAGE, pad: 0 },
  img('', 'well', { x: 0, y: 0, w: WIDE, h: 380 }),
  box(
    'm_grp_Empty',
    { x: 0, y: 0, w: WIDE, h: 380, hidden: true },
    img('', 'glow', { x: 129, y: 30, w: 350, h: 350 }),
    txt('', '空空如也，干净如斯', { x: 54, y: 84, w: 500, look: 'subHead', text: 'center' }),
  ),
  ...pedestal(304, 300, 350),
  pet(304, 300, 2.1),
  box(
    'm_grp_Info',
    { x: 0, y: 0, w: WIDE, h: 110, props: { mouseThrough: true } },
    img('m_img_Rare', '', { x: 20, y: 14, w: 96, h: 52, sample: RARE }),
    plated('m_txt_Name', 164, 14, 280, '余烬幼龙'),
    txt('m_txt_Lv', '', { x: 204, y: 58, w: 200, h: 32, look: 'value', text: 'center', sample: 'Lv.86' }),
  ),
  btn('', '更换宠物', { name: 'Change', role: 'small', x: 438, y: 302, w: 150 }),
  img('', 'paper', { x: 0, y: 392, w: WIDE, h: 376 }),
  pile(
    { surface: 'paper' },
    txt('m_txt_PropTitle', '', {
      x: 30,
      y: 408,
      w: 548,
      look: 'head',
      text: 'center',
      sample: '绯音的宠物加成',
    }),
    txt('m_txt_Combat', '', { x: 44, y: 454, w: 260, look: 'value', sample: '战斗力：1286540' }),
    txt('m_txt_GiftNum', '', { x: 330, y: 454, w: 250, look: 'note', sample: '激活宠物：12' }),
    txt('m_txt_GongMingNum', '', { x: 44, y: 492, w: 260, look: 'note', sample: '激活共鸣：4' }),
    txt('m_txt_SkillNum', '', { x: 330, y: 492, w: 250, look: 'note', sample: '激活技能：8' }),
    img('', 'lineAcross', { x: 44, y: 532, w: 520 }),
    rich('m_div_PropLeft', { x: 44, y: 548, w: 260, h: 200, sample: LEFT }),
    rich('m_div_PropRight', { x: 330, y: 548, w: 260, h: 200, sample: RIGHT }),
  ),
  txt('', '※所有宠物均增加战力，展示只影响外观', {
    x: 54,
    y: 780,
    w: 500,
    h: 32,
    look: 'small',
    text: 'center',
    wrap: true,
  }),
);

/**
 * The three pets stand 160 apart, at 0, 160 and 320 within their box. The skill slot, its icon and
 * the hidden effect share one centre near 69, 203, so they have to be moved together; the effect
 * is shrunk to a quarter to suit the small slot.
 */
const resonance = rowCell(
  'PetResonanceItem',
  { w: 545, h: 240, pad: 0 },
  carrying(
    img('', 'plate', { x: 142, y: 8, w: 260 }),
    txt('m_txt_Title', '', {
      x: 0,
      y: 0,
      w: 260,
      h: 42,
      look: 'subHead',
      text: 'center',
      surface: 'night',
      sample: '炎与月的共鸣',
    }),
  ),
  txt('', '共鸣特效：', { x: 100, y: 187, h: 30, look: 'note' }),
  txt('m_txt_PropStr', '', { x: 202, y: 187, w: 320, h: 30, look: 'good', sample: '攻击+12800（未激活）' }),
  box(
    'm_grp_Item',
    { x: 62, y: 53, w: 420, h: 104 },
    ...[0, 1, 2].map((place) => item('', { x: place * 160, y: 0 })),
  ),
  img('', 'skillSlot', { x: 48, y: 181, w: 42, h: 44 }),
  img('', 'ui_skill/skill_501.png', { x: 59, y: 193, w: 20, h: 20 }),
  effect('m_ani_Gongming', 'ue/ue29.atlas', {
    x: 69,
    y: 202,
    plays: true,
    hidden: true,
    props: { scaleX: 0.25, scaleY: 0.25 },
  }),
);

/** Two pets and what comes of them stand in a row, with their signs between them. */
const MIX = { y: 110, side: 116, step: 188 } as const;
/**
 * Left edge of a place in the row: 58, 246 and 434 for places 0, 1 and 2. The last one ends at 434
 * + 116 = 550, leaving 58 at the right as at the left, so a change to the step or the side also
 * needs a new first value.
 */
const mixed = (place: number): number => 58 + place * MIX.step;
/**
 * Left edge for a sign of width `w` centred in the gap after `place`. For place 0 and a width of
 * 40 this is 58 + (116 + 188 - 40) / 2 = 190; the gap runs from 174 to 246, so 16 stay free on
 * each side. It makes sense for places 0 and 1, as nothing follows place 2.
 */
const between = (place: number, w: number): number => mixed(place) + (MIX.side + MIX.step - w) / 2;

/** What is put in to be melted into one pet. */
const slot = (place: 0 | 1): Piece =>
  box(
    `m_grp_Comp${place}`,
    { x: mixed(place), y: MIX.y, w: MIX.side, h: MIX.side, props: TAPS },
    img('', 'ui_comm4/border_1.png', { x: 8, y: 8, w: 100, h: 100 }),
    img('', 'ui_comm2/ico_add.png', { x: 42, y: 42, w: 32, h: 32 }),
    item(`m_item_Comp${place}`, { x: 8, y: 8, hidden: true, sample: place === 0 }),
    img(`m_img_Remove${place}`, 'ui_channel/shortcut_close.png', {
      x: 88,
      y: -8,
      w: 36,
      h: 36,
      hidden: true,
    }),
  );

/**
 * Everything about the result is worked out from `mixed(2)`: its middle is 434 + 58 = 492, where
 * both the glow (362 + 130) and the hidden effect are centred. Their middle height of 168 comes
 * from `MIX.y` plus half the side, but is written out as a number for the glow, the signs and the
 * effect, so these have to be changed by hand when the row moves.
 */
const compose = subPage(
  'PetCompose',
  { ...PAGE, pad: 0 },
  img('', 'well', { x: 0, y: 0, w: WIDE, h: 376 }),
  img('', 'glow', { x: mixed(2) + MIX.side / 2 - 130, y: 38, w: 260, h: 260, props: { alpha: 0.6 } }),
  slot(0),
  img('', 'ui_activity/wordcoll_plus.png', { x: between(0, 40), y: 148, w: 40, h: 40 }),
  slot(1),
  img('', 'arrow', { x: between(1, 40), y: 146, w: 40, h: 44 }),
  img('', 'ui_comm2/qu_mark1.png', { x: mixed(2) + 8, y: MIX.y + 8, w: 100, h: 100 }),
  txt('', '※通常以较低的稀有度为准，稀有度相同时可能更高', {
    x: 54,
    y: 242,
    w: 500,
    h: 30,
    look: 'small',
    text: 'center',
  }),
  effect('m_ani_Compose', 'ue/ue89.atlas', { x: mixed(2) + MIX.side / 2, y: 168, hidden: true }),
  btn('', '合成', { name: 'Compose', x: 204, y: 280 }),
  txt('', '打造神宠', {
    name: 'MakePet',
    x: 470,
    y: 20,
    w: 118,
    h: 36,
    look: 'value',
    text: 'right',
    props: { underline: true, ...TAPS },
  }),
  txt('', '宠物展示', { x: 104, y: 390, w: 400, look: 'head', text: 'center' }),
  img('', 'well', { x: 0, y: 434, w: WIDE, h: 388 }),
  list('m_list_Compose', 'ItemIcon', {
    x: 28,
    y: 452,
    w: 570,
    h: 354,
    columns: 5,
    gap: [12, 34],
    select: true,
  }),
);

/**
 * The owner comes before the list and so stands behind its rows. Each row takes 150 with its gap,
 * so the height of 962 shows six rows and part of a seventh, which hints that the list goes on.
 */
const change = page(
  'PetChange',
  { menu: false, pad: 0 },
  owner('m_img_Owner', 330, 330),
  txt('', '选择更换宠物', { x: 120, y: 100, w: 400, look: 'head', text: 'center' }),
  list('m_list_Pet', 'PetChangeItem', { x: 40, y: 150, w: 578, h: 962, gap: 10 }),
);

/**
 * The button and the hidden mark `m_img_Select` both start at x 408 and overlap in height, so a
 * row should show just one of them. The words on the mark are carried by it, which means that
 * showing or hiding `m_img_Select` is enough for both.
 */
const changeRow = rowCell(
  'PetChangeItem',
  { w: 560, h: 140, pad: 0 },
  carrying(
    img('', 'plate', { x: 136, y: 16, w: 220 }),
    txt('m_txt_Name', '', {
      x: 0,
      y: 0,
      w: 220,
      h: 42,
      look: 'subHead',
      size: 22,
      text: 'center',
      surface: 'night',
      sample: oneOf('余烬幼龙', '墨猫', '月兔', '小雪狼'),
    }),
  ),
  item('m_item_Gift', { x: 18, y: 18 }),
  txt('', '潜力', { x: 144, y: 76, h: 34, look: 'note' }),
  txt('m_txt_Zizhi', '', { x: 192, y: 76, w: 70, h: 34, look: 'value', sample: '1280' }),
  txt('', '星级', { x: 270, y: 76, h: 34, look: 'note' }),
  txt('m_txt_Star', '', { x: 318, y: 76, w: 70, h: 34, look: 'value', sample: '6星' }),
  carrying(
    img('m_img_Select', 'plate', { x: 408, y: 49, w: 134, hidden: true }),
    txt('', '✓ 展示中', {
      x: 0,
      y: 0,
      w: 134,
      h: 42,
      look: 'note',
      colour: '#ffd476',
      text: 'center',
      surface: 'night',
    }),
  ),
  btn('m_btn_Change', '更换', { role: 'go', x: 408, y: 38 }),
);

/**
 * The list ends at 734 (62 + 672), just above the note at 742. With rows of 130 and gaps of 10 it
 * shows four rows whole and most of a fifth.
 */
const formulas = dialog(
  'PetCompFormula',
  { pad: 0, h: 800 },
  title('m_txt_Title', '打造神宠'),
  list('m_list_Formula', 'PetFormulaItem', { x: 20, y: 62, w: 552, h: 672, gap: 10 }),
  txt('', '※以上宠物必须用特定组合合成才能出现', {
    x: 40,
    y: 742,
    w: 500,
    h: 32,
    look: 'small',
    text: 'center',
  }),
  close(),
);

/**
 * Reads from the result to its parts: `m_item_Pet2` is what comes out, followed by the equals sign
 * and then pets 0 and 1 with a plus between them. That is the reverse of the compose page, where
 * the result stands at the right. Items and signs both repeat every 128.
 */
const formula = view(
  'PetFormulaItem',
  { w: 540, h: 130, surface: 'night' },
  img('', 'night', { x: 0, y: 0, w: 540, h: 130 }),
  item('m_item_Pet2', { x: 14, y: 8, scale: 0.9 }),
  img('', 'ui_activity/wordcoll_equal.png', { x: 109, y: 39, w: 28, h: 28 }),
  item('m_item_Pet0', { x: 142, y: 8, scale: 0.9 }),
  img('', 'ui_activity/wordcoll_plus.png', { x: 237, y: 39, w: 28, h: 28 }),
  item('m_item_Pet1', { x: 270, y: 8, scale: 0.9 }),
  txt('m_txt_Rate', '', { x: 376, y: 35, w: 154, h: 36, look: 'value', size: 20, sample: '成功率：45%' }),
);

/**
 * One entry for each block of a rating row. Six blocks of 54 with five gaps of 6 take 354 of the
 * row's 380, so a seventh would not fit.
 */
const BLOCKS = [0, 1, 2, 3, 4, 5];

/**
 * One property with its row of blocks; `place` sets both the height on the dialog and the number
 * in the member name. In the sample an even place leaves out blocks 4 and 5 and so shows four,
 * while an odd place leaves out only block 5 and shows five. Where the test fails, spreading
 * `false` adds no key, and the block keeps the default.
 */
const rating = (caption: string, place: number): Piece[] => [
  txt('', caption, { x: 70, y: 496 + place * 42, h: 34, look: 'note', surface: 'paper' }),
  hbox(
    `m_grp_Prop${place}`,
    { x: 136, y: 500 + place * 42, w: 380, h: 26, gap: 6 },
    ...BLOCKS.map((block) =>
      img('', 'progressTaskBar', { w: 54, h: 22, ...(block > 3 + (place % 2) && { sample: false }) }),
    ),
  ),
];

/**
 * Shows the same pet twice, large on the pedestal and small as a bag card, so there are two
 * members each for rarity (`m_img_UpRare`, `m_img_Rare`) and name (`m_txt_UpName`,
 * `m_txt_PetName`). `flatMap` hands `rating` the caption and its index, so the order of the four
 * words decides which `m_grp_Prop` number each one gets: the first is 0 and the last 3, at y 622,
 * still inside the paper that ends at 682.
 */
const info = dialog(
  'PetInfo',
  { pad: 0, h: 810 },
  title('m_txt_Title', '宠物详情'),
  img('', 'well', { x: 24, y: 62, w: 532, h: 376 }),
  ...pedestal(212, 374, 360),
  img('m_img_UpRare', '', { x: 38, y: 74, w: 86, h: 46, sample: RARE }),
  txt('m_txt_UpName', '', {
    x: 132,
    y: 76,
    w: 210,
    h: 42,
    look: 'subHead',
    surface: 'picture',
    sample: '余烬幼龙',
  }),
  pet(212, 374, 2.2),
  // What it looks like in the bag.
  img('m_img_PetBg', '', { x: 384, y: 92, w: 156, h: 190, sample: 'ui_shop/pet_bg_4.png' }),
  item('m_item_Pet', { x: 417, y: 136, scale: 0.9 }),
  img('m_img_Rare', '', { x: 392, y: 98, w: 54, h: 30, sample: RARE }),
  img('m_img_JobIco', '', { x: 500, y: 96, w: 34, h: 34, sample: 'ui_comm4/job_big_1.png' }),
  txt('m_txt_PetName', '', {
    x: 384,
    y: 240,
    w: 156,
    look: 'note',
    colour: '#ffffff',
    text: 'center',
    surface: 'picture',
    sample: '余烬幼龙',
  }),
  txt('m_txt_Job', '', { x: 374, y: 292, w: 176, look: 'note', text: 'center', sample: '职业：剑士' }),
  img('', 'paper', { x: 24, y: 450, w: 532, h: 232 }),
  txt('', '宠物满级属性', {
    x: 140,
    y: 458,
    w: 300,
    look: 'subHead',
    size: 22,
    text: 'center',
    surface: 'paper',
  }),
  ...['生命', '攻击', '防御', '速度'].flatMap(rating),
  btn('', '确定', { name: 'Sure', x: 190, y: 704 }),
  close(),
);

/**
 * One line of the result: a caption, the value before and the value after. The `arrow` is optional
 * and goes between the two values in the list; without it nothing is added, not even an empty
 * place, since an empty array is spread.
 */
const step = (
  y: number,
  caption: string,
  now: string,
  next: string,
  samples: readonly [string, string],
  arrow?: Piece,
): Piece[] => [
  txt('', caption, { x: 56, y, h: 40, look: 'note', surface: 'paper' }),
  txt(now, '', {
    x: 170,
    y,
    w: 120,
    h: 40,
    look: 'subHead',
    text: 'center',
    surface: 'paper',
    sample: samples[0],
  }),
  ...(arrow ? [arrow] : []),
  txt(next, '', {
    x: 380,
    y,
    w: 140,
    h: 40,
    look: 'good',
    size: 24,
    text: 'center',
    surface: 'paper',
    sample: samples[1],
  }),
];

/**
 * Shared by two notices that lie on exactly the same spot, both hidden at the start, so at most
 * one should be shown. `as const` keeps `look` and `text` as exact words; without it they would
 * widen to plain strings and no longer fit options that accept only certain words.
 */
const NONE = { x: 40, y: 282, w: 500, h: 40, look: 'subHead', text: 'center', hidden: true } as const;

/**
 * Only the first `step` passes an arrow; at y 110 to 156 it stands between the two lines and
 * serves both. The well below has three possible contents: either of the two notices or
 * `m_grp_Skill`, which covers the same area as the well. The group does not start hidden, so it
 * has to be hidden before a notice is shown.
 */
const starResult = dialog(
  'PetStarResult',
  { pad: 0, h: 520 },
  title('m_txt_Title', '升星详情'),
  img('', 'paper', { x: 24, y: 62, w: 532, h: 142 }),
  ...step(
    80,
    '星级',
    'm_txt_CurStar',
    'm_txt_NextStar',
    ['6星', '7星'],
    img('', 'arrow', { x: 314, y: 110, w: 42, h: 46 }),
  ),
  ...step(140, '潜力上限', 'm_txt_CurZiZhi', 'm_txt_NextZiZhi', ['2000', '2400']),
  img('', 'well', { x: 24, y: 216, w: 532, h: 176 }),
  txt('m_txt_NoSkill', '本星级无技能解锁', NONE),
  txt('m_txt_SkillNotActive', '很遗憾，技能未被激活', NONE),
  box(
    'm_grp_Skill',
    { x: 24, y: 216, w: 532, h: 176 },
    carrying(
      img('', SAMPLE.border, { x: 28, y: 38, w: 100, h: 100 }),
      img('m_img_Skill', '', { x: 10, y: 10, w: 80, h: 80, sample: SAMPLE.skill }),
    ),
    txt('m_txt_SkillName', '', { x: 148, y: 34, w: 360, look: 'head', sample: '余烬吐息' }),
    txt('m_txt_SkillDesc', '', {
      x: 148,
      y: 74,
      w: 360,
      h: 84,
      look: 'note',
      wrap: true,
      props: { valign: 'top' },
      sample: '攻击时有12%的几率点燃敌人，每回合造成攻击50%的伤害。',
    }),
  ),
  btn('', '确定', { name: 'sure', x: 190, y: 412 }),
  close(),
);

/**
 * Holds every layout defined above, the cells of the lists as well as the pages and dialogs. A new
 * layout has to be added here too, because the constants themselves are not exported.
 */
export const pets = [
  changeRow,
  change,
  formulas,
  compose,
  detail,
  feed,
  formula,
  info,
  cell,
  main,
  resonance,
  show,
  starResult,
  strength,
  upStar,
];
