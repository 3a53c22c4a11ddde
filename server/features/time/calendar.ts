/*
 * Hands out the server's clock in the login data, at the start of a new day and on request. All
 * three take the hours from `openTimes`, so they agree for the same `now` and `openedAt`.
 */
import { cmdID } from '../../../src/defs/models/timeEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { ZONE } from '../../services/serverDay';
import type { Feature } from '../Feature';
import { openTimes } from './openTimes';

const login = dsConsts.LoginData;

/** Tells clients the server's time and the hours of its day. */
export const calendar: Feature = {
  loginData: ({ now, openedAt }) => ({
    [login.serverTime]: now,
    [login.openTime]: openTimes(now, openedAt),
    [login.timezone]: ZONE,
  }),

  newDay: ({ push, now, openedAt }) => push(cmdID.getOpenTimeData, openTimes(now, openedAt)),

  answers: {
    a_boss_getVariousOpenDate: ({ now, openedAt }) => openTimes(now, openedAt),
  },
};
