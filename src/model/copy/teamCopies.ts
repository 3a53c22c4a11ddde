/*
 * Lists the bosses of the cooperate kind and works out how far the player has come with them. The
 * bosses form a chain through c_bossOther_nextCopy, and the player's extra data holds the records
 * of fights by boss id. getTeamCopyList asks getCooperateCopyState about each boss and turns the
 * three answers into a button state and the readable parts of his story.
 */
import type { Time } from '../../core/base/serverClock';
import { CommonState } from '../../defs/consts/states';
import { copyTypeKey, type CopyType, fightTypeKey } from '../../defs/enums/fights';
import { userExDataKey as extra } from '../../defs/enums/player';
import * as Lang from '../../defs/lang';
import { findItems, getItemById, type Row } from '../../defs/tables/access';
import {
  c_bossOther_id,
  c_bossOther_nextCopy,
  c_bossOther_showItems,
  c_bossOther_type,
  cfg_c_bossOther,
  cfg_t_monster,
} from '../../defs/tables/columns';
import { getLang } from '../../defs/util/lang';
import { isInSameWeek } from '../../rules/time/serverDays';
import type { CopyEntity } from './CopyEntity';
import { player } from '../player';
import { type ShownLoot, shownLoot } from './vipCopies';

/** What the server keeps of a boss once he was fought: whether he was ever beaten, and when for the last time. */
type BossRecord = readonly [isBeaten?: unknown, unused?: unknown, last?: Time];

export interface TeamRow {
  type: CopyType;
  open: boolean;
  cond: string;
  bossInfo: Row<'c_bossOther'>;
  monsterInfo: Row<'t_monster'> | null;
  loot: ShownLoot[];
  state: number;
  /** How many parts of his story can be read. */
  tipId: 0 | 1 | 2;
}

const LOOTS_SHOWN = 4;

/**
 * A boss without a record, or with no time in it, does not count for this week.
 */
const isOfThisWeek = (record: BossRecord | undefined): boolean => !!record?.[2] && isInSameWeek(record[2]);

/**
 * The order of the table matters: the first row found is the boss who needs no predecessor.
 */
const bosses = (): Row<'c_bossOther'>[] =>
  findItems(cfg_c_bossOther, (boss) => boss[c_bossOther_type] === fightTypeKey.cooperate);

/** Bosses for several players, of whom each opens the way to the next for the rest of the week. */
export class TeamCopies {
  getAllCooperateBossId(): number[] {
    return bosses().map((boss) => boss[c_bossOther_id]);
  }

  getCooperateCopyState(bossId: number): [isUnlocked: boolean, isDone: boolean, isBeaten: boolean] {
    const records = player().getExData()[extra.CooperateCopyData] as
      Readonly<Record<number, BossRecord | undefined>> | undefined;
    const all = bosses();
    const isFirst = all[0]?.[c_bossOther_id] === bossId;
    if (!records) return [isFirst, false, false];
    const before = all.find((boss) => boss[c_bossOther_nextCopy] === bossId);
    // In a chain A, B, C a record of this week for A unlocks B, while C waits for one of B. In a
    // new week all but the first are locked again.
    const isUnlocked = isFirst || (before !== undefined && isOfThisWeek(records[before[c_bossOther_id]]));
    // The second answer lapses with the week, the third does not.
    return [isUnlocked, isOfThisWeek(records[bossId]), Boolean(records[bossId]?.[0])];
  }

  getTeamCopyList(this: CopyEntity): TeamRow[] {
    const type = copyTypeKey.cooperate;
    const { isOpen: open, need = 0 } = this.checkCopyOpen(type);
    const cond = getLang(Lang.teamCopyOpensAt, need);
    return bosses().map((bossInfo) => {
      // The id of a boss also finds his row in t_monster.
      const bossId = bossInfo[c_bossOther_id];
      const [isUnlocked, isDone, isBeaten] = this.getCooperateCopyState(bossId);
      const { copy_normal, copy_sweep, copy_fight } = CommonState;
      // A boss once beaten keeps his story readable even while he is locked, as long as the whole
      // kind is open.
      const hasStory = open && (isUnlocked || isBeaten);
      return {
        type,
        open,
        cond,
        bossInfo,
        monsterInfo: getItemById(cfg_t_monster, bossId),
        loot: shownLoot(bossInfo[c_bossOther_showItems]?.slice(0, LOOTS_SHOWN)),
        state: !open || !isUnlocked ? copy_normal : isDone ? copy_sweep : copy_fight,
        tipId: hasStory ? (isBeaten ? 2 : 1) : 0,
      };
    });
  }
}
