/*
 * Builds the layouts of the hero bar and of the screens about a team's heroes as plain data,
 * gathered in one array when the module loads. The bar holds four copies of the hero tile, which
 * it asks for by the tile's layout name, so that name and its size must agree in both places.
 * Pieces with an m_ member often carry an empty source or text and a sample beside it. Where a
 * tile or screen has several states, they lie over each other in the same place and begin with the
 * hidden mark, so whoever shows one must see to the others.
 */
import { ani, btn, img, nested, springy, tapArea, txt } from '../../kit/controls';
import { box, card, cutOut, hbox, pile, row } from '../../kit/groups';
import { oneOf } from '../../kit/samples';
import { close, dialog, page, title, view } from '../../kit/templates';

/**
 * Spreads four paths, ui_hero/r_head_1.png to ui_hero/r_head_4.png, as separate arguments, because
 * the helper is called with single values and not with an array. The result serves as the sample
 * of the hero tile's icon, whose real source is empty. It has to stand above the array below,
 * which reads it while the module loads; a const read before its line throws.
 */
const heads = oneOf(...[1, 2, 3, 4].map((hero) => `ui_hero/r_head_${hero}.png`));
/**
 * Gives the members m_heroItem0 to m_heroItem3, one for each index the bar passes. The size
 * repeats the 84 by 84 of the HeroItem view, so change both together. No x or y is set, since the
 * row with its gap of 12 spaces the tiles: four times 84 and three gaps make 372, and from x 16
 * the row ends at 388, just before the picture at 400.
 */
const slot = (index: number) => nested(`m_heroItem${index}`, 'HeroItem', { size: [84, 84] });

/**
 * Sizes here depend on each other. In HeroQuene the group m_grp_Hero is empty and 516 by 248,
 * which is exactly four HeroQueneItem columns of 120 with three gaps of 12. The chosen frame of
 * such a column starts at -3 and measures 126 by 254, so it stands out 3 on each side. In
 * HeroMenu, Pet and Inherit share the place 400, 64, and Inherit begins hidden. UnlockAlice
 * likewise starts with m_grp_Box1 and keeps m_grp_Box2 hidden.
 */
