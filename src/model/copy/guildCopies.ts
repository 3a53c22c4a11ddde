/*
 * Works out how chapters and bosses stand from three sources: the tables, the wave counts that the
 * guild shares, and the player's own progress record for this kind. Much hangs on getCurBossId,
 * which finds the first unbeaten boss of a chapter; the state of a boss, the number of fallen ones
 * and the checks follow from it. Rests and daily counts are worked out against the clock at each
 * call. Commands send the requests, and the answers to a finished fight or a bought-off rest bring
 * the progress up to date.
 */
import { Game } from '../../core/app/Game';
import { newDate } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { CommonState } from '../../defs/consts/states';
import { copyTypeKey } from '../../defs/enums/fights';
import { vipRightTypeKey } from '../../defs/enums/player';
import { calGuildCopyCd } from '../../defs/formulas';
import { cmdID } from '../../defs/models/copyEntity';
import { prop_GuildEntity } from '../../defs/models/guildEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { findItems, getItemById, type Row } from '../../defs/tables/access';
import {
  c_vip_guildFbCount,
  cfg_c_game,
  cfg_c_vip,
  cfg_t_guildCopy,
  cfg_t_guildCopyBoss,
  cfg_t_monster,
  t_guildCopy_award,
  t_guildCopy_id,
  t_guildCopy_openLvl,
  t_guildCopy_section,
  t_guildCopyBoss_award,
  t_guildCopyBoss_lastShotAward,
} from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code } from '../../defs/tables/rowIds';
import { createRewardItems, type RewardItem } from '../../rules/item/rewards';
import { DAY, equalsDay, SECOND } from '../../rules/time/serverDays';
import type { Lists } from '../guild/GuildPersonal';
import type { Done } from '../guild/records';
import { confirm, confirmPaid } from '../confirm';
import { player } from '../player';
import type { CopyEntity } from './CopyEntity';

/**
 * The boss must belong to the chapter, because his state is judged against that chapter's current
 * boss alone.
 */
export interface GuildFight {
  chapterId: number;
  bossId: number;
}

export interface ChapterProgress {
  copyCfg: Row<'t_guildCopy'>;
  /**
   * Fallen bosses, from 0 up to copyLen.
   */
  completeNum: number;
  copyLen: number;
}

export interface GuildChapter extends ChapterProgress {
  chapterId: number;
  rewards: RewardItem[];
  resetCd: number;
  isOpen: boolean;
}

export interface GuildBoss {
  bossId: number;
  monsterCfg: Row<'t_monster'>;
}

const guild = () => Game.getEntity('guildEntity');

function settings(): { resetDays: number; waves: number; maxCd: number } {
  // The row must exist, but a missing cell becomes 0. With waves at 0 each boss would count as
  // beaten from the start.
  const { 1: resetDays = 0, 2: waves = 0, 3: maxCd = 0 } = getItemById(cfg_c_game, id_c_game.guildCopyCfg)!;
  return { resetDays, waves, maxCd };
}

const chapterRow = (chapterId: number): Row<'t_guildCopy'> => getItemById(cfg_t_guildCopy, chapterId)!;
const openLevelOf = (row: Row<'t_guildCopy'>): number => row[t_guildCopy_openLvl] ?? 0;
const bossOf = (bossId: number): GuildBoss => ({ bossId, monsterCfg: getItemById(cfg_t_monster, bossId)! });

function progressIn(copies: CopyEntity, chapterId: number): ChapterProgress {
  const copyCfg = chapterRow(chapterId);
  const [first, last] = copyCfg[t_guildCopy_section]!;
  // The ids of a section run from first to last without gaps. For 11 to 15 with 13 as the current
  // boss, 2 of 5 are done; when all have fallen the current id is 16, which gives 5 of 5.
  return { copyCfg, completeNum: copies.getCurBossId(chapterId) - first, copyLen: last - first + 1 };
}

function stateOf(copies: CopyEntity, { chapterId, bossId }: GuildFight): number {
  const current = copies.getCurBossId(chapterId);
  if (bossId === current) return CommonState.guild_copy_normal;
  // With 13 as the current boss, 12 is passed and 14 unreached. In a finished chapter the current
  // id lies beyond the last, so all of its bosses are passed.
  return bossId < current ? CommonState.guild_copy_passed : CommonState.guild_copy_unreached;
}

/** The seconds of rest as they were when the server last saved them. */
const storedCd = (copies: CopyEntity): number =>
  copies.getCopyProgress(copyTypeKey.guild)?.get<number>(dsConsts.CopyProgressEntity.pCopyId) ?? 0;

export class GuildCopies {
  /** Waves of a boss that the members have won. */
  getGuildProgress(bossId: number): number {
    // A boss without an entry in the guild's data has 0 won waves.
    return guild().get<Lists>(prop_GuildEntity.guildCopyData)?.[bossId]?.[0] ?? 0;
  }

