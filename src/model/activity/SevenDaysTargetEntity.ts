/*
 * Measures the player's standing for each kind of target and combines it with the ranking the
 * server sent. A kind is an index shared by VALUES and the received days. The getInfo command asks
 * for the rankings, its answer replaces the stored days, and cp_myRankInfo then builds its result
 * from them. The measured values are read from the hero, rebirth and player models at each call,
 * so they do not depend on that answer.
 */
import { Game } from '../../core/app/Game';
import type { Feature } from '../../core/model/Feature';
import { FeatureModel } from '../../core/model/FeatureModel';
import { prop_HeroEntity } from '../../defs/models/heroEntity';
import { prop_RebirthEntity } from '../../defs/models/rebirthEntity';
import { cmdID, prop_SevenDaysTargetEntity as key } from '../../defs/models/sevenDaysTargetEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { RANKED } from '../../rules/activity/limits';
import { player } from '../player';
import { ratingNames, type RatingNames } from './ratingNames';

declare module '../../core/model/Models' {
  interface Models {
    sevenDaysTargetEntity: SevenDaysTargetEntity;
  }
}

const { items } = dsConsts.SevenDaysTaret;
const { rank } = dsConsts.ExSevenDaysTargetData;
const { userId, userName, rankValue } = dsConsts.SevenDaysTargetEntity;

export interface RankEntry {
  [userId]: number;
  [userName]: string;
  [rankValue]: number;
}

/**
 * Indexed by kind. A day may be null or carry no ranking.
 */
type DayRanks = readonly ({ [rank]?: readonly RankEntry[] } | null)[];

export interface MyRankInfo {
  myValue: number;
  /** 0 outside the ranking. */
  rank: number;
  ranking: readonly RankEntry[];
  /** Empty unless ratings are asked for. */
  rebirthCfg: RatingNames;
  /**
   * Set just for the kinds in WITH_RATINGS.
   */
  rebirthLvl?: number;
}

const heroes = () => Game.getEntity('heroManagerEntity');
const rating = (): number => Game.getEntity('rebirthEntity').get<number>(prop_RebirthEntity.rebirthLvl) ?? 0;
/**
 * Builds a function that sums one field over all heroes at the time of the call. Fractions are cut
 * off per hero, and a value that is not a number counts as 0: 12.7, "5" and undefined add up to
 * 17.
 */
const ofAllHeroes = (field: number) => (): number =>
  heroes().heroList.reduce((sum, hero) => sum + (Math.trunc(Number(hero.get(field))) || 0), 0);

/** What is measured on the seven days, and then by the three targets of the week. */
const VALUES: readonly (() => number)[] = [
  ofAllHeroes(prop_HeroEntity.gemSumLvl),
  () => heroes().getRealmLvl(),
  ofAllHeroes(prop_HeroEntity.wingCombat),
  rating,
  () => heroes().getTalismanTotalCombat(),
  () => heroes().getTotalPartnerCombat(),
  () => heroes().getTotalHolyCombat(),
  () => heroes().getEquipGradeTotal(),
  () => player().getLvl(),
  rating,
];
/** The fourth day, and the page that shows levels and ratings together. */
const WITH_RATINGS: readonly number[] = [3, 8];

const ranks = {
  values: {
    cp_myRankInfo: (model: SevenDaysTargetEntity, kind: number): MyRankInfo => model.getMyRankInfo(kind),
  },
  commands: {
    [cmdID.getInfo]: (model: SevenDaysTargetEntity): void =>
      model.ask(cmdID.getInfo, 'a_fiveDaysTarget_getInfo2'),
  },
  answers: {
    [cmdID.getInfo]: (model: SevenDaysTargetEntity, reply: { [items]?: DayRanks } = {}) => {
      // A reply without items clears all rankings instead of keeping the old ones.
      model.days = reply[items] ?? [];
      return reply;
    },
  },
} satisfies Feature<'sevenDaysTargetEntity'>;

/** The rankings of the seven-day target, and where the player stands. */
export class SevenDaysTargetEntity extends FeatureModel('sevenDaysTargetEntity', key, { ranks }) {
  days: DayRanks = [];

  getMyVauleAndDesc(kind: number): { myValue: number } {
    // The test is on array indexes, so an unknown kind such as -1 gives 0 instead of a call on
    // undefined.
    return { myValue: kind in VALUES ? VALUES[kind]() : 0 };
  }

  getMyRankInfo(kind: number): MyRankInfo {
    // A missing day, a null day and a day without a ranking all end as an empty list.
    const ranking = this.days[kind]?.[rank]?.slice(0, RANKED) ?? [];
    // The rank is the position in the shortened list plus one: index 0 gives 1, and a player who
    // is not found gives -1 + 1 = 0. Someone placed beyond RANKED therefore gets 0 too.
    const info = {
      ...this.getMyVauleAndDesc(kind),
      rank: ranking.findIndex((entry) => entry[userId] === player().getId()) + 1,
      ranking,
      rebirthCfg: {},
    };
    return WITH_RATINGS.includes(kind) ? { ...info, rebirthCfg: ratingNames(), rebirthLvl: rating() } : info;
  }
}
