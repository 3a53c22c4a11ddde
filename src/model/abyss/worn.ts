/*
 * Reads what a hero wears from the abyss and joins it with the table rows that describe it,
 * without changing the hero. An empty part is represented by the first piece the hero's job can
 * make, so there is an item to show either way. abyssEquips gathers the parts and abyssPiece
 * details one of them, both on top of the same basic entry.
 */
import { CommonState } from '../../defs/consts/states';
import { heroEquipIndexKey as slot } from '../../defs/enums/equipment';
import { prop_HeroEntity as key } from '../../defs/models/heroEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_c_game,
  cfg_t_holyEquip,
  cfg_t_holyStrength,
  cfg_t_item,
  cfg_t_itemEquip,
  t_holyEquip_nextId,
  t_item_itemLvl,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { isHolyEquip } from '../../defs/util/equipSlots';
import { SUIT_SIZES } from '../../rules/suits';
import { readGroups } from '../../rules/text/parameters';
import { HeroEntity } from '../hero/record/HeroEntity';
import type { EquipRecord } from '../hero/record/records';

/* What heroes wear from the abyss, the player's own ones and others. */

export interface AbyssEquip {
  part: number;
  /**
   * Upgrade if the part is filled, compose if it is empty.
   */
  state: number;
  itemId: number;
  itemCfg: Row<'t_item'> | null;
}

/** The levels and experiences of badge and codex. */
type HolyLevels = [badge: number, badgeExp: number, codex: number, codexExp: number];

export interface HolyParts {
  holyArr: HolyLevels;
  hzHolyCfg: Row<'t_holyStrength'> | null;
  fdHolyCfg: Row<'t_holyStrength'> | null;
}

export interface AbyssEquips {
  eqList: AbyssEquip[];
  abyss: HolyParts | null;
  /** A resonance can rise. */
  activeResonate: boolean;
}

const PARTS = Object.values(slot).filter(isHolyEquip);

/** The first piece of a part for a job, and what it is made of. */
export function getAbyssInitId(job: number, part: number): [itemId: number, stone: number, count: number] {
  const row = getItemById(cfg_c_game, id_c_game.holyEquip);
  // The groups stand in the order of the parts from the sword on, so part slot.sword + 1 takes the
  // second. The job number picks the column, while column 0 holds the stone. A missing group gives
  // id 0 and count 0.
  const [itemId = 0, count = 0] = readGroups(row?.[job], ',', ':')[part - slot.sword] ?? [];
  return [itemId, row?.[0] ?? 0, count];
}

export function holyParts(hero: HeroEntity): HolyParts {
  const [badge, badgeExp, codex, codexExp] = hero.get<readonly number[]>(key.holyArr) ?? [];
  // Experience counts only from level 1 on: [0, 40, 2, 15] becomes [0, 0, 2, 15]. A hero without
  // the field gets four zeros.
  return {
    holyArr: [badge || 0, badge ? badgeExp || 0 : 0, codex || 0, codex ? codexExp || 0 : 0],
    hzHolyCfg: getItemById(cfg_t_holyStrength, badge || 0),
    fdHolyCfg: getItemById(cfg_t_holyStrength, codex || 0),
  };
}

/** One of both: 1 the badge, 2 the codex. */
export function holyPart(hero: HeroEntity, type: number) {
  const parts = holyParts(hero);
  const level = parts.holyArr[type === 1 ? 0 : 2];
  // The top is reached when the table has no row for the next level.
  return { type, ...parts, isMax: !getItemById(cfg_t_holyStrength, level + 1) };
}

function abyssEquip(hero: HeroEntity, part: number): AbyssEquip {
  const worn = hero.getEquipTempIdByPart(part);
  const itemId = worn ?? getAbyssInitId(hero.job, part)[0];
  const state = worn ? CommonState.eq_abyss_up : CommonState.eq_abyss_compose;
  return { part, state, itemId, itemCfg: getItemById(cfg_t_item, itemId) };
}

export function abyssEquips(hero: HeroEntity | undefined): AbyssEquips {
  if (!hero) return { eqList: [], abyss: null, activeResonate: false };
  const eqList = PARTS.map((part) => abyssEquip(hero, part));
  const levels = eqList.map(({ state, itemCfg }) =>
    state === CommonState.eq_abyss_up ? (itemCfg?.[t_item_itemLvl] ?? 0) : 0,
  );
  const activeResonate = SUIT_SIZES.some((size) => {
    // Size 4 at resonance 2 needs four pieces of level 3 or more, so levels 3, 3, 4, 3, 1, 0
    // suffice. As next is at least 1, empty parts, which count as 0, do not help.
    const next = (hero.holyRes[size] ?? 0) + 1;
    return levels.filter((level) => level >= next).length >= size;
  });
  return { eqList, abyss: holyParts(hero), activeResonate };
}

export interface AbyssPiece extends AbyssEquip {
  equipData?: EquipRecord | undefined;
  equipCfg: Row<'t_itemEquip'> | null;
  holyEquipCfg: Row<'t_holyEquip'> | null;
  nextEquipCfg?: Row<'t_itemEquip'> | null;
}

/** One part in detail. */
export function abyssPiece(hero: HeroEntity, part: number): AbyssPiece {
  const piece = abyssEquip(hero, part);
  const equipData = hero.getEquipInfoByPart(part);
  const holyEquipCfg = getItemById(cfg_t_holyEquip, piece.itemId);
  // Falsy for an empty part and for a piece that cannot grow; the spread below then adds no
  // nextEquipCfg at all.
  const nextId = equipData && holyEquipCfg?.[t_holyEquip_nextId];
  return {
    ...piece,
    ...(equipData && { equipData }),
    equipCfg: getItemById(cfg_t_itemEquip, piece.itemId),
    holyEquipCfg,
    ...(nextId && { nextEquipCfg: getItemById(cfg_t_itemEquip, nextId) }),
  };
}
