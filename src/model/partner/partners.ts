/*
 * Lists the partners, describes single ones, and raises their stars. Whether a partner is owned is
 * decided by his record in the hero manager, and nearly everything here starts from that record.
 * Raising a star is checked against the cost, then sent; the answer is stored before the star page
 * is published again. checkPartner and storePartners also serve the artifacts.
 */
import { CommonState } from '../../defs/consts/states';
import { spItemIdKey } from '../../defs/enums/items';
import { userExDataKey } from '../../defs/enums/player';
import { cmdID } from '../../defs/models/heroManagerEntity';
import { dsConsts } from '../../defs/protocol/dsConsts';
import { findItems, getItemById, type Row } from '../../defs/tables/access';
import type { Pairs } from '../../defs/tables/cells';
import {
  cfg_t_hero,
  cfg_t_heroStar,
  cfg_t_talismanSkill,
  t_hero_getType,
  t_hero_id,
  t_hero_job,
  t_hero_order,
  t_hero_talismanstar,
  t_heroStar_needItems,
  t_heroStar_skillId,
} from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { partnerPlace, type PartnerRecord, partnerStarId, starOf } from '../../rules/partner';
import { trumpCfg } from '../../rules/pet';
import { allows, type CheckResult, type Obstacle, resultOf, shortOfAny, costLines } from '../check';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import { player } from '../player';
import { canCompose } from './canCompose';

const { userData, extData } = dsConsts.ExUserData;

export interface AboutPartner {
  heroId: number;
}

export interface ListedPartner {
  heroId: number;
  heroCfg: Row<'t_hero'>;
  /**
   * Also the first sort key of the list, so the order depends on the numbers behind these states.
   */
  state: number;
  combat: number;
  /**
   * 0 for a partner who is not owned.
   */
  star: number;
  isPledge: boolean;
}

export interface StarSkill {
  star: number;
  state: number;
  cfg: Row<'t_talismanSkill'> | null;
}

/** What the player has towards a partner, by the way in which the partner is gained. */
const PROGRESS: Readonly<Record<number, (() => number) | undefined>> = {
  // These are functions so that the entities are asked when a page is built, not when the module
  // loads. A way of gaining without an entry here shows 0.
  0: () => Game.getEntity('copyEntity').getNormalCurCopyPass(),
  1: () => player().getPrestige(),
  2: () => player().getItemNum(spItemIdKey.dScore),
  6: () => {
    const copies = Game.getEntity('copyEntity');
    // One less than the index of the tower in focus: index 5 gives 4.
    return copies.getTowerIndex(copies.getFocusTowerCopyId()) - 1;
  },
  7: () => Number(player().getExData()[userExDataKey.labaTotalCount] ?? 0),
};

/**
 * The row of a star describes the step to the next one: it holds the cost of that step and the
 * skill that belongs to the star above. If the row is missing below the top star, the cost is an
 * empty list, which is not the same as undefined.
 */
const starRow = (tempId: number, star: number) => getItemById(cfg_t_heroStar, partnerStarId(tempId, star));

/** `undefined` at the top star. */
const nextStarCost = (tempId: number, record: PartnerRecord): Pairs | undefined =>
  starOf(record) < trumpCfg().topStar
    ? (starRow(tempId, starOf(record))?.[t_heroStar_needItems] ?? [])
    : undefined;

const byPlaceInList = (a: ListedPartner, b: ListedPartner): number => {
  // Compares upwards and counts an empty column as 0: job 1 against job 2 gives -1, so job 1 comes
  // first.
  const rise = (column: typeof t_hero_job | typeof t_hero_talismanstar | typeof t_hero_order): number =>
    (a.heroCfg[column] ?? 0) - (b.heroCfg[column] ?? 0);
  // Each key counts only when the ones before it are equal. State and combat go downwards, then
  // job upwards, talisman star downwards, and order upwards.
  return (
    b.state - a.state ||
    b.combat - a.combat ||
    rise(t_hero_job) ||
    -rise(t_hero_talismanstar) ||
    rise(t_hero_order)
  );
};

/**
 * The callback runs only for an owned partner, so it may rely on the record. It returns undefined
 * when nothing stands in the way.
 */
export function checkPartner(
  heroes: HeroManagerEntity,
  tempId: number,
  obstacle: (record: PartnerRecord) => Obstacle | undefined,
): CheckResult {
  const record = heroes.getSkinById(tempId);
  return resultOf(record ? obstacle(record) : [code.noHero]);
}

/** Stores the partners that came with an answer, and gives the id of what it is about. */
export function storePartners(heroes: HeroManagerEntity, answer: PlainRecord): number {
  heroes.set((answer[userData] ?? {}) as PlainRecord);
  return Number(answer[extData]);
}

