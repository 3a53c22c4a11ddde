import { BattleMgr } from '../../../battle/BattleMgr';
import { BattleType, PveBattleType } from '../../../defs/enums/battle';
import { screens } from '../../../defs/screens/screens';
import type { AbyssRow } from '../../../model/copy/abysses';
import { dialogs } from '../../../platform/screen/dialogs';
import { CopyAbyssMultipleUI } from '../../../ui/zel';

/** The choice to enter an abyss for up to three times the tickets and the loot. */
export class CopyAbyssMultiple extends CopyAbyssMultipleUI {
  static url = screens.CopyAbyssMultiple.url;

  private copyId = 0;

  override onOpened({ copyId, costNum }: AbyssRow): void {
    // One tap enters, also for three times the tickets.
    dialogs.coverFinger('brief');
    this.copyId = copyId;
    for (const [place, label] of [this.m_txt_Cost0, this.m_txt_Cost1, this.m_txt_Cost2].entries())
      label.text = costNum * (place + 1);
  }

  private fight(manyNum: number): void {
    BattleMgr.startBattle(BattleType.pve, PveBattleType.abyss, { copyId: this.copyId, manyNum });
  }

  onClickFight0(): void {
    this.fight(1);
  }
  onClickFight1(): void {
    this.fight(2);
  }
  onClickFight2(): void {
    this.fight(3);
  }
}
