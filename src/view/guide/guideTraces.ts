import { platform } from '../../core/bridge/platform';

/** The first guides are stages of the funnel through which new players come. */
const FUNNEL: Readonly<Record<number, number | undefined>> = {
  10_000: 4,
  10_001: 5,
  10_002: 6,
  10_003: 7,
  10_004: 8,
  10_005: 9,
};
/** The trace service counts the calling of the mage apart: step 3 of guide 10005 is reported as 5, not as 4. */
const CALL = { guide: 10_005, begun: 3, step: 5 };
const FIRST_SHOWN = { id: '10000_0', trace: [4, 10] } as const;

export function traceStart(guideId: number, taskId: number): void {
  const group = FUNNEL[guideId];
  if (group) platform.trace(group, 0);
  else platform.trace(guideId, 'start', taskId);
}

export function traceStep(guideId: number, begun: number, leftId: number | string, taskId: number): void {
  const group = FUNNEL[guideId];
  if (!group) platform.trace(guideId, leftId, taskId);
  else platform.trace(group, guideId === CALL.guide && begun === CALL.begun ? CALL.step : begun + 1);
}

export function traceShown(stepId: number | string): void {
  if (stepId === FIRST_SHOWN.id) platform.trace(...FIRST_SHOWN.trace);
}
