/*
 * Lays out the story scroll and the strategy dialog of the cooperative mode, plus the rows for a
 * team member and for a single monster's advice. The story has two layers: paper under a mask with
 * two rods for the opening movement, and a hidden info group with the same bounds as the paper for
 * the readable text. The samples show the finished state, with the info visible and the mask and
 * rods left out.
 */
import { btn, img, rich, txt } from '../../kit/controls';
import { box, carrying, cutOut, hbox, list, panel, vbox } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { portrait } from '../../kit/portrait';
import { SAMPLE } from '../../kit/samples';
import { bareDialog, close, dialog, title, view } from '../../kit/templates';

/**
 * Sample text only, used for both story parts and long enough to wrap.
 */
const LEGEND =
  '很久以前，余烬山下睡着一头古龙。它每打一个哈欠，山谷里就多一片晚霞。直到有一天，有人偷走了它的枕头。';
const WHITE = { colour: '#ffffff' } as const;

/**
 * Leaves 50 free on each side of the 640 wide screen. The mask takes its width from here, and
 * starts at 399 with a height of 10, so its middle is 404, half of the 808 high paper.
 */
const PAPER = { x: 50, w: 540 };
/**
 * The upper rod starts at 504 and the lower at 569, so with a height of 65 they touch while the
 * scroll is closed. Changing the height means changing one of those positions.
 */
const ROD = { x: 20, w: 600, h: 65 };

/** A scroll that opens from its middle: the screen moves the rods apart while the mask grows. */
const story = bareDialog(
  'CooperateStory',
  { w: 640, h: 1136 },
  carrying(
    img('', 'paper', { ...PAPER, y: 164, h: 808, props: { centerY: 0 } }),
    img('m_img_Mask', 'maskSquare', {
      x: 0,
      y: 399,
      w: PAPER.w,
      h: 10,
      sample: false,
      props: { renderType: 'mask', centerY: 0 },
    }),
  ),
  img('m_img_Top', 'ribbon', { ...ROD, y: 504, sample: false }),
  img('m_img_Bottom', 'ribbon', { ...ROD, y: 569, sample: false }),
  box(
    'm_grp_Info',
    { ...PAPER, y: 164, h: 808, hidden: true, sample: true, surface: 'paper', props: { centerY: 0 } },
    img('', 'ribbon', { x: 40, y: -28, w: 460 }),
    txt('m_txt_Title', '', {
      x: 60,
      y: -18,
      w: 420,
      h: 56,
      look: 'dialogTitle',
      text: 'center',
      sample: '《沉睡的古龙》',
    }),
    txt('', '剧情攻略:', { x: 36, y: 66, look: 'gold' }),
    panel(
      'm_pan_Show',
      { x: 36, y: 112, w: 480, h: 570, props: { top: 112, bottom: 126 } },
      vbox(
        '',
        { w: 466, gap: 20 },
        txt('m_txt_story1', '', { w: 466, wrap: true, sample: LEGEND }),
        txt('m_txt_Need', '通关后解锁下一段剧情', { w: 466, look: 'value', text: 'center' }),
        txt('m_txt_story2', '', { w: 466, wrap: true, sample: LEGEND }),
      ),
    ),
    btn('', '确定', { name: 'ok', x: 170, y: 704, props: { bottom: 31 } }),
  ),
);

/**
 * With the height fixed at 800, the list grows to fill what the title and close button leave.
 */
const strategy = dialog(
  'CooperateStrategy',
  { h: 800 },
  title('m_txt_Title', '副本攻略'),
  list('m_list_Info', 'StrategyItem', { w: 500, grow: 1 }),
  close(),
);

/**
 * The revival text lies across the middle of the portrait and starts hidden.
 */
const member = view(
  'CooperateTeamItem',
  { w: 100, h: 114 },
  portrait('m_img_Head', 72, { x: 14, y: 0 }),
  txt('m_txt_Reborn', '复活中...', {
    x: 0,
    y: 24,
    w: 100,
    h: 26,
    look: 'least',
    colour: '#ff8f96',
    text: 'center',
    hidden: true,
  }),
  txt('m_txt_Name', '', {
    x: 0,
    y: 70,
    w: 100,
    look: 'least',
    ...WHITE,
    text: 'center',
    sample: '暮色旅人',
  }),
  txt('m_txt_Guild', '', { x: 0, y: 91, w: 100, look: 'least', text: 'center', sample: '银月骑士' }),
);

/** A caption and what the screen writes after it. */
const fact = (caption: string, x: number, value: Piece): Piece =>
  hbox('', { x, y: 12, h: 30, gap: 0 }, txt('', caption, { look: 'note' }), value);

/**
 * The boss picture is placed relative to its slot, 5 from either side of 80. The two facts start
 * 216 apart, so a long monster name runs into the second one.
 */
const advice = view(
  'StrategyItem',
  { w: 480, h: 130, surface: 'paper' },
  img('', 'paper', { w: 480, h: 130 }),
  carrying(
    img('', 'skillSlot', { x: 16, y: 24, w: 80, h: 80 }),
    cutOut(img('m_img_Boss', '', { x: 5, y: 4, w: 70, h: 70, sample: SAMPLE.monster })),
  ),
  fact('怪物名：', 112, txt('m_txt_Name', '', { look: 'note', sample: '余烬古龙' })),
  fact('威胁度：', 328, txt('m_txt_Danger', '', { look: 'note', sample: '极高' })),
  box(
    '',
    { x: 112, y: 44, w: 354, h: 76 },
    txt('', '挑战攻略:', { x: 0, y: 0, look: 'small' }),
    rich('m_div_Info', {
      x: 0,
      y: 28,
      w: 350,
      h: 37,
      look: 'small',
      sample: '优先击败它召唤的小龙，再集中攻击。',
    }),
  ),
);

export const cooperation = [story, strategy, member, advice];
