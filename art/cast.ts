/**
 * Everybody and everything that can be seen in the world, by display id: the game data, the texts and the
 * drawing programs all use this list. It imports nothing, so anyone may read it.
 */

/** 1 swordsman, 2 mage, 3 archer, 4 knight. */
export type Job = 1 | 2 | 3 | 4;

export interface HeroEntry {
  /** Hero template: 1 to 4 are the first heroes of the jobs, the others partners (job x 100 + n). */
  id: number;
  name: string;
  male: boolean;
}

export const HEROES: readonly HeroEntry[] = [
  { id: 1, name: '艾登', male: true },
  { id: 2, name: '露薇', male: false },
  { id: 3, name: '希琳', male: false },
  { id: 4, name: '雷奥', male: true },
  { id: 101, name: '绯音', male: false },
  { id: 102, name: '黑羽', male: true },
  { id: 103, name: '阿澈', male: true },
  { id: 104, name: '朔月', male: false },
  { id: 201, name: '文森', male: true },
  { id: 202, name: '蜜桃', male: false },
  { id: 203, name: '星砂', male: false },
  { id: 204, name: '老橡', male: true },
  { id: 301, name: '青岚', male: true },
  { id: 302, name: '霜叶', male: false },
  { id: 303, name: '小铃', male: false },
  { id: 304, name: '苍牙', male: true },
  { id: 401, name: '蔷薇', male: false },
  { id: 402, name: '铁山', male: true },
  { id: 403, name: '曦光', male: false },
  { id: 404, name: '墨岩', male: true },
];

export const jobOf = (hero: number): Job => (hero < 10 ? hero : Math.floor(hero / 100)) as Job;

/** First heroes wear three stages of clothes; a partner's second one comes with the artifact. */
export const stagesOf = (hero: number) => (hero < 10 ? 3 : 2);

/** Display id of a hero in the clothes of a stage, counted from 1: 1011, 1012, 1013; partner 101: 1111, 1112. */
export const clothesOf = (hero: number, stage = 1) =>
  hero < 10 ? hero * 1000 + 10 + stage : jobOf(hero) * 1000 + 100 + (hero % 100) * 10 + stage;

/** What a hero wears who went over to the other side. */
export const demonClothesOf = (hero: number) => clothesOf(hero, DEMON_STAGE);
export const DEMON_STAGE = 9;

/** They take a toll at the crossroads; the first one speaks for all. */
export const DEMONS = [404, 204, 104, 304] as const;

/** The hero template that wears these clothes. */
export const wearerOf = (clothes: number) => {
  const job = Math.floor(clothes / 1000);
  const person = Math.floor(clothes / 10) % 100;
  return person < 10 ? job : job * 100 + person - 10;
};

export type Family =
  | 'slime'
  | 'mushroom'
  | 'bat'
  | 'wolf'
  | 'goblin'
  | 'spider'
  | 'skeleton'
  | 'ghost'
  | 'golem'
  | 'dragon'
  | 'flower'
  | 'crab'
  | 'imp'
  | 'bandit';

export interface MonsterEntry {
  id: number;
  family: Family;
  /** Which of the family's colours; bosses count their own. */
  color: number;
  name: string;
}

/** Display ids run from 101 by family: 101 to 104 are slimes, 111 to 114 mushrooms. */
const family = (index: number, family: Family, ...names: string[]): MonsterEntry[] =>
  names.map((name, color) => ({ id: 101 + index * 10 + color, family, color, name }));

