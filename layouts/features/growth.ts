/*
 * Builds the growth page, the relic chest dialogs and their list cells as one array, evaluated
 * once when the module loads. Lists find their cells by string: m_list_Grow names GrowItem and
 * m_list_Box names HalidomBoxItem, so a renamed view needs the same change in its list. There is
 * no behaviour here, just positions, member names and a starting state; pieces marked hidden wait
 * to be switched on. Empty texts come with a sample that shows the kind and length of words they
 * must hold.
 */
import { btn, check, img, item, rich, scaled, txt } from '../kit/controls';
import { hbox, list, pile } from '../kit/groups';
import { oneOf } from '../kit/samples';
import { close, dialog, page, title, view } from '../kit/templates';
import { ownedOf } from '../kit/upgrade';

/**
 * One object serves as props for each piece that spreads or passes it, so a key added here reaches
 * them all. Overlays lying on such a background switch mouseEnabled off, as m_img_Light and
 * m_item_Icon do, to leave the tap to the background.
 */
const TAPS = { mouseEnabled: true };

/**
 * In HalidomBox the cell scale makes two columns fit: 260 * 0.96 = 249.6, so two cells and a gap
 * of 12 take 511.2 of the 524 available, where unscaled cells would need 532. In HalidomItem,
 * m_txt_Time and m_txt_Unlock occupy the same spot at y 162 and both start hidden; show one at a
 * time or they overprint. The background samples are built from indexes, so kind 3 gives
 * gr_it_bg3.png, and another picture means another number in that array.
 */
export const growth = [
  page('GrowMain', { pad: [96, 0, 100, 0] }, list('m_list_Grow', 'GrowItem', { w: 584, grow: 1, gap: 12 })),

  view(
    'GrowItem',
    { w: 580, h: 160 },
    img('m_img_Bg', '', {
      name: 'ImgBg',
      x: 0,
      y: 0,
      w: 580,
      h: 160,
      sample: oneOf(...[0, 1, 2, 3, 4, 5, 6, 7].map((kind) => `ui_itbg/gr_it_bg${kind}.png`)),
      props: TAPS,
    }),
    txt('m_txt_Title', '', {
      x: 226,
      y: 42,
      w: 330,
      look: 'head',
      sample: oneOf('勋章', '星灵', '宠物', '小队评级'),
    }),
    txt('m_txt_Desc', '', {
      x: 226,
      y: 82,
      w: 330,
      h: 60,
      look: 'note',
      wrap: true,
      props: { valign: 'top' },
      sample: '收集勋章，提升全队的攻击和生命',
    }),
  ),

  dialog(
    'HalidomBox',
    { h: 850 },
    title('m_txt_Title', '圣物宝箱'),
    pile(
      { w: 540, grow: 1, across: 'stretch' },
      img('', 'well'),
      list('m_list_Box', 'HalidomBoxItem', {
        x: 32,
        y: 74,
        w: 524,
        h: 566,
        columns: 2,
        gap: [12, 12],
        cellScale: 0.96,
      }),
    ),
    rich('m_div_Info', {
      w: 480,
      h: 112,
      look: 'note',
      sample:
        '集齐<span color="#fffc69">圣物钥匙</span>可合成宝箱。<br/>已解锁<span color="#99ff82">3</span>把，未解锁<span color="#ff8f96">2</span>把；合成<span color="#ff8dff">月神宝箱</span>需要5把<span color="#fffc69">圣物钥匙</span>。',
    }),
    txt('m_txt_Empty', '当前钥匙不足，无法合成', { w: 520, look: 'bad', text: 'center', hidden: true }),
    close(),
  ),

  view(
    'HalidomBoxItem',
    { w: 260, h: 280 },
    img('m_img_Bg', '', {
      name: 'Bg',
      x: 0,
      y: 0,
      w: 260,
      h: 280,
      sample: oneOf(...[0, 1, 2, 3].map((kind) => `ui_left/ha_box${kind}.png`)),
      props: TAPS,
    }),
    img('m_img_Light', 'heroSlotChosen', {
      x: 0,
      y: 0,
      w: 260,
      h: 280,
      hidden: true,
      props: { sizeGrid: '24,24,24,24', mouseThrough: true, mouseEnabled: false },
    }),
    hbox(
      '',
      { x: 70, y: 236, h: 32, gap: 2, props: { centerX: 0 } },
      scaled('m_img_Cost', 30, { sample: 'ui_item/item_001551.png' }),
      ownedOf('m_txt_HaveNum', 'm_txt_NeedItem', { colour: '#ffffff' }),
    ),
    check('m_ckb_Remind', '', { x: 44, y: 10, w: 40, h: 40 }),
    img('', 'ui_comm1/ico_horn.png', { x: 14, y: 16, w: 28, h: 28 }),
    txt('', '提醒', { x: 90, y: 14, h: 32, look: 'small', colour: '#ffffff', surface: 'picture' }),
  ),

  dialog(
    'HalidomBoxCompound',
    { h: 580 },
    title('m_txt_Title', '圣物宝箱'),
    txt('', '有概率获得下列奖励：', { look: 'subHead' }),
    pile(
      { w: 532, grow: 1, across: 'stretch' },
      img('', 'well'),
      list('m_list_Rewards', 'ItemIcon', {
        name: 'Rewards',
        x: 44,
        y: 124,
        w: 500,
        h: 280,
        columns: 4,
        gap: [28, 40],
        centred: true,
        props: TAPS,
      }),
    ),
    txt('', '您是否确认合成', { look: 'note' }),
    btn('', '合成', { name: 'Compound' }),
    close(),
  ),

  view(
    'HalidomItem',
    { w: 160, h: 200, surface: 'night' },
    img('', 'night', { name: 'Bg', x: 0, y: 0, w: 160, h: 200, props: TAPS }),
    item('m_item_Icon', { x: 30, y: 20, props: { mouseEnabled: false } }),
    txt('m_txt_Time', '', {
      x: 6,
      y: 162,
      w: 148,
      look: 'note',
      text: 'center',
      hidden: true,
      sample: '05:25:36',
    }),
    txt('m_txt_Unlock', '已解锁', {
      x: 6,
      y: 162,
      w: 148,
      look: 'note',
      colour: '#a6ee8a',
      text: 'center',
      hidden: true,
    }),
  ),

  view(
    'HalidomUseItem',
    { w: 580, h: 50, surface: 'night' },
    rich('m_div_Msg', {
      x: 0,
      y: 0,
      w: 580,
      h: 26,
      look: 'note',
      sample: '<span color="#4ddbff">星见</span> 激活了圣物：月神之泪',
    }),
    txt('m_txt_Time', '', {
      x: 380,
      y: 26,
      w: 200,
      h: 24,
      look: 'small',
      text: 'right',
      sample: '2024-10-24 20:15:30',
      props: { bottom: 0 },
    }),
  ),
];
