/*
 * Checks which obstacle a player meets at a given second, and that the right one is named when
 * several apply. Each case sets the clock around the start at 21:20, notes an earlier entry if
 * there is one, and compares the text.
 */
import { expect, test } from 'vitest';
import { BossBattleType as kind } from '../../../defs/enums/battle';
import { c_bossOther_fightTime, c_bossOther_startTime } from '../../../defs/tables/columns';
import { setLangTexts } from '../../../defs/util/lang';
import type { BossList } from '../../../model/boss/bossLists';
import type { ListedBoss } from '../../../model/boss/ListedBoss';
import { clock } from '../../../platform/clock/Clock';
import { noteEntry, type WaitingKind } from '../../../rules/bossEntries';
import { HOUR, MINUTE, SECOND, setServerDate } from '../../../rules/time/serverDays';
import { obstacleTo } from './entryChecks';

/**
 * 16:00 UTC is midnight on a clock eight hours ahead, so START falls at 21:20 of that day.
 */
const MIDNIGHT = Date.UTC(2027, 0, 3, 16);
const START = MIDNIGHT + 21 * HOUR + 20 * MINUTE;
const { devilBoss: devil, csGuildBoss: guild } = kind;
/**
 * 600 seconds from 21:20 end at 21:30. The cases at 600 and 601 show that the last second still
 * counts.
 */
const bossCfg = { [c_bossOther_startTime]: [[21, 20]], [c_bossOther_fightTime]: 600 };

interface Case {
  /** Seconds since the guild boss came, and since the player last entered. */
  at?: number;
  enteredAgo?: number;
  hp?: number;
  guildId?: number;
  fatigue?: number;
}

/**
 * Entries are noted by user, so each case takes a new id to be free of the waits of earlier ones.
 */
let userId = 0;

test.each<[WaitingKind, Case, string | undefined]>([
  [guild, { at: -1, hp: 0 }, 'from 21:20 to 21:30'],
  [guild, { at: 0, fatigue: 3 }, undefined],
  [guild, { at: 600 }, undefined],
  [guild, { at: 601 }, 'from 21:20 to 21:30'],
  [guild, { guildId: 0, enteredAgo: 30 }, 'no guild'],
  [guild, { enteredAgo: 30 }, 'wait 90'],
  [devil, { hp: 0, enteredAgo: 45 }, 'away'],
  [devil, { enteredAgo: 45, fatigue: 3 }, 'wait 15'],
  [devil, { enteredAgo: 60, fatigue: 3 }, 'tired'],
  [devil, { at: -1, guildId: 0, fatigue: 2 }, undefined],
])(
  'the way to a boss of kind %i with %o',
  (type, { at = 0, enteredAgo, hp = 1, guildId = 7, fatigue = 0 }, obstacle) => {
    // Short texts make the expected strings show both the reason and its numbers.
    setLangTexts({ 7037: 'from %s to %s', 1190: 'away', 1210: 'wait %s', 1211: 'no guild', 1212: 'tired' });
    setServerDate(MIDNIGHT, MIDNIGHT, MIDNIGHT);
    const list = { userId: ++userId, guildId, ownerMax: 3, extData: { num: fatigue } } as BossList;
    if (enteredAgo !== undefined) {
      // The clock first stands at the moment of the entry. With at 0 and enteredAgo 45 that is 45
      // seconds before START, which leaves a devil's wait at 15.
      clock.now = START + (at - enteredAgo) * SECOND;
      noteEntry(type, userId);
    }
    clock.now = START + at * SECOND;
    expect(obstacleTo({ type, hp, bossCfg } as unknown as ListedBoss, list)).toBe(obstacle);
  },
);
