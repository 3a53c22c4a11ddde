import type { HeroFeature } from '../hero/feature';
import { enchanting } from './enchanting';
import { gemming } from './gems';
import { oneKey } from './oneKey';
import { refining } from './refining';
import { getForgeEquipList } from './slots';
import { starBreaking, starring } from './stars';
import { strengthening } from './strengthening';
import { raising } from './track';

const lists: HeroFeature = {
  values: {
    cp_generalEquipList: ({ selectedHero }) => selectedHero && getForgeEquipList(selectedHero),
    cp_refineEquipList: ({ selectedHero }) => selectedHero && getForgeEquipList(selectedHero),
  },
};

/** Everything that raises the slots of a hero's equipment. */
export const forge: readonly HeroFeature[] = [
  lists,
  oneKey,
  ...[strengthening, refining, starring, starBreaking, gemming, enchanting].map(raising),
];
