import { clock } from '../clock/Clock';
import { drawing } from './drawing';

/** Lets time pass in frames of the given length, of which nothing but the end is drawn. */
export function skip(ms: number, frame?: number): void {
  drawing.paused = true;
  try {
    clock.advance(ms, frame);
  } finally {
    drawing.paused = false;
  }
  drawing.flush();
}