export const MONSTERS: readonly MonsterEntry[] = [
  ...family(0, 'slime', '青叶史莱姆', '露珠史莱姆', '蜜桃史莱姆', '琥珀史莱姆'),
  ...family(1, 'mushroom', '红伞菇', '蓝伞菇', '幽光菇', '雪绒菇'),
  ...family(2, 'bat', '暮色蝠', '赤翼蝠', '潮汐蝠', '白霜蝠'),
  ...family(3, 'wolf', '灰鬃狼', '沙丘狼', '影牙狼', '雪原狼'),
  ...family(4, 'goblin', '森林哥布林', '沙漠哥布林', '暗影哥布林', '冰原哥布林'),
  ...family(5, 'spider', '金纹蛛', '沙穴蛛', '毒沼蛛', '冰丝蛛'),
  ...family(6, 'skeleton', '骷髅剑士', '赤甲骷髅', '骷髅弓手', '寒骨骷髅'),
  ...family(7, 'ghost', '白幽灵', '绿火幽灵', '绯梦幽灵', '夜幽灵'),
  ...family(8, 'golem', '苔石像', '砂岩像', '寒冰像', '熔岩像'),
  ...family(9, 'dragon', '火花幼龙', '林风幼龙', '云海幼龙', '暗月幼龙'),
  ...family(10, 'flower', '红唇花', '紫铃花', '毒沼花', '霜瓣花'),
  ...family(11, 'crab', '红钳蟹', '蓝礁蟹', '沙石蟹', '熔壳蟹'),
  ...family(12, 'imp', '火焰小魔', '紫夜小魔', '青磷小魔', '霜角小魔'),
  ...family(13, 'bandit', '林间盗贼', '沙海盗贼', '夜行盗贼', '雪山盗贼'),
];

export interface BossEntry extends MonsterEntry {
  /** 1 is about twice as tall as a hero. */
  size: number;
}

const boss = (id: number, family: Family, color: number, size: number, name: string): BossEntry => ({
  id,
  family,
  color,
  size,
  name,
});

/** Bosses that speak have lines of their own by display id, so these ids are fixed. */
export const BOSSES: readonly BossEntry[] = [
  boss(408, 'slime', 0, 0.9, '金冠史莱姆王'),
  boss(547, 'slime', 1, 0.95, '蜜糖史莱姆后'),
  boss(576, 'slime', 2, 1, '翡翠巨史莱姆'),
  boss(577, 'slime', 3, 1.1, '分裂史莱姆'),
  boss(410, 'mushroom', 0, 0.9, '紫伞菇王'),
  boss(548, 'mushroom', 1, 1, '赤斑菇后'),
  boss(430, 'wolf', 0, 0.95, '霜鬃狼王'),
  boss(431, 'wolf', 1, 1.05, '赤月狼王'),
  boss(536, 'bat', 0, 0.95, '猩红蝠王'),
  boss(549, 'bat', 1, 1.05, '幽蓝蝠后'),
  boss(551, 'spider', 0, 1, '绯刺蛛后'),
  boss(432, 'spider', 1, 1.05, '翠毒蛛母'),
  boss(505, 'goblin', 0, 0.95, '哥布林酋长'),
  boss(601, 'goblin', 1, 1.1, '暗影大酋长'),
  boss(434, 'skeleton', 0, 0.95, '骷髅君王'),
  boss(507, 'skeleton', 1, 1, '炎骨君王'),
  boss(530, 'skeleton', 2, 1.05, '寒骨君王'),
  boss(564, 'skeleton', 3, 1.1, '黄金君王'),
  boss(437, 'golem', 0, 1, '熔岩巨像'),
  boss(552, 'golem', 1, 1, '冰晶巨像'),
  boss(510, 'golem', 2, 1.1, '黄金巨像'),
  boss(533, 'golem', 3, 1.15, '月石巨像'),
  boss(506, 'ghost', 0, 1, '夜镰死神'),
  boss(527, 'ghost', 1, 1.05, '绯镰死神'),
  boss(569, 'ghost', 2, 1.1, '白夜死神'),
  boss(508, 'dragon', 0, 1, '赤焰龙'),
  boss(553, 'dragon', 1, 1.05, '苍雷龙'),
  boss(555, 'dragon', 2, 1.05, '翠风龙'),
  boss(546, 'dragon', 3, 1.1, '暗月龙'),
  boss(579, 'dragon', 4, 1.15, '霜翼龙'),
  boss(605, 'dragon', 5, 1.2, '圣辉龙'),
  boss(528, 'dragon', 6, 1.4, '余烬古龙'),
  boss(582, 'flower', 0, 1, '妖花女王'),
  boss(445, 'crab', 0, 1, '珊瑚蟹将'),
  boss(572, 'imp', 0, 1.05, '余烬魔君'),
];

/** Townspeople and others who talk. */
export const PEOPLE = [
  { id: 801, name: '长老' },
  { id: 802, name: '商人' },
  { id: 803, name: '女仆爱丽丝' },
  { id: 804, name: '卫兵' },
  { id: 805, name: '月之女神' },
  { id: 806, name: '贵族使者' },
  { id: 807, name: '会长罗兰' },
  { id: 808, name: '竞技场主' },
  { id: 809, name: '探险家' },
  { id: 810, name: '猎龙人' },
] as const;

