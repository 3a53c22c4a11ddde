import { Game } from '../core/app/Game';
import type { ModelOf } from '../core/model/Models';
import type { CheckResult } from '../model/equip/spirits';

/** What red dots ask of models that may still be to come. */
interface Partners {
  employEntity: { checkEmployReward(): boolean };
  guildEntity: { isHaveGuild(): boolean };
  heroManagerEntity: {
    getSkillListInfo(index?: number): { skillList: readonly { skillIndex: number }[] };
    checkSkillUp(skillIndex: number): CheckResult;
    checkOneKeySkillUp(index?: number): CheckResult;
  };
}

export const partner = <N extends keyof Partners>(name: N): ModelOf<N> & Partial<Partners[N]> =>
  Game.getEntity(name) as ModelOf<N> & Partial<Partners[N]>;
