/*
 * Sends hits and heals through doHurtLater, with small tables of its own, and compares what the
 * target loses, what the world reports and which labels fly. The two fighters and the list of
 * reports are made anew before each test, while the one world stays and is cleared. Each row of
 * the big table prepares the fighters or the kind of fight and then casts one skill. The tests
 * after it read Effect.views to see how spells look on their targets.
 */
import { beforeEach, expect, test } from 'vitest';
import { random } from '../../../platform/clock/random';
import { heroPropKey as p } from '../../../defs/enums/heroes';
import { CpType, EGroup } from '../../../defs/enums/world';
import { useTables } from '../../../rules/testing/useTables';
import { Effect } from '../../../widgets/anim/Effect';
import { battlefield } from '../battlefield';
import { type FightKind, kinds } from '../kinds';
import { addFighter, type Fighter } from '../testing/addFighter';
import { PlainMap } from '../testing/PlainMap';
import { putAtlas } from '../testing/putAtlas';
import { putFonts } from '../testing/putFonts';
import { World } from '../World';
import { addBuff } from './buffs';
import { flyLabels, FlyNumber, FlyPicture, restore } from './flyLabels';
import type { HurtData } from './HurtData';
import { doHurtLater } from './hurt';
import { Skill } from './Skill';

/**
 * Ids of skills whose damage counts in ten-thousandths of the attack: -10,000 with an attack of
 * 1000 takes 1000, and a positive value heals.
 */
const [BLOW, HARD, HEAL, NOTHING, KILL, SUPPORT, HURTING, ICE] = [1, 2, 3, 4, 5, 6, 7, 8];
const [STAR, CRYSTALS] = [205, 212];
/**
 * This buff and the next have empty rows, so what they do hangs on their ids.
 */
const IGNORES_DEFENCE = 94;
const INVINCIBLE = 93;

const world = World.create();
putFonts();
let attacker: Fighter;
let target: Fighter;
let reported: (readonly [hp: number, to: Fighter | undefined])[];

/**
 * The hurt data goes back to its pool once the hit is shown, so its hit points are read out at
 * once instead of keeping the object.
 */
function note({ target: entity, hurtData }: { target: unknown; hurtData: HurtData }): void {
  reported.push([hurtData.hp, [attacker, target].find((one) => one.entity === entity)]);
}

beforeEach(() => {
  useTables({
    t_monster: {
      1: { maxHp: 100_000, attack: 1000, hit: 100, attackType: 2, disBenyumbPro: 0 },
    },
    t_skill: {
      [BLOW]: { damage: -10_000, targetEffect: STAR },
      [ICE]: { damage: -10_000, targetEffect: CRYSTALS },
      [HARD]: { damage: -12_000 },
      [HEAL]: { damage: 10_000 },
      [NOTHING]: {},
      [KILL]: { damage: -10_000, special: 1 },
      [SUPPORT]: { damage: -10_000, effect: 1 },
      [HURTING]: { damage: -10_000, effect: 1, buffID: '0,4' },
    },
    t_effect: { [STAR]: { hitPos: 1500 }, [CRYSTALS]: {} },
    t_buff: { 4: {}, [IGNORES_DEFENCE]: {}, [INVINCIBLE]: {} },
  });
  random.seed(5);
  world.clear();
  restore();
  battlefield.kind = kinds.field;
  attacker = addFighter({ group: EGroup.main });
  target = addFighter({ group: EGroup.enemy });
  target.role.hp = 50_000;
  reported = [];
  // The world outlives a test, so the old listener goes first; with two of them a hit would be
  // noted twice.
  world.off(World.evt_sync_battle_hurt);
  world.on(World.evt_sync_battle_hurt, note);
});

/**
 * A number gives its font and text, a picture the middle of its skin: ui_comm1/txt_shield.png
 * becomes shield. Words that still wait unseen for room count too.
 */
const shown = (): string[] =>
  [...flyLabels.values()].map((label) =>
    label instanceof FlyNumber
      ? `${label.font} ${label.text}`
      : label instanceof FlyPicture
        ? label.skin.slice('ui_comm1/txt_'.length, -'.png'.length)
        : '',
  );

