// Written by tools/makeEnums.ts from tools/vocabulary/enums.json; change the list, not this file.

import type { MemberOf } from './members';

/** What a daily, achievement, weekly or guide task counts. */
export const cTaskTypeKey = {
  personLvl: 0, // character level
  skillLvl: 1, // skill level
  equipStrength: 2, // equipment strengthened
  equipUpStar: 3, // equipment raised a star
  closeTollGate: 4, // a stage cleared
  gemUp: 5, // gems upgraded
  equipSmelt: 6, // equipment smelted
  clearHero: 7, // jobs unlocked
  heroGem: 8, // gems worn by a hero
  equipCopy: 9, // equipment copy cleared
  combat: 10, // combat power
  encounter: 11, // encounter battles
  hell: 12, // gold trial cleared
  state: 13, // rune copy cleared
  shopBuy: 14, // shop purchases
  wingTrain: 15, // guardian spirit training
  rankFighting: 16, // arena battles
  treasure: 17, // secret treasures
  wing: 18, // guardian spirit level
  guild: 19, // guild joined
  chat: 20, // chat lines sent
  guildCopy: 21, // guild copy fights
  paTaLottery: 22, // adventure treasury draws
  heartStunt: 23, // star spirit contracts signed
  heartLayer: 26, // star spirit contract level
  medalNum: 27, // titles collected
  paTa: 28, // tower floor passed
  guildChapter: 29, // guild copy chapters cleared
  loginGame: 30, // days logged in
  consumeSum1: 31, // first daily spending total
  consumeSum2: 32, // second daily spending total
  copyV7: 33, // elf copy cleared
  copyV10: 34, // forging copy cleared
  copyV14: 35, // gem copy cleared
  copyV17: 36, // honour copy cleared
  copyV19: 37, // maid copy cleared
  teamBoss: 38, // team boss fights
  worldBoss: 39, // world boss fights
  paralysisUp: 40, // earth crystal upgrades
  reviveUp: 41, // water crystal upgrades
  protectUp: 42, // wind crystal upgrades
  harmUp: 43, // fire crystal upgrades
  petFeedCake: 44, // cakes fed to pets
  petFeedCandy: 45, // candies fed to pets
  openCopperChest: 46, // copper chests opened
  openSilverChest: 47, // silver chests opened
  openGoldChest: 48, // gold chests opened
  costInheritedItem: 49, // inheritance material spent
  costMedalItem: 50, // title material spent
  rebirthLvl: 51, // team rating
  realmLvl: 52, // rune level
  petSRNum: 53, // SR pets owned
  petSSRNum: 54, // SSR pets owned
  medalSRNum: 55, // SR titles owned
  medalSSRNum: 56, // SSR titles owned
  employerSNum: 57, // S-rank mercenaries hired
  employerSSNum: 58, // SS-rank mercenaries hired
  labaPet: 59, // slot-machine pulls for pets
  buyMonthCard: 60, // month card bought
  buyWeekCard: 61, // week card bought
  buyFeeding: 62, // feeding bought
  buyTMFund: 63, // destiny fund bought
  buyDayShop: 64, // daily shop purchases
  buyDiamond: 65, // diamond purchases
  costDScore: 66, // recharge score spent
  lotusGetExp: 67, // experience earned in the maid cafe
  guildLottery: 68, // guild lottery draws
  guildPersonAct: 69, // own guild activity
  firstRecharge: 70, // first recharge made
  equipStrengthNum: 71, // times equipment was strengthened
  costLotus: 72, // latte coffee spent
  employNum: 73, // mercenaries hired
  teamBossNum: 74, // all-players boss fights
  killZLBossNum: 75, // neutral bosses killed
  SYCopyNum: 76, // abyss copy fights
  passPataNum: 77, // tower floors passed
  employ1: 91, // hire of a mercenary of rank D
  employ2: 92, // hire of a mercenary of rank C
  employ3: 93, // hire of a mercenary of rank B
  employ4: 94, // hire of a mercenary of rank A
  employ5: 95, // hire of a mercenary of rank S
  employ6: 96, // hire of a mercenary of rank SS
  exploreDegree: 97, // cave exploration degree
  exploreFail: 98, // failed explorations
  employSUpNum: 99, // mercenaries of rank S or better hired
  jxLvl: 100, // military rank
  cybLvl: 101, // dimension wall level
  heroSkinNum: 102, // partners owned
  heroSkinSSRNum: 103, // SSR partners owned
  heroStar: 104, // partner star level
  letouNum: 105, // draws in the daily lotto
  enterZLBossNum: 106, // neutral boss entries
  useSYItem: 107, // abyss items used
  nobleLvl: 108, // noble level
  worldBossNum: 109, // world boss entries
} as const;
export type CTaskType = MemberOf<typeof cTaskTypeKey>;

