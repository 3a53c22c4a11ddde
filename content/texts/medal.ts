import type { Texts } from './text';

/** Titles to wear and the cup that collects them. */
export const titles: Texts = {
  157: '激活',
  171: '%s级奖杯激活',
  1040: '称号',
  1047: '强化+%s',
  1048: '强化',
  1049: '已满级',
  1050: '称号强化',
};
