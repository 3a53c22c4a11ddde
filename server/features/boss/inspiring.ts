import { spItemIdKey as item } from '../../../src/defs/enums/items';
import type { FightRoom } from '../../rooms/FightRoom';
import type { Member } from '../../rooms/Member';
import { refuse } from '../../services/refuse';
import { settings } from './entries';

const PRICE = settings[10]!;
const MOST = settings[17]!;

/** Sells one more inspire for this fight. The client raises the damage that it reports by it. */
export function inspire(room: FightRoom, member: Member): void {
  const tally = room.ranks.of(member);
  if (!room.boss) refuse('unableToInspire');
  if (tally.inspire >= MOST) refuse('inspireMax');
  room.game.actFor(member.player, ({ player }) => player.pay([[item.diamond, PRICE]]));
  tally.inspire++;
}
