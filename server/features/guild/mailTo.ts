import type { MailType } from '../../../src/defs/enums/mail';
import type { Pairs } from '../../../src/defs/tables/cells';
import { isNeighbour } from '../../players/neighbours';
import type { Action } from '../../services/Action';
import { postMail } from '../mail/mails';

/** The same reward for each of some players, right after the action. Neighbours read no mail. */
export function mailTo(
  action: Action,
  ids: Iterable<number>,
  type: MailType,
  goods: Pairs | undefined,
  ...args: unknown[]
): void {
  if (!goods) return;
  const items = Object.fromEntries(goods.map(([item, count]) => [item, count]));
  const readers = [...ids].flatMap((id) => action.players.get(id) ?? []).filter((one) => !isNeighbour(one));
  action.afterwards(readers, (call) => postMail(call, { type, args, items: { ...items } }));
}
