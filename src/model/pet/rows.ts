import { getItemById, type Row } from '../../defs/tables/access';
import { cfg_t_item, cfg_t_talisman, t_talisman_skillStar } from '../../defs/tables/columns';

export interface PetRows {
  petCfg: Row<'t_talisman'>;
  itemCfg: Row<'t_item'>;
}

/** A pet has the id of the item from which it is activated. */
export function rowsOfPet(petId: number | string): PetRows {
  const petCfg = getItemById(cfg_t_talisman, petId);
  const itemCfg = getItemById(cfg_t_item, petId);
  if (!petCfg || !itemCfg) throw new Error(`Pet ${petId} is not in the tables`);
  return { petCfg, itemCfg };
}

export const rarityOf = ({ petCfg }: Pick<PetRows, 'petCfg'>): number => petCfg[t_talisman_skillStar] ?? 0;
