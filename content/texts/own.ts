import type { Texts } from './text';

/**
 * They come with the program, since the language table of other game data lacks them. One that has them wins: it may
 * be a translation.
 */
export const own: Texts = {
  2_000_000_001: ['filesIncomplete', '游戏文件没有下载完整，请检查网络后再试一次'],
  2_000_000_002: ['nothingHere', '空空如也，干净如斯'],
  2_000_000_003: ['loginFailed', '登录或注册没有成功，请再试一次'],
  2_000_000_004: ['loginNeedsBoth', '账号和密码都要填哦'],
  2_000_000_005: ['loginWrong', '账号或密码不对'],
  2_000_000_006: ['accountTaken', '这个账号已经被注册了'],
  2_000_000_007: ['passwordsDiffer', '两次输入的密码不一样'],
  2_000_000_008: ['accountTooLong', '账号限32个字，可用文字、数字和_.@-'],
  2_000_000_009: ['passwordTooLong', '密码太长啦'],
  2_000_000_010: ['loginTooOften', '试得太频繁了，请稍等一会儿'],
  2_000_000_011: ['noServer', '连不上服务器，请检查网络'],
  2_000_000_012: ['neverPlayedServers', '还没有登录过的服务器'],
  2_000_000_013: ['chatFromLevel', '到%s级就可以发言啦'],
  2_000_000_014: ['inheritTooYoung', '等级再高一些，就能唤醒传承装备了'],
  2_000_000_015: ['practicePayment', '练习支付：%s元<br>这只是练习，不会扣除任何费用。'],
  2_000_000_016: ['paymentCancelled', '已取消支付'],
  2_000_000_017: ['practiceShortcut', '练习：已添加到桌面，再打开这里就能领奖'],
  2_000_000_018: ['partnerNotJoined', '这位伙伴还没有加入，先看看简介吧'],
  2_000_000_019: ['pieceForSaleOnly', '未锁定，可以出售'],
  2_000_000_020: ['spiritUnlocked', '未锁定，可以分解'],
  2_000_000_021: ['heroesWait', '打完了！下一个打谁？'],
  2_000_000_022: ['qualityRestarts', '切换画质需要重新进入游戏，现在切换吗？'],
  2_000_000_023: ['wonThisWeek', '本周的通关奖励已经领过了'],
  2_000_000_024: ['pillarAttacked', '快点上面的石柱牌！'],
  2_000_000_025: ['pillarLost', '石柱被抢走了！再去夺回来吧'],
  2_000_000_026: ['autoFightStops', '自动挑战先停一停，去“提升”变强吧！'],
  2_000_000_027: ['guildScore', '行会积分：%s'],
  2_000_000_028: ['scoreToPrizes', '离第三名还差：%s'],
  2_000_000_029: ['prizesForScorers', '※前三名的行会里，有积分的会员都有奖励'],
  2_000_000_030: ['sweep', '扫荡'],
  2_000_000_031: ['guildFromLevel', '%s级可加入'],
  2_000_000_032: ['noOtherOpponents', '附近没有别的对手了'],
  2_000_000_033: ['offlineNoRoom', '背包装不下了，%s件装备已自动出售'],
};
