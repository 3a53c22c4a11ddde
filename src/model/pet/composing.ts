/*
 * Offers the pets in the bag for composing, lists the formulas to be shown, and sends the two
 * chosen pets to the server. The bag list is worked out from the current item counts each time it
 * is asked for, so an answer only has to publish it again.
 */
import { cmdID } from '../../defs/models/heroTalismanEntity';
import { findItems, type Row } from '../../defs/tables/access';
import {
  cfg_t_talisman,
  cfg_t_talismanConpound,
  t_item_color,
  t_talisman_id,
  t_talisman_showOrder,
  t_talismanConpound_id,
  t_talismanConpound_isShow,
  t_talismanConpound_obtainId,
  t_talismanConpound_reqItems,
} from '../../defs/tables/columns';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { player } from '../player';
import type { HeroTalismanEntity } from './HeroTalismanEntity';
import { rowsOfPet } from './rows';

export interface PetInBag {
  /** As a text, the form in which the server gets it. */
  itemId: string;
  itemCfg: Row<'t_item'>;
  talismanCfg: Row<'t_talisman'>;
  num: number;
}

/**
 * The screen has to rely on the order of the items, as nothing else marks the pet obtained.
 */
export interface PetFormula {
  /** The two pets that are needed, then the one obtained. */
  itemArr: Pick<PetInBag, 'itemCfg' | 'talismanCfg'>[];
  composeCfg: Row<'t_talismanConpound'>;
}

/** Pets from this colour on cannot be given up. */
const TOO_RARE = 6;

/**
 * A missing order counts as 0, which keeps the pet out of the bag list.
 */
const orderOf = (row: Row<'t_talisman'>): number => row[t_talisman_showOrder] ?? 0;

/**
 * Sorted by ascending show order. A pet must be in the bag at least once and have a colour below
 * the limit: 5 is listed, 6 is not, and a missing colour counts as 0.
 */
function petsInBag(): PetInBag[] {
  return findItems(cfg_t_talisman, (row) => orderOf(row) > 0)
    .sort((a, b) => orderOf(a) - orderOf(b))
    .map((talismanCfg) => {
      const id = talismanCfg[t_talisman_id];
      return {
        itemId: String(id),
        itemCfg: rowsOfPet(id).itemCfg,
        talismanCfg,
        num: player().getItemNum(id),
      };
    })
    .filter(({ itemCfg, num }) => num > 0 && (itemCfg[t_item_color] ?? 0) < TOO_RARE);
}

function formulas(): PetFormula[] {
  return findItems(cfg_t_talismanConpound, (row) => !!row[t_talismanConpound_isShow]).map((composeCfg) => {
    const talismanCfg = rowsOfPet(composeCfg[t_talismanConpound_id]).petCfg;
    // The obtained pet must be added last, since its place in the array identifies it.
    const ids = [
      ...(composeCfg[t_talismanConpound_reqItems] ?? []),
      composeCfg[t_talismanConpound_obtainId] ?? 0,
    ];
    return { itemArr: ids.map((id) => ({ itemCfg: rowsOfPet(id).itemCfg, talismanCfg })), composeCfg };
  });
}

/** Two pet items become a new one. */
export const composing = {
  values: { cp_petCompound: petsInBag, cp_specialPetCompound: formulas },

  commands: {
    [cmdID.talismanConpound]: (
      pets: HeroTalismanEntity,
      { trumpId1, trumpId2 }: { trumpId1: string; trumpId2: string },
    ): void => pets.buy(cmdID.talismanConpound, 'a_talisman_talismanConpound', { trumpId1, trumpId2 }),
  },

  answers: {
    [cmdID.talismanConpound]: (pets: HeroTalismanEntity, answer: PlainRecord = {}): PlainRecord => {
      pets.publish('cp_petCompound');
      return answer;
    },
  },
} satisfies Feature<'heroTalismanEntity'>;
