import { newDate, type Time } from '../../core/base/serverClock';
import { userExDataKey as extra } from '../../defs/enums/player';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game } from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { ABYSS_REST } from '../../rules/copies';
import { readNumbers } from '../../rules/text/parameters';
import { todaysRecord } from '../../rules/time/dayRecord';
import { regain } from '../../rules/time/regain';
import { addMinutes, addSeconds } from '../../rules/time/serverDays';
import type { UserEntity } from './UserEntity';

/** Free attempts, when the last one came back, how many there can be, and when the next one comes. */
export type Ticket = [count: number, last: Time, most: number, next: Time];

/** The fatigue of the abyss, and its trader, who stays for a while. */
export type AbyssRecord = [
  fatigue: number,
  last: Time,
  shop: 0 | 1,
  goods?: [item: number, count: number][],
  bought?: (0 | 1)[],
  shopOpened?: Time,
];

/** A group of other-world bosses today. */
export interface GroupRecord {
  tm: Time;
  /** Fatigue. */
  num: number;
  /** Picked chests. */
  cnum: number;
}

export interface DamageRecord {
  t: Time;
  hurt: number;
  /** Claimed stages. */
  award: number[];
}

const SHOP_MINUTES = 5;
const EXPLORES = 3;

const parameters = () => getItemById(cfg_c_game, id_c_game.worldBossCfg);

function refresh(user: UserEntity, entry: 33 | 35, most: number, interval: number): Ticket {
  const held = user.getExData()[entry] as Ticket | undefined;
  let ticket: Ticket = [most, newDate(), most, addSeconds(null, interval)];
  if (held?.length) {
    const { count, last, next } = regain(held[0], held[1], most, interval);
    ticket = [count, last, most, next];
  }
  user.setExData({ [entry]: ticket });
  return ticket;
}

/** Counters that regenerate or decay with time. They are brought up to date when they are read. */
export class Tickets {
  getTeamBossNum(this: UserEntity): Ticket {
    const row = parameters();
    return refresh(this, extra.teamBossNum, row?.[11] ?? 0, row?.[12] ?? 0);
  }

  getZhongLiBossNum(this: UserEntity): Ticket {
    const row = parameters();
    return refresh(this, extra.ZLBossNum, row?.[13] ?? 0, row?.[14] ?? 0);
  }

  getSyCopyData(this: UserEntity): AbyssRecord {
    const record = (this.getExData()[extra.syData] as AbyssRecord | undefined) ?? [0, newDate(), 0];
    const { count, last } = regain(-(record[0] || 0), record[1], 0, ABYSS_REST, ABYSS_REST);
    record[0] = Math.abs(count);
    record[1] = last;
    if (record[2] && addMinutes(record[5], SHOP_MINUTES) < newDate()) record[2] = 0;
    this.setExData({ [extra.syData]: record });
    return record;
  }

  /** The trader is here and has a card left. */
  isAbyssTraderSelling(this: UserEntity): boolean {
    const [, , isHere, , bought = []] = this.getSyCopyData();
    return !!isHere && bought.some((flag) => flag !== 1);
  }
  getAbyssTraderEnd(this: UserEntity): Date {
    return addMinutes(this.getSyCopyData()[5], SHOP_MINUTES);
  }

  getExHJbossData(this: UserEntity, groupId: number): GroupRecord {
    const groups = this.getExData()[extra.HJBossData] as Record<number, GroupRecord> | undefined;
    const fresh = (): GroupRecord => ({ tm: newDate(), num: 0, cnum: 0 });
    return todaysRecord(groups?.[groupId], ({ tm }) => tm, fresh);
  }

  getExCSWbossData(this: UserEntity): DamageRecord {
    const exData = this.getExData();
    const fresh = (): DamageRecord => ({
      t: newDate().getTime(),
      hurt: 0,
      award: readNumbers(parameters()?.[18]).map(() => 0),
    });
    const record = todaysRecord(exData[extra.wbHurtAward] as DamageRecord | undefined, ({ t }) => t, fresh);
    exData[extra.wbHurtAward] = record;
    return record;
  }

  /** Explores of the guild war that are left today. */
  getExploreLeftCount(this: UserEntity): number {
    const record = this.getExData()[extra.guildExplore] as { reciiveArr?: number[] } | undefined;
    if (!record) return 0;
    return EXPLORES - (record.reciiveArr ?? []).filter((received) => received === 1).length;
  }
}
