/*
 * Checks on a stepped clock that the wheel stops on the right cell, and that the prize comes after
 * the blinking or, once ended, not at all.
 */
import { beforeEach, expect, test, vi, type MockInstance } from 'vitest';
import { Game } from '../../../core/app/Game';
import { id_c_msgCode } from '../../../defs/tables/rowIds';
import { useGame } from '../../../model/testing/useGame';
import { clock } from '../../../platform/clock/Clock';
import { Picture } from '../../../platform/controls/Picture';
import { Wheel } from './Wheel';

let lights: Picture[];
let button: Picture;
let wheel: Wheel;
let told: MockInstance<Game['error']>;

beforeEach(() => {
  useGame();
  told = vi.spyOn(Game.instance, 'error').mockImplementation(() => {});
  // Drops calls that an earlier test may have left on the spy.
  told.mockClear();
  lights = Array.from({ length: 8 }, () => Object.assign(new Picture(), { visible: false }));
  button = new Picture();
  wheel = new Wheel(lights, button);
});

const lit = (): number[] => lights.flatMap((light, cell) => (light.visible ? cell : []));

test.each([0, 3, 7])('the light comes to rest on cell %i, and only then is the prize shown', (cell) => {
  wheel.spinTo(cell, [5, 2]);
  let last: number[] = [];
  // Cell 7 takes 24 steps: 720 ms, up to 1500 for slowing and 2100 for blinking, which fits into
  // 6000.
  for (let ms = 0; ms < 6000 && !button.mouseEnabled; ms += 10) {
    expect(told).not.toHaveBeenCalled();
    if (lit().length > 0) last = lit();
    clock.step(10);
  }
  expect(last).toEqual([cell]);
  expect(lit()).toEqual([]);
  expect(told.mock.calls).toEqual([[{ id: id_c_msgCode.showRewards, data: [{ 5: 2 }] }]]);
});

test('a chase that is ended shows no prize', () => {
  wheel.spinTo(2, [5, 2]);
  // Cell 2 needs at least 570 + 750 ms to arrive, so the chase still runs here.
  clock.advance(1000);
  wheel.rest();
  clock.advance(6000);
  expect(told).not.toHaveBeenCalled();
});
