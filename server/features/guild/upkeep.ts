/*
 * Brings a guild up to date whenever an action opens it, and keeps its tasks, growth and
 * envelopes. Changes should start from openGuild or ownGuild, because the turn of the day or week
 * happens there and not on a timer. On the first opening of a day the neighbours do their share
 * through doTask, the same path as for players, which adds vitality and hands it to grow as
 * experience.
 */
import { parameters, rowOf, rowsOf } from '../../../content/data';
import { ENVELOPES } from '../../../content/tables/chests';
import { type GuildPost, guildPostKey } from '../../../src/defs/enums/guild';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { cTaskTypeKey as task } from '../../../src/defs/enums/tasks';
import { cmdID } from '../../../src/defs/models/guildEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { NamedRow } from '../../../src/defs/tables/namedRows';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { DAY } from '../../../src/rules/time/serverDays';
import { bringBack, endWaits } from '../../players/bringBack';
import { isNeighbour } from '../../players/neighbours';
import type { Player } from '../../players/Player';
import type { Action } from '../../services/Action';
import { refuse } from '../../services/refuse';
import { daysLater, isSameDay, isSameWeek, isWaiting } from '../../services/serverDay';
import { announceToGuild } from '../chat/announcing';
import type { Call } from '../Feature';
import { postMail } from '../mail/mails';
import {
  type Envelope,
  findGuild,
  type Guild,
  guilds,
  isLedByNeighbour,
  memberIds,
  nameOf,
  newDay,
  nextNumber,
  playersOf,
} from './guilds';
import { tellAllStandings } from './news';
import { grantTitles } from './titles';
import { fightWaves } from './waves';

const box = dsConsts.GuildGiftBoxEntity;
const { lastUpdateTime } = dsConsts.UserEntity;
const { 0: LUCKY_VITALITY, 2: LUCKY_ITEM } = parameters[id_c_game.guildGrownCfg]!;
const WAVES = parameters[id_c_game.guildCopyCfg]![2]!;

/** Whoever has not come for so long leaves the guild to the others. */
const GONE_AFTER = 14 * DAY;

/** What a neighbour does for his guild in a day: the chance of an envelope, and of each task at most this share. */
const NEIGHBOUR = { envelope: 0.25, tasks: 0.12, welfare: 120 };

/** Takes a guild into an action, as it stands today. */
export function openGuild(action: Action, id: number): Guild {
  const { now } = action;
  const guild = guilds.change(action, id, () => refuse('gildUnexist'));
  // Stamps are corrected before they are compared with today or this week below.
  for (const begun of [guild.day, guild.week]) bringBack(begun, now, 'at');
  for (const envelope of guild.envelopes) bringBack(envelope, now, 'sentAt');
  endWaits(guild.dungeon, now, 'resetAt');
  // Comes before the neighbours' day, because their tasks add to the week's vitality, which
  // beginWeek sets to 0.
  if (!isSameWeek(guild.week.at, now)) beginWeek(action, guild);
  if (isSameDay(guild.day.at, now)) return guild;
  // Replaced before the neighbours act, so a further opening today returns early. A guild left
  // unopened for three days lives only one day, not three.
  guild.day = newDay(now);
  guild.envelopes = guild.envelopes.filter((envelope) => endOf(envelope) > now);
  for (const neighbour of playersOf(action, guild).filter(isNeighbour)) liveDay(action, guild, neighbour);
  // After the neighbours' work, which may have raised the guild's level and with it the places for
  // titles.
  if (isLedByNeighbour(action, guild)) grantTitles(action, guild);
  return guild;
}

/** The caller's guild. He must hold at least this post in it. */
export function ownGuild(call: Call, post: GuildPost = guildPostKey.rankFile): Guild {
  const { id, members } = findGuild(call.game, call.player.id) ?? refuse('outGuild');
  // A lower number is a higher post, so the default lets in ordinary members too.
  return members[call.player.id].post <= post ? openGuild(call, id) : refuse('noPermission');
}

/** Whether players still come, but none who has a post. */
function isWithoutOfficers(action: Action, guild: Guild): boolean {
  const present = playersOf(action, guild).filter(
    (one) => !isNeighbour(one) && isWaiting(one.user[lastUpdateTime], GONE_AFTER, action.now),
  );
  // When no player comes at all, the minimum of the empty list is Infinity, and the answer is
  // false.
  return Math.min(...present.map(({ id }) => guild.members[id].post)) === guildPostKey.rankFile;
}

/**
 * Only officers may reset the dungeon. With a neighbour in the chair, or when none of them comes any more, it begins
 * anew by itself once a chapter is cleared.
 */
