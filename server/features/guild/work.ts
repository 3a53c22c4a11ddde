/*
 * Lets members donate to their guild and turns their counted deeds into progress on its tasks. A
 * donation pays the member in contribution and the guild in growth and welfare, then tells both.
 * The deed it records can itself come back through the counted hook.
 */
import { rowOf } from '../../../content/data';
import { cTaskTypeKey as task } from '../../../src/defs/enums/tasks';
import type { Deeds } from '../../players/Deed';
import { key } from '../../services/input';
import { refuse } from '../../services/refuse';
import type { Feature } from '../Feature';
import { findGuild } from './guilds';
import { tellGuild, tellStanding } from './news';
import { contribute, memberDay, standingOf } from './standing';
import { doTask, grow, ownGuild, tasksOf } from './upkeep';

/** Such a donation brings the member twice the contribution, and so does the next. */
const CRITICAL_CHANCE = 0.15;

const deeds = {
  guildDonations: { task: task.guildPersonAct, opening: 'guildDonate', isTallied: true },
} satisfies Deeds;

/** Donations and tasks, by which a guild grows. */
export const work: Feature = {
  deeds,

  counted(call, steps) {
    const own = steps.size > 0 ? findGuild(call.game, call.player.id) : undefined;
    if (!own) return;
    // Pairs each task row with the deeds of its type; one deed can serve several rows.
    const done = tasksOf(own).flatMap((row) =>
      [...steps].filter(([deed]) => deed.task === row.type).map(([, times]) => ({ row, times })),
    );
    if (done.length === 0) return;
    const guild = ownGuild(call);
    for (const { row, times } of done) doTask(call, guild, call.player, row, times);
    tellGuild(call, guild);
  },

  answers: {
    a_guildPerson_pickAct(call, { actId }) {
      const { player, now, random } = call;
      const guild = ownGuild(call);
      const { id, type, cost, act, fuli, num } = rowOf('c_guildAct', key(actId)) ?? refuse('paramsError');
      // The count sits in an array, so raising it below changes the stored record itself.
      const today = (memberDay(player, now).donations[id] ??= [0]);
      // Compares the count before raising it: with num at 3, counts 0, 1 and 2 pass and 3 is
      // refused.
      if (today[0]++ >= num!) refuse('noEnjoyTimes');
      player.pay([[type!, cost!]]);
      const standing = standingOf(player);
      const isCritical = random.next() < CRITICAL_CHANCE;
      contribute(player, isCritical || standing.wasCritical ? 2 * act! : act!);
      // Written only after the old value was read: a critical donation and the plain one after it
      // both count double, a third plain one counts once.
      standing.wasCritical = Number(isCritical);
      guild.day.welfare += fuli!;
      // The guild grows by the plain amount, even when the member's share was doubled.
      grow(call, guild, act!);
      player.did(deeds.guildDonations);
      tellStanding(call);
      tellGuild(call, guild);
    },
  },
};
