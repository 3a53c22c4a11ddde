/*
 * Works out what opening the cafe to guests costs and brings at this moment, and sends the command
 * for it. getOpeningData joins today's count, the streak and the cafe's luxury into one set of
 * numbers. That set is told as cp_openShowInfo, and once more after the server has answered an
 * opening, so that the count, the price and the streak shown are worked out anew.
 */
import { newDate, type Time } from '../../core/base/serverClock';
import type { Feature } from '../../core/model/Feature';
import { userRecordTypeKey as noted, userRefreshCountKey as counter } from '../../defs/enums/player';
import { cmdID } from '../../defs/models/demonLotusEntity';
import { prop_UserEntity } from '../../defs/models/userEntity';
import { getItemById } from '../../defs/tables/access';
import { c_lvl_openingExp, c_vip_openingCount, cfg_c_vip } from '../../defs/tables/columns';
import { openingExp, openingPrice } from '../../rules/cafe';
import { DAY, getDateZeroTime } from '../../rules/time/serverDays';
import { player } from '../player';
import type { DemonLotusEntity } from './DemonLotusEntity';

/** Days in a row with guests; a whole day without any ends them. */
function streak(): number {
  const notes = player().get<Readonly<Record<number, unknown>>>(prop_UserEntity.record);
  const lastDay = getDateZeroTime(notes?.[noted.demonLotusOpenDate] as Time | undefined);
  // Counts from the start of the last opening's day, not from its hour: opened yesterday at 20:00
  // and asked today at 09:00, 33 hours truncate to 1 and the streak is kept. From 48 hours on it
  // is 0.
  const daysAgo = Math.trunc((newDate().getTime() - lastDay.getTime()) / DAY);
  return daysAgo > 1 ? 0 : Number(notes?.[noted.demonLotusOpenNum] ?? 0);
}

/** Opening the cafe for guests costs diamonds and brings experience at once. */
export class Openings {
  getOpeningData(this: DemonLotusEntity) {
    const { openingPrices, streakStep, streakCap } = this.rules;
    const openingCount = getItemById(cfg_c_vip, 0)?.[c_vip_openingCount] ?? 0;
    // Sets both how many openings are left and the price of the next one.
    const today = player().getTodayCount(counter.opening);
    const conDays = streak();
    // With a step of 5 and a cap of 20, three days give 15, but six days give 20 instead of 30.
    const addMult = Math.min(streakCap, streakStep * conDays);
    return {
      lotusLvl: this.lvl,
      openingCount,
      leftNum: Math.max(0, openingCount - today),
      cost: openingPrice(openingPrices, today),
      exp: openingExp(this.luxury[c_lvl_openingExp] ?? 0, addMult),
      conDays,
      addMult,
      maxMult: streakCap,
    };
  }
}

export const openings = {
  values: {
    cp_openShowInfo: (cafe: DemonLotusEntity) =>
      cafe.canTell('cp_openShowInfo') ? cafe.getOpeningData() : undefined,
  },
  commands: {
    [cmdID.opening]: (cafe: DemonLotusEntity): void => cafe.buy(cmdID.opening, 'a_demonLotus_opening'),
  },
  answers: { [cmdID.opening]: (cafe: DemonLotusEntity): void => cafe.publish('cp_openShowInfo') },
} satisfies Feature<'demonLotusEntity'>;
