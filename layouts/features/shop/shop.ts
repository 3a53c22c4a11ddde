/*
 * Lays out the shop: an entrance with a door to each trader, the traders' pages, the cells their
 * lists repeat, the dialog for buying, and the pet machine with its result. Small functions return
 * the pieces that pages have in common, and a page spreads them in the order in which they are to
 * lie on each other. Their heights are absolute and fit together: the trader's band ends at 260,
 * the purse stands at 278, the hint at 324 and the goods start at 362. Lists refer to their cells
 * by string, so those names must match the views.
 */
import { quantity, ware } from '../../kit/buying';
import { btn, coin, check, effect, img, item, rich, scaled, tapArea, txt } from '../../kit/controls';
import { box, carrying, hbox, list, panel } from '../../kit/groups';
import { MONEY, owned } from '../../kit/owned';
import type { Piece } from '../../kit/Piece';
import { oneOf } from '../../kit/samples';
import { stage } from '../../kit/stage';
import { close, dialog, page, title, view } from '../../kit/templates';
import { BUTTONS } from '../../kit/theme';

/**
 * Makes boxes and pictures answer taps. Icons and the go button inside the cells get the opposite,
 * so that a tap on them counts for the cell. On m_img_Protect it serves to block: that picture
 * comes last, covers the pet page from 84 down to 1136 and starts hidden, so while it is visible
 * it takes the taps meant for the lever and the buttons beneath.
 */
const TAPS = { mouseEnabled: true };
const WHITE = { colour: '#ffffff' } as const;
/**
 * Scaling and turning then work around a piece's own middle, not its corner. The places written
 * beside it still read as the top left corner: m_img_Result at 220, 850 with a size of 200 has its
 * middle at 320, 950, which is where m_ani_Result plays.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };

/**
 * Demands a slash, so a path such as 'ui_monster/head_00803.png' compiles while a bare skin name
 * such as 'night' does not. It checks only the shape of the string, not whether the picture
 * exists.
 */
type Picture = `${string}/${string}`;

/** How far down the words stand where nothing else stands beside a trader. */
const ALONE = 25;

/** Every trader has something to say beside his picture. */
const trader = (picture: Picture, down = 0): Piece[] => [
  img('', 'night', { x: 16, y: 100, w: 608, h: 160 }),
  img('', 'ui_comm1/s9_po0.png', { x: 32, y: 114, w: 132, h: 132 }),
  img('', picture, { x: 37, y: 119, w: 122, h: 122 }),
  img('', 'paper', { x: 190, y: 118 + down, w: 414, h: 74 }),
];

/**
 * Fits the sheet of paper that trader() lays down, with 16 free at either side, so both need the
 * same value for down. With ALONE the paper spans 143 to 217 and its middle is 180, the middle of
 * the band from 100 to 260. A page must place these words after the trader's pieces, or the paper
 * would cover them.
 */
const says = (words: string, down = 0): Piece =>
  txt('', words, {
    x: 206,
    y: 124 + down,
    w: 382,
    h: 58,
    look: 'note',
    text: 'center',
    wrap: true,
    surface: 'paper',
  });

/**
 * Only for traders whose words are not moved down. Their paper ends at 118 + 74 = 192, which
 * leaves room for this line at 206; with ALONE the paper would reach 217 and run into it. The time
 * stands in a row behind its label, so it needs no place of its own.
 */
const renewal = (): Piece =>
  hbox(
    '',
    { x: 206, y: 206, h: 34, gap: 8 },
    txt('', '下次刷新', { look: 'note' }),
    txt('m_txt_RefreshTime', '', { look: 'value', size: 20, sample: '02小时30分00秒' }),
  );

/** What the traders take. */
export const purse = (y: number): Piece[] => [
  owned(MONEY.gold, { member: 'm_txt_Gold', sample: '1286.5万', x: 16, y, w: 192 }),
  owned('ui_comm1/ico_score.png', { member: 'm_txt_Score', sample: '1280', x: 224, y, w: 192 }),
  owned(MONEY.diamond, { member: 'm_txt_Diamond', sample: '23580', x: 432, y, w: 192 }),
];

/**
 * At 324 it ends at 354, 8 above the goods at 362, so the two heights have to be changed together.
 */
const hint = (y: number): Piece =>
  txt('', '※点击道具可进行购买', { x: 16, y, w: 608, h: 30, look: 'small', text: 'center' });

