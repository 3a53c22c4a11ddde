import { Game } from '../core/app/Game';
import type { ModelOf } from '../core/model/Models';

/** What red dots ask of models that may still be to come. */
interface Partners {
  employEntity: { checkEmployReward(): boolean };
  guildEntity: { isHaveGuild(): boolean };
}

export const partner = <N extends keyof Partners>(name: N): ModelOf<N> & Partial<Partners[N]> =>
  Game.getEntity(name) as ModelOf<N> & Partial<Partners[N]>;
