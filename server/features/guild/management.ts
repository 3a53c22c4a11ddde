/*
 * Answers the requests of a guild's officers: dealing with applicants, setting the notice and the
 * terms of joining, changing posts and granting titles. Each answer first gets the caller's guild
 * from ownGuild, naming the lowest post that may act, then changes that guild in place. The news
 * goes out last, because it is built from the guild as it stands at that moment.
 */
import { parameters } from '../../../content/data';
import {
  guildJoinConKey as joining,
  guildMemberOpKey as op,
  type GuildPost,
  guildPostKey as post,
} from '../../../src/defs/enums/guild';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { LONGEST_NOTICE } from '../../../src/rules/guild';
import { readNumbers } from '../../../src/rules/text/parameters';
import { getStringLength } from '../../../src/rules/text/strings';
import type { Player } from '../../players/Player';
import { flag, key, text, whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { announceToGuild } from '../chat/announcing';
import type { Call, Feature } from '../Feature';
import { findGuild, type Guild, holdersOf, nameOf } from './guilds';
import { admit, isFull } from './membership';
import { tellGuild, tellSeekers, tellStanding } from './news';
import { faultOfTitle } from './titles';
import { ownGuild } from './upkeep';

const user = dsConsts.UserEntity;
const { isAtherGuild, isMembersMax } = dsConsts.ExGuildData;

/**
 * The entry levels a chairman may choose from, read once on loading from the fifth parameter of
 * guildSet.
 */
const JOIN_LEVELS = readNumbers(parameters[id_c_game.guildSet]![4]);
const VICE_CHAIRMEN = 3;

interface Operation {
  /** The lowest post that may do it, and only to lower ones. */
  by: GuildPost;
  /** The post that the other must hold. */
  to?: GuildPost;
  /** What the guild reads about the other. */
  news?: 'left' | 'promoted' | 'newChairman';
  run(guild: Guild, otherId: number, ownId: number): void;
}

/**
 * Looked up by the number the client sends; one without an entry gives undefined and is refused.
 * Post checks happen in a_guildPerson_opMember before run, so the entries make none of their own.
 */
const OPERATIONS: Readonly<Record<number, Operation | undefined>> = {
  [op.trans]: {
    by: post.chairman,
    news: 'newChairman',
    // Both posts change in one step, so the guild keeps exactly one chairman. The old one falls to
    // the lowest rank, not to vice chairman.
    run({ members }, otherId, ownId) {
      members[otherId].post = post.chairman;
      members[ownId].post = post.rankFile;
    },
  },
  [op.kick]: { by: post.viceChairman, news: 'left', run: ({ members }, id) => delete members[id] },
  [op.release]: {
    by: post.chairman,
    to: post.viceChairman,
    run: ({ members }, id) => void (members[id].post = post.rankFile),
  },
  [op.increase]: {
    by: post.chairman,
    to: post.rankFile,
    news: 'promoted',
    // Counts before promoting: with two deputies a third is let in, with three the request is
    // refused.
    run(guild, id) {
      if (holdersOf(guild, post.viceChairman).length >= VICE_CHAIRMEN) refuse('positionsMax');
      guild.members[id].post = post.viceChairman;
    },
  },
};

/**
 * Refuses a stranger and a member whose save was set aside with the same message, so callers
 * always get a player who is in the guild.
 */
export function memberOf({ players }: Call, { members }: Guild, userId: unknown): Player {
  const id = key(userId);
  return (id in members ? players.get(id) : undefined) ?? refuse('notInSameGild');
}

/** What chairmen and their deputies decide. Dialogs close on a true answer. */
export const management: Feature = {
  answers: {
    a_guild_getAppliedMembers: (call) =>
      ownGuild(call, post.viceChairman)
        .applicants.flatMap((id) => call.players.get(id) ?? [])
        .map((player) => ({
          [user.id]: player.id,
          [user.nickName]: nameOf(player),
          [user.lvl]: player.user[user.lvl],
          [user.combat]: player.user[user.combat],
        })),

    a_guild_appliedMembersSet(call, { tUserId, isConsent }) {
      const guild = ownGuild(call, post.viceChairman);
      const applicant = call.players.get(key(tUserId)) ?? refuse('paramsError');
      // The list on the screen may be older than his joining elsewhere, or than another officer's answer.
      if (!guild.applicants.includes(applicant.id)) {
        // False here means that he is in no guild or already in this one, so the client only hears
        // of a different guild.
        const joined = findGuild(call.game, applicant.id);
        return { [isAtherGuild]: joined !== undefined && joined.id !== guild.id };
      }
      if (flag(isConsent)) {
        // The call must be the applicant's, since isFull and admit judge and enter the player of
        // the call. Within this block the name hides the imported join settings.
        const joining = call.callOf(applicant);
        // Has to come before admit, which counts on a neighbour giving way when no place is free.
        if (isFull(joining, guild)) return { [isMembersMax]: true };
        // Strikes him from the applicants and sends the news itself, unlike the branch below.
        admit(joining, guild);
      } else {
        guild.applicants = guild.applicants.filter((id) => id !== applicant.id);
        tellStanding(call.callOf(applicant));
        tellGuild(call, guild);
      }
      return {};
    },

    a_guild_setNotice(call, { notice }) {
      const guild = ownGuild(call, post.chairman);
      // Line breaks and runs of blanks become one space before the length is measured.
      guild.notice = text(notice).replaceAll(/\s+/g, ' ').trim();
      if (getStringLength(guild.notice) > LONGEST_NOTICE) refuse('noticeTooLong');
      tellGuild(call, guild);
      return true;
    },

    a_guild_guildSetting(call, { joinCon, joinLvl }) {
      const guild = ownGuild(call, post.chairman);
      guild.joinCon = whole(joinCon, joining.can, joining.cannot);
      guild.joinLvl = key(joinLvl);
      if (!JOIN_LEVELS.includes(guild.joinLvl)) refuse('paramsError');
      tellGuild(call, guild);
      // The cards of guild seekers show both settings, so they need the new ones too.
      tellSeekers(call, guild.serverId);
      return true;
    },

    a_guildPerson_opMember(call, args) {
      const operation = OPERATIONS[whole(args.op)] ?? refuse('paramsError');
      const guild = ownGuild(call, operation.by);
      const other = memberOf(call, guild, args.targetUserId);
      // Read before run, which may change the post or delete the member.
      const held = guild.members[other.id].post;
      // Equal posts are refused as well, so nobody can act on himself or a peer. Without a
      // required post, held is compared with itself and passes.
      if (held <= guild.members[call.player.id].post || held !== (operation.to ?? held))
        refuse('noPermission');
      operation.run(guild, other.id, call.player.id);
      tellStanding(call);
      // A kicked member is no longer reached by tellGuild; this tells him that he has no guild.
      tellStanding(call.callOf(other));
      tellGuild(call, guild);
      tellSeekers(call, guild.serverId);
      if (operation.news) announceToGuild(call, guild, operation.news, nameOf(other));
      return true;
    },

    a_guild_setEnnoble(call, { targetUserId, ennobleType }) {
      const guild = ownGuild(call, post.viceChairman);
      const other = memberOf(call, guild, targetUserId);
      const member = guild.members[other.id];
      // Only a higher post is out of reach here: officers may give titles to their equals and to
      // themselves.
      if (member.post < guild.members[call.player.id].post) refuse('noPermission');
      const title = key(ennobleType);
      if (title === member.title) return true;
      const fault = faultOfTitle(guild, other, title);
      if (fault) refuse(fault);
      member.title = title;
      tellStanding(call.callOf(other));
      tellGuild(call, guild);
      return true;
    },
  },
};
