/*
 * Shows the fighting values of the selected hero: onAwake styles the sheet once, and each value
 * that reaches cp_roleProp is written into it by showSheet.
 */
import { screens } from '../../defs/screens/screens';
import type { FightSheet } from '../../model/hero/sheet';
import { RolePropertyUI } from '../../ui/zel';
import { heroPage } from './heroPage';
import { showSheet, styleSheet } from './propertySheet';

/** The fighting values of the selected hero. */
export class RoleProperty extends heroPage(RolePropertyUI, { values: ['cp_roleProp'] }) {
  static url = screens.RoleProperty.url;
  static info = screens.RoleProperty.info;

  override onAwake(): void {
    super.onAwake();
    styleSheet(this);
  }

  set cp_roleProp(values: FightSheet) {
    showSheet(this, values);
  }
}
