import { parameters, rowOf } from '../../content/data';
import { scoreOf, smeltOf } from '../../content/spoils';
import { LEAST_ROOM } from '../../src/defs/consts/bag';
import { bagTypeKey } from '../../src/defs/enums/items';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../src/defs/tables/rowIds';
import { allowedToday } from './copyEntries';
import { jobOf } from './heroOf';
import type { Goods, Player } from './Player';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;

/** All cells of the player's bag, and those that are free. */
function cellsOf(owner: Player, now: number): { all: number; free: number } {
  const { user: player } = owner;
  const [cells = 0, row = 0] = parameters[id_c_game.equipBagCfg] ?? [];
  const carried = Object.values(player[user.equipBag]).filter(
    ([template, , , worn]) => !worn && rowOf('t_item', template)?.bagTag !== bagTypeKey.spirit,
  ).length;
  const all = cells + player[user.equipBagBuyCount] * row + allowedToday(owner, 'addEquipBag', now);
  return { all, free: all - carried };
}

/** Whether one of the heroes wears nothing as good in its place. */
function isBetter({ user: { [user.equipBag]: pieces }, state }: Player, template: number): boolean {
  const { job, type } = rowOf('t_itemEquip', template)!;
  return state.heroes.some((one) => {
    if (jobOf(one) !== job) return false;
    const worn = Object.values(one[hero.equipData]).flatMap((id) => pieces[id]?.[0] ?? []);
    const rivals = worn.filter((id) => rowOf('t_itemEquip', id)?.type === type);
    return rivals.length === 0 || rivals.some((id) => scoreOf(id) < scoreOf(template));
  });
}

/** How many cells must be free for a piece. Fights need `LEAST_ROOM`, so ordinary finds leave it. */
function roomFor(player: Player, template: number, cells: number): number {
  const { isSacred, isUp } = rowOf('t_itemEquip', template)!;
  if (isSacred || isUp) return 1;
  return isBetter(player, template) ? LEAST_ROOM + 1 : cells / 2 + 1;
}

/**
 * Gives what was found on the way. Once half of the bag is full, pieces that are no better than the worn ones are
 * smelted on the spot, so that an evening in the field keeps nobody from a boss. Answers what has really come.
 */
export function giveFinds(player: Player, goods: Goods, now: number): Goods {
  const cells = cellsOf(player, now);
  let { free } = cells;
  const found: [item: number, count: number][] = [];
  for (const [id, count] of goods) {
    // Spirit weapons take no room.
    if (!rowOf('t_itemEquip', id)) found.push([id, count]);
    else
      for (let i = 0; i < count; i++) {
        if (free < roomFor(player, id, cells.all)) found.push(...smeltOf(id));
        else {
          found.push([id, 1]);
          free--;
        }
      }
  }
  player.give(found);
  return found;
}
