/*
 * Tests the fighter's values, chances, names and rebirth on small tables that are set up anew
 * before each test. Monsters come from a table row and heroes from a record with numbered
 * properties, so the expected numbers can be worked out by hand from what each test passes in.
 */
import { beforeEach, expect, test } from 'vitest';
import { random } from '../../../platform/clock/random';
import { Entity } from '../../../core/ecs/Entity';
import { EGroup } from '../../../defs/enums/world';
import { getItemById } from '../../../defs/tables/access';
import { cfg_t_monster } from '../../../defs/tables/columns';
import { setLangTexts } from '../../../defs/util/lang';
import { useTables } from '../../../rules/testing/useTables';
import { CFight } from '../fight/CFight';
import { createNewEnemy } from '../../../model/hero/record/createNewEnemy';
import { HeroEntity } from '../../../model/hero/record/HeroEntity';
import { usePlayer } from '../testing/usePlayer';
import { CRole } from './CRole';

beforeEach(() => {
  useTables({
    c_game: { 3: ['', '', '', '', '1,1,1'], 158: [10, '0,50,1.1;50,0,1.2', 10] },
    t_hero: { 1: { job: 1, note: 5, displayID: '1011', skillIds: [1, 2, 3] } },
    t_monster: {
      1: { maxHp: 1000, attack: 50, defense: 30, critical: 7, magicLvl: 100, benumbPro: 4000, name: 6 },
    },
    t_skill: { 1: { cd: 100 }, 2: { cd: 100, firstCD: 1 }, 3: { cd: 100 } },
  });
  setLangTexts({ 5: 'Ash', 6: 'Slime' });
  usePlayer({ 1: 77, 4: 'Mo', 9: 40, 62: 40 });
});

function monster(): CRole {
  return new CRole({ monsterInfo: getItemById(cfg_t_monster, 1)! });
}

/**
 * Properties are given by their number. Assigning them to an array keeps the numbers as indices
 * and leaves gaps, which the role takes as 0.
 */
function heroRecord(properties: Record<number, number> = {}): HeroEntity {
  const hero = new HeroEntity();
  hero.init({ 1: 7, 3: 1, 13: Object.assign([], properties) });
  return hero;
}

const hero = (properties?: Record<number, number>): CRole => new CRole({ heroInfo: heroRecord(properties) });

// The row has no magic defence and no speed, so 30 and 0.33 (300 * 0.001 * 1.1) rest on what the
// row readers fill in. The buff of 5000 adds half to the 1000 health, but the present health stays
// at 1000 until it is set.
test('buffs are felt at once, health keeps within its bounds', () => {
  const role = monster();
  expect([role.hp, role.criticalFight, role.magicDefenceFight, role.speed]).toEqual([1000, 7, 30, 0.33]);
  role.setBuffPropByIndex(2, 5000);
  expect([role.maxHp, role.hp]).toEqual([1500, 1000]);
  role.hp = 9999;
  expect(role.hp).toBe(1500);
  // With the flag cleared, writing the same 1500 again must not set it, while the fall to 0 must.
  role.dirty = false;
  role.hp = 1500;
  expect(role.dirty).toBe(false);
  role.hp = -5;
  expect([role.hp, role.dirty]).toEqual([0, true]);
});

test('a shield is a share of the health', () => {
  expect(hero({ 1: 1000, 31: 2500 }).hp2).toBe(250);
});

// At level 0 a mixed attack on defences of 1000 and 0 meets the same 0.5 as a magical one on 500.
// The last two rows differ only in the attack, which at 480,000 brings the share down to 0.5.
test.each([
  ['physical', 1, 10_000, 0, 100, 0, 0.6],
  ['magical', 2, 0, 500, 0, 0, 0.5],
  ['mixed', 3, 1000, 0, 0, 0, 0.5],
  ['high', 1, 20_000, 0, 99, 0, 100 / 180.2 + 10 / 134.75],
  ['highest', 1, 60_000, 0, 1, 119_999, 0.8 + 6 / 406],
  ['highest against strong ones', 1, 60_000, 0, 1, 480_000, 0.5],
])('%s defence', (_name, type, defence, magicDefence, level, attack, share) => {
  const role = hero({ 5: defence, 7: magicDefence });
  expect(role.getDefence(type, level, attack)).toBeCloseTo(share, 10);
});

