import type { Texts } from './text';

/** Why a door is still closed. Star signs write "开启" behind these. */
export const unlocks: Texts = {
  143: ['needsStage', '需通过第%s关'],
  144: ['needsCopy', '需通关：'],
  145: ['needsStarLayer', '需星灵达到第%s层'],
  146: ['needsFloor', '需探险通过第%s层'],
  147: ['needsRating', '需小队评级达到%s'],
  148: ['featureOff', '这个功能暂未开放'],
  149: ['needsAffix', '需获得过词缀【%s】'],
  150: ['needsDevilPower', '需魔王能量达到%s'],
  151: ['needsEnchanting', '需%s附魔达到%s级'],
  152: ['needsNobleLevel', '需贵族达到%s级'],
  153: ['needsGem', '需%s宝石达到%s级'],
  154: ['needsStars', '需%s升星达到%s星'],
  155: ['needsStrength', '需%s强化达到%s级'],
  929: ['copyNotFound', '没有找到要去的副本'],
  1113: ['needsTeamLevel', '需等级达到%s级'],
  1115: ['needsRunes', '需完成%s阶符文'],
  1117: ['needsMagicSchool', '需魔法学院达到%s级'],
  1118: ['opensOnServerDay', '开服第%s天开放'],
  2119: ['closedNow', '现在还没有开放哦'],
  2126: ['copyMoved', '这个副本已经搬家了'],
  11022: ['busyFighting', '战斗中走不开，打完再去吧'],
  11166: ['needsFairyStage', '需守护精灵达到%s阶'],
  11746: ['needsMonthCard', '需要拥有月卡'],
};