export const heroes = [
  // Lies under the title bar, which covers its first ten pixels.
  view(
    'HeroMenu',
    { w: 640, h: 165, surface: 'night', root: { visible: false, top: 60 } },
    img('', 'heroBar', { x: 0, y: 0, props: { mouseEnabled: true } }),
    txt('m_txt_Name', '', { x: 18, y: 24, w: 280, look: 'subHead', sample: '绯音' }),
    txt('m_txt_Combat', '', {
      x: 300,
      y: 24,
      w: 324,
      h: 34,
      look: 'gold',
      text: 'right',
      sample: '战斗力  1286540',
    }),
    springy(img('m_img_Pet', 'toolPets', { name: 'Pet', x: 400, y: 64 })),
    img('m_img_Inherit', 'toolInherit', {
      name: 'Inherit',
      x: 400,
      y: 64,
      hidden: true,
      props: { mouseEnabled: true },
    }),
    hbox('', { x: 16, y: 62, gap: 12, props: { mouseEnabled: true } }, slot(0), slot(1), slot(2), slot(3)),
    btn('', '队列', { name: 'Quene', role: 'small', x: 494, y: 72, w: 130 }),
  ),

  view(
    'HeroItem',
    { w: 84, h: 84, surface: 'picture' },
    img('', 'heroSlot', { name: 'Bg', x: 0, y: 0, props: { mouseEnabled: true } }),
    box(
      'm_grp_Normal',
      { x: 0, y: 0, w: 84, h: 84, hidden: true, sample: true },
      cutOut(img('m_img_Icon', '', { x: 5, y: 5, w: 74, h: 74, sample: heads }), 'maskSquare'),
      img('m_img_Select', 'heroSlotChosen', { x: -3, y: -3, hidden: true }),
      img('m_img_Pos', '', {
        x: 57,
        y: 57,
        sample: oneOf(...[1, 2, 3, 4].map((n) => `ui_comm1/fi_num${n}.png`)),
      }),
    ),
    box(
      'm_grp_Unlock',
      { x: 0, y: 0, w: 84, h: 84, hidden: true },
      img('', 'ui_comm2/ico_add.png', { x: 28, y: 6, w: 28, h: 28 }),
      txt('m_txt_Unlock', '', {
        x: 4,
        y: 32,
        w: 76,
        h: 48,
        look: 'least',
        colour: '#ffffff',
        text: 'center',
        wrap: true,
        props: { leading: 2 },
        sample: '通关16关解锁',
      }),
    ),
    img('m_img_Lock', 'ui_comm2/slot_lock.png', { x: 22, y: 22, w: 40, h: 40, hidden: true }),
  ),

  dialog(
    'HeroQuene',
    {},
    title('m_txt_Title', '队列设置'),
    txt('', '※依次点击下列两个角色头像交换他们的位置', { look: 'note' }),
    hbox('m_grp_Hero', { w: 516, h: 248, gap: 12, props: { mouseEnabled: true } }),
    txt('', '位置1的角色在战斗中，位于队伍最前端，2号位次之，以此类推。', {
      look: 'small',
      size: 17,
      w: 520,
      text: 'center',
    }),
    row({ gap: 44 }, btn('', '取消', { name: 'cancel', role: 'second' }), btn('', '保存', { name: 'Save' })),
    close(),
  ),

  view(
    'HeroQueneItem',
    { w: 120, h: 248 },
    tapArea('', 'Select', { x: 0, y: 0, w: 120, h: 248 }),
    cutOut(
      img('m_img_Bg', '', { x: 0, y: 0, w: 120, h: 248, sample: 'ui_role/quene_bg1.jpg' }),
      'maskSquare',
    ),
    img('m_img_Hero', '', { x: 0, y: 28, w: 120, h: 200, sample: 'ui_hero/r_avatar_s1.png' }),
    img('', 'ringSquare', { x: 0, y: 0, w: 120, h: 251 }),
    txt('m_txt_Pos', '', {
      x: 4,
      y: 6,
      w: 112,
      look: 'small',
      colour: '#ffe9ae',
      text: 'center',
      sample: '位置1',
    }),
    txt('m_txt_Job', '', {
      x: 4,
      y: 216,
      w: 112,
      look: 'note',
      colour: '#ffffff',
      text: 'center',
      sample: '绯音',
    }),
    img('m_img_Select', 'heroSlotChosen', {
      x: -3,
      y: -3,
      w: 126,
      h: 254,
      hidden: true,
      props: { sizeGrid: '20,20,20,20' },
    }),
  ),

  page(
    'UnlockJob',
    { menu: false, gap: 12 },
    pile(
      { w: 608, grow: 1, across: 'center' },
      img('', 'heroWindow', { w: 470, h: 560 }),
      img('', 'pedestal', { x: 168, y: 640, w: 304, h: 70 }),
      img('m_img_Role', '', { x: 100, y: 200, w: 440, h: 506, sample: 'ui_hero/r_avatar_2.png' }),
    ),
    card(
      'night',
      { w: 608 },
      txt('m_txt_Info', '', {
        w: 570,
        lines: 3,
        text: 'center',
        wrap: true,
        sample: '通过第16关（已完成）\n小队等级达到20级（18/20）',
      }),
    ),
    btn('m_btn_Unlock', '按钮', { role: 'wide', sample: '解锁法师' }),
    ani('m_ani_Unlock', 'ue/ue15.atlas', {
      x: 320,
      y: 1084,
      plays: true,
      light: true,
      hidden: true,
      props: { anchorX: 0.5, anchorY: 0.5, scaleX: 1.6 },
    }),
  ),

  // A story told by one picture: either she is touched, or she talks.
  view(
    'UnlockAlice',
    { w: 640, h: 1136 },
    img('m_img_Bg', 'ui_bg/alice_sleep.jpg', {
      name: 'Bg',
      x: 0,
      y: 0,
      w: 640,
      h: 1136,
      props: { mouseEnabled: true },
    }),
    box(
      'm_grp_Box1',
      { x: 40, y: 760, w: 560, h: 320, surface: 'night' },
      img('', 'messageBox', { x: -2, y: -30, w: 564, h: 358 }),
      txt('m_txt_Word', '', {
        x: 40,
        y: 50,
        w: 480,
        h: 110,
        look: 'subHead',
        text: 'center',
        wrap: true,
        sample: '咖啡厅里，一位法师睡得正香。要叫醒她吗？',
      }),
      txt('m_txt_Tip', '', {
        x: 40,
        y: 164,
        w: 480,
        look: 'note',
        text: 'center',
        sample: '通过第4关后再来看看吧',
      }),
      tapArea('', 'Sure1', { x: 120, y: 196, w: 320, h: 110 }),
      btn('m_btn_Sure1', '捏她鼻子', { role: 'wide', x: 114, y: 212 }),
    ),
    box(
      'm_grp_Box2',
      { x: 40, y: 800, w: 560, h: 260, hidden: true, surface: 'paper', props: { mouseThrough: true } },
      img('', 'paper', { x: 0, y: 0, w: 560, h: 220 }),
      txt('m_txt_Talk', '', {
        x: 32,
        y: 28,
        w: 496,
        h: 130,
        look: 'subHead',
        wrap: true,
        props: { valign: 'top' },
      }),
      btn('m_btn_Sure2', '', { role: 'go', x: 360, y: 180, w: 180, sample: '继续(5s)' }),
    ),
  ),
];
