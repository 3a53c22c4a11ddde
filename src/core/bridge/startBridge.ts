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

/** Chooses the bridge of this page. Its services are at the page's own address unless the settings differ. */
export async function startBridge(page: Pick<Location, 'origin' | 'host' | 'protocol'>): Promise<void> {
  const settings = await readSettings();
  const shell = globalThis.nativeShell;
  if (shell) {
    usePlatform(new ShellBridge(shell, settings));
  } else {
    const here = `//${page.host}`;
    const secure = page.protocol === 'https:';
    const services = { version: page.origin, account: here, trace: here, rows: here, secure };
    const Kind = settings.practice === true ? PracticeBridge : BrowserBridge;
    usePlatform(new Kind({ ...services, ...settings }));
  }
  globalThis.refreshView = () => platform.fixedScreen(0);
}

async function readSettings(): Promise<Settings> {
  try {
    const settings: unknown = JSON.parse(await http.send('settings.json', {}));
    return isPlainObject(settings) ? settings : {};
  } catch {
    return {};
  }
}
