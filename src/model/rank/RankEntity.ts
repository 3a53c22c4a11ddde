/*
 * Serves rank lists by type from a cache and requests a list when none is held or the held one has
 * run out. A getter that finds no fresh list sends the request and returns nothing. The answer
 * handler then stores the list with its time of receipt and tells it under the same value name, so
 * a waiting screen gets it later.
 */
import { newDate } from '../../core/base/serverClock';
import type { Feature, Later } from '../../core/model/Feature';
import { FeatureModel } from '../../core/model/FeatureModel';
import { cmdID, prop_RankEntity } from '../../defs/models/rankEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { secondsLeft } from '../../rules/time/secondsLeft';

declare module '../../core/model/Models' {
  interface Models {
    rankEntity: RankEntity;
  }
}

const field = dsConsts.ExUserRankData;
const row = dsConsts.UserRankEntity;
const KEPT_SECONDS = 5 * 60;

/** In the lists of guilds the id is the guild's, and the name that of its leader. */
export interface RankedUser {
  [row.userId]: number;
  [row.userName]: string;
  [row.iconId]: number;
  [row.userLvl]: number;
  /** In the list of achievements: the points towards the next star. */
  [row.pkWinCount]?: number;
  [row.combat]?: number;
  [row.rankValue]: number;
  [row.guildName]?: string;
}

export interface RankList {
  [field.userRankList]?: RankedUser[];
  [field.userRankData]?: RankedUser;
  [field.userRank]?: number;
  /** By guild id. */
  [field.guildName]?: Record<number, string>;
  [field.rankType]?: number;
}

type Asked = { rankType?: number };

const askList = (ranks: RankEntity, { rankType }: Asked): void =>
  ranks.ask(cmdID.getAllRankArr, 'a_rank_allRankArr', { rankType });

const lists = {
  values: {
    cp_rankList: (ranks: RankEntity, { rankType }: Asked): Later<{ data: RankList }> => {
      if (!rankType) return;
      const [at, data] = ranks.cache.get(rankType) ?? [];
      // An entry serves while any of its 300 seconds are left. After that the request goes out and
      // this call yields nothing.
      return at && data && secondsLeft(at, KEPT_SECONDS) > 0 ? { data } : askList(ranks, { rankType });
    },
  },
  commands: { [cmdID.getAllRankArr]: askList },
  answers: {
    [cmdID.getAllRankArr]: (ranks: RankEntity, data: RankList = {}): void => {
      // Filed under the type that the answer names, not the one requested. An answer without a
      // type lands under `undefined`, which the getter never reads because it returns early on a
      // missing type.
      ranks.cache.set(data[field.rankType], [newDate(), data]);
      ranks.tell('cp_rankList', { data });
    },
  },
} satisfies Feature<'rankEntity'>;

/** The server's rank lists, each kept for some minutes. */
export class RankEntity extends FeatureModel('rankEntity', prop_RankEntity, { lists }) {
  readonly cache = new Map<number | undefined, [received: Date, list: RankList]>();
}
