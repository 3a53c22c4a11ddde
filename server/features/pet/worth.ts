import { Scale_Num } from '../../../src/defs/consts/scale';
import { talismanSkillTypeKey as kind } from '../../../src/defs/enums/heroes';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Pairs } from '../../../src/defs/tables/cells';
import { sumLevels } from '../../../src/rules/pet';
import { rowOf } from '../../../content/data';
import type { Player } from '../../players/Player';
import type { HeroRecord } from '../../players/records';

const hero = dsConsts.HeroEntity;

const ADDING_GROUP = 1;

const skillsOf = (record: HeroRecord) =>
  Object.values(record[hero.talismanData]).flatMap((pet) =>
    Object.values(pet[4]).map((id) => rowOf('t_talismanSkill', id)!),
  );

/** What a hero's pets, their skills and their complete groups add. */
export function petProperties(record: HeroRecord): Pairs {
  const properties = sumLevels(record[hero.talismanData], (row) => rowOf('t_talismanLvl', row)?.propertys);
  const groups = Object.entries(record[hero.talismanFg])
    .filter(([, flags]) => flags.every(Boolean))
    .map(([id]) => rowOf('t_talismanRes', Number(id))!);
  return [
    ...Object.entries(properties).map(([id, value]): [number, number] => [Number(id), value]),
    ...groups.flatMap(({ type, extraPro = [] }) => (type === ADDING_GROUP ? extraPro : [])),
    ...skillsOf(record).flatMap(({ type, effect = [] }) => (type === kind.property ? effect : [])),
  ];
}

/** The skills of all pets that work outside the fight, by kind, as the client reads them. */
export function talentsOf({ state }: Player): Record<number, number[]> {
  const talents: Record<number, number[]> = {};
  for (const { id, type = 0 } of state.heroes.flatMap(skillsOf)) {
    if (type !== kind.property) (talents[type] ??= []).push(id);
  }
  return talents;
}

/** The shares of experience and gold that pets add in the field. */
export function petRates(player: Player): { exp: number; gold: number } {
  const talents = talentsOf(player);
  const rate = (ids: readonly number[] = []): number =>
    ids.reduce((sum, id) => sum + (rowOf('t_talismanSkill', id)?.effect?.[0][0] ?? 0), 0) / Scale_Num;
  return { exp: rate(talents[kind.exp]), gold: rate(talents[kind.gold]) };
}
