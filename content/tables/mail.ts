/*
 * Holds the words of the game's own mails and of its chat announcements, as table rows and for
 * direct use by other code. `wordsOf` finds a letter by its mail type and fills in the values,
 * while the rows of `c_mail` keep the bare `%s`. The announcements are put together when the
 * module loads. The one for the world boss takes its hour and level from the settings for them, so
 * it follows a change there by itself.
 */
import { type MailType, mailTypeKey } from '../../src/defs/enums/mail';
import { stringFormat } from '../../src/rules/text/parameters';
import { LinkMainId as to } from '../../src/defs/screens/links';
import { clockTime, HOURS } from '../hours';
import { levelOf } from './openings';
import { join, type Tables } from './table';
import { say } from './words';

/**
 * Letters are keyed by the name of their type, so an entry for a name that `mailTypeKey` lacks
 * does not compile.
 */
type Mail = keyof typeof mailTypeKey;
/**
 * The order counts, because both `wordsOf` and the rows of `c_mail` unpack a letter by position.
 */
type Letter = readonly [from: string, title: string, content: string];

const CITY = '余烬城';
const GUILD = '行会';

/** Letters of the game itself; whatever has no letter here brings its own words. */
const LETTERS: Partial<Record<Mail, Letter>> = {
  arenaRank: ['竞技场主', '竞技场排名奖励', '今天你排在第%s名。掌声、鲜花和奖励都在这里。'],
  vip: ['贵族使者', '贵族礼包', '尊贵的朋友，这是今天的礼物，请收好。'],
  equipChest: ['商人', '装备宝箱', '背包放不下的装备，我替你装进信封了。'],
  coupon: [CITY, '兑换码奖励', '暗号正确。礼物请查收。'],
  pkKill: ['卫兵', 'PK排名奖励', '今天你排在第%s名。下次记得把对手也扶起来。'],
  linkShare: [CITY, '分享奖励', '谢谢你把这里告诉朋友。'],
  guildAward: [GUILD, 'BOSS行会奖励', '大家一起打的，大家一起分。'],
  hurtAward: ['猎龙人', 'BOSS伤害奖励', '你的每一拳它都记得。'],
  rankAward: ['猎龙人', 'BOSS排名奖励', '你排在第%s名。我们请你继续保持，BOSS求你别再来了。'],
  killAward: ['猎龙人', '最后一击奖励', '最后那一下，全场都看见了。'],
  redEnvelopeExpire: [CITY, '红包退回', '没有被领走的部分，原样送回。'],
  worldBossWin: ['猎龙人', '世界BOSS胜利奖励', '世界今天也没有毁灭，多亏了你。'],
  worldBossLose: ['猎龙人', '世界BOSS参与奖励', '它逃走了，但是它一瘸一拐的。'],
  worldBossLastKill: ['猎龙人', '世界BOSS最后一击', '你亲手关上了今天的灾难。'],
  guildBoss: [GUILD, '行会副本击杀奖励', 'BOSS倒下的声音，行会大厅都听见了。'],
  guildChapter: [GUILD, '行会副本通关奖励', '整整一章，一个人也没有落下。'],
  treasureMove: ['卫兵', '神圣钥匙被夺', '%s拿走了你的神圣钥匙。我们追了两条街，他跑得很快。'],
  treasureOpen: ['商人', '圣物宝箱开启', '锁开了。里面的东西归你。'],
  guildWarRank1: [GUILD, '争夺战排名奖励', '行会排在第%s名，今晚加菜。'],
  guildWarRank3: [GUILD, '争夺战个人奖励', '你在遗迹争夺战排在第%s名，旗帜为你多飘了一会儿。'],
  impeachAll: [GUILD, '会长更替', '%s接任了会长，请多关照。'],
  impeachUp: [GUILD, '你是会长了', '大家把行会交给你了，钥匙在门垫下面。'],
  impeachFall: [GUILD, '会长卸任', '辛苦了。会长的椅子换了主人，朋友还是朋友。'],
  bagFullSupply: ['商人', '背包满了', '战利品放不下，先寄到这里，请整理背包。'],
  giveMedal: ['长老', '新的称号', '你做到了，这个称号属于你。'],
  temp7day: ['长老', '新服竞赛奖励', '这一天你排在第%s名。'],
  sevenLogin: ['女仆爱丽丝', '登录奖励', '欢迎回来，点心还热着。'],
  presidentAward: [GUILD, '争夺战会长奖励', '带路的人，也要吃饱。'],
  dealWareHouse: [GUILD, '会长分配奖励', '会长从仓库里挑了这个给你。'],
};

