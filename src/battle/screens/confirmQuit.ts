import { Game } from '../../core/app/Game';
import { BattleState } from '../../defs/enums/battle';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { BattleMgr } from '../BattleMgr';

/** Asks whether the player wants to leave the fight that runs. */
export function confirmQuit(): void {
  const { battle } = BattleMgr;
  const leave = (answer: string): void => {
    if (answer !== 'yes' || !battle || battle.destroyed) return;
    // An abyss keeps what was reached in it.
    if (BattleMgr.isAbyssBattle && battle.state !== BattleState.init) battle.end(false);
    else BattleMgr.backToNormalBattle();
  };
  Game.instance.error({ id: id_c_msgCode.tuichu, cb: leave });
}
