/*
 * Runs fights between players outside the arena: duels with listed enemies, duels with the best of
 * the ranking, and friendly ones that bring nothing. A fight takes two requests: the start checks
 * that the kind allows the enemy and saves the fight with the hunter, and the end takes it from
 * there, lets the kind pay out and reports the change of rank. Fights in the field and raids by
 * neighbours meet in settle, which moves trophies, points and halidoms and writes the log for both
 * sides. The enemy list is refilled by time, by paid spies and by raiders.
 */
import { parameters } from '../../../content/data';
import { expOfMonster, goldOfMinute, KILLS_A_MINUTE } from '../../../content/tables/curves';
import { round } from '../../../content/tables/table';
import { DUEL_PLACES, MOST_ENEMIES } from '../../../src/defs/consts/fieldPk';
import { fightTypeKey, winStatusKey } from '../../../src/defs/enums/fights';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { userExDataKey as extra, userRefreshCountKey as counter } from '../../../src/defs/enums/player';
import { cTaskTypeKey, entrustTaskTypeKey } from '../../../src/defs/enums/tasks';
import { calClearPkCost, calRefreshPKCost, calSpies } from '../../../src/defs/formulas';
import { cmdID } from '../../../src/defs/models/pkOutEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { bringBack } from '../../players/bringBack';
import type { Deeds } from '../../players/Deed';
import { asGoods } from '../../players/goods';
import { isNeighbour } from '../../players/neighbours';
import { isOpen } from '../../players/openings';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import { countToday } from '../../players/today';
import { key, whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { isSameDay } from '../../services/serverDay';
import { beats, fightLog, logDuel, rivalsOf, sideOf } from '../arena/duels';
import type { Call, Feature } from '../Feature';
import { cardOf, inFields, playersAround } from '../rank/cards';
import { guardedBy, takeHalidom } from './halidoms';
import {
  addPkValue,
  CARRIES,
  dropMisfits,
  hunterOf,
  visitorsAmong,
  meetEnemy,
  recordOf,
  savedHunter,
  strangersTo,
  todayOf,
  withArrivals,
} from './hunter';
import { champions, pkRankOf, settleTrophies } from './trophies';

const user = dsConsts.UserEntity;
const field = dsConsts.ExPkOut;
const { 11: LOST_DEFENCE = 0 } = parameters[id_c_game.pkOutCfg]!;
const [PK_POINTS = 0] = parameters[id_c_game.pkCfg1]!;
const { 4: SPIES_IN_A_ROW = 1, 5: SPY_REST = 0 } = parameters[id_c_game.treasure]!;
/** Fights of a day that bring experience. */
const INSTRUCTIVE = 100;
/** What a win is worth, in minutes of the field, and the share of it that a defeat brings. */
const MINUTES = 3;
const CONSOLATION = 1 / 4;
const TICKET_CHANCE = 0.5;
const RAIDS_A_DAY = 1;

const deeds = {
  fieldFights: {
    task: cTaskTypeKey.encounter,
    entrust: entrustTaskTypeKey.pkNum,
    opening: 'pkOut',
    isTallied: true,
  },
} satisfies Deeds;

/**
 * Gold and experience follow the enemy's level, the trophies his strength beside the caller's. The
 * ratio is held between 0.5 and 2, so trophies run from 10 to 40: an equal enemy is worth 20, one
 * three times as strong 40.
 */
function prizeOf({ player, now }: Call, enemy: Player) {
  const level = enemy.user[user.lvl];
  const strength = enemy.user[user.combat] / player.user[user.combat];
  return {
    gold: round(MINUTES * goldOfMinute(level)),
    expc:
      todayOf(player, now).hunts < INSTRUCTIVE ? round(MINUTES * KILLS_A_MINUTE * expOfMonster(level)) : 0,
    killValue: Math.round(20 * Math.min(2, Math.max(0.5, strength))),
  };
}

/** The ids of the ranked players whom the caller has beaten today. */
function beatenToday({ player, now }: Call): number[] {
  // The entry is a pair of the time of the last win and the ids beaten on that day. A missing
  // pair, or one from another day, counts as no wins.
  const [day = 0, ids = []] = (player.user[user.exData][extra.todayRankWin] ?? []) as [number?, number[]?];
  return isSameDay(day, now) ? ids : [];
}

interface Gains {
  gold: number;
  expc: number;
  killValue: number;
  items: ById<number>;
}
/**
 * This object and its items are shared by all fights that bring nothing, and a spread copy still
 * shares the items, so nothing may be written into them.
 */
const NOTHING: Gains = { gold: 0, expc: 0, killValue: 0, items: {} };

/** Who may be fought in a kind of fight, and what its end brings. */
interface Kind {
  allows(call: Call, enemy: Player): boolean;
  end(call: Call, enemy: Player, isWin: boolean): Gains;
}

const inTheField: Kind = {
  // A listed enemy can be fought once, since the end of the fight removes him whether he wins or
  // loses.
  allows: (call, enemy) => withArrivals(call).enemies.some(({ id }) => id === enemy.id),
  end(call, enemy, isWin) {
    const { player, now, random } = call;
    const hunter = withArrivals(call);
    const prize = prizeOf(call, enemy);
    // The halidom has to be read before the next line takes the enemy, and with him the note of
    // what he carries, off the list.
    const halidom = hunter.enemies.find(({ id }) => id === enemy.id)?.halidom;
    hunter.enemies = hunter.enemies.filter(({ id }) => id !== enemy.id);
    hunter.streak = isWin ? hunter.streak + 1 : 0;
    hunter.bestStreak = Math.max(hunter.bestStreak, hunter.streak);
    // The prize was worked out above, before this fight is counted, so the hundredth of the day
    // still brings experience.
    todayOf(player, now).hunts++;
    player.did(deeds.fieldFights);

    // A defeat brings a quarter, rounded down: 25 gold of 100. killValue stays whole, because
    // after a defeat settle derives the enemy's trophies from it.
    const share = isWin ? 1 : CONSOLATION;
    const gains: Gains = {
      gold: Math.floor(prize.gold * share),
      expc: Math.floor(prize.expc * share),
      killValue: prize.killValue,
      items: {},
    };
    if (isWin && random.next() < TICKET_CHANCE) gains.items[item.bossTesseraReplace] = 1;
    // Goods are given before settle runs, because settle adds a won halidom to the same
    // gains.items. takeHalidom has put that one into the hoard by itself, and it should only be
    // shown and logged.
    player.give([[item.gold, gains.gold], [item.exp, gains.expc], ...asGoods(gains.items)]);
    if (isWin) player.give([[item.jxExp, prize.killValue]]);
    settle(call, enemy, { isWin, gains, halidom });
    return gains;
  },
};

interface Outcome {
  isWin: boolean;
  gains: Gains;
  /** What the enemy carries. */
  halidom: number | undefined;
  /** When it was, if not now. */
  at?: number;
}

/** What a fight in the field means for the ranks, the names and the halidoms of both. */
function settle(call: Call, enemy: Player, { isWin, gains, halidom, at }: Outcome): void {
  // The call belongs to the attacker, which in a raid is the neighbour, and callOf gives the
  // defender's side.
  const hunter = hunterOf(call);
  const lost: ById<number> = {};
  if (isWin) {
    hunter.wins++;
    hunter.trophies += gains.killValue;
    addPkValue(call, PK_POINTS);
    addPkValue(call.callOf(enemy), -LOST_DEFENCE);
    // A halidom counts as won only if takeHalidom really took it; when its guard time is over,
    // neither side's entry mentions it.
    if (halidom && takeHalidom(call, enemy, halidom)) gains.items[halidom] = lost[halidom] = 1;
  } else {
    // A successful defence earns half the trophies, rounded down: 12 for 25. The attacker loses
    // none.
    savedHunter(call.callOf(enemy).player).trophies += Math.floor(gains.killValue / 2);
  }
  // Both sides see the same gold and experience, but the defender's items name only the halidom he
  // lost, not a ticket the attacker found.
  logDuel(call, enemy, {
    fightType: fightTypeKey.pk,
    at,
    isWin,
    attack: gains,
    defence: { ...gains, items: lost },
  });
}

/**
 * A neighbour of about the caller's strength attacks him, and stays near enough for a revenge. One with empty hands
 * makes room for him, since whoever carries a halidom off can only be robbed of it while he is there.
 */
function raid(call: Call, at: number): void {
  const { player, now, random } = call;
  // Trophies are settled before this raid can add any, so a new win does not count for a day that
  // is over.
  settleTrophies(call);
  const { enemies } = withArrivals(call);
  if (enemies.length >= MOST_ENEMIES) {
    // The first enemy without a halidom gives up his place. If all of them carry one, there is no
    // raid.
    const leaving = enemies.findIndex(({ halidom }) => !halidom);
    if (leaving < 0) return;
    enemies.splice(leaving, 1);
  }
  const raider = random.pick(visitorsAmong(call, strangersTo(call).filter(isNeighbour)));
  if (!raider) return;
  const raiding = call.callOf(raider);
  // The prize is seen from the raider's side, so it follows the player's level and his strength
  // beside the raider's.
  const { gold, expc, killValue } = prizeOf(raiding, player);
  const isWin = beats(call, raider, player);
  const halidom = guardedBy(player, now)?.itemId;
  settle(raiding, player, { isWin, gains: { gold, expc, killValue, items: {} }, halidom, at });
  // This entry is the only record of who has the halidom now, since takeHalidom adds nothing to a
  // neighbour's hoard. isThief keeps him on the list when senior spies replace the others.
  enemies.push(isWin && halidom ? { id: raider.id, halidom, isThief: true } : { id: raider.id });
  call.push(cmdID.initPkOut, recordOf(call));
}

const forTheRanks: Kind = {
  // Only a win is noted for the day, so a champion who won the duel can be challenged again at
  // once.
  allows: (call, enemy) =>
    champions(call).slice(0, DUEL_PLACES).includes(enemy) && !beatenToday(call).includes(enemy.id),
  end(call, enemy, isWin) {
    const { player, now } = call;
    const gains = isWin ? { ...NOTHING, gold: prizeOf(call, enemy).gold } : NOTHING;
    // beatenToday leaves out the ids of an earlier day, so the first win of a day starts a new
    // list under the new time.
    if (isWin) player.user[user.exData][extra.todayRankWin] = [now, [...beatenToday(call), enemy.id]];
    player.give([[item.gold, gains.gold]]);
    logDuel(call, enemy, { fightType: fightTypeKey.rankPk, isWin, attack: gains, defence: NOTHING });
    return gains;
  },
};

/**
 * Other numbers give undefined, which the start of a fight refuses. A friendly fight is open
 * against anybody around and leaves no trace in the log.
 */
const KINDS: Readonly<Record<number, Kind | undefined>> = {
  [fightTypeKey.pk]: inTheField,
  [fightTypeKey.rankPk]: forTheRanks,
  [fightTypeKey.qiecuo]: { allows: () => true, end: () => NOTHING },
};

const withRecord = (call: Call): object => ({ [field.pkOutData]: recordOf(call) });

/** Fights against other players outside the arena, and the spies who find them. */
export const fieldPk: Feature = {
  deeds,
  clockBack({ player, now }) {
    // The 0 is the place of the time within the saved pair.
    bringBack(player.user[user.exData][extra.todayRankWin] as object, now, 0);
    bringBack(savedHunter(player), now, 'arrivedAt', 'pkValueAt');
  },

  visited(call, at) {
    // The chance is 1 in 24 for each visit, which makes one raid a day on average when visits are
    // counted by the hour.
    if (isOpen(call.player, 'pkOut') && call.random.next() < RAIDS_A_DAY / 24) raid(call, at);
  },

  answers: {
    a_pkOut_getInfo: recordOf,

    a_pkOut_getEnemyList(call) {
      // Misfits go first, so that the arrivals are added to a list which has already made room.
      dropMisfits(call);
      const rows = withArrivals(call).enemies.map(({ id, halidom }) => {
        const enemy = call.players.get(id)!;
        const { pkValue } = savedHunter(enemy);
        // The row promises the full prize of a win, worked out by the same prizeOf that pays it
        // later.
        return inFields(dsConsts.PkOutUserData, {
          ...cardOf(call, enemy),
          ...prizeOf(call, enemy),
          pkValue,
          isTreasure: halidom ? 1 : 0,
        });
      });
      return { ...withRecord(call), [field.enemyList]: rows };
    },

    a_pkOut_refreshEnemy(call) {
      const { player, now } = call;
      if (withArrivals(call).enemies.length >= MOST_ENEMIES) refuse('conditionMiss');
      // The price depends on how many spies were sent before this one today: the first is priced
      // at 0 spies, the second at 1.
      player.pay([[item.diamond, calRefreshPKCost(todayOf(player, now).spies++)]]);
      meetEnemy(call, CARRIES.usually);
      return withRecord(call);
    },

    a_treasure_spies(call) {
      const { player, now } = call;
      const hunter = withArrivals(call);
      const thieves = hunter.enemies.filter(({ isThief }) => isThief);
      if (thieves.length >= MOST_ENEMIES) refuse('conditionMiss');
      // The time is read before countToday counts this use, so it belongs to the previous one.
      const last = player.user[user.countsRefreshTime][counter.spies] ?? 0;
      const used = countToday(player, counter.spies, now) - 1;
      // A rest is due after each full row: with 3 in a row, the fourth and the seventh use of a
      // day have to wait, while the others go at once.
      if (used > 0 && used % SPIES_IN_A_ROW === 0 && now < last + SPY_REST * 1000) refuse('cding');
      player.pay([[item.diamond, calSpies(used + 1)]]);
      hunter.enemies = thieves;
      // The loop ends only with a full list, so it relies on meetEnemy adding somebody each time.
      while (hunter.enemies.length < MOST_ENEMIES) meetEnemy(call, CARRIES.forSeniorSpy);
      return withRecord(call);
    },

    a_pkOut_clearPkValue(call) {
      const hunter = hunterOf(call);
      if (hunter.pkValue <= 0) refuse('noPKPoint');
      // The price follows the points, so it has to be taken before they are cleared.
      call.player.pay([[item.diamond, calClearPkCost(hunter.pkValue)]]);
      hunter.pkValue = 0;
      return withRecord(call);
    },

    a_pkOut_start(call, args) {
      const [enemyId, fightType] = [key(args.enemyId), whole(args.fightType)];
      const kind = KINDS[fightType] ?? refuse('paramsError');
      const enemy = playersAround(call).find(({ id }) => id === enemyId) ?? refuse('paramsError');
      if (enemy === call.player || !kind.allows(call, enemy)) refuse('conditionMiss');
      // One fight is remembered at a time; a new start replaces one that was never ended.
      hunterOf(call).fight = { enemyId, fightType };
      return { ...withRecord(call), ...rivalsOf(enemy, field) };
    },

    a_pkOut_end(call, args) {
      const hunter = hunterOf(call);
      const { enemyId, fightType } = hunter.fight ?? refuse('abnormalData');
      if (enemyId !== key(args.enemyId) || fightType !== args.fightType) refuse('abnormalData');
      // The fight is forgotten before it is paid out, so a repeated end is refused. One that names
      // another enemy is refused above and leaves the fight open.
      delete hunter.fight;
      // Settling comes before the rank is read, so that both ranks compared below belong to the
      // same day.
      settleTrophies(call);
      call.quiet();
      const isWin = Boolean(args.isWin);
      const before = pkRankOf(call);
      const enemy = call.players.get(enemyId)!;
      const gains = KINDS[fightType]!.end(call, enemy, isWin);
      const curRank = pkRankOf(call);
      return inFields(dsConsts.FightResult, {
        ...gains,
        winStatus: isWin ? winStatusKey.win : winStatusKey.lose,
        curRank,
        changeRank: Math.max(0, before - curRank),
        beAttackMember: sideOf(enemy),
        updatePkOut: recordOf(call),
      });
    },

    a_pkOut_getPkRecordList: ({ player }) => fightLog(player, fightTypeKey.pk),
    a_pkOut_getRankPkRecordList: ({ player }) => fightLog(player, fightTypeKey.rankPk),
  },
};
