/*
 * Declares the pages on which another player's heroes are looked at. Most of the drawing comes
 * from ./hero/role and ./devilArms, so a change there alters these pages too; what is added here
 * is mainly placing and the page names under 'otherPlayer/'. The pages for crystal, worn piece and
 * contract each hold one content group and the shared line nothing, which begins hidden for the
 * case that there is nothing to show. TOP, CONTENT, FLOOR and ARMS carry the offsets that keep the
 * parts aligned.
 */
import { btn, img, item, nested, txt } from '../kit/controls';
import { box, carrying, hbox, list, panel, vbox } from '../kit/groups';
import type { Piece } from '../kit/Piece';
import { oneOf } from '../kit/samples';
import { crystalOnStage, onStage, stage } from '../kit/stage';
import { page, view } from '../kit/templates';
import { chosenAffixes } from './devilArms/affixes';
import {
  armsGround,
  armsList,
  armsLevel,
  armsPicture,
  armsSkill,
  armsStar,
  armsTwinkles,
  armsValues,
  experience,
  TEN,
} from './devilArms/devil';
import {
  abyssStage,
  contract,
  contractFacts,
  gains,
  heroGear,
  heroName,
  heroWindow,
  propertySheet,
} from './hero/role';

const TAPS = { mouseEnabled: true };

/** Pages under the bar with the other player's heroes begin here. */
const TOP = 228;

const SKILLS = oneOf(...[201, 202, 203, 204, 205].map((skill) => `ui_skill/skill_${skill}.png`));

/**
 * Member names end in the place, 0 to 3, as the hero bar maps this over four slots.
 */
const heroSlot = (place: number): Piece => {
  const slot = nested(`m_heroItem${place}`, 'HeroItem', { size: [84, 84] });
  // Copies piece and control instead of writing to what nested returned, and swaps only the
  // runtime class, so the layout 'HeroItem' stays the same while other code drives it. The
  // exclamation mark only quiets the compiler: without a control the spread would add nothing, and
  // the slot would be left with a runtime alone.
  return { ...slot, control: { ...slot.control!, runtime: 'runtime.HeroItemOther' } };
};

/** The hero bar without the buttons for the own heroes. */
const heroBar = view(
  'otherPlayer/HeroMenuOther',
  { w: 640, h: 165, surface: 'night', root: { visible: false, top: 60 } },
  img('', 'heroBar', { x: 0, y: 0, props: TAPS }),
  txt('m_txt_Combat', '', {
    x: 300,
    y: 24,
    w: 324,
    h: 34,
    look: 'gold',
    text: 'right',
    sample: '战斗力  1286540',
  }),
  txt('m_txt_Name', '', { x: 18, y: 24, w: 280, look: 'subHead', sample: '绯音' }),
  hbox('', { x: 16, y: 62, gap: 12, props: TAPS }, ...[0, 1, 2, 3].map(heroSlot)),
);

/**
 * Three buttons of 196 stand 206 apart, from 16 to 624, leaving gaps of 10. The hero's window is
 * spread first, so name, gear and buttons are drawn over it.
 */
const hub = page(
  'otherPlayer/RoleMainOther',
  { pad: 0, menu: false },
  ...heroWindow,
  ...heroName,
  ...heroGear('Tring'),
  contract,
  img('', 'toolProperties', { name: 'RoleProperty', x: 418, y: 264, props: TAPS }),
  btn('', '技能', { name: 'Skill', role: 'second', x: 16, y: 960, w: 196 }),
  btn('m_btn_Abyss', '深渊', { role: 'second', x: 222, y: 960, w: 196 }),
  btn('m_btn_DevilArms', '魔王', { role: 'second', x: 428, y: 960, w: 196 }),
);

const WIDE = 608;
/**
 * Starts at 228 + 8 = 236. The hero bar reaches down to 60 + 165 = 225, so a taller bar needs a
 * larger TOP. Each page adds its own height.
 */
