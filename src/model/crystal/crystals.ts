/*
 * Shows the crystals of a hero and moves them up a chain in which the next crystal has the item id
 * one higher. The base functions describe what is worn; getRoleCrystalList and crystalBreak add
 * whether something can be put on or raised, and at what cost. Commands act on the selected hero,
 * and their answers update that hero's data before the lists are published again. The part being
 * raised is kept in curEquipPart between request and answer.
 */
import { Game } from '../../core/app/Game';
import type { Feature } from '../../core/model/Feature';
import { CommonState } from '../../defs/consts/states';
import { heroEquipIndexKey } from '../../defs/enums/equipment';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  c_compound_reqCount1,
  c_compound_reqItems1,
  cfg_c_compound,
  cfg_t_item,
  cfg_t_itemBreak,
} from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { getInitBreakRingId, isBreakRing } from '../../defs/util/equipSlots';
import { getItemCfg } from '../../defs/util/items';
import { type Cost, createNeedItem } from '../../rules/item/costs';
import { allows, type Obstacle, resultOf, shortOf } from '../check';
import type { CheckResult } from '../equip/spirits';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import { HeroEntity } from '../hero/record/HeroEntity';
import { offerOf } from '../hero/steps';

/** A crystal of a hero, or the first one of its kind while the slot is empty. */
export interface RoleCrystal {
  part: number;
  id: number;
  itemCfg: Row<'t_item'> | null;
  breakCfg: Row<'t_itemBreak'> | null;
  /**
   * equip_wear or equip_null from roleCrystals. getRoleCrystalList replaces equip_null by the
   * result of offerOf, and equip_wear by equip_change when the next step has no obstacle.
   */
  state: number;
}

/**
 * An empty slot has only the first three fields. At the end of the chain the crystal's own rows
 * are present, but the next ones and needItems are missing.
 */
export interface CrystalBreak {
  part: number;
  state: number;
  isMax: boolean;
  itemId?: number;
  itemCfg?: Row<'t_item'> | null;
  breakCfg?: Row<'t_itemBreak'> | null;
  compoundCfg?: Row<'c_compound'> | null;
  nextItemCfg?: Row<'t_item'> | null;
  nextBreakCfg?: Row<'t_itemBreak'> | null;
  needItems?: Cost;
}

/**
 * The order of this list is the order of the rows that roleCrystals returns.
 */
const CRYSTAL_PARTS = Object.values(heroEquipIndexKey).filter(isBreakRing);

const rowsOf = (id: number) => ({
  itemCfg: getItemById(cfg_t_item, id),
  breakCfg: getItemById(cfg_t_itemBreak, id),
});

/** The crystals of any hero. */
export const roleCrystals = (hero: HeroEntity): RoleCrystal[] =>
  CRYSTAL_PARTS.map((part) => {
    const worn = hero.getEquipTempIdByPart(part);
    // An empty slot borrows the first crystal of its kind for display; if the part has none, the
    // id is 0.
    const id = worn || (getInitBreakRingId(part) ?? 0);
    return { part, id, ...rowsOf(id), state: worn ? CommonState.equip_wear : CommonState.equip_null };
  });

/**
 * isMax stays false here even for the last crystal, because only crystalBreak looks at the next
 * step.
 */
export function wornCrystal(hero: HeroEntity, part: number): CrystalBreak {
  const itemId = hero.getEquipTempIdByPart(part);
  if (!itemId) return { part, state: CommonState.equip_null, isMax: false };
  return { part, state: CommonState.equip_wear, isMax: false, itemId, ...rowsOf(itemId) };
}

/** What the next crystal takes; nothing when there is none. */
function stepFrom(itemId: number) {
  // The recipe is stored under the crystal it yields: for item 100 the cost is in row 101. Whether
  // a next crystal exists is decided by the item table alone; without a recipe row the step still
  // counts, with item 0 and count 0.
  const compoundCfg = getItemById(cfg_c_compound, itemId + 1);
  if (!getItemById(cfg_t_item, itemId + 1)) return undefined;
  const { [c_compound_reqItems1]: item = 0, [c_compound_reqCount1]: count = 0 } = compoundCfg ?? {};
  return { compoundCfg, item, count };
}

/**
 * Undefined means that nothing stands in the way. A missing hero and an empty slot both give code
 * 0, the end of the chain gives lvMax, and otherwise shortOf judges the material.
 */
function obstacleOf(hero: HeroEntity | undefined, part: number): Obstacle | undefined {
  const itemId = hero?.getEquipTempIdByPart(part);
  if (!itemId) return [0];
  const step = stepFrom(itemId);
  return step ? shortOf(step.item, step.count) : [code.lvMax];
}

