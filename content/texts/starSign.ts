import { tint, type Texts } from './text';

/** Star spirits and the star souls in their trays. */
export const stars: Texts = {
  169: ['digits', '零,一,二,三,四,五,六,七,八,九,十'],
  172: ['layer', '第%s层'],
  173: ['chooseSoulFirst', '先选一颗星魂吧'],
  174: ['firstSoulKind', '修罗星魂'],
  175: '泰坦星魂',
  176: '寂灭星魂',
  177: '圣壁星魂',
  2010: ['starContracts', '星灵契约'],
  2011: ['starPlaces', '第一契约_第二契约_第三契约_第四契约_第五契约_第六契约'],
  2012: ['starPlaceFree', '点击可签订新的契约'],
  2016: ['starSkill', '技能：'],
  2017: ['starStory', '传说：'],
  2078: ['starSkillTitle', '星灵技能（%s）'],
  2079: ['soulHeading', `${tint()}<br>`],
  4035: ['soulsAllowed', '可以放入：'],
};
