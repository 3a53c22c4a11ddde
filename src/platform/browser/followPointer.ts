import { clock } from '../clock/Clock';
import { pointer } from '../input/Pointer';
import { stage } from '../stage/Stage';

/** Hands the first finger, or the main mouse button, on the canvas to the game. */
export function followPointer(canvas: HTMLElement): void {
  const follow = (
    type: 'pointerdown' | 'pointermove' | 'pointerup',
    run: (x: number, y: number) => void,
  ): void =>
    canvas.addEventListener(type, (event) => {
      if (!event.isPrimary || (type !== 'pointermove' && event.button !== 0)) return;
      if (type === 'pointerdown') canvas.setPointerCapture(event.pointerId);
      const { left, top } = canvas.getBoundingClientRect();
      const { x, y, scale } = stage.view;
      const pointX = (event.clientX - left - x) / scale;
      const pointY = (event.clientY - top - y) / scale;
      clock.post(() => run(pointX, pointY));
    });
  follow('pointerdown', (x, y) => pointer.press(x, y));
  follow('pointermove', (x, y) => pointer.move(x, y));
  follow('pointerup', (x, y) => pointer.release(x, y));
  canvas.addEventListener('pointercancel', () => clock.post(() => pointer.cancel()));
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  canvas.style.touchAction = 'none';
}
