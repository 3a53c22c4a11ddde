/*
 * Shows hurts through showHurt on a plain map and reads back from flyLabels which labels are left,
 * where they stand and how strongly they show. Tests move the clock by hand, and with it
 * timelines, words that wait for room and numbers that follow a walker. The world, the clock and
 * the pool of labels are shared by the tests, so the world is cleared and the labels are handed
 * back before each one. Where room matters, spies give labels a width of 100 pixels or make places
 * on the map seem taken.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../../platform/clock/Clock';
import { random } from '../../../platform/clock/random';
import { files } from '../../../platform/files/Files';
import { Game } from '../../../core/app/Game';
import { EGroup, EType } from '../../../defs/enums/world';
import { setLangTexts } from '../../../defs/util/lang';
import { useTables } from '../../../rules/testing/useTables';
import { Places } from '../bars/Places';
import { battlefield } from '../battlefield';
import { kinds } from '../kinds';
import { createNewEnemy } from '../../../model/hero/record/createNewEnemy';
import { addFighter, type Fighter } from '../testing/addFighter';
import { PlainMap } from '../testing/PlainMap';
import { putFonts } from '../testing/putFonts';
import { markRivals } from '../role/markRivals';
import { usePlayer } from '../testing/usePlayer';
import { World } from '../World';
import { showArm, useMowangSkill } from './devilArms';
import {
  createFlyLabel,
  FlyAffixes,
  type FlyLabel,
  flyLabels,
  FlyNumber,
  FlyPicture,
  restore,
} from './flyLabels';
import { drawnFeet, drawnTop, type RoleSprite } from '../render/RoleSprite';
import { FlyTimeline } from './FlyTimeline';
import { HurtData } from './HurtData';
import { formatNum } from './hurtLabels';
import { showHurt, showRevive } from './showHurt';

const world = World.create();
putFonts();
let map: PlainMap;

beforeEach(() => {
  useTables({ t_monster: { 1: { maxHp: 100_000, attack: 1000, hit: 100 } } });
  random.seed(4);
  world.clear();
  restore();
  battlefield.kind = kinds.field;
  battlefield.map = map = new PlainMap();
});

/**
 * Goes past doHurtOne, so no hit points change: hp is just what the label tells, and a test that
 * needs a fallen target sets role.hp itself.
 */
function hurt(from: Fighter, to: Fighter, hp: number, more: Partial<HurtData> = {}): void {
  const data = HurtData.get();
  Object.assign(data, { fromRole: from.role, targetRole: to.role, hp, ...more });
  showHurt(data);
  HurtData.restore(data);
}

// Below 100,000 a number stays as it is. Above, 577,735 is 57.77 ten-thousands and keeps one
// decimal, while 123.5 is rounded to 124. The amount is rounded without its sign, since
// Math.round(-123.5) would give -123 and a loss would look smaller than an equal gain.
test.each([
  [99_999, '99999'],
  [-577_735, '-57.8万'],
  [999_999, '100万'],
  [1_234_567, '123万'],
  [1_235_000, '124万'],
  [-1_235_000, '-124万'],
  [123_456_789, '1.2亿'],
  [-9_999_999_999, '-100亿'],
])('%i is shown as %s', (value, shown) => expect(formatNum(value)).toBe(shown));

test('labels fly, vanish and are used again', () => {
  const [own, foe] = [addFighter({ group: EGroup.main }), addFighter({ group: EGroup.enemy })];
  hurt(own, foe, -5);
  const [first] = flyLabels.values();
  expect([first.parent, first.scale]).toEqual([map.root, 1]);
  // The first leg of a plain jump takes 80 ms up to 1.12. With 50 of pause, 200 of settling and
  // 300 of fading the flight ends after 630, within the 680 that pass in all.
  clock.advance(80, 8);
  expect(first.scale).toBeCloseTo(1.12);
  clock.advance(600);
  expect([first.parent, flyLabels.size, FlyTimeline.running.size]).toEqual([null, 0, 0]);
  hurt(own, foe, -6);
  const [second] = flyLabels.values();
  // The same object comes back from the pool, so scale and alpha must have been set anew, or it
  // would start as faded as it ended.
  expect([second, second.scale, second.alpha, (second as FlyNumber).text]).toEqual([first, 1, 1, '-6']);
});

