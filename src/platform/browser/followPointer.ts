import { clock } from '../clock/Clock';
import { pointer } from '../input/Pointer';
import { stage } from '../stage/Stage';

/** Pixels of what mice count in, by `deltaMode`: pixels, lines and pages. */
const UNITS = [1, 40, 200];

/** Hands the first finger, or the main mouse button, on the canvas to the game. */
export function followPointer(canvas: HTMLElement): void {
  const post = (
    { clientX, clientY, timeStamp }: MouseEvent,
    run: (x: number, y: number, at: number) => void,
  ): void => {
    const { left, top } = canvas.getBoundingClientRect();
    const { x, y, scale } = stage.view;
    const pointX = (clientX - left - x) / scale;
    const pointY = (clientY - top - y) / scale;
    const at = performance.timeOrigin + timeStamp;
    clock.post(() => run(pointX, pointY, at));
  };
  const follow = (
    type: 'pointerdown' | 'pointermove' | 'pointerup',
    run: (x: number, y: number, at: number) => void,
  ): void =>
    canvas.addEventListener(type, (event) => {
      if (!event.isPrimary || (type !== 'pointermove' && event.button !== 0)) return;
      if (type === 'pointerdown') canvas.setPointerCapture(event.pointerId);
      post(event, run);
    });
  follow('pointerdown', (x, y, at) => pointer.press(x, y, at));
  follow('pointermove', (x, y, at) => pointer.move(x, y, at));
  follow('pointerup', (x, y, at) => pointer.release(x, y, at));
  const turn = (event: WheelEvent): void => {
    // With Ctrl the browser zooms.
    if (event.ctrlKey) return;
    event.preventDefault();
    const { deltaX, deltaY, deltaMode } = event;
    const unit = UNITS[deltaMode] / stage.view.scale;
    post(event, (x, y) => pointer.wheel(x, y, deltaY * unit, deltaX * unit));
  };
  // At a page's body browsers take listeners for passive unless they are told otherwise.
  canvas.addEventListener('wheel', turn, { passive: false });
  canvas.addEventListener('pointercancel', (event) => post(event, (_x, _y, at) => pointer.cancel(at)));
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  canvas.style.touchAction = 'none';
}
