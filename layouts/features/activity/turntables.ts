/*
 * Lays out two prize wheel pages that differ in heading and task row only. The wheel, its centre,
 * the count of turns left, the task card and the time are built once at the top and placed in both
 * pages, so an edit to any of these constants reaches both.
 */
import { btn, img, txt } from '../../kit/controls';
import { card, carrying, list } from '../../kit/groups';
import { period } from '../../kit/period';
import type { Piece } from '../../kit/Piece';
import { oneOf } from '../../kit/samples';
import { page, view } from '../../kit/templates';
import { wheel } from '../../kit/wheel';

/**
 * The wheel and everything at its centre are placed from this point, so the whole group moves with
 * it.
 */
const MIDDLE = { x: 320, y: 386 };

const { disc, lamps, prizes } = wheel(MIDDLE.x, MIDDLE.y);

const heading = (member: string, words: string): Piece =>
  txt(member, words, { x: 0, y: 92, w: 640, h: 44, look: 'screenTitle', text: 'center', surface: 'picture' });

/** The wheel's centre: a tap turns it. */
const turn = carrying(
  img('m_img_Turn', 'skillSlot', {
    name: 'Turn',
    x: MIDDLE.x - 75,
    y: MIDDLE.y - 78,
    w: 150,
    h: 157,
    props: { mouseEnabled: true },
  }),
  txt('', '抽奖', { x: 0, y: 34, w: 150, look: 'screenTitle', text: 'center' }),
);

/**
 * Stands 4 below the middle, over the centre picture but not inside it, and under the label that
 * the picture carries at y 342.
 */
const times = txt('m_txt_Times', '', {
  x: MIDDLE.x - 75,
  y: MIDDLE.y + 4,
  w: 150,
  look: 'value',
  size: 17,
  text: 'center',
  surface: 'picture',
  sample: '剩余3次',
});

/**
 * The cell is the one thing that differs between the pages. The card ends at 640 + 432 = 1072, and
 * the time follows at 1082.
 */
const tasks = (cell: string): Piece =>
  card(
    'night',
    { x: 16, y: 640, w: 608, h: 432, gap: 14 },
    txt('', '每日完成任务获得抽奖次数', { look: 'gold', text: 'center' }),
    list('m_list_Task', cell, { w: 536, align: 'center', grow: 1, gap: 2 }),
  );

const time = period('m_txt_Time', { y: 1082 });

/** What a row can do, or that it is done, stands at its end. */
const END = { x: 407, y: 8, w: 100, h: 40, look: 'note', text: 'center' } as const;

/**
 * Shares its place with the texts that use END: 404 + 53 and 407 + 50 both give a middle of 457.
 * It starts hidden in both rows, so whoever shows it has to hide the text there.
 */
const goTo = btn('m_btn_GoTo', '前往', { role: 'small', x: 404, y: 0, w: 106, h: 56, hidden: true });

export const turntables = [
  page(
    'activity/TurnTable',
    { menu: false },
    disc,
    heading('', '每日登录转盘赢大奖'),
    ...lamps,
    turn,
    times,
    ...prizes,
    tasks('TurnTableItem'),
    time,
  ),

  view(
    'activity/TurnTableItem',
    { w: 520, h: 56, surface: 'night' },
    txt('m_txt_Title', '', { x: 0, y: 12, w: 196, h: 32, sample: oneOf('挑战竞技场5次', '完成装备副本3次') }),
    txt('m_txt_Num', '', { x: 196, y: 12, w: 66, h: 32, look: 'note', text: 'center', sample: '2/5' }),
    txt('m_txt_GetNum', '', { x: 264, y: 12, w: 112, h: 32, look: 'value', sample: '抽奖+1' }),
    txt('m_txt_Achieve', '已完成', { ...END, look: 'good' }),
    goTo,
  ),

  page(
    'activity/OnLineTurnTable',
    { menu: false },
    disc,
    ...lamps,
    heading('m_txt_Title', '挂机获得机会抽豪礼'),
    turn,
    times,
    ...prizes,
    tasks('OnLineTurnTableItem'),
    time,
  ),

  view(
    'activity/OnLineTurnTableItem',
    { w: 520, h: 56, surface: 'night' },
    txt('m_txt_Desc', '', { x: 0, y: 12, w: 150, h: 32, sample: oneOf('在线30分钟', '在线120分钟') }),
    txt('m_txt_Reward', '', { x: 256, y: 12, w: 116, h: 32, look: 'value', sample: '抽奖+1' }),
    txt('m_txt_Num', '', { ...END, x: 150, w: 90, sample: '25/30' }),
    txt('m_txt_Done', '已完成', { ...END, look: 'good', hidden: true }),
    goTo,
  ),
];