/** Whether two labels of 100 by 24 pixels lie on each other now. */
function touch(one: FlyLabel, other: FlyLabel): boolean {
  // x and y are the middles of labels. Half of both widths together, 50 × a + 50 × b, is 100 times
  // the mean scale.
  const size = (one.scaleX + other.scaleX) / 2;
  return Math.abs(one.x - other.x) < 100 * size && Math.abs(one.y - other.y) < 24 * size;
}

test.each([
  ['over the head of a boss', 400, 'over'],
  ['beside it where the header leaves no room', 110, 'beside'],
])('the last two numbers stand %s, apart from each other', (_, top, place) => {
  const [own, boss] = [addFighter({ group: EGroup.main }), addFighter({ group: EGroup.enemy, x: 300 })];
  const sprite = boss.entity.transform as RoleSprite;
  sprite.hasBossBar = true;
  // Shifts the figure until its drawn top lies exactly at the height that the row asks for.
  sprite.y += top - drawnTop(sprite);
  const measured = vi.spyOn(FlyNumber.prototype, 'width', 'get').mockReturnValue(100);
  for (let i = 0; i < 6; i++) {
    hurt(own, boss, -654_321);
    clock.step(16);
    const numbers = flyLabels.values();
    expect(numbers.length).toBe(Math.min(i + 1, 2));
    expect(numbers.length === 2 && touch(numbers[0], numbers[1])).toBe(false);
    // A number that is neither above the head nor more than 90 pixels aside yields false, which
    // matches neither place.
    for (const { x, y } of numbers)
      expect(y < drawnTop(sprite) ? 'over' : Math.abs(x - sprite.x) > 90 && 'beside').toBe(place);
  }
  measured.mockRestore();
});

test('a boss who walks takes none of his numbers under a panel', () => {
  battlefield.kind = kinds.boss;
  const [own, boss] = [addFighter({ group: EGroup.main }), addFighter({ group: EGroup.enemy, x: 300 })];
  const sprite = boss.entity.transform as RoleSprite;
  sprite.hasBossBar = true;
  const measured = vi.spyOn(FlyNumber.prototype, 'width', 'get').mockReturnValue(100);
  hurt(own, boss, -654_321);
  measured.mockRestore();
  const [number] = flyLabels.values();
  const { left, right } = battlefield.kind.screen;
  const aside = number.x - sprite.x;
  for (const x of [150, 600]) {
    sprite.x = x;
    clock.step(16);
    const half = 50 * number.scaleX * 0.85;
    expect([number.x - half >= left, number.x + half <= map.viewPortWidth - right]).toEqual([true, true]);
  }
  // Away from the edges the number has its old distance again, so a shift that kept it on the
  // screen must not become its new place.
  sprite.x = 320;
  clock.step(16);
  expect(number.x - sprite.x).toBe(aside);
});

test('who is healed while he is hit has a number for both', () => {
  const [own, foe] = [addFighter({ group: EGroup.main }), addFighter({ group: EGroup.enemy, x: 300 })];
  // Three numbers compete for two places, and the oldest, -5, goes. The 0 makes no label at all.
  for (const hp of [-5, 7, -6, 0]) hurt(foe, own, hp);
  expect(flyLabels.values().map((label) => (label as FlyNumber).text)).toEqual(['+7', '-6']);
});

