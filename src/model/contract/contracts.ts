/*
 * Answers what contract a hero wears, what else he could wear and what the next level or star
 * takes, and sends the commands to change or raise it. Everything starts from the item id in the
 * hero's contract slot: offerOf turns it into table rows, from which the shown values, the costs
 * and the obstacles are derived. A command is checked here before it goes out, and the server's
 * answer makes the shown contract be told again. Nothing is stored here except the part last
 * chosen, on the hero model.
 */
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { CommonState } from '../../defs/consts/states';
import { heroEquipIndexKey } from '../../defs/enums/equipment';
import { itemTypeKey } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById, iterItems, type Row } from '../../defs/tables/access';
import {
  cfg_c_game,
  cfg_t_angelDemonEquip,
  cfg_t_item,
  cfg_t_itemAngelDemon,
  t_angelDemonEquip_needItems,
  t_angelDemonEquip_nextId,
  t_angelDemonEquip_nextStarId,
  t_angelDemonEquip_starNeedItems,
  t_itemAngelDemon_lv,
  t_itemAngelDemon_star,
  t_itemAngelDemon_type,
} from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code } from '../../defs/tables/rowIds';
import type { NeedItem } from '../../defs/util/items';
import { allows, type Obstacle, resultOf, shortOfAny } from '../check';
import type { CheckResult } from '../equip/spirits';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import { HeroEntity } from '../hero/record/HeroEntity';
import { heroAt, levelFor, needMap, ofSelected, type Place } from '../hero/steps';

const PART = heroEquipIndexKey.angelOrDemon;
const TOP_STAR = 4;

/** The angel or demon that goes with a hero. */
export interface WornContract {
  part: number;
  /**
   * Without a contract, ownContract tells equip_unwear when the bag holds one to put on, otherwise
   * equip_null. roleContract does not look into the bag.
   */
  state: number;
  /** It has no next level, at least under its stars. */
  isMax: boolean;
  /**
   * Fewer stars than TOP_STAR. roleContract leaves it false; ownContract works it out.
   */
  upStar: boolean;
  itemCfg?: Row<'t_item'> | null;
  contractCfg?: Row<'t_itemAngelDemon'> | null;
  starPropCfg?: string | undefined;
  /**
   * This and the next row are absent when there is no next level.
   */
  nextItemCfg?: Row<'t_item'> | null;
  nextContractCfg?: Row<'t_itemAngelDemon'> | null;
  /**
   * The cost of the next level, filled in by ownContract unless the level is at its end.
   */
  needItems?: Record<number, NeedItem>;
}

