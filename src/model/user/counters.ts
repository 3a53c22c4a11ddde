import { newDate, type Time } from '../../core/base/serverClock';
import { userRefreshCountKey as counter, type UserRefreshCount } from '../../defs/enums/player';
import { calBuyTeamBoss } from '../../defs/formulas';
import { prop_UserEntity as key } from '../../defs/models/userEntity';
import { getItemById } from '../../defs/tables/access';
import { cfg_c_game } from '../../defs/tables/columns';
import { id_c_game } from '../../defs/tables/rowIds';
import { steppedPrice } from '../../rules/prices';
import { equalsDay } from '../../rules/time/serverDays';
import type { UserEntity } from './UserEntity';

type Counts = Record<number, number>;
type Times = Record<number, Time>;

/** A price that nobody can pay, for what is not for sale. */
const NO_PRICE = 999_999;

/** Counters that start again every day, and the prices that rise with them. */
export class Counters {
  getTodayCount(this: UserEntity, type: UserRefreshCount): number {
    const counts = this.get<Counts>(key.counts);
    const times = this.get<Times>(key.countsRefreshTime);
    if (!counts || !times) return 0;
    times[type] ??= newDate().getTime();
    if (!equalsDay(times[type])) {
      counts[type] = 0;
      times[type] = newDate().getTime();
    }
    counts[type] ??= 0;
    this.set({ [key.counts]: counts, [key.countsRefreshTime]: times });
    return counts[type];
  }

  getLastTime(this: UserEntity, type: UserRefreshCount): Time | undefined {
    return this.get<Times>(key.countsRefreshTime)?.[type];
  }

  getBuyLingyunCount(this: UserEntity): number {
    return this.getTodayCount(counter.buyLingyun);
  }

  /** Diamonds for the next purchase of slime candy. */
  getBuyLingyunCos(this: UserEntity): number {
    const parameters = getItemById(cfg_c_game, id_c_game.buyLingyunCfg);
    const price = steppedPrice(parameters?.[1], this.getBuyLingyunCount() + 1);
    return price === undefined ? NO_PRICE : (price / 10) * (parameters?.[0] ?? 0);
  }

  /** Diamonds for the next ticket of the all-players boss. */
  getTeamBossPrice(this: UserEntity): number {
    return calBuyTeamBoss(this.getTodayCount(counter.buyTeamBossNum) + 1);
  }
}
