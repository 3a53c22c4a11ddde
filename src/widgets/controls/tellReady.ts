import { Game } from '../../core/app/Game';
import { GameEvent } from '../../defs/enums/app';
import { tm } from '../../rules/time/TimeManager';

const SETTLED_AFTER = 100;

/** Tells the tutorial that a screen is laid out; its steps wait for this. */
export function tellReady(screen: object): void {
  tm.later(() => Game.instance.emit(GameEvent.evt_viewReady), screen, SETTLED_AFTER);
}
