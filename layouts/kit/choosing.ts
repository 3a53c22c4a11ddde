import { img, item, type Options, rich } from './controls';
import { box, panel, vbox } from './groups';
import type { Piece } from './Piece';
import { icons } from './samples';

/** Rows and boxes grow with their texts, and their grounds with them. */
export const FILL = { left: 0, right: 0, top: 0, bottom: 0 };

/** Width of the rows, between the dialog's margins. */
export const ROW = 532;

/** What one knows of a thing, right of its picture. */
export const facts = (member: string, h: number, sample: string, options: Options = {}): Piece =>
  rich(member, { x: 136, y: 18, w: 400, h, size: 22, sample, props: { leading: 5 }, ...options });

/** What is worn now, at the top of a dialog that offers others; built like their rows, it grows with its text. */
export const worn = (...pieces: Piece[]): Piece =>
  box(
    'm_grp_CurPro',
    { x: 24, y: 62, w: ROW, h: 195, hidden: true, sample: true, surface: 'paper' },
    img('', 'paper', { x: 0, y: 0, w: ROW, h: 195, props: FILL }),
    item('m_item_Icon', { x: 18, y: 14 }),
    ...pieces,
  );

/** Tells that the thing at the top is worn, where no button takes it off. */
export const wornStamp = (): Piece =>
  img('', 'ui_comm2/ico_worn.png', {
    x: 400,
    y: 60,
    w: 108,
    h: 76,
    props: { centerY: 0 },
  });

/** The others. They stand on a line above the dialog's lower edge and grow upwards where nothing is worn. */
export const candidates = (row: string, bottom = 44, h = 589, props: Options['props'] = {}): Piece =>
  panel(
    'm_pan_ChooseEquip',
    { x: 24, y: 267, w: ROW + 8, h, props: { bottom, ...props } },
    vbox('m_grp_ChooseEquip', { x: 0, y: 0, w: ROW, gap: 10, sample: icons(3, 1, 0, row) }),
  );
