/*
 * Runs a ladder on which players fight for places, with limited challenges that come back over
 * time. fighterOf brings the saved record up to date, and whatever depends on challenges, rank or
 * opponents goes through it first. A fight takes two requests: the start pays the challenge and
 * notes the enemy, the end lets finish swap the places and write the logs before reward pays. A
 * sweep goes straight from challenge to reward and moves nobody. Attacks by neighbours use the
 * same finish, with the neighbour as the caller.
 */
import { parameters } from '../../../content/data';
import { goldOfMinute } from '../../../content/tables/curves';
import { round } from '../../../content/tables/table';
import { equal } from '../../../src/core/base/values';
import { fightTypeKey, winStatusKey } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cTaskTypeKey, entrustTaskTypeKey } from '../../../src/defs/enums/tasks';
import * as Lang from '../../../src/defs/lang';
import { cmdID } from '../../../src/defs/models/arenaEntity';
import { cmdID as userCmd } from '../../../src/defs/models/userEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { SECOND } from '../../../src/rules/time/serverDays';
import { bringBack, endWaits } from '../../players/bringBack';
import { monthCardRates } from '../../players/cards';
import type { Deeds } from '../../players/Deed';
import { asGoods } from '../../players/goods';
import { isNeighbour } from '../../players/neighbours';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { isSameDay, isWaiting } from '../../services/serverDay';
import { announce } from '../chat/announcing';
import { keepsake, type Call, type Feature } from '../Feature';
import { cardOf, inFields, rankRow } from '../rank/cards';
import { beats, fightLog, logDuel, rivalsOf, sideOf } from './duels';
import { drawPlaces, fighters, rankOf, settleLadder, swapPlaces } from './ladder';

const user = dsConsts.UserEntity;
const result = dsConsts.FightResult;
const {
  1: MOST = 0,
  3: REST_PRICE = 0,
  4: PRICE = 0,
  6: RESET_SECONDS = 0,
  7: RESET_PRICE = 0,
  8: PURCHASES = 0,
  9: INTERVAL = 0,
} = parameters[id_c_game.arenaCfg]!;
/** How long a fighter must wait after a defeat. */
const REST = 30 * SECOND;
const LISTED = 20;
/** How often neighbours challenge a player, and from how many places below him. */
const CHALLENGES_A_DAY = 4;
const RIVALS = 3;
const PRESTIGE = { won: 30, lost: 10 };
/** As much as the field brings in this many minutes. */
const GOLD = { won: 3, lost: 1 };

/**
 * What is saved of one player's arena. His place is not part of it, since the ladder holds that;
 * drawnFor is just the place for which the opponents were chosen.
 */
interface Fighter {
  left: number;
  /** When the last challenge came back. */
  since: number;
  /**
   * The end of the rest after a defeat, whereas resetAt is the moment of the last renewal, from
   * which the wait is counted.
   */
  restsUntil: number;
  resetAt: number;
  /**
   * Counts the purchases of the day of boughtAt; fighterOf sets it to 0 on another day.
   */
  bought: number;
  boughtAt: number;
  /** The places on offer, and his own for which they were drawn. */
  opponents: number[];
  drawnFor: number;
  /** Whom his screen shows at each of them, by id. */
  shown: ById<number>;
  /** 0 before he has joined. */
  bestRank: number;
  /**
   * Also steers the draw of opponents, as drawPlaces receives it.
   */
  wins: number;
  streak: number;
  bestStreak: number;
  /**
   * Present from the start of a fight until its end. It keeps the enemy by id, because he may
   * change places meanwhile.
   */
  fight?: { rank: number; enemyId: number };
}

/**
 * A new record starts with all challenges, so its since of 0 does no harm: fighterOf sets it to
 * now while nothing is used up.
 */
const savedOf = keepsake<Fighter>('arena', () => ({
  left: MOST,
  since: 0,
  restsUntil: 0,
  resetAt: 0,
  bought: 0,
  boughtAt: 0,
  opponents: [],
  drawnFor: 0,
  shown: {},
  bestRank: 0,
  wins: 0,
  streak: 0,
  bestStreak: 0,
}));

