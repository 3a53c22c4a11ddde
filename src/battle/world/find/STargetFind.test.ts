/*
 * Places fighters around a centre and checks whom the searches of STargetFind return. Most tests
 * go through find, which runs checkTargets on the finder of the caster and gives back entity ids,
 * newest first where there are several. The world, the caster and the battlefield are shared: the
 * first two are renewed before each test, while the test that changes the kind of fight puts it
 * back itself.
 */
import { beforeEach, expect, test } from 'vitest';
import type { Entity } from '../../../core/ecs/Entity';
import { Action, CpType, Direction, EGroup, EType } from '../../../defs/enums/world';
import { getItemById } from '../../../defs/tables/access';
import { cfg_t_monster } from '../../../defs/tables/columns';
import { useTables } from '../../../rules/testing/useTables';
import { battlefield } from '../battlefield';
import { kinds } from '../kinds';
import { Skill } from '../fight/Skill';
import { part } from '../part';
import { CAnimRender } from '../render/CAnimRender';
import type { RoleSprite } from '../render/RoleSprite';
import { CRole } from '../role/CRole';
import { World } from '../World';
import { CTargetFind } from './CTargetFind';
import { isFace2Face, STargetFind } from './STargetFind';

const world = World.create();
const { main, friend, enemy, other } = EGroup;
const CENTRE = 1000;
/** Skills that help. */
const [HEAL, CRY] = [22, 25];
let caster: Entity;

/** A fighter beside the centre; his body is half a cell, 30 px. */
function add(group: EGroup, x: number, y = 0, aspect: Direction = Direction.left, id = 0): Entity {
  const entity = world.createEntity(
    part(CAnimRender, {
      prefix: '',
      id: 1,
      action: Action.idle,
      noPlay: true,
      x: CENTRE + x,
      y: CENTRE + y,
      aspect,
    }),
    part(CRole, { monsterInfo: getItemById(cfg_t_monster, 1)! }),
    part(CTargetFind, {}),
  );
  (entity.transform as RoleSprite).aspect = aspect;
  entity.group = group;
  // As a monster it takes its body from its table row, which names no range here, so half a cell
  // is used.
  entity.type = EType.monster;
  // This id is the owner, which the search compares only when the caster is in the group other.
  entity.set('info', { id });
  return entity;
}

const roleOf = (entity: Entity): CRole => entity.getComponent<CRole>(CpType.Role)!;

const ids = (...entities: (Entity | undefined)[]) => entities.map((entity) => entity?.id);

/** Whom a skill of a kind finds: it reaches 100 px, both bodies included, and splashes 130 px. */
function find(skills: number | number[], allowed?: Entity[], by = caster) {
  const finder = by.getComponent<CTargetFind>(CpType.TargetFind)!;
  const tried = [skills].flat().map((id) => new Skill(id, 1));
  // A target is in reach up to 100 px: 30 for the skill, 30 for each body and a margin of 10. The
  // splash adds up likewise: 60 + 30 + 30 + 10 = 130.
  STargetFind.checkTargets(by, finder, tried, allowed);
  return ids(...finder.targets);
}

