/*
 * Builds the plan of a five-week event: weekly tasks pay points, points raise a level, and each of
 * thirty levels carries a small and a large reward. `weekTask` and `challenge` both start from a
 * `chore`, but the first pays points and the second pays tokens and diamonds. Those tokens are
 * what the rows of `exchange` cost.
 */
import { activityShowTypeKey as group } from '../../src/defs/enums/activities';
import type { Goods, WeekTask } from '../../src/rules/activity/forms';
import { range } from '../tables/table';
import { chore, type ChoreName } from './chores';
import { goods, pack, partner, trade } from './goods';
import { inTurn, type Plans } from './Plan';

/**
 * Also the modulus that picks from `IN_TURN`, which therefore needs exactly this many rows. Week 3
 * takes rows 3 and 0, so each row comes up twice in a round.
 */
const WEEKS = 5;
const LEVELS = 30;
const POINTS_A_LEVEL = 100;
/** The tower's floors are copies beyond this. */
export const TOWER_COPIES = 8000;

/**
 * In `IN_TURN`, times multiplied by points comes to 160 in each row (20 × 8, 5 × 32), which keeps
 * the weeks even.
 */
function weekTask(title: string, name: ChoreName, times: number, points: number): WeekTask {
  const { title: desc, ...rest } = chore(name, times);
  return { ...rest, title, desc, items: pack({ point: points }) };
}

const EVERY_WEEK = [
  weekTask('天天见面', 'login', 7, 30),
  weekTask('温故知新', 'expTrial', 10, 10),
  weekTask('一掷千金', 'diamonds', 5, 30),
];

/** Each week has two of these beside the others. */
const IN_TURN = [
  weekTask('擂台常客', 'arena', 20, 8),
  weekTask('女神卫士', 'goldTrial', 10, 16),
  weekTask('众志成城', 'teamBoss', 16, 10),
  weekTask('狭路相逢', 'fieldPk', 20, 8),
  weekTask('凝视深渊', 'abyss', 5, 32),
];

const SMALL: readonly Goods[] = [
  pack({ intensify: 100 }),
  pack({ token: 10 }),
  pack({ starStone: 25 }),
  pack({ lottery: 1 }),
  pack({ diamond: 100 }),
];
/**
 * Must be as long as `SMALL`, whose length alone sets the place read from both.
 */
const LARGE: readonly Goods[] = [
  pack({ diamond: 200 }),
  pack({ token: 30 }),
  pack({ catFood: 2 }),
  pack({ lottery: 4 }),
  pack({ goldenKey: 4 }),
];
/**
 * These take the place of the large reward, not of the small one. Levels 10, 20 and 30 all fall on
 * the last place, so the four golden keys remain for levels 5, 15 and 25. The 104 is a hero's id,
 * not a count.
 */
const MILESTONES: Readonly<Record<number, Goods | undefined>> = {
  10: pack({ knightChest: 1 }),
  20: pack({ generalChest: 1 }),
  30: pack({ partner: 104 }),
};

const challenge = (name: ChoreName, para: number, tokens: number, diamond: number) => ({
  ...chore(name, para),
  items: pack({ token: tokens, diamond }),
});

export const carnival = {
  carnival: {
    title: '嘉年华',
    icon: 'carnival',
    banner: 'carnival_banner_0',
    group: group.mainUIType,
    sort: 99,
    when: inTurn(11, WEEKS),
    level: 40,
    help: [
      '完成每周的任务得到成长点，成长点提升嘉年华等级。',
      '升级至尊嘉年华后，每一级多领一份奖励，之前的也能补领。',
      `每一届持续${WEEKS}周，没领的奖励不再补发，纪念币可以留到下一届。`,
    ],
    data: {
      tasks: range(0, WEEKS - 1).map((week) => ({
        task: [...EVERY_WEEK, IN_TURN[week], IN_TURN[(week + 2) % WEEKS]],
      })),
      challenge: [
        challenge('level', 60, 10, 50),
        challenge('login', 20, 30, 150),
        challenge('tower', TOWER_COPIES + 30, 20, 100),
        challenge('arena', 80, 20, 100),
        challenge('worldBoss', 10, 30, 150),
        challenge('level', 150, 40, 200),
      ],
      reward: range(1, LEVELS).map((level) => {
        // Levels count from 1 and places from 0: levels 1 and 6 both give 0, level 7 gives 1.
        const place = (level - 1) % SMALL.length;
        return [POINTS_A_LEVEL, SMALL[place], MILESTONES[level] ?? LARGE[place]] as const;
      }),
      rewardUp: { costItems: pack({ dScore: 980 }) },
      exchange: [
        { title: '光明士宝箱', ...trade({ knightChest: 1 }, { token: 120 }, 1) },
        { title: '誓约之戒', ...trade({ pledgeRing: 1 }, { token: 80 }, 1) },
        { title: '皇家猫粮', ...trade({ catFood: 1 }, { token: 15 }, 5) },
        { title: '乐透券', ...trade({ lottery: 1 }, { token: 10 }, 10) },
        { title: '金钥匙', ...trade({ goldenKey: 1 }, { token: 8 }, 10) },
        { title: '神圣金属', ...trade({ starStone: 10 }, { token: 5 }, 20) },
      ],
      showRewardHero: [partner(104), goods.generalChest, goods.knightChest, goods.catFood],
    },
  },
} satisfies Plans;
