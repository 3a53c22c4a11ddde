/*
 * Spells a layer number with the digit words of the current language.
 */
import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';

/** The number of a layer, in words. */
export function getLayerStr(layer: number): string {
  const words = getLang(Lang.digits).split(',');
  const [tens, ones] = [Math.floor(layer / 10), layer % 10];
  // Works for 0 to 99. A single ten drops its leading digit and a zero at the end is left out: 10
  // is words[10], 21 is words[2] + words[10] + words[1].
  const word =
    tens === 0 ? words[ones] : (tens > 1 ? words[tens] : '') + words[10] + (ones ? words[ones] : '');
  return getLang(Lang.layer, word);
}
