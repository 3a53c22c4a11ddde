/*
 * Follows the game's links one after another and checks that each ends on the right screen. The
 * stops are tables of names, and follow turns a table into one long chain of link, look and close.
 * What a link needs, such as a guild, an hour of the week or a card, is arranged on the stop
 * before it is handed to follow.
 */
import { newActivityTypeKey as activity } from '../../../src/defs/enums/activities';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { LinkMainId as to } from '../../../src/defs/screens/links';
import { pastFirstDays } from '../activityStops';
import { master, ME, type Stop, type Stops } from '../Stop';

/**
 * Taken from the enum itself, so a misspelt or removed link does not compile.
 */
type Name = keyof typeof to;
/** A link with its sub ids, and what shows after it where that is not the screen of its name. */
type Way = Name | readonly [Name, subIds: readonly number[], shows?: string, param?: unknown];

/**
 * The loot dungeon needs to know which trial is meant. As the parameter stands in fourth place,
 * its row has to spell out the screen too, although it bears the link's own name.
 */
const FIRST_TRIAL = 3001;
/**
 * A control of the field and not a screen: the two links that lead back to the fight open nothing
 * that bears their name.
 */
const FIELD = 'm_txt_WinPro';

/**
 * Both reductions hand on the growing chain, so all rows run in one visit and in the order of the
 * table. An empty table would give back the stop unchanged.
 */
const follow = (stop: Stop, ways: readonly Way[]): Stop =>
  ways.reduce((before, way) => {
    // A bare name stands for sub id 0 and a screen of the same name: 'RoleMain' becomes
    // link(to.RoleMain, 0, undefined) and see('RoleMain').
    const [name, subIds, shows = name, param] = typeof way === 'string' ? [way, [0]] : way;
    // One round for each sub id: PartnerMain with [0, 3, 4, 5, 6, 7] is opened six times.
    // Everything is closed after each, or the screen of one round would still be there to satisfy
    // the look of the next.
    return subIds.reduce(
      (one, subId) =>
        one
          .link(to[name], subId, param)
          .see(shows)
          .step('close', (visit) => visit.ask('closeAll')),
      before,
    );
  }, stop);

export default {
  'links to the heroes and their things': follow(master, [
    'RoleMain',
    'RoleSkill',
    'RoleRune',
    'RoleAbyss',
    'RoleInherit',
    ['PartnerMain', [0, 3, 4, 5, 6, 7]],
    ['PartnerMain', [1], 'PartnerBiography'],
    ['PartnerMain', [2], 'PartnerPledge'],
    'PartnerDetail',
    ['ForgeMain', [0], 'ForgeStrength'],
    ['ForgeMain', [1], 'ForgeStar'],
    ['ForgeMain', [2], 'ForgeGem'],
    ['ForgeMain', [3], 'ForgeMagic'],
    ['ForgeMain', [4], 'ForgeSpirit'],
    'SpiritTreasure',
    ['Bag', [0, 1]],
    ['Bag', [2], 'EquipSmelt'],
    'EquipSmelt',
    'GrowMain',
    ['PetMain', [0, 5]],
    'FairyMain',
    ['MedalMain', [0]],
    ['MedalMain', [1], 'MedalTitle'],
    'MaidCafe',
    ['MaidCafe', [1], 'MaidTrade'],
    'TeamRating',
    'StarSprite',
  ]),

  'links to shops, gifts and lists': follow(pastFirstDays(master), [
    'ShopMain',
    'ShopGroceries',
    'ShopMystic',
    'ShopArena',
    'ShopPet',
    'StoreDiamond',
    'StoreGold',
    'WeekCard',
    'MonthCard',
    'Noble',
    'NobleLvlUp',
    'SignIn',
    'Rank',
    'Achievement',
    ['TaskMain', [0, 1, 2]],
    ['Urgent', [0], 'UrgentTaskAccept'],
    'MailSystem',
    'NickSetting',
    'Coupon',
    ['ShortcutReward', [0], 'Shortcut'],
    'CollectExchange',
    'LvlUpWay',
    'OptimizationActivity',
    'TimeLimitActivity',
    ['Activity', [0], 'WeekTask', activity.weekTask],
    ['Activity', [0], 'Lottery', activity.lottery],
    ['Chat', [0], 'ChatMain'],
  ]),

  'links to fights': follow(master.at('Tue 12:10'), [
    ['CopyEntrance', [0, 1, 2]],
    'CopyAbyss',
    'CopyExp',
    'CopyGold',
    ['CopyLoot', [0], 'CopyLoot', FIRST_TRIAL],
    'TowerMain',
    ['TowerMain', [1], 'TowerTreasury'],
    'MazeMain',
    'MazeRank',
    'ArenaMain',
    ['PKMain', [0]],
    ['PKMain', [1], 'PKMilitaryRank'],
    ['BossWar', [0, 1, 2, 3, 4]],
    ['WorldBossMain', [0, 1]],
    'WorldBossBill',
    ['DevilField', [0, 1, 2, 3, 4]],
    ['StoryFight', [0, 1, 2, 3, 4]],
    ['Employ', [0], 'EmployMain'],
    'Fishing',
    ['Urgent', [2], 'CopyAbyss'],
    ['Urgent', [3, 4], 'BossWar'],
    ['Urgent', [5], 'PartnerMain'],
    ['NoticeNomalCopy', [0], 'NormalCopyPoster'],
    ['RootFight', [0], FIELD],
    ['RootFightAndResetBoss', [0], FIELD],
    ['MainCity', [0], 'CityBottomMenu'],
  ]),

  'links to the guild': follow(master.asks(ME, 'a_guild_establishGuild', { name: '星火骑士团' }), [
    'GuildMain',
    'GuildTask',
    'GuildDonate',
    'GuildCopy',
    'GuildTreasure',
    'GuildWarMain',
    ['GuildCopyDetail', [0], 'GuildCopyDetail', { chapterId: 1 }],
  ]),
  'the link to the sale, with a month card': follow(
    master.has([item.dScore, 5000]).asks(ME, 'a_user_buyMonthlyOrWeekCard', { cardId: 0 }),
    ['ShopSeckill'],
  ),
  'without a guild they lead to the list of guilds': follow(master, [['GuildTask', [0], 'GuildList']]),
} satisfies Stops;
