/*
 * Works out which timed buffs still run and turns them, along with the pets' skills, into rates
 * for experience and gold. Every buff question goes through getUserBuff, which also writes the
 * shortened set back to the record, so even a plain question changes stored data.
 */
import { newDate } from '../../core/base/serverClock';
import { Scale_Num } from '../../defs/consts/scale';
import { talismanSkillTypeKey } from '../../defs/enums/heroes';
import { otherBuffIdKey as buff, userExDataKey as extra, type OtherBuffId } from '../../defs/enums/player';
import { prop_UserEntity as key } from '../../defs/models/userEntity';
import { getItemById } from '../../defs/tables/access';
import {
  cfg_t_otherBuff,
  cfg_t_talismanSkill,
  t_otherBuff_addHurt,
  t_talismanSkill_effect,
} from '../../defs/tables/columns';
import { MONTH_CARD } from '../../rules/player';
import type { UserEntity } from './UserEntity';

/** By `otherBuffIdKey`; only the end in milliseconds is read. */
export type HeldBuffs = Record<number, readonly [unknown, end: number] | undefined>;

const rateOf = (id: OtherBuffId): number =>
  (getItemById(cfg_t_otherBuff, id)?.[t_otherBuff_addHurt] ?? 0) / Scale_Num;

/** What lasts for a time, and what it adds to experience and gold. */
export class Buffs {
  /** Without those that have ended. */
  getUserBuff(this: UserEntity): HeldBuffs {
    const now = newDate().getTime();
    // An entry that ends at this very millisecond is still held.
    const held = Object.entries(this.get<HeldBuffs>(key.buff) ?? {}).filter(([, entry]) => entry![1] >= now);
    const buffs: HeldBuffs = Object.fromEntries(held);
    this.setOne(key.buff, buffs);
    return buffs;
  }

  /**
   * Testing with `in` is enough, because ended entries are removed from the set rather than left
   * as undefined.
   */
  isHaveGuildKingBuff(this: UserEntity): boolean {
    return buff.hpBUFF5 in this.getUserBuff();
  }

  /** What the rule over the royal city makes of experience. */
  getExpcRate(this: UserEntity): number {
    // This is a factor, not an addition: a table value of half Scale_Num gives 1.5, and no buff
    // gives 1.
    return buff.king in this.getUserBuff() ? 1 + rateOf(buff.king) : 1;
  }

  /**
   * A sum of additions that starts at 0, unlike the factor from getExpcRate. The set is read once,
   * so both buffs are judged at the same moment.
   */
  getUserBuffAddExpRate(this: UserEntity): number {
    const held = this.getUserBuff();
    return (buff.month in held ? MONTH_CARD.exp : 0) + (buff.expAdd50 in held ? rateOf(buff.expAdd50) : 0);
  }

  getUserBuffAddGoldRate(this: UserEntity): number {
    return buff.month in this.getUserBuff() ? MONTH_CARD.gold : 0;
  }

  /** What the pets' skills add. */
  getSkillRateAdd(this: UserEntity): [exp: number, gold: number] {
    const skills = this.getExData()[extra.talismanSkill] as Record<number, number[] | undefined> | undefined;
    const rate = (kind: number): number => this.getEffectTotal(skills?.[kind] ?? []) / Scale_Num;
    return [rate(talismanSkillTypeKey.exp), rate(talismanSkillTypeKey.gold)];
  }

  getEffectTotal(skillIds: readonly number[]): number {
    const effects = skillIds.map((id) => getItemById(cfg_t_talismanSkill, id)?.[t_talismanSkill_effect]);
    // Each effect loses its fraction before it is added, so 10.7 and 5.6 make 15, not 16. An
    // unknown skill id adds 0.
    return effects.reduce((sum, effect) => sum + Math.trunc(effect?.[0]?.[0] ?? 0), 0);
  }
}
