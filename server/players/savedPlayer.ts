import { isPlainObject } from '../../src/core/base/values';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { newHero, newPlayer } from './newPlayer';
import type { Piece, PlayerState } from './records';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const { copyType } = dsConsts.CopyProgressEntity;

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

/** Earlier versions marked every new piece with 0, also those that are locked until the player decides. */
const lockOfToday = ([template, extra, score, worn, locked]: Piece): Piece => {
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
  isSavedPlayer(content, id) ? completed(content) : undefined;

function completed(saved: PlayerState): PlayerState {
  const { [user.id]: id, [user.accountId]: accountId, [user.serverId]: serverId } = saved.user;
  const fresh = newPlayer({ id, accountId, serverId, name: '' }, saved.user[user.createTime]);
  const pieces = Object.entries(saved.user[user.equipBag]).map(([id, piece]) => [id, lockOfToday(piece)]);
  const known = new Set(saved.copies.map((progress) => progress[copyType]));
  return {
    ...fresh,
    ...saved,
    user: { ...fresh.user, ...saved.user, [user.equipBag]: Object.fromEntries(pieces) },
    heroes: saved.heroes.map((record, place) => ({ ...newHero(id, place, record[hero.tempId]), ...record })),
    copies: [...saved.copies, ...fresh.copies.filter((progress) => !known.has(progress[copyType]))],
  };
}
