import { clock } from '../../platform/clock/Clock';
import { pointer } from '../../platform/input/Pointer';
import type { PointerNotice } from '../../platform/input/PointerNotice';
import { stage } from '../../platform/stage/Stage';

const DELAY = 60;

const enable = (): void => {
  pointer.enabled = true;
};

/** One press must not fire twice: after every release the program takes no input for a moment. */
export function debounceClicks(): void {
  const rest = ({ target }: PointerNotice): void => {
    const { clickDelay } = target as { clickDelay?: number };
    pointer.enabled = false;
    clock.timers.once(clickDelay ?? DELAY, pointer, enable);
  };
  stage.on('release', undefined, rest);
  stage.on('releaseOutside', undefined, rest);
}
