/*
 * Builds the square item icon and two windows that list ways to go on. Other layouts repeat the
 * icon in their lists under the name 'ItemIcon', while the two windows here fill their lists with
 * 'GainItem', a view declared in another module. Most marks on the icon start hidden, and the code
 * that fills it shows those that apply.
 */
import { ani, btn, img, txt } from '../../kit/controls';
import { box, carrying, list, pile } from '../../kit/groups';
import { oneOf } from '../../kit/samples';
import { close, dialog, title, view } from '../../kit/templates';

/**
 * Adds the light of the selection frame to the colours beneath it, so the icon still shows through
 * where a plain picture would cover it.
 */
const LIGHT = { blendMode: 'lighter' };

/** Every mark has its own corner, so that any of them may show together. */
const itemIcon = view(
  'ItemIcon',
  { w: 100, h: 100 },
  box(
    'm_grp_Content',
    { w: 100, h: 100 },
    img('m_img_Bg', 'ui_comm4/border_0.png', {
      w: 100,
      h: 100,
      sample: oneOf(...[7, 4, 5, 6, 3, 5, 4, 2, 3].map((colour) => `ui_comm4/border_${colour}.png`)),
    }),
    img('m_img_Icon', '', {
      x: 10,
      y: 8,
      w: 80,
      h: 80,
      sample: oneOf(
        ...['111022', '121016', '112013', '111010', '133016', '000512', '114019', '116001', '148016'].map(
          (icon) => `ui_item/item_${icon}.png`,
        ),
      ),
    }),
    // The part's sign goes with its ground.
    carrying(
      img('m_img_SpBg', '', { x: 4, y: 4, w: 30, h: 26, hidden: true }),
      img('m_img_SpIco', '', { x: 5, y: 3, w: 20, h: 20 }),
    ),
    img('m_img_Job', '', { x: 4, y: 4, hidden: true }),
    img('m_img_Quality', '', { x: 62, y: 4, hidden: true }),
    img('m_img_SlotLock', 'ui_comm2/slot_lock.png', { x: 58, y: 56, w: 36, h: 36, hidden: true }),
    img('m_img_BoxLock', 'ui_comm2/box_lock.png', { x: 5, y: 41, w: 28, h: 28, hidden: true }),
    img('m_img_EquipLock', 'ui_comm1/role_lock.png', { x: 5, y: 41, w: 28, h: 28, hidden: true }),
    img('m_img_Add', 'ui_comm2/ico_add.png', { x: 34, y: 32, w: 32, h: 32, hidden: true }),
    img('m_img_Select', 'ui_comm4/border_light.png', {
      x: 0,
      y: 0,
      w: 100,
      h: 100,
      hidden: true,
      props: LIGHT,
    }),
    box(
      'm_grp_Des1',
      { x: 6, y: 6, w: 88, h: 22, hidden: true, across: 'stretch' },
      img('', 'shade'),
      txt('m_txt_Des1', '', { look: 'small', colour: '#ffffff', text: 'center', sample: 'Lv320' }),
    ),
    box(
      'm_grp_Des2',
      { x: 6, y: 71, w: 88, h: 22, hidden: true, sample: true, across: 'stretch' },
      img('', 'shade'),
      txt('m_txt_Des2', '', {
        look: 'small',
        colour: '#ffffff',
        text: 'center',
        sample: oneOf('1', '20', '12.5万', '3'),
      }),
    ),
    txt('m_txt_Des3', '', {
      x: 0,
      y: 102,
      w: 100,
      h: 24,
      look: 'small',
      colour: '#f3ecff',
      text: 'center',
      props: { valign: 'top' },
    }),
    img('m_img_Des5', '', { x: 40, y: -8, hidden: true }),
    ani('m_ani_Item', '', { x: 0, y: 0, plays: true, hidden: true }),
    img('m_img_Rare', 'ui_comm4/item_rare.png', { x: 4, y: 4, w: 40, h: 24, hidden: true }),
  ),
);

/** Ways to an item are rows below each other. */
const ROWS = { w: 416, gap: 8 };

/**
 * The list grows into the height that the title leaves of 520, so it has no height of its own to
 * keep in step. Its width of 416 leaves 16 beside a row of 400.
 */
const jumpWay = dialog(
  'JumpWay',
  { h: 520 },
  title('m_txt_Title', '获取途径'),
  list('m_list_JumpTo', 'GainItem', { ...ROWS, grow: 1 }),
  close(),
);

/**
 * Title, picture and button keep their sizes and the list takes the rest of 680, so anything added
 * to the column shortens the list.
 */
const lvlUpWay = dialog(
  'LvlUpWay',
  { h: 680 },
  title('m_txt_Title', '升级途径'),
  pile(
    { w: 100, h: 100 },
    img('', 'ui_comm4/border_4.png', { w: 100, h: 100 }),
    img('', 'ui_task/task_9.png', { x: 254, y: 74, w: 72, h: 72 }),
    ani('', 'ue/ue143.atlas', { x: 240, y: 62, plays: true, light: true }),
  ),
  list('m_list_Way', 'GainItem', { ...ROWS, grow: 1 }),
  btn('', '确认', { name: 'sure' }),
  close(),
);

/**
 * Hands out the three layouts together; the constants above are private to the module.
 */
export const items = [itemIcon, jumpWay, lvlUpWay];
