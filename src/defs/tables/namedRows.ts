// Made by tools/makeDefs.ts from tools/lists: change the lists, not this file.

import type { Cell, Counts, Numbers, Pairs, TextArgs } from './cells';

/** The rows of each table with readable column names, as the game data is written. */
export interface NamedRows {
  /** declared, read by nothing */
  c_sensitive: {
    id: number;
    text?: string;
  };
  /**
   * one row per level, used for several kinds of level (player, strengthen, star, skill, guild
   * member, cafe luxury)
   */
  c_lvl: {
    lvl: number;
    name?: number;
    /** experience needed to leave this player level */
    reqExp?: number;
    maxHp?: number;
    attack?: number;
    defence?: number;
    magicDefence?: number;
    hit?: number;
    dodge?: number;
    critical?: number;
    disCritical?: number;
    maxHp2?: number;
    attack2?: number;
    defence2?: number;
    magicDefence2?: number;
    hit2?: number;
    dodge2?: number;
    critical2?: number;
    disCritical2?: number;
    minPKLvl?: number;
    maxPKLvl?: number;
    robotRate?: number;
    pkExpcMult?: number;
    robotRange?: number;
    /** item 18 to strengthen from this level */
    equipStrengthNum?: number;
    /** gold to strengthen from this level */
    equipStrengthGold?: number;
    /** gold to raise a skill from this level */
    skillNeedGold?: number;
    /** magic reels (item 1500311) to raise a skill from this level */
    skillNeedItems?: number;
    guildExp?: number;
    guildMan?: number;
    postCount?: number;
    /** contribution needed for guild member level = row id (rows 1 to 30) */
    rankFileNeedAct?: number;
    ennobleCon?: number;
    /** item 19 for the next star */
    upStarNum?: number;
    /** gold for the next star */
    upStarGold?: number;
    /** property bonus of the star level in 1/10000 */
    upStarPropAdd?: number;
    /** not empty = the star break level of this row exists */
    upStarTop?: number;
    /** highest star level at this star break level */
    maxUpStarLvl?: number;
    /** item 19 for the next star break */
    topCosNum?: number;
    /** gold for the next star break */
    topCosGold?: number;
    succeedPro?: number;
    /** eight [property id, value], one per general slot 0, 1, 2, 3, 8, 9, 10, 11 */
    propertys?: Pairs;
    lotusLvl?: number;
    /** item 45 needed to reach this cafe luxury level */
    upLotusNum?: number;
    /** cafe experience per second */
    expOutput?: number;
    /** cafe storage cap */
    storeLimit?: number;
    /** player level needed for this cafe luxury level */
    needLvl?: number;
    /** base experience of one cafe opening */
    openingExp?: number;
    /** experience of the goddess event */
    goldnessExp?: number;
    power?: number;
  };
  c_msgCode: {
    id: number;
    /** name of the code, not read */
    code?: string;
    /** language id; its "%s" places take the arguments of the message */
    text?: number;
    /** msgType: 1 tip, 2 alert, 3 confirm, 4 get item, 5 gain way, 6 combat, 7 rewards */
    region0?: number;
    /** action of the confirmed box */
    actionType?: number;
  };
  c_open: {
    id: number;
    key?: string;
    sys?: string;
    /** list of [openRequireTypeKey, needed value] */
    openRequired?: Pairs;
  };
  /**
   * two kinds of rows: guide rows (id from 10000) use id, next, condition; step rows have the TEXT
   * ids "<guide id>_<step from 0>" and use the other columns
   */
  c_guide: {
    id: number | string;
    /** guide that follows, empty none */
    next?: number;
    /** checker id, optionally ":" and comma-separated parameters; empty = no condition */
    condition?: string;
    /** step waits until its screen is ready */
    openNew?: number;
    /** read, changes nothing */
    force?: number;
    /** a press outside the hole ends the guide */
    canSkip?: number;
    /** read, changes nothing */
    auto?: number;
    /** circle shrinks onto the target first */
    showCirclrAni?: number;
    /** "x,y" of the circle, design pixels; empty = off the stage */
    position?: string;
    /** 0 or empty none, 1 left, 2 right, 3 above, 4 below */
    arrowType?: number;
    /** 0 or empty 60 px */
    radius?: number;
    /** language id, empty none */
    talk?: number;
    /** "x,y" of the bubble */
    talkPosition?: string;
    /** "kind,variant": 0 bubble, 1 NPC dialog (variant = picture) */
    talkType?: string;
    /** seconds until the step advances alone */
    lastTime?: number;
    /** no handler is registered, no effect */
    handler?: string;
    /** file in sound/ */
    sound?: string;
    /** 1 when shown, 2 when answered */
    playTime?: number;
    /** read, changes nothing */
    type?: number;
    /** target lies on a dialog */
    isDialog?: number;
    /** darken the rest of the stage */
    showMask?: number;
  };
  /** row id = guild level */
  c_guildLvl: {
    id: number;
    name?: number;
    /** [property id, value] */
    props?: Pairs;
    /** [ennobleTypeKey, places] */
    ennobleCount?: Pairs;
    /** experience to the next level */
    guildExp?: number;
    /** most members */
    guildMan?: number;
  };
  /** one column per shell channel; cell = [goods id, price]; looked up as "c_payInfo_" + channel id */
  c_payInfo: {
    /** channel 1 */
    1?: Numbers;
    2?: Numbers;
    3?: Numbers;
    4?: Numbers;
    5?: Numbers;
    6?: Numbers;
    7?: Numbers;
    8?: Numbers;
    9?: Numbers;
    10?: Numbers;
    11?: Numbers;
    12?: Numbers;
    13?: Numbers;
    14?: Numbers;
    15?: Numbers;
    16?: Numbers;
    17?: Numbers;
    18?: Numbers;
    19?: Numbers;
    /** local test channel */
    99999?: Numbers;
    /** recharge id, first column A although declared last */
    id: number;
  };
  c_arenaRankReward: {
    id: number;
    /** not read */
    name?: number;
    /** first rank of the band */
    rangeStart?: number;
    /** last rank of the band */
    rangeEnd?: number;
    /** row id of c_reward */
    rewardId?: number;
    /** not read */
    gold?: number;
    /** not read */
    winPrestige?: number;
    /** not read */
    losePrestige?: number;
    /** not read */
    winReward?: Pairs;
    /** not read */
    loseReward?: Pairs;
  };
  /** row id = crystal item id */
  t_itemBreak: {
    id: number;
    /** level of the crystal */
    level?: number;
    position?: number;
    /** [property id, value] */
    props?: Pairs;
    combat?: number;
    /** language id */
    desc?: number;
    /** arguments of the text desc */
    desc_para?: TextArgs;
    /** t_skill id */
    skill?: number;
  };
  /** row id = contract item id */
  t_itemAngelDemon: {
    id: number;
    /** 0 angel, 1 demon */
    type?: number;
    /** star */
    star?: number;
    /** level */
    lv?: number;
    /** [property id, value] */
    propertys?: Pairs;
    /** bonus in 1/10000 */
    addition?: number;
  };
  /** row id = gem id */
  c_gem: {
    id: number;
    /** item paid for the next step */
    itemID?: number;
    index?: number;
    /** count of it */
    count?: number;
    /** gem level */
    gemLvl?: number;
    /** language id of the slot's text (items1 to items4) */
    items1?: number;
    /** arguments of the text items1 */
    items1_para?: TextArgs;
    /** gem of the slot's icon (gemId0 to gemId3) */
    gemId0?: number;
    /** property id (effectType1 to effectType4) */
    effectType1?: number;
    /** value, 0 or less = inactive (effectPro1 to effectPro4) */
    effectPro1?: number;
    items2?: number;
    /** arguments of the text items2 */
    items2_para?: TextArgs;
    gemId1?: number;
    effectType2?: number;
    effectPro2?: number;
    items3?: number;
    /** arguments of the text items3 */
    items3_para?: TextArgs;
    gemId2?: number;
    effectType3?: number;
    effectPro3?: number;
    items4?: number;
    /** arguments of the text items4 */
    items4_para?: TextArgs;
    gemId3?: number;
    effectType4?: number;
    effectPro4?: number;
  };
  /** row id = item made */
  c_compound: {
    id: number;
    name?: number;
    reqJinbi?: number;
    reqExploit?: number;
    needLvl?: number;
    /** material item id (reqItems1 to reqItems4) */
    reqItems1?: number;
    /** count for one piece (reqCount1 to reqCount4) */
    reqCount1?: number;
    reqItems2?: number;
    reqCount2?: number;
    reqItems3?: number;
    reqCount3?: number;
    reqItems4?: number;
    reqCount4?: number;
  };
  /** row id = mailTypeKey */
  c_mail: {
    id: number;
    type?: number;
    /** language id */
    fromName?: number;
    /** language id */
    title?: number;
    /** language id, may hold placeholders */
    content?: number;
    /** not read */
    expireDays?: number;
    /** not read */
    delHours?: number;
    /** not read */
    explain?: string;
  };
  c_task: {
    id: number;
    /** language id */
    name?: number;
    /** arguments of the text name */
    name_para?: TextArgs;
    /** language id */
    note?: number;
    /** arguments of the text note */
    note_para?: TextArgs;
    /** taskTypeKey */
    taskType?: number;
    /** cTaskTypeKey; entrustTaskTypeKey for urgent tasks */
    cTaskType?: number;
    /** target */
    targetValue?: number;
    /** c_reward id */
    rewardId?: number;
    /** [main link id, sub id, parameter] */
    uiLink?: Numbers;
    /** icon name */
    icon?: number | string;
    /** achievement tier from which it shows, also sort key */
    showLvl?: number;
    /** sort key */
    priority?: number;
    /** guide started by the go button */
    guideId?: number;
  };
  /** row ids 0, 1, 2, ... = position in the chain */
  c_entrust: {
    id: number;
    /** language id */
    title?: number;
    /** language id of the story */
    describe?: number;
    /** not read, the tasks come with the server's record */
    taskIds?: Numbers;
    /** c_reward id */
    rewardId?: number;
    /** not read */
    icon?: number | string;
    /** not read */
    banner?: number | string;
  };
  /** declared, read by nothing */
  c_nameData: {
    id: number;
    firstName?: string;
    maleName?: string;
    femaleName?: string;
  };
  /** row id from 1, one per rank band */
  c_pvpRankReward: {
    id: number;
    /** language id */
    name?: number;
    /** arguments of the text name */
    name_para?: TextArgs;
    /** last rank of the band */
    range?: number;
    /** gold */
    gold?: number;
    /** diamonds */
    diamond?: number;
    /** item 19 */
    starStone?: number;
    items?: Pairs;
  };
  /** row id = rune stage */
  c_realm: {
    id: number;
    /** language id */
    name?: number;
    /** arguments of the text name */
    name_para?: TextArgs;
    /** six rune item ids, one per slot */
    reqItems?: Numbers;
    /** [property id, value] */
    propertys?: Pairs;
  };
  /** row id = recharge id */
  c_recharge: {
    id: number;
    /** language id */
    name?: number;
    /** arguments of the text name */
    name_para?: TextArgs;
    type?: number;
    /** diamonds; sort key of the offers */
    diamond?: number;
    /** c_payInfo id */
    payId?: number;
    /** price */
    cost?: number;
    first?: number;
    extra?: number;
    daily?: number;
    /** language id of the tag */
    desc?: number;
    /** arguments of the text desc */
    desc_para?: TextArgs;
    /** set = listed */
    visible?: number;
    index?: number;
    eventIcon?: number | string;
    /** item whose icon is shown */
    displayId?: number;
    isTreble?: number;
    /** recharge score granted */
    dscore?: number;
    /** [item id, count] */
    items?: Pairs;
    /** price before the discount */
    oldPrice?: number;
    exData?: Cell;
    lottery?: number;
    guildGiftBox?: number;
    worthDiamond?: number;
  };
  c_reward: {
    id: number;
    /** not read for rewards */
    exp?: number;
    /** becomes item 99 */
    gold?: number;
    /** becomes item 200 */
    diamond?: number;
    /** becomes item 88 */
    prestige?: number;
    /** not read for rewards */
    activity?: number;
    /** {item id: count} */
    rewardItems?: Counts;
  };
  /** row = card right of the player (0 none, 1 week card); openingCount is read from row 0 */
  c_vip: {
    id: number;
    score?: number;
    itemId?: number;
    /** free equipment copies a day */
    equipCount?: number;
    /** purchases a day */
    buyEquipCount?: number;
    /** free gold trials a day */
    bossCount?: number;
    /** purchases a day */
    buyBossCount?: number;
    /** free exp trials a day */
    realmCount?: number;
    /** purchases a day */
    buyRealmCount?: number;
    /** guild copy */
    guildFbCount?: number;
    buyLingyunCount?: number;
    skipFight?: number;
    autoSmelt?: number;
    autoPkOut?: number;
    guildBoss?: number;
    /** free entries a day (copyCountV7 to copyCountV21) */
    copyCountV10?: number;
    /** purchases a day (buyCopyCountV7 to buyCopyCountV21) */
    buyCopyCountV10?: number;
    copyCountV14?: number;
    buyCopyCountV14?: number;
    copyCountV17?: number;
    buyCopyCountV17?: number;
    copyCountV19?: number;
    buyCopyCountV19?: number;
    copyCountV7?: number;
    buyCopyCountV7?: number;
    copyCountV21?: number;
    buyCopyCountV21?: number;
    /** extra bag cells */
    addEquipBag?: number;
    redEnvelopeCount?: number;
    /** cafe openings a day */
    openingCount?: number;
    coffersBuild?: number;
    coffersBuff?: number;
    kingOp?: number;
    bossBackRes?: number;
    isLock?: number;
    worldCount?: number;
    guildCount?: number;
    bossAutoFight?: number;
    copyBossAutoFight?: number;
    isPickAct?: number;
    isWipeMore?: number;
    wipeCount?: number;
    openRole2?: number;
    openRole3?: number;
    openRole4?: number;
    buzhen?: number;
    /** tower draws for stamina a day */
    paTaTreasuryCount?: number;
    /** tower draws for diamonds a day */
    buyPaTaTreasuryCount?: number;
    /** tower stamina purchases a day */
    power_buy?: number;
  };
  /** fixed ids: 93 invincible, 94 hits ignore defence, 4 makes a support skill hurt */
  t_buff: {
    id: number;
    name?: number;
    note?: number;
    state?: number;
    /** duration, units of 10 ms */
    liftTime?: number;
    /** duration per level, units of 10 ms */
    lifeTimeAdd?: number;
    effectValue?: number;
    effectValeAdd?: number;
    /** heroPropKey slot, or several joined by ";"; 0 none */
    propertyID?: number | string;
    /** change per stack */
    baseValue1?: number;
    /** change per level */
    linerScale?: number;
    quadraticScale?: number;
    channel?: number;
    /** most stacks, 0 = does not stack */
    overlap?: number;
    disBuffChannel?: number;
    cleanChannel?: number;
    /** 1 stun, 2 scaled by the caster's attack */
    specialEffect?: number;
    targetColor?: number;
    /** t_effect id shown meanwhile, 0 none */
    effectRes?: number;
    effectPos?: number;
  };
  /** row id = copy id */
  t_copy: {
    id: number;
    /** language id */
    name?: number;
    name_para?: number;
    /** map id */
    displayID?: number;
    /** copyTypeKey */
    type?: number;
    /**
     * main story: waves before the stage boss, 3 when empty; gold trial: wave interval in units of 10
     * ms
     */
    monsterCount?: number | string;
    /** waves; its length = stars that can be earned; gold trial: rings per wave */
    monsterTotal?: Numbers;
    /** t_monster id; 0 or empty = the copy's own id */
    bossID?: number;
    loot?: number;
    bossLoot?: number;
    /** t_copyLoot id shown as loot */
    lootDisplay?: number | string;
    /** [openRequireTypeKey, needed value] */
    cond?: Pairs;
    /** stage award: t_hero id, or "item,count;item,count" */
    friend?: number | string;
    icon?: number | string;
    /** monster ids; gold trial: groups of 5, 0 = gap */
    randMonsters?: Numbers;
    /** tower stamina per fight */
    power?: number;
    /** gold trial: monsters per row by wave */
    monsterRow?: Numbers;
  };
  t_copyLoot: {
    id: number;
    name?: number;
    /** [item id, count], rewards of a tower floor */
    exItems?: Pairs;
    /** gold per wave, least */
    moneyMin?: number;
    /** gold per wave, most */
    moneyMax?: number;
    diamond?: number;
    moneyProbability?: number;
    /** [t_copyLootChild id, rate] */
    lootChildIds?: Pairs;
    /** [number of draws, chance] */
    randCounts?: Pairs;
    /** [item id, count] shown as loot */
    showItems?: Pairs;
  };
  t_copyLootChild: {
    id: number;
    name?: number;
    items?: Pairs;
    items2?: Pairs;
  };
  /** row id = item id */
  t_item: {
    id: number;
    /** language id */
    name?: number;
    /** arguments of the text name */
    name_para?: TextArgs;
    /** language id */
    note?: number;
    /** arguments of the text note */
    note_para?: TextArgs;
    /** picture name */
    iconId?: number | string;
    /** level shown on icons */
    itemLvl?: number;
    /** player level needed */
    level?: number;
    /** magic level needed */
    magicLvl?: number;
    /** devil arms energy needed to open or use */
    devilEnergy?: number;
    /** colour grade: 1 white, 2 green, 3 blue, 4 purple, 5 orange and more; key of color */
    color?: number;
    /** itemTypeKey */
    type?: number;
    /** bagTypeKey */
    bagTag?: number;
    /** stack size of a bag cell, 1 when empty */
    count?: number;
    /** diamonds for one piece (quick purchase) */
    price?: number;
    /** [t_gainWay id, parameter] */
    dropId?: Pairs;
    isLoot?: number;
    lootType?: number;
    /** rarity mark */
    rareLevel?: number;
    /** rare, listed first in boss rewards */
    isRare?: number;
  };
  /** row id = chest item id or a reward row */
  t_itemLogic: {
    id: number;
    type?: number;
    /** chestTypeKey; 7 = the player chooses one */
    chestType?: number;
    /** [item id, count] */
    create?: Pairs;
    num?: number;
    /** [key item id, keys per opening] */
    needItems?: Numbers;
    create2?: Pairs;
  };
  /** row id = equipment template (item id) */
  t_itemEquip: {
    id: number;
    name?: number;
    /** heroJobKey, other values = no job */
    job?: number;
    /** equipTypeKey */
    type?: number;
    /** look */
    displayID?: number | string;
    /** property raised by strengthening */
    slotStrengthProperty?: number;
    /** its base value, times the strengthen level */
    propValue?: number;
    /** [property id, value] */
    propertys?: Pairs;
    /** range of the random properties */
    randomRate?: number;
    randomPro?: number;
    /** [property id, value] of fixed pieces; also for the grade */
    fixProp?: Pairs;
    /** set = inherited equipment */
    isUp?: number;
    /** rare piece */
    isRare?: number;
    /** 1 super, 2 the grade above */
    isSuper?: number;
    /** base grade */
    gradeBase?: number;
    /** locked when new */
    isLocked?: number;
    /** set = abyss equipment */
    isSacred?: number;
    addition?: number;
  };
  /** row id = rune item id */
  t_itemRealm: {
    id: number;
    name?: number;
    /** [property id, value] */
    propertys?: Pairs;
    compoundId?: number;
  };
  /** empty cells have defaults, given in the notes */
  t_monster: {
    id: number;
    /** language id */
    name?: number;
    /** monster/m<id> */
    displayID?: number;
    /** empty or 0 = 1 */
    attackType?: number;
    maxHp?: number;
    attack?: number;
    defense?: number;
    /** empty = defense */
    magicDefence?: number;
    hit?: number;
    dodge?: number;
    critical?: number;
    disCritical?: number;
    /** 1/10000 */
    damageIncrease?: number;
    /** 1/10000 */
    damageDecrease?: number;
    /** chance to paralyse in 1/10000, also its length in 10 ms */
    benumbPro?: number;
    /** stun resistance; empty = 6500 */
    disBenyumbPro?: number;
    immunity?: Cell;
    /** empty = 300 */
    moveSpeed?: number;
    /** empty or 0 = 100 */
    attackTime?: number;
    /** t_skill ids; empty = [1] */
    skillIds?: Numbers;
    effectsId?: Numbers;
    /** cells; empty = 10 */
    seeDistance?: number;
    /** empty = 455528 */
    userExp?: number;
    /** empty = 0 */
    level?: number;
    /** 1/10000; empty = 14300, 0 = 10000 */
    scale?: number;
    combat?: number;
    /** empty = 0; negative = a boss that drops nothing for players of at least that magic level */
    magicLvl?: number;
    /** language id of the strategy text */
    strategy?: number;
    /** position 0 = danger level 0 to 3; position 1, optional = language id of the kind label */
    danger?: Numbers;
    /** body radius in cells, 1 */
    range?: number;
    /** [factor for hits above, factor for hits below] */
    effectOffset?: Numbers;
  };
  /** row id = fairy row; the next evolution or star is id + 1 */
  t_wing: {
    id: number;
    /** language id */
    name?: number;
    level?: number;
    star?: number;
    iconId?: number | string;
    /** look */
    displayID?: number | string;
    /** experience to the next row */
    needExp?: number;
    attack?: number;
    maxHp?: number;
    defence?: number;
    magicDefence?: number;
  };
  /** row id = prayer level */
  t_wingStrength: {
    id: number;
    lvl?: number;
    /** fairy stage needed */
    needWingLvl?: number;
    /** bonus in 1/10000, left side */
    attack?: number;
    /** bonus in 1/10000, left side */
    defence?: number;
    /** bonus in 1/10000, right side */
    maxHp?: number;
    /** bonus in 1/10000, right side */
    magicDefence?: number;
    /** fairy tears (item 30) per prayer */
    consume?: number;
    /** 1/10000 */
    successPro?: number;
    /** applied by the server */
    demotePro?: number;
    /** applied by the server */
    critPro?: number;
  };
  /** fixed ids: 9999 tap skill, 1501 to 1504 devil arms */
  t_skill: {
    id: number;
    /** language id */
    name?: number;
    /** arguments of the name */
    name_para?: Numbers;
    /** language id */
    desc?: number;
    /** set = passive only for the main group */
    canExtends?: number;
    /** 1 = support skill */
    effect?: number;
    /** cool-down, units of 10 ms */
    cd?: number;
    /** starts on cool-down */
    firstCD?: number;
    /** 1 = kills outright */
    special?: number;
    /** reach in cells */
    attackDistance?: number;
    /** higher first */
    priority?: number;
    /** kind of target finding, 0 to 8 */
    targetType?: number;
    /** area in cells */
    effectRadius?: number;
    /** coefficient in 1/10000; negative hurts, positive heals */
    damage?: number;
    pushType?: number;
    /** knock-back in px */
    pushDistance?: number;
    /** forward dash in px */
    casterPositionType?: number;
    /** t_buff ids joined by ",", 0 none */
    buffID?: number | string;
    callMonsterID?: number;
    callMonsterNum?: number;
    /** coefficient per level, 1/10000 */
    damageScaleA?: number;
    /** tap skill: damage per level */
    damageScaleB?: number;
    /** tap skill: base damage */
    damageScaleC?: number;
    sound?: number | string;
    /** set = the map shakes */
    shockFrame?: number;
    /** 1 = magic action, else attack */
    castAction?: number;
    combat?: number;
    actionTime?: number;
    /** t_effect id */
    casterEffect?: number;
    /** t_effect id */
    targetEffect?: number;
    /** t_effect id */
    flyEffect?: number;
    beHittedEffect?: number;
    /** icon name */
    icon?: number | string;
    /** position from 1 of the skill that a chained skill releases */
    skillOrder?: number;
    /** chained t_skill ids joined by "," */
    affixSkillId?: string;
    /** chance or hit-point threshold in 1/10000 */
    skillSrobability?: number;
    /** 0 active, 2 to 11 passive */
    skillType?: number;
    pushDistanceScaleA?: number;
  };
  /** row id = hero template = partner id; rows 1 to 4 are the base heroes of the jobs */
  t_hero: {
    id: number;
    /** language id */
    name?: number;
    /** language id of the partner's name */
    note?: number;
    /** heroJobKey */
    job?: number;
    /** "battle look,showcase look" */
    displayID?: string;
    /** language id */
    title?: number;
    /** id in the REMOTE language table */
    describe?: number;
    attackType?: number;
    moveSpeed?: number;
    attackInterval?: number;
    /** t_skill ids by slot, 9999 = tap skill */
    skillIds?: Numbers;
    /** replace slot i above level 200 */
    skillIds2?: Numbers;
    /** rarity, sorts the partners */
    talismanstar?: number;
    addons?: Cell;
    heroGiftId?: number;
    /** sort key */
    order?: number;
    /** how it is gained */
    getType?: number;
    /** argument of getDesc */
    getTarget?: Cell;
    /** language id */
    getDesc?: number;
  };
  c_shop: {
    id: number;
    /** shopTypeKey */
    type?: number;
    /** item sold */
    itemId?: number;
    /** items per purchase */
    itemNum?: number;
    /** not read */
    needLvl?: number;
    /** not read */
    endLvl?: number;
    /** not read */
    buyLvl?: number;
    /** not read */
    limit?: number;
    /** currencyTypeKey */
    currencyType?: number;
    /** price of one purchase */
    price?: number;
    /** price as share of the full price, 1/10000 */
    discount?: number;
    /** not read */
    rate?: number;
    /** not read */
    order?: number;
    /** not read */
    banner?: number | string;
    /** not read */
    shareDiamond?: number;
    /** not read */
    oldPrice?: number;
  };
  /** row id = help id */
  c_help: {
    id: number;
    system?: string;
    /** language id */
    helpText?: number;
  };
  /** row id = first argument of a system message */
  c_chatSys: {
    id: number;
    type?: number;
    subType?: number;
    arg?: number;
    /** language id with "%s" places */
    text?: number;
    showType?: number;
    /** "main link id,sub id,parameter,label index", empty none */
    jump?: string;
  };
  /** donations */
  c_guildAct: {
    id: number;
    /** language id, shown with the cost */
    name?: number;
    type?: number;
    /** contribution given */
    act?: number;
    /** times a day */
    num?: number;
    gold?: number;
    actCount?: number;
    /** icon name */
    icon?: number | string;
    /** welfare given */
    fuli?: number;
    /** display order */
    seniority?: number;
    /** price, argument of the name */
    cost?: number;
  };
  /** row id = ennobleTypeKey */
  c_guildEnnoble: {
    id: number;
    /** guild level needed */
    ennobleGuildLvlCfg?: number;
    /** member level needed */
    ennobleLvlCfg?: number;
    /** bonus in 1/10000 */
    props?: number;
  };
  /** row id = inherited item id */
  t_inheritedEquip: {
    id: number;
    /** next item, 0 at the end */
    nextId?: number;
    /** item 39 for the step */
    num?: number;
    isInit?: number;
  };
  /** no reader is known; column A is not declared */
  c_bossParameter: {
    id: number;
    isOpen?: number;
    week?: Numbers;
    displayId?: number | string;
    copyId?: number;
    repeat?: number;
    openLvl?: number;
    fightLvl?: number;
    maxLvl?: number;
    summonCd?: number;
    summonCost?: number;
    rankAward1?: Pairs;
    rankAward2?: Pairs;
    rankAward3?: Pairs;
    rankAward4?: Pairs;
    summonAward?: Pairs;
    guildAward?: Pairs;
    lastShotAward?: Pairs;
    awardDesc?: number;
    goldRate?: number;
    timeLimit?: number;
    isLimit?: number;
    startTime?: string;
    endTime?: string;
    showOnHoliday?: number;
    sort?: number;
  };
  /** row id = otherBuffIdKey */
  t_otherBuff: {
    id: number;
    name?: number;
    type?: number;
    /** rate in 1/10000 */
    addHurt?: number;
    conTime?: number;
    /** icon name */
    icon?: number | string;
    effect?: number | string;
  };
  /** row id = rating level */
  t_rebirth: {
    id: number;
    /** not read */
    rebirthLvl?: number;
    /** grade text (D, C, B, ... EX), not a language id */
    name?: string;
    /** player level needed */
    lvl?: number;
    /** not read */
    limitLvl?: number;
    /** rating experience needed */
    exp?: number;
    /** flat value; the same for all ...Temp columns */
    maxHpTemp?: number;
    attackTemp?: number;
    defenceTemp?: number;
    magicDefenceTemp?: number;
    hitTemp?: number;
    dodgeTemp?: number;
    criticalTemp?: number;
    disCriticalTemp?: number;
    /** not read */
    describe?: number;
    /** shown divided by 100 with "%" */
    maxHpScale?: number;
    /** shown divided by 100 with "%" */
    attackScale?: number;
  };
  /** row id = medal (title) id */
  t_medal: {
    id: number;
    /** language id */
    name?: number;
    /** [property id, value] */
    propertys?: Pairs;
    /** animation id, 0 or empty = still picture */
    iconId?: number;
    staIconId?: number | string;
    text?: number;
    grade?: number;
    /** picture number in chat */
    chatIconId?: number;
    time?: number;
    /** language id */
    outputWay?: number;
    /** set = listed on the gain-way page */
    isAchivement?: number;
    lootArg?: number;
    metalType?: number;
    /** medalLootTypeKey */
    lootType?: number;
    targetValue?: number;
    isLoop?: number;
    /** cup value */
    cupValue?: number;
    /** y of the still picture, 46 when empty */
    posY?: number;
  };
  /** row id = medal id x 100 + level */
  t_medalLvl: {
    id: number;
    /** strengthen level */
    lvl?: number;
    /** [item id, count] to reach this row */
    reqItems?: Pairs;
    /** bonus in 1/10000 */
    strengthPro?: number;
  };
  /** row id = refine level */
  t_strengthRefine: {
    lvl: number;
    /** strengthen level needed */
    needStrLvl?: number;
    /** item 18 used */
    consumeStr?: number;
    /** gold used */
    consumeGold?: number;
    /** strengthen bonus in 1/10000 */
    strAddition?: number;
    /** applied by the server */
    succeedPro?: number;
    /** applied by the server */
    demotePro?: number;
    /** applied by the server */
    critPro?: number;
  };
  /** row id = reputation level (B to G) or maid level (I to M) */
  c_demonLotus: {
    lvl: number;
    /** luxury level needed */
    advNeedLvl?: number;
    /** bonus to the storage cap */
    expcAccLimit?: number;
    /** bonus to the star dust cap */
    genqiAccLimit?: number;
    /** bonus experience per second */
    expOutput?: number;
    advSucceedPro?: number;
    /** item 45 used */
    advCosLotus?: number;
    /** player level needed */
    treaNeedUserLvl?: number;
    /** shown divided by 100 with "%" */
    treaSucceedPro?: number;
    /** star dust used */
    treaCosGenqi?: number;
    /** item 45 used */
    treaCosLotus?: number;
    /** [property id, value] */
    treaPropertys?: Pairs;
  };
  /** row id = player level */
  c_genuineQi: {
    lvl: number;
    /** star dust per second */
    recovery?: number;
    /** star dust cap */
    genuLimit?: number;
  };
  /** row id = star sign id */
  c_heartStunt: {
    id: number;
    /** language id */
    name?: number;
    /** t_skill id */
    skillId?: number;
    /** t_skill id from a given layer on */
    skillId2?: number;
    /** points per layer */
    series?: number;
    /** number of layers */
    layer?: number;
    /** language id */
    desc?: number;
    /** language id */
    skillDesc?: number;
  };
  /** row id = star sign id + lit level */
  c_heartStuntLvl: {
    lvl: number;
    /** not read */
    succeedPro?: number;
    /** star dust for the next point */
    cosGenqi?: number;
    /** gold for the next point */
    cosGold?: number;
    /** [property id, value] gained with this level */
    addProperty?: Numbers;
  };
  /** row id = copyTypeKey of a VIP copy */
  c_vipCopy: {
    vipLvl: number;
    /** [first, last] copy id */
    copyIds?: Numbers;
    name?: number;
    lootDesc?: number;
    openWeek?: Numbers;
    openDesc?: number;
  };
  /** row id = chapter */
  t_guildCopy: {
    id: number;
    /** language id */
    name?: number;
    /** guild level needed */
    openLvl?: number;
    /** [item id, count] */
    award?: Pairs;
    /** [first, last] boss id */
    section?: Numbers;
    title_icon?: number | string;
    bg?: number | string;
    sub_title_icon?: number | string;
  };
  /** row id = boss id = t_monster id */
  t_guildCopyBoss: {
    bossId: number;
    /** t_copy id that gives the map */
    copyId?: number;
    /** reward of one won wave */
    award?: Pairs;
    /** guild reward for the boss */
    lastShotAward?: Pairs;
  };
  /** row id = item id */
  t_sellItem: {
    id: number;
    name?: number;
    note?: number;
    /** [item id, count] gained per piece */
    items?: Pairs;
    /** [item id, count] to pay */
    sells?: Pairs;
  };
  /** row id = halidom item id */
  t_treasure: {
    id: number;
    /** [halidoms needed, box item id], in display order */
    items?: Pairs;
    /** seconds */
    guardTime?: number;
  };
  /** row id = tower floor copy id */
  t_paTaTreasury: {
    copyId: number;
    /** monster look of the floor */
    displayId?: number;
    award?: Pairs;
    /** set = announced as the next special treasury */
    preview?: number;
    /** [item id, count] */
    treasury?: Pairs;
    troHorLamp?: number;
    /** [item id, count], may be empty */
    exData?: Pairs;
  };
  /** row id = pet id = item id */
  t_talisman: {
    id: number;
    /** not read */
    name?: number;
    /** heroJobKey */
    job?: number;
    /** animation id */
    iconId?: number;
    /** not read */
    effectId?: number | string;
    /** not read */
    imgId?: number | string;
    /** t_monster id whose look the info dialog shows */
    sEffect?: number;
    /** not read */
    atStart?: number;
    /** base aptitude cap */
    atEnd?: number;
    /** not read */
    resonance?: Cell;
    /** not read */
    compound?: Cell;
    /** not read */
    desc?: number;
    /** rarity 1 to 4 */
    skillStar?: number;
    /** set = listed */
    isOpen?: number;
    /** four whole numbers joined by ",", bar lengths */
    topProp?: string;
    /** order in the compose list, 0 or empty = not in it */
    showOrder?: number;
  };
  /** row id = pet id + level */
  t_talismanLvl: {
    id: number;
    lvl?: number;
    /** not tested */
    userLv?: number;
    /** [property id, value] */
    propertys?: Pairs;
    /** [item id, count] for the next level */
    needItems?: Pairs;
    /** highest star at this level */
    starLimit?: number;
  };
  /** row id = resonance group */
  t_talismanRes: {
    id: number;
    /** language id */
    name?: number;
    /** not read */
    desc?: number;
    /** three pet ids, in flag order */
    resonance?: Numbers;
    /** only 1 adds to the combat power */
    type?: number;
    /** [property id, value] when complete */
    extraPro?: Pairs;
  };
  t_talismanSkill: {
    id: number;
    /** language id */
    name?: number;
    /** one argument of the name */
    name_para?: string;
    /** language id */
    desc?: number;
    /** arguments of the description */
    desc_para?: Numbers;
    /** icon id */
    icon?: number;
    /** talismanSkillTypeKey */
    type?: number;
    /** type 1: [property id, value]; otherwise the value in 1/10000 */
    effect?: Pairs;
  };
  /** row id = pet id + star */
  t_talismanStar: {
    id: number;
    /** added to the aptitude cap */
    aptitude?: number;
    /** [item id, count] for the next star; only the first is checked */
    needItems?: Pairs;
    /** t_talismanSkill id the step can activate, 0 or empty none */
    skillId?: number;
    /** its chance in 1/10000 */
    getPro?: number;
  };
  /** row id = partner id x 1000 + star */
  t_heroStar: {
    id: number;
    /** [item id, count] for the next star */
    needItems?: Pairs;
    /** t_talismanSkill id unlocked by the next star */
    skillId?: number;
    getPro?: number;
  };
  t_employ: {
    id: number;
    /** language id with one place */
    name?: number;
    /** quality letter D, C, B, A, S or SS */
    name_para?: string;
    heroIds?: Numbers;
    quality?: number;
    costDiamond?: number;
    costGold?: number;
    goldWeight?: number;
    diamondWeight?: number;
    exploreBaseTime?: number;
    minExplore?: number;
    maxExplore?: number;
    /** 1/10000 */
    exploreSucc?: number;
    /** [item id, count] that may be found (also items2, items3) */
    items?: Pairs;
    items2?: Pairs;
    items3?: Pairs;
    extItems?: Pairs;
  };
  /** row id = boss id = t_monster id */
  c_bossOther: {
    id: number;
    /** map */
    mapId?: number;
    /** BossBattleType */
    type?: number;
    /** [openRequireTypeKey, needed value] */
    cond?: Pairs;
    award?: Pairs;
    ownAward?: Pairs;
    expAward?: number;
    alive?: number;
    /** seconds from death to the next life */
    refreshInterval?: number;
    /** order within a kind */
    sort?: number;
    bossPos?: Numbers;
    pos?: Pairs;
    /** [item id, count] shown as drops */
    showItems?: Pairs;
    /** hJBossGroupTypeKey, fatigue group */
    groupId?: number;
    groupName?: number;
    groupChildName?: number;
    chest?: Numbers;
    chestPos?: Pairs;
    chestRefreshCD?: number;
    /** [item id, count] of the owner */
    RewardOwner?: Pairs;
    /** [item id, count] of the others */
    RewardPartake?: Pairs;
    /** language id */
    copyName?: number;
    /** monster ids joined by "," */
    littleMonster?: number | string;
    /** language id */
    synopsis?: number;
    /** language id shown after the win */
    synopsisPart2?: number;
    monsterGroup?: Pairs;
    monsterGroupPos?: Pairs;
    refreshMonsterTime?: Numbers;
    cooperateCopyTime?: number;
    /** next boss of the cooperative chain, empty at the end */
    nextCopy?: number;
    /** [hour, minute] each */
    startTime?: Pairs;
    fightTime?: number;
    /** set = no several fights at once */
    multipleFightLimit?: number;
    /** score for the box, 1000 when empty */
    score?: number;
  };
  /** row id = world boss id */
  c_bossCSWorld: {
    id: number;
    /** not read */
    displayId?: number;
    /** not read */
    mapId?: number;
    /** not read */
    type?: number;
    /** not read */
    cond?: Pairs;
    /** not read */
    alive?: number;
    /** not read */
    bossPos?: Numbers;
    /** not read */
    pos?: Pairs;
    /** not read */
    skills?: Numbers;
    /** reward of damage rank 1 (rankAward1 to rankAward10) */
    rankAward1?: Pairs;
    rankAward2?: Pairs;
    rankAward3?: Pairs;
    rankAward4?: Pairs;
    rankAward5?: Pairs;
    rankAward6?: Pairs;
    rankAward7?: Pairs;
    rankAward8?: Pairs;
    rankAward9?: Pairs;
    rankAward10?: Pairs;
    /** shown as the luck reward */
    lastShotAward?: Pairs;
    /** three c_shop ids, boxes of the ranks 1 to 3 */
    rechargeId?: Numbers;
    /** first guild tier */
    guildAward1st?: Pairs;
    /** second guild tier */
    guildAward2nd?: Pairs;
    /** third guild tier */
    guildAward3rd?: Pairs;
    /** for all who fight: the first item always, the others by chance */
    luckyAward?: Pairs;
    /** not read */
    lastLuckyAward?: Pairs;
    /** [hour, minute] */
    startTime?: Numbers;
    /** [hour, minute] */
    endTime?: Numbers;
  };
  /** row id = step */
  t_achieve: {
    id: number;
    /** tier */
    achieveLvl?: number;
    /** player level needed */
    lvl?: number;
    /** language id of the tier title */
    name?: number;
    /** points to leave this step */
    exp?: number;
    /** flat value; the same for all ...Temp columns */
    maxHpTemp?: number;
    attackTemp?: number;
    defenceTemp?: number;
    magicDefenceTemp?: number;
    hitTemp?: number;
    dodgeTemp?: number;
    criticalTemp?: number;
    disCriticalTemp?: number;
    /** stars shown, 0 to 10 */
    star?: number;
    /** "property id,value" that this step adds */
    addProperty?: string;
    skillId?: number;
  };
  /** row id = level */
  t_cyb: {
    id: number;
    /** points to leave this level */
    exp?: number;
    hitTemp?: number;
    dodgeTemp?: number;
    criticalTemp?: number;
    disCriticalTemp?: number;
    /** shown: second number of the first pair / 100 */
    effect?: Pairs;
  };
  /** row id = military rank */
  t_junxian: {
    id: number;
    /** language id */
    name?: number;
    /** arguments of the text name */
    name_para?: TextArgs;
    /** points to the next rank */
    exp?: number;
    maxHpTemp?: number;
    attackTemp?: number;
    defenceTemp?: number;
    /** empty = defenceTemp */
    magicDefenceTemp?: number;
    /** shown: second number of the first pair / 100 */
    effect?: Pairs;
    /** icon name */
    icon?: number | string;
    /** frame of the icon */
    picBg?: number | string;
  };
  /** row id = gift pack */
  c_guildGift: {
    id: number;
    name?: number;
    type?: number;
    targetValue?: number;
    /** language id */
    desc?: number;
    /** language id */
    targetDesc?: number;
    /** arguments of the text targetDesc */
    targetDesc_para?: TextArgs;
    /** shown value in diamonds */
    worth?: number;
    /** c_reward id */
    rewardId?: number;
    /** display order */
    seniority?: number;
    /** icon name */
    icon?: number | string;
  };
  /** guild tasks */
  c_guildGrown: {
    id: number;
    /** language id */
    name?: number;
    type?: number;
    /** vitality given */
    hyd?: number;
    /** count needed */
    num?: number;
    gold?: number;
    hydCount?: number;
    /** icon name */
    icon?: number | string;
    /** [main link id, sub id, parameter] */
    uiLink?: Numbers;
    /** display order */
    seniority?: number;
    /** guild level that shows it */
    openlv?: number;
  };
  /** row id = abyss item id */
  t_holyEquip: {
    id: number;
    /** next item, 0 or less at the end */
    nextId?: number;
    /** item 950 for the step */
    num?: number;
    isInit?: number;
    /** effect shown */
    effect?: number | string;
    /** icon name */
    icon?: number | string;
    costValue?: number;
  };
  /** row id = holy level, row 0 included */
  t_holyStrength: {
    id: number;
    lvl?: number;
    attackTemp?: number;
    attack?: number;
    defence?: number;
    critical?: number;
    hit?: number;
    maxHpTemp?: number;
    maxHp?: number;
    magicDefence?: number;
    disCritical?: number;
    dodge?: number;
    /** experience that fills a badge (hz) level */
    badgeExp?: number;
    /** experience that fills a codex (fd) level */
    codeExp?: number;
    /** pictures and effect of the badge (hz...) */
    hzSmallIcon?: number | string;
    hzBigIcon?: number | string;
    hzEffect?: number | string;
    /** pictures and effect of the codex (fd...) */
    fdSmallIcon?: number | string;
    fdBigIcon?: number | string;
    fdEffect?: number | string;
  };
  /** row id = resonance level from 1 */
  t_holyResonance: {
    id: number;
    /** language id */
    name?: number;
    /** properties for 2 pieces (also resonance4, resonance6) */
    resonance2?: Pairs;
    resonance4?: Pairs;
    resonance6?: Pairs;
  };
  /** row id = contract item id */
  t_angelDemonEquip: {
    id: number;
    /** item of the next level, 0 or empty at the top */
    nextId?: number;
    /** [item id, count] for it */
    needItems?: Pairs;
    /** item of the next star, 0 or empty at the top */
    nextStarId?: number;
    /** [item id, count] for it */
    starNeedItems?: Pairs;
  };
  /** row id = medal cup level */
  t_collector: {
    id: number;
    /** cup level from which the skill's name shows */
    rebirthLvl?: number;
    /** language id, takes the level */
    name?: number;
    /** cup value needed */
    exp?: number;
    /** [property id, value], the whole set */
    propertys?: Pairs;
    /** t_skill ids held, newest last */
    skill?: Numbers;
    /** cup picture */
    jpg?: number | string;
    /** cup effect */
    jif?: number | string;
  };
  /** row id = capsule item id */
  t_itemAttribute: {
    id: number;
    name?: number;
    type?: number;
    /** [property id, value] per use */
    propertys?: Pairs;
    /** rise of all medal properties per use, 1/10000 */
    addition?: number;
    /** most uses */
    limit?: number;
  };
  /** intimacy rows */
  t_heroGift: {
    id: number;
    /** intimacy level */
    level?: number;
    /** [property id, value], the whole set */
    properties?: Pairs;
    /** partner id */
    heroId?: number;
    /** [item id, count] to reach this level */
    cost?: Pairs;
    /** next row, 0 at the end */
    nextId?: number;
  };
  /** row id = partner id */
  t_heroPledge: {
    id: number;
    /** [property id, value] */
    properties?: Pairs;
    /** [item id, count] */
    cost?: Pairs;
    /** intimacy level needed */
    level?: number;
  };
  /** partner biographies */
  t_heroTask: {
    id: number;
    /** partner id */
    heroId?: number;
    /** cHeroTaskKey */
    type?: number;
    /** place in the partner's chain, from 1 */
    index?: number;
    /** target */
    target?: number;
    /** [item id, count] */
    reward?: Pairs;
    /** language id */
    title?: number;
    /** id in the REMOTE language table */
    biography?: number;
    /** language id */
    desc?: number;
    /** arguments of the text desc */
    desc_para?: TextArgs;
  };
  /** row id = star soul item id */
  c_starSoul: {
    id: number;
    /** not read */
    nextId?: number;
    /** starSoulTypeKey */
    type?: number;
    /** level from 1 */
    lvl?: number;
    /** [item id, count] to compose it */
    needItems?: Pairs;
    /** [property id, value] */
    propertys?: Pairs;
  };
  /** row id = magic level */
  t_magicLvl: {
    id: number;
    /** experience of the level */
    reqExp?: number;
    /** study points in all for each hero */
    mPropPoint?: number;
    minExp?: number;
  };
  /** row id = type x 1000 + level */
  t_magicBook: {
    id: number;
    /** magicBookTypeKey */
    type?: number;
    lvl?: number;
    /** points spent in all up to this level */
    usedPoint?: number;
    /** points for the next level */
    needPoint?: number;
    /** [property id, value in 1/10000], the whole bonus */
    propertys?: Pairs;
    /** 0 or empty at the end */
    nextId?: number;
  };
  /** row id = fairy id */
  t_elfWaking: {
    id: number;
    /** language id */
    name?: number;
    /** [other fairy id, level it needs], may be empty */
    target?: Numbers;
    /** [item id, count] to awaken */
    reqItems?: Numbers;
    /** icon name */
    inbornIcon?: number | string;
    /** [skill id, kind, level needed]; kind 1 = t_talismanSkill, else t_skill */
    skills?: Pairs;
    icon?: number | string;
    /** animation id of the look */
    jpg?: number;
    jif?: number | string;
  };
  /** first row of a fairy = the fairy's id */
  t_elfWakingLvl: {
    id: number;
    /** awakening level */
    lvl?: number;
    /** [item id, count] for the next level */
    cost?: Numbers;
    /** [property id, value] */
    propertys?: Pairs;
    /** [property id, value in 1/10000] */
    inborn?: Numbers;
    /** 0 or empty at the end */
    nextId?: number;
  };
  /** row id = formula; also the pet row shown */
  t_talismanConpound: {
    id: number;
    /** item obtained */
    obtainId?: number;
    /** item ids needed */
    reqItems?: Numbers;
    /** 1/10000 */
    successPro?: number;
    /** set = listed */
    isShow?: number;
    /** not read */
    showOrder?: number;
    /** three flags: places of the formula revealed */
    showCfg?: Numbers;
  };
  /** row id = enchant level */
  t_itemEquipEnchant: {
    lvl: number;
    /** three [property id, value] */
    weapon?: Pairs;
    /** three [property id, value]; also for ring1, ring2 and helmet */
    clothes?: Pairs;
    bracelet1?: number;
    ring1?: number;
    ring2?: number;
    bracelet2?: number;
    helmet?: number;
    necklace?: number;
    /** gold */
    needGold?: number;
    /** item 100222 */
    needItem?: number;
    /** applied by the server */
    successRate?: number;
    /** level after a failure */
    failLvl?: number;
    /** item 100240 to protect the level */
    avertDrop?: number;
    /** equipment level needed */
    equipLvlLimit?: number;
    /** safe level */
    safeLvl?: number;
  };
  /** row id = door */
  c_infiniteMaze: {
    id: number;
    /** [item id, count], the first is shown */
    items?: Pairs;
    /** look of the door */
    doorType?: number;
    rate1?: number;
    rate2?: number;
    rate3?: number;
    minLvl?: number;
    maxLvl?: number;
    /** [item id, count], the first is the price */
    needItems?: Pairs;
    successRate?: number;
    /** score */
    successScore?: number;
    /** score */
    failScore?: number;
  };
  /** row id = affix item id */
  t_affix: {
    id: number;
    /** language id */
    name?: number;
    /** language id */
    note?: number;
    /** 0 every job, else 1 to 4 */
    job?: number;
    /** t_affixRes id, 0 or empty none */
    affixResId?: number;
    /** key of ciZhuiColor, 10 to 14 */
    color?: number;
    /** [property id, value] */
    propertys?: Pairs;
    /** [item id, count] from breaking it */
    itemNum?: Numbers;
    /** devil energy */
    energy?: number;
  };
  /** row id = affix set */
  t_affixRes: {
    id: number;
    name?: number;
    iconId?: number | string;
    /** affix item ids */
    needAffixes?: Numbers;
    /** [skill id, kind] for 2 pieces (also skill5, skill8); kind 1 = t_talismanSkill, 2 = t_skill */
    skill2?: Numbers;
    skill5?: Numbers;
    skill8?: Numbers;
  };
  /** row id = devil arms, from 1 without gaps */
  t_magicKing: {
    id: number;
    /** language id */
    name?: number;
    /** heroJobKey */
    job?: number;
    iconId?: number | string;
    jpg1?: number | string;
    jpg2?: number | string;
    /** [item id, count] to activate */
    reqItems?: Numbers;
    limit?: number;
    initAffixes?: Numbers;
    /** t_skill id */
    skills?: number;
  };
  /** row id = level from 1 */
  t_magicKingLvl: {
    id: number;
    /** grade shown */
    steps?: number;
    /** stars shown */
    star?: number;
    /** affix places */
    limit?: number;
    /** experience; 0 or empty = grade-up needed */
    needExp?: number;
    combat?: number;
    /** by arms id - 1: [skill id, value in 1/10000] */
    damage?: Pairs;
  };
  c_fish: {
    id: number;
    /** item caught */
    itemId?: number;
    /** fishRegionTypeKey */
    regionType?: number;
    /** 1 big, 2 small, 3 chest */
    fishType?: number;
    weight?: number;
    nornalBaitRate?: number;
    goldBaitRate?: number;
    /** picture name */
    picture?: number | string;
  };
  /** row id = spirit equipment item id */
  t_itemEquipSpirit: {
    id: number;
    /** suit type 1 to 4 */
    spiritType?: number;
    /** equipTypeKey */
    type?: number;
    /** [property id, weight out of 10000] */
    propertys?: Pairs;
    randomPropertys?: Pairs;
    /** [property id, base value] at the same places */
    propertysValue?: Pairs;
    /** locked when new */
    isLocked?: number;
    items?: Pairs;
  };
  t_itemEquipSpiritRes: {
    id: number;
    /** suit type 1 to 4 */
    spiritType?: number;
    /** colour grade */
    color?: number;
    /** [skill id, kind] for 2 pieces (also skill4, skill6); kind 1 = t_talismanSkill, 2 = t_skill */
    skill2?: Numbers;
    skill4?: Numbers;
    skill6?: Numbers;
  };
  /** row id = partner artifact */
  t_heroArms: {
    id: number;
    /** language id */
    name?: number;
    namePic?: number | string;
    /** job of the hero it strengthens */
    job?: number;
    /** partner id */
    heroId?: number;
    /** [item id, count] to activate */
    needItems?: Numbers;
    /** icon name */
    skillIcon?: number | string;
    /** icon, name picture and picture */
    iconId?: number | string;
    jpg?: number | string;
    /** look on the hero */
    displayID?: number | string;
    /** effect of the picture */
    effects?: number | string;
  };
  /** row ids of one artifact follow each other */
  t_heroArmsLvl: {
    id: number;
    /** level */
    lvl?: number;
    /** [item id, count] for the next level */
    needItems?: Numbers;
    /** [property id, value] */
    propertys?: Pairs;
    /** only the first pair counts: [property id, value] */
    skillPropertys?: Pairs;
  };
  t_gainWay: {
    id: number;
    /** language id */
    des?: number;
    /** [main link id, sub id, ...] */
    uiLink?: Numbers;
  };
  t_effect: {
    id: number;
    /** ms per frame, 80 when empty */
    interval?: number;
    /** x offset in px */
    centerX?: number;
    /** y offset in px */
    centerY?: number;
    /** 1 when empty */
    scale?: number;
    /** hit height on the target, 1/10000 of its height, negative upwards */
    hitPos?: number;
  };
}

export type TableName = keyof NamedRows;
export type NamedRow<T extends TableName> = NamedRows[T];
