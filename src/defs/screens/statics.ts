import { lookup } from '../consts/lookup';
import { ResFolder, ResType } from '../consts/resources';
import { ignoreKeys, type IgnoreKey } from '../consts/switches';
import { BattleType, FakeBattleType, PveBattleType } from '../enums/battle';
import { itemTypeKey } from '../enums/items';
import { openRequireTypeKey, otherBuffIdKey } from '../enums/player';
import { rankTypeKey } from '../enums/ranks';
import { entrustTaskTypeKey } from '../enums/tasks';
import { Direction } from '../enums/world';
import * as Lang from '../lang';
import { getResPath } from '../util/resPath';
import { dialog, view, type ScreenEntry } from './entry';
import { screens } from './screens';

/*
 * Constants of single screens, widgets and models under the names of their classes: import them as
 * `statics` and read `statics.Rank.rankTypeList`. They stand apart from the classes because others read
 * them too, and classes that import each other in circles would find them missing.
 */

interface CityIcon extends ScreenEntry {
  readonly icon: string;
  /** Handed to the opened screen; also finds the icon again. */
  readonly actId: number;
  /** The icon is left out where this feature is switched off. */
  readonly ignoreId?: IgnoreKey;
  readonly showEffect?: boolean;
}

export const CityTopMenu = {
  iconCfg: [
    { icon: 'rank', ...view(screens.Rank), actId: 1 },
    { icon: 'sign', ...view(screens.SignIn), actId: 2 },
    { icon: 'code', ...dialog(screens.Coupon), actId: 3, ignoreId: ignoreKeys.exchangeCode },
    { icon: 'setting', ...dialog(screens.UserSetting), actId: 4 },
    { icon: 'notice', ...dialog(screens.Notice), actId: 5 },
    { icon: 'advice', ...view(screens.BugChat), actId: 6, ignoreId: ignoreKeys.customer },
    { icon: 'guildGift', ...view(screens.GuildGiftPack), actId: 7, showEffect: true },
  ] as readonly CityIcon[],
};

export const Rank = {
  /** Rank lists in the order of the tabs. */
  rankTypeList: [
    rankTypeKey.combatRank,
    rankTypeKey.achieveRank,
    rankTypeKey.talismanNumRank,
    rankTypeKey.medalNumRank,
    rankTypeKey.normalCopyProgressRank,
    rankTypeKey.paTaRank,
  ],
  /** Language id of the text that shows an entry's value. */
  rankTypeMap: lookup({
    [rankTypeKey.lvlRank]: Lang.levelOf,
    [rankTypeKey.combatRank]: Lang.rankCombat,
    [rankTypeKey.guildRank]: Lang.chairmanName,
    [rankTypeKey.talismanNumRank]: Lang.rankPets,
    [rankTypeKey.medalNumRank]: Lang.rankTitles,
    [rankTypeKey.normalCopyProgressRank]: Lang.rankStage,
    [rankTypeKey.paTaRank]: Lang.rankFloor,
  }),
};

export const BossWar = {
  /** Language id of the name of a condition that keeps a boss closed. */
  bossOpenType: lookup({
    [openRequireTypeKey.lvl]: Lang.teamLevel,
    [openRequireTypeKey.rebirthLvl]: Lang.teamRating,
    [openRequireTypeKey.magicLvl]: Lang.magicSchoolLevel,
    [openRequireTypeKey.haveAffix]: Lang.affix,
    [openRequireTypeKey.magicKingPoint]: Lang.devilPower,
  }),
};

/** Stems of storage keys; "_" and the user id follow. */
export const DevilField = {
  GUILDENTERTIME: 'LAST_CSGUILD_ENTERTIME',
  DEVILENTERTIME: 'LAST_DEVIL_ENTERTIME',
};

const entrust = entrustTaskTypeKey;

export const UrgentTaskList = {
  /** Tasks that are shown as done or not done. */
  spTaskCfg: new Set<number>([
    entrust.stateCopy,
    entrust.hasGuild,
    entrust.hellCopy,
    entrust.passPata,
    entrust.passAbyss,
    entrust.rebirthLvl,
    entrust.receiveLvGift,
    entrust.fairyCopy,
    entrust.upWing,
    entrust.achieveLvl,
    entrust.teamMemberCopy,
    entrust.activateHeroArms,
    entrust.activeMedal,
    entrust.honorCopy,
    entrust.battleGuide1,
    entrust.activePet,
    entrust.metalCopy,
    entrust.gemCopy,
    entrust.candyCopy,
  ]),
};

type Point = readonly [x: number, y: number];
type Reels = readonly [number, number, number];

/** Where the rewards of the stage box fly from, and where they end by the kind of item; 0 for all other kinds. */
export const FightBottomMenu = {
  startPoint: [40, 850] as Point,
  endPoint: { 0: [470, 1060], [itemTypeKey.gold]: [125, 0], [itemTypeKey.diamond]: [300, 0] } as {
    readonly 0: Point;
    readonly [type: number]: Point | undefined;
  },
};

