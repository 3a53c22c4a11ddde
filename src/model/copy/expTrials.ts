/*
 * Joins the cards of the experience trials with the player's stars, entries and tickets, and
 * answers whether a trial can be fought. getExpCopyInfo is the base on which the list, the outside
 * shape, the fight check and the loot value are all built, so a change to it reaches each of them.
 * The one command buys a ticket for diamonds.
 */
import { Game } from '../../core/app/Game';
import type { Feature } from '../../core/model/Feature';
import { copyTypeKey } from '../../defs/enums/fights';
import { spItemIdKey as item } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/copyEntity';
import { getItemById } from '../../defs/tables/access';
import {
  cfg_t_item,
  t_copy_lootDisplay,
  t_item_price,
  t_monster_displayID,
  t_monster_userExp,
} from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import type { NeedItem } from '../../defs/util/items';
import type { RewardItem } from '../../rules/item/rewards';
import { needMap } from '../hero/steps';
import { player } from '../player';
import { type CopyCard, copyCard, hasTicket, lootShownBy, trialIds } from './copyCards';
import type { CopyEntity } from './CopyEntity';

export interface ExpCopy extends CopyCard {
  lootList: RewardItem[];
  ticketInfo: Record<number, NeedItem>;
  /** Fights left today. */
  leftNum: number;
  starNum: number;
}

/** The experience trials, which open with the heroes' runes. */
export class ExpTrials {
  getExpCopyInfo(this: CopyEntity, copyId: number): ExpCopy {
    const card = copyCard(copyId);
    return {
      ...card,
      lootList: lootShownBy(card.copyCfg[t_copy_lootDisplay]),
      ticketInfo: needMap([[item.realmTessera, 1]]),
      leftNum: this.getCopyCount(copyId),
      starNum: this.getCopyProgress(copyTypeKey.state)?.getCopyStartNum(copyId) ?? 0,
    };
  }

  /** The same in the shape that outside code knows. */
  getStateCopyInfoById(this: CopyEntity, copyId: number) {
    const { copyCfg, monsterCfg, openData, lootList, ticketInfo, leftNum, starNum } =
      this.getExpCopyInfo(copyId);
    // Beyond the new field names, only the loot changes its form: an object with itemCfg and num
    // becomes a pair.
    return {
      copyInfo: copyCfg,
      copyStar: starNum,
      copyBoss: monsterCfg[t_monster_displayID],
      expGet: monsterCfg[t_monster_userExp],
      leftTimes: leftNum,
      openData,
      lootList: lootList.map(({ itemCfg, num }) => [itemCfg, num] as const),
      ticket: ticketInfo,
    };
  }

  /** The next one to open, then the open ones from the hardest. */
  getExpCopyList(this: CopyEntity): ExpCopy[] {
    const list: ExpCopy[] = [];
    // This relies on trialIds giving the trials in the order in which they open. With A and B open
    // and C and D closed, the result is C, B, A; when all are open, no closed one leads the list.
    for (const copyId of trialIds(copyTypeKey.state)) {
      list.unshift(this.getExpCopyInfo(copyId));
      // The test comes after the insertion, so the first closed trial is still included and those
      // behind it are left out.
      if (!list[0].openData.isOpen) break;
    }
    return list;
  }

  checkExpCopyRune(copyId: number): boolean {
    // The runes count only while the trial is closed; for an open one the hero manager is not
    // asked.
    return !copyCard(copyId).openData.isOpen && Game.getEntity('heroManagerEntity').checkHighestRuneUp();
  }

  checkExpCopyFight(this: CopyEntity, copyId: number): boolean {
    const { openData, leftNum, ticketInfo } = this.getExpCopyInfo(copyId);
    // All three are needed: an open trial, an entry left today and the ticket in the bag.
    return openData.isOpen && leftNum > 0 && hasTicket(ticketInfo);
  }
}

export const expTrials = {
  values: {
    cp_expCopyList: (copies: CopyEntity) => ({
      copyList: copies.getExpCopyList(),
      ticketNum: player().getItemNum(item.realmTessera),
    }),
    cp_expCopyLoot: (copies: CopyEntity, { copyId }: { copyId: number }) => copies.getExpCopyInfo(copyId),
  },
  commands: {
    [cmdID.buyRealmTessera]: (copies: CopyEntity) => {
      const price = getItemById(cfg_t_item, item.realmTessera)?.[t_item_price] ?? 0;
      // Having exactly the price is enough. A missing price reads as 0, so the purchase is then
      // still requested.
      if (player().getDiamond() < price) copies.error(code.noDiamond);
      else copies.buy(cmdID.buyRealmTessera, 'a_copy_buyRealmTessera');
    },
  },
} satisfies Feature<'copyEntity'>;
