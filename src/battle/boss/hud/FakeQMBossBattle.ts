/*
 * Shows an invented rank for the guide's boss from a single number, the player's damage, which
 * each rank event brings. The player takes the first place and two made-up names follow.
 */
import { BattleEvent } from '../../../defs/enums/battle';
import { screens } from '../../../defs/screens/screens';
import { formatByWan } from '../../../rules/text/numbers';
import { FakeQMBossBattleUI } from '../../../ui/battle';
import { BattleMgr } from '../../BattleMgr';
import { madeUpName } from '../QMBossBattle';
import { Hud } from './Hud';
import { liftUpperPart } from '../../screens/liftUpperPart';
import { showTopThree } from './panels';

/** The screen of the guide's all-people boss, where the player is always first. */
export class FakeQMBossBattle extends Hud(FakeQMBossBattleUI) {
  override get resultUrl(): string {
    return screens.TeamFightResult.url;
  }

  override onAwake(): void {
    liftUpperPart(this);
    this.m_box_other.visible = this.m_btn_Quit.visible = false;
    this.hear(BattleEvent.evt_boss_damage_rank, this.updateRankForFakeTeam);
  }

  private updateRankForFakeTeam(damage: number): void {
    const names = [BattleMgr.userName, madeUpName(0), madeUpName(1)];
    // Each place gets a tenth less of the player's damage: 1000 becomes 1000, 900 and 800, so the
    // order always fits the names.
    showTopThree(
      this,
      names.map((name, place) => [name, formatByWan((damage * (10 - place)) / 10, 0)]),
    );
    this.m_txt_MyDamage.text = formatByWan(damage, 0);
  }
}
