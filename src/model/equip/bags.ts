/*
 * Sorts the unworn pieces into the bags that the player sees and works out how much room they
 * take. Everything starts from unworn, which drops worn pieces by their record and, where a test
 * is given, others by their equip row. The list functions then narrow the rest, add their own
 * fields and sometimes sort. They may write to the pieces because piecesWhere builds new ones for
 * each call, but the record inside is shared with the entity's map. The values at the end are read
 * through the entity's methods.
 */
import type { Feature } from '../../core/model/Feature';
import { CommonState } from '../../defs/consts/states';
import { bagTypeKey, type BagType } from '../../defs/enums/items';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  c_vip_addEquipBag,
  cfg_c_game,
  cfg_c_vip,
  cfg_t_holyEquip,
  cfg_t_itemEquip,
  t_item_color,
  t_item_level,
  t_item_magicLvl,
  t_itemEquip_isSacred,
  t_itemEquip_isUp,
  t_itemEquip_job,
  t_itemEquip_type,
  t_itemEquipSpirit_spiritType,
  t_itemEquipSpirit_type,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { filterByBagTag } from '../../defs/util/items';
import type { EquipEntity } from './EquipEntity';
import { isLocked, isWorn, type Piece, scoreOf, type WearablePiece } from './pieces';

/**
 * These switch a filter off. They differ: type 0 still filters for type 0, while kind 0 means any
 * kind.
 */
const ANY_TYPE = -1;
const ANY_KIND = 0;

/** A piece in the bag. */
export interface BagPiece extends Piece {
  /**
   * The effective lock, whether it comes from the record or from the template.
   */
  isLock: boolean;
}

export interface AbyssPiece extends Piece {
  /**
   * Null when the template has no row in that table.
   */
  holyEquipCfg: Row<'t_holyEquip'> | null;
  state: number;
}

export interface InheritPiece extends Piece {
  score: number;
  state: number;
}

/** Also stores the effective lock in the piece's record, so that later readers find it. */
function inBag(piece: Piece): BagPiece {
  const isLock = isLocked(piece);
  // Fills only a missing entry, so a lock that the player has opened stays false. Once filled, the
  // template's default is no longer asked for this record.
  piece.equipData[4] ??= isLock;
  return Object.assign(piece, { isLock });
}

/** Red dots ask for every slot of every hero, so what a template rules out is never looked at further. */
const unworn = (equips: EquipEntity, fits?: (row: Row<'t_itemEquip'>) => unknown): Piece[] =>
  equips.piecesWhere((equipData) => {
    // Needs nothing but the record, so worn pieces cost no table lookup.
    if (isWorn({ equipData })) return false;
    if (!fits) return true;
    // A piece without an equip row cannot pass a test on that row and is dropped.
    const row = getItemById(cfg_t_itemEquip, equipData[0]);
    return row !== null && Boolean(fits(row));
  });

export const getEquipBagByTag = (equips: EquipEntity, tag: BagType): BagPiece[] =>
  unworn(equips)
    .filter(({ itemCfg }) => filterByBagTag(itemCfg, tag))
    .map(inBag);

/** Spirit weapons, the best colours first. */
export function getSpiritEquipBag(equips: EquipEntity, type = ANY_TYPE, kind = ANY_KIND): BagPiece[] {
  // The spirit row is null for other equipment, so this check alone keeps ordinary pieces out.
  const fits = ({ spiritCfg: row }: Piece): boolean =>
    row !== null &&
    (type === ANY_TYPE || row[t_itemEquipSpirit_type] === type) &&
    (kind === ANY_KIND || row[t_itemEquipSpirit_spiritType] === kind);
  const colour = ({ itemCfg }: Piece): number => itemCfg[t_item_color] ?? 0;
  // Equal colours are ordered by ascending template id; a missing colour counts as 0 and comes
  // last.
  return unworn(equips)
    .filter(fits)
    .map(inBag)
    .sort((a, b) => colour(b) - colour(a) || a.itemId - b.itemId);
}

