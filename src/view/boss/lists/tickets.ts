import type { Ticket } from '../../../model/user/tickets';
import { raiseGainWay } from '../../../rules/item/raiseGainWay';
import type { RewardItem } from '../../../rules/item/rewards';
import type { CardData } from './BossCard';

/** A boss whose fight costs a free entry or a ticket. */
export interface TicketBoss extends CardData {
  userId: number;
  numInfo: Ticket;
  ticketCfg: RewardItem;
  /** Leads into the guided fight of its kind. */
  isGuide?: boolean;
}

export const entriesOf = ({ numInfo, ticketCfg }: TicketBoss): number =>
  Math.max(0, numInfo[0]) + (ticketCfg.num ?? 0);

/** Whether the player can pay; if not, he is shown the way to a ticket. */
export function checkEntry(boss: TicketBoss): boolean {
  if (entriesOf(boss) > 0) return true;
  raiseGainWay(boss.ticketCfg.id);
  return false;
}
