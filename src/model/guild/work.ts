/*
 * Builds the values that the guild's task and donation screens show, sends the requests made from
 * them, and handles the answers. Chests, tasks and donations are put together anew from config
 * rows and the guild's present state whenever a value is published. A command goes out through
 * donate, buy or ask of the guild, and its answer publishes the value that the command has
 * changed. The answers here read nothing from the reply itself, so the guild's state has to be up
 * to date before they run.
 */
import { Game } from '../../core/app/Game';
import type { Feature } from '../../core/model/Feature';
import { CommonState } from '../../defs/consts/states';
import { spItemIdKey } from '../../defs/enums/items';
import { cmdID, prop_GuildEntity as key } from '../../defs/models/guildEntity';
import { findItems, getItemById, type Row } from '../../defs/tables/access';
import {
  c_guildAct_id,
  c_guildAct_seniority,
  c_guildAct_type,
  c_guildGrown_id,
  c_guildGrown_openlv,
  c_guildGrown_seniority,
  c_guildLvl_guildExp,
  cfg_c_game,
  cfg_c_guildAct,
  cfg_c_guildGrown,
  t_guildCopy_name,
} from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code } from '../../defs/tables/rowIds';
import { getTreasureLevel } from '../../rules/guild';
import { createRewardItems, type RewardItem } from '../../rules/item/rewards';
import { cellText } from '../../rules/text/cellText';
import { player } from '../player';
import type { GuildEntity } from './GuildEntity';
import type { Lists } from './GuildPersonal';
import { contentsOf, getMaxMember, levelRow } from './records';
import { highestTitle } from './titles';

export interface Chest {
  /** Of vitality or welfare. */
  need: number;
  /**
   * One of the three CommonState reward values, as rewardState chooses it.
   */
  state: number;
  reward: RewardItem[];
}

export interface GuildTaskRow {
  taskCfg: Row<'c_guildGrown'>;
  /**
   * First number kept for the task in the guild's hydData, 0 when there is no entry.
   */
  currentAct: number;
}

export interface Donation {
  cfg: Row<'c_guildAct'>;
  actNum: number;
  /**
   * Belongs to the player's last state as a whole and not to this donation: donationsOf puts the
   * same number into each row.
   */
  actCrit: number;
}

/** What a level of the guild brings. */
export interface GuildProp {
  guildLv: number;
  maxMember: number;
  addCombat: number;
  maxEnnobleId: number;
  treasureLevel: number;
  copyName: string | null;
}

/**
 * Taken is asked first, so a chest that was opened stays opened even if the value that earned it
 * drops again. Both arguments count by truthiness, so the flags may be 0 and 1.
 */
export const rewardState = (isTaken: unknown, isEarned: unknown): number =>
  isTaken ? CommonState.reward_already : isEarned ? CommonState.reward_can : CommonState.reward_cannot;

/** The row holds what each chest needs, and after that what each contains. */
function chestsOf(
  name: 'guildVitalityCfg' | 'guildWeekVitalityCfg' | 'guildFuliCfg',
  taken: readonly number[],
  reached: number,
): Chest[] {
  const row = getItemById(cfg_c_game, id_c_game[name])!;
  // The length of the taken list decides how many chests there are and where the contents begin.
  // With three flags, chest 1 needs row[1] and contains what row[4] names. A list that is shorter
  // or longer than the config expects would read needs as contents or the reverse, and an empty
  // list gives no chests. Reaching the need exactly is enough.
  return taken.map((isTaken, i) => ({
    need: row[i]!,
    state: rewardState(isTaken, reached >= row[i]!),
    reward: contentsOf(row[i + taken.length]!),
  }));
}

/**
 * Keeps no state of its own. Each method takes a GuildEntity as its this and pairs one config row
 * with the matching list of taken chests and the matching progress value; mixing up a pair would
 * show chests against the wrong progress.
 */
export class Chests {
  getDayChestArr(this: GuildEntity): Chest[] {
    return chestsOf('guildVitalityCfg', this.guildPersonal.todayHydChests, this.getTodayHyd());
  }
  getWeekChestArr(this: GuildEntity): Chest[] {
    return chestsOf('guildWeekVitalityCfg', this.guildPersonal.weekHydChests, this.getWeekHyd());
  }
  getDonateBoxList(this: GuildEntity): Chest[] {
    return chestsOf('guildFuliCfg', this.guildPersonal.fuliChests, this.getFuliValue());
  }
}

/**
 * Gives null for a level that has no row, which is how the donation screen learns that there is no
 * next level. The name of the copy is null when no guild copy is found for the level.
 */
function getGuildProp(guild: GuildEntity, guildLv: number): GuildProp | null {
  if (!levelRow(guildLv)) return null;
  const chapter = Game.getEntity('copyEntity').getMaxOpenGuildCopyCfg(guildLv);
  return {
    guildLv,
    maxMember: getMaxMember(guildLv),
    addCombat: guild.getAddCombatByLvl(guildLv),
    maxEnnobleId: highestTitle(guildLv),
    treasureLevel: getTreasureLevel(guildLv),
    copyName: chapter && cellText(chapter[t_guildCopy_name]),
  };
}

