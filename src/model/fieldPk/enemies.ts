/*
 * Supplies the list of enemies nearby and the player's own PK figures, and sends the requests that
 * refresh that list or clear the PK value. The enemy list arrives in two steps: reading
 * `cp_enemyList` only asks the server, and the answer handler builds the value and tells it.
 * Answers that carry `pkOutData` are merged into the entity first, because the waiting time and
 * the refresh price are worked out from the merged fields. A refresh, by either route, then
 * publishes `cp_enemyList`, while clearing the PK value publishes `cp_selfInfo`.
 */
import { Game } from '../../core/app/Game';
import { newDate, type Time } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import type { Feature, Later } from '../../core/model/Feature';
import { CHAMPION_TITLE, MOST_ENEMIES } from '../../defs/consts/fieldPk';
import { spItemIdKey as item } from '../../defs/enums/items';
import { userRefreshCountKey as counter } from '../../defs/enums/player';
import { calClearPkCost, calRefreshPKCost, calSpies } from '../../defs/formulas';
import { prop_PkOutEntity as key } from '../../defs/models/pkOutEntity';
import { cmdID } from '../../defs/models/pkOutEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game } from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code, id_c_open } from '../../defs/tables/rowIds';
import { createRewardItems, type RewardItem } from '../../rules/item/rewards';
import { getSecondsBetween } from '../../rules/time/dates';
import { addSeconds, equalsDay } from '../../rules/time/serverDays';
import { confirmPaid } from '../confirm';
import { player } from '../player';
import { isUnlocked } from '../unlocked';
import type { PkOutEntity } from './PkOutEntity';
import { getRankAward } from './ranking';

const field = dsConsts.ExPkOut;
/**
 * Its members are computed keys in `Enemy`, so they must keep literal types or the interface no
 * longer compiles.
 */
const row = dsConsts.PkOutUserData;
/** Ids of the robot opponents in staged fights. */
const ROBOTS = new Set([1, 2, 3]);
/**
 * Counted after the robots are taken out: 8 enemies still get the waiting entry, 9 do not.
 */
const WAITING_UP_TO = 8;

export interface Enemy {
  [row.userId]: number;
  [row.name]: string;
  [row.iconId]: number;
  [row.gold]: number;
  [row.expc]: number;
  [row.lvl]: number;
  [row.pkValue]: number;
  [row.combat]: number;
  /** He carries a halidom, and hides who he is. */
  [row.isTreasure]?: number;
  /**
   * Absent counts as 0, which is not in `ROBOTS`, so such an enemy stays in the list.
   */
  [row.robotId]?: number;
}

export interface Enemies {
  /** The last entry of a short list tells in how many seconds there will be more. */
  enemyList: (Enemy | { refreshTime: number })[];
  seniorSpyNum: number;
  /**
   * Price of the next use, not of the last one.
   */
  seniorSpyCost: number;
  /** The senior spy rests `cd` seconds after each `maxCount` uses. */
  maxCount: number;
  cd: number;
  lastTime: Time | undefined;
  /** What the first of the ranks gets. */
  rewardArr: RewardItem[];
}

/**
 * A full list of enemy ids gives 0, as nobody else is due. Otherwise the wait runs until
 * `settings[4]` seconds after `freshTime`: with 600 there and a refresh 200 seconds ago, 400 are
 * left.
 */
function secondsToNext(pk: PkOutEntity): number {
  if ((pk.get<number[]>(key.enemyIds)?.length ?? 0) >= MOST_ENEMIES) return 0;
  return getSecondsBetween(newDate(), addSeconds(pk.get<Time>(key.freshTime), pk.settings[4] ?? 0));
}

/**
 * The stored count holds only for the day stored beside it. A count of 3 from yesterday reads as
 * 0, so the price starts afresh without the field being reset. With no day stored, the count is
 * taken as it is.
 */
function spiesToday(pk: PkOutEntity): number {
  const day = pk.get<Time>(key.todayRefreshTime);
  return !day || equalsDay(day) ? (pk.get<number>(key.todayRefreshNum) ?? 0) : 0;
}

/**
 * Shared by both kinds of refresh. The merge must come before the publishing, so that the new ids
 * and times are in place.
 */
