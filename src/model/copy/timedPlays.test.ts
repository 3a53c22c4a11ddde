/*
 * Checks the label, the button and, where given, the opening text of a timed play at chosen days
 * and hours. Each case sets the clock first, then builds a TimeEntity with the hours of that day,
 * and reads one row of getLimitCopyList by its place.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { Game } from '../../core/app/Game';
import { setStandard } from '../../core/base/serverClock';
import { setLangTexts } from '../../defs/util/lang';
import { useTables } from '../../rules/testing/useTables';
import { DAY, HOUR } from '../../rules/time/serverDays';
import { TimeEntity } from '../time/TimeEntity';
import { TimedPlays } from './timedPlays';

/** A Monday. The clocks on the wall are those of this time zone. */
const OPENING = Date.UTC(2024, 0, 1);
/**
 * In minutes, negative to the east: the wall is an hour ahead of UTC, so an opening at 12 in HOURS
 * is labelled 13:00.
 */
const ZONE = -60;
/**
 * Places in PLAYS, whose order these cases therefore depend on.
 */
const [WAR, , WORLD_BOSS, MAZE, FISHING, GUILD_BOSS] = [0, 1, 2, 3, 4, 5];

/** Hours of the day at which things open and end, by their fields. */
const HOURS = {
  2: 12,
  6: 14,
  3: 20,
  7: 21,
  8: 12,
  9: 13,
  10: 20,
  11: 21,
  12: 19,
  13: 20,
  14: 18,
  15: 19,
  16: 21,
  17: 22,
};

beforeEach(() => {
  const client = { on() {}, request: () => true };
  Game.instance = { client } as unknown as Game;
  useTables({
    c_game: { 157: ['', '', '', '12:00~13:00,20:00~21:00'], 161: ['', '', '', '', '19:00', '', '', '', '0'] },
  });
  setLangTexts({
    2040: 'not today',
    2046: 'enter',
    2175: 'over',
    2176: 'at %s',
    3263: '%s and %s',
    3265: 'from %s',
    3266: 'Sunday %s:%s',
  });
});

// Day 0 is the opening Monday, so day 6 is a Sunday. An hour of 14.01 is 36 seconds past the end
// of the span, while 14 itself still lets the player in.
test.each([
  ['on the first day', 0, 12.5, WORLD_BOSS, 'not today', undefined],
  ['at its first moment', 1, 12, WORLD_BOSS, 'enter', undefined],
  ['at its last moment', 1, 14, WORLD_BOSS, 'enter', undefined],
  ['a moment later', 1, 14.01, WORLD_BOSS, 'over', undefined],
  ['in the morning', 1, 9, MAZE, 'at 13:00', '12:00 and 20:00'],
  ['between its spans', 1, 15, MAZE, 'at 21:00', undefined],
  ['in the second span', 1, 20.5, MAZE, 'enter', undefined],
  ['on a weekday', 1, 19.5, FISHING, 'not today', 'Sunday 19:00'],
  ['on Sunday', 6, 19.5, FISHING, 'enter', 'from 19:00'],
  ['on Saturday', 5, 20.5, WAR, 'not today', undefined],
  ['on Sunday', 6, 20.5, WAR, 'enter', undefined],
  ['before its hour', 6, 20.5, GUILD_BOSS, 'not today', undefined],
])('%s (day %i, %d o’clock) play %i says "%s"', (_when, day, hour, play, label, des) => {
  clock.now = OPENING + day * DAY + hour * HOUR;
  setStandard(clock.now, ZONE);
  const time = new TimeEntity();
  const today = OPENING + day * DAY;
  const moments = Object.entries(HOURS).map(([field, at]) => [field, today + at * HOUR]);
  time.init({ 1: today, 4: OPENING, 5: OPENING, ...Object.fromEntries(moments) });
  // Whichever entity is asked for, this TimeEntity is returned.
  vi.spyOn(Game, 'getEntity').mockImplementation(() => time as never);
  // checkCopyOpen is all that getLimitCopyList takes from the full entity.
  const copies = Object.assign(new TimedPlays(), { checkCopyOpen: () => ({ isOpen: true }) });
  const row = copies.getLimitCopyList.call(copies as never)[play];
  expect([row.btnLabel, row.btnState]).toEqual([label, label === 'enter']);
  if (des) expect(row.des).toBe(des);
});
