/*
 * Runs a cafe that earns experience and dust over time and can be improved, collected from and
 * opened for diamonds. Nothing ticks: earnings are worked out from stored times when a route needs
 * them, with rates and caps that expFlow and dustFlow read from table rows. The cafe's routes call
 * enter first, so that both clocks are running. Whatever changes the experience rate must call
 * count beforehand. The maid's level stands apart from the rates and feeds the heroes' properties.
 */
import { parameters, rowOf } from '../../../content/data';
import { talismanSkillTypeKey } from '../../../src/defs/enums/heroes';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import {
  userExDataKey as extra,
  userRecordTypeKey as noted,
  userRefreshCountKey as counter,
} from '../../../src/defs/enums/player';
import { cTaskTypeKey as task, entrustTaskTypeKey as entrust } from '../../../src/defs/enums/tasks';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { type Flow, openingExp, openingPrice, storedDust, storedExp } from '../../../src/rules/cafe';
import { bringBack } from '../../players/bringBack';
import type { Deeds } from '../../players/Deed';
import { isOpen } from '../../players/openings';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import { countToday } from '../../players/today';
import { chance } from '../../services/luck';
import { refuse } from '../../services/refuse';
import { daysLater, isSameDay } from '../../services/serverDay';
import { type Call, type Feature, keepsake } from '../Feature';

const user = dsConsts.UserEntity;
const field = dsConsts.DemonLotusEntity;
const { demonLotusData, isSucceed } = dsConsts.ExDemonLotusData;

/**
 * Without a top level in the parameters topLuxury is 0, and every upgrade is refused.
 */
const {
  1: topLuxury = 0,
  3: openingPrices,
  4: streakStep = 0,
  5: streakCap = 0,
} = parameters[id_c_game.demonLotusCfg]!;

/** The time of the last count is 0 until the cafe has opened its doors. */
export const cafeOf = keepsake('cafe', () => ({
  [field.lvl]: 1,
  [field.addUpExpc]: 0,
  [field.lastOpeTime]: 0,
  [field.advanceLvl]: 0,
  [field.treasureLvl]: 0,
}));

const luxuryOf = (player: Player) => rowOf('c_lvl', cafeOf(player)[field.lvl])!;
/**
 * Fame and maid read the same table by different levels. Both start at 0, so the table needs a row
 * 0.
 */
const reputationOf = (player: Player) => rowOf('c_demonLotus', cafeOf(player)[field.advanceLvl])!;
const maidOf = (player: Player) => rowOf('c_demonLotus', cafeOf(player)[field.treasureLvl])!;

function expFlow(player: Player): Flow {
  const { expOutput = 0, storeLimit = 0 } = luxuryOf(player);
  const { expOutput: more = 0, expcAccLimit = 0 } = reputationOf(player);
  return { perSecond: expOutput + more, cap: storeLimit + expcAccLimit };
}

/**
 * Dust has no stored sum: the whole time since the last collection is reckoned at the flow that
 * holds on collecting.
 */
function dustFlow(player: Player): Flow {
  const { recovery = 0, genuLimit = 0 } = rowOf('c_genuineQi', player.user[user.lvl])!;
  const skills = player.user[user.exData][extra.talismanSkill] as ById<number[]> | undefined;
  // A pet skill adds the first number of its effect, and 0 if it has none. A recovery of 2 with
  // skills worth 1 and 3 makes 6 a second.
  const ofPets = (skills?.[talismanSkillTypeKey.genuineQi] ?? []).map(
    (id) => rowOf('t_talismanSkill', id)?.effect?.[0][0] ?? 0,
  );
  return {
    perSecond: ofPets.reduce((sum, one) => sum + one, recovery),
    cap: genuLimit + (reputationOf(player).genqiAccLimit ?? 0),
  };
}

