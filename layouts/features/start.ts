/*
 * Describes the entry scene, the dialog for choosing a server and the two row views which that
 * dialog's lists name. The scene keeps its steps as pages of one stack, so moving from one step to
 * the next means changing the stack's chosen index and not opening another scene. Small builders
 * keep repeated parts alike: `field` for a caption with its input, `lamp` for the status light in
 * both the scene and the server row, and `progress` for the two loading bars. Everything is
 * assembled once at load time and leaves through the array `start`.
 */
import { bar, btn, check, img, input, txt } from '../kit/controls';
import { box, carrying, col, list, pile, row, space, stack, tabButton } from '../kit/groups';
import { oneOf } from '../kit/samples';
import { close, dialog, scene, title, view } from '../kit/templates';

/**
 * Repeats as a rule what the coordinates already say. `m_grp_Info`, for example, is 560 by 284 in
 * a scene of 640 by 1136, so its centred corner is (640 - 560) / 2 = 40 and (1136 - 284) / 2 =
 * 426, which are its x and y. Whoever resizes it has to work out both again.
 */
const CENTRED = { centerX: 0, centerY: 0 };
/**
 * `as const` keeps 'small' and 'center' as literal types. Spread first in `progress`, so options
 * written after it would win over these.
 */
const TEXT_ON_BAR = { look: 'small', colour: '#ffffff', text: 'center' } as const;

/** A caption and the field beside it. */
const field = (caption: string, member: string, masked = false) =>
  row(
    { gap: 12 },
    txt('', caption, { w: 110, text: 'right' }),
    input(member, { grow: 1, ...(masked && { props: { masked } }) }),
  );

/** The green light of an open server. */
const lamp = (member: string, x: number, y: number) =>
  img(member, 'progressLifeBar', { x, y, w: 12, h: 11, props: { scaleX: 1.3, scaleY: 1.4 } });

/**
 * `member` names the bar and `text` the label over it, so the two can be updated separately;
 * nothing here keeps them in step. The text comes after the bar and so is drawn on top, and
 * `across` centres its 200 pixels on the bar's 460. `value` is a share and not a count: 0.5 goes
 * with the sample 50/100, and 0 with 0/100.
 */
const progress = (member: string, value: number, text: string, sample: string) =>
  pile(
    { across: 'center', w: 460 },
    bar(member, 'progressTask', { value, w: 460 }),
    txt(text, '', { ...TEXT_ON_BAR, w: 200, sample }),
  );

/**
 * The order of the boxes in `m_stk_Info` is their index: 0 server and start, 1 login, 2
 * registration, 3 loading, 4 automatic login. A new page in between would shift the later numbers.
 * `chosen: -1` matches none of them, so a page has to be chosen before one shows. `m_grp_Info`
 * follows the stack as its sibling, so the message can lie over any page. The pieces carried by
 * the picture `ChangeServer` are placed relative to it. `ServerChange` finds its rows through the
 * strings 'ServerGroupItem' and 'ServerItem', which have to match the views at the end.
 */
