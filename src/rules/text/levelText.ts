import { getLang } from '../../defs/util/lang';

const LANG = { level: 32, magicLevel: 1203 };

/** Beyond the highest level only the magic level counts. */
export const levelText = (level = 0, magicLevel = 0): string =>
  magicLevel ? getLang(LANG.magicLevel, magicLevel) : getLang(LANG.level, level);