/** The contract of any hero. */
export function roleContract(hero: HeroEntity): WornContract {
  const id = hero.getEquipTempIdByPart(PART);
  if (!id) return { part: PART, state: CommonState.equip_null, isMax: false, upStar: false };
  const contractCfg = getItemById(cfg_t_itemAngelDemon, id);
  // An id of 0 or a missing row means that no level follows. Spreading that 0 below adds no
  // fields.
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

function ownContract(hero: HeroEntity): WornContract {
  const contract = roleContract(hero);
  const bag = Game.getEntity('bagEntity');
  if (contract.state === CommonState.equip_null) {
    const hasSome = bag.getItemListByType(itemTypeKey.angelDemon).length > 0;
    return { ...contract, state: hasSome ? CommonState.equip_unwear : CommonState.equip_null };
  }
  // A contract at the end of its levels can still gain a star, so this is worked out before the
  // return for isMax.
  const upStar = (contract.contractCfg?.[t_itemAngelDemon_star] ?? 0) < TOP_STAR;
  if (contract.isMax) return { ...contract, upStar };
  // The slot is known to be filled here, since the empty one has returned above; the `!` rests on
  // that.
  const needItems = needMap(
    offerOf(hero.getEquipTempIdByPart(PART)!).upContractCfg?.[t_angelDemonEquip_needItems],
  );
  return { ...contract, upStar, needItems };
}

/** A contract with its rows. */
export interface ContractOffer {
  itemId: number;
  itemCfg: Row<'t_item'>;
  contractCfg: Row<'t_itemAngelDemon'>;
  upContractCfg: Row<'t_angelDemonEquip'> | null;
}

/**
 * The id must have a row in both item tables, as callers read them without a check. The row with
 * the costs may be null.
 */
const offerOf = (itemId: number): ContractOffer => ({
  itemId,
  itemCfg: getItemById(cfg_t_item, itemId)!,
  contractCfg: getItemById(cfg_t_itemAngelDemon, itemId)!,
  upContractCfg: getItemById(cfg_t_angelDemonEquip, itemId),
});

export function wornContract(hero: HeroEntity | undefined): ContractOffer | undefined {
  const id = hero?.getEquipTempIdByPart(PART);
  return id ? offerOf(id) : undefined;
}

/**
 * Type 0 or none is an angel. No contract at all counts as an angel too, so a hero without one is
 * offered angels first.
 */
const isDemon = (offer: ContractOffer | undefined): boolean =>
  Boolean(offer?.contractCfg[t_itemAngelDemon_type]);
export const starOf = ({ contractCfg }: ContractOffer): number => contractCfg[t_itemAngelDemon_star] ?? 0;
export const levelOf = ({ contractCfg }: ContractOffer): number => contractCfg[t_itemAngelDemon_lv] ?? 0;

/** The contracts of the bag: those of the worn kind first, and the highest levels first. */
function offersFor(hero: HeroEntity): ContractOffer[] {
  const worn = wornContract(hero);
  const isOther = (offer: ContractOffer): number => Number(isDemon(offer) !== isDemon(worn));
  // The worn id is left out even if the bag holds another of it. With a demon worn, an angel of
  // level 9 and demons of levels 2 and 5 are sorted as demon 5, demon 2, angel 9.
  return hero.bagEntity
    .getItemListByType(itemTypeKey.angelDemon)
    .map((id) => offerOf(id))
    .filter(({ itemId }) => itemId !== worn?.itemId)
    .sort((a, b) => isOther(a) - isOther(b) || levelOf(b) - levelOf(a));
}

export const Raise = { level: 0, star: 1 } as const;

function obstacleOf(worn: ContractOffer | undefined, type: number): Obstacle | undefined {
  // Code 0 stands for no message, yet it is an obstacle: resultOf reports a failure for it.
  if (!worn) return [0];
  const row = worn.upContractCfg;
  const isStar = type === Raise.star;
  // A star needs both room below TOP_STAR and a following row; a level below needs just the
  // following row.
  if (isStar && (starOf(worn) >= TOP_STAR || !row?.[t_angelDemonEquip_nextStarId])) return [code.upStarMax];
  if (!isStar && !row?.[t_angelDemonEquip_nextId]) return [code.lvlMaxed];
  // Reports the first item that is short. If 5 of item 7 are needed and 3 are there, the result is
  // the gain-way code with 7 and 2.
  return shortOfAny(row?.[isStar ? t_angelDemonEquip_starNeedItems : t_angelDemonEquip_needItems]);
}

/**
 * Looks through all contracts of the same kind with one star more. For an angel of two stars,
 * three-star angels of levels 10, 20 and 30 give 30. It is undefined at the top star and 0 when no
 * such row exists.
 */
function nextLimit(offer: ContractOffer): number | undefined {
  if (starOf(offer) >= TOP_STAR) return undefined;
  let limit = 0;
  iterItems(cfg_t_itemAngelDemon, (row) => {
    const isSameKind = Boolean(row[t_itemAngelDemon_type]) === isDemon(offer);
    if (isSameKind && row[t_itemAngelDemon_star] === starOf(offer) + 1) {
      limit = Math.max(limit, row[t_itemAngelDemon_lv] ?? 0);
    }
  });
  return limit;
}

export interface ContractStar extends ContractOffer {
  part: number;
  /**
   * Means the last star here, whereas in WornContract it means the last level.
   */
  isMax: boolean;
  starPropCfg: string | undefined;
  /** The highest level under the next star. */
  lvlLimit: number | undefined;
  nextItemCfg?: Row<'t_item'>;
  nextContractCfg?: Row<'t_itemAngelDemon'>;
  needItems?: Record<number, NeedItem>;
}

function starStep(hero: HeroEntity): ContractStar | undefined {
  const worn = wornContract(hero);
  if (!worn) return undefined;
  const { starPropCfg } = roleContract(hero);
  const step = {
    ...worn,
    part: PART,
    isMax: starOf(worn) >= TOP_STAR,
    starPropCfg,
    lvlLimit: nextLimit(worn),
  };
  // At the top star the contract is told without a next row or costs.
  if (step.isMax) return step;
  const costs = worn.upContractCfg?.[t_angelDemonEquip_starNeedItems];
  // Below the top star, a contract without star costs yields no value at all.
  if (!costs) return undefined;
  const next = offerOf(worn.upContractCfg?.[t_angelDemonEquip_nextStarId] ?? 0);
  return { ...step, nextItemCfg: next.itemCfg, nextContractCfg: next.contractCfg, needItems: needMap(costs) };
}

/** The hero model's questions about contracts. */
export class Contracts {
  getContractList(this: HeroManagerEntity, index?: Place): ContractOffer[] {
    const hero = heroAt(this, index);
    return hero ? offersFor(hero) : [];
  }
  /**
   * Used by the command below as well, so what is shown as possible and what is sent follow the
   * same rules.
   */
  checkContractUpgrade(this: HeroManagerEntity, index: Place, type: number): CheckResult {
    return resultOf(obstacleOf(wornContract(heroAt(this, index)), type));
  }
  /**
   * Takes the id of a contract; for another item its star could not be read.
   */
  getNextStarLvlLimitByItemId(itemId: number): number | undefined {
    return nextLimit(offerOf(itemId));
  }
  /**
   * A missing number is passed on as 0.
   */
  getAngelDemonInitEquipIds(needNum: number | undefined, type: number): string[] {
    return Game.getEntity('equipEntity').getAngelDemonInitEquipIds(needNum ?? 0, type);
  }
}

const VOICE = { angel: 24, demon: 25 };

/** An angel or a demon for each hero. The changed hero comes before the answers. */
export const contracts = {
  values: {
    cp_roleContractInfo: ofSelected(ownContract),
    cp_roleContractChange: ofSelected((hero) => ({
      part: PART,
      eqList: offersFor(hero),
      curEquip: wornContract(hero),
    })),
    cp_contractUpStar: ofSelected(starStep),
  },

  commands: {
    [cmdID.contractChange]: (
      heroes: HeroManagerEntity,
      { heroId, part, itemId }: { heroId?: number; part: number; itemId: number },
    ) => {
      // Without a heroId, or with 0, the selected hero is meant.
      const hero = heroId ? heroes.getHeroById(heroId) : heroes.selectedHero;
      if (!hero) return;
      // Remembered before the level check, so it changes even when the contract is refused.
      heroes.curEquipPart = part;
      if (hero.lvl < levelFor(itemId)) heroes.error(code.NoLvlOpen);
      else heroes.ask(cmdID.contractChange, 'a_equip_changeAngelDemon', { heroId: hero.id, itemId });
    },

    [cmdID.contractUpgrade]: (heroes: HeroManagerEntity, { part, type }: { part: number; type: number }) => {
      const hero = heroes.selectedHero;
      // The worn contract is looked for first: otherwise an empty slot would reach `allows` and
      // raise a message with code 0. `allows` itself tells the player about any other obstacle.
      if (!hero || !wornContract(hero) || !allows(heroes, heroes.checkContractUpgrade(null, type))) return;
      heroes.ask(cmdID.contractUpgrade, 'a_equip_angelDemonLevelUp', { heroId: hero.id, part, type });
    },
  },

  answers: {
    [cmdID.contractChange]: (
      heroes: HeroManagerEntity,
      answer: PlainRecord = {},
    ): PlainRecord | undefined => {
      const hero = heroes.selectedHero;
      if (!hero) return undefined;
      // The hero already wears the new contract at this point, so the voice is that of the one
      // just put on.
      Game.instance.playTalk(isDemon(wornContract(hero)) ? VOICE.demon : VOICE.angel);
      heroes.tell('cp_equip_changed', hero);
      heroes.publish('cp_roleEquipList');
      heroes.publish('cp_roleContractInfo');
      return answer;
    },
    // Serves levels and stars alike, as both are raised by this one command.
    [cmdID.contractUpgrade]: (heroes: HeroManagerEntity, answer: PlainRecord = {}): PlainRecord => {
      heroes.publish('cp_roleContractInfo');
      return answer;
    },
  },
} satisfies Feature<'heroManagerEntity'>;
