import type { Texts } from '../text';

/** Calling the heroes of further jobs, and the mage who would rather sleep on. */
export const jobs: Texts = {
  114: ['callJob', '召唤%s'],
  115: ['wakeMage', '叫醒爱打瞌睡的法师露薇'],
  116: ['jobNeedsRating', '小队评级达到%s'],
  117: ['jobNeedsLevel', '小队等级达到%s级'],
  118: ['unlockJob', '解锁职业'],
  2139: ['pinchHerNose', '捏她鼻子'],
  2140: ['mageSleepsStanding', '咖啡厅还没开张，门口已经睡着一位法师。'],
  2141: ['shoutAtHer', '大声喊她'],
  2142: ['mageSleepsOn', '她晃了晃又睡着了，嘴角还沾着梦里的奶油。'],
  2143: ['itIsADeal', '一言为定'],
  2144: ['magePromises', '露薇揉揉眼睛：“你先去打赢前面的魔物，我收拾好行李就来！”'],
  2145: ['mageComesAfterStage', '通过第3关后，露薇就会加入队伍'],
  2146: ['setOutTogether', '一起出发'],
  2147: ['mageHasPacked', '三本书，一袋蜂蜜糖，一根法杖。露薇已经准备好了。'],
  2148: ['mageDreams', '唔……再睡五分钟……等我吃完这块蛋糕……'],
  2149: ['mageWakes', '哇啊！哪里着火了？！……咦，是你在喊我呀。我叫露薇，梦里的蛋糕只剩最后一口了！'],
  2150: ['goOn', '继续'],
  21068: ['swordsman', '剑士'],
  21069: ['mage', '法师'],
  21070: ['archer', '射手'],
  21071: ['knight', '骑士'],
};