/** The cafe begins to earn when the player may enter it, whether he looks in or not. */
function openDoors({ player, now }: Call): void {
  const cafe = cafeOf(player);
  if (cafe[field.lastOpeTime]) return;
  cafe[field.lastOpeTime] = now;
  // Both clocks start together. This one is a list holding a single time, which clockBack reaches
  // at index 0.
  player.user[user.exData][extra.genuineQi] = [now];
}

/**
 * Returns the record itself: the routes raise levels on it and see in it what count has stored.
 */
function enter(call: Call) {
  openDoors(call);
  return cafeOf(call.player);
}

/** Puts what has been earned into store, as is needed before the rates change. */
function count({ player, now }: Call): void {
  const cafe = cafeOf(player);
  // The sum has to come before the new time, or the elapsed stretch would be zero and its earnings
  // lost.
  cafe[field.addUpExpc] = storedExp(cafe[field.addUpExpc], now - cafe[field.lastOpeTime], expFlow(player));
  cafe[field.lastOpeTime] = now;
}

/**
 * The ids are added to a copy for the answer and do not enter the stored record. isRaised stays
 * undefined where no luck was involved.
 */
const shown = (player: Player, isRaised?: boolean) => ({
  [demonLotusData]: { ...cafeOf(player), [field.id]: player.id, [field.userId]: player.id },
  [isSucceed]: isRaised,
});

const deeds = {
  cafeExp: { task: task.lotusGetExp, opening: 'expBox' },
  cafeOpenings: { isTallied: true },
  coffeeSpent: { task: task.costLotus, opening: 'expBox', spends: item.lotus },
  luxury: { entrust: entrust.decorationLvl, reached: (player) => cafeOf(player)[field.lvl] },
  maid: { entrust: entrust.maidLvl, reached: (player) => cafeOf(player)[field.treasureLvl] },
} satisfies Deeds;

export const { cafeOpenings } = deeds;

function giveExp(player: Player, exp: number): void {
  player.give([[item.exp, exp]]);
  player.did(deeds.cafeExp, exp);
}

