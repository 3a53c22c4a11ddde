import type { Direction, RoleType } from '../enums/world';

/** A hero's or a monster's place, in map pixels. */
export interface Position {
  id: number;
  x: number;
  y: number;
  dir?: Direction;
}

/** Somebody's target; the id 0 is nobody. */
export interface TargetRecord {
  id: number;
  type: RoleType;
  heroId: number;
}

/** A player on a map that many share. */
export interface PlayerRecord {
  id: number;
  type: RoleType;
  name: string;
  iconId: number;
  guildId?: number;
  guildName: string;
  /** The first hero. */
  mhId: number;
  /** With 0 or less no heroes show. */
  hp: number;
  maxHp: number;
  target?: TargetRecord;
  posArr: Position[];
  /** What the fields of `dsConsts.ShowHeroData` hold. */
  data: { v: Readonly<Record<string, unknown>> };
}

export interface BossRecord {
  /** On this map; `npcId` is its row. */
  id: number;
  type: RoleType;
  npcId: number;
  hp: number;
  maxHp: number;
  ownerId: number;
  target?: TargetRecord;
  x: number;
  y: number;
  dir: Direction;
  shield?: unknown;
  /** Seconds. */
  shieldEndTime?: number;
}

/** A boss as the lists show it. */
export interface BossListRecord {
  /** As in `BossBattleType`. */
  type: number;
  npcId: number;
  hp: number;
  /** Times on the server's clock. */
  bornTime: number | string;
  deadTime: number | string;
  mapLogicId: number;
  mapId: number;
  /** Players who may come back into this life of the boss without paying; some services write null for nobody. */
  userIdList?: string[] | null;
  lastOwnerUId?: number;
  lastOwnerUName?: string;
  lastOwnerGName?: string;
}

export const GatherStatus = { free: 0, gathering: 1, gone: 2 } as const;

export interface MonsterRecord {
  id: number;
  type: RoleType;
  npcId: number;
  x: number;
  y: number;
  hp?: number;
  target?: TargetRecord;
  // Only things that are gathered have these.
  /** As in `GatherStatus`. */
  gatherStatus?: number;
  /** Seconds. */
  gatherStatusEndTime?: number;
  holdingUserId?: number;
  holdingGId?: number;
  holderGName?: string;
  holderGid?: number;
}

export const ChestStatus = { free: 0, picking: 1, taken: 2, gone: 3 } as const;

export interface ChestRecord {
  id: number;
  itemId?: number;
  x: number;
  y: number;
  /** As in `ChestStatus`. */
  status: number;
  ownerId?: number;
  /** Seconds. */
  statusEndTime?: number;
}

/** Heroes of a player, or a monster, on their way. */
export interface PosMessage {
  id: number;
  type: RoleType;
  posArr: Position[];
}

interface Fighter {
  id: number;
  type: RoleType;
  /** Monsters have none. */
  heroId?: number;
}

export interface HurtRecord {
  attack: Fighter;
  /** Healing is negative. */
  hurt: Fighter & { hurt: number };
}

export interface HpRecord {
  id: number;
  heroId?: number;
  hp: number;
}

export interface TeamMember {
  id: number;
  isLeader: boolean;
  name: string;
  combat: number;
  iconId: number;
  guildName: string;
  data: PlayerRecord['data'];
}

export interface ResultRecord {
  bossNpcId?: number;
  bossId?: number;
  owner: number;
  items: [item: number, count: number][];
  exp?: number;
  /** 1 for a lost fight. */
  ret?: number;
  /** What one gets who has taken part, while `items` went to another one. */
  share?: [item: number, count: number][];
  addScore?: number;
  realScore?: number;
  /** Own and guild's rank, from 0. */
  rank?: number;
  grank?: number;
  hurt?: number;
  rank1Name?: string;
  rank1GuildName?: string;
}

export interface RankRow {
  userId: number;
  nickName: string;
  guildName: string;
  score: number;
  hurt: number;
}

export interface GuildRankRow {
  guildId: number;
  guildName: string;
  score: number;
  hurt: number;
}

/** What a player has done on the map so far. */
export interface OwnRecord {
  inspire?: number;
  hurt?: number;
  ghurt?: number;
  score?: number;
  rewards?: Readonly<Record<number, unknown>>;
  /** Chests opened, and the most that may be. */
  pickedNum?: number;
  pickMax?: number;
}

export interface MapData {
  prepareEndTime?: number | string;
  battleEndTime?: number | string;
  eggactCloseTime?: number | string;
  nextSpawnBossTime?: number | string;
  nextChestShowTime?: number | string;
}

