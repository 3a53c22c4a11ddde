import { clock } from '../clock/Clock';

/** Browsers stop the frames of a hidden page and slow its timers down, but not those of a worker. */
const BEAT = 'setInterval(() => postMessage(0), 1000)';

/** Displays are never quite regular: milliseconds by which a frame may come before it is due. */
const EARLY = 4;

/** Lets time pass: with every frame of the display, and once a second while the page is hidden. */
export function runClock(): void {
  clock.now = Math.round(performance.timeOrigin + performance.now());
  let last = Math.floor(performance.now());
  const step = (): void => {
    // Whole milliseconds, as times go into messages and tables.
    const now = Math.floor(performance.now());
    const elapsed = now - last;
    last = now;
    clock.step(elapsed);
  };
  let due = 0;
  const frame = (time: number): void => {
    requestAnimationFrame(frame);
    if (time < due - EARLY) return;
    due = Math.max(due + 1000 / clock.mostFrames, time);
    step();
  };
  requestAnimationFrame(frame);

  const worker = new Worker(URL.createObjectURL(new Blob([BEAT], { type: 'text/javascript' })));
  worker.onmessage = () => {
    if (document.hidden) step();
  };
}