/** What such a letter says, with the values of its text. */
export function wordsOf(type: MailType, args: readonly unknown[] = []) {
  // Callers have the number of a type but `LETTERS` is keyed by name, so this searches back from
  // one to the other.
  const key = Object.keys(mailTypeKey).find((name) => mailTypeKey[name as Mail] === type) as Mail;
  // Only types with an entry in `LETTERS` may come here. For another one there is nothing to
  // unpack, and this line throws.
  const [fromName, title, content] = LETTERS[key]!;
  // The values belong to the content alone, and their number and order must match its `%s` marks:
  // `arenaRank` needs one, `guildAward` none.
  return { fromName, title, content: stringFormat(content, args) };
}

/** Announcements of the game in the chat. The link's last number picks its label. */
const NOTICES: readonly (readonly [id: number, text: string, jump?: readonly number[]])[] = [
  [1, '%s通过了第%s关，余烬城为你点灯'],
  [2, '%s获得了%s，真让人羡慕', [to.ShopPet, 0, 0, 0]],
  [3, '%s在竞技场登上第%s名', [to.ArenaMain, 0, 0, 0]],
  [4, '%s打开金宝箱，得到了%s', [to.Bag, 1, 0, 0]],
  [5, 'BOSS%s出现了，快去集合', [to.BossWar, 1, 0, 0]],
  [6, '行会“%s”成立了，正在招人，欢迎加入', [to.GuildMain, 0, 0, 0]],
  [
    7,
    `世界BOSS${clockTime(HOURS.worldBoss[0])}准时到来，${levelOf('worldboss')}级起的队伍请带好点心`,
    [to.WorldBossMain, 0, 0, 0],
  ],
  [8, '小提示：背包过半以后，不如已有的装备会当场熔炼'],
  [9, '小提示：挑战BOSS时点一点敌人，指尖也有力量'],
  [10, '遗迹争夺战结束！行会%s占领了遗迹。%s', [to.GuildWarMain, 0, 0, 0]],
  [11, '%s给了世界BOSS最后一击，今晚的灾难结束了', [to.WorldBossMain, 0, 0, 0]],
  [12, '小提示：打不过的时候，先强化，再升星'],
  [13, '小提示：离线时小队也在战斗，回来记得收东西'],
  [14, '小提示：点别人的头像，可以看看他怎么搭配'],
  [15, '小提示：强化跟着部位走，换了装备也不会丢'],
  [16, '小提示：奖励箱上写着还差几关，通过后点开就能领取'],
  [17, '小提示：弹幕太热闹的话，可以在聊天设置里关掉'],
  [18, '小提示：邮件里的礼物只保管15天，趁热领取'],
  [19, '%s加入了行会，大家来打个招呼吧'],
  [20, '%s离开了行会'],
  [21, '%s升任副会长，恭喜'],
  [22, '%s接任了会长，请多关照'],
  [23, '行会升到了%s级，大家辛苦了'],
  [9999, '%s'],
];

/**
 * Mails expire after 15 days, which announcement 18 also tells the players in words, so the two
 * have to change together. The letter with a new title stays for 3650 days, about ten years. An
 * announcement without a link leaves `jump` undefined.
 */
export const letters: Tables = {
  c_mail: Object.entries(LETTERS).map(([key, [from, title, content]]) => ({
    id: mailTypeKey[key as Mail],
    fromName: say(from),
    title: say(title),
    content: say(content),
    // A title comes only once.
    expireDays: mailTypeKey[key as Mail] === mailTypeKey.giveMedal ? 3650 : 15,
  })),
  c_chatSys: NOTICES.map(([id, text, jump]) => ({ id, type: 1, text: say(text), jump: jump && join(jump) })),
};
