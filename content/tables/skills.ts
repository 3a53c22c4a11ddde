import { HEROES, jobOf, type Job } from '../../art/cast';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { buff } from './buffs';
import type { Tables } from './table';
import { say } from './words';

type Row = NamedRow<'t_skill'>;

/** Whom a skill looks for. */
export const aim = {
  one: 0,
  self: 1,
  wounded: 2,
  around: 3,
  all: 4,
  friends: 5,
  sector: 7,
} as const;

interface Skill {
  name: string;
  /** Places: worth in percent and seconds until it is ready again, or the worth of each buff and the seconds. */
  desc: string;
  /** Seconds between two casts. */
  every: number;
  /** Cells. */
  reach: number;
  aim: keyof typeof aim;
  /** Attack in percent; a level adds a hundredth of it, or `HEALING_GROWTH` of that. Positive heals. */
  worth: number;
  more: More;
}

interface More {
  /** Cells around the target. */
  area?: number;
  buffs?: readonly (keyof typeof buff)[];
  magic?: boolean;
  shake?: boolean;
  dash?: number;
  /** Effects at the caster, at the target, and on the way. The blows of each job burst in a colour of its own. */
  cast?: number;
  hit?: number;
  fly?: number;
}

type Kind = (
  name: string,
  desc: string,
  every: number,
  reach: number,
  aim: Skill['aim'],
  worth: number,
  more?: More,
) => Skill;

const hurts: Kind = (name, desc, every, reach, aim, worth, more = {}) => ({
  name,
  desc: `${desc}，造成%s%的攻击伤害，冷却%s秒。`,
  every,
  reach,
  aim,
  worth: -worth,
  more,
});

/** Skills that help change hit points only with `strike`. */
const heals: Kind = (name, desc, every, reach, aim, worth, more = {}) => ({
  name,
  desc: `${desc}，恢复%s%攻击的生命，冷却%s秒。`,
  every,
  reach,
  aim,
  worth,
  more: { magic: true, hit: 221, buffs: ['strike'], ...more },
});

/** Helps with buffs alone. */
const helps = (name: string, desc: string, every: number, aim: Skill['aim'], more: More): Skill => ({
  name,
  desc: `${desc}%s%，冷却%s秒。`,
  every,
  reach: 6,
  aim,
  worth: 0,
  more: { area: 6, magic: true, ...more },
});

const PERCENT = 100;

/** Whatever is ready goes in the order of priority, so normal attacks have the lowest. */
function row(id: number, priority: number, skill: Skill, icon = id, step = skill.worth): Row {
  const { name, desc, every, reach, worth, more } = skill;
  return {
    id,
    name: say(name),
    desc: say(desc),
    effect: worth < 0 ? undefined : 1,
    cd: Math.round(every * 100),
    attackDistance: reach,
    priority,
    targetType: aim[skill.aim],
    effectRadius: more.area,
    damage: worth * PERCENT,
    damageScaleA: step,
    buffID: more.buffs?.map((key) => buff[key]).join(','),
    casterPositionType: more.dash,
    shockFrame: more.shake ? 1 : undefined,
    castAction: more.magic ? 1 : undefined,
    casterEffect: more.cast,
    targetEffect: more.hit,
    flyEffect: more.fly,
    icon,
    skillType: 0,
  };
}

/**
 * The five skills of a job in the order of their places; the first is the normal attack. Heroes go as near as their
 * ready skills ask for, so those who shoot can do so again as soon as they have moved.
 */