/** Pets are shown at half size in the field and whole on pages. */
export const PETS = [
  { id: 701, name: '黄绒鸡' },
  { id: 702, name: '蓝绒鸡' },
  { id: 703, name: '小火狐' },
  { id: 704, name: '紫梦龙' },
  { id: 705, name: '棉花幽灵' },
  { id: 706, name: '桃桃史莱姆' },
  { id: 707, name: '雪兔' },
  { id: 708, name: '墨猫' },
  { id: 709, name: '橘猫' },
  { id: 710, name: '月兔' },
  { id: 711, name: '小雪狼' },
  { id: 712, name: '星辉龙' },
  { id: 713, name: '蘑菇宝宝' },
  { id: 714, name: '小石头' },
  { id: 715, name: '金绒鸡' },
  { id: 716, name: '余烬魔龙' },
] as const;

/** Looks of the fairy that a hero raises: its job's digit stands before the id, "angel/a2105_s.atlas". */
export const FAIRIES = [101, 102, 103, 104, 105, 106, 107, 108] as const;

/** Great fairies that can be awakened. */
export const GREAT_FAIRIES = [
  { id: 11, name: '晨曦' },
  { id: 12, name: '夜歌' },
  { id: 13, name: '青藤' },
  { id: 14, name: '霜铃' },
  { id: 15, name: '余烬' },
  { id: 16, name: '月影' },
] as const;

export type EffectKind =
  | 'arrive'
  | 'aura'
  | 'gather'
  | 'warning'
  | 'shield'
  | 'sweep'
  | 'slash'
  | 'hit'
  | 'burst'
  | 'fire'
  | 'ice'
  | 'lightning'
  | 'heal'
  | 'power'
  | 'meteor'
  | 'whirl'
  | 'poison'
  | 'stun'
  | 'quake'
  | 'holy'
  | 'levelUp'
  | 'arrow'
  | 'orb';

export interface EffectEntry {
  id: number;
  kind: EffectKind;
  /** Colour of the light, where the kind has not one of its own. */
  color?: string;
  /** What it suits: a cast, a strike on the target, something that flies, or a state that lasts (it loops). */
  use: 'cast' | 'hit' | 'fly' | 'stay';
  /** How far below its middle the ground lies: placed on a figure, it stands at the feet. */
  ground?: number;
}

const IN_THE_AIR = new Set<EffectKind>([
  'hit',
  'slash',
  'sweep',
  'arrow',
  'orb',
  'shield',
  'gather',
  'burst',
  'stun',
  'warning',
]);

const effect = (id: number, kind: EffectKind, use: EffectEntry['use'], color?: string): EffectEntry => ({
  id,
  kind,
  use,
  color,
  ground: IN_THE_AIR.has(kind) ? undefined : { cast: 40, hit: 40, fly: 0, stay: 50 }[use],
});

/**
 * Effects of the field, "effect/e<id>A.atlas"; they run at 70 ms a frame. Put on a figure's place, each is
 * where it belongs, at the feet or around the body: no offsets are needed.
 */
