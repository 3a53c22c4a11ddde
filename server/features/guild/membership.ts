/*
 * Finds, founds, joins and leaves guilds, and lets neighbours move between them as if they were
 * players. Requests and visits end in admit, apply or leave, which change the guild and then tell
 * the player, the members and those still looking for a guild. Who belongs where stands in the
 * guild, while the times of leaving and dissolving, which start the waits, stand in the player's
 * standing. Callers check isFull before admit, since admit relies on a place being free or a
 * neighbour giving way.
 */
import { parameters } from '../../../content/data';
import { chatChannelTypeKey as channel } from '../../../src/defs/enums/chat';
import {
  guildJoinConKey as joining,
  type GuildPost,
  guildPostKey as post,
} from '../../../src/defs/enums/guild';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cTaskTypeKey as task, entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { cmdID } from '../../../src/defs/models/guildEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { faultOfGuildName, FOUNDING_PRICE, MINUTES_BEFORE_JOINING } from '../../../src/rules/guild';
import { HOUR, MINUTE } from '../../../src/rules/time/serverDays';
import { endWaits } from '../../players/bringBack';
import { isNeighbour, neighbours } from '../../players/neighbours';
import type { Player } from '../../players/Player';
import { key, text } from '../../services/input';
import { refuse } from '../../services/refuse';
import { isWaiting } from '../../services/serverDay';
import { announce, announceToGuild } from '../chat/announcing';
import { speak } from '../chat/Talk';
import type { Call, Feature } from '../Feature';
import { foundGuild, settleNeighbours } from './founding';
import {
  findGuild,
  freePlaces,
  type Guild,
  guilds,
  guildsOn,
  isLedByNeighbour,
  memberIds,
  nameOf,
  newMember,
  playersOf,
  serverOf,
} from './guilds';
import { guildTalk } from './guildTalk';
import { cardOf, newsOf, tellGuild, tellSeekers, tellStanding } from './news';
import { contribute, flagProperties, standingOf } from './standing';
import { openGuild, ownGuild } from './upkeep';
import { closeWars } from './warResults';

const user = dsConsts.UserEntity;
const row = dsConsts.GuildMember;
/**
 * Places 0 and 5 of the guildSet parameters; the second counts hours.
 */
const { 0: FOUNDING_LEVEL, 5: HOURS_AFTER_DISSOLVING } = parameters[id_c_game.guildSet]!;

const MOST_APPLICANTS = 50;
/** Chances that a neighbour wants to join a player's guild, and how many keep to each of their own. */
const APPLICANTS_A_DAY = 2;
/**
 * Used while the chairman is alone in his guild.
 */
const FIRST_APPLICANT = 1 / 2;
/**
 * A guild led by a neighbour gives up nobody once it has this many members or fewer.
 */
const LOYAL = 5;
/** Places that neighbours leave to a player's friends. */
const FOR_FRIENDS = 5;

/**
 * Neighbours are settled first, so that the list read afterwards already shows the result.
 */
function guildsAround(call: Call): Readonly<Guild>[] {
  settleNeighbours(call, serverOf(call.player));
  return guildsOn(call.game, serverOf(call.player));
}

/** Neighbours who give up their places to players, whoever has done least first. */
const givingWay = (call: Call, guild: Readonly<Guild>): Player[] =>
  playersOf(call, guild)
    .filter((one) => isNeighbour(one) && guild.members[one.id].post === post.rankFile)
    .sort((a, b) => standingOf(a).contribution - standingOf(b).contribution);

/** Whether there is no place for the caller. */
export const isFull = (call: Call, guild: Readonly<Guild>): boolean =>
  freePlaces(guild) + (isNeighbour(call.player) ? 0 : givingWay(call, guild).length) <= 0;

/** Takes a player in; his applications elsewhere end. */
export function admit(call: Call, guild: Guild, rank: GuildPost = post.rankFile): void {
  const { id } = call.player;
  // With 30 places, 30 members and 4 ordinary neighbours, isFull lets a player in and the
  // neighbour who contributed least leaves here. Only ordinary members give way, so this leave
  // never dissolves the guild.
  if (freePlaces(guild) <= 0) leave(call.callOf(givingWay(call, guild)[0]), guild);
  guild.members[id] = newMember(rank);
  // Also covers the guild he is entering. That one is told further down, once its lists are final.
  for (const asked of guildsOn(call.game, guild.serverId)) {
    if (!asked.applicants.includes(id)) continue;
    const other = openGuild(call, asked.id);
    other.applicants = other.applicants.filter((applicant) => applicant !== id);
    if (other !== guild) tellGuild(call, other);
  }
  // Comes after the clearing above, because the standing lists the guilds he still waits for.
  tellStanding(call);
  tellGuild(call, guild);
  tellSeekers(call, guild.serverId);
  // A founder is left out; his guild is announced to the whole server instead.
  if (rank !== post.chairman) announceToGuild(call, guild, 'joined', nameOf(call.player));
}

