import { mailTypeKey } from '../../../src/defs/enums/mail';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { isNeighbour } from '../../players/neighbours';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import { daysLater } from '../../services/serverDay';
import type { Call } from '../Feature';
import { postMore } from '../mail/mails';
import { shared } from '../shared';

/** Of the periods that have ended while nobody was there, only so many are paid. */
const MOST_MISSED = 7;

const settlements = shared('settlement', () => ({ at: 0 }));

/**
 * Pays the rewards of a list once for each period that has ended on the caller's server. `since` is the beginning of
 * the present period. Call it before anything changes the list, so that the list is as it was when the period ended.
 */
export function settle(call: Call, list: string, since: number, days: number, pay: () => void): void {
  const key = `${list}-${call.player.user[dsConsts.UserEntity.serverId]}`;
  const last = settlements.find(call.game, key)?.at;
  if (last === since) return;
  settlements.change(call, key).at = since;
  // A period from the future, by a clock that was ahead, becomes the present one.
  const ended = Math.round((since - (last ?? since)) / daysLater(0, days));
  for (let period = 0; period < Math.min(ended, MOST_MISSED); period++) pay();
}

export interface RankReward {
  title: string;
  content: string;
  items: ById<number>;
}

/**
 * Mails each real player of a list what his place brings, right after the present action. An unread letter takes in
 * the rewards of other lists and days.
 */
export function mailRewards(
  call: Call,
  ranked: readonly Player[],
  rewardFor: (rank: number, player: Player) => RankReward | undefined,
): void {
  for (const [place, player] of ranked.entries()) {
    const reward = isNeighbour(player) ? undefined : rewardFor(place + 1, player);
    if (!reward) continue;
    const { title, content, items } = reward;
    call.afterwards([player], (own) =>
      postMore(own, {
        type: mailTypeKey.admin,
        fromName: '长老',
        title: '排名奖励',
        content: `${title}：${content}`,
        items,
      }),
    );
  }
}
