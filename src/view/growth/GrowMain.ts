/*
 * Fills the growth list in stages. Each refresh asks for the rows; once they arrive, their setter
 * asks for the red dots and the activity boosts, which are then written onto the rows already in
 * the list. The setters take their names from the values asked for, so renaming one means changing
 * its request too.
 */
import { getEntityInfo, getEntityPoint } from '../../core/model/commands';
import { practiceTypeKey as practice } from '../../defs/enums/heroes';
import { prop_ActivityEntity } from '../../defs/models/activityEntity';
import { prop_PointEntity } from '../../defs/models/pointEntity';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { screens } from '../../defs/screens/screens';
import type { GrowRow } from '../../model/user/growList';
import { GrowMainUI } from '../../ui/zel';
import { markRows } from '../../widgets/controls/rows';
import { tellReady } from '../../widgets/controls/tellReady';
import { gameMenu } from '../hud/GameMenu';
import type { Boosts } from './boosts';

/** The hub of all roads on which the heroes grow. */
export class GrowMain extends GrowMainUI {
  static url = screens.GrowMain.url;
  static info = screens.GrowMain.info;

  override onAwake(): void {
    this.watch('userEntity', prop_UserEntity);
    this.watch('pointEntity', prop_PointEntity);
    this.watch('activityEntity', prop_ActivityEntity);
  }

  override onEnable(): void {
    this.onRefresh();
    gameMenu()?.updateMainMenuRed();
    tellReady(this);
  }
  override onRefresh(): void {
    getEntityInfo('userEntity', 'cp_growList');
  }

  set cp_growList(rows: GrowRow[]) {
    // The rows must be in the list before the two requests below, since both answers are applied
    // to what the list holds.
    this.m_list_Grow.array = rows;
    getEntityPoint(['rd_growList']);
    getEntityInfo('activityEntity', 'cp_dropBuff');
  }

  set rd_growList(dots: readonly boolean[]) {
    markRows(this.m_list_Grow, dots);
  }

  set cp_dropBuff({ petUpStar, wingStrength, wingStrengthCrit }: Boosts) {
    const list = this.m_list_Grow;
    (list.array as GrowRow[]).forEach((row, i) => {
      // The row is replaced by a copy that keeps its other fields and gains only the boosts meant
      // for its type; rows of other types stay as they are.
      if (row.type === practice.gift) list.setRecord(i, { ...row, buff: { petUpStar } });
      if (row.type === practice.wing) list.setRecord(i, { ...row, buff: { wingStrength, wingStrengthCrit } });
    });
  }
}
