import type { Texts } from './text';

/** Everything that is said in staged fights, and the hints that go with the first steps. */
export const stories: Texts = {
  // the pet that ran away
  2151: ['storyRunaway', '会离家出走的小跟班'],
  1239: ['runawayBegins', '有人在追一只小家伙，看看怎么回事！'],
  1223: ['runawayGiveItBack', '把我的宠物还给我！'],
  1224: ['runawayNoFood', '我才不回去，你从来不给饭吃！'],
  1228: ['runawayBystander', '我只是来凑热闹的！'],
  1225: ['runawayAteThree', '可恶……它一顿能吃三碗啊……'],
  1226: ['runawayThanks', '谢谢你！我要去看更大的世界啦！'],
  1227: ['runawayComeBack', '玩累了，记得回来吃晚饭。'],
  1240: ['runawayEnds', '吵成这样，原来只为了一顿饭。'],

  // the slime that divides
  2152: ['storySlimes', '越打越多的史莱姆'],
  1321: ['slimesMultiply', '小心！这只史莱姆越打越多，别被它们埋了！'],
  1333: ['slimeTaunt', '打我呀，一个变两个！'],

  // the messenger of the moon
  2153: ['storyMoon', '月光不外借'],
  1241: ['moonBegins', '有人在追月之女神的使者，快帮帮她！'],
  1229: ['moonHandItOver', '把月光交出来，我家灯油太贵了！'],
  1230: ['moonNotForSale', '月光不卖，也不外借。'],
  1231: ['moonOneSpoon', '那……能分我一小勺吗？'],
  1232: ['moonJustLookUp', '抬头就有，从不收钱。'],
  1233: ['moonRoundTonight', '今晚的月亮，好像特别圆。'],
  1242: ['moonEnds', '呼，月亮还在，大家可以安心睡觉了。'],

  // the goddess in the middle of the night
  2154: ['storyGoddess', '守护女神的夜晚'],
  1322: ['cheerTheGoddess', '魔物冲着女神来了！快速点击屏幕，为她加油打气！'],

  // the toll
  2155: ['storyDemons', '恶魔的收费站'],
  1243: ['demonsBegin', '四个恶魔在路口收过路费，太不像话了！'],
  1234: ['demonsMakeWay', '让一让，我们赶时间。'],
  1235: ['demonsPayToll', '过路费！一人一块余烬！'],
  1236: ['demonsOnlyFists', '我只有拳头，要找零吗？'],
  1237: ['demonsNoMoreToll', '不收了……以后都不收了……'],
  1238: ['demonsLesson', '路是大家的，记住了。'],
  1244: ['demonsEnd', '收费站关门啦，大家可以回家了！'],

  // the first bosses of the road
  1325: ['biggerOnesAhead', '干得漂亮！前面还有更大的家伙。'],
  1326: ['wearBetterPieces', '捡到更好的装备就换上，别舍不得。'],
  1327: ['autoFightFrom30', '到了30级，BOSS就能交给自动挑战啦。'],
  1328: ['cityTalksOfYou', '主城里已经有人在谈论你了！'],
  1324: ['nameTravels', '漂亮！风把你的名字又吹远了一点。'],

  // the first shared bosses
  1247: ['attackTheOwner', '点这里攻击归属者，把奖励抢过来！'],
  1331: ['strikeBack', '他又回来了！点这里反击！'],
  1246: ['ownerWinsAll', '漂亮！BOSS倒下时你是归属者，奖励全归你！'],
  1323: ['mostDamageWins', '这么多人一起上？那就比比谁的伤害最高！'],
};
