import { newDate } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import { FeatureModel } from '../../core/model/FeatureModel';
import { prop_EmployEntity as key } from '../../defs/models/employEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import type { Row } from '../../defs/tables/access';
import { t_employ_items, t_employ_items2, t_employ_items3 } from '../../defs/tables/columns';
import { createRewardItems } from '../../rules/item/rewards';
import type { EmployData } from '../../rules/mercenaries';
import { SECOND } from '../../rules/time/serverDays';
import * as features from './features';

declare module '../../core/model/Models' {
  interface Models {
    employEntity: EmployEntity;
  }
}

const { userData } = dsConsts.ExUserData;

/** Every answer brings the whole record. */
export interface EmployAnswer {
  [userData]?: PlainRecord;
}

export interface ShowItem {
  cfg_t_item: Row<'t_item'>;
  num: number;
}

/** Mercenaries, of whom one at a time explores a cave for the player. */
export class EmployEntity extends FeatureModel('employEntity', key, features) {
  private answeredAt = 0;

  override init(user: PlainRecord = {}): void {
    const { eplist, eper, leftRefreshTm = 0 } = (user[key.employData] ?? {}) as Partial<EmployData>;
    this.answeredAt = newDate().getTime();
    // Some services write null for an empty list.
    const journey = eper && { eper: { ...eper, reward: eper.reward ?? [] } };
    this.setOne(key.employData, { eplist: eplist ?? [], leftRefreshTm, ...journey });
  }

  store(answer: EmployAnswer = {}): void {
    this.init(answer[userData]);
  }

  get employData(): EmployData {
    return this.get<EmployData>(key.employData) ?? { eplist: [], leftRefreshTm: 0 };
  }

  /** Converts seconds left, which count from the record's arrival, to a moment on the clock. */
  endOf(seconds: number): number {
    return this.answeredAt + seconds * SECOND;
  }

  /** All that a mercenary of some quality may find. */
  getShowItems(row: Row<'t_employ'>): ShowItem[] {
    const finds = [row[t_employ_items], row[t_employ_items2], row[t_employ_items3]].flatMap(
      (list) => list ?? [],
    );
    return createRewardItems(finds).map(({ itemCfg, num }) => ({ cfg_t_item: itemCfg, num: num ?? 0 }));
  }
}
