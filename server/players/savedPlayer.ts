import { rowsOf } from '../../content/data';
import { scoreOf } from '../../content/spoils';
import { isPlainObject } from '../../src/core/base/values';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { complete } from '../saves/complete';
import { idAbove } from '../saves/idAbove';
import { completeKeepsakes } from './keepsake';
import { newCopy, newHero, newPlayer } from './newPlayer';
import type { Piece, PlayerState } from './records';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const { copyType } = dsConsts.CopyProgressEntity;

const TOP_MAGIC = rowsOf('t_magicLvl').at(-1)!.id;

const NUMBERS = [user.accountId, user.serverId, user.createTime, user.lvl, user.gold, user.diamond];
const MAPS = [user.bag, user.equipBag, user.exData];

const isRecords = (list: unknown, field: number): boolean =>
  Array.isArray(list) &&
  list.length > 0 &&
  list.every((record: unknown) => isPlainObject(record) && typeof record[field] === 'number');

/** Whether this is what the save of the player with this id has had in every version. */
function isSavedPlayer(content: unknown, id: string): content is PlayerState {
  if (!isPlainObject(content)) return false;
  const { user: record, heroes, copies, nextPiece } = content;
  return (
    isPlainObject(record) &&
    record[user.id] === Number(id) &&
    NUMBERS.every((field) => typeof record[field] === 'number') &&
    MAPS.every((field) => isPlainObject(record[field])) &&
    isRecords(heroes, hero.tempId) &&
    isRecords(copies, copyType) &&
    typeof nextPiece === 'number'
  );
}

/**
 * A piece is scored anew, since its template may give something else by now. Earlier versions marked every new piece
 * with 0, also those that are locked until the player decides.
 */
const pieceOfToday = ([template, extra, , worn, locked]: Piece): Piece => {
  const score = scoreOf(template, extra);
  const mark: unknown = locked;
  return mark === undefined || mark === 0
    ? [template, extra, score, worn]
    : [template, extra, score, worn, Boolean(mark)];
};

/**
 * A player as he was saved, or nothing when that cannot be. A save of an earlier version gets the fields and kinds
 * of copies that it lacks as a new player has them.
 */
export const readPlayer = (content: unknown, id: string): PlayerState | undefined =>
  isSavedPlayer(content, id) && completePlayer(content) ? content : undefined;

function completePlayer(saved: PlayerState): boolean {
  const { user: record, heroes, copies } = saved;
  const { [user.id]: id, [user.accountId]: accountId, [user.serverId]: serverId } = record;
  const fresh = newPlayer({ id, accountId, serverId, name: '' }, record[user.createTime]);
  const isWhole =
    complete(saved, fresh) &&
    complete(record, fresh.user) &&
    heroes.every((one, place) => complete(one, newHero(id, place, one[hero.tempId]))) &&
    copies.every((one) => complete(one, newCopy(one[copyType], 0))) &&
    completeKeepsakes(saved.more);
  if (!isWhole) return false;
  const pieces = Object.entries(record[user.equipBag]).map(([key, piece]) => [key, pieceOfToday(piece)]);
  record[user.equipBag] = Object.fromEntries(pieces);
  saved.nextPiece = idAbove(saved.nextPiece - 1, Object.keys(record[user.equipBag]));
  // Earlier versions let players go on to a level that has no row, and so no points for the books.
  record[user.magicLvl] = Math.min(record[user.magicLvl], TOP_MAGIC);
  const known = new Set(copies.map((progress) => progress[copyType]));
  copies.push(...fresh.copies.filter((progress) => !known.has(progress[copyType])));
  return true;
}
