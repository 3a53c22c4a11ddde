/*
 * Describes what belongs to the battlefield itself: bars with names over the roles, floating
 * words, the dialog after a defeat, the poster of a stage boss and the running notice. The price
 * and the waiting time of a revival come from the game's rules and are written into the texts
 * while the layouts are built, so these labels follow the rules and not a value set later. The
 * revival dialog lays its alternatives over one another, and the screen's code decides which of
 * them shows.
 */
import { REVIVE_PRICE, REVIVE_WAIT } from '../../../src/rules/revival';
import { Layer } from '../../../src/platform/stage/Stage';
import { ani, bar, btn, coin, img, item, rich, txt } from '../../kit/controls';
import { box, carrying, hbox, list, panel, pile } from '../../kit/groups';
import type { Piece } from '../../kit/Piece';
import { oneOf } from '../../kit/samples';
import { close, dialog, title, view } from '../../kit/templates';
import { onPedestal } from '../../kit/pedestal';

/**
 * Shared by the plain names and levels. Coloured texts of the same look, such as the rebirth
 * level, write out both options instead, so a change of the look here does not reach them.
 */
const NAME = { look: 'least', colour: '#ffffff' } as const;

/**
 * Makes one layer of the words. It is called twice in a pile: first black with a shift of 2, then
 * gold with a shift of 0, so the gold lies on top and the black shows 2 to the right and below.
 * The view is therefore 240 + 2 = 242 wide and 38 + 2 = 40 high. The layers are separate members,
 * so new words have to be set in both, or the shadow no longer matches.
 */
const affixes = (member: string, shift: number, colour: string): Piece =>
  rich(member, {
    x: shift,
    y: shift,
    w: 240,
    h: 38,
    text: 'center',
    sample: `<span color="${colour}">灼烧</span>`,
  });
/** The two ways back stand beside each other. */
const WAYS = [20, 280] as const;
/**
 * With the starts at 20 and 280 the buttons end at 260 and 520, which leaves 20 between them and
 * 20 at either side of the group's 540. The price is centred under the second one: its middle is
 * 280 + 120 = 400, the group's is 270, hence a centerX of 130.
 */
const WAY = 240;
/**
 * Keeps a row in the middle of its parent however long its texts become. It says nothing about the
 * anchor, which is why the poster's boss writes out its own anchors.
 */
const MIDDLE = { centerX: 0 };
/** Bars grow and shrink with their role from the middle. */
const LIFE = { anchorX: 0.5 };

/**
 * Both bars of a role share one middle: 69 + 62 / 2 and 71 + 58 / 2 give 100 in the small view,
 * 140 + 40 and 142 + 38 give 180 in the player's. Keep that when changing a width, or the shield
 * slips sideways against the life. In the revival dialog the free countdown and the advice
 * overlap, and the advice starts hidden. The poster passes the pedestal's 284 and 69 to
 * `onPedestal` as well, so the boss stands right only while both pairs agree. The notice's text is
 * 5000 wide inside a panel of 400, which leaves a long message room on one line.
 */
