import { prop_HeroEntity as key } from '../../../defs/models/heroEntity';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { getItemById } from '../../../defs/tables/access';
import {
  cfg_t_magicBook,
  cfg_t_magicLvl,
  t_magicBook_usedPoint,
  t_magicLvl_mPropPoint,
} from '../../../defs/tables/columns';
import type { HeroEntity } from './HeroEntity';

/** Magic points left: those of the player's magic level and of stones, less the cost of the books. */
export function getMagicLeftNum(hero: HeroEntity): number {
  const magicLvl = hero.userEntity.get<number>(dsConsts.UserEntity.magicLvl) ?? 0;
  let left = getItemById(cfg_t_magicLvl, magicLvl)?.[t_magicLvl_mPropPoint] ?? 0;
  left += hero.get<number>(key.magicBookExtraPoint) ?? 0;
  for (const row of Object.values(hero.getHeroMagicbookData())) {
    left -= (row && getItemById(cfg_t_magicBook, row)?.[t_magicBook_usedPoint]) || 0;
  }
  return left;
}
