import { heroPropKey } from '../../defs/enums/heroes';
import { getItemById, type Row } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import { cfg_c_game, t_itemEquip_fixProp, t_itemEquip_gradeBase } from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';

/** The first of the eight properties that count. */
const FIRST = heroPropKey.maxHpTemp;

/** What properties add to a grade. */
export function calEquipGrade(propertys: Pairs | null | undefined): number {
  const weights = getItemById(cfg_c_game, id_c_game.equipGrade) ?? [];
  return (propertys ?? []).reduce((sum, [id, value]) => sum + (weights[id - FIRST] ?? 0) * value, 0);
}

/** The grade of a template that the player does not own yet; the server scores the owned pieces. */
export const getEquipGrade = (row: Row<'t_itemEquip'>): number =>
  (row[t_itemEquip_gradeBase] ?? 0) + calEquipGrade(row[t_itemEquip_fixProp]);
