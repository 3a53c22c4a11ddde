import type { Callback } from '../../platform/clock/Timers';
import { Game } from '../../core/app/Game';
import type { Time } from '../../core/base/serverClock';
import { isPlainObject } from '../../core/base/values';
import { FeatureModel } from '../../core/model/FeatureModel';
import { SocketEvent } from '../../core/net/WsClient';
import { BossBattleType as kind } from '../../defs/enums/battle';
import * as Lang from '../../defs/lang';
import { bossTypes, cmdID, prop_BattleEntity } from '../../defs/models/battleEntity';
import type {
  BattleNews,
  BattleRequests,
  BossListRecord,
  EnterData,
  HurtRecord,
} from '../../defs/protocol/battleMessages';
import type { WireArgs } from '../../defs/protocol/routeArgs';
import { c_bossOther_type } from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { getBossCfg } from '../../defs/util/rowReaders';
import * as features from './features';
import { player } from '../player';

declare module '../../core/model/Models' {
  interface Models {
    battleEntity: BattleEntity;
  }
}

/** A listener to the battle service: each message calls the method "on_" + its name. */
export type BattleListener = {
  readonly [M in keyof BattleNews as `on_${M}`]?: (data: BattleNews[M]) => void;
};

/** Some services write null for an empty list. Left out, it lets those who hear the news use their defaults. */
function withoutNulls(news: unknown): unknown {
  if (!isPlainObject(news)) return news ?? undefined;
  return Object.fromEntries(Object.entries(news).map(([name, value]) => [name, value ?? undefined]));
}

/**
 * The way to the battle service, which keeps the maps that many players share and the lists of their bosses.
 * Only one battle listens at a time; boss lists are always heard.
 */
export class BattleEntity extends FeatureModel('battleEntity', prop_BattleEntity, features) {
  /** The route of all messages. The own server's battle service has none. */
  protected readonly m_iface: string | undefined = undefined;
  /** Kinds of bosses whose fights this service keeps. */
  protected readonly followable: readonly number[] = [kind.tianMing, kind.zhongLi, kind.quanMing];
  private readonly listeners = new Map<string, Callback>();

  /** Kinds whose lists the service pushes to us. */
  m_followedList: number[] = [];
  /** Those of them that stay followed when a screen closes, because the player follows such a boss. */
  m_persistFollowList: number[] = [];
  /** What was last heard of each boss. */
  readonly m_bossMap: Record<number, BossListRecord | undefined> = {};
  /** The lives of bosses for which the player wants no offer any more. */
  readonly m_closedQuickBossObj: Record<number, Time | undefined> = {};

  constructor(fights: typeof features.ownFights | typeof features.fightsAcross = features.ownFights) {
    super([features.bossLists, features.lootRecords, fights]);
    for (const id of [cmdID.battle, cmdID.enterBattleServer]) this.client.on(id, this.network, this);
    this.client.on(SocketEvent.open, this.forgetFollowed, this);
  }

  // ---- hearing

  /** Sets the battle that receives the messages; without an argument, removes it. */
  register(listener?: BattleListener): void {
    if (!listener) {
      this.listeners.clear();
      return;
    }
    for (const message of Object.keys(cmdID)) {
      const hear = (listener as Record<string, Callback | undefined>)[`on_${message}`];
      if (hear) this.listeners.set(message, hear.bind(listener));
    }
  }

  override network(message: string, data: unknown): void {
    const news = withoutNulls(data);
    if (message === cmdID.syncBossInfo) this.keepBossList(news as BattleNews['syncBossInfo']);
    else super.network(message, news);
    this.listeners.get(message)?.(news, message);
  }

  private keepBossList(bosses: BattleNews['syncBossInfo'] = []): void {
    const type = bosses[0]?.type ?? 0;
    if (type in bossTypes) this.takeBossList(type, bosses);
  }

  getBossList(): Readonly<Record<number, BossListRecord | undefined>> {
    return this.m_bossMap;
  }
  isAlive(bossId: number): boolean {
    return (this.m_bossMap[bossId]?.hp ?? 0) > 0;
  }

  // ---- following kinds of bosses

  /** Call it when the link is lost: the service forgets the followed kinds with the connection. */
  private forgetFollowed(): void {
    this.m_followedList = [];
    this.m_persistFollowList = [];
  }

