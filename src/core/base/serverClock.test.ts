/*
 * Sets the server's clock by known readings and checks the dates that come out. Lead and zone stay
 * in serverClock between tests, so each test calls setStandard before it reads. A zone of
 * deviceZone - 60 is one hour ahead of the device wherever the tests run.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { getServerTime, newDate, setStandard, syncServerTime } from './serverClock';

const NOW = 1_700_000_000_000;
const HOUR = 3_600_000;
const deviceZone = new Date(NOW).getTimezoneOffset();

beforeEach(() => {
  clock.now = NOW;
});

test('server time runs on from its last reading, in the zone of the server', () => {
  setStandard(clock.now + 90_000, deviceZone - 60);
  clock.advance(10_000, 1000);
  expect(newDate().getTime()).toBe(NOW + 100_000);
  expect(getServerTime().getTime()).toBe(NOW + 100_000 + HOUR);
  expect(newDate(1).getTime()).toBe(1);
  setStandard('no time');
  expect(newDate().getTime()).toBe(NOW + 100_000);
});

test('a later reading keeps the zone', () => {
  setStandard(NOW, deviceZone - 60);
  syncServerTime(NOW + 5000);
  expect(getServerTime().getTime()).toBe(NOW + 5000 + HOUR);
});

test('dates move to the wall clock of the server, numbers stay', () => {
  setStandard(NOW, deviceZone - 60);
  expect(getServerTime(new Date(NOW)).getTime()).toBe(NOW + HOUR);
  expect(getServerTime(new Date(NOW).toISOString()).getTime()).toBe(NOW + HOUR);
  expect(getServerTime(NOW).getTime()).toBe(NOW);
});

test.each([
  ['begins', 0, -60],
  ['ends', -60, 0],
])(
  "the server's wall clock is right on the day on which summer time %s on the device",
  (_what, before, after) => {
    // The offset changes at NOW. When summer time begins, hour -7 first moves by 8 hours to NOW +
    // 1 h, where the offset is -60, so the final move is 7 hours and the fields show 1.
    const zone = vi.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
      return this.getTime() < NOW ? before : after;
    });
    setStandard(NOW, -480);
    const hours = [-10, -9, -7, -1, 0, 1];
    const shown = hours.map((hour) => {
      const date = getServerTime(new Date(NOW + hour * HOUR));
      return (date.getTime() - NOW) / HOUR - date.getTimezoneOffset() / 60;
    });
    // Comes before the check, so that a failure cannot leave the Date prototype changed.
    zone.mockRestore();
    expect(shown).toEqual(hours.map((hour) => hour + 8));
  },
);