/**
 * The list keeps 18 free above and below inside the well. From 362 to the usual bottom of 1120 the
 * well is 758 high and the list 722. The mystic trader passes 1030 instead, which leaves room for
 * his refresh button at 1044. Three cells of 160 with gaps of 44 take 568 and so reach from 36 to
 * 604, 20 short of the well at either side. The spare width up to 584 lies to the right of the
 * last column.
 */
const goods = (y: number, bottom = 1120): Piece[] => [
  img('', 'well', { x: 16, y, w: 608, h: bottom - y }),
  list('m_list_Goods', 'ShopItem', {
    x: 36,
    w: 584,
    columns: 3,
    select: true,
    gap: [44, 16],
    y: y + 18,
    h: bottom - y - 36,
  }),
];

/** A corner of a cell with the discount written across it. */
const RIBBON = { w: 60, h: 60 };
/**
 * Makes a new piece at each call, because two different cells carry a ribbon and a piece belongs
 * to one parent. Both get the same member name for the discount. The width of 60 is that of
 * RIBBON, so a larger ribbon needs wider words too.
 */
const rebateText = (): Piece =>
  txt('m_txt_Rebate', '', {
    x: 0,
    y: 13,
    w: 60,
    h: 26,
    look: 'small',
    size: 17,
    ...WHITE,
    text: 'center',
    surface: 'picture',
    sample: oneOf('8折', '5折'),
    props: MIDDLE,
  });

/** A star that must not hide what it shines on. */
const GLINT = { scaleX: 0.5, scaleY: 0.5 };

/** The way to a trader. */
const door = (name: string, words: string, picture: Picture, x: number, y: number, light?: string): Piece =>
  box(
    `m_grp_${name}`,
    { name, x, y, w: 188, h: 250, surface: 'night', props: { ...TAPS, ...MIDDLE } },
    carrying(
      img('', 'night', { x: 0, y: 0, w: 188, h: 250 }),
      img('', 'ui_comm1/s9_po0.png', { x: 18, y: 22, w: 152, h: 152 }),
    ),
    img('', picture, { x: 24, y: 28, w: 140, h: 140 }),
    ...(light ? [effect('', light, { x: 26, y: 30, plays: true, props: GLINT })] : []),
    txt('', words, { x: 0, y: 190, w: 188, h: 40, look: 'subHead', ...WHITE, text: 'center' }),
  );

/** Six cards that lie face down in two rows. */
const card = (place: number): Piece => {
  // The icon's full square, so that the mask hides it completely; the mask has to follow the icon
  // for that. Card 1 leaves the mask out of its sample, which shows one card face up. Cards stand
  // three to a row: place 4 is at x 55 + 155 = 210 and y 175. Enlarged by 1.3 a card measures 130,
  // which leaves 25 between neighbours and 45 between the rows.
  const whole = { x: 0, y: 0, w: 100, h: 100 };
  return box(
    `m_grp_Item${place}`,
    {
      x: 55 + (place % 3) * 155,
      y: Math.floor(place / 3) * 175,
      w: 100,
      h: 100,
      props: { ...TAPS, scaleX: 1.3, scaleY: 1.3 },
    },
    item(`m_item_Icon${place}`, { x: 0, y: 0 }),
    img(`m_img_Mask${place}`, 'ui_comm2/flop_item.png', { ...whole, ...(place === 1 && { sample: false }) }),
    effect(`m_ani_Open${place}`, 'ue/ue3.atlas', { x: 50, y: 50, light: true, hidden: true }),
  );
};

/**
 * The places 0 to 9 of a tenfold draw. The result dialog goes through them twice, icons first and
 * lights after, so that no icon covers the light of its neighbour.
 */
const TEN = Array.from({ length: 10 }, (_, place) => place);
/**
 * Two rows of five: place 7 is in column 2 of the second row, at x 28 + 214 = 242 and y 76 + 126 =
 * 202. Icons and lights both ask here, so a change to the grid moves them together.
 */
const drawn = (place: number) => ({ x: 28 + (place % 5) * 107, y: 76 + Math.floor(place / 5) * 126 });

/** What the reels show for each kind of pet. */
const RARITIES = [
  [': 获得R级宠物', '两个R'],
  [': 获得SR级宠物', '各不同'],
  [': 获得SSR级宠物', '两个SSR'],
  [': 必获超宠：魔龙', '三个SSR'],
] as const;

/** The card of a bargain reaches so far below its cell, whose size is fixed. */
export const BARGAIN_HANGS = 46;

