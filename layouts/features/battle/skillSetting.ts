/*
 * Lays out one form page with a choice among five fighters, a field for skills and a field for
 * properties, each field followed by its own confirm button. The two reset buttons share the row
 * of the property field. A paper card with the notes grows into whatever height is left below.
 */
import { btn, input, txt } from '../../kit/controls';
import { card, panel, radios, row } from '../../kit/groups';
import { page } from '../../kit/templates';

/**
 * Shared by headings, fields, button rows and card so that their edges line up; the note in the
 * card stays narrower, at 520.
 */
const FORM = 580;
const HINT = '点击此处输入......';

/** Tries out skills and properties of any fighter. */
export const skillSetting = [
  page(
    'SkillSet',
    { menu: false },
    radios('m_radio_Type', ['友方', '敌人1', '敌人2', '敌人3', '敌人4'], {
      name: 'Type',
      props: { mouseEnabled: true },
    }),
    txt('', '技能', { w: FORM, look: 'subHead' }),
    input('m_txt_Skill', { name: 'Skill', hint: HINT, lines: 3, w: FORM, h: 120 }),
    row({ w: FORM, gap: 16, along: 'end' }, btn('m_btn_Skillset', '确定', { role: 'go', order: 1 })),
    txt('', '属性', { w: FORM, look: 'subHead' }),
    input('m_txt_Prop', { name: 'Prop', hint: HINT, lines: 3, w: FORM, h: 120 }),
    row(
      { w: FORM, gap: 16, along: 'end' },
      btn('', '确定', { name: 'Propset', role: 'small', order: 1 }),
      btn('', '重置属性', { name: 'Propreset', role: 'small' }),
      btn('', '重置技能', { name: 'Skillreset', role: 'small' }),
    ),
    card(
      'paper',
      { w: FORM, grow: 1 },
      panel(
        'm_pan_Des',
        { grow: 1 },
        txt('m_txt_Des', '', {
          x: 0,
          y: 0,
          w: 520,
          look: 'note',
          wrap: true,
          sample: '每行一个技能：编号,等级\n每行一个属性：编号,数值',
        }),
      ),
    ),
  ),
];
