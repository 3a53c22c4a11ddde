/*
 * Declares the fairy's main page with its training, the prayer page and the awakening page,
 * together with the cells and dialogs that go with them. Small helpers build the parts that
 * repeat, and since the pages call them while the module loads, they have to be declared first.
 * The skill cell is one view used in two ways: as the row of a list on the main page and nested
 * one by one on the awakening page. Most states of a page lie on top of each other with the later
 * ones hidden, so code that shows one has to hide its counterpart.
 */
import { FIRST_FALL } from '../../content/tables/fairy';
import { behind, effect, bar, btn, check, img, nested, rich, scaled, springy, txt } from '../kit/controls';
import { box, card, carrying, hbox, list, pile, row } from '../kit/groups';
import { MONEY, owned } from '../kit/owned';
import type { Piece } from '../kit/Piece';
import { oneOf, SAMPLE } from '../kit/samples';
import { stars, twinkles } from '../kit/stars';
import { close, dialog, page, title, view } from '../kit/templates';
import { ownedOf, shine } from '../kit/upgrade';

/**
 * Makes a picture take taps itself. The object is shared, and side() spreads it into a new one to
 * add a skin, which leaves the shared one as it is.
 */
const TAPS = { mouseEnabled: true };
/**
 * Serves only as the sample of the large fairy animations. Their real source is left empty and has
 * to be set when a page is used.
 */
const FAIRY = 'angel/jl15_4s.atlas';

/**
 * The value grows into what the caption leaves of 272. Two of these and the gap of 16 make 560,
 * exactly the inner width of the card on the main page: 608 less 24 on either side.
 */
const stat = (caption: string, member: string, sample: string): Piece =>
  row({ w: 272, h: 32 }, txt('', caption, {}), txt(member, '', { look: 'value', grow: 1, h: 30, sample }));

/** A price with its small picture, right above the button that takes it. */
const price = (kind: keyof typeof MONEY, member: string, sample: string, x: number): Piece =>
  hbox(
    '',
    { x, y: 986, h: 34, gap: 6, props: { centerX: x - 222 } },
    img('', MONEY[kind], { w: 30, h: 30 }),
    txt(member, '', { look: 'value', sample }),
  );

/**
 * Plate and text take the same 284 from x 178, which centres both on 320. The text comes second so
 * that it lies over the plate. Only the height on the page differs between the callers.
 */
const name = (member: string, y: number, sample: string): Piece =>
  pile(
    {},
    img('', 'plate', { x: 178, y, w: 284 }),
    txt(member, '', {
      x: 178,
      y,
      w: 284,
      h: 42,
      look: 'subHead',
      text: 'center',
      surface: 'night',
      sample,
    }),
  );

/** The guardian floats above her name; she hangs a little below the middle of her animation. */
const guardian = (y: number, scale: number): Piece =>
  pile(
    {},
    img('', 'glow', { x: 130, y: y + Math.round(scale * 8) - 190, w: 380, h: 380, props: { alpha: 0.7 } }),
    effect('m_ani_Fairy', '', {
      sample: FAIRY,
      x: 320,
      y,
      plays: true,
      props: { scaleX: scale, scaleY: scale },
    }),
  );

/**
 * guardian(392, 4) puts the top of the glow at 392 + 32 - 190 = 234 and so its middle at 424, a
 * little below the animation's own y. Each price follows its button: for x 16 the centerX is 16 -
 * 222 = -206, which is 114 on the page, the same as 16 + 196 / 2. Stars and twinkles need equal x,
 * y and step, or the twinkles miss their stars. The bar and its numbers share the middle line at
 * 939. Activate and evolve lie across the row of training buttons and start hidden, so that row
 * and its prices must go when either is shown.
 */
