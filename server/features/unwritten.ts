import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { Route } from '../../src/defs/protocol/routeArgs';
import type { Answers } from '../services/RouteTable';
import type { Call, Feature } from './Feature';

const { isFinish } = dsConsts.HandleRecharge;
const { type, items } = dsConsts.ShopEntity;
const { rankType } = dsConsts.ExUserRankData;

/** Questions to which "there are none" is an answer. */
const NONE = [
  'a_activity_getList',
  'a_activity_getListByTypeArr',
  'a_arena_getFightUserList',
  'a_arena_getRecordList',
  'a_copy_getCopyLootRecordList',
  'a_guild_getAppliedMembers',
  'a_guild_getGitfBoxList',
  'a_guild_getGuildList',
  'a_guildPerson_getMemberList',
  'a_pkOut_getPkRecordList',
  'a_pkOut_getRankList',
  'a_pkOut_getRankPkRecordList',
  'a_pkOut_getTreasurePkRecordList',
] as const satisfies readonly Route[];

/** Questions after a record in which nothing stands yet. */
const BLANK = [
  'a_arena_getInfo',
  'a_demonLotus_getInfo',
  'a_employ_getInfo',
  'a_employ_getRewardHistory',
  'a_heartStunt_getInfo',
  'a_pkOut_getEnemyList',
  'a_pkOut_getInfo',
  'a_recharge_getFake',
  'a_recharge_getInfo',
  'a_treasure_getExPkOutInfo',
] as const satisfies readonly Route[];

/** Questions after something that is switched off. */
const OFF = ['a_user_onEnterCheck'] as const satisfies readonly Route[];

const all = (routes: readonly Route[], value: unknown): Answers<Call> =>
  Object.fromEntries(routes.map((route) => [route, () => value]));

/**
 * Clients ask these by themselves, so a refusal would greet the player with a message. A route leaves this file
 * when its feature gets one of its own. All other routes are refused as not open yet.
 */
export const unwritten: Feature = {
  answers: {
    ...all(NONE, []),
    ...all(BLANK, {}),
    ...all(OFF, undefined),
    /** The number of the battle server. */
    a_csBoss_getBattleServer: () => 1,
    a_shop_getInfo: (_call, { type: asked }) => ({ [type]: asked, [items]: [] }),
    a_rank_allRankArr: (_call, { rankType: asked }) => ({ [rankType]: asked }),
    // Otherwise clients ask again at once, for ever.
    a_recharge_handleRequest: () => ({ [isFinish]: 1 }),
  },
  battle: {
    enterBattleServer: () => ({}),
    syncBossInfo: () => [],
    userRank: () => [],
    guildRankAll: () => [],
  },
};
