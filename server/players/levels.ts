import { parameters, rowOf } from '../../content/data';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../src/defs/tables/rowIds';
import type { UserRecord } from './records';

const user = dsConsts.UserEntity;

/** What the player needs to leave the present level; nothing at the very top. */
function need(player: UserRecord): number | undefined {
  const magic = player[user.magicLvl];
  return magic > 0 ? rowOf('t_magicLvl', magic)?.reqExp : rowOf('c_lvl', player[user.lvl])?.reqExp;
}

/** Beyond the highest level the magic levels begin. */
export function gainExp(player: UserRecord, amount: number): void {
  const top = parameters[id_c_game.initCfg]![0]!;
  player[user.expc] += amount;
  for (let cost; (cost = need(player)) && player[user.expc] >= cost;) {
    player[user.expc] -= cost;
    if (player[user.lvl] < top) player[user.lvl]++;
    else player[user.magicLvl]++;
  }
}