  /** One beyond the last when all have fallen. */
  getCurBossId(this: CopyEntity, chapterId: number): number {
    const [first, last] = chapterRow(chapterId)[t_guildCopy_section]!;
    let bossId = first;
    // The search ends at the first boss who is short of waves, whatever stands behind him, so
    // bosses count as beaten strictly in order.
    while (bossId <= last && this.getGuildProgress(bossId) >= settings().waves) bossId++;
    return bossId;
  }

  /** Seconds until the guild may begin all chapters anew. */
  getResetCd(): number {
    // A guild without a reset time counts from 0, a moment so long past that no wait remains.
    const next = (guild().get<number>(prop_GuildEntity.resetTime) ?? 0) + settings().resetDays * DAY;
    // Times are in milliseconds and the result in whole seconds, rounded down: 90.7 seconds read
    // as 90, and less than one second already as 0.
    return Math.max(0, Math.trunc((next - newDate().getTime()) / SECOND));
  }

  /** Seconds of rest that are left. */
  getGuildCopyCd(this: CopyEntity): number {
    const since = this.getCopyProgress(copyTypeKey.guild)?.refreshTime;
    // Without a save time nothing has passed, and the stored rest stands in full.
    const passed = since ? Math.trunc((newDate().getTime() - since) / SECOND) : 0;
    // A stored rest of 600 with 200 seconds passed leaves 400. The inner limit keeps a save time
    // ahead of the clock from lengthening the rest, the outer one ends it at 0.
    return Math.max(0, storedCd(this) - Math.max(0, passed));
  }

  /** A rest that has grown to its ceiling must be waited out or bought off. */
  mustRest(this: CopyEntity): boolean {
    // The ceiling is compared with the stored rest, not with what is left. With a ceiling of 100,
    // a stored 100 of which 40 remain still holds the player back, while a stored 80 does not.
    return this.getGuildCopyCd() > 0 && storedCd(this) >= settings().maxCd;
  }

  /** Won fights against a boss that are left today. The server's count leaves out those of a card. */
  getGuildCopyCount(this: CopyEntity, bossId: number): number {
    const allowed = (right: number) => getItemById(cfg_c_vip, right)?.[c_vip_guildFbCount] ?? 0;
    const most = allowed(player().getWeekCardRight());
    const { refreshTime, timesPerDay } = this.getCopyProgress(copyTypeKey.guild) ?? {};
    // A count saved on an earlier day is void, so the full number for the player's right applies
    // again.
    const left = refreshTime && equalsDay(refreshTime) ? timesPerDay?.[bossId] : undefined;
    // The server counts down from the normal allowance, so the card's surplus is added. With 3
    // normally, 5 with the card and 1 left on the server, 1 + 5 - 3 gives 3.
    return left === undefined ? most : Number(left) + most - allowed(vipRightTypeKey.normal);
  }
  /** The how manyth purchase of today the next one is. */
  getBuyGuildCopyCount(this: CopyEntity): number {
    // After 2 purchases today this is 3, and before the first it is 1.
    return (this.getCopyProgress(copyTypeKey.guild)?.boughtToday(copyTypeKey.guild) ?? 0) + 1;
  }

  isCurrentGuildBoss(this: CopyEntity, fight: GuildFight): boolean {
    return stateOf(this, fight) === CommonState.guild_copy_normal;
  }

  getGuildCopyChapterList(this: CopyEntity): GuildChapter[] {
    // The filter lets every row through, so closed chapters are listed too and isOpen tells them
    // apart. The time until the reset belongs to the guild and is the same for each chapter.
    return findItems(cfg_t_guildCopy, () => true).map((row) => ({
      ...progressIn(this, row[t_guildCopy_id]),
      chapterId: row[t_guildCopy_id],
      rewards: createRewardItems(row[t_guildCopy_award]),
      resetCd: this.getResetCd(),
      isOpen: openLevelOf(row) <= guild().getLvl(),
    }));
  }

  getGuildCopyBossList(this: CopyEntity, chapterId: number) {
    const progress = progressIn(this, chapterId);
    const [first] = progress.copyCfg[t_guildCopy_section]!;
    // Both forms of the rest are handed out: cdTime falls with the clock, while leftTime is the
    // value last saved.
    return {
      ...progress,
      curBossId: this.getCurBossId(chapterId),
      bossList: Array.from({ length: progress.copyLen }, (_, n) => bossOf(first + n)),
      cdTime: this.getGuildCopyCd(),
      maxCd: settings().maxCd,
      leftTime: storedCd(this),
    };
  }

