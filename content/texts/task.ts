import { rules, tint, type Texts } from './text';

/** Tasks, achievements, urgent requests, sign-in and sharing. */
export const tasks: Texts = {
  186: ['addToFavourites', '把游戏收藏到桌面\n点击这里领取奖励'],
  187: ['addToHomeScreen', '把游戏添加到主屏幕\n点击这里领取奖励'],
  188: ['people', '%s人'],
  189: [
    'favouriteSteps',
    rules(
      '点击浏览器地址栏旁的收藏或安装按钮。',
      '把游戏图标放到桌面。',
      '从桌面图标进入游戏，就能领取奖励。',
    ),
  ],
  190: [
    'homeScreenSteps',
    rules('点击浏览器的分享或菜单按钮。', '选择“添加到主屏幕”。', '从主屏幕图标进入游戏，就能领取奖励。'),
  ],
  1025: ['achievements', '成就'],
  1026: ['achievementTitle', '%s %s星'],
  1027: ['achievementSkill', `${tint('%s：')}<br>${tint()}`],
  1028: ['achievementProperties', '成就属性'],
  1031: ['comesWith', '（%s激活）'],
  1034: ['wallLevel', '次元壁%s级'],
  1036: ['wallEffectGain', '受到的伤害减少：%s% → %s%'],
  1038: ['wallEffectLevel', '次元壁效果%s级'],
  1039: ['wallEffect', '受到的伤害减少：%s%'],
  2080: ['urgentTasks', '紧急委托'],
  2081: ['goToTask', '前往'],
  2082: ['claimTask', '领取'],
  2159: ['urgentOffer', '团长大人，有一份紧急委托，请你批准！'],
  2160: ['urgentWaits', '加油，我在这里等你的好消息！'],
  3147: ['dailySignIn', '每日签到'],
  3151: ['achievementPoints', '成就点：%s'],
  3214: ['weeklyTasks', '每周任务'],
  3228: ['dayNumber', '第%s天'],
  3506: ['dailyShare', '每日分享'],
  3507: ['friendsInvited', '当前累计邀请成功人数：%s'],
  3508: ['nextShareIn', '距离下次分享奖励：%s'],
  3509: ['friendCame', `好友%s来到余烬城，为你带来${tint()}×%s`],
  3510: ['shareTimes', '分享%s次'],
  7044: ['tasks', '任务'],
};
