/*
 * Checks a hero's derived values against small hand-made tables: fight values, skills, looks,
 * equipment, wing, runes, gems and damage. The tables are set again before each test, and a test
 * then installs a player and builds a hero from a record with numeric field keys. Player and hero
 * belong together, because much of what a hero reports is read from the player.
 */
import { beforeEach, expect, test } from 'vitest';
import { random } from '../../../platform/clock/random';
import { setLangTexts } from '../../../defs/util/lang';
import { getItemById } from '../../../defs/tables/access';
import { cfg_t_monster } from '../../../defs/tables/columns';
import { useTables } from '../../../rules/testing/useTables';
import { usePlayer } from '../../../battle/world/testing/usePlayer';
import { createNewEnemy } from './createNewEnemy';
import { HeroEntity } from './HeroEntity';

const TAP = 9999;

// The rows refer to each other, so a changed number can break several tests. Row 142 of `c_game`,
// for example, holds the needed wing totals 7 and 8 first and then the skills of job 1 and job 2.
beforeEach(() => {
  useTables({
    c_game: {
      1: [0, 0, 0, 0, 2],
      3: ['', '', '', '', '1,10,30,60,90,1'],
      17: [1, 0, 0, 50, 2000, 1, 0, 20],
      22: [10, 11, 12, 13, 14, 15, 16, 17],
      92: [0, 3],
      142: ['7,8', '501,502', '511,512'],
    },
    t_hero: {
      1: {
        job: 1,
        note: 5,
        displayID: '1011,1012',
        skillIds: [1, 2, 3, 4, 5, TAP],
        skillIds2: [21, 22, 23, 24, 25],
      },
      2: { job: 2, displayID: '2011,2012', skillIds: [31, TAP] },
    },
    c_heartStunt: { 6: { skillId: 601, skillId2: 602, series: 5, layer: 2 } },
    t_elfWaking: {
      1: {
        skills: [
          [701, 1, 1],
          [702, 1, 1],
          [703, 1, 4],
        ],
      },
      2: {
        skills: [
          [704, 1, 1],
          [705, 1, 1],
          [706, 1, 4],
        ],
      },
    },
    t_elfWakingLvl: { 104: { lvl: 4 }, 203: { lvl: 3 } },
    t_collector: { 2: { skill: [801, 802] } },
    t_magicKing: { 1: { skills: 1501 }, 2: { skills: 1502 } },
    t_itemBreak: { 91: { skill: 901 }, 92: {} },
    t_wing: {
      1: { displayID: 105, needExp: 150, attack: 100, maxHp: 200, defence: 30, magicDefence: 40, name: 6 },
      2: { attack: 150 },
    },
    t_wingStrength: {
      1: { attack: 5000, maxHp: 1000, defence: 0, magicDefence: 0 },
      2: { attack: 0, maxHp: 2500 },
    },
    c_realm: { 3: { reqItems: [1, 2, 3, 4, 5, 6] } },
    t_item: { 3: { level: 40 }, 4: { level: 60 } },
    c_gem: { 15: { gemLvl: 1 }, 77: { gemLvl: 7 } },
    t_affix: { 1: { name: 7, color: 11 } },
    t_magicLvl: { 12: { mPropPoint: 100 } },
    t_magicBook: { 31: { usedPoint: 30 }, 32: { usedPoint: 5 } },
    t_itemAngelDemon: { 9: { type: 1, star: 3 } },
    t_skill: { 1: { damage: -10_000, cd: 100 }, 2: { damage: 5000, cd: 100 }, 3: { damage: -10_000 } },
    t_monster: { 1: { dodge: 0, disCritical: 0, defense: 0, magicDefence: 10_000 } },
  });
  // Name columns in the tables hold keys of these texts: wing 1 has name 6, hence Plume.
  setLangTexts({ 5: 'Ash', 6: 'Plume', 7: 'Frost' });
});

/**
 * Installs the player first, since the hero's skills depend on the player's level and collections.
 * Fields in `record` replace the default id 7 and template 1.
 */
function hero(record: Record<number, unknown>, player: Record<number, unknown> = { 9: 40 }): HeroEntity {
  usePlayer(player);
  const made = new HeroEntity();
  made.init({ 1: 7, 3: 1, ...record });
  return made;
}

const skills = (of: HeroEntity) => of.skillIds.map((id, i) => [id, of.skillLevels[i]]);
/**
 * What the slot levels 10, 250 and 3 give at player level 40. Slot two is above 200 and so uses
 * skill 22 of the second set. Slots four and five open at 60 and 90, so they stay listed with
 * level 0.
 */
