/*
 * Drives `useBuffSkills` with small made-up tables and real fighters in one shared world. Before
 * each test the tables, the random seed, the kind of battlefield and the listener are set anew, so
 * no test depends on another. Effects are read in three places: hit points of the roles,
 * `reported`, which collects what the world's hurt event tells, and the cooldown of the skill that
 * fired.
 */
import { beforeEach, expect, test } from 'vitest';
import { random } from '../../../platform/clock/random';
import { EGroup } from '../../../defs/enums/world';
import { useTables } from '../../../rules/testing/useTables';
import { battlefield } from '../battlefield';
import { kinds } from '../kinds';
import { addFighter, type Fighter } from '../testing/addFighter';
import { putFonts } from '../testing/putFonts';
import { World } from '../World';
import type { HurtData } from './HurtData';
import { useBuffSkills } from './passives';
import { Skill } from './Skill';

const CERTAIN = 10_000;
/** By type: its number times ten, its share is a tenth. */
const ALWAYS = Object.fromEntries(
  [2, 4, 5, 6, 7, 8].map((skillType) => [
    skillType * 10,
    { skillType, skillSrobability: CERTAIN, damage: 1000, cd: 50 },
  ]),
);
/**
 * `SHIELDED` has to equal the id that passives.ts ties to a shield. `ACTIVE` has no type, so no
 * list of types picks it.
 */
const [LOW, OWN_ONLY, SHIELDED, BLESSING, ACTIVE] = [90, 21, 2301, 22, 1];

const world = World.create();
putFonts();
let reported: number[];

beforeEach(() => {
  // The odd attack tests rounding: a tenth of 2005 is 200.5, which becomes 201.
  useTables({
    t_monster: { 1: { maxHp: 10_000, attack: 2005 } },
    t_skill: {
      ...ALWAYS,
      [LOW]: { skillType: 9, skillSrobability: 3000, damage: 1000 },
      [OWN_ONLY]: { skillType: 2, skillSrobability: CERTAIN, canExtends: 1, cd: 50 },
      [SHIELDED]: { skillType: 2, skillSrobability: CERTAIN, cd: 50 },
      [BLESSING]: { skillType: 2, skillSrobability: CERTAIN, buffID: 12, targetType: 5 },
      [ACTIVE]: { cd: 70 },
    },
    t_buff: { 12: { liftTime: 100, propertyID: 4, baseValue1: 5 } },
  });
  random.seed(2);
  world.clear();
  battlefield.kind = kinds.field;
  reported = [];
  // The world outlives each test; without this, listeners would pile up and one hurt would be
  // recorded several times.
  world.off(World.evt_sync_battle_hurt);
  // Keeps only the number, because the record goes back to its pool right after the report.
  world.on(World.evt_sync_battle_hurt, ({ hurtData }: { hurtData: HurtData }) => reported.push(hurtData.hp));
});

function fighter(skill: number, group: EGroup = EGroup.main, hp = 5000): Fighter {
  const one = addFighter({ group, skills: [skill] });
  one.role.hp = hp;
  return one;
}

/** How the hit points of the one who acts and of the holder change. */
test.each<[string, number, damage: number, actor: number, holder: number, told: number[]]>([
  ['a critical hit heals by the attack, rounded up from a half', 70, 0, 0, 201, [201]],
  ['healing heals the healer', 40, 305, 31, 0, [31]],
  ['and nothing does not', 40, 0, 0, 0, []],
  ['a hit is thrown back whole', 50, -1200, -1200, 0, [-1200]],
  ['a heal is not', 50, 1200, 0, 0, []],
  ['buffs alone', 80, -100, 0, 0, []],
])('%s', (_name, skill, damage, actor, holder, told) => {
  const [from, to] = [fighter(ACTIVE), fighter(skill, EGroup.enemy)];
  useBuffSkills([skill / 10], from.entity, to.entity, damage);
  expect([from.role.hp - 5000, to.role.hp - 5000]).toEqual([actor, holder]);
  expect([reported, to.fight.skills[0].curCD]).toEqual([told, 500]);
  // The cooldown from the first call still runs, so nothing more may be reported.
  useBuffSkills([skill / 10], from.entity, to.entity, damage);
  expect(reported).toEqual(told);
});

test('the last third of health heals, in boss battles only in the report', () => {
  // 3000 of 10,000 is exactly the skill's share and still fires; 3001 is just over it.
  const healed = [3000, 3001].map((hp) => {
    const { entity, role } = fighter(LOW, EGroup.main, hp);
    useBuffSkills([9], entity, entity);
    return role.hp - hp;
  });
  battlefield.kind = kinds.boss;
  const { entity, role } = fighter(LOW, EGroup.main, 100);
  useBuffSkills([9], entity, entity);
  expect([...healed, role.hp, reported]).toEqual([1000, 0, 100, [1000, 1000]]);
});

test('a skill can be ready again at once', () => {
  const { entity } = fighter(60);
  const cast = new Skill(ACTIVE, 1);
  cast.curCD = cast.cd;
  // The fighter holds nothing of type 4, so only type 6 acts, on the skill that was cast.
  useBuffSkills([4, 6], entity, entity, 10, cast);
  expect(cast.curCD).toBe(0);
});

test.each([
  ['only the own heroes', OWN_ONLY, EGroup.main, 0, true],
  ['not their friends', OWN_ONLY, EGroup.friend, 0, false],
  ['behind a shield', SHIELDED, EGroup.main, 1, true],
  ['not without one', SHIELDED, EGroup.main, 0, false],
])('%s', (_name, skill, group, hp2, fires) => {
  const { entity, role, fight } = fighter(skill, group);
  role.hp2 = hp2;
  useBuffSkills([2], entity, entity);
  // Type 2 has no effect beside buffs and reports nothing, so only the cooldown shows that it
  // fired.
  expect(fight.skills[0].curCD > 0).toBe(fires);
});

test('a blessing reaches the whole own side', () => {
  const caster = fighter(BLESSING);
  // Their own skill gives no buff, so what they have comes from the caster.
  const others = [EGroup.friend, EGroup.enemy].map((group) => fighter(ACTIVE, group));
  useBuffSkills([2], caster.entity, caster.entity);
  expect([caster, ...others].map(({ role }) => role.getBuffPropByIndex(4))).toEqual([5, 5, 0]);
});
