import { BattleType, BossBattleType, FakeBattleType, PveBattleType } from './enums/battle';
import type { checkers } from './models/checkers';
import type { Command, ModelName, ValueName } from './models/tables';

/**
 * What the client does not have yet, by feature. A screen or a fight of this list answers "not open"; a command,
 * a value or a red dot does nothing. Whoever builds a thing strikes its row: `toCome.test.ts` names the stale ones.
 */
interface ToCome {
  /** Stand-ins for members of models that built code calls already. */
  readonly methods?: { readonly [M in ModelName]?: object };
  readonly commands?: readonly Command[];
  readonly values?: readonly { [M in ModelName]: `${M}.${ValueName<M> & string}` }[ModelName][];
  readonly dots?: readonly (keyof typeof checkers)[];
  /** Screens, pages and cells by their names. */
  readonly screens?: readonly string[];
  /** By type plus subtype. */
  readonly fights?: readonly number[];
}

// ---- shops

const shops = {
  commands: [],
  values: [],
  dots: [],
  screens: [],
} satisfies ToCome;

// ---- gear

const gear = {
  commands: [],
  values: [],
  dots: [],
  screens: [],
} satisfies ToCome;

// ---- pets

const pets = {
  methods: {},
  commands: [],
  values: [],
  dots: [],
  screens: [],
} satisfies ToCome;

// ---- growth

const growth = {
  commands: [],
  values: [],
  dots: [],
  screens: [],
} satisfies ToCome;

// ---- dungeons

const dungeons = {} satisfies ToCome;

// ---- pvp

const pvp = {} satisfies ToCome;

// ---- bosses

const bosses = {
  commands: [],
  values: [],
  dots: ['rd_halidomBoxList', 'rd_halidomList'],
  screens: ['HalidomBox', 'HalidomBoxCompound', 'HalidomBoxItem', 'HalidomItem', 'HalidomUseItem'],
  fights: [BattleType.fake + FakeBattleType.zhongLi, BattleType.fake + FakeBattleType.team],
} satisfies ToCome;

// ---- guild

