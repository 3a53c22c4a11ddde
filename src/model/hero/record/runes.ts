/*
 * Reports the state of a hero's rune slots at its present rune level. It compares the stored runes
 * with the items that the level requires, and looks into the player's bag and level for those
 * still missing.
 */
import { prop_HeroEntity as key } from '../../../defs/models/heroEntity';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { getItemById } from '../../../defs/tables/access';
import { c_realm_reqItems, cfg_c_realm, cfg_t_item, t_item_level } from '../../../defs/tables/columns';
import type { HeroEntity } from './HeroEntity';

const SLOTS = 6;

type Runes = readonly (number | null | undefined)[];
/**
 * `fillable` holds slot indexes counted from 0, not item ids.
 */
export type RealmList = [lvl: number, runes: Runes, fillable: number[], isComplete: 0 | 1];

const runesOf = (hero: HeroEntity): Runes => hero.get<Runes>(key.realmArr) ?? [];

/** The rune level with its slots, those that the player can fill now, and whether all are filled. */
export function getHeroRealmList(hero: HeroEntity): RealmList {
  const { bagEntity, userEntity } = hero;
  const user = dsConsts.UserEntity;
  const lvl = hero.get<number>(key.realmLvl) ?? 0;
  const runes = runesOf(hero);
  const needed = getItemById(cfg_c_realm, lvl)?.[c_realm_reqItems] ?? [];
  const bag = bagEntity.get<Record<string, number>>(user.bag) ?? {};
  const playerLvl = userEntity.get<number>(user.lvl) ?? 0;

  // An item that can be composed counts like one in the bag, but the player's level must suffice
  // in both cases.
  const canFill = (itemId: number): boolean =>
    playerLvl >= (getItemById(cfg_t_item, itemId)?.[t_item_level] ?? 0) &&
    ((bag[itemId] ?? 0) >= 1 || bagEntity.isItemCanCompose(itemId));

  const fillable = needed.flatMap((itemId, i) => (!runes[i] && canFill(itemId) ? [i] : []));
  const isComplete = runes.length === SLOTS && runes.every((itemId, i) => itemId === needed[i]);
  return [lvl, runes, fillable, isComplete ? 1 : 0];
}

/**
 * Asks just for filled slots, without comparing the items. The length test is needed because
 * `every` is true for an empty list.
 */
export function checkUpRune(hero: HeroEntity): boolean {
  const runes = runesOf(hero);
  return runes.length >= SLOTS && runes.every(Boolean);
}
