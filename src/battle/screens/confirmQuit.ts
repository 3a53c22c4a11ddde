import { Game } from '../../core/app/Game';
import { BattleState } from '../../defs/enums/battle';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { BattleMgr } from '../BattleMgr';

/** Asks whether the player wants to leave the fight. Meanwhile the next one may begin, such as another floor. */
export function confirmQuit(): void {
  const leave = (answer: string): void => {
    const { battle } = BattleMgr;
    if (answer !== 'yes' || !battle || BattleMgr.isNormalBattle || BattleMgr.isCity) return;
    // An abyss keeps what was reached in it.
    if (BattleMgr.isAbyssBattle && battle.state !== BattleState.init) battle.end(false);
    else BattleMgr.backToNormalBattle();
  };
  Game.instance.error({ id: id_c_msgCode.tuichu, cb: leave });
}
