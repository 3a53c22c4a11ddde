import { master, newcomer, novice, type Stops } from '../Stop';

export default {
  newcomer: newcomer.roam(500, 1),
  novice: novice.roam(500, 2),
  master: master.roam(1500, 3),
  'master on Sunday evening': master.at('Sun 20:05').roam(500, 4),
} satisfies Stops;