export const EFFECTS: readonly EffectEntry[] = [
  { ...effect(2, 'arrive', 'cast'), ground: 110 },
  effect(6, 'aura', 'stay', '#ffb02a'),
  effect(7, 'gather', 'cast', '#ffd24a'),
  effect(101, 'warning', 'stay', '#ff4a4a'),
  effect(10002, 'shield', 'stay', '#6fc8ff'),
  effect(303, 'sweep', 'cast', '#4aa8ff'),
  effect(256, 'hit', 'hit', '#ff6a10'),
  effect(201, 'slash', 'hit', '#2f86ff'),
  effect(202, 'slash', 'hit', '#ff5a2a'),
  effect(203, 'slash', 'hit', '#a85aff'),
  effect(204, 'slash', 'hit', '#ffc23a'),
  effect(205, 'hit', 'hit', '#ff4a2a'),
  effect(206, 'hit', 'hit', '#2a7aff'),
  effect(207, 'hit', 'hit', '#9a3aff'),
  effect(208, 'hit', 'hit', '#1ea84a'),
  effect(211, 'fire', 'hit'),
  effect(212, 'ice', 'hit'),
  effect(213, 'lightning', 'hit'),
  effect(214, 'meteor', 'hit', '#ff7a2a'),
  effect(215, 'poison', 'hit', '#7ae05a'),
  effect(216, 'whirl', 'hit', '#8ff0d0'),
  effect(217, 'quake', 'hit', '#ff7a2a'),
  effect(218, 'holy', 'hit', '#fff0a0'),
  effect(219, 'burst', 'hit', '#ff9a3a'),
  effect(220, 'burst', 'hit', '#9a7aff'),
  effect(221, 'heal', 'cast'),
  effect(222, 'power', 'cast', '#ff7a3a'),
  effect(223, 'power', 'cast', '#5aa8ff'),
  effect(224, 'power', 'cast', '#b07aff'),
  effect(225, 'power', 'cast', '#6fe0f0'),
  effect(226, 'levelUp', 'cast'),
  effect(231, 'arrow', 'fly', '#7dffb0'),
  effect(232, 'arrow', 'fly', '#7df3ff'),
  effect(233, 'orb', 'fly', '#ff8a3a'),
  effect(234, 'orb', 'fly', '#7ab8ff'),
  effect(235, 'orb', 'fly', '#c88aff'),
  effect(241, 'stun', 'stay', '#ffe06a'),
  effect(242, 'aura', 'stay', '#6fd0ff'),
  effect(243, 'aura', 'stay', '#ff6a5a'),
  effect(244, 'shield', 'stay', '#ffd97a'),
  effect(245, 'poison', 'stay', '#7ae05a'),
];

/** Titles that move; the id is that of the animation, "medal/<id>.atlas". */
export const MEDALS = [
  { id: 1, name: '初出茅庐', color: '#8fd08a' },
  { id: 2, name: '林间旅人', color: '#5fb87a' },
  { id: 3, name: '百战勇士', color: '#5aa0e0' },
  { id: 4, name: '屠龙者', color: '#e0563a' },
  { id: 5, name: '月下诗人', color: '#a58af0' },
  { id: 6, name: '竞技之王', color: '#f2b63c' },
  { id: 7, name: '行会支柱', color: '#4fa08a' },
  { id: 8, name: '深渊行者', color: '#7a4ad0' },
  { id: 9, name: '宝石收藏家', color: '#e07ab8' },
  { id: 10, name: '余烬守护者', color: '#ff7a2e' },
  { id: 11, name: '新月骑士', color: '#9fc0ff' },
  { id: 12, name: '传说', color: '#ffd24a' },
] as const;

export type DungeonName =
  | 'blossomLake'
  | 'slimeDen'
  | 'colosseum'
  | 'fairyGarden'
  | 'smithy'
  | 'mine'
  | 'hall'
  | 'kitchen'
  | 'trail'
  | 'fortress'
  | 'stoneFloor'
  | 'jadeFloor'
  | 'duskFloor'
  | 'starFloor'
  | 'duskAbyss'
  | 'boneAbyss'
  | 'frostAbyss'
  | 'venomAbyss'
  | 'demonAbyss'
  | 'emberAbyss';

export type RegionName =
  | DungeonName
  | 'meadow'
  | 'forest'
  | 'desert'
  | 'snow'
  | 'cave'
  | 'city'
  | 'autumn'
  | 'swamp'
  | 'volcano'
  | 'beach'
  | 'ruins'
  | 'graveyard'
  | 'moon';

export interface MapEntry {
  id: number;
  name: string;
  region: RegionName;
  width: number;
  height: number;
  /** field: waves without end; copy: one boss; arena: two teams; boss: many players; city: no fights. */
  use: 'field' | 'copy' | 'arena' | 'boss' | 'city';
  /** Who lives here, weakest first; the last fits as the boss. */
  home: readonly number[];
}

const SMALL = { width: 1350, height: 1800 };
const LARGE = { width: 1920, height: 2560 };

/** A dungeon for one boss is so narrow that its walls are seen during the fight. */
const room = (id: number, name: string, region: DungeonName): MapEntry => ({
  id,
  name,
  region,
  width: 860,
  height: 1440,
  use: 'copy',
  home: [],
});

