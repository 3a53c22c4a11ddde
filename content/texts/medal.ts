import type { Texts } from './text';

/** Titles to wear and the cup that collects them. */
export const titles: Texts = {
  157: ['activate', '激活'],
  171: ['cupOpensAt', '%s级奖杯激活'],
  1040: ['titles', '称号'],
  1047: ['titleLevel', '强化+%s'],
  1048: ['strengthenTitle', '强化'],
  1049: ['titleAtTop', '已满级'],
  1050: ['titleStrengthening', '称号强化'],
};
