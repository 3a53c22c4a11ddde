import { ForgeMain } from '../../defs/screens/statics';
import { playEffect } from '../../widgets/anim/playEffect';
import { showUpAni } from '../../widgets/anim/showUpAni';

const LEVEL_UP = 3;
const ON_PIECE = [320, 430] as const;

/** Light around the piece that was raised. */
export const showLvlUpAni = (): void => playEffect(LEVEL_UP, ON_PIECE);

/** From the buttons up to the piece. */
export const STAGE_HEIGHT = 300;

/** How an attempt ended. */
export const Outcome = { success: 1, failure: 2, loss: 3, raised: 4 } as const;

export const showOutcome = (outcome: 1 | 2 | 3 | 4): void =>
  showUpAni(outcome, ForgeMain.aniCfg[outcome], STAGE_HEIGHT);
