import { newDate } from '../../core/base/serverClock';
import { TType } from '../../defs/enums/app';
import { setText, type TextControl } from './controls';
import { tm } from '../../rules/time/TimeManager';
import { getTimeStr } from '../../rules/time/timeTexts';

const running = new WeakMap<TextControl, number>();

export function stopCountDown(control: TextControl): void {
  tm.clear(running.get(control), TType.second);
  running.delete(control);
}

/**
 * Shows on a control how long it is until a moment on the server's clock, in place of the countdown that ran
 * there. `write` makes the text from the milliseconds left; `done` is called at the end, at once when that has
 * passed already. It stops with the control.
 *
 * `countDown(this.m_txt_Time, endTime, (ms) => getLang(Lang.bossBackIn, getTimeStr(ms)), () => this.ask())`
 */
export function countDown(
  control: TextControl,
  end: Date | number,
  write: (ms: number) => string = getTimeStr,
  done?: () => void,
): void {
  stopCountDown(control);
  const show = (seconds: number): void => setText(control, write(seconds * 1000));
  const id = tm.second(
    (left) => {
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
  show(Math.round((Number(end) - newDate().getTime()) / 1000));
}
