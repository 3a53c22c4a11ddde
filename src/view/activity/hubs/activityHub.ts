/*
 * Supplies the common part of screens that list a group of activities. Each refresh requests the
 * hub's list; the subclass receives it in a setter and calls showList, which joins every activity
 * with its screen entry, fills the list and asks for the red dots. The hub argument holds all that
 * differs between the groups.
 */
import { getEntityInfo, getEntityPoint } from '../../../core/model/commands';
import type { AskedKey } from '../../../core/model/dots';
import type { View } from '../../../core/screen/View';
import { prop_ActivityEntity } from '../../../defs/models/activityEntity';
import { prop_PointEntity } from '../../../defs/models/pointEntity';
import type { ScreenEntry } from '../../../defs/screens/entry';
import type { BasicData } from '../../../model/activity/ActivityBase';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { noteWhenEmpty } from '../../../widgets/controls/emptyNote';
import { welcomeBy } from '../../../widgets/controls/welcomeBy';
import type { ClassOf } from '../shared/ClassOf';
import type { Dotted } from '../shared/rows';

/** An activity in a hub. One whose kind the hub does not know has no screen. */
export type HubRow = Partial<ScreenEntry> & Pick<BasicData, 'actId' | 'title' | 'icon'> & Dotted;

/**
 * Screens are found by activity type. The list and dots are keys to request, and the subclass
 * needs the setters that receive the answers.
 */
interface Hub {
  screens: Readonly<Record<number, ScreenEntry | undefined>>;
  list: 'cp_youxuan_showList' | 'cp_limit_showList';
  dots: AskedKey;
}

/** A screen that lists the activities of one group. */
export function activityHub<
  B extends ClassOf<View & { m_list_Activity: List; m_img_Host: Picture; m_img_Castle: Picture }>,
>(Base: B, hub: Hub) {
  abstract class ActivityHub extends Base {
    override onAwake(): void {
      // Both entities are watched, since the list comes from one and the dots from the other.
      (this as View).watch('activityEntity', prop_ActivityEntity);
      (this as View).watch('pointEntity', prop_PointEntity);
      welcomeBy(this.m_list_Activity, this.m_img_Host, this.m_img_Castle);
    }

    /** What was finished on a screen above leaves the list. */
    override onEnable(): void {
      // Runs at each enabling, not just the first, so the list is requested anew when the player
      // returns.
      (this as View).onRefresh();
    }
    override onRefresh(): void {
      getEntityInfo('activityEntity', hub.list);
    }

    getActivityConfig({ actType, actId, title, icon }: BasicData): HubRow {
      // The activity's own fields come last and win over equal names in the screen entry. For an
      // unknown type the spread adds nothing, which leaves url undefined.
      return { ...hub.screens[actType], actId, title, icon };
    }

    showList(activities: readonly BasicData[]): void {
      this.m_list_Activity.array = activities.map((one) => this.getActivityConfig(one));
      noteWhenEmpty(this.m_list_Activity, activities.length === 0);
      // Dots are asked for after the rows are in place, because the flags are laid on the list's
      // present rows.
      getEntityPoint([hub.dots]);
    }
  }
  return ActivityHub;
}
