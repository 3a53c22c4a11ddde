/*
 * Brings together the date of the guild war, its rankings and rewards, the exploring that the
 * winners may do, and the warehouse. What the tables or the local state can tell is computed at
 * once; rankings and warehouse are requested and told when the answers arrive. The state of an
 * exploration lies in the player's extra data and not in the guild, so the handlers for it publish
 * or confirm without reading the answer. After the chairman has dealt out goods, the warehouse is
 * fetched again.
 */
import { Game } from '../../core/app/Game';
import { newDate } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import type { Feature, Later } from '../../core/model/Feature';
import { TimeActiveType } from '../../defs/enums/app';
import { userExDataKey } from '../../defs/enums/player';
import { cmdID, prop_GuildEntity as key } from '../../defs/models/guildEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game, t_item_color } from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code, id_c_open } from '../../defs/tables/rowIds';
import { readWarRewards } from '../../rules/guild';
import { createRewardItems, packItemStruct, type RewardItem, type Rewards } from '../../rules/item/rewards';
import { readGroups, readNumbers } from '../../rules/text/parameters';
import { getDaysBetween } from '../../rules/time/dates';
import { equalsDay, getDateZeroTime } from '../../rules/time/serverDays';
import { allows, type CheckResult, resultOf } from '../check';
import { player } from '../player';
import { isUnlocked } from '../unlocked';
import type { GuildEntity } from './GuildEntity';
import { contributionPoints, type Done } from './records';

const { battleGuild, battleUser } = dsConsts.GuildBattleRecordEntity;
const { guildData } = dsConsts.ExGuildData;

/**
 * These numbers are the type sent with the request. The answer uses other keys, battleGuild and
 * battleUser, so the two must not be mixed.
 */
const Ranking = { players: 0, guilds: 1 };
/**
 * The comparison is strict: an openServerDay of 6 is still in the first week, 7 is not.
 */
const FIRST_WEEK = 7;

/** Guilds come with their chairman, players with their own name. */
export interface WarRank {
  guildName: string;
  chairmanName?: string;
  nickName?: string;
  score: number;
}

export interface RankReward {
  rank: number;
  reward: RewardItem[];
}

export interface ScoreReward {
  score: number;
  reward: RewardItem;
}

/**
 * index is the key of the place in the warehouse. It stays text, as the idx of a deal is text too.
 */
export interface Stock {
  index: string;
  item: RewardItem;
}

/**
 * items and reciiveArr run in parallel: the same place in both stands for the same box.
 */
interface Exploration {
  refreshTime: number;
  items: Rewards;
  reciiveArr: readonly number[];
}

/**
 * The row is taken as present. Place 3 has the rewards for scores, place 6 the price of exploring
 * and place 7 what can be found.
 */
const settings = () => getItemById(cfg_c_game, id_c_game.guildBattleCfg)!;
const rewards = () => readWarRewards(settings());
const forChairman = (): RewardItem[] => createRewardItems(rewards().chairman);
/**
 * The rank is the place in the table plus one, so the order of the entries carries meaning.
 */
const byRank = (ranks: readonly Rewards[]): RankReward[] =>
  ranks.map((goods, place) => ({ rank: place + 1, reward: createRewardItems(goods) }));

function exploringPrice(): RewardItem {
  // One pair with a colon between item and count: "12:300" means 300 of item 12.
  const [item, count] = readNumbers(settings()[6], ':');
  return packItemStruct(item, count);
}

const exploration = (): Exploration | undefined =>
  player().getExData()[userExDataKey.guildExplore] as Exploration | undefined;

/**
 * Nothing has to be reset overnight: a refreshTime of an earlier day no longer matches, and a
 * missing one counts as not explored.
 */
function hasExploredToday(): boolean {
  const time = exploration()?.refreshTime;
  return time !== undefined && equalsDay(time);
}

const askRanking = (guild: GuildEntity, type: number): void =>
  guild.ask(cmdID.getLastRankList, 'a_guild_getScoreRankListByType', { type });
const askWarehouse = (guild: GuildEntity): void => guild.ask(cmdID.getWareHouse, 'a_guild_getWareHouse');

export class War {
  checkGuildBattleFight(this: GuildEntity): boolean {
    return (
      this.isHaveGuild() &&
      isUnlocked(id_c_open.hanghuizhan) &&
      Game.getEntity('timeEntity').checkTimeLimitOpen(TimeActiveType.guildBattle).isOpen
    );
  }

  /**
   * The order decides which single objection is shown. A player without a guild is told to join
   * one before his guild is compared with the winner, and the price is looked at last.
   */
  checkGuildBattleExplore(this: GuildEntity): CheckResult {
    if (!this.isHaveGuild()) return resultOf([code.joinInGildFirst]);
    if (this.guildId !== this.get(key.battleWinGuildId)) return resultOf([code.guildBattleExplore]);
    if (hasExploredToday()) return resultOf([code.noEnjoyTimes]);
    // Having exactly the price is enough.
    return resultOf(exploringPrice().num! > contributionPoints() ? [code.ctrbUnenough] : undefined);
  }

  /**
   * A warehouse that is missing or empty gives false, so the chairman is not offered a
   * distribution with nothing in it.
   */
  checkGuildBattleDistribute(this: GuildEntity): boolean {
    return (
      this.isHaveGuild() &&
      this.isChairsman() &&
      Object.keys(this.get<object>(key.wareHouse) ?? {}).length > 0
    );
  }
}

