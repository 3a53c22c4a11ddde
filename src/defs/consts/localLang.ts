// Written by tools/makeTexts.ts from content/texts; change the texts, not this file.

import { lookup } from './lookup';

/** Texts that are needed before the language table is loaded; they win over its texts of the same id. */
export const localLang = lookup({
  '9001': '%s-%s服',
  '9002': '※史莱姆正在给金币抛光……',
  '9003': '※女仆说咖啡还差最后一勺糖。',
  '9004': '※勇者出门忘了带剑，正在往回跑。',
  '9005': '※请不要喂食地图上的怪物，它们会跟你回家。',
  '9006': '※法师在念咒语，请假装听得懂。',
  '9007': '※铁匠说再敲三下就好，他昨天也是这么说的。',
  '9008': '※听说点一下屏幕，大家会打得更卖力。',
  '9009': '※宠物把地图叼走了，正在追。',
  '9010': '※挂机不是偷懒，是战略性休息。',
  '9011': '※下载游戏文件中,请稍候......',
  '9012': '※解压游戏文件中（解压过程不会消耗流量）',
  '9021': '账号已被封锁！',
  '9022': '设备已被封锁！',
  '9023': '确定',
  '9024': '有新版本请更新! ',
});