test('two foes who hit a hero at once both have their number, three hits leave the last two', () => {
  const own = addFighter({ group: EGroup.main, x: 320 });
  const foe = addFighter({ group: EGroup.enemy, x: 250 });
  for (const hp of [-5, -6, -7]) hurt(foe, own, hp);
  expect(flyLabels.values().map((label) => (label as FlyNumber).text)).toEqual(['-6', '-7']);
});

test('of a blow at a whole wave the three numbers nearest to the leader are plain, and equal ones faint', () => {
  const own = addFighter({ group: EGroup.main, x: 100 });
  own.entity.type = EType.hero;
  const foes = [600, 200, 500, 300, 550, 400].map((x) => addFighter({ group: EGroup.enemy, x }));
  const targets = foes.map(({ entity }) => entity);
  for (const [i, foe] of foes.entries()) hurt(own, foe, i === 4 ? -6 : -5, { targets });
  const strengths = () => flyLabels.values().map(({ alpha }) => alpha);
  // The foes at 200, 300 and 400 are nearest to the leader at 100. Of the others, 600 and 500
  // repeat the -5 and turn faint, while the one at 550 has a -6 of his own and stays plain.
  expect(strengths()).toEqual([0.5, 1, 0.5, 1, 1, 1]);
  const ways = flyLabels.values().map(({ x, claim }) => Math.abs(x - claim.over!.x));
  expect(Math.max(...ways)).toBeLessThan(50);
  // The second leg of the jump heads for an alpha of 1, and a faint number must not grow strong by
  // it.
  clock.advance(280, 28);
  expect(strengths()).toEqual([0.5, 1, 0.5, 1, 1, 1]);
});

test('a number that would hide a bar wherever it stands shows faintly', () => {
  const [own, foe] = [addFighter({ group: EGroup.main }), addFighter({ group: EGroup.enemy, x: 300 })];
  const hides = vi.spyOn(Places.prototype, 'hasText').mockReturnValue(true);
  hurt(own, foe, -5);
  hides.mockRestore();
  expect(flyLabels.values().map(({ alpha }) => alpha)).toEqual([0.5]);
});

test('what a critical hit adds stands clear of its number once both have settled', () => {
  const [own, foe] = [addFighter({ group: EGroup.main }), addFighter({ group: EGroup.enemy, x: 300 })];
  const measured = vi.spyOn(FlyNumber.prototype, 'width', 'get').mockReturnValue(100);
  // Here the bonus is a fraction, not ten-thousandths: 0.04 × 100 is shown as +4%.
  hurt(own, foe, -654_321, { crit: true, criticalHurt: 0.04 });
  // Both have settled after 80 + 50 + 200 = 330 ms.
  clock.advance(340, 34);
  const [number, bonus] = flyLabels.values();
  measured.mockRestore();
  expect((bonus as FlyNumber).text).toBe('+4%');
  // The right edge of the number against the left edge of the bonus. At settled scales of 1.35 and
  // 0.66 the middles are at least 67.5 + 33 = 100.5 pixels apart.
  expect(bonus.x - 50 * bonus.scaleX).toBeGreaterThanOrEqual(number.x + 50 * number.scaleX - 0.01);
  expect(Math.abs(bonus.y - number.y)).toBeLessThan(1);
});

test('what the own team suffers is red, and only that', () => {
  const [own, foe] = [addFighter({ group: EGroup.main }), addFighter({ group: EGroup.enemy })];
  const colourOf = () => (flyLabels.values()[0] as FlyNumber).color;
  hurt(own, foe, -5);
  const dealt = colourOf();
  restore();
  hurt(foe, own, -5);
  expect(colourOf()).not.toBe(dealt);
  restore();
  // This number may be the very label that was red before, so createDamage has to set the colour
  // even where it is the plain one.
  hurt(own, foe, -5);
  expect(colourOf()).toBe(dealt);
});

