import type { NodeClass } from '../../platform/layout/ClassRegistry';
import { CooperateStory } from './CooperateStory';
import { CopyChallengeItem } from './CopyChallengeItem';
import { CopyEntrance } from './CopyEntrance';
import { CopyLimitItem } from './CopyLimitItem';
import { CopyNormalItem } from './CopyNormalItem';
import { CopySweep } from './CopySweep';
import { CopySweepReward } from './CopySweepReward';
import { CopyTeamItem } from './CopyTeamItem';
import { CopyWinOrFail } from './CopyWinOrFail';

/** Dungeons: their entrance, sweeps, and the end of their fights. */
export const copyClasses: Readonly<Record<string, NodeClass>> = {
  CooperateStory,
  CopyChallengeItem,
  CopyEntrance,
  CopyLimitItem,
  CopyNormalItem,
  CopySweep,
  CopySweepReward,
  CopyTeamItem,
  CopyWinOrFail,
};