/** How a title is earned. */
export const medalLootTypeKey = {
  personLvl: 0, // character level
  skillLvl: 1, // skill level
  equipStrength: 2, // equipment strengthened
  equipUpStar: 3, // equipment raised a star
  closeTollGate: 4, // a stage cleared
  gemUp: 5, // gems upgraded
  equipSmelt: 6, // equipment smelted
  clearHero: 7, // jobs unlocked
  heroGem: 8, // gems worn by a hero
  equipCopy: 9, // equipment copy cleared
  combat: 10, // combat power
  encounter: 11, // encounter battles
  hell: 12, // gold trial cleared
  state: 13, // rune copy cleared
  shopBuy: 14, // shop purchases
  wingTrain: 15, // guardian spirit training
  rankFighting: 16, // arena battles
  treasure: 17, // secret treasures
  wing: 18, // guardian spirit level
  guild: 19, // guild joined
  chat: 20, // chat lines sent
  guildCopy: 21, // guild copy fights
  paTaLottery: 22, // adventure treasury draws
  heartStunt: 23, // star spirit contracts signed
  heartLayer: 26, // star spirit contract level
  paTa: 28, // tower floor passed
  loginGame: 30, // days logged in
  consumeSum1: 31, // first daily spending total
  consumeSum2: 32, // second daily spending total
  zsCombat: 33, // swordsman combat power
  fsCombat: 34, // mage combat power
  gsCombat: 35, // archer combat power
  qsCombat: 36, // knight combat power
  petNum: 38, // pets collected
  clearHeroSkin: 39, // characters unlocked
  jxLvl: 40, // military rank
  cybLvl: 41, // dimension wall level
  achieveLvl: 42, // achievement level
} as const;
export type MedalLootType = MemberOf<typeof medalLootTypeKey>;

/** List that a task belongs to. */
export const taskTypeKey = {
  daily: 0, // daily task
  honor: 1, // achievement task
  week: 2, // weekly task
  guide: 3, // guide task
  entrust: 12, // urgent commission
} as const;
export type TaskType = MemberOf<typeof taskTypeKey>;

/** Older task kinds of the carnival; its tasks carry activityTaskTypeKey. */
export const carnivalTaskTypeKey = {
  loginGame: 0, // login gift
  teamBoss: 1, // all-players boss
  state: 2, // exp trial
  costGoldCount: 3, // gold spent
  zhongLi: 4, // neutral boss
  paTaTreasury: 5, // adventure treasury
  totalChargeCount: 6, // accumulated recharge
  arenaCount: 7, // arena challenges
  employNum: 8, // mercenary hires
  diamondCost: 9, // diamonds spent
  abyssNum: 10, // abyss boss
  hellCopyWipeNum: 11, // gold trial
  guildAct: 12, // guild donations
  pkWinCount: 13, // field PK wins
  lotteryNum: 14, // lotto draws
} as const;
export type CarnivalTaskType = MemberOf<typeof carnivalTaskTypeKey>;

