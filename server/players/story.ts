import { rowOf } from '../../content/data';
import { copyTypeKey, type CopyType } from '../../src/defs/enums/fights';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { NamedRow } from '../../src/defs/tables/namedRows';
import { STAGE_BASE } from '../../src/rules/copies';
import type { Player } from './Player';
import type { CopyRecord } from './records';

const copy = dsConsts.CopyProgressEntity;
const hero = dsConsts.HeroEntity;

/** How far a player is in one kind of copies. */
export const copiesOf = ({ state }: Player, type: CopyType): CopyRecord =>
  state.copies.find((record) => record[copy.copyType] === type)!;

/** The present stage of the main story. */
export interface Stage {
  copyId: number;
  /** From 1. */
  number: number;
  row: NamedRow<'t_copy'>;
  progress: CopyRecord;
}

export function stageOf(player: Player): Stage {
  const progress = copiesOf(player, copyTypeKey.normal);
  const copyId = Math.max(...Object.keys(progress[copy.copyObj]).map(Number));
  return { copyId, number: copyId - STAGE_BASE, row: rowOf('t_copy', copyId)!, progress };
}

/**
 * The copy of the last stage that the player has passed. The very last one has no boss: whoever reaches it is through.
 */
export function passedStage(player: Player): number {
  const { copyId } = stageOf(player);
  return rowOf('t_copy', copyId + 1) ? copyId - 1 : copyId;
}

const USUAL_WAVES = 3;

/** Waves to win before the boss shows himself. */
export const wavesBefore = ({ row }: Stage): number => Number(row.monsterCount ?? 0) || USUAL_WAVES;

export const jobsOf = ({ state }: Player): number[] =>
  state.heroes.map((record) => rowOf('t_hero', record[hero.tempId])?.job ?? 0);