/**
 * Tasks whose opening level the guild has reached, lowest seniority first. A row without an
 * opening level counts as 0 and so is open from the start, and a task that is missing from hydData
 * shows 0.
 */
function tasksOf(guild: GuildEntity): GuildTaskRow[] {
  const done = guild.get<Lists>(key.hydData) ?? {};
  return findItems(cfg_c_guildGrown, (row) => (row[c_guildGrown_openlv] ?? 0) <= guild.getLvl())
    .sort((a, b) => (a[c_guildGrown_seniority] ?? 0) - (b[c_guildGrown_seniority] ?? 0))
    .map((taskCfg) => ({ taskCfg, currentAct: done[taskCfg[c_guildGrown_id]]?.[0] ?? 0 }));
}

/**
 * Takes every donation row, lowest seniority first. The first number under the row's id in actData
 * is how often it shows as used, 0 when there is no entry.
 */
const donationsOf = ({ guildPersonal: { actData, actCrit } }: GuildEntity): Donation[] =>
  findItems(cfg_c_guildAct, () => true)
    .sort((a, b) => (a[c_guildAct_seniority] ?? 0) - (b[c_guildAct_seniority] ?? 0))
    .map((cfg) => ({ cfg, actNum: actData[cfg[c_guildAct_id]]?.[0] ?? 0, actCrit }));

/** Tasks and donations, with the chests that they fill. */
export const work = {
  values: {
    cp_guildTask: (guild: GuildEntity) => {
      // Reads cells 0 and 2 of the row by position. The defaults stand in only for a missing cell,
      // not for one that holds null.
      const { 0: dayLimit = 1, 2: luckyItem = 0 } = getItemById(cfg_c_game, id_c_game.guildGrownCfg)!;
      return {
        dayValue: guild.getTodayHyd(),
        weekValue: guild.getWeekHyd(),
        dayBoxList: guild.getDayChestArr(),
        weekBoxList: guild.getWeekChestArr(),
        luckyReward: createRewardItems([[luckyItem, 1]]),
        luckyUser: guild.get<string>(key.hydLuckyName) ?? '',
        taskList: tasksOf(guild),
        dayLimit,
      };
    },

    // The present and the next level go through the same function, so the screen can compare them
    // field by field. A level without a row needs 0 experience here.
    cp_guildDonate: (guild: GuildEntity) => {
      const guildLv = guild.getLvl();
      return {
        userId: player().getId(),
        guildLv,
        guildExp: guild.getExp(),
        needExp: levelRow(guildLv)?.[c_guildLvl_guildExp] ?? 0,
        curProp: getGuildProp(guild, guildLv),
        nextProp: getGuildProp(guild, guildLv + 1),
        donateList: donationsOf(guild),
        welfareValue: guild.getFuliValue(),
        boxList: guild.getDonateBoxList(),
      };
    },
  },

  commands: {
    /** On a quick link gold is given as fast as the player taps, but no diamonds by a hasty second tap. */
    [cmdID.pickAct]: (guild: GuildEntity, which: { actId: number }) => {
      // The type is looked up by the id of the donation. Whatever is not gold, an unknown id
      // included, takes the path through buy.
      const isGold = getItemById(cfg_c_guildAct, which.actId)?.[c_guildAct_type] === spItemIdKey.gold;
      if (isGold) guild.donate(cmdID.pickAct, 'a_guildPerson_pickAct', which);
      else guild.buy(cmdID.pickAct, 'a_guildPerson_pickAct', which);
    },
    [cmdID.getGTVitalityChest]: (guild: GuildEntity, which: { index: number }) =>
      guild.ask(cmdID.getGTVitalityChest, 'a_guildPerson_getGTVitalityChest', which),
    [cmdID.getGWVitalityChest]: (guild: GuildEntity, which: { index: number }) =>
      guild.ask(cmdID.getGWVitalityChest, 'a_guildPerson_getGWVitalityChest', which),
    [cmdID.getFuliChest]: (guild: GuildEntity, which: { index: number }) =>
      guild.ask(cmdID.getFuliChest, 'a_guildPerson_getFuliChest', which),
  },

  answers: {
    [cmdID.pickAct]: (guild: GuildEntity): { actCrit: number } => {
      // A crit other than 0 is also shown as a message. The main guild screen is published besides
      // the donation screen, and the returned crit is handed to whoever waits for the answer.
      const { actCrit } = guild.guildPersonal;
      if (actCrit) guild.error(code.guildActCrit);
      guild.publish('cp_guildMain');
      guild.publish('cp_guildDonate');
      return { actCrit };
    },
    // Publishing the whole task value computes the chest states again, so the opened chest turns
    // to taken without being changed by hand.
    [cmdID.getGTVitalityChest]: (guild: GuildEntity): void => guild.publish('cp_guildTask'),
    [cmdID.getGWVitalityChest]: (guild: GuildEntity): void => guild.publish('cp_guildTask'),
    [cmdID.getFuliChest]: (guild: GuildEntity): void => guild.publish('cp_guildDonate'),
  },
} satisfies Feature<'guildEntity'>;
