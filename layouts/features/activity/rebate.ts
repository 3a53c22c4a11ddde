/*
 * Lays out the rebate pages: a row of spending against a goal, a list of offers that pay diamonds
 * back after some days, and a message box with up to six lines. The box is worked out from a few
 * constants, all counted from TOP, so that its frame, dark field, message lines, note and button
 * move together. RebateItem has no folder in its name and is also the cell of the list on the
 * WeekDiamondCost page in weekly.ts.
 */
import {
  activityPage,
  asked,
  claim,
  cardBelow,
  cardHead,
  rewardRow,
  rewards,
  rowRewards,
  shining,
} from '../../kit/activity';
import { btn, img, scaled, txt } from '../../kit/controls';
import { carrying, hbox, list } from '../../kit/groups';
import { oneOf } from '../../kit/samples';
import { bareDialog, view } from '../../kit/templates';

/** The message box begins here without any line, and one line higher for each that shows. */
const TOP = 350;
/**
 * The step from one message line to the next. Each text is 24 high, so neighbouring lines overlap
 * by 4.
 */
const LINE = 20;
/**
 * Sets both how many message texts are made and how far the box reaches up: 350 - 6 * 20 puts its
 * upper edge at 230.
 */
const MOST = 6;
/** As much room below as above when all lines show, so that the dialog stands in the middle. */
const EDGE = TOP - MOST * LINE;
/** From the top of the box, whose seal stands out, to its dark field; and from the field to the lower edge. */
const FIELD = { top: 54, bottom: 122 };
/**
 * From TOP down to the lower edge of the box, here 350 + 258 = 608. Adding EDGE below gives a
 * dialog 838 high, and the box takes 838 - 2 * 230 = 378 of it.
 */
const LOW = 258;

/**
 * Serves as the mapping function of Array.from, which passes an undefined element first and the
 * index second. Lines are stacked upwards: place 0 stands at y 392, just above the note, and place
 * 5 at 292, still below the upper edge of the dark field at 230 + 54 = 284. The member names count
 * from 0, the sample words from 1.
 */
const message = (_: unknown, place: number) =>
  txt(`m_txt_Msg${place}`, '', {
    x: 30,
    y: TOP + 42 - place * LINE,
    w: 500,
    h: 24,
    look: 'small',
    text: 'center',
    props: { wordWrap: true },
    sample: `星辰礼包${place + 1}将在${place + 1}天12:30:00后返还`,
  });

/**
 * In ExchangeRebate the list's y and h agree with its props: 96 + 984 + 56 makes 1136, so a change
 * to one needs the other. In AlchemistTime the shade lies inside the box picture and is placed
 * from that picture's corner, while the messages, note and button are placed from the dialog's
 * corner. The dark field is 378 - 54 - 122 = 202 high and ends at 486, which leaves the note,
 * ending at 478, inside it and the button at 502 below it.
 */
export const rebate = [
  rewardRow(
    'RebateItem',
    { h: 140 },
    asked('m_txt_Desc', oneOf('累计消耗300钻石', '累计消耗1280钻石'), { y: 10 }),
    txt('m_txt_Num', '', {
      look: 'value',
      x: 424,
      y: 12,
      w: 136,
      text: 'right',
      sample: oneOf('128/300', '128/1280'),
    }),
    rowRewards('m_list_Rewards', { y: 46, columns: 3, props: { mouseEnabled: true } }),
    ...claim(['m_btn_Get', 'm_img_HasGet'], { y: 60 }),
  ),

  activityPage(
    'activity/ExchangeRebate',
    { pad: 0 },
    list('m_list_Alchemist', 'ExchangeRebateItem', {
      x: 0,
      y: 96,
      w: 640,
      h: 984,
      columns: 1,
      gap: 16,
      props: { left: 0, right: 0, top: 96, bottom: 56 },
    }),
    txt('', '返还所需天数以购买时间起计算，活动结束不影响道具返还。', {
      x: 20,
      y: 1090,
      w: 600,
      look: 'small',
      text: 'center',
    }),
  ),

  view(
    'activity/ExchangeRebateItem',
    { w: 640, h: 830, surface: 'night' },
    cardBelow(150, 820),
    cardHead('ui_bg/offer_alchemy_0.jpg'),
    carrying(
      img('', 'plate', { x: 110, y: 166, w: 420, h: 46 }),
      hbox(
        '',
        { x: 60, y: 6, w: 300, h: 34, gap: 4 },
        txt('', '礼包剩余购买时间：', { look: 'note' }),
        txt('m_txt_Time', '', { look: 'value', size: 20, sample: '12:30:00' }),
      ),
    ),
    img('', 'well', { x: 48, y: 228, w: 544, h: 184 }),
    rewards('m_list_Rewards', {
      x: 57,
      y: 260,
      w: 526,
      h: 120,
      columns: 4,
      gap: [22, 0],
      cellScale: 1.15,
      centred: true,
      props: { mouseEnabled: true },
    }),
    // What is paid, and what comes back.
    img('', 'well', { x: 48, y: 426, w: 544, h: 246 }),
    txt('', '买多少返多少', { x: 48, y: 444, w: 544, h: 42, look: 'screenTitle', text: 'center' }),
    txt('m_txt_Desc', '', {
      x: 48,
      y: 612,
      w: 544,
      h: 34,
      text: 'center',
      sample: '购买后第7天返还全部钻石',
    }),
    hbox(
      '',
      { x: 76, y: 512, h: 72, gap: 12, props: { centerX: 0 } },
      txt('', '限购价:', {}),
      scaled('m_img_NeedItem', 64, { own: 40, sample: 'ui_comm1/ico_diamond.png' }),
      txt('m_txt_NeedNum', '', { look: 'head', sample: '1280' }),
      img('', 'arrow', { w: 48, h: 53 }),
      scaled('m_img_BackItem', 64, { own: 40, sample: 'ui_comm1/ico_diamond.png' }),
      txt('m_txt_BackNum', '', { look: 'head', sample: '1280' }),
    ),
    shining(151, btn('m_btn_Buy', '立即购买', { x: 200, y: 710, w: 240 })),
  ),

  bareDialog(
    'activity/AlchemistTime',
    { w: 560, h: TOP + LOW + EDGE, across: 'start' },
    carrying(
      img('m_img_bg', 'messageBox', {
        x: -2,
        y: EDGE,
        w: 564,
        h: TOP + LOW - EDGE,
        props: { top: EDGE, bottom: EDGE },
      }),
      img('', 'shade', {
        x: 20,
        y: FIELD.top,
        w: 524,
        h: TOP + LOW - EDGE - FIELD.top - FIELD.bottom,
        props: { left: 20, right: 20, ...FIELD },
      }),
    ),
    ...Array.from({ length: MOST }, message),
    txt('', '(因受魔物入侵的影响，邮箱接收邮件时可能出现2-3分钟延迟，请耐心等待，愿Ardelune与您同在)', {
      x: 40,
      y: TOP + 74,
      w: 480,
      h: 54,
      look: 'small',
      text: 'center',
      wrap: true,
      props: { overflow: 'scroll' },
    }),
    btn('', '确定', { name: 'sure', x: 180, y: TOP + 152 }),
  ),
];
