/*
 * Holds the errands for which the player leaves the field to fight in copies, against bosses or
 * against rivals. Most of them hand a link and a path of taps to fights, which stays until the
 * fight is over. Where a screen may offer more than one way, the errand first follows the link and
 * looks, and then acts on what it sees. Some stock up on an entry item beforehand. The helpers
 * bossTab, fightsBoss and copy hold what several entries share.
 */
import { deeds } from '../../server/features/task/deeds';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { cTaskTypeKey as task, entrustTaskTypeKey as entrust } from '../../src/defs/enums/tasks';
import { LinkMainId as to } from '../../src/defs/screens/links';
import { stockUp } from './collecting';
import type { Errand, Errands } from './Errand';
import { nextTask } from './goals';
import { type Opening, SECOND, type Traveller } from './Traveller';

/** Time for others to join a team. */
const GATHERING = 18 * SECOND;
const STORIES = [entrust.battleGuide1, entrust.battleGuide2, entrust.battleGuide4] as const;

/**
 * Does nothing if no task is open or the open one links elsewhere, so it can be called at any
 * time.
 */
async function playStory(me: Traveller): Promise<void> {
  const { uiLink } = nextTask(me.player) ?? {};
  if (uiLink?.[0] === to.StoryFight) await me.fights([...uiLink], 'Go');
}

/** A tab of the bosses, as the entrust links to it: newcomers are first shown a made-up fight. */
function bossTab(me: Traveller, tab: number): number[] {
  // The task's own link is used whole if it leads to this tab, including numbers after the second.
  // Otherwise the plain link to the tab serves, also when there is no open task.
  const { uiLink = [] } = nextTask(me.player) ?? {};
  return uiLink[0] === to.BossWar && uiLink[1] === tab ? [...uiLink] : [to.BossWar, tab];
}

/** Strong bosses take all free fights at once. */
async function fightsBoss(me: Traveller, link: number[], list: string): Promise<unknown> {
  // Opens the screen only to look. fights follows the same link again, because its go returns to
  // the field first.
  await me.go(...link);
  const several = [list, 'Multiple'];
  if (await me.sees(several)) return me.fights(link, several, ['BossMultipleFight', 'Fight']);
  const single = [list, /参战|挑战|免费/, 'Fight'];
  return (await me.sees(single)) && me.fights(link, single);
}

/** A copy of the list of every day. */
const copy = (opening: Opening, name: string, more: Partial<Errand> = {}): Errand => ({
  opening,
  every: 20 * 60,
  // Fights if the row offers it and sweeps if not. A field in more replaces the one given here, as
  // it is spread last.
  async run(me) {
    const row = ['m_list_Normal', name];
    await me.go(to.CopyEntrance, 1);
    if (await me.sees([...row, 'Fight'])) await me.fights([to.CopyEntrance, 1], [...row, 'Fight']);
    else await me.tap([...row, 'Sweep']);
  },
  ...more,
});

/** What he leaves the field for. */
export const fighting: Errands = {
  stories: { entrusts: STORIES, run: playStory },
  expTrial: {
    opening: 'reamCopy',
    tasks: [task.state],
    entrusts: [entrust.stateCopy],
    // The entry item is bought before the screen is opened, since stockUp does nothing if he
    // already has one. If the loot window offers a sweep he takes it, and otherwise he starts over
    // through fights.
    async run(me) {
      await stockUp(me, item.realmTessera, 1);
      const trial = ['m_list_Copy', 1, 'Bg'];
      await me.go(to.CopyExp);
      await me.tap(trial);
      if (await me.sees(['CopyLoot', 'Sweep'])) await me.tap(['CopyLoot', 'Sweep'], 'BtnDo');
      else await me.fights([to.CopyExp], trial, ['CopyLoot', 'Fight']);
    },
  },
  goldTrial: {
    opening: 'bossCopy',
    tasks: [task.hell],
    entrusts: [entrust.hellCopy],
    // Has at least one entry item in the bag before he goes in.
    async run(me) {
      await stockUp(me, item.bossTessera, 1);
      await me.fights([to.CopyGold], '前往保护');
    },
  },
  elves: copy('vip7Copy', '精灵副本', { tasks: [task.copyV7], entrusts: [entrust.fairyCopy] }),
  metal: copy('vip10Copy', '神金副本', { entrusts: [entrust.metalCopy] }),
  candy: copy('vip19Copy', '糖果副本', { entrusts: [entrust.candyCopy] }),
  gemMine: copy('vip14Copy', '宝石副本', { entrusts: [entrust.gemCopy] }),
  honour: copy('vip17Copy', '荣誉副本', { entrusts: [entrust.honorCopy] }),
  team: {
    opening: 'cooperate',
    entrusts: [entrust.teamMemberCopy],
    // Does not use fights, because the team needs time to fill between the two taps. The end of
    // the battle is not awaited here: the next go does so through returns.
    async run(me) {
      await me.go(to.CopyEntrance, 2);
      await me.tap(['CopyTeamItem', 'Fight']);
      await me.wait(GATHERING);
      await me.tap('BtnBattle');
      await me.wait(5 * SECOND);
    },
  },
  devilField: {
    opening: 'devilField',
    entrusts: [entrust.heroDevil],
    run: (me) => me.fights([to.DevilField], ['DevilField', 'Fight']),
  },
  tower: {
    opening: 'paTa',
    every: 15,
    tasks: [task.passPataNum],
    entrusts: [entrust.passPata],
    // With no climbs left this is false at once, and no screen is opened.
    run: async (me) =>
      deeds.climbing.left(me.player) > 0 && me.fights([to.TowerMain], ['TowerMain', 'Fight']),
  },
  arena: {
    opening: 'arena',
    tasks: [task.rankFighting],
    entrusts: [entrust.goArenaNum],
    run: (me) => me.fights([to.ArenaMain], ['m_list_Battle', 2, 'Battle']),
  },
  fieldPk: {
    opening: 'pkOut',
    every: 10,
    entrusts: [entrust.pkNum],
    // Looks for a first rival before fighting. An empty list gives false instead of a tap on
    // something that is not there.
    async run(me) {
      const rival = ['m_list_Role', 0, 'Battle'];
      await me.go(to.PKMain);
      return (await me.sees(rival)) && me.fights([to.PKMain], rival, '打Ta');
    },
  },
  allPeopleBoss: {
    opening: 'teamBoss',
    every: 30,
    tasks: [task.teamBossNum],
    entrusts: [entrust.quanMingNum],
    // The link is worked out when the errand runs, so it follows the task that is open at that
    // moment.
    run: (me) => fightsBoss(me, bossTab(me, 0), 'm_list_QMBoss'),
  },
  fieldBoss: {
    opening: 'teamBoss',
    every: 30,
    tasks: [task.enterZLBossNum],
    entrusts: [entrust.zhongLiNum],
    run: (me) => fightsBoss(me, bossTab(me, 1), 'm_list_ZLBoss'),
  },
  illusionBoss: {
    opening: 'yjBoss',
    entrusts: [entrust.yijieNum],
    run: (me) => me.fights([to.BossWar, 3], ['BossOtherWorld', 'Fight']),
  },
  abyss: {
    opening: 'shenyuan',
    every: 60,
    entrusts: [entrust.abyssNum],
    run: (me) => me.fights([to.CopyAbyss], ['m_list_Copy', 0, 'Fight']),
  },
};
