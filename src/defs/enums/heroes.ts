// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** Properties of heroes and of all other roles, the indexes of their property lists. */
export const heroPropKey = {
  maxHp: 1, // 生命: maximum hit points
  maxHpScale: 2, // 基础生命加成: base bonus on hit points
  attack: 3, // 攻击: attack
  attackScale: 4, // 基础攻击加成: base bonus on attack
  defence: 5, // 物防: physical defence
  defenceScale: 6, // 基础物防加成: base bonus on physical defence
  magicDefence: 7, // 法防: magic defence
  magicDefenceScale: 8, // 基础法防加成: base bonus on magic defence
  hit: 9, // 命中: hit
  hitScale: 10, // 基础命中加成: base bonus on hit
  dodge: 11, // 闪避: dodge
  dodgeScale: 12, // 基础闪避加成: base bonus on dodge
  critical: 13, // 暴击: critical
  criticalScale: 14, // 基础暴击加成: base bonus on critical
  disCritical: 15, // 抗暴: critical resistance
  disCriticalScale: 16, // 基础抗暴加成: base bonus on critical resistance
  luckyValue: 17, // 幸运: luck
  luckyValueScale: 18, // 幸运: bonus on luck
  moveSpeed: 19, // 移动速度: movement speed
  moveSpeedScale: 20, // 移动速度加成: bonus on movement speed
  attackInterval: 21, // 攻击频率: attack frequency
  attackIntervalScale: 22, // 攻击频率加成: bonus on attack frequency
  damageIncrease: 23, // 伤害加深: damage increase
  damageDecrease: 24, // 伤害减免: damage reduction
  benumbPro: 25, // 麻痹: paralysis chance
  disBenumbPro: 26, // 抗麻痹: paralysis resistance
  poisoningRecoveryProb: 27, // 未知: poisoning recovery chance; no code reads it
  benumbProSpan: 28, // 麻痹时长: paralysis duration
  reviveCount: 29, // 复活次数: revivals
  reviveHPScale: 30, // 复活HP%: hit points after revival
  maxHp2: 31, // 护盾: shield, as a share of maximum hit points
  disMaxHp2: 32, // 复活无敌时间: invincibility time after revival
  maxHpTemp: 33, // 生命: flat addition to hit points
  attackTemp: 34, // 攻击: flat addition to attack
  defenceTemp: 35, // 物防: flat addition to physical defence
  magicDefenceTemp: 36, // 法防: flat addition to magic defence
  hitTemp: 37, // 命中: flat addition to hit
  dodgeTemp: 38, // 闪避: flat addition to dodge
  criticalTemp: 39, // 暴击: flat addition to critical
  disCriticalTemp: 40, // 抗暴: flat addition to critical resistance
  luckyValueTemp: 41, // 幸运值: flat addition to luck
  moveSpeedTemp: 42, // 移动速度: flat addition to movement speed
  attackIntervalTemp: 43, // 攻击频率: flat addition to attack frequency
  damageIncreaseTemp: 44, // 伤害加深: additional damage increase
  damageDecreaseTemp: 45, // 伤害减免: additional damage reduction
  penetrate: 46, // 护盾穿透: shield penetration
  fantan: 47, // 反弹: damage reflection
  moveSpeedOBuff: 48, // 移动速度: second bonus on movement speed
  maxHpScale2: 49, // 生命加成: second bonus on hit points
  attackScale2: 50, // 攻击加成: second bonus on attack
  defenceScale2: 51, // 物防加成: second bonus on physical defence
  magicDefenceScale2: 52, // 法防加成: second bonus on magic defence
  hitScale2: 53, // 命中加成: second bonus on hit
  dodgeScale2: 54, // 闪避加成: second bonus on dodge
  criticalScale2: 55, // 暴击加成: second bonus on critical
  disCriticalScale2: 56, // 抗暴加成: second bonus on critical resistance
  dodgeAddHp: 57, // 闪避回血: healing on dodge
  criticalHurt: 58, // 暴击伤害: critical damage
  deathBlow: 59, // 致命一击: fatal-blow chance
  criticalDecreaseTemp: 60, // 暴伤减免: critical damage reduction
  deathHurt: 61, // 致命伤害: fatal-blow damage
} as const;
export type HeroProp = MemberOf<typeof heroPropKey>;

/** Jobs of the heroes, the first digit of a hero's template id. */
export const heroJobKey = {
  zs: 1, // 剑士: swordsman
  fs: 2, // 法师: mage
  ds: 3, // 射手: archer
  ys: 4, // 骑士: knight
} as const;
export type HeroJob = MemberOf<typeof heroJobKey>;

/** Kinds of guardian spirit training. */
export const wingFosTypeKey = {
  comFoster: 1, // common training
  advFoster: 2, // advanced training
} as const;
export type WingFosType = MemberOf<typeof wingFosTypeKey>;

/** Sides of a guardian spirit's prayer, each with a level of its own. */
export const wingStrengthKey = {
  left: 1, // left side
  right: 2, // right side
} as const;
export type WingStrength = MemberOf<typeof wingStrengthKey>;

/** Extra infusions of the team rating. */
export const extraInfuseTypeKey = {
  genuineQi: 1, // rating experience
  diamond: 2, // rating with diamonds
} as const;
export type ExtraInfuseType = MemberOf<typeof extraInfuseTypeKey>;

/** Entries of the growth menu. */
export const practiceTypeKey = {
  medal: 0, // medals
  heart: 1, // star spirit contract
  gift: 2, // pets
  rebirth: 3, // team rating
  wing: 4, // guardian spirits
  lotus: 5, // maid cafe
  role: 6, // characters
  magister: 7, // magic academy
} as const;
export type PracticeType = MemberOf<typeof practiceTypeKey>;

/** Effects of pet skills. */
export const talismanSkillTypeKey = {
  property: 1, // attributes
  cure: 2, // bonus to healing received
  exp: 3, // experience gain bonus
  genuineQi: 4, // faster star dust regeneration
  callBoss: 5, // summons a companion
  replaceSkill: 6, // replaces a skill
  gold: 7, // gold gain bonus
} as const;
export type TalismanSkillType = MemberOf<typeof talismanSkillTypeKey>;

/** Magic books of a hero. */
export const magicBookTypeKey = {
  power: 1, // book of strength
  physique: 2, // book of the body
  defense: 3, // book of defence
  luck: 4, // book of luck
  skill: 5, // book of skill
} as const;
export type MagicBookType = MemberOf<typeof magicBookTypeKey>;

/** Kinds of star souls. */
export const starSoulTypeKey = {
  xiuLuo: 1, // 修罗星魂: asura star soul
  taiTan: 2, // 泰坦星魂: titan star soul
  jiMie: 3, // 寂灭星魂: oblivion star soul
  shengBi: 4, // 圣壁星魂: holy wall star soul
} as const;
export type StarSoulType = MemberOf<typeof starSoulTypeKey>;