const getRoleCrystalList = (hero: HeroEntity): RoleCrystal[] =>
  roleCrystals(hero).map((crystal) => {
    // For an empty slot the question is whether the first crystal can be put on, so the id
    // borrowed by roleCrystals is passed to offerOf.
    if (crystal.state === CommonState.equip_null) return { ...crystal, state: offerOf(crystal.id) };
    return obstacleOf(hero, crystal.part) ? crystal : { ...crystal, state: CommonState.equip_change };
  });

function crystalBreak(hero: HeroEntity, part: number): CrystalBreak {
  const crystal = wornCrystal(hero, part);
  const { itemId } = crystal;
  if (!itemId) return crystal;
  const step = stepFrom(itemId);
  // Returned before any cost is worked out, since there is no next row to read it from.
  if (!step) return { ...crystal, isMax: true };
  const next = rowsOf(itemId + 1);
  const { item, count, compoundCfg } = step;
  // The amount in the bag goes into needItems beside the required count, so a cost can be shown
  // even when it cannot be paid.
  const held = Game.getEntity('bagEntity').getItemNum(item);
  return {
    ...crystal,
    compoundCfg,
    nextItemCfg: next.itemCfg,
    nextBreakCfg: next.breakCfg,
    needItems: createNeedItem(item, count, getItemCfg(item) as Row<'t_item'>, held),
  };
}

/** The hero model's questions about crystals. Without an index they are about the selected hero. */
export class Crystals {
  /**
   * The default replaces only undefined. checkCrystalBreak uses ?? instead, so there null also
   * means the selected hero, as the crystalBreak command relies on.
   */
  getRoleCrystalList(this: HeroManagerEntity, index = this.selectedIndex): RoleCrystal[] {
    const hero = this.getHeroByIndex(index);
    return hero ? getRoleCrystalList(hero) : [];
  }
  checkCrystalBreak(this: HeroManagerEntity, index: number | null | undefined, part: number): CheckResult {
    return resultOf(obstacleOf(this.getHeroByIndex(index ?? this.selectedIndex), part));
  }
}

/** Four crystals a hero, each of which becomes the next one of its kind. */
export const crystals = {
  values: {
    // Without a selected hero the empty value is passed on instead of a list.
    cp_roleCrystalList: ({ selectedHero }: HeroManagerEntity) =>
      selectedHero && getRoleCrystalList(selectedHero),
    cp_crystalBreakInfo: ({ selectedHero }: HeroManagerEntity, { part }: { part: number }) =>
      selectedHero && crystalBreak(selectedHero, part),
  },

  commands: {
    [cmdID.crystalWear]: (heroes: HeroManagerEntity, { itemId: breakId }: { itemId: number }) => {
      const { selectedHero } = heroes;
      // Nothing is sent while no hero is selected.
      if (selectedHero)
        heroes.ask(cmdID.crystalWear, 'a_smelt_wearParRing', { heroId: selectedHero.id, breakId });
    },

    [cmdID.crystalBreak]: (
      heroes: HeroManagerEntity,
      { part, itemId: breakId }: { part: number; itemId: number },
    ) => {
      const { selectedHero } = heroes;
      if (!selectedHero) return;
      // The check goes by the crystal worn in this part and stops the request on an empty slot, at
      // the end of the chain or when material is short.
      if (!allows(heroes, heroes.checkCrystalBreak(null, part))) return;
      // The answer handler has no part of its own and publishes for this one, so it must be set
      // for each request; otherwise the details of an earlier part would be refreshed.
      heroes.curEquipPart = part;
      heroes.ask(cmdID.crystalBreak, 'a_smelt_ringBreak', { heroId: selectedHero.id, breakId });
    },
  },

  answers: {
    [cmdID.crystalWear]: (heroes: HeroManagerEntity, answer: Record<string, unknown> = {}) => {
      heroes.updateHeroEntityEx(answer);
      heroes.publish('cp_roleCrystalList');
      return answer;
    },
    [cmdID.crystalBreak]: (heroes: HeroManagerEntity, answer: Record<string, unknown> = {}) => {
      // Both values are computed from the hero, so they follow the update; before it they would
      // still show the old crystal.
      heroes.updateHeroEntityEx(answer);
      heroes.publish('cp_roleCrystalList');
      heroes.publish('cp_crystalBreakInfo', { part: heroes.curEquipPart });
      return answer;
    },
  },
} satisfies Feature<'heroManagerEntity'>;