  getGuildCopyBossInfo(this: CopyEntity, chapterId: number, bossId: number) {
    const row = getItemById(cfg_t_guildCopyBoss, bossId)!;
    const { waves } = settings();
    // With 10 waves to a boss and 4 of them won, leftWave is 6.
    return {
      ...bossOf(bossId),
      leftWave: waves - this.getGuildProgress(bossId),
      maxWave: waves,
      passReward: createRewardItems(row[t_guildCopyBoss_lastShotAward]),
      killReward: createRewardItems(row[t_guildCopyBoss_award]),
      state: stateOf(this, { chapterId, bossId }),
    };
  }

  getMaxOpenGuildCopyCfg(guildLevel: number): Row<'t_guildCopy'> | null {
    const open = findItems(cfg_t_guildCopy, (row) => openLevelOf(row) <= guildLevel);
    // The rows are sorted upward by level and the last is taken; among equal levels the later row
    // wins, since sorting is stable. A guild below all the levels gets null.
    return open.sort((a, b) => openLevelOf(a) - openLevelOf(b)).at(-1) ?? null;
  }

  /**
   * The guild's level plays no part here; checkGuildCopyChapter tests it before calling this.
   */
  checkGuildCopyBoss(this: CopyEntity, chapterId: number, bossId: number): boolean {
    const isCurrent = this.isCurrentGuildBoss({ chapterId, bossId });
    return !this.mustRest() && isCurrent && this.getGuildCopyCount(bossId) > 0;
  }

  checkGuildCopyChapter(this: CopyEntity, chapterId: number): boolean {
    const { copyCfg, completeNum, copyLen } = progressIn(this, chapterId);
    // A finished chapter must drop out here. Its current id lies one beyond the last boss, and
    // stateOf would take that id for a boss who can be fought.
    const isOpen = openLevelOf(copyCfg) <= guild().getLvl() && completeNum < copyLen;
    return isOpen && this.checkGuildCopyBoss(chapterId, this.getCurBossId(chapterId));
  }
}

/** The guild's dungeon: chapters of bosses whom the members wear down together. */
export const guildCopies = {
  values: {
    cp_guildCopyChapterList: (copies: CopyEntity): { chapterList: GuildChapter[]; position: number } => ({
      chapterList: copies.getGuildCopyChapterList(),
      position: guild().getPosition(),
    }),

    cp_guildCopyBossList: (copies: CopyEntity, { chapterId }: { chapterId: number }) =>
      copies.getGuildCopyBossList(chapterId),
    cp_guildCopyBossInfo: (copies: CopyEntity, { chapterId, bossId }: GuildFight) =>
      copies.getGuildCopyBossInfo(chapterId, bossId),
  },

  commands: {
    [cmdID.guildStart]: (copies: CopyEntity, fight: GuildFight) => {
      if (copies.getGuildCopyCd() > 0 && storedCd(copies) > settings().maxCd)
        copies.refuse(cmdID.guildStart, code.cding);
      else copies.ask(cmdID.guildStart, 'a_copy_guildStart', fight);
    },
    [cmdID.guildEnd]: (copies: CopyEntity, result: GuildFight & { isWin: boolean; fightData: PlainRecord }) =>
      copies.ask(cmdID.guildEnd, 'a_copy_guildEnd', result),
    // The request is made in the callback given to confirm, not when the command arrives.
    [cmdID.guildCopyReset]: (copies: CopyEntity) =>
      confirm(copies, code.resetCopy, [], () => copies.ask(cmdID.guildCopyReset, 'a_copy_guildCopyReset')),

    [cmdID.clearGuildCopy]: (copies: CopyEntity, boss: { bossId: number }) => {
      // With no rest left there is nothing to buy off, so the command ends without a question.
      if (copies.getGuildCopyCd() === 0) return;
      // The price is passed as a function, so it follows the rest that is left at the moment it is
      // worked out.
      confirmPaid(
        copies,
        code.buyTime,
        () => [calGuildCopyCd(copies.getGuildCopyCd())],
        () => copies.buy(cmdID.clearGuildCopy, 'a_copy_clearGuildCopy', boss),
      );
    },
  },

  answers: {
    // The start brings no progress to store, so the answer is a bare sign that it went through.
    [cmdID.guildStart]: (): Done => ({ done: true }),
    // An answer without content is treated as an empty record.
    [cmdID.guildEnd]: (copies: CopyEntity, result: PlainRecord = {}): PlainRecord => {
      copies.updateCopyProgressEx(result);
      return result;
    },
    // The answer hands on no data of its own; the chapter list is published again in its place.
    [cmdID.guildCopyReset]: (copies: CopyEntity): void => copies.publish('cp_guildCopyChapterList'),
    [cmdID.clearGuildCopy]: (copies: CopyEntity, progress: PlainRecord = {}): PlainRecord => {
      copies.updateCopyProgress(progress);
      return progress;
    },
  },
} satisfies Feature<'copyEntity'>;
