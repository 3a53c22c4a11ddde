/*
 * Joins the shop features into one entity and starts their data flow. The constructor clears the
 * session's stored keys and listens for failed and lost commands; `init` then asks for the offers
 * listed in `FETCHED`. Other features share the entity's stored records and its sets of wanted and
 * doubtful shops.
 */
import { localStore } from '../../core/base/localStore';
import { FeatureModel } from '../../core/model/FeatureModel';
import { SocketEvent, type WsClient } from '../../core/net/WsClient';
import { sessionKeys } from '../../defs/consts/storage';
import { shopTypeKey as kind } from '../../defs/enums/shop';
import { cmdID, prop_ShopEntity } from '../../defs/models/shopEntity';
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
    this.client.on(SocketEvent.error, this.onUnanswered, this);
    this.client.on(SocketEvent.lost, this.onUnanswered, this);
  }

  override init(): void {
    for (const type of FETCHED) this.fetch(type);
  }

  /** A paid renewal may have taken place although its answer was lost. */
  private onUnanswered(_client: WsClient, command: string): void {
    if (command !== cmdID.refresh) return;
    // Blocks purchases from this merchant until an answer to the fetch below, or to a renewal,
    // removes the mark.
    this.doubtful.add(kind.mystery);
    this.fetch(kind.mystery);
  }
}
