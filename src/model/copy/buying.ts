import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import type { CopyType } from '../../defs/enums/fights';
import { cmdID } from '../../defs/models/copyEntity';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { getCopyType } from '../../defs/util/rowReaders';
import { isVipCopy } from '../../rules/copies';
import type { CopyEntity } from './CopyEntity';
import { confirmPaid } from '../confirm';
import { player } from '../player';

const typeOf = (copyId: number): CopyType => getCopyType(copyId) as CopyType;

/** The message code that was shown because the player has bought all of today's entries. */
function soldOut(copies: CopyEntity, copyId: number): number | undefined {
  if (copies.getBuyCopyCount(copyId) < copies.getBuyCopyCountLimit(copyId)) return undefined;
  const refusal = player().isWeekUser() ? code.copymonthlimit : code.copylimit;
  copies.error(refusal);
  return refusal;
}

function buy(copies: CopyEntity, copyId: number): void {
  const type = typeOf(copyId);
  if (player().getDiamond() < copies.getBuyCopyCountPrice(type)) copies.error(code.noDiamond);
  else copies.buy(cmdID.buyCopyCount, 'a_copy_buyCopyCount', { type, copyId });
}

/** Asks the player whether he buys one more entry for today. Returns the code of the message shown. */
export function offerEntry(copies: CopyEntity, copyId: number, question: number): number {
  const refusal = soldOut(copies, copyId);
  if (refusal !== undefined) return refusal;
  confirmPaid(
    copies,
    question,
    () => [
      copies.getBuyCopyCountPrice(typeOf(copyId)),
      copies.getBuyCopyCount(copyId),
      copies.getBuyCopyCountLimit(copyId),
    ],
    () => buy(copies, copyId),
  );
  return question;
}

/** Entries beyond the free ones of a day. */
export const buying = {
  commands: {
    /** The button of a VIP copy names the price, so nobody is asked again. */
    [cmdID.buyCopyCount]: (copies: CopyEntity, { copyId }: { copyId: number }) => {
      if (!isVipCopy(typeOf(copyId))) offerEntry(copies, copyId, code.buyCopyTimes);
      else if (soldOut(copies, copyId) === undefined) buy(copies, copyId);
    },
  },

  answers: {
    [cmdID.buyCopyCount]: (copies: CopyEntity, result: PlainRecord = {}) => {
      copies.updateCopyProgressEx(result);
      return result;
    },
  },
} satisfies Feature<'copyEntity'>;
