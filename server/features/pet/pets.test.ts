/*
 * Drives the pet requests through a test playground and compares the stored entries, the bag and
 * the answers with what the rules demand. Pets are activated by request, and where an edge is far
 * away the tests write aptitude or skills straight into the entry. The last test plays the same
 * absence twice to isolate what skills add.
 */
import { expect, test } from 'vitest';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { cmdID } from '../../../src/defs/models/userEntity';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { setTableSource, useJson } from '../../../src/defs/tables/access';
import { id_c_msgCode } from '../../../src/defs/tables/rowIds';
import { addProperties, sumPets } from '../../../src/rules/pet';
import { buildData, rowOf } from '../../../content/data';
import { CANDY } from '../../../content/tables/pet';
import { MASTER } from '../../players/guests';
import { Playground } from '../../testing/Playground';
import { offline, seenOf } from '../user/offline';
import { petProperties } from './worth';

const hero = dsConsts.HeroEntity;
const { baptizeValue, bagItems } = dsConsts.ExUserData;
/**
 * Level and star rows are keyed by pet id plus step, so level 7 of the first pet is row 2_001_007.
 */
const [CHICK, BIRD, FOX, CAT] = [2_001_000, 2_002_000, 2_003_000, 2_008_000];
const CAKE = 58;

/** A lone swordsman who owns no pet yet. */
function keeper() {
  const guest = new Playground(Date.UTC(2027, 0, 4)).join();
  const { player } = guest;
  player.user[dsConsts.UserEntity.lvl] = 70;
  player.settle();
  const record = () => player.state.heroes[0];
  const activate = (id: number) => {
    // Activating costs one copy of the pet, so each call hands one over first.
    player.give([[id, 1]]);
    guest.ask('a_talisman_useTrumpItem', { itemId: id });
  };
  return { guest, player, record, activate, wish: { heroId: record()[hero.id], trumpId: CHICK } };
}

test('heroes get exactly what the screens add up, skills and complete groups included', () => {
  const tables = buildData();
  // Points the client's table access at the server's data, so that both sums start from the same
  // rows.
  setTableSource({ loaded: (path) => tables[path], remoteUrl: () => '', fetch: () => {} });
  useJson(true);
  const { record, activate } = keeper();
  for (const id of [CHICK, FOX, CAT]) activate(id);
  const pets = record()[hero.talismanData];
  // Level 7, aptitude 333, star 2, cap step 2, and the skills keyed by star.
  pets[CHICK] = [7, 333, 2, 2, { 2: 15_001, 4: 15_041 }];
  pets[FOX][1] = 167;
  const shown = sumPets(pets, record()[hero.talismanFg]);
  expect(shown.groups).toBe(1);
  // Each property of the server must equal the one shown; the shown sum may hold more.
  expect(shown.withSkills).toMatchObject(addProperties({}, petProperties(record())));
});

test('a pet needs a hero of its job, and is activated once', () => {
  const { activate } = keeper();
  expect(() => activate(BIRD)).toThrow(`refused with ${id_c_msgCode.noHero}`);
  activate(CHICK);
  // A second copy is in the bag, so the refusal comes from the pet being active already.
  expect(() => activate(CHICK)).toThrow(`refused with ${id_c_msgCode.isActivate}`);
});

test('guarded feeds never lose aptitude, and end when the diamonds do', () => {
  const { guest, player, record, activate, wish } = keeper();
  activate(CHICK);
  record()[hero.talismanData][CHICK][1] = 600;
  player.give([[CAKE, 20]]);
  player.user[dsConsts.UserEntity.diamond] = 70;
  const answer = guest.ask('a_talisman_baptizeTrump', { ...wish, isCheck: true, baptizeNum: 10 }) as Record<
    number,
    number
  >;
  // A guarded feed takes 1 cake and 20 diamonds: three are paid, then the 10 diamonds left do not
  // cover a fourth.
  expect([player.count(item.diamond), player.count(CAKE)]).toEqual([10, 17]);
  expect(answer[baptizeValue]).toBeGreaterThanOrEqual(0);
  expect(record()[hero.talismanData][CHICK][1]).toBe(600 + answer[baptizeValue]);
});

test('stars end at the limit of the level', () => {
  const { guest, player, record, activate, wish } = keeper();
  activate(CHICK);
  player.give([
    [CANDY, 1000],
    [CAKE, 1],
  ]);
  // At atEnd the pet has reached its cap without stars, so a feed is refused until a star makes
  // room.
  record()[hero.talismanData][CHICK][1] = rowOf('t_talisman', CHICK)!.atEnd!;
  player.settle();
  const feed = () => guest.ask('a_talisman_baptizeTrump', { ...wish, baptizeNum: 1 });
  expect(feed).toThrow(`refused with ${id_c_msgCode.lvMax}`);
  guest.ask('a_talisman_upTrumpStar', wish);
  // At level 1 the limit is one star.
  expect(() => guest.ask('a_talisman_upTrumpStar', wish)).toThrow(`refused with ${id_c_msgCode.lvMax}`);
  // Whoever clears them keeps the room for aptitude that they have made.
  const starAndCap = () => record()[hero.talismanData][CHICK].slice(2, 4);
  guest.ask('a_talisman_recastTrump', wish);
  expect(starAndCap()).toEqual([0, 1]);
  expect(feed).not.toThrow();
  // Regaining the star leaves the cap step at 1 instead of raising it to 2.
  guest.ask('a_talisman_upTrumpStar', wish);
  expect(starAndCap()).toEqual([1, 1]);
});

test('one pet cannot be given up twice in a composing', () => {
  const { guest, player } = keeper();
  const compose = () => guest.ask('a_talisman_talismanConpound', { trumpId1: `${FOX}`, trumpId2: `${FOX}` });
  player.give([[FOX, 1]]);
  expect(compose).toThrow(`refused with ${id_c_msgCode.itemUnenough}`);
  // Tops the bag up to exactly two, whatever the refused attempt left.
  player.give([[FOX, 2 - player.count(FOX)]]);
  // Which pet comes out depends on chance, so the test looks at the count alone.
  expect(Object.values((compose() as Record<number, object>)[bagItems])).toEqual([1]);
});

test('skills for experience and gold work also while the player is away', () => {
  const [STUDIOUS, TREASURE_NOSE] = [15_044, 15_054];
  const earned = (skills: Record<number, number>): number[] => {
    const ground = new Playground(Date.UTC(2027, 0, 4));
    const guest = ground.join(MASTER);
    const { player } = guest;
    Object.values(player.state.heroes[0][hero.talismanData])[0][4] = skills;
    // One hour away, in milliseconds.
    seenOf(player).at = ground.now - 3_600_000;
    ground.game.actFor(player, offline.entered!);
    ground.pass(2000);
    return (guest.heard.find(([name]) => name === cmdID.offLineData)![1] as number[]).slice(1, 3);
  };
  const [exp, gold] = earned({});
  const [moreExp, moreGold] = earned({ 2: STUDIOUS, 4: TREASURE_NOSE });
  // Both runs cover the same hour, so the ratio shows the skills alone: a share of 0.08 gives
  // 1.08.
  expect(moreExp / exp).toBeCloseTo(1.08);
  expect(moreGold / gold).toBeCloseTo(1.08);
});
