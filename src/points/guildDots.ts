/*
 * Decides the dots of the guild: tasks, donations, treasure, gifts, copies, applications and
 * battle. The upper groups mostly pass the question down by key to the group of a deeper screen,
 * and the lowest dots ask the guild or copy entity. Chests are matched to keys by their position
 * in a list, and donations also depend on a record kept in local storage.
 */
import { Game } from '../core/app/Game';
import { localStore } from '../core/base/localStore';
import { CommonState } from '../defs/consts/states';
import { LocalKeys } from '../defs/consts/storage';
import type { GuildFight } from '../model/copy/guildCopies';
import { canOpen } from '../model/guild/gifts';
import type { Chest } from '../model/guild/work';
import { player } from '../model/player';
import { equalsDay } from '../rules/time/serverDays';
import { any, type DotName, type Dots, type DotTable, entry } from './dots';

const guild = () => Game.getEntity('guildEntity');
const copies = () => Game.getEntity('copyEntity');

const isDue = (state: number): boolean => state === CommonState.reward_can;

/**
 * A missing chest gives undefined, not false, because DotChecker.cal skips undefined and sets no
 * point for that key. With two chests and three keys, the third key reads at(2), gets undefined
 * and is left alone.
 */
const chestDot = (chest: Chest | undefined): boolean | undefined => chest && isDue(chest.state);
/** Each chest of a list has a key of its own; keys beyond the last chest tell nothing. */
const chestDots = (chests: () => Chest[], ...keys: DotName[]): Dots['tells'] =>
  Object.fromEntries(keys.map((key, place) => [key, () => chestDot(chests().at(place))]));

const canDraw = (draws: number) => (): boolean => guild().checkTreasureExplore(draws).success;

/** Donations show a dot until the player has opened them that day. */
function checkGuildDonate(): boolean {
  // The record carries a user id, so a visit made by another account does not put out the dot for
  // this one.
  const seen = localStore.get<{ userId: number; enterTime: number }>(LocalKeys.guildDonate);
  // The order matters: without a record the left side is already true for a player who has an id,
  // so enterTime is not read from nothing.
  return seen?.userId !== player().getId() || !equalsDay(seen.enterTime);
}

/**
 * A due first week chest lights rd_guildTaskGroup1, through it rd_guildTask in rd_guildGroup2,
 * then rd_guildMainTask in rd_guildGroup1, and at last rd_homeGuild in the city. Renaming a key
 * therefore means changing the table above that asks for it as well.
 */
export const guildDots = {
  rd_guildGroup1: {
    tells: {
      rd_guildMainTask: any('rd_guildGroup2'),
      rd_guildMainWelfare: any('rd_guildGroup3'),
      rd_guildMainBattle: any('rd_guildBattleEnter'),
    },
  },
  rd_guildGroup2: {
    tells: {
      rd_guildCopy: entry('GuildCopy', 'rd_guildCopyList'),
      rd_guildTask: any('rd_guildTaskGroup1'),
      rd_guildDonate: any('rd_guildDonateGroup1', checkGuildDonate),
    },
  },
  rd_guildGroup3: {
    tells: {
      rd_guildTreasure: any('rd_guildExploreGroup1'),
      rd_guildRedEnvelopes: any('rd_guildGiftBoxList'),
    },
  },
  rd_guildManage: { tells: { rd_guildApply: any('rd_guildApply') } },
  rd_guildApply: () => guild().checkGuildApply(),

  rd_guildCopyList: () =>
    copies()
      .getGuildCopyChapterList()
      .map(({ chapterId }) => copies().checkGuildCopyChapter(chapterId)),
  rd_guildCopyEnter: {
    always: true,
    tells: {
      // Without a chapter, or with chapter 0, the dot is off and the copies are not asked.
      rd_guildCopyEnter: ({ chapterId }: Partial<GuildFight>) =>
        !!chapterId && copies().checkGuildCopyChapter(chapterId),
    },
  },
  rd_guildCopyFight: {
    always: true,
    tells: {
      // Only the chapter is required here; a missing boss is asked about as boss 0.
      rd_guildCopyFight: ({ chapterId, bossId = 0 }: Partial<GuildFight>) =>
        !!chapterId && copies().checkGuildCopyBoss(chapterId, bossId),
    },
  },

  rd_guildTaskGroup1: {
    tells: {
      ...chestDots(
        () => guild().getWeekChestArr(),
        'rd_guildTaskWeekBox1',
        'rd_guildTaskWeekBox2',
        'rd_guildTaskWeekBox3',
      ),
      ...chestDots(
        () => guild().getDayChestArr(),
        'rd_guildTaskDayBox1',
        'rd_guildTaskDayBox2',
        'rd_guildTaskDayBox3',
        'rd_guildTaskDayBox4',
        'rd_guildTaskDayBox5',
      ),
    },
  },
  rd_guildDonateGroup1: {
    tells: chestDots(
      () => guild().getDonateBoxList(),
      'rd_guildDonateBox1',
      'rd_guildDonateBox2',
      'rd_guildDonateBox3',
    ),
  },
  rd_guildExploreGroup1: {
    tells: { rd_guildExplore1: canDraw(1), rd_guildExplore10: canDraw(10), rd_guildExplore100: canDraw(100) },
  },
  rd_guildGiftBoxList: () => guild().getGiftBoxList().map(canOpen),
  rd_guildGiftList: () =>
    guild()
      .getGuildOutGiftList()
      .map(({ state }) => isDue(state)),
  rd_guildGiftReceive: {
    always: true,
    tells: { rd_guildGiftReceive: ({ giftId = 0 }: { giftId?: number }) => isDue(guild().giftState(giftId)) },
  },

  rd_guildBattleEnter: any('rd_guildBattleGroup1'),
  rd_guildBattleGroup1: {
    tells: {
      rd_guildBattleFight: () => guild().checkGuildBattleFight(),
      // This check answers with an object, so its success has to be read. Told whole, the object
      // could light the dot through any other truthy field, since lights looks through all the
      // values of an object.
      rd_guildBattleExplore: () => guild().checkGuildBattleExplore().success,
      rd_guildBattleReward: () => guild().checkGuildBattleDistribute(),
    },
  },
} satisfies DotTable;
