import { prop_PointEntity as dot } from '../../../defs/models/pointEntity';
import type { Shown } from '../../../model/activity/kinds';
import type { ByRow, Goods } from '../../../rules/activity/forms';
import { dataOf, idOf } from '../shared/record';

/** A level on the carnival's ladder. Level 0 is only the foot of the bar. */
export interface Rung {
  activityId: number;
  level: number;
  normal: Goods;
  vip: Goods;
  /** How much of its piece of the bar is filled. The piece reaches half a level down and half a level up. */
  fill: number;
  isGet: boolean;
  isVip: boolean;
  claimed: Readonly<ByRow>;
  [dot.rd_carnivalRewardLeft]?: boolean;
  [dot.rd_carnivalRewardRight]?: boolean;
}

/** The highest level first. */
export function ladderOf(data: Shown<'carnival'>): Rung[] {
  const { reward } = dataOf(data);
  const { lvl = 0, point = 0, vip = 0, rewards } = data.userActivity ?? {};
  const ratio = lvl < reward.length ? point / reward[lvl][0] : 0;
  const moving = ratio >= 0.5 ? lvl + 1 : lvl;
  const part = moving === 0 ? ratio : ratio + (ratio >= 0.5 ? -0.5 : 0.5);
  const rungs = [[0, [], []] as const, ...reward].map(([, normal, forVip], level) => ({
    activityId: idOf(data),
    level,
    normal,
    vip: forVip,
    fill: level === moving ? part : Number(level < moving),
    isGet: lvl >= level,
    isVip: Boolean(vip),
    claimed: rewards?.[level - 1] ?? [],
  }));
  return rungs.reverse();
}
