/*
 * Gathers what the lists of dungeons have in common: the rows of a copy and its boss, whether it
 * is open, the loot to show and the tickets. The functions keep no state and look up tables and
 * player on each call, so a card is a snapshot that must be made again after the player changes.
 */
import { copyTypeKey } from '../../defs/enums/fights';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_c_game,
  cfg_t_copy,
  cfg_t_copyLoot,
  cfg_t_monster,
  t_copyLoot_showItems,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import type { NeedItem } from '../../defs/util/items';
import { get_t_copy_bossID } from '../../defs/util/rowReaders';
import { get_t_copy_cond } from '../../rules/copies';
import { lacking } from '../../rules/item/costs';
import { createRewardItems, type RewardItem } from '../../rules/item/rewards';
import { readNumbers } from '../../rules/text/parameters';
import { player } from '../player';
import type { OpenResult } from '../user/unlocking';

/** What all lists of dungeons tell of one copy. */
export interface CopyCard {
  copyId: number;
  copyCfg: Row<'t_copy'>;
  monsterCfg: Row<'t_monster'>;
  openData: OpenResult;
}

/**
 * The id needs a row in t_copy, and its boss one in t_monster: the `!` marks check nothing at run
 * time.
 */
export function copyCard(copyId: number): CopyCard {
  const copyCfg = getItemById(cfg_t_copy, copyId)!;
  const monsterCfg = getItemById(cfg_t_monster, get_t_copy_bossID(copyCfg))!;
  return { copyId, copyCfg, monsterCfg, openData: player().checkOpen(get_t_copy_cond(copyCfg)) };
}

/** The ids of the trials of a kind, from the easiest. */
export function trialIds(type: typeof copyTypeKey.hell | typeof copyTypeKey.state): number[] {
  const [first, last] = readNumbers(getItemById(cfg_c_game, id_c_game.copyIdSection)?.[type]);
  // Both ends belong to the section, hence the + 1: 3001 and 3005 give five ids.
  return Array.from({ length: last - first + 1 }, (_, place) => first + place);
}

export const lootShownBy = (lootId: number | string = 0): RewardItem[] =>
  createRewardItems(getItemById(cfg_t_copyLoot, lootId)?.[t_copyLoot_showItems]);

/**
 * An empty record passes, so a copy that wants no ticket counts as paid for.
 */
export const hasTicket = (ticketInfo: Readonly<Record<number, NeedItem>>): boolean =>
  Object.values(ticketInfo).every((need) => lacking(need) === 0);
