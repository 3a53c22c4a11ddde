import { parameters, rowOf, rowsOf } from '../../content/data';
import { heroPropKey as property } from '../../src/defs/enums/heroes';
import { userExDataKey as extra } from '../../src/defs/enums/player';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { Pairs } from '../../src/defs/tables/cells';
import { id_c_game } from '../../src/defs/tables/rowIds';
import { readNumbers } from '../../src/rules/text/parameters';
import { refuse } from '../services/refuse';
import type { UserRecord } from './records';

const user = dsConsts.UserEntity;

const ALL_STARS = 10;
/** The first tier that brings a skill. */
const FIRST_TIER = 2;
const SKILLS = readNumbers(parameters[id_c_game.achieveCfg]?.[0]);

const OF_STEPS = ['maxHpTemp', 'attackTemp', 'defenceTemp', 'magicDefenceTemp'] as const;
const OF_BOTH = ['hitTemp', 'dodgeTemp', 'criticalTemp', 'disCriticalTemp'] as const;

const skillsOf = (player: UserRecord): readonly number[] =>
  (player[user.exData][extra.achieveSkill] ?? []) as number[];

/** Achievement points bring the next star by themselves; a tier with all its stars waits for the player. */
export function gainFame(player: UserRecord, points: number): void {
  player[user.achieveExp] += points;
  for (;;) {
    const { star = 0, exp = 0 } = rowOf('t_achieve', player[user.achieveLvl])!;
    if (star >= ALL_STARS || player[user.achieveExp] < exp) return;
    player[user.achieveExp] -= exp;
    player[user.achieveLvl]++;
  }
}

/**
 * Rates have changed while players were on their way: what his claimed achievements bring today is the least that a
 * player has got, on his steps and towards the next one.
 */
export function creditFame(player: UserRecord, earned: number): void {
  const climbed = rowsOf('t_achieve').filter(({ id }) => id < player[user.achieveLvl]);
  const spent = climbed.reduce((sum, { exp = 0 }) => sum + exp, 0);
  player[user.achieveExp] = Math.max(player[user.achieveExp], earned - spent);
  gainFame(player, 0);
}

export function raiseTier(player: UserRecord): void {
  const step = player[user.achieveLvl];
  const { star, exp = 0 } = rowOf('t_achieve', step)!;
  const next = rowOf('t_achieve', step + 1) ?? refuse('lvMax');
  if (star !== ALL_STARS || player[user.achieveExp] < exp) refuse('conditionMiss');
  if (player[user.lvl] < (next.lvl ?? 0)) refuse('NoLvlOpen');
  player[user.achieveExp] -= exp;
  player[user.achieveLvl]++;
  const skill = SKILLS[(next.achieveLvl ?? 0) - FIRST_TIER];
  if (skill) player[user.exData][extra.achieveSkill] = [...skillsOf(player), skill];
  // Points that were saved up bring the first stars at once.
  gainFame(player, 0);
}

export function raiseWall(player: UserRecord): void {
  const { exp = 0 } = rowOf('t_cyb', player[user.cybLvl])!;
  if (!rowOf('t_cyb', player[user.cybLvl] + 1)) refuse('lvMax');
  if (player[user.cybExp] < exp) refuse('conditionMiss');
  player[user.cybExp] -= exp;
  player[user.cybLvl]++;
}

/** What achievements and the wall add to every hero. */
export function fameProperties(player: UserRecord): Pairs {
  const step = rowOf('t_achieve', player[user.achieveLvl]);
  const wall = rowOf('t_cyb', player[user.cybLvl]);
  return [
    ...[...OF_STEPS, ...OF_BOTH].map((name): [number, number] => [property[name], step?.[name] ?? 0]),
    ...OF_BOTH.map((name): [number, number] => [property[name], wall?.[name] ?? 0]),
    ...(wall?.effect ?? []),
    ...skillsOf(player).flatMap((id) => rowOf('t_talismanSkill', id)?.effect ?? []),
  ];
}
