/*
 * Plays stops that are broken on purpose through the real runStop and matches the failure text
 * each gives, then one odd stop that has to pass. All of them share one venue, set up once before
 * the first test.
 */
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { cmdID } from '../../src/defs/models/accountEntity';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { Venue } from './Client';
import { runStop } from './runStop';
import { novice, type Stop } from './Stop';
import { withoutScreen } from './withoutScreen';

const user = dsConsts.UserEntity;
/**
 * Milliseconds, granted to the setup of the venue as well as to each test.
 */
const SLOW = 120_000;

let venue: Venue;
beforeAll(async () => {
  venue = await withoutScreen({ width: 640, height: 1136 });
}, SLOW);

/**
 * Each row holds a name, a stop and what its failure must tell. `[^]*` also crosses line breaks,
 * so the first pattern fixes an order too: the step, then its fault, then the screen. Steps count
 * from 1, which makes `see` after one `tap` step 2.
 */
const FAULTS: readonly [string, Stop, RegExp][] = [
  ['what does not show', novice.tap('Bag').see('nothing'), /step 2, see nothing[^]*open: .*Bag[^]*Smelt=/],
  ['a button under a dialog', novice.tap('Head', 'Bag'), /"Bag" shows, but a tap there hits veil/],
  ['an exception', novice.open('BossTips', 5), /TypeError[^]*src\/view\/.*BossTips\.ts:\d+/],
  [
    'a broken text',
    novice.with((player) => (player.user[user.nickName] = 'S1.NaN')).wait(1),
    /shows "S1\.NaN"/,
  ],
  ['a missing picture', novice.with((player) => (player.user[user.iconId] = 987)).wait(1), /cannot load/],
  [
    'a refusal',
    novice.tap('Make').mishap('*', { refuse: 'noGolds' }).tap('Strength'),
    /the services refused \w+: noGolds/,
  ],
  ['endless waiting', novice.mishap(cmdID.enterGame, 'silence').wait(1), /the waiting indicator stays/],
];

// A stop that wrongly passes has an undefined failure, which toMatch rejects as well.
test.each(FAULTS)(
  'a stop fails on %s',
  async (_fault, stop, told) => expect((await runStop(stop, venue)).failure).toMatch(told),
  SLOW,
);

test(
  'a machine that leaves the tour no time for a while ends no link',
  async () => {
    // Between the two heartbeats the clock jumps a minute ahead and then stands still, as the mock
    // returns one fixed value.
    const stop = novice
      .other('Bo')
      .asks('Bo', 'a_user_heartbeat')
      .with(() => vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000))
      .asks('Bo', 'a_user_heartbeat');
    // Registered before the stop runs, so that the real clock comes back even if the expectation
    // fails.
    onTestFinished(() => void vi.restoreAllMocks());
    expect((await runStop(stop, venue)).failure).toBeUndefined();
  },
  SLOW,
);
