/*
 * Compares two states of a player and returns the pushes that bring a client from the old one to
 * the new one. `newsBetween` sends the bag and the pieces as differences through `itemNews` and
 * `pieceNews`, then whole heroes, then the fields that other models copy, and last the remaining
 * fields of the user record. Nothing is changed or sent here. The old state must be a separate
 * deep copy, since an object shared by both would compare as equal and its change would go
 * unnoticed.
 */
import { equal } from '../../src/core/base/values';
import { cmdID as achieve, prop_AchieveEntity } from '../../src/defs/models/achieveEntity';
import { cmdID as activity, prop_ActivityEntity } from '../../src/defs/models/activityEntity';
import { cmdID as armyGrade, prop_ArmyGradeEntity } from '../../src/defs/models/armyGradeEntity';
import { cmdID as bag } from '../../src/defs/models/bagEntity';
import { cmdID as cyb, prop_CYBEntity } from '../../src/defs/models/cybEntity';
import { cmdID as equip } from '../../src/defs/models/equipEntity';
import { cmdID as heroes } from '../../src/defs/models/heroManagerEntity';
import { cmdID as medal, prop_MedalEntity } from '../../src/defs/models/medalEntity';
import { cmdID as noble, prop_NobleEntity } from '../../src/defs/models/nobleEntity';
import { cmdID as rebirth, prop_RebirthEntity } from '../../src/defs/models/rebirthEntity';
import type { Command } from '../../src/defs/models/tables';
import { cmdID as player } from '../../src/defs/models/userEntity';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { ById, PlayerState, UserRecord } from './records';

const user = dsConsts.UserEntity;
const items = dsConsts.BagItemChange;
const pieces = dsConsts.EquipItemChange;
const onePiece = dsConsts.OneEquipItemChange;

/** A push to the client. The quiet command does the same without telling the player of gains. */
export interface Push {
  command: Command;
  quiet?: Command;
  value: unknown;
  /** What the client must hear by the first command even then, before the rest. */
  aloud?: unknown;
}
export type News = readonly Push[];

/** Models that keep their own copy of some fields of the player's record. */
const COPIES: readonly (readonly [Command, Readonly<Record<string, number>>])[] = [
  [activity.update, prop_ActivityEntity],
  [medal.update, prop_MedalEntity],
  [noble.update, prop_NobleEntity],
  [rebirth.update, prop_RebirthEntity],
  [achieve.achieveUpdate, prop_AchieveEntity],
  [cyb.update, prop_CYBEntity],
  [armyGrade.update, prop_ArmyGradeEntity],
  [heroes.updateHeroSkin, { heroData: user.heroData }],
];

type Fields = Record<string, unknown>;

/** The fields that are not as they were. */
export function changed(old: object, now: object): Fields {
  // Walks the entries of `now` only. A key that is new counts as changed, but one that has gone is
  // not reported: from {a: 1, b: 2} to {a: 1, c: 3} gives {c: 3}. Callers that care about losses
  // must look for them themselves, as `pieceNews` does.
  const before = old as Fields;
  return Object.fromEntries(Object.entries(now).filter(([key, value]) => !equal(value, before[key])));
}

const isEmpty = (fields: object): boolean => Object.keys(fields).length === 0;

function* itemNews(old: ById<number>, now: ById<number>): Generator<Push> {
  const added: ById<number> = {};
  const taken: ById<number> = {};
  // The ids of both bags are needed, because a used up item may be absent from the new one and a
  // first one from the old. Object keys are strings, hence the conversion.
  for (const id of new Set([...Object.keys(old), ...Object.keys(now)].map(Number))) {
    // A missing item counts as 0. With 20 before and none now this is -20, and `taken` holds it as
    // a positive 20.
    const more = (now[id] ?? 0) - (old[id] ?? 0);
    if (more > 0) added[id] = more;
    if (more < 0) taken[id] = -more;
  }
  // The quiet command knows no losses.
  if (!isEmpty(taken)) yield { command: bag.bagItemChange, value: { [items.delBagItems]: taken } };
  if (!isEmpty(added)) {
    yield { command: bag.bagItemChange, quiet: bag.bagItemChangeNoShow, value: { [items.bagItems]: added } };
  }
}

type Pieces = UserRecord[typeof user.equipBag];

function* pieceNews(old: Pieces, now: Pieces): Generator<Push> {
  // `changed` does not see pieces that are gone, so they are found by their missing keys.
  const lost = Object.keys(old).filter((id) => !(id in now));
  const fresh: Pieces = {};
  // A piece known before gets a push of its own at once, while new ones are gathered for a single
  // push at the end. Updates therefore come before losses, and losses before gains.
  for (const id of Object.keys(changed(old, now)).map(Number)) {
    if (!(id in old)) fresh[id] = now[id];
    else {
      yield {
        command: equip.updateOne,
        value: { [onePiece.equipId]: id, [onePiece.equipData]: now[id] },
      };
    }
  }
  if (lost.length > 0) yield { command: equip.update, value: { [pieces.delEquipBagArr]: lost.map(Number) } };
  if (!isEmpty(fresh)) {
    yield { command: equip.update, quiet: equip.updateNoShow, value: { [pieces.equipBagItems]: fresh } };
  }
}

/** The pushes after which the client knows what has changed. */
export function newsBetween(old: PlayerState, now: PlayerState): News {
  // The bag and the pieces are taken out because their differences are told separately. If nothing
  // else has changed, `fields` is empty and no user update follows.
  const { [user.bag]: _bag, [user.equipBag]: _pieces, ...fields } = changed(old.user, now.user);
  const news = [
    ...itemNews(old.user[user.bag], now.user[user.bag]),
    ...pieceNews(old.user[user.equipBag], now.user[user.equipBag]),
  ];
  // Heroes are compared place by place and sent whole. One who has just joined has no counterpart
  // in the old list and so counts as changed.
  const team = now.heroes.filter((hero, place) => !equal(hero, old.heroes[place]));
  if (team.length > 0) news.push({ command: heroes.update, value: team });
  // A copied field goes to its model and also stays in `fields`: a change of `jxExp` is told by
  // the army grade's update and again by the user's.
  for (const [command, own] of COPIES) {
    const part = Object.fromEntries(
      Object.values(own)
        .filter((field) => field in fields)
        .map((field) => [field, fields[field]]),
    );
    if (!isEmpty(part)) news.push({ command, value: part });
  }
  if (!isEmpty(fields)) {
    // Only a fall counts: from 100 to 60 diamonds `aloud` holds 60, while a gain or no change
    // leaves it undefined.
    const { [user.diamond]: diamonds } = now.user;
    // Clients then ask anew for the rewards of spending.
    const aloud = diamonds < old.user[user.diamond] ? { [user.diamond]: diamonds } : undefined;
    news.push({ command: player.update, quiet: player.updateNoShow, value: fields, aloud });
  }
  return news;
}