type Prepare = (attacker: Fighter, target: Fighter) => void;

const give = (fighter: Fighter, buff: number): unknown =>
  addBuff(buff, 1, fighter.role, fighter.role, fighter.fight);
const set = (fighter: Fighter, properties: Partial<Record<keyof typeof p, number>>): void => {
  for (const [name, value] of Object.entries(properties)) {
    fighter.role.setPropByIndex(p[name as keyof typeof p], value);
  }
};
const fightIn = (kind: FightKind): void => {
  battlefield.kind = kind;
};
/**
 * With HARD, 1000 × 1.2 is 1200; 10% more and 5% less together make 1260, and the defence halves
 * that to 630.
 */
const defend: Prepare = (one, other) => {
  set(one, { damageIncrease: 1000 });
  set(other, { damageDecrease: 500, magicDefence: 500 });
};
/**
 * Of a blow of 1001 the shield keeps 600 off, though it holds 1000, and 401 get through. A heal of
 * 1001 is not touched by it.
 */
const shield: Prepare = (one, other) => {
  set(one, { attack: 1001 });
  other.role.hp2 = 1000;
};
/**
 * The 500 is a rate of 5%, so dodge() grants 2000 × 0.05 = 100 hit points. The row of a plain miss
 * sets it to 0 and so gets another word.
 */
const dodge: Prepare = (one, other) => {
  set(one, { hit: 0 });
  set(other, { dodge: 2000, dodgeAddHp: 500 });
};

/** What becomes of 50,000 hit points, what is told and what is shown. */
test.each<[string, number, Prepare, change: number, told: number | undefined, labels: string]>([
  ['defence, increase and decrease', HARD, defend, -630, -630, 'num_1 -630'],
  ['a buff that ignores defence', HARD, (a, b) => (defend(a, b), give(a, 94)), -1260, -1260, 'num_1 -1260'],
  ['nobody is too weak to hurt', HARD, (a) => set(a, { attack: 0 }), -2, -2, 'num_1 -2'],
  ['a shield takes its part', BLOW, shield, -401, -401, 'num_1 -401, shield'],
  ['nothing against a shield', NOTHING, shield, 0, 0, 'shield'],
  ['a shield does not stop heals', HEAL, shield, 1001, 1001, 'num_5 +1001'],
  ['a dodge that heals', BLOW, dodge, 100, 100, 'num_5 +100, dodge'],
  ['a plain miss', BLOW, (a, b) => (dodge(a, b), set(b, { dodgeAddHp: 0 })), 0, 0, 'miss'],
  ['an invincible target', BLOW, (_, b) => give(b, INVINCIBLE), 0, undefined, 'immune'],
  ['healing an invincible one', HEAL, (_, b) => give(b, INVINCIBLE), 1000, 1000, 'num_5 +1000'],
  ['a death blow', BLOW, (a) => set(a, { deathBlow: 10_000 }), -2000, -2000, 'num_1 -2000, death'],
  [
    'a critical hit',
    BLOW,
    (a, b) => (set(a, { critical: 9, criticalHurt: 3000 }), set(b, { criticalDecreaseTemp: 500 })),
    -4250,
    -4250,
    'num_3 -4250, num_2 +25%',
  ],
  [
    'more decrease than damage',
    BLOW,
    (_, b) => set(b, { damageDecrease: 20_000 }),
    1000,
    1000,
    'num_5 +1000',
  ],
  ['support', SUPPORT, () => {}, 0, undefined, ''],
  ['support that hurts', HURTING, () => {}, -1000, -1000, 'num_1 -1000'],
  [
    'scripted: monsters only look strong',
    BLOW,
    (a) => (fightIn(kinds.story), set(a, { attack: 5000 })),
    -100,
    -5000,
    'num_1 -5000',
  ],
  ['scripted team', BLOW, () => fightIn(kinds.guidedTeam), 0, -1000, 'num_1 -1000'],
  ['boss battle', BLOW, () => fightIn(kinds.boss), 0, -1000, 'num_1 -1000'],
  ['killed in a boss battle', KILL, () => fightIn(kinds.boss), -50_000, undefined, 'num_1 -100亿'],
])('%s', (_name, skill, prepare, change, told, labels) => {
  prepare(attacker, target);
  doHurtLater(new Skill(skill, 1), attacker.entity, [target.entity]);
  // Loss and report can differ: in a boss battle the target loses nothing here, yet -1000 is told
  // and shown.
  expect(target.role.hp - 50_000).toBe(change);
  // Nothing is told where report is not reached: land returns early for an invincible target,
  // support without buff 4 skips doHurtOne, and a skill that kills outright skips land.
  expect(reported).toEqual(told === undefined ? [] : [[told, target]]);
  // Numbers come before words. For the critical hit, 3000 less 500 leaves 2500 ten-thousandths,
  // shown as +25%.
  expect(shown().join(', ')).toBe(labels);
});

