/*
 * Checks that the help pages quote the same figures as the parameter tables and the opening times.
 * Each case names a page and the phrases it must contain, built from live values, so a changed
 * parameter fails here until the text follows.
 */
import { expect, test } from 'vitest';
import { languageTable } from '../../content/texts';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { parameters, rowOf } from '../../content/data';
import { id_c_game } from '../../src/defs/tables/rowIds';
import { startOfDay } from '../services/serverDay';
import { openTimes } from './time/openTimes';

const texts = languageTable();
const time = dsConsts.OpenTimeData;
const times = openTimes(Date.UTC(2027, 0, 6), 0);

/**
 * Turns a time stamp into a clock reading: 1140 minutes after the start of the day become 19:00.
 * Only the minutes are padded, so 9:05 has no leading zero.
 */
function clockOf(field: number): string {
  const minutes = (times[field] - startOfDay(times[field])) / 60_000;
  return `${Math.floor(minutes / 60)}:${String(minutes % 60).padStart(2, '0')}`;
}

/**
 * The gaps skip unused places: fights is element 1 and fightSeconds element 9.
 */
const [, fights, , , , , , , , fightSeconds] = parameters[id_c_game.arenaCfg]!;
const [, strength, strengthMinutes, drawStrength] = parameters[id_c_game.power]!;
const [, resetDays, waves, longestRest] = parameters[id_c_game.guildCopyCfg]!;
const bosses = parameters[id_c_game.worldBossCfg]!;

// Values kept in seconds are divided by 60, because the pages speak of minutes.
test.each([
  [5, [`每${fightSeconds! / 60}分钟恢复`, `最多存${fights}次`]],
  [17, [`消耗${parameters[id_c_game.guildAct]![2]}贡献`, `行会${parameters[id_c_game.guildSet]![8]}级开启`]],
  [53, [`最多存${bosses[11]}次`, `最多存${bosses[13]}次`, `满${bosses[16]}点`]],
  [58, [clockOf(time.worldBossOpenTime)]],
  [61, [`${waves}波`, `超过${longestRest! / 60}分钟`, `${resetDays}天后`]],
  [104, [`每${strengthMinutes}分钟`, `${strength}点`]],
  [105, [`${drawStrength}点体力`]],
  [209, [`每${parameters[id_c_game.pkOutCfg]![4]! / 60}分钟`]],
  [300, [clockOf(time.godnessOpenTime), clockOf(time.godnessEndTime)]],
  [308, [clockOf(time.guildBattleOpenTime)]],
  [310, [clockOf(time.mazeOpenTime), clockOf(time.maze2OpenTime)]],
  [320, [clockOf(time.fishOpenTime), clockOf(time.fishEndTime)]],
  [329, [clockOf(time.csGuildBossOpenTime)]],
  [337, [`最多${bosses[15]}个`]],
])('help page %i tells the figures by which the services go', (id, figures) => {
  const page = texts[rowOf('c_help', id)!.helpText!];
  for (const figure of figures) expect(page).toContain(figure);
});
