/*
 * Supplies the maze panel and its ranking, and sends the player's choice of door. The panel is
 * built at once when the extra data already holds doors; otherwise the server is asked and its
 * answer tells the panel later. The ranking is asked for on each read and told from the answer.
 * Doors, their costs and the rewards are looked up in the config tables by the ids that the server
 * gave.
 */
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import type { Feature, Later } from '../../core/model/Feature';
import { TimeActiveType } from '../../defs/enums/app';
import { userExDataKey as extra } from '../../defs/enums/player';
import { cmdID } from '../../defs/models/userEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  c_infiniteMaze_items,
  c_infiniteMaze_needItems,
  cfg_c_game,
  cfg_c_infiniteMaze,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import type { NeedItem } from '../../defs/util/items';
import { createRewardItems, type RewardItem } from '../../rules/item/rewards';
import { mazeRewardId } from '../../rules/maze';
import { readNumbers } from '../../rules/text/parameters';
import { needOf, shortOfAny } from '../check';
import { type RankedPlayer, rewardList } from '../rank/rankRows';
import type { UserEntity } from './UserEntity';

const answer = dsConsts.MazeData;
const ranking = dsConsts.MazeRankData;

export interface Door {
  doorCfg: Row<'c_infiniteMaze'>;
  rewardInfo: RewardItem;
  needInfo: NeedItem;
}

export interface MazeRankRow {
  rankData: RankedPlayer;
  /** Nothing without enough points. */
  rewardArr: RewardItem[] | undefined;
}

export interface MazeRanking {
  rankAwardList: { rewardArr: RewardItem[]; needScore: number[] }[];
  rankList: MazeRankRow[];
  myRankData: { myRank: number | undefined; myScore: number | undefined };
}

/**
 * A missing row reads as an empty list, so its slots are undefined and no caller has to test for
 * null.
 */
const settings = () => getItemById(cfg_c_game, id_c_game.infiniteMaze) ?? [];

/**
 * Needs an id that has a row with at least one needed item, or the reads below throw. Only the
 * first reward and the first needed item are shown.
 */
function doorOf(id: number): Door {
  const doorCfg = getItemById(cfg_c_infiniteMaze, id)!;
  const [rewardInfo] = createRewardItems(doorCfg[c_infiniteMaze_items]);
  const [[key, needNum]] = doorCfg[c_infiniteMaze_needItems]!;
  return { doorCfg, rewardInfo, needInfo: needOf(key, needNum) };
}

/** Nothing before the server has dealt the first doors. */
function panelOf(user: UserEntity) {
  const record = user.getExData()[extra.infiniteMazeData] as [doors: number[], score?: number] | undefined;
  return (
    record && {
      doorInfoArr: record[0].map(doorOf),
      timeLimitOpenData: Game.getEntity('timeEntity').checkTimeLimitOpen(TimeActiveType.infiniteMaze),
      curScore: record[1],
    }
  );
}

/**
 * Undefined means that score and rank earn nothing, which differs from an empty list of rewards.
 */
function getAwardByScore(score?: number, rank?: number): RewardItem[] | undefined {
  const id = mazeRewardId(settings(), score, rank);
  return id === undefined ? undefined : rewardList(id);
}

const askDoors = (user: UserEntity): void => user.ask(cmdID.initMazeData, 'a_user_initInfiniteMazeData');
const askRanks = (user: UserEntity): void => user.ask(cmdID.getMazeRankData, 'a_user_getMazeRankList');

/** The endless maze: three doors at a time, and the ranks of the week. */
export const maze = {
  values: {
    // askDoors returns nothing, so the value stays undefined until the answer to initMazeData
    // tells it.
    cp_getMazeData: (user: UserEntity): Later<ReturnType<typeof panelOf>> => panelOf(user) ?? askDoors(user),
    cp_getMazeRankData: (user: UserEntity): Later<MazeRanking> => askRanks(user),
  },

  commands: {
    [cmdID.initMazeData]: askDoors,
    [cmdID.getMazeRankData]: askRanks,
    [cmdID.getOpenMazeDoor]: (user: UserEntity, { doorId }: { doorId: number }) => {
      // The first element is the reason for the refusal and the rest are its details. When nothing
      // is short the empty list leaves reason undefined, and the door is asked for.
      const [reason, ...data] =
        shortOfAny(getItemById(cfg_c_infiniteMaze, doorId)?.[c_infiniteMaze_needItems]) ?? [];
      if (reason !== undefined) user.refuse(cmdID.getOpenMazeDoor, reason, data);
      else user.draw(cmdID.getOpenMazeDoor, 'a_user_openMazeDoor', { doorId });
    },
  },

  answers: {
    [cmdID.initMazeData]: (user: UserEntity): void => {
      // The answer itself is not read here. The panel comes from the extra data, which must hold
      // the doors by now, or nothing is told.
      const panel = panelOf(user);
      if (panel) user.tell('cp_getMazeData', panel);
    },
    // An answer of undefined reads as no success and no door index.
    [cmdID.getOpenMazeDoor]: (_user: UserEntity, door: PlainRecord = {}) => ({
      isSuccess: Boolean(door[answer.isSuccess]),
      doorIdx: door[answer.items] as number | undefined,
      isCmdBack: true,
    }),
    [cmdID.getMazeRankData]: (user: UserEntity, ranks: PlainRecord = {}): void => {
      // One needScore array is shared by all the award entries, so changing it in one entry would
      // change it in the others.
      const needScore = readNumbers(settings()[2]);
      // These are the keys of the fields in a ranked player, not the values; the rows below use
      // them to read each player's own score and rank.
      const { score, rank } = dsConsts.Rank;
      user.tell('cp_getMazeRankData', {
        rankAwardList: readNumbers(settings()[0]).map((id) => ({ rewardArr: rewardList(id), needScore })),
        rankList: ((ranks[ranking.rankList] ?? []) as RankedPlayer[]).map((rankData) => ({
          rankData,
          rewardArr: getAwardByScore(rankData[score], rankData[rank]),
        })),
        myRankData: {
          myRank: ranks[ranking.myRank] as number | undefined,
          myScore: ranks[ranking.myScore] as number | undefined,
        },
      });
    },
  },
} satisfies Feature<'userEntity'>;
