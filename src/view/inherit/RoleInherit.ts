/*
 * Lists the inherited gear of the selected hero and keeps its red dots up to date. New rows arrive
 * through cp_inheritEquipList, which fills the list, shows or hides the note for an empty one and
 * then asks for the dots. Those come in through rd_inheritEquipList and are marked on the rows.
 */
import * as Lang from '../../defs/lang';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import type { InheritRow } from '../../model/inherit/inheritedGear';
import { RoleInheritUI } from '../../ui/zel';
import { noteWhenEmpty } from '../../widgets/controls/emptyNote';
import { markRows } from '../../widgets/controls/rows';
import { welcomeBy } from '../../widgets/controls/welcomeBy';
import { heroPage } from '../hero/heroPage';
import { gameMenu } from '../hud/GameMenu';

/** The parts of the selected hero that can take an inherited piece, or hold one. */
export class RoleInherit extends heroPage(RoleInheritUI, {
  values: ['cp_inheritEquipList'],
  dots: 'rd_heroInherit',
}) {
  static url = screens.RoleInherit.url;
  static info = screens.RoleInherit.info;

  override onAwake(): void {
    super.onAwake();
    welcomeBy(this.m_list_Equip, this.m_img_Host, this.m_img_Castle);
    this.watch('pointEntity', dot);
  }

  /** The selected hero stays, whoever has opened the page. */
  override onOpened(_params?: object): void {
    // The caller's parameters are dropped; only retainHero reaches the base page.
    super.onOpened({ retainHero: true });
  }

  set cp_inheritEquipList(rows: InheritRow[]) {
    this.m_list_Equip.array = rows;
    noteWhenEmpty(this.m_list_Equip, rows.length === 0, Lang.inheritTooYoung);
    // The rows must be in the list before this, because the dots are marked on the rows it holds.
    this.askForDots('rd_inheritEquipList');
    gameMenu()?.updateHeroMenuInheritBagRed();
  }

  set rd_inheritEquipList(dots: readonly object[]) {
    markRows(this.m_list_Equip, dots);
  }
}
