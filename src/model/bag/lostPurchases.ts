import { Game } from '../../core/app/Game';
import type { WsClient } from '../../core/net/WsClient';
import { spItemIdKey } from '../../defs/enums/items';
import { cmdID as accountCommand } from '../../defs/models/accountEntity';
import type { Counts } from '../../defs/tables/cells';
import type { BagEntity } from './BagEntity';
import { showRewards } from './updates';

interface Belongings {
  counts: Counts;
  pieces: ReadonlySet<string>;
}

const belongingsOf = ({ bag, user, equips }: BagEntity): Belongings => ({
  counts: { ...bag, [spItemIdKey.diamond]: user.getItemNum(spItemIdKey.diamond) },
  pieces: new Set(Object.keys(equips.equipBag)),
});

function gainsSince({ counts, pieces }: Belongings, bag: BagEntity): Counts {
  const gains: Record<string, number> = {};
  for (const [id, count] of Object.entries(belongingsOf(bag).counts)) {
    const gain = count - (counts[id as unknown as number] ?? 0);
    if (gain > 0) gains[id] = gain;
  }
  for (const [id, [itemId]] of Object.entries(bag.equips.equipBag))
    if (!pieces.has(id)) gains[itemId] = (gains[itemId] ?? 0) + 1;
  return gains;
}

/**
 * The server may have granted a purchase or a draw whose answer the lost link took along. The player is then shown what
 * he has more than before, when he is back.
 */
export class LostPurchases {
  /** What the player had when the link was lost. */
  before: Belongings | undefined = undefined;

  onLost(this: BagEntity, _client: WsClient, _command: string, isPurchase = false): void {
    if (!isPurchase || this.before) return;
    this.before = belongingsOf(this);
    Game.getEntity('accountEntity').once(accountCommand.enterGameOk, this.onReturn, this);
  }

  onReturn(this: BagEntity): void {
    const gains = gainsSince(this.before!, this);
    this.before = undefined;
    if (Object.keys(gains).length > 0) showRewards(this, gains);
  }
}