test.each([
  [320, 1],
  [530, -1],
])('what the own team suffers stands beside the ring, at x %i on side %i', (x, side) => {
  const [own, foe] = [addFighter({ group: EGroup.main, x }), addFighter({ group: EGroup.enemy, x: 500 })];
  const measured = vi.spyOn(FlyNumber.prototype, 'width', 'get').mockReturnValue(100);
  hurt(foe, own, -5);
  measured.mockRestore();
  const [{ x: atX, y }] = flyLabels.values();
  // The side as a factor turns the way to the left into a positive one, so one comparison serves
  // both rows.
  expect((atX - x) * side).toBeGreaterThan(60);
  expect(y).toBeLessThan(drawnFeet(own.entity.transform!) - 30);
});

test('where others stand at both sides of a hero and below, what he suffers stands on him, below his face', () => {
  const [own, foe] = [
    addFighter({ group: EGroup.main, x: 320 }),
    addFighter({ group: EGroup.enemy, x: 500 }),
  ];
  const sprite = own.entity.transform!;
  const [head, feet] = [drawnTop(sprite), drawnFeet(sprite)];
  // Places are asked in coordinates of the map, so the view port is taken off first. What is left
  // free is a strip of 30 pixels to each side of the hero, down to his feet.
  const others = vi
    .spyOn(Places.prototype, 'hasFigure')
    .mockImplementation((at) => Math.abs(at.x - map.viewPortX - 320) > 30 || at.y - map.viewPortY > feet);
  hurt(foe, own, -5);
  others.mockRestore();
  const [{ x, y }] = flyLabels.values();
  expect([x, y > (head + feet) / 2, y < feet]).toEqual([320, true, true]);
});

test('a number that finds no room takes the place of none that tells what a hero suffers', () => {
  const [own, foe] = [addFighter({ group: EGroup.main, x: 320 }), addFighter({ group: EGroup.enemy })];
  const full = vi.spyOn(Places.prototype, 'hasText').mockReturnValue(true);
  hurt(foe, own, -5);
  const [{ x, y }] = flyLabels.values();
  const sprite = foe.entity.transform!;
  // Puts the foe's head 44 pixels below the number that the hero already has, so that his own
  // number would want the same spot.
  sprite.moveTo(x, sprite.y + y + 44 - drawnTop(sprite));
  hurt(own, foe, -6);
  full.mockRestore();
  expect(flyLabels.values().map((label) => (label as FlyNumber).text)).toEqual(['-5', '-6']);
});

test.each([
  ['a stranger', 'field', 8, true],
  ['at the world boss, too, a stranger', 'worldBoss', 8, true],
  ['but nobody of the own guild', 'worldBoss', 7, false],
] as const)('%s who hurts the own team is a rival for as long as he does', (_who, kind, guildId, isRed) => {
  usePlayer({});
  Object.assign(Game.getEntity('guildEntity'), { guildId: 7 });
  battlefield.kind = kinds[kind];
  const [own, stranger] = [addFighter({ group: EGroup.friend }), addFighter({ group: EGroup.other })];
  vi.spyOn(stranger.role, 'guildId', 'get').mockReturnValue(guildId);
  stranger.entity.set('info', { id: 4 });
  // The mark is worked out anew at each call, from who hurt the team lately.
  const isRival = (): boolean => {
    markRivals([own.entity, stranger.entity]);
    return stranger.role.isRival;
  };
  const before = isRival();
  hurt(stranger, own, -5);
  // The entries are evaluated from left to right: after the hit first, then once 3000 ms have
  // passed, when the mark must be gone. What was so before the hit had to be read earlier.
  expect([before, isRival(), (clock.advance(3000), isRival())]).toEqual([false, isRed, false]);
});

test('however many of the own team are hit, no number stands over their heads like that of a foe', () => {
  const foe = addFighter({ group: EGroup.enemy, x: 500 });
  const measured = vi.spyOn(FlyNumber.prototype, 'width', 'get').mockReturnValue(100);
  const team = Array.from({ length: 5 }, () => addFighter({ group: EGroup.friend, x: 320 }));
  for (const one of team) hurt(foe, one, -5);
  measured.mockRestore();
  const head = drawnTop(team[0].entity.transform!);
  // Comparing with one true for each of the five also demands that no number was dropped for want
  // of room.
  expect(flyLabels.values().map(({ y }) => y > head)).toEqual(team.map(() => true));
});

