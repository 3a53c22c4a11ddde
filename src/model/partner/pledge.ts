/*
 * Lets the player give gifts to a partner and activate the pledge, and builds the page that shows
 * both. Each command runs its check first and sends the request only when the check lets it
 * through. An answer is stored among the partners, and the page is then published again for the
 * hero it concerned.
 */
import { cmdID } from '../../defs/models/heroManagerEntity';
import { getItemById } from '../../defs/tables/access';
import {
  cfg_t_heroPledge,
  t_heroGift_cost,
  t_heroPledge_cost,
  t_heroPledge_level,
} from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { intimacyLevel, intimacyOf, nextIntimacy, partnerPlace } from '../../rules/partner';
import { allows, type CheckResult, shortOfAny, costLines } from '../check';
import type { HeroManagerEntity } from '../hero/HeroManagerEntity';
import { type AboutPartner, checkPartner, storePartners } from './partners';

export class Pledges {
  /**
   * The price stands in the row of the next intimacy level. A partner without such a row is
   * refused as maxed before a cost is looked at.
   */
  checkHeroSendGift(this: HeroManagerEntity, tempId: number): CheckResult {
    return checkPartner(this, tempId, (record) => {
      const next = nextIntimacy(tempId, record);
      return next ? shortOfAny(next[t_heroGift_cost]) : [code.lvlMaxed];
    });
  }

  /**
   * The order of the tests decides which message appears: an active pledge first, then the
   * intimacy level, then the cost. If the row asks for level 5, level 4 is refused and level 5
   * goes on to the cost. A partner without a pledge row is refused like one whose level is too
   * low.
   */
  checkHeroActivePledge(this: HeroManagerEntity, tempId: number): CheckResult {
    return checkPartner(this, tempId, (record) => {
      if (record[partnerPlace.pledge]) return [code.isActivate];
      const row = getItemById(cfg_t_heroPledge, tempId);
      const isClose = row && intimacyLevel(record) >= (row[t_heroPledge_level] ?? 0);
      return isClose ? shortOfAny(row[t_heroPledge_cost]) : [code.heartLvlUnenough];
    });
  }
}

/**
 * Undefined without a record for the hero. At the last intimacy level there is no next row, so
 * isMax is true and no gift cost is listed.
 */
function pledgePage(heroes: HeroManagerEntity, { heroId }: AboutPartner) {
  const record = heroes.getSkinById(heroId);
  if (!record) return undefined;
  const nextCfg = nextIntimacy(heroId, record);
  const pledgeCfg = getItemById(cfg_t_heroPledge, heroId);
  return {
    heroId,
    intimacyData: {
      isMax: !nextCfg,
      curCfg: intimacyOf(record),
      nextCfg,
      needItems: nextCfg && costLines(nextCfg[t_heroGift_cost]),
    },
    pledgeData: {
      isActive: Boolean(record[partnerPlace.pledge]),
      pledgeCfg,
      needItems: costLines(pledgeCfg?.[t_heroPledge_cost]),
    },
  };
}

/** Gifts raise a partner's intimacy, up to the pledge. */
export const pledge = {
  values: { cp_partnerHeroPledge: pledgePage },

  commands: {
    [cmdID.heroGiveGift]: (heroes: HeroManagerEntity, { heroId }: AboutPartner): void => {
      if (allows(heroes, heroes.checkHeroSendGift(heroId)))
        heroes.ask(cmdID.heroGiveGift, 'a_talisman_giveGiftToHero', { tempId: heroId });
    },
    [cmdID.heroActivatePledge]: (heroes: HeroManagerEntity, { heroId }: AboutPartner): void => {
      if (allows(heroes, heroes.checkHeroActivePledge(heroId)))
        heroes.ask(cmdID.heroActivatePledge, 'a_talisman_activeForever', { tempId: heroId });
    },
  },

  answers: {
    [cmdID.heroGiveGift]: (heroes: HeroManagerEntity, answer: PlainRecord = {}): { lvlUp: true } => {
      // The answer is stored while the argument is being evaluated, so the page is published after
      // the new record is in place.
      heroes.publish('cp_partnerHeroPledge', { heroId: storePartners(heroes, answer) });
      return { lvlUp: true };
    },
    [cmdID.heroActivatePledge]: (heroes: HeroManagerEntity, answer: PlainRecord = {}): PlainRecord => {
      heroes.publish('cp_partnerHeroPledge', { heroId: storePartners(heroes, answer) });
      return answer;
    },
  },
} satisfies Feature<'heroManagerEntity'>;