beforeEach(() => {
  // Skill 10 + n has target kind n, so 14 hits all enemies in reach. Kind 9 has no rule and finds
  // nobody.
  useTables({
    t_monster: { 1: { maxHp: 100 }, 2: { maxHp: 100 } },
    t_skill: {
      ...Object.fromEntries(
        [0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((targetType) => [
          targetType + 10,
          { targetType, attackDistance: 0.5, effectRadius: 1 },
        ]),
      ),
      [HEAL]: { targetType: 2, attackDistance: 0.5, effect: 1 },
      [CRY]: { targetType: 5, attackDistance: 0.5, effectRadius: 1, effect: 1 },
    },
  });
  world.clear();
  caster = add(main, 0, 0, Direction.right);
});

test('one target: the newest in reach, not the nearest', () => {
  const near = add(enemy, 20);
  const far = add(other, 100);
  add(enemy, 101);
  add(friend, 10);
  // The enemy at 101 is newer still but 1 px out of reach, and the friend is no enemy. A chosen
  // target makes the search pass over the newer one.
  expect([find(10), find(10, [near])]).toEqual([ids(far), ids(near)]);
  far.actived = false;
  near.ghost = true;
  expect(find([10, 14])).toEqual([]);
});

test('the first skill that finds somebody is taken', () => {
  const target = add(enemy, 50);
  // Skill 19 has no rule and 18 looks for a boss, of which there is none, so the loop goes on to
  // 14.
  expect(find([19, 18, 14])).toEqual(ids(target));
  expect(caster.getComponent<CTargetFind>(CpType.TargetFind)!.skill?.id).toBe(14);
});

test('allies: the most wounded, for monsters themselves', () => {
  const [hurt, fellow] = [add(friend, 50), add(friend, 60)];
  const monster = add(enemy, 70);
  // Nobody is wounded yet, and a tie goes to the first one met, the newest; the caster is compared
  // last.
  expect(find(12)).toEqual(ids(fellow));
  roleOf(hurt).hp = 40;
  roleOf(fellow).hp = 50;
  expect(find(12)).toEqual(ids(hurt));
  roleOf(caster).hp = 10;
  expect([find(12), find(11)]).toEqual([ids(caster), ids(caster)]);
  // The side of a monster is its own group alone, so the search returns the caster at once, even
  // for the splashing skill 15.
  expect([find(12, [], monster), find(15, [], monster)]).toEqual([ids(monster), ids(monster)]);
});

test('a hit spreads around its first target, out of reach as well', () => {
  const first = add(enemy, 100);
  const behind = add(enemy, 230);
  add(enemy, 231);
  // The one at 230 is exactly 130 px from the first target and is hit; the one at 231 is not.
  expect(find(13)).toEqual(ids(behind, first));
  // The chosen one must itself be in reach to be the centre of the splash, and at 230 px it is
  // not.
  expect(find(13, [behind])).toEqual([]);
});

test('the boss counts without his body, dying as well', () => {
  const boss = add(enemy, 61);
  boss.type = EType.boss;
  boss.actived = false;
  // Only the gap counts, which must be below 60 + 2 px: 61 passes, 62 does not. Neither group nor
  // actived is looked at.
  expect(find(18)).toEqual(ids(boss));
  boss.transform!.x = CENTRE + 62;
  expect(find(18)).toEqual([]);
});

test('in front and within 60 degrees, for all facings', () => {
  const { up, up_right, right, down_right, down, down_left, left, up_left } = Direction;
  const around = [up, up_right, right, down_right, down, down_left, left, up_left];
  around.forEach((aspect, eighth) => {
    (caster.transform as RoleSprite).aspect = aspect;
    const found = [-61, -59, 59, 61].map((degrees) => {
      const angle = ((eighth * 45 + degrees) * Math.PI) / 180;
      // Angles run clockwise from up, and y grows downwards, hence the minus. At 90 px everybody
      // is in reach, so only the angle decides.
      const target = add(enemy, 90 * Math.sin(angle), -90 * Math.cos(angle));
      const isFound = find(17).length === 1;
      // Otherwise this target would be counted along with the next one.
      world.removeEntity(target);
      return isFound;
    });
    expect(found).toEqual([false, true, true, false]);
    const faced = around.filter((other) => isFace2Face(aspect, other));
    // Only the opposite facing counts as face to face, and for up and down there is none.
    expect(faced).toEqual(aspect === up || aspect === down ? [] : [around[(eighth + 4) % 8]]);
  });
  (caster.transform as RoleSprite).aspect = right;
  add(enemy, 50, 0, right);
  const facing = add(enemy, 60, 0, left);
  expect(find(16)).toEqual(ids(facing));
});

test('the nearest enemy, with 2 px in favour of older ones', () => {
  const [old] = [103, 101.5, 100].map((x) => add(enemy, x));
  // The limit moves with each one taken: 100 allows up to 102, so 101.5 is taken, which allows
  // 103.5 and lets in the oldest at 103.
  expect(ids(STargetFind.getNearEnemy(caster))).toEqual(ids(old));
  // With the margin of 2 the limit is 99 px, and the nearest stands at 100.
  expect(STargetFind.getNearEnemy(caster, 97)).toBeUndefined();
});

test('players of a shared fight never aim at their own team', () => {
  const mine = add(other, 0, 0, Direction.right, 5);
  const fellow = add(other, 10, 0, Direction.right, 5);
  const rival = add(other, 20, 0, Direction.right, 6);
  world.removeEntity(caster);
  // Skill 10 would meet the rival first anyway; skill 14 takes everybody in reach and so shows
  // that the one of the same owner is left out.
  expect([find(10, [], mine), find(14, [], fellow)]).toEqual([ids(rival), ids(rival)]);
});

test('a chosen target confines a skill, in a cooperative fight only to the monsters', () => {
  const [chosen, rival, monster] = [add(enemy, 30), add(other, 40), add(enemy, 50)];
  expect(find(14, [chosen])).toEqual(ids(chosen));
  battlefield.kind = kinds.cooperate;
  // In this kind of fight the choice is replaced by a filter on the enemy group: both monsters are
  // hit, and the chosen rival is not.
  expect(find(14, [rival])).toEqual(ids(monster, chosen));
  battlefield.kind = kinds.field;
});

test('whoever is told which foe to fight still helps his own side', () => {
  const [hurt, fellow, foe] = [add(friend, 50), add(friend, 60), add(enemy, 70)];
  roleOf(hurt).hp = 40;
  // The foe is not on the side these skills search, so the choice is ignored, and effect 1 keeps
  // the result from being confined to him. The cry starts from the newest ally and its splash
  // includes the caster.
  expect([find(HEAL, [foe]), find(CRY, [foe])]).toEqual([ids(hurt), ids(fellow, hurt, caster)]);
});