test('who falls is not said to be stunned, but to have died of one blow', () => {
  const [own, foe] = [addFighter({ group: EGroup.main }), addFighter({ group: EGroup.enemy, x: 300 })];
  // The helper takes no hit points, so the fall is set by hand. Only then is the word for a stun
  // left out.
  foe.role.hp = 0;
  hurt(own, foe, -5, { mb: true });
  expect(words()).toEqual([]);
  hurt(own, foe, -5, { deathBlow: true });
  expect(words()).toHaveLength(1);
});

test('whoever falls has one number, on his head', () => {
  const [own, foe] = [addFighter({ group: EGroup.main }), addFighter({ group: EGroup.enemy, x: 300 })];
  hurt(own, foe, -5);
  foe.role.hp = 0;
  hurt(own, foe, -9, { crit: true, criticalHurt: 0.04 });
  const labels = flyLabels.values();
  // The older -5 gives way, and the critical hit shows no bonus beside its number.
  expect(labels.map((label) => (label as FlyNumber).text)).toEqual(['-9']);
  const sprite = foe.entity.transform!;
  expect(labels[0].x).toBe(sprite.x);
  expect([drawnTop(sprite) < labels[0].y, labels[0].y < drawnFeet(sprite)]).toEqual([true, true]);
  // The last number flies for 80 + 140 + 180 = 400 ms.
  clock.advance(410, 41);
  expect(flyLabels.size).toBe(0);
});

test('where no room is left, older numbers give way to new ones, and words wait', () => {
  const own = addFighter({ group: EGroup.main });
  const foes = Array.from({ length: 30 }, () => addFighter({ group: EGroup.enemy, x: 300 }));
  const measured = [FlyNumber, FlyPicture].map(({ prototype }) =>
    vi.spyOn(prototype, 'width', 'get').mockReturnValue(100),
  );
  const heaps: unknown[] = [];
  for (const foe of foes) {
    hurt(own, foe, -5, { isHp2: true });
    // Four looks of 16 ms after each hit also catch labels that come to lie on each other while
    // they jump, not just where they start.
    for (let i = 0; i < 4; i++) {
      clock.step(16);
      // Words that wait for room are in use but hidden, and may lie anywhere until a place is
      // found.
      const labels = flyLabels.values().filter(({ visible }) => visible);
      heaps.push(...labels.filter((one) => labels.some((other) => one !== other && touch(one, other))));
    }
  }
  for (const spy of measured) spy.mockRestore();
  expect(heaps.length).toBe(0);
});

/**
 * Tests further up use this too, which works because their bodies run after the whole module has
 * been loaded.
 */
const words = (): FlyLabel[] =>
  flyLabels.values().filter((label) => label.visible && label instanceof FlyPicture);

test('over somebody the same word stands once, and another one beside it', () => {
  const [own, foe] = [addFighter({ group: EGroup.main }), addFighter({ group: EGroup.enemy, x: 300 })];
  const measured = vi.spyOn(FlyPicture.prototype, 'width', 'get').mockReturnValue(100);
  hurt(own, foe, -5, { isHp2: true });
  const [shield] = words();
  hurt(own, foe, -5, { isHp2: true });
  // flyWord gives the second shield back at once, since isSaid finds the same picture over the
  // same figure. The first one must be the one that stays.
  expect(words()).toEqual([shield]);
  hurt(own, foe, 0, { miss: true });
  const [, miss] = words();
  measured.mockRestore();
  expect([words()[0] === shield, touch(shield, miss)]).toEqual([true, false]);
});