const CONTENT = { x: 16, y: TOP + 8, w: WIDE } as const;

/**
 * One piece used by three pages. It stands beside the content group and not inside it, so it can
 * be shown while that group is hidden.
 */
const nothing = txt('m_txt_Empty', '空空如也，干净如斯', {
  x: 16,
  y: 560,
  w: WIDE,
  look: 'subHead',
  text: 'center',
  hidden: true,
});

/**
 * Where things stand, measured inside the content group: on the page that is 236 + 272 = 508. The
 * stage and the piece on it both use it, so they move together; 304 beside it is half of WIDE.
 */
const FLOOR = 272;

/** A worn piece on its stage, under its name. */
const shown = (name: string, ...piece: Piece[]): Piece[] => [
  img('', 'well', { x: 0, y: 0, w: WIDE, h: 300 }),
  ...stage(304, FLOOR, 330),
  img('', 'plate', { x: 142, y: 14, w: 324 }),
  ...piece,
  txt('m_txt_Name', '', {
    x: 142,
    y: 14,
    w: 324,
    h: 42,
    look: 'subHead',
    colour: '#ffe9ae',
    text: 'center',
    sample: name,
  }),
];

/**
 * The well ends at 300 and the paper runs from 312 to 512, inside the group's 520.
 */
const crystal = page(
  'otherPlayer/EquipBreakOther',
  { pad: 0, menu: false },
  box(
    'm_grp_Info',
    { ...CONTENT, h: 520 },
    ...shown('复苏结晶·五阶', crystalOnStage('m_item_Rune', 304, FLOOR)),
    img('', 'paper', { x: 0, y: 312, w: WIDE, h: 200 }),
    txt('m_txt_Info', '', {
      x: 40,
      y: 330,
      w: 528,
      h: 164,
      text: 'center',
      wrap: true,
      surface: 'paper',
      sample: '倒下时有12%的几率立即复活，并恢复30%的生命。\n每场战斗最多触发一次。',
    }),
  ),
  nothing,
);

/**
 * Inside shown the word piece means its own rest parameter, not this page. The vbox in the panel
 * begins empty and takes the lines about the item; it is 20 narrower than the panel around it. A
 * height changed here has to be followed by the paper: 312 + 556 = 868.
 */
const piece = page(
  'otherPlayer/EquipDetailOther',
  { pad: 0, menu: false },
  box(
    'm_grp_Info',
    { ...CONTENT, h: 868 },
    ...shown(
      '炽月长剑',
      onStage('m_img_Piece', '', 304, FLOOR + 4, [180, 180], 'ui_item/piece_111022.png'),
      item('m_item_Equip', { x: 20, y: 16, scale: 0.84 }),
    ),
    img('', 'paper', { x: 0, y: 312, w: WIDE, h: 556 }),
    panel(
      'm_pan_Info',
      { x: 40, y: 332, w: 548, h: 516, surface: 'paper' },
      vbox('m_vbox_Info', { w: 528, gap: 8 }),
    ),
  ),
  nothing,
);

const abyss = page(
  'otherPlayer/RoleAbyssOther',
  { pad: 0, menu: false },
  ...abyssStage,
  box(
    'm_grp_Info1',
    { x: 16, y: 704, w: WIDE, h: 236, surface: 'paper' },
    img('', 'paper', { x: 0, y: 0, w: WIDE, h: 236 }),
    gains(
      'm_grp_CurProp',
      txt('m_txt_CurTitle', '当前属性', { look: 'value', w: 250 }),
      'm_div_CurProp',
      -134,
    ),
  ),
);

/**
 * The shared facts fill the upper part. Below them m_grp_StarProp begins empty at 436 and has room
 * for 160, ending at 596 of the 608.
 */
const contractPage = page(
  'otherPlayer/RoleContractOther',
  { pad: 0, menu: false },
  box(
    'm_grp_Content',
    { ...CONTENT, h: 608, props: TAPS, surface: 'paper' },
    ...contractFacts,
    txt('', '升星属性', { x: 24, y: 398, w: 270, look: 'value' }),
    box('m_grp_StarProp', { x: 24, y: 436, w: 560, h: 160 }),
  ),
  nothing,
);

