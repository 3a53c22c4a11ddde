/*
 * Works out, for each part that takes inherited gear, whether a piece can be composed, upgraded or
 * neither, and what that costs in essence. Everything rests on planFor, which compares the worn
 * piece with the best one the player may wear; the list, the single-part view and both checks read
 * its result. The commands run the matching check first, note the part in heroes.curEquipPart and
 * ask the server. When the answer comes, that noted part is published again.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { CommonState } from '../../defs/consts/states';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_c_game,
  cfg_t_inheritedEquip,
  cfg_t_item,
  cfg_t_itemEquip,
  t_inheritedEquip_nextId,
  t_inheritedEquip_num,
  t_item_magicLvl,
  t_itemEquip_isUp,
} from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code } from '../../defs/tables/rowIds';
import { getItemCfg } from '../../defs/util/items';
import { Heirlooms, INHERIT_PARTS } from '../../rules/inherit';
import type { Cost } from '../../rules/item/costs';
import { allows, resultOf, shortOf } from '../check';
import { getEquipGrade } from '../equip/grades';
import type { CheckResult } from '../equip/spirits';
import { costOf } from '../forge/track';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import { HeroEntity } from '../hero/record/HeroEntity';
import type { EquipRecord } from '../hero/record/records';
import { heroAt, levelFor, ofSelected, type Place } from '../hero/steps';
import { player } from '../player';

export interface InheritRow {
  part: number;
  state: number;
  itemId: number;
  itemCfg: Row<'t_item'>;
  equipCfg: Row<'t_itemEquip'>;
  /**
   * For a worn piece this is its own evaluation, for one still to be composed the grade computed
   * from its table row.
   */
  score: number;
  /** 0 for a piece that is still to be composed. */
  equipId: number;
  equipData?: EquipRecord;
  /**
   * Set only on rows in state eq_inherit_up: 1 when the player holds enough essence for the next
   * step.
   */
  canUp?: 0 | 1;
}

/** One part: what is worn there and what it can become. */
export interface InheritStep extends Partial<Omit<InheritRow, 'part' | 'state'>> {
  part: number;
  state: number;
  needItems: Cost;
  nextItemCfg?: Row<'t_item'>;
  nextEquipCfg?: Row<'t_itemEquip'>;
  nextScore?: number;
}

/**
 * One row serves two purposes: place 0 holds the id of the item that pays, and the places after it
 * are read by job number.
 */
const parameters = () => getItemById(cfg_c_game, id_c_game.inheritedEquip);
const essence = (): number => Number(parameters()?.[0]);

/**
 * Builds the lines of one job afresh at each call. The callback gives Heirlooms the link to the
 * next piece and its number from the table, both undefined when the id has no row.
 */
const linesOf = (job: number): Heirlooms =>
  new Heirlooms(parameters()?.[job], (id) => {
    const row = getItemById(cfg_t_inheritedEquip, id);
    return { nextId: row?.[t_inheritedEquip_nextId], num: row?.[t_inheritedEquip_num] };
  });

/**
 * Both limits are the player's, not the hero's, and reaching them exactly is enough. A piece
 * without a magic level asks for 0.
 */
const mayWear = (id: number): boolean =>
  levelFor(id) <= player().getLvl() && (getItemCfg(id)[t_item_magicLvl] ?? 0) <= player().getMagisterLvl();

/**
 * An empty part comes in as undefined and is looked up as id 0.
 */
const isInherited = (id = 0): boolean => Boolean(getItemById(cfg_t_itemEquip, id)?.[t_itemEquip_isUp]);

/**
 * The item must have a row in both tables; the assertions here rely on it.
 */
function template(itemId: number) {
  const equipCfg = getItemById(cfg_t_itemEquip, itemId)!;
  return { itemId, itemCfg: getItemById(cfg_t_item, itemId)!, equipCfg, score: getEquipGrade(equipCfg) };
}

/**
 * The score stands after the spread on purpose: it replaces the table grade with the evaluation of
 * this very piece.
 */
function wornIn(hero: HeroEntity, part: number) {
  const equipData = hero.getEquipInfoByPart(part);
  if (!equipData) return undefined;
  const equipId = hero.getEquipDataByPart(part)!;
  return { ...template(equipData[0]), equipData, equipId, score: hero.equipEntity.getEquipEvaluate(equipId) };
}

/** What can be done in a part; nothing while the player's level is too low for its first piece. */
function planFor(
  hero: HeroEntity,
  part: number,
): { state: number; nextId: number; count: number } | undefined {
  const lines = linesOf(hero.job);
  const best = lines.best(part, mayWear);
  if (best === null) return undefined;
  const worn = hero.getEquipTempIdByPart(part) ?? 0;
  // Covers an empty part as well as an ordinary piece. Composing goes straight to the best piece
  // the player may wear, so the price runs from the first piece of the line up to that one.
  if (!isInherited(worn)) {
    return {
      state: CommonState.eq_inherit_compose,
      nextId: best,
      count: lines.price(lines.first(part), best),
    };
  }
  // An upgrade moves one piece along the line, even when the best lies further on.
  const nextId = lines.next(worn);
  // Comparing ids works only while they grow along a line: worn 3 with best 5 can go up, worn 5
  // with best 5 cannot. A next piece may still exist in the second case, beyond the player's
  // present level.
  const state = worn < best ? CommonState.eq_inherit_up : CommonState.eq_inherit_cantUp;
  return { state, nextId, count: lines.price(worn, nextId) };
}

