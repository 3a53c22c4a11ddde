import type { MailType } from '../../../src/defs/enums/mail';
import type { Pairs } from '../../../src/defs/tables/cells';
import { isNeighbour } from '../../players/neighbours';
import type { Action } from '../../services/Action';
import { type Gift, letterWith, postMail } from '../mail/mails';

/** What an event gives to some players. */
export interface Reward {
  to: Iterable<number>;
  type: MailType;
  goods: Pairs | undefined;
  args?: readonly unknown[];
}

/** Right after the action everybody gets one letter with all that is for him. Neighbours read no mail. */
export function mailTo(action: Action, rewards: readonly Reward[]): void {
  const gifts = new Map<number, Gift[]>();
  for (const { to, goods, ...reason } of rewards) {
    if (goods?.length) for (const id of to) gifts.set(id, [...(gifts.get(id) ?? []), { ...reason, goods }]);
  }
  const readers = [...gifts.keys()].flatMap((id) => action.players.get(id) ?? []);
  action.afterwards(
    readers.filter((one) => !isNeighbour(one)),
    (call) => postMail(call, letterWith(gifts.get(call.player.id)!)),
  );
}
