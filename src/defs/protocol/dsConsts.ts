// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

/** The numbers under which the servers send the fields of their records. */
export const dsConsts = {
  /** account record of the account service (in ExAccount 1) */
  AccountEntity: {
    /** account id */
    id: 1,
    /** account name */
    name: 2,
    email: 3,
    pwd: 4,
    deviceId: 5,
    /**
     * 0 or absent ordinary, 1 and 2 banned, 3 white-listed (may enter a closed server, sees test
     * servers), 4 and more no level limit in chat
     */
    status: 6,
    channelId: 7,
    /** data of the channel login */
    sdkData: 8,
    exData: 9,
    createTime: 10,
    createIP: 11,
    lastUpdateTime: 12,
    loginCount: 13,
    /** not used, the login key of ExAccount is */
    loginKey: 14,
    /** servers with a player of this account; empty = new player */
    userServers: 15,
    rechargeCom: 16,
    sdkChannelId: 17,
    bendExpireAt: 18,
    bendType: 19,
    /** not read */
    lastServerId: 20,
  },
  /** one activity as configured on the server */
  ActivityEntity: {
    /** number; first argument of every activity command */
    id: 1,
    /** newActivityTypeKey */
    type: 2,
    /** title text, shown as it comes */
    title: 3,
    fullTitle: 4,
    /** picture name, folder ui_activity (.png); top-bar icon "ico_mi_" + name, folder ui_comm3 */
    icon: 5,
    /** activityShowTypeKey */
    showGroup: 6,
    /** banner name, folder ui_bg (.jpg) */
    imgBg: 7,
    /** second banner name */
    imgBg2: 8,
    /** server time */
    startTime: 9,
    /** server time */
    endTime: 10,
    expireTime: 11,
    /** object; its fields depend on the type */
    actData: 12,
    isOpen: 13,
    /** sort weight, highest first */
    sort: 14,
    /** help text id in the remote language table */
    helpId: 15,
    /**
     * object {cond: open condition text, empty = open; persist: 1 icon stays when the bar is folded;
     * showEffect: 1}
     */
    exData: 16,
    templateId: 17,
    note: 18,
  },
  ActivityRecordEntity: {
    id: 1,
    userId: 2,
    activityId: 3,
    activityType: 4,
    userLvl: 5,
    userVip: 6,
    costDiamond: 7,
    getDiamond: 8,
    joinCount: 9,
    addTime: 10,
    updateTime: 11,
  },
  /** same layout as ArenaEntity; not read */
  ArenaBakEntity: {
    id: 1,
    userId: 2,
    rank: 3,
    highRank: 4,
    fightRanks: 5,
    reNumData: 6,
    awardData: 7,
    winCount: 8,
    conWinCount: 9,
    maxConWinCount: 10,
  },
  /** arena record of the player, kept by arenaEntity */
  ArenaEntity: {
    /** above 0 = initialised */
    id: 1,
    userId: 2,
    /** own place, 1 is best */
    rank: 3,
    highRank: 4,
    fightRanks: 5,
    /**
     * list by arenaDataKey: 0 challenges left, 1 last regain, 2 next fight allowed, 3 last reset of
     * the opponents, 4 bought today, 5 last purchase
     */
    reNumData: 6,
    awardData: 7,
    winCount: 8,
    conWinCount: 9,
    maxConWinCount: 10,
  },
  /**
   * fight record of arena, field PK and rank PK; userId = enemyId marks a defence, anything else an
   * attack
   */
  ArenaRecordEntity: {
    id: 1,
    userId: 2,
    userLvl: 3,
    userIconId: 4,
    userName: 5,
    userWinCount: 6,
    enemyId: 7,
    enemyLvl: 8,
    enemyIconId: 9,
    enemyName: 10,
    enemyWinCount: 11,
    /** won */
    isWin: 12,
    fightTime: 13,
    /**
     * object with NAMED members: curRank, changeRank; in PK records killValue, gold, expc, pkValue,
     * items {item id: count}
     */
    fightData: 14,
    fightType: 15,
    isDeal: 16,
    isRead: 17,
    isRevenge: 18,
  },
  BossRecordEntity: {
    id: 1,
    recordType: 2,
    bossId: 3,
    userId: 4,
    userName: 5,
    guildName: 6,
    killValue: 7,
    data: 8,
    recordDate: 9,
  },
  ChannelConfigEntity: {
    id: 1,
    channelId: 2,
    sdkChannelId: 3,
    channelName: 4,
    sdkChannelName: 5,
    desc: 6,
    gameid: 7,
    snid: 8,
  },
  /** boss drop record shown in the boss hall */
  CopyLootRecordEntity: {
    id: 1,
    userId: 2,
    userName: 3,
    /** copyTypeKey */
    copyType: 4,
    bossId: 5,
    itemId: 6,
    lootTime: 7,
  },
  /** progress of one copy type */
  CopyProgressEntity: {
    id: 1,
    userId: 2,
    /** copyTypeKey; identity of the record */
    copyType: 3,
    /** guild copy only */
    pCopyId: 4,
    /** main story: waves won in a row on the current stage */
    winningStreak: 5,
    pTime: 6,
    /** object {copy id: value} of every copy reached; the highest id is the current one */
    copyObj: 7,
    /** time of the last daily refresh */
    refreshTime: 8,
    timeArr: 9,
    /** object {copy id: stars}; gold trial: waves passed */
    copyStar: 10,
    finished: 11,
    /** main story: object {copy id: claimed}, key 0 = highest claimed stage */
    isPickAward: 12,
    isPickChests: 13,
    /** object of the counts left today */
    timesPerDay: 14,
    /** object of the counts bought today */
    resetCounts: 15,
    /** time of the last purchase */
    resetTime: 16,
    readObj: 17,
  },
  /** gift code; the client never stores one */
  CouponEntity: {
    id: 1,
    userId: 2,
    name: 3,
    content: 4,
    code: 5,
    type: 6,
    startTime: 7,
    endTime: 8,
    items: 9,
    channelIds: 10,
    channelId: 11,
    isUsed: 12,
    serverId: 13,
    period: 14,
    isNew: 15,
    accountId: 16,
  },
  /** maid cafe record */
  DemonLotusEntity: {
    id: 1,
    userId: 2,
    /** luxury level, row of c_lvl */
    lvl: 3,
    /** experience stored at the last settlement */
    addUpExpc: 4,
    /** time of the last settlement */
    lastOpeTime: 5,
    /** reputation level, row of c_demonLotus */
    advanceLvl: 6,
    /** maid level, row of c_demonLotus */
    treasureLvl: 7,
  },
  /** reward history; the entries are read by field NAME (userName, id2, items), not by number */
  EmployRewardRecordEntity: {
    id: 1,
    recordType: 2,
    userId: 3,
    userName: 4,
    guildName: 5,
    /** t_employ row of the mercenary */
    id2: 6,
    id3: 7,
    /** object {item id: count}, only the first is shown */
    items: 8,
    recordDate: 9,
  },
  /** common record; answer of the sign-in list */
  GameCommonEntity: {
    id: 1,
    highCopyId: 2,
    fakeData: 3,
    /** reward table of the sign-in */
    signData: 4,
    activityData: 5,
  },
  GameConfigEntity: {
    id: 1,
    type: 2,
    data: 3,
  },
  GameRecordEntity: {
    id: 1,
    userId: 2,
    recordTime: 3,
    loginCount: 4,
    copyCount: 5,
    wipeCount: 6,
    pkCount: 7,
    jjcPkCount: 8,
    shopRecord: 9,
    costGoldRecord: 10,
    costDiamondRecord: 11,
    getDiamondRecord: 12,
    channelId: 13,
    serverId: 14,
    costDScoreNum: 15,
    costDiamondNum: 16,
    costGoldNum: 17,
  },
  /** last ranking of the guild war */
  GuildBattleRecordEntity: {
    id: 1,
    battleData: 2,
    /** guild ranking list */
    battleGuild: 3,
    /** personal ranking list */
    battleUser: 4,
    guildId: 5,
    guildName: 6,
    chairmanId: 7,
    chairmanName: 8,
    recordTime: 9,
  },
  /** guild record */
  GuildEntity: {
    id: 1,
    name: 2,
    /** icon id */
    iconId: 3,
    chairmanId: 4,
    viceChairmanId: 5,
    /** number of members */
    guildPopulation: 6,
    /** guild experience */
    addUpAct: 7,
    /** guildJoinConKey */
    joinCon: 8,
    /** player level needed to join */
    joinLvl: 9,
    lvl: 10,
    /** notice text */
    notice: 11,
    note: 12,
    /** list of applications */
    appliedMembers: 13,
    numbersArr: 14,
    lastExpelTime: 15,
    /** object {ennobleTypeKey: members with that title} */
    ennobleData: 16,
    /** object {boss id: [waves won]} */
    guildCopyData: 17,
    resetCount: 18,
    /** time of the last reset of the guild copy */
    resetTime: 19,
    lastLgTime: 20,
    /** vitality of the day */
    todayHyd: 21,
    /** vitality of the week */
    weekHyd: 22,
    /** time of the last daily reset */
    todayHydRefreshTime: 23,
    /** time of the last weekly reset */
    weekHydRefreshTime: 24,
    /** welfare value of the day */
    fuli: 25,
    /** object {c_guildGrown id: [progress]} */
    hydData: 26,
    /** name of the lucky member of the day */
    hydLuckyName: 27,
    /** object {index: [item id, count]}, loot of the guild war */
    wareHouse: 28,
  },
  /** guild gift box (red envelope) */
  GuildGiftBoxEntity: {
    id: 1,
    guildId: 2,
    /** item id of the box, also row of t_itemLogic with its contents */
    giftBoxId: 3,
    /** giver */
    userId: 4,
    userName: 5,
    sendTime: 6,
    /** time after which it is gone */
    endTime: 7,
    /** list of user ids that took their share */
    recvers: 8,
  },
  /** the player's own guild record */
  GuildPersonalEntity: {
    id: 1,
    userId: 2,
    /** 0 or less = no guild */
    guildId: 3,
    /** guildPostKey, default 3 */
    position: 4,
    viceTime: 5,
    todayAct: 6,
    noticeCount: 7,
    exitGuildCount: 8,
    lotteryCount: 9,
    /** time of the daily data; an older day makes all daily values 0 */
    actLastTime: 10,
    addUpAct: 11,
    outMsg: 12,
    /** list of guild ids applied to */
    appliedMsg: 13,
    /** object {c_guildAct id: [times today]} */
    actData: 14,
    /** contribution in total, gives the member level */
    guildAct: 15,
    /** time of leaving the last guild; 15 minutes until a new one */
    lastQuipGuildTime: 16,
    /** ennobleTypeKey */
    ennoble: 17,
    joinTime: 18,
    /** object {c_guildGift id: [earned, taken]} */
    giftData: 19,
    /** 5 flags, daily chests taken */
    todayHydChests: 20,
    /** 3 flags, weekly chests taken */
    weekHydChests: 21,
    /** time of the weekly chest data */
    weekRefreshTime: 22,
    /** 3 flags, welfare chests taken */
    fuliChests: 23,
    /** 1 = last donation was critical */
    actCrit: 24,
  },
  /** star signs of the player */
  HeartStuntEntity: {
    id: 1,
    userId: 2,
    /** list of c_heartStunt ids, one per signed position */
    stateArr: 3,
    /** list of their lit levels */
    heartLvlArr: 4,
  },
  /** hero record; also the key table prop_HeroEntity. "by part" = indexed by heroEquipIndexKey */
  HeroEntity: {
    /** unique; the roster is sorted by it */
    id: 1,
    userId: 2,
    /** row of t_hero */
    tempId: 3,
    quality: 4,
    /** strengthen level by part */
    intensifyArr: 5,
    /** star level by part */
    starArr: 6,
    /** c_gem id by part; empty = gem of gemInitial */
    gemArr: 7,
    /**
     * [t_wing id, level (0 not active), stars, experience, left and right t_wingStrength level,
     * highest strength total]
     */
    wingArr: 8,
    expc: 9,
    lvl: 10,
    /** object {part: equipment id}; slots 4 to 7 and 18 hold the item id itself */
    equipData: 11,
    /** level of each slot of t_hero skillIds; slot 5 = tap skill */
    skillLvlArr: 12,
    /** list by heroPropKey 1 to 61 */
    propArr: 13,
    /** row of c_realm */
    realmLvl: 14,
    /** six rune slots: item id or empty */
    realmArr: 15,
    /** hit points as the server keeps them */
    hp: 16,
    /** combat power */
    combat: 17,
    /** refine level by part */
    refineArr: 18,
    /** star-break level by part */
    starTopArr: 19,
    /** pet shown with the hero, 0 none */
    talismanAdorn: 20,
    /** object {pet id: [level, aptitude per mille, star, -, {star: t_talismanSkill id}]} */
    talismanData: 21,
    /** object {t_talismanRes id: [flag per member pet]} */
    talismanFg: 22,
    wingSumLvl: 23,
    gemSumLvl: 24,
    realmSumLvl: 25,
    /** place in the fight order, from 0 */
    fightSort: 26,
    soulArr: 27,
    wearSoulId: 28,
    talismanNum: 29,
    talismanCombat: 30,
    /** combat power of the fairy */
    wingCombat: 31,
    /**
     * [badge level, badge experience, codex level, codex experience], levels are rows of
     * t_holyStrength
     */
    holyArr: 32,
    /** combat power of the abyss gear */
    holyCombat: 33,
    /** combat power of the partners */
    partnerCombat: 34,
    /** object {"2", "4", "6": resonance level} */
    holyRes: 35,
    /** object {magicBookTypeKey: t_magicBook id} */
    magicBookData: 36,
    /** enchant level by part */
    enchantArr: 37,
    /** magic points added by stones */
    magicBookExtraPoint: 38,
    /**
     * object {t_magicKing id: [t_magicKingLvl id (0 not active), experience, [t_affix ids], kernels
     * used, [skill ids]]}
     */
    magicKingData: 39,
    /** [[spirit skill ids], -, [2-piece sets], [4-piece sets], [6-piece sets]] */
    spiritData: 40,
  },
  IncognitoEntity: {
    id: 1,
    userId: 2,
    openTime: 3,
  },
  InviteEntity: {
    id: 1,
    inviterUid: 2,
    inviteeUids: 3,
    num: 4,
    rewards: 5,
  },
  InviteRewardEntity: {
    id: 1,
    recordType: 2,
    account: 3,
    accountId: 4,
    userId: 5,
    nickName: 6,
    items: 7,
    recordTime: 8,
  },
  LootConfigEntity: {
    id: 1,
    startTime: 2,
    endTime: 3,
    lootTypeArr: 4,
  },
  LotteryEntity: {
    id: 1,
    userId: 2,
    treasureValue: 3,
    treasureChestCount: 4,
  },
  /** one mail */
  MailEntity: {
    id: 1,
    userId: 2,
    /** row of c_mail; without a row fields 4 to 6 are shown */
    type: 3,
    fromName: 4,
    title: 5,
    content: 6,
    /** list of values for the placeholders of the text */
    replaceArgs: 7,
    /** object {item id: count} */
    items: 8,
    /** attachments claimed */
    isPicked: 9,
    isRead: 10,
    delHours: 11,
    /** time of deletion */
    delTime: 12,
    /** time of expiry */
    expireTime: 13,
    /** time of sending */
    addTime: 14,
    isDelete: 15,
    taskId: 16,
  },
  MirrorRankViewEntity: {
    combatEff: 1,
    isLocked: 2,
    totalGain: 3,
  },
  /** one notice */
  NoticeEntity: {
    id: 1,
    title: 2,
    content: 3,
    serverIdArr: 4,
    isOpen: 5,
    updateTime: 6,
    /** noticeIconTypeKey */
    iconType: 7,
    noticeTime: 8,
    startTime: 9,
    endTime: 10,
    sort: 11,
    exData: 12,
  },
  /** same layout as PkOutEntity; not read */
  PkOutBakEntity: {
    id: 1,
    userId: 2,
    enemyIds: 3,
    exEnemyId: 4,
    freshTime: 5,
    pkValue: 6,
    highPkValue: 7,
    killValue: 8,
    pkValueTime: 9,
    enemyTypes: 10,
    todayRefreshNum: 11,
    todayRefreshTime: 12,
    winCount: 13,
    highWinCount: 14,
    accWinCount: 15,
  },
  /** field PK record of the player */
  PkOutEntity: {
    id: 1,
    userId: 2,
    /** enemies on offer; 10 or more = full */
    enemyIds: 3,
    exEnemyId: 4,
    /** time of the last arrival */
    freshTime: 5,
    /** PK value (red-name points) */
    pkValue: 6,
    highPkValue: 7,
    /** trophies, the value of the PK rank */
    killValue: 8,
    /** time from which the decay of the PK value counts */
    pkValueTime: 9,
    enemyTypes: 10,
    /** paid refreshes on the day of field 12 */
    todayRefreshNum: 11,
    todayRefreshTime: 12,
    winCount: 13,
    highWinCount: 14,
    /** wins in total */
    accWinCount: 15,
  },
  /** ActivityEntity with four more fields; not read */
  PublicActivityEntity: {
    id: 1,
    type: 2,
    title: 3,
    fullTitle: 4,
    icon: 5,
    showGroup: 6,
    imgBg: 7,
    imgBg2: 8,
    startTime: 9,
    endTime: 10,
    expireTime: 11,
    actData: 12,
    isOpen: 13,
    sort: 14,
    helpId: 15,
    exData: 16,
    templateId: 17,
    note: 18,
    templateName: 19,
    serverArr: 20,
    isAnyTimeValid: 21,
    isNewServerValid: 22,
  },
  /** recharge record */
  RechargeEntity: {
    id: 1,
    userId: 2,
    rechargeId: 3,
    diamond: 4,
    rechargeTime: 5,
    rechargeDay: 6,
    reType: 7,
    dscore: 8,
    worthDiamond: 9,
    channelId: 10,
    transId: 11,
    currency: 12,
    payMoney: 13,
    userLvl: 14,
  },
  RechargeRequestEntity: {
    id: 1,
    accountId: 2,
    userId: 3,
    serverId: 4,
    rechargeId: 5,
    status: 6,
    addTime: 7,
    transId: 8,
    goodsId: 9,
    orderNo: 10,
    gmStatus: 11,
    goodsPrice: 12,
    feeMoney: 13,
    channelId: 14,
    sdkChannelId: 15,
    accountName: 16,
  },
  ServerConfigEntity: {
    id: 1,
    serverId: 2,
    serverType: 3,
    serverHost: 4,
    serverPort: 5,
    gameIds: 6,
  },
  /** one game server in the server lists */
  ServerInfoEntity: {
    /** id by which the player picks a server */
    id: 1,
    /** shown as name-area */
    name: 2,
    mergerName: 3,
    area: 4,
    /** host without scheme */
    host: 5,
    port: 6,
    isNew: 7,
    status: 8,
    dbLink: 9,
    sort: 10,
    appId: 11,
    /** sent when entering the game */
    serverId: 12,
    /** index, sent when entering the game */
    indexId: 13,
    /** 1 = under maintenance */
    isClose: 14,
    closeExplain: 15,
    serverDate: 16,
    mergeStatus: 17,
  },
  /** rank entry of the seven-day target */
  SevenDaysTargetEntity: {
    id: 1,
    userId: 2,
    userName: 3,
    iconId: 4,
    userLvl: 5,
    pkWinCount: 6,
    combat: 7,
    rankType: 8,
    /** value of the kind of that day */
    rankValue: 9,
  },
  /** offer of one shop type */
  ShopEntity: {
    id: 1,
    userId: 2,
    /** shopTypeKey */
    type: 3,
    /**
     * list of [c_shop id, purchases left]; 0 sold out, negative no limit; the position is the index
     * to buy
     */
    items: 4,
    /** time of the last renewal */
    lastTime: 5,
    refreshCount: 6,
    refreshCountResetTime: 7,
  },
  ShopRecordEntity: {
    id: 1,
    userId: 2,
    userLvl: 3,
    shopId: 4,
    shopType: 5,
    currencyType: 6,
    costNum: 7,
    buyItemId: 8,
    buyAmount: 9,
    buyTime: 10,
  },
  SystemMessageEntity: {
    id: 1,
    serverId: 2,
    message: 3,
    type: 4,
    color: 5,
    size: 6,
    status: 7,
    times: 8,
    interval: 9,
    sendTime: 10,
    createTime: 11,
    lastUpdateTime: 12,
    expireTime: 13,
  },
  /** task record of the player */
  TaskEntity: {
    id: 1,
    userId: 2,
    /** object {task id: [progress, claimed]} */
    dailyTasks: 3,
    /** vitality of the day */
    vitality: 4,
    /** 5 flags, daily chests claimed */
    vitalityChests: 5,
    /** time of the last daily refresh, 0 none */
    refreshTime: 6,
    /** object whose VALUES are the achievement tasks on offer, 0 none */
    tasks: 7,
    /** object {cTaskTypeKey: progress} */
    tasksValue: 8,
    /** object {cTaskTypeKey: last task claimed} */
    doneTasks: 9,
    /** object {task id: [progress, claimed, target]} */
    weekTasks: 10,
    weekRefreshTime: 11,
    guideDoneTasks: 12,
    /** vitality of the week */
    wVitality: 13,
    /** 2 flags, week chests claimed */
    wVitalityChests: 14,
    /** time of the last weekly refresh */
    wVitalityRefreshTime: 15,
    /** object {hero id: [[-, -, state], ...]}, state 0 not yet, 1 claimable, 2 claimed */
    heroTasks: 16,
    /** list of urgent entrusts by index */
    entrustTasks: 17,
  },
  TreasureEntity: {
    id: 1,
    userId: 2,
    treasureId: 3,
    openTime: 4,
    isOpen: 5,
    items: 6,
    isDelete: 7,
  },
  /** halidom record */
  TreasureRecordEntity: {
    id: 1,
    /** treasureRecordTypeKey */
    recordType: 2,
    userId: 3,
    guildName: 4,
    userVip: 5,
    userName: 6,
    medalTitle: 7,
    /** halidom item id */
    treasureId: 8,
    /** object {item id: count} */
    items: 9,
    recordDate: 10,
  },
  UserCouponEntity: {
    id: 1,
    codeName: 2,
    userId: 3,
  },
  /** player record; the model's key table names field 28 skillCd */
  UserEntity: {
    /** player id */
    id: 1,
    accountId: 2,
    /** avatar, row of t_hero, 0 unset */
    iconId: 3,
    nickName: 4,
    /** gold */
    gold: 5,
    /** diamonds */
    diamond: 6,
    /** diamonds received free */
    giveDiamond: 7,
    /** diamonds bought */
    buyDiamond: 8,
    /** player level */
    lvl: 9,
    /** experience inside the level */
    expc: 10,
    /** combat power */
    combat: 11,
    /** number of login days */
    loginDays: 12,
    /** tower stamina */
    strength: 13,
    /** time (ms) of the last stamina point */
    strengthReTime: 14,
    honor: 15,
    /** object {item id: count} at login */
    bag: 16,
    /** object {equipment id: [item id, extra properties, score, worn, locked]} at login */
    equipBag: 17,
    /** bag rows bought */
    equipBagBuyCount: 18,
    /** sign-in record */
    sign: 19,
    /** object {activity id: progress}, form by type */
    activity: 20,
    /** object by userRecordTypeKey */
    record: 21,
    /** object by userExDataKey */
    exData: 22,
    /** object by userRefreshCountKey, counters of the day */
    counts: 23,
    /** object by userRefreshCountKey, time of each last reset */
    countsRefreshTime: 24,
    lastUpdateTime: 25,
    /** server id */
    serverId: 26,
    lastSkillTime: 27,
    isDelete: 28,
    isOpenPk: 29,
    /** prestige, counted as item 88 */
    prestige: 30,
    robotId: 31,
    /** time of creation */
    createTime: 32,
    sdkChannelId: 33,
    serverIndexId: 34,
    onlineLootData: 35,
    isKing: 36,
    /** row of t_rebirth */
    rebirthLvl: 37,
    rebirthExp: 38,
    /** worn title, row of t_medal, 0 none */
    medalTitle: 39,
    /** object {t_medal id: data}; an entry = active */
    medalData: 40,
    /** star dust */
    genuineQi: 41,
    /** object by propertyDataKey: 1 cafe, 2 {star sign id: level}, 3 star souls */
    propertyData: 42,
    /** highest tower floor passed */
    highPaTa: 43,
    /**
     * object {t_hero id: partner}, the partners owned; a partner is a list: 2 star, 4 {star:
     * t_talismanSkill id}, 6 t_heroGift id, 7 pledge active, 8 {t_heroArms id: [t_heroArmsLvl id,
     * worn]}
     */
    heroData: 44,
    medalExData: 45,
    medalDoneData: 46,
    /** object {otherBuffIdKey: [-, end time in ms]} */
    buff: 47,
    /** mercenary record; its member eper = {reward: list, leftTime} */
    employData: 48,
    tap: 49,
    /** row of t_achieve */
    achieveLvl: 50,
    achieveExp: 51,
    medalNum: 52,
    /** row of t_cyb */
    cybLvl: 53,
    cybExp: 54,
    /** row of t_junxian */
    jxLvl: 55,
    jxExp: 56,
    heroNum: 57,
    /** medal cup level, row of t_collector */
    cup: 58,
    /** object {capsule item id: times used} */
    capsuleData: 59,
    /**
     * [amount (one noble point per full 500), points counted one for one, joined, -, {level: last
     * daily claim}, [levels whose discount gift is bought], login noble level]
     */
    noble: 60,
    channelId: 61,
    /** levels beyond the level cap */
    magicLvl: 62,
    /** object {t_elfWaking id: t_elfWakingLvl id} */
    elfWakingData: 63,
    /** fairy shown on the heroes, 0 none */
    elfWakingAppear: 64,
    /** list of affix items ever obtained */
    getAffixHistory: 65,
    /** contract item worn, row of t_itemAngelDemon */
    angelDemonId: 66,
    vip: 67,
  },
  UserMirrorCombatViewEntity: {
    combatEff: 1,
  },
  /** row of a rank list */
  UserRankEntity: {
    id: 1,
    /** guild ranks: the guild id */
    userId: 2,
    /** guild ranks: name of the chairman */
    userName: 3,
    iconId: 4,
    userLvl: 5,
    blueDiamond: 6,
    /** achievement rank: experience inside the star */
    pkWinCount: 7,
    combat: 8,
    rankType: 9,
    /** ranked value; achievement rank: t_achieve id; stage rank: stage + 100000 */
    rankValue: 10,
    guildName: 11,
  },
  WorldBossRecordEntity: {
    id: 1,
    battleId: 2,
    resultData: 3,
    recordTime: 4,
  },
  /** answer of signing, changing and lighting a star sign */
  ExHeartStuntData: {
    /** HeartStuntEntity */
    heartStuntData: 1,
    userData: 2,
    /** lighting succeeded */
    isSucceed: 3,
    genuineQiArr: 4,
  },
  /** answer of all six maid cafe commands */
  ExDemonLotusData: {
    /** DemonLotusEntity */
    demonLotusData: 1,
    userData: 2,
    expSum: 3,
    /** success flag */
    isSucceed: 4,
    isWeek: 5,
    isMonth: 6,
    genuineQiArr: 7,
  },
  /** fight result that the client sends at the end of a fight */
  FightData: {
    /** won */
    isWin: 1,
    /** stars; gold trial: waves passed */
    star: 2,
    vData: 3,
    residueHp: 4,
  },
  BossData: {
    originHp: 1,
    curHp: 2,
    bossId: 3,
    startTime: 4,
    endTime: 5,
    inspireHurt: 6,
    inspireEndTime: 7,
    inspireNum: 8,
    myHurt: 9,
    myRank: 10,
    myGuildName: 11,
    myKey: 12,
    callUserName: 13,
    callUserGuildName: 14,
    lastExitTime: 15,
    isOver: 16,
    isFirstEnter: 17,
    type: 18,
    isRepeat: 19,
    callUserId: 20,
    callUserGuildId: 21,
    callUserIcon: 22,
    mySpireNum: 23,
  },
  ExBossData: {
    bossData: 1,
    userData: 2,
    bossEntity: 3,
    bossRecord: 4,
  },
  ExTreasureBossData: {
    bossData: 1,
    bagItem: 2,
  },
  ExBossEntity: {
    bossList: 1,
    otherData: 2,
    nowDate: 3,
  },
  BossHurtRank: {
    userId: 1,
    rank: 2,
    icon: 3,
    userName: 4,
    guildName: 5,
    hurt: 6,
    vip: 7,
  },
  BossResult: {
    isWin: 1,
    totalHurt: 2,
    myHurtRank: 3,
    hurtGold: 4,
    killTotalTime: 5,
    firstHurtName: 6,
    killUserName: 7,
    bossId: 8,
    items: 9,
  },
  BossSaveResult: {
    rank10: 1,
    callUserId: 2,
    guildUserIds: 3,
    callGuildName: 4,
    hurtDic: 5,
    isWin: 6,
    killTotalTime: 7,
    firstHurtName: 8,
    killUserName: 9,
  },
  BossResultData: {
    rank5: 1,
    callUserName: 2,
    callGuildName: 3,
    firstHurtName: 4,
    killUserName: 5,
    myHurt: 6,
    isWin: 7,
  },
  /** answer to the end of a PvP fight */
  FightResult: {
    /** winStatusKey */
    winStatus: 1,
    gold: 2,
    /** object {item id: count} */
    items: 3,
    honor: 4,
    expc: 5,
    /** trophies won */
    killValue: 6,
    pkValue: 7,
    prestige: 8,
    /** rank after the fight */
    curRank: 9,
    /** ranks gained, 0 none */
    changeRank: 10,
    /** the rank changed during the fight */
    hasChangeRank: 11,
    /** [name, combat power, icon id] */
    attackMember: 12,
    /** [name, combat power, icon id] */
    beAttackMember: 13,
    mPkColor: 14,
    ePkColor: 15,
    isRevenge: 16,
    updateUser: 17,
    /** changed PkOutEntity fields */
    updatePkOut: 18,
    /** changed ArenaEntity fields */
    updateArena: 19,
    bagItems: 20,
    equipBagItems: 21,
  },
  /** answer of copy start, end, award, sweep, purchase and treasury */
  ExCopyProgress: {
    /** CopyProgressEntity */
    copyProgress: 1,
    userData: 2,
    /** object {loot uid: items} on the map */
    copyLoot: 3,
    /** object {item id: count} */
    items: 4,
    bagItems: 5,
    equipBagItems: 6,
    /** won */
    isWin: 7,
    progress: 8,
    damage: 9,
    msg: 10,
    /** sweeps done */
    wipeCount: 11,
    syShop: 12,
    chapterId: 13,
    /** extra rewards {item id: count} */
    exItems: 14,
    /** monster record sent by the server */
    bossCfg: 15,
  },
  ServerInfo: {
    id: 1,
    area: 2,
    name: 3,
    host: 4,
    port: 5,
    isNew: 6,
    status: 7,
  },
  /** answer to entering the game */
  LoginData: {
    sdkData: 1,
    account: 2,
    /** UserEntity */
    user: 3,
    rechargeData: 4,
    rank: 5,
    offLineData: 6,
    arenaData: 7,
    /** list of CopyProgressEntity */
    copyProgressList: 8,
    /** list of HeroEntity */
    heroList: 9,
    pkOut: 10,
    lottery: 11,
    task: 12,
    lootTypeArr: 13,
    guildPersonal: 14,
    /** server time */
    serverTime: 15,
    /** new player flag */
    newUser: 16,
    /** OpenTimeData */
    openTime: 17,
    /** time zone of the server */
    timezone: 18,
  },
  SDKData: {
    id: 1,
    name: 2,
    pic: 3,
    sex: 4,
    age: 5,
  },
  /** answer of the three login calls */
  ExAccount: {
    /** AccountEntity */
    account: 1,
    /** login key, sent when entering the game */
    loginKey: 2,
    /** ServerInfoEntity to start with */
    serverInfo: 3,
    /** number of servers, 10 when absent or 0 */
    serverCount: 4,
    /** verification key, put behind the socket address */
    vKey: 5,
  },
  /** guild push and answer; every field optional */
  ExGuildData: {
    userData: 1,
    /** GuildEntity, also partial */
    guildData: 2,
    guildPersonalData: 3,
    /** name of the chairman */
    chairmanName: 4,
    /** rank of the guild */
    rank: 5,
    /** the player is in a guild */
    isGuild: 6,
    isJoin: 7,
    isAtherGuild: 8,
    isMembersMax: 9,
    /** guild that won the last guild war */
    battleWinGuildId: 10,
    /** object {item id: count} of a draw */
    items: 11,
    bagItems: 12,
    equipBagItems: 13,
    addAct: 14,
    /** rank by combat power */
    combatRank: 15,
  },
  /** general answer: changed player data and extras; each feature reads a few fields */
  ExUserData: {
    /** changed UserEntity fields */
    userData: 1,
    /** one HeroEntity (a list for the activation of the devil arms) */
    heroData: 2,
    lotteryData: 3,
    taskData: 4,
    gold: 5,
    expc: 6,
    eventData: 7,
    items: 8,
    /** changed ArenaEntity fields */
    arenaData: 9,
    shopData: 10,
    isFriend: 11,
    cheerCombat: 12,
    friendCount: 13,
    residueCount: 14,
    pickAllItemsArr: 15,
    pickAllItemsList: 16,
    buyGoldResultArr: 17,
    copyProgressData: 18,
    gainArr: 19,
    treasureValue: 20,
    cosTreValue: 21,
    vitality: 22,
    offlineArr: 23,
    isMail: 24,
    /** pet star-up: the top star is reached */
    isFull: 25,
    /** object {item id: count} gained */
    bagItems: 26,
    equipBagItems: 27,
    delEquipBagArr: 28,
    wingExp: 29,
    isWingCrit: 30,
    shopIdObj: 31,
    showMsgArr: 32,
    rebirthExp: 33,
    /** list of success flags (fairy prayer) */
    strengthArr: 34,
    genuineQi: 35,
    wingCritNum: 36,
    /** pet star-up: the skill of the step was activated */
    isGetSkill: 37,
    /** pet feeding: change of the aptitude */
    baptizeValue: 38,
    heroSkin: 39,
    getBuff: 40,
    achieveExp: 41,
    bagItems2: 42,
    nobleNum: 43,
    /** value of the single command */
    extData: 44,
  },
  /** answer of a rank list */
  ExUserRankData: {
    /** list of UserRankEntity, best first */
    userRankList: 1,
    /** own row */
    userRankData: 2,
    /** own place */
    userRank: 3,
    /** guild ranks: object {guild id: name} */
    guildName: 4,
    value: 5,
    /** rankTypeKey; decides where the answer is filed */
    rankType: 6,
  },
  HeroChangeRecord: {
    type: 1,
    fightType: 2,
    enemyName: 3,
    heroData: 4,
    time: 5,
    gold: 6,
    isWin: 7,
  },
  RechargeData: {
    countMap: 1,
  },
  /** one activity with the data of the player; lists carry a list of these */
  ExActivity: {
    /** ActivityEntity */
    activity: 1,
    /** object of the player for this activity, form by type */
    extData: 2,
  },
  ExActivityList: {
    exActivity: 1,
  },
  ActivityItem: {
    items: 1,
    diamond: 2,
    rmb: 3,
    userLvl: 4,
    limitNum: 5,
    discount: 6,
    vipLvl: 7,
    randomHero: 8,
    wordSet: 9,
  },
  /** answer of a draw (lotteries, turntables, spirit draw) */
  ExActivityData: {
    userData: 1,
    bagItems: 2,
    equipBagItems: 3,
    /** list of {item id: count}, one per draw, in draw order */
    lotteryItemsArr: 4,
    mysterShopArr: 5,
    /** extra items {item id: count} */
    exItem: 6,
    getGold: 7,
    heroSkin: 8,
    getDiamond: 9,
  },
  SdkVipData: {
    isVip: 1,
    vipLevel: 2,
    score: 3,
  },
  /** row of the arena, PK, maze and fishing ranks */
  Rank: {
    rank: 1,
    name: 2,
    iconId: 3,
    lvl: 4,
    combat: 5,
    /** trophies */
    killValue: 6,
    vip: 7,
    userId: 8,
    pkValue: 9,
    guildName: 10,
    medalTitle: 11,
    /** t_hero id of the first hero */
    firstTempId: 12,
    magicLvl: 13,
    /** maze score */
    score: 14,
    /** c_fish id */
    fishId: 15,
    /** weight of the fish */
    weight: 16,
  },
  /** answer of the maze rank */
  MazeRankData: {
    myRank: 1,
    myScore: 2,
    /** list of Rank */
    rankList: 3,
  },
  /** answer of opening a maze door */
  MazeData: {
    /** success flag */
    isSuccess: 1,
    /** score gained */
    addScore: 2,
    userData: 3,
    bagItems: 4,
    equipBagItems: 5,
    /** object {item id: count} */
    items: 6,
  },
  /** answer of the fishing rank */
  FishRankData: {
    myRank: 1,
    myFishId: 2,
    myFishWeight: 3,
    /** list of Rank */
    rankList: 4,
  },
  /** answer of one cast */
  FishData: {
    /** weight */
    fishWeight: 1,
    userData: 2,
    bagItems: 3,
    equipBagItems: 4,
    /** object {item id: count}, the first is the catch */
    items: 5,
  },
  /** enemy row of the field PK */
  PkOutUserData: {
    userId: 1,
    name: 2,
    iconId: 3,
    /** trophies */
    killValue: 4,
    /** gold reward */
    gold: 5,
    /** experience reward */
    expc: 6,
    lvl: 7,
    pkValue: 8,
    vip: 9,
    combat: 10,
    guildName: 11,
    /** carries a halidom key: name and combat power are hidden */
    isTreasure: 12,
    /** not 0 = robot of the server */
    robotId: 13,
  },
  /** answer of the field PK commands */
  ExPkOut: {
    /** PkOutEntity, also partial */
    pkOutData: 1,
    /** list of HeroEntity of the opponent */
    heroList: 2,
    /** list of PkOutUserData */
    enemyList: 3,
    /** extra data per hero */
    otherDataList: 4,
    /** changed UserEntity fields */
    userData: 5,
    hasNewDeal: 6,
    /** data of the opponent, as in ShowHeroData 3 */
    fightData: 7,
    guildData: 8,
    guildPersonalData: 9,
  },
  /** answer of the arena commands */
  ExArena: {
    /** changed ArenaEntity fields */
    arenaData: 1,
    /** list of HeroEntity of the opponent */
    heroList: 2,
    /** extra data per hero */
    otherDataList: 3,
    /** data of the opponent, as in ShowHeroData 3 */
    fightData: 4,
    userData: 5,
  },
  /** opponent row of the arena */
  PKUserData: {
    userId: 1,
    name: 2,
    iconId: 3,
    combat: 4,
    lvl: 5,
    rank: 6,
    vip: 7,
    guildName: 8,
    magicLvl: 9,
  },
  /** one chat message, also the push; stored unchanged */
  ChatData: {
    /** chatTypeKey */
    type: 1,
    /** chatChannelTypeKey */
    channelType: 2,
    /** a larger value is later */
    sendTime: 3,
    /** [c_chatSys id, arguments...] of a system message */
    sysArgs: 4,
    serverId: 5,
    userId: 6,
    iconId: 7,
    userName: 8,
    /** text, escaped by the sender */
    content: 9,
    guildName: 10,
    /** 0 or absent none */
    medalTitle: 11,
    achieveLvl: 12,
    rebirthLvl: 13,
    /** 0 or absent none */
    nobleLevel: 14,
    /** guildPostKey */
    position: 15,
    /** ennobleTypeKey */
    guildEnnoble: 16,
    /** fightTypeKey of a shared fight; 16 and 19 are acted on */
    shareFightType: 17,
    /** map instance of a shared fight */
    shareMapId: 18,
    /** row of t_monster and c_bossOther */
    shareBossId: 19,
    /** team of a shared cooperative fight */
    teamId: 20,
    isShowOnlySelf: 21,
    /** written by the customer service */
    isKefu: 22,
  },
  /** answer of cmd_chat_InitData, each a list of ChatData, oldest first */
  AllChatData: {
    sysMsgList: 1,
    selfServerMsgList: 2,
    serversMsgList: 3,
    guildMsgList: 4,
    lotteryMsgList: 5,
    kefuMsgList: 6,
  },
  AsyncData: {
    chat: 1,
    redEnvelope: 2,
    task: 3,
    pkDeal: 4,
    rankPkDeal: 5,
    kefu: 6,
    sysMsg: 7,
    bePkKill: 8,
    inspire: 9,
    isBossOpen: 10,
    buffArr: 11,
    guildChat: 12,
    isGuildChange: 13,
    guildWarIsOpen: 14,
    fakeData: 15,
    wbShopInfo: 16,
    godnessGiftIds: 17,
    teamBossData: 18,
    isEntrustTasksChange: 19,
  },
  AsyncData2: {
    lastUpdateTime: 1,
    lootTypeArr: 2,
    power: 3,
    lastPowerTime: 4,
  },
  ExTask: {
    taskData: 1,
    updateId: 2,
  },
  /** answer of the unfinished recharge query */
  HandleRecharge: {
    userData: 1,
    addDiamond: 2,
    /** finished */
    isFinish: 3,
    /** c_recharge id */
    rechargeId: 4,
    /** first purchase */
    isFirst: 5,
  },
  /** row of the guild member list */
  GuildMember: {
    lvl: 1,
    nickName: 2,
    combat: 3,
    /** contribution in total */
    guildAct: 4,
    /** guildPostKey */
    position: 5,
    /** ennobleTypeKey */
    ennoble: 6,
    lastUpdateTime: 7,
    iconId: 8,
    vip: 9,
    userId: 10,
    offlineHour: 11,
    magicLvl: 12,
  },
  /** answer of the seven-day target rank */
  SevenDaysTaret: {
    day: 1,
    /** list by day index 0 to 6 of ExSevenDaysTargetData */
    items: 2,
  },
  /** rank of one day */
  ExSevenDaysTargetData: {
    value: 1,
    /** list of SevenDaysTargetEntity, best first */
    rank: 2,
  },
  /** heroes of another player */
  ShowHeroData: {
    /** list of HeroEntity */
    heroList: 1,
    /** per hero a list: 2 fairy display, 3 clothes display */
    otherDataList: 2,
    /**
     * list: 0 level, 1 contract item, 2 name, 5 t_rebirth id, 6 title, 7 property data, 8 cup level,
     * 9 achievement level, 10 noble, 11 icon, 12 buffs, 13 magic level
     */
    fightData: 3,
    /** object like UserEntity 17 */
    equipBag: 4,
  },
  Rebirth: {
    userData: 1,
    heroList: 2,
  },
  Opening: {
    userData: 1,
    diffExp: 2,
  },
  Incognito: {
    userData: 1,
    openTime: 2,
  },
  /** one halidom held */
  TreasureInfo: {
    id: 1,
    /** item id, also row of t_treasure */
    itemId: 2,
    /** start of the guard */
    openTime: 3,
    /** 1 guarded, anything else free */
    status: 4,
    items: 5,
  },
  AccountServer: {
    myServerArr: 1,
    lastServer: 2,
    serverArr: 3,
  },
  ServerNameInfo: {
    serverId: 1,
    serverName: 2,
  },
  /** answer of the halidom list */
  ExPkOutInfo: {
    openTime: 1,
    /** list of TreasureInfo, absent none */
    treasureInfo: 2,
  },
  /** answer of composing a halidom box; not read, the list is asked again */
  ComposeInfo: {
    delBagItem: 1,
    treasureInfo: 2,
  },
  SignData: {
    signGroupId: 1,
    lastGroupId: 2,
    lastGuildRank: 3,
    lastUserRank: 4,
    isPrize: 5,
  },
  /** answer of the pet draw */
  LabaData: {
    userData: 1,
    /** object {item id: count} */
    bagItems: 2,
    /** list of [grade 0 to 3, [pet ids]], one per pull */
    labaRet: 3,
  },
  /** answer of the reward histories */
  ExEmploy: {
    /** list of history entries */
    rewardHisList: 1,
  },
  FakeData: {
    fakeData: 1,
  },
  CommonRespData: {
    v1: 1,
    v2: 2,
  },
  Achieve: {
    userData: 1,
    heroList: 2,
  },
  WSRoleData: {
    userData: 1,
    hero: 2,
    fightData: 3,
    otherData: 4,
  },
  WSRoleList: {
    roleList: 1,
  },
  /** answer of the invitation commands */
  InviteData: {
    userData: 1,
    /** [invited friends, [taken flag per reward]] */
    invite: 2,
    bagItems: 3,
    /** list of {nickName, items {item id: count}} */
    rewardHisList: 4,
  },
  /**
   * time windows of the server (LoginData 17 and cmd_time_getOpenTimeData); every value is a server
   * time
   */
  OpenTimeData: {
    /** start of the current server day */
    serverTodayZeroTime: 1,
    worldBossOpenTime: 2,
    guildBattleOpenTime: 3,
    /** start of the opening day */
    serverOpenZeroTime: 4,
    /** start of the Monday of this week */
    serverMondayZeroTime: 5,
    worldBossEndTime: 6,
    guildBattleEndTime: 7,
    mazeOpenTime: 8,
    mazeEndTime: 9,
    maze2OpenTime: 10,
    maze2EndTime: 11,
    fishOpenTime: 12,
    fishEndTime: 13,
    godnessOpenTime: 14,
    godnessEndTime: 15,
    csGuildBossOpenTime: 16,
    csGuildBossEndTime: 17,
  },
  VideoLotteryData: {
    itemId: 1,
    itemNum: 2,
    isneedChat: 3,
    leftcishu: 4,
    havecishu: 5,
  },
  /** push of item changes */
  BagItemChange: {
    /** object {item id: count to add} */
    bagItems: 1,
    /** object {item id: count to take away} */
    delBagItems: 2,
  },
  /** push of equipment changes */
  EquipItemChange: {
    /** object {equipment id: entry}, added or replaced */
    equipBagItems: 1,
    /** list of equipment ids removed */
    delEquipBagArr: 2,
  },
  /** push of one changed piece */
  OneEquipItemChange: {
    equipId: 1,
    /** entry as in UserEntity 17 */
    equipData: 2,
  },
  /** push cmd_heroManager_event; not the application event table of the same name */
  GameEvent: {
    /** GameEventTypeKey */
    evt: 1,
    /** object by kind */
    evData: 2,
  },
} as const;
