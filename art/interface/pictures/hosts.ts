import { paper } from '../../things/papers';
import { type Family, fromTable } from '../family';
import { person } from './staging';
import { drawn } from './things';

/** He holds a letter up. */
const messenger = (width: number, height: number): string =>
  drawn((mesh) => paper(mesh, 'envelope'), 64, 64, { turn: 10, centred: true }, 24, 92) +
  person(806, 132, 1, { pose: { rightHand: [-0.6, 0.02, 0.2] } })(width, height);

const chairman = person(807, 120);

/** Who minds a page, and stands on its hills while its rows leave room. */
export const HOSTS: Family = {
  ...fromTable('ui_hero/host_*.png', [240, 260], { mail: messenger, guild: chairman }, (host, w, h) =>
    host(w, h),
  ),
  slow: true,
};
