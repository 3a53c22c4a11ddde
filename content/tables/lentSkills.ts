import type { NamedRow } from '../../src/defs/tables/namedRows';
import { say } from './words';

const COOLDOWN_SECONDS = 15;

/** The types of skills that fire by themselves, and how their texts begin. */
const OCCASIONS = {
  attack: [2, '攻击时有%s几率'],
  hurt: [3, '受伤时有%s几率'],
  critical: [7, '暴击时有%s几率'],
  weak: [9, '生命低于%s时'],
} as const;

/** A skill that fairies, cups and star signs lend to heroes. It gives a buff, or heals. */
export type LentSkill = {
  name: string;
  icon: number;
  when: keyof typeof OCCASIONS;
  /** In percent; for `weak`, of the hit points. */
  chance: number;
  /** Stands in the text in place of the usual cool-down. */
  cooldown?: string;
} & ({ buff: number; does: string } | { heals: number });

export function lentSkill(id: number, one: LentSkill): NamedRow<'t_skill'> {
  const { name, icon, when, chance, cooldown = COOLDOWN_SECONDS } = one;
  const [skillType, occasion] = OCCASIONS[when];
  const effect = 'heals' in one ? `恢复${one.heals}%的生命` : `在短时间内${one.does}`;
  return {
    id,
    name: say(name),
    desc: say(`${occasion.replace('%s', `${chance}%`)}${effect}，冷却${cooldown}秒。`),
    cd: COOLDOWN_SECONDS * 100,
    attackDistance: 1,
    targetType: 1,
    damage: 'heals' in one ? one.heals * 100 : 0,
    buffID: 'buff' in one ? one.buff : undefined,
    icon,
    skillType,
    skillSrobability: chance * 100,
  };
}