/** The caller's record, brought up to date. */
function fighterOf(call: Call): Fighter {
  const { player, now } = call;
  fighters(call);
  // finish calls this function before it swaps places, so a day that has ended is settled by the
  // order from before the fight.
  settleLadder(call);
  const fighter = savedOf(player);
  // Whole intervals since the last return. If an interval is 30 minutes, 75 minutes give 2.
  const back = Math.floor((now - fighter.since) / (INTERVAL * SECOND));
  // A since that lies in the future would give a negative number, which must not take challenges
  // away.
  fighter.left = Math.min(MOST, fighter.left + Math.max(0, back));
  // Moving since by whole intervals keeps the remainder: after 75 minutes at 30 each, 15 still
  // count towards the next. With all challenges present it follows the clock, so that no time is
  // saved up.
  fighter.since = fighter.left === MOST ? now : fighter.since + Math.max(0, back) * INTERVAL * SECOND;
  if (!isSameDay(fighter.boughtAt, now)) fighter.bought = 0;
  const rank = rankOf(call);
  // 0 means no rank yet and would win every minimum, so the present rank takes its place.
  fighter.bestRank = Math.min(fighter.bestRank || rank, rank);
  // Losing a place to somebody else also changes the rank, so the opponents are redrawn then too.
  if (fighter.drawnFor !== rank)
    Object.assign(fighter, { opponents: drawPlaces(call, fighter.wins), drawnFor: rank });
  return fighter;
}

function recordOf(call: Call): object {
  const {
    left,
    since,
    restsUntil,
    resetAt,
    bought,
    boughtAt,
    opponents,
    bestRank,
    wins,
    streak,
    bestStreak,
  } = fighterOf(call);
  const { id } = call.player;
  // Clients read reNumData by position, so its order must stay.
  return inFields(dsConsts.ArenaEntity, {
    id,
    userId: id,
    rank: rankOf(call),
    highRank: bestRank,
    fightRanks: opponents,
    reNumData: [left, since, restsUntil, resetAt, bought, boughtAt],
    winCount: wins,
    conWinCount: streak,
    maxConWinCount: bestStreak,
  });
}

const tellRecord = (call: Call): void => call.push(cmdID.getInfo, recordOf(call));

/** Takes a challenge, and tells who holds the place. Nobody fights somebody else than he has chosen. */
function challenge(call: Call, rank: number): Player {
  const fighter = fighterOf(call);
  // Ranks count from 1 and the list from 0, so rank 1 is entry 0.
  const holder = fighters(call)[rank - 1];
  // The rank is looked up among the opponents first, so holder.id is not read for a rank beyond
  // the ladder. A place that was not yet shown has no id to compare and passes.
  const isOffered = fighter.opponents.includes(rank) && (fighter.shown[rank] ?? holder.id) === holder.id;
  if (!isOffered) refuse('rankChanged');
  // One second of grace lets a client through whose countdown ends slightly early.
  if (call.now + SECOND < fighter.restsUntil) refuse('cding');
  if (fighter.left < 1) refuse('noArenaTimes');
  // Taken after all the checks here, at the start of the fight, so a fight that is never ended
  // still costs a challenge.
  fighter.left--;
  return holder;
}

const deeds = {
  arenaFights: {
    task: cTaskTypeKey.rankFighting,
    entrust: entrustTaskTypeKey.goArenaNum,
    opening: 'arena',
    isTallied: true,
  },
  arenaWins: { isTallied: true },
} satisfies Deeds;

/**
 * Pays for a fight or a sweep and builds the answer. It reads the rank and the record as they are
 * now, so finish must have run before.
 */
