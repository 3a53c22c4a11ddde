/*
 * Describes the bag's page and the notice that it is full. Below the page's list lie two
 * alternatives, the capacity bar with its buttons and a single button for taking things apart;
 * both start hidden, so whatever runs the page has to show the one it needs.
 */
import { ani, bar, btn, img, rich, txt } from '../kit/controls';
import { box, list, tabs } from '../kit/groups';
import { close, dialog, page, title } from '../kit/templates';

/**
 * Moves the anchor to the middle, so that the effect's x 426 and y 108 are its centre and not its
 * corner.
 */
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };

/**
 * The list ends at 178 + 680 = 858, 10 above the bar at 868, and the bar ends at 1036 like the
 * well behind both (160 + 876). In the notice the text is 700 wide but scaled by 0.7, so it takes
 * 490 and fits its box of 500.
 */
export const bag = [
  // The screen sets the list's height: with the bar below it, with one button, or down to the menu.
  page(
    'Bag',
    {},
    tabs('m_tab_Oper', ['装备', '物品', '符文', '宝箱', '器灵']),
    img('', 'well', { x: 16, y: 160, w: 608, h: 876 }),
    list('m_list_Bag', 'ItemIcon', {
      x: 34,
      y: 178,
      w: 586,
      h: 680,
      columns: 5,
      gap: [19, 34],
      select: true,
    }),
    box(
      'm_grp_EquipInfo',
      { x: 16, y: 868, w: 608, h: 168, surface: 'night', hidden: true, sample: true },
      img('', 'night', { w: 608, h: 168 }),
      btn('m_btn_Smelt', '熔炼', { x: 326, y: 72 }),
      ani('', 'ue/ue15.atlas', { x: 426, y: 108, plays: true, light: true, props: MIDDLE }),
      txt('', '容量', { x: 28, y: 16, h: 36 }),
      bar('', 'progressExp', { name: 'capacity', x: 84, y: 22, w: 448, h: 24, sample: 0.62, value: 0 }),
      txt('m_txt_Capacity', '', {
        x: 88,
        y: 12,
        w: 440,
        h: 44,
        look: 'note',
        colour: '#ffffff',
        surface: 'picture',
        text: 'center',
        sample: '124/200',
      }),
      btn('', '出售', { name: 'Sale', role: 'second', x: 82, y: 72 }),
      btn('', '', { name: 'Add', skin: 'plus', x: 542, y: 12, w: 44, h: 44 }),
    ),
    btn('m_btn_Decompose', '批量分解', { x: 220, y: 938, hidden: true }),
  ),

  dialog(
    'BagFull',
    { gap: 24 },
    title('m_txt_Title', '提示'),
    // The screen's letters are too large for a notice.
    box(
      '',
      { w: 500, h: 60 },
      rich('m_div_Info', {
        x: 5,
        w: 700,
        h: 80,
        text: 'center',
        props: { scaleX: 0.7, scaleY: 0.7 },
        sample: '装备背包塞满啦！<br/><span color="#fffc69">熔炼</span>几件旧装备，腾点地方吧。',
      }),
    ),
    btn('', '前往熔炼', { name: 'Melting' }),
    close(),
  ),
];
