/*
 * Compares the percentage that a skill's text promises with what its buffs do to a fighter in the
 * battle code, using the built tables and texts.
 */
import { expect, test } from 'vitest';
import { addBuff } from '../src/battle/world/fight/buffs';
import { addFighter } from '../src/battle/world/testing/addFighter';
import { heroPropKey as prop } from '../src/defs/enums/heroes';
import { EGroup } from '../src/defs/enums/world';
import { findItems, setTableSource, useJson } from '../src/defs/tables/access';
import { cfg_t_skill, t_skill_buffID, t_skill_id } from '../src/defs/tables/columns';
import { setLangTexts } from '../src/defs/util/lang';
import { readNumbers } from '../src/rules/text/parameters';
import { skillText } from '../src/view/hero/skillText';
import { buildData } from './data';
import { languageTable } from './texts';

const FROM_GEAR = 100_000;
/**
 * From the word in the text to the property that is set and the value that is read back.
 */
const VALUES = {
  攻击: { flat: prop.attackTemp, value: 'attackFight' },
  暴击: { flat: prop.criticalTemp, value: 'criticalFight' },
} as const;

test.each([1, 60, 180])('at level %i cries raise what gear gives by what their texts say', (level) => {
  const data = buildData();
  setTableSource({ loaded: (path) => data[path], remoteUrl: () => '', fetch: () => {} });
  useJson(true);
  setLangTexts(languageTable());

  const cries = findItems(cfg_t_skill, (row) => row[t_skill_buffID] !== undefined).flatMap((row) => {
    const said = /(攻击|暴击)提高([\d.]+)%/.exec(skillText(row, level));
    return said ? [{ row, raised: VALUES[said[1] as keyof typeof VALUES], percent: Number(said[2]) }] : [];
  });
  // Without this the test would pass unnoticed if a new wording no longer fitted the pattern and
  // the loop had nothing to check.
  expect(cries.length).toBeGreaterThan(8);
  for (const { row, raised, percent } of cries) {
    // A new fighter for each cry, so that buffs don't add up.
    const { role, fight } = addFighter({ group: EGroup.main });
    role.setHeroProp([]);
    role.setPropByIndex(raised.flat, FROM_GEAR);
    // Texts begin at the worth of the buff, fights one step above it.
    for (const id of readNumbers(row[t_skill_buffID])) addBuff(id, level - 1, role, role, fight);
    // A value of 112,500 gives 12.5 percent.
    const gained = (role[raised.value] / FROM_GEAR - 1) * 100;
    // The skill id stands on both sides so that a failure names the skill.
    expect([row[t_skill_id], gained.toFixed(1)]).toEqual([row[t_skill_id], percent.toFixed(1)]);
  }
});
