/*
 * Holds the player's own dialogs: settings, privacy policy, choice of avatar, nickname, gains made
 * while offline, the welcome picture and the two offers to put the game on the home screen. Two
 * row views stand among them and are found by name from the lists in `AvatarSetting` and
 * `OfflineGain`. Most dialogs let the kit stack their pieces, while the ones with artwork place
 * everything by pixel. The helper `gain` builds both lines of the offline result from one pattern,
 * so experience and gold differ only in picture, words and size.
 */
import { ani, btn, check, img, input, rich, scaled, tapArea, txt } from '../kit/controls';
import { box, card, carrying, col, cutOut, hbox, list, panel, pile, row } from '../kit/groups';
import { oneOf, SAMPLE } from '../kit/samples';
import { ALONE } from '../kit/result';
import { bareDialog, close, dialog, title, view } from '../kit/templates';
import { BUTTONS } from '../kit/theme';

/**
 * Turns each number into a picture path, so 101 becomes `ui_hero/r_head_101.png`. The numbers are
 * written out because they are not continuous; a new one needs a picture of that name. The result
 * is spread, so `oneOf` receives nine separate arguments and not one array. It is built once at
 * load time and serves only as the sample of 'AvatarItem'. Five of those cells of 80 with four
 * gaps of 20 take 480 pixels, which fits the 532 of the well behind the list.
 */
const heads = oneOf(...[1, 2, 3, 4, 101, 102, 103, 201, 202].map((hero) => `ui_hero/r_head_${hero}.png`));
/**
 * Needed in `Shortcut`, where a text and a plain picture act as buttons. `m_txt_Reward` lies over
 * the button and takes the taps in its area itself, so both bear the name `Reward`, and a tap on
 * either reports the same name. Renaming one without the other would leave part of the button
 * answering differently. The picture `close` is an image and not a `btn`, so it has to be enabled
 * for taps as well.
 */
const TAPS = { mouseEnabled: true };

/** What a player has won who comes back is the first thing that he sees. */
const gain = (kind: 'Exp' | 'Gold', words: string, { y, h, size }: { y: number; h: number; size: number }) =>
  hbox(
    `m_grp_${kind}`,
    { y, h, gap: 10, props: { centerX: 0 } },
    img('', `ui_grow/cafe_${kind === 'Exp' ? 'exp' : 'gold'}.png`, { w: Math.round((h * 116) / 124), h }),
    txt(`m_txt_Offline${kind}`, words, {
      look: 'head',
      size,
      colour: '#ffdc6b',
      surface: 'picture',
      props: { strokeColor: '#5a2410', stroke: 7 },
    }),
  );

/**
 * In `OfflineGain`, `m_grp_Bg` repeats paper and rods exactly where the animated ones end: 50 - 20
 * = 30 for the rods, and 881 + 60 = 941 at the bottom. Move one set and the other has to follow,
 * or the picture jumps when the hidden group appears. `gain` keeps the icons' ratio of 116 to 124,
 * so a height of 88 gives a width of 82. In 'AvatarItem' the check box ignores the mouse, leaving
 * the choice to the list. Button names differ in case between dialogs, `sure` and `Sure`, so copy
 * them exactly.
 */
