import { dialogs } from '../../platform/screen/dialogs';
import { DESIGN_HEIGHT, stage } from '../../platform/stage/Stage';
import type { Bridge } from './Bridge';

/** The design's width by its height, cut to five places. Wider screens get bars at their sides. */
const WIDEST = 0.56338;

/** Extra height below this is ignored. */
const LEAST_EXTRA = 10;

const NOTCH = 90;

type Fit = Pick<Bridge, 'sdHeight' | 'srHeight' | 'fitHeight'>;

/**
 * Fits the stage to the screen. On tall screens the design lies at the bottom, and the dialogs cover the
 * room above it as well. All places are absolute, so it may run again whenever the screen changes.
 */
export function fitScreen(fit: Fit, notchHeight: number): void {
  const { screenWidth, screenHeight } = stage;
  const isWide = screenWidth / screenHeight > WIDEST;
  const mode = isWide ? 'showall' : 'fixedauto';
  if (stage.scaleMode !== mode) stage.scaleMode = mode;
  const extra = isWide ? 0 : stage.height - DESIGN_HEIGHT;
  const offset = extra >= LEAST_EXTRA ? extra : 0;
  fit.sdHeight = extra;
  fit.srHeight = offset;
  fit.fitHeight = notchHeight || NOTCH;
  stage.y = offset;
  stage.spareHeight = extra - offset;
  stage.hitArea = {
    contains: (x, y) => x >= 0 && x < stage.width && y >= -offset && y < stage.height - offset,
  };
  dialogs.coverFrom(-offset);
  console.log(`screen ${screenWidth} x ${screenHeight}, ${mode}`);
}
