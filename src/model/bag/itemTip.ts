/*
 * Builds the record that an item's tip shows by merging partial objects into one. The defaults
 * come first, then what the item's type adds, then what the place where the tip was opened adds,
 * and last the affix part, so a later part overwrites a field that an earlier one has set. Type
 * and place each pick a function from a lookup table, and a key without an entry adds nothing. The
 * functions return just the fields they know, which leaves the defaults standing for the rest.
 */
import type { Feature } from '../../core/model/Feature';
import { Game } from '../../core/app/Game';
import { CommonState } from '../../defs/consts/states';
import { bossFatigueGroupTypeKey } from '../../defs/enums/bosses';
import { bagTypeKey, itemTypeKey, spItemIdKey } from '../../defs/enums/items';
import { getItemById, namedCell, type Row } from '../../defs/tables/access';
import {
  cfg_c_game,
  cfg_t_affix,
  cfg_t_affixRes,
  cfg_t_item,
  cfg_t_itemAngelDemon,
  cfg_t_itemBreak,
  cfg_t_itemEquip,
  cfg_t_itemEquipSpirit,
  cfg_t_itemLogic,
  cfg_t_itemRealm,
  cfg_t_sellItem,
  cfg_t_skill,
  cfg_t_talisman,
  cfg_t_talismanSkill,
  t_affix_affixResId,
  t_affixRes_needAffixes,
  t_item_devilEnergy,
  t_item_dropId,
  t_item_type,
  t_itemLogic_create,
  t_itemLogic_needItems,
  t_sellItem_items,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { filterByBagTag, getItemCfg, isItemHaveComWay } from '../../defs/util/items';
import type { ItemDetailRecord, SetBonus } from '../../rules/item/records';
import { readNumbers } from '../../rules/text/parameters';
import type { BagEntity } from './BagEntity';
import { isLocked, pieceOf } from '../equip/pieces';
import { hasDevilEnergy, stackOf } from './tabs';

interface Question {
  itemId: number;
  /**
   * Names one piece of equipment; if the bag's equipment knows it, the tip is about that piece and
   * not about the number held.
   */
  equipId?: number | string | null;
  /** Where the tip was opened from. */
  itemOper?: number;
  original?: { armsId?: number; part?: number } | null;
}

type Part = Partial<ItemDetailRecord>;

const rowOf = (itemId: number): Row<'t_item'> => getItemCfg(itemId) as Row<'t_item'>;

/** What a kind of item adds. */
const KINDS: Readonly<Record<number, ((itemId: number, bag: BagEntity) => Part) | undefined>> = {
  [itemTypeKey.equip]: (id) => ({ equipCfg: getItemById(cfg_t_itemEquip, id) }),
  [itemTypeKey.rebirth]: (id) => ({ realmCfg: getItemById(cfg_t_itemRealm, id) }),
  [itemTypeKey.break]: (id) => ({ breakCfg: getItemById(cfg_t_itemBreak, id) }),
  [itemTypeKey.angelDemon]: (id) => ({ angelDemonCfg: getItemById(cfg_t_itemAngelDemon, id) }),
  [itemTypeKey.gift]: (id) => ({ petCfg: getItemById(cfg_t_talisman, id) }),
  [itemTypeKey.spirit]: (id) => ({ spiritCfg: getItemById(cfg_t_itemEquipSpirit, id) }),
  [itemTypeKey.chest]: box,
};

/**
 * A box without a logic row still gives a part: its rewards are then an empty list and no key item
 * is named.
 */
function box(itemId: number, bag: BagEntity): Part {
  const boxCfg = getItemById(cfg_t_itemLogic, itemId);
  const itemCfg = rowOf(itemId);
  const rewards = (boxCfg?.[t_itemLogic_create] ?? []).map(([id, count]) => ({
    id,
    cfg: rowOf(id),
    itemEquipCfg: getItemById(cfg_t_itemEquip, id),
    count,
  }));
  // The cell is a flat pair of the key's item id and the amount needed. Without the cell, key is
  // undefined and needItem is left out altogether, so its absence means that no key is needed.
  const [key, oneCost] = boxCfg?.[t_itemLogic_needItems] ?? [];
  return {
    boxCfg,
    rewards,
    ...(key !== undefined && {
      needItem: { id: key, cfg: rowOf(key), oneCost, count: bag.getItemNum(key) },
    }),
    ...(itemCfg[t_item_devilEnergy] && { energyEnough: hasDevilEnergy(bag, itemCfg) }),
  };
}

/** The fatigue that each potion takes away. */
const CURES: Readonly<Record<number, number | undefined>> = {
  [spItemIdKey.fatiguePotion]: bossFatigueGroupTypeKey.hjSMBZ,
  [spItemIdKey.magicKingPotion]: bossFatigueGroupTypeKey.devil,
};

/** A potion is of no use beyond what there is to be healed. */
function usable(bag: BagEntity, itemId: number): number {
  const held = bag.getItemNum(itemId);
  const fatigueGroup = CURES[itemId];
  // Other items are limited to one stack: with 250 held and a stack of 99 the answer is 99.
  if (fatigueGroup === undefined) return Math.min(held, stackOf(rowOf(itemId)));
  // With a fatigue of 3 and 5 potions held the answer is 3; with no fatigue it is 0, even if
  // potions are there.
  return Math.min(bag.user.getExHJbossData(fatigueGroup).num, held);
}

/**
 * The owned piece must be spread last, because its num of 1 replaces the count from usable.
 */
function fromBag(bag: BagEntity, { itemId, equipId }: Question): Part {
  const sale = getItemById(cfg_t_sellItem, itemId)?.[t_sellItem_items];
  return {
    num: usable(bag, itemId),
    ...(sale && { exchangeItem: sale.map(([id, price]) => ({ id, cfg: rowOf(id), price })) }),
    ...ownedPiece(bag, equipId ?? ''),
  };
}

function ownedPiece(bag: BagEntity, equipId: number | string): Part {
  const equipData = bag.equips.getDataByEquipId(equipId);
  const piece = equipData && pieceOf(String(equipId), equipData);
  // An empty part leaves the num of the caller untouched.
  if (!piece) return {};
  return { equipId, equipData, isLock: isLocked(piece), num: 1 };
}

/** For a slot that takes the item. */
function forSlot(bag: BagEntity, { itemId }: Question): Part {
  const num = bag.getItemNum(itemId);
  const { item_state_wear, item_state_comp, item_state_way, item_state_normal } = CommonState;
  // The tests run from the best case to the worst, and the first that fits decides. Having the
  // item wins over composing it, and composing wins over looking for it. Only this branch sets
  // num; in the others the default of 0 from cp_itemDetail stands.
  if (num > 0) return { num, state: item_state_wear };
  if (bag.isItemCanCompose(itemId)) return { state: item_state_comp };
  if (rowOf(itemId)[t_item_dropId]?.length) return { state: item_state_way };
  return { state: isItemHaveComWay(itemId) ? item_state_comp : item_state_normal };
}

/**
 * Marks, as the second entry of a skill cell, a skill that is looked up among the talisman skills.
 * Other kinds, and a missing one, lead to the ordinary skill table.
 */
const PET_SKILL = 1;

/** The skills that a set of affixes gives, by how many of them are worn. */
const setBonuses = (set: Row<'t_affixRes'>): SetBonus[] =>
  readNumbers(getItemById(cfg_c_game, id_c_game.magicKingCfg)?.[5]).flatMap((suitNum): SetBonus[] => {
    // The column's name is made from the count, so 5 reads skill5. The cast merely satisfies the
    // compiler: a new count in the config needs a column of that name too.
    const [skill, kind] = namedCell('t_affixRes', set, `skill${suitNum as 2 | 5 | 8}`) ?? [];
    // An empty list makes flatMap drop the count, so the result has no gaps for steps without a
    // skill.
    if (skill === undefined) return [];
    return kind === PET_SKILL
      ? [{ suitNum, talismaCfg: getItemById(cfg_t_talismanSkill, skill) }]
      : [{ suitNum, skillCfg: getItemById(cfg_t_skill, skill) }];
  });

function affix({ itemId, original }: Question): Part {
  const affixCfg = getItemById(cfg_t_affix, itemId);
  const groupCfg = getItemById(cfg_t_affixRes, affixCfg?.[t_affix_affixResId] ?? 0);
  // An affix outside any set has no group fields at all, rather than empty lists.
  if (!groupCfg) return { affixCfg };
  // With 0 for a missing hero, isWear is false for each affix and the hero model isn't asked.
  const armsId = original?.armsId ?? 0;
  const heroes = Game.getEntity('heroManagerEntity');
  const groupArr = (groupCfg[t_affixRes_needAffixes] ?? []).map((id) => ({
    isWear: armsId > 0 && heroes.checkAffixIsWear(armsId, id),
    cfg: rowOf(id),
  }));
  return { affixCfg, groupCfg, groupArr, suitArr: setBonuses(groupCfg) };
}

const OPERATIONS: Readonly<Record<number, ((bag: BagEntity, question: Question) => Part) | undefined>> = {
  [CommonState.item_oper_bag]: fromBag,
  [CommonState.item_oper_wear]: forSlot,
};

/** The content of an item's tip, which depends on where it was opened. */
export const itemTip = {
  values: {
    cp_itemDetail: (bag: BagEntity, question: Question): ItemDetailRecord | undefined => {
      const { itemId, itemOper = 0 } = question;
      const itemCfg = getItemById(cfg_t_item, itemId);
      // Without a row there is nothing to show, and the parts below rely on the row being there.
      if (!itemCfg) return undefined;
      return {
        itemId,
        itemCfg,
        itemOper,
        userLv: bag.user.getLvl(),
        state: CommonState.item_state_normal,
        num: 0,
        ...KINDS[itemCfg[t_item_type] ?? 0]?.(itemId, bag),
        ...OPERATIONS[itemOper]?.(bag, question),
        ...(filterByBagTag(itemCfg, bagTypeKey.affix) && affix(question)),
      };
    },
  },
} satisfies Feature<'bagEntity'>;
