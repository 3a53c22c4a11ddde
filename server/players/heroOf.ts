import { rowOf } from '../../content/data';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { refuse } from '../services/refuse';
import type { Player } from './Player';
import type { HeroRecord } from './records';

const { id } = dsConsts.HeroEntity;

/** One of the player's heroes, by the id that a client has sent. */
export const heroOf = ({ state }: Player, heroId: unknown): HeroRecord =>
  state.heroes.find((one) => one[id] === heroId) ?? refuse('noHero');

export const jobOf = (record: HeroRecord): number =>
  rowOf('t_hero', record[dsConsts.HeroEntity.tempId])!.job!;
