/*
 * Keeps the running activities in a map by id, and the player's raw progress as one model value.
 * The map starts empty, while init sets the progress from the user record. Searches by type go
 * through the list made from the map, so they follow its order.
 */
import { localStore } from '../../core/base/localStore';
import type { PlainRecord } from '../../core/base/values';
import { FeatureModel } from '../../core/model/FeatureModel';
import { sessionKeys } from '../../defs/consts/storage';
import { newActivityTypeKey } from '../../defs/enums/activities';
import { prop_ActivityEntity as key } from '../../defs/models/activityEntity';
import type { ActivityBase } from './ActivityBase';
import * as features from './features';
import type { ActivityOf } from './kinds';

declare module '../../core/model/Models' {
  interface Models {
    activityEntity: ActivityEntity;
  }
}

/** The running activities, and the player's progress in them. */
export class ActivityEntity extends FeatureModel('activityEntity', key, features) {
  /** By id; its numeric keys keep it in ascending order. */
  m_activityMap: Record<number, ActivityBase> = {};

  constructor() {
    super();
    // Each construction drops these stored entries, so they last at most until the entity is built
    // again.
    for (const name of sessionKeys.activityEntity) localStore.clear(name);
  }

  override init(user: PlainRecord = {}): void {
    this.setOne(key.activity, user[key.activity]);
  }

  get userActivity(): Readonly<Record<number, unknown>> {
    // Falls back to an empty record, so readers can index by id before any progress is set.
    return this.get<Record<number, unknown>>(key.activity) ?? {};
  }

  get activities(): ActivityBase[] {
    return Object.values(this.m_activityMap);
  }

  getActivity(id: number): ActivityBase | undefined {
    return this.m_activityMap[id];
  }

  /** The one with the lowest id. */
  getActivityByType<T extends number>(type: T): ActivityOf<T> | null {
    return (this.activities.find((activity) => activity.type === type) ?? null) as ActivityOf<T> | null;
  }

  isTMUser(): boolean {
    // Without a running tmFund activity there is nothing to finish, and the answer is false.
    return this.getActivityByType(newActivityTypeKey.tmFund)?.isFinish() ?? false;
  }
}
