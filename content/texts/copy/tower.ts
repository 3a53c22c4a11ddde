import type { Texts } from '../text';

/** The tower of adventures and the endless maze. */
export const tower: Texts = {
  1099: ['tower', '探险'],
  1106: ['strengthBackIn', '体力恢复：%s'],
  1107: ['strengthFull', '已满'],
  1108: ['floorNumber', '第%s层'],
  1110: ['treasuryOpensAt', '通过第%s层开启新的宝库'],
  1111: ['treasuresForStrength', '今日体力探宝：%s'],
  1112: ['treasuresForDiamonds', '今日花钻探宝：%s'],
  2111: ['mazePointsIfShut', '就算打不开，也能得到%s分'],
  2112: ['mazePointsGained', '获得%s分'],
  2113: ['mazeScore', '积分：%s'],
  2114: ['mazeClosesIn', '距离关闭：'],
  2117: ['mazePoints', '得分'],
  2118: ['mazePointsNeeded', '%s分可得'],
  2120: ['mazePointsIfOpen', '打开后可以得到%s分'],
  2121: ['endlessMaze', '无尽迷宫'],
};
