/*
 * Describes a hero's spirit slots and handles unlocking them and taking spirits off. The values
 * are built afresh from the hero on every request, and the lists, the details and the bag
 * comparison share the same small readers above the class. Commands send requests to the server,
 * and the answers tell screens to refresh. The chosen part is kept in curEquipPart, which both the
 * detail value and the unload command set.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { spiritEquipCheckMap } from '../../defs/consts/slots';
import { CommonState } from '../../defs/consts/states';
import { heroEquipIndexKey as slot } from '../../defs/enums/equipment';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import { cfg_c_help, t_item_color, t_itemEquipSpirit_spiritType } from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { isApparatusSpirit } from '../../defs/util/equipSlots';
import { getOpenConditon } from '../../defs/util/rowReaders';
import { getSpiritEquipType } from '../../rules/equipment';
import { spiritOpening, spiritRefusal } from '../../rules/spirits';
import { allows, resultOf } from '../check';
import type { BagPiece } from '../equip/bags';
import { type Piece, pieceOf, type PieceRecord } from '../equip/pieces';
import type { CheckResult } from '../equip/spirits';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import { HeroEntity } from '../hero/record/HeroEntity';
import { heroAt, ofSelected, type Place } from '../hero/steps';
import type { OpenResult } from '../user/unlocking';
import { activeSuits, type ActiveSuits, allSuits } from './suits';

/**
 * An empty slot has no spiritCfg, and its state is the same whether it is locked or open; isLock
 * tells these apart.
 */
export interface SpiritSlot {
  part: number;
  state: number;
  isLock: boolean;
  /** Of the worn piece, or of the one that stands for an empty slot. */
  itemCfg: Row<'t_item'> | null;
  spiritCfg?: Row<'t_itemEquipSpirit'> | null;
}

/**
 * The suit skills and equipData are present only while a piece is worn.
 */
export interface SpiritDetail extends SpiritSlot, ActiveSuits {
  helpCfg: Row<'c_help'> | null;
  openCon: Pairs;
  equipData?: PieceRecord;
  /** Only while the slot is locked. */
  openInfo?: OpenResult;
}

/**
 * The part of a piece that comparing and showing need, so a bag piece and a worn one can be passed
 * alike.
 */
export type WornSpirit = Pick<Piece, 'itemId' | 'itemCfg' | 'spiritCfg' | 'equipData'>;

export interface SpiritChange {
  eqList: BagPiece[];
  curEquip: WornSpirit | undefined;
}

/**
 * The order here is the order of the slots in both slot lists.
 */
const PARTS = Object.values(slot).filter(isApparatusSpirit);
/**
 * Help rows follow the order of the parts: the part right after spiritWeapon reads row 322.
 */
const FIRST_HELP = 321;

const wornIn = (hero: HeroEntity, part: number): WornSpirit | undefined => {
  // The record decides whether something is worn; without one the result is undefined, which
  // callers take as an empty slot.
  const record = hero.getEquipInfoByPart(part) as PieceRecord | undefined;
  return record && pieceOf(String(hero.getEquipDataByPart(part)), record);
};

/**
 * A piece without a spirit row counts as kind 0, which has no suits.
 */
const kindOf = ({ spiritCfg }: WornSpirit): number => spiritCfg?.[t_itemEquipSpirit_spiritType] ?? 0;
const colourOf = ({ itemCfg }: WornSpirit): number => itemCfg[t_item_color] ?? 0;

/** Any piece is better than an empty slot; a worn piece is beaten only by a higher colour of its own kind. */
export const isBetterSpirit = (piece: WornSpirit, worn: WornSpirit | undefined): boolean =>
  !worn || (kindOf(piece) === kindOf(worn) && colourOf(piece) > colourOf(worn));

function slotOf(hero: HeroEntity, part: number): SpiritSlot {
  const worn = wornIn(hero, part);
  if (worn)
    return {
      part,
      state: CommonState.equip_wear,
      isLock: false,
      itemCfg: worn.itemCfg,
      spiritCfg: worn.spiritCfg,
    };
  const itemCfg = hero.equipEntity.getEquipDefaultCfg(part);
  // Here isPartEquiped says that the slot has been opened, not that a piece is in it: this line is
  // reached only when nothing is worn.
  return { part, state: CommonState.equip_null, isLock: !hero.isPartEquiped(part), itemCfg };
}

function openTest(hero: HeroEntity, part: number): OpenResult {
  const general = spiritEquipCheckMap[part];
  // The equip index is added only for parts that the map knows. Spreading false adds no key, so
  // the test never gets an undefined index.
  const about = { heroId: hero.id, ...(general !== undefined && { heroEquipIndex: general }) };
  return hero.userEntity.checkOpen(getOpenConditon(spiritOpening(part)), about);
}

function detailOf(hero: HeroEntity, part: number): SpiritDetail {
  // The worn piece is read here as well, because slotOf hands on only its table rows and not its
  // id or record.
  const worn = wornIn(hero, part);
  const shown = slotOf(hero, part);
  return {
    ...shown,
    helpCfg: getItemById(cfg_c_help, FIRST_HELP + part - slot.spiritWeapon),
    openCon: getOpenConditon(spiritOpening(part)) ?? [],
    ...(worn && { equipData: worn.equipData, ...activeSuits(hero, worn.itemId) }),
    ...(shown.isLock && { openInfo: openTest(hero, part) }),
  };
}

