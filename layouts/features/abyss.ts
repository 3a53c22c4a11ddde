/*
 * Lays out the dialogs for abyss equipment: the bag with its rows, the properties of a holy piece,
 * and the resonance. Each layout is built from the kit's templates and carries a runtime name;
 * parts with an `m_` name are the ones whose content or visibility can change. A `sample` holds
 * example words for parts that are otherwise written empty.
 */
import { btn, img, item, rich, txt } from '../kit/controls';
import { box, card, list, panel, vbox } from '../kit/groups';
import { FILL, ROW } from '../kit/choosing';
import { bareDialog, close, dialog, title, view } from '../kit/templates';

/**
 * The list finds its row by the name `AbyssEquipBagItem`, so the two must be renamed together.
 * `m_txt_Empty` starts hidden and has a place of its own over the list, to be shown when there is
 * nothing to list.
 */
const bag = dialog(
  'AbyssEquipBag',
  { h: 860, pad: [62, 16, 30, 24] },
  title('m_txt_Title', '深渊背包'),
  list('m_list_Equip', 'AbyssEquipBagItem', { w: ROW + 8, grow: 1 }),
  txt('m_txt_Empty', '※空空如也，干净如斯', {
    x: 0,
    y: 400,
    w: 580,
    look: 'subHead',
    text: 'center',
    hidden: true,
  }),
  txt('', '分解深渊装备100%返还深渊魔石', { look: 'note', w: 520, h: 30, text: 'center', wrap: true }),
  close(),
);

/**
 * The columns are tight: the words run from 134 to 134 + 216 = 350 and the button begins at 356.
 * Longer words wrap within the 104 of height.
 */
const bagRow = view(
  'AbyssEquipBagItem',
  { w: ROW, h: 148, surface: 'paper' },
  img('', 'paper', { x: 0, y: 0, w: ROW, h: 148 }),
  item('m_item_Icon', { x: 18, y: 22 }),
  txt('m_txt_Info', '', {
    x: 134,
    y: 20,
    w: 216,
    h: 104,
    wrap: true,
    sample: '分解可获得深渊魔石：1280',
  }),
  btn('m_btn_Decompose', '推荐分解', { role: 'small', x: 356, y: 42, w: 160, h: 64 }),
);

/**
 * All properties share one rich text, a line each with `<br>` between them, so their number can
 * vary without further parts.
 */
const holy = dialog(
  'AbyssEquipProperty',
  { h: 400 },
  title('m_txt_Title', '', { sample: '深渊徽章' }),
  card(
    'paper',
    { w: 520, grow: 1, pad: [26, 30, 22, 30] },
    img('', 'paperMoon', { x: 366, y: 134 }),
    rich('m_div_Info', {
      grow: 1,
      size: 24,
      props: { leading: 14, surface: 'facts' },
      sample: '攻击：+12850<br>攻击加成：12.5%<br>破防：6.4%<br>暴击：8.2%<br>命中：9.6%',
    }),
  ),
  close(),
);

/** The dialog is low at first; the preview makes it 700 high. */
const LOW = 420;

/**
 * The content starts at (700 - 420) / 2 = 140, the middle of the dialog, and `centerY` keeps it
 * there when its height changes. `m_grp_All` begins at 262, just where the preview link stands, so
 * only one of them should be visible. It ends at 262 + 320 = 582, beyond the low height of 420,
 * and needs the content raised before it is shown. The button hangs on the lower edge by `bottom`,
 * which leaves room for the list above it.
 */
const resonance = bareDialog(
  'AbyssEquipResonate',
  { w: 580, h: 700 },
  box(
    'm_grp_Content',
    { x: 0, y: (700 - LOW) / 2, w: 580, h: LOW, surface: 'night', props: { centerY: 0 } },
    img('', 'dialog', { x: 0, y: 0, w: 580, h: LOW, props: FILL }),
    img('', 'ribbon', { x: 100, y: -28, w: 380, h: 74 }),
    title('', '-深渊共鸣-'),
    txt('', '当前共鸣属性', { x: 40, y: 62, w: 500, look: 'gold', text: 'center' }),
    txt('m_txt_Preview', '更多属性预览', {
      name: 'Preview',
      x: 190,
      y: 262,
      w: 200,
      h: 40,
      look: 'note',
      colour: '#7ff0ec',
      text: 'center',
      props: { underline: true, mouseEnabled: true },
    }),
    vbox('m_grp_CurProp', { x: 60, y: 104, w: 460, gap: 6 }),
    box(
      'm_grp_All',
      { x: 30, y: 262, w: 520, h: 320, hidden: true },
      txt('', '共鸣属性预览', { x: 0, y: 0, w: 520, look: 'gold', text: 'center' }),
      img('', 'well', { x: 0, y: 40, w: 520, h: 280 }),
      panel(
        'm_pan_SuitProp',
        { x: 20, y: 52, w: 492, h: 256, flow: 'free' },
        box('m_grp_SuitPro', { x: 0, y: 0, w: 480, h: 20 }),
      ),
    ),
    btn('', '确定', { name: 'sure', x: 190, y: LOW - 105, props: { bottom: 32 } }),
  ),
);

/**
 * The constants above are private to the module, so a new layout has to be added here to be seen
 * elsewhere.
 */
export const abyss = [bag, bagRow, holy, resonance];
