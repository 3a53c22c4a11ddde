import type { PlainRecord } from '../../core/base/values';
import type { Feature, Later } from '../../core/model/Feature';
import type { CopyType } from '../../defs/enums/fights';
import { cmdID } from '../../defs/models/copyEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById } from '../../defs/tables/access';
import type { Counts } from '../../defs/tables/cells';
import { cfg_t_item } from '../../defs/tables/columns';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { addNeedItems, type NeedItem } from '../../defs/util/items';
import { getCopyType } from '../../defs/util/rowReaders';
import { createRewardItems, type RewardItem } from '../../rules/item/rewards';
import { DAILY_ENTRIES } from '../../rules/copies';
import type { CopyEntity } from './CopyEntity';
import { player } from '../player';
import { ListType } from './lists';

const result = dsConsts.ExCopyProgress;

export interface SweepResult {
  rewards: RewardItem[];
  wipeCount: number;
}

/** What was won, or what is missing for it; then the server was not asked. */
export type SweepAnswer = SweepResult | { noCopyTimes: 1 } | { noItem: 1; itemId: number; buyNum: number };

/** What the player chooses the number of sweeps by. */
export interface SweepChoice {
  leftTimes: number;
  /** At most one, by its id. */
  ticket: Record<number, NeedItem>;
}

export interface NextSweep {
  /** In diamonds. */
  cost: number;
  /** 0 while it is offered. */
  state: 0 | 1;
}

const typeOf = (copyId: number): CopyType => getCopyType(copyId) as CopyType;

interface SweepOrder {
  copyId: number;
  num: number;
  /** Taps in a row all count, and what follows the purchase of an entry is no second tap. */
  isAgain?: boolean;
}

/** One ticket is enough to send the request, whatever the number of sweeps. */
function lacking(copies: CopyEntity, copyId: number): SweepAnswer | undefined {
  const type = typeOf(copyId);
  if (DAILY_ENTRIES[type] && copies.getCopyCount(copyId) < 1) return { noCopyTimes: 1 };
  const [itemId, count] = copies.getTicket(type);
  const buyNum = count && count - player().getItemNum(itemId);
  return buyNum > 0 ? { noItem: 1, itemId, buyNum } : undefined;
}

/** Copies that were won well enough give their loot without a fight. */
export const sweeps = {
  commands: {
    [cmdID.copyWipe]: (copies: CopyEntity, { copyId, num, isAgain = false }: SweepOrder) => {
      const progress = copies.getCopyProgressById(copyId);
      if (!progress) return;
      if (!progress.canSweep(copyId)) {
        copies.error(id_c_msgCode.notPerfect);
        return;
      }
      const answer = lacking(copies, copyId);
      if (answer) return answer;
      if (isAgain) copies.ask(cmdID.copyWipe, 'a_copy_copyWipe', { copyId, num });
      else copies.buy(cmdID.copyWipe, 'a_copy_copyWipe', { copyId, num });
    },
  },

  answers: {
    [cmdID.copyWipe]: (copies: CopyEntity, answer: PlainRecord = {}): Later<SweepResult> => {
      copies.updateCopyProgressEx(answer);
      const rewards = [result.items, result.exItems].flatMap((field) =>
        createRewardItems(answer[field] as Counts | undefined),
      );
      const wipeCount = (answer[result.wipeCount] as number | undefined) ?? 0;
      copies.notifyCmd(cmdID.copyWipe, { rewards, wipeCount });
      copies.publish('cp_getCopyList', { type: ListType.vip });
    },
  },

  values: {
    cp_copySweep: (copies: CopyEntity, { copyId }: { copyId?: number }): SweepChoice | undefined => {
      if (!copyId) return undefined;
      const ticket: SweepChoice['ticket'] = {};
      const itemId = copies.getTicketIdByCopyType(typeOf(copyId)) ?? 0;
      const row = getItemById(cfg_t_item, itemId);
      if (row) addNeedItems(ticket, itemId, 1, row, player().getItemNum(itemId));
      return { leftTimes: copies.getCopyCount(copyId), ticket };
    },

    cp_copySweepAgain: (copies: CopyEntity, { copyId }: { copyId?: number }): NextSweep | undefined => {
      if (!copyId) return undefined;
      if (copies.getCopyCount(copyId) > 0) return { cost: 0, state: 0 };
      const isSoldOut = copies.getBuyCopyCount(copyId) >= copies.getBuyCopyCountLimit(copyId);
      // Without a week card the button stays, so that its refusal can advertise the card.
      const state = isSoldOut && player().isWeekUser() ? 1 : 0;
      return { cost: copies.getBuyCopyCountPrice(typeOf(copyId)), state };
    },
  },
} satisfies Feature<'copyEntity'>;
