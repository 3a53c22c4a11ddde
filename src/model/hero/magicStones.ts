/*
 * Shows and spends the stones that raise a hero's magic points. The value lists the points of each
 * hero beside the need of one stone. The command spends one stone at a time after checking the
 * bag, and the answer updates the hero before the screens are told.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { spItemIdKey as item } from '../../defs/enums/items';
import { prop_HeroEntity as heroKey } from '../../defs/models/heroEntity';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById } from '../../defs/tables/access';
import { cfg_t_magicLvl, t_magicLvl_mPropPoint } from '../../defs/tables/columns';
import { POINTS_A_STONE } from '../../rules/player';
import { allows, resultOf, shortOf } from '../check';
import type { HeroManagerEntity } from './HeroManagerEntity';
import { HeroEntity } from './record/HeroEntity';
import { needMap } from './steps';

const STONE = item.magicExtraPoint;

function stonesOf(hero: HeroEntity) {
  // The record keeps the extra points and not the number of stones, so the stones used are found
  // by dividing. The total adds them to what the magic level grants.
  const extra = hero.get<number>(heroKey.magicBookExtraPoint) ?? 0;
  const granted = getItemById(cfg_t_magicLvl, hero.magicLvl)?.[t_magicLvl_mPropPoint] ?? 0;
  return {
    heroCfg: hero.cfg!,
    hasUsed: extra / POINTS_A_STONE,
    total: granted + extra,
    leftNum: hero.getMagicLeftNum(),
  };
}

/** Stones that give one hero more points for his magic books. */
export const magicStones = {
  values: {
    cp_magicStone: ({ heroList }: HeroManagerEntity) => ({
      heroList: heroList.map(stonesOf),
      itemNeed: needMap([[STONE, 1]]),
    }),
  },

  commands: {
    [cmdID.magicBookUseStone]: (heroes: HeroManagerEntity, { heroIndex }: { heroIndex: number }) => {
      const hero = heroes.getHeroByIndex(heroIndex);
      // The request is sent only if the index still has a hero and one stone is there.
      if (!hero || !allows(heroes, resultOf(shortOf(STONE, 1)))) return;
      heroes.ask(cmdID.magicBookUseStone, 'a_hero_addMagicExtraPoint', { heroId: hero.id, count: 1 });
    },
  },

  answers: {
    [cmdID.magicBookUseStone]: (heroes: HeroManagerEntity, answer?: PlainRecord): void => {
      heroes.updateHeroEntityEx(answer);
      // The extra points count in the total for the books too, so the book screen is published
      // along with the stones.
      heroes.publish('cp_magicBook');
      heroes.publish('cp_magicStone');
    },
  },
} satisfies Feature<'heroManagerEntity'>;