test('two words stand at a time, and the others follow', () => {
  const own = addFighter({ group: EGroup.main });
  const foes = [150, 300, 450].map((x) => addFighter({ group: EGroup.enemy, x }));
  for (const foe of foes) hurt(own, foe, 0, { miss: true });
  const over = (): number[] =>
    words().map(({ claim }) => foes.findIndex((foe) => foe.entity.transform === claim.over));
  const first = over();
  // A word flies for 150 + 100 + 100 + 300 = 650 ms. The third looks for room every 60 ms and
  // gives up after 800, so by 720 it has taken over from the first two.
  clock.advance(720, 45);
  expect([first, over()]).toEqual([[0, 1], [2]]);
  clock.advance(1500, 90);
  expect(flyLabels.size).toBe(0);
});

test('a number goes along with whom it tells of, and with what a critical hit added', () => {
  const [own, foe] = [addFighter({ group: EGroup.main }), addFighter({ group: EGroup.enemy, x: 300 })];
  hurt(own, foe, -5, { crit: true, criticalHurt: 0.04 });
  const sprite = foe.entity.transform!;
  const [number] = flyLabels.values();
  const aside = number.x - sprite.x;
  // Farther than both WALK and LONG_WALK, so keepApart does look at these labels. The bonus next
  // to its own number must not count as a label of somebody else.
  sprite.moveTo(sprite.x + 40, sprite.y - 90);
  const { y } = number;
  clock.step(1);
  expect([number.x - sprite.x, number.y]).toEqual([aside, y - 90]);
  clock.step(1);
  expect(flyLabels.size).toBe(2);
});

test('a number stays where its hero was hurt while he dashes at a foe', () => {
  const [own, foe] = [
    addFighter({ group: EGroup.main, x: 320 }),
    addFighter({ group: EGroup.enemy, x: 700 }),
  ];
  const sprite = own.entity.transform as RoleSprite;
  hurt(foe, own, -5);
  const [first] = flyLabels.values();
  const { x, y } = first;
  sprite.leap(380, 0, 0);
  clock.step(16);
  // The leap moves just the drawing, more than 300 pixels aside, while the number keeps to the
  // place where the hero stands.
  expect([sprite.drawnAsideX > 300, first.x, first.y]).toEqual([true, x, y]);
  restore();
  // A number that begins during the leap starts from that same place, not from where he is drawn.
  hurt(foe, own, -5);
  expect(flyLabels.values()[0]).toMatchObject({ x, y });
});

test('what a hero suffers goes onto himself when somebody comes to where it stands', () => {
  const [own, foe] = [
    addFighter({ group: EGroup.main, x: 320 }),
    addFighter({ group: EGroup.enemy, x: 500 }),
  ];
  hurt(foe, own, -5);
  const [number] = flyLabels.values();
  const aside = Math.abs(number.x - 320);
  // From here on somebody seems to stand at any place that is asked for, the one beside the hero
  // included.
  const comes = vi.spyOn(Places.prototype, 'hasFigure').mockReturnValue(true);
  clock.advance(250, 25);
  comes.mockRestore();
  const sprite = own.entity.transform!;
  const isOnHim = number.y > drawnTop(sprite) && number.y < drawnFeet(sprite);
  expect([aside > 30, Math.abs(number.x - 320) < 3, isOnHim]).toEqual([true, true, true]);
});

test('a number that somebody carries onto that of another goes', () => {
  const own = addFighter({ group: EGroup.main });
  const [one, other] = [300, 500].map((x) => addFighter({ group: EGroup.enemy, x }));
  for (const foe of [one, other]) hurt(own, foe, -5);
  // He carries his number 200 pixels, far beyond WALK. The other foe has not moved, so keepApart
  // does not test his label against others, and just the carried one goes.
  one.entity.transform!.x = 500;
  clock.step(1);
  clock.step(1);
  expect(flyLabels.values().map(({ claim }) => claim.over)).toEqual([other.entity.transform]);
});

