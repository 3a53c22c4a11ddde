/*
 * Builds the hero bar and the fighting order, and saves a new order. The bar has as many places as
 * OPEN_ROWS has entries, filled from the hero list by index and otherwise marked as open or
 * locked. Saving only sends the request; the heroes change when the answer arrives, which updates
 * them first and then publishes the values built from them.
 */
import type { Feature } from '../../core/model/Feature';
import { CommonState } from '../../defs/consts/states';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import { cfg_c_open } from '../../defs/tables/columns';
import { id_c_open } from '../../defs/tables/rowIds';
import type { HeroEntity } from './record/HeroEntity';
import type { HeroRecord } from './record/records';
import type { HeroManagerEntity } from './HeroManagerEntity';
import { fightSheet } from './sheet';

/** What opens each of the four places. */
const OPEN_ROWS = [0, id_c_open.openRole2, id_c_open.openRole3, id_c_open.openRole4];

/** The second hero comes with the story, so no conditions are shown for him. */
const STORY_SLOT = 1;

/** A place of the hero bar. */
export interface HeroSlot {
  index: number;
  state: number;
  isSelect: boolean;
  heroCfg?: Row<'t_hero'> | null;
  /**
   * Place in the fight, which need not match the index in the bar.
   */
  pos?: number | undefined;
  combat?: number | undefined;
  /**
   * Set only for the next free place, and not for the story slot.
   */
  openCfg?: Row<'c_open'> | null;
}

export interface LineUpPlace {
  heroId: number;
  pos: number | undefined;
  heroCfg: Row<'t_hero'> | null;
}

/**
 * An index beyond the four places gives null instead of a lookup with an undefined id.
 */
export const getSlotOpenCfg = (index: number): Row<'c_open'> | null =>
  index < OPEN_ROWS.length ? getItemById(cfg_c_open, OPEN_ROWS[index]) : null;

/**
 * Makes the stored order comparable: a missing one counts as 0, a text is read as a number, and a
 * fraction is cut off.
 */
const place = (pos: unknown): number => Math.trunc(Number(pos ?? 0));

/** The order in which heroes stand in a fight. */
export const byFightSort = (a: HeroEntity, b: HeroEntity): number => place(a.fightSort) - place(b.fightSort);

function heroSlots(heroes: HeroManagerEntity): HeroSlot[] {
  const { heroList, selectedIndex } = heroes;
  return OPEN_ROWS.map((_, index) => {
    const slot = { index, isSelect: index === selectedIndex };
    const hero = heroList[index];
    if (hero) {
      const { cfg: heroCfg, fightSort: pos, combat } = hero;
      return { ...slot, state: CommonState.hero_normal, heroCfg, pos, combat };
    }
    // Places open one after another, so only the one right behind the last hero can be unlocked.
    // With two heroes, index 2 is unlocked and shows its conditions, and index 3 is locked.
    if (index > heroList.length) return { ...slot, state: CommonState.hero_lock };
    if (index === STORY_SLOT) return { ...slot, state: CommonState.hero_unlock };
    return { ...slot, state: CommonState.hero_unlock, openCfg: getSlotOpenCfg(index) };
  });
}

/** The places of the heroes: in the bar, and in the fight. */
export const lineUp = {
  values: {
    cp_heroList: (heroes: HeroManagerEntity) => {
      const heroList = heroSlots(heroes);
      // curHero is the slot and not the hero, so it may describe an empty place.
      return { curHero: heroList[heroes.selectedIndex], heroList };
    },

    // The cut to four comes before the sorting, so it goes by the order of the roster and not by
    // the fight order. The sorting works on a copy and leaves heroList as it is.
    cp_heroQuene: (heroes: HeroManagerEntity): LineUpPlace[] =>
      heroes.heroList
        .slice(0, OPEN_ROWS.length)
        .toSorted(byFightSort)
        .map(({ id: heroId, fightSort: pos, cfg: heroCfg }) => ({ heroId, pos, heroCfg })),

    cp_roleProp: ({ selectedHero }: HeroManagerEntity) => selectedHero && fightSheet(selectedHero),
  },

  commands: {
    [cmdID.saveFightList]: (heroes: HeroManagerEntity, { fightArr }: { fightArr: readonly number[] }) =>
      heroes.ask(cmdID.saveFightList, 'a_hero_saveFightList', { fightArr }),
  },

  answers: {
    // An answer without records counts as an empty list; both values are still published then.
    [cmdID.saveFightList]: (heroes: HeroManagerEntity, records: readonly HeroRecord[] = []) => {
      for (const record of records) heroes.updateHeroEntity(record);
      heroes.publishHeroMap();
      heroes.publish('cp_heroList');
      return records;
    },
  },
} satisfies Feature<'heroManagerEntity'>;
