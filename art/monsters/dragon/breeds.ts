import { type Matrix, join, move } from '../../toon/math';
import { straight, bull, crescent, flash, antler, gilded, icicles } from './horns';
import { fin, fire, crystals, sickle, halo, sparks } from './ornaments';
import type { Breed, DragonParts, PerSide } from './parts';
import { leather, rags, feathers, shards, saws, leaves } from './wings';

/** All breeds share body, face and feet. These parts make their outlines differ. */
interface BreedParts {
  wing: PerSide;
  horn: PerSide;
  /** Stands on the end of the tail and looks along it. */
  tail: (parts: DragonParts, frame: Matrix) => void;
  /** What else stands on the head. */
  crest?: (parts: DragonParts, head: Matrix) => void;
  /** What floats around the body. */
  aura?: (parts: DragonParts, body: Matrix) => void;
  /** Width and length of the muzzle, as shares of the common one. */
  muzzle: readonly [wide: number, long: number];
  /** How many of the plates along the back are missing, counted from the head. */
  bareNeck: number;
}

export const BREEDS: Record<Breed, BreedParts> = {
  common: { wing: leather, horn: straight, tail: fin, muzzle: [1, 1], bareNeck: 0 },
  flame: {
    wing: leather,
    horn: bull,
    tail: (parts, frame) => fire(parts, frame, 0.34, [-40, 0, 40]),
    crest: (parts, head) => fire(parts, join(head, move(0, 0.18, -0.06)), 0.5, [-44, 0, 44]),
    muzzle: [1.12, 1],
    bareNeck: 1,
  },
  thunder: { wing: saws, horn: flash, tail: fin, aura: sparks, muzzle: [0.84, 1.2], bareNeck: 1 },
  gale: { wing: leaves, horn: antler, tail: fin, muzzle: [0.92, 1.12], bareNeck: 2 },
  moon: { wing: rags, horn: crescent, tail: sickle, muzzle: [0.8, 1.3], bareNeck: 2 },
  frost: {
    wing: shards,
    horn: icicles,
    tail: (parts, frame) => crystals(parts, frame, 0.4, [-45, 0, 45]),
    crest: (parts, head) => crystals(parts, join(head, move(0, 0.18, -0.06)), 0.54, [-52, -26, 0, 26, 52]),
    muzzle: [0.96, 1.1],
    bareNeck: 2,
  },
  light: {
    wing: feathers,
    horn: gilded,
    tail: fin,
    crest: halo,
    muzzle: [0.86, 1],
    bareNeck: 2,
  },
};
