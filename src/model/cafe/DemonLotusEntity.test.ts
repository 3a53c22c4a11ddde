/*
 * Checks the cafe's forecasts of experience and star dust, and the figures for opening to guests.
 * Before each test the server clock is set to noon and the tables get one small row for each level
 * in use. The tests write levels, times and counters straight into the entities, then compare the
 * computed results.
 */
import { beforeEach, expect, test } from 'vitest';
import { Game } from '../../core/app/Game';
import { setStandard } from '../../core/base/serverClock';
import { userExDataKey as extra, userRecordTypeKey as noted } from '../../defs/enums/player';
import { prop_DemonLotusEntity as key } from '../../defs/models/demonLotusEntity';
import { prop_UserEntity as user } from '../../defs/models/userEntity';
import { useTables } from '../../rules/testing/useTables';
import { DAY, HOUR, setServerDate } from '../../rules/time/serverDays';
import { useGame } from '../testing/useGame';

/**
 * The offset is written out, so the time zone of the machine does not matter.
 */
const MIDNIGHT = Date.parse('2027-01-10T00:00+08:00');
const NOW = MIDNIGHT + 12 * HOUR;
/** Of the pets' skills that bring star dust. */
const DUST_SKILLS = 4;
/**
 * The key under which the user's counts and their refresh times keep the openings.
 */
const OPENINGS = 10;

beforeEach(() => {
  setServerDate(MIDNIGHT - 9 * DAY, NOW, MIDNIGHT);
  setStandard(NOW);
  // Luxury 3 and reputation 2 together give 2 + 1 = 3 experience a second, with room for 900 + 100
  // = 1000. Star dust at level 40 flows at 0.5 a second, with room for 20 + 5 = 25.
  useTables({
    c_demonLotus: { 2: { expOutput: 1, expcAccLimit: 100, genqiAccLimit: 5 } },
    c_game: { 84: [9, 30, 0, '10,20,40', 500, 2000] },
    c_genuineQi: { 40: { recovery: 0.5, genuLimit: 20 } },
    c_lvl: { 3: { expOutput: 2, storeLimit: 900, openingExp: 101 } },
    c_vip: { 0: { openingCount: 5 } },
    t_talismanSkill: { 7: { effect: [[1]] } },
  });
  useGame();
});

const cafe = () => Game.getEntity('demonLotusEntity');

// After 10.5 seconds 31.5 has been added to 400, which is expected as 432. More than the room of
// 1000 is cut down even if the server had already counted it.
test.each([
  ['what was counted, for the first second', 400, 1000, 400],
  ['what the seconds since then bring', 400, 10_500, 432],
  ['nothing for a time to come', 400, -HOUR, 400],
  ['no more than there is room for', 400, DAY, 1000],
  ['no more either when more was counted', 1200, 0, 1000],
])('experience in store: %s', (_, counted, ago, stored) => {
  cafe().set({
    [key.lvl]: 3,
    [key.advanceLvl]: 2,
    [key.addUpExpc]: counted,
    [key.lastOpeTime]: NOW - ago,
  });
  expect(cafe().calNowGet()).toBe(stored);
});

// A skill with effect 1 raises the rate to 1.5, so 4.5 seconds bring 6.75, expected as 7. Level 39
// has no row, and the result then lacks the rate.
test.each([
  ['with the skills of pets', 40, { [extra.genuineQi]: [NOW - 4500], [extra.talismanSkill]: { [DUST_SKILLS]: [7] } }, [7, 25, 1.5]], // prettier-ignore
  ['up to what there is room for', 40, { [extra.genuineQi]: [NOW - HOUR] }, [25, 25, 0.5]],
  ['from the first look, while the server has not told', 40, {}, [0, 25, 0.5]],
  ['none before its level', 39, { [extra.genuineQi]: [NOW - HOUR] }, [0, 0]],
])('star dust in store: %s', (_, level, exData, expected) => {
  Game.getEntity('userEntity').init({ [user.lvl]: level, [user.exData]: exData });
  cafe().set({ [key.advanceLvl]: 2 });
  expect(cafe().calGenuineQi()).toEqual(expected);
});

// Three days of streak at 500 each give 1500, which raises 101 experience to 116, so the bonus
// counts in ten-thousandths. Nine days would give 4500 but stop at 2000. After two openings the
// third price, 40, applies, and it stays for later ones.
test.each([
  ['the first of the day, after one yesterday', 0, 3, DAY, { cost: 10, leftNum: 5, conDays: 3, addMult: 1500, exp: 116 }], // prettier-ignore
  ['the streak adds no more than its limit', 2, 9, 0, { cost: 40, leftNum: 3, conDays: 9, addMult: 2000, exp: 121 }], // prettier-ignore
  ['a day without guests ends the streak', 0, 9, 2 * DAY, { conDays: 0, addMult: 0, exp: 101 }],
  ['past the prices the last one stays', 6, 1, 0, { cost: 40, leftNum: 0 }],
])('opening for guests: %s', (_, today, streak, ago, expected) => {
  Game.getEntity('userEntity').init({
    [user.counts]: { [OPENINGS]: today },
    [user.countsRefreshTime]: { [OPENINGS]: NOW },
    [user.record]: { [noted.demonLotusOpenNum]: streak, [noted.demonLotusOpenDate]: NOW - ago },
  });
  cafe().set({ [key.lvl]: 3 });
  expect(cafe().getOpeningData()).toMatchObject(expected);
});
