/*
 * Lets players into the weekly guild war while it is open, and answers for what follows from its
 * result. One room per server is kept in memory and replaced when a new week's war opens. Requests
 * about results go through lastWar, which first has any ended war decided. The winning guild's
 * members may buy one exploration a day, stored on the player, and then pick from its finds;
 * spoils lie in the guild's warehouse until the chairman mails them out.
 */
import { parameters } from '../../../content/data';
import { BossBattleType } from '../../../src/defs/enums/battle';
import { guildPostKey as post } from '../../../src/defs/enums/guild';
import { mailTypeKey } from '../../../src/defs/enums/mail';
import { userExDataKey as extra } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { RUIN_PICKS } from '../../../src/rules/guild';
import { readGroups, readNumbers } from '../../../src/rules/text/parameters';
import { bringBack } from '../../players/bringBack';
import { isOpen } from '../../players/openings';
import { key, whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { isSameDay } from '../../services/serverDay';
import type { Call, Feature } from '../Feature';
import { lasting } from '../shared';
import { settleNeighbours } from './founding';
import { findGuild, serverOf } from './guilds';
import { mailTo } from './mailTo';
import { memberOf } from './management';
import { recordOf, tellGuild } from './news';
import { ownGuild } from './upkeep';
import { closeWars } from './warResults';
import { WarRoom } from './WarRoom';
import { type Wars, wars } from './wars';
import { warOfWeek } from './warTimes';
import { payContribution } from './welfare';

const { exData } = dsConsts.UserEntity;
const { guildData } = dsConsts.ExGuildData;
const ranking = dsConsts.GuildBattleRecordEntity;

const [, EXPLORING_PRICE] = readNumbers(parameters[id_c_game.guildBattleCfg]![6], ':');
const FINDS = readGroups(parameters[id_c_game.guildBattleCfg]![7]).map(
  ([item, count]) => [item, count] as const,
);
/**
 * Both the number of finds laid out and the bound of the index that a player may pick.
 */
const BOXES = 6;

interface Exploration {
  refreshTime: number;
  items: (readonly [item: number, count: number])[];
  /**
   * Runs parallel to items: 1 at an index means that the item there has been taken, 0 that it has
   * not.
   */
  reciiveArr: number[];
}

/** By server. */
const rooms = lasting(() => new Map<number, WarRoom>());

function lastWar(call: Call): Wars['last'] | undefined {
  // Must come before the read, or a war that has just ended would still show the previous winner.
  closeWars(call, serverOf(call.player));
  return wars.find(call.game, serverOf(call.player))?.last;
}

function todaysExploration({ player, now }: Call): Exploration | undefined {
  const record = player.user[exData][extra.guildExplore] as Exploration | undefined;
  // An older record stays on the player but counts as none, so nothing has to clear it at
  // midnight.
  return record && isSameDay(record.refreshTime, now) ? record : undefined;
}

/** The war for the ruin, and what its winners may do until the next. */
export const ruin: Feature = {
  clockBack({ player, now }) {
    bringBack(player.user[exData][extra.guildExplore] as object, now, 'refreshTime');
  },

  roomFor(game, player, { mapType }) {
    if (mapType !== BossBattleType.guildBattle) return undefined;
    if (!isOpen(player, 'hanghuizhan')) refuse('notOpen');
    const serverId = serverOf(player);
    const now = game.world.now();
    const times = warOfWeek(now);
    // The opening moment itself is let in, the closing moment is not.
    if (now < times.opens) refuse('wsGBattleNoOpen');
    if (now >= times.closes) refuse('wsGBattleEnd');
    if (!findGuild(game, player.id)) refuse('wsNoGuild');
    // Also true when the server has no room yet. Later entrants of the same war find equal opening
    // times and share the room; next week's first entrant replaces it.
    if (rooms(game).get(serverId)?.times.opens !== times.opens) {
      game.act((action) => settleNeighbours(action, serverId));
      rooms(game).set(serverId, new WarRoom(game, serverId, times));
    }
    return rooms(game).get(serverId);
  },

  answers: {
    /** The key of the answer tells which list it is. */
    a_guild_getScoreRankListByType(call, { type }) {
      // A server without a saved war gets empty lists instead of a refusal.
      const { guilds = [], players = [] } = lastWar(call) ?? {};
      // Type 1 asks for the guilds, type 0 for the players.
      return whole(type, 0, 1) ? { [ranking.battleGuild]: guilds } : { [ranking.battleUser]: players };
    },

    a_guild_refreshExplore(call) {
      // With no saved war the winner is undefined, which equals no guild's id, so this refuses
      // then too.
      if (ownGuild(call).id !== lastWar(call)?.winnerId) refuse('guildBattleExplore');
      if (todaysExploration(call)) refuse('noEnjoyTimes');
      // Paid after both checks, so that a refused request costs nothing.
      payContribution(call, EXPLORING_PRICE);
      // Cutting a shuffled list draws each entry of FINDS at most once.
      const items = call.random.shuffled(FINDS).slice(0, BOXES);
      const exploration: Exploration = { refreshTime: call.now, items, reciiveArr: items.map(() => 0) };
      call.player.user[exData][extra.guildExplore] = exploration;
      return true;
    },

    a_guild_explore(call, args) {
      const index = whole(args.index, 0, BOXES - 1);
      const { items, reciiveArr: picked } = todaysExploration(call) ?? refuse('noReceivedReward');
      // Refuses a second pick of the same box as well as one pick more than RUIN_PICKS, whichever
      // box it names.
      if (picked[index] || picked.filter(Boolean).length >= RUIN_PICKS) refuse('haveReceived');
      // Written into the player's stored exploration itself, so the next request sees it.
      picked[index] = 1;
      call.player.give([items[index]]);
    },

    a_guild_getWareHouse: (call) => ({ [guildData]: recordOf(ownGuild(call)) }),

    a_guild_dealWareHouse(call, { idx, targetUserId }) {
      const guild = ownGuild(call, post.chairman);
      const { id } = memberOf(call, guild, targetUserId);
      const place = key(idx);
      const one = guild.warehouse[place] ?? refuse('noReceivedReward');
      mailTo(call, [{ to: [id], type: mailTypeKey.dealWareHouse, goods: [one] }]);
      // Emptied in the same request that mails the item, so a repeated request finds the place
      // bare and is refused. The guild is told and the answer built only afterwards, from the
      // changed warehouse.
      delete guild.warehouse[place];
      tellGuild(call, guild);
      return { [guildData]: recordOf(guild) };
    },
  },
};