/** The capsules on show in the pet machine, from back to front: rarity, place and size. */
const PRIZES = [
  ['sr', 92, 52, 0.8],
  ['r', 212, 52, 0.8],
  ['r', 26, 106, 0.84],
  ['sr', 272, 106, 0.84],
  ['ssr', 137, 82, 1],
] as const;

/**
 * A bargain's paper is 190 + 46 = 236 high in a cell of 190, so its list leaves 46 + 12 between
 * rows and 12 remain visible. The strip that hangs out has a tap area of its own, also named Buy,
 * to act like the cell. On the pet page the panel is a window of 384 by 120 onto three reels, as 2
 * * 132 + 120 = 384. Each reel carries a second copy of its strip 360 further down, so after
 * rolling up by 360 it shows the same picture and can start again unseen.
 */
export const shop = [
  view(
    'SeckillItem',
    { w: 260, h: 190, surface: 'paper' },
    box(
      'm_grp_Info',
      { name: 'Buy', x: 0, y: 0, w: 260, h: 190, props: TAPS },
      img('', 'paper', { x: 0, y: 0, w: 260, h: 190 + BARGAIN_HANGS }),
      tapArea('', 'Buy', { x: 0, y: 190, w: 260, h: BARGAIN_HANGS }),
      txt('m_txt_Name', '', {
        x: 16,
        y: 14,
        w: 182,
        h: 30,
        look: 'note',
        sample: oneOf('强化石礼包', '星辰钥匙'),
      }),
      item('m_item_Icon', { x: 16, y: 54, scale: 0.9, props: { mouseEnabled: false } }),
      carrying(img('m_img_Rebate', 'ui_shop/sh_dis_1.png', { x: 200, y: 0, ...RIBBON }), rebateText()),
      box(
        '',
        { x: 116, y: 96, w: 136, h: 24 },
        hbox(
          '',
          { x: 0, y: 0, h: 24, gap: 2 },
          txt('', '原价:', { look: 'small' }),
          scaled('m_img_OriIcon', 24, { own: 40, sample: 'ui_comm1/ico_diamond.png' }),
          txt('m_txt_OriPrice', '', { look: 'small', sample: '1280', props: { struck: true } }),
        ),
      ),
      // Below the corner's ribbon, for prices may be long.
      hbox(
        '',
        { x: 116, y: 60, h: 32, gap: 4 },
        scaled('m_img_RebIcon', 32, { own: 40, sample: 'ui_comm1/ico_diamond.png' }),
        txt('m_txt_RebPrice', '', { look: 'subHead', sample: '640' }),
      ),
      // Shows what a tap on the cell does. The cell's red dot is the end of it, at 220 and 152.
      btn('', ' ', { role: 'go', x: 16, y: 160, w: 228, props: { mouseEnabled: false } }),
      txt('', '立即购买', {
        x: 28,
        y: 162,
        w: 204,
        h: 52,
        size: 24,
        colour: BUTTONS.go.ink,
        text: 'center',
        surface: 'picture',
        props: { strokeColor: BUTTONS.go.edge },
      }),
      carrying(
        img('', '', { x: 116, y: 122, w: 136, h: 24 }),
        txt('m_txt_Times', '限购一次', { x: 0, y: 0, w: 136, h: 24, look: 'small' }),
      ),
      img('m_img_Received', 'ui_city/vip_receive.png', { x: 7, y: 61, w: 108, h: 76, sample: false }),
    ),
  ),

  page(
    'ShopAbyss',
    { menu: false, pad: 0 },
    ...trader('ui_monster/head_00803.png', ALONE),
    txt('', '请选择奖励卡牌', { x: 16, y: 300, w: 608, h: 46, look: 'screenTitle', text: 'center' }),
    says('お帰りなさい ご主人様', ALONE),
    txt('m_txt_Tip', '首次免费', {
      x: 16,
      y: 354,
      w: 608,
      h: 40,
      look: 'gold',
      text: 'center',
      hidden: true,
    }),
    hbox(
      'm_grp_Cost',
      { x: 222, y: 354, h: 40, gap: 6 },
      txt('', '本次消耗:', {}),
      coin('', 'score'),
      txt('m_txt_Cost', '', { look: 'value', sample: '120' }),
    ),
    img('', 'well', { x: 48, y: 420, w: 544, h: 390 }),
    box('m_grp_All', { x: 45, y: 462, w: 550, h: 310 }, ...[0, 1, 2, 3, 4, 5].map(card)),
  ),

  page(
    'ShopArena',
    { menu: false, pad: 0 },
    ...trader('ui_monster/head_00808.png'),
    renewal(),
    owned('ui_comm1/ico_horn.png', { member: 'm_txt_Prestige', sample: '3600', x: 224, y: 278, w: 192 }),
    hint(324),
    ...goods(362),
    says('看我和善的眼神就知道我是正直的喵！'),
  ),

  dialog(
    'ShopBuyConfirm',
    { h: 650, pad: 0, across: 'start' },
    title('m_txt_Title', '', { sample: '购买道具' }),
    ...quantity(380),
    hbox(
      '',
      { y: 492, h: 40, gap: 8, props: { centerX: 0 } },
      txt('', '花费:', {}),
      scaled('m_img_CostItemIco', 36, { own: 40, sample: 'ui_comm1/ico_diamond.png' }),
      txt('m_txt_CostItemNum', '', { look: 'value', size: 24, sample: '1280' }),
    ),
    ...ware(),
    btn('', '确定', { name: 'Sure', x: 190, y: 546 }),
    close(),
  ),

  page(
    'ShopGroceries',
    { menu: false, pad: 0 },
    ...trader('ui_monster/head_00802.png', ALONE),
    ...purse(278),
    hint(324),
    ...goods(362),
    says('看看锤子再说你买不买东西！', ALONE),
  ),

  view(
    'ShopItem',
    { w: 160, h: 180, surface: 'paper' },
    box(
      'm_grp_Info',
      { name: 'Buy', x: 0, y: 0, w: 160, h: 180, props: { ...TAPS, left: 0, right: 0, top: 0, bottom: 0 } },
      img('', 'paper', { x: 0, y: 0, w: 160, h: 180 }),
      txt('m_txt_Name', '', {
        x: 6,
        y: 108,
        w: 148,
        h: 28,
        look: 'small',
        text: 'center',
        sample: oneOf('强化石', '金币袋', '星辰钥匙', '复活羽毛'),
      }),
      item('m_item_Icon', { x: 36, y: 15, scale: 0.88, props: { mouseEnabled: false } }),
      box(
        'm_grp_Rebate',
        { x: 102, y: 0, ...RIBBON },
        img('m_img_Rebate', 'ui_shop/sh_dis_1.png', { x: 0, y: 0, ...RIBBON }),
        rebateText(),
      ),
      hbox(
        '',
        { x: 38, y: 138, h: 32, gap: 4, props: { centerX: 0 } },
        scaled('m_img_CostIcon', 28, {
          own: 40,
          sample: oneOf('ui_comm1/ico_diamond.png', 'ui_comm1/ico_gold.png'),
        }),
        txt('m_txt_CostNum', '', { look: 'note', sample: oneOf('640', '12.5万') }),
      ),
      img('m_img_Received', 'ui_city/vip_receive.png', { x: 26, y: 22, w: 108, h: 76, hidden: true }),
    ),
  ),

  page(
    'ShopMain',
    { pad: 0 },
    img('', 'ui_bg/shop_market.jpg', { x: 0, y: 70, w: 640, h: 230 }),
    door('Groce', '杂货商人', 'ui_monster/head_00802.png', 20, 370),
    door('Mystic', '神秘商人', 'ui_monster/head_00805.png', 226, 370, 'ue/ue23.atlas'),
    door('Pet', '宠物商人', 'ui_monster/head_00809.png', 432, 370, 'ue/ue22.atlas'),
    door('Seckill', '每日秒杀', 'ui_monster/head_00806.png', 123, 660),
    door('Arena', '竞技场商人', 'ui_monster/head_00808.png', 329, 660),
  ),

  page(
    'ShopMystic',
    { menu: false, pad: 0 },
    ...trader('ui_monster/head_00805.png'),
    renewal(),
    hbox(
      '',
      { x: 440, y: 1062, h: 34, gap: 6 },
      txt('', '刷新消耗', { look: 'note' }),
      coin('', 'diamond', { w: 30, h: 30 }),
      txt('m_txt_RefreshCost', '', { look: 'value', size: 20, sample: '50' }),
    ),
    ...purse(278),
    hint(324),
    ...goods(362, 1030),
    btn('', '换一批', { name: 'Refresh', role: 'second', x: 220, y: 1044 }),
    says('~啊嗯~好吃~'),
  ),

  view(
    'ShopPetItem',
    { w: 540, h: 30, surface: 'night' },
    rich('m_div_ShopPetInfo', {
      x: 0,
      y: 0,
      w: 540,
      h: 30,
      look: 'small',
      sample: '<span color="#ffd476">银月守望者</span> 抽到了 <span color="#ff8dff">SSR级宠物</span>',
    }),
  ),

  dialog(
    'ShopPetResult',
    { h: 640, pad: 0, across: 'start' },
    title('m_txt_Title', '抽奖结果'),
    img('', 'well', { x: 16, y: 60, w: 548, h: 258 }),
    ...TEN.map((place) => item(`m_item_Pet${place}`, { ...drawn(place), scale: 0.96 })),
    ...TEN.map((place) => {
      // Asks for the icon's place again instead of keeping a second table for the lights.
      const { x, y } = drawn(place);
      // An effect is placed by its middle, an icon by its corner. The icons are scaled to 0.96,
      // hence 48 as half their size: the light of place 0 is at 76, 124. It starts hidden, so the
      // screen can light up single places.
      return effect(`m_ani_Light${place}`, 'ue/ue81.atlas', {
        x: x + 48,
        y: y + 48,
        light: true,
        hidden: true,
      });
    }),
    hbox(
      '',
      { x: 66, y: 336, h: 100, gap: 12 },
      txt('', '额外获得：', { look: 'note' }),
      ...[0, 1, 2].map((place) => item(`m_item_ExtraItem${place}`)),
    ),
    btn('m_btn_Again', '再抽十次', { x: 190, y: 524 }),
    hbox(
      '',
      { x: 120, y: 470, h: 40, gap: 12, props: { centerX: 0 } },
      txt('', '消耗', { look: 'note' }),
      hbox(
        'm_grp_Food',
        { h: 40, gap: 6 },
        img('m_img_Food', '', { w: 40, h: 40, sample: 'ui_item/item_000511.png' }),
        txt('m_txt_Food', '', { look: 'value', sample: '3/3' }),
      ),
      hbox(
        'm_grp_Diamond',
        { h: 40, gap: 6 },
        img('m_img_Diamond', '', { w: 40, h: 40, sample: 'ui_comm1/ico_diamond.png' }),
        txt('m_txt_Diamond', '', { look: 'value', sample: '700' }),
      ),
    ),
    close(),
  ),

  // The capsule falls from 600 to 860; it comes into sight where its mask is, at the window's upper edge.
  page(
    'ShopPet',
    { menu: false, pad: 0, groundMember: 'm_img_bg', ground: 'pet_trader_bg' },
    img('', 'dialog', { x: 80, y: 334, w: 480, h: 770 }),
    // The window where the capsule arrives.
    img('', 'well', { x: 108, y: 780, w: 424, h: 276 }),
    ...stage(320, 1018, 300),
    box(
      'm_grp_Prizes',
      { x: 108, y: 780, w: 424, h: 276 },
      ...PRIZES.map(([egg, x, y, size]) =>
        img('', `ui_shop/egg_${egg}.png`, { x, y, w: 150 * size, h: 180 * size }),
      ),
    ),
    box(
      'm_grp_Tips',
      { x: 16, y: 94, w: 608, h: 84 },
      img('', 'night', { x: 0, y: 0, w: 608, h: 84 }),
      ...RARITIES.flatMap(([words, sign], place) => {
        // Fills two columns and two rows, left to right: places 0 to 3 stand at 34, 8 then 322, 8
        // then 34, 42 then 322, 42. The last words end at 322 + 88 + 166 = 576, inside the box of
        // 608. A fifth entry would start at 76 and reach below the box, which is 84 high.
        const [x, y] = [34 + (place % 2) * 288, 8 + Math.floor(place / 2) * 34];
        // Two pieces for each entry, which flatMap joins into one flat run; with map the box would
        // receive arrays instead of pieces. The sign is set to the right and ends 4 before the
        // words, which begin with a colon, so the two read as one line.
        return [
          txt('', sign, { x, y, w: 84, h: 32, look: 'gold', size: 18, text: 'right', surface: 'picture' }),
          txt('', words, { x: x + 88, y, w: 166, h: 32, look: 'small', surface: 'night' }),
        ];
      }),
    ),
    img('', 'shade', { x: 16, y: 190, w: 608, h: 78 }),
    list('m_list_History', 'ShopPetItem', { x: 34, y: 198, w: 580, h: 62, gap: 2 }),
    ...[126, 350].map((x) => img('', 'money', { x, y: 282, w: 180 })),
    img('m_img_NeedItem1', '', { x: 112, y: 280, w: 40, h: 40, sample: 'ui_item/item_000511.png' }),
    txt('m_txt_ItemNum1', '', { x: 156, y: 280, w: 140, h: 40, ...WHITE, text: 'center', sample: '128' }),
    img('m_img_NeedItem2', '', { x: 336, y: 280, w: 40, h: 40, sample: 'ui_comm1/ico_diamond.png' }),
    txt('m_txt_ItemNum2', '', { x: 380, y: 280, w: 140, h: 40, ...WHITE, text: 'center', sample: '23580' }),
    hbox(
      '',
      { x: 104, y: 590, h: 36, gap: 6 },
      txt('', '每次扭蛋消耗', { look: 'note' }),
      img('m_img_DiamondIco', 'ui_comm1/ico_diamond.png', { w: 32, h: 32 }),
      txt('m_txt_CostNum', '', { look: 'value', sample: '128' }),
    ),
    txt('', '优先消耗猫粮', { x: 372, y: 590, h: 36, w: 126, look: 'note' }),
    img('m_img_CatFoodIco', '', { x: 500, y: 592, w: 32, h: 32, sample: 'ui_item/item_000511.png' }),
    txt('', '拉下右边的摇杆', { x: 220, y: 650, w: 200, h: 52, look: 'gold', size: 24, text: 'center' }),
    check('m_ckb_Ten', '连抽十次', { x: 252, y: 724 }),
    tapArea('', 'GanZi', { x: 554, y: 390, w: 86, h: 200 }),
    img('m_img_GanZi', 'ui_shop/sh_handle_1.png', { x: 556, y: 400, w: 72, h: 180 }),
    btn('m_btn_Go', 'Go', { name: 'GanZi', x: 220, y: 638, hidden: true }),
    img('m_img_GanZiDown', 'ui_shop/sh_handle_2.png', { x: 556, y: 400, w: 72, h: 180, hidden: true }),
    carrying(
      img('m_img_Egg', 'ui_shop/egg_ssr.png', { x: 245, y: 600, w: 150, h: 180, props: { top: 600 } }),
      img('m_img_EggMask', 'maskSquare', {
        x: -10,
        y: 200,
        w: 170,
        h: 200,
        props: { renderType: 'mask', anchorY: 0.1 },
      }),
    ),
    box(
      'm_grp_SSR',
      { x: 120, y: 354, w: 400, h: 54 },
      txt('', '宠物扭蛋', { x: 0, y: 0, w: 400, h: 54, look: 'screenTitle', size: 40, text: 'center' }),
    ),
    img('', 'well', { x: 108, y: 416, w: 424, h: 156 }),
    panel(
      '',
      { x: 128, y: 434, w: 384, h: 120, flow: 'free', scroll: 'none' },
      ...[1, 2, 3].map((reel) =>
        carrying(
          img(`m_img_Roll${reel}`, 'ui_shop/pet_scr.png', { x: (reel - 1) * 132, y: 0, w: 120, h: 360 }),
          img('', 'ui_shop/pet_scr.png', { x: 0, y: 360, w: 120, h: 360 }),
        ),
      ),
    ),
    // On the lever's knob.
    effect('m_ani_Ganzi', 'ue/ue21.atlas', { x: 614, y: 414, plays: true, props: GLINT }),
    effect('m_ani_Result', 'ue/ue9.atlas', { x: 320, y: 950, hidden: true }),
    img('m_img_Result', 'ui_shop/pet_show.png', {
      x: 220,
      y: 850,
      w: 200,
      h: 200,
      hidden: true,
      props: MIDDLE,
    }),
    img('m_img_Protect', '', { x: 0, y: 84, w: 640, h: 1052, hidden: true, props: TAPS }),
  ),

  page(
    'ShopSeckill',
    { menu: false, pad: 0 },
    ...trader('ui_monster/head_00806.png'),
    renewal(),
    ...purse(278),
    hint(324),
    img('', 'well', { x: 16, y: 362, w: 608, h: 758 }),
    list('m_list_Goods', 'SeckillItem', {
      x: 46,
      y: 374,
      w: 570,
      h: 734,
      columns: 2,
      gap: [28, BARGAIN_HANGS + 12],
      select: true,
      props: { hang: BARGAIN_HANGS },
    }),
    says('老板好，我叫秒杀～'),
  ),
];