function suitsOf(hero: HeroEntity, part: number) {
  const worn = isApparatusSpirit(part) ? wornIn(hero, part) : undefined;
  // Undefined for another kind of part, for an empty slot and for a kind outside 1 to 4, for which
  // allSuits has no list. The screen then gets no suit information at all.
  const suitInfo = worn && allSuits(kindOf(worn));
  return (
    suitInfo && {
      part,
      id: worn.itemId,
      spiritCfg: worn.spiritCfg,
      ...activeSuits(hero, worn.itemId),
      suitInfo,
    }
  );
}

/**
 * Left out, the kind is 0, so the bag is not narrowed to one kind.
 */
const changeOf = (hero: HeroEntity, part: number, kind = 0): SpiritChange => ({
  eqList: hero.equipEntity.getSpiritEquipBag(getSpiritEquipType(part), kind),
  curEquip: wornIn(hero, part),
});

/** The hero model's questions about spirits. */
export class SpiritSlots {
  getSpiritEquipList(this: HeroManagerEntity, index?: Place): SpiritSlot[] {
    const hero = heroAt(this, index);
    // An unknown hero gives an empty list rather than locked slots.
    return hero ? PARTS.map((part) => slotOf(hero, part)) : [];
  }
  /** Kind 0 stands for all kinds. */
  getSpiritChangeInfo(this: HeroManagerEntity, part: number, kind: number): SpiritChange | undefined {
    return this.selectedHero && changeOf(this.selectedHero, part, kind);
  }

  /**
   * The refusals go from the general to the particular: no hero, a part that is not a spirit slot,
   * a slot already open, and only then the opening conditions. The first that applies is the one
   * reported.
   */
  checkSpiritUnlock(this: HeroManagerEntity, index: Place, part: number): CheckResult {
    const hero = heroAt(this, index);
    if (!hero) return resultOf([code.noHero]);
    if (!isApparatusSpirit(part)) return resultOf([code.systemError]);
    if (hero.isPartEquiped(part)) return resultOf([code.isActivate]);
    // The message depends on the part: spiritRefusal names the entry to take from the code table.
    return resultOf(openTest(hero, part).isOpen ? undefined : [code[spiritRefusal(part)]]);
  }

  /** Whether the bag holds something better for an open slot. */
  checkSpiritWear(this: HeroManagerEntity, index: Place, part: number): boolean {
    const hero = heroAt(this, index);
    if (!hero || !isApparatusSpirit(part) || !hero.isPartEquiped(part)) return false;
    // All kinds are fetched, since any piece will do for an empty slot. Once something is worn,
    // isBetterSpirit narrows by kind: against kind 2 of colour 4, a kind 3 of colour 6 loses and a
    // kind 2 of colour 5 wins.
    const { eqList, curEquip } = changeOf(hero, part);
    return eqList.some((piece) => isBetterSpirit(piece, curEquip));
  }
}

/** Six more slots for each hero, which are unlocked one by one. Spirits are put on like other pieces. */
export const spiritSlots = {
  values: {
    cp_spiritEquipList: ofSelected((hero) => PARTS.map((part) => slotOf(hero, part))),
    cp_equipSpirit: (heroes: HeroManagerEntity, { part }: { part: number }): SpiritDetail | undefined => {
      // Remembered before the checks, so the part changes even when the value turns out undefined.
      heroes.curEquipPart = part;
      return heroes.selectedHero && isApparatusSpirit(part) ? detailOf(heroes.selectedHero, part) : undefined;
    },
    cp_equipSpiritSuit: ofSelected((hero, { part }: { part: number }) => suitsOf(hero, part)),
    cp_equipSpiritChange: ofSelected((hero, { part, type }: { part: number; type: number }) =>
      changeOf(hero, part, type),
    ),
  },

  commands: {
    [cmdID.spiritUnlock]: (heroes: HeroManagerEntity, { part }: { part: number }) => {
      const hero = heroes.selectedHero;
      // The hero is tested first because its id goes into the request; nothing is sent unless the
      // check is passed.
      if (!hero || !allows(heroes, heroes.checkSpiritUnlock(null, part))) return;
      heroes.ask(cmdID.spiritUnlock, 'a_equip_openSpirit', { heroId: hero.id, index: part });
    },
    [cmdID.spiritUnload]: (heroes: HeroManagerEntity, { part }: { part: number }) => {
      const hero = heroes.selectedHero;
      if (!hero) return;
      heroes.curEquipPart = part;
      // The server is told the id held in the slot along with the part.
      const equipId = hero.getEquipDataByPart(part);
      heroes.ask(cmdID.spiritUnload, 'a_equip_stripSpiritEquip', { heroId: hero.id, index: part, equipId });
    },
  },

  answers: {
    [cmdID.spiritUnlock]: (heroes: HeroManagerEntity, answer: PlainRecord = {}): PlainRecord => {
      // The slot list carries the lock, so it is built and sent again once a slot has opened.
      heroes.publish('cp_spiritEquipList');
      return answer;
    },
    [cmdID.spiritUnload]: (heroes: HeroManagerEntity, answer: PlainRecord = {}): PlainRecord | undefined => {
      // The selection may be gone by the time the answer arrives; then there is no hero to
      // announce.
      if (!heroes.selectedHero) return undefined;
      heroes.tell('cp_equip_changed', heroes.selectedHero);
      return answer;
    },
  },
} satisfies Feature<'heroManagerEntity'>;
