import { rowOf } from '../../content/data';
import type { Pairs } from '../../src/defs/tables/cells';
import { FIGHTS } from '../../src/rules/suits';

/* The skills of spirit suits and affix sets are pairs of an id and a kind. */

export const fightingSkills = (skills: Pairs): number[] =>
  skills.flatMap(([id, kind]) => (kind === FIGHTS ? [id] : []));

export const skillProperties = (skills: Pairs): Pairs =>
  skills.flatMap(([id, kind]) => (kind === FIGHTS ? [] : (rowOf('t_talismanSkill', id)?.effect ?? [])));
