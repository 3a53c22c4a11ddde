import { BossFollowing, bossFollowing } from './bossFollowing';
import { Buffs } from './buffs';
import { Cards, cards } from './cards';
import { Counters } from './counters';
import type { UserFeature } from './feature';
import { fightMenu } from './fightMenu';
import { GrowList, growList } from './growList';
import { Guide, guide } from './guide';
import { HeroTasks, heroTasks } from './heroTasks';
import { Items } from './items';
import { LevelUp } from './levelUp';
import { offline } from './offline';
import { Profile, profile } from './profile';
import { Sharing, sharing } from './sharing';
import { Tickets } from './tickets';
import { Unlocking } from './unlocking';
import { updates } from './updates';

/** What the player's model does for the screens and with the server's answers. */
export const features: readonly UserFeature[] = [
  bossFollowing,
  cards,
  fightMenu,
  growList,
  guide,
  heroTasks,
  offline,
  profile,
  sharing,
  updates,
];

/**
 * What everybody can ask the model. It takes over the members of these classes: their methods find the whole
 * model in `this: UserEntity`, and their fields start as they are written there.
 */
export const parts = [
  BossFollowing,
  Buffs,
  Cards,
  Counters,
  GrowList,
  Guide,
  HeroTasks,
  Items,
  LevelUp,
  Profile,
  Sharing,
  Tickets,
  Unlocking,
] as const;

type All<Union> = (Union extends unknown ? (one: Union) => void : never) extends (all: infer Both) => void
  ? Both
  : never;

export type Parts = All<InstanceType<(typeof parts)[number]>>;
