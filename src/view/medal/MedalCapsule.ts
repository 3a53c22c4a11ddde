/*
 * Lists the capsules and marks the rows that have a red dot. The capsules come through a followed
 * value, and the dots come back separately through rd_medalCapsuleList.
 */
import { getEntityPoint } from '../../core/model/commands';
import { prop_MedalEntity } from '../../defs/models/medalEntity';
import { prop_PointEntity } from '../../defs/models/pointEntity';
import { screens } from '../../defs/screens/screens';
import type { Capsule } from '../../model/medal/capsules';
import { MedalCapsuleUI } from '../../ui/zel';
import { markRows } from '../../widgets/controls/rows';

/** The capsules that raise all titles. */
export class MedalCapsule extends MedalCapsuleUI {
  static url = screens.MedalCapsule.url;

  override onAwake(): void {
    this.watch('pointEntity', prop_PointEntity);
    this.follow('medalEntity', prop_MedalEntity, 'cp_medalUseCapsule');
  }

  set cp_medalUseCapsule(capsules: Capsule[]) {
    this.m_list_Capsule.array = capsules;
    // Asked for after the rows are set, so that the marks meet the current list.
    getEntityPoint(['rd_medalCapsuleList']);
  }
  set rd_medalCapsuleList(dots: readonly boolean[]) {
    markRows(this.m_list_Capsule, dots);
  }
}
