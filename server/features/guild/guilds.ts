import type { GameService } from '../../services/GameService';
import { shared } from '../shared';

/** A guild as others see it; the id 0 is none. */
export interface GuildTag {
  readonly id: number;
  readonly name: string;
}

export interface Guild extends GuildTag {
  /** By player id. Only here it stands who belongs to a guild. */
  members: Record<number, object>;
}

export const guilds = shared<Guild>('guild');

export function guildOf(game: GameService, playerId: number): GuildTag {
  const { id = 0, name = '' } = guilds.all(game).find(({ members }) => playerId in members) ?? {};
  return { id, name };
}
