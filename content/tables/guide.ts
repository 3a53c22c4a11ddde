import { entrustTaskTypeKey as entrust } from '../../src/defs/enums/tasks';
import { guideBubble } from '../../src/defs/consts/guideBubble';
import { INTRODUCTIONS_FROM } from '../../src/defs/consts/introductions';
import { tapCorners } from '../../src/defs/consts/tapCorners';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import places from './guidePlaces.json';
import type { Tables } from './table';
import { say } from './words';

type Step = Omit<NamedRow<'c_guide'>, 'id'>;

interface Guide {
  id: number;
  /** Who decides when it begins, with its parameters. */
  condition?: string;
  steps: readonly Step[];
}

type Place = keyof typeof places;

const LEAST_RADIUS = 60;
/** Around a button at the edge of the screen. */
const SMALL = 48;
/** A larger circle is seen by itself, and its arrow would lie on what stands around it. */
const MOST_WITH_ARROW = 72;
const WIDTH = 640;
/** The arrow beside the circle, by its type. */
const Arrow = { none: 0, left: 1, right: 2 } as const;
/** What lies between the circle and the paper of its bubble: a tip, or the arrow, which grows with the circle. */
const GAP = { tip: 10, arrow: 1.9, behindArrow: 14 } as const;
const MARGIN = 8;
const UPPER = 300;
/** Where a bubble begins that ends at the right edge. */
const MOST_LEFT = WIDTH - guideBubble.width - MARGIN;

/** Only taps into the circle reach the button, so it is as wide as that. */
const radiusOf = (place: Place): number => Math.max(LEAST_RADIUS, Math.ceil(places[place][2] / 2));

function arrowOf(place: Place, radius: number): number {
  if (radius > MOST_WITH_ARROW) return Arrow.none;
  return places[place][0] > WIDTH / 2 ? Arrow.left : Arrow.right;
}

/** How far what is drawn around a button reaches up and down from its middle. */
function reachOf(place: Place, radius: number): number {
  const [, , width, height] = places[place];
  return width < height * tapCorners.from ? radius : (height + tapCorners.room) / 2;
}

/**
 * The bubble stands above what it points at, or in the upper part of the screen below it, since titles are above. The
 * client moves it off what it would cover.
 */
function besideCircle(place: Place, radius = radiusOf(place)): string {
  const [x, y] = places[place];
  const { width, top, foot } = guideBubble;
  const far = reachOf(place, radius) + GAP.tip;
  const left = Math.max(MARGIN, Math.min(MOST_LEFT, x - width / 2));
  return `${left},${y < UPPER ? y + far - top : y - far - foot}`;
}

/** Where other buttons stand above and below the target, the bubble stands behind the arrow. */
function behindArrow(place: Place, radius = radiusOf(place)): string {
  const [x, y] = places[place];
  const { width, top, foot } = guideBubble;
  const far = Math.round(radius * (1 + GAP.arrow)) + GAP.behindArrow;
  return `${x > WIDTH / 2 ? x - far - width : x + far},${y - (top + foot) / 2}`;
}

/** Somebody speaks, and goes on by himself when nobody answers. */
function speaks(talk: string, lastTime = 8): Step {
  const [x, y] = places.sure;
  return {
    position: `${x},${y}`,
    radius: radiusOf('sure'),
    talk: say(talk),
    talkType: '1,1',
    lastTime,
  };
}

/** Points at something to tap. */
function taps(place: Place, talk: string, more: Step = {}): Step {
  const [x, y] = places[place];
  const radius = more.radius ?? radiusOf(place);
  return {
    position: `${x},${y}`,
    radius,
    arrowType: arrowOf(place, radius),
    talk: say(talk),
    talkType: '0,1',
    talkPosition: besideCircle(place, radius),
    showMask: 1,
    showCirclrAni: 1,
    ...more,
  };
}

const newScreen: Step = { openNew: 1 };
const onDialog: Step = { openNew: 1, isDialog: 1 };

/** With the name of the stage under it. */
const bossButton: Step = { radius: 72 };

const FIRST_GUIDE = 10_000;

/** The first quarter of an hour, one guide after the other. A lost fight or a closed page begins one anew. */
const GUIDES: readonly Guide[] = [
  {
    id: 10_000,
    condition: 'onCanFight:1',
    steps: [
      speaks('你醒啦！史莱姆又跑出来了，能帮我们赶走它们吗？'),
      taps('boss', '最大的那只就在前面。点这里，向它挑战！', bossButton),
    ],
  },
  {
    id: 10_001,
    // The mage's button goes with the second boss.
    condition: 'onBossDone:1,2',
    steps: [
      speaks('打得真好！前面的路通了，每打败一个BOSS，就能走得更远。'),
      // The guide ends here, so nothing lies over the mage's story, and whoever leaves it is not led there again.
      taps('mage', '咦，咖啡厅那边怎么有呼噜声？去看看吧！', { talkPosition: behindArrow('mage') }),
    ],
  },
  {
    id: 10_002,
    condition: 'onCanFight:2',
    steps: [taps('boss', '又来了一只，趁热打铁！', bossButton)],
  },
  {
    id: 10_003,
    condition: 'onBossDone:2',
    steps: [
      speaks('这把练习用的剑都卷刃啦。背包里有一把新的，快换上吧。'),
      taps('role', '先来看看你的角色。'),
      taps('weapon', '武器放在这里。', { ...newScreen, talkPosition: behindArrow('weapon') }),
      taps('wear', '就是它，穿上吧！', onDialog),
      taps('field', '真神气！现在回到战场上去。'),
    ],
  },
  {
    id: 10_004,
    condition: 'onCanFight:3',
    steps: [taps('boss', '试试你的新剑！', bossButton)],
  },
  {
    id: 10_005,
    condition: 'onBossDone:3',
    steps: [
      taps('mage', '那位爱睡觉的法师在等你呢，去找她吧！', { talkPosition: behindArrow('mage') }),
      // The story goes on by itself, so neither bubble nor mask may keep it from being read.
      taps('wake', '她收拾好了，叫上她吧！', { ...newScreen, showMask: 0 }),
      taps('call', '她愿意和你一起走！', newScreen),
    ],
  },
  {
    id: 10_006,
    condition: 'onBossDone:3',
    steps: [
      speaks('两个人就是一支冒险团，团长当然是你！对了，王城寄来了第一份委托。'),
      taps('entrust', '委托会告诉你接下来做什么。'),
      taps('accept', '收下它，路上就有礼物领啦！', newScreen),
    ],
  },
];

