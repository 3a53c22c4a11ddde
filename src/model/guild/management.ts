/*
 * Turns the choices made on the guild screens into server requests, and the answers into values
 * for those screens. A value that needs the server only sends a request; the handler under the
 * same command id tells it later, when the answer is in. Checks, hooks and confirmations come
 * before the request. After a change the handlers do not patch a list by hand, but publish the
 * values concerned or ask for the list again.
 */
import type { PlainRecord } from '../../core/base/values';
import { callHook } from '../../core/bridge/platform';
import type { Feature, Later } from '../../core/model/Feature';
import { guildJoinConKey, guildMemberOpKey } from '../../defs/enums/guild';
import { definitions } from '../../core/bridge/definitions';
import { cmdID, prop_GuildEntity as key } from '../../defs/models/guildEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game } from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code } from '../../defs/tables/rowIds';
import { LONGEST_NOTICE } from '../../rules/guild';
import { splitText } from '../../rules/text/parameters';
import { getStringLength } from '../../rules/text/strings';
import { confirm } from '../confirm';
import type { GuildEntity } from './GuildEntity';
import {
  type Applicant,
  type Done,
  getMaxMember,
  getRankFileLvl,
  type MemberRecord,
  type MemberRow,
} from './records';

const { position, guildAct, lvl, lastUpdateTime } = dsConsts.GuildMember;
const { isAtherGuild, isMembersMax } = dsConsts.ExGuildData;

interface Seats {
  guildPopulation: number;
  maxMember: number;
}

/**
 * Both numbers are read while an answer is being handled, so a list goes out with the guild's
 * state of that moment. The limit is 0 when the level has no row in the table.
 */
const seatsOf = (guild: GuildEntity): Seats => ({
  guildPopulation: guild.population,
  maxMember: getMaxMember(guild.getLvl()),
});

/**
 * A later criterion counts only when the difference before it is 0. With equal positions, a
 * guildAct of 500 comes before one of 200, whatever the levels are; with guildAct and level equal
 * too, the smaller lastUpdateTime comes first.
 */
const byStanding = (a: MemberRecord, b: MemberRecord): number =>
  a[position] - b[position] ||
  b[guildAct] - a[guildAct] ||
  b[lvl] - a[lvl] ||
  a[lastUpdateTime] - b[lastUpdateTime];

const askApplicants = (guild: GuildEntity): void =>
  guild.ask(cmdID.getAppliedMembers, 'a_guild_getAppliedMembers');

/** The members, and what chairmen and their deputies decide. */
export const management = {
  values: {
    cp_guildManager: (guild: GuildEntity) => ({ guildId: guild.guildId, position: guild.getPosition() }),
    cp_memberManager: (guild: GuildEntity) => ({ position: guild.getPosition() }),
    cp_guildApplyList: (guild: GuildEntity): Later<Seats & { applylist: Applicant[] }> =>
      askApplicants(guild),
    cp_memberList: (guild: GuildEntity): Later<Seats & { memberArr: MemberRow[] }> =>
      guild.ask(cmdID.getMembers, 'a_guildPerson_getMemberList'),
    // A guild record without joinCon is shown as open under guildJoinConKey.can, while a missing
    // joinLvl stays undefined, so the screen has to cope with that.
    cp_guildSetting: (guild: GuildEntity) => ({
      joinCon: guild.get<number>(key.joinCon) ?? guildJoinConKey.can,
      joinLvl: guild.get<number>(key.joinLvl),
      conditionsLevel: splitText(getItemById(cfg_c_game, id_c_game.guildSet)?.[4]),
    }),
  },

  commands: {
    [cmdID.getAppliedMembers]: askApplicants,
    [cmdID.appliedMembersSet]: (guild: GuildEntity, verdict: { tUserId: number; isConsent: boolean }) =>
      guild.ask(cmdID.appliedMembersSet, 'a_guild_appliedMembersSet', verdict),

    [cmdID.setNotice]: (guild: GuildEntity, { notice }: { notice: string }) => {
      // A notice of exactly LONGEST_NOTICE still passes. The hook sees the text only after this
      // test, and a truthy result from it means that no request is sent from here.
      if (getStringLength(notice) > LONGEST_NOTICE) guild.error(code.noticeTooLong);
      else if (!callHook('fixed_saveGuildNotice', notice, cmdID.setNotice, definitions, guild)) {
        guild.ask(cmdID.setNotice, 'a_guild_setNotice', { notice });
      }
    },

    [cmdID.guildSetting]: (guild: GuildEntity, setting: { joinCon: number; joinLvl: string }) =>
      guild.ask(cmdID.guildSetting, 'a_guild_guildSetting', setting),

    [cmdID.opMember]: (
      guild: GuildEntity,
      { op, targetUserId, targetName }: { op: number; targetUserId: number; targetName: string },
    ) => {
      const send = (): void => guild.ask(cmdID.opMember, 'a_guildPerson_opMember', { op, targetUserId });
      // Only the transfer of the chair waits for an answer to a question; the other operations are
      // sent at once with the same arguments.
      if (op === guildMemberOpKey.trans) confirm(guild, code.ifRetiringGuildMaster, [targetName], send);
      else send();
    },
  },

  answers: {
    [cmdID.getAppliedMembers]: (guild: GuildEntity, applylist: Applicant[] = []) =>
      guild.tell('cp_guildApplyList', { applylist, ...seatsOf(guild) }),

    [cmdID.appliedMembersSet]: (guild: GuildEntity, answer: PlainRecord = {}) => {
      guild.publish('cp_guildMain');
      // The applicants are fetched again before the errors are looked at, so the list is renewed
      // even when the server has refused the applicant.
      askApplicants(guild);
      // At most one message is shown: when both marks are set, membership of another guild wins
      // over a full guild.
      if (answer[isAtherGuild]) guild.error(code.otherGuildEntered);
      else if (answer[isMembersMax]) guild.error(code.MembersMax);
    },

    [cmdID.getMembers]: (guild: GuildEntity, members: readonly MemberRecord[] = []) => {
      // toSorted leaves the answer itself untouched. The member level is worked out from guildAct
      // and is not the lvl that the record carries.
      const memberArr = members
        .toSorted(byStanding)
        .map((memberData) => ({ memLv: getRankFileLvl(memberData[guildAct]), memberData }));
      // The list is told before cp_guildFlag is published below, because that value looks for the
      // player's row in the stored members and asks the server when there is no list.
      guild.tell('memberList', memberArr);
      guild.tell('cp_memberList', { memberArr, ...seatsOf(guild) });
      guild.publish('cp_guildFlag');
    },

    [cmdID.setNotice]: (guild: GuildEntity): Done => {
      guild.publish('cp_guildMain');
      return { done: true };
    },
    [cmdID.guildSetting]: (guild: GuildEntity): Done => {
      guild.publish('cp_guildSetting');
      return { done: true };
    },
    [cmdID.opMember]: (guild: GuildEntity): Done => {
      guild.publish('cp_guildMain');
      // The value behind this name has no local source: computing it means asking the server for
      // the members again.
      guild.publish('cp_memberList');
      return { done: true };
    },
  },
} satisfies Feature<'guildEntity'>;
