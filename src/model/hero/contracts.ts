/*
 * Describes the contract piece in one equipment part of a hero, and what its next level takes.
 * roleContract reads only the hero and the tables, so it serves a hero of another player as well.
 * ownContract starts from that result and adds what depends on the player's own bag. The value
 * cp_roleContractInfo runs ownContract for the selected hero and passes the empty selection on as
 * it is.
 */
import { Game } from '../../core/app/Game';
import type { Feature } from '../../core/model/Feature';
import { CommonState } from '../../defs/consts/states';
import { heroEquipIndexKey } from '../../defs/enums/equipment';
import { itemTypeKey } from '../../defs/enums/items';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_c_game,
  cfg_t_angelDemonEquip,
  cfg_t_item,
  cfg_t_itemAngelDemon,
  t_angelDemonEquip_needItems,
  t_angelDemonEquip_nextId,
  t_itemAngelDemon_star,
  t_itemAngelDemon_type,
} from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { addNeedItems, getItemCfg, type NeedItem } from '../../defs/util/items';
import type { HeroManagerEntity } from './HeroManagerEntity';
import type { HeroEntity } from './record/HeroEntity';

const PART = heroEquipIndexKey.angelOrDemon;
const TOP_STAR = 4;

/** The angel or demon that goes with a hero. */
export interface RoleContract {
  part: number;
  state: number;
  /** It has no next level, at least under its stars. */
  isMax: boolean;
  /**
   * Stays false in the result of roleContract; only ownContract works it out.
   */
  upStar: boolean;
  itemCfg?: Row<'t_item'> | null;
  contractCfg?: Row<'t_itemAngelDemon'> | null;
  starPropCfg?: string | undefined;
  nextItemCfg?: Row<'t_item'> | null;
  nextContractCfg?: Row<'t_itemAngelDemon'> | null;
  needItems?: Record<number, NeedItem>;
}

/** The contract of any hero. */
export function roleContract(hero: HeroEntity): RoleContract {
  const id = hero.getEquipTempIdByPart(PART);
  // A missing id and an id of 0 both mean an empty part.
  if (!id) return { part: PART, state: CommonState.equip_null, isMax: false, upStar: false };
  const contractCfg = getItemById(cfg_t_itemAngelDemon, id);
  // No row and no follower both give 0. Spreading that 0 below adds no fields, so the next item
  // and contract are then absent.
  const nextId = getItemById(cfg_t_angelDemonEquip, id)?.[t_angelDemonEquip_nextId] ?? 0;
  return {
    part: PART,
    state: CommonState.equip_wear,
    isMax: !nextId,
    upStar: false,
    itemCfg: getItemById(cfg_t_item, id),
    contractCfg,
    starPropCfg: getItemById(cfg_c_game, id_c_game.contractProp)?.[contractCfg?.[t_itemAngelDemon_type] ?? 0],
    ...(nextId && {
      nextItemCfg: getItemById(cfg_t_item, nextId),
      nextContractCfg: getItemById(cfg_t_itemAngelDemon, nextId),
    }),
  };
}

function ownContract(hero: HeroEntity): RoleContract {
  const contract = roleContract(hero);
  const bag = Game.getEntity('bagEntity');
  if (contract.state === CommonState.equip_null) {
    const hasSome = bag.getItemListByType(itemTypeKey.angelDemon).length > 0;
    return { ...contract, state: hasSome ? CommonState.equip_unwear : CommonState.equip_null };
  }
  // Stars and levels are judged apart: a piece of 3 stars without a next id has both isMax and
  // upStar true, while one of 4 stars has upStar false.
  const upStar = (contract.contractCfg?.[t_itemAngelDemon_star] ?? 0) < TOP_STAR;
  if (contract.isMax) return { ...contract, upStar };
  const needItems: Record<number, NeedItem> = {};
  const row = getItemById(cfg_t_angelDemonEquip, hero.getEquipTempIdByPart(PART)!);
  // A row without a list leaves needItems empty, which differs from the absent needItems of a
  // piece at its last level.
  for (const [item, count] of row?.[t_angelDemonEquip_needItems] ?? []) {
    addNeedItems(needItems, item, count, getItemCfg(item) as Row<'t_item'>, bag.getItemNum(item));
  }
  return { ...contract, upStar, needItems };
}

export const contracts = {
  values: {
    cp_roleContractInfo: ({ selectedHero }: HeroManagerEntity) => selectedHero && ownContract(selectedHero),
  },
} satisfies Feature<'heroManagerEntity'>;
