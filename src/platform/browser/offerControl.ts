import { startControl } from '../control';

/** "?debug=1" in the page's address opens the control to the console and to browser tests. */
export function offerControl(): void {
  if (new URLSearchParams(location.search).get('debug') === '1') startControl();
}
