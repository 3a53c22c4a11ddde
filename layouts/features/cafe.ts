/*
 * Builds two layouts as the module loads: the maid cafe, whose four tabs stand over a stack of
 * four boxes, and the dialog for taking in customers. Small helpers turn a caption, a member name
 * and a row number into a placed piece, so that captions, present values and next values line up
 * across the pages. Most texts with a member name are left empty and carry a sample such as
 * 'Lv.36'. Places inside the stack count from their box, which is why several start at 0.
 */
import { btn, img, rich, scaled, tapArea, txt } from '../kit/controls';
import { box, hbox, pile, row, stack, tabs, vbox } from '../kit/groups';
import type { Piece } from '../kit/Piece';
import { close, dialog, page, title } from '../kit/templates';
import { shine } from '../kit/upgrade';

/**
 * The income cards fill this width exactly: 298 and 298 with 12 between them, the second from 310
 * to 608. Those numbers are written out, so they have to follow a change here.
 */
const WIDTH = 608;
const PAGE = { x: 0, y: 0, w: WIDTH, h: 526 };
/** Buttons stand at the lower edge of each page, with what they cost right above them. */
const FOOT = 440;
/**
 * Price rows at this height are 40 high and end at 428, which leaves 12 above the buttons at FOOT.
 */
const COST = 388;
/** Height of the cards, except for the maid's: she costs two things. */
const CARD = 330;

const level = (caption: string, member: string, y: number, sample: string): Piece =>
  row(
    { x: 44, y, w: 250, h: 38 },
    txt('', caption, { look: 'note' }),
    txt(member, '', { look: 'gold', w: 130, sample }),
  );

/** One half of what the cafe earns. */
const income = (
  x: number,
  heading: string,
  picture: `${string}/${string}`,
  caption: string,
  value: Piece,
): Piece =>
  pile(
    { surface: 'paper' },
    img('', 'paper', { x, y: 0, w: 298, h: CARD }),
    txt('', heading, { x, y: 20, w: 298, look: 'head', text: 'center' }),
    img('', picture, { x: x + 91, y: 66, w: 116, h: 124 }),
    txt('', caption, { x, y: 206, w: 298, look: 'note', text: 'center' }),
    { ...value, place: { x, y: 244, w: 298, h: 36 } },
  );

/** A value as it is, in the row of its caption; the next one stands behind it. */
const ROW = 76;
/** Rows begin below a heading, where their card has one. */
const [BELOW_HEADING, AT_TOP] = [92, 32];
/**
 * A row stands at top + place * ROW, with place counted from 0. Below a heading the rows come to
 * 92, 168 and 244. A fourth would end at 320 + 36 = 356, beyond the 330 of CARD, so the page with
 * four rows passes AT_TOP and gets 32, 108, 184 and 260.
 */
const caption = (words: string, place: number, top = BELOW_HEADING): Piece =>
  txt('', words, { x: 28, y: top + place * ROW, w: 230, h: 36, look: 'note', surface: 'paper' });
/** The colours in which the screen writes what the maid gives. */
const INK = { now: '#53C253', next: '#029cd5' } as const;
/**
 * Stays level with its words only if it is given the same place and top as the matching caption().
 */
const now = (member: string, place: number, sample: string, top = BELOW_HEADING): Piece =>
  txt(member, '', {
    x: 250,
    y: top + place * ROW,
    w: 150,
    h: 36,
    colour: INK.now,
    text: 'center',
    surface: 'paper',
    sample,
  });
/**
 * Starts at x 0 because the whole column sits in a box of its own at x 430; put straight on the
 * page it would cover the captions. The box begins at y 0, so its rows still agree with now().
 */
const next = (member: string, place: number, sample: string, top = BELOW_HEADING): Piece =>
  txt(member, '', {
    x: 0,
    y: top + place * ROW,
    w: 150,
    h: 36,
    colour: INK.next,
    text: 'center',
    surface: 'paper',
    sample,
  });

/**
 * Begins hidden. On the pages with a price row at COST it starts 8 above that row, so the two
 * would be drawn over each other if both were visible.
 */