const main = page(
  'FairyMain',
  { menu: false, pad: 0, ground: 'fairy_bg1', groundMember: 'm_img_Bg' },
  guardian(392, 4),
  card(
    'paper',
    { x: 16, y: 772, w: 608, h: 204, gap: 4, pad: [16, 24, 18, 24] },
    row({ gap: 16 }, stat('攻击：+', 'm_txt_Attack', '12850'), stat('生命：+', 'm_txt_Hp', '1286540')),
    row({ gap: 16 }, stat('物防：+', 'm_txt_Defence', '9860'), stat('法防：+', 'm_txt_MagicDefence', '9860')),
    row(
      { h: 36 },
      txt('', '战斗力：', { look: 'subHead' }),
      txt('m_txt_Combat', '', { look: 'gold', grow: 1, h: 34, sample: '286540' }),
    ),
  ),
  bar('m_bar_Exp', 'progressTask', { x: 40, y: 926, w: 560, h: 26, sample: 0.62 }),
  txt('m_txt_ExpPoint', '', {
    x: 40,
    y: 924,
    w: 560,
    h: 30,
    size: 18,
    colour: '#ffffff',
    text: 'center',
    surface: 'picture',
    sample: '620/1000',
  }),
  img('m_img_Active', '', { name: 'Active', x: 140, y: 1010, w: 360, h: 104, hidden: true, props: TAPS }),
  box(
    '',
    { x: 536, y: 244, w: 84, h: 84, props: { mouseThrough: true } },
    springy(img('m_img_Pray', 'ui_grow/fa_pray.png', { name: 'Pray', x: 0, y: 0, w: 84, h: 84 })),
    behind(effect('m_ani_Pray', 'ue/ue32.atlas', { x: 42, y: 42, plays: true, hidden: true })),
  ),
  springy(img('m_img_Awaken', 'ui_grow/fa_awaken.png', { name: 'Awaken', x: 536, y: 342, w: 84, h: 84 })),
  list('m_list_Skill', 'FairySkillItem', { x: 20, y: 300, w: 76, h: 340, gap: 12, scroll: 'none' }),
  txt('m_txt_WingLv', '', {
    x: 200,
    y: 644,
    w: 240,
    look: 'value',
    text: 'center',
    surface: 'picture',
    sample: '12阶',
  }),
  name('m_txt_WingName', 596, '炽焰精灵'),
  stars('m_grp_Star', { x: 140, y: 678, step: 36 }),
  twinkles('m_grp_StarAni', { x: 140, y: 678, step: 36 }),
  btn('m_btn_Normal', '普通培养', { role: 'second', x: 16, y: 1026, w: 196 }),
  price('gold', 'm_txt_NormalNum', '12500', 16),
  btn('m_btn_High', '高级培养', { x: 222, y: 1026, w: 196 }),
  price('tear', 'm_txt_HighNum', '10', 222),
  shine('', 332, { x: 320, y: 1062, hidden: true }),
  btn('m_btn_Active', '激活', { role: 'wide', x: 154, y: 1026, hidden: true }),
  btn('m_btn_Evolution', '进化', { role: 'wide', x: 154, y: 1026, hidden: true }),
  btn('m_btn_OneKey', '一键培养', { role: 'second', x: 428, y: 1026, w: 196 }),
  owned(MONEY.gold, { member: 'm_txt_NumGold', sample: '12865400', x: 32, y: 722 }),
  owned(MONEY.diamond, { member: 'm_txt_NumDiamond', sample: '23580', x: 230, y: 722 }),
  owned(MONEY.tear, { member: 'm_txt_NumTears', sample: '1280', x: 428, y: 722 }),
  // In place of the bar.
  txt('m_txt_Max', '等级已达最大', {
    x: 120,
    y: 922,
    w: 400,
    look: 'head',
    text: 'center',
    surface: 'paper',
    hidden: true,
  }),
  effect('m_ani_Evolution', 'ue/ue128.atlas', { x: 320, y: 460, hidden: true }),
);

/** One of the two sides that a fairy is prayed for. */
const side = (place: 0 | 1, control: string, picture: string, level: string, sample: string): Piece =>
  pile(
    {},
    img('', '', {
      name: control,
      x: place * 250 + 12,
      y: 12,
      w: 210,
      h: 210,
      props: { skin: picture, ...TAPS },
    }),
    img('', 'plate', { x: place * 250 + 20, y: 186, w: 194, h: 40 }),
    txt(level, '', {
      x: place * 250 + 20,
      y: 186,
      w: 194,
      h: 40,
      look: 'small',
      colour: '#ffffff',
      text: 'center',
      surface: 'night',
      sample,
    }),
  );

/**
 * Also a pattern for the other samples, which replace '攻击' or '12.5' in it. replace() changes the
 * first match only and leaves the text as it was when there is none, so rewording this would
 * quietly make all those lines the same.
 */
const BONUS = '<span color="#775E41">攻击：</span><span color="#D38324">12.5%</span>';
/**
 * The default sample is the attack line. Callers pass a changed copy where a line stands for
 * another stat or for the next level.
 */
