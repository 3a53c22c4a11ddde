import { Game } from '../../core/app/Game';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  c_gem_count,
  c_gem_gemLvl,
  c_gem_id,
  c_gem_itemID,
  cfg_c_game,
  cfg_c_gem,
} from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code, id_c_open } from '../../defs/tables/rowIds';
import type { Cost } from '../../rules/item/costs';
import { levelForGem } from '../../rules/gems';
import { shortOf } from '../check';
import { levelToUnlock } from '../unlocked';
import { costOf, type Track } from './track';

export interface EquipGem {
  part: number;
  id: number;
  /** Row of the gem, of the first one too. */
  gem: number;
  itemCfg: Row<'t_item'>;
  gemCfg: Row<'c_gem'> | null;
  isMax: boolean;
  /** The player's level that the next gem asks for. */
  neededLvl: number;
  needItems: Cost;
}

/** The player's level that a gem asks for. */
function neededLevel(gem: Row<'c_gem'>): number {
  const limits = getItemById(cfg_c_game, id_c_game.gemLvlLimit) ?? [];
  return levelForGem(limits, gem[c_gem_gemLvl] ?? 0) ?? levelToUnlock(id_c_open.stone);
}

const nextOf = (row: Row<'c_gem'> | null) => row && getItemById(cfg_c_gem, row[c_gem_id] + 1);

/** Replaces the gem of a slot by the next one of its line. */
export const gemming = {
  command: cmdID.equipUpGem,
  route: 'a_hero_upGem',
  view({ part, id, itemCfg, gemCfg }): EquipGem {
    const next = nextOf(gemCfg);
    return {
      part,
      id,
      gem: gemCfg?.[c_gem_id] ?? 0,
      itemCfg,
      gemCfg,
      isMax: !next,
      neededLvl: next ? neededLevel(next) : 0,
      needItems: costOf({ item: gemCfg?.[c_gem_itemID] ?? 0, count: gemCfg?.[c_gem_count] }),
    };
  },
  obstacle({ gemCfg }) {
    const next = nextOf(gemCfg);
    if (!next) return [code.gemMax];
    if (neededLevel(next) > Game.getEntity('userEntity').getLvl()) return [code.NoLvlOpen];
    return shortOf(gemCfg?.[c_gem_itemID] ?? 0, gemCfg?.[c_gem_count]);
  },
} satisfies Track;
