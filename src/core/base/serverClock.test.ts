import { expect, test } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { getServerTime, newDate, setStandard } from './serverClock';

test('server time runs on from its last reading, in the zone of the server', () => {
  clock.now = 1_700_000_000_000;
  const deviceZone = new Date(clock.now).getTimezoneOffset();
  setStandard(clock.now + 90_000, deviceZone - 60);
  clock.advance(10_000, 1000);
  expect(newDate().getTime()).toBe(1_700_000_100_000);
  expect(getServerTime().getTime()).toBe(1_700_003_700_000);
  expect(newDate(1).getTime()).toBe(1);
  setStandard('no time');
  expect(newDate().getTime()).toBe(1_700_000_100_000);
});
