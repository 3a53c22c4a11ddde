import { newDate } from '../../core/base/serverClock';
import { TType } from '../../defs/enums/app';
import { setText, type TextControl } from './controls';
import { TimeManager, tm } from '../../rules/time/TimeManager';
import { getTimeStr } from '../../rules/time/timeTexts';

const running = new WeakMap<TextControl, number>();

export function stopCountDown(control: TextControl): void {
  tm.clear(running.get(control), TType.second);
  running.delete(control);
}

/** Seconds by which a countdown may lag: frames are long now and then, and the server's clock is set anew all the time. */
const MOST_BEHIND = 2;

/**
 * Shows on a control how long it is until a moment on the server's clock, in place of the countdown that ran
 * there. `write` makes the text from the milliseconds left; `done` is called at the end, at once when that has
 * passed already. It stops with the control.
 *
 * No seconds are counted while the page stands still, and a label then goes on from the true time. What `waits`, as
 * buttons do that press themselves, goes on from where it was: the player still has to read, and perhaps to choose.
 *
 * `countDown(this.m_txt_Time, endTime, (ms) => getLang(Lang.bossBackIn, getTimeStr(ms)), () => this.ask())`
 */
export function countDown(
  control: TextControl,
  end: Date | number,
  write: (ms: number) => string = getTimeStr,
  done?: () => void,
  { waits = !('text' in control) } = {},
): void {
  stopCountDown(control);
  const trulyLeft = (): number =>
    Math.max(0, Math.round((Number(end) - newDate().getTime()) / TimeManager.Second));
  const show = (seconds: number): void => setText(control, write(seconds * TimeManager.Second));
  const id = tm.second(
    (left) => {
      if (!waits && left - trulyLeft() > MOST_BEHIND) return countDown(control, end, write, done, { waits });
      show(left);
      if (left > 0) return;
      stopCountDown(control);
      done?.();
    },
    control,
    end,
  );
  if (id === undefined) return;
  running.set(control, id);
  show(trulyLeft());
}
