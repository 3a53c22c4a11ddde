/*
 * Describes the forge: a main page with the equipment on a stage and five pages in tabs below it,
 * and a separate page for refining. The main page nests the five by name, while stage, slots,
 * empty and purse build what it has in common with the refining page. Vertical places on the stage
 * are derived from its top and from FLOOR, so the two pages can differ in height and still end at
 * the same lower edge. Member names such as m_grp_Cost and m_txt_Max recur from layout to layout
 * but have to be unique within one.
 */
import { btn, check, coin, img, item, nested, rich, springy, txt } from '../kit/controls';
import { alt, box, card, col, hbox, pile, row, space, stack, tabs, tool, vbox } from '../kit/groups';
import type { Piece } from '../kit/Piece';
import { page, subPage } from '../kit/templates';
import { costs, fromTo, goldCost, itemCost, ownedOf, shine, upgrade, withTaps } from '../kit/upgrade';

/** Parts of equipment, down the left side of the stage and then down the right side. */
const GENERAL = [0, 1, 2, 3, 11, 10, 9, 8];
/**
 * The order is the arrangement on screen: 19, 20, 23 go down the left side and 22, 21, 24 down the
 * right, so sorting the numbers would move the slots. The numbers also form the member names, and
 * as none occurs in GENERAL both sets fit on one page.
 */
const SPIRIT = [19, 20, 23, 22, 21, 24];

/** Lower edge of the stage. */
const FLOOR = 722;

/**
 * Places one item per part in two columns, the first half of the array at x 0 and the second at x
 * 490. In GENERAL part 11 has index 4, so it opens the right column at 4 % 4 = 0, level with part
 * 0. The number of parts must be even and at least four: an odd number gives a fractional row
 * count, and two parts make the step a division by zero. The box also covers the empty middle of
 * the stage, for which mouseThrough is passed.
 */
const slots = (member: string, parts: readonly number[], top: number, hidden = false): Piece => {
  // Parts per column: 4 for GENERAL, 3 for SPIRIT.
  const rows = parts.length / 2;
  // Spreads the rows so that the last one lands at the same height whatever the top or the number
  // of parts. With top 298, four rows are (722 - 298 - 118) / 3 = 102 apart and three rows 153,
  // and both end at offset 306. Adding the box's own y of 310 gives 616, which is also where the
  // last row falls for top 228.
  const step = (FLOOR - top - 118) / (rows - 1);
  return box(
    member,
    { x: 28, y: top + 12, w: 584, h: FLOOR - top - 24, hidden, props: { mouseThrough: true } },
    ...parts.map((part, index) =>
      item(`m_equip${part}`, {
        x: index < rows ? 0 : 490,
        y: (index % rows) * step,
        scale: 0.94,
      }),
    ),
  );
};

/**
 * The name yields three members, for Gold m_grp_Gold, m_img_Gold and m_txt_GoldNum. The coin is 40
 * high on a strip of 36, so its y of -2 lets it stand out equally above and below. At y 674 the
 * strip ends at 710, just above FLOOR, but the number is fixed and does not follow FLOOR.
 */
const money = (name: string, kind: 'gold' | 'diamond', x: number): Piece =>
  box(
    `m_grp_${name}`,
    { x, y: 674, w: 174, h: 36, surface: 'picture' },
    img('', 'money', { x: 8, y: 0, w: 166, h: 36 }),
    coin(`m_img_${name}`, kind, { x: 0, y: -2, w: 40, h: 40 }),
    txt(`m_txt_${name}Num`, '', {
      x: 42,
      y: 0,
      w: 124,
      h: 36,
      colour: '#ffffff',
      text: 'center',
      sample: '12865400',
    }),
  );

/**
 * The first strip ends at 138 + 174 = 312 and the second at 500, before the right column of slots
 * begins at 28 + 490 = 518. The same piece objects are spread into ForgeMain and ForgeRefine, so
 * changing one in place would affect both pages.
 */
const purse = [money('Gold', 'gold', 138), money('Diamond', 'diamond', 326)];

