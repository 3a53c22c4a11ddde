/*
 * Holds the saved record of each guild and answers questions about it: who belongs to it, who
 * leads it, how many places are free and where it ranks on its server. The lookups start from the
 * shared store and read the members map afresh, without an index beside it. They hand out
 * read-only guilds; the features that change one open it by its id first. Ranking combines the
 * guild's own numbers with the combat of its players.
 */
import { rowOf } from '../../../content/data';
import { isPlainObject } from '../../../src/core/base/values';
import { ennobleTypeKey, guildJoinConKey, type GuildPost, guildPostKey } from '../../../src/defs/enums/guild';
import { rankTypeKey } from '../../../src/defs/enums/ranks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { isNeighbour } from '../../players/neighbours';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import { idAbove } from '../../saves/idAbove';
import type { Action } from '../../services/Action';
import type { GameService } from '../../services/GameService';
import { shared } from '../shared';

const user = dsConsts.UserEntity;

/** A guild as others see it; the id 0 is none. */
export interface GuildTag {
  readonly id: number;
  readonly name: string;
}

export interface Membership {
  /**
   * A smaller number is the higher post; a_guildPerson_opMember compares them that way.
   */
  post: GuildPost;
  title: number;
}

export interface Envelope {
  id: number;
  item: number;
  giverId: number;
  giverName: string;
  sentAt: number;
  takers: number[];
}

export interface Guild extends GuildTag {
  readonly serverId: number;
  level: number;
  /** Towards the next level. */
  exp: number;
  notice: string;
  /**
   * With can a player is admitted at once, with cannot he is refused, and another value makes him
   * an applicant.
   */
  joinCon: number;
  joinLvl: number;
  /** By player id. Only here it stands who belongs to a guild. */
  members: ById<Membership>;
  /**
   * Player ids in the order of asking. A player may stand in the lists of several guilds until
   * admit strikes him from those of the server.
   */
  applicants: number[];
  day: { at: number; vitality: number; welfare: number; tasks: ById<number>; luckyName: string };
  week: { at: number; vitality: number };
  /** By boss id: the waves that have fallen, and who has beaten one. */
  dungeon: { waves: ById<number>; victors: ById<number[]>; resetAt?: number };
  envelopes: Envelope[];
  warehouse: ById<readonly [item: number, count: number]>;
  /** Of envelopes and places in the warehouse. None is used twice. */
  lastNumber: number;
}

export const newDay = (at: number): Guild['day'] => ({
  at,
  vitality: 0,
  welfare: 0,
  tasks: {},
  luckyName: '',
});

/**
 * Has no members yet, not even a chairman; a_guild_establishGuild admits the founder afterwards.
 */
export const newGuild = (tag: GuildTag, serverId: number): Guild => ({
  ...tag,
  serverId,
  level: 1,
  exp: 0,
  notice: '',
  joinCon: guildJoinConKey.can,
  joinLvl: 1,
  members: {},
  applicants: [],
  day: newDay(0),
  week: { at: 0, vitality: 0 },
  dungeon: { waves: {}, victors: {} },
  envelopes: [],
  warehouse: {},
  lastNumber: 0,
});

const isEnvelope = (saved: unknown): boolean =>
  isPlainObject(saved) &&
  [saved.id, saved.item, saved.sentAt].every((number) => typeof number === 'number') &&
  Array.isArray(saved.takers);

/**
 * A guild is worth nothing without its members, and none of them can be left out. An odd envelope can: none lasts
 * longer than a day.
 */
function isGuild(saved: unknown): boolean {
  if (!isPlainObject(saved)) return false;
  // Changes the loaded record itself before it is judged, so one odd envelope drops out instead of
  // costing the whole guild.
  if (Array.isArray(saved.envelopes)) saved.envelopes = saved.envelopes.filter(isEnvelope);
  // One member without a numeric post fails the whole guild, while an empty members object passes.
  return (
    [saved.id, saved.serverId].every((id) => typeof id === 'number') &&
    typeof saved.name === 'string' &&
    isPlainObject(saved.members) &&
    Object.values(saved.members).every((member) => isPlainObject(member) && typeof member.post === 'number')
  );
}

export const guilds = shared('guild', () => newGuild({ id: 0, name: '' }, 0), isGuild);

