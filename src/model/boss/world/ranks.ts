/*
 * Turns the raw lists of players and guilds into the ranking that the screens show, and passes on
 * the boss's records. The lists come either in the server's answer to `getRank` or directly with
 * the in-battle command. Both ways end in `describe`, so the screens get the same shape from each.
 */
import { Game } from '../../../core/app/Game';
import type { PlainRecord } from '../../../core/base/values';
import { type Feature, told } from '../../../core/model/Feature';
import { worldBossTypeKey } from '../../../defs/enums/bosses';
import { cmdID } from '../../../defs/models/worldBossEntity';
import type { GuildRankRow, RankRow } from '../../../defs/protocol/battleMessages';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import type { RewardItem } from '../../../rules/item/rewards';
import { player } from '../../player';
import { guildAwards, guildTierOf, placeAwards } from './rankRewards';
import type { WorldBossEntity } from './WorldBossEntity';

/** Players and guilds, the best first. Some services write null while there is nobody. */
export interface RankData {
  ulist?: readonly RankRow[] | null;
  glist?: readonly GuildRankRow[] | null;
}

/** A place from 1 with what it brings, and who holds it. */
export interface Place {
  rank: number;
  reward: RewardItem[];
  userInfo?: RankRow | undefined;
  guildInfo?: GuildRankRow;
}

/**
 * The key of the ranking within the answer to `getRank`.
 */
const { resultData } = dsConsts.WorldBossRecordEntity;
const RECORDS = 5;

function describe(data: RankData) {
  // Destructuring defaults would replace only undefined, while `??` also covers the null that may
  // come.
  const [ulist, glist] = [data.ulist ?? [], data.glist ?? []];
  // The whole list is searched, not just the places shown, so a player in place 12 still learns
  // his rank. If he is not found, the index is -1: adding 1 makes the rank 0, and reading the list
  // at -1 gives undefined for the damage.
  const own = ulist.findIndex(({ userId }) => userId === player().getId());
  const ownGuild = glist.findIndex(({ guildId }) => guildId === Game.getEntity('guildEntity').guildId);
  // Built once, so guilds of one tier share the same reward array. For place 151 the tier is -1,
  // and `at(-1)` picks the last one.
  const tiers = guildAwards();
  return {
    personalData: {
      rankArr: placeAwards().map((reward, i): Place => ({ rank: i + 1, reward, userInfo: ulist[i] })),
      rank: own + 1,
      damage: ulist[own]?.hurt as number | undefined,
    },
    guildData: {
      // Guilds beyond the last tier are shown with its reward.
      rankArr: glist.map((guildInfo, i): Place => ({
        rank: i + 1,
        reward: tiers.at(guildTierOf(i + 1))!,
        guildInfo,
      })),
      rank: ownGuild + 1,
      damage: glist[ownGuild]?.hurt ?? 0,
    },
  };
}

export const ranks = {
  values: {
    cp_bossRank: told<ReturnType<typeof describe>>(),
    cp_bossRecord: told<readonly PlainRecord[]>(),
  },
  commands: {
    [cmdID.getRank]: (boss: WorldBossEntity) => boss.ask(cmdID.getRank, 'a_boss_getWBResult'),
    // The data comes with the command itself, so nothing is asked of the server.
    [cmdID.getRankInBattle]: (boss: WorldBossEntity, data: RankData): void =>
      boss.tell('cp_bossRank', describe(data)),
    [cmdID.getBossRecord]: (boss: WorldBossEntity, { id }: { id: number }) =>
      boss.ask(cmdID.getBossRecord, 'a_boss_getBossRecord', { type: worldBossTypeKey.team, id }),
  },
  answers: {
    [cmdID.getRank]: (boss: WorldBossEntity, record: PlainRecord = {}): void => {
      // An answer without a ranking tells nothing, so no empty ranking is sent out in its place.
      if (record[resultData]) boss.tell('cp_bossRank', describe(record[resultData]));
    },
    // Here a missing list is told as an empty one, so whoever waits for the records still hears
    // back.
    [cmdID.getBossRecord]: (boss: WorldBossEntity, answer: PlainRecord = {}): void =>
      boss.tell('cp_bossRecord', (answer[RECORDS] as PlainRecord[] | undefined) ?? []),
  },
} satisfies Feature<'worldBossEntity'>;