const slots = [
  [1, 10],
  [22, 250],
  [3, 3],
  [4, 0],
  [5, 0],
  [TAP, 1],
];

// Base 1000 with 50 percent gives 1500. With another 100 percent from the second percentage and a
// flat 100, it is 1000 * 2.5 + 100 * 2 = 2700.
test('fight values: the second percentage raises the flat bonus as well', () => {
  const { maxHpFight } = hero({ 13: Object.assign([], { 1: 1000, 2: 5000 }) });
  const more = hero({ 13: Object.assign([], { 1: 1000, 2: 5000, 33: 100, 49: 10_000, 23: 2900 }) });
  expect([maxHpFight, more.maxHpFight, more.damageIncreaseFight]).toEqual([1500, 2700, 0.29]);
});

// Each row gives extra hero fields, extra player fields and the skills expected after the slots.
// For the star sign, 12 steps at 5 a layer make layer 3, which selects skill 602, while the level
// is capped at 2. Sign 99 has no row and adds nothing. Arm 1 comes before arm 2 because integer
// keys are walked in ascending order.
test.each([
  ['slots, by the player level', {}, {}, []],
  ['star signs, no more layers than there are', {}, { 42: { 2: { 6: 12, 99: 5 } } }, [[602, 2]]],
  ['the wing, by both sides', { 8: [1, 1, 0, 0, 4, 3] }, {}, [[501, 1]]],
  [
    'the wing, by the best that it ever was',
    { 8: [1, 1, 0, 0, 0, 0, 8] },
    {},
    [
      [501, 1],
      [502, 1],
    ],
  ],
  ['awakened fairies', {}, { 63: { 1: 104, 2: 203 } }, [[703, 1]]],
  [
    'the medal cup',
    {},
    { 58: 2 },
    [
      [801, 1],
      [802, 1],
    ],
  ],
  ['spirit gear', { 40: [[851]] }, {}, [[851, 1]]],
  [
    'devil arms',
    { 39: { 2: [0, 0, [], 0, [1601]], 1: [4] } },
    {},
    [
      [1501, 4],
      [1601, 1],
    ],
  ],
  ['crystals', { 11: { 4: 91, 5: 92 } }, {}, [[901, 1]]],
])('skills from %s', (_name, record, player, more) => {
  const made = hero({ 12: [10, 250, 3], ...record }, { 9: 40, ...player });
  expect(skills(made)).toEqual([...slots, ...more]);
});

// The level is changed after `init`, so the expected 41 shows that it is read from the player on
// demand. The fairy 12 takes the place of the wing's own look.
test('another player is told by his data, his own follows the models at once', () => {
  const player = usePlayer({ 9: 40, 39: 3, 64: 12, 44: { 1: { 8: { 1101: [1, 0], 1102: [1, 1] } } } });
  const own = new HeroEntity();
  own.init({ 3: 1, 8: [1, 1] });
  player.set(9, 41);
  expect([own.lvl, own.medalTitle, own.getClothDisplayID(1), own.getWingInFight()]).toEqual([
    41,
    3,
    '1102',
    12,
  ]);

  // The installed player must not show through here: level, contract and name come from the list,
  // and its absent places count as 0. Without look data the cloth falls back to the template and
  // the wing has no look.
  const stranger = createNewEnemy({ 3: 2, 8: [1, 1] }, [30, 9, 'Mo'], []);
  const { lvl, magicLvl, medalTitle, rebirthLvl, angelDevilEquip, playerName } = stranger;
  expect([lvl, magicLvl, medalTitle, rebirthLvl, playerName]).toEqual([30, 0, 0, 0, 'Mo']);
  expect(angelDevilEquip).toEqual({ type: 1, star: 3 });
  expect([stranger.getClothDisplayID(1), stranger.getWingInFight()]).toEqual(['2012', undefined]);
  expect(createNewEnemy({ 3: 2 }, [], [0, 0, 106, 2099]).getClothDisplayID()).toBe('2099');
});

// The copy's level and rank are random, so 40 seeds check their ranges. Skill 801 comes from the
// real player's cup 2.
test('a copy passes for another player with the skills of the original', () => {
  usePlayer({ 9: 50, 58: 2 });
  for (let seed = 0; seed < 40; seed++) {
    random.seed(seed);
    const copy = new HeroEntity();
    copy.init({ 3: 1 }, true);
    expect(copy.isSelf).toBe(false);
    expect(copy.lvl >= 46 && copy.lvl <= 50 && copy.rebirthLvl >= 0 && copy.rebirthLvl <= 3).toBe(true);
    expect(copy.medalTitle >= 11449 && copy.medalTitle <= 11455).toBe(true);
    expect(copy.skillIds).toContain(801);
  }
});

