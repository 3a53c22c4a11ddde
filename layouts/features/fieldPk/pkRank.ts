/*
 * Describes the PK ranking page, the row of its list, the dialog of past fights and the row of
 * that dialog. The lists name their rows by string and repeat the row size as their cell, so a row
 * and its list have to change together. Rewards of the champion, of the player and of a ranked row
 * come from one table through prizes, which differs only in member prefix, number of prizes and
 * room for the amount. Everything is built once at load, with helpers standing above the layouts
 * that call them.
 */
import { btn, coin, img, scaled, txt } from '../../kit/controls';
import { box, carrying, list, panel, row } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { portrait } from '../../kit/portrait';
import { placeMark } from '../../kit/placeMark';
import { icons, oneOf, SAMPLE } from '../../kit/samples';
import { close, dialog, page, title, view } from '../../kit/templates';

const WHITE = { colour: '#ffffff' } as const;
const TROPHY = 'ui_grow/co_cup_3.png';
const EXP = 'ui_item/item_000087.png';

/** Settlement rewards: star stones, gold, and the champion's title. */
const PRIZES = [
  ['ui_item/item_000013.png', '300', 80],
  ['ui_comm1/ico_gold.png', '25万', 40],
  ['ui_item/item_011410.png', '1', 80],
] as const;

/**
 * Returns two pieces per prize, picture then amount, as a flat array to be spread into a row. For
 * prefix Cp and place 0 the members are m_img_CpItem0 and m_txt_CpItem0. The prefix keeps names
 * apart where one page calls this twice, as PKRank does with Cp and My. A count above the length
 * of PRIZES simply yields the whole table, since slice stops at the end; room is the width of the
 * amount alone.
 */
const prizes = (prefix: string, count: number, room: number): Piece[] =>
  PRIZES.slice(0, count).flatMap(([sample, amount, own], place) => [
    scaled(`m_img_${prefix}Item${place}`, 30, { own, sample }),
    txt(`m_txt_${prefix}Item${place}`, '', { look: 'value', size: 20, w: room, sample: amount }),
  ]);

/**
 * The height of 32 equals the distance between the calls at y 146, 178 and 210, so the lines
 * follow each other without a gap.
 */
const fact = (caption: string, y: number, ...values: Piece[]): Piece =>
  row({ x: 230, y, w: 400, h: 32, gap: 4 }, txt('', caption, { look: 'note' }), ...values);

/**
 * Three bands fill the page: the champion from 96 to 330, the list from 342 to 942 and the
 * player's own standing from 952 to 1120. The champion's picture is 182 wide in a panel of 176,
 * and starting at -3 spreads the excess evenly over both sides.
 */
const ranking = page(
  'PKRank',
  { menu: false, pad: 0 },
  img('', 'night', { x: 40, y: 96, w: 560, h: 234 }),
  img('', 'glow', { x: 42, y: 104, w: 190, h: 220 }),
  panel(
    '',
    { x: 48, y: 106, w: 176, h: 210, flow: 'free', scroll: 'none' },
    img('m_img_CpRole', '', { x: -3, y: 4, w: 182, h: 209, sample: SAMPLE.hero }),
  ),
  txt('m_txt_CpName', '', {
    x: 230,
    y: 108,
    w: 356,
    look: 'subHead',
    colour: '#ffe9ae',
    sample: '魔导42  银月守望者',
  }),
  fact(
    '奖杯：',
    146,
    img('', TROPHY, { w: 30, h: 30 }),
    txt('m_txt_CpCup', '', { look: 'value', w: 140, sample: '12860' }),
  ),
  fact('行会：', 178, txt('m_txt_CpGuild', '', { w: 220, sample: '【银月骑士团】' })),
  fact('战斗力：', 210, txt('m_txt_CpCombat', '', { look: 'value', w: 120, sample: '98240000' })),
  txt('', '结算奖励：', { x: 230, y: 244, h: 30, look: 'note' }),
  row({ x: 230, y: 276, w: 366, h: 40, gap: 6 }, ...prizes('Cp', 3, 84)),
  list('m_list_Rank', 'PKRankItem', { x: 40, y: 342, w: 574, h: 600, cell: [560, 140] }),
  img('', 'night', { x: 40, y: 952, w: 560, h: 168 }),
  row(
    { x: 58, y: 964, w: 400, h: 36, gap: 4 },
    txt('', '我的排名：', { look: 'note' }),
    txt('m_txt_MyRank', '', { look: 'value', w: 90, sample: '1286' }),
    img('', TROPHY, { w: 30, h: 30 }),
    txt('m_txt_MyCup', '', { look: 'value', w: 100, sample: '3600' }),
  ),
  row(
    { x: 58, y: 1004, w: 400, h: 40, gap: 4 },
    txt('', '我的奖励：', { look: 'note' }),
    ...prizes('My', 2, 90),
  ),
  btn('m_btn_Battle', '切磋', { role: 'go', x: 450, y: 208, hidden: true, sample: true }),
  btn('', '切磋记录', { name: 'Record', role: 'small', x: 450, y: 966 }),
  txt('', '1-榜单每晚12点进行结算\n2-切磋不增加奖杯，不改变排名', { x: 58, y: 1052, w: 524, look: 'small' }),
);

