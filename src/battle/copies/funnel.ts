import { platform } from '../../core/bridge/platform';

type Moment = 'start' | 'answer' | 'map' | 'death' | 'enemies' | 'loot' | 'end' | 'over';

/** How new players fare against the first bosses: for each copy the funnel and its steps. */
const FUNNELS: Readonly<Record<number, { id: number; steps: { readonly [M in Moment]?: number } }>> = {
  100001: {
    id: 4,
    steps: { start: 3, answer: 4, map: 5, death: 60, enemies: 61, loot: 62, end: 6, over: 7 },
  },
  100002: { id: 6, steps: { start: 4, death: 50, enemies: 51, loot: 52, end: 5, over: 6 } },
  100003: { id: 8, steps: { start: 3, death: 40, enemies: 41, loot: 42, end: 4, over: 5 } },
};

export function traceCopy(copyId: number | undefined, moment: Moment): void {
  const funnel = FUNNELS[copyId ?? 0];
  const step = funnel?.steps[moment];
  if (step !== undefined) platform.trace(funnel.id, step);
}