/** Neighbours who could come to a guild. A few stay with each of their own. */
function seekers(call: Call, guild: Readonly<Guild>): Player[] {
  return neighbours(call.players, guild.serverId, call.now).filter((one) => {
    const own = findGuild(call.game, one.id);
    // Officers stay, and so do members of a guild that a player leads. From a neighbour's guild of
    // 6 one may go, from one of 5 nobody.
    const isBound =
      own &&
      (own.members[one.id].post !== post.rankFile ||
        memberIds(own).length <= LOYAL ||
        !isLedByNeighbour(call, own));
    return (
      isNeighbour(one) &&
      !isBound &&
      !guild.applicants.includes(one.id) &&
      one.user[user.lvl] >= guild.joinLvl
    );
  });
}

function checkFree({ game, player }: Call): void {
  if (findGuild(game, player.id)) refuse('haveGild');
}

function apply(call: Call, guild: Guild): void {
  // Asking twice changes nothing, and somebody already on a full list is not refused.
  if (guild.applicants.includes(call.player.id)) return;
  if (guild.applicants.length >= MOST_APPLICANTS) refuse('applicationMax');
  guild.applicants.push(call.player.id);
  tellStanding(call);
  tellGuild(call, guild);
}

/** Enters a guild or asks for it, as its settings want it. */
function join(call: Call, guild: Guild): void {
  if (guild.joinCon === joining.cannot) refuse('gildRefuse');
  if (call.player.user[user.lvl] < guild.joinLvl) refuse('roleLvlUnable2', guild.joinLvl);
  // Applies to applicants too: a full guild does not even take a request.
  if (isFull(call, guild)) refuse('guildMembersMax');
  if (guild.joinCon === joining.can) admit(call, guild);
  else apply(call, guild);
}

function leave(call: Call, guild: Guild): void {
  // Set before the branch, so a chairman who dissolves his guild also has to wait before joining
  // another.
  standingOf(call.player).leftAt = call.now;
  if (guild.members[call.player.id].post === post.chairman) return dissolve(call, guild);
  // The post above must be read before this. What follows then reaches only those who remain.
  delete guild.members[call.player.id];
  tellStanding(call);
  tellGuild(call, guild);
  tellSeekers(call, guild.serverId);
  announceToGuild(call, guild, 'left', nameOf(call.player));
}

function dissolve(call: Call, guild: Guild): void {
  // Collected before the removal, so that applicants also hear that their request is gone.
  const applicants = guild.applicants.flatMap((id) => call.players.get(id) ?? []);
  standingOf(call.player).dissolvedAt = call.now;
  guilds.remove(call, guild.id);
  guildTalk.remove(call, guild.id);
  // The removed object still lists its members, while findGuild no longer finds it, so each of
  // them is told that he has no guild.
  for (const player of [...playersOf(call, guild), ...applicants]) tellStanding(call.callOf(player));
  tellSeekers(call, guild.serverId);
}

/** At least one for whoever is away. Neighbours are always about. */
function hoursAway({ game, now }: Call, player: Player): number {
  if (game.online.has(player.id) || isNeighbour(player)) return 0;
  // Whole hours, rounded down: 20 minutes count as 1, 90 minutes as 1, 150 minutes as 2. Somebody
  // without a lastSeen also gets 1.
  return Math.max(1, Math.floor((now - (standingOf(player).lastSeen ?? now)) / HOUR));
}

/**
 * Wars are closed first, because the news names the winner of the last one. A player without a
 * guild gets only the flag that says so.
 */
function tellAll(call: Call, command?: typeof cmdID.getPersonalInfo): void {
  closeWars(call, serverOf(call.player));
  const own = findGuild(call.game, call.player.id);
  const guild = own && openGuild(call, own.id);
  tellStanding(call, command);
  call.push(cmdID.update, guild ? newsOf(call, guild) : { [dsConsts.ExGuildData.isGuild]: false });
}

const noteSeen = ({ player, now }: Call): void => void (standingOf(player).lastSeen = now);

