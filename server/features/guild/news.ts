/*
 * Turns guilds and standings into records keyed by protocol field numbers and pushes them to the
 * clients. Strangers get the short card, members the full record with ranks and chairman, and a
 * single player his own standing. Nothing is remembered between calls, so callers must finish
 * their changes before telling. Telling a standing also writes: it first adjusts the player to the
 * guild he is in now.
 */
import { guildPostKey } from '../../../src/defs/enums/guild';
import { rankTypeKey } from '../../../src/defs/enums/ranks';
import { cmdID } from '../../../src/defs/models/guildEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { ById } from '../../players/records';
import type { Action } from '../../services/Action';
import type { Call } from '../Feature';
import {
  chairmanOf,
  findGuild,
  type Guild,
  guildsOn,
  memberIds,
  nameOf,
  playersOf,
  rankOf,
  serverOf,
} from './guilds';
import { followGuild, memberDay, memberWeek, standingOf } from './standing';
import { wars } from './wars';

const field = dsConsts.GuildEntity;
const own = dsConsts.GuildPersonalEntity;
const push = dsConsts.ExGuildData;

type Fields = Record<number, unknown>;

/** Clients read counts from the first place of a list. */
const listed = (counts: ById<number>): ById<[number]> =>
  Object.fromEntries(Object.entries(counts).map(([id, count]) => [id, [count]]));

/** What strangers see of a guild. */
export const cardOf = (guild: Readonly<Guild>): Fields => ({
  [field.id]: guild.id,
  [field.name]: guild.name,
  [field.guildPopulation]: memberIds(guild).length,
  [field.joinCon]: guild.joinCon,
  [field.joinLvl]: guild.joinLvl,
  [field.lvl]: guild.level,
});

/**
 * Counts members per title, the initial one included: titles 0, 0 and 3 give 2 for title 0 and 1
 * for title 3. Titles without a holder are absent.
 */
export function titleHolders({ members }: Readonly<Guild>): ById<number> {
  const holders: ById<number> = {};
  for (const { title } of Object.values(members)) holders[title] = (holders[title] ?? 0) + 1;
  return holders;
}

/**
 * Starts from the card, so a field added there reaches members too. The times of day and week go
 * along with their counts, and a dungeon that was never reset reports 0.
 */
export function recordOf(guild: Readonly<Guild>): Fields {
  const { day, week, dungeon } = guild;
  return {
    ...cardOf(guild),
    [field.addUpAct]: guild.exp,
    [field.notice]: guild.notice,
    [field.appliedMembers]: guild.applicants,
    [field.ennobleData]: titleHolders(guild),
    [field.guildCopyData]: listed(dungeon.waves),
    [field.resetTime]: dungeon.resetAt ?? 0,
    [field.todayHyd]: day.vitality,
    [field.weekHyd]: week.vitality,
    [field.todayHydRefreshTime]: day.at,
    [field.weekHydRefreshTime]: week.at,
    [field.fuli]: day.welfare,
    [field.hydData]: listed(day.tasks),
    [field.hydLuckyName]: day.luckyName,
    [field.wareHouse]: guild.warehouse,
  };
}

/**
 * Holds nothing personal, so tellGuild can build it once for the whole guild. Each rank sorts the
 * server's guilds anew, which makes this the costly part of telling. The winner's id is 0 while
 * the server has no record of wars.
 */
export const newsOf = (action: Action, guild: Readonly<Guild>): Fields => ({
  [push.isGuild]: true,
  [push.chairmanName]: nameOf(chairmanOf(action, guild)),
  [push.rank]: rankOf(action, guild, rankTypeKey.guildRank),
  [push.combatRank]: rankOf(action, guild, rankTypeKey.guildCombatRank),
  [push.guildData]: recordOf(guild),
  [push.battleWinGuildId]: wars.find(action.game, guild.serverId)?.last.winnerId ?? 0,
});

/** Tells all members how their guild stands. */
export const tellGuild = (action: Action, guild: Readonly<Guild>): void =>
  action.tellEach(memberIds(guild), cmdID.update, newsOf(action, guild));

/** Tells all who may look for a guild which there are. */
export const tellSeekers = (action: Action, serverId: number): void =>
  action.tell(
    (player) => serverOf(player) === serverId && !findGuild(action.game, player.id),
    cmdID.getGuildList,
    guildsOn(action.game, serverId).map(cardOf),
  );

/** Tells a player how he stands, after bringing him in line with his guild. */
export function tellStanding(
  call: Call,
  command: typeof cmdID.personalUpdate | typeof cmdID.getPersonalInfo = cmdID.personalUpdate,
): void {
  const { game, player, now } = call;
  // May be undefined, for instance after leaving. The push then carries guild 0 and the lowest
  // post.
  const guild = findGuild(game, player.id);
  // Must run before the title is read below, which comes from the standing's flag and not from the
  // guild.
  followGuild(player, guild);
  const standing = standingOf(player);
  const day = memberDay(player, now);
  // Only guilds of his own server are searched, as in admit, which clears the same lists.
  const applied = guildsOn(game, serverOf(player)).filter(({ applicants }) => applicants.includes(player.id));
  // Goes to the player of the call. To tell somebody else, pass his own call, made with callOf.
  call.push(command, {
    [own.userId]: player.id,
    [own.guildId]: guild?.id ?? 0,
    [own.position]: guild?.members[player.id].post ?? guildPostKey.rankFile,
    [own.ennoble]: standing.flag.title,
    [own.appliedMsg]: applied.map(({ id }) => id),
    [own.guildAct]: standing.contribution,
    [own.lastQuipGuildTime]: standing.leftAt,
    [own.giftData]: standing.gifts,
    [own.actCrit]: standing.wasCritical,
    [own.actLastTime]: now,
    [own.actData]: day.donations,
    [own.todayHydChests]: day.chests,
    [own.fuliChests]: day.welfareChests,
    [own.weekRefreshTime]: now,
    [own.weekHydChests]: memberWeek(player, now).chests,
  });
}

/**
 * Each member needs a call of his own here, because standings differ from player to player, unlike
 * the shared record that tellGuild sends.
 */
export function tellAllStandings(action: Action, guild: Readonly<Guild>): void {
  for (const player of playersOf(action, guild)) tellStanding(action.callOf(player));
}
