import type { Row } from '../../defs/tables/access';

/** A piece in the bag that is better than what a hero wears. */
export interface BetterEquip {
  heroId: number;
  part: number;
  equip: { equipId: string; itemCfg: Row<'t_item'>; equipCfg: Row<'t_itemEquip'> };
}