const JOBS: Record<Job, readonly Skill[]> = {
  1: [
    hurts('余烬斩', '挥剑斩向敌人', 1, 1.7, 'one', 100, { cast: 303, hit: 256 }),
    hurts('旋风剑', '转身横扫身边所有敌人', 6, 2, 'all', 140, { cast: 303, hit: 256 }),
    helps('战吼', '鼓舞全队，攻击提高', 16, 'friends', { buffs: ['valour'], cast: 222 }),
    hurts('裂地击', '重剑砸地，震伤周围的敌人', 9, 2, 'around', 220, { area: 2.5, shake: true, hit: 217 }),
    hurts('陨星剑', '召来一颗燃烧的星', 14, 3, 'around', 420, { area: 3, magic: true, cast: 7, hit: 214 }),
  ],
  2: [
    hurts('火花弹', '掷出一团火花', 0.6, 6, 'one', 88, { fly: 233, hit: 205 }),
    hurts('冰晶刺', '冰晶从地面刺出', 7, 6, 'around', 150, { area: 2.5, magic: true, cast: 223, hit: 212 }),
    heals('月光疗愈', '月光治愈受伤最重的同伴', 24, 8, 'wounded', 110),
    hurts('雷暴', '雷电在敌群中跳跃', 10, 7, 'around', 230, { area: 3, magic: true, cast: 224, hit: 213 }),
    hurts('流星雨', '让整片夜空落下来', 15, 7, 'around', 400, { area: 4, magic: true, cast: 224, hit: 214 }),
  ],
  3: [
    hurts('疾风箭', '射出一支快箭', 0.6, 7, 'one', 80, { fly: 231, hit: 208 }),
    hurts('三重矢', '一弓三箭，射中前方的敌人', 6, 7, 'sector', 135, { hit: 208 }),
    helps('鹰眼', '看清破绽，自己的暴击提高', 15, 'self', { buffs: ['eagle'], cast: 225 }),
    hurts('毒藤箭', '箭落之处长出毒藤', 9, 7, 'around', 210, { area: 2.5, fly: 231, hit: 215 }),
    hurts('风暴箭雨', '箭雨乘着旋风落下', 14, 8, 'around', 390, {
      area: 3.5,
      magic: true,
      cast: 225,
      hit: 216,
    }),
  ],
  4: [
    hurts('突刺', '挺枪直刺', 1.1, 2, 'one', 100, { hit: 206 }),
    hurts('盾牌冲撞', '举盾撞开前方的敌人', 7, 2, 'sector', 150, { dash: 60, hit: 206 }),
    helps('守护誓言', '为全队竖起光盾，所受伤害减少', 15, 'friends', { buffs: ['oath'], cast: 222 }),
    hurts('圣光裁决', '圣光从天而降', 10, 2, 'around', 210, { area: 2.5, magic: true, hit: 218 }),
    hurts('王者冲锋', '踏着大地的回声冲锋', 14, 3, 'around', 380, {
      area: 3,
      dash: 90,
      shake: true,
      hit: 217,
    }),
  ],
};

/** The skill that makes a partner special; it takes the fourth place. */
const PARTNERS: Record<number, Skill> = {
  101: hurts('落樱一闪', '花瓣落地之前收刀', 8, 2, 'around', 250, { area: 2.5, dash: 60, hit: 202 }),
  102: hurts('夜羽乱舞', '黑羽与刀光一起落下', 8, 2, 'all', 260, { cast: 303, hit: 203 }),
  103: hurts('浪花斩', '一刀带起整条河', 9, 2, 'sector', 245, { hit: 201 }),
  104: hurts('朔月轮舞', '画出一轮看不见的月亮', 8, 2.5, 'all', 280, { cast: 303, hit: 203 }),
  201: hurts('这次一定成功', '扔出最新的作品', 10, 6, 'around', 255, { area: 3.5, fly: 233, hit: 219 }),
  202: helps('热可可时间', '请全队喝一杯，攻击提高', 12, 'friends', { buffs: ['valour'], cast: 222 }),
  203: hurts('星轨坠落', '把一条星轨拉到地上', 10, 7, 'around', 290, { area: 3.5, magic: true, hit: 214 }),
  204: hurts('根须缠绕', '大地伸出根须', 10, 6, 'around', 240, { area: 3, magic: true, hit: 215 }),
  301: hurts('回旋风箭', '箭飞出去又飞回来', 8, 7, 'around', 240, { area: 3, fly: 231, hit: 216 }),
  302: hurts('霜落无声', '安静地冻住一切', 9, 8, 'around', 275, { area: 3.5, fly: 232, hit: 212 }),
  303: hurts('铃响箭到', '铃声未落箭已到', 7, 8, 'one', 330, { fly: 231, hit: 208 }),
  304: hurts('狼群围猎', '白狼与箭一起扑出', 9, 6, 'sector', 255, { hit: 208 }),
  401: helps('荆棘壁垒', '荆棘护住全队，所受伤害减少', 14, 'friends', { buffs: ['thorns'], cast: 225 }),
  402: hurts('千锤百炼', '把敌人当铁来打', 9, 2, 'around', 235, { area: 2.5, shake: true, hit: 217 }),
  403: hurts('曦光降临', '晨光先照到坏人', 9, 3, 'around', 265, { area: 3.5, magic: true, hit: 218 }),
  404: hurts('不动如山', '往前走一步就够了', 10, 2, 'around', 240, { area: 3, shake: true, hit: 217 }),
};

