import { personOf } from '../../figure/wardrobe';
import { paper } from '../../things/papers';
import { type Family, fromTable } from '../family';
import { coffer, dressed, gift, hero, person } from './staging';
import { drawn } from './things';

/** He holds up a letter, in place of his scroll. */
const messenger = (width: number, height: number): string =>
  drawn((mesh) => paper(mesh, 'envelope'), 64, 64, { turn: 10, centred: true }, 24, 92) +
  dressed({ ...personOf(806), weapon: 'none' }, 132, 1, { pose: { rightHand: [-0.6, 0.02, 0.2] } })(
    width,
    height,
  );

const chairman = person(807, 120);

/** What he keeps in the chest waits for a stronger hero. */
const elder = (width: number, height: number): string =>
  coffer('gold', 52, 0.36)(width, height) + person(801, 148)(width, height);

/** She reads in the stars whom a sign suits. */
const stargazer = hero(203, 128, 1, { pose: { leftHand: [0.5, 0.34, 0.1], headPitch: -8 } });

/** She brings what an activity gives. */
const maid = (width: number, height: number): string =>
  gift('ruby', 50, 0.34)(width, height) + person(803, 146)(width, height);

/** He hunts the dragon who drops the keys of this chest. */
const hunter = (width: number, height: number): string =>
  coffer('ruby', 52, 0.36)(width, height) + person(810, 148)(width, height);

/** Who minds a page, and stands on its hills while its rows leave room. */
export const HOSTS: Family = {
  ...fromTable(
    'ui_hero/host_*.png',
    [240, 260],
    {
      mail: messenger,
      guild: chairman,
      inherit: elder,
      starSign: stargazer,
      activity: maid,
      halidom: hunter,
    },
    (host, w, h) => host(w, h),
  ),
  slow: true,
};
