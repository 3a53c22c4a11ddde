/*
 * Keeps the player's pieces as one map from id to record and answers questions about them. The map
 * is set by init and read through equipBag; piecesWhere turns its records into pieces with their
 * table rows. The bag, sale and spirit methods pass the entity on to functions in the neighbouring
 * modules, which read the pieces back through it. Guide progress and bag size depend on the user
 * entity, so that one must be filled before they are asked for.
 */
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import { FeatureModel } from '../../core/model/FeatureModel';
import type { ModelOf } from '../../core/model/Models';
import { heroEquipIndexKey as slot } from '../../defs/enums/equipment';
import type { BagType } from '../../defs/enums/items';
import { prop_EquipEntity as key } from '../../defs/models/equipEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { getItemById, type Row } from '../../defs/tables/access';
import { cfg_t_item } from '../../defs/tables/columns';
import { GUIDES } from '../../rules/guides';
import {
  type AbyssPiece,
  type BagPiece,
  getAbyssEquipBag,
  getCanWearEquipList,
  getEquipBagByTag,
  getEquipBagGrid,
  getEquipBagNum,
  getInheritEquipBag,
  getSpiritEquipBag,
  type InheritPiece,
} from './bags';
import * as features from './features';
import { type Piece, type PieceMap, pieceOf, type PieceRecord, type WearablePiece } from './pieces';
import { getSaleList, type SaleGroups } from './selling';
import { checkSpiritExplore, type CheckResult } from './spirits';

/**
 * Merges this class into the shared Models interface, so that the name equipEntity is known to the
 * type checker.
 */
declare module '../../core/model/Models' {
  interface Models {
    equipEntity: EquipEntity;
  }
}

/** Shown where nothing is worn. */
const PLACEHOLDERS: Readonly<Record<number, number | undefined>> = {
  [slot.weapon]: 111_001,
  [slot.spiritWeapon]: 111_001,
  [slot.clothes]: 112_001,
  [slot.spiritClothes]: 112_001,
  [slot.helmet]: 113_001,
  [slot.spiritHelmet]: 113_001,
  [slot.necklace]: 114_001,
  [slot.spiritNecklace]: 114_001,
  [slot.ring1]: 115_001,
  [slot.ring2]: 115_001,
  [slot.spiritParalysisRing]: 115_001,
  [slot.bracelet1]: 116_001,
  [slot.bracelet2]: 116_001,
  [slot.spiritBracelet]: 116_001,
};

/** The first contracts, by their kind. */
const FIRST_CONTRACTS: readonly (number | undefined)[] = [1_100_001, 1_200_001];

/** Every piece that the player owns, worn or not. */
export class EquipEntity extends FeatureModel('equipEntity', key, features) {
  /** Whether the last smelting kept the best pieces also for jobs that are still to come. */
  retain = false;

  /**
   * Without a player or a bag the map becomes empty, which also drops the pieces of an earlier
   * player.
   */
  override init(player?: PlainRecord): void {
    this.tell('equipBag', player?.[dsConsts.UserEntity.equipBag] ?? {});
  }

  // ---- pieces

  get equipBag(): PieceMap {
    return this.get<PieceMap>(key.equipBag) ?? {};
  }
  /**
   * Counts records, including worn pieces, spirits and those whose template has no row, so it can
   * exceed getEquipBagNum.
   */
  get equipBagItemNum(): number {
    return Object.keys(this.equipBag).length;
  }
  /** By ascending id. */
  get pieces(): Piece[] {
    return this.piecesWhere(() => true);
  }
  /** Looks up the rows only of those whose record fits. */
  piecesWhere(fits: (record: PieceRecord) => boolean): Piece[] {
    const { equipBag } = this;
    const pieces: Piece[] = [];
    // Keys that are whole numbers come in ascending order whatever the order of insertion, and
    // pieces relies on this for its sorting.
    for (const equipId of Object.keys(equipBag)) {
      const record = equipBag[equipId];
      // The record is tested before pieceOf reads three tables. Pieces without an item row are
      // left out. The result is a new object on each call, but its equipData is the very record in
      // the map.
      const piece = fits(record) && pieceOf(equipId, record);
      if (piece) pieces.push(piece);
    }
    return pieces;
  }
  getDataByEquipId(equipId: number | string): PieceRecord | undefined {
    // A number works as well as a text, since property keys are turned into texts.
    return this.equipBag[equipId];
  }
  getTempIdByEquipId(equipId: number | string): number | undefined {
    return this.getDataByEquipId(equipId)?.[0];
  }
  getEquipEvaluate(equipId: number | string): number {
    // 0 stands both for a piece that is not owned and for one without a score.
    return this.getDataByEquipId(equipId)?.[2] ?? 0;
  }
  getEquipDefaultCfg(part: number): Row<'t_item'> | null {
    // A part without a placeholder is looked up as 0, so callers must be ready for null.
    return getItemById(cfg_t_item, PLACEHOLDERS[part] ?? 0);
  }

  /** Ids of first contracts that nobody wears; a wanted number ends the search. */
  getAngelDemonInitEquipIds(wanted: number, kind: number): string[] {
    // An unknown kind gives undefined, which no itemId equals, so the result is empty.
    const template = FIRST_CONTRACTS[kind];
    const ids = this.pieces
      .filter(({ itemId, equipData }) => itemId === template && !equipData[3])
      .map(({ equipId }) => equipId);
    // With 0 or less all ids are returned; otherwise the lowest ids come first, and there may be
    // fewer than wanted.
    return wanted > 0 ? ids.slice(0, wanted) : ids;
  }

  // ---- bags

  getEquipBagByTag(tag: BagType): BagPiece[] {
    return getEquipBagByTag(this, tag);
  }
  getSpiritEquipBag(type?: number, kind?: number): BagPiece[] {
    return getSpiritEquipBag(this, type, kind);
  }
  getAbyssEquipBag(): AbyssPiece[] {
    return getAbyssEquipBag(this);
  }
  getInheritEquipBag(): InheritPiece[] {
    return getInheritEquipBag(this);
  }
  /**
   * Without a job, pieces for every job are returned.
   */
  getCanWearEquipList(type: number, job?: number): WearablePiece[] {
    return getCanWearEquipList(this, type, job);
  }
  getSaleList(): SaleGroups {
    return getSaleList(this);
  }

  getEquipBagNum(): number {
    return getEquipBagNum(this);
  }
  getEquipBagGrid(): number {
    return getEquipBagGrid(this);
  }
  /** May be below 0. */
  getEquipBagSurplusGrid(): number {
    // With 125 cells and 4 unworn pieces that are not spirits, 121 are left.
    return this.getEquipBagGrid() - this.getEquipBagNum();
  }

  checkSpiritExplore(count: number): CheckResult {
    return checkSpiritExplore(count);
  }

  /** False while the tutorial still needs the first pieces. */
  get mayGiveAway(): boolean {
    // The step must be passed, not just reached: a guide value equal to the limit still gives
    // false.
    return this.user.getGuide() > GUIDES.weapon;
  }

  // ---- other models

  get user(): ModelOf<'userEntity'> {
    // Looked up at each use, so this entity holds no reference to another model.
    return Game.getEntity('userEntity');
  }
  get heroes(): ModelOf<'heroManagerEntity'> {
    return Game.getEntity('heroManagerEntity');
  }
}
