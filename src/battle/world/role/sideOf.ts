import { Game } from '../../../core/app/Game';
import { EGroup } from '../../../defs/enums/world';
import { battlefield } from '../battlefield';
import type { CRole } from './CRole';

export type Side = 'own' | 'fellow' | 'foe';

/** On whose side a role is, as the player sees it: the colours of bars and rings tell it. */
export function sideOf({ entity, guildId }: CRole): Side {
  if (entity?.group === EGroup.main || entity?.group === EGroup.friend) return 'own';
  if (battlefield.isCity) return 'fellow';
  if (entity?.group !== EGroup.other || battlefield.isGuidedFieldBoss) return 'foe';
  const isRival = battlefield.isWarOfGuilds && guildId !== Game.getEntity('guildEntity').guildId;
  return isRival ? 'foe' : 'fellow';
}