test('a blow bursts on the side of a body that it comes from, while ice rises behind the figure', () => {
  battlefield.map = new PlainMap();
  for (const id of [STAR, CRYSTALS]) putAtlas(`effect/e${id}A.atlas`, 4);
  target.entity.getComponent(CpType.AnimRender)!.markDirty({ noPlay: false });
  const sprite = target.entity.transform!;
  const hit = (skill: number, from: number): [aside: number, isInFront: boolean] => {
    Effect.restore();
    attacker.entity.transform!.x = sprite.x + from;
    // One burst over another would hide the body.
    for (let i = 0; i < 2; i++) doHurtLater(new Skill(skill, 1), attacker.entity, [target.entity]);
    const [{ x, zOrder }, second] = Effect.views;
    expect(second === undefined).toBe(skill === BLOW);
    return [x - sprite.x, zOrder > sprite.zOrder];
  };
  const [[left, isInFront], [right], [near]] = [hit(BLOW, -500), hit(BLOW, 90), hit(BLOW, 3)];
  // From 500 pixels and from 90 the burst lies equally far out, so its way is capped; from 3
  // pixels it is just 3.
  expect([left < -10 && left > -50, right, near, isInFront]).toEqual([true, -left, 3, true]);
  expect(hit(ICE, 90)).toEqual([0, false]);
});

test('everybody whom a spell hits shows it: the first who still stands at full size, the others smaller, all at their feet', () => {
  Effect.restore();
  battlefield.map = new PlainMap();
  putAtlas(`effect/e${CRYSTALS}A.atlas`, 4);
  const hit = [target, ...Array.from({ length: 3 }, () => addFighter({ group: EGroup.enemy }))];
  for (const { entity } of hit) entity.getComponent(CpType.AnimRender)!.markDirty({ noPlay: false });
  // doHurtLater passes over him and leaves isFirst as it is, so the second of the four gets the
  // full size and three effects are made.
  hit[0].entity.actived = false;
  doHurtLater(
    new Skill(ICE, 1),
    attacker.entity,
    hit.map(({ entity }) => entity),
  );
  const [first, ...others] = Effect.views;
  expect(others).toHaveLength(2);
  for (const other of others) {
    expect(other.scaleY).toBeLessThan(first.scaleY);
    // y grows downwards, so a smaller picture has to start lower to end at the same feet.
    expect(other.y).toBeGreaterThan(first.y);
    expect(other.zOrder).toBe(first.zOrder);
  }
});

test('under several spells a whole wave shows eight small effects at most, and each spell its large one', () => {
  Effect.restore();
  battlefield.map = new PlainMap();
  putAtlas(`effect/e${CRYSTALS}A.atlas`, 4);
  const wave = Array.from({ length: 12 }, () => addFighter({ group: EGroup.enemy }).entity);
  for (const entity of wave) entity.getComponent(CpType.AnimRender)!.markDirty({ noPlay: false });
  // Without a limit this would make 3 × 12 = 36 effects, 33 of them small.
  for (let i = 0; i < 3; i++) doHurtLater(new Skill(ICE, 1), attacker.entity, wave);
  const sizes = Effect.views.map(({ scaleY }) => scaleY);
  const large = Math.max(...sizes);
  expect([sizes.filter((size) => size === large).length, sizes.length]).toEqual([3, 3 + 8]);
});
