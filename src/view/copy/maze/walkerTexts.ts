import { dsConsts } from '../../../defs/protocol/dsConsts';
import { getLang } from '../../../defs/util/lang';
import type { RankedPlayer } from '../../../model/rank/rankRows';
import { levelText } from '../../../rules/text/levelText';

const row = dsConsts.Rank;
const SCORE = 2117;

export const walkerName = (walker: RankedPlayer): string =>
  `${walker[row.name]}  ${levelText(walker[row.lvl], walker[row.magicLvl])}`;
export const walkerScore = (walker: RankedPlayer): string => `${getLang(SCORE)}：${walker[row.score] ?? 0}`;
