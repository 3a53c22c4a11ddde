/*
 * Finds the next stage of the main story with an award to claim, shows that award and sends the
 * claim. The shared state is normalCopy.isPickAward: place 0 gives the stage after which the
 * search starts, and the place of a stage id tells whether its award was claimed. The normalAward
 * command checks a claim before it asks the server, and the answer is handed to
 * updateCopyProgressEx.
 */
import type { PlainRecord } from '../../core/base/values';
import { Game } from '../../core/app/Game';
import type { Feature } from '../../core/model/Feature';
import { copyTypeKey } from '../../defs/enums/fights';
import { itemTypeKey } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/copyEntity';
import { getItemById } from '../../defs/tables/access';
import { cfg_t_copy, cfg_t_item, t_copy_friend, t_item_type } from '../../defs/tables/columns';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getCopyType } from '../../defs/util/rowReaders';
import { FIRST_STAGE } from '../../rules/copies';
import { createRewardItems, type RewardItem } from '../../rules/item/rewards';
import { readGroups } from '../../rules/text/parameters';
import type { CopyEntity } from './CopyEntity';
import { player } from '../player';

/** A player who already owns this partner gets the other one instead. */
const TWICE = { owned: 101, instead: 116 };

export interface StageAward {
  /** Stages to win before it can be claimed. */
  len: number;
  awardCopyId: number;
  award: RewardItem[];
  heroId: number | null;
  petId: number | null;
}

export class StageAwards {
  /** The next stage whose award is still to be claimed, or 0. */
  getNextUnPickedId(this: CopyEntity): number {
    // A stored 0 falls back to FIRST_STAGE as well, which ?? would not do.
    const highest = this.normalCopy?.isPickAward[0] || FIRST_STAGE;
    for (let id = highest + 1; ; id++) {
      const copy = getItemById(cfg_t_copy, id);
      // Stage ids must run without gaps, since the first missing row ends the search.
      if (!copy) return 0;
      if (copy[t_copy_friend]) return id;
    }
  }

  /** Whether an award waits to be claimed. */
  checkNormalCopyReward(this: CopyEntity): boolean {
    const next = this.getNextUnPickedId();
    // The award stage itself must be won: with 5 next, a current stage of 5 is too early and 6 is
    // enough.
    return next > 0 && (this.getNormalCurCopyId() ?? 0) > next;
  }
}

const isPet = (item: number): boolean => getItemById(cfg_t_item, item)?.[t_item_type] === itemTypeKey.gift;

/** The award is a hero by his id, or a list of items. */
function readAward(text: string | number): Pick<StageAward, 'award' | 'heroId' | 'petId'> {
  if (String(text).includes(',')) {
    const items = readGroups(text);
    // Of several pets in the list, the last one is named.
    return {
      award: createRewardItems(items),
      heroId: null,
      petId: items.findLast(([id]) => isPet(id))?.[0] ?? null,
    };
  }
  const hero = Number(text);
  // Only hero 101 is swapped: if he is found among the owned ones the award becomes 116, otherwise
  // the id from the table stands.
  const isOwned = hero === TWICE.owned && Game.getEntity('heroManagerEntity').getSkinById(hero) !== undefined;
  return { award: [], heroId: isOwned ? TWICE.instead : hero, petId: null };
}

/** What some stages give beside their loot. */
export const stageAwards = {
  commands: {
    [cmdID.normalAward]: (copies: CopyEntity, { copyId }: { copyId: number }) => {
      if (getCopyType(copyId) !== copyTypeKey.normal) copies.error(id_c_msgCode.abnormalData);
      else if ((copies.getNormalCurCopyId() ?? 0) <= copyId) copies.error(id_c_msgCode.bossNotPass);
      else if (copies.normalCopy?.isPickAward[copyId]) copies.error(id_c_msgCode.hasReceivedReward);
      else copies.ask(cmdID.normalAward, 'a_copy_normalAward', { copyId });
    },
  },

  answers: {
    [cmdID.normalAward]: (copies: CopyEntity, result: PlainRecord = {}) => {
      copies.updateCopyProgressEx(result);
      return { success: true };
    },
  },

  values: {
    cp_normal_reward: (copies: CopyEntity): StageAward | { showGuide: true } | null => {
      if (player().isBeforeLastForceGuide()) return { showGuide: true };
      const awardCopyId = copies.getNextUnPickedId();
      if (awardCopyId === 0) return null;
      const current = copies.getNormalCurCopyId() ?? FIRST_STAGE;
      // Both marks hold because getNextUnPickedId returns an id other than 0 only for a row that
      // has this column filled.
      const text = getItemById(cfg_t_copy, awardCopyId)![t_copy_friend]!;
      // The award stage counts too: with the award on 10, a player on 7 has 4 stages to win, on 10
      // still 1, and on 11 none.
      return { len: current > awardCopyId ? 0 : awardCopyId - current + 1, awardCopyId, ...readAward(text) };
    },
  },
} satisfies Feature<'copyEntity'>;
