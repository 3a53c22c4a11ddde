import type { Entity } from '../../../core/ecs/Entity';
import { EGroup, EType } from '../../../defs/enums/world';
import type { BossRecord, PlayerRecord } from '../../../defs/protocol/battleMessages';
import { clock } from '../../../platform/clock/Clock';
import { roleOf } from '../fight/componentsOf';
import { isGuildMate } from './sideOf';

type Fighter = Pick<PlayerRecord, 'id' | 'target'>;

/** Longer than anybody rests between two blows. */
const STRIKES_ON = 3000;

/**
 * Where players come for the same boss some are rivals: his owner, whom the player attacks, and whoever attacks the
 * player. So is a single hero whose blow at many hurts the player's team; with all his companions half the crowd would
 * be red. The id 0 stands for nobody there, but the first made-up team has it.
 */
export function markRivals(everybody: readonly (Entity | undefined)[]): void {
  const own = everybody.find((one) => one?.group === EGroup.main)?.get<Fighter>('info');
  const boss = everybody.find((one) => one?.type === EType.boss)?.get<BossRecord>('info');
  for (const entity of everybody) {
    const role = entity?.group === EGroup.other ? roleOf(entity) : undefined;
    const info = entity?.get<Fighter>('info');
    // The fallen have told their last.
    if (!role || !info || role.hp <= 0) continue;
    const isAttacker =
      clock.now < role.hurtOwnAt + STRIKES_ON || (own !== undefined && info.target?.id === own.id);
    const isAtOdds =
      isAttacker || (info.id !== 0 && (info.id === own?.target?.id || info.id === boss?.ownerId));
    role.isRival = isAtOdds && !isGuildMate(role);
  }
}