export interface KillEvent {
  attackIconId: number;
  attackName: string;
  iconId: number;
  userName: string;
}

/** Where a player goes. Fights take the parameters that they were started with. */
export interface EnterData {
  id?: number;
  mapId?: number;
  mapType?: number;
  bossId?: number;
  num?: number;
  /** Cooperative bosses: the team to join, or the language id of the new team's copy. */
  teamId?: number;
  extraInfo?: number;
  isFromCity?: boolean;
  posArr?: Position[];
}

interface Kind {
  /** As in `BossBattleType`. */
  type: number;
}

/** What clients tell the battle service, by message. */
export interface BattleRequests {
  enterBattleServer: {
    accountId: number | undefined;
    serverIndexId: number;
    loginKey: string;
    battleId: number;
    serverId: number;
  };
  syncBossInfo: Kind;
  followBossHp: Kind;
  unfollowBossHp: Kind;
  syncEnter: EnterData;
  syncLeave: null;
  syncPos: PosMessage;
  syncTarget: TargetRecord & { senderId: number; senderType: RoleType };
  syncHurt: readonly HurtRecord[];
  syncBossOwner: { ownerId: number };
  /** 0 after the countdown, 1 at once for diamonds. */
  syncRevive: { type: number };
  gather: { id: number };
  ungather: { id: number };
  pickChest: { chestId: number };
  unpickChest: { chestId: number };
  resetHurt: null;
  inspire: null;
  userRank: null;
  guildRankAll: null;
  createTeam: { bossId: number };
  joinTeam: { teamId: number };
  leaveTeam: null;
  kickTeamMember: { userId: number };
  createCooperateMap: { id: number };
  getPReward: { idx: number };
  fakeUser: null;
}

type Anything = unknown;

/** What the battle service tells, by message; answers and pushes look the same. */
export interface BattleNews {
  enterBattleServer: Anything;
  syncBossInfo: readonly BossListRecord[] | undefined;
  syncEnter: {
    /** Where oneself stands; only for the one who has come. */
    me?: { posArr?: Position[]; x?: number; y?: number };
    userList?: readonly PlayerRecord[];
    boss?: BossRecord;
    chestList?: readonly ChestRecord[];
    monsterList?: readonly MonsterRecord[];
  };
  syncLeave: readonly number[];
  syncPos: PosMessage;
  syncTarget: { id: number; type: RoleType; target?: TargetRecord };
  syncMasterUser: { id: number };
  syncHp: HpRecord;
  syncBossOwner: { ownerId: number };
  /** Whole records come for players who are not known yet. */
  syncRevive: Partial<PlayerRecord> & { id: number; x?: number; y?: number };
  syncReviveHero: { id: number; heroId: number; hp: number; x: number; y: number };
  syncPlayerDie: Anything;
  spawnBoss: BossRecord;
  syncBoss: Pick<BossRecord, 'shield' | 'shieldEndTime'>;
  syncBossBack: { x: number; y: number };
  bossShape: { id: number; npcId: number };
  executeSkill: { skillId: number };
  syncMonsterEnter: readonly MonsterRecord[];
  syncMonsterList: { monsterList: readonly MonsterRecord[] };
  syncMonsterProfile: MonsterRecord;
  syncChestEnter: readonly ChestRecord[];
  synChestList: { chestList: readonly ChestRecord[] };
  syncChestProfile: ChestRecord;
  syncPickDone: Readonly<Record<number, number>>;
  syncMapData: MapData;
  syncSelf: OwnRecord | undefined;
  syncRanks: readonly RankRow[];
  syncGuildRanks: readonly GuildRankRow[];
  userRank: readonly RankRow[];
  guildRankAll: readonly GuildRankRow[];
  syncEvent: KillEvent;
  syncTips: { tips?: string; code?: number };
  syncOver: { ret?: number };
  syncResult: ResultRecord;
  syncReady: Anything;
  syncQuitMap: Anything;
  syncTeam: { teamId: number; memberList: readonly TeamMember[] } | null;
  noticeEnterMap: { id: number; type: number; mapId: number };
  beKickTeam: Anything;
  battleServerOff: Anything;
  enterMapRet: Anything;
  syncPlayerProfile: PlayerRecord;
  /** Players of the server, each under the fields of `dsConsts.WSRoleData`. */
  fakeUser: { v: Readonly<Record<string, readonly Readonly<Record<string, unknown>>[] | undefined>> };
}
