import { getItemById, type Row } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import {
  cfg_t_item,
  cfg_t_itemEquip,
  cfg_t_itemEquipSpirit,
  t_item_color,
  t_itemEquip_isLocked,
  t_itemEquipSpirit_isLocked,
} from '../../defs/tables/columns';

/** A piece as the server keeps it. The lock is missing until the player has toggled it. */
export type PieceRecord = [
  itemId: number,
  extra?: Pairs | null,
  score?: number,
  worn?: number | boolean,
  locked?: number | boolean,
];

export type PieceMap = Record<string, PieceRecord>;

/** A piece with its rows. The ids of pieces are texts, as the keys of their map. */
export interface Piece {
  equipId: string;
  itemId: number;
  itemCfg: Row<'t_item'>;
  /** Spirit weapons have the other row. */
  equipCfg: Row<'t_itemEquip'> | null;
  spiritCfg: Row<'t_itemEquipSpirit'> | null;
  equipData: PieceRecord;
}

/** A piece for a hero, with the score by which pieces are compared. */
export interface WearablePiece extends Omit<Piece, 'equipCfg' | 'spiritCfg'> {
  equipCfg: Row<'t_itemEquip'>;
  evaluate: number;
}

export function pieceOf(equipId: string, equipData: PieceRecord): Piece | undefined {
  const [itemId] = equipData;
  const itemCfg = getItemById(cfg_t_item, itemId);
  if (!itemCfg) return undefined;
  return {
    equipId,
    itemId,
    itemCfg,
    equipCfg: getItemById(cfg_t_itemEquip, itemId),
    spiritCfg: getItemById(cfg_t_itemEquipSpirit, itemId),
    equipData,
  };
}

export const scoreOf = ({ equipData }: Pick<Piece, 'equipData'>): number => equipData[2] ?? 0;
export const isWorn = ({ equipData }: Pick<Piece, 'equipData'>): boolean => Boolean(equipData[3]);

/** The template's default applies until the player has toggled the lock. */
export const isLocked = ({ equipData, equipCfg, spiritCfg }: Omit<Piece, 'equipId' | 'itemId'>): boolean =>
  Boolean(equipData[4] ?? equipCfg?.[t_itemEquip_isLocked] ?? spiritCfg?.[t_itemEquipSpirit_isLocked]);

/** Ids of pieces by colour, 1 white to 5 orange. */
export interface ColourGroups {
  1: string[];
  2: string[];
  3: string[];
  4: string[];
  5: string[];
  [colour: number]: string[];
}

export function groupByColour(pieces: readonly Piece[]): ColourGroups {
  const groups: ColourGroups = { 1: [], 2: [], 3: [], 4: [], 5: [] };
  for (const { equipId, itemCfg } of pieces) (groups[itemCfg[t_item_color] ?? 0] ??= []).push(equipId);
  return groups;
}
