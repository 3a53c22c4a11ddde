import { parameters, rowOf } from '../../content/data';
import { scoreOf, smeltOf } from '../../content/spoils';
import { LEAST_ROOM } from '../../src/defs/consts/bag';
import { bagTypeKey } from '../../src/defs/enums/items';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { id_c_game } from '../../src/defs/tables/rowIds';
import { getEquipTypeByPart } from '../../src/defs/util/equipSlots';
import { allowedToday } from './copyEntries';
import { jobOf } from './heroOf';
import type { Goods, Player } from './Player';
import type { Piece } from './records';
import { GENERAL_PARTS, mayWear, pieceIn } from './worn';

const user = dsConsts.UserEntity;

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

const levelOf = (template: number): number => rowOf('t_item', template)!.level ?? 0;

/** Whether two pieces are of one kind for one job. */
export function isAlike(one: number, other: number): boolean {
  const [a, b] = [rowOf('t_itemEquip', one), rowOf('t_itemEquip', other)];
  return a !== undefined && b !== undefined && a.job === b.job && a.type === b.type;
}

/**
 * Whether one of the heroes has a place for it and nothing as good to fill that, worn or in the bag. Pieces that are
 * still too high for the player fill no place, except where the find is as high.
 */
function isBetter(player: Player, template: number): boolean {
  const { job, type } = rowOf('t_itemEquip', template)!;
  const score = scoreOf(template);
  const isAsGood = ([other]: Piece): boolean => scoreOf(other) >= score;
  const waiting = Object.values(player.user[user.equipBag]).filter((piece) => {
    const [other, , , isWorn] = piece;
    if (isWorn || !isAlike(template, other) || !isAsGood(piece)) return false;
    return mayWear(player, other) || levelOf(other) <= levelOf(template);
  });
  return player.state.heroes.some((one) => {
    if (jobOf(one) !== job) return false;
    const places = GENERAL_PARTS.filter((part) => {
      const worn = pieceIn(player, one, part);
      return getEquipTypeByPart(part) === type && !(worn && isAsGood(worn));
    });
    return waiting.length < places.length;
  });
}

/**
 * Fights need `LEAST_ROOM`, so finds leave it. Where there is less anyway, what is better still comes: it cannot be
 * much, for each piece has to beat those before it.
 */
function hasRoom(player: Player, template: number, free: number, cells: number): boolean {
  const { isSacred, isUp } = rowOf('t_itemEquip', template)!;
  if (isSacred || isUp) return free > 0;
  return isBetter(player, template) ? free !== LEAST_ROOM : free > cells / 2;
}

/**
 * Gives what was found on the way. Once half of the bag is full, pieces that are no better than what the heroes
 * have are smelted on the spot, so that an evening in the field keeps nobody from a boss. Answers what has really come.
 */
export function giveFinds(player: Player, goods: Goods, now: number): Goods {
  const cells = cellsOf(player, now);
  let { free } = cells;
  const found: [item: number, count: number][] = [];
  // At once, since each piece is measured by those before it.
  const give = (...come: typeof found): void => {
    player.give(come);
    found.push(...come);
  };
  for (const [id, count] of goods) {
    // Spirit weapons take no room.
    if (!rowOf('t_itemEquip', id)) give([id, count]);
    else
      for (let i = 0; i < count; i++) {
        if (!hasRoom(player, id, free, cells.all)) give(...smeltOf(id));
        else {
          give([id, 1]);
          free--;
        }
      }
  }
  return found;
}
