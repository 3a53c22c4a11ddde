import { parameters, rowOf } from '../../content/data';
import { smeltOf } from '../../content/spoils';
import { bagTypeKey } from '../../src/defs/enums/items';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { allowedToday } from './copyEntries';
import { isPiece } from './goods';
import type { Goods, Player } from './Player';

const user = dsConsts.UserEntity;

/** Pieces that still go into the player's bag. */
function roomForPieces(owner: Player, now: number): number {
  const { user: player } = owner;
  const [cells = 0, row = 0] = parameters[39] ?? [];
  const carried = Object.values(player[user.equipBag]).filter(
    ([template, , , worn]) => !worn && rowOf('t_item', template)?.bagTag !== bagTypeKey.spirit,
  ).length;
  return cells + player[user.equipBagBuyCount] * row + allowedToday(owner, 'addEquipBag', now) - carried;
}

/** Gives what was found on the way. Pieces that nobody can carry any more are smelted on the spot. */
export function giveFinds(player: Player, goods: Goods, now: number): void {
  let room = roomForPieces(player, now);
  player.give(goods.flatMap(([id, count]) => (isPiece(id) && room-- <= 0 ? smeltOf(id) : [[id, count]])));
}
