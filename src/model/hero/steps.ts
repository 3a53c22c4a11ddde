import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import { CommonState } from '../../defs/consts/states';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import { cfg_t_item, t_item_level } from '../../defs/tables/columns';
import { addNeedItems, getItemCfg, type NeedItem } from '../../defs/util/items';
import type { CheckResult } from '../equip/spirits';
import { HeroManagerEntity } from './HeroManagerEntity';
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

/** Whether a check has succeeded; if not, the player is told why. */
export function passes(heroes: HeroManagerEntity, { success, code = 0, codeData }: CheckResult): boolean {
  if (!success) heroes.error(code, codeData);
  return success;
}

/** Costs by item id, beside what the bag holds. */
export function needMap(costs: Pairs | undefined): Record<number, NeedItem> {
  const bag = Game.getEntity('bagEntity');
  const needs: Record<number, NeedItem> = {};
  for (const [id, count] of costs ?? []) {
    addNeedItems(needs, id, count, getItemCfg(id) as Row<'t_item'>, bag.getItemNum(id));
  }
  return needs;
}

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
