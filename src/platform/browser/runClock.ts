import { clock } from '../clock/Clock';
import { random } from '../clock/random';
import { viewer } from '../clock/viewer';
import { skip } from '../draw/skip';
import { followView } from './followView';

/** Browsers stop the frames of a page that nobody sees and slow its timers down, but not those of a worker. */
const BEAT = 'setInterval(() => postMessage(0), 1000)';

/** Displays are never quite regular: milliseconds by which a frame may come before it is due. */
const EARLY = 4;

/** Fighters decide once a frame. With a second in one frame they would mostly stand and wait. */
const UNSEEN_FRAME = 100;
/**
 * After a longer pause the page has stood still, and nobody has fought. That time passes in one frame: cut into several
 * it would look like a silent server.
 */
const LONGEST_BEAT = 3000;

/** After a standstill browsers take up to a second to hand over what has arrived. The clock waits for that. */
const ARRIVING = 1000;
/** After a short standstill the clock waits only this share of it, since no answer is overdue yet. */
const SHARE = 0.1;

/** Lets time pass: with every frame of the display, and once a second while nobody sees the page. */
export function runClock(): void {
  clock.now = Math.round(performance.timeOrigin + performance.now());
  // Whoever steps the clock himself keeps the chances of the last time.
  random.seed(clock.now);
  let last = Math.floor(performance.now());
  const elapsed = (): number => {
    // Whole milliseconds, as times go into messages and tables.
    const now = Math.floor(performance.now());
    const ms = now - last;
    last = now;
    return ms;
  };
  let isTapped = false;
  addEventListener('pointerdown', () => (isTapped = true), true);
  let waitsUntil = 0;
  /**
   * After a standstill frames are left out, so that what has arrived comes before all that was due meanwhile. Who taps
   * waits for one frame only: he would tap again, and hit what his first tap has opened.
   */
  const comesBack = (): boolean => {
    const now = performance.now();
    const stood = now - last;
    if (!waitsUntil && stood > LONGEST_BEAT) {
      waitsUntil = now + Math.min(ARRIVING, stood * SHARE);
      viewer.comeBack();
      return true;
    }
    if (now < waitsUntil && !isTapped) return true;
    waitsUntil = 0;
    isTapped = false;
    return false;
  };
  let due = 0;
  const frame = (time: number): void => {
    requestAnimationFrame(frame);
    if (time < due - EARLY) return;
    due = Math.max(due + 1000 / clock.mostFrames, time);
    if (comesBack()) return;
    clock.step(elapsed());
  };
  requestAnimationFrame(frame);

  // Missing frames alone prove nothing: a page in view that stalls has none either, and its taps wait.
  followView();
  const worker = new Worker(URL.createObjectURL(new Blob([BEAT], { type: 'text/javascript' })));
  worker.onmessage = () => {
    if (viewer.seesPage || comesBack()) return;
    const ms = elapsed();
    if (ms > LONGEST_BEAT) clock.step(ms);
    else skip(ms, UNSEEN_FRAME);
  };
}