/**
 * One call delivers the three pieces plain, badge and number, which the row below places right
 * after its background so that they lie over the paper.
 */
const place = placeMark(8, 6, true);

/**
 * Its 560 by 140 must match the cell of m_list_Rank. Texts start at about x 150, clear of the
 * avatar that is placed at 56 with size 88 and so reaches 144. The name has 26 free on either side
 * of its 240 within the plate of 292.
 */
const rankRow = view(
  'PKRankItem',
  { w: 560, h: 140, surface: 'paper' },
  img('', 'paper', { w: 560, h: 140 }),
  place.plain,
  place.badge,
  place.number,
  carrying(
    img('m_img_NameBg', 'ui_comm2/ti_d1.png', { x: 148, y: 12, w: 292, h: 36 }),
    txt('m_txt_Name', '', {
      x: 26,
      y: 0,
      w: 240,
      h: 34,
      look: 'small',
      ...WHITE,
      text: 'center',
      surface: 'picture',
      sample: oneOf('魔导42  长名字的守望者', 'Lv320  星见', 'Lv318  赤羽'),
    }),
  ),
  portrait('m_img_Avatar', 88, { x: 56, y: 24 }),
  txt('m_txt_Guild', '', { x: 150, y: 50, w: 250, h: 26, look: 'small', sample: '【银月骑士团】' }),
  txt('m_txt_Combat', '', { x: 150, y: 74, w: 250, h: 28, look: 'note', sample: '战斗力：128.6万' }),
  box(
    '',
    { x: 150, y: 98, w: 270, h: 30, flow: 'row', gap: 2, across: 'center' },
    txt('', '结算奖励:', { look: 'small' }),
    ...prizes('', 2, 56),
  ),
  img('', TROPHY, { x: 448, y: 15, w: 32, h: 32 }),
  txt('m_txt_Cup', '', { x: 484, y: 16, w: 70, h: 32, look: 'value', sample: '9860' }),
  btn('m_btn_BattleItem', '切磋', { role: 'miniGo', x: 434, y: 66 }),
);

/**
 * The list has no height of its own: grow lets it take what title and close button leave of the
 * 860.
 */
const records = dialog(
  'PKRecord',
  { h: 860 },
  title('m_txt_Title', '', { sample: '野外PK记录' }),
  list('m_list_Record', 'PKRecordItem', { w: 524, grow: 1, cell: [510, 250] }),
  close(),
);

/** One gain of a fight, after its picture. */
const gain = (x: number, picture: Piece, member: string, sample: string): Piece[] => [
  { ...picture, place: { x, y: 58, w: 34, h: 34 } },
  txt(member, '', { x: x + 40, y: 58, w: 110, h: 34, look: 'value', sample }),
];

/**
 * The three gains stand 156 apart and each takes 40 + 110 = 150, so the last ends at 336 + 150 =
 * 486, level with the line below (24 + 462). Their pictures are created without a position because
 * gain replaces the place of the piece it receives. m_grp_Item has no fixed pieces, just sample
 * icons.
 */
const record = view(
  'PKRecordItem',
  { w: 510, h: 250, surface: 'paper' },
  img('', 'paper', { w: 510, h: 250 }),
  txt('m_txt_Result', '', {
    x: 24,
    y: 14,
    w: 110,
    h: 34,
    look: 'good',
    sample: oneOf('进攻胜利', '防守失败'),
  }),
  txt('m_txt_Name', '', { x: 136, y: 14, w: 230, h: 34, look: 'subHead', sample: '长名字的银月守望者' }),
  txt('m_txt_Time', '', { x: 370, y: 16, w: 116, h: 30, look: 'small', text: 'right', sample: '3小时前' }),
  ...gain(24, img('', TROPHY), 'm_txt_Pk', '+35'),
  ...gain(180, coin('', 'gold'), 'm_txt_Gold', '12.5万'),
  ...gain(336, img('', EXP), 'm_txt_Exp', '86500'),
  img('', 'lineAcross', { x: 24, y: 102, w: 462 }),
  txt('m_txt_Tips', '掠夺获得：', { x: 24, y: 112, h: 30, look: 'note' }),
  box('m_grp_Item', { x: 24, y: 146, w: 462, h: 84, sample: icons(4, 0.8, 92) }),
);

export const pkRank = [ranking, rankRow, records, record];
