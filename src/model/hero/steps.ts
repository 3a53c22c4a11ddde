import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import { CommonState } from '../../defs/consts/states';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import { cfg_t_item, t_item_level } from '../../defs/tables/columns';
import type { NeedItem } from '../../defs/util/items';
import { needOf } from '../check';
import type { HeroManagerEntity } from './HeroManagerEntity';
import { HeroEntity } from './record/HeroEntity';

/** A hero's place in the list; without one, the selected hero is meant. */
export type Place = number | null | undefined;

export const heroAt = (heroes: HeroManagerEntity, index: Place): HeroEntity | undefined =>
  heroes.getHeroByIndex(index ?? heroes.selectedIndex);

/** The step that builds a value about the selected hero; nothing is published while there is none. */
export const ofSelected =
  <P extends unknown[], T>(view: (hero: HeroEntity, ...params: P) => T) =>
  ({ selectedHero }: HeroManagerEntity, ...params: P): T | undefined =>
    selectedHero && view(selectedHero, ...params);

/** Costs by item id, beside what the player holds. */
export const needMap = (costs: Pairs = []): Record<number, NeedItem> =>
  Object.fromEntries(costs.filter(([id]) => id > 0).map(([id, count]) => [id, needOf(id, count)]));

/** What the bag offers for an empty slot that takes one certain item. */
export function offerOf(id: number): number {
  const bag = Game.getEntity('bagEntity');
  if (bag.existItem(id)) return CommonState.equip_unwear;
  return bag.isItemCanCompose(id) ? CommonState.equip_comp : CommonState.equip_null;
}

/** The player's level that an item asks for. */
export const levelFor = (itemId: number): number => getItemById(cfg_t_item, itemId)?.[t_item_level] ?? 0;

/** What the request was about: a part, a side, arms. */
export const subjectOf = (answer: PlainRecord): number => Number(answer[dsConsts.ExUserData.extData]);