const reason = (member: string, sample: string): Piece =>
  txt(member, '', { x: 20, y: 380, w: 568, look: 'bad', text: 'center', hidden: true, sample });

/**
 * Returns loose pieces for the caller to spread into its own hbox, behind the caption and under
 * that box's gap and centring. The member names are arguments because each page that uses this has
 * its own.
 */
const need = (picture: string, name: string, number: string): Piece[] => [
  scaled(picture, 40, { sample: 'ui_item/item_000045.png' }),
  txt(name, '', { sample: '拿铁咖啡' }),
  txt(number, '', { look: 'value', sample: '1280/96' }),
];

/**
 * Sample markup for the maid's two blocks of values. The surplus is added after the
 * multiplication: with 0 the lines read 1280, 2560, 3840 and 5120, with 60 they read 1340, 2620,
 * 3900 and 5180.
 */
const BONUS = (colour: string, more: number): string =>
  ['攻击：', '生命：', '物防：', '法防：']
    .map((word, place) => `${word}<span color="${colour}">${1280 * (place + 1) + more}</span><br/>`)
    .join('');

/**
 * The words of the tabs and the boxes of the stack keep one order: earnings, decoration,
 * publicity, maid. Moving one without the other would put a page under the wrong tab. Each tap
 * area has the x and y of its button, so the two have to move together. The middle caption of the
 * decoration page is written out with the numbers caption() would give for place 1, and has to
 * follow changes there.
 */
