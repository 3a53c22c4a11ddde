/*
 * Answers requests for lists of recent winners by passing them to the reader for the type asked
 * for.
 */
import { employLogTypeKey as kind } from '../../../src/defs/enums/activities';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { whole } from '../../services/input';
import { readWinners } from '../activity/drawing';
import type { Call, Feature } from '../Feature';
import { findHistory } from '../mercenary/mercenaries';
import { pullHistory } from '../shop/slotMachine';

/**
 * The two extra parameters come unchecked from the client, and only the activity reader uses them.
 */
type Reader = (call: Call, para: unknown, para2: unknown) => readonly object[];

const READERS: Readonly<Record<number, Reader | undefined>> = {
  [kind.exploreReward]: (call) => findHistory.read(call),
  [kind.laba]: (call) => pullHistory.read(call),
  [kind.activity]: readWinners,
};

/** One route serves the lists of winners of all features. */
export const histories: Feature = {
  answers: {
    // A type without a reader gets an empty list, not a refusal.
    a_employ_getRewardHistory: (call, { type, para, para2 }) => ({
      [dsConsts.ExEmploy.rewardHisList]: READERS[whole(type)]?.(call, para, para2) ?? [],
    }),
  },
};
