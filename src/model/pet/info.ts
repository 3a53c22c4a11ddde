/*
 * Looks up what the tables say about a kind of pet, without reading any hero's data.
 */
import type { Feature } from '../../core/model/Feature';
import { getItemById } from '../../defs/tables/access';
import { cfg_t_item, cfg_t_monster, cfg_t_talisman, t_talisman_sEffect } from '../../defs/tables/columns';
import type { HeroTalismanEntity } from './HeroTalismanEntity';

/** A kind of pet, whether the player has it or not. */
export const info = {
  values: {
    cp_petInfoById: (_pets: HeroTalismanEntity, { petId }: { petId: number }) => {
      const [itemCfg, tailsCfg] = [getItemById(cfg_t_item, petId), getItemById(cfg_t_talisman, petId)];
      // Both the item row and the pet row are required. The monster row may be missing, and the
      // other two are still returned.
      if (!itemCfg || !tailsCfg) return undefined;
      return { itemCfg, tailsCfg, monsterCfg: getItemById(cfg_t_monster, tailsCfg[t_talisman_sEffect] ?? 0) };
    },
  },
} satisfies Feature<'heroTalismanEntity'>;
