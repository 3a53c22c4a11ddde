/*
 * Lights the fishing dots while the player holds bait. Either kind is enough for the three areas
 * and the button above them, while each bait button looks at its own kind alone.
 */
import { spItemIdKey as item } from '../defs/enums/items';
import { player } from '../model/player';
import { any, type DotTable } from './dots';

const holds = (bait: number) => (): boolean => player().getItemNum(bait) > 0;
const hasBait = any(holds(item.normalFishBait), holds(item.goldFishBait));

export const fishingDots = {
  rd_fishGo: { tells: { rd_fishGo: any('rd_fishGroup1') }, always: true },
  rd_fishGroup1: { tells: { rd_fishArea1: hasBait, rd_fishArea2: hasBait, rd_fishArea3: hasBait } },
  rd_fishGroup2: {
    tells: { rd_fishBaitNormal: holds(item.normalFishBait), rd_fishBaitGold: holds(item.goldFishBait) },
  },
} satisfies DotTable;