/** The stage of the devil arms begins this far down. */
const ARMS = 188;

/**
 * Nearly every height is counted from ARMS, so the whole stage can be moved with one number; the
 * list at 100 and the full-screen ground box keep their places. The star row and the twinkles both
 * use ARMS + 500 = 688 and must stay equal, or the twinkles miss the stars. The ground box lets
 * touches through where it has nothing to catch them. The arrow function around armsStar keeps the
 * index and the array that map also passes from arriving as further arguments.
 */
const devilArms = page(
  'otherPlayer/DevilArmsOther',
  { pad: 0, menu: false },
  box('', { name: 'item0', x: 0, y: 0, w: 640, h: 1136, props: { mouseThrough: true } }, ...armsGround(ARMS)),
  chosenAffixes('m_grp_Affix', ARMS - 8),
  armsPicture(ARMS, false),
  armsLevel(ARMS),
  txt('m_txt_AffixMaxNum', '', { x: 440, y: ARMS + 110, w: 176, h: 34, sample: '词缀：5/8' }),
  armsValues(ARMS),
  txt('m_txt_Energy', '', {
    x: 190,
    y: ARMS + 430,
    w: 260,
    h: 34,
    look: 'value',
    text: 'center',
    sample: '魔王能量：12860',
  }),
  hbox('m_grp_Star', { x: 50, y: ARMS + 500, h: 44, gap: 11 }, ...TEN.map((place) => armsStar(place))),
  armsTwinkles(ARMS + 500),
  ...experience(ARMS + 560),
  img('', 'paper', { x: 16, y: ARMS + 608, w: WIDE, h: 150 }),
  carrying(
    img('', 'skillSlot', { x: 36, y: ARMS + 636, w: 92, h: 96 }),
    img('m_img_Skill', '', { x: 14, y: 12, w: 64, h: 64, sample: 'ui_skill/skill_101.png' }),
  ),
  armsSkill(ARMS + 634),
  armsList(100, 'AgeArmsItemOther'),
);

/** What others see of a player's heroes: the pages of the own ones, with nothing to press. */
export const otherPlayer = [
  heroBar,
  hub,
  propertySheet('otherPlayer/RolePropertyOther'),
  crystal,
  piece,
  abyss,
  contractPage,
  devilArms,

  page(
    'otherPlayer/RoleSkillOther',
    { pad: [TOP, 16, 24, 16], menu: false },
    list('m_list_Skill', 'RoleSkillItemOther', { w: 562, grow: 1 }),
  ),

  view(
    'otherPlayer/RoleSkillItemOther',
    { w: 550, h: 130, surface: 'paper' },
    img('m_img_Bg1', 'paper', { x: 0, y: 0, w: 550, h: 130 }),
    img('m_img_Bg2', 'ui_right/ta_bg1.png', {
      x: 0,
      y: 0,
      w: 550,
      h: 130,
      props: { sizeGrid: '20,20,20,20' },
    }),
    carrying(
      img('', 'skillSlot', { x: 16, y: 18, w: 86, h: 90 }),
      img('m_img_Icon', '', { x: 13, y: 11, w: 60, h: 60, sample: SKILLS }),
    ),
    img('', 'plate', { x: 112, y: 12, w: 412, h: 36 }),
    txt('m_txt_Name', '', {
      x: 118,
      y: 12,
      w: 400,
      h: 36,
      colour: '#ffe9ae',
      text: 'center',
      surface: 'night',
      sample: '冰晶刺 Lv80',
    }),
    txt('m_txt_Info', '', {
      x: 116,
      y: 52,
      w: 408,
      h: 70,
      look: 'small',
      wrap: true,
      sample: '冰晶从地面刺出，造成240%的攻击伤害，冷却7秒。',
    }),
  ),
];
