import type { Entity } from '../../core/ecs/Entity';
import { CpType, EType, RoleType } from '../../defs/enums/world';
import type {
  BattleRequests,
  BossRecord,
  MonsterRecord,
  PlayerRecord,
  TargetRecord,
} from '../../defs/protocol/battleMessages';
import { BattleMgr } from '../BattleMgr';
import type { CAI } from '../world/ai/CAI';
import { roleOf } from '../world/fight/componentsOf';
import { World } from '../world/World';

/** The record that a role carries: a player's, which all his heroes share, a monster's or the boss's. */
export type RoleInfo = Omit<Partial<PlayerRecord & MonsterRecord & BossRecord>, 'id' | 'type'> & {
  id: number;
  type: RoleType | typeof MADE_UP;
};

/** The type of players who exist on this client alone. */
export const MADE_UP = -1;

export type TargetRequest = BattleRequests['syncTarget'];

export const infoOf = (entity: Entity | undefined): RoleInfo | undefined => entity?.get<RoleInfo>('info');

export const bossEntity = (): Entity | undefined => World.instance.findEntityByType(EType.boss);
export const bossInfo = (): BossRecord | undefined => bossEntity()?.get<BossRecord>('info');

/** The heroes of a player, or a monster. */
export const rolesOf = (id: number | undefined): Entity[] => (id ? World.instance.getEntitiesById(id) : []);

export const hpOf = (roles: readonly Entity[]): number =>
  roles.reduce((sum, role) => sum + (roleOf(role)?.hp ?? 0), 0);

/** The share of his hit points that the boss has left; 1 without a boss. */
export function bossShare(): number {
  const boss = bossEntity();
  return boss ? hpOf([boss]) / infoOf(boss)!.maxHp! : 1;
}

/** Whom the player's heroes attack, as the battle service has last said. */
export const ownTarget = (): TargetRecord | undefined => infoOf(World.instance.getMainRole())?.target;

/** A role has one of the three kinds of AI. */
export const aiOf = (role: Entity): CAI | undefined =>
  role.getComponent<CAI>(CpType.AI) ??
  role.getComponent<CAI>(CpType.OtherAI) ??
  role.getComponent<CAI>(CpType.MAI);

/** From now on a role attacks only whom the battle service names. */
export function obey(role: Entity, target: TargetRecord | undefined): void {
  const ai = aiOf(role)!;
  ai.manual = true;
  ai.target = target;
}

/** The player's wish to attack somebody; the id 0 is nobody. */
export const aimAt = (id: number, type: RoleType, heroId = 0): TargetRequest => ({
  id,
  type,
  heroId,
  senderId: BattleMgr.userId,
  senderType: RoleType.player,
});
