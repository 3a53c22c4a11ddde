/*
 * Supplies the pieces of a purchase dialog, a picker for the amount and a description of the ware,
 * as plain lists for the caller to place in its own node. The picker moves with its y, while the
 * ware's places are fixed.
 */
import { btn, img, item, rich, txt } from './controls';
import type { Piece } from './Piece';

const step = (name: string, label: string, x: number, y: number): Piece =>
  btn('', label, { name, role: 'mini', x, y, w: 84 });

/** How many to buy, with the buttons that change it. */
export const quantity = (y: number): Piece[] => [
  txt('', '请选择数量', { x: 40, y, w: 500, h: 34, look: 'note', text: 'center' }),
  step('Min', '-100', 66, y + 44),
  step('Reduce', '-', 156, y + 44),
  img('', 'input', { x: 246, y: y + 46, w: 88, h: 48 }),
  txt('m_txt_Num', '1', { x: 246, y: y + 46, w: 88, h: 48, look: 'subHead', text: 'center' }),
  step('Plus', '+', 340, y + 44),
  step('Max', '+100', 430, y + 44),
];

/**
 * Shared by the plain and the rich description, so both occupy one spot and the rich one starts
 * hidden. It ends at 536 by 352, inside the paper that reaches 556 by 368.
 */
const WORDS = { x: 44, y: 204, w: 492, h: 148, surface: 'paper' } as const;

/** What is for sale: its icon and name above its description. */
export const ware = (detail = ''): Piece[] => [
  img('', 'paper', { x: 24, y: 180, w: 532, h: 188 }),
  img('', 'paperMoon', { x: 384, y: 188 }),
  item('m_item_Icon', { x: 40, y: 66 }),
  txt('m_txt_Name', '', { x: 160, y: 74, w: 380, h: 38, look: 'head', sample: '高级强化石礼包' }),
  txt('m_txt_Info', '', { x: 160, y: 118, w: 380, h: 32, look: 'note', sample: '今日还可购买3次' }),
  txt('m_txt_Detail', detail, {
    ...WORDS,
    wrap: true,
    props: { valign: 'top' },
    sample: '打开后获得强化石，可用来强化身上的装备。强化等级越高，需要的数量越多。',
  }),
  rich('m_div_Detail', { ...WORDS, hidden: true }),
];
