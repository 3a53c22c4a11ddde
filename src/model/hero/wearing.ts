/*
 * Tells what each general part of a hero wears, whether the bag holds something better, and
 * carries out a change of piece. For each part the worn piece is set beside the wearable ones from
 * the equipment entity, and that comparison feeds the part states, the change view and the search
 * for a better piece. A change request is checked locally, then sent to the server. The part is
 * kept in heroes.curEquipPart between request and answer, because the answer handler reads it from
 * there to republish the spirit view.
 */
import { Game } from '../../core/app/Game';
import { type Feature, told } from '../../core/model/Feature';
import { CommonState } from '../../defs/consts/states';
import { heroEquipIndexKey } from '../../defs/enums/equipment';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_t_item,
  cfg_t_itemEquip,
  cfg_t_itemEquipSpirit,
  t_item_level,
  t_itemEquip_job,
  t_itemEquip_type,
  t_itemEquipSpirit_type,
} from '../../defs/tables/columns';
import { id_c_msgCode } from '../../defs/tables/rowIds';
import { getEquipTypeByPart, isGeneralEquip } from '../../defs/util/equipSlots';
import type { HeroEntity } from './record/HeroEntity';
import type { PieceRecord, WearablePiece } from '../equip/pieces';
import type { HeroManagerEntity } from './HeroManagerEntity';

/** One of the eight general parts of a hero. */
export interface RoleEquip {
  part: number;
  state: number;
  /** Of the worn piece, or of the one that stands for an empty part. */
  itemCfg: Row<'t_item'> | null;
  itemEquipCfg?: Row<'t_itemEquip'> | null;
}

/**
 * The piece's own record beside its table rows. The record holds the item id at 0, the value used
 * for comparison at 2 and the worn flag at 3.
 */
export interface WornPiece {
  equipData: PieceRecord;
  itemCfg: Row<'t_item'>;
  equipCfg: Row<'t_itemEquip'> | null;
  evaluate: number;
}

/** What a part wears, and what it could wear, the best first. */
export interface EquipChange {
  part: number;
  eqList: WearablePiece[];
  curEquip?: WornPiece;
}

export interface BetterEquip {
  heroId: number;
  part: number;
  equip: WearablePiece;
}

/**
 * Sorted by number, because a plain sort would compare as text and put 10 before 2. The order
 * matters beyond display: getBetterEquip stops at the first part with an improvement.
 */
export const GENERAL_PARTS = Object.values(heroEquipIndexKey)
  .filter(isGeneralEquip)
  .sort((a, b) => a - b);

/**
 * Looked up at each call, so loading this module does not touch the game's entities.
 */
const equips = () => Game.getEntity('equipEntity');

/**
 * Gives undefined for an empty part and also for a piece whose item row is missing. A missing
 * equipment row is allowed and stays null.
 */
function wornIn(hero: HeroEntity, part: number): WornPiece | undefined {
  const equipData = hero.getEquipInfoByPart(part) as PieceRecord | undefined;
  const itemCfg = equipData && getItemById(cfg_t_item, equipData[0]);
  if (!itemCfg) return undefined;
  return {
    equipData,
    itemCfg,
    equipCfg: getItemById(cfg_t_itemEquip, equipData[0]),
    evaluate: equipData[2] ?? 0,
  };
}

/**
 * A part without an equipment type offers no candidates. The curEquip key is left out altogether
 * when nothing is worn.
 */
function equipChange(hero: HeroEntity, part: number): EquipChange {
  const type = getEquipTypeByPart(part);
  const curEquip = wornIn(hero, part);
  return {
    part,
    eqList: type === undefined ? [] : equips().getCanWearEquipList(type, hero.job),
    ...(curEquip && { curEquip }),
  };
}

/** The best piece of the bag, when it is better than the worn one. */
const improvement = ({ eqList: [best], curEquip }: EquipChange): WearablePiece | undefined =>
  best && (!curEquip || best.evaluate > curEquip.evaluate) ? best : undefined;

/** A part as it is worn, by any hero. */
export function wornEquip(hero: HeroEntity, part: number): RoleEquip {
  const worn = wornIn(hero, part);
  if (!worn) return { part, state: CommonState.equip_null, itemCfg: equips().getEquipDefaultCfg(part) };
  return { part, state: CommonState.equip_wear, itemCfg: worn.itemCfg, itemEquipCfg: worn.equipCfg };
}

/**
 * Starts from the plain worn state and changes it only when the bag has an improvement: empty
 * becomes equip_unwear, worn becomes equip_change. With a worn value of 120, a best piece of 120
 * changes nothing, while 121 does.
 */
