/*
 * Lets members of a guild fight its shared bosses, whose waves are kept with the guild, while rest
 * and daily fights are kept with each member. A start checks everything and only notes the fight;
 * the end must match that note, and it alone gives rewards, adds rest and counts the fight. Rest
 * and daily counts share one timestamp, so both are written through setRest.
 */
import { parameters, rowOf } from '../../../content/data';
import { copyTypeKey } from '../../../src/defs/enums/fights';
import { guildPostKey as post } from '../../../src/defs/enums/guild';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { vipRightTypeKey as right } from '../../../src/defs/enums/player';
import { calGuildCopyCd } from '../../../src/defs/formulas';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { SECOND } from '../../../src/rules/time/serverDays';
import { allowedToday } from '../../players/copyEntries';
import type { Goods } from '../../players/Player';
import type { ById, CopyRecord } from '../../players/records';
import { copiesOf } from '../../players/story';
import { flag, key } from '../../services/input';
import { refuse } from '../../services/refuse';
import { daysLater, isSameDay, isWaiting } from '../../services/serverDay';
import { type Call, type Feature, keepsake } from '../Feature';
import { tellGuild } from './news';
import { ownGuild } from './upkeep';
import { currentBoss, dungeonDeeds, fellWave } from './waves';

const { pCopyId: stored, refreshTime: storedAt, timesPerDay } = dsConsts.CopyProgressEntity;
const result = dsConsts.ExCopyProgress;
const { 1: DAYS_BETWEEN_RESETS, 3: LONGEST_REST } = parameters[id_c_game.guildCopyCfg]!;

/** Seconds that each fight adds to the member's rest. */
const REST_A_FIGHT = 600;

/** The boss is 0 while there is no fight. */
const fightOf = keepsake('guildFight', () => ({ guildId: 0, chapterId: 0, bossId: 0 }));

const progressOf = ({ player }: Call): CopyRecord => copiesOf(player, copyTypeKey.guild);

function restLeft(call: Call): number {
  const { [stored]: seconds = 0, [storedAt]: since } = progressOf(call);
  // The stored seconds count from storedAt: 900 stored and 250 passed leave 650, and it stops at
  // 0.
  return Math.max(0, seconds - Math.floor((call.now - since) / SECOND));
}

/** Fights that can still be won today against each boss, without those of a card, which clients add by themselves. */
const fightsOfDay = (call: Call): ById<number> => {
  const progress = progressOf(call);
  // Counts from another day are ignored, and a boss without an entry has its usual number of
  // fights.
  return isSameDay(progress[storedAt], call.now) ? progress[timesPerDay] : {};
};
const usualFights = rowOf('c_vip', right.normal)!.guildFbCount!;

/**
 * The counts are read while the old timestamp still stands. Were storedAt renewed first,
 * yesterday's counts would pass for today's.
 */
const setRest = (call: Call, seconds: number): CopyRecord =>
  Object.assign(progressOf(call), {
    [timesPerDay]: fightsOfDay(call),
    [stored]: seconds,
    [storedAt]: call.now,
  });

/** Bosses whom the members wear down together, a wave with each won fight. */
export const dungeon: Feature = {
  deeds: dungeonDeeds,
  /** The rest of the last fight is over. */
  clockBack(call) {
    // A timestamp in the future would make the time passed negative and the rest longer than what
    // was stored.
    if (progressOf(call)[storedAt] > call.now) progressOf(call)[stored] = 0;
  },

  answers: {
    a_copy_guildStart(call, args) {
      const guild = ownGuild(call);
      const chapter = rowOf('t_guildCopy', key(args.chapterId)) ?? refuse('paramsError');
      const bossId = key(args.bossId);
      if (guild.level < chapter.openLvl!) refuse('noGuildLevel', chapter.openLvl);
      if (bossId !== currentBoss(guild, chapter)) refuse('guildBossDead');
      const ofCard = allowedToday(call.player, 'guildFbCount', call.now) - usualFights;
      // The stored count may go below zero by the fights of a card. With 2 usual fights and 3
      // allowed, three wins store -1, and -1 + 1 = 0 refuses the fourth.
      if ((fightsOfDay(call)[bossId] ?? usualFights) + ofCard < 1) refuse('noCopyTimes1');
      // The stored amount is compared, not what is left of it. If the longest rest were 1800,
      // three quick fights would reach 1800 and still allow a fourth; that one stores nearly 2400,
      // which then blocks until it has run out entirely.
      if (restLeft(call) > 0 && progressOf(call)[stored]! > LONGEST_REST!) refuse('cding');
      Object.assign(fightOf(call.player), { guildId: guild.id, chapterId: chapter.id, bossId });
    },

    a_copy_guildEnd(call, args) {
      const { player, quiet } = call;
      const guild = ownGuild(call);
      const fight = fightOf(player);
      const { guildId, chapterId, bossId } = fight;
      // Ends only the fight that was noted at the start, and only while the player is still in the
      // same guild.
      if (bossId === 0 || bossId !== args.bossId || guildId !== guild.id) refuse('abnormalData');
      // Cleared before anything is given, so the same fight can't be ended twice.
      fight.bossId = 0;
      const isWin = flag(args.isWin);
      const won = isWin ? (rowOf('t_guildCopyBoss', bossId)!.award as Goods) : [];
      const chapter = rowOf('t_guildCopy', chapterId)!;
      quiet();
      player.give(won);
      player.did(dungeonDeeds.guildFights);
      // A lost fight adds rest too, while only a won one uses up a fight of the day. This call
      // must precede the count below, as it puts today's counts in place.
      const progress = setRest(call, restLeft(call) + REST_A_FIGHT);
      if (isWin) progress[timesPerDay][bossId] = (progress[timesPerDay][bossId] ?? usualFights) - 1;
      // Another member may have felled the last wave meanwhile; the fight's own reward is given all the same.
      if (isWin && bossId === currentBoss(guild, chapter)) {
        fellWave(call, guild, chapter, bossId, player);
        tellGuild(call, guild);
      }
      return {
        [result.copyProgress]: progress,
        [result.items]: Object.fromEntries(won),
        [result.isWin]: isWin,
        [result.chapterId]: chapterId,
      };
    },

    a_copy_guildCopyReset(call) {
      const guild = ownGuild(call, post.viceChairman);
      // A guild that has never reset counts from 0.
      if (isWaiting(guild.dungeon.resetAt ?? 0, daysLater(0, DAYS_BETWEEN_RESETS!), call.now))
        refuse('cding');
      guild.dungeon = { waves: {}, victors: {}, resetAt: call.now };
      tellGuild(call, guild);
    },

    a_copy_clearGuildCopy(call) {
      // Called for its check alone; the guild itself isn't needed.
      ownGuild(call);
      // The price follows the rest still left, so it has to be worked out before setRest clears
      // it. The day's fights stay counted.
      call.player.pay([[item.diamond, calGuildCopyCd(restLeft(call))]]);
      return setRest(call, 0);
    },
  },
};
