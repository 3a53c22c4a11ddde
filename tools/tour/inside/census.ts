import { BattleMgr } from '../../../src/battle/BattleMgr';
import { World } from '../../../src/battle/world/World';
import { Game } from '../../../src/core/app/Game';
import { cmdDispather } from '../../../src/core/model/CmdDispatcher';
import { clock } from '../../../src/platform/clock/Clock';

/** Long enough for fly texts, effects and dying roles to end by themselves. */
const SETTLING = 10_000;

export interface Census {
  /** Entities on the field that carry a record of the battle service. */
  strays: number;
  timers: number;
  listeners: number;
}

/** Counts what earlier battles have left behind. The field's own fight is stopped meanwhile, as it never rests. */
export async function takeCensus(wait: (ms: number) => Promise<void>): Promise<Census> {
  const world = World.instance;
  const strays = world.findEntitiesByType(undefined, (entity) => entity.has('info')).length;
  BattleMgr.endBattle(true);
  world.clearMap(false);
  await wait(SETTLING);
  const census = {
    strays,
    timers: clock.waiting,
    listeners: [world, BattleMgr.create(), Game.instance, cmdDispather].reduce(
      (sum, { listenerCount }) => sum + listenerCount,
      0,
    ),
  };
  BattleMgr.backToNormalBattle();
  return census;
}
