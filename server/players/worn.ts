import { rowOf } from '../../content/data';
import { scoreOf } from '../../content/spoils';
import { pieceId, type Quality, tierOfLevel } from '../../content/tables/equip';
import { heroEquipIndexKey } from '../../src/defs/enums/equipment';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { getEquipTypeByPart, isGeneralEquip } from '../../src/defs/util/equipSlots';
import { refuse } from '../services/refuse';
import { Player } from './Player';
import type { HeroRecord, Piece } from './records';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;

const WORN = 3;

/** The parts for which every hero finds pieces. */
export const GENERAL_PARTS: readonly number[] = Object.values(heroEquipIndexKey).filter(isGeneralEquip);

export const pieceIn = (player: Player, record: HeroRecord, part: number): Piece | undefined =>
  player.user[user.equipBag][record[hero.equipData][part]];

/** Whether the player has the level and the magic level that an item asks for. */
export function mayWear({ user: record }: Player, itemId: number): boolean {
  const { level = 0, magicLvl = 0 } = rowOf('t_item', itemId)!;
  return record[user.lvl] >= level && record[user.magicLvl] >= magicLvl;
}

/** What was worn there goes into the bag. Piece 0 leaves the part empty. */
export function putOn(player: Player, record: HeroRecord, part: number, pieceId: number): void {
  const old = pieceIn(player, record, part);
  if (old) old[WORN] = 0;
  record[hero.equipData][part] = pieceId;
  if (pieceId) player.user[user.equipBag][pieceId][WORN] = 1;
}

/** Gives a hero pieces for the player's level, already worn. */
export function dress(player: Player, record: HeroRecord, quality: Quality, parts = GENERAL_PARTS): void {
  const { job } = rowOf('t_hero', record[hero.tempId])!;
  const tier = tierOfLevel(player.user[user.lvl]);
  for (const part of parts)
    putOn(player, record, part, player.givePiece(pieceId(quality, job!, getEquipTypeByPart(part)!, tier)));
}

/** Turns a piece into the next one of its line. */
export function remake(piece: Piece, template: number): void {
  piece[0] = template;
  piece[2] = scoreOf(template, piece[1]);
}

/** Takes a piece out of the bag for good, and gives its template. */
export function takeApart(player: Player, pieceId: number): number {
  const pieces = player.user[user.equipBag];
  const [template, , , isWorn] = pieces[pieceId] ?? refuse('noEquipInBag');
  if (isWorn) refuse('equipOnNotResolve');
  delete pieces[pieceId];
  return template;
}
