import { Game } from '../../core/app/Game';
import { Sound } from '../../defs/consts/sounds';
import { GameEvent } from '../../defs/enums/app';
import { BattleState } from '../../defs/enums/battle';
import { isStoryCopy } from '../../rules/copies';
import type { Battle } from '../Battle';
import { BattleMgr } from '../BattleMgr';
import { addNpcTalk } from '../screens/NpcTalk';

/** From this level on the way out of a trial leads to its list. */
const LIST_FROM = 85;

/** The story copies begin with a talk; `goOn` runs when it is over, and at once in all others. */
export function talkFirst(battle: Battle, langId: number, goOn: () => void): void {
  const isOn = (): boolean => !battle.destroyed && battle.state === BattleState.fighting;
  if (isStoryCopy(battle.copyId)) addNpcTalk(langId, 0, Sound.sound_25, () => isOn() && goOn());
  else goOn();
}

export function leaveTrial(battle: Battle, list: number): void {
  if (!isStoryCopy(battle.copyId) && BattleMgr.userLvl >= LIST_FROM)
    Game.instance.emit(GameEvent.evt_linkTo, list);
  battle.returnToField();
}
