import type { Feature } from '../../core/model/Feature';
import { CommonState } from '../../defs/consts/states';
import { bagTypeKey } from '../../defs/enums/items';
import * as Lang from '../../defs/lang';
import { cmdID, prop_EquipEntity as key } from '../../defs/models/equipEntity';
import type { Row } from '../../defs/tables/access';
import { t_item_color, t_item_level, t_itemEquip_isUp, t_itemEquip_type } from '../../defs/tables/columns';
import { filterByBagTag } from '../../defs/util/items';
import { getLang } from '../../defs/util/lang';
import type { EquipEntity } from './EquipEntity';
import {
  type ColourGroups,
  groupByColour,
  isLocked,
  isWorn,
  type Piece,
  scoreOf,
  type WearablePiece,
} from './pieces';
import { isSmeltPart, Reserve } from './reserve';

const CELLS = 9;

/** A cell of the smelting screen, with a piece or empty. */
export type SmeltCell = FullCell | EmptyCell;

interface FullCell extends Pick<Piece, 'itemId' | 'equipId' | 'itemCfg' | 'equipCfg'> {
  state: typeof CommonState.smelt_selected;
}

interface EmptyCell {
  equipId?: undefined;
  itemCfg?: undefined;
  state: typeof CommonState.smelt_normal;
}

/** A piece that can be chosen for smelting; its state tells whether it is chosen. */
export interface SmeltChoice extends WearablePiece {
  state: number;
}

interface SmeltOrder {
  equipIds: readonly string[];
  /** 0 for pieces chosen one by one. */
  color: number;
  retain?: boolean;
}

interface Wish {
  /** Keeps the best pieces also for jobs that the player has no hero of. */
  retain?: boolean;
}

type SmeltPiece = Piece & { equipCfg: Row<'t_itemEquip'> };

const colour = ({ itemCfg }: Piece): number => itemCfg[t_item_color] ?? 0;
const level = ({ itemCfg }: Piece): number => itemCfg[t_item_level] ?? 0;
const asText = (a: string, b: string): number => (a < b ? -1 : a > b ? 1 : 0);

/** The least colours first, and of one colour the highest levels. */
const byWorth = (a: Piece, b: Piece): number =>
  colour(a) - colour(b) || level(b) - level(a) || asText(a.equipId, b.equipId);

const smeltPieces = (equips: EquipEntity): SmeltPiece[] =>
  equips.pieces.filter(
    (piece): piece is SmeltPiece =>
      !filterByBagTag(piece.itemCfg, bagTypeKey.spirit) && isSmeltPart(piece.equipCfg?.[t_itemEquip_type]),
  );

const isFree = (piece: SmeltPiece): boolean =>
  !isWorn(piece) && piece.equipCfg[t_itemEquip_isUp] !== 1 && !isLocked(piece);

/** Pieces that no hero needs. */
function surplus(equips: EquipEntity, retain: boolean): SmeltPiece[] {
  const pieces = smeltPieces(equips);
  const jobs = new Set(Object.values(equips.heroes.heroMap).map(({ tempId }) => Number(String(tempId)[0])));
  const reserve = new Reserve(equips.user.getLvl(), (job) => retain || jobs.has(job));
  for (const piece of pieces) reserve.consider(piece);
  const kept = reserve.ids;
  return pieces.filter((piece) => isFree(piece) && !kept.has(piece.equipId));
}

const full = (cells: readonly SmeltCell[]): SmeltCell[] => [
  ...cells,
  ...Array.from({ length: Math.max(0, CELLS - cells.length) }, (): EmptyCell => ({
    state: CommonState.smelt_normal,
  })),
];

/** The pieces that are chosen for smelting automatically. */
export const getSmeltCells = (equips: EquipEntity, retain: boolean): SmeltCell[] =>
  full(
    surplus(equips, retain)
      .sort(byWorth)
      .slice(0, CELLS)
      .map(({ itemId, equipId, itemCfg, equipCfg }): FullCell => ({
        itemId,
        equipId,
        itemCfg,
        equipCfg,
        state: CommonState.smelt_selected,
      })),
  );

export const getSmeltGroups = (equips: EquipEntity, retain: boolean): ColourGroups =>
  groupByColour(surplus(equips, retain).filter((piece) => colour(piece) >= 1 && colour(piece) <= 5));

/** Every piece that can be smelted, including those that the automatic choice would keep. */
export function getSmeltChoices(equips: EquipEntity): SmeltChoice[] {
  const cells = equips.get<SmeltCell[]>(key.cp_smeltList) ?? [];
  const states = new Map<unknown, number>(cells.map(({ equipId, state }) => [equipId, state]));
  return smeltPieces(equips)
    .filter(isFree)
    .sort(byWorth)
    .map((piece) =>
      Object.assign(piece, {
        evaluate: scoreOf(piece),
        state: states.get(piece.equipId) ?? CommonState.smelt_normal,
      }),
    );
}

/** Nine pieces at a time become materials, or all of a colour at once. */
export const smelting = {
  values: {
    cp_smeltList: (equips: EquipEntity, { retain }: Wish) => getSmeltCells(equips, Boolean(retain)),
    cp_smeltBatchList: (equips: EquipEntity, { retain }: Wish) => getSmeltGroups(equips, Boolean(retain)),
    cp_smeltChangeList: getSmeltChoices,
  },

  commands: {
    [cmdID.smelt]: (equips: EquipEntity, { equipIds, color, retain }: SmeltOrder) => {
      if (!equips.mayGiveAway) {
        equips.tips(getLang(Lang.smeltAfterGuide));
        return;
      }
      equips.retain = Boolean(retain);
      equips.buy(cmdID.smelt, 'a_smelt_smelt', { equipArr: equipIds, choColor: color });
    },

    /** The player has chosen the pieces himself. */
    [cmdID.resetSmeltList]: (equips: EquipEntity, { equipList }: { equipList: readonly SmeltCell[] }) =>
      equips.tell('cp_smeltList', full(equipList)),
  },

  answers: {
    [cmdID.smelt]: (equips: EquipEntity) => {
      const { retain } = equips;
      equips.publish('cp_smeltList', { retain });
      equips.publish('cp_smeltBatchList', { retain });
      equips.publish('cp_equipBag');
    },
  },
} satisfies Feature<'equipEntity'>;
