import type { Route } from '../../src/defs/protocol/routeArgs';
import type { Feature } from './Feature';

/**
 * What the services do not have yet, by feature. Whoever answers a route strikes its row. `answers` and `battle`
 * are empty replies to what clients ask by themselves, where a refusal would greet the player with a message.
 */
interface ToCome extends Pick<Feature, 'answers' | 'battle'> {
  /** Refused as not open. */
  readonly routes: readonly Route[];
}

// ---- shops

const shops: ToCome = {
  routes: [],
};

// ---- gear

const gear: ToCome = {
  routes: [],
};

// ---- pets

const pets: ToCome = {
  routes: [],
};

// ---- growth

const growth: ToCome = {
  routes: [],
};

// ---- dungeons

const dungeons: ToCome = { routes: [] };

// ---- pvp

const pvp: ToCome = { routes: [] };

// ---- bosses

const bosses: ToCome = {
  routes: [],
};

// ---- guild

const guild: ToCome = {
  routes: [],
  answers: {},
};

// ---- activities

const activities: ToCome = {
  routes: [],
};

// ---- all of it

export const toCome: readonly ToCome[] = [
  shops,
  gear,
  pets,
  growth,
  dungeons,
  pvp,
  bosses,
  guild,
  activities,
];

export const isRouteToCome = (route: Route): boolean => toCome.some(({ routes }) => routes.includes(route));
