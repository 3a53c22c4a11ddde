import { localStore } from '../../core/base/localStore';
import { FeatureModel } from '../../core/model/FeatureModel';
import { sessionKeys } from '../../defs/consts/storage';
import { shopTypeKey as kind } from '../../defs/enums/shop';
import { prop_ShopEntity } from '../../defs/models/shopEntity';
import * as features from './features';

declare module '../../core/model/Models' {
  interface Models {
    shopEntity: ShopEntity;
  }
}

const FETCHED = [
  kind.normal,
  kind.trumpSelect,
  kind.mystery,
  kind.arena,
  kind.gold,
  kind.diamond,
  kind.rebirth,
];

/** All that sells for the game's own money. */
export class ShopEntity extends FeatureModel('shopEntity', prop_ShopEntity, features) {
  constructor() {
    super();
    for (const name of sessionKeys.shopEntity) localStore.clear(name);
  }

  override init(): void {
    for (const type of FETCHED) this.fetch(type);
  }
}
