/*
 * Describes the gold trials and answers whether one can be fought or swept. goldRow joins a card
 * with the waves survived; the list and the detailed record both start from it, and canEnter
 * judges by the detailed record. The ticket shown there comes from getBoosCopyEnterCost, so a
 * replacement item counts whenever that method permits one.
 */
import type { Feature } from '../../core/model/Feature';
import { copyTypeKey } from '../../defs/enums/fights';
import { spItemIdKey as item } from '../../defs/enums/items';
import { userRefreshCountKey as counter } from '../../defs/enums/player';
import { getItemById } from '../../defs/tables/access';
import {
  cfg_c_game,
  cfg_t_monster,
  t_copy_lootDisplay,
  t_copy_randMonsters,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import type { NeedItem } from '../../defs/util/items';
import { MONSTERS_A_WAVE, wavesOf } from '../../rules/copies';
import type { RewardItem } from '../../rules/item/rewards';
import { readNumbers } from '../../rules/text/parameters';
import { needMap } from '../hero/steps';
import { player } from '../player';
import { type CopyCard, copyCard, hasTicket, lootShownBy, trialIds } from './copyCards';
import type { CopyEntity } from './CopyEntity';

/** Its monster is the one of the last wave. */
export interface GoldRow extends CopyCard {
  /** The most waves survived. */
  progress: number;
  waves: number;
}

/** Its monster is the goddess. */
export interface GoldCopy extends GoldRow {
  lootInfo: { lootPer: RewardItem[]; lootExtra: RewardItem[] };
  leftNum: number;
  ticketInfo: Record<number, NeedItem>;
  userLv: number;
}

function goldRow(copies: CopyEntity, copyId: number): GoldRow {
  const card = copyCard(copyId);
  // The field that holds stars for other kinds holds waves here; a trial without progress has 0.
  const progress = copies.getCopyProgress(copyTypeKey.hell)?.getCopyStartNum(copyId) ?? 0;
  return { ...card, progress, waves: wavesOf(card.copyCfg[t_copy_randMonsters]) };
}

function canEnter(copies: CopyEntity, copyId: number, isForSweep: boolean): boolean {
  const { openData, leftNum, progress, ticketInfo } = copies.getGoldCopyInfo(copyId);
  // The comparison with 0 binds first, so its outcome must equal isForSweep. With 3 waves survived
  // a sweep is possible and a fight is not; with 0 it is the other way round, so both checks are
  // never true at once.
  return openData.isOpen && leftNum > 0 && progress > 0 === isForSweep && hasTicket(ticketInfo);
}

/** The gold trials, in which the goddess is guarded against waves. */
export class GoldTrials {
  getGoldCopyList(this: CopyEntity): GoldRow[] {
    return trialIds(copyTypeKey.hell).map((copyId) => {
      const row = goldRow(this, copyId);
      // The monsters stand in one flat list, wave after wave, so counting back one wave's length
      // gives the first monster of the last wave. The list must hold at least one full wave, or
      // there is nothing to find.
      const last = row.copyCfg[t_copy_randMonsters]!.at(-MONSTERS_A_WAVE)!;
      return { ...row, monsterCfg: getItemById(cfg_t_monster, last)! };
    });
  }

  getGoldCopyInfo(this: CopyEntity, copyId: number): GoldCopy {
    const row = goldRow(this, copyId);
    // A single number serves for both kinds of loot, because the second falls back to the first: 7
    // alone shows loot 7 twice, while 7 and 8 show one each.
    const [ofWave, ofAll = ofWave] = readNumbers(row.copyCfg[t_copy_lootDisplay]);
    return {
      ...row,
      lootInfo: { lootPer: lootShownBy(ofWave), lootExtra: lootShownBy(ofAll) },
      leftNum: this.getCopyCount(copyId),
      ticketInfo: needMap([this.getBoosCopyEnterCost()]),
      userLv: player().getLvl(),
    };
  }

  checkGoldCopyFight(this: CopyEntity, copyId: number): boolean {
    return canEnter(this, copyId, false);
  }
  checkGoldCopySweep(this: CopyEntity, copyId: number): boolean {
    return canEnter(this, copyId, true);
  }
}

export const goldTrials = {
  values: {
    cp_goldCopyList: (copies: CopyEntity) => {
      // Picking cells by index also works on the empty object, which an array pattern would
      // reject. Without a row both are 0, and as a day's count is never below 0, no replacing is
      // possible then.
      const { 0: instead = 0, 1: uses = 0 } = getItemById(cfg_c_game, id_c_game.bossTesseraReplace) ?? {};
      return {
        copyList: copies.getGoldCopyList(),
        haveMoney: {
          ticketNum: player().getItemNum(item.bossTessera),
          fakeNum: player().getItemNum(item.bossTesseraReplace),
        },
        helpInfo: [instead, uses, player().getTodayCount(counter.bossTesseraReplace)],
      };
    },
    cp_goldCopyInfo: (copies: CopyEntity, { copyId }: { copyId: number }) => copies.getGoldCopyInfo(copyId),
  },
} satisfies Feature<'copyEntity'>;
