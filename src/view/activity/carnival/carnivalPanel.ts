import type { View } from '../../../core/screen/View';
import { newActivityTypeKey as type } from '../../../defs/enums/activities';
import { prop_ActivityEntity } from '../../../defs/models/activityEntity';
import { prop_PointEntity } from '../../../defs/models/pointEntity';
import type { ShowData } from '../../../model/activity/ActivityBase';
import type { Shown } from '../../../model/activity/kinds';
import type { ClassOf } from '../shared/ClassOf';
import { typeOf } from '../shared/record';

/** A page within the carnival's screen, which follows the carnival by itself. */
export function carnivalPanel<B extends ClassOf<View>>(Base: B) {
  abstract class CarnivalPanel extends Base {
    abstract showCarnival(data: Shown<'carnival'>): void;

    override onAwake(): void {
      (this as View).watch('activityEntity', prop_ActivityEntity);
      (this as View).watch('pointEntity', prop_PointEntity);
    }

    set cp_activityInfo(data: ShowData) {
      if (typeOf(data) === type.carnival) this.showCarnival(data as Shown<'carnival'>);
    }
  }
  return CarnivalPanel;
}