function afterSpying(pk: PkOutEntity, answer: PlainRecord = {}): PlainRecord {
  pk.merge(answer[field.pkOutData]);
  pk.publish('cp_enemyList');
  return answer;
}

/** The enemies nearby, the spies who find more, and the player's own PK standing. */
export const enemies = {
  values: {
    // Returns nothing itself; while the feature is locked no request goes out either.
    cp_enemyList: (pk: PkOutEntity): Later<Enemies> => {
      if (isUnlocked(id_c_open.pkOut)) pk.ask(cmdID.getEnemyList, 'a_pkOut_getEnemyList');
    },
    cp_selfInfo: (pk: PkOutEntity) => ({
      mainHeroTempId: Game.getEntity('heroManagerEntity').mainHero?.tempId ?? 0,
      userName: player().get<string>(dsConsts.UserEntity.nickName) ?? '',
      pkValue: pk.pkValue,
      killValue: pk.killValue,
      c_game_pkOutCfg: pk.settings,
      c_game_pkCfg1: getItemById(cfg_c_game, id_c_game.pkCfg1) ?? [],
    }),
  },

  commands: {
    // The price and the count are handed over as a function, so they are worked out when
    // `confirmPaid` calls it and not when the command is set up.
    [cmdID.refreshEnemy]: (pk: PkOutEntity): void =>
      confirmPaid(
        pk,
        code.findRival,
        () => [calRefreshPKCost(spiesToday(pk)), spiesToday(pk)],
        () => pk.buy(cmdID.refreshEnemy, 'a_pkOut_refreshEnemy'),
      ),
    [cmdID.refreshAllEnemy]: (pk: PkOutEntity): void => pk.buy(cmdID.refreshAllEnemy, 'a_treasure_spies'),
    [cmdID.clearPkValue]: (pk: PkOutEntity): void => {
      // With nothing to clear, the player gets a message and no request is sent.
      if (pk.pkValue <= 0) pk.error(code.noPKPoint);
      else
        confirmPaid(
          pk,
          code.ifClearPKPoint,
          () => [calClearPkCost(pk.pkValue)],
          () => pk.buy(cmdID.clearPkValue, 'a_pkOut_clearPkValue'),
        );
    },
  },

  answers: {
    /** After the first time it comes when somebody has attacked the player, and stays near. */
    [cmdID.initPkOut]: (pk: PkOutEntity, record?: PlainRecord): void => {
      // Has to be read before the merge, which can bring the enemy ids itself and would make the
      // first answer look like news.
      const isNews = pk.has(key.enemyIds);
      pk.merge(record);
      pk.reqHalidomList();
      if (isNews) pk.tellNews();
    },
    [cmdID.getEnemyList]: (pk: PkOutEntity, answer: PlainRecord = {}): void => {
      pk.merge(answer[field.pkOutData]);
      const near = ((answer[field.enemyList] ?? []) as Enemy[]).filter(
        (enemy) => !ROBOTS.has(enemy[row.robotId] ?? 0),
      );
      // Picks columns 4 and 5 of the row by index; a missing row gives 0 for both.
      const { 4: maxCount = 0, 5: cd = 0 } = getItemById(cfg_c_game, id_c_game.treasure) ?? {};
      const seniorSpyNum = player().getTodayCount(counter.spies);
      // The price is asked for one use more than today's count: after 2 uses it is `calSpies(3)`.
      pk.tell('cp_enemyList', {
        enemyList: near.length > WAITING_UP_TO ? near : [...near, { refreshTime: secondsToNext(pk) }],
        seniorSpyNum,
        seniorSpyCost: calSpies(seniorSpyNum + 1),
        maxCount,
        cd,
        lastTime: player().getLastTime(counter.spies),
        rewardArr: createRewardItems([
          [CHAMPION_TITLE, 1],
          [item.starStone, getRankAward(1)[0]],
        ]),
      });
    },
    [cmdID.refreshEnemy]: afterSpying,
    [cmdID.refreshAllEnemy]: afterSpying,
    [cmdID.clearPkValue]: (pk: PkOutEntity, answer: PlainRecord = {}): void => {
      pk.merge(answer[field.pkOutData]);
      pk.publish('cp_selfInfo');
    },
  },
} satisfies Feature<'pkOutEntity'>;