const bonus = (member: string, x: number, y: number, sample = BONUS): Piece =>
  rich(member, { x, y, w: 250, h: 30, size: 20, surface: 'paper', sample });

/**
 * In m_grp_Pray the second sign is 250 to the right of the first, at 262 instead of 12. The ring
 * starts at 0 around the first, 12 wider on each side, so moving it to x 250 frames the second.
 * The next level's lines count from their box, and 712 + 78 = 790 and 712 + 110 = 822 bring them
 * level with the current ones; move the box and they drift apart. The level in the warning comes
 * from FIRST_FALL, so the words follow the table. m_txt_LvMax overlaps the cost and m_txt_UpLvNeed
 * the button, and each starts hidden.
 */
const pray = page(
  'FairyPray',
  { menu: false, pad: 0, ground: 'fairy_bg1', groundMember: 'm_img_Bg' },
  guardian(344, 3.2),
  name('m_txt_Name', 226, '炽焰精灵'),
  box(
    'm_grp_Pray',
    { x: 78, y: 453, w: 484, h: 234, props: TAPS },
    side(0, 'Strength', 'ui_grow/pr_strength.png', 'm_txt_LeftLv', '力量祈愿 Lv.36'),
    side(1, 'Heart', 'ui_grow/pr_heart.png', 'm_txt_RightLv', '守护祈愿 Lv.28'),
    // Behind the signs, whose red dots hang over their edges.
    img('m_img_Select', 'ringRound', {
      x: 0,
      y: 0,
      w: 234,
      h: 240,
      props: { mouseEnabled: false, zOrder: -1 },
    }),
  ),
  img('', 'paper', { x: 16, y: 696, w: 608, h: 290 }),
  txt('m_txt_WingTitle', '', {
    x: 120,
    y: 708,
    w: 400,
    look: 'head',
    text: 'center',
    surface: 'paper',
    sample: '力量祈愿',
  }),
  txt('', '※提升精灵自身的属性', { x: 50, y: 714, w: 200, look: 'small', surface: 'paper' }),
  row(
    { x: 50, y: 752, w: 250, h: 32, surface: 'paper' },
    txt('', '当前等级：', { look: 'note' }),
    txt('m_txt_CurLv', '', { look: 'subHead', w: 130, sample: 'Lv.36' }),
  ),
  bonus('m_div_CurPorp1', 50, 790),
  bonus('m_div_CurPorp2', 50, 822, BONUS.replace('攻击', '物防')),
  box(
    'm_box_NextLv',
    { x: 302, y: 712, w: 314, h: 142, surface: 'paper' },
    txt('', `※${FIRST_FALL}级起失败可能降级`, { x: 88, y: 2, w: 200, look: 'small', text: 'right' }),
    img('', 'arrow', { x: 0, y: 70, w: 36, h: 40 }),
    row(
      { x: 58, y: 40, w: 256, h: 32 },
      txt('', '祈愿后等级：', { look: 'note' }),
      txt('m_txt_NextLv', '', { look: 'good', size: 24, w: 126, sample: 'Lv.37' }),
    ),
    bonus('m_div_NextPorp1', 58, 78, BONUS.replace('12.5', '13.0')),
    bonus('m_div_NextPorp2', 58, 110, BONUS.replace('攻击', '物防').replace('12.5', '13.0')),
  ),
  box(
    'm_grp_Need',
    { x: 36, y: 866, w: 568, h: 56, across: 'stretch', surface: 'paper' },
    img('', 'cost'),
    txt('', '祈愿消耗：', {
      x: 8,
      y: 0,
      w: 128,
      h: 56,
      look: 'note',
      colour: '#fff3d6',
      text: 'center',
      surface: 'night',
    }),
    img('', MONEY.tear, { x: 170, y: 8, w: 40, h: 40 }),
    txt('m_txt_NeedNum', '', { x: 222, y: 0, w: 200, h: 56, look: 'subHead', sample: '5' }),
  ),
  pile(
    { surface: 'paper' },
    check('m_ckb_UseDiamond', '当精灵之泪不足时，每个可用5钻代替', { x: 100, y: 930, w: 440 }),
  ),
  carrying(btn('m_btn_Pray', '祈愿', { x: 220, y: 1034 }), shine('', 200, { x: 100, y: 36 })),
  txt('m_txt_LvMax', '强化已达最高等级', {
    x: 120,
    y: 890,
    w: 400,
    look: 'head',
    text: 'center',
    surface: 'paper',
    hidden: true,
  }),
  txt('m_txt_SuccessRate', '', {
    x: 170,
    y: 992,
    w: 300,
    look: 'good',
    text: 'center',
    surface: 'picture',
    sample: '成功率：45.0%',
  }),
  txt('m_txt_UpLvNeed', '', {
    x: 120,
    y: 1048,
    w: 400,
    look: 'bad',
    text: 'center',
    surface: 'picture',
    hidden: true,
    sample: '精灵达到24阶后可继续祈愿',
  }),
  owned(MONEY.diamond, { member: 'm_txt_NumDiamond', sample: '23580', x: 24, y: 330 }),
  owned(MONEY.tear, { member: 'm_txt_NumTears', sample: '1280', x: 436, y: 330 }),
);

