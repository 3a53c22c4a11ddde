import { beforeEach, expect, test } from 'vitest';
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