/** What a task of a partner's biography counts. */
export const cHeroTaskKey = {
  heroNum: 1, // heroes collected
  teamBoss: 2, // all-players boss entries
  normalBoss: 3, // stage bosses defeated
  medalNum: 4, // titles collected
  zhongLiNum: 5, // neutral boss entries
  lotteryTenNum: 6, // ten-draw lottos
  goddessNum: 7, // goddess light entries
  pkCount: 8, // field PK fights
  solicitNum: 9, // maid cafe solicitations
  equipRefineNum: 10, // equipment refine level
  employANum: 11, // hires of A-rank or better mercenaries
  heroStar: 12, // star level reached
  initHero: 13, // the hero obtained
  TimeBoss: 14, // time-limited boss entries
  goldOrExpCopyNum: 15, // gold or exp trial sweeps
  pkWinHigh: 16, // field PK winning streak
  tianMingNum: 17, // destiny boss entries
  arenaCount: 18, // arena challenges
  guildBattleNum: 19, // guild wars
  rebirthLvl: 20, // team rating
  guildExplore: 21, // guild treasury hunts
  worldBoss: 22, // world boss challenges
  getPetNum: 23, // pet draws
  petNumbers: 24, // pets owned
  abyssEquip: 25, // total abyss equipment level
  paTaTreasury: 26, // adventure treasury draws
  materialsCopyNum: 27, // material copy sweeps
  abyssWinNum: 28, // abyss copy wins
  guildAct: 29, // guild donations
  areaRank: 30, // arena rank
} as const;
export type CHeroTask = MemberOf<typeof cHeroTaskKey>;

/** What an urgent commission counts. */
export const entrustTaskTypeKey = {
  normalBoss: 1, // defeat a stage boss
  stateCopy: 2, // clear the exp trial
  hasGuild: 3, // found or join a guild
  hellCopy: 4, // clear the gold trial
  userLvl: 5, // reach a player level
  passPata: 6, // clear a floor of the advanced exp tower
  zhongLiNum: 7, // fight neutral bosses
  userCombat: 8, // reach a combat power
  passAbyss: 9, // clear an abyss party of a level
  rebirthLvl: 10, // reach a team rating
  yijieDuoBao: 11, // treasure grabs at the other-world boss
  intimacy: 12, // intimacy of one character
  upSkill: 13, // upgrade skills
  smeltEquip: 14, // smelt equipment
  receiveDailyTask: 15, // claim daily tasks
  receiveLvGift: 16, // claim the level-up gift
  upStarEquip: 17, // raise equipment a star
  fairyCopy: 18, // clear the elf copy
  upWing: 19, // train a guardian spirit
  upMedal: 20, // upgrade a title
  giftTouShi: 21, // feeding a pet
  achieveLvl: 22, // reach an achievement rank
  clearHero: 23, // unlock a job
  heartStunt: 24, // sign a star spirit contract
  abyssNum: 25, // fight in the abyss
  loginNum: 26, // log in on several days
  yijieNum: 27, // fight other-world bosses
  wingFos: 28, // train the guardian spirit several times
  wingAllCombat: 29, // reach a combat power of guardian spirits
  elfNectar: 30, // use elf nectar
  openSpirit: 31, // open a spirit slot
  teamMemberNum: 32, // have a number of heroes in the team
  spiritLotteryNum: 33, // draw from the spirit treasury
  teamMemberCopy: 34, // pass stages of the cooperative copy
  openSpiritNecklace: 35, // open the spirit necklace slot
  devilSoulDustNum: 36, // collect demon soul dust
  openSpiritHelmet: 37, // open the spirit helmet slot
  activateSpiritNum: 38, // activate spirit equipment
  heroAbyss: 39, // take a named hero to the abyss
  heroZhongLi: 40, // take a named hero to a neutral boss
  zhongLiAscriptionNum: 41, // win neutral bosses
  equipEnchantLvl: 42, // reach an enchant level
  heroYijie: 43, // take a named hero to the other world
  yijieAscriptionNum: 44, // win other-world bosses
  equipGemLvl: 45, // reach a gem level
  activateHeroArms: 46, // activate a hero's exclusive weapon
  skillMagicLvl: 47, // reach a book of skill level
  heroDevil: 48, // take a named hero to the demon king domain
  guildDevilNum: 49, // fight guild bosses of the demon king domain
  magicLvl: 50, // reach a magic academy level
  magicKingMoral: 51, // collect the demon king's integrity
  giftLabaNum: 52, // pull the pet slot machine
  equipStrength: 53, // strengthen equipment
  pkNum: 54, // fight in the field PK
  wearRuneNum: 55, // wear runes
  hangUpNum: 56, // use auto challenge
  wearGem: 57, // wear gems
  activeMedal: 58, // activate a title
  employNum: 59, // hire mercenaries
  partnerUpStarNum: 60, // raise partners a star
  goArenaNum: 61, // fight in the arena
  giftStrength: 62, // strengthen a pet
  quanMingNum: 63, // fight all-players bosses
  maidLvl: 64, // reach a maid level
  decorationLvl: 65, // reach a decoration level of the cafe
  honorCopy: 66, // clear the honour copy
  hellComposeNum: 67, // compose abyss equipment
  activeStarNum: 68, // open star chart slots
  wearSoulNum: 69, // wear star souls
  battleGuide1: 70, // finish the first fight guide
  battleGuide2: 71, // finish the second fight guide
  battleGuide3: 72, // finish the third fight guide
  battleGuide4: 73, // finish the fourth fight guide
  zhongLiNum2: 74, // fight neutral bosses again
  activeWing: 75, // activate a guardian spirit
  activePet: 76, // activate a given pet
  getMail: 77, // claim mail
  quanMingNum2: 78, // fight all-players bosses again
  metalCopy: 79, // clear the divine metal copy
  gemCopy: 80, // clear the gem copy
  candyCopy: 81, // clear the candy copy
  completeEmploy: 82, // collect mercenary expeditions
  labaPet: 83, // win a pet at the slot machine
} as const;
export type EntrustTaskType = MemberOf<typeof entrustTaskTypeKey>;

