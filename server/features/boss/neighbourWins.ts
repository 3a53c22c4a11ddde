import { rowsOf } from '../../../content/data';
import { BossBattleType } from '../../../src/defs/enums/battle';
import { copyTypeKey } from '../../../src/defs/enums/fights';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { HOUR } from '../../../src/rules/time/serverDays';
import { isNeighbour, neighbours } from '../../players/neighbours';
import { meets } from '../../players/openings';
import type { Call } from '../Feature';
import { drop, dropRecords, recordDrop } from './spoils';

const user = dsConsts.UserEntity;

/** Between two wins. A field boss is back by then. */
const PAUSE = 2 * HOUR;
const REMEMBERED = 24 * HOUR;

/** Neighbours also win field bosses while no player looks on: the drop records tell of them. */
export function noteNeighbours(call: Call): void {
  const { game, player, players, random, now, openedAt } = call;
  const serverId = player.user[user.serverId];
  const last = Number(dropRecords.find(game, serverId)?.[0]?.[dsConsts.CopyLootRecordEntity.lootTime] ?? 0);
  const bosses = rowsOf('c_bossOther').filter(({ type }) => type === BossBattleType.zhongLi);
  const winners = neighbours(players, serverId, now).filter(
    (one) => isNeighbour(one) && meets(one, bosses[0].cond),
  );
  // A clock that was ahead may have noted a win of the future.
  const since = Math.max(last > now ? 0 : last, openedAt, now - REMEMBERED);
  for (let at = since + PAUSE; at < now; at += PAUSE) {
    const winner = random.pick(winners)!;
    const boss = bosses.findLast(({ cond }) => meets(winner, cond))!;
    recordDrop(call, winner, copyTypeKey.zhongLi, boss.id, drop(boss.RewardOwner, 1, 1, random), at);
  }
}
