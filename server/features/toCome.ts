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
  routes: [
    'a_copy_clearGuildCopy',
    'a_copy_guildCopyReset',
    'a_copy_guildEnd',
    'a_copy_guildStart',
    'a_guildPerson_getFuliChest',
    'a_guildPerson_getGTVitalityChest',
    'a_guildPerson_getGWVitalityChest',
    'a_guildPerson_getGift',
    'a_guildPerson_opMember',
    'a_guildPerson_pickAct',
    'a_guild_appliedMembersSet',
    'a_guild_dealWareHouse',
    'a_guild_establishGuild',
    'a_guild_exitGuild',
    'a_guild_explore',
    'a_guild_getGitfBox',
    'a_guild_getScoreRankListByType',
    'a_guild_getWareHouse',
    'a_guild_guildSetting',
    'a_guild_joinGuild',
    'a_guild_lottery',
    'a_guild_refreshExplore',
    'a_guild_seekGuild',
    'a_guild_setEnnoble',
    'a_guild_setNotice',
  ],
  answers: {
    a_guildPerson_getMemberList: () => [],
    a_guild_getAppliedMembers: () => [],
    a_guild_getGitfBoxList: () => [],
    a_guild_getGuildList: () => [],
  },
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
