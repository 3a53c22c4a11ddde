import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Player } from '../../players/Player';
import { regainStrength } from '../../players/towerStrength';
import { isSameDay, ZONE } from '../../services/serverDay';
import type { Feature } from '../Feature';
import { seenOf } from './offline';
import { openTimes } from '../time/openTimes';

const login = dsConsts.LoginData;
const user = dsConsts.UserEntity;
const copy = dsConsts.CopyProgressEntity;
const { v1 } = dsConsts.CommonRespData;

export const countLoginDay = ({ user: player }: Player, now: number): void => {
  if (!isSameDay(player[user.lastUpdateTime], now)) player[user.loginDays]++;
  player[user.lastUpdateTime] = now;
};

/** Everything that the client must know from the start. */
export const loginData = ({ state }: Player, isNew: boolean, now: number, openedAt: number): object => ({
  [login.user]: state.user,
  [login.copyProgressList]: state.copies,
  [login.heroList]: state.heroes,
  [login.serverTime]: now,
  [login.newUser]: isNew ? 1 : 0,
  [login.openTime]: openTimes(now, openedAt),
  [login.timezone]: ZONE,
});

/** Questions that come right after entering, and later from time to time. */
export const entering: Feature = {
  answers: {
    a_user_heartbeat({ player, now }) {
      seenOf(player).at = now;
      regainStrength(player, now);
      return { [v1]: now };
    },
    a_boss_getVariousOpenDate: ({ now, openedAt }) => openTimes(now, openedAt),
    a_copy_initData({ player }, { types }) {
      const wanted = new Set(Array.isArray(types) ? types : []);
      return player.state.copies.filter((progress) => wanted.has(progress[copy.copyType]));
    },
  },
};
