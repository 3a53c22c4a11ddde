import { platform } from '../../../core/bridge/platform';

/** Where a boss bar stands from the top, clear of a notch. */
export const bossBarTop = (top: number): number => top + (platform.srHeight ? platform.fitHeight : 0);
