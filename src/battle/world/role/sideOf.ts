import { Game } from '../../../core/app/Game';
import type { Entity } from '../../../core/ecs/Entity';
import { EGroup } from '../../../defs/enums/world';
import { battlefield } from '../battlefield';
import type { CRole } from './CRole';

export type Side = 'own' | 'fellow' | 'foe';

export const isOwnHero = ({ group }: Entity): boolean => group === EGroup.main || group === EGroup.friend;
export const isOwn = ({ entity }: CRole): boolean => entity !== undefined && isOwnHero(entity);

/** Nobody shares a guild with those who have none. */
function isOfOwnGuild({ guildId }: CRole): boolean {
  const own = Game.getEntity('guildEntity').guildId;
  return own > 0 && guildId === own;
}

/** Whether a role is of the own guild where guilds fight or compete. Its blows are not meant for the player. */
export function isGuildMate(role: CRole): boolean {
  const { others } = battlefield.kind;
  return (others === 'guilds' || others === 'contestants') && isOfOwnGuild(role);
}

/** On whose side a role is, as the player sees it: the colours of bars and rings tell it. */
export function sideOf(role: CRole): Side {
  const { entity } = role;
  if (isOwn(role)) return 'own';
  const { others } = battlefield.kind;
  if (others === 'townsfolk') return 'fellow';
  if (entity?.group !== EGroup.other || others === 'rival' || others === 'foes') return 'foe';
  const isOfOtherGuild = others === 'guilds' && !isOfOwnGuild(role);
  return isOfOtherGuild || role.isRival ? 'foe' : 'fellow';
}