  addFollow(type: number): void {
    if (!this.isFollowed(type)) this.m_followedList.push(type);
  }
  removeFollow(type: number): void {
    const others = (kinds: number[]): number[] => kinds.filter((one) => one !== type);
    this.m_followedList = others(this.m_followedList);
    this.m_persistFollowList = others(this.m_persistFollowList);
  }
  isFollowed(type: number): boolean {
    return this.m_followedList.includes(type);
  }
  isPersitFollow(type: number): boolean {
    return this.m_persistFollowList.includes(type);
  }

  /** Follows the kinds of all bosses that the player follows, so that he is offered those who are there. */
  followPersistently(): void {
    const destiny = Game.getEntity('activityEntity').isTMUser() ? this.getTmBossFollowList() : [];
    const kinds = [...player().getBossFollowList(), ...destiny]
      .map((id) => getBossCfg(id)?.[c_bossOther_type])
      .filter((type) => type !== undefined && this.followable.includes(type)) as number[];
    const wanted = [...new Set(kinds)];
    for (const type of wanted) {
      if (this.isPersitFollow(type)) continue;
      this.followBossHp({ type });
      this.syncBossInfo({ type });
    }
    this.m_persistFollowList = wanted;
  }

  /** Suppresses the quick offer of a boss until it respawns. */
  closeOffer(bossId: number): void {
    const boss = this.m_bossMap[bossId];
    if (boss) this.m_closedQuickBossObj[bossId] = boss.bornTime;
  }

  // ---- telling

  /** Sends a message to the battle service; without a connection it is dropped. */
  protected say<M extends keyof BattleRequests>(message: M, data: BattleRequests[M]): void {
    this.client.request(message, data as WireArgs | null, this.m_iface);
  }

  syncBossInfo(data: BattleRequests['syncBossInfo']): void {
    this.say('syncBossInfo', data);
  }
  followBossHp(data: BattleRequests['followBossHp']): void {
    this.say('followBossHp', data);
    this.addFollow(data.type);
  }
  unfollowBossHp(data: BattleRequests['unfollowBossHp']): void {
    this.say('unfollowBossHp', data);
    this.removeFollow(data.type);
  }

  syncEnter(data: EnterData): void {
    this.say('syncEnter', data);
  }
  syncLeave(): void {
    this.say('syncLeave', null);
  }
  syncPos(data: BattleRequests['syncPos']): void {
    this.say('syncPos', data);
  }
  fakeUser(): void {
    this.say('fakeUser', null);
  }

  syncTarget(data: BattleRequests['syncTarget']): void {
    this.say('syncTarget', data);
  }
  syncHurt(hurts: readonly HurtRecord[]): void {
    this.say('syncHurt', hurts);
  }
  resetHurt(): void {
    this.say('resetHurt', null);
  }
  syncBossOwner(data: BattleRequests['syncBossOwner']): void {
    this.say('syncBossOwner', data);
  }
  syncRevive(data: BattleRequests['syncRevive']): void {
    this.say('syncRevive', data);
  }
  inspire(): void {
    this.say('inspire', null);
  }

  gather(data: BattleRequests['gather']): void {
    this.say('gather', data);
  }
  unGather(data: BattleRequests['ungather']): void {
    this.say('ungather', data);
    this.tips(getLang(Lang.swordLetGo));
  }
  pickChest(data: BattleRequests['pickChest']): void {
    this.say('pickChest', data);
  }
  unpickChest(data: BattleRequests['unpickChest']): void {
    this.say('unpickChest', data);
    this.tips(getLang(Lang.chestLetGo));
  }
  getPReward(idx: number): void {
    this.say('getPReward', { idx });
  }

  userRank(): void {
    this.say('userRank', null);
  }
  guildRankAll(): void {
    this.say('guildRankAll', null);
  }

  createTeam(bossId: number): void {
    this.say('createTeam', { bossId });
  }
  joinTeam(teamId: number): void {
    this.say('joinTeam', { teamId });
  }
  leaveTeam(): void {
    this.say('leaveTeam', null);
  }
  kickTeamMember(userId: number): void {
    this.say('kickTeamMember', { userId });
  }
  createCooperateMap(bossId: number): void {
    this.say('createCooperateMap', { id: bossId });
  }
}