// Part 0 holds the bag key 1000, which leads to item 110001, whereas the 91 of part 4 is itself
// the item id.
test('equipment by part: crystals are no pieces of the bag', () => {
  const made = hero({ 11: { 0: 1000, 4: 91, 7: null }, 5: [12] }, { 17: { 1000: [110_001] } });
  expect([0, 4, 7, 1].map((part) => made.getEquipTempIdByPart(part))).toEqual([110_001, 91, null, undefined]);
  expect([0, 7, 1].map((part) => made.isPartEquiped(part))).toEqual([true, false, false]);
  expect([0, 1].map((part) => made.getStrLvlByEquipPart(part))).toEqual([12, 0]);
});

// Left level 1 raises attack 100 by half to 150, and right level 2 raises hit points 200 by a
// quarter to 250. Experience 40 of 150 is cut to 26 percent. Wing 2 has no successor, so it is the
// last.
test('the wing as its screen shows it', () => {
  const wing = hero({ 8: [1, 3, 2, 40, 1, 2] }, { 5: 900, 16: { 30: 4 } }).getWingOpt();
  expect(wing).toMatchObject({
    wingName: 'Plume',
    nowExpPer: 26,
    advTrain: 50,
    comTrain: 2000,
    plumageCount: 4,
  });
  expect(wing.nowPro).toEqual({ 33: 250, 34: 150, 35: 30, 36: 40 });
  expect([wing.nextPro[34], wing.isMax]).toEqual([225, false]);
  expect(hero({ 8: [2, 1] }).getWingOpt()).toMatchObject({ nextPro: {}, isMax: true });
  expect(hero({ 8: [null, 5] }).wingData).toEqual([0, 0, 0, 0]);
});

// Both missing items are in the bag, but item 4 needs level 60 and the player has 40, so only the
// slot with index 2 can be filled.
test('runes: an empty slot can be filled when the item is there and its level reached', () => {
  const made = hero({ 14: 3, 15: [1, 2, null, 0, 5, 6] }, { 9: 40, 16: { 3: 1, 4: 1 } });
  expect(made.getHeroRealmList().slice(2)).toEqual([[2], 0]);
  expect(made.checkUpRune()).toBe(false);
  const full = hero({ 14: 3, 15: [1, 2, 3, 4, 5, 6] });
  expect([full.getHeroRealmList()[3], full.checkUpRune()]).toEqual([1, true]);
});

// Part 9 has no gem and reads place 9 - 4 = 5 of the initial gems, which is 15. The points are 100
// + 7 - 30 - 5 = 72.
test('gems, affixes and magic points', () => {
  const record = { 7: [77], 38: 7, 36: { 1: 31, 2: 32 }, 39: { 1: [1, 0, [1]], 2: [1, 0, []] } };
  const made = hero(record, { 62: 12 });
  const gem = (part: number) => (made.getGemInfoByPart(part) as { A?: number } | null)?.A;
  expect([gem(0), gem(9)]).toEqual([77, 15]);
  expect(made.getCiZhuiStringByArmsId(1)).toEqual([
    [{ affixName: 'Frost', color: '#56C1FF' }],
    [{ affixName: 'Frost', color: '#000000' }],
  ]);
  expect(made.getCiZhuiStringByArmsId(2)).toBeUndefined();
  expect(made.getMagicLeftNum()).toBe(72);
});

// Only skill 1 counts: skill 2 has positive damage and skill 3 no cool-down. It strikes once a
// second at full attack, and without a hit value the result is 0. For job 2 the magic defence of
// 10000 reaches the cap of 0.6, which leaves 0.4.
test.each([
  [1, { 3: 300, 9: 50 }, 300],
  [1, { 3: 300 }, 0],
  [2, { 3: 300, 9: 50 }, 300 * 0.4],
])('a hero of job %i with properties %j deals %f a second', (job, properties, damage) => {
  const made = hero({ 3: job, 13: Object.assign([], properties) }, { 9: 100 });
  made.skillIds = [1, 2, 3];
  made.skillLevels = [1, 1, 1];
  expect(made.getDamagePerSec(getItemById(cfg_t_monster, 1)!)).toBeCloseTo(damage);
});