/** All around the war for the ruin: its date, rankings and rewards, exploring, and the warehouse. */
export const war = {
  values: {
    cp_guildBattle: (guild: GuildEntity) => {
      const { guildBattleTime: battleOpenTime, openServerDay } = Game.getEntity('timeEntity');
      // For leftDays both times are first set to the start of their day, so the hour does not
      // matter: from Monday 23:00 to Wednesday 01:00 it is two days. isExploring needs an
      // exploration of today as well as a count that is left, so a rest from an earlier day does
      // not show.
      return {
        battleOpenTime,
        isToday: equalsDay(battleOpenTime),
        firstWeek: openServerDay < FIRST_WEEK,
        leftDays: getDaysBetween(getDateZeroTime(newDate()), getDateZeroTime(battleOpenTime)),
        isChairman: guild.isChairsman(),
        isExploring: hasExploredToday() && player().getExploreLeftCount() > 0,
      };
    },

    cp_guildLastRank: (guild: GuildEntity): Later<WarRank[]> => askRanking(guild, Ranking.guilds),
    cp_guildPersonalRank: (guild: GuildEntity): Later<WarRank[]> => askRanking(guild, Ranking.players),
    cp_guildmasterReward: forChairman,
    cp_guildReward: () => ({ rewardTop: forChairman(), rewardRank: byRank(rewards().guilds) }),
    // An entry of the score table is score, item, count: [100, 12, 5] gives 5 of item 12 at 100
    // points. Entries with fewer than three numbers are dropped before they are unpacked, and the
    // lowest score comes first.
    cp_personReward: () => ({
      rankReward: byRank(rewards().warriors),
      scoreReward: readGroups(settings()[3])
        .filter((entry) => entry.length >= 3)
        .map(([score, item, count]): ScoreReward => ({ score, reward: packItemStruct(item, count) }))
        .sort((a, b) => a.score - b.score),
    }),

    cp_guildExplore: () => ({
      rewardItems: createRewardItems(readGroups(settings()[7])),
      exploreCost: exploringPrice(),
    }),
    cp_guildExploreResult: () => {
      const { items, reciiveArr = [] } = exploration() ?? {};
      // state is 1 where reciiveArr has a truthy entry at the same place, otherwise 0. The default
      // array covers a player who has not explored, and the spread leaves the reward objects as
      // they were.
      return createRewardItems(items).map((reward, box) => ({ ...reward, state: reciiveArr[box] ? 1 : 0 }));
    },

    cp_battleReward: (guild: GuildEntity): Later<Stock[]> => askWarehouse(guild),
  },

  commands: {
    [cmdID.getLastRankList]: (guild: GuildEntity, { type }: { type: number }) => askRanking(guild, type),
    [cmdID.refreshExplore]: (guild: GuildEntity) => {
      // The check covers guild, victory, day and price, so a refused exploration costs no request.
      if (allows(guild, guild.checkGuildBattleExplore()))
        guild.draw(cmdID.refreshExplore, 'a_guild_refreshExplore');
    },
    [cmdID.explore]: (guild: GuildEntity, box: { index: number }) =>
      guild.draw(cmdID.explore, 'a_guild_explore', box),
    [cmdID.getWareHouse]: askWarehouse,
    [cmdID.dealWareHouse]: (
      guild: GuildEntity,
      deal: { idx: string; targetUserId: number; targetUserName: string },
    ) => guild.ask(cmdID.dealWareHouse, 'a_guild_dealWareHouse', deal),
  },

  answers: {
    /** Both lists may be on their way; the answer says which it is. */
    [cmdID.getLastRankList]: (
      guild: GuildEntity,
      lists: Readonly<Record<number, WarRank[] | undefined>> = {},
    ) => {
      // An empty ranking is truthy and is told, so a screen can show that nobody is on it. Only a
      // list that the answer lacks is passed over.
      if (lists[battleGuild]) guild.tell('cp_guildLastRank', lists[battleGuild]);
      if (lists[battleUser]) guild.tell('cp_guildPersonalRank', lists[battleUser]);
    },
    [cmdID.refreshExplore]: (guild: GuildEntity): Done => {
      // The value is read again from the player's extra data, which therefore has to be up to date
      // by now.
      guild.publish('cp_guildExploreResult');
      return { done: true };
    },
    [cmdID.explore]: (): Done => ({ done: true }),

    [cmdID.getWareHouse]: (
      guild: GuildEntity,
      answer: Readonly<Record<number, PlainRecord | undefined>> = {},
    ) => {
      const places = (answer[guildData]?.[key.wareHouse] ?? {}) as Record<
        string,
        [item: number, count: number]
      >;
      // The rarest-looking goods are not singled out by name: the sort below goes by the colour
      // number, highest first, and an item without one counts as 0. Equal colours keep their
      // order, as the sort is stable.
      const colour = ({ item }: Stock): number => item.itemCfg[t_item_color] ?? 0;
      const stock = Object.entries(places).map(([index, goods]) => ({
        index,
        item: packItemStruct(...goods),
      }));
      guild.tell(
        'cp_battleReward',
        stock.sort((a, b) => colour(b) - colour(a)),
      );
    },
    [cmdID.dealWareHouse]: (
      guild: GuildEntity,
      answer: Readonly<Record<number, PlainRecord | undefined>> = {},
    ): Done => {
      // Whatever guild data the answer carries goes into the record, where
      // checkGuildBattleDistribute looks for the warehouse. The list on the screen comes from the
      // request that follows.
      guild.set(answer[guildData] ?? {});
      askWarehouse(guild);
      return { done: true };
    },
  },
} satisfies Feature<'guildEntity'>;