/**
 * The lock is not looked at, so locked pieces are listed too. The same holds for the heirlooms
 * below.
 */
export const getAbyssEquipBag = (equips: EquipEntity): AbyssPiece[] =>
  unworn(equips, (row) => row[t_itemEquip_isSacred]).map((piece) =>
    Object.assign(piece, {
      holyEquipCfg: getItemById(cfg_t_holyEquip, piece.itemId),
      state: CommonState.eq_inherit_decompose,
    }),
  );

export const getInheritEquipBag = (equips: EquipEntity): InheritPiece[] =>
  unworn(equips, (row) => row[t_itemEquip_isUp]).map((piece) =>
    Object.assign(piece, { score: scoreOf(piece), state: CommonState.eq_inherit_decompose }),
  );

/** What the player's heroes of a job can put on at his level, the best first. */
export function getCanWearEquipList(equips: EquipEntity, type: number, job?: number): WearablePiece[] {
  // The levels are read once, before the pieces are filtered.
  const { user } = equips;
  const level = user.getLvl();
  const magicLevel = user.getMagisterLvl();
  // A job of 0 works like none at all. Sacred pieces are left out even if type and job fit.
  const fits = (row: Row<'t_itemEquip'>): boolean =>
    row[t_itemEquip_type] === type && (!job || row[t_itemEquip_job] === job) && !row[t_itemEquip_isSacred];
  // The narrowed type holds because unworn has already dropped pieces without an equip row. A
  // missing level counts as 0 and fits everyone. The sort is stable, so equal scores stay in
  // ascending order of id.
  return unworn(equips, fits)
    .filter(
      (piece): piece is Piece & { equipCfg: Row<'t_itemEquip'> } =>
        (piece.itemCfg[t_item_level] ?? 0) <= level && (piece.itemCfg[t_item_magicLvl] ?? 0) <= magicLevel,
    )
    .map((piece) => Object.assign(piece, { evaluate: scoreOf(piece) }))
    .sort((a, b) => b.evaluate - a.evaluate);
}

/** Worn pieces and spirit weapons take no room. */
export const getEquipBagNum = (equips: EquipEntity): number =>
  equips.pieces.filter(
    ({ itemCfg, equipData }) => Number(equipData[3]) === 0 && !filterByBagTag(itemCfg, bagTypeKey.spirit),
  ).length;

/**
 * With a first size of 120, rows of 10 and 5 extra cells, a player who has bought two rows has 120
 * + 2 * 10 + 5 = 145 cells. Whatever is missing from the tables or the user counts as 0.
 */
export function getEquipBagGrid({ user }: EquipEntity): number {
  const [first = 0, row = 0] = getItemById(cfg_c_game, id_c_game.equipBagCfg) ?? [];
  const rows = user.get<number>(prop_UserEntity.equipBagBuyCount) ?? 0;
  const extra = getItemById(cfg_c_vip, user.getWeekCardRight())?.[c_vip_addEquipBag] ?? 0;
  return first + rows * row + extra;
}

/** What lies in the bag, and how much room is left. */
export const bags = {
  values: {
    // The first number of volum counts every unworn piece that is not a spirit, so it can differ
    // from the length of equip, which is chosen by bag tag.
    cp_equipBag: (equips: EquipEntity) => ({
      equip: equips.getEquipBagByTag(bagTypeKey.equip),
      volum: [equips.getEquipBagNum(), equips.getEquipBagGrid()],
    }),
    cp_spiritBag: (equips: EquipEntity) => equips.getSpiritEquipBag(),
    cp_abyssBag: (equips: EquipEntity) => equips.getAbyssEquipBag(),
    cp_inheritBag: (equips: EquipEntity) => equips.getInheritEquipBag(),
    cp_equipBagSurplusGrid: (equips: EquipEntity) => equips.getEquipBagSurplusGrid(),
  },
} satisfies Feature<'equipEntity'>;
