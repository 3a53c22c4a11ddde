/*
 * Runs `followScreen` against a made-up window and checks that its look once a second puts right
 * what no event has told. The globals are replaced while it runs, and passing time on the clock
 * triggers the look.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { clock } from '../clock/Clock';
import { stage } from '../stage/Stage';
import { followScreen } from './followScreen';

afterEach(() => vi.unstubAllGlobals());

function setPage(values: Record<string, unknown>): void {
  for (const [name, value] of Object.entries(values)) vi.stubGlobal(name, value);
}

test('a turn that was told too early is followed, and a page moved up for typing comes back', () => {
  const [body, field] = [{}, {}];
  const scrollTo = vi.fn();
  setPage({ innerWidth: 400, innerHeight: 800, devicePixelRatio: 2, visualViewport: { scale: 1 }, scrollTo });
  setPage({ addEventListener: vi.fn(), matchMedia: () => ({ matches: true }) });
  setPage({ getComputedStyle: () => ({ getPropertyValue: () => '' }) });
  setPage({ document: { body, activeElement: field }, scrollY: 90 });
  followScreen();
  // The stubbed `addEventListener` never calls back, so just the timer can notice this turn: 800 ×
  // 2 gives a width of 1600.
  setPage({ innerWidth: 800, innerHeight: 400 });
  clock.advance(1000);
  expect([stage.screenWidth, stage.screenHeight]).toEqual([1600, 800]);
  expect(scrollTo).not.toHaveBeenCalled();
  setPage({ document: { body, activeElement: body } });
  clock.advance(1000);
  expect(scrollTo).toHaveBeenCalledExactlyOnceWith(0, 0);
});
