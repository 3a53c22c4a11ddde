import { parameters, rowsOf } from '../../../content/data';
import { MOST_ENEMIES } from '../../../src/defs/consts/fieldPk';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../../src/defs/tables/rowIds';
import { isNeighbour } from '../../players/neighbours';
import { isOpen } from '../../players/openings';
import type { Player } from '../../players/Player';
import { type Call, dailyKeepsake, keepsake } from '../Feature';
import { findGuild } from '../guild/guilds';
import { inFields, playersAround } from '../rank/cards';
import { guardedBy } from './halidoms';

const user = dsConsts.UserEntity;
const { 0: DECAY = 0, 4: ARRIVAL_SECONDS = 0 } = parameters[id_c_game.pkOutCfg]!;
const DECAY_STEP = 20 * 60_000;
const ARRIVAL = ARRIVAL_SECONDS * 1000;
const FIRST_ENEMIES = 3;
/** A new enemy is one of so many whose strength is nearest. */
const CHOICE = 4;
/** Whoever is so many times as strong as an enemy has outgrown him. */
const OUTGROWN = 3;

/** Until his first victory a player meets those who have at most this share of his strength. */
const EASY = 0.85;

/** Chances that an enemy carries a halidom. */
export const CARRIES = { usually: 0.1, forSeniorSpy: 0.4 };

interface Enemy {
  id: number;
  halidom?: number | undefined;
  /** His halidom was the player's. */
  isThief?: boolean;
}

/** A player in the field. */
export interface Hunter {
  enemies: Enemy[];
  /** When the last enemy arrived; 0 before the first. */
  arrivedAt: number;
  pkValue: number;
  pkValueAt: number;
  trophies: number;
  wins: number;
  streak: number;
  bestStreak: number;
  fight?: { enemyId: number; fightType: number };
}

export const savedHunter = keepsake<Hunter>('fieldPk', () => ({
  enemies: [],
  arrivedAt: 0,
  pkValue: 0,
  pkValueAt: 0,
  trophies: 0,
  wins: 0,
  streak: 0,
  bestStreak: 0,
}));

export const todayOf = dailyKeepsake('fieldPkToday', () => ({ spies: 0, hunts: 0 }));

/** With the PK value that is left by now. */
export function hunterOf({ player, now }: Call): Hunter {
  const hunter = savedHunter(player);
  if (hunter.pkValue === 0) return hunter;
  const steps = Math.max(0, Math.floor((now - hunter.pkValueAt) / DECAY_STEP));
  hunter.pkValue = Math.max(0, hunter.pkValue - DECAY * steps);
  hunter.pkValueAt += steps * DECAY_STEP;
  return hunter;
}

export function addPkValue(call: Call, points: number): void {
  const hunter = hunterOf(call);
  if (hunter.pkValue === 0) hunter.pkValueAt = call.now;
  hunter.pkValue = Math.max(0, hunter.pkValue + points);
}

/** Those whose strength is nearest to the caller's. */
function nearest({ player }: Call, others: readonly Player[]): Player[] {
  const gap = (other: Player): number =>
    Math.abs(Math.log(other.user[user.combat] / player.user[user.combat]));
  return others.toSorted((a, b) => gap(a) - gap(b)).slice(0, CHOICE);
}

const isMateOf = ({ game, player }: Call): ((id: number) => boolean) => {
  const guild = findGuild(game, player.id);
  return (id) => guild !== undefined && id in guild.members;
};

/** Those who may come near. Nobody hunts the members of his guild. */
export function strangersTo(call: Call): Player[] {
  const { enemies } = savedHunter(call.player);
  const isMate = isMateOf(call);
  return playersAround(call).filter(
    (other) =>
      other !== call.player &&
      !isMate(other.id) &&
      !enemies.some(({ id }) => id === other.id) &&
      (isNeighbour(other) || isOpen(other, 'pkOut')),
  );
}

/** A hero who stands alone holds out for minutes, even against a stronger team. */
const isEasyFor =
  (player: Player) =>
  (other: Player): boolean =>
    isNeighbour(other) &&
    other.user[user.heroNum] > 1 &&
    other.user[user.combat] < EASY * player.user[user.combat];

