import { afterEach, expect, test } from 'vitest';
import { clock } from '../clock/Clock';
import { Box } from '../controls/Box';
import { Panel } from '../controls/Panel';
import { stage } from '../stage/Stage';
import { followPointer } from './followPointer';

const heard: Record<string, (event: object) => void> = {};

followPointer({
  addEventListener: (type: string, hear: (event: object) => void) => (heard[type] = hear),
  getBoundingClientRect: () => ({ left: 0, top: 0 }),
  setPointerCapture: () => {},
  style: {},
} as unknown as HTMLElement);

afterEach(() => stage.destroyChildren());

/**
 * The content is far larger than the panel both ways, so no expected distance comes near the end
 * of a list.
 */
function area(): Panel {
  const panel = stage.add(new Panel());
  panel.setSize(600, 600);
  panel.add(new Box()).setSize(5000, 5000);
  return panel;
}

/** How far a list runs for 80 pixels in 60 ms. The browser tells of moves, and the game has frames, every so many ms. */
function flick(moves: number, frames: number, phase: number, rests: number): number {
  const panel = area();
  panel.vScrollBarSkin = 'bar.png';
  // The finger rises evenly from 500 to 420 and then stays: at 30 ms it is at 460, at 160 ms still
  // at 420.
  const tell = (type: string, timeStamp: number): void =>
    heard[type]({
      timeStamp,
      clientX: 50,
      clientY: 500 - (80 * Math.min(60, timeStamp)) / 60,
      isPrimary: true,
      button: 0,
    });
  tell('pointerdown', 0);
  for (let at = 0; at < 60; at++) {
    // The move comes before the frame of the same millisecond, so that frame already takes it.
    // With frames of 200 ms the loop steps once, at `phase`; later moves and the release arrive
    // together in the first frame of `advance`, told apart by their time stamps.
    if (at % moves === phase) tell('pointermove', at);
    if (at % frames === phase) clock.step(frames);
  }
  tell('pointermove', 60);
  tell('pointerup', 60 + rests);
  clock.advance(3000, frames);
  return panel.vScrollBar!.value;
}

test.each([
  { moves: 16, frames: 16, rests: 0, least: 380, most: 490, what: 'a quick phone' },
  { moves: 16, frames: 33, rests: 0, least: 380, most: 490, what: 'a game that spares the battery' },
  { moves: 33, frames: 33, rests: 0, least: 380, most: 490, what: 'a slow phone' },
  { moves: 50, frames: 50, rests: 0, least: 300, most: 490, what: 'a very slow phone' },
  { moves: 16, frames: 200, rests: 0, least: 300, most: 490, what: 'frames that come late' },
  { moves: 16, frames: 200, rests: 100, least: 70, most: 70, what: 'a finger that has rested' },
])('a flick runs $least to $most pixels: $what', ({ moves, frames, rests, least, most }) => {
  // Tries every offset of the moves within their interval, so the bounds hold for the unluckiest
  // timing too.
  const ways = Array.from({ length: moves }, (_, phase) => flick(moves, frames, phase, rests));
  expect(Math.min(...ways)).toBeGreaterThanOrEqual(least);
  expect(Math.max(...ways)).toBeLessThanOrEqual(most);
});

test.each([
  { what: 'a sideways swipe that trembles', deltaX: 120, deltaY: 1, deltaMode: 0, ways: [1, 120] },
  { what: 'a swipe down that trembles', deltaX: -1, deltaY: 120, deltaMode: 0, ways: [120, 120] },
  { what: 'a slanted swipe', deltaX: -120, deltaY: 100, deltaMode: 0, ways: [100, 0] },
  { what: 'a mouse that turns by lines', deltaX: 0, deltaY: 3, deltaMode: 1, ways: [120, 120] },
  { what: 'a mouse that turns by pages', deltaX: 0, deltaY: 1, deltaMode: 2, ways: [200, 200] },
])('$what moves an upright and a sideways list by $ways pixels', ({ ways, ...turn }) => {
  // Each bar gets a panel of its own, so `ways` holds the upright distance first, then the
  // sideways one: 3 lines of 40 pixels give 120 in both.
  const moved = (['vScrollBar', 'hScrollBar'] as const).map((bar) => {
    const panel = area();
    panel[`${bar}Skin`] = 'bar.png';
    heard.wheel({ clientX: 50, clientY: 50, timeStamp: 0, preventDefault: () => {}, ...turn });
    clock.advance(500);
    return panel[bar]!.value;
  });
  expect(moved).toEqual(ways);
});
