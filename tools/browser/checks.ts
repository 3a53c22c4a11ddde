import { drawing } from './drawing';
import { firstWave } from './firstWave';
import { homeBar } from './homeBar';
import { inPortal } from './inPortal';
import { mainRoad } from './mainRoad';
import { painted } from './painted';
import type { Check } from './runCheck';
import { startPage } from './startPage';
import { tutorial } from './tutorial';

/** What must work in a real browser. A line in the console as an error fails any of them. */
export const CHECKS: Readonly<Record<string, Check>> = {
  startPage,
  drawing,
  firstWave,
  homeBar,
  inPortal,
  mainRoad,
  painted,
  tutorial,
};
