import { practiceTypeKey as practice, type PracticeType } from '../defs/enums/heroes';
import { player } from '../model/player';
import { checkGrowMaid } from './cafeDots';
import { any, type DotTable } from './dots';
import { checkGrowFairy } from './fairyDots';
import { heroes } from './heroes';
import { checkGrowMagicShool } from './magicSchoolDots';
import { checkGrowMedal } from './medalDots';
import { checkGrowRebirth } from './ratingDots';
import { checkStarSpriteList } from './starSignDots';

const ROADS: Readonly<Record<PracticeType, () => boolean>> = {
  [practice.role]: () => false,
  [practice.magister]: checkGrowMagicShool,
  [practice.gift]: () => heroes().heroList.some((_, index) => any('rd_petGrow')({ index })),
  [practice.wing]: checkGrowFairy,
  [practice.medal]: checkGrowMedal,
  [practice.rebirth]: checkGrowRebirth,
  [practice.heart]: checkStarSpriteList,
  [practice.lotus]: checkGrowMaid,
};

export const growthDots: DotTable = {
  rd_growList: {
    tells: {
      rd_growList: () =>
        player()
          .getGrowList()
          .map(({ type, open }) => open && ROADS[type]()),
    },
    isLit: () =>
      player()
        .getGrowList()
        .some(({ type, open }) => open && ROADS[type]()),
  },
};
