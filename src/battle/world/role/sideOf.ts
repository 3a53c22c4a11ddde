import { Game } from '../../../core/app/Game';
import type { Entity } from '../../../core/ecs/Entity';
import { EGroup } from '../../../defs/enums/world';
import { battlefield } from '../battlefield';
import type { CRole } from './CRole';

export type Side = 'own' | 'fellow' | 'foe';

export const isOwnHero = ({ group }: Entity): boolean => group === EGroup.main || group === EGroup.friend;
export const isOwn = ({ entity }: CRole): boolean => entity !== undefined && isOwnHero(entity);

/** On whose side a role is, as the player sees it: the colours of bars and rings tell it. */
export function sideOf(role: CRole): Side {
  const { entity, guildId } = role;
  if (isOwn(role)) return 'own';
  const { others } = battlefield.kind;
  if (others === 'townsfolk') return 'fellow';
  if (entity?.group !== EGroup.other || others === 'rival' || others === 'foes') return 'foe';
  const isOfOtherGuild = others === 'guilds' && guildId !== Game.getEntity('guildEntity').guildId;
  return isOfOtherGuild || role.isRival ? 'foe' : 'fellow';
}