/** Points at something on a screen that is just opening. Any tap does what it means, and ends the guide. */
const hint = (id: number, place: Place, talk: string, more: Step = newScreen): Guide => ({
  id,
  steps: [taps(place, talk, { ...more, canSkip: 1, showMask: 0 })],
});

/**
 * By the kind of an entrust's task: they begin with its button, and follow no other guide. The client moves 10126
 * and 10130 to the first active pet.
 */
export const TASK_GUIDES: Readonly<Record<number, Guide>> = {
  [entrust.equipStrength]: hint(10_120, 'strengthen', '敲一敲，装备就更结实啦。'),
  [entrust.upSkill]: hint(10_121, 'skills', '点这里，几个技能一起升级。'),
  [entrust.smeltEquip]: hint(10_122, 'smelt', '用不着的装备，炼成魔力之心吧。', onDialog),
  [entrust.labaPet]: hint(10_123, 'lever', '拉一下，看看谁会跑出来！', {
    ...newScreen,
    radius: 44,
    arrowType: Arrow.none,
  }),
  [entrust.wearRuneNum]: hint(10_124, 'runes', '点这里，把符文都装备上。'),
  [entrust.giftStrength]: hint(10_126, 'pet', '激活宠物，再点开它喂软糖。'),
  [entrust.giftTouShi]: hint(10_130, 'pet', '点开它，它在等蛋糕呢。'),
  [entrust.activeWing]: hint(10_138, 'fairy', '她在等你叫醒她呢。'),
};

/** By the level that opens what is behind a button beside the field. Nobody has to answer. */
const INTRODUCTIONS: Readonly<Record<number, readonly [button: Place, talk: string]>> = {
  21: ['tasks', '每天的小任务都记在这里，做完就有礼物。'],
  22: ['mails', '你的信会放在这里，信封里常常有东西哦。'],
  23: ['achievements', '走过的路都算数。来看看你已经得到了什么！'],
  24: ['city', '主城的大门开啦，去认识认识大家吧！'],
  25: ['dungeons', '副本在这里。里面的宝物，每天都会长回来。'],
  26: ['duels', '路上有别的冒险者想和你比一比，敢不敢？'],
  27: ['invitations', '人多才热闹！在这里叫上你的朋友。'],
  28: ['bosses', '听见脚步声了吗？大家都在这里围攻BOSS。'],
  33: ['mercenaries', '佣兵公会开门了。派他们去探险，你去喝茶。'],
  130: ['devils', '魔域的门开了……里面好像有人在煮汤。'],
};

/** By the level that brings an icon above the field. Their places change, so nothing is pointed at. */
const ARRIVALS: Readonly<Record<number, string>> = {
  12: '上面多了“限时”图标，每天去看一眼，都有礼物。',
  15: '王城贴出了七日目标！做到的每一件，都能换礼物。',
  20: '抽奖开张啦！手里有乐透券，就去上面试试手气吧。',
};

/** Words between the columns beside the field, right below the icons. */
const tells = (talk: string): Step => ({
  talk: say(talk),
  talkType: '0,1',
  talkPosition: `${(WIDTH - guideBubble.width) / 2},288`,
  lastTime: 8,
  canSkip: 1,
});

const introductions = [
  ...Object.entries(ARRIVALS).map(([level, talk]) => ({
    id: INTRODUCTIONS_FROM + Number(level),
    steps: [tells(talk)],
  })),
  ...Object.entries(INTRODUCTIONS).map(([level, [button, talk]]) =>
    hint(INTRODUCTIONS_FROM + Number(level), button, talk, {
      radius: SMALL,
      lastTime: 8,
      talkPosition: behindArrow(button, SMALL),
    }),
  ),
];

/** The client begins it for whoever stays idle in a screen after a guide. */
const WAY_BACK = hint(10_139, 'back', '这里忙完啦，从这儿回去吧。', { radius: SMALL });

const rowsOf = ({ id, condition, steps }: Guide, next?: Guide): NamedRow<'c_guide'>[] => [
  { id, next: next?.id, condition },
  ...steps.map((step, n) => ({ id: `${id}_${n}`, ...step })),
];

export const guides: Tables = {
  c_guide: [
    { id: 0, next: FIRST_GUIDE },
    ...GUIDES.flatMap((guide, i) => rowsOf(guide, GUIDES[i + 1])),
    ...[...Object.values(TASK_GUIDES), ...introductions, WAY_BACK].flatMap((guide) => rowsOf(guide)),
  ],
};
