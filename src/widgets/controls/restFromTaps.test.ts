/*
 * Opens a dialog under a steady series of taps and counts those that reach its button, once
 * straight after a tap and once after a quiet second.
 */
import { expect, test } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { pointer } from '../../platform/input/Pointer';
import { StageNode } from '../../platform/node/StageNode';
import { BaseDialog } from '../../platform/screen/BaseDialog';
import { dialogs } from '../../platform/screen/dialogs';
import { restFromTaps } from './restFromTaps';

const tap = (): void => {
  pointer.press(320, 500);
  pointer.release(320, 500);
};

/** How many of ten taps, one each 200 ms, reach a result that opens now. */
function heard(): number {
  let taps = 0;
  const dialog = new BaseDialog();
  const button = dialog.add(new StageNode());
  button.setSize(640, 1000);
  button.on('click', button, () => taps++);
  dialogs.show(dialog);
  restFromTaps(dialog);
  for (let i = 0; i < 10; i++) {
    clock.advance(200);
    tap();
  }
  dialogs.close(dialog);
  return taps;
}

test('a result lets the taps of the fight before it pass, and answers at once after a calm one', () => {
  tap();
  // The tap just before starts a rest of 1000 ms, so the taps at 200 to 800 ms are lost and at
  // most six of the ten arrive.
  expect(heard()).toBeLessThan(7);
  // The last tap is now 1000 ms old, more than the 800 ms that count as busy, so no rest begins.
  clock.advance(1000);
  expect(heard()).toBe(10);
});
