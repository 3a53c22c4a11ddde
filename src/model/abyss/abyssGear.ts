/*
 * Serves the screens that show and improve a hero's abyss gear: it builds their values, decides
 * whether a step may be taken, and talks to the server. A command for a piece runs the matching
 * check first and asks the server only if that check allows it. The answers then publish the
 * values that depend on them. Values and checks both take the next step from stepOf, so the price
 * shown is the price tested.
 */
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { spItemIdKey as item } from '../../defs/enums/items';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById, iterItems } from '../../defs/tables/access';
import type { Counts, Pairs } from '../../defs/tables/cells';
import {
  cfg_c_game,
  cfg_t_holyEquip,
  cfg_t_holyResonance,
  t_holyEquip_nextId,
  t_holyEquip_num,
  t_holyResonance_resonance2,
  t_holyResonance_resonance4,
  t_holyResonance_resonance6,
} from '../../defs/tables/columns';
import { id_c_game, id_c_msgCode as code } from '../../defs/tables/rowIds';
import { SUIT_SIZES, type SuitSize } from '../../rules/suits';
import { readGroups } from '../../rules/text/parameters';
import { allows, resultOf, shortOf } from '../check';
import type { CheckResult } from '../equip/spirits';
import { cannotPay, costOf } from '../forge/track';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import { HeroEntity } from '../hero/record/HeroEntity';
import type { HeroRecord } from '../hero/record/records';
import { heroAt, levelFor, needMap, ofSelected, type Place, subjectOf } from '../hero/steps';
import {
  type AbyssEquips,
  abyssEquips,
  abyssPiece,
  getAbyssInitId,
  holyPart,
  type HolyParts,
  holyParts,
} from './worn';

/** Badge and codex as values and checks number them; requests number them from 0. */
export const Holy = { hz: 1, fd: 2 } as const;

/**
 * Lets the size of a suit pick its property column in a row of t_holyResonance.
 */
const RESONANCE_COLUMNS = {
  2: t_holyResonance_resonance2,
  4: t_holyResonance_resonance4,
  6: t_holyResonance_resonance6,
} as const;

/** The items that can be fed to the badge or the codex, with the experience of one unit. */
const foodOf = (type: number): Pairs =>
  readGroups(getItemById(cfg_c_game, id_c_game.holyEquip)?.[type === Holy.hz ? 5 : 6], ',', ':');

/** The piece that a part can become next, and what that costs. */
function stepOf(hero: HeroEntity, part: number): { nextId: number; item: number; count: number } {
  // With nothing worn, the next step is the first piece for the hero's job, paid in the stone of
  // the c_game row. A worn piece grows along its own table row instead.
  const worn = hero.getEquipTempIdByPart(part);
  if (!worn) {
    const [nextId, stone, count] = getAbyssInitId(hero.job, part);
    return { nextId, item: stone, count };
  }
  // A next id of 0, from the table or for want of a row, means that the piece cannot grow further;
  // checkAbyssEquipUp relies on it.
  const row = getItemById(cfg_t_holyEquip, worn);
  return {
    nextId: row?.[t_holyEquip_nextId] ?? 0,
    item: item.abyssDimensity,
    count: row?.[t_holyEquip_num] ?? 0,
  };
}

/**
 * The level limit stays 0 while the part is empty, though needItems then already holds the price
 * of the first piece.
 */
function ownPiece(hero: HeroEntity, part: number) {
  const piece = abyssPiece(hero, part);
  const step = stepOf(hero, part);
  return {
    ...piece,
    limitLv: piece.equipData ? levelFor(step.nextId) : 0,
    userLv: hero.lvl,
    needItems: costOf(step),
  };
}

function resonances(hero: HeroEntity) {
  const levelOf = (suit: number): number => hero.holyRes[suit] ?? 0;
  const propsOf = (lv: number, suit: SuitSize): Pairs =>
    getItemById(cfg_t_holyResonance, lv)?.[RESONANCE_COLUMNS[suit]] ?? [];
  const levels: number[] = [];
  iterItems(cfg_t_holyResonance, (_row, id) => void levels.push(Number(id)));
  // At level 0 curProps shows the properties of level 1, with lv still 0. In allProps a row is
  // open up to the level reached: at level 3, rows 1 to 3 are open and row 4 is not.
  return {
    curProps: SUIT_SIZES.map((suit) => ({
      lv: levelOf(suit),
      suit,
      props: propsOf(levelOf(suit) || 1, suit),
    })),
    allProps: levels.map((lv) => ({
      lv,
      items: SUIT_SIZES.map((suit) => ({ open: levelOf(suit) >= lv, suit, props: propsOf(lv, suit) })),
    })),
  };
}

/** The hero model's questions about abyss gear. */
export class AbyssGear {
  /** The level of the side that is being fed; the changed hero may be pushed before the answer comes. */
  fedHolyLevel = 0;
  getAbyssEquipListInfo(this: HeroManagerEntity, index?: Place): AbyssEquips {
    return abyssEquips(heroAt(this, index));
  }
  getAbyssHFInfo(this: HeroManagerEntity, index?: Place): HolyParts | null {
    const hero = heroAt(this, index);
    return hero ? holyParts(hero) : null;
  }

  /**
   * Reports the first obstacle in this order: no hero, part already filled, level too low, too few
   * items. Reaching the level exactly is enough.
   */
  checkAbyssEquipCompose(this: HeroManagerEntity, index: Place, part: number): CheckResult {
    const hero = heroAt(this, index);
    if (!hero) return resultOf([code.noHero]);
    if (hero.getEquipInfoByPart(part)) return resultOf([code.isActivate]);
    const step = stepOf(hero, part);
    return resultOf(hero.lvl < levelFor(step.nextId) ? [code.roleLvlUnable] : cannotPay(step));
  }