/** Finding, founding, joining and leaving guilds. */
export const membership: Feature = {
  entered(call) {
    noteSeen(call);
    settleNeighbours(call, serverOf(call.player));
    tellAll(call, cmdID.getPersonalInfo);
  },
  left: noteSeen,
  clockBack: ({ player, now }) => endWaits(standingOf(player), now, 'leftAt', 'dissolvedAt'),
  newDay(call) {
    // Nobody's day waits for his guild.
    if (findGuild(call.game, call.player.id)) call.afterwards([call.player], (own) => tellAll(own));
  },
  properties: flagProperties,
  // 40 points for each level above the founding level: if that were 20, level 23 would bring 3 *
  // 40 = 120, and level 20 or below nothing.
  career: (player, { level }) => contribute(player, Math.max(0, level - FOUNDING_LEVEL!) * 40),

  /** Neighbours join a player's guild, the first one soon. */
  visited(call) {
    const { game, player, random } = call;
    const guild = findGuild(game, player.id);
    // Also ends here for a player without a guild, whose post is undefined.
    if (guild?.members[player.id].post !== post.chairman || guild.joinCon === joining.cannot) return;
    // Per visit: 2 / 24, about 1 in 12, once there are others, and 1 in 2 while he is alone.
    const chance = memberIds(guild).length > 1 ? APPLICANTS_A_DAY / 24 : FIRST_APPLICANT;
    // At least six places must be free, so that five remain after the newcomer.
    if (freePlaces(guild) <= FOR_FRIENDS || random.next() >= chance) return;
    const applicant = random.pick(seekers(call, guild));
    if (!applicant) return;
    const applying = call.callOf(applicant);
    const old = findGuild(game, applicant.id);
    // He has to leave first: admit does not look for an old membership, and he would stand in two
    // guilds.
    if (old) leave(applying, openGuild(call, old.id));
    join(applying, openGuild(call, guild.id));
    // Holds only if he was admitted. When the guild wants applications he is still without one and
    // says nothing.
    if (findGuild(game, applicant.id))
      speak(applying, { channelType: channel.guild, content: '大家好，我是新来的' });
  },

  deeds: {
    inGuild: {
      task: task.guild,
      entrust: entrust.hasGuild,
      // Read from the standing, which tellStanding brings in line with the guild, and given as 1
      // or 0.
      reached: (player) => Number(standingOf(player).flag.level > 0),
    },
  },

  answers: {
    a_guild_getGuildList: (call) => guildsAround(call).map(cardOf),

    // Compares as text and exactly: 12 finds guild 12, but 1 or 012 does not. No match gives
    // undefined.
    a_guild_seekGuild(call, { guildId }) {
      const sought = text(String(guildId)).trim();
      const guild = guildsAround(call).find(({ id }) => String(id) === sought);
      return guild && cardOf(guild);
    },

    a_guild_establishGuild(call, args) {
      const { player, now } = call;
      // Normalized, so that an accented letter typed in two ways counts as the same name in the
      // comparison below.
      const name = text(args.name).normalize('NFC').trim();
      const fault = faultOfGuildName(name);
      if (fault) refuse(fault);
      checkFree(call);
      if (player.user[user.lvl] < FOUNDING_LEVEL!) refuse('roleLvlUnable');
      if (isWaiting(standingOf(player).dissolvedAt ?? 0, HOURS_AFTER_DISSOLVING! * HOUR, now))
        refuse('gildQuitWaiting');
      if (guildsAround(call).some((guild) => guild.name === name)) refuse('guildNameSame');
      // Paid only after the checks above, so a refused name or a running wait costs nothing.
      player.pay([[item.diamond, FOUNDING_PRICE]]);
      admit(call, openGuild(call, foundGuild(call, serverOf(player), name).id), post.chairman);
      announce(call, 'newGuild', [name], serverOf(player));
      return true;
    },

    a_guild_joinGuild(call, { guildId }) {
      const { player, now } = call;
      const id = key(guildId);
      checkFree(call);
      // Only guilds of his own server count, even if the id exists on another.
      if (!guildsAround(call).some((guild) => guild.id === id)) refuse('gildUnexist');
      if (isWaiting(standingOf(player).leftAt ?? 0, MINUTES_BEFORE_JOINING * MINUTE, now))
        refuse('enterGuildCd');
      join(call, openGuild(call, id));
      return true;
    },

    /** A chairman takes the guild with him. */
    a_guild_exitGuild: (call) => leave(call, ownGuild(call)),

    a_guildPerson_getMemberList(call) {
      const guild = ownGuild(call);
      // Members whose saves were set aside are missing here, though they still take up a place.
      return playersOf(call, guild).map((player) => ({
        [row.userId]: player.id,
        [row.nickName]: nameOf(player),
        [row.lvl]: player.user[user.lvl],
        [row.magicLvl]: player.user[user.magicLvl],
        [row.combat]: player.user[user.combat],
        [row.iconId]: player.user[user.iconId],
        [row.position]: guild.members[player.id].post,
        [row.ennoble]: guild.members[player.id].title,
        [row.guildAct]: standingOf(player).contribution,
        [row.lastUpdateTime]: standingOf(player).lastSeen ?? 0,
        [row.offlineHour]: hoursAway(call, player),
      }));
    },
  },
};