const guild = {
  commands: [
    'cmd_guildCopy_clearGuildCopy',
    'cmd_guildCopy_guildCopyReset',
    'cmd_guildCopy_guildEnd',
    'cmd_guildCopy_guildStart',
    'cmd_guildGiftBox_getGiftBox',
    'cmd_guildGiftBox_getList',
    'cmd_guildPersonal_getFuliChest',
    'cmd_guildPersonal_getGTVitalityChest',
    'cmd_guildPersonal_getGWVitalityChest',
    'cmd_guildPersonal_getGift',
    'cmd_guildPersonal_pickAct',
    'cmd_guild_appliedMembersSet',
    'cmd_guild_dealWareHouse',
    'cmd_guild_establishGuild',
    'cmd_guild_exitGuild',
    'cmd_guild_explore',
    'cmd_guild_getAppliedMembers',
    'cmd_guild_getGuildList',
    'cmd_guild_getLastRankList',
    'cmd_guild_getMembers',
    'cmd_guild_getWareHouse',
    'cmd_guild_guildSetting',
    'cmd_guild_joinGuild',
    'cmd_guild_lottery',
    'cmd_guild_opMember',
    'cmd_guild_refreshExplore',
    'cmd_guild_seekGuild',
    'cmd_guild_setEnnoble',
    'cmd_guild_setNotice',
  ],
  values: [
    'copyEntity.cp_guildCopyBossInfo',
    'copyEntity.cp_guildCopyBossList',
    'copyEntity.cp_guildCopyChapterList',
    'guildEntity.cp_battleReward',
    'guildEntity.cp_ennobleInfo',
    'guildEntity.cp_guildApplyList',
    'guildEntity.cp_guildBattle',
    'guildEntity.cp_guildDonate',
    'guildEntity.cp_guildExplore',
    'guildEntity.cp_guildExploreResult',
    'guildEntity.cp_guildFlag',
    'guildEntity.cp_guildGiftBox',
    'guildEntity.cp_guildGiftPackFinish',
    'guildEntity.cp_guildGiftPackList',
    'guildEntity.cp_guildLastRank',
    'guildEntity.cp_guildList',
    'guildEntity.cp_guildMain',
    'guildEntity.cp_guildManager',
    'guildEntity.cp_guildPersonalRank',
    'guildEntity.cp_guildReward',
    'guildEntity.cp_guildSetting',
    'guildEntity.cp_guildTask',
    'guildEntity.cp_guildTreasure',
    'guildEntity.cp_guildmasterReward',
    'guildEntity.cp_memberList',
    'guildEntity.cp_memberManager',
    'guildEntity.cp_personReward',
  ],
  dots: [
    'rd_guildApply',
    'rd_guildBattleEnter',
    'rd_guildBattleGroup1',
    'rd_guildCopyEnter',
    'rd_guildCopyFight',
    'rd_guildCopyList',
    'rd_guildDonateGroup1',
    'rd_guildExploreGroup1',
    'rd_guildGiftBoxList',
    'rd_guildGiftList',
    'rd_guildGiftReceive',
    'rd_guildGroup1',
    'rd_guildGroup2',
    'rd_guildGroup3',
    'rd_guildManage',
    'rd_guildTaskGroup1',
  ],
  screens: [
    'GuildApply',
    'GuildApplyItem',
    'GuildBattle',
    'GuildBattleEnemyItem',
    'GuildBattlePillarItem',
    'GuildCopy',
    'GuildCopyBossItem',
    'GuildCopyDetail',
    'GuildCopyItem',
    'GuildCopyWinOrFail',
    'GuildCreate',
    'GuildDonate',
    'GuildDonateItem',
    'GuildFlag',
    'GuildGiftBox',
    'GuildGiftBoxItem',
    'GuildGiftPack',
    'GuildGiftPackItem',
    'GuildList',
    'GuildListItem',
    'GuildMain',
    'GuildManage',
    'GuildMember',
    'GuildMemberDetail',
    'GuildMemberItem',
    'GuildNobility',
    'GuildNobilityItem',
    'GuildNotice',
    'GuildRank',
    'GuildRankItem',
    'GuildSearch',
    'GuildSetting',
    'GuildTask',
    'GuildTaskItem',
    'GuildTreasure',
    'GuildTreasureResult',
    'GuildWarChairmanReward',
    'GuildWarDisMemItem',
    'GuildWarDisRewardItem',
    'GuildWarDistributeReward',
    'GuildWarExplore',
    'GuildWarExploreSuccess',
    'GuildWarMain',
    'GuildWarRankItem',
    'GuildWarRankReward',
    'GuildWarRewardItem',
    'GuildWarScoreItem',
  ],
  fights: [BattleType.boss + BossBattleType.guildBattle],
} satisfies ToCome;

// ---- activities

const activities = {
  commands: [],
  values: [],
  dots: [],
  screens: [],
} satisfies ToCome;

// ---- all of it

const FEATURES = [shops, gear, pets, growth, dungeons, pvp, bosses, guild, activities] as const;

export const toCome: readonly ToCome[] = FEATURES;

export type Kind = 'command' | 'value' | 'dot' | 'screen' | 'fight';

/** A value is named with its model: "shopEntity.cp_petShop". */
export const isToCome = (kind: Kind, name: string | number): boolean =>
  toCome.some((feature) => feature[`${kind}s`]?.some((row) => row === name));

type Both<Union> = (Union extends unknown ? (one: Union) => void : never) extends (all: infer All) => void
  ? All
  : never;
type MethodsOf<Feature, M extends ModelName> = Feature extends { methods: Record<M, infer Methods> }
  ? Methods
  : never;

/** The stand-ins that a model has beside its own members. */
export type StandIns<M extends ModelName> = Both<MethodsOf<(typeof FEATURES)[number], M>>;

/** Throws when the model has one of them itself by now. */
export function addStandIns(name: ModelName, model: object): void {
  for (const { methods } of toCome) {
    const built = Object.keys(methods?.[name] ?? {}).find((member) => member in model);
    if (built) throw new Error(`${name}.${built} is built: strike it from the list of what is to come`);
    Object.assign(model, methods?.[name]);
  }
}