export const field = [
  // Hangs over a role, whose head is at the middle of its lower edge.
  view(
    'NameBarBase',
    { w: 200, h: 46 },
    hbox(
      '',
      { x: 40, y: 0, h: 24, gap: 4, props: MIDDLE },
      txt('m_txt_Lv', '', { ...NAME, sample: 'Lv318' }),
      txt('m_txt_Name', '', { ...NAME, sample: oneOf('余烬兽', '苔藓史莱姆') }),
    ),
    bar('m_bar_Hp', 'progressFoe', { x: 69, y: 26, w: 62, value: 0.6, props: LIFE }),
    bar('m_bar_Hp2', 'progressShield', { x: 71, y: 37, w: 58, h: 4, value: 0.8, props: LIFE }),
  ),

  view(
    'NameBarMain',
    { w: 360, h: 70, root: { mouseEnabled: false } },
    // No higher than a line of text.
    box(
      'm_grp_Medal',
      { x: 119, y: 0, w: 170, h: 46, props: { scaleX: 0.72, scaleY: 0.72 } },
      img('m_img_Medal', '', { x: 0, y: 0, sample: 'ui_medal/medal_700001.png' }),
    ),
    hbox(
      'm_grp_Content',
      { x: 60, y: 28, h: 22, gap: 4, props: MIDDLE },
      box(
        'm_grp_Noble',
        { w: 20, h: 22, hidden: true, sample: true },
        carrying(
          img('', 'ui_comm2/star_light.png', { x: -2, y: -2, w: 24, h: 24 }),
          txt('m_txt_NobleLv', '', { ...NAME, x: -3, y: 2, w: 30, h: 22, text: 'center', sample: '9' }),
        ),
      ),
      txt('m_txt_AchieveLv', '', { look: 'least', colour: '#fffc69', sample: '传说' }),
      txt('m_txt_RebirthLv', '', { look: 'least', colour: '#ff8dff', sample: '[银月]' }),
      img('m_img_AngelEquip', '', { w: 20, h: 20, sample: 'ui_comm1/cont_0_1.png' }),
      txt('m_txt_Lv', '', { ...NAME, sample: '魔导50' }),
      txt('m_txt_Name', '', { look: 'least', colour: '#ffe9ae', sample: '暮色旅人' }),
    ),
    bar('m_bar_Hp', 'progressLife', { x: 140, y: 50, w: 80, value: 0.78, props: LIFE }),
    bar('m_bar_Hp2', 'progressShield', { x: 142, y: 61, w: 76, h: 4, value: 0.4, props: LIFE }),
  ),

  // The names of a devil arm's affixes, over their shadow.
  view(
    'HurtCiZhu',
    { w: 242, h: 40 },
    pile({ x: 0, y: 0 }, affixes('m_div_Str2', 2, '#000000'), affixes('m_div_Str1', 0, '#ffd476')),
  ),

  dialog(
    'FightRevive',
    { h: 372 },
    title('m_txt_Title', '团灭'),
    box(
      'm_grp_Normal',
      { x: 20, y: 62, w: 540, h: 290, hidden: true, props: { mouseThrough: true } },
      txt('', '等待复活...', { x: 0, y: 46, w: 540, look: 'head', text: 'center' }),
      txt('m_txt_Free', '', { x: 0, y: 92, w: 540, look: 'gold', text: 'center', sample: '9秒后免费复活' }),
      txt('m_txt_Advice', '敌人太强？先去锻造和提升，\n或换上背包里更好的装备', {
        x: 0,
        y: 94,
        w: 540,
        h: 64,
        look: 'note',
        text: 'center',
        wrap: true,
        hidden: true,
      }),
      btn('m_btn_NormalOk', '确认', { name: 'BtnNormalOk', x: 170, y: 204 }),
    ),
    hbox(
      'm_grp_Need',
      { x: 176, y: 228, h: 32, gap: 6, hidden: true, props: MIDDLE },
      txt('', '立即复活需要', { look: 'note' }),
      coin('', 'diamond', { w: 28, h: 28 }),
      txt('', String(REVIVE_PRICE), { look: 'value' }),
    ),
    box(
      'm_grp_Devil',
      { x: 20, y: 62, w: 540, h: 290 },
      txt('m_txt_Devil', '', {
        x: 0,
        y: 24,
        w: 540,
        h: 60,
        text: 'center',
        wrap: true,
        sample: '5秒后自动选择安全复活',
      }),
      btn('m_btn_Safe', '安全复活', { name: 'BtnSafe', x: WAYS[0], y: 108, w: WAY }),
      txt('', `免费，等待${REVIVE_WAIT.choice}秒`, {
        x: WAYS[0],
        y: 188,
        w: WAY,
        look: 'note',
        text: 'center',
      }),
      // Takes the place of the way that can no longer be chosen.
      btn('m_btn_Quit', '退出战斗', {
        name: 'BtnQuit',
        role: 'danger',
        x: WAYS[1],
        y: 108,
        w: WAY,
        hidden: true,
      }),
      btn('m_btn_RightNow', '立即复活,不清除伤害', {
        name: 'BtnRightNow',
        role: 'second',
        x: WAYS[1],
        y: 108,
        w: WAY,
        props: { labelSize: 20 },
      }),
      hbox(
        'm_grp_Price',
        { x: WAYS[1] + 80, y: 186, h: 32, gap: 6, props: { centerX: WAYS[1] + WAY / 2 - 270 } },
        coin('', 'diamond', { w: 28, h: 28 }),
        txt('', String(REVIVE_PRICE), { look: 'value' }),
      ),
    ),
    close({ hidden: true }),
  ),

  view(
    'FightTreasureItem',
    { w: 120, h: 150 },
    img('', 'night', { x: 0, y: 0, w: 120, h: 150 }),
    item('m_item_Key', { x: 10, y: 10 }),
    txt('m_txt_isLock', '', { x: 4, y: 116, w: 112, look: 'small', text: 'center', sample: '未解锁' }),
  ),

  dialog(
    'NormalCopyPoster',
    { h: 740 },
    title('m_txt_Title', '关卡BOSS'),
    pile(
      { w: 532, h: 300, across: 'center' },
      img('', 'well', { w: 532, h: 300 }),
      img('', 'glow', { w: 300, h: 300 }),
      img('', 'pedestal', { x: 140, y: 284, w: 300, h: 69 }),
      ani('m_ani_Boss', '', {
        x: 290,
        y: onPedestal(284, 2, 69),
        plays: true,
        sample: 'monster_stage/m101_s/4.atlas',
        props: { anchorX: 0.5, anchorY: 0.5, scaleX: 2, scaleY: 2 },
      }),
    ),
    txt('m_txt_Name', '', { w: 500, look: 'head', text: 'center', sample: 'Lv320 赤焰龙 第88关' }),
    txt('', '通关奖励', { look: 'gold', w: 500, text: 'center' }),
    // Names hang below the cells.
    list('m_list_Rewards', 'ItemIcon', { w: 472, h: 138, gap: [24, 0], scroll: 'none', rows: 1 }),
    btn('m_btn_Go', '挑战'),
    close(),
  ),

  view('Danmu', { w: 640, h: 500 }, panel('m_pan_Danmu', { x: 0, y: 0, w: 640, h: 500, scroll: 'none' })),

  view(
    'SystemNotice',
    {
      w: 480,
      h: 44,
      surface: 'night',
      root: { centerX: 0, zOrder: Layer.news, visible: false, mouseEnabled: false },
    },
    img('', 'ui_comm1/s9_bg24.png', { x: 0, y: 0, w: 480, h: 44 }),
    panel(
      '',
      { x: 40, y: 0, w: 400, h: 44, scroll: 'none' },
      rich('m_div_Notice', {
        x: 0,
        y: 8,
        w: 5000,
        h: 30,
        look: 'note',
        colour: '#ffffff',
        sample: '恭喜 <span color="#fffc69">星见</span> 在世界BOSS中获得炽月长剑',
      }),
    ),
  ),
];
