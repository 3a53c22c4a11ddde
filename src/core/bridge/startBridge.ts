import { clock } from '../../platform/clock/Clock';
import { http } from '../../platform/net/http';
import { isPlainObject } from '../base/values';
import { BrowserBridge } from './BrowserBridge';
import type { NativeShell } from './NativeShell';
import { platform, usePlatform } from './platform';
import { PracticeBridge } from './PracticeBridge';
import type { Settings } from './Settings';
import { ShellBridge } from './ShellBridge';

declare global {
  /** Put into the page by a native app. */
  var nativeShell: NativeShell | undefined;
  /** For the shell, when its screen has changed. */
  var refreshView: (() => void) | undefined;
}

type Page = Pick<Location, 'origin' | 'host' | 'protocol'>;

/** Something in the browser may hold back just this file, so the page does not ask for ever. */
const MOST_REPEATS = 10;
const PAUSE = 1000;

/** Chooses this page's bridge. The services of one from the web are at its own address unless the settings differ. */
export async function startBridge(page: Page): Promise<void> {
  const settings = { ...servicesOf(page), ...(await readSettings(isFromWeb(page) ? MOST_REPEATS : 0)) };
  const shell = globalThis.nativeShell;
  if (shell) usePlatform(new ShellBridge(shell, settings));
  else usePlatform(new (settings.practice === true ? PracticeBridge : BrowserBridge)(settings));
  globalThis.refreshView = () => platform.fixedScreen(0);
}

const isFromWeb = ({ protocol }: Page): boolean => /^https?:$/.test(protocol);

function servicesOf(page: Page): Settings {
  if (!isFromWeb(page)) return {};
  const { origin, host, protocol } = page;
  const here = `//${host}`;
  return { version: origin, account: here, trace: here, rows: here, secure: protocol === 'https:' };
}

/** Whatever the server says is an answer. Only when it is out of reach does `fetch` end in a `TypeError`. */
async function readSettings(repeats: number): Promise<Settings> {
  try {
    const settings: unknown = JSON.parse(await http.send('settings.json', {}));
    return isPlainObject(settings) ? settings : {};
  } catch (fault) {
    if (!(fault instanceof TypeError) || repeats === 0) return {};
    await new Promise((done) => clock.timers.once(PAUSE, {}, done));
    return readSettings(repeats - 1);
  }
}