function reward(call: Call, enemy: Player, isWin: boolean): object {
  const { player } = call;
  const outcome = isWin ? 'won' : 'lost';
  const gold = round(GOLD[outcome] * goldOfMinute(player.user[user.lvl]));
  // The card's rate is added on top: 30 for a win at a rate of 0.5 becomes 45.
  const prestige = Math.round(PRESTIGE[outcome] * (1 + monthCardRates(player, call.now).prestige));
  const items: ById<number> = isWin ? { [item.copperKey]: 1 } : {};
  call.quiet();
  player.give([[item.gold, gold], [item.prestige, prestige], ...asGoods(items)]);
  player.did(deeds.arenaFights);
  // A defeat adds 0 here, while the line above counts it as a fight.
  player.did(deeds.arenaWins, Number(isWin));
  // changeRank is 0 for a sweep; fightEnd replaces it with the places gained.
  return inFields(result, {
    winStatus: isWin ? winStatusKey.win : winStatusKey.lose,
    gold,
    items,
    prestige,
    curRank: rankOf(call),
    changeRank: 0,
    attackMember: sideOf(player),
    beAttackMember: sideOf(enemy),
    updateArena: recordOf(call),
  });
}

/** Ends a fight for a place, unless its holder has moved; answers how many places the caller has gained. */
function finish(call: Call, enemy: Player, rank: number, isWin: boolean, at?: number): number {
  const fighter = fighterOf(call);
  const before = rankOf(call);
  // A place is gained by a win over the one who still holds it, and if it is better than the
  // caller's own. From 12 to 9 that is 3; an enemy further down gives 0.
  const gained = isWin && fighters(call)[rank - 1] === enemy ? Math.max(0, before - rank) : 0;
  if (gained > 0) swapPlaces(call, enemy);
  // The loser's screen is refreshed if he is online; anybody else gets his record when he next
  // asks.
  if (gained > 0 && call.game.online.has(enemy.id)) tellRecord(call.callOf(enemy));
  // True when the caller has just reached the first place.
  if (gained > 0 && before - gained === 1) {
    const { [user.nickName]: name, [user.serverId]: serverId } = call.player.user;
    announce(call, 'arenaPlace', [name, 1], serverId);
  }
  // Wins and streak count even when no place changed hands.
  fighter.wins += Number(isWin);
  fighter.streak = isWin ? fighter.streak + 1 : 0;
  fighter.bestStreak = Math.max(fighter.bestStreak, fighter.streak);
  // The defender's place is read after the swap, so it is his new one. In the example above he
  // goes from 9 to 12 and his change is -3.
  logDuel(call, enemy, {
    fightType: fightTypeKey.arena,
    at,
    isWin,
    attack: { curRank: before - gained, changeRank: gained },
    defence: { curRank: fighters(call).indexOf(enemy) + 1, changeRank: -gained },
  });
  return gained;
}

