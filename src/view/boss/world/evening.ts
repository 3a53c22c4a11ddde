import { BattleType, BossBattleType } from '../../../defs/enums/battle';
import type { Row } from '../../../defs/tables/access';
import type { Numbers } from '../../../defs/tables/cells';
import { c_bossCSWorld_endTime, c_bossCSWorld_startTime } from '../../../defs/tables/columns';
import { BattleMgr } from '../../../battle/BattleMgr';
import { addMinutes, getDateZeroTime } from '../../../rules/time/serverDays';

const MAP = 1000;

/** An hour and a minute of the server's day. */
export const todayAt = ([hour, minute]: Numbers = [0, 0]): Date =>
  addMinutes(getDateZeroTime(), hour * 60 + minute);

export const eveningOf = (boss: Row<'c_bossCSWorld'>): [start: Date, end: Date] => [
  todayAt(boss[c_bossCSWorld_startTime]),
  todayAt(boss[c_bossCSWorld_endTime]),
];

export function enterWorldBoss(): void {
  const { csWorldBoss } = BossBattleType;
  BattleMgr.startBattle(BattleType.boss, csWorldBoss, { mapType: csWorldBoss, mapId: MAP });
}
