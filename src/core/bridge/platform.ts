import type { Bridge } from './Bridge';
import { BrowserBridge } from './BrowserBridge';
import type { HookName, Hooks } from './Hooks';

/** The bridge of this build. */
export let platform: Bridge = new BrowserBridge();

export function usePlatform(bridge: Bridge): void {
  platform = bridge;
}

/**
 * Calls an optional member of the bridge. Nothing comes back when the bridge has none; else its answer as
 * `value`, and a hook that replaces a step has done it:
 * `if (callHook('fixed_playSound', address)) return;`
 */
export function callHook<N extends HookName>(
  name: N,
  ...args: Parameters<Hooks[N]>
): { value: ReturnType<Hooks[N]> } | undefined {
  const hook = platform[name] as ((...args: Parameters<Hooks[N]>) => ReturnType<Hooks[N]>) | undefined;
  return hook && { value: hook.apply(platform, args) };
}
