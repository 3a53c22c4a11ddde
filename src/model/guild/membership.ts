/*
 * Checks the wishes to find, found, join or leave a guild before they go to the server, and keeps
 * the local state in step with what comes back. A failed check shows an error and sends nothing.
 * Pushes about the guild and about the player's own record are first compared with the stored
 * state, then written, and announced only if they bring news. A personal record that moves the
 * player leads either to loading the gift boxes or to the same clearing up that an answered exit
 * uses.
 */
import { Game } from '../../core/app/Game';
import { newDate } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import { callHook } from '../../core/bridge/platform';
import type { Feature, Later } from '../../core/model/Feature';
import { chatChannelTypeKey } from '../../defs/enums/chat';
import { definitions } from '../../core/bridge/definitions';
import * as Lang from '../../defs/lang';
import { cmdID, prop_GuildEntity as key } from '../../defs/models/guildEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import { c_guildLvl_guildExp, cfg_c_game } from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code } from '../../defs/tables/rowIds';
import { getLang } from '../../defs/util/lang';
import { faultOfGuildName, getTreasureLevel, MINUTES_BEFORE_JOINING } from '../../rules/guild';
import { MINUTE } from '../../rules/time/serverDays';
import { confirm } from '../confirm';
import { player } from '../player';
import type { GuildEntity } from './GuildEntity';
import {
  getMaxMember,
  getRankFileLvl,
  type GuildCard,
  levelRow,
  needOfMemberLevel,
  TOP_MEMBER_LEVEL,
} from './records';
import { getUnLockEnnoble } from './titles';

const push = dsConsts.ExGuildData;
const own = dsConsts.GuildPersonalEntity;

/** Where the values of a push are kept, in the order in which screens hear of them. */
const KEPT = [
  [push.isGuild, key.haveGuild],
  [push.chairmanName, key.chairmanName],
  [push.rank, key.rank],
  [push.combatRank, key.combatRank],
  [push.battleWinGuildId, key.battleWinGuildId],
] as const;

/**
 * The row joins the public card with two things the card lacks: the seat limit, looked up by the
 * guild's level, and the player's appliedMsg. That list is the same in each row and is not
 * filtered for the guild shown.
 */
export interface GuildRow {
  guildData: GuildCard;
  maxMem: number;
  appliedArr: readonly number[];
}

/**
 * The row is taken as present. Place 0 is the player level needed for founding, place 5 fills the
 * question about disbanding, and place 8 is the guild level that opens the treasure.
 */
const settings = () => getItemById(cfg_c_game, id_c_game.guildSet)!;

const rowOf = (guild: GuildEntity, guildData: GuildCard): GuildRow => ({
  guildData,
  maxMem: getMaxMember(guildData[key.lvl]),
  appliedArr: guild.guildPersonal.appliedMsg,
});

function askToExit(guild: GuildEntity): void {
  // The post is remembered as it was when the question was put. If it differs on confirmation, the
  // player gets the question that fits his new post, and nothing is sent until post and question
  // agree.
  const isChairman = guild.isChairsman();
  const send = (): void => {
    // The question may have been open when he became chairman.
    if (guild.isChairsman() === isChairman) guild.ask(cmdID.exitGuild, 'a_guild_exitGuild');
    else askToExit(guild);
  };
  if (isChairman) confirm(guild, code.ifGdisband, [settings()[5]], send);
  else confirm(guild, code.ifQuitGuild, [], send);
}

function tellList(guild: GuildEntity): void {
  // The highest guild level comes first. Sorting works on a copy, so the stored list keeps the
  // order of the server.
  const cards = (guild.get<GuildCard[]>(key.guildList) ?? []).toSorted((a, b) => b[key.lvl] - a[key.lvl]);
  guild.tell(
    'cp_guildList',
    cards.map((card) => rowOf(guild, card)),
  );
}

function hubOf(guild: GuildEntity) {
  // This has to come before the reads below, so that the screen gets the values as they are after
  // the renewal.
  guild.renew();
  const { guildId, guildAct, position, ennoble } = guild.guildPersonal;
  const guildLvl = guild.getLvl();
  // The member level comes from guildAct, and the next one is capped at the top. At level 12
  // needGuildAct is what level 13 asks for; at 30 it stays at what level 30 asks for.
  const myLvl = getRankFileLvl(guildAct);
  return {
    guildId,
    guildLvl,
    guildName: guild.getName(),
    guildExp: guild.getExp(),
    needExp: levelRow(guildLvl)?.[c_guildLvl_guildExp] ?? 0,
    chairmanName: guild.get<string>(key.chairmanName) ?? '',
    rank: guild.get<number>(key.rank),
    notice: guild.get<string>(key.notice) ?? '',
    guildPopulation: guild.population,
    maxMember: getMaxMember(guildLvl),
    guildAct,
    position,
    ennoble,
    myLvl,
    unLockEnnoble: getUnLockEnnoble(myLvl),
    needGuildAct: needOfMemberLevel(Math.min(myLvl + 1, TOP_MEMBER_LEVEL)),
    treasureLevel: getTreasureLevel(guildLvl),
    openTreasureGuildLvl: settings()[8] ?? 0,
    flagAddCombat: guild.getAddCombatByLvl(guildLvl),
  };
}

/**
 * Clears what must not outlast membership: the haveGuild value and the messages of the guild
 * channel. Both the exit answer and the personal push come here.
 */
function leave(guild: GuildEntity): void {
  guild.tell('haveGuild', false);
  Game.getEntity('chatEntity').clearList(chatChannelTypeKey.guild);
}