function beginWeek(action: Action, guild: Guild): void {
  // The chapter's last boss stands for the whole, as currentBoss offers bosses in order. One
  // without any waves compares as undefined and counts as not cleared.
  const isCleared = ({ section }: NamedRow<'t_guildCopy'>): boolean =>
    guild.dungeon.waves[section![1]] >= WAVES;
  guild.week = { at: action.now, vitality: 0 };
  const isLeftAlone = isLedByNeighbour(action, guild) || isWithoutOfficers(action, guild);
  // With no chapter cleared, progress carries over into the new week.
  if (isLeftAlone && rowsOf('t_guildCopy').some(isCleared))
    guild.dungeon = { waves: {}, victors: {}, resetAt: action.now };
}

function liveDay(action: Action, guild: Guild, neighbour: Player): void {
  const { random } = action;
  guild.day.welfare += NEIGHBOUR.welfare;
  // The list is taken once, so tasks unlocked by a level gained in this loop are not done by this
  // neighbour.
  for (const row of tasksOf(guild)) {
    const left = row.num! - (guild.day.tasks[row.id] ?? 0);
    // For a task of 50 the upper bound is floor(50 × 0.12) = 6; for one of 8 it is 0, so
    // neighbours leave short tasks alone.
    const times = Math.min(left, random.whole(0, Math.floor(row.num! * NEIGHBOUR.tasks)));
    const isFight = row.type === task.guildCopy;
    // Fights count only as far as a boss was found for them.
    doTask(action, guild, neighbour, row, isFight ? fightWaves(action, guild, neighbour, times) : times);
  }
  if (random.next() < NEIGHBOUR.envelope) sendEnvelope(action, guild, neighbour, ENVELOPES[0]);
}

export function grow(action: Action, guild: Guild, exp: number): void {
  const before = guild.level;
  // A level whose guildExp is 0 or missing needs Infinity, which ends the loop at the top level.
  const need = (): number => rowOf('c_guildLvl', guild.level)!.guildExp || Infinity;
  // The price is that of the level being left. If levels 3 and 4 need 100 and 150, a guild at
  // level 3 with 90 that gains 180 pays both and stands at level 5 with 20.
  for (guild.exp += exp; guild.exp >= need(); guild.level++) guild.exp -= need();
  if (guild.level === before) return;
  tellAllStandings(action, guild);
  announceToGuild(action, guild, 'newLevel', guild.level);
}

// ---- tasks

type Task = NamedRow<'c_guildGrown'>;

export const tasksOf = ({ level }: Readonly<Guild>): Task[] =>
  rowsOf('c_guildGrown').filter(({ openlv }) => openlv! <= level);

export function doTask(
  action: Action,
  guild: Guild,
  doer: Player,
  { id, num, hyd }: Task,
  times: number,
): void {
  const { day, week } = guild;
  // With a limit of 10, 8 done and 5 more reported, only 2 count. If the limit has dropped below
  // what is done, 0 count and the tally stays.
  const done = day.tasks[id] ?? 0;
  // The limit may have been lowered during the day.
  const counted = Math.max(0, Math.min(times, num! - done));
  const vitality = counted * hyd!;
  day.tasks[id] = done + counted;
  day.vitality += vitality;
  week.vitality += vitality;
  grow(action, guild, vitality);
  // Neighbours leave the prize to the first player who works after them.
  if (day.luckyName || day.vitality < LUCKY_VITALITY! || isNeighbour(doer)) return;
  // Also the mark that today's prize is gone: while it is set, the check above returns early.
  day.luckyName = nameOf(doer);
  postMail(action.callOf(doer), {
    type: mailTypeKey.admin,
    fromName: '行会',
    title: '每日幸运奖',
    content: '今天的行会活跃过了终点线，这份好运归你啦。',
    items: { [LUCKY_ITEM!]: 1 },
  });
}

// ---- envelopes

export const endOf = ({ sentAt }: Envelope): number => daysLater(sentAt, 1);

export const envelopeRecord = (guild: Readonly<Guild>, envelope: Envelope): Record<number, unknown> => ({
  [box.id]: envelope.id,
  [box.guildId]: guild.id,
  [box.giftBoxId]: envelope.item,
  [box.userId]: envelope.giverId,
  [box.userName]: envelope.giverName,
  [box.sendTime]: envelope.sentAt,
  [box.endTime]: endOf(envelope),
  [box.recvers]: envelope.takers,
});

export function sendEnvelope(action: Action, guild: Guild, giver: Player, item: number): void {
  const id = nextNumber(guild);
  const envelope = { id, item, giverId: giver.id, giverName: nameOf(giver), sentAt: action.now, takers: [] };
  // Stored with the guild before its members are told of it.
  guild.envelopes.push(envelope);
  action.tellEach(memberIds(guild), cmdID.giftBoxUpdate, envelopeRecord(guild, envelope));
}
