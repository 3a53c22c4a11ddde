/*
 * Fights a floor of the tower and sends the player back to the tower's screen afterwards. A
 * refused start leaves the battle at once, an accepted one goes on as in any PveBattle, and the
 * end shows the result before the way back opens.
 */
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import type { Answer } from '../../core/model/answers';
import { Scene } from '../../core/screen/Scene';
import { GameEvent } from '../../defs/enums/app';
import { BattleEvent, BattleType, PveBattleType } from '../../defs/enums/battle';
import { LinkMainId } from '../../defs/screens/links';
import type { CopyOpening } from '../../model/copy/fights';
import { BattleMgr } from '../BattleMgr';
import { type Look, looksOfNextStage } from '../looks';
import { PveBattle } from './PveBattle';

const openTower = (): void => Game.instance.emit(GameEvent.evt_linkTo, LinkMainId.TowerMain);

/** A floor of the tower. It is entered from the tower's screen and leads back there. */
export class TowerBattle extends PveBattle {
  constructor() {
    super(BattleType.pve, PveBattleType.paTa);
  }

  protected override get extras(): readonly Look[] {
    return looksOfNextStage(this.copyId);
  }

  override on_cmd_copy_start(answer: Answer<CopyOpening>): void {
    if (answer.errorId === undefined) {
      super.on_cmd_copy_start(answer);
      return;
    }
    // With another view open the player is not pulled away to the tower. Leaving the battle below
    // happens in either case.
    if (Scene.isRootView) openTower();
    if (Scene.topViewInfo.city) BattleMgr.enterCity();
    else this.returnToField();
  }

  protected override doOnCmdEnd(answer: PlainRecord): void {
    BattleMgr.emit(BattleEvent.evt_battle_over, answer);
    // Runs as the result's callback, so the field does not return before the result has been
    // shown.
    this.showResult(() => {
      openTower();
      this.returnToField();
    });
  }
}
