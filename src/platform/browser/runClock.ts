import { clock } from '../clock/Clock';
import { skip } from '../draw/skip';

/** Browsers stop the frames of a hidden page and slow its timers down, but not those of a worker. */
const BEAT = 'setInterval(() => postMessage(0), 1000)';

/** Displays are never quite regular: milliseconds by which a frame may come before it is due. */
const EARLY = 4;

/** Fighters decide once a frame. With a second in one frame they would mostly stand and wait. */
const UNSEEN_FRAME = 100;
/** What is longer the page has stood still, and nobody fought. Cut into frames it would look like a silent server. */
const LONGEST_BEAT = 3000;

/** Lets time pass: with every frame of the display, and once a second while the page is hidden. */
export function runClock(): void {
  clock.now = Math.round(performance.timeOrigin + performance.now());
  let last = Math.floor(performance.now());
  const elapsed = (): number => {
    // Whole milliseconds, as times go into messages and tables.
    const now = Math.floor(performance.now());
    const ms = now - last;
    last = now;
    return ms;
  };
  let isBack = false;
  /** After a standstill one frame is left out, so that what has arrived comes before all that was due meanwhile. */
  const comesBack = (): boolean => (isBack = !isBack && performance.now() - last > LONGEST_BEAT);
  let due = 0;
  const frame = (time: number): void => {
    requestAnimationFrame(frame);
    if (time < due - EARLY) return;
    due = Math.max(due + 1000 / clock.mostFrames, time);
    if (comesBack()) return;
    clock.step(elapsed());
  };
  requestAnimationFrame(frame);

  const worker = new Worker(URL.createObjectURL(new Blob([BEAT], { type: 'text/javascript' })));
  worker.onmessage = () => {
    if (!document.hidden || comesBack()) return;
    const ms = elapsed();
    if (ms > LONGEST_BEAT) clock.step(ms);
    else skip(ms, UNSEEN_FRAME);
  };
}