export class Partners {
  /** Owned partners come first. */
  getHeroList(this: HeroManagerEntity, all: boolean): ListedPartner[] {
    // With all set, ownership is not asked for and the partners who are not owned stay in the
    // list.
    return findItems(cfg_t_hero, (row) => all || !!this.getSkinById(row[t_hero_id]))
      .map((heroCfg): ListedPartner => {
        const heroId = heroCfg[t_hero_id];
        const record = this.getSkinById(heroId);
        const owned = this.isHeroInBattle(heroId)
          ? CommonState.hero_skin_inbattle
          : CommonState.hero_skin_have;
        // The battle state is used only if there is a record. The combat value is calculated for
        // partners who are not owned too, and so it orders them among themselves.
        return {
          heroId,
          heroCfg,
          state: record ? owned : CommonState.hero_skin_nothave,
          combat: this.calHeroCombatByTempId(heroId),
          star: record ? starOf(record) : 0,
          isPledge: Boolean(record?.[partnerPlace.pledge]),
        };
      })
      .sort(byPlaceInList);
  }

  checkHeroUpStar(this: HeroManagerEntity, tempId: number): CheckResult {
    return checkPartner(this, tempId, (record) => {
      // No cost means the top star, which is reported as the highest level; an empty cost is still
      // passed on to be checked.
      const cost = nextStarCost(tempId, record);
      return cost ? shortOfAny(cost) : [code.lvlMaxed];
    });
  }

  /** Whether the next star can be paid, if need be by composing what is missing. */
  checkHeroStarCompose(this: HeroManagerEntity, tempId: number): boolean {
    const record = this.getSkinById(tempId);
    const cost = record && nextStarCost(tempId, record);
    // False both for a partner who is not owned and at the top star, as neither has a cost. An
    // empty cost gives true, because nothing is missing.
    return cost !== undefined && canCompose(cost, (item) => player().getItemNum(item));
  }
}

function starPage(heroes: HeroManagerEntity, { heroId }: AboutPartner) {
  const record = heroes.getSkinById(heroId);
  if (!record) return undefined;
  const cost = nextStarCost(heroId, record);
  // With a top star of 5 this gives the skills of stars 1 to 5, each read from the row of the star
  // before: the skill of star 1 stands in the row of star 0.
  const skillArr = Array.from({ length: trumpCfg().topStar }, (_, before): StarSkill => {
    const star = before + 1;
    // Taken from the recorded skills, not from the partner's star. A recorded value of 0 still
    // counts as active.
    const isActive = record[partnerPlace.skills]?.[star] !== undefined;
    return {
      star,
      state: isActive ? CommonState.partner_skill_active : CommonState.partner_skill_unactive,
      cfg: getItemById(cfg_t_talismanSkill, starRow(heroId, before)?.[t_heroStar_skillId] ?? 0),
    };
  });
  // An empty list is truthy, so a missing cost row does not make the partner look finished; just
  // undefined does.
  return { heroId, isMax: !cost, star: starOf(record), needItems: costLines(cost), skillArr };
}

/** The partners, and their stars. */
export const partners = {
  values: {
    cp_partnerHeroAll: (heroes: HeroManagerEntity): ListedPartner[] => heroes.getHeroList(true),
    cp_partnerHeroHaved: (heroes: HeroManagerEntity): ListedPartner[] => heroes.getHeroList(false),
    cp_partnerHeroStar: starPage,

    cp_partnerHeroInfo: (heroes: HeroManagerEntity, { heroId }: AboutPartner) => {
      const heroCfg = getItemById(cfg_t_hero, heroId);
      if (!heroCfg) return undefined;
      // Tells only whether the partner is owned; unlike the list, it does not mark the one in
      // battle.
      const state: number = heroes.getSkinById(heroId)
        ? CommonState.hero_skin_have
        : CommonState.hero_skin_nothave;
      // A hero without a recorded way of gaining counts as type 0.
      const progress = PROGRESS[heroCfg[t_hero_getType] ?? 0];
      return { heroCfg, state, progress: progress ? progress() : 0 };
    },
  },

  commands: {
    [cmdID.heroUpStar]: (heroes: HeroManagerEntity, { heroId }: AboutPartner): void => {
      // The request is sent only if the partner is owned, below the top star and the cost is held.
      // Items that could still be composed do not count here.
      if (allows(heroes, heroes.checkHeroUpStar(heroId)))
        heroes.ask(cmdID.heroUpStar, 'a_talisman_upHeroStar', { tempId: heroId });
    },
  },

  answers: {
    [cmdID.heroUpStar]: (
      heroes: HeroManagerEntity,
      answer: PlainRecord = {},
    ): { exUserData: PlainRecord } => {
      // The records are stored first, because the star page published below is built from them and
      // would otherwise show the old star.
      const heroId = storePartners(heroes, answer);
      heroes.updateHeroEntityEx(answer);
      heroes.publish('cp_partnerHeroStar', { heroId });
      return { exUserData: answer };
    },
  },
} satisfies Feature<'heroManagerEntity'>;