/** The chosen piece floats above the anvil between its slots. */
const stage = (top: number): Piece[] => [
  img('', 'well', { x: 16, y: top, w: 608, h: FLOOR - top }),
  img('', 'ui_comm2/anvil.png', { x: 130, y: FLOOR - 372, w: 380, h: 340 }),
  img('', 'plate', { x: 178, y: top + 12, w: 284 }),
  txt('m_txt_Name', '', {
    x: 178,
    y: top + 12,
    w: 284,
    h: 42,
    look: 'subHead',
    colour: '#ffe9ae',
    text: 'center',
    sample: '炽月长剑',
  }),
  img('m_img_Equip', '', { x: 240, y: FLOOR - 364, w: 160, h: 160, sample: 'ui_item/piece_111022.png' }),
];

/**
 * Starts hidden, to be shown when there is no equipment to display. The member is a parameter
 * because the two pages use different names, m_txt_EmptyEquip and m_txt_Empty. The fixed y of 480
 * lies within the stage for either top, 298 or 228.
 */
const empty = (member: string): Piece =>
  txt(member, '装备空空如也', { x: 170, y: 480, w: 300, look: 'subHead', text: 'center', hidden: true });

/** The pages lie below the stage. */
const PAGE = { w: 608, h: 296 };

/**
 * The present value, passed to fromTo as its first argument with nextValue as the second.
 */
const value = (member: string, sample: string): Piece =>
  txt(member, '', { look: 'subHead', text: 'center', sample });
/**
 * Counterpart of value for the level to come, set apart by the look good and a size of its own.
 */
const nextValue = (member: string, sample: string): Piece =>
  txt(member, '', { look: 'good', size: 24, text: 'center', sample });
/**
 * The member name is fixed, so a layout can use this just once. It starts hidden, and showing it
 * calls for hiding what it replaces, such as the next value in ForgeStrength or the costs in
 * ForgeGem. ForgeMagic and ForgeRefine write their own m_txt_Max because theirs needs a position.
 */
const most = (words: string): Piece =>
  txt('m_txt_Max', words, { look: 'value', text: 'center', hidden: true });

/** The values of a track below each other. */
const track = (info: string, now: string, next: string, samples: readonly string[]): Piece[] => [
  txt(info, '', { look: 'value', size: 20, w: 270, sample: samples[0] }),
  txt(now, '', { look: 'note', w: 270, sample: samples[1] }),
  txt(next, '', { look: 'good', size: 20, w: 270, sample: samples[2] }),
];

/**
 * Members count from 0 but the sample pictures from 1: gem(0) makes m_img_GemIcon0 with gem_1.png.
 * Picture, gap and texts need 46 + 10 + 210 = 266, so two gems with a gap of 16 take 548 of the
 * page's 608.
 */
const gem = (place: number): Piece =>
  row(
    { gap: 10, grow: 1 },
    img(`m_img_GemIcon${place}`, '', { w: 46, h: 46, sample: `ui_role/gem_${place + 1}.png` }),
    col(
      { grow: 1 },
      txt(`m_txt_GemName${place}`, '', { look: 'note', w: 210, sample: '12级炎之宝石' }),
      txt(`m_txt_GemPro${place}`, '', { look: 'good', size: 18, w: 210, sample: '攻击 +12850' }),
    ),
  );

/** Right half of the card of enchantments. */
const SIDE = { x: 378, w: 210, text: 'right' } as const;

/** Beside the button stands what a failure does: the way to prevent it, or why there is no need. */
const BESIDE = { x: 0, y: 223, w: 260, h: 73, text: 'center', surface: 'night' } as const;

/**
 * The current value is listed after the arrow but has order -1, which puts it in front, so the
 * line reads current, arrow, next. The widths add up to 190 + 20 + 90 and two gaps of 6, that is
 * 312; behind the card's padding of 20 the line ends at 332, short of the right half that starts
 * at x 378.
 */
