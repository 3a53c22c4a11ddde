/*
 * Checks how teams, companions, monsters and bosses come onto the map: their places, groups,
 * looks, pace and name bars. The tests share one World, and beforeEach empties it, fills small
 * tables, signs in a player and gives the battlefield a new PlainMap. The player's fight list is
 * the variable `heroes`, so a test changes the team by changing that array before it calls the
 * world. Expected numbers follow from the table rows and records set up here.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { platform } from '../../../core/bridge/platform';
import type { PlainRecord } from '../../../core/base/values';
import type { Entity } from '../../../core/ecs/Entity';
import { CpType, Direction, EGroup, EType } from '../../../defs/enums/world';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { getItemById } from '../../../defs/tables/access';
import { cfg_t_monster } from '../../../defs/tables/columns';
import { clock } from '../../../platform/clock/Clock';
import { Effect } from '../../../widgets/anim/Effect';
import { useLayouts } from '../../../widgets/testing/useLayouts';
import { useTables } from '../../../rules/testing/useTables';
import { CNameRender } from '../bars/CNameRender';
import { battlefield } from '../battlefield';
import { kinds } from '../kinds';
import type { CFight } from '../fight/CFight';
import { HeroEntity } from '../../../model/hero/record/HeroEntity';
import type { HeroRecord } from '../../../model/hero/record/records';
import type { CFollow } from '../move/CFollow';
import type { CAnimRender } from '../render/CAnimRender';
import type { CRole } from '../role/CRole';
import { PlainMap } from '../testing/PlainMap';
import { putAtlas } from '../testing/putAtlas';
import { usePlayer } from '../testing/usePlayer';
import { World } from '../World';
import type { PlayerRecord } from './createTeam';

const { main, friend, enemy } = EGroup;
const hero = dsConsts.HeroEntity;
const user = dsConsts.UserEntity;
const HOUR = 3_600_000;

const world = World.create();
const at = { x: 960, y: 1280 };
let heroes: HeroEntity[];
let map: PlainMap;

/**
 * The id is 70 plus the template, so template 4 has id 74. Only template 1 wears a talisman, and
 * so only that hero can bring a pet. In the values, index 1 holds hit points and index 3 attack.
 */
const recordOf = (template: number, attack = 100): HeroRecord => ({
  [hero.id]: 70 + template,
  [hero.tempId]: template,
  [hero.skillLvlArr]: [1],
  [hero.talismanAdorn]: template === 1 ? 5 : 0,
  [hero.propArr]: [0, 1000, 0, attack],
});

function heroOf(template: number): HeroEntity {
  const one = new HeroEntity();
  one.init(recordOf(template));
  return one;
}

const beThePlayer = (record: PlainRecord) =>
  Object.assign(usePlayer(record), {
    // Reads the variable at each call, so a test may replace or reorder the array after the player
    // has been set up.
    getFightList: () => heroes,
    heroBaseData: [1, 2].map((template) => recordOf(template)),
  });

beforeEach(() => {
  useLayouts();
  putAtlas('effect/e6A.atlas', 4);
  // Template and job are the same number here. Job 3 gets the display pair '3011,3012', of which
  // the first is what a hero without a cloth shows.
  const looks = [1, 2, 3, 4].map((job) => [job, { job, displayID: `${job}011,${job}012`, skillIds: [11] }]);
  useTables({
    t_hero: Object.fromEntries(looks),
    c_game: { 3: ['', '', '', '', '1'] },
    t_skill: { 1: {}, 11: { attackDistance: 2, cd: 100 } },
    t_talisman: { 5: { iconId: 703 } },
    t_elfWaking: { 2: { jpg: 12 } },
    t_monster: {
      1: { displayID: 101, moveSpeed: 220 },
      2: { displayID: 102, scale: 0 },
      3: { scale: 12_000 },
    },
  });
  beThePlayer({ [user.lvl]: 30, [user.nickName]: '星见' });
  heroes = [1, 2, 3, 4].map(heroOf);
  // Listeners and entities outlive a test because the world is shared, so both are cleared before
  // the next one starts.
  world.off();
  world.clearMap(false);
  battlefield.kind = kinds.field;
  // A new map also starts its count of birth points again, on which the test of a changed leader
  // relies.
  battlefield.map = map = new PlainMap();
});

const placeOf = ({ transform }: Entity) => [transform!.x, transform!.y];
const followOf = (entity: Entity) => entity.getComponent<CFollow>(CpType.Follow);
/**
 * A name bar is an entity of its own that points at its role through `target`, so it is searched
 * for from the bar's side. Undefined means that the role has none.
 */
const barOf = (entity: Entity) =>
  world
    .findCompsByCompType<CNameRender>(CpType.NameRender)
    .find(({ target, entity: bar }) => target === entity && bar)?.viewCF;