export const start = [
  scene(
    'Index',
    img('m_img_Bg', '', { x: 0, y: 0, w: 640, h: 1136, sample: 'ui_index/index_bg.jpg' }),
    img('m_img_Tips', '', { x: 40, y: 1056, w: 560, h: 60, sample: 'ui_index/index_tips.png' }),
    txt('m_txt_Version', '', { right: 16, y: 1114, w: 140, text: 'right', look: 'least', sample: 'v.1.0.0' }),
    txt('m_txt_Credit', '© Ardelune · 图标：Lorc、Delapouite等，game-icons.net (CC BY 3.0)', {
      x: 16,
      y: 1114,
      w: 556,
      look: 'least',
    }),
    stack(
      'm_stk_Info',
      { x: 0, y: 0, w: 640, h: 1136, chosen: -1, props: CENTRED },
      box(
        '',
        { w: 640, h: 1136 },
        box(
          '',
          { x: 80, y: 906, w: 480, h: 56, props: { mouseEnabled: true } },
          img('', 'ui_comm1/s9_bg0.png', { w: 480, h: 56, props: { sizeGrid: '18,18,18,18' } }),
          txt('', '服务器选择', { x: 24, y: 12, h: 32, look: 'note', colour: '#ffe9ae' }),
          img('', 'lineDown', { x: 138, y: 10, h: 36 }),
          carrying(
            img('', '', { name: 'ChangeServer', x: 0, y: 0, w: 480, h: 56, props: { mouseEnabled: true } }),
            lamp('m_img_ServerStatus', 158, 19),
            txt('m_txt_ServerName', 'Ardelune', { x: 184, y: 10, w: 240, h: 36, look: 'head' }),
            img('', 'ui_comm2/gain_arrow.png', { x: 434, y: 10 }),
          ),
        ),
        btn('m_btn_Switch', '切换账号', {
          role: 'mini',
          x: 16,
          y: 16,
          w: 136,
          props: { top: 16 },
        }),
        btn('', '开始游戏', {
          name: 'EnterGame',
          role: 'start',
          x: 188,
          y: 976,
          props: { scaleX: 0.88, scaleY: 0.88 },
        }),
        btn('m_btn_Switching', '', { name: '', role: 'mini', x: 164, y: 16, hidden: true }),
      ),
      // Above the middle, where no keyboard covers it.
      box(
        '',
        { x: 80, y: 352, w: 480, h: 260, surface: 'night' },
        img('', 'dialog', { w: 480, h: 260 }),
        col(
          { x: 28, y: 18, w: 424, gap: 8, across: 'stretch' },
          field('账号:', 'm_txt_Account'),
          field('密码:', 'm_txt_Password', true),
          row({ h: 36 }, space(122, 36), check('m_ckb_Remember', '记住密码', { on: true })),
          row(
            { gap: 24, along: 'center' },
            btn('', '注册账号', { name: 'Register', role: 'small', w: 160 }),
            btn('', '登录游戏', { name: 'Login', role: 'go', w: 160 }),
          ),
        ),
      ),
      box(
        '',
        { x: 80, y: 340, w: 480, h: 282, surface: 'night' },
        img('', 'dialog', { w: 480, h: 282 }),
        col(
          { x: 28, y: 18, w: 424, gap: 8, across: 'stretch' },
          field('账号：', 'm_txt_NewAccount'),
          field('密码：', 'm_txt_NewPassword', true),
          field('确认密码：', 'm_txt_ConfimPassword', true),
          row(
            { gap: 24, along: 'center' },
            btn('', '取消', { name: 'Cancel', role: 'small', w: 160 }),
            btn('', '确定', { name: 'Sure', role: 'go', w: 160 }),
          ),
        ),
      ),
      box(
        '',
        { x: 70, y: 756, w: 500, h: 300 },
        img('', 'shade', { x: 0, y: 160, w: 500, h: 140 }),
        col(
          { x: 0, y: 165, w: 500, gap: 2, across: 'center' },
          txt('m_txt_Title', '', { w: 470, look: 'note', text: 'center', sample: '正在给史莱姆擦地板…' }),
          txt('m_txt_Des', '', { w: 470, look: 'body', text: 'center', sample: '※下载游戏文件中，请稍候' }),
          space(1, 4),
          progress('m_bar_LoadingTop', 0.5, 'm_txt_Top', '50/100'),
          space(1, 6),
          progress('m_bar_LoadingDown', 0, 'm_txt_Down', '0/100'),
        ),
        img('m_img_Freward', 'ui_comm1/icon_heap.png', { x: 212, y: 94, hidden: true }),
      ),
      box(
        '',
        { x: 80, y: 800, w: 480, h: 260 },
        img('', 'shade', { x: 0, y: 108, w: 480, h: 92 }),
        row(
          { x: 0, y: 108, w: 480, h: 92, gap: 12, along: 'center' },
          txt('', '自动登录中，如无反应请点击'),
          btn('', '登录', { name: 'Login2', role: 'go' }),
        ),
      ),
    ),
    box(
      'm_grp_Info',
      { x: 40, y: 426, w: 560, h: 284, hidden: true, surface: 'night', props: CENTRED },
      img('', 'messageBox', { x: -2, y: -30, w: 564, h: 322 }),
      txt('m_txt_Info', '', {
        x: 40,
        y: 44,
        w: 480,
        h: 116,
        text: 'center',
        wrap: true,
        sample: '账号已绑定，下次登录可直接进入游戏。',
      }),
      btn('m_btn_Sure', '', { name: 'SureInfo', x: 180, y: 182 }),
    ),
  ),

  dialog(
    'ServerChange',
    // The groups stand beside the list.
    { h: 800, across: 'stretch', root: { isSnug: false } },
    title('m_txt_Title', '服务器选择'),
    row(
      { gap: 16, grow: 1, across: 'stretch' },
      col(
        { w: 156, gap: 12 },
        tabButton('m_btn_History', '登录过的', { skin: 'tabSide', w: 140 }),
        list('m_list_Group', 'ServerGroupItem', { w: 156, grow: 1, gap: 10, select: true }),
      ),
      pile(
        { grow: 1, across: 'stretch' },
        img('', 'well'),
        col(
          { pad: [16, 16, 16, 28], across: 'stretch' },
          list('m_list_Server', 'ServerItem', { grow: 1, gap: 10, select: true }),
        ),
      ),
    ),
    close(),
  ),

  view(
    'ServerGroupItem',
    { w: 140, h: 56 },
    tabButton('m_btn_Group', '', {
      name: '',
      skin: 'tabSide',
      x: 0,
      y: -1,
      w: 140,
      sample: '1-20服',
      props: CENTRED,
    }),
  ),

  view(
    'ServerItem',
    { w: 300, h: 60, surface: 'night' },
    img('m_img_Bg', 'night', { x: 0, y: 0, w: 300, h: 60, props: { left: 0, right: 0, top: 0, bottom: 0 } }),
    lamp('m_img_Status', 24, 20),
    txt('m_txt_Name', '', {
      x: 60,
      y: 12,
      w: 180,
      h: 34,
      text: 'center',
      sample: oneOf('Ardelune-12', '晨曦海岸-11', '银月森林-10'),
    }),
  ),
];
