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

/** Chooses the bridge of this page. The services of one from the web are at its own address unless the settings differ. */
export async function startBridge(page: Page): Promise<void> {
  const settings = { ...servicesOf(page), ...(await readSettings()) };
  const shell = globalThis.nativeShell;
  if (shell) usePlatform(new ShellBridge(shell, settings));
  else usePlatform(new (settings.practice === true ? PracticeBridge : BrowserBridge)(settings));
  globalThis.refreshView = () => platform.fixedScreen(0);
}

function servicesOf({ origin, host, protocol }: Page): Settings {
  if (!/^https?:$/.test(protocol)) return {};
  const here = `//${host}`;
  return { version: origin, account: here, trace: here, rows: here, secure: protocol === 'https:' };
}

async function readSettings(): Promise<Settings> {
  try {
    const settings: unknown = JSON.parse(await http.send('settings.json', {}));
    return isPlainObject(settings) ? settings : {};
  } catch {
    return {};
  }
}