/** Monsters fight with these; the first is the bite of everybody who has nothing better. */
const MONSTERS: Record<number, Skill> = {
  1: hurts('撕咬', '扑上来咬一口', 1.6, 1.4, 'one', 100, { hit: 256 }),
  2: hurts('吐息', '远远地吐出一团能量', 2, 4, 'one', 100, { fly: 235, hit: 207 }),
  3: hurts('射击', '从远处射击', 1.8, 5, 'one', 95, { fly: 231, hit: 205 }),
  11: hurts('重击', '抡起来就打', 1.8, 2, 'one', 100, { hit: 256 }),
  12: hurts('震荡波', '震伤身边所有敌人', 7, 3, 'all', 150, { shake: true, hit: 217 }),
  13: hurts('烈焰吐息', '喷出火焰', 8, 4, 'around', 170, { area: 3, magic: true, hit: 211 }),
  14: hurts('寒冰爆发', '冻伤周围的敌人', 8, 4, 'around', 165, { area: 3, magic: true, hit: 212 }),
  15: hurts('剧毒云雾', '放出毒雾', 8, 4, 'around', 160, { area: 3, magic: true, hit: 215 }),
  16: hurts('落雷', '召来雷电', 8, 5, 'around', 170, { area: 3, magic: true, hit: 213 }),
  17: hurts('暗影斩', '挥出暗影', 7, 3, 'sector', 165, { hit: 203 }),
  20: heals('女神的祝福', '女神为自己祈祷', 1, 1, 'self', 100),
  // The battle service orders it; no monster has it among its skills.
  724: hurts('震退', '一声怒吼，把所有人震开', 30, 6, 'all', 100, { shake: true, cast: 303 }),
  545: helps('真身解放', '现出真正的模样，减少伤害', 30, 'self', { buffs: ['invincible'], cast: 222 }),
};

/** Fires on no event. */
const NEVER = 1;
const TARGET_BODY = 0.5;

/**
 * Monsters go as near as their ready skills ask for. Those who shoot have one of these beside the shot: it is always
 * ready and never cast, and keeps them where the shot still reaches while that rests.
 */
const distance = (id: number, shot: number): Row => ({
  id,
  attackDistance: MONSTERS[shot].reach + TARGET_BODY,
  icon: shot,
  skillType: NEVER,
});
const distances = [distance(4, 2), distance(5, 3)];

/** Player levels that open the places of a hero's skills. */
export const SKILL_LEVELS = [1, 5, 10, 20, 30, 1] as const;

const TAP_SKILL = 9999;

/**
 * Every tap of the player strikes all enemies near the finger: the worth in percent, and a flat part. It has no
 * reach of its own, or the hero would stand still as soon as it could hit somebody.
 */
const tap: Row = {
  id: TAP_SKILL,
  name: say('指尖星火'),
  desc: say('挑战BOSS时轻点敌人，造成%s%攻击和%s点固定伤害，没有冷却。'),
  cd: 0,
  priority: 0,
  targetType: aim.all,
  // The same share at all levels: those of a magister count from 1 again, and this skill has no second row for them.
  damage: -2500,
  damageScaleA: 0,
  damageScaleB: -6,
  damageScaleC: -20,
  targetEffect: 256,
  icon: TAP_SKILL,
  skillType: 0,
};

const MASTER = 10;
const SIGNATURE_PLACE = 3;

const skillId = (job: number, place: number) => job * 100 + place + 1;
const signatureId = (partner: number) => partner * 100 + SIGNATURE_PLACE + 1;

/**
 * Between heroes damage shrinks with their levels and healing does not. If it grew as fast as damage, two healers
 * would keep themselves alive for ever.
 */
const HEALING_GROWTH = 0.1;

/** A skill, and how a master above level 200 uses it. */
function twice(id: number, place: number, skill: Skill): Row[] {
  const step = skill.worth > 0 ? skill.worth * HEALING_GROWTH : skill.worth;
  const mastered = { ...skill, name: `${skill.name}·极`, worth: skill.worth + 2 * step };
  return [row(id, place * 10, skill, id, step), row(id + MASTER, place * 10, mastered, id, 2 * step)];
}

const SWORDSMAN = 1;

/**
 * The skill places of a hero: five of the job, of which partners bring one of their own. The player's finger strikes
 * with the swordsman, who learns that last.
 */
export function skillsOf(hero: number): { skillIds: number[]; skillIds2: number[] } {
  const ids = JOBS[jobOf(hero)].map((_, place) => skillId(jobOf(hero), place));
  if (hero in PARTNERS) ids[SIGNATURE_PLACE] = signatureId(hero);
  const taps = jobOf(hero) === SWORDSMAN ? [TAP_SKILL] : [];
  return { skillIds: [...ids, ...taps], skillIds2: [...ids.map((id) => id + MASTER), ...taps] };
}

const ofJobs = Object.entries(JOBS).flatMap(([job, list]) =>
  list.flatMap((skill, place) => twice(skillId(Number(job), place), place, skill)),
);
const ofPartners = HEROES.filter(({ id }) => id in PARTNERS).flatMap(({ id }) =>
  twice(signatureId(id), SIGNATURE_PLACE, PARTNERS[id]),
);
const ofMonsters = Object.entries(MONSTERS).map(([id, skill]) => row(Number(id), Number(id), skill));

export const skills: Tables = { t_skill: [...ofMonsters, ...distances, ...ofJobs, ...ofPartners, tap] };
