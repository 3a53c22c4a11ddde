/*
 * Turns a short list of spoken guides into the rows of `c_guide`. Each guide becomes a head row
 * followed by one row for each step, and the order of the list links the guides into a chain.
 */
import type { NamedRow } from '../../src/defs/tables/namedRows';
import type { Tables } from './table';
import { say } from './words';

/**
 * Here `talk` is plain text and required; `rowsOf` passes it through `say` when the rows are
 * built.
 */
type Step = Omit<NamedRow<'c_guide'>, 'id' | 'talk'> & { talk: string };

interface Guide {
  id: number;
  /** Who decides when it begins, with its parameters. */
  condition?: string;
  steps: readonly Step[];
}

/** A townsman speaks, and goes on by himself when nobody answers. */
const speaks = (talk: string, lastTime = 6): Step => ({ talk, talkType: '1,1', lastTime, showMask: 1 });

/**
 * Must be the id of the first entry in `GUIDES`, since row 0 leads to it.
 */
const FIRST_GUIDE = 10_000;

/** The first quarter of an hour, one guide after the other. */
const GUIDES: readonly Guide[] = [
  {
    id: 10_000,
    condition: 'onCanFight:1',
    steps: [
      speaks('你醒啦！史莱姆又跑出来了，能帮我们赶走它们吗？'),
      speaks('你的剑会自己找到敌人。点一点战场，还能帮忙打几下。'),
    ],
  },
  {
    id: 10_001,
    condition: 'onBossDone:1',
    steps: [speaks('打得真好！前面的路通了，每打败一个首领，就能走得更远。')],
  },
  { id: 10_002, steps: [speaks('这把剑送给你。打开背包，把它穿上吧。')] },
  {
    id: 10_003,
    condition: 'onBossDone:3',
    steps: [speaks('月光学院的露薇想和你一起走。她带了很多蜂蜜糖。')],
  },
  {
    id: 10_004,
    condition: 'onCanFight:4',
    steps: [speaks('两个人一起，就没有那么怕黑了。去挑战下一个首领吧！')],
  },
  { id: 10_005, condition: 'onBossDone:4', steps: [speaks('路上有礼物，走到了就能领。')] },
  { id: 10_006, steps: [speaks('接下来的路，由你自己决定。余烬城的灯会一直亮着。')] },
];

/**
 * Steps get ids such as `10000_0` and `10000_1`. The last guide has no `next`, which ends the
 * chain.
 */
const rowsOf = ({ id, condition, steps }: Guide, i: number): NamedRow<'c_guide'>[] => [
  { id, next: GUIDES[i + 1]?.id, condition },
  ...steps.map((step, n) => Object.assign({}, step, { id: `${id}_${n}`, talk: say(step.talk) })),
];

export const guides: Tables = {
  c_guide: [{ id: 0, next: FIRST_GUIDE }, ...GUIDES.flatMap(rowsOf)],
};