  checkAbyssEquipUp(this: HeroManagerEntity, index: Place, part: number): CheckResult {
    const hero = heroAt(this, index);
    if (!hero) return resultOf([code.noHero]);
    if (!hero.getEquipInfoByPart(part)) return resultOf([code.noEquipNow]);
    const step = stepOf(hero, part);
    // Has to come before levelFor, because a piece that cannot grow has no next one whose level
    // could be asked.
    if (step.nextId <= 0) return resultOf([code.lvlMaxed]);
    const level = levelFor(step.nextId);
    return resultOf(hero.lvl < level ? [code.roleLvlUnable2, level] : cannotPay(step));
  }

  checkAbyssHFUp(this: HeroManagerEntity, index: Place, type: number): CheckResult {
    const hero = heroAt(this, index);
    if (!hero) return resultOf([code.noHero]);
    if (holyPart(hero, type).isMax) return resultOf([code.lvlMaxed]);
    // One unit of one food is enough. With two foods of which the bag holds only the second, the
    // check passes; if each is lacking, the first is named.
    const lacks = foodOf(type).map(([id]) => shortOf(id, 1));
    return resultOf(lacks.every(Boolean) ? lacks[0] : undefined);
  }
}

/**
 * Writes nothing into the hero, so both values show what its record holds at this moment.
 */
function partChanged(heroes: HeroManagerEntity, answer: PlainRecord = {}): PlainRecord {
  heroes.publish('cp_abyssEquip', { part: subjectOf(answer) });
  heroes.publish('cp_abyssEquipList');
  return answer;
}

/**
 * The hero is updated before anything is published, as the values are built from it. The answer
 * counts the sides from 0 and the value from 1, so side 1 publishes type 2, the codex.
 */
function sideChanged(heroes: HeroManagerEntity, answer: PlainRecord = {}): PlainRecord {
  heroes.updateHeroEntityEx(answer);
  heroes.publish('cp_abyssEquipList');
  heroes.publish('cp_abyssHZFD', { type: subjectOf(answer) + 1 });
  return answer;
}

/** Six pieces that grow step by step, badge and codex, and the resonance of the pieces. */
export const abyssGear = {
  values: {
    cp_abyssEquipList: ofSelected((hero) => abyssEquips(hero)),
    cp_abyssEquip: ofSelected((hero, { part }: { part: number }) => ownPiece(hero, part)),
    cp_abyssHZFD: ofSelected((hero, { type }: { type: number }) => ({
      ...holyPart(hero, type),
      needItems: needMap(foodOf(type)),
    })),
    cp_abyssResonate: ofSelected(resonances),
  },

  commands: {
    [cmdID.abyssEquipCompose]: (heroes: HeroManagerEntity, { part }: { part: number }) => {
      const hero = heroes.selectedHero;
      if (!hero || !allows(heroes, heroes.checkAbyssEquipCompose(null, part))) return;
      heroes.ask(cmdID.abyssEquipCompose, 'a_equip_compoundHolyEquip', { heroId: hero.id, part });
    },
    [cmdID.abyssEquipUpgrade]: (heroes: HeroManagerEntity, { part }: { part: number }) => {
      const hero = heroes.selectedHero;
      if (!hero || !allows(heroes, heroes.checkAbyssEquipUp(null, part))) return;
      heroes.ask(cmdID.abyssEquipUpgrade, 'a_equip_holyEquipLevelUp', { heroId: hero.id, part });
    },
    [cmdID.abyssHolyActivate]: (heroes: HeroManagerEntity, { type: index }: { type: number }) => {
      const hero = heroes.selectedHero;
      if (hero) heroes.ask(cmdID.abyssHolyActivate, 'a_hero_holyActivate', { heroId: hero.id, index });
    },
    [cmdID.abyssHolyUpgrade]: (
      heroes: HeroManagerEntity,
      { type: index, items }: { type: number; items: Counts },
    ) => {
      const hero = heroes.selectedHero;
      if (!hero) return;
      // Levels sit at the even places of holyArr, so index 1 reads place 2. The level must be
      // noted before the request goes out, or the gain could not be worked out afterwards.
      heroes.fedHolyLevel = holyParts(hero).holyArr[index * 2];
      heroes.ask(cmdID.abyssHolyUpgrade, 'a_hero_holyFos', { heroId: hero.id, index, items });
    },
    [cmdID.abyssSuitActivate]: (heroes: HeroManagerEntity) => {
      const hero = heroes.selectedHero;
      if (hero) heroes.ask(cmdID.abyssSuitActivate, 'a_hero_actHolyRes', { heroId: hero.id });
    },
  },

  answers: {
    [cmdID.abyssEquipCompose]: partChanged,
    [cmdID.abyssEquipUpgrade]: partChanged,
    [cmdID.abyssHolyActivate]: sideChanged,
    /** Answers with the levels that were gained. */
    [cmdID.abyssHolyUpgrade]: (heroes: HeroManagerEntity, answer: PlainRecord = {}): number => {
      // Must run first, so that the level read next is the new one: a side fed at level 3 that now
      // stands at 5 answers 2.
      sideChanged(heroes, answer);
      return (heroes.getAbyssHFInfo()?.holyArr[subjectOf(answer) * 2] ?? 0) - heroes.fedHolyLevel;
    },
    // The answer is itself a hero record. The list is published because its activeResonate depends
    // on the hero's holyRes.
    [cmdID.abyssSuitActivate]: (heroes: HeroManagerEntity, record: HeroRecord = {}): HeroRecord => {
      heroes.updateHeroEntity(record);
      heroes.publish('cp_abyssEquipList');
      return record;
    },
  },
} satisfies Feature<'heroManagerEntity'>;