/** The next number for an envelope or a place in the warehouse. */
export const nextNumber = (guild: Guild): number =>
  (guild.lastNumber = idAbove(guild.lastNumber, [
    ...guild.envelopes.map(({ id }) => id),
    ...Object.keys(guild.warehouse),
  ]));

export const newMember = (post: GuildPost): Membership => ({ post, title: ennobleTypeKey.civilian });

/**
 * Walks through the guilds of all servers and takes the first that has the player's id among its
 * member keys.
 */
export const findGuild = (game: GameService, playerId: number): Readonly<Guild> | undefined =>
  guilds.all(game).find(({ members }) => playerId in members);

/**
 * Copies only the tag, so a player without a guild yields id 0 and an empty name, never undefined.
 */
export function guildOf(game: GameService, playerId: number): GuildTag {
  const { id = 0, name = '' } = findGuild(game, playerId) ?? {};
  return { id, name };
}

export const guildsOn = (game: GameService, serverId: number): Readonly<Guild>[] =>
  guilds.all(game).filter((guild) => guild.serverId === serverId);

/**
 * Object keys are strings, hence the conversion. Ordinary whole-number keys come in ascending
 * order, so the ids are sorted by size and not by the time of joining.
 */
export const memberIds = ({ members }: Readonly<Guild>): number[] => Object.keys(members).map(Number);

/** Without those whose saves were set aside. */
export const playersOf = ({ players }: Action, guild: Readonly<Guild>): Player[] =>
  memberIds(guild).flatMap((id) => players.get(id) ?? []);

export const holdersOf = (guild: Readonly<Guild>, post: GuildPost): number[] =>
  memberIds(guild).filter((id) => guild.members[id].post === post);

/**
 * Undefined when nobody holds the post or when his save was set aside; nameOf and combatOf take
 * that as an empty name and 0.
 */
export const chairmanOf = ({ players }: Action, guild: Readonly<Guild>): Player | undefined =>
  players.get(holdersOf(guild, guildPostKey.chairman)[0]);

/** Whether the chairman is an invented neighbour, for whom the services must act. */
export function isLedByNeighbour(action: Action, guild: Readonly<Guild>): boolean {
  const chairman = chairmanOf(action, guild);
  return chairman !== undefined && isNeighbour(chairman);
}

export const nameOf = (player: Player | undefined): string => player?.user[user.nickName] ?? '';
export const serverOf = (player: Player): number => player.user[user.serverId];
export const combatOf = (player: Player | undefined): number => player?.user[user.combat] ?? 0;

/**
 * Takes guildMan from the table row of the guild's level: with 30 places and 28 members, 2 are
 * left. The level must have a row, or this throws.
 */
export const freePlaces = (guild: Readonly<Guild>): number =>
  rowOf('c_guildLvl', guild.level)!.guildMan! - memberIds(guild).length;

/**
 * How each rank type turns a guild into the one number it is sorted by. Members whose saves were
 * set aside add nothing to the sum.
 */
const MEASURES = {
  [rankTypeKey.guildRank]: (_action, guild) => guild.level,
  [rankTypeKey.guildCombatRank]: (action, guild) =>
    playersOf(action, guild).reduce((sum, player) => sum + combatOf(player), 0),
  [rankTypeKey.chairmanCombatRank]: (action, guild) => combatOf(chairmanOf(action, guild)),
} satisfies Record<number, (action: Action, guild: Readonly<Guild>) => number>;

export type GuildRankType = keyof typeof MEASURES;

export const isGuildRankType = (type: unknown): type is GuildRankType =>
  typeof type === 'number' && type in MEASURES;

export interface RankedGuild {
  guild: Readonly<Guild>;
  chairman: Player | undefined;
  /**
   * The higher one comes first. On a tie the larger exp wins, then the smaller id: of guilds 4 and
   * 9, equal in value and exp, 4 stands first.
   */
  value: number;
}

/** The guilds of a server, the best first. */
export const guildRanking = (action: Action, serverId: number, type: GuildRankType): RankedGuild[] =>
  guildsOn(action.game, serverId)
    .map((guild) => ({ guild, chairman: chairmanOf(action, guild), value: MEASURES[type](action, guild) }))
    .sort((a, b) => b.value - a.value || b.guild.exp - a.guild.exp || a.guild.id - b.guild.id);

/** From 1. */
export const rankOf = (action: Action, { id, serverId }: Readonly<Guild>, type: GuildRankType): number =>
  guildRanking(action, serverId, type).findIndex(({ guild }) => guild.id === id) + 1;
