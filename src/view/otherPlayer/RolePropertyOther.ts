/*
 * Shows the fighting values of the hero looked at on a sheet whose drawing is shared through
 * propertySheet. A change of hero asks for the values again, and their answer redraws the sheet.
 */
import { getEntityInfo } from '../../core/model/commands';
import { prop_EnemyManagerEntity } from '../../defs/models/enemyManagerEntity';
import { screens } from '../../defs/screens/screens';
import type { FightSheet } from '../../model/hero/sheet';
import { RolePropertyOtherUI } from '../../ui/otherPlayer';
import { showSheet, styleSheet } from '../hero/propertySheet';

/** The fighting values of another player's hero. */
export class RolePropertyOther extends RolePropertyOtherUI {
  static url = screens.RolePropertyOther.url;
  static info = screens.RolePropertyOther.info;

  override onAwake(): void {
    // Styled before the values are followed, so the first answer meets a finished sheet.
    styleSheet(this);
    this.follow('enemyManagerEntity', prop_EnemyManagerEntity, 'cp_roleProp');
  }

  set cp_heroChange(_index: number) {
    getEntityInfo('enemyManagerEntity', 'cp_roleProp');
  }

  set cp_roleProp(values: FightSheet) {
    showSheet(this, values);
  }
}
