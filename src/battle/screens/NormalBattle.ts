import { NormalBattleUI } from '../../ui/battle';
import { BattleMgr } from '../BattleMgr';
import { confirmQuit } from './confirmQuit';
import { liftUpperPart } from './liftUpperPart';

/** The screen over most battles: the way out, and a line for hints. */
export class NormalBattle extends NormalBattleUI {
  override onAwake(): void {
    liftUpperPart(this);
    this.m_btn_Quit.visible = !BattleMgr.isFakeBattle && !BattleMgr.isNormalCopy;
  }

  onClickBtnQuit(): void {
    confirmQuit();
  }
}
