/*
 * Builds the name and points lines that the leader's box and the rows of the maze's ranking share.
 */
import * as Lang from '../../../defs/lang';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { getLang } from '../../../defs/util/lang';
import type { RankedPlayer } from '../../../model/rank/rankRows';
import { levelText } from '../../../rules/text/levelText';

const row = dsConsts.Rank;

export const walkerName = (walker: RankedPlayer): string =>
  `${walker[row.name]}  ${levelText(walker[row.lvl], walker[row.magicLvl])}`;
/**
 * A walker without a score reads 0.
 */
export const walkerScore = (walker: RankedPlayer): string =>
  `${getLang(Lang.mazePoints)}：${walker[row.score] ?? 0}`;
