import { img, txt } from '../kit/controls';
import { carrying, list } from '../kit/groups';
import { oneOf } from '../kit/samples';
import { page, view } from '../kit/templates';

/** Pages under the bar with the other player's heroes begin here. */
const TOP = 228;

const SKILLS = oneOf(...[201, 202, 203, 204, 205].map((skill) => `ui_skill/skill_${skill}.png`));

/** What others see of a player's heroes: the pages of the own ones, with nothing to press. */
export const otherPlayer = [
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