export const player = [
  dialog(
    'UserSetting',
    { gap: 18 },
    title('m_txt_Title', '设置'),
    card(
      'night',
      { w: 532 },
      row(
        { gap: 16 },
        pile(
          { w: 100, h: 103, across: 'center' },
          tapArea('', 'Icon', { w: 100, h: 100 }),
          cutOut(img('m_img_Head', '', { w: 86, h: 86, sample: SAMPLE.head })),
          img('', 'ringRound'),
          pile(
            { w: 34, h: 34, align: 'end', across: 'center' },
            img('', 'ui_comm1/am_bg.png', { w: 34, h: 34 }),
            img('', 'ui_item/item_002003.png', { w: 24, h: 24 }),
          ),
        ),
        col(
          { grow: 1, gap: 4 },
          txt('', '你的昵称', { look: 'note' }),
          txt('m_txt_Name', '', { w: 220, look: 'head', sample: '暮色旅人' }),
        ),
        btn('', '修改昵称', { name: 'Name', role: 'mini', w: 124 }),
      ),
    ),
    row(
      { w: 520, along: 'spread' },
      check('m_ckb_Sound', '音效设置', { on: true }),
      check('m_ckb_Music', '音乐设置', { on: true }),
      check('m_ckb_Frame', '画质设置'),
    ),
    row(
      { gap: 44 },
      // Only a shell that can bind accounts shows it.
      btn('m_btn_Bound', '绑定账号', { role: 'second', hidden: true }),
      btn('m_btn_Policy', '隐私政策', { role: 'second' }),
    ),
    close(),
  ),

  dialog(
    'UserPolicy',
    { h: 860, root: { isModal: true, isShowEffect: true } },
    title('m_txt_Title', '隐私政策'),
    card(
      'paper',
      { w: 532, grow: 1 },
      panel(
        'm_pan_Policy',
        { grow: 1, props: { elasticEnabled: true } },
        rich('m_div_Content', {
          x: 0,
          y: 0,
          // The sign for more stands beside it.
          w: 456,
          look: 'note',
          sample:
            '一、我们收集哪些信息<br/>为了保存您的冒险进度，我们会记录账号、服务器和角色数据。<br/><br/>二、我们如何使用信息<br/>这些信息只用于提供游戏服务、处理充值问题以及改进体验。<br/><br/>三、您的权利<br/>您可以随时查看、更正或删除自己的信息。',
        }),
      ),
    ),
    btn('', '确认', { name: 'sure' }),
    close(),
  ),

  dialog(
    'AvatarSetting',
    { h: 640 },
    title('m_txt_Title', '角色设置'),
    txt('', '选择你的新头像', { look: 'subHead' }),
    pile(
      { w: 532, grow: 1, across: 'stretch' },
      img('', 'well'),
      col(
        { pad: [16, 14, 16, 22], across: 'stretch' },
        list('m_list_Head', 'AvatarItem', { grow: 1, columns: 5, gap: [20, 20], select: true }),
      ),
    ),
    txt('', '※将同时改变头像与主城内显示角色', { look: 'note', w: 500, text: 'center', wrap: true }),
    btn('', '确定', { name: 'Sure' }),
    close(),
  ),

  view(
    'AvatarItem',
    { w: 80, h: 80 },
    cutOut(img('m_img_Ico', '', { x: 3, y: 3, w: 74, h: 74, sample: heads }), 'maskSquare'),
    img('m_img_Light', 'heroSlotChosen', { x: -4, y: -4, w: 88, h: 88, hidden: true }),
    check('m_ckb_Select', '', { x: 54, y: 54, w: 26, h: 26, props: { mouseEnabled: false } }),
  ),

  dialog(
    'NickSetting',
    { gap: 18 },
    title('m_txt_Title', '昵称设置'),
    txt('', '输入您的新昵称', { look: 'subHead' }),
    input('m_txt_Name', { w: 360, sample: '暮色旅人' }),
    txt('', '消耗：改名卡*1', { look: 'value' }),
    btn('', '确定', { name: 'Sure' }),
    close(),
  ),

  // The picture unrolls between two rods; then the moon rises over it, and the gains show.
  bareDialog(
    'OfflineGain',
    { w: 640, h: 1136, surface: 'paper', root: ALONE },
    carrying(
      img('', 'paper', { x: 50, y: 195, w: 540, h: 746 }),
      img('m_img_Mask', 'maskSquare', {
        x: 0,
        y: 0,
        w: 540,
        h: 746,
        props: { renderType: 'mask', centerY: 0, sizeGrid: '4,14,4,14' },
      }),
    ),
    img('m_img_Top', 'ribbon', { x: 30, y: 195, w: 580, h: 60 }),
    img('m_img_Bottom', 'ribbon', { x: 30, y: 881, w: 580, h: 60 }),
    box(
      'm_grp_Bg',
      { x: 50, y: 0, w: 540, h: 941, hidden: true, sample: true },
      ani('', 'ue/ue157.atlas', { x: -10, y: -175, plays: true, light: true, interval: 80 }),
      img('', 'moonVictory', { x: 171, y: 7, w: 198, h: 198 }),
      // Once more, over the lower rays.
      img('', 'paper', { x: 0, y: 195, w: 540, h: 746 }),
      img('', 'ribbon', { x: -20, y: 195, w: 580, h: 60 }),
      img('', 'ribbon', { x: -20, y: 881, w: 580, h: 60 }),
      txt('', '团长大人,请查收本次离线收益', { x: 20, y: 207, w: 500, look: 'head', text: 'center' }),
      txt('', '1.最多可积累24小时的离线资源\n2.离线8小时后，只可获得80%离线收益', {
        x: 20,
        y: 803,
        w: 500,
        look: 'least',
        text: 'center',
      }),
      txt('', '3.收益少于在线，经验每小时约1级封顶；怪物太弱就没有经验和装备', {
        x: 20,
        y: 847,
        w: 500,
        look: 'least',
        text: 'center',
      }),
      txt('', '-------------------------------', { x: 20, y: 800, w: 500, look: 'small', hidden: true }),
      box(
        'm_grp_Main',
        { x: 24, y: 259, w: 492, h: 456 },
        rich('m_div_OfflineTime', {
          x: 76,
          y: 138,
          w: 340,
          h: 30,
          look: 'note',
          text: 'center',
          sample: '离线时间：<span color="#52A716">8小时25分</span>',
        }),
        gain('Exp', '经验：99999', { y: 72, h: 52, size: 32 }),
        gain('Gold', '金币：8888888', { y: -8, h: 88, size: 42 }),
        txt('m_txt_AutoSell', '', {
          x: 0,
          y: 430,
          w: 492,
          look: 'small',
          text: 'center',
          sample: '自动出售装备：36件',
        }),
        img('', 'well', { x: 0, y: 188, w: 492, h: 238 }),
        img('', 'plate', { x: 141, y: 168, w: 210 }),
        txt('', '获得以下资源', { x: 151, y: 168, w: 190, h: 42, surface: 'night', text: 'center' }),
        list('m_list_OfflineItem', 'OfflineItem', {
          x: 22,
          y: 222,
          w: 470,
          h: 200,
          columns: 2,
          gap: [24, 11],
        }),
      ),
      btn('', '确定', { name: 'sure', x: 170, y: 721 }),
    ),
  ),

  view(
    'OfflineItem',
    { w: 200, h: 30, surface: 'night' },
    hbox(
      '',
      { x: 0, y: -5, h: 40, gap: 10 },
      scaled('m_img_Icon', 40, {
        sample: oneOf('ui_item/item_000511.png', 'ui_item/item_000517.png', 'ui_item/item_000031.png'),
      }),
      txt('m_txt_ItemInfo', '', { look: 'note', sample: oneOf('强化石 x120', '炎魔石 x8', '体力药水 x3') }),
    ),
  ),

  bareDialog(
    'Welcome',
    { w: 560, h: 994, preloads: ['ui_bg/welcome.jpg'] },
    cutOut(img('', 'ui_bg/welcome.jpg', { x: 5, y: 5, w: 550, h: 984 }), 'maskSquare'),
    img('', 'ringSquare', { x: 0, y: 0, w: 560, h: 997 }),
    btn('m_btn_Go', '前往打怪', { name: 'sure', role: 'start', x: 130, y: 868 }),
  ),

  dialog(
    'AddToHome',
    { h: 420, root: { isModal: true, isShowEffect: true } },
    title('', '收藏有礼'),
    txt('', '把游戏添加到桌面，从桌面进入即可领取奖励', { look: 'note', w: 500, text: 'center', wrap: true }),
    btn('m_btn_Cliam', '领取', { x: 190, y: 306, hidden: true }),
    btn('m_btn_Go', '添加到桌面', { x: 155, y: 306, w: 270 }),
    img('', 'well', { x: 24, y: 110, w: 532, h: 172 }),
    hbox('m_grp_Reward', { x: 40, y: 130, h: 100, gap: 24, props: { centerX: 0 } }),
    close(),
  ),

  bareDialog(
    'Shortcut',
    { w: 564, h: 640 },
    img('', 'ui_channel/shortcut_bg.png', { x: 0, y: 0, w: 564, h: 640 }),
    img('m_img_Tips', '', { x: 52, y: 96, w: 460, h: 290, sample: 'ui_channel/shortcut_ios.png' }),
    img('', 'ribbon', { x: 92, y: -28, w: 380, h: 74 }),
    title('', '收藏有礼'),
    btn('', ' ', { name: 'Reward', role: 'go', x: 52, y: 438, w: 460, h: 110 }),
    txt('m_txt_Reward', '', {
      name: 'Reward',
      x: 88,
      y: 438,
      w: 388,
      h: 104,
      look: 'subHead',
      colour: '#fffaf0',
      text: 'center',
      wrap: true,
      surface: 'picture',
      sample: '按图示把游戏保存到桌面，然后点击这里领取奖励',
      props: { ...TAPS, strokeColor: BUTTONS.go.edge },
    }),
    img('', 'ui_channel/shortcut_close.png', { name: 'close', x: 518, y: -14, w: 60, h: 60, props: TAPS }),
  ),
];