// Places depend on the slot alone, while distance and direction depend on the two jobs. Jobs 1 and
// 4 go ahead of a leader of job 2 or 3, and job 2 goes ahead of job 3; the others stay behind.
test.each([
  ['a swordsman leads', [1, 2, 3, 4], [90, 150, 60], [false, false, false]],
  ['a mage leads', [2, 1, 3, 4], [120, 60, 120], [true, false, true]],
  ['an archer leads', [3, 1, 2, 4], [150, 60, 150], [true, true, true]],
])('the own team, each in his place: %s', (_name, order, gaps, forward) => {
  heroes = order.map(heroOf);
  const team = world.createMyTeam(at);
  // From the leader's place the fellows stand off by (200, 20), (0, 180) and (200, 180), whoever
  // leads.
  expect(team.map(placeOf)).toEqual([
    [960, 1280],
    [1160, 1300],
    [960, 1460],
    [1160, 1460],
  ]);
  expect(team.map(({ group }) => group)).toEqual([main, friend, friend, friend]);
  const fellows = team.slice(1);
  expect(fellows.map((one) => followOf(one)!.maxDistance)).toEqual(gaps);
  expect(fellows.map((one) => followOf(one)!.isForward)).toEqual(forward);
  expect(team.map(barOf)).toEqual([
    CNameRender.main,
    CNameRender.other,
    CNameRender.other,
    CNameRender.other,
  ]);
});

test('under somebody to protect all heroes follow her, and a new team takes the place of the old', () => {
  const girl = world.createGirl(getItemById(cfg_t_monster, 1)!, at);
  const old = world.createMyTeam(at, girl);
  // The second call has to clear the heroes of the first but spare the girl, who belongs to the
  // main group and not to the friends.
  const team = world.createMyTeam(at, girl);
  expect([old.every(({ destroyed }) => destroyed), girl.destroyed, girl.group]).toEqual([true, false, main]);
  expect(team.map((one) => followOf(one)!.target)).toEqual(Array(4).fill(girl.transform));
  // Slots count from 0, and slot 0 has no offset, so the first hero starts exactly where she
  // stands.
  expect(placeOf(team[0])).toEqual(placeOf(girl));
});

test('on the same map the team is brought up to date, and begins anew under another leader', () => {
  heroes.pop();
  const team = world.createMyTeam(at);
  const roleOf = (entity: Entity) => entity.getComponent<CRole>(CpType.Role)!;
  const [skill] = team[0].getComponent<CFight>(CpType.Fight)!.skills;
  // A cooldown under way and a wounded leader show what the update keeps and what it renews: hit
  // points go up to the new maximum, the cooldown stays at 500.
  skill.curCD = 500;
  roleOf(team[0]).hp = 5;
  heroes[0].setPropByIndex(1, 2000);
  heroes.push(heroOf(4));
  world.checkMyTeam();
  // The newcomer is expected ahead of the friends who were there before him.
  const [added] = world.findEntitiesByGroup(friend);
  expect([roleOf(team[0]).hp, team[0].getComponent<CFight>(CpType.Fight)!.skills[0].curCD]).toEqual([
    2000, 500,
  ]);
  expect([roleOf(added).id, barOf(added)]).toEqual([74, undefined]);
  // Now hero 74 heads the list while 71 still leads on the map, which forces a new team and uses
  // one birth point.
  heroes.reverse();
  world.checkMyTeam();
  expect([team[0].destroyed, map.curPtIndex, roleOf(world.getMainRole()!).id]).toEqual([true, 1, 74]);
  world.clearMap(false);
  vi.spyOn(console, 'log').mockImplementation(() => {});
  // With no main role on the map the update only logs, and it must not create a team by itself.
  world.checkMyTeam();
  expect(world.findEntitiesByGroup([main, friend])).toEqual([]);
});

test('a leader has his pet, his fairy and his aura, until he falls', () => {
  // The second number of the buff entry lies an hour ahead of the clock, so the aura is still
  // running when the leader is created.
  const player = beThePlayer({ [user.elfWakingAppear]: 2, [user.buff]: { 13: [0, clock.now + HOUR] } });
  const leader = world.createMainRole(heroes[0], at);
  const find = (type: EType) => world.findEntityByType(type)!;
  const lookOf = (type: EType) => find(type).getComponent<CAnimRender>(CpType.AnimRender)!.id;
  // The pet's 703 comes from talisman 5 of hero 1, and the fairy's 12 from row 2 of the fairy
  // table.
  expect([lookOf(EType.pet), lookOf(EType.angel), find(EType.angel).transform!.scale]).toEqual([
    703, 12, 0.45,
  ]);
  expect(Effect.views.map(({ url, parent }) => [url, parent])).toEqual([
    ['effect/e6A.atlas', leader.transform],
  ]);
  // The clock does not move before the next check, so pet and fairy must vanish at once with their
  // leader.
  leader.actived = false;
  expect([find(EType.pet), find(EType.angel)]).toEqual([undefined, undefined]);
  player.set(user.elfWakingAppear, 99);
  // No row 99 exists in the fairy table, and the answer to that is null instead of an error.
  expect(world.createAngel(99, leader, 0, 0)).toBeNull();
});