function rowsFor(hero: HeroEntity): InheritRow[] {
  // Parts without a plan yield an empty array and so vanish from the list.
  const rows = INHERIT_PARTS.flatMap((part): InheritRow[] => {
    const plan = planFor(hero, part);
    if (!plan) return [];
    const { state, nextId, count } = plan;
    if (state === CommonState.eq_inherit_compose) return [{ part, state, equipId: 0, ...template(nextId) }];
    // The assertion holds because any state other than compose comes from an inherited piece found
    // in this part.
    const row = { part, state, ...wornIn(hero, part)! };
    return [state === CommonState.eq_inherit_up ? { ...row, canUp: shortOf(essence(), count) ? 0 : 1 } : row];
  });
  // Groups by state number, then puts payable upgrades first, then lower item ids. Of two
  // upgrades, item 30 with canUp 1 comes before item 10 with canUp 0.
  return rows.sort((a, b) => a.state - b.state || (b.canUp ?? 0) - (a.canUp ?? 0) || a.itemId - b.itemId);
}

function stepFor(hero: HeroEntity, part: number): InheritStep {
  const plan = planFor(hero, part);
  // Worked out before the plan is tested, because the result carries needItems even when nothing
  // can be done; the count is then undefined.
  const needItems = costOf({ item: essence(), count: plan?.count });
  if (!plan) return { part, state: CommonState.eq_inherit_cantUp, needItems };
  // Spreading undefined adds nothing, so an empty part simply has no item fields.
  const step = { part, state: plan.state, needItems, ...wornIn(hero, part) };
  // At the end of a line there is no next piece, and the next fields are left out.
  if (!plan.nextId) return step;
  const next = template(plan.nextId);
  return { ...step, nextItemCfg: next.itemCfg, nextEquipCfg: next.equipCfg, nextScore: next.score };
}

/** The hero model's questions about inherited gear. */
export class InheritedGear {
  getInheritInitId(job: number, part: number): number {
    return linesOf(job).first(part);
  }
  /**
   * Null when the player may not wear even the first piece of the line.
   */
  getCurrMaxInheritId(job: number, part: number): number | null {
    return linesOf(job).best(part, mayWear);
  }
  getInheritedNeeds(from: number, to: number, job: number): number {
    return linesOf(job).price(from, to);
  }
  getInheritEquipList(this: HeroManagerEntity, index?: Place): InheritRow[] {
    const hero = heroAt(this, index);
    return hero ? rowsFor(hero) : [];
  }

  /**
   * Refuses a part that already wears an inherited piece, since that one is upgraded instead. A
   * missing plan means that the player's level is too low; otherwise only the essence can be
   * short.
   */
  checkInheritEquipCompose(this: HeroManagerEntity, index: Place, part: number): CheckResult {
    const hero = heroAt(this, index);
    if (!hero) return resultOf([code.noHero]);
    if (isInherited(hero.getEquipTempIdByPart(part))) return resultOf([code.equipNotInherit]);
    const plan = planFor(hero, part);
    return resultOf(plan ? shortOf(essence(), plan.count) : [code.NoLvlOpen]);
  }

  /**
   * An empty part and an ordinary piece get separate messages. After that, anything but an upgrade
   * plan reads as the top being reached, including a next piece that the player may not wear yet.
   */
  checkInheritEquipUp(this: HeroManagerEntity, index: Place, part: number): CheckResult {
    const hero = heroAt(this, index);
    if (!hero) return resultOf([code.noHero]);
    const worn = hero.getEquipTempIdByPart(part);
    if (!worn) return resultOf([code.equipNotHave]);
    if (!isInherited(worn)) return resultOf([code.equipNotLvlup]);
    const plan = planFor(hero, part);
    return resultOf(
      plan?.state === CommonState.eq_inherit_up ? shortOf(essence(), plan.count) : [code.lvlMaxed],
    );
  }
}

/**
 * Takes the part from curEquipPart and not from the answer, so both commands must set it before
 * they ask.
 */
function partChanged(heroes: HeroManagerEntity, answer: PlainRecord = {}): PlainRecord {
  heroes.publish('cp_equipInherit', { part: heroes.curEquipPart });
  return answer;
}

/** Pieces for the general parts that grow with the player's level. They change before the answers come. */
export const inheritedGear = {
  values: {
    cp_inheritEquipList: ofSelected(rowsFor),
    cp_equipInherit: ofSelected((hero, { part }: { part: number }) => stepFor(hero, part)),
  },

  commands: {
    [cmdID.inheritedEquipCompose]: (
      heroes: HeroManagerEntity,
      { part, itemId }: { part: number; itemId: number },
    ) => {
      const hero = heroes.selectedHero;
      // The null place makes the check fall back to the selected hero, the same one that the
      // request names.
      if (!hero || !allows(heroes, heroes.checkInheritEquipCompose(null, part))) return;
      heroes.curEquipPart = part;
      heroes.ask(cmdID.inheritedEquipCompose, 'a_equip_compoundEquip', { itemId, heroId: hero.id, part });
    },
    [cmdID.inheritedEquipUpgrade]: (
      heroes: HeroManagerEntity,
      { part, equipId }: { part: number; equipId: number },
    ) => {
      const hero = heroes.selectedHero;
      if (!hero || !allows(heroes, heroes.checkInheritEquipUp(null, part))) return;
      // The upgrade request carries no part, only the piece and the hero, so the part has to be
      // remembered here for partChanged.
      heroes.curEquipPart = part;
      heroes.ask(cmdID.inheritedEquipUpgrade, 'a_equip_inheritedEquip', { equipId, heroId: hero.id });
    },
  },

  answers: { [cmdID.inheritedEquipCompose]: partChanged, [cmdID.inheritedEquipUpgrade]: partChanged },
} satisfies Feature<'heroManagerEntity'>;
