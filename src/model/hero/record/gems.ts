import { getItemById, type Row } from '../../../defs/tables/access';
import { cfg_c_game, cfg_c_gem } from '../../../defs/tables/columns';
import { id_c_game } from '../../../defs/tables/rowIds';
import type { HeroEntity } from './HeroEntity';

/** The gem of a part. A part without one still has its first gem. */
export function getGemInfoByPart(hero: HeroEntity, part: number): Row<'c_gem'> | null {
  const gemId = hero.gemData?.[part];
  if (gemId) return getItemById(cfg_c_gem, gemId);
  const first = getItemById(cfg_c_game, id_c_game.gemInitial)?.[part > 7 ? part - 4 : part];
  return first === undefined ? null : getItemById(cfg_c_gem, first);
}