test('strangers fight unseen', () => {
  const [foe, other] = [addFighter({ group: EGroup.enemy }), addFighter({ group: EGroup.other })];
  // Neither of them belongs to the player's side, so no label is made.
  hurt(foe, other, -5);
  expect(flyLabels.size).toBe(0);
});

test('a cleared map takes all labels back, but none that is destroyed', () => {
  showRevive(addFighter({ group: EGroup.enemy }).role, 1_234_567);
  const [word, number] = flyLabels.values();
  // A revival tells all digits; formatNum would have made 123万 of it.
  expect((number as FlyNumber).text).toBe('+1234567');
  // Destroyed while still in use: restore has to clear it away without putting it into the pool,
  // where the next word would get a dead label.
  word.destroy();
  restore();
  clock.advance(2000);
  expect([flyLabels.size, FlyTimeline.running.size, map.root.children.length]).toEqual([0, 0, 0]);
  expect(createFlyLabel(0, 'txt_reborn')).not.toBe(word);
  // The number was whole, so the pool hands out the same object for font 5.
  expect(createFlyLabel(5)).toBe(number);
});

test('a devil arm strikes all in reach and shows its affixes over its bearer', () => {
  useTables({
    t_monster: { 1: { maxHp: 100_000 } },
    t_hero: { 1: { job: 1, displayID: '1011' } },
    t_skill: { 1501: { damage: -10_000, skillSrobability: 10_000, cd: 5, targetType: 4, attackDistance: 1 } },
    t_magicKing: { 3: { skills: 1501 } },
    t_magicKingLvl: { 1: { damage: [[1501, -1]] } },
    t_affix: { 7: { name: 70, color: 11 }, 8: { name: 80, color: 12 } },
  });
  // Text 1029 is the pattern into which getLang puts a colour and a name, so the labels below can
  // be read as plain text.
  setLangTexts({ 70: 'Fire', 80: 'Moon', 1029: '%s:%s ' });
  usePlayer({});
  const div = (name: string) => ({ type: 'HTMLDivElement', props: { var: name } });
  // The children are drawn in this order, so the black copy in m_div_Str2 lies beneath the
  // coloured m_div_Str1.
  const child = [div('m_div_Str2'), div('m_div_Str1')];
  files.put('zel/HurtCiZhu.json', { type: 'View', props: {}, child });

  const properties = [0, 9000, 0, 1000, 0, 0, 0, 0, 0, 100];
  // Arm 3 has the affixes 7 and 8 and arm 4 just 8, so labels of the two would differ in their
  // text.
  const hero = createNewEnemy({ 1: 8, 3: 1, 13: properties, 39: { 3: [1, 0, [7, 8]], 4: [1, 0, [8]] } });
  const bearer = addFighter({ group: EGroup.main, hero, skills: [1501], x: 900 });
  const foes = [0, 50, 500].map((x) => addFighter({ group: EGroup.enemy, x: 950 + x }));
  useMowangSkill(bearer.entity);
  // The foes stand 50, 100 and 550 pixels from the bearer, and the last is out of reach.
  expect(foes.map(({ role }) => role.maxHp - role.hp)).toEqual([1000, 1000, 0]);
  // The cool-down of 5 in the table counts as 50 on the skill.
  expect(bearer.fight.skills[0].curCD).toBe(50);
  const affixes = [...flyLabels.values()].find((label) => label instanceof FlyAffixes)!;
  expect([affixes.m_div_Str1.innerHTML, affixes.m_div_Str2.innerHTML]).toEqual([
    '#56C1FF:Fire #FF47FB:Moon ',
    '#000000:Fire #000000:Moon ',
  ]);
  // Another arm has other affixes, and no room over the same head.
  showArm(bearer.fight.skills[0], bearer.entity, foes[0].entity, '4');
  expect(flyLabels.values().filter((label) => label instanceof FlyAffixes)).toEqual([affixes]);
});
