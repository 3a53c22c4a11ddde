/*
 * Checks that the score shown for equipment agrees with the combat power it brings, for each
 * general slot over several qualities and tiers.
 */
import { expect, test } from 'vitest';
import { heroEquipIndexKey } from '../src/defs/enums/equipment';
import { getEquipTypeByPart, isGeneralEquip } from '../src/defs/util/equipSlots';
import { combatOfAlone, slotProperties } from './growth';
import { scoreOf } from './spoils';
import { pieceId, QUALITIES, tierOfLevel } from './tables/equip';
import { range } from './tables/table';

const PARTS = Object.values(heroEquipIndexKey).filter(isGeneralEquip);

test.each([15, 30, 60, 90, 110, 200])(
  'at level %i the piece with the higher score makes its hero stronger, however much its slot was raised',
  (level) => {
    // The tier of this level and up to four below it, never under 1.
    const tiers = range(Math.max(1, tierOfLevel(level) - 4), tierOfLevel(level));
    const wrong = PARTS.flatMap((part) => {
      const ids = QUALITIES.flatMap((quality) =>
        tiers.map((tier) => pieceId(quality, 1, getEquipTypeByPart(part)!, tier)),
      );
      return [0.5, 1].flatMap((share) => {
        // Half the level and the full level; at 15 the half rounds up to 8.
        const strength = Math.round(level * share);
        const gains = ids
          .toSorted((a, b) => scoreOf(a) - scoreOf(b))
          .map((piece) => ({ piece, gain: combatOfAlone(slotProperties(part, { piece, strength })) }));
        // A few pieces of nearly the same worth change places.
        return gains.filter(({ gain }, i) => i > 0 && gain < gains[i - 1].gain * 0.97);
      });
    });
    // Holds pieces that bring over 3 percent less than their neighbour with the next lower score.
    expect(wrong).toEqual([]);
  },
);
