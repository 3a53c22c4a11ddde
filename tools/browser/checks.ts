import { drawing } from './drawing';
import { firstWave } from './firstWave';
import { mainRoad } from './mainRoad';
import { waitFor } from './page';
import { painted } from './painted';
import type { Check } from './runCheck';
import { tutorial } from './tutorial';

/** What must work in a real browser. A line in the console as an error fails any of them. */
export const CHECKS: Readonly<Record<string, Check>> = {
  async start(page, address) {
    await page.goto(`${address}?debug=1`);
    await waitFor(page, 'm_txt_Account');
  },
  drawing,
  firstWave,
  mainRoad,
  painted,
  tutorial,
};
