/*
 * Shows the medal cup with its totals and skills, and raises it by a level. The values of the
 * medals are added up and compared with what the row of the next level demands, once on the client
 * before the request goes out. The answer stores the new level, renews the skills of the heroes
 * and only then publishes the cup.
 */
import { Game } from '../../core/app/Game';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { cmdID } from '../../defs/models/medalEntity';
import { getItemById, type Row } from '../../defs/tables/access';
import { cfg_t_collector, cfg_t_skill, t_collector_exp, t_collector_skill } from '../../defs/tables/columns';
import { id_c_msgCode as code } from '../../defs/tables/rowIds';
import { allows, type CheckResult, resultOf } from '../check';
import type { MedalEntity } from './MedalEntity';

/** The cups that bring a skill. */
const SKILL_CUPS = [5, 8, 11];

/**
 * A level without a row is how the code notices that the cup has reached its end.
 */
const cupOf = (level: number) => getItemById(cfg_t_collector, level);
/**
 * The skills in a row have to be listed with the newest last and include the earlier ones:
 * `newestSkill` takes the last, and the answer below compares the lengths of two rows.
 */
const skillsOf = (level: number) => cupOf(level)?.[t_collector_skill] ?? [];
const newestSkill = (level: number) => getItemById(cfg_t_skill, skillsOf(level).at(-1) ?? 0);

/** The cup grows with the values of all active medals. */
export class Cup {
  getMedalCupValue(this: MedalEntity): number {
    return this.getWarPrintedList().reduce((sum, { medalScore }) => sum + medalScore, 0);
  }

  /**
   * Reaching the demanded value exactly is enough. A next level that names no value demands 0.
   */
  checkMedalCupUpgrade(this: MedalEntity): CheckResult {
    const next = cupOf(this.getMedalCupLv() + 1);
    if (!next) return resultOf([code.lvMax]);
    return resultOf(this.getMedalCupValue() < (next[t_collector_exp] ?? 0) ? [code.noExp] : undefined);
  }
}

export const cup = {
  values: {
    // `addProp` is an empty list while the cup is at level 0. `medalSkill` does not depend on the
    // player's level, so it also holds the skills still to come.
    cp_medalCup: (medals: MedalEntity) => {
      const curLv = medals.getMedalCupLv();
      return {
        curLv,
        curCupInfo: cupOf(curLv),
        nextCupInfo: cupOf(curLv + 1),
        totalProp: medals.getTotalPrintProperty(),
        addProp: curLv > 0 ? medals.getCupAddProperty(curLv) : [],
        cupValue: medals.getMedalCupValue(),
        medalSkill: SKILL_CUPS.map((level) => ({
          skillCfg: newestSkill(level)!,
          collectorCfg: cupOf(level)!,
        })),
      };
    },
  },

  commands: {
    [cmdID.upgradeCup]: (medals: MedalEntity): void => {
      if (allows(medals, medals.checkMedalCupUpgrade())) medals.ask(cmdID.upgradeCup, 'a_user_upgradeCup');
    },
  },

  answers: {
    [cmdID.upgradeCup]: (
      medals: MedalEntity,
      data: PlainRecord = {},
    ): { skillCfg: Row<'t_skill'> | null; data: PlainRecord } => {
      // Has to come first, since the level read next must be the new one.
      medals.set(data);
      const level = medals.getMedalCupLv();
      // If row 7 lists one skill and row 8 two, reaching level 8 returns the second. Equal lengths
      // return null, and so does level 1, which is not compared.
      const hasNewSkill = level > 1 && skillsOf(level).length > skillsOf(level - 1).length;
      Game.getEntity('heroManagerEntity').renewSkills();
      medals.publish('cp_medalCup');
      return { skillCfg: hasNewSkill ? newestSkill(level) : null, data };
    },
  },
} satisfies Feature<'medalEntity'>;