/** Finding, founding, joining and leaving a guild, and what the server tells of it. */
export const membership = {
  values: {
    haveGuild: (guild: GuildEntity): boolean => guild.isHaveGuild(),
    cp_guildList: (guild: GuildEntity): Later<GuildRow[]> =>
      guild.ask(cmdID.getGuildList, 'a_guild_getGuildList'),
    cp_guildMain: hubOf,
  },

  commands: {
    [cmdID.seekGuild]: (guild: GuildEntity, { guildId }: { guildId: string }) => {
      // Only the empty string is refused here. The id is text, so even "0" is truthy and goes to
      // the server.
      if (guildId) guild.ask(cmdID.seekGuild, 'a_guild_seekGuild', { guildId });
      else guild.error(code.guildIdIsNull);
    },

    [cmdID.establishGuild]: (guild: GuildEntity, { name }: { name: string }) => {
      // The tests run in turn and only the first failure is shown: name, then player level, then
      // the hook. A fault is itself a key of the message codes, which is why it can be used as an
      // index.
      const fault = faultOfGuildName(name);
      if (fault) guild.error(code[fault]);
      else if (player().getLvl() < (settings()[0] ?? 0)) guild.error(code.roleLvlUnable);
      else if (
        !callHook('fixed_guildEstablishGuild', name, cmdID.establishGuild, { _0: name }, definitions, guild)
      ) {
        guild.buy(cmdID.establishGuild, 'a_guild_establishGuild', { name });
      }
    },

    [cmdID.joinGuild]: (guild: GuildEntity, { guildId }: { guildId: number }) => {
      // The wait is in milliseconds. Without a leftAt the sum starts from 0, far in the past, so
      // the wait is negative and the request goes out. A rest of 90000 ms is shown as 2 minutes,
      // because rounding up keeps a running wait from being shown as 0.
      const wait = (guild.guildPersonal.leftAt ?? 0) + MINUTES_BEFORE_JOINING * MINUTE - newDate().getTime();
      if (wait > 0)
        guild.error(code.cantEnterGuildCd, [`${Math.ceil(wait / MINUTE)}${getLang(Lang.minutes)}`]);
      else guild.ask(cmdID.joinGuild, 'a_guild_joinGuild', { guildId });
    },

    /** The server dissolves the guild of a chairman, so his post decides the question, whichever button he has used. */
    [cmdID.exitGuild]: (guild: GuildEntity, _button: { isQuit: number }) => askToExit(guild),
  },

  answers: {
    [cmdID.getPersonalInfo]: (guild: GuildEntity, record: PlainRecord = {}) => guild.init(record),

    [cmdID.update]: (guild: GuildEntity, news: PlainRecord = {}) => {
      // The test is for the presence of a field, not for its value, so a rank of 0 or an isGuild
      // of false is taken over, while a field that was not sent leaves the stored one alone.
      const kept = KEPT.flatMap(([sent, field]) => (sent in news ? [{ [field]: news[sent] }] : []));
      const fields = [...kept, (news[push.guildData] ?? {}) as PlainRecord];
      // This must be judged before the loop writes, since afterwards the stored values would
      // already be the new ones. The records are then all set before the news is told once.
      const isNews = fields.some((record) => guild.isNews(record));
      for (const record of fields) guild.set(record);
      if (isNews) guild.tellNews();
    },

    [cmdID.personalUpdate]: (guild: GuildEntity, record: PlainRecord = {}) => {
      // The two refresh times are left out of the comparison, so a push that changes nothing else
      // is not announced. The whole record, times included, is still stored below.
      const { [own.actLastTime]: _day, [own.weekRefreshTime]: _week, ...standing } = record;
      const isNews = guild.guildPersonal.isNews(standing);
      // Taking the record over changes the state that isNews compares with, so the order of these
      // two lines matters.
      const hasMoved = guild.takePersonal(record);
      if (isNews) guild.tellNews();
      // What follows is for a change of guild only. A positive id afterwards means the player is
      // now in one; otherwise he has left.
      if (!hasMoved) return;
      if (guild.guildId > 0) guild.ask(cmdID.giftBoxList, 'a_guild_getGitfBoxList');
      else leave(guild);
    },

    [cmdID.getGuildList]: (guild: GuildEntity, cards: readonly GuildCard[] = []) => {
      // The raw cards go into the store first, because tellList reads them from there.
      guild.tell('guildList', cards);
      tellList(guild);
    },

    // An answer without a card means that no guild has this id, and the error takes the place of a
    // row.
    [cmdID.seekGuild]: (guild: GuildEntity, card?: GuildCard): Later<GuildRow> =>
      card ? rowOf(guild, card) : guild.error(code.guildIdIsExist),

    [cmdID.establishGuild]: (guild: GuildEntity): { isSuccess: boolean } => {
      callHook('fixed_onGuildEstablishGuild', guild.getName(), player());
      // Success is read from the guild's state and not from the answer, so that state has to be up
      // to date when this handler runs.
      return { isSuccess: guild.isHaveGuild() };
    },

    [cmdID.joinGuild]: (guild: GuildEntity): { isJoin: boolean } => {
      // The rows are built again so that they carry the current appliedMsg. An answer alone does
      // not mean membership, which is why isJoin asks the guild.
      tellList(guild);
      return { isJoin: guild.isHaveGuild() };
    },

    [cmdID.exitGuild]: (guild: GuildEntity): { quite: boolean } => {
      // The personal push may have come first and cleared up already; then there is nothing left
      // to do here.
      if (guild.isHaveGuild()) leave(guild);
      return { quite: true };
    },
  },
} satisfies Feature<'guildEntity'>;