const cafe = page(
  'MaidCafe',
  { menu: false, pad: 0 },
  img('', 'ui_bg/maid_cafe.png', { x: 16, y: 98, w: WIDTH, h: 400 }),
  img('', 'bubble', { x: 36, y: 122, w: 300, h: 92, props: { scaleX: -1, anchorX: 0.5 } }),
  txt('', 'お帰りなさい ご主人様', {
    x: 36,
    y: 128,
    w: 300,
    h: 58,
    look: 'subHead',
    text: 'center',
    surface: 'paper',
  }),
  img('', 'night', { x: 28, y: 328, w: 264, h: 154 }),
  pile(
    { surface: 'night' },
    level('豪华度：', 'm_txt_LuxuryLv', 342, 'Lv.36'),
    level('知名度：', 'm_txt_ReputationLv', 386, 'Lv.24'),
    level('女仆等级：', 'm_txt_MaidLv', 430, 'Lv.286'),
  ),
  tabs('m_tab_Maid', ['店铺收益', '店铺装修', '店铺宣传', '女仆升级'], {
    x: 74,
    y: 522,
    width: 120,
    props: { mouseEnabled: true },
  }),
  stack(
    'm_stk_Maid',
    { x: 16, y: 590, w: WIDTH, h: 526 },
    box(
      '',
      PAGE,
      income(
        0,
        '经验收益',
        'ui_grow/cafe_exp.png',
        '经验产量',
        txt('m_txt_Exp', '', { look: 'value', text: 'center', surface: 'paper', sample: '128.6万/500万' }),
      ),
      income(
        310,
        '电池收益',
        'ui_grow/cafe_battery.png',
        '电池产量',
        txt('m_txt_Charge', '', { look: 'value', text: 'center', surface: 'paper', sample: '1280/5000' }),
      ),
      hbox(
        '',
        { x: 100, y: 362, h: 36, gap: 8, props: { centerX: 0 } },
        txt('', '经验：', { look: 'note' }),
        txt('m_txt_ExpPer', '', { look: 'value', sample: '12.5万/分钟' }),
        txt('', '电池：', { look: 'note', w: 100, text: 'right' }),
        txt('m_txt_ChargePer', '', { look: 'value', sample: '12/分钟' }),
      ),
      btn('m_btn_GetExp', '领取收益', { x: 324, y: FOOT }),
      btn('', '招揽生意', { name: 'Business', role: 'second', x: 84, y: FOOT }),
      shine('', 200, { x: 424, y: FOOT + 36 }),
    ),
    box(
      '',
      PAGE,
      img('', 'paper', { x: 0, y: 0, w: WIDTH, h: CARD }),
      caption('咖啡厅豪华度', 0),
      caption('经验获得上限', 2),
      txt('', '每分钟经验', { x: 28, y: BELOW_HEADING + ROW, w: 230, h: 36, look: 'note', surface: 'paper' }),
      txt('', '当前豪华度', { x: 250, y: 28, w: 150, look: 'note', text: 'center', surface: 'paper' }),
      now('m_txt_DeLv', 0, 'Lv.36'),
      now('m_txt_DeCurAdd', 1, '12.5万'),
      now('m_txt_DeCurTotal', 2, '500万'),
      box(
        'm_grp_DeNext',
        { x: 430, y: 0, w: 150, h: CARD },
        txt('', '升级后豪华度', { x: 0, y: 28, w: 150, look: 'note', text: 'center', surface: 'paper' }),
        next('m_txt_DeNextLv', 0, 'Lv.37'),
        next('m_txt_DeNextAdd', 1, '13.2万'),
        next('m_txt_DeNextTotal', 2, '520万'),
      ),
      hbox(
        'm_grp_DeNeed',
        { x: 100, y: COST, h: 40, gap: 8, props: { centerX: 0 } },
        txt('', '装修消耗：', { look: 'note' }),
        ...need('m_img_Itemico', 'm_txt_ItemName', 'm_txt_ItemNum'),
      ),
      reason('m_txt_CanNot', '小队等级达到120级后可继续装修'),
      tapArea('m_img_Decoration', 'Decorate', { x: 204, y: FOOT, w: 200, h: 73 }),
      btn('m_btn_Decoration', '装修店铺', { name: 'Decorate', x: 204, y: FOOT }),
    ),
    box(
      '',
      PAGE,
      img('', 'paper', { x: 0, y: 0, w: WIDTH, h: CARD }),
      caption('咖啡厅知名度', 0, AT_TOP),
      caption('电池累计上限加成', 1, AT_TOP),
      caption('经验累计上限加成', 2, AT_TOP),
      caption('经验产量加成', 3, AT_TOP),
      now('m_txt_CurAdvLv', 0, 'Lv.24', AT_TOP),
      now('m_txt_CurAdvCharge', 1, '+1200', AT_TOP),
      now('m_txt_CurAdvExp', 2, '+120万', AT_TOP),
      now('m_txt_CurAdvExpP', 3, '+2.5万', AT_TOP),
      box(
        'm_grp_AdvNext',
        { x: 430, y: 0, w: 150, h: CARD },
        next('m_txt_NextAdvLv', 0, 'Lv.25', AT_TOP),
        next('m_txt_NextAdvCharge', 1, '+1250', AT_TOP),
        next('m_txt_NextAdvExp', 2, '+125万', AT_TOP),
        next('m_txt_NextAdvExpP', 3, '+2.6万', AT_TOP),
      ),
      box(
        'm_grp_AdvNeed',
        { x: 104, y: COST, w: 400, h: 40 },
        hbox(
          '',
          { y: 0, h: 40, gap: 8, props: { centerX: 0 } },
          txt('', '消耗：', { look: 'note' }),
          ...need('m_img_AdvNeed', 'm_txt_AdvItemName', 'm_txt_AdvItemNum'),
        ),
      ),
      reason('m_txt_AdCanNot', '豪华度达到48级后可继续宣传'),
      btn('m_btn_Propaganda', '装修宣传', { x: 204, y: FOOT }),
    ),
    box(
      '',
      PAGE,
      img('', 'paper', { x: 0, y: 0, w: WIDTH, h: 230 }),
      txt('', '目前加成', { x: 34, y: 16, w: 110, h: 34, look: 'note', surface: 'paper' }),
      txt('m_txt_CurMaidLv', '', {
        x: 150,
        y: 16,
        w: 120,
        look: 'subHead',
        surface: 'paper',
        sample: 'Lv.286',
      }),
      rich('m_div_MaidCurProp', {
        x: 34,
        y: 60,
        w: 250,
        h: 150,
        surface: 'paper',
        sample: BONUS(INK.now, 0),
      }),
      box(
        'm_grp_MaidNext',
        { x: 330, y: 0, w: 270, h: 220 },
        img('', 'arrow', { x: -46, y: 90, w: 36, h: 40 }),
        txt('', '下级加成', { x: 14, y: 16, w: 110, h: 34, look: 'note', surface: 'paper' }),
        txt('m_txt_NextMaidLv', '', {
          x: 130,
          y: 16,
          w: 130,
          look: 'subHead',
          surface: 'paper',
          sample: 'Lv.287',
        }),
        rich('m_div_MaidNextProp', {
          x: 14,
          y: 60,
          w: 250,
          h: 150,
          surface: 'paper',
          sample: BONUS(INK.next, 60),
        }),
      ),
      reason('m_txt_MaidCanNot', '小队等级达到120级后可继续培养'),
      box(
        'm_grp_MaidNeed',
        { x: 104, y: 246, w: 400, h: 140 },
        vbox('m_box_MaidNeedItems', { x: 70, y: 0, w: 300, gap: 6 }),
      ),
      tapArea('m_img_Train', 'Train', { x: 204, y: FOOT, w: 200, h: 73 }),
      btn('m_btn_Train', '女仆培养', { x: 204, y: FOOT }),
      txt('m_txt_Success', '', {
        x: 154,
        y: 402,
        w: 300,
        look: 'good',
        text: 'center',
        sample: '成功率：45%',
      }),
    ),
  ),
);

