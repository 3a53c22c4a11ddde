/*
 * Lets chance tap through the game, for players of different progress and from many screens. A
 * seed goes with every roam, so the stops take different paths. `behind` closes everything before
 * it opens the next link.
 */
import { LinkMainId as to } from '../../../src/defs/screens/links';
import { OTHERS, RENEWED } from '../../lasting/screens';
import { master, ME, newcomer, novice, type Stop, type Stops } from '../Stop';

/**
 * Spent on each link: three names make 90 taps, with the seeds 0, 1 and 2.
 */
const TAPS_BEHIND_A_LINK = 30;

/** Chance alone seldom finds the deeper screens, so he is set down in each of them. */
const behind = (links: readonly (keyof typeof to)[]): Stop =>
  links.reduce(
    (stop, name, seed) =>
      stop
        .step('field', (visit) => visit.ask('closeAll'))
        .link(to[name])
        .roam(TAPS_BEHIND_A_LINK, seed),
    master.asks(ME, 'a_guild_establishGuild', { name: '乱点一气' }),
  );

export default {
  newcomer: newcomer.roam(500, 1),
  novice: novice.roam(500, 2),
  master: master.roam(1500, 3),
  'master on Sunday evening': master.at('Sun 20:05').roam(500, 4),
  'in shops, dungeons and the guild': behind(RENEWED),
  "in the heroes' pages": behind(OTHERS),
} satisfies Stops;
