import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { NobleRecord } from '../../src/rules/nobles';
import type { PartnerRecord } from '../../src/rules/partner';
import type { PetEntry } from '../../src/rules/pet';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const copy = dsConsts.CopyProgressEntity;

/** Values by numbers that are ids or keys of their own. */
export type ById<T> = Record<number, T>;

/** One owned piece; the id in the player's bag tells pieces of one template apart. */
export type Piece = [
  template: number,
  extra: [property: number, value: number][],
  score: number,
  worn: 0 | 1,
  /** Missing until the player has toggled it; the template's own applies then. */
  locked?: boolean,
];

/** The player's record, under the numbers of the protocol. */
export interface UserRecord {
  [user.id]: number;
  [user.accountId]: number;
  [user.iconId]: number;
  /** With the server before the first point, as in "S1.Knight". */
  [user.nickName]: string;
  [user.gold]: number;
  [user.diamond]: number;
  [user.lvl]: number;
  [user.expc]: number;
  [user.combat]: number;
  [user.loginDays]: number;
  [user.strength]: number;
  [user.strengthReTime]: number;
  [user.honor]: number;
  [user.bag]: ById<number>;
  [user.equipBag]: ById<Piece>;
  [user.equipBagBuyCount]: number;
  /** Days signed in the month of the last sign. */
  [user.sign]: [days: number, last: number];
  [user.activity]: ById<unknown>;
  /** By `userRecordTypeKey`. */
  [user.record]: ById<unknown>;
  /** By `userExDataKey`. */
  [user.exData]: ById<unknown>;
  /** Counters of the day by `userRefreshCountKey`, and when each was last reset. */
  [user.counts]: ById<number>;
  [user.countsRefreshTime]: ById<number>;
  [user.lastUpdateTime]: number;
  [user.serverId]: number;
  [user.prestige]: number;
  [user.createTime]: number;
  [user.serverIndexId]: number;
  [user.rebirthLvl]: number;
  [user.rebirthExp]: number;
  [user.medalTitle]: number;
  /** The row of each active title's level, and when it ends; 0 for never. */
  [user.medalData]: ById<[row: number, end: number]>;
  [user.genuineQi]: number;
  /** By `propertyDataKey`. */
  [user.propertyData]: ById<ById<unknown>>;
  [user.highPaTa]: number;
  /** Owned partners by template. */
  [user.heroData]: ById<Required<PartnerRecord>>;
  /** End of each lasting buff by `otherBuffIdKey`. */
  [user.buff]: ById<[unused: 0, end: number]>;
  [user.employData]: object;
  [user.achieveLvl]: number;
  [user.achieveExp]: number;
  [user.medalNum]: number;
  [user.cybLvl]: number;
  [user.cybExp]: number;
  [user.jxLvl]: number;
  [user.jxExp]: number;
  [user.heroNum]: number;
  [user.cup]: number;
  [user.capsuleData]: ById<number>;
  [user.noble]: NobleRecord;
  [user.magicLvl]: number;
  [user.elfWakingData]: ById<number>;
  [user.elfWakingAppear]: number;
  [user.getAffixHistory]: number[];
  /** The contract that shows beside the leader's name. */
  [user.angelDemonId]: number;
}

/** One of up to four heroes. Lists "by slot" follow `heroEquipIndexKey`. */
export interface HeroRecord {
  [hero.id]: number;
  [hero.userId]: number;
  [hero.tempId]: number;
  [hero.intensifyArr]: number[];
  [hero.starArr]: number[];
  /** Rows of `c_gem` by slot; 0 for the first one of the slot. */
  [hero.gemArr]: number[];
  [hero.wingArr]: number[];
  [hero.lvl]: number;
  /** Piece by slot; crystals and contracts stand there with their template. */
  [hero.equipData]: ById<number>;
  [hero.skillLvlArr]: number[];
  [hero.propArr]: number[];
  [hero.realmLvl]: number;
  [hero.realmArr]: number[];
  [hero.combat]: number;
  [hero.refineArr]: number[];
  [hero.starTopArr]: number[];
  [hero.talismanAdorn]: number;
  [hero.talismanData]: ById<Required<PetEntry>>;
  [hero.talismanFg]: ById<number[]>;
  [hero.fightSort]: number;
  [hero.holyArr]: number[];
  [hero.holyCombat]: number;
  /** What the seven-day target measures. */
  [hero.gemSumLvl]: number;
  [hero.wingCombat]: number;
  [hero.partnerCombat]: number;
  [hero.holyRes]: ById<number>;
  [hero.magicBookData]: ById<number>;
  [hero.enchantArr]: number[];
  [hero.magicBookExtraPoint]: number;
  [hero.magicKingData]: ById<
    [level: number, exp: number, affixes: number[], kernels: number, skills: number[]]
  >;
  [hero.spiritData]: [skills: number[], unused: number[], two: number[], four: number[], six: number[]];
}

/** How far the player is in one kind of copy. */
export interface CopyRecord {
  [copy.copyType]: number;
  /** Waves won in a row on the current stage of the main story. */
  [copy.winningStreak]: number;
  /** Every copy reached; the highest is the current one. */
  [copy.copyObj]: ById<unknown>;
  [copy.refreshTime]: number;
  [copy.copyStar]: ById<number>;
  /** Claimed stage awards; 0 holds the highest of them. */
  [copy.isPickAward]: ById<number>;
  [copy.timesPerDay]: ById<number>;
  [copy.resetCounts]: ById<number>;
  [copy.resetTime]: number;
  /** In the guild's dungeon: the seconds of rest that were left at the refresh time. */
  [copy.pCopyId]?: number;
}

/** Everything that is saved of a player. */
export interface PlayerState {
  user: UserRecord;
  heroes: HeroRecord[];
  copies: CopyRecord[];
  /** The id of the next piece. */
  nextPiece: number;
  /** What features keep for themselves, see `keepsake`. */
  more: Record<string, unknown>;
}