export const MAPS: readonly MapEntry[] = [
  { id: 100, name: '青叶草原', region: 'meadow', ...LARGE, use: 'field', home: [101, 111, 102, 408] },
  { id: 101, name: '低语森林', region: 'forest', ...LARGE, use: 'field', home: [131, 141, 121, 410] },
  { id: 102, name: '金沙峡谷', region: 'desert', ...LARGE, use: 'field', home: [132, 152, 142, 551] },
  { id: 103, name: '霜雪原野', region: 'snow', ...LARGE, use: 'field', home: [134, 183, 144, 430] },
  { id: 104, name: '行会遗迹', region: 'ruins', width: 2880, height: 3840, use: 'boss', home: [161, 181] },
  { id: 21, name: '水晶洞窟', region: 'cave', ...SMALL, use: 'field', home: [121, 151, 113, 536] },
  { id: 22, name: '红叶山谷', region: 'autumn', ...SMALL, use: 'field', home: [231, 104, 141, 505] },
  { id: 23, name: '迷雾沼泽', region: 'swamp', ...SMALL, use: 'field', home: [203, 153, 172, 432] },
  { id: 24, name: '珊瑚海岸', region: 'beach', ...SMALL, use: 'field', home: [211, 212, 123, 445] },
  { id: 25, name: '幽暮墓园', region: 'graveyard', ...SMALL, use: 'field', home: [161, 171, 163, 434] },
  { id: 26, name: '余烬火山', region: 'volcano', ...SMALL, use: 'field', home: [221, 184, 191, 437] },
  { id: 27, name: '新月神殿', region: 'moon', ...SMALL, use: 'field', home: [222, 174, 194, 546] },
  { id: 11, name: '林间空地', region: 'forest', ...SMALL, use: 'copy', home: [131, 201, 548] },
  { id: 12, name: '史莱姆巢穴', region: 'slimeDen', ...SMALL, use: 'copy', home: [103, 183, 577] },
  { id: 15, name: '女神湖畔', region: 'blossomLake', ...LARGE, use: 'copy', home: [101, 141, 161, 171] },
  { id: 13, name: '竞技场', region: 'colosseum', ...SMALL, use: 'arena', home: [] },
  { id: 7, name: '月光庭院', region: 'moon', ...SMALL, use: 'arena', home: [] },
  { id: 2, name: '命运祭坛', region: 'graveyard', ...SMALL, use: 'boss', home: [564, 506] },
  { id: 3, name: '魔王领域', region: 'volcano', ...SMALL, use: 'boss', home: [572, 507] },
  { id: 4, name: '魔王深渊', region: 'cave', ...SMALL, use: 'boss', home: [601, 527] },
  { id: 5, name: '阿里巴巴', region: 'desert', ...SMALL, use: 'boss', home: [510, 552] },
  { id: 6, name: '世界之心', region: 'meadow', ...SMALL, use: 'boss', home: [528, 605] },
  { id: 8, name: '所罗门', region: 'ruins', ...SMALL, use: 'boss', home: [533, 569] },
  { id: 14, name: '尼伯龙根', region: 'snow', ...SMALL, use: 'boss', home: [579, 553] },
  room(31, '精灵花园', 'fairyGarden'),
  room(32, '熔岩锻炉', 'smithy'),
  room(33, '宝石矿洞', 'mine'),
  room(34, '荣誉大厅', 'hall'),
  room(35, '女仆厨房', 'kitchen'),
  room(36, '伙伴小径', 'trail'),
  room(37, '行会要塞', 'fortress'),
  room(41, '青石塔层', 'stoneFloor'),
  room(42, '翡翠塔层', 'jadeFloor'),
  room(43, '晚霞塔层', 'duskFloor'),
  room(44, '星空塔层', 'starFloor'),
  room(51, '暮色深渊', 'duskAbyss'),
  room(52, '炽骨深渊', 'boneAbyss'),
  room(53, '寒霜深渊', 'frostAbyss'),
  room(54, '毒沼深渊', 'venomAbyss'),
  room(55, '魔王深渊', 'demonAbyss'),
  room(56, '余烬深渊', 'emberAbyss'),
  { id: 1000, name: '余烬城', region: 'city', ...LARGE, use: 'city', home: [] },
];