function roleEquip(hero: HeroEntity, part: number): RoleEquip {
  const equip = wornEquip(hero, part);
  if (!improvement(equipChange(hero, part))) return equip;
  const isEmpty = equip.state === CommonState.equip_null;
  return { ...equip, state: isEmpty ? CommonState.equip_unwear : CommonState.equip_change };
}

export const getRoleEquipList = (hero: HeroEntity | undefined): RoleEquip[] =>
  hero ? GENERAL_PARTS.map((part) => roleEquip(hero, part)) : [];

export const getEquipChangeInfo = (hero: HeroEntity | undefined, part: number): EquipChange | undefined =>
  hero && equipChange(hero, part);

/**
 * Returns the first improvement in part order, not the largest one.
 */
export function getBetterEquip(hero: HeroEntity | undefined): BetterEquip | undefined {
  if (!hero) return undefined;
  for (const part of GENERAL_PARTS) {
    const equip = improvement(equipChange(hero, part));
    if (equip) return { heroId: hero.id, part, equip };
  }
  return undefined;
}

interface Wish {
  part: number;
  equipId: number | string;
  /** The selected hero when left out. */
  heroId?: number;
}

/** Why the hero cannot put the piece on there. */
function refusal(heroes: HeroManagerEntity, hero: HeroEntity, { part, equipId }: Wish): number | undefined {
  // The checks run from the piece itself to the hero, the player and the part, and the first that
  // fails decides the message.
  const record = equips().getDataByEquipId(equipId);
  if (!record) return id_c_msgCode.noEquipInBag;
  const [itemId, , , isWorn] = record;
  if (isWorn) return id_c_msgCode.haveEquip;
  const row = getItemById(cfg_t_itemEquip, itemId);
  const job = row?.[t_itemEquip_job];
  // A job of 0, or no equipment row at all, fits every hero.
  if (job && job !== hero.job) return id_c_msgCode.equipNotPerson;
  const level = getItemById(cfg_t_item, itemId)?.[t_item_level] ?? 0;
  if (heroes.userEntity.getLvl() < level) return id_c_msgCode.NoLvlOpen;
  // A piece without an equipment row takes its type from the spirit table instead.
  const type = row
    ? row[t_itemEquip_type]
    : getItemById(cfg_t_itemEquipSpirit, itemId)?.[t_itemEquipSpirit_type];
  return type === getEquipTypeByPart(part) ? undefined : id_c_msgCode.equipNotHere;
}

/** Pieces on the general parts of the heroes, and better ones in the bag. */
export const wearing = {
  values: {
    cp_equip_changed: told<HeroEntity>(),
    // Gives undefined without a selected hero, whereas getRoleEquipList itself would give an empty
    // list.
    cp_roleEquipList: ({ selectedHero }: HeroManagerEntity) => selectedHero && getRoleEquipList(selectedHero),
    cp_equipChange: ({ selectedHero }: HeroManagerEntity, { part }: { part: number }) =>
      getEquipChangeInfo(selectedHero, part),
  },

  commands: {
    [cmdID.equipChange]: (heroes: HeroManagerEntity, wish: Wish) => {
      const { part: index, equipId, heroId } = wish;
      const hero = heroId ? heroes.getHeroById(heroId) : heroes.selectedHero;
      if (!hero) return;
      // Has to be set before the request goes out, since the answer handler takes the part from
      // here.
      heroes.curEquipPart = index;
      const code = refusal(heroes, hero, wish);
      // Compared with undefined and not tested for truth, so a code of 0 would still count as a
      // refusal.
      if (code === undefined) {
        heroes.ask(cmdID.equipChange, 'a_equip_changeEquip', { heroId: hero.id, index, equipId });
      } else {
        heroes.error(code);
      }
    },
  },

  answers: {
    /** The server has already pushed the changed hero and pieces when this answer arrives. */
    [cmdID.equipChange]: (heroes: HeroManagerEntity, answer?: object) => {
      // The hero is the one selected when the answer arrives, whichever hero the request named.
      const { selectedHero, curEquipPart: part } = heroes;
      if (!selectedHero) return undefined;
      heroes.tell('cp_equip_changed', selectedHero);
      heroes.publish('cp_roleEquipList');
      heroes.publish('cp_roleContractInfo');
      heroes.publish('cp_spiritEquipList');
      heroes.publish('cp_equipSpirit', { part });
      return answer ?? {};
    },
  },
} satisfies Feature<'heroManagerEntity'>;