/** What a task inside an activity counts. */
export const activityTaskTypeKey = {
  gemLvl: 1, // gem level
  runeLvl: 2, // rune level
  wingCombat: 3, // guardian spirit combat power
  rebirthLvl: 4, // team rating
  talismanCombat: 5, // pet combat power
  partnerCombat: 6, // partner combat power
  holyCombat: 7, // abyss equipment combat power
  equipGrade: 8, // equipment grade
  lvl: 9, // player level
  loginDays: 10, // days logged in
  onlineTime: 11, // time online
  yjItemNum: 12, // other-world treasure grabs
  enterAbyssNum: 13, // abyss entries
  enterZLBossNum: 14, // neutral boss entries
  ownYJBossNum: 15, // other-world bosses won
  ownZLBossNum: 16, // neutral bosses won
  costDScore: 17, // recharge score spent
  rechargeDiamondAmount: 18, // value of diamonds recharged
  enterQMBossNum: 19, // all-players boss entries
  passStateCopyNum: 20, // exp trials cleared
  passHellCopyNum: 21, // gold trials cleared
  enterArenaNum: 22, // arena fights
  enterPKNum: 23, // field PK fights
  swepMaterialsCopyNum: 24, // material copies swept
  paTaTreasuryNum: 25, // adventure treasury draws
  guildActDiamondNum: 26, // guild donations in diamonds
  employANum: 27, // A-rank mercenaries hired
  dianaActNum: 28, // draws in the wardrobe lottery
  ownQMBossNum: 29, // first places at the all-players boss
  arenaWinNum: 30, // arena wins
  cost1000DiamondNum: 31, // times 1000 diamonds were spent
  enterWorldBossNum: 32, // world boss entries
  enterGodnessNum: 33, // goddess event entries
  enterGuildBattleNum: 34, // guild war entries
  pkWinNum: 35, // field PK wins
  mazeOpenGoldDoor: 36, // golden maze doors opened
  cooperateBossWinNum: 37, // cooperative bosses won
  employSSNum: 38, // SS-rank mercenaries hired
  enterGuildBossNum: 39, // entries to the endless abyss of the demon king domain
  ownGuildBossNum: 40, // demon boss ownership rewards
  passCooperateBoss: 41, // cooperative copy cleared
  passPataNum: 42, // exp tower floors passed
  cost500DScoreNum: 43, // times 500 recharge score were spent
} as const;
export type ActivityTaskType = MemberOf<typeof activityTaskTypeKey>;