/** Of some strangers those who come by themselves. Until the caller's first victory others do only if he has nobody. */
export function visitorsAmong(call: Call, strangers: readonly Player[]): Player[] {
  const { enemies, wins } = savedHunter(call.player);
  if (wins > 0) return nearest(call, strangers);
  const easy = strangers.filter(isEasyFor(call.player));
  return nearest(call, easy.length > 0 || enemies.length > 0 ? easy : strangers);
}

/** Somebody of about the same strength comes near. */
export function meetEnemy(call: Call, chance: number): void {
  const strangers = strangersTo(call);
  const enemy =
    call.random.pick(visitorsAmong(call, strangers)) ?? call.random.pick(nearest(call, strangers));
  if (enemy) comesNear(call, enemy, chance);
}

/** Real players carry only a halidom that they are guarding. */
function comesNear({ player, random, now }: Call, enemy: Player, chance: number): void {
  const found = random.next() < chance ? random.pick(rowsOf('t_treasure'))!.id : undefined;
  const halidom = isNeighbour(enemy) ? found : guardedBy(enemy, now)?.itemId;
  savedHunter(player).enemies.push({ id: enemy.id, halidom });
}

/**
 * Neighbours who were a match for the caller when they came, and no longer are, make room for others. Until his first
 * victory so does everybody who would be hard to beat.
 */
export function dropMisfits(call: Call): void {
  const { player, players } = call;
  const hunter = withArrivals(call);
  const isOutgrown = (other: Player): boolean =>
    isNeighbour(other) && other.user[user.combat] * OUTGROWN < player.user[user.combat];
  const isEasy = isEasyFor(player);
  const isTooHard = (other: Player): boolean => hunter.wins === 0 && !isEasy(other);
  const leaving = hunter.enemies.filter(({ id, halidom, isThief }) => {
    const enemy = players.get(id)!;
    return (!halidom && isOutgrown(enemy)) || (!isThief && isTooHard(enemy));
  });
  for (const enemy of leaving) {
    const fitting = visitorsAmong(call, strangersTo(call)).filter(
      (other) => !isOutgrown(other) && !isTooHard(other),
    );
    const next = call.random.pick(fitting);
    if (!next) return;
    hunter.enemies = hunter.enemies.filter((one) => one !== enemy);
    comesNear(call, next, enemy.halidom ? 1 : 0);
  }
}

/** The caller's record with all enemies who have arrived by now. */
export function withArrivals(call: Call): Hunter {
  const hunter = hunterOf(call);
  const { now, players } = call;
  const isMate = isMateOf(call);
  // A mate who has carried off a halidom can still be robbed of it.
  hunter.enemies = hunter.enemies.filter(({ id, halidom }) => players.get(id) && (halidom || !isMate(id)));
  hunter.arrivedAt ||= now - FIRST_ENEMIES * ARRIVAL;
  for (
    ;
    hunter.enemies.length < MOST_ENEMIES && hunter.arrivedAt + ARRIVAL <= now;
    hunter.arrivedAt += ARRIVAL
  )
    if (visitorsAmong(call, strangersTo(call)).length > 0) meetEnemy(call, CARRIES.usually);
  if (hunter.enemies.length >= MOST_ENEMIES) hunter.arrivedAt = now;
  return hunter;
}

export function recordOf(call: Call): object {
  const { player, now } = call;
  const { enemies, arrivedAt, pkValue, pkValueAt, trophies, wins, streak, bestStreak } = hunterOf(call);
  return inFields(dsConsts.PkOutEntity, {
    id: player.id,
    userId: player.id,
    enemyIds: enemies.map(({ id }) => id),
    freshTime: arrivedAt,
    pkValue,
    pkValueTime: pkValueAt,
    killValue: trophies,
    todayRefreshNum: todayOf(player, now).spies,
    todayRefreshTime: now,
    winCount: streak,
    highWinCount: bestStreak,
    accWinCount: wins,
  });
}
