/*
 * Forecasts how much experience and star dust wait in the cafe, and handles collecting them. Each
 * forecast joins a rate and a cap from the tables with the time since the last collection, and the
 * rules in `storedExp` and `storedDust` do the sum. Levels and experience come from the cafe's
 * record, while the dust depends on the player's level, pets and extra data. Collecting is asked
 * of the server, whose answer renews the record before the screen's value is published.
 */
import { newDate, type Time } from '../../core/base/serverClock';
import type { PlainRecord } from '../../core/base/values';
import type { Feature } from '../../core/model/Feature';
import { talismanSkillTypeKey } from '../../defs/enums/heroes';
import { userExDataKey as extra } from '../../defs/enums/player';
import { cmdID, prop_DemonLotusEntity as key } from '../../defs/models/demonLotusEntity';
import { getItemById } from '../../defs/tables/access';
import {
  c_demonLotus_expcAccLimit,
  c_demonLotus_expOutput,
  c_demonLotus_genqiAccLimit,
  c_genuineQi_genuLimit,
  c_genuineQi_recovery,
  c_lvl_expOutput,
  c_lvl_storeLimit,
  cfg_c_genuineQi,
  cfg_t_talismanSkill,
  t_talismanSkill_effect,
} from '../../defs/tables/columns';
import { type Flow, storedDust, storedExp } from '../../rules/cafe';
import { player } from '../player';
import type { DemonLotusEntity } from './DemonLotusEntity';

/**
 * In milliseconds, and negative when the given time is still to come.
 */
const since = (time: Time | undefined): number => newDate().getTime() - newDate(time).getTime();

/**
 * Luxury and reputation each add to both the rate and the cap, so raising either ladder can change
 * both.
 */
const expFlow = ({ luxury, reputation }: DemonLotusEntity): Flow => ({
  perSecond: (luxury[c_lvl_expOutput] ?? 0) + (reputation[c_demonLotus_expOutput] ?? 0),
  cap: (luxury[c_lvl_storeLimit] ?? 0) + (reputation[c_demonLotus_expcAccLimit] ?? 0),
});

function dustOfPets(): number[] {
  const skills = player().getExData()[extra.talismanSkill] as
    Record<number, number[] | undefined> | undefined;
  // The first number of a skill's first effect is what it adds per second. A skill without a row
  // or an effect adds 0.
  return (skills?.[talismanSkillTypeKey.genuineQi] ?? []).map(
    (id) => getItemById(cfg_t_talismanSkill, id)?.[t_talismanSkill_effect]?.[0]?.[0] ?? 0,
  );
}

/** When star dust was last collected. While the server has not said, it counts from the first look. */
function dustCollected(): Time {
  // The first look is written into the player's extra data, so that later looks count from that
  // moment; without this each look would start from its own now and find nothing accrued.
  const kept = (player().getExData()[extra.genuineQi] ??= []) as Time | Time[];
  return Array.isArray(kept) ? (kept[0] ??= newDate().getTime()) : kept;
}

/** Forecasts of what waits in the cafe; the server counts for itself. */
export class Earnings {
  calNowGet(this: DemonLotusEntity): number {
    const counted = Math.trunc(Number(this.get(key.addUpExpc) ?? 0));
    return storedExp(counted, since(this.get<Time>(key.lastOpeTime)), expFlow(this));
  }

  getExpcLimit(this: DemonLotusEntity): number {
    return expFlow(this).cap;
  }

  calGenuineQi(this: DemonLotusEntity): [accrued: number, cap: number, rate?: number] {
    const row = getItemById(cfg_c_genuineQi, player().getLvl());
    // A level without a row earns no dust. The rate is left out here, and `cp_lotusDetail` puts 0
    // in its place.
    if (!row) return [0, 0];
    const perSecond = dustOfPets().reduce((sum, one) => sum + one, row[c_genuineQi_recovery] ?? 0);
    const cap = (row[c_genuineQi_genuLimit] ?? 0) + (this.reputation[c_demonLotus_genqiAccLimit] ?? 0);
    return [storedDust(since(dustCollected()), { perSecond, cap }), cap, perSecond];
  }

  /** The store is full. */
  checkMaidGetProfit(this: DemonLotusEntity): boolean {
    // The record is checked first, because until it arrives the levels read as 0 and the table
    // rows would be looked up for the wrong level.
    return this.isReady && this.calNowGet() >= this.getExpcLimit();
  }
}

export const earnings = {
  values: {
    cp_lotusDetail: (cafe: DemonLotusEntity) => {
      // While the record is missing, `canTell` notes the name and asks the server; `takeRecord`
      // publishes the value later.
      if (!cafe.canTell('cp_lotusDetail')) return undefined;
      const [accrued, cap, produceFix = 0] = cafe.calGenuineQi();
      return {
        expGet: cafe.calNowGet(),
        storeLimit: cafe.getExpcLimit(),
        expOutputPer: expFlow(cafe).perSecond,
        charges: [accrued, cap],
        produceFix,
      };
    },
  },

  commands: {
    [cmdID.getInfo]: (cafe: DemonLotusEntity): void => cafe.init(),
    [cmdID.getRevenue]: (cafe: DemonLotusEntity): void =>
      cafe.ask(cmdID.getRevenue, 'a_demonLotus_getRevenue'),
  },

  answers: {
    [cmdID.getInfo]: (cafe: DemonLotusEntity, answer: PlainRecord = {}): void => cafe.takeRecord(answer),
    [cmdID.getRevenue]: (cafe: DemonLotusEntity, answer: PlainRecord = {}): void => {
      // The record is taken first, so that the published value is built from the new figures.
      cafe.takeRecord(answer);
      cafe.publish('cp_lotusDetail');
    },
  },
} satisfies Feature<'demonLotusEntity'>;
