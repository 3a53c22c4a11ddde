import { BOSSES, MONSTERS, PEOPLE, type Family } from '../../art/cast';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { armour, expOfMonster, might, skillful } from './curves';
import { round } from './table';
import { say } from './words';

export type Monster = NamedRow<'t_monster'>;

const cast = new Map([...MONSTERS, ...BOSSES].map((entry) => [entry.id, entry]));

export const nameOf = (displayId: number): string => cast.get(displayId)!.name;

/** Shots, each with the skill that keeps its distance. */
const SPIT = [2, 4] as const;
const ARROW = [3, 5] as const;
const BITE = [1] as const;

/** Who throws something instead of biting, and does it with magic. */
const SPITTERS: readonly Family[] = ['dragon', 'imp', 'flower', 'ghost'];

const ARCHER = 163;

/** What a boss does beside its heavy blow. */
const RAGE: Record<Family, number> = {
  slime: 12,
  mushroom: 15,
  bat: 17,
  wolf: 17,
  goblin: 12,
  spider: 15,
  skeleton: 17,
  ghost: 14,
  golem: 12,
  dragon: 13,
  flower: 15,
  crab: 12,
  imp: 13,
  bandit: 17,
};

/**
 * How much stronger than their level's bare values players are by then: pieces, strengthening, skills, stars
 * and further heroes all add to it.
 */
const grownAttack = (level: number) => Math.min(1, 0.35 + 0.07 * level) * (1.6 + (level / 14) ** 1.12);
const grownHealth = (level: number) => 1.2 + (level / 30) ** 1.05;

interface Build {
  id: number;
  look: number;
  level: number;
  /** Hit points and attack beside a common monster. */
  health?: number;
  force?: number;
  name?: string;
  scale?: number;
  skills?: readonly number[];
  exp?: number;
  more?: Partial<Monster>;
}

const COMMON_HEALTH = 330;
const COMMON_FORCE = 42;

/** Any monster by its level. */
export function monster({
  id,
  look,
  level,
  health = 1,
  force = 1,
  name,
  scale,
  skills,
  exp = 1,
  more,
}: Build): Monster {
  const { family } = cast.get(look)!;
  const spits = look !== ARCHER && SPITTERS.includes(family);
  return {
    id,
    name: say(name ?? nameOf(look)),
    displayID: look,
    attackType: spits ? 2 : 1,
    maxHp: Math.round(COMMON_HEALTH * health * might(level) * grownAttack(level)),
    attack: Math.round(COMMON_FORCE * force * might(level) * grownHealth(level)),
    defense: Math.round(120 * armour(level)),
    hit: Math.round(100 * skillful(level)),
    dodge: Math.round(6 * skillful(level)),
    critical: Math.round(8 * skillful(level)),
    disCritical: Math.round(80 * skillful(level)),
    moveSpeed: 220,
    skillIds: skills ?? (look === ARCHER ? ARROW : spits ? SPIT : BITE),
    seeDistance: 8,
    userExp: Math.round(expOfMonster(level) * exp),
    level,
    scale: scale ?? 10_000,
    ...more,
  };
}

/** A boss of the cast. */
export function boss(build: Build): Monster {
  const { family } = cast.get(build.look)!;
  return monster({
    health: 16,
    force: 1.9,
    exp: 8,
    skills: [11, RAGE[family]],
    ...build,
    // Blows meet his body, below the face.
    more: { range: 1, danger: [1], effectOffset: [1, -0.4], ...build.more },
  });
}

const people = new Map<number, string>(PEOPLE.map(({ id, name }) => [id, name]));

/** Somebody who talks, and may have to be protected. */
export const person = (id: number, look: number, level = 1, health = 1): Monster => ({
  id,
  name: say(people.get(look)!),
  displayID: look,
  attackType: 2,
  maxHp: round(1200 * health * might(level) * grownHealth(level)),
  attack: round(100 * might(level)),
  defense: Math.round(100 * armour(level)),
  hit: 100,
  skillIds: [20],
  level,
  scale: 10_000,
});
