/*
 * Lists what a player can have done with bosses, as plain data. An entry names, where it has them,
 * the task type and entrust type the deed counts towards, its opening and whether it is tallied.
 * `BossRoom` takes such a deed in `takeTickets` and `countFight` and hands it to `player.did`.
 */
import { cTaskTypeKey as task, entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import type { Deeds } from '../../players/Deed';

/**
 * `satisfies` checks the entries against `Deeds` without widening the type, so a misspelt
 * `bossDeeds.worldBossFights` does not compile.
 */
export const bossDeeds = {
  allPeopleFights: {
    task: task.teamBossNum,
    entrust: entrust.quanMingNum,
    opening: 'teamBoss',
    isTallied: true,
  },
  allPeopleWins: { isTallied: true },
  fieldBossFights: {
    task: task.enterZLBossNum,
    entrust: entrust.zhongLiNum,
    opening: 'teamBoss',
    isTallied: true,
  },
  fieldBossWins: { task: task.killZLBossNum, entrust: entrust.zhongLiAscriptionNum, isTallied: true },
  destinyFights: { isTallied: true },
  illusionFights: { entrust: entrust.yijieNum, opening: 'yjBoss' },
  illusionWins: { entrust: entrust.yijieAscriptionNum, opening: 'yjBoss', isTallied: true },
  illusionChests: { entrust: entrust.yijieDuoBao, opening: 'yjBoss' },
  devilWins: { entrust: entrust.heroDevil, isTallied: true },
  guildBossFights: { entrust: entrust.guildDevilNum, opening: 'devilField5', isTallied: true },
  worldBossFights: { task: task.worldBossNum, opening: 'worldboss', isTallied: true },
  cooperativeWins: { entrust: entrust.teamMemberCopy, opening: 'cooperate', isTallied: true },
} satisfies Deeds;