const enchantment = (place: number, sample: string): Piece =>
  row(
    { gap: 6, h: 26 },
    img(`m_img_Arrow${place}`, 'arrow', { w: 20, h: 22 }),
    txt(`m_txt_CurPro${place}`, '', { look: 'note', w: 190, order: -1, sample: `${sample}+12.5%` }),
    txt(`m_txt_NextPro${place}`, '', { look: 'good', size: 20, w: 90, sample: '+13.5%' }),
  );

/**
 * Tab captions and nested names in ForgeMain run in parallel, from 强化 with ForgeStrength to 器灵
 * with ForgeSpirit, so reorder both together. The two slot groups lie over each other with the
 * spirit one hidden; show just one at a time. In ForgeMagic m_txt_NoFall and m_txt_Max take the
 * same place through BESIDE, and both start hidden. In ForgeRefine the costs, from y 826 to 906,
 * share their band with m_txt_Max and m_txt_Need at 850, so showing either text means hiding the
 * costs.
 */
export const forge = [
  page(
    'ForgeMain',
    { pad: [230, 12, 0, 12] },
    tabs('m_tab_Oper', ['强化', '升星', '宝石', '附魔', '器灵']),
    ...stage(298),
    stack(
      'm_stk_Oper',
      { x: 16, y: 734, ...PAGE },
      ...['ForgeStrength', 'ForgeStar', 'ForgeGem', 'ForgeMagic', 'ForgeSpirit'].map((name) =>
        nested('', name),
      ),
    ),
    slots('m_grp_CommonEquip', GENERAL, 298),
    slots('m_grp_SpiritEquip', SPIRIT, 298, true),
    empty('m_txt_EmptyEquip'),
    ...purse,
  ),

  subPage(
    'ForgeStrength',
    PAGE,
    upgrade(
      PAGE,
      [
        txt('m_txt_RefineTip', '', {
          look: 'small',
          text: 'center',
          order: 1,
          h: 58,
          sample: '强化到100级可精炼',
        }),
        fromTo(
          value('m_txt_CurPro', '当前：攻击 +12850'),
          alt({}, nextValue('m_txt_NextPro', '下级：攻击 +13120'), most('已达强化最高等级')),
        ),
        costs(
          'm_grp_Cost',
          '强化消耗',
          { order: 2, h: 66 },
          itemCost('m_img_CostItem', 'm_txt_CostItem', 54),
          goldCost('m_txt_CostGold'),
        ),
        btn('m_btn_Refine', '精炼', { role: 'mini', x: 249, y: 60, hidden: true }),
      ],
      [
        pile(
          { order: 1, across: 'center' },
          btn('m_btn_Strength', '强化', { role: 'wide' }),
          shine('m_ani_Btn', 332, { hidden: true }),
        ),
        withTaps('', btn('m_btn_StrengAll', '一键强化', { name: 'StrengthAll', role: 'second' })),
      ],
    ),
  ),

  subPage(
    'ForgeStar',
    PAGE,
    upgrade(
      PAGE,
      [
        row(
          { along: 'spread', across: 'start', h: 80 },
          col(
            {},
            ...track('m_txt_StarInfo', 'm_txt_StarCurPro', 'm_txt_StarNextPro', [
              '星级：12星',
              '当前：基础属性 +12.5%',
              '下级：基础属性 +14.0%',
            ]),
          ),
          most('已达最高星级'),
        ),
        txt('m_txt_FailTip', '※突破有概率失败，成功后才可继续升星', { look: 'small', text: 'center' }),
        box(
          'm_grp_Break',
          { x: 318, y: 14, w: 270, h: 80, flow: 'column' },
          ...track('m_txt_BreakInfo', 'm_txt_BreakCurPro', 'm_txt_BreakNextPro', [
            '突破等级：2',
            '当前：攻击 +12850',
            '下级：攻击 +13120',
          ]),
        ),
        costs(
          'm_grp_Cost',
          '升星消耗',
          { h: 58 },
          itemCost('m_img_CostItem', 'm_txt_CostItem', 50),
          goldCost('m_txt_CostGold'),
        ),
      ],
      [
        check('m_ckb_Low', '只升最低星', { on: true }),
        alt(
          {},
          withTaps('m_img_UpStar', btn('m_btn_UpStar', '升星', { role: 'wide' })),
          btn('m_btn_Break', '突破', { role: 'wide', hidden: true }),
          shine('m_ani_UpStar', 332),
        ),
      ],
    ),
  ),

  subPage(
    'ForgeGem',
    PAGE,
    upgrade(
      PAGE,
      [
        row({ gap: 16 }, gem(0), gem(1)),
        row({ gap: 16 }, gem(2), gem(3)),
        alt(
          { across: 'stretch' },
          most('宝石已达最高等级'),
          costs('m_grp_Cost', '升级消耗', { h: 58 }, itemCost('m_img_CostItem', 'm_txt_CostItem', 50)),
        ),
      ],
      [withTaps('m_img_Upgrade', btn('m_btn_Upgrade', '升级', { role: 'wide' }))],
    ),
  ),

  subPage(
    'ForgeMagic',
    PAGE,
    col(
      { ...PAGE, gap: 14, across: 'stretch' },
      card(
        'paper',
        { grow: 1, gap: 0, pad: [14, 20, 20, 20] },
        txt('m_txt_MagicLv', '', { look: 'value', w: 300, h: 26, sample: '附魔等级：12' }),
        txt('m_txt_NoFall', '当前等级失败不降级', { ...BESIDE, look: 'note', hidden: true }),
        txt('m_txt_Max', '已达最高附魔', { ...BESIDE, look: 'value', hidden: true }),
        txt('m_txt_Rate', '', { ...SIDE, y: 14, look: 'good', sample: '成功率：45%' }),
        enchantment(0, '攻击加成'),
        enchantment(1, '命中加成'),
        enchantment(2, '暴击加成'),
        box(
          'm_grp_FallInfo',
          { x: 378, y: 48, w: 210, h: 52, flow: 'column' },
          txt('m_txt_FallLv', '', { look: 'bad', size: 18, w: 210, text: 'right', sample: '失败会降2级' }),
          txt('m_txt_SafeLv', '', { look: 'small', w: 210, text: 'right', sample: '不会低于6级' }),
        ),
        space(0, 12),
        costs(
          'm_grp_Cost',
          '附魔消耗',
          { h: 58 },
          itemCost('m_img_CostItem', 'm_txt_CostItem', 50),
          goldCost('m_txt_CostGold'),
        ),
      ),
      row(
        { gap: 16, pad: [0, 0, 0, 24] },
        hbox(
          'm_grp_Prevent',
          { w: 236, h: 62, gap: 0, align: 'start' },
          vbox(
            '',
            { gap: 0 },
            hbox(
              '',
              { h: 36, gap: 6 },
              check('m_ckb_Prevent', '消耗'),
              img('m_img_PreventCost', '', { w: 32, h: 32, sample: 'ui_item/item_100240.png' }),
              txt('m_txt_PreventName', '魔力精华', { look: 'note' }),
            ),
            hbox(
              '',
              { h: 26, gap: 8 },
              ownedOf('m_txt_PreventAll', 'm_txt_PreventNeed', { look: 'note', slash: true }),
              txt('', '防止等级下降', { look: 'note' }),
            ),
          ),
        ),
        box(
          'm_grp_Need',
          { x: 20, y: 120, w: 568, h: 56, surface: 'paper', hidden: true },
          txt('m_txt_Need', '', {
            x: 20,
            y: 0,
            w: 380,
            h: 60,
            look: 'bad',
            wrap: true,
            sample: '装备需要达到320级',
          }),
          btn('m_btn_Go', '前往', { role: 'mini', x: 448, y: 4 }),
        ),
        btn('m_btn_Magic', '附魔', { role: 'wide' }),
      ),
    ),
  ),

  subPage(
    'ForgeSpirit',
    { ...PAGE, surface: 'paper' },
    upgrade(
      PAGE,
      [
        rich('m_div_AddPro1', {
          x: 28,
          y: 27,
          w: 160,
          h: 80,
          sample: '攻击：12850<br>命中：1640<br>暴击：980',
        }),
        rich('m_div_AddPro2', { x: 218, y: 27, w: 160, h: 80, sample: '生命：86500<br>抗暴：760' }),
        rich('m_div_SuitPro', {
          x: 28,
          y: 98,
          w: 380,
          h: 90,
          sample: '【2件】集齐2件后激活<br>【4件】集齐4件后激活<br>【6件】集齐6件后激活',
        }),
        txt('m_txt_Info', '', {
          x: 28,
          y: 20,
          w: 552,
          h: 70,
          look: 'note',
          wrap: true,
          hidden: true,
          sample: '器灵武器：提升攻击和暴击，集齐同系器灵可以激活套装。',
        }),
        box(
          'm_grp_Open',
          { x: 28, y: 108, w: 552, h: 84, hidden: true },
          txt('m_txt_Unlock', '解锁条件', { x: 0, y: 0, w: 300, look: 'value' }),
          txt('m_txt_Open', '', { x: 0, y: 34, w: 400, h: 40, look: 'bad', sample: '需武器强化达到80级' }),
          btn('m_btn_Go', '前往', { role: 'mini', x: 442, y: 16 }),
        ),
        txt('m_txt_Preview', '套装属性预览', {
          name: 'Preview',
          x: 440,
          y: 160,
          w: 140,
          look: 'note',
          text: 'right',
          props: { underline: true, mouseEnabled: true },
        }),
      ],
      [
        springy(tool('m_img_Decompose', 'ui_task/task_2.png', '分解', { name: 'Decompose' })),
        tool('m_img_Treasure', 'ui_right/re_box_cl2.png', '寻宝', { name: 'Treasure' }),
        alt(
          {},
          btn('m_btn_Unlock', '解锁', { role: 'wide', hidden: true }),
          btn('m_btn_AddSpirit', '附灵', { role: 'wide' }),
        ),
      ],
    ),
  ),

  page(
    'ForgeRefine',
    { pad: 0 },
    ...stage(228),
    box(
      'm_grp_Info',
      { x: 16, y: 734, w: 608, h: 190, surface: 'paper' },
      img('', 'paper', { x: 0, y: 0, w: 608, h: 190 }),
      txt('m_txt_Info', '', { x: 24, y: 12, w: 250, look: 'value', sample: '精炼等级：5' }),
      fromTo(value('m_txt_CurPro', '当前：攻击 +12.5%'), nextValue('m_txt_NextPro', '下级：攻击 +14.0%'), {
        x: 20,
        y: 46,
        w: 568,
        h: 40,
      }),
      txt('m_txt_Success', '', { x: 334, y: 12, w: 250, look: 'good', text: 'right', sample: '成功率：45%' }),
    ),
    txt('m_txt_Max', '精炼等级已达最高', {
      x: 36,
      y: 850,
      w: 568,
      look: 'value',
      text: 'center',
      hidden: true,
      surface: 'paper',
    }),
    txt('m_txt_Need', '', {
      x: 36,
      y: 850,
      w: 568,
      look: 'bad',
      text: 'center',
      hidden: true,
      sample: '强化到100级可继续精炼',
      surface: 'paper',
    }),
    costs(
      'm_grp_Cost',
      '精炼消耗',
      { x: 36, y: 826, w: 568, h: 80 },
      itemCost('m_img_CostItem', 'm_txt_CostItem'),
      goldCost('m_txt_CostGold'),
    ),
    btn('m_btn_Refine', '精炼', { x: 342, y: 954 }),
    txt('', '※失败有几率降级，成功有几率暴击', { x: 16, y: 926, w: 608, look: 'small', text: 'center' }),
    btn('', '返回', { name: 'Back', role: 'second', x: 98, y: 954, props: { mouseEnabled: true } }),
    slots('m_grp_Equip', GENERAL, 228),
    empty('m_txt_Empty'),
    ...purse,
  ),
];