/**
 * The bonus line passes 90 for w: the row starts at 48, so a value 300 wide would reach at least
 * 348 and run into the limit text at x 330.
 */
const fact = (words: string, member: string, y: number, sample: string, w = 300): Piece =>
  row(
    { x: 48, y, w: 480, h: 36, surface: 'paper' },
    txt('', words, {}),
    txt(member, '', { look: 'value', w, sample }),
  );

/**
 * With pad 0 and places written out, a taller part pushes nothing down; what lies below it must be
 * moved by hand. The facts follow in steps of 40 from 78, and the two rows at 396 and 446 fit the
 * well, which ends at 502.
 */
const trade = dialog(
  'MaidTrade',
  { pad: 0, h: 640 },
  title('m_txt_Title', '招揽生意'),
  img('', 'paper', { x: 24, y: 62, w: 532, h: 252 }),
  fact('店铺等级：', 'm_txt_Lv', 78, 'Lv.36'),
  fact('已连续接客：', 'm_txt_Day', 118, '12天'),
  fact('接客经验加成：', 'm_txt_ExpAdd', 158, '124%', 90),
  txt('m_txt_limit', '', {
    x: 330,
    y: 160,
    w: 200,
    h: 32,
    look: 'note',
    surface: 'paper',
    sample: '(上限200%)',
  }),
  txt('', '※当日未接客，接客经验加成清零', { x: 48, y: 214, w: 484, look: 'small', surface: 'paper' }),
  txt('', '※连续接客每多1天，接客经验就上升2%', { x: 48, y: 250, w: 484, look: 'small', surface: 'paper' }),
  txt('m_txt_Times', '', {
    x: 40,
    y: 332,
    w: 500,
    look: 'subHead',
    text: 'center',
    sample: '今日剩余接客次数：2/3',
  }),
  img('', 'well', { x: 24, y: 380, w: 532, h: 122 }),
  row(
    { x: 100, y: 396, w: 400, h: 40, gap: 12 },
    txt('', '本次花费', { look: 'note', w: 130 }),
    img('', 'ui_comm1/ico_diamond.png', { w: 36, h: 36 }),
    txt('m_txt_Need', '', { look: 'value', w: 160, sample: '50' }),
  ),
  row(
    { x: 100, y: 446, w: 400, h: 40, gap: 12 },
    txt('', '可获得经验', { look: 'note', w: 130 }),
    txt('m_txt_Exp', '', { look: 'good', w: 220, sample: '128.6万' }),
  ),
  btn('', '开始接客', { name: 'Trade', x: 190, y: 526 }),
  close(),
);

export const maidCafe = [cafe, trade];