/**
 * Four lines with rising numbers, 1280, 1920, 2560 and 3200, so that the sample shows the full
 * height of the list. Both the current and the next bonus use it, hence the equal numbers on both
 * sides of the arrow.
 */
const LIST_BONUS = ['攻击', '生命', '物防', '法防']
  .map(
    (word, i) => `<span color="#775E41">${word}：</span><span color="#488dff">${1280 + i * 640}</span><br/>`,
  )
  .join('');

/**
 * Returns the two texts loose instead of in a group, because the callers spread them into an hbox
 * with a member name of its own. That name lets the whole line be hidden at once.
 */
const level = (caption: string, member: string, sample: string): Piece[] => [
  txt('', caption, { look: 'note', surface: 'paper' }),
  txt(member, '', { look: 'value', surface: 'paper', sample }),
];

/**
 * Nests the skill view by its name. The size of 76 by 76 repeats what that view declares, so
 * change both together.
 */
const skill = (member: string, x: number, y: number): Piece =>
  nested(member, 'FairySkillItem', { x, y, size: [76, 76] });

/**
 * Plate, glow, fighting power and fairy share the middle at x 384; the fairy gets there as 262 +
 * 122, because she counts from m_grp_Ani. The three skills at the right stand 88 apart, which is a
 * cell of 76 and a gap of 12. Before awakening, m_txt_Not lies where the current bonus is, and at
 * the highest level m_txt_Max lies where the next one is, so the bonus underneath has to be hidden
 * or emptied. m_txt_Cond likewise falls inside the cost strip, and the two buttons share one
 * place, with awaken hidden at first.
 */