test("another player's team, and his leader alone", () => {
  const { heroList, otherDataList, fightData } = dsConsts.ShowHeroData;
  const player: PlayerRecord = {
    id: 9,
    name: '风行',
    data: {
      v: {
        [heroList]: [recordOf(2), recordOf(3)],
        [otherDataList]: [[0, 0, 105, 2999], []],
        [fightData]: [20],
      },
    },
    posArr: [
      { id: '72', x: 300, y: 400 },
      { id: 73, x: 5, y: 5 },
    ],
  };
  const team = world.createEnemyRoles(player, { isOther: true });
  // The text id '72' still finds hero 72. The second hero ignores his own entry (5, 5) and stands
  // (200, 20) from the leader.
  expect(team.map(placeOf)).toEqual([
    [300, 400],
    [500, 420],
  ]);
  // The leader shows the cloth 2999 from his look; the second hero has an empty look and falls
  // back to his job's display.
  expect(team.map((one) => one.getComponent<CAnimRender>(CpType.AnimRender)!.id)).toEqual([2999, '3011']);
  expect(team.map((one) => [one.group, one.get('heroId'), one.get('info')])).toEqual([
    [enemy, 72, player],
    [enemy, 73, player],
  ]);
  expect(team[0].getComponent(CpType.OtherAI)).toBeDefined();
  const angel = world.findEntityByType(EType.angel)!.getComponent<CAnimRender>(CpType.AnimRender)!;
  expect([angel.id, angel.aspect]).toEqual(['2105', undefined]);
  expect(
    world
      .createEnemyRoles({ ...player, posArr: [] }, { isLeaderOnly: true, hasAngel: false, hasPet: false })
      .map(placeOf),
  ).toEqual([[0, 0]]);
});

test('whoever is given a place of his own starts there, and follows in the first slot', () => {
  const leader = world.createRole(heroes[0], { isOwn: false, position: at });
  const fellow = world.createRole(heroes[1], { isOwn: false, position: { x: 7, y: 8 }, leader, slot: 2 });
  // The slot 2 that was asked for is dropped in favour of index 0 once a fellow brings his own
  // position.
  expect([placeOf(fellow), followOf(fellow)!.posIndex]).toEqual([[7, 8], 0]);
});

test('a team that only looks like another player', () => {
  const team = world.createFakeTeam(at, undefined, { name: '旅人' });
  const role = team[0].getComponent<CRole>(CpType.Role)!;
  // Two roles although four heroes are in the fight list, since the copies are made from the two
  // stored records.
  expect([team.length, role.heroInfo!.isSelf, role.heroInfo === heroes[0]]).toEqual([2, false, false]);
  const [bar] = world.findCompsByCompType<CNameRender>(CpType.NameRender);
  expect(bar.bar.m_exInfo).toEqual({ name: '旅人' });
});

test('a monster that comes before the eyes of the player fades in', () => {
  const { transform } = world.createMonster(getItemById(cfg_t_monster, 1)!, at, { fadesIn: true });
  // The alpha is read after each advance: nothing at the start, half after 75 ms, full after 150
  // ms.
  const strengths = [0, 75, 75].map((ms) => (clock.advance(ms, 15), transform!.alpha));
  expect(strengths).toEqual([0, 0.5, 1]);
});

// Row 1 has no scale and gets 1.43, a scale of 0 gives 1, and 12000 counts in ten-thousandths as
// 1.2. Speed is moveSpeed divided by 1000, so 220 gives 0.22, and 0.3 where the row has none.
test.each([
  [1, 1.43, 0.22],
  [2, 1, 0.3],
  [3, 1.2, 0.3],
])('monster %i has its size and pace; a boss is drawn below heroes', (id, scale, speed) => {
  const boss = world.createBoss(getItemById(cfg_t_monster, id)!, at, {
    aspect: Direction.left,
    delayDie: 800,
  });
  const { scale: size, zOrder } = boss.transform!;
  // The platform's own correction is added to the size, not multiplied with it.
  expect([size, zOrder, boss.type, boss.group]).toEqual([
    scale + platform.rChangeScale!,
    3,
    EType.boss,
    enemy,
  ]);
  expect(boss.getComponent<CAnimRender>(CpType.AnimRender)).toMatchObject({
    delayDie: 800,
    aspect: Direction.left,
  });
  expect(boss.getComponent(CpType.Movement)).toMatchObject({ speed });
});
