/*
 * Works out what a hero can do with runes at its stage, and sends the requests to wear them or go
 * on to the next stage. The stage stored on the hero picks a row of `c_realm`, whose item list
 * fixes the places and their order. Slots, checks and the page's value are derived from it on
 * demand; nothing is kept here. Commands test first and then ask the server. Answers update the
 * heroes before they publish `cp_heroRune`, so that the page is worked out from the new state.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { CommonState } from '../../defs/consts/states';
import { prop_HeroEntity as heroKey } from '../../defs/models/heroEntity';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import { c_realm_reqItems, cfg_c_realm, cfg_t_item, cfg_t_itemRealm } from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { allows, resultOf } from '../check';
import type { CheckResult } from '../equip/spirits';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import { HeroEntity } from '../hero/record/HeroEntity';
import type { HeroRecord } from '../hero/record/records';
import { heroAt, levelFor, offerOf, ofSelected, type Place } from '../hero/steps';

export interface RuneSlot {
  part: number;
  itemCfg: Row<'t_item'> | null;
  realmCfg: Row<'t_itemRealm'> | null;
  /** How many the bag holds. */
  num: number;
  /**
   * `equip_wear` for a filled place, otherwise whatever `offerOf` says about the item.
   */
  state: number;
}

/**
 * A hero without a stored stage counts as stage 0.
 */
const stageOf = (hero: HeroEntity): number => hero.get<number>(heroKey.realmLvl) ?? 0;
/**
 * No maximum is written down: the top is the stage whose successor has no row. With rows 0 to 5, a
 * hero at 5 is at the top because row 6 is missing.
 */
const isAtTop = (hero: HeroEntity): boolean => !getItemById(cfg_c_realm, stageOf(hero) + 1);
const runesFor = (hero: HeroEntity): readonly number[] =>
  getItemById(cfg_c_realm, stageOf(hero))?.[c_realm_reqItems] ?? [];

function runeSlots(hero: HeroEntity): RuneSlot[] {
  // Read by place, not by item id: entry 2 here belongs to entry 2 of the stage's list, so both
  // must keep the same order.
  const worn = hero.get<readonly unknown[]>(heroKey.realmArr) ?? [];
  return runesFor(hero).map((id, part) => ({
    part,
    itemCfg: getItemById(cfg_t_item, id),
    realmCfg: getItemById(cfg_t_itemRealm, id),
    num: hero.bagEntity.getItemNum(id),
    state: worn[part] ? CommonState.equip_wear : offerOf(id),
  }));
}

/**
 * Places already worn, and those with any other state, do not count.
 */
const isOffered = ({ state }: RuneSlot): boolean =>
  state === CommonState.equip_unwear || state === CommonState.equip_comp;

/** Fails at the top stage; below it, the given test decides. */
function check(
  hero: HeroEntity | undefined,
  test: (hero: HeroEntity) => boolean,
  reason: number,
): CheckResult {
  if (!hero) return resultOf([0]);
  // Comes before the test, so that a hero at the top hears this reason and not the one passed in.
  if (isAtTop(hero)) return resultOf([code.lvlMaxed]);
  return resultOf(test(hero) ? undefined : [reason]);
}

/** The hero model's questions about runes. */
export class Runes {
  getRuneList(this: HeroManagerEntity, index?: Place): RuneSlot[] {
    const hero = heroAt(this, index);
    return hero ? runeSlots(hero) : [];
  }
  checkRuneWearAll(this: HeroManagerEntity, index?: Place): CheckResult {
    // One offered place is enough; the others may be worn or out of reach.
    return check(heroAt(this, index), (hero) => runeSlots(hero).some(isOffered), code.noSoul);
  }
  checkRuneUpgrade(this: HeroManagerEntity, index?: Place): CheckResult {
    return check(heroAt(this, index), (hero) => hero.checkUpRune(), code.cantRebirth);
  }

  /** The highest stage of any hero. */
  getMaxReamlLvl(this: HeroManagerEntity): number {
    // The leading 0 is the answer for an empty list, where `Math.max()` alone would give
    // -Infinity.
    return Math.max(0, ...this.heroList.map(stageOf));
  }
  /** The stages of all heroes together. */
  getRealmLvl(this: HeroManagerEntity): number {
    return this.heroList.reduce((sum, hero) => sum + stageOf(hero), 0);
  }
  /** Whether the hero who has come furthest can wear a rune or go on to the next stage. */
  checkHighestRuneUp(this: HeroManagerEntity): boolean {
    const highest = this.getMaxReamlLvl();
    // Among heroes of equal stage the first in the list is the leader, and only that one is
    // examined.
    const leader = this.heroList.find((hero) => stageOf(hero) === highest);
    if (!leader) return false;
    const [, , fillable, isComplete] = leader.getHeroRealmList();
    return isComplete === 1 || fillable.length > 0;
  }
}

/** Six runes a stage; with all of them a hero goes on to the next stage. */
export const runes = {
  values: {
    cp_heroRune: ofSelected((hero) => ({
      isUp: hero.checkUpRune(),
      runeCfg: getItemById(cfg_c_realm, stageOf(hero)),
      isMax: isAtTop(hero),
      runeList: runeSlots(hero),
    })),
  },

  commands: {
    [cmdID.runeWear]: (heroes: HeroManagerEntity, { part }: { part: number }) => {
      const hero = heroes.selectedHero;
      // A hero below the level of the rune at this place sends nothing and gets no message from
      // here.
      if (!hero || hero.lvl < levelFor(runesFor(hero)[part])) return;
      heroes.ask(cmdID.runeWear, 'a_hero_wearRune', { heroId: hero.id, index: part });
    },
    [cmdID.runeWearAll]: (heroes: HeroManagerEntity) => {
      if (!allows(heroes, heroes.checkRuneWearAll())) return;
      // The `!` rests on the check above: called without a place, it must judge the selected hero,
      // and a missing hero gets code 0 there instead of a pass.
      heroes.ask(cmdID.runeWearAll, 'a_hero_wearAllRune', { heroId: heroes.selectedHero!.id });
    },
    [cmdID.runeUpgrade]: (heroes: HeroManagerEntity) => {
      if (!allows(heroes, heroes.checkRuneUpgrade())) return;
      heroes.ask(cmdID.runeUpgrade, 'a_hero_upRealm', { heroId: heroes.selectedHero!.id });
    },
  },

  answers: {
    [cmdID.runeWear]: (heroes: HeroManagerEntity, answer: PlainRecord = {}): PlainRecord => {
      heroes.updateHeroEntityEx(answer);
      heroes.publish('cp_heroRune');
      return answer;
    },
    [cmdID.runeWearAll]: (heroes: HeroManagerEntity, answer?: PlainRecord): void => {
      heroes.updateHeroEntityEx(answer);
      heroes.publish('cp_heroRune');
    },
    [cmdID.runeUpgrade]: (heroes: HeroManagerEntity, record?: HeroRecord): void => {
      heroes.updateHeroEntity(record);
      heroes.publish('cp_heroRune');
    },
  },
} satisfies Feature<'heroManagerEntity'>;
