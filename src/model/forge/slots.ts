import { Game } from '../../core/app/Game';
import { CommonState } from '../../defs/consts/states';
import { prop_HeroEntity as key } from '../../defs/models/heroEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import { c_gem_gemLvl, cfg_t_item, cfg_t_itemEquip } from '../../defs/tables/columns';
import { isGeneralEquip } from '../../defs/util/equipSlots';
import type { HeroEntity } from '../hero/record/HeroEntity';
import { GENERAL_PARTS } from '../hero/wearing';

/** A general slot of a hero as the forge lists it. The levels belong to the slot, whatever is worn there. */
export interface ForgeEquip {
  part: number;
  state: number;
  strengthLvl: number;
  refineLvl: number;
  starLvl: number;
  /** How often the limit of the stars was lifted. */
  breakLvl: number;
  enchantLvl: number;
  gemLvl: number;
  /** Of the worn piece, or of the one that stands for an empty slot. */
  itemCfg: Row<'t_item'> | null;
  itemEquipCfg?: Row<'t_itemEquip'> | null;
}

/** A slot with a piece, which alone can be raised. */
export interface ForgeSlot extends ForgeEquip {
  /** Template of the piece. */
  id: number;
  /** Every slot has a gem, at least the first one. */
  gemCfg: Row<'c_gem'> | null;
  itemCfg: Row<'t_item'>;
  itemEquipCfg: Row<'t_itemEquip'> | null;
}

export function forgeSlot(hero: HeroEntity, part: number): ForgeSlot | undefined {
  const id = isGeneralEquip(part) ? hero.getEquipTempIdByPart(part) : undefined;
  const itemCfg = id ? getItemById(cfg_t_item, id) : null;
  if (!id || !itemCfg) return undefined;
  const level = (levels: number): number => hero.get<number[]>(levels)?.[part] ?? 0;
  const gemCfg = hero.getGemInfoByPart(part);
  return {
    part,
    id,
    state: CommonState.equip_wear,
    strengthLvl: level(key.intensifyArr),
    refineLvl: level(key.refineArr),
    starLvl: level(key.starArr),
    breakLvl: level(key.starTopArr),
    enchantLvl: level(key.enchantArr),
    gemCfg,
    gemLvl: (level(key.gemArr) && gemCfg?.[c_gem_gemLvl]) || 0,
    itemCfg,
    itemEquipCfg: getItemById(cfg_t_itemEquip, id),
  };
}

const emptySlot = (part: number): ForgeEquip => ({
  part,
  state: CommonState.equip_null,
  strengthLvl: 0,
  refineLvl: 0,
  starLvl: 0,
  breakLvl: 0,
  enchantLvl: 0,
  gemLvl: 0,
  itemCfg: Game.getEntity('equipEntity').getEquipDefaultCfg(part),
});

export const getForgeEquipList = (hero: HeroEntity | undefined): ForgeEquip[] =>
  hero ? GENERAL_PARTS.map((part) => forgeSlot(hero, part) ?? emptySlot(part)) : [];
