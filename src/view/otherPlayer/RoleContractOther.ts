/*
 * Shows the contract of the hero looked at and asks for it again when that hero changes. At the
 * highest level the column of current values is centred; otherwise it stands at its designed
 * place.
 */
import { getEntityInfo } from '../../core/model/commands';
import { prop_EnemyManagerEntity } from '../../defs/models/enemyManagerEntity';
import { screens } from '../../defs/screens/screens';
import type { WornContract } from '../../model/contract/contracts';
import { RoleContractOtherUI } from '../../ui/otherPlayer';
import { showContract } from '../contract/contractFacts';

/** The contract of another player's hero. */
export class RoleContractOther extends RoleContractOtherUI {
  static url = screens.RoleContractOther.url;
  static info = screens.RoleContractOther.info;

  /**
   * Read at construction, before the setter below can move the column, so that it can be put back
   * for a contract below the maximum.
   */
  private readonly m_columnX = this.m_grp_CurLvProp.x;

  override onAwake(): void {
    this.follow('enemyManagerEntity', prop_EnemyManagerEntity, 'cp_roleContractInfo');
  }

  set cp_heroChange(_index: number) {
    getEntityInfo('enemyManagerEntity', 'cp_roleContractInfo');
  }

  set cp_roleContractInfo(contract: WornContract) {
    showContract(this, contract, [355, 355, 102]);
    const { m_grp_CurLvProp: column, m_grp_Content: page } = this;
    // A page 600 wide and a column 200 wide give x = 200.
    column.x = contract.isMax ? (page.width - column.width) / 2 : this.m_columnX;
  }
}
