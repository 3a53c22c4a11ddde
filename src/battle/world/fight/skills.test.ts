/*
 * Checks how strong a skill is by level, how near fighters go, which skills heroes and monsters
 * get, and one hit between heroes. Before each test the world is emptied and the small tables
 * below are loaded, whose distances are in cells of 60 px. The last test replaces these tables
 * twice, because it follows Skill objects from one table to the next.
 */
import { beforeEach, expect, test } from 'vitest';
import { EGroup } from '../../../defs/enums/world';
import { getItemById } from '../../../defs/tables/access';
import { cfg_t_monster } from '../../../defs/tables/columns';
import { useTables } from '../../../rules/testing/useTables';
import { createNewEnemy } from '../../../model/hero/record/createNewEnemy';
import { addFighter } from '../testing/addFighter';
import { putFonts } from '../testing/putFonts';
import { usePlayer } from '../testing/usePlayer';
import { World } from '../World';
import { doHurtOne } from './hurt';
import { Skill } from './Skill';
import { getCanExeSkills, getMonsterSkillList, getRoleSkillList } from './skillLists';

putFonts();

beforeEach(() => {
  World.create().clear();
  usePlayer({});
  useTables({
    t_monster: { 1: { range: 1, maxHp: 1 }, 2: { maxHp: 1 } },
    t_hero: { 1: { job: 1, displayID: '1011' } },
    t_skill: {
      1: { attackDistance: 1, damage: -10_000, damageScaleA: -100, cd: 10 },
      2: { attackDistance: 2, priority: 1, cd: 10, firstCD: 1 },
      3: { attackDistance: 3, priority: 3 },
      4: { attackDistance: 3.5, priority: 2 },
      5: { attackDistance: 9, canExtends: 1 },
      6: { attackDistance: 9, skillType: 3 },
      9999: { attackDistance: 9 },
    },
  });
});

const hero = (level = 0, magicLevel = 0, attack = 0): ReturnType<typeof createNewEnemy> => {
  const one = createNewEnemy({ 1: 8, 3: 1, 13: [0, 9000, 0, attack, 0, 0, 0, 0, 0, 100] });
  // Own properties on the record decide both levels, whatever its other data would give.
  Object.defineProperties(one, { lvl: { value: level }, magicLvl: { value: magicLevel } });
  return one;
};

test.each([
  [1, -1],
  [200, -2.99],
  [201, -1],
  [202, -1.01],
])('the strength of a skill of level %i', (level, coefficient) => {
  // Each level adds 0.01 to the scale: level 200 gives -(1 + 199 * 0.01) = -2.99. At 201 the count
  // starts again from -1.
  expect(new Skill(1, level).hpCoefficient).toBe(coefficient);
});

/** A longer reach counts only beyond the last one with the body. */
test.each([
  ['monster', { monster: 1, skills: [3, 4] }, 240],
  ['monster with its passive skills', { monster: 2, skills: [6, 5] }, 570],
  ['hero', { skills: [1, 2] }, 150],
  ['hero without active skills', { skills: [5, 6] }, 90],
])('how near a %s goes', (name, options, distance) => {
  const isHero = name.startsWith('hero');
  const { fight } = addFighter({ group: EGroup.main, ...options, ...(isHero && { hero: hero() }) });
  // Monster 1 stops at 180 px for skill 3 plus 60 for its body; the 210 px of skill 4 are not
  // beyond these 240. Monster 2 has no range and counts as half a cell: 540 + 30. The hero gets
  // 120 + 30 from skill 2.
  expect(fight.maxSkillDistance).toBe(distance);
});

test('a hero fights with the skills that he has opened', () => {
  const record = hero();
  record.skillIds = [1, 2, 3, 6, 9999];
  record.skillLevels = [4, 1, 0, 1, 1];
  const skills = getRoleSkillList(record);
  // Skill 3 has level 0 and drops out. Skill 2 starts with its cooldown running, and the 10 of the
  // table has become 100.
  expect(skills.map(({ id, level, isNormalSkill, curCD }) => [id, level, isNormalSkill, curCD])).toEqual([
    [1, 4, true, 0],
    [2, 1, false, 100],
    [6, 1, false, 0],
    [9999, 1, false, 0],
  ]);
  // Skill 2 is cooling down, 6 has another skillType than 0, and 9999 is refused by its id.
  expect(getCanExeSkills(skills)).toEqual([skills[0]]);
});

test('heroes hurt each other less, the more so on high levels', () => {
  const [one, other] = [
    addFighter({ group: EGroup.main, hero: hero(200, 100, 6000) }),
    addFighter({ group: EGroup.enemy, hero: hero(90) }),
  ];
  doHurtOne(new Skill(1, 1), one.entity, other.entity, false);
  expect(other.role.hp).toBe(9000 - 527);
});

test('a monster takes over the skills of a fallen one as if they were new, but none of an earlier table', () => {
  const monster = { 1: { skillIds: [1, 2] } };
  // The row is looked up on each call, so that after useTables the list comes from the new table.
  const list = () => getMonsterSkillList(getItemById(cfg_t_monster, 1)!);
  useTables({ t_monster: monster, t_skill: { 1: { cd: 10 }, 2: { cd: 10, firstCD: 1 } } });
  const first = list();
  for (const skill of first) {
    // A leftover cooldown that must not survive the release.
    skill.curCD = 50;
    skill.release();
  }
  const second = list();
  // The same objects come back, yet with starting cooldowns: 0 for skill 1, the full 100 for skill
  // 2.
  expect(second.map((skill, place) => [skill === first[place], skill.curCD])).toEqual([
    [true, 0],
    [true, 100],
  ]);
  for (const skill of second) skill.release();
  useTables({ t_monster: monster, t_skill: { 1: { cd: 30 }, 2: { cd: 40 } } });
  // Objects released under the old table would still show a cd of 100 if they kept their values.
  expect(list().map(({ cd }) => cd)).toEqual([300, 400]);
});
