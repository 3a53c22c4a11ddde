/*
 * Holds the two things the world boss screens need around the fight: the hours of the boss for the
 * current day, and the way into the battle. Entering asks the player's open conditions first and
 * shows their tips if they are not met.
 */
import { Game } from '../../../core/app/Game';
import { BattleType, BossBattleType } from '../../../defs/enums/battle';
import type { Row } from '../../../defs/tables/access';
import { c_bossCSWorld_endTime, c_bossCSWorld_startTime } from '../../../defs/tables/columns';
import { id_c_open } from '../../../defs/tables/rowIds';
import { getOpenConditon } from '../../../defs/util/rowReaders';
import { player } from '../../../model/player';
import { BattleMgr } from '../../../battle/BattleMgr';
import { todayAt } from '../../../rules/bossEntries';

const MAP = 1000;

/**
 * Both dates are built from today at the moment of the call, so a pair kept overnight would still
 * name the day before.
 */
export const eveningOf = (boss: Row<'c_bossCSWorld'>): [start: Date, end: Date] => [
  todayAt(boss[c_bossCSWorld_startTime]),
  todayAt(boss[c_bossCSWorld_endTime]),
];

export function enterWorldBoss(): void {
  // The same constant serves as the battle's sub type and as its mapType.
  const { csWorldBoss } = BossBattleType;
  const { isOpen, tips } = player().checkOpen(getOpenConditon(id_c_open.worldboss));
  if (!isOpen) Game.instance.error(tips);
  else BattleMgr.startBattle(BattleType.boss, csWorldBoss, { mapType: csWorldBoss, mapId: MAP });
}
