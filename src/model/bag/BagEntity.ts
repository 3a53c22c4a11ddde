/*
 * Keeps the item counts and is the common ground on which the bag's features work. `init` takes
 * over the whole bag from the player's record, and later changes pass through `changeItems`.
 * Beside the counts it holds a queue of balances, one for each use that awaits its answer, which
 * must stay in step with the requests.
 */
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import { FeatureModel } from '../../core/model/FeatureModel';
import type { ModelOf } from '../../core/model/Models';
import { SocketEvent, type WsClient } from '../../core/net/WsClient';
import type { BagType } from '../../defs/enums/items';
import { cmdID, prop_BagEntity as key } from '../../defs/models/bagEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { t_item_type } from '../../defs/tables/columns';
import { getItemCfg } from '../../defs/util/items';
import { isItemCanCompose } from './composing';
import * as features from './features';
import { type BagCell, getBagList, getStarSoulList, type StarSoul } from './tabs';
import { changeItems } from './updates';
import type { Balance } from './using';

declare module '../../core/model/Models' {
  interface Models {
    bagEntity: BagEntity;
  }
}

/** What the player carries, by item; pieces of equipment are in `EquipEntity`. */
export class BagEntity extends FeatureModel('bagEntity', key, features) {
  /** The player's money before each use that is still to be answered. */
  readonly balances: Balance[] = [];

  constructor() {
    super();
    this.client.on(SocketEvent.error, this.onRefused, this);
    // `onLost` is inherited from the base class built out of the features, not declared here.
    this.client.on(SocketEvent.lost, this.onLost, this);
  }

  /**
   * Forgets the uses still open, so that a balance from before cannot be matched with a later
   * answer. Without a player the bag is empty.
   */
  override init(player?: PlainRecord): void {
    this.balances.length = 0;
    this.tell('bag', player?.[dsConsts.UserEntity.bag] ?? {});
  }

  private onRefused(_client: WsClient, command: string): void {
    // The oldest use is the one refused, so its balance leaves the front. Left there, it would be
    // compared with the next answer.
    if (command === cmdID.itemUse) this.balances.shift();
  }

  // ---- items

  /** Counts by item. Only the server changes them. */
  get bag(): Record<string, number> {
    return this.get<Record<string, number>>(key.bag) ?? {};
  }
  /**
   * Counts different items, not pieces: 250 of one and 3 of another give 2.
   */
  get bagItemNum(): number {
    return Object.keys(this.bag).length;
  }
  getItemNum(itemId: number | string): number {
    return this.bag[itemId] ?? 0;
  }
  existItem(itemId: number | string): boolean {
    return this.getItemNum(itemId) > 0;
  }
  getItemListByType(itemType: number): number[] {
    return Object.keys(this.bag)
      .filter((id) => getItemCfg(id)[t_item_type] === itemType)
      .map(Number);
  }

  /**
   * Zero and negative numbers are ignored, so this cannot be used to take items away; `delItem`
   * keeps the same rule.
   */
  addItem(itemId: number, num: number): void {
    if (num > 0) changeItems(this, { [itemId]: num }, 1);
  }
  delItem(itemId: number, num: number): void {
    if (num > 0) changeItems(this, { [itemId]: num }, -1);
  }

  getBagList(tag: BagType): BagCell[] {
    return getBagList(this, tag);
  }
  getStarSoulList(): StarSoul[] {
    return getStarSoulList(this);
  }
  isItemCanCompose(itemId: number | string): boolean {
    return isItemCanCompose(this, itemId);
  }

  // ---- other models

  get user(): ModelOf<'userEntity'> {
    // Looked up at each access, as are the two below, so no reference to another model is stored
    // here.
    return Game.getEntity('userEntity');
  }
  get equips(): ModelOf<'equipEntity'> {
    return Game.getEntity('equipEntity');
  }
  get heroes(): ModelOf<'heroManagerEntity'> {
    return Game.getEntity('heroManagerEntity');
  }
}
