import { parameters } from '../../content/data';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../src/defs/tables/rowIds';
import { MINUTE } from '../../src/rules/time/serverDays';
import { refuse } from '../services/refuse';
import type { Player } from './Player';

const user = dsConsts.UserEntity;

const { 1: most = 0, 2: minutes = 1 } = parameters[id_c_game.power]!;

/** Points come back one by one while there is room for them. */
export function regainStrength({ user: player }: Player, now: number): void {
  const missing = most - player[user.strength];
  if (missing <= 0) return;
  const points = Math.floor(Math.max(0, now - player[user.strengthReTime]) / (minutes * MINUTE));
  player[user.strength] += Math.min(points, missing);
  player[user.strengthReTime] += points * minutes * MINUTE;
}

/** Whatever is bought or given comes on top, also of a full store. */
export function addStrength(player: Player, points: number, now: number): void {
  regainStrength(player, now);
  player.user[user.strength] += points;
}

export function takeStrength(player: Player, points: number, now: number): void {
  regainStrength(player, now);
  const record = player.user;
  if (record[user.strength] < points) refuse('strengthUnenough');
  // A full store has not waited for anything.
  if (record[user.strength] >= most) record[user.strengthReTime] = now;
  record[user.strength] -= points;
}
