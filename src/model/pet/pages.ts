/*
 * Builds the pages on which one pet is inspected, fed, levelled and given stars. A shared step
 * finds the pet on the selected hero and fills in its rows, properties and skills; each page then
 * adds its own part from the level and star tables. Costs come along as lines for display, while
 * whether a step is allowed is tested elsewhere.
 */
import { calTrumpPro } from '../../defs/formulas';
import { findItems, getItemById, type Row } from '../../defs/tables/access';
import {
  cfg_t_talismanLvl,
  cfg_t_talismanSkill,
  t_talismanLvl_id,
  t_talismanLvl_needItems,
  t_talismanLvl_starLimit,
  t_talismanStar_getPro,
  t_talismanStar_needItems,
  t_talismanStar_skillId,
} from '../../defs/tables/columns';
import { id_c_open as opening } from '../../defs/tables/rowIds';
import { getOpenConditon } from '../../defs/util/rowReaders';
import type { Feature } from '../../core/model/Feature';
import {
  getMaxZiZhi,
  getPropObjBy,
  levelRowOf,
  type PetEntry,
  starLimitOf,
  starRowOf,
  trumpCfg,
} from '../../rules/pet';
import { costLines, needOf } from '../check';
import { player } from '../player';
import type { HeroTalismanEntity } from './HeroTalismanEntity';
import { type PetRows, rowsOfPet } from './rows';

export interface PetSkill {
  skillId: number;
  /** The step from this star to the next can activate it. */
  star: number;
  skillCfg: Row<'t_talismanSkill'>;
}

/** What all pages of one pet show. */
export interface PetPage extends PetRows {
  petData: Readonly<PetEntry>;
  petProp: Readonly<Record<number, number>>;
  skillList: PetSkill[];
}

/**
 * Goes through the stars from 0 to the top one and stops at the first star without a row. Stars
 * without a skill are passed over.
 */
export function getPetSkills(petId: number): PetSkill[] {
  const skills: PetSkill[] = [];
  for (let star = 0; star <= trumpCfg().topStar; star++) {
    const row = starRowOf(petId, star);
    if (!row) break;
    const skillId = row[t_talismanStar_skillId];
    const skillCfg = skillId && getItemById(cfg_t_talismanSkill, skillId);
    if (skillCfg) skills.push({ skillId, star, skillCfg });
  }
  return skills;
}

/** The step that builds a value about one active pet of the selected hero. */
const ofPet =
  <T>(more: (id: number, pet: Readonly<PetEntry>) => T) =>
  (pets: HeroTalismanEntity, { id }: { id: number }): (PetPage & T) | undefined => {
    const petData = pets.heroAt()?.talismanData[id];
    // A pet that is not active has no page, so the functions below can count on an entry.
    if (!petData) return undefined;
    const [level, aptitude] = petData;
    const page = { ...rowsOfPet(id), petData, petProp: getPropObjBy(id, aptitude, level) };
    // The page's own part is spread last, so it would win over a shared field of the same name.
    return { ...page, skillList: getPetSkills(id), ...more(id, petData) };
  };

/**
 * Strengthening and stars share one opening condition, hence the same result under two names.
 */
function entries() {
  const strOpenData = player().checkOpen(getOpenConditon(opening.trumpstr));
  const xlOpenData = player().checkOpen(getOpenConditon(opening.trumpXiLian));
  return { xlOpenData, strOpenData, upStarOpenData: strOpenData };
}

/**
 * The cap depends on the cap step, not on the present star. The cost is that of a single feed.
 */
function feeding(id: number, [, aptitude, , capStep]: Readonly<PetEntry>) {
  const { feedItem, feedCount, guardDiamond } = trumpCfg();
  const maxZiZhi = getMaxZiZhi(id, capStep);
  return {
    maxZiZhi,
    guardDiamond,
    // Rounded first: 1.31 - 0.5 is a little less than 0.81 in binary.
    upPer: Math.trunc(Number((calTrumpPro(aptitude, maxZiZhi) * 100).toFixed(6))),
    needItems: { items: { [feedItem]: needOf(feedItem, feedCount) } },
  };
}

/**
 * The cost stands in the row of the present level, the properties in that of the next. At the last
 * level there is no next row, and the spread adds none of the three further fields.
 */
function levelling(id: number, [level, aptitude]: Readonly<PetEntry>) {
  const petLvlCfg = levelRowOf(id, level);
  const nextPetLvlCfg = levelRowOf(id, level + 1) ?? undefined;
  // If the present level allows 2 stars, the first level that allows 3 is looked for.
  const limit = starLimitOf(id, level) + 1;
  const next = nextPetLvlCfg && {
    nextPetProp: getPropObjBy(id, aptitude, level + 1),
    needItems: costLines(petLvlCfg?.[t_talismanLvl_needItems]),
    // All pets have the same limits, so the row of any pet tells the level.
    nextStarLv: findItems(cfg_t_talismanLvl, (row) => row[t_talismanLvl_starLimit] === limit).at(0)?.[
      t_talismanLvl_id
    ],
  };
  return { petLvlCfg, nextPetLvlCfg, ...next };
}

/** The first level that allows a further star, or else the last one searched. */
function levelOfNextStar(id: number, level: number, star: number): Row<'t_talismanLvl'> | undefined {
  let row: Row<'t_talismanLvl'> | undefined;
  // The top level itself is not tried. With 2 stars and limits of 2, 2 and 3 from level 10 on, the
  // loop ends at level 12. Starting at the top level gives undefined.
  for (let tried = level; tried < trumpCfg().topLevel; tried++) {
    row = levelRowOf(id, tried) ?? undefined;
    if (starLimitOf(id, tried) > star) break;
  }
  return row;
}

/**
 * With cap step 3 and star 1, the next star is 2 and the cap stays at step 3; from star 3 it rises
 * to step 4, if the top star allows it. The level needed is given only when the present level's
 * star limit has been reached.
 */
function starring(id: number, [level, , star, capStep]: Readonly<PetEntry>) {
  const row = starRowOf(id, star);
  const isMax = !starRowOf(id, star + 1);
  return {
    maxZiZhi: getMaxZiZhi(id, capStep),
    // Stars that were cleared and are won back raise nothing.
    nextMaxZiZhi: getMaxZiZhi(id, Math.max(capStep, Math.min(star + 1, trumpCfg().topStar))),
    isMax,
    petLvCfg: levelRowOf(id, level),
    nextNeedLvCfg: star >= starLimitOf(id, level) ? levelOfNextStar(id, level, star) : undefined,
    successRate: row?.[t_talismanStar_getPro] ?? 0,
    needItems: isMax ? undefined : costLines(row?.[t_talismanStar_needItems]),
  };
}

/** What the pages of one pet show. */
export const pages = {
  values: {
    cp_petForge: ofPet(entries),
    cp_petRefine: ofPet(feeding),
    cp_petLvUp: ofPet(levelling),
    cp_petStarUp: ofPet(starring),
  },
} satisfies Feature<'heroTalismanEntity'>;
