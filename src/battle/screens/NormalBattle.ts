import { Game } from '../../core/app/Game';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { NormalBattleUI } from '../../ui/battle';
import { BattleMgr } from '../BattleMgr';

/** The screen over most battles: the way out, and a line for hints. */
export class NormalBattle extends NormalBattleUI {
  override onAwake(): void {
    this.m_btn_Quit.visible = !BattleMgr.isFakeBattle && !BattleMgr.isNormalCopy;
  }

  onClickBtnQuit(): void {
    const { battle } = BattleMgr;
    const leave = (answer: string): void => {
      if (answer !== 'yes' || !battle || battle.destroyed) return;
      // An abyss keeps what was reached in it.
      if (BattleMgr.isAbyssBattle) battle.end(false);
      else BattleMgr.backToNormalBattle();
    };
    Game.instance.error({ id: id_c_msgCode.tuichu, cb: leave });
  }
}