/** The maid cafe: it gathers experience and star dust by itself, and its maid makes the heroes stronger. */
export const cafe: Feature = {
  answers: {
    a_demonLotus_getInfo(call) {
      enter(call);
      return shown(call.player);
    },

    a_demonLotus_getRevenue(call) {
      const { player, now } = call;
      const record = enter(call);
      // Brings the stored sum up to now; the check and the payment below read it.
      count(call);
      const [collected] = player.user[user.exData][extra.genuineQi] as [number];
      const dust = storedDust(now - collected, dustFlow(player));
      // Only experience decides whether there is something to collect. Dust alone does not open
      // the store.
      if (record[field.addUpExpc] === 0) refuse('noReceivedReward');
      giveExp(player, record[field.addUpExpc]);
      player.give([[item.genuineQi, dust]]);
      record[field.addUpExpc] = 0;
      player.user[user.exData][extra.genuineQi] = [now];
      return shown(player);
    },

    a_demonLotus_upLotus(call) {
      const { player } = call;
      const record = enter(call);
      if (record[field.lvl] >= topLuxury) refuse('lvMax');
      // The price and the needed level stand in the row of the next level, while fame and maid
      // read theirs from the current row.
      const { needLvl = 0, upLotusNum = 0 } = rowOf('c_lvl', record[field.lvl] + 1)!;
      if (player.user[user.lvl] < needLvl) refuse('roleLvlEnough');
      player.pay([[item.lotus, upLotusNum]]);
      // Comes after the payment, so a refused one changes nothing here, and before the level
      // rises, because expFlow reads the level.
      count(call);
      record[field.lvl]++;
      return shown(player);
    },

    a_demonLotus_lotusAdvance(call) {
      const { player, random } = call;
      const record = enter(call);
      const { lvl, advNeedLvl = 0, advCosLotus = 0, advSucceedPro } = reputationOf(player);
      // Fame is bound to the level of the cafe, not to that of the player.
      if (record[field.lvl] < advNeedLvl) refuse('advanceLvl', advNeedLvl);
      // The top is reached when the table has no further row.
      if (!rowOf('c_demonLotus', lvl + 1)) refuse('lvMax');
      player.pay([[item.lotus, advCosLotus]]);
      // Fame adds to both rate and cap, so the time until now is stored at the old ones. The price
      // is gone even if the try fails.
      count(call);
      const isRaised = chance(random, advSucceedPro);
      if (isRaised) record[field.advanceLvl]++;
      return shown(player, isRaised);
    },

    a_demonLotus_treasureTrain(call) {
      const { player, random } = call;
      const record = enter(call);
      const { lvl, treaNeedUserLvl = 0, treaCosLotus = 0, treaCosGenqi = 0, treaSucceedPro } = maidOf(player);
      if (!rowOf('c_demonLotus', lvl + 1)) refuse('lvMax');
      if (player.user[user.lvl] < treaNeedUserLvl) refuse('roleLvlEnough');
      player.pay([
        [item.lotus, treaCosLotus],
        [item.genuineQi, treaCosGenqi],
      ]);
      // No count is needed here, since neither flow reads the maid's level.
      const isRaised = chance(random, treaSucceedPro);
      if (isRaised) record[field.treasureLvl]++;
      return shown(player, isRaised);
    },

    /** Pays with the streak as the dialog showed it; the first opening of a day then makes it longer. */
    a_demonLotus_opening(call) {
      const { player, now } = call;
      enter(call);
      // Counts from 1: the first opening of a day pays the price at index 0 and is the one that
      // lengthens the streak.
      const nth = countToday(player, counter.opening, now);
      // The limit comes from row 0 of the table, whatever the player's own level.
      if (nth > rowOf('c_vip', 0)!.openingCount!) refuse('noFrequency');
      player.pay([[item.diamond, openingPrice(openingPrices, nth - 1)]]);
      const notes = player.user[user.record] as ById<number | undefined>;
      const last = notes[noted.demonLotusOpenDate] ?? 0;
      const isUnbroken = isSameDay(last, now) || isSameDay(daysLater(last, 1), now);
      // With a streak of 3 from yesterday, the first opening today pays for 3 days and stores 4,
      // and the second pays for 4 and leaves it. After a missed day the first pays for 0 and
      // stores 1.
      const days = isUnbroken ? notes[noted.demonLotusOpenNum]! : 0;
      // With a step of 2 and a cap of 10, a streak of 7 days adds 10, not 14.
      giveExp(player, openingExp(luxuryOf(player).openingExp!, Math.min(streakCap, streakStep * days)));
      notes[noted.demonLotusOpenNum] = days + Number(nth === 1);
      notes[noted.demonLotusOpenDate] = now;
      player.did(cafeOpenings);
      return shown(player);
    },
  },

  // A stored time later than now would make the elapsed stretches negative, so the times of
  // experience, dust and openings are all handled.
  clockBack({ player, now }) {
    bringBack(cafeOf(player), now, field.lastOpeTime);
    bringBack(player.user[user.exData][extra.genuineQi] as object, now, 0);
    bringBack(player.user[user.record], now, noted.demonLotusOpenDate);
  },

  counted(call) {
    if (isOpen(call.player, 'expBox')) openDoors(call);
  },

  properties: (player) => maidOf(player).treaPropertys ?? [],

  // Level 80 makes 10 steps: cafe 10, fame 7, maid 8. Level 35 makes one step, which leaves fame
  // and maid at 0.
  career(player, { level }) {
    if (!isOpen(player, 'expBox')) return;
    const steps = Math.floor((level - 30) / 5);
    Object.assign(cafeOf(player), {
      [field.lvl]: steps,
      [field.advanceLvl]: Math.floor(steps * 0.7),
      [field.treasureLvl]: Math.floor(steps * 0.8),
    });
  },

  deeds,
};