const awaken = page(
  'FairyAwaken',
  { menu: false, pad: 0 },
  img('', 'well', { x: 16, y: 96, w: 608, h: 480 }),
  img('', 'glow', { x: 194, y: 170, w: 380, h: 380, props: { alpha: 0.5 } }),
  img('', 'plate', { x: 269, y: 112, w: 230 }),
  txt('m_txt_Name', '', {
    x: 269,
    y: 112,
    w: 230,
    h: 42,
    look: 'subHead',
    text: 'center',
    sample: '月光精灵',
  }),
  list('m_list_Fairy', 'FairyItem', { x: 28, y: 110, w: 206, h: 452, gap: 10, select: true }),
  txt('m_txt_Combat', '', { x: 240, y: 160, w: 288, look: 'gold', text: 'center', sample: '战斗力：128650' }),
  springy(
    img('m_img_Show', 'ui_grow/fa_show.png', { name: 'Show', x: 232, y: 476, w: 84, h: 84, props: TAPS }),
  ),
  box(
    'm_grp_Ani',
    { x: 262, y: 220, w: 260, h: 300, props: { mouseThrough: true } },
    // The widest wings just fit between the list and the skills.
    effect('m_ani_Fairy', '', {
      x: 122,
      y: 180,
      plays: true,
      sample: FAIRY,
      props: { scaleX: 1.26, scaleY: 1.26 },
    }),
  ),
  img('', 'paper', { x: 16, y: 588, w: 608, h: 220 }),
  txt('m_txt_Not', '尚未觉醒', {
    x: 48,
    y: 680,
    w: 220,
    look: 'head',
    surface: 'paper',
    text: 'center',
    hidden: true,
  }),
  hbox('m_grp_Cur', { x: 48, y: 602, h: 32 }, ...level('当前加成：', 'm_txt_CurLv', 'Lv.12')),
  rich('m_div_CurProp', { x: 48, y: 642, w: 225, h: 150, surface: 'paper', sample: LIST_BONUS }),
  txt('m_txt_Max', '已满级', {
    x: 348,
    y: 680,
    w: 250,
    look: 'head',
    text: 'center',
    surface: 'paper',
    hidden: true,
  }),
  img('m_img_Arrow', 'arrow', { x: 290, y: 680, w: 36, h: 40 }),
  hbox('m_grp_Next', { x: 360, y: 602, h: 32 }, ...level('下级加成：', 'm_txt_NextLv', 'Lv.13')),
  rich('m_div_NextProp', { x: 360, y: 642, w: 225, h: 150, surface: 'paper', sample: LIST_BONUS }),
  img('', 'paper', { x: 16, y: 818, w: 608, h: 104 }),
  rich('m_div_Inborn', {
    x: 136,
    y: 856,
    w: 470,
    h: 60,
    size: 20,
    surface: 'paper',
    sample:
      '<span color="#775E41">攻击加成：</span><span color="#ce7200">+2.5%</span><br/><span color="#775E41">下级提升至：</span><span color="#52A716">+3%</span>',
  }),
  skill('m_skill_Inborn', 40, 832),
  skill('m_skill_Item0', 534, 216),
  skill('m_skill_Item1', 534, 304),
  skill('m_skill_Item2', 534, 392),
  box(
    'm_grp_Cost',
    { x: 16, y: 934, w: 608, h: 60, surface: 'paper', across: 'stretch' },
    img('', 'cost'),
    txt('m_txt_CostTitle', '升级消耗：', {
      x: 8,
      y: 0,
      w: 128,
      h: 60,
      look: 'note',
      colour: '#fff3d6',
      text: 'center',
      surface: 'night',
    }),
    hbox(
      '',
      { x: 170, y: 12, h: 36, gap: 6 },
      scaled('m_img_Cost', 30, { sample: 'ui_item/item_000511.png' }),
      txt('m_txt_CostName', '', { sample: '精灵结晶' }),
      ownedOf('m_txt_CostHave', 'm_txt_CostNeed', { slash: true }),
    ),
  ),
  txt('m_txt_Cond', '', {
    x: 60,
    y: 944,
    w: 520,
    h: 40,
    look: 'bad',
    text: 'center',
    hidden: true,
    sample: '需要星辰精灵达到10级',
  }),
  btn('m_btn_Awaken', '觉醒', { x: 220, y: 1022, hidden: true }),
  btn('m_btn_Upgrade', '升级', { x: 220, y: 1022 }),
);

/**
 * Row of the list on the awakening page, which finds it by this name. The mark of the selected row
 * covers the whole picture, comes last to lie on top, and starts hidden. The picture has only
 * samples here, built from five ids, so the real one has to be set for each row.
 */
const fairyCell = view(
  'FairyItem',
  { w: 180, h: 90 },
  img('m_Img_Icon', '', {
    x: 0,
    y: 0,
    w: 180,
    h: 88,
    sample: oneOf(...[11, 12, 13, 14, 15].map((id) => `ui_grow/fa_ico_${id}.png`)),
    props: TAPS,
  }),
  txt('m_txt_Name', '', {
    x: 84,
    y: 28,
    w: 88,
    h: 32,
    look: 'subHead',
    text: 'center',
    surface: 'picture',
    sample: '晨曦',
  }),
  img('m_Img_Select', 'ui_grow/fa_select.png', { x: 0, y: 0, w: 180, h: 88, hidden: true }),
);

/**
 * The icon is inset by 6 on each side, 6 + 64 + 6 = 76, which leaves the border visible around it.
 * The animation stands at 38, 38, the middle of the cell. Taps and the name 'Skill' belong to the
 * group and not to the pictures, so changing a picture does not affect them.
 */
const skillCell = view(
  'FairySkillItem',
  { w: 76, h: 76 },
  box(
    'm_grp_Skill',
    { name: 'Skill', x: 0, y: 0, w: 76, h: 76, props: TAPS },
    img('', '', { x: 0, y: 0, w: 76, h: 76, props: { skin: SAMPLE.border } }),
    img('m_img_Skill', '', { x: 6, y: 6, w: 64, h: 64, sample: SAMPLE.skill }),
    effect('m_ani_Skill', 'ue/ue132.atlas', { x: 38, y: 38, plays: true, light: true, hidden: true }),
  ),
);

/**
 * Shows the same border and icon larger than in the cell: 100 and 80, with an inset of 10. The
 * description starts at the top of its 170 high area and wraps, so short and long texts begin
 * level with the icon. It ends at 152 + 336 = 488, as does the condition below it, 32 + 456.
 */
