/*
 * Shows a player's devil arms in two steps. The arriving list fills m_list_Arms and chooses the
 * first arms, and the id that ArmsStage gives back goes into a request for their details. Those
 * arrive in cp_devilArmsInfo, which hands them to the stage and writes their energy.
 */
import { getEntityInfo } from '../../core/model/commands';
import * as Lang from '../../defs/lang';
import { prop_EnemyManagerEntity } from '../../defs/models/enemyManagerEntity';
import { screens } from '../../defs/screens/screens';
import { getLang } from '../../defs/util/lang';
import { type ArmsInfo, type DevilArm, energyOf } from '../../model/devilArms/worn';
import { DevilArmsOtherUI } from '../../ui/otherPlayer';
import { ArmsStage } from '../devilArms/ArmsStage';

const MOST_ROWS = 8;

/** The devil arms of another player. */
export class DevilArmsOther extends DevilArmsOtherUI {
  static url = screens.DevilArmsOther.url;
  static info = screens.DevilArmsOther.info;

  private readonly m_stage = new ArmsStage(this, MOST_ROWS);

  override onAwake(): void {
    this.follow('enemyManagerEntity', prop_EnemyManagerEntity, 'cp_devilArmsList');
  }

  set cp_devilArmsList(arms: DevilArm[]) {
    this.m_list_Arms.array = arms;
    this.onSelectArms();
  }

  /** Arms that the player has not got lead back to his first ones. */
  onSelectArms(index = 0): void {
    // When choose(3) gives undefined, choose(0) is tried instead. A failed 0 is not tried again,
    // and then no details are asked for.
    const armsId = this.m_stage.choose(index) ?? (index > 0 ? this.m_stage.choose(0) : undefined);
    if (armsId !== undefined) getEntityInfo('enemyManagerEntity', 'cp_devilArmsInfo', { armsId });
  }

  set cp_devilArmsInfo(info: ArmsInfo) {
    this.m_stage.show(info);
    this.m_txt_Energy.text = getLang(Lang.devilEnergy, energyOf(info.armsData[2]));
  }
}