export const FightRightMenu = {
  /** Pictures of the buffs that get an icon. */
  allBuffKey: lookup({
    [otherBuffIdKey.spdAdd75]: 'bf_speed',
    [otherBuffIdKey.expAdd50]: 'bf_sprite',
    [otherBuffIdKey.month]: 'bf_week',
    [otherBuffIdKey.week]: 'bf_month',
    [otherBuffIdKey.hpBUFF5]: 'bf_alchemist',
  }),
};

export const SevenTarget = { topTabType: { Rank: 0, Target: 1, EquipGrade: 2, TeamRate: 3 } } as const;

export const Carnival = { topTabType: { Task: 0, Challenge: 1, Reward: 2, Exchange: 3 } } as const;

/** Events that a cell or a dialog raises on its owner. */
export const SmeltChoose = { EQUIP_CHOOSE: 'smelt_equip_choose' } as const;
export const HalidomBox = { CHANGE_BOX: 'change_box' } as const;
export const AffixEdite = { ON_EDITE_ITEM_CHANGE: 'ON_EDITE_ITEM_CHANGE' } as const;
export const AffixBreak = { ON_BREAK_ITEM_CHANGE: 'ON_BREAK_ITEM_CHANGE' } as const;
export const Fishery = { ON_BREAK_DIALOG_CHANGE: 'ON_BREAK_DIALOG_CHANGE' } as const;
export const HeroQuene = { HERO_SELECT: 'hero_quene_select' } as const;
export const PartnerMain = { ON_PARTER_CHANGE_FLASH: 'ON_PARTER_CHANGE_FLASH' } as const;
export const CopyEntity = { evt_winningStreak: 'evt_winningStreak', evt_fightEnd: 'evt_fightEnd' } as const;

export const GuideMgr = {
  evt_guideDone: 'evt_guideDone',
  circlePath: getResPath(ResType.rt_commRes, 'touch_circle', ResFolder.comm0),
  arrowPath: getResPath(ResType.rt_commRes, 'touch_arrow', ResFolder.comm0),
  /** A guide row's condition starts with one of these and a colon. */
  checkers: {
    OnBossChecker: 'onBossDone',
    OnCanFightChecker: 'onCanFight',
    OnInNormalCopyChecker: 'inNormalCopy',
  },
} as const;

export const AffixItem = {
  /** Language ids of the arms' names, job 1 first. */
  armsNameArr: [Lang.devilSword, Lang.devilStaff, Lang.devilBow, Lang.devilTrident],
};

export const ForgeMain = {
  /** Where the forge shows each kind of effect. */
  aniCfg: { 1: [320, 818], 2: [320, 818], 3: [320, 855], 4: [320, 818] } as Readonly<
    Record<1 | 2 | 3 | 4, Point>
  >,
};

export const GuildNobility = { openType: { detail: 0, set: 1 } } as const;

export const ShopPet = {
  /** Stop symbols of the three reels, by the grade of the pet that was drawn. */
  arrResult: [
    [
      [2, 2, 1],
      [2, 1, 2],
      [1, 2, 2],
    ],
    [
      [0, 1, 2],
      [2, 1, 0],
      [1, 0, 2],
      [2, 0, 1],
      [0, 2, 1],
      [1, 2, 0],
    ],
    [
      [0, 0, 1],
      [1, 0, 0],
      [0, 1, 0],
    ],
    [[0, 0, 0]],
  ] as readonly (readonly Reels[])[],
};

export const PartnerArtifactDetail = {
  /** Facings in clockwise order. */
  directionArr: [
    Direction.up,
    Direction.up_right,
    Direction.right,
    Direction.down_right,
    Direction.down,
    Direction.down_left,
    Direction.left,
    Direction.up_left,
  ],
};

export const StoreGold = {
  /** Icon item by shop row. */
  itemIcoPair: lookup({ 9001: 100, 9002: 4005, 9003: 4004, 9004: 4003, 9005: 4002, 9006: 4001 }),
};

export const BattleScoreRank = { battleType: { guildBattle: 1, devilBattle: 2, csGuildBoss: 3 } } as const;

interface Story {
  /** Language id. */
  title: number;
  banner: number;
  type: BattleType;
  subType: number;
  params?: { copyId: number };
}

export const StoryFight = {
  /** Story fights by the sub id of their link. */
  typeMap: [
    { title: Lang.storyRunaway, banner: 0, type: BattleType.fake, subType: FakeBattleType.monster },
    {
      title: Lang.storySlimes,
      banner: 1,
      type: BattleType.pve,
      subType: PveBattleType.state,
      params: { copyId: 3000 },
    },
    { title: Lang.storyMoon, banner: 2, type: BattleType.fake, subType: FakeBattleType.godness },
    {
      title: Lang.storyGoddess,
      banner: 3,
      type: BattleType.pve,
      subType: PveBattleType.hell,
      params: { copyId: 2000 },
    },
    { title: Lang.storyDemons, banner: 4, type: BattleType.fake, subType: FakeBattleType.demonTeam },
  ] as readonly Story[],
};

const soulSlots = ['de', 'at', 'fi'];
const soulStates = ['lock', 'lock', 'open', 'open', 'wear', 'wear'];

export const StarSoulItem = {
  /** Background of a star soul slot, by its state and its index. */
  bgHook: (state: number, index: number) =>
    `ss_${soulSlots[index === 8 ? 2 : index % 2]}_${soulStates[state]}`,
};
