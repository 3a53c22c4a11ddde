import { callHook } from '../../core/bridge/platform';
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';

/** Powers of ten with the language id of their word. */
const UNITS = [
  [1e20, Lang.hundredQuintillions],
  [1e16, Lang.tenQuadrillions],
  [1e12, Lang.trillions],
  [1e8, Lang.hundredMillions],
  [1e4, Lang.tenThousands],
] as const;

/** A number, from ten thousand up in the largest unit that it reaches. The kind is for the shell alone. */
export function formatByWan(value: number | null | undefined, decimals = 1, kind?: number): string {
  if (value === null || value === undefined) return '';
  const own = callHook('fixed_ByWan', getLang, value, decimals, kind as number);
  if (own) return own.value;
  const unit = UNITS.find(([power]) => value >= power);
  if (unit) return (value / unit[0]).toFixed(decimals) + getLang(unit[1]);
  return decimals === 0 ? value.toFixed(0) : String(value);
}
