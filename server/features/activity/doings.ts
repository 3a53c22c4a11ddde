import { TOWER_COPIES } from '../../../content/activities/carnival';
import { activityTaskTypeKey as task, cTaskTypeKey, type CTaskType } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { ActivityTask, ByTask } from '../../../src/rules/activity/forms';
import { timesOf } from '../../../src/rules/activity/limits';
import { MINUTE } from '../../../src/rules/time/serverDays';
import { timesDone } from '../../players/countDeeds';
import type { Deed, Deeds, Steps } from '../../players/Deed';
import type { Player } from '../../players/Player';
import { spending } from '../bag/spending';
import type { Call } from '../Feature';
import { payments, WORTH } from '../recharge/payments';
import { lasting } from '../shared';

const user = dsConsts.UserEntity;

/** How often each kind of task was just done. */
export type Done = Readonly<ByTask>;

/** Clients ask something every few seconds; a longer silence is no time online. */
const LONGEST_SILENCE = MINUTE;

export const doings = {
  daysPlayed: { isTallied: true },
  minutesOnline: {},
  wardrobeDraws: {},
  lotteryDraws: { task: cTaskTypeKey.letouNum },
  feedingBought: { task: cTaskTypeKey.buyFeeding },
  fundBought: { task: cTaskTypeKey.buyTMFund },
  dayPackBought: { task: cTaskTypeKey.buyDayShop },
} satisfies Deeds;

/** What activities count, as the deed itself or as the kind of daily task that counts it too. */
const COUNTED: readonly (readonly [type: number, deed: Deed | CTaskType, each?: number])[] = [
  [task.loginDays, doings.daysPlayed],
  [task.onlineTime, doings.minutesOnline],
  [task.dianaActNum, doings.wardrobeDraws],
  [task.cost1000DiamondNum, spending.diamondsSpent],
  [task.cost500DScoreNum, spending.scoreSpent],
  [task.rechargeDiamondAmount, payments.moneyPaid, WORTH],
  [task.passStateCopyNum, cTaskTypeKey.state],
  [task.passHellCopyNum, cTaskTypeKey.hell],
  [task.enterAbyssNum, cTaskTypeKey.SYCopyNum],
  [task.enterArenaNum, cTaskTypeKey.rankFighting],
  [task.enterPKNum, cTaskTypeKey.encounter],
  [task.enterQMBossNum, cTaskTypeKey.teamBossNum],
  [task.enterZLBossNum, cTaskTypeKey.enterZLBossNum],
  [task.enterWorldBossNum, cTaskTypeKey.worldBossNum],
];

export function doneIn(steps: Steps): Done {
  const done: ByTask = {};
  for (const [deed, times] of steps) {
    for (const [type, counted, each = 1] of COUNTED) {
      if (counted === deed || counted === deed.task) done[type] = (done[type] ?? 0) + times * each;
    }
  }
  return done;
}

/** Tasks that ask how far the player has come, whenever he got there. */
export const STANDINGS: Readonly<Record<number, ((player: Player) => number) | undefined>> = {
  [task.lvl]: (player) => player.user[user.lvl],
  [task.passPataNum]: (player) =>
    player.user[user.highPaTa] && TOWER_COPIES + (player.user[user.highPaTa] % TOWER_COPIES),
};

/** Adds what was done to the counts of some tasks, and tells for each how many more times now count. */
export function advance(tasks: readonly ActivityTask[], counts: ByTask, done: Done): number[] {
  const counting = (): number[] => tasks.map(({ type, para }) => Math.min(para, timesOf(type, counts[type])));
  const before = counting();
  for (const type of new Set(tasks.map(({ type }) => type))) {
    if (done[type]) counts[type] = (counts[type] ?? 0) + done[type];
  }
  return counting().map((times, i) => times - before[i]);
}

/** The diamonds' worth of what was paid on the days from one moment to another. */
export const worthPaid = (player: Player, from: number, until?: number): number =>
  WORTH * timesDone(player, payments.moneyPaid, from, until);

/** By player id: when he was last heard, and the part of a minute that is not counted yet. */
const watches = lasting(() => new Map<number, { at: number; ms: number }>());

export function countTimeOnline({ game, player, now }: Call): void {
  const { at = now, ms = 0 } = watches(game).get(player.id) ?? {};
  const passed = ms + (now - at <= LONGEST_SILENCE ? Math.max(0, now - at) : 0);
  watches(game).set(player.id, { at: now, ms: passed % MINUTE });
  player.did(doings.minutesOnline, Math.floor(passed / MINUTE));
}
