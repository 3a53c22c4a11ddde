import type { View } from '../../../core/screen/View';
import { newActivityTypeKey as type } from '../../../defs/enums/activities';
import { prop_ActivityEntity } from '../../../defs/models/activityEntity';
import { prop_PointEntity } from '../../../defs/models/pointEntity';
import type { ShowData } from '../../../model/activity/ActivityBase';
import type { Shown } from '../../../model/activity/kinds';
import type { ClassOf } from '../shared/ClassOf';
import { typeOf } from '../shared/record';

/** What a page hears when its tab is chosen. */
export const TURNED_TO = 'turnedTo';

/** A page within the carnival's screen. It follows the carnival by itself, but fills its lists only in view. */
export function carnivalPanel<B extends ClassOf<View>>(Base: B) {
  abstract class CarnivalPanel extends Base {
    m_unshown: Shown<'carnival'> | undefined;

    abstract showCarnival(data: Shown<'carnival'>): void;

    override onAwake(): void {
      (this as View).watch('activityEntity', prop_ActivityEntity);
      (this as View).watch('pointEntity', prop_PointEntity);
      this.on(TURNED_TO, this, this.catchUp);
    }

    set cp_activityInfo(data: ShowData) {
      if (typeOf(data) !== type.carnival) return;
      this.m_unshown = data as Shown<'carnival'>;
      if (this.visible) this.catchUp();
    }

    catchUp(): void {
      const { m_unshown: data } = this;
      this.m_unshown = undefined;
      if (data) this.showCarnival(data);
    }
  }
  return CarnivalPanel;
}
