import { expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { http } from '../../platform/net/http';
import { BrowserBridge } from '../bridge/BrowserBridge';
import { usePlatform } from '../bridge/platform';
import { ShellBridge } from '../bridge/ShellBridge';
import { StandInShell } from '../bridge/testing/StandInShell';
import { loadStartConfig } from './startUp';

const settings = { version: 'https://play.test' };
const showNetError = vi.fn();

test.each([
  { what: 'a browser', bridge: new BrowserBridge(settings), ends: [3, 7, 0] },
  { what: 'an app', bridge: new ShellBridge(new StandInShell(), settings), ends: [3, 7, 0] },
  {
    what: 'an app that shows the failure itself',
    bridge: Object.assign(new ShellBridge(new StandInShell(), settings), { showNetError }),
    ends: [1, 1, 1],
  },
])(
  'without a network $what asks for the version again, unless the shell decides',
  async ({ bridge, ends }) => {
    usePlatform(bridge);
    let asked = 0;
    http.send = async () => {
      if (++asked < 3) throw new TypeError('Failed to fetch');
      return '{"appVersion":7}';
    };
    loadStartConfig({}, () => {});
    for (let second = 0; second < 20; second++) {
      await new Promise(setImmediate);
      clock.step(1000);
    }
    expect([asked, bridge.appVersion, showNetError.mock.calls.length]).toEqual(ends);
  },
);