const skillInfo = dialog(
  'FairySkillInfo',
  { w: 520, h: 330, across: 'start', pad: 0 },
  title('m_txt_Title', '', { sample: '月光庇护' }),
  img('m_img_Border', '', { x: 32, y: 70, w: 100, h: 100, sample: SAMPLE.border }),
  img('m_Img_Skill', '', { x: 42, y: 80, w: 80, h: 80, sample: SAMPLE.skill }),
  txt('m_txt_Info', '', {
    x: 152,
    y: 70,
    w: 336,
    h: 170,
    wrap: true,
    props: { valign: 'top' },
    sample: '每次攻击有12%的几率召唤月光，治疗生命最低的伙伴，持续2回合。',
  }),
  txt('m_txt_Cond', '', {
    x: 32,
    y: 262,
    w: 456,
    look: 'bad',
    text: 'center',
    sample: '祈愿总等级达到30级解锁',
  }),
  close(),
);

/**
 * What the explanations under the two kinds of training share. A caller that differs has to set
 * its value after the spread: the first note turns wrapping off that way to stay on its single
 * line of 30.
 */
const NOTE = { x: 80, w: 460, look: 'small', wrap: true, surface: 'paper' } as const;

/**
 * Each kind of training is followed by its own note, with the notes at 122 and 206 below the
 * checkboxes at 80 and 164. The second note is 54 high and ends at 260, just above the diamond
 * checkbox at 266, so a longer text there needs the parts below it moved. The cost line has one
 * picture and one number for both kinds, so both have to be set again when the choice changes. The
 * lower panel sets the current rank and stars against the target and the diamonds needed.
 */
const train = dialog(
  'FairyTrain',
  { pad: 0, h: 720 },
  title('m_txt_Title', '一键培养'),
  img('', 'paper', { x: 24, y: 62, w: 532, h: 316 }),
  pile(
    { surface: 'paper' },
    check('m_ckb_Common', 'Ⅰ 普通培养', { x: 44, y: 80 }),
    check('m_ckb_Advanced', 'Ⅱ 高级培养', { x: 44, y: 164 }),
  ),
  txt('', '※金币不足升阶时,将消耗拥有的最大金币数量', { ...NOTE, y: 122, h: 30, wrap: false }),
  hbox(
    '',
    { x: 48, y: 326, h: 36, gap: 10 },
    txt('', '培养消耗', { look: 'note', surface: 'paper' }),
    img('m_img_Item', '', { w: 34, h: 34, sample: MONEY.tear }),
    txt('m_txt_ItemNeed', '', { look: 'subHead', surface: 'paper', sample: '1280' }),
  ),
  pile({ surface: 'paper' }, check('m_ckb_UseDiamond', '※当精灵之泪不足时,使用钻石替代', { x: 80, y: 266 })),
  txt('', '※消耗精灵之泪进行培养,当精灵之泪不足升阶时,将消耗精灵之泪拥有的最大数量', {
    ...NOTE,
    y: 206,
    h: 54,
  }),
  img('', 'night', { x: 24, y: 390, w: 532, h: 120 }),
  txt('m_txt_CurLv', '', { x: 48, y: 404, w: 200, h: 36, look: 'subHead', sample: '当前：12阶' }),
  txt('m_txt_CurStar', '', { x: 48, y: 444, w: 200, h: 34, look: 'note', sample: '6星' }),
  img('', 'arrow', { x: 262, y: 424, w: 40, h: 44 }),
  txt('m_txt_NextLv', '', { x: 330, y: 404, w: 210, h: 36, look: 'good', size: 24, sample: '13阶' }),
  txt('m_txt_DiamondNeed', '', { x: 330, y: 444, w: 210, h: 34, look: 'note', sample: '需要钻石：1250' }),
  txt('', '※由于培养时会产生暴击,因此显示的资源需求皆为估算\n请准备充足资源,否则会消耗当前最大资源用于升阶', {
    x: 24,
    y: 524,
    w: 532,
    h: 56,
    look: 'small',
    text: 'center',
    wrap: true,
  }),
  btn('', '开始培养', { name: 'Train', x: 190, y: 608 }),
  close(),
);

/**
 * The two cells have to be in this array along with the pages, which refer to 'FairyItem' and
 * 'FairySkillItem' by name only. Renaming either view means changing those strings in the lists
 * and in skill() as well.
 */
export const fairy = [main, pray, awaken, fairyCell, skillCell, skillInfo, train];
