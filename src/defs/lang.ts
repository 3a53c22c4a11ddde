// Written by tools/makeTexts.ts from content/texts; change the texts, not this file.

import type { TextId } from './util/lang';

/** 等级：%s */
export const levelOf = 1 as TextId<1>;
/** 角色 */
export const roles = 3 as TextId<0>;
/** 伙伴 */
export const partners = 4 as TextId<0>;
/** 锻造 */
export const forge = 5 as TextId<0>;
/** 提升 */
export const growth = 6 as TextId<0>;
/** 背包 */
export const bag = 7 as TextId<0>;
/** 邮件 */
export const mail = 8 as TextId<0>;
/** 技能 */
export const skills = 9 as TextId<0>;
/** 符文 */
export const runes = 10 as TextId<0>;
/** 更换装备 */
export const changeEquipment = 11 as TextId<0>;
/** 穿戴装备 */
export const wearEquipment = 12 as TextId<0>;
/** 深渊装备 */
export const abyssEquipment = 13 as TextId<0>;
/** 传承 */
export const inherit = 14 as TextId<0>;
/** 精炼 */
export const refine = 15 as TextId<0>;
/** 通过第%s关 */
export const passStage = 16 as TextId<1>;
/** 评级%s */
export const reachRating = 17 as TextId<1>;
/** %s级解锁 */
export const unlocksAtLevel = 18 as TextId<1>;
/** 当前：%s +%s */
export const propertyNow = 19 as TextId<2>;
/** 下级：%s +%s */
export const propertyNext = 20 as TextId<2>;
/** 强化到%s级可精炼 */
export const refineFromLevel = 21 as TextId<1>;
/** 星级：%s */
export const starsOf = 22 as TextId<1>;
/** 基础属性 */
export const forgeProperties = 23 as TextId<0>;
/** 突破等级：%s */
export const breakLevel = 24 as TextId<1>;
/** %s +%s */
export const propertyGain = 25 as TextId<2>;
/** 加成 */
export const bonus = 26 as TextId<0>;
/** 附魔等级：%s */
export const enchantLevel = 27 as TextId<1>;
/** 失败会降到%s级 */
export const enchantFallsTo = 28 as TextId<1>;
/** 不会低于%s级 */
export const enchantNeverBelow = 29 as TextId<1>;
/** 精炼等级：%s */
export const refineLevel = 30 as TextId<1>;
/** 强化到%s级可继续精炼 */
export const refineNeedsLevel = 31 as TextId<1>;
/** Lv%s */
export const level = 32 as TextId<1>;
/** %s：%s <span color="%s">%s</span><br> */
export const runeProperty = 36 as TextId<4>;
/** 暗月徽章 */
export const moonBadge = 37 as TextId<0>;
/** 深渊法典 */
export const abyssCodex = 38 as TextId<0>;
/** 攻击加成 */
export const attackBonus = 39 as TextId<0>;
/** 生命加成 */
export const lifeBonus = 40 as TextId<0>;
/** %s：<span color="%s">%s</span> %s：<span color="%s">%s%</span> */
export const holySummary = 41 as TextId<6>;
/** %s：<span color="%s">%s</span><br> */
export const holyProperty = 42 as TextId<3>;
/** 结晶突破 */
export const crystalBreak = 43 as TextId<0>;
/** <span color="%s">%s</span> <span color="%s">%s</span><br> */
export const pieceTitle = 44 as TextId<4>;
/** 暗月徽章属性 */
export const badgeProperties = 47 as TextId<0>;
/** 深渊法典属性 */
export const codexProperties = 48 as TextId<0>;
/** %s：<span color="%s">%s%</span><br> */
export const holyRate = 49 as TextId<3>;
/** 分解可得深渊魔石%s */
export const abyssStonesBack = 50 as TextId<1>;
/** 【%s件】 */
export const spiritPieces = 53 as TextId<1>;
/** 集齐%s件后激活 */
export const activeWithPieces = 54 as TextId<1>;
/** <span font-size="%s">%s</span><br> */
export const spiritHeading = 61 as TextId<2>;
/** 品质： */
export const quality = 62 as TextId<0>;
/** 优秀 */
export const qualityGood = 64 as TextId<0>;
/** 稀有 */
export const qualityRare = 65 as TextId<0>;
/** 史诗 */
export const qualityEpic = 66 as TextId<0>;
/** 传说 */
export const qualityLegendary = 67 as TextId<0>;
/** 神话 */
export const qualityMythic = 68 as TextId<0>;
/** 永恒 */
export const qualityEternal = 69 as TextId<0>;
/** <span font-size="%s" color="%s">%s</span><br> */
export const bigTitle = 70 as TextId<3>;
/** （+%s%） */
export const rise = 71 as TextId<1>;
/** （-%s%） */
export const fall = 72 as TextId<1>;
/** 当前属性 */
export const propertiesNow = 73 as TextId<0>;
/** 合成后属性 */
export const propertiesWhenMade = 74 as TextId<0>;
/** %s级 */
export const levelWord = 75 as TextId<1>;
/** %s级共鸣（%s件）： */
export const resonanceNow = 76 as TextId<2>;
/** -%s级共鸣- */
export const resonanceLevel = 77 as TextId<1>;
/** %s件： */
export const resonancePieces = 78 as TextId<1>;
/** 天使契约 */
export const angelContract = 79 as TextId<0>;
/** 恶魔契约 */
export const demonContract = 80 as TextId<0>;
/** 更换契约 */
export const changeContract = 81 as TextId<0>;
/** 选择契约 */
export const chooseContract = 82 as TextId<0>;
/** 下次突破需要等级%s级 */
export const breakNeedsLevel = 83 as TextId<1>;
/** 伙伴详情 */
export const partnerDetails = 84 as TextId<0>;
/** %s的专属神器 */
export const artifactOf = 85 as TextId<1>;
/** 当前%s级 */
export const levelNow = 86 as TextId<1>;
/** 下一级：%s级 */
export const nextLevel = 87 as TextId<1>;
/** 尚未激活 */
export const notActiveYet = 88 as TextId<0>;
/** 激活消耗 */
export const activationCost = 89 as TextId<0>;
/** 已拥有：%s */
export const itemsHeld = 90 as TextId<1>;
/** 需求等级：%s */
export const pieceNeedsLevel = 91 as TextId<1>;
/** 收起 */
export const foldMenu = 92 as TextId<0>;
/** 展开 */
export const unfoldMenu = 93 as TextId<0>;
/** 部位：%s */
export const piecePart = 94 as TextId<1>;
/** 未锁定，可以出售和熔炼 */
export const pieceUnlocked = 95 as TextId<0>;
/** 已锁定，谁也卖不掉它 */
export const pieceLocked = 96 as TextId<0>;
/** 物品信息 */
export const itemInfo = 97 as TextId<0>;
/** 使用物品 */
export const useItem = 98 as TextId<0>;
/** 开启宝箱 */
export const openChest = 99 as TextId<0>;
/** 装备传承 */
export const inheritEquipment = 100 as TextId<0>;
/** 升级 */
export const upgrade = 102 as TextId<0>;
/** 进阶 */
export const raiseStage = 103 as TextId<0>;
/** %s件 */
export const piecesToSell = 104 as TextId<1>;
/** 出售可得 */
export const saleGives = 105 as TextId<0>;
/** 开启需要 */
export const chestNeeds = 106 as TextId<0>;
/** %s/%s */
export const keysHeld = 107 as TextId<2>;
/** 系统邮件 */
export const systemMail = 108 as TextId<0>;
/** %s号位 */
export const slotNumber = 109 as TextId<1>;
/** （%s星解锁） */
export const opensAtStar = 110 as TextId<1>;
/** 读完第%s章后解锁 */
export const biographyLocked = 111 as TextId<1>;
/** 故事还在书写中…… */
export const biographyUnwritten = 112 as TextId<0>;
/** 需要亲密度%s级 */
export const needsIntimacy = 113 as TextId<1>;
/** 召唤%s */
export const callJob = 114 as TextId<1>;
/** 叫醒爱打瞌睡的法师露薇 */
export const wakeMage = 115 as TextId<0>;
/** 小队评级达到%s */
export const jobNeedsRating = 116 as TextId<1>;
/** 小队等级达到%s级 */
export const jobNeedsLevel = 117 as TextId<1>;
/** 解锁职业 */
export const unlockJob = 118 as TextId<0>;
/** %s级 */
export const inheritLevel = 120 as TextId<1>;
/** %s：<span color="%s">%s</span> */
export const spiritProperty = 121 as TextId<3>;
/** 今日%s:%s - %s:%s */
export const worldBossHours = 122 as TextId<4>;
/** Lv%s %s */
export const worldBossName = 123 as TextId<2>;
/** 第%s-%s名 */
export const rewardPlaces = 124 as TextId<2>;
/** 我的伤害：%s */
export const myDamage = 125 as TextId<1>;
/** 行会伤害：%s */
export const guildDamage = 126 as TextId<1>;
/** 伤害：%s */
export const bossDamage = 127 as TextId<1>;
/** <span color="%s">%s</span>%s */
export const treasureReward = 128 as TextId<3>;
/** 守护时间结束后，<span color="%s">%s</span>就会解锁。<br><span color="%s">%s</span>等钥匙：已解锁<span color="%s">%s</span>把，未解锁<span color="%s">%s</span>把。<br> */
export const treasureGuarded = 129 as TextId<8>;
/** 打开<span color="%s">%s</span>需要<span color="%s">%s</span>等钥匙%s把。 */
export const treasureNeedsKeys = 130 as TextId<5>;
/** 立即抢购 */
export const buyCard = 131 as TextId<0>;
/** 续期 */
export const renewCard = 132 as TextId<0>;
/** 深渊商人 */
export const abyssTrader = 133 as TextId<0>;
/** 词缀属性 */
export const affixProperties = 134 as TextId<0>;
/** 词缀套装 */
export const affixSuits = 135 as TextId<0>;
/** %s件： */
export const affixPieces = 136 as TextId<1>;
/** 魔王能量 */
export const devilEnergyHeading = 137 as TextId<0>;
/** %s星： */
export const starHeading = 140 as TextId<1>;
/** 升星属性： */
export const starProperties = 141 as TextId<0>;
/** 等级上限： */
export const levelLimit = 142 as TextId<0>;
/** 需通过第%s关 */
export const needsStage = 143 as TextId<1>;
/** 需通关： */
export const needsCopy = 144 as TextId<0>;
/** 需星灵达到第%s层 */
export const needsStarLayer = 145 as TextId<1>;
/** 需探险通过第%s层 */
export const needsFloor = 146 as TextId<1>;
/** 需小队评级达到%s */
export const needsRating = 147 as TextId<1>;
/** 这个功能暂未开放 */
export const featureOff = 148 as TextId<0>;
/** 需获得过词缀【%s】 */
export const needsAffix = 149 as TextId<1>;
/** 需魔王能量达到%s */
export const needsDevilPower = 150 as TextId<1>;
/** 需%s附魔达到%s级 */
export const needsEnchanting = 151 as TextId<2>;
/** 需贵族达到%s级 */
export const needsNobleLevel = 152 as TextId<1>;
/** 需%s宝石达到%s级 */
export const needsGem = 153 as TextId<2>;
/** 需%s升星达到%s星 */
export const needsStars = 154 as TextId<2>;
/** 需%s强化达到%s级 */
export const needsStrength = 155 as TextId<2>;
/** 装备背包塞满啦！<br/><span color="%s">熔炼</span>几件旧装备，腾点地方吧。 */
export const bagFull = 156 as TextId<1>;
/** 激活 */
export const activate = 157 as TextId<0>;
/** 先放进两只宠物，它们才能抱在一起 */
export const petsNeedTwo = 158 as TextId<0>;
/** 神秘宠物 */
export const secretPet = 159 as TextId<0>;
/** 成功率%s% */
export const petChance = 160 as TextId<1>;
/** 还没有合适的装备，去打几只魔物吧 */
export const nothingToWear = 162 as TextId<0>;
/** 这里还空着，先穿上一件装备吧 */
export const nothingWorn = 163 as TextId<0>;
/** 野外PK记录 */
export const fieldPkRecord = 164 as TextId<0>;
/** 切磋记录 */
export const duelRecord = 165 as TextId<0>;
/** 零,一,二,三,四,五,六,七,八,九,十 */
export const digits = 169 as TextId<0>;
/** 觉醒消耗 */
export const awakenCost = 170 as TextId<0>;
/** %s级奖杯激活 */
export const cupOpensAt = 171 as TextId<1>;
/** 第%s层 */
export const layer = 172 as TextId<1>;
/** 先选一颗星魂吧 */
export const chooseSoulFirst = 173 as TextId<0>;
/** 修罗星魂 */
export const firstSoulKind = 174 as TextId<0>;
/** 契约卖掉就找不回来了，想好再点哦 */
export const contractSaleWarning = 178 as TextId<0>;
/** 可挑战 */
export const arenaReady = 179 as TextId<0>;
/** 第%s章 %s */
export const chapterTitle = 181 as TextId<2>;
/** 获得 */
export const gained = 182 as TextId<0>;
/** 录像太短啦，再多录一会儿吧 */
export const clipTooShort = 183 as TextId<0>;
/** 把游戏收藏到桌面 点击这里领取奖励 */
export const addToFavourites = 186 as TextId<0>;
/** 把游戏添加到主屏幕 点击这里领取奖励 */
export const addToHomeScreen = 187 as TextId<0>;
/** %s人 */
export const people = 188 as TextId<1>;
/** 1. 点击浏览器地址栏旁的收藏或安装按钮。<br>2. 把游戏图标放到桌面。<br>3. 从桌面图标进入游戏，就能领取奖励。 */
export const favouriteSteps = 189 as TextId<0>;
/** 1. 点击浏览器的分享或菜单按钮。<br>2. 选择“添加到主屏幕”。<br>3. 从主屏幕图标进入游戏，就能领取奖励。 */
export const homeScreenSteps = 190 as TextId<0>;
/** 1. 每次扭蛋消耗一份皇家猫粮，没有猫粮时使用钻石。<br>2. 每次扭蛋必得一只宠物。停下的图案对应它的稀有度，三个SSR必得超宠。<br>3. 连抽十次更省时间。至于运气，扭蛋机也说不准。 */
export const petCapsuleRules = 338 as TextId<0>;
/** 1. 摇动扭蛋机，就能和新宠物见面。<br>2. 重复的宠物可以两两合成。<br>3. 所有宠物都会增加战力，不用担心它们吃醋。 */
export const aboutPetCapsules = 347 as TextId<0>;
/** 没有找到要去的副本 */
export const copyNotFound = 929 as TextId<0>;
/** %s级 */
export const grade = 1002 as TextId<1>;
/** 当前评级：%s */
export const ratingNow = 1003 as TextId<1>;
/** 提升后： */
export const ratingNext = 1004 as TextId<0>;
/** 加成上限%s% */
export const cafeBonusCap = 1005 as TextId<1>;
/** 今日剩余%s/%s次 */
export const tradesLeftToday = 1006 as TextId<2>;
/** 分钟 */
export const minutes = 1007 as TextId<0>;
/** 已达最高等级 */
export const cafeAtTop = 1008 as TextId<0>;
/** 小队等级达到%s级后可继续培养 */
export const maidNeedsLevel = 1009 as TextId<1>;
/** %s<span color="%s">%s</span><br> */
export const cafeBonus = 1010 as TextId<3>;
/** 已满级 */
export const atTop = 1011 as TextId<0>;
/** 拥有：%s */
export const held = 1012 as TextId<1>;
/** <span color="%s">%s%</span> */
export const tintedShare = 1013 as TextId<2>;
/** 今日可买<span color="%s">%s</span>次 */
export const briberyLeft = 1014 as TextId<2>;
/** 小队等级达到%s级后可继续装修 */
export const decorationNeedsLevel = 1015 as TextId<1>;
/** 豪华度达到%s级后可继续宣传 */
export const advertisingNeedsLuxury = 1016 as TextId<1>;
/** <span color="%s">%s</span><span color="%s">%s</span>&nbsp;<span color="%s">%s</span><span color="%s">%s</span> */
export const inbornLine = 1017 as TextId<8>;
/** <span color="%s">%s</span> <span color="%s">%s</span> */
export const magicGain = 1018 as TextId<4>;
/** <span color="%s">%s：</span><span color="%s">%s</span> */
export const tintedProperty = 1019 as TextId<4>;
/** 小队评级 */
export const teamRating = 1020 as TextId<0>;
/** 女仆咖啡厅 */
export const maidCafe = 1021 as TextId<0>;
/** 成就 */
export const achievements = 1025 as TextId<0>;
/** %s %s星 */
export const achievementTitle = 1026 as TextId<2>;
/** <span color="%s">%s：</span><br><span color="%s">%s</span> */
export const achievementSkill = 1027 as TextId<4>;
/** 成就属性 */
export const achievementProperties = 1028 as TextId<0>;
/** <span color="%s">%s</span> */
export const tinted = 1029 as TextId<2>;
/** （已激活） */
export const active = 1030 as TextId<0>;
/** （%s激活） */
export const comesWith = 1031 as TextId<1>;
/** 效果： */
export const effect = 1032 as TextId<0>;
/** 次元壁%s级 */
export const wallLevel = 1034 as TextId<1>;
/** 受到的伤害减少：%s% → %s% */
export const wallEffectGain = 1036 as TextId<2>;
/** 次元壁效果%s级 */
export const wallEffectLevel = 1038 as TextId<1>;
/** 受到的伤害减少：%s% */
export const wallEffect = 1039 as TextId<1>;
/** 称号 */
export const titles = 1040 as TextId<0>;
/** 未激活 */
export const inactive = 1041 as TextId<0>;
/** %s级开启 */
export const opensAtLevel = 1044 as TextId<1>;
/** 评分：%s */
export const score = 1045 as TextId<1>;
/** <span color="%s">%s</span><span color="%s">%s</span> */
export const tintedPair = 1046 as TextId<4>;
/** 强化+%s */
export const titleLevel = 1047 as TextId<1>;
/** 强化 */
export const strengthenTitle = 1048 as TextId<0>;
/** 已满级 */
export const titleAtTop = 1049 as TextId<0>;
/** 称号强化 */
export const titleStrengthening = 1050 as TextId<0>;
/** 战斗力 */
export const combatWord = 1051 as TextId<0>;
/** 全属性 */
export const allProperties = 1052 as TextId<0>;
/** 宠物 */
export const pets = 1053 as TextId<0>;
/** 宠物养成 */
export const petCare = 1054 as TextId<0>;
/** 宠物升星 */
export const petStars = 1055 as TextId<0>;
/** 宠物投食 */
export const petFeeding = 1056 as TextId<0>;
/** 宠物强化 */
export const petStrengthening = 1057 as TextId<0>;
/** %s的宠物 */
export const petsOf = 1058 as TextId<1>;
/** %s宠物战力：%s */
export const petCombatOf = 1059 as TextId<2>;
/** 宠物数量：%s */
export const petCount = 1060 as TextId<1>;
/** 共鸣数量：%s */
export const petGroupCount = 1061 as TextId<1>;
/** 技能数量：%s */
export const petSkillCount = 1062 as TextId<1>;
/** （%s星激活） */
export const activeAtStar = 1064 as TextId<1>;
/** 成功率：%s% */
export const successChance = 1065 as TextId<1>;
/** 潜力：%s */
export const petAptitude = 1066 as TextId<1>;
/** 升到%s级可提高星级上限 */
export const moreStarsAtLevel = 1068 as TextId<1>;
/** 星级上限已达最高 */
export const petStarLimitAtTop = 1069 as TextId<0>;
/** 星级已达最高 */
export const petStarsAtTop = 1070 as TextId<0>;
/** 宠物达到%s级后可升到%s星 */
export const petStarNeedsLevel = 1071 as TextId<2>;
/** %s星 */
export const stars = 1072 as TextId<1>;
/** 守护精灵 */
export const fairy = 1073 as TextId<0>;
/** 烬羽 */
export const fairyEmber = 1074 as TextId<0>;
/** 月纱 */
export const fairyMoonInPrayer = 1075 as TextId<0>;
/** 风铃 */
export const fairyBellInPrayer = 1076 as TextId<0>;
/** 石楠 */
export const fairyHeatherInPrayer = 1077 as TextId<0>;
/** %s阶 */
export const stage = 1078 as TextId<1>;
/** %s达到%s级激活 */
export const fairyOpensAt = 1079 as TextId<2>;
/** 精灵祈愿 */
export const fairyPrayer = 1080 as TextId<0>;
/** 精灵觉醒 */
export const fairyAwakening = 1081 as TextId<0>;
/** 力量祈愿 */
export const prayForPower = 1082 as TextId<0>;
/** 心灵祈愿 */
export const prayForMind = 1083 as TextId<0>;
/** 守护精灵达到%s阶后可继续祈愿 */
export const prayerNeedsStage = 1084 as TextId<1>;
/** 已达最高等级 */
export const levelAtTop = 1086 as TextId<0>;
/** 升级消耗 */
export const upgradeCost = 1087 as TextId<0>;
/** 精灵觉醒已达最高等级 */
export const awakeningAtTop = 1088 as TextId<0>;
/** 天赋%s */
export const inbornTalent = 1089 as TextId<1>;
/** 下级 */
export const inbornNext = 1090 as TextId<0>;
/** 尚未觉醒 */
export const inbornAsleep = 1091 as TextId<0>;
/** %s达到%s级后可以觉醒 */
export const awakeningNeeds = 1092 as TextId<2>;
/** 魔法学院 */
export const magicSchool = 1093 as TextId<0>;
/** 魔灵点数：%s/%s */
export const magicPoints = 1094 as TextId<2>;
/** 下级提升：%s */
export const magicNextGains = 1095 as TextId<1>;
/** 已使用%s颗 */
export const magicStonesUsed = 1096 as TextId<1>;
/** 消耗魔灵%s点 */
export const magicCost = 1097 as TextId<1>;
/** 副本 */
export const copies = 1098 as TextId<0>;
/** 探险 */
export const tower = 1099 as TextId<0>;
/** 推荐等级：%s */
export const copyLevel = 1100 as TextId<1>;
/** 战斗力：%s */
export const copyCombat = 1101 as TextId<1>;
/** %s后疲劳减少 */
export const lessTiredIn = 1103 as TextId<1>;
/** 剩余次数：%s */
export const copyTriesLeft = 1105 as TextId<1>;
/** 体力恢复：%s */
export const strengthBackIn = 1106 as TextId<1>;
/** 已满 */
export const strengthFull = 1107 as TextId<0>;
/** 第%s层 */
export const floorNumber = 1108 as TextId<1>;
/** 敬请期待 */
export const comingSoon = 1109 as TextId<0>;
/** 通过第%s层开启新的宝库 */
export const treasuryOpensAt = 1110 as TextId<1>;
/** 今日体力探宝：%s */
export const treasuresForStrength = 1111 as TextId<1>;
/** 今日花钻探宝：%s */
export const treasuresForDiamonds = 1112 as TextId<1>;
/** 需等级达到%s级 */
export const needsTeamLevel = 1113 as TextId<1>;
/** 需完成%s阶符文 */
export const needsRunes = 1115 as TextId<1>;
/** 需魔法学院达到%s级 */
export const needsMagicSchool = 1117 as TextId<1>;
/** 开服第%s天开放 */
export const opensOnServerDay = 1118 as TextId<1>;
/** 本次共扫荡%s次 */
export const sweepCount = 1119 as TextId<1>;
/** 下一关 %s秒 */
export const nextStageIn = 1120 as TextId<1>;
/** 小的们，开饭啦！ */
export const abyssTaunt = 1121 as TextId<0>;
/** 嘿嘿，开饭开饭！ */
export const abyssAnswer = 1122 as TextId<0>;
/** %s秒内通关 */
export const passedInTime = 1123 as TextId<1>;
/** BOSS */
export const bosses = 1124 as TextId<0>;
/** 当前排名：%s */
export const rankStays = 1125 as TextId<1>;
/** 排名升至：%s */
export const rankRises = 1126 as TextId<1>;
/** 魔导%s */
export const shortMagicLevel = 1127 as TextId<1>;
/** 需要%s：%s */
export const bossNeeds = 1128 as TextId<2>;
/** %s后复活 */
export const bossBackIn = 1129 as TextId<1>;
/** 小队等级 */
export const teamLevel = 1130 as TextId<0>;
/** 魔法学院 */
export const magicSchoolLevel = 1132 as TextId<0>;
/** 词缀 */
export const affix = 1133 as TextId<0>;
/** 魔王能量 */
export const devilPower = 1134 as TextId<0>;
/** 轻松 */
export const dangerEasy = 1135 as TextId<0>;
/** 危险 */
export const dangerHard = 1136 as TextId<0>;
/** 致命 */
export const dangerDeadly = 1137 as TextId<0>;
/** 魔王领域 */
export const devilField = 1138 as TextId<0>;
/** 贵族 */
export const npcNoble = 1139 as TextId<0>;
/** 探险 */
export const npcTower = 1140 as TextId<0>;
/** 极高 */
export const dangerHighest = 1141 as TextId<0>;
/** 你是归属者 */
export const youOwnBoss = 1142 as TextId<0>;
/** 攻击归属者 */
export const attackOwner = 1143 as TextId<0>;
/** 攻击中 */
export const attackingBoss = 1144 as TextId<0>;
/** 攻击中 */
export const attackingOwner = 1145 as TextId<0>;
/** 攻击BOSS */
export const attackBoss = 1146 as TextId<0>;
/** 归属 */
export const owner = 1147 as TextId<0>;
/** 护盾 %s */
export const shieldTimeLeft = 1148 as TextId<1>;
/** %s后刷新 */
export const bossRefreshIn = 1149 as TextId<1>;
/** 上次归属：%s */
export const lastOwner = 1150 as TextId<1>;
/** 暂无 */
export const none = 1151 as TextId<0>;
/** 可击杀 */
export const bossOpen = 1152 as TextId<0>;
/** 小队评级不足 */
export const ratingTooLow = 1153 as TextId<0>;
/** 魔法学院等级不足 */
export const magicTooLow = 1154 as TextId<0>;
/** 正在夺宝，站稳别动 */
export const robbingHoldStill = 1156 as TextId<0>;
/** 已经放弃夺宝 */
export const chestLetGo = 1157 as TextId<0>;
/** 奖励归属 */
export const rewardIsYours = 1158 as TextId<0>;
/** 夺宝成功 */
export const robbingDone = 1159 as TextId<0>;
/** BOSS将在%s后复活 */
export const bossRevivesIn = 1160 as TextId<1>;
/** 下一场：%s:%s */
export const devilNextStart = 1162 as TextId<2>;
/** 缺少需要的词缀 */
export const affixMissing = 1163 as TextId<0>;
/** 魔王能量不足 */
export const devilEnergyTooLow = 1164 as TextId<0>;
/** 我的排名：%s */
export const devilMyRank = 1165 as TextId<1>;
/** BOSS将在%s后刷新 */
export const bossComesIn = 1166 as TextId<1>;
/** 个人输出排行 */
export const damageRanks = 1167 as TextId<0>;
/** 行会积分排行 */
export const guildScoreRanks = 1168 as TextId<0>;
/** 行会排名：%s */
export const devilGuildRank = 1169 as TextId<1>;
/** 伤害 */
export const damageColumn = 1171 as TextId<0>;
/** 攻击中 */
export const enemyAttacking = 1172 as TextId<0>;
/** 夺宝中 */
export const enemyRobbing = 1173 as TextId<0>;
/** 伤害提升%s% */
export const damageRaised = 1174 as TextId<1>;
/** 我的行会排名：%s */
export const warMyGuildRank = 1175 as TextId<1>;
/** 已经松手 */
export const swordLetGo = 1176 as TextId<0>;
/** 这根石柱已经是我们的啦 */
export const pillarIsOurs = 1177 as TextId<0>;
/** 战友正在占领，替他放哨吧 */
export const comradeHolds = 1178 as TextId<0>;
/** %s后开战 */
export const warBeginsIn = 1179 as TextId<1>;
/** 这颗彩蛋有人在捡了 */
export const eggBeingTaken = 1180 as TextId<0>;
/** 还没开战，先活动活动手脚吧 */
export const warNotBegun = 1181 as TextId<0>;
/** 彩蛋：%s/%s */
export const eggsHeld = 1182 as TextId<2>;
/** 篮子满啦，装不下更多彩蛋了 */
export const basketFull = 1183 as TextId<0>;
/** 争夺战结束，大家辛苦了！ */
export const warOver = 1184 as TextId<0>;
/** 彩蛋时间：%s */
export const eggTimeLeft = 1185 as TextId<1>;
/** %s后恢复1次 */
export const nextTryIn = 1186 as TextId<1>;
/** 经验 +%s */
export const expGained = 1187 as TextId<1>;
/** 等级太低，它不再掉落物品 */
export const dropsNothing = 1189 as TextId<0>;
/** 它还没醒呢，稍后再来吧 */
export const bossAsleep = 1190 as TextId<0>;
/** 一起来挑战【%s】吧！ */
export const bossInvitation = 1191 as TextId<1>;
/** 你被请出了队伍 */
export const kickedFromTeam = 1192 as TextId<0>;
/** 低 */
export const dangerLow = 1193 as TextId<0>;
/** 中 */
export const dangerMiddle = 1194 as TextId<0>;
/** 高 */
export const dangerHigh = 1195 as TextId<0>;
/** 现在精神很好，不用喝药水 */
export const notTired = 1196 as TextId<0>;
/** %s秒后自动选择安全复活 */
export const revivesSafelyIn = 1197 as TextId<1>;
/** %s秒后免费复活 */
export const revivesIn = 1198 as TextId<1>;
/** 立即复活 */
export const reviveNow = 1199 as TextId<0>;
/** 确认（%s） */
export const sureIn = 1200 as TextId<1>;
/** 今日免费次数： */
export const freeToday = 1201 as TextId<0>;
/** 可购买次数： */
export const purchasable = 1202 as TextId<0>;
/** 魔导%s */
export const magicLevel = 1203 as TextId<1>;
/** %s级开启 */
export const teamCopyOpensAt = 1204 as TextId<1>;
/** 已通关 */
export const passed = 1205 as TextId<0>;
/** 先打败前一个 */
export const beatTheOneBefore = 1206 as TextId<0>;
/** 更换宠物 */
export const changePet = 1207 as TextId<0>;
/** 预计消耗%s钻石 */
export const diamondsExpected = 1208 as TextId<1>;
/** %s阶 */
export const fairyStageNow = 1209 as TextId<1>;
/** %s秒后才能再次进入 */
export const reenterIn = 1210 as TextId<1>;
/** 先加入一个行会吧 */
export const joinGuildFirst = 1211 as TextId<0>;
/** 今天的归属次数已经用完啦 */
export const noOwningLeft = 1212 as TextId<0>;
/** 邀请已经发出，等伙伴们集合吧 */
export const invitationSent = 1213 as TextId<0>;
/** 伤害提升%s% */
export const damageRaises = 1214 as TextId<1>;
/** 立即复活，不清除伤害 */
export const reviveKeepingDamage = 1215 as TextId<0>;
/** 多倍挑战 */
export const fightMultiple = 1216 as TextId<0>;
/** 手慢一步，被别人抢走啦 */
export const takenByOthers = 1217 as TextId<0>;
/** 占领被打断了 */
export const takingInterrupted = 1218 as TextId<0>;
/** 疲劳值满了，打不动BOSS啦 */
export const tooTiredToFight = 1219 as TextId<0>;
/** 免费挑战 */
export const fightFree = 1220 as TextId<0>;
/** 参战 */
export const joinFight = 1221 as TextId<0>;
/** 把我的宠物还给我！ */
export const runawayGiveItBack = 1223 as TextId<0>;
/** 我才不回去，你从来不给饭吃！ */
export const runawayNoFood = 1224 as TextId<0>;
/** 可恶……它一顿能吃三碗啊…… */
export const runawayAteThree = 1225 as TextId<0>;
/** 谢谢你！我要去看更大的世界啦！ */
export const runawayThanks = 1226 as TextId<0>;
/** 玩累了，记得回来吃晚饭。 */
export const runawayComeBack = 1227 as TextId<0>;
/** 我只是来凑热闹的！ */
export const runawayBystander = 1228 as TextId<0>;
/** 把月光交出来，我家灯油太贵了！ */
export const moonHandItOver = 1229 as TextId<0>;
/** 月光不卖，也不外借。 */
export const moonNotForSale = 1230 as TextId<0>;
/** 那……能分我一小勺吗？ */
export const moonOneSpoon = 1231 as TextId<0>;
/** 抬头就有，从不收钱。 */
export const moonJustLookUp = 1232 as TextId<0>;
/** 今晚的月亮，好像特别圆。 */
export const moonRoundTonight = 1233 as TextId<0>;
/** 让一让，我们赶时间。 */
export const demonsMakeWay = 1234 as TextId<0>;
/** 过路费！一人一块余烬！ */
export const demonsPayToll = 1235 as TextId<0>;
/** 我只有拳头，要找零吗？ */
export const demonsOnlyFists = 1236 as TextId<0>;
/** 不收了……以后都不收了…… */
export const demonsNoMoreToll = 1237 as TextId<0>;
/** 路是大家的，记住了。 */
export const demonsLesson = 1238 as TextId<0>;
/** 有人在追一只小家伙，看看怎么回事！ */
export const runawayBegins = 1239 as TextId<0>;
/** 吵成这样，原来只为了一顿饭。 */
export const runawayEnds = 1240 as TextId<0>;
/** 有人在追月之女神的使者，快帮帮她！ */
export const moonBegins = 1241 as TextId<0>;
/** 呼，月亮还在，大家可以安心睡觉了。 */
export const moonEnds = 1242 as TextId<0>;
/** 四个恶魔在路口收过路费，太不像话了！ */
export const demonsBegin = 1243 as TextId<0>;
/** 收费站关门啦，大家可以回家了！ */
export const demonsEnd = 1244 as TextId<0>;
/** 继续（%s） */
export const goOnIn = 1245 as TextId<1>;
/** 漂亮！BOSS倒下时你是归属者，奖励全归你！ */
export const ownerWinsAll = 1246 as TextId<0>;
/** 点这里攻击归属者，把奖励抢过来！ */
export const attackTheOwner = 1247 as TextId<0>;
/** （第%s关） */
export const stageInBrackets = 1248 as TextId<1>;
/** 月纱 */
export const fairyMoon = 1249 as TextId<0>;
/** 风铃 */
export const fairyBell = 1250 as TextId<0>;
/** 石楠 */
export const fairyHeather = 1251 as TextId<0>;
/** 屏蔽其他玩家 */
export const hideOthers = 1252 as TextId<0>;
/** 已屏蔽其他玩家 */
export const othersHidden = 1253 as TextId<0>;
/** 你正在占领这里，坚持住 */
export const holdOn = 1318 as TextId<0>;
/** 有人抢先一步啦 */
export const othersWereFaster = 1319 as TextId<0>;
/** 今天的宝箱已经开够啦 */
export const chestsDone = 1320 as TextId<0>;
/** 小心！这只史莱姆越打越多，别被它们埋了！ */
export const slimesMultiply = 1321 as TextId<0>;
/** 魔物冲着女神来了！快速点击屏幕，为她加油打气！ */
export const cheerTheGoddess = 1322 as TextId<0>;
/** 这么多人一起上？那就比比谁的伤害最高！ */
export const mostDamageWins = 1323 as TextId<0>;
/** 漂亮！风把你的名字又吹远了一点。 */
export const nameTravels = 1324 as TextId<0>;
/** 干得漂亮！前面还有更大的家伙。 */
export const biggerOnesAhead = 1325 as TextId<0>;
/** 捡到更好的装备就换上，别舍不得。 */
export const wearBetterPieces = 1326 as TextId<0>;
/** 到了30级，BOSS就能交给自动挑战啦。 */
export const autoFightFrom30 = 1327 as TextId<0>;
/** 主城里已经有人在谈论你了！ */
export const cityTalksOfYou = 1328 as TextId<0>;
/** 2倍输出 */
export const doubleDamage = 1329 as TextId<0>;
/** 4倍输出 */
export const fourfoldDamage = 1330 as TextId<0>;
/** 他又回来了！点这里反击！ */
export const strikeBack = 1331 as TextId<0>;
/** 它已经不见了 */
export const alreadyGone = 1332 as TextId<0>;
/** 打我呀，一个变两个！ */
export const slimeTaunt = 1333 as TextId<0>;
/** 跨服战场正在连接，请稍等 */
export const crossServerConnecting = 1334 as TextId<0>;
/** 已守住%s波 */
export const wavesHeld = 1336 as TextId<1>;
/** 尚未挑战 */
export const neverTried = 1337 as TextId<0>;
/** 共%s波 */
export const waves = 1338 as TextId<1>;
/** 中立 */
export const neutralBoss = 1339 as TextId<0>;
/** 全民 */
export const everybodysBoss = 1340 as TextId<0>;
/** 消耗%s次 */
export const fightsAtOnce = 1341 as TextId<1>;
/** 时间到了，BOSS已经离开 */
export const bossHasLeft = 1469 as TextId<0>;
/** 佣兵公会 */
export const mercenaryGuild = 2002 as TextId<0>;
/** %s派出的<span color="%s">%s</span>带回了<span color="%s">%s</span> */
export const mercenaryBrought = 2003 as TextId<5>;
/** 请挑选%s份奖励 */
export const pickRewards = 2005 as TextId<1>;
/** 还可以挑选%s份 */
export const picksLeft = 2006 as TextId<1>;
/** 探索中 */
export const exploring = 2007 as TextId<0>;
/** 探索成功 */
export const explored = 2008 as TextId<0>;
/** 探索失败 */
export const exploringFailed = 2009 as TextId<0>;
/** 星灵契约 */
export const starContracts = 2010 as TextId<0>;
/** 第一契约_第二契约_第三契约_第四契约_第五契约_第六契约 */
export const starPlaces = 2011 as TextId<0>;
/** 点击可签订新的契约 */
export const starPlaceFree = 2012 as TextId<0>;
/** 开启 */
export const open = 2013 as TextId<0>;
/** 技能： */
export const starSkill = 2016 as TextId<0>;
/** 传说： */
export const starStory = 2017 as TextId<0>;
/** 确定 */
export const sure = 2019 as TextId<0>;
/** 充值 */
export const recharge = 2020 as TextId<0>;
/** 购买 */
export const buy = 2021 as TextId<0>;
/** 今日已用%s次 */
export const searchesUsed = 2022 as TextId<1>;
/** %s后出现新的对手 */
export const nextEnemyIn = 2023 as TextId<1>;
/** 密探正在休息：%s */
export const scoutRests = 2024 as TextId<1>;
/** PK排行 */
export const fieldPkRank = 2025 as TextId<0>;
/** 军衔效果%s阶 */
export const militaryEffect = 2027 as TextId<1>;
/** 造成的伤害提升%s% */
export const militaryBonus = 2028 as TextId<1>;
/** 白名 */
export const whiteName = 2029 as TextId<0>;
/** 黄名 */
export const yellowName = 2030 as TextId<0>;
/** 红名 */
export const redName = 2031 as TextId<0>;
/** 进攻胜利 */
export const attackWon = 2032 as TextId<0>;
/** 进攻失败 */
export const attackLost = 2033 as TextId<0>;
/** 防守胜利 */
export const defenceWon = 2034 as TextId<0>;
/** 防守失败 */
export const defenceLost = 2035 as TextId<0>;
/** 掠夺获得： */
export const robbedItems = 2036 as TextId<0>;
/** 宝物损失： */
export const lostItems = 2037 as TextId<0>;
/** 可授爵位：%s */
export const nextPeerage = 2038 as TextId<1>;
/** 尚未开启_初级宝库_中级宝库_高级宝库 */
export const treasuryNames = 2039 as TextId<0>;
/** 未开放 */
export const notOpen = 2040 as TextId<0>;
/** 行会成员：%s/%s */
export const guildMembers = 2041 as TextId<2>;
/** _直接加入_需要申请_暂不招人 */
export const joiningConditions = 2042 as TextId<0>;
/** %s级行会旗帜 */
export const flagLevel = 2043 as TextId<1>;
/** 进入 */
export const enter = 2046 as TextId<0>;
/** ※CD超过%s分钟后必须等到CD为0才可挑战 */
export const guildCopyRule = 2047 as TextId<1>;
/** 我的行会排名： */
export const myGuildRank = 2048 as TextId<0>;
/** 行会等级： */
export const guildLevel = 2049 as TextId<0>;
/** 行会战力： */
export const guildCombat = 2050 as TextId<0>;
/** 我的会长排名： */
export const myChairmanRank = 2051 as TextId<0>;
/** 会长战力： */
export const chairmanCombat = 2052 as TextId<0>;
/** 行会ID：%s */
export const guildId = 2053 as TextId<1>;
/** 会长：%s */
export const chairmanName = 2054 as TextId<1>;
/** 战斗力：%s */
export const rankCombat = 2055 as TextId<1>;
/** 宠物：%s只 */
export const rankPets = 2057 as TextId<1>;
/** 称号：%s个 */
export const rankTitles = 2058 as TextId<1>;
/** 通过第%s关 */
export const rankStage = 2059 as TextId<1>;
/** 探险第%s层 */
export const rankFloor = 2060 as TextId<1>;
/** 行会：%s */
export const guildOf = 2062 as TextId<1>;
/** 暂无行会 */
export const withoutGuild = 2063 as TextId<0>;
/** %s后恢复1次 */
export const nextFightIn = 2065 as TextId<1>;
/** 可购买次数：%s */
export const purchasesLeft = 2066 as TextId<1>;
/** %s后可以换一批 */
export const nextOpponentsIn = 2067 as TextId<1>;
/** %s来挑战你，被你打回去了 */
export const arenaHeldOff = 2068 as TextId<1>;
/** %s击败了你，你仍是第%s名 */
export const arenaBeaten = 2069 as TextId<2>;
/** %s击败了你，抢走了你的名次 */
export const arenaDisplaced = 2070 as TextId<1>;
/** 你没能打赢%s，仍是第%s名 */
export const arenaFailed = 2071 as TextId<2>;
/** 你击败了%s，仍是第%s名 */
export const arenaWon = 2072 as TextId<2>;
/** 你击败了%s，升到第%s名 */
export const arenaRose = 2073 as TextId<2>;
/** 贵族 */
export const noble = 2074 as TextId<0>;
/** 每消费%s */
export const noblePointPrice = 2075 as TextId<1>;
/** 未达成 */
export const nobleUnreached = 2076 as TextId<0>;
/** 星灵技能（%s） */
export const starSkillTitle = 2078 as TextId<1>;
/** <span color="%s">%s</span><br> */
export const soulHeading = 2079 as TextId<2>;
/** 紧急委托 */
export const urgentTasks = 2080 as TextId<0>;
/** 前往 */
export const goToTask = 2081 as TextId<0>;
/** 领取 */
export const claimTask = 2082 as TextId<0>;
/** 还差%s关 */
export const stagesLeft = 2083 as TextId<1>;
/** 前往_参加_查看_加入_领取_挑战 */
export const chatLinks = 2084 as TextId<0>;
/** 快来和我一起挑战 */
export const joinMyBoss = 2085 as TextId<0>;
/** 【%s】就差你一个人啦！ */
export const joinMyTeam = 2086 as TextId<1>;
/** 立即前往 */
export const goNow = 2087 as TextId<0>;
/** 金币商店 */
export const goldShop = 2093 as TextId<0>;
/** 器灵宝库 */
export const spiritTreasury = 2094 as TextId<0>;
/** %s元 */
export const price = 2097 as TextId<1>;
/** 这位伙伴还没有加入你的队伍 */
export const partnerNotOwned = 2098 as TextId<0>;
/** 魔王能量：%s */
export const devilEnergy = 2099 as TextId<1>;
/** 词缀：%s/%s */
export const affixSlots = 2100 as TextId<2>;
/** 变形后生效 */
export const afterDeforming = 2101 as TextId<0>;
/** 下级：%s */
export const armsNextLevel = 2102 as TextId<1>;
/** 变形之后，它才肯露出真面目 */
export const deformFirst = 2103 as TextId<0>;
/** 词缀栏已经全部开启 */
export const allAffixSlotsOpen = 2104 as TextId<0>;
/** 变形消耗 */
export const deformCost = 2105 as TextId<0>;
/** 升到%s阶可以增加词缀栏 */
export const nextAffixSlot = 2106 as TextId<1>;
/** 词缀栏 +%s */
export const moreAffixSlots = 2107 as TextId<1>;
/** 词缀栏已经满啦 */
export const affixSlotsFull = 2108 as TextId<0>;
/** 魔王武器 */
export const devilArms = 2109 as TextId<0>;
/** %s件共鸣 */
export const affixResonance = 2110 as TextId<1>;
/** 就算打不开，也能得到%s分 */
export const mazePointsIfShut = 2111 as TextId<1>;
/** 获得%s分 */
export const mazePointsGained = 2112 as TextId<1>;
/** 积分：%s */
export const mazeScore = 2113 as TextId<1>;
/** 距离关闭： */
export const mazeClosesIn = 2114 as TextId<0>;
/** 未上榜 */
export const unranked = 2116 as TextId<0>;
/** 得分 */
export const mazePoints = 2117 as TextId<0>;
/** %s分可得 */
export const mazePointsNeeded = 2118 as TextId<1>;
/** 现在还没有开放哦 */
export const closedNow = 2119 as TextId<0>;
/** 打开后可以得到%s分 */
export const mazePointsIfOpen = 2120 as TextId<1>;
/** 无尽迷宫 */
export const endlessMaze = 2121 as TextId<0>;
/** 可领取 */
export const canClaim = 2123 as TextId<0>;
/** 关 */
export const stageEnd = 2124 as TextId<0>;
/** 这本书已经被你读透啦 */
export const magicBookFinished = 2125 as TextId<0>;
/** 这个副本已经搬家了 */
export const copyMoved = 2126 as TextId<0>;
/** 射手来投 */
export const archerJoins = 2127 as TextId<0>;
/** 骑士来投 */
export const knightJoins = 2128 as TextId<0>;
/** 女神降临 */
export const goddessComes = 2129 as TextId<0>;
/** 遗迹争夺战 */
export const guildWarBegins = 2130 as TextId<0>;
/** 深渊商人 */
export const abyssTraderComes = 2131 as TextId<0>;
/** 钓鱼大赛 */
export const fishingBegins = 2132 as TextId<0>;
/** 试穿 */
export const tryOn = 2134 as TextId<0>;
/** 装备 */
export const putOn = 2135 as TextId<0>;
/** 这条词缀只认%s */
export const affixOnlyFor = 2136 as TextId<1>;
/** 可以解锁了！ */
export const spiritCanUnlock = 2138 as TextId<0>;
/** 捏她鼻子 */
export const pinchHerNose = 2139 as TextId<0>;
/** 咖啡厅还没开张，门口已经睡着一位法师。 */
export const mageSleepsStanding = 2140 as TextId<0>;
/** 大声喊她 */
export const shoutAtHer = 2141 as TextId<0>;
/** 她晃了晃又睡着了，嘴角还沾着梦里的奶油。 */
export const mageSleepsOn = 2142 as TextId<0>;
/** 一言为定 */
export const itIsADeal = 2143 as TextId<0>;
/** 露薇揉揉眼睛：“你先去打赢前面的魔物，我收拾好行李就来！” */
export const magePromises = 2144 as TextId<0>;
/** 通过第3关后，露薇就会加入队伍 */
export const mageComesAfterStage = 2145 as TextId<0>;
/** 一起出发 */
export const setOutTogether = 2146 as TextId<0>;
/** 三本书，一袋蜂蜜糖，一根法杖。露薇已经准备好了。 */
export const mageHasPacked = 2147 as TextId<0>;
/** 唔……再睡五分钟……等我吃完这块蛋糕…… */
export const mageDreams = 2148 as TextId<0>;
/** 哇啊！哪里着火了？！……咦，是你在喊我呀。我叫露薇，梦里的蛋糕只剩最后一口了！ */
export const mageWakes = 2149 as TextId<0>;
/** 继续 */
export const goOn = 2150 as TextId<0>;
/** 会离家出走的小跟班 */
export const storyRunaway = 2151 as TextId<0>;
/** 越打越多的史莱姆 */
export const storySlimes = 2152 as TextId<0>;
/** 月光不外借 */
export const storyMoon = 2153 as TextId<0>;
/** 守护女神的夜晚 */
export const storyGoddess = 2154 as TextId<0>;
/** 恶魔的收费站 */
export const storyDemons = 2155 as TextId<0>;
/** 前往打怪 */
export const goFighting = 2156 as TextId<0>;
/** 暂未开放 */
export const heroNotOpen = 2157 as TextId<0>;
/** 星级已达最高 */
export const contractStarsAtTop = 2158 as TextId<0>;
/** 团长大人，有一份紧急委托，请你批准！ */
export const urgentOffer = 2159 as TextId<0>;
/** 加油，我在这里等你的好消息！ */
export const urgentWaits = 2160 as TextId<0>;
/** 至尊 */
export const supremePiece = 2161 as TextId<0>;
/** 永恒 */
export const eternalPiece = 2162 as TextId<0>;
/** 一堆 */
export const heap = 2163 as TextId<0>;
/** 在深渊派对中获得 */
export const lootInAbyss = 2164 as TextId<0>;
/** 在 */
export const lootAt = 2165 as TextId<0>;
/** 击败 */
export const lootBeat = 2166 as TextId<0>;
/** ，获得 */
export const lootWon = 2167 as TextId<0>;
/** 今天太累了，明天再来夺宝吧 */
export const tooTiredToRob = 2169 as TextId<0>;
/** 夺得归属才能累计 */
export const gathersWhenOwning = 2170 as TextId<0>;
/** 归属中，正在累计 */
export const gathering = 2171 as TextId<0>;
/** 装备需要达到%s级 */
export const enchantNeedsLevel = 2172 as TextId<1>;
/** 先跟着指引走完这一步吧 */
export const smeltAfterGuide = 2173 as TextId<0>;
/** 先别急着卖，跟着指引走完这一步吧 */
export const sellAfterGuide = 2174 as TextId<0>;
/** 已结束 */
export const over = 2175 as TextId<0>;
/** %s开启 */
export const opensAtTime = 2176 as TextId<1>;
/** 昵称 */
export const nickname = 2177 as TextId<0>;
/** 余%s */
export const fewLeft = 2180 as TextId<1>;
/** 我的排名：%s */
export const arenaMyRank = 3002 as TextId<1>;
/** 竞技场 */
export const arena = 3003 as TextId<0>;
/** 战斗力：%s */
export const combat = 3004 as TextId<1>;
/** 挑战 */
export const challenge = 3005 as TextId<0>;
/** 第 */
export const stageStart = 3008 as TextId<0>;
/** 竞技场排行 */
export const arenaRank = 3016 as TextId<0>;
/** 折 */
export const discountTenths = 3017 as TextId<0>;
/** 竞技场商人 */
export const arenaTrader = 3018 as TextId<0>;
/** 神秘商人 */
export const secretTrader = 3019 as TextId<0>;
/** 每日秒杀 */
export const dailyFlashSale = 3020 as TextId<0>;
/** 宠物商人 */
export const petTrader = 3021 as TextId<0>;
/** 杂货商人 */
export const generalTrader = 3022 as TextId<0>;
/** 行会 */
export const guild = 3026 as TextId<0>;
/** 已申请 */
export const applied = 3027 as TextId<0>;
/** 加入 */
export const joinGuild = 3028 as TextId<0>;
/** 行会副本 */
export const guildCopy = 3033 as TextId<0>;
/** 在线 */
export const online = 3035 as TextId<0>;
/** %s小时前 */
export const offlineHours = 3036 as TextId<1>;
/** %s天前 */
export const offlineDays = 3037 as TextId<1>;
/** 授予爵位 */
export const givePeerage = 3039 as TextId<0>;
/** 爵位详情 */
export const peerageDetails = 3040 as TextId<0>;
/** 行会排行 */
export const guildRank = 3053 as TextId<0>;
/** 行会任务 */
export const guildTasks = 3055 as TextId<0>;
/** 今日幸运儿：%s */
export const luckyToday = 3056 as TextId<1>;
/** 幸运奖还在等它的主人 */
export const nobodyLuckyYet = 3057 as TextId<0>;
/** %s级行会 */
export const guildHeading = 3058 as TextId<1>;
/** 我的贡献币：%s */
export const myContribution = 3060 as TextId<1>;
/** 旗帜效果 +%s% */
export const flagBonus = 3063 as TextId<1>;
/** 行会旗帜 */
export const guildFlag = 3064 as TextId<0>;
/** 行会宝库 */
export const guildTreasury = 3065 as TextId<0>;
/** 战斗力 +%s */
export const donationCombat = 3066 as TextId<1>;
/** 贡献币 +%s */
export const donationContribution = 3067 as TextId<1>;
/** 福利值 +%s */
export const donationWelfare = 3068 as TextId<1>;
/** 行会活跃 +%s */
export const guildVitality = 3069 as TextId<1>;
/** 领取 */
export const claim = 3071 as TextId<0>;
/** 来自%s */
export const giftFrom = 3074 as TextId<1>;
/** 消耗贡献币%s */
export const contributionPrice = 3075 as TextId<1>;
/** 已领取 */
export const claimed = 3076 as TextId<0>;
/** 剩余%s */
export const giftsLeft = 3077 as TextId<1>;
/** 行会红包 */
export const guildRedPackets = 3078 as TextId<0>;
/** 深渊 */
export const abyss = 3079 as TextId<0>;
/** 通关进度：%s/%s */
export const guildCopyProgress = 3080 as TextId<2>;
/** 行会%s级开启 */
export const guildOpensAt = 3081 as TextId<1>;
/** %s后可以重置 */
export const guildCopyResetIn = 3082 as TextId<1>;
/** 先打败%s吧 */
export const beatFirst = 3084 as TextId<1>;
/** %s级会员 */
export const memberLevel = 3088 as TextId<1>;
/** 遗迹争夺战 */
export const guildWar = 3090 as TextId<0>;
/** 争夺战排行 */
export const guildWarRank = 3091 as TextId<0>;
/** 限时活动 */
export const limitedActivity = 3092 as TextId<0>;
/** 健身计划 */
export const fitPlan = 3093 as TextId<0>;
/** 今天是遗迹争夺战的日子，过时不候 */
export const warToday = 3095 as TextId<0>;
/** %s天后，下一场争夺战打响 */
export const warInDays = 3096 as TextId<1>;
/** 每周日开战，记得来集合 */
export const warOnSundays = 3097 as TextId<0>;
/** %s积分 */
export const warScore = 3098 as TextId<1>;
/** 第%s名 */
export const place = 3099 as TextId<1>;
/** 贡献：%s */
export const warContribution = 3100 as TextId<1>;
/** 世界BOSS */
export const worldBossPage = 3102 as TextId<0>;
/** 剩余时间：%s */
export const timeLeft = 3106 as TextId<1>;
/** 第%s名 */
export const rewardPlace = 3110 as TextId<1>;
/** 世界BOSS */
export const worldBoss = 3111 as TextId<0>;
/** 万 */
export const tenThousands = 3115 as TextId<0>;
/** 亿 */
export const hundredMillions = 3116 as TextId<0>;
/** 兆 */
export const trillions = 3117 as TextId<0>;
/** 京 */
export const tenQuadrillions = 3118 as TextId<0>;
/** 垓 */
export const hundredQuintillions = 3119 as TextId<0>;
/** 伤害达到%s */
export const rewardFromDamage = 3120 as TextId<1>;
/** 排行榜 */
export const rankLists = 3124 as TextId<0>;
/** <span color="%s">%s</span>被<span color="%s">%s</span>捡到了 */
export const treasureFound = 3125 as TextId<4>;
/** <span color="%s">%s</span>被<span color="%s">%s</span>抢走了 */
export const treasureRobbed = 3126 as TextId<4>;
/** <span color="%s">%s</span>被<span color="%s">%s</span>打开了，得到%s */
export const treasureOpened = 3127 as TextId<5>;
/** <span color="%s">%s</span>用<span color="%s">%s</span>打开了圣物宝箱 */
export const treasureComposed = 3128 as TextId<4>;
/** 原价 */
export const fullPrice = 3129 as TextId<0>;
/** 今日限购%s次 */
export const leftToday = 3130 as TextId<1>;
/** 本轮限购%s次 */
export const leftInOffer = 3131 as TextId<1>;
/** <span color="#e8e2ff">恭喜%s，%s了</span><span color="%s">%s·%s</span> */
export const petDrawn = 3132 as TextId<5>;
/** 抽到 */
export const drew = 3133 as TextId<0>;
/** 欧气爆发，抱回 */
export const drewWithLuck = 3134 as TextId<0>;
/** R */
export const petR = 3135 as TextId<0>;
/** SR */
export const petSR = 3136 as TextId<0>;
/** SSR */
export const petSSR = 3137 as TextId<0>;
/** 超宠 */
export const superPet = 3138 as TextId<0>;
/** 剑士宠物 */
export const swordsmanPet = 3139 as TextId<0>;
/** 法师宠物 */
export const magePet = 3140 as TextId<0>;
/** 射手宠物 */
export const archerPet = 3141 as TextId<0>;
/** 骑士宠物 */
export const knightPet = 3142 as TextId<0>;
/** 周卡 */
export const weekCard = 3143 as TextId<0>;
/** 行会礼包 */
export const guildGifts = 3144 as TextId<0>;
/** 系统公告 */
export const systemNotice = 3145 as TextId<0>;
/** 活动公告 */
export const activityNotice = 3146 as TextId<0>;
/** 每日签到 */
export const dailySignIn = 3147 as TextId<0>;
/** 联系客服 */
export const customerService = 3148 as TextId<0>;
/** 请输入您的问题...... */
export const askService = 3149 as TextId<0>;
/** %s次 */
export const timesLeft = 3150 as TextId<1>;
/** 成就点：%s */
export const achievementPoints = 3151 as TextId<1>;
/** 购买物品 */
export const buyItems = 3152 as TextId<0>;
/** ID：%s */
export const sheetId = 3153 as TextId<1>;
/** 生命：%s<br>攻击：%s<br>物防：%s<br>法防：%s */
export const sheetBasics = 3154 as TextId<4>;
/** 命中：%s<br>闪避：%s<br>暴击：%s<br>抗暴：%s */
export const sheetHits = 3155 as TextId<4>;
/** 麻痹：%s%<br>伤害加深：%s%<br>致命一击：%s%<br>暴击伤害：%s%<br>闪避回血：%s% */
export const sheetOffence = 3156 as TextId<5>;
/** 抗麻痹：%s%<br>伤害减免：%s%<br>致命伤害：%s%<br>暴伤减免：%s% */
export const sheetDefence = 3157 as TextId<4>;
/** ※最终属性＝基础属性×（1＋加成）＋附加属性 */
export const sheetFormula = 3158 as TextId<0>;
/** 只有会长可以分配奖励 */
export const onlyChairmanShares = 3172 as TextId<0>;
/** 距离开启：%s */
export const opensIn = 3173 as TextId<1>;
/** 探索奖励 */
export const exploringReward = 3174 as TextId<0>;
/** 钓鱼 */
export const fishing = 3175 as TextId<0>;
/** 钓到的鱼能换好东西，攒够了可以 */
export const aboutFishing = 3176 as TextId<0>;
/** 开放时间：%s - %s */
export const fishingHours = 3177 as TextId<2>;
/** 我的最佳：%s */
export const fishingMine = 3178 as TextId<1>;
/** 月卡 */
export const monthCard = 3179 as TextId<0>;
/** 立减%s元 */
export const saving = 3180 as TextId<1>;
/** 第%s名 */
export const fishingPlace = 3181 as TextId<1>;
/** 大赛星期天晚上开始，先磨磨鱼钩吧 */
export const fishingNotYet = 3183 as TextId<0>;
/** 今天的大赛结束啦 */
export const fishingOverToday = 3184 as TextId<0>;
/** 距离结束：%s */
export const fishingEndsIn = 3185 as TextId<1>;
/** 上榜需要%s */
export const fishingLeast = 3186 as TextId<1>;
/** 收竿 */
export const reelIn = 3187 as TextId<0>;
/** 还没有收获 */
export const nothingCaught = 3188 as TextId<0>;
/** 去钓鱼 */
export const goFishing = 3189 as TextId<0>;
/** 普通鱼饵 */
export const bait = 3190 as TextId<0>;
/** 我的最佳收获 */
export const bestCatch = 3191 as TextId<0>;
/** 消耗 */
export const baitCost = 3192 as TextId<0>;
/** 你钓到了一条%s！ */
export const caughtFish = 3193 as TextId<1>;
/** 大鱼 */
export const bigFish = 3194 as TextId<0>;
/** 小鱼 */
export const smallFish = 3195 as TextId<0>;
/** 你的最佳：%s（%s） */
export const myBestFish = 3196 as TextId<2>;
/** 【%s】 */
export const fishName = 3197 as TextId<1>;
/** 重量：%s */
export const fishWeight = 3198 as TextId<1>;
/** 上钩啦！ */
export const fishBites = 3199 as TextId<0>;
/** 钓到宝箱啦！ */
export const chestCaught = 3200 as TextId<0>;
/** 榜首：%s %s */
export const fishRecord = 3201 as TextId<2>;
/** 选择钓场 */
export const chooseWaters = 3202 as TextId<0>;
/** 商店 */
export const shop = 3203 as TextId<0>;
/** 魔导%s */
export const pieceMagicLevel = 3204 as TextId<1>;
/** 离线时间：%s */
export const offlineTime = 3205 as TextId<1>;
/** 经验 +%s */
export const offlineExp = 3206 as TextId<1>;
/** 金币 +%s */
export const offlineGold = 3207 as TextId<1>;
/** 最好的都留下了，其余%s件装备已自动出售 */
export const offlineSold = 3208 as TextId<1>;
/** %s×%s */
export const nameAndCount = 3209 as TextId<2>;
/** 首充豪礼 */
export const firstRecharge = 3210 as TextId<0>;
/** 等级礼包 */
export const levelGifts = 3212 as TextId<0>;
/** 特惠礼包 */
export const specialGifts = 3213 as TextId<0>;
/** 每周任务 */
export const weeklyTasks = 3214 as TextId<0>;
/** 每日充值 */
export const dailyRecharge = 3215 as TextId<0>;
/** 福利活动 */
export const bonusActivities = 3216 as TextId<0>;
/** 开服活动 */
export const openingActivities = 3217 as TextId<0>;
/** 超值礼包 */
export const valueGifts = 3218 as TextId<0>;
/** 好运加成 */
export const dropBonus = 3219 as TextId<0>;
/** 在线抽奖 */
export const onlineDraw = 3220 as TextId<0>;
/** 试炼令 */
export const trialPass = 3221 as TextId<0>;
/** 收集兑换 */
export const collecting = 3223 as TextId<0>;
/** 剩余%s次 */
export const exchangesLeft = 3224 as TextId<1>;
/** 免费领取 */
export const claimFree = 3225 as TextId<0>;
/** 剩余时间：%s */
export const passTimeLeft = 3226 as TextId<1>;
/** 第%s天 */
export const dayNumber = 3228 as TextId<1>;
/** 价值%s元的礼包 */
export const giftWorth = 3229 as TextId<1>;
/** 限购价：%s元 */
export const limitedPrice = 3230 as TextId<1>;
/** 平日价：%s元 */
export const usualPrice = 3231 as TextId<1>;
/** 今日还可购买：%s/%s */
export const giftsLeftToday = 3232 as TextId<2>;
/** 仅需%s元 */
export const onlyPrice = 3233 as TextId<1>;
/** 抽奖次数 +%s */
export const moreSpins = 3234 as TextId<1>;
/** 剩余次数：%s */
export const spinsLeft = 3235 as TextId<1>;
/** 已经有%s位小伙伴入手啦 */
export const buyers = 3236 as TextId<1>;
/** %s天后返还等量%s */
export const comesBackIn = 3237 as TextId<2>;
/** 免费次数：%s */
export const freeDraws = 3238 as TextId<1>;
/** 抽得越多，宝箱越大 */
export const drawPromise = 3239 as TextId<0>;
/** 累计抽奖：%s次 */
export const drawsSoFar = 3240 as TextId<1>;
/** 活动剩余时间：%s */
export const activityTimeLeft = 3241 as TextId<1>;
/** 恭喜%s在%s中获得%s */
export const drawWinner = 3242 as TextId<3>;
/** 当前：%s */
export const currentRating = 3243 as TextId<1>;
/** 我的排名：%s */
export const activityRank = 3244 as TextId<1>;
/** 距离结算：%s */
export const settledIn = 3245 as TextId<1>;
/** 本日活动已结束 */
export const overForToday = 3246 as TextId<0>;
/** %s将在%s后返还 */
export const paysBackIn = 3247 as TextId<2>;
/** 活动剩余时间：%s */
export const timeLeftInActivity = 3248 as TextId<1>;
/** %s */
export const plainValue = 3249 as TextId<1>;
/** 已购买 */
export const bought = 3250 as TextId<0>;
/** 你现在%s级，超过%s级就买不到啦 */
export const boughtUntilLevel = 3251 as TextId<2>;
/** %s已返还：%s个%s */
export const paidBack = 3252 as TextId<3>;
/** 我的%s：%s */
export const myActivityValue = 3253 as TextId<2>;
/** 你现在是%s，超过%s就买不到啦 */
export const boughtUntilRating = 3254 as TextId<2>;
/** %s级预告，%s级开售 */
export const soldFromLevel = 3255 as TextId<2>;
/** %s月%s日%s:%s - %s月%s日%s:%s */
export const timeSpan = 3256 as TextId<8>;
/** 开放时间见玩法说明 */
export const hoursInRules = 3257 as TextId<0>;
/** 开服第2天开启 */
export const opensOnDay2 = 3258 as TextId<0>;
/** 66级起，每天限时开启 */
export const opensDailyAtTimes = 3259 as TextId<0>;
/** 69级起，每周日开战 */
export const everySunday = 3260 as TextId<0>;
/** 今天起，每周日开战 */
export const everySundayFromToday = 3261 as TextId<0>;
/** 开服第3天起，每周日开战 */
export const everySundayFromDay3 = 3262 as TextId<0>;
/** 每天%s、%s开启 */
export const dailyAtTwoTimes = 3263 as TextId<2>;
/** 开服第2天开启 */
export const mazeFromDay2 = 3264 as TextId<0>;
/** 今天%s开竿 */
export const fishingToday = 3265 as TextId<1>;
/** 每周日%s:%s开竿 */
export const fishingOnSundays = 3266 as TextId<2>;
/** 世界BOSS每晚准时来袭 */
export const worldBossEveryEvening = 3268 as TextId<0>;
/** 立即参战 */
export const fightNow = 3269 as TextId<0>;
/** 查看详情 */
export const lookCloser = 3270 as TextId<0>;
/** 贵族经验：%s */
export const noblePoints = 3271 as TextId<1>;
/** 奖励已经送到他手上啦 */
export const rewardSent = 3273 as TextId<0>;
/** 掉落 */
export const drops = 3274 as TextId<0>;
/** %s点 */
export const fitPoints = 3275 as TextId<1>;
/** 幸运转盘 */
export const luckyWheel = 3276 as TextId<0>;
/** 每周一0点补货 */
export const weeklyOfferInfo = 3277 as TextId<0>;
/** 140级起，%s开战 */
export const openingHours = 3278 as TextId<1>;
/** 每次 +%s */
export const fitPointsEach = 3279 as TextId<1>;
/** 已购买：%s/%s */
export const weeklyBought = 3280 as TextId<2>;
/** 购买 */
export const buyRebate = 3281 as TextId<0>;
/** 嘉年华 */
export const carnival = 3501 as TextId<0>;
/** 本周进度：%s/%s */
export const carnivalPoints = 3502 as TextId<2>;
/** 本周剩余：%s */
export const carnivalWeekLeft = 3503 as TextId<1>;
/** 活动截止：%s 0点 */
export const carnivalEnds = 3504 as TextId<1>;
/** 这一周已经结束 */
export const carnivalWeekOver = 3505 as TextId<0>;
/** 每日分享 */
export const dailyShare = 3506 as TextId<0>;
/** 当前累计邀请成功人数：%s */
export const friendsInvited = 3507 as TextId<1>;
/** 距离下次分享奖励：%s */
export const nextShareIn = 3508 as TextId<1>;
/** 好友%s来到余烬城，为你带来<span color="%s">%s</span>×%s */
export const friendCame = 3509 as TextId<4>;
/** 分享%s次 */
export const shareTimes = 3510 as TextId<1>;
/** 每次 +%s */
export const carnivalPointsEach = 3514 as TextId<1>;
/** 暂不招人 */
export const guildClosed = 3515 as TextId<0>;
/** 还没有用过魔灵点数，不用重置 */
export const noMagicPointsSpent = 4001 as TextId<0>;
/** 加速成功，佣兵跑起来了！ */
export const mercenariesSpedUp = 4004 as TextId<0>;
/** 获得新装备 */
export const newPiece = 4005 as TextId<0>;
/** 年 */
export const year = 4006 as TextId<0>;
/** 月 */
export const month = 4007 as TextId<0>;
/** 日 */
export const dayOfMonth = 4008 as TextId<0>;
/** 天 */
export const days = 4009 as TextId<0>;
/** 小时 */
export const hours = 4010 as TextId<0>;
/** 分 */
export const shortMinutes = 4011 as TextId<0>;
/** 秒 */
export const seconds = 4012 as TextId<0>;
/** 今天 */
export const today = 4013 as TextId<0>;
/** 刚刚 */
export const justNow = 4014 as TextId<0>;
/** 分钟前 */
export const minutesAgo = 4015 as TextId<0>;
/** 小时前 */
export const hoursAgo = 4016 as TextId<0>;
/** 天前 */
export const daysAgo = 4017 as TextId<0>;
/** 周前 */
export const weeksAgo = 4018 as TextId<0>;
/** 个月前 */
export const monthsAgo = 4019 as TextId<0>;
/** 年前 */
export const yearsAgo = 4020 as TextId<0>;
/** 强化等级 */
export const strengthLevel = 4025 as TextId<0>;
/** 升星等级 */
export const starLevel = 4026 as TextId<0>;
/** 基础属性 */
export const baseProperties = 4027 as TextId<0>;
/** 突破等级 */
export const breakLevelHeading = 4028 as TextId<0>;
/** 镶嵌宝石 */
export const gemsSet = 4029 as TextId<0>;
/** ？？？ 随机属性 */
export const randomProperty = 4030 as TextId<0>;
/** 背包快满啦 */
export const bagNearlyFull = 4031 as TextId<0>;
/** 已拥有：%s */
export const fishHeld = 4032 as TextId<1>;
/** 前往兑换 */
export const exchangeFish = 4033 as TextId<0>;
/** 评级达到%s解锁 */
export const unlockedByRating = 4034 as TextId<1>;
/** 可以放入： */
export const soulsAllowed = 4035 as TextId<0>;
/** 贵族晋升 */
export const nobleRises = 4036 as TextId<0>;
/** 已兑换：%s/%s */
export const exchanged = 4037 as TextId<2>;
/** 队友都在等你，先别走开 */
export const teamWaits = 4038 as TextId<0>;
/** 购买成功，记得领取奖励 */
export const boughtThanks = 4039 as TextId<0>;
/** 魔法学院%s级开启 */
export const copyNeedsMagic = 4041 as TextId<1>;
/** 必得 */
export const certainPrize = 4071 as TextId<0>;
/** 限购%s次 */
export const buyLimit = 4073 as TextId<1>;
/** 生命 */
export const life = 5002 as TextId<0>;
/** 攻击 */
export const attack = 5003 as TextId<0>;
/** 物防 */
export const defence = 5004 as TextId<0>;
/** 法防 */
export const magicDefence = 5005 as TextId<0>;
/** 契约 */
export const contract = 5063 as TextId<0>;
/** 会长 */
export const chairman = 5064 as TextId<0>;
/** 副会长 */
export const viceChairman = 5065 as TextId<0>;
/** 会员 */
export const guildMember = 5066 as TextId<0>;
/** 经验试炼 */
export const expTrial = 5113 as TextId<0>;
/** 累计充值 */
export const rechargeTotal = 5117 as TextId<0>;
/** 金币试炼 */
export const goldTrial = 5122 as TextId<0>;
/** 行会捐献 */
export const guildDonation = 5123 as TextId<0>;
/** 野外PK */
export const fieldPk = 5124 as TextId<0>;
/** 遗迹争夺战 */
export const playGuildWar = 5193 as TextId<0>;
/** 女神降临 */
export const playGoddess = 5194 as TextId<0>;
/** 活动 */
export const activity = 5241 as TextId<0>;
/** 这种宠物已经全部放进去啦 */
export const noSuchPetLeft = 6002 as TextId<0>;
/** 天 */
export const daysLeft = 7000 as TextId<0>;
/** 小时 */
export const hoursLeft = 7001 as TextId<0>;
/** 0小时 */
export const noHoursLeft = 7002 as TextId<0>;
/** 探险 */
export const challengeTower = 7004 as TextId<0>;
/** 深渊派对 */
export const challengeAbyss = 7005 as TextId<0>;
/** 精灵副本 */
export const fairyCopy = 7006 as TextId<0>;
/** 神金副本 */
export const metalCopy = 7007 as TextId<0>;
/** 宝石副本 */
export const gemCopy = 7008 as TextId<0>;
/** 荣誉副本 */
export const honourCopy = 7009 as TextId<0>;
/** 糖果副本 */
export const candyCopy = 7010 as TextId<0>;
/** 月卡副本 */
export const monthCardCopy = 7011 as TextId<0>;
/** 无尽迷宫 */
export const playMaze = 7012 as TextId<0>;
/** 钓鱼大赛 */
export const playFishing = 7013 as TextId<0>;
/** 大量经验、符文材料 */
export const expTrialGains = 7014 as TextId<0>;
/** 大量金币、强化材料 */
export const goldTrialGains = 7015 as TextId<0>;
/** 经验、宝库奖励 */
export const towerGains = 7016 as TextId<0>;
/** 深渊魔石、深渊装备 */
export const abyssGains = 7017 as TextId<0>;
/** 角色 */
export const growRoles = 7023 as TextId<0>;
/** 女仆咖啡厅 */
export const growCafe = 7024 as TextId<0>;
/** 解锁新的职业，人多好吃饭 */
export const growRolesGain = 7025 as TextId<0>;
/** 翻开魔法书，研究高深的魔导 */
export const growMagicGain = 7026 as TextId<0>;
/** 喂饱它们，它们就会咬魔物 */
export const growPetsGain = 7027 as TextId<0>;
/** 精灵越开心，角色越厉害 */
export const growFairyGain = 7028 as TextId<0>;
/** 收集称号，走路都带风 */
export const growTitlesGain = 7029 as TextId<0>;
/** 通过评审，提升全队的加成 */
export const growRatingGain = 7030 as TextId<0>;
/** 和星灵签约，点亮夜空 */
export const growStarsGain = 7031 as TextId<0>;
/** 经营咖啡厅，躺着收经验 */
export const growCafeGain = 7032 as TextId<0>;
/** 神秘的持钥人 */
export const keyBearer = 7033 as TextId<0>;
/** 普通 */
export const dangerEven = 7034 as TextId<0>;
/** 开通周卡 */
export const openWeekCard = 7036 as TextId<0>;
/** 开战时间是%s至%s，到时候见 */
export const fightHours = 7037 as TextId<2>;
/** %s的伤害提升了%s% */
export const moreJobDamage = 7038 as TextId<2>;
/** 需要等级：%s */
export const needsLevel = 7039 as TextId<1>;
/** 再扫一次（%s秒后关闭） */
export const sweepAgainIn = 7040 as TextId<1>;
/** 扫荡完成，满载而归！ */
export const sweepDone = 7041 as TextId<0>;
/** 需要魔王能量%s */
export const needsDevilEnergy = 7042 as TextId<1>;
/** 第%s名奖励 */
export const placeReward = 7043 as TextId<1>;
/** 任务 */
export const tasks = 7044 as TextId<0>;
/** 双倍掉落 */
export const moreDrops = 7045 as TextId<0>;
/** 祈愿+%s% */
export const morePrayer = 7046 as TextId<1>;
/** 暴击提升 */
export const morePrayerCrits = 7047 as TextId<0>;
/** 升星提升 */
export const morePetStars = 7048 as TextId<0>;
/** 宝物提升 */
export const moreTreasure = 7049 as TextId<0>;
/** %s-%s服 */
export const serverRange = 9001 as TextId<2>;
/** ※史莱姆正在给金币抛光…… */
export const firstLoadingTip = 9002 as TextId<0>;
/** ※挂机不是偷懒，是战略性休息。 */
export const lastLoadingTip = 9010 as TextId<0>;
/** ※下载游戏文件中,请稍候...... */
export const downloading = 9011 as TextId<0>;
/** ※解压游戏文件中（解压过程不会消耗流量） */
export const unzipping = 9012 as TextId<0>;
/** 账号已被封锁！ */
export const accountBanned = 9021 as TextId<0>;
/** 有新版本请更新! */
export const newVersion = 9024 as TextId<0>;
/** 天命基金 */
export const fateFund = 10112 as TextId<0>;
/** %s（今日） */
export const worthToday = 10371 as TextId<1>;
/** 神宠羁绊 */
export const petBond = 10901 as TextId<0>;
/** 跨服战场暂时连不上，请稍后再试 */
export const crossServerDown = 10972 as TextId<0>;
/** 活动已经结束 */
export const activityOver = 10987 as TextId<0>;
/** 钻石不够啦 */
export const diamondsLacking = 11009 as TextId<0>;
/** 战斗中走不开，打完再去吧 */
export const busyFighting = 11022 as TextId<0>;
/** 抽奖次数不够啦 */
export const noDrawsLeft = 11131 as TextId<0>;
/** 需守护精灵达到%s阶 */
export const needsFairyStage = 11166 as TextId<1>;
/** 转盘次数用完啦，去做任务吧 */
export const noSpinsLeft = 11290 as TextId<0>;
/** 还没有达到挑战条件 */
export const conditionsNotMet = 11295 as TextId<0>;
/** 疲劳满了，歇一会儿再来派对吧 */
export const abyssTired = 11320 as TextId<0>;
/** 还没到开放时间哦 */
export const notOpenYet = 11387 as TextId<0>;
/** 装备都已经强化到顶啦 */
export const allStrengthened = 11431 as TextId<0>;
/** 服务器正在维护，请稍后再来 */
export const maintenance = 11503 as TextId<0>;
/** 士气已经满到溢出来啦 */
export const moraleFull = 11540 as TextId<0>;
/** 争夺战还没开始，先去集合吧 */
export const warTooEarly = 11545 as TextId<0>;
/** 大门已经关上了，下次早点来 */
export const warTooLate = 11551 as TextId<0>;
/** 鱼喜欢安静的人，也喜欢好吃的饵。 */
export const aboutFishRanks = 11703 as TextId<0>;
/** 1. 每天21:20开启，持续10分钟，加入行会才能参战。<br>2. 四个深渊奥瑞斯中，有一个是深渊魔龙的真身，其余是幻影。真身的奖励更丰厚。<br>3. 攻击BOSS和夺取深渊圣剑都有积分，与战力无关。<br>4. 积分前3名的行会获得奖励，通过邮件发给有积分的会员。<br>5. 两次进入战场，至少要间隔2分钟。 */
export const devilRules = 11712 as TextId<0>;
/** 需要拥有月卡 */
export const needsMonthCard = 11746 as TextId<0>;
/** 焚城巨剑 */
export const devilSword = 11772 as TextId<0>;
/** 噬梦法杖 */
export const devilStaff = 11773 as TextId<0>;
/** 收割之弓 */
export const devilBow = 11774 as TextId<0>;
/** 复仇三叉 */
export const devilTrident = 11775 as TextId<0>;
/** 熟睡的余烬古龙 */
export const sleepingDragon = 13884 as TextId<0>;
/** 黄金鱼饵 */
export const goldBait = 17228 as TextId<0>;
/** 无尽深渊 */
export const endlessAbyss = 17704 as TextId<0>;
/** 魔导%s级 */
export const inheritMagicLevel = 17866 as TextId<1>;
/** 暮色旅人,月下橘猫,打盹的猎手,余烬白狼,迷路的歌者,银色小骑士,早起的铁匠,北境松鼠,爱笑的游侠,星夜糯米糍,贪吃的灯塔,听雨的南瓜,赤霞厨娘,慢吞吞的刺猬,风中面包师,害羞的蒲公英,林间船长,失眠的蘑菇,云端占星师,倔强的史莱姆,雪原诗人,哼歌的风铃,青岚守夜人,不服输的狐狸,远方的剑客,拾光的萤火虫,深巷邮差,淋雨的小鱼干,烛火渡鸦,逆风的月兔,白露学徒,追月的纸鸢,暮色狐狸,月下剑客,打盹的萤火虫,余烬邮差,迷路的小鱼干,银色渡鸦,早起的月兔,北境学徒,爱笑的纸鸢,星夜旅人,贪吃的橘猫,听雨的猎手,赤霞白狼,慢吞吞的歌者,风中小骑士,害羞的铁匠,林间松鼠,失眠的游侠,云端糯米糍,倔强的灯塔,雪原南瓜,哼歌的厨娘,青岚刺猬,不服输的面包师,远方的蒲公英,拾光的船长,深巷蘑菇,淋雨的占星师 */
export const inventedPlayers = 19078 as TextId<0>;
/** 宝箱怪 */
export const chestMonster = 21066 as TextId<0>;
/** 剑士 */
export const swordsman = 21068 as TextId<0>;
/** 法师 */
export const mage = 21069 as TextId<0>;
/** 射手 */
export const archer = 21070 as TextId<0>;
/** 骑士 */
export const knight = 21071 as TextId<0>;
/** 游戏文件没有下载完整，请检查网络后再试一次 */
export const filesIncomplete = 2000000001 as TextId<0>;
/** 空空如也，干净如斯 */
export const nothingHere = 2000000002 as TextId<0>;
/** 登录或注册没有成功，请再试一次 */
export const loginFailed = 2000000003 as TextId<0>;
/** 账号和密码都要填哦 */
export const loginNeedsBoth = 2000000004 as TextId<0>;
/** 账号或密码不对 */
export const loginWrong = 2000000005 as TextId<0>;
/** 这个账号已经被注册了 */
export const accountTaken = 2000000006 as TextId<0>;
/** 两次输入的密码不一样 */
export const passwordsDiffer = 2000000007 as TextId<0>;
/** 账号限32个字，可用文字、数字和_.@- */
export const accountTooLong = 2000000008 as TextId<0>;
/** 密码太长啦 */
export const passwordTooLong = 2000000009 as TextId<0>;
/** 试得太频繁了，请稍等一会儿 */
export const loginTooOften = 2000000010 as TextId<0>;
/** 连不上服务器，请检查网络 */
export const noServer = 2000000011 as TextId<0>;
/** 还没有登录过的服务器 */
export const neverPlayedServers = 2000000012 as TextId<0>;
/** 到%s级就可以发言啦 */
export const chatFromLevel = 2000000013 as TextId<1>;
/** 等级再高一些，就能唤醒传承装备了 */
export const inheritTooYoung = 2000000014 as TextId<0>;
/** 练习支付：%s元<br>这只是练习，不会扣除任何费用。 */
export const practicePayment = 2000000015 as TextId<1>;
/** 已取消支付 */
export const paymentCancelled = 2000000016 as TextId<0>;
/** 练习：已添加到桌面，再打开这里就能领奖 */
export const practiceShortcut = 2000000017 as TextId<0>;
/** 这位伙伴还没有加入，先看看简介吧 */
export const partnerNotJoined = 2000000018 as TextId<0>;
/** 未锁定，可以出售 */
export const pieceForSaleOnly = 2000000019 as TextId<0>;
/** 未锁定，可以分解 */
export const spiritUnlocked = 2000000020 as TextId<0>;
/** 打完了！下一个打谁？ */
export const heroesWait = 2000000021 as TextId<0>;
/** 切换画质需要重新进入游戏，现在切换吗？ */
export const qualityRestarts = 2000000022 as TextId<0>;
/** 本周的通关奖励已经领过了 */
export const wonThisWeek = 2000000023 as TextId<0>;
/** 快点上面的石柱牌！ */
export const pillarAttacked = 2000000024 as TextId<0>;
/** 石柱被抢走了！再去夺回来吧 */
export const pillarLost = 2000000025 as TextId<0>;
/** 自动挑战先停一停，去“提升”变强吧！ */
export const autoFightStops = 2000000026 as TextId<0>;
/** 行会积分：%s */
export const guildScore = 2000000027 as TextId<1>;
/** 离第三名还差：%s */
export const scoreToPrizes = 2000000028 as TextId<1>;
/** ※前三名的行会里，有积分的会员都有奖励 */
export const prizesForScorers = 2000000029 as TextId<0>;
/** 扫荡 */
export const sweep = 2000000030 as TextId<0>;
/** %s级可加入 */
export const guildFromLevel = 2000000031 as TextId<1>;
/** 附近没有别的对手了 */
export const noOtherOpponents = 2000000032 as TextId<0>;
/** 背包装不下了，%s件装备已自动出售 */
export const offlineNoRoom = 2000000033 as TextId<1>;