/** The ladder: whoever beats a better player takes his place. */
export const arena: Feature = {
  deeds,
  newDay: settleLadder,
  clockBack(call) {
    const { player, now } = call;
    bringBack(savedOf(player), now, 'since', 'boughtAt');
    endWaits(savedOf(player), now, 'restsUntil', 'resetAt');
    settleLadder(call);
  },
  /** After a lost link clients keep the record that they have. */
  entered(call) {
    // Reads the saved record without fighterOf, so a player who has not opened the arena yet is
    // not brought into it by logging in.
    if (savedOf(call.player).drawnFor > 0) tellRecord(call);
  },

  /** One of those right below him wants his place. */
  visited(call, at) {
    const { player, random } = call;
    // The chance is 4 in 24, or one in six, so one call for each hour makes about 4 challenges a
    // day. Players who have not joined are spared.
    if (savedOf(player).bestRank === 0 || random.next() >= CHALLENGES_A_DAY / 24) return;
    const rank = rankOf(call);
    // The rank counts from 1, so as an index it already points at the next one down: rank 5 picks
    // from places 6, 7 and 8.
    const rival = random.pick(
      fighters(call)
        .slice(rank, rank + RIVALS)
        .filter(isNeighbour),
    );
    // The rival is the attacker, so his call is passed and the visited player is the enemy. In a
    // group without neighbours nothing happens.
    if (rival) finish(call.callOf(rival), player, rank, beats(call, rival, player), at);
  },

  answers: {
    a_arena_getInfo: recordOf,

    a_arena_getRankList: (call) =>
      fighters(call)
        .slice(0, LISTED)
        .map((player, place) => rankRow(call, player, place)),

    a_arena_getFightUserList(call) {
      const fighter = fighterOf(call);
      const { opponents } = fighter;
      const all = fighters(call);
      // Remembers who was shown at each place, which challenge later compares with the holder.
      fighter.shown = Object.fromEntries(opponents.map((rank) => [rank, all[rank - 1].id]));
      return opponents.map((rank) => inFields(dsConsts.PKUserData, { ...cardOf(call, all[rank - 1]), rank }));
    },

    // Skips index entries and then takes count of them: 20 and 20 give the 21st to the 40th.
    a_arena_getRecordList: ({ player }, { index, count }) =>
      fightLog(player, fightTypeKey.arena).slice(whole(index)).slice(0, whole(count)),

    a_arena_resetFightRanks(call) {
      const fighter = fighterOf(call);
      const opponents = drawPlaces(call, fighter.wins, fighter.opponents);
      // If the draw brings the same places, the player is told so and neither pays nor starts a
      // new wait.
      if (equal(opponents, fighter.opponents)) {
        call.push(userCmd.msg, { code: Lang.noOtherOpponents });
        return recordOf(call);
      }
      // A renewal within RESET_SECONDS of the last one costs diamonds; after that it is free.
      if (isWaiting(fighter.resetAt, RESET_SECONDS * SECOND, call.now))
        call.player.pay([[item.diamond, RESET_PRICE]]);
      Object.assign(fighter, { opponents, resetAt: call.now });
      return recordOf(call);
    },

    a_arena_buyPKNum(call) {
      const fighter = fighterOf(call);
      // Buying is for those with none left, so setting left to 1 below takes nothing away.
      if (fighter.left > 0) refuse('conditionMiss');
      if (fighter.bought >= PURCHASES) refuse('noCopyTimes1');
      call.player.pay([[item.diamond, PRICE]]);
      Object.assign(fighter, { left: 1, bought: fighter.bought + 1, boughtAt: call.now });
      return { [dsConsts.ExUserData.arenaData]: recordOf(call) };
    },

    a_arena_refreshCD(call) {
      const fighter = fighterOf(call);
      // Checked before the payment, so nobody pays to end a rest that is already over.
      if (fighter.restsUntil <= call.now) refuse('noCDToClear');
      call.player.pay([[item.diamond, REST_PRICE]]);
      fighter.restsUntil = 0;
      return { [dsConsts.ExUserData.arenaData]: recordOf(call) };
    },

    a_arena_fightStart(call, args) {
      const rank = whole(args.rank);
      const enemy = challenge(call, rank);
      // Noted once challenge has accepted. A second start replaces the first, which can then no
      // longer be ended.
      savedOf(call.player).fight = { rank, enemyId: enemy.id };
      return { [dsConsts.ExArena.arenaData]: recordOf(call), ...rivalsOf(enemy, dsConsts.ExArena) };
    },

    a_arena_fightEnd(call, args) {
      const fighter = fighterOf(call);
      const { rank, enemyId } = fighter.fight ?? refuse('abnormalData');
      // The client must end the very fight that it started.
      if (rank !== args.rank) refuse('abnormalData');
      // Removed before anything is paid, so that each start can be ended once.
      delete fighter.fight;
      const isWin = Boolean(args.isWin);
      const enemy = call.players.get(enemyId)!;
      // Must be asked before finish, because after a swap the caller himself holds the place.
      const hasMoved = fighters(call)[rank - 1] !== enemy;
      const gained = finish(call, enemy, rank, isWin);
      // Set before reward builds its answer, so the record that it sends already contains the
      // rest.
      if (!isWin) fighter.restsUntil = call.now + REST;
      // The later keys override the 0 that reward puts into changeRank.
      return {
        ...reward(call, enemy, isWin),
        [result.changeRank]: gained,
        [result.hasChangeRank]: Number(isWin && hasMoved),
      };
    },

    a_arena_fightSweep(call, args) {
      const rank = whole(args.rank);
      const enemy = challenge(call, rank);
      // Places above must be fought for. A sweep counts as won without a fight and skips finish,
      // so places, streak and logs stay as they are.
      if (rank < rankOf(call)) refuse('rankChanged');
      return reward(call, enemy, true);
    },
  },
};
