import * as Lang from '../../defs/lang';
import { getLang } from '../../defs/util/lang';

/** Beyond the highest level only the magic level counts. */
export const levelText = (level = 0, magicLevel = 0): string =>
  magicLevel ? getLang(Lang.magicLevel, magicLevel) : getLang(Lang.level, level);
