/*
 * Gathers the pieces of the copy model into two lists: feature objects such as fights, which hold
 * values, commands and answers, and classes such as Entries, whose methods expect a CopyEntity as
 * their this. Nothing is run or joined here. The constant tuple of classes keeps the exact type of
 * each, so that their methods can be derived from it.
 */
import { buying } from './buying';
import { Challenges } from './challenges';
import { Entries } from './entries';
import { ExpCopies } from './expCopies';
import type { CopyFeature } from './feature';
import { fights } from './fights';
import { lists } from './lists';
import { Opening } from './opening';
import { profit } from './profit';
import { progress } from './progress';
import { stageAwards } from './stageAwards';
import { story } from './story';
import { sweeps } from './sweeps';
import { TeamCopies } from './teamCopies';
import { TimedPlays } from './timedPlays';
import { Tower } from './tower';
import { TowerCounts } from './towerCounts';
import { treasury } from './treasury';
import { VipCopies } from './vipCopies';
import { waves } from './waves';

export const features: readonly CopyFeature[] = [
  progress,
  waves,
  story,
  stageAwards,
  profit,
  fights,
  buying,
  lists,
  sweeps,
  treasury,
];

/** What everybody can ask the model. */
export const parts = [
  Entries,
  Opening,
  Challenges,
  VipCopies,
  TeamCopies,
  TimedPlays,
  ExpCopies,
  Tower,
  TowerCounts,
] as const;
