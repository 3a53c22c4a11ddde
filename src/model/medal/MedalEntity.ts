import type { PlainRecord } from '../../core/base/values';
import { FeatureModel } from '../../core/model/FeatureModel';
import { prop_MedalEntity as key } from '../../defs/models/medalEntity';
import type { Counts } from '../../defs/tables/cells';
import * as features from './features';

declare module '../../core/model/Models' {
  interface Models {
    medalEntity: MedalEntity;
  }
}

/** An active medal: the row of its level, and when it ends if it does. */
export type MedalEntry = readonly [row: number, end?: number];

const FIELDS = [key.medalTitle, key.medalData, key.medalExData, key.medalDoneData, key.cup, key.capsuleData];

/** The player's medals, the one that he wears as his title, the cup and the capsules. */
export class MedalEntity extends FeatureModel('medalEntity', key, features) {
  override init(player: PlainRecord = {}): void {
    this.set(Object.fromEntries(FIELDS.map((field) => [field, player[field]])));
  }

  get medalData(): Readonly<Record<string, MedalEntry | undefined>> {
    return this.get<Record<string, MedalEntry>>(key.medalData) ?? {};
  }
  isActiveMedal(medalId: number): boolean {
    return this.medalData[medalId] !== undefined;
  }
  getMedalTitle(): number {
    return this.get<number>(key.medalTitle) ?? 0;
  }
  getMedalCupLv(): number {
    return this.get<number>(key.cup) ?? 0;
  }
  /** How often each capsule was used. */
  getMedalCapsuleData(): Counts {
    return this.get<Counts>(key.capsuleData) ?? {};
  }
}
