import type { ClientConfig } from '../core/app/ClientConfig';
import { screens } from '../defs/screens/screens';
import { screenClasses } from './screens';

/** A switch that no channel uses. Opening ids of switches begin at 1000. */
const SWITCH = 99;
const SWITCHES = 1000;

/** The frame of the game itself, which is no feature. */
const FRAME = new Set(['FightScene', 'Index']);

/** Screens that are still to come are closed like features that a channel has switched off. */
export function lockUnwritten(config: ClientConfig): void {
  const missing = Object.entries(screens).filter(([name]) => !(name in screenClasses) && !FRAME.has(name));
  const locks = missing.map(([, { url }]) => [url, SWITCHES + SWITCH] as const);
  config.openMap = { ...config.openMap, ...Object.fromEntries(locks) };
  config.ignoreCfg = [...(config.ignoreCfg ?? []), SWITCH];
}
