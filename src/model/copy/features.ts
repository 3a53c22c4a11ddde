import type { CopyFeature } from './feature';
import { fights } from './fights';
import { profit } from './profit';
import { progress } from './progress';
import { stageAwards } from './stageAwards';
import { story } from './story';
import { waves } from './waves';

export const features: readonly CopyFeature[] = [progress, waves, story, stageAwards, profit, fights];
