import type { MailType } from '../../../src/defs/enums/mail';
import type { Pairs } from '../../../src/defs/tables/cells';
import { isNeighbour } from '../../players/neighbours';
import type { Action } from '../../services/Action';
import { postMail } from '../mail/mails';

/** The same reward for each of some players. Neighbours read no mail. */
export function mailTo(
  action: Action,
  ids: Iterable<number>,
  type: MailType,
  goods: Pairs | undefined,
  ...args: unknown[]
): void {
  if (!goods) return;
  for (const id of ids) {
    const player = action.players.get(id);
    if (!player || isNeighbour(player)) continue;
    postMail(action.callOf(player), {
      type,
      args,
      items: Object.fromEntries(goods.map(([item, count]) => [item, count])),
    });
  }
}
