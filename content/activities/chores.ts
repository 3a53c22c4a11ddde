/*
 * Turns a short name and a target number into a task that activities can list. The number goes
 * into `para`, while the title keeps its `%s` unfilled.
 */
import { activityTaskTypeKey as task } from '../../src/defs/enums/tasks';
import { LinkMainId as to } from '../../src/defs/screens/links';
import type { ActivityTask } from '../../src/rules/activity/forms';

type Chore = readonly [type: number, text: string, ...link: number[]];

/** What activities ask of players, with the way there. */
const CHORES = {
  login: [task.loginDays, '登录游戏%s天', to.SignIn],
  online: [task.onlineTime, '在线%s分钟'],
  expTrial: [task.passStateCopyNum, '通关经验试炼%s次', to.CopyExp, 0],
  goldTrial: [task.passHellCopyNum, '通关金币试炼%s次', to.CopyGold, 0],
  abyss: [task.enterAbyssNum, '挑战深渊派对%s次', to.CopyAbyss, 0],
  arena: [task.enterArenaNum, '挑战竞技场%s次', to.ArenaMain, 0],
  fieldPk: [task.enterPKNum, '野外PK%s次', to.PKMain, 0],
  teamBoss: [task.enterQMBossNum, '挑战全民BOSS%s次', to.BossWar, 0],
  worldBoss: [task.enterWorldBossNum, '挑战世界BOSS%s次', to.WorldBossMain, 0],
  diamonds: [task.cost1000DiamondNum, '消耗1000钻石%s次', to.ShopMain, 0],
  worth: [task.rechargeDiamondAmount, '充值%s钻石', to.StoreDiamond, 0],
  level: [task.lvl, '等级达到%s级'],
  tower: [task.passPataNum, '探险通过第%s层'],
} as const satisfies Record<string, Chore>;

export type ChoreName = keyof typeof CHORES;

/**
 * `chore('arena', 20)` gives `para` 20 and a `uiLink` of the arena's screen id followed by `,0`.
 */
export function chore(name: ChoreName, para: number): ActivityTask {
  const [type, title, ...link] = CHORES[name];
  // Without a link, as for `online`, the spread adds nothing and the task has no `uiLink` key at
  // all, rather than an empty one.
  return { type, para, title, ...(link.length > 0 && { uiLink: link.join(',') }) };
}