test('magic levels help only the monster', () => {
  const [beast, man] = [monster(), hero()];
  // The monster has magic level 100 and the player 40. The gap of 60 makes five steps of ten at
  // 1.1 and one at 1.2.
  const ahead = 1.1 ** 5 * 1.2;
  expect(man.calculateMagicDamage(-100, beast)).toBeCloseTo(-100 * ahead);
  expect(beast.calculateMagicDamage(-100, man)).toBeCloseTo(-100 / ahead);
  expect([man.calculateMagicDamage(100, beast), man.calculateMagicDamage(-100, hero())]).toEqual([100, -100]);
  // Now the player is 500 levels ahead, and damage stays at -100 both ways: being ahead gains a
  // hero nothing.
  usePlayer({ 62: 600 });
  expect([beast.calculateMagicDamage(-100, man), man.calculateMagicDamage(-100, beast)]).toEqual([
    -100, -100,
  ]);
});

test('chances come as often as their rates', () => {
  random.seed(3);
  // Expected shares: 300 / (300 + 100) for a hit, 100 / (100 + 300) for a critical one, and 0.5 *
  // (1 - 0.6) for a paralysis.
  const role = hero({ 9: 300, 13: 100, 25: 5000, 30: 2500, 59: 1000 });
  const share = (roll: () => boolean): number => {
    let hits = 0;
    for (let i = 0; i < 20_000; i++) if (roll()) hits++;
    return hits / 20_000;
  };
  expect(share(() => role.isHitSucc(100))).toBeCloseTo(0.75, 1);
  expect(share(() => role.isCritical(300))).toBeCloseTo(0.25, 1);
  expect(share(() => role.isBenumbProSucc(0.6))).toBeCloseTo(0.2, 1);
  expect(share(() => role.isBenumbProSucc(1))).toBe(0);
  expect(share(() => role.isReviveSuccess)).toBeCloseTo(0.25, 1);
  expect(share(() => role.isDeathBlow())).toBeCloseTo(0.1, 1);
  expect(hero().isHitSucc(0)).toBe(false);
});

// The same record is named differently by group: the player's name for the main hero, the hero's
// own for a friend, none for an enemy. Only a record that carries a player's name shows one there.
test('names and owners', () => {
  const role = (group: EGroup, heroInfo: HeroEntity): CRole => {
    const entity = new Entity();
    entity.group = group;
    return new CRole({ heroInfo }, entity);
  };
  const own = heroRecord();
  const stranger = createNewEnemy({ 1: 8, 3: 1 }, [], [], { name: 'Kay', id: 12 });
  const roles = [
    role(EGroup.main, own),
    role(EGroup.friend, own),
    role(EGroup.enemy, own),
    role(EGroup.enemy, stranger),
    monster(),
  ];
  expect(roles.map(({ name, userId }) => [name, userId])).toEqual([
    ['Mo', 77],
    ['Ash', 77],
    [undefined, 77],
    ['Kay', 12],
    ['Slime', null],
  ]);
});

test('a new life keeps the cool-downs of the skills that the hero still has', () => {
  const entity = new Entity();
  const record = heroRecord({ 1: 100 });
  const role = entity.addComponent(new CRole({ heroInfo: record }, entity));
  const old = new CFight({ skills: [] }, entity);
  entity.addComponent(old);
  // The role was built before there was a fight component, so only this call fills the empty list
  // with skills 1, 2 and 3.
  role.reset();
  const skill = (id: number) => old.skills.find((one) => one.id === id)!;
  skill(1).curCD = 400;
  // A cool-down of 0 must be carried over too, and not be taken for a missing one.
  skill(2).curCD = 0;
  record.skillIds = [1, 2];
  record.skillLevels = [2, 1];
  Object.assign(role, { hp: 1, curReviveCount: 2 });
  role.reset();
  expect(old.skills.map(({ id, level, curCD }) => [id, level, curCD])).toEqual([
    [1, 2, 400],
    [2, 1, 0],
  ]);
  expect([role.hp, role.curReviveCount]).toEqual([100, 0]);
});
