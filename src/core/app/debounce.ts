import { pointer } from '../../platform/input/Pointer';
import type { PointerNotice } from '../../platform/input/PointerNotice';
import { stage } from '../../platform/stage/Stage';

const DELAY = 60;

/** One press must not fire twice: after every release the program takes no input for a moment. */
export function debounceClicks(): void {
  const rest = ({ target }: PointerNotice): void =>
    pointer.rest((target as { clickDelay?: number }).clickDelay ?? DELAY);
  stage.on('release', undefined, rest);
  stage.on('releaseOutside', undefined, rest);
}
