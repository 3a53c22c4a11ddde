/*
 * Plays small scenes with fighters and their bars in one shared world, on a clock that is moved by
 * hand. A scene adds fighters, gives them bars through hang or fightBoss, changes life, place or
 * kind of fight, and reads what the bars show. Changes reach a bar by a step of the clock or an
 * emitted update, while thinOutNames settles which names, titles and bars have room. Values that a
 * refill would overwrite, such as isOwn or a name, are set by hand shortly before that run.
 * Layouts, tables, player and map are made anew for each scene.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Game } from '../../../core/app/Game';
import { clock } from '../../../platform/clock/Clock';
import type { Atlas } from '../../../platform/files/Texture';
import { Box } from '../../../platform/controls/Box';
import { Label } from '../../../platform/controls/Label';
import type { Point } from '../../../platform/node/geometry';
import { StageNode } from '../../../platform/node/StageNode';
import { stage } from '../../../platform/stage/Stage';
import { heroPropKey } from '../../../defs/enums/heroes';
import { CpType, EGroup, EType } from '../../../defs/enums/world';
import { dsConsts } from '../../../defs/protocol/dsConsts';
import { useTables } from '../../../rules/testing/useTables';
import { createNewEnemy } from '../../../model/hero/record/createNewEnemy';
import { AnimationWrapper } from '../../../widgets/anim/AnimationWrapper';
import { useLayouts } from '../../../widgets/testing/useLayouts';
import { battlefield } from '../battlefield';
import { type FightKind, kinds } from '../kinds';
import { addFighter, type Fighter } from '../testing/addFighter';
import { PlainMap } from '../testing/PlainMap';
import { usePlayer } from '../testing/usePlayer';
import { findRoom, liesOnBar, NUMBER, placesOf } from '../fight/findRoom';
import { createFlyLabel, flyLabels, restore as restoreLabels, restoreFlyLabel } from '../fight/flyLabels';
import { HurtData } from '../fight/HurtData';
import { showHurt } from '../fight/showHurt';
import { looksLikeBoss } from '../render/looksLikeBoss';
import { findPanels, keepClearOf, keepTeamOff } from '../render/room/panels';
import { drawnTop } from '../render/RoleSprite';
import { World } from '../World';
import type { BossFightBar } from './BossFightBar';
import { type BarClass, CNameRender } from './CNameRender';
import { NameBarBase } from './NameBarBase';
import type { NameBarMain } from './NameBarMain';
import { Sign } from './Sign';
import { thinOutNames } from './thinOutNames';

/**
 * One layer of the stacked boss bar holds this many hit points.
 */
const MILLION = 1_000_000;
const user = dsConsts.UserEntity;

const world = World.create();
let map: PlainMap;

beforeEach(() => {
  useLayouts();
  // Monster 1 has far less life than one layer of a boss bar, monster 2 has 3000 layers, and
  // monster 3 differs from the first by its danger, which keeps it from being common.
  useTables({
    t_monster: {
      1: { maxHp: 1000 },
      2: { maxHp: 3000 * MILLION, displayID: 551 },
      3: { maxHp: 1000, danger: [1] },
    },
    t_hero: { 1: {} },
    c_game: { 152: ['', '', '', '1,20'] },
  });
  usePlayer({ [user.lvl]: 5 });
  // The world outlives each test, so the fighters of the one before have to go first.
  world.clearMap(false);
  world.run();
  // Tests that need another kind set it themselves. Where the first fill depends on the kind, that
  // must happen before the bar is hung.
  battlefield.kind = kinds.field;
  battlefield.map = map = new PlainMap();
});

/**
 * The search goes by target, because the render belongs to an entity of its own and not to that of
 * the fighter.
 */
const barsOf = ({ entity }: Fighter): CNameRender[] =>
  world.findCompsByCompType<CNameRender>(6).filter(({ target }) => target === entity);

/**
 * The cast is not checked, so B has to fit the kind that is handed over. The first render is
 * taken, which is the new one as long as the fighter had none.
 */
function hang<B>(fighter: Fighter, kind: BarClass): B {
  world.createNameView(fighter.entity, kind);
  return barsOf(fighter)[0].bar as B;
}

// The second hurt comes 2000 ms after the first and starts the 3000 ms again. At 4000 ms the bar
// is therefore still seen, and at 5100 ms, about 3100 after the last hurt, it is gone.
test('a follower shows its bar for three seconds after the last hurt', () => {
  const fighter = addFighter({ group: EGroup.enemy });
  const bar = hang<NameBarBase>(fighter, CNameRender.other);
  const seen = [bar.visible];
  for (const hp of [900, 400]) {
    fighter.role.hp = hp;
    clock.advance(2000);
    seen.push(bar.visible);
  }
  // 400 of the 1000 hit points of the default monster.
  expect(bar.m_bar_Hp.value).toBe(0.4);
  clock.advance(1100);
  expect([...seen, bar.visible]).toEqual([false, true, true, false]);
});

test('a companion shows his bar when only his shield is hit, and no shield that is gone', () => {
  // All properties are zero but the greatest life, so that nothing else changes the sums.
  const properties = Object.assign(Array<number>(40).fill(0), { [heroPropKey.maxHp]: 100 });
  const bars = [EGroup.friend, EGroup.enemy].map((group) => {
    const fighter = addFighter({ group, hero: createNewEnemy({ 1: 5, 2: 1, 13: properties }) });
    const bar = hang<NameBarBase>(fighter, CNameRender.other);
    // Both get a shield of 50 at most. With 20 left, life is still whole, so the enemy's bar stays
    // hidden, while isHurt lets the companion's bar show for 20 < 50.
    vi.spyOn(fighter.role, 'maxHp2Fight', 'get').mockReturnValue(50);
    fighter.role.reset();
    return { fighter, bar };
  });
  const seen = (hp2: number): boolean[] => {
    for (const { fighter } of bars) fighter.role.hp2 = hp2;
    clock.step(16);
    // A shield bar inside a hidden bar is not seen, whatever its own flag says.
    return bars.flatMap(({ bar }) => [bar.visible, bar.visible && bar.m_bar_Hp2.visible]);
  };
  // Each row holds bar and shield of the companion, then bar and shield of the enemy. In the last
  // row the companion's bar stays, but a shield of 0 is not drawn.
  expect([seen(50), seen(20), seen(0)]).toEqual([
    [false, false, false, false],
    [true, true, false, false],
    [true, false, false, false],
  ]);
});

test('a bar stands on the head of a small monster, not on the empty room over it', () => {
  const texture = {
    page: { path: 'slime', source: undefined },
    frame: [0, 0, 8, 8],
    width: 30,
    height: 25,
  } as const;
  // The picture is 30 by 25 but lies 70 pixels down in a frame of 80 by 120. A bar placed by the
  // frame alone would hang 70 pixels too high.
  const frame = { texture, x: 25, y: 70, width: 80, height: 120 };
  const atlas: Atlas = { path: 'slime.atlas', frames: [frame] };
  const sprite = stage.add(new AnimationWrapper({}, atlas.path));
  // The bar is added before the sprite is ready, so its place has to be right once callReady has
  // run, not merely when the bar is enabled.
  const bar = sprite.add(new NameBarBase());
  sprite.animation!.setPivot(atlas);
  sprite.animation!.setSize(frame.width, frame.height);
  sprite.isReady = true;
  sprite.callReady();
  // From the position of the animation back to the upper edge of its frame, then down over the
  // empty 70 pixels.
  const top = sprite.animation!.y - sprite.animation!.pivotY + frame.y;
  expect([bar.x, bar.y]).toEqual([sprite.pivotX, top]);
  sprite.destroy();
});

// Only one who is the player himself, in a staged kind of fight, keeps alpha 1 at 0 hit points.
// The rival fails both conditions.
test.each([
  ['a rival', EGroup.enemy, kinds.duel, 0],
  ['the fallen hero who stands on in a story', EGroup.main, kinds.story, 1],
])('%s whose life is empty: his bar', (_who, group, kind, alpha) => {
  battlefield.kind = kind;
  const properties = Object.assign(Array<number>(40).fill(0), { [heroPropKey.maxHp]: 100 });
  const fighter = addFighter({ group, hero: createNewEnemy({ 1: 5, 2: 1, 13: properties }) });
  // NameBarMain takes isOwn from this flag at every fill, and not from the group.
  fighter.role.heroInfo!.isSelf = group === EGroup.main;
  fighter.entity.ghost = group === EGroup.main;
  const bar = hang<NameBarMain>(fighter, CNameRender.main);
  expect(bar.alpha).toBe(1);
  fighter.role.hp = 0;
  // Long enough for the change to reach the bar, but far less than the fade of 400 ms, so the bar
  // must still have its parent.
  clock.advance(32);
  expect([bar.parent !== null, bar.alpha]).toEqual([true, alpha]);
});

// Follows one bar through its whole round: hung, made invisible by death, put back after the fade,
// and handed to another role with its alpha restored by the first fill.
test('a bar leaves with its role and serves the next one', () => {
  const first = addFighter({ group: EGroup.enemy });
  const bar = hang<NameBarBase>(first, CNameRender.other);
  first.role.hp = 0;
  clock.advance(32);
  // Nobody sees it any more while the body fades.
  expect([barsOf(first).length, bar.alpha]).toEqual([1, 0]);
  // Now the fade of 400 ms is over. The bar has lost its parent but is not destroyed, for it waits
  // in its pool.
  clock.advance(500);
  expect([first.entity.destroyed, bar.parent, bar.destroyed]).toEqual([true, null, false]);
  const next = addFighter({ group: EGroup.enemy });
  expect([hang(next, CNameRender.other), bar.alpha]).toEqual([bar, 1]);
  // This role goes while it is alive, without the wait for a fade. Neither a render nor an entity
  // may be left behind.
  world.removeEntity(next.entity);
  clock.advance(500);
  expect([barsOf(next), world.findEntitiesByType(undefined)]).toEqual([[], []]);
});

// The three groups are tried one after another on the same fighter. Main with the bar of a
// follower is wrong, and so is friend with that of a leader, so both are replaced. An enemy keeps
// what he has. Each list has one entry, since the old render must be gone.
test('whoever comes to lead, or steps back, gets the bar of his place', () => {
  const fighter = addFighter({ group: EGroup.friend });
  hang(fighter, CNameRender.other);
  const kinds = [EGroup.main, EGroup.friend, EGroup.enemy].map((group) => {
    fighter.entity.group = group;
    // Emitted by hand, so that the swap happens at once, without a step of the clock.
    fighter.entity.emit('update', fighter.entity);
    return barsOf(fighter).map(({ viewCF }) => viewCF);
  });
  expect(kinds).toEqual([[CNameRender.main], [CNameRender.other], [CNameRender.other]]);
});

test('a leader shows his titles, and only those that he has', () => {
  // The fight data are read by position: index 2 gives the name, and the list at index 10 brings
  // the badge of the second leader.
  const add = (fightData: unknown[]) => {
    const hero = createNewEnemy({ 1: 5, 2: 1 }, fightData);
    const bar = hang<NameBarMain>(addFighter({ group: EGroup.enemy, hero }), CNameRender.main);
    // Badge and icon are looked up by their parent, because the bar detaches those that do not
    // apply instead of merely hiding them, so that they take no room in the row.
    return [bar.m_txt_Name.text, bar.m_grp_Noble.parent !== null, bar.m_img_AngelEquip.parent !== null];
  };
  expect(add([30, 0, '星见'])).toEqual(['星见', false, false]);
  expect(add([30, 0, '风行', 0, 0, 0, 0, 0, 0, 0, [500, 9, 1]])).toEqual(['风行', true, false]);
});

/**
 * The life is set before the bar is made, so the bar begins with it and has nothing to run down.
 * Monster 2 is the default because its 3000 million leave room for every number of layers used
 * here.
 */
function fightBoss(hp: number, monster = 2): { fighter: Fighter; bar: BossFightBar } {
  battlefield.kind = kinds.boss;
  const fighter = addFighter({ group: EGroup.enemy, monster });
  fighter.role.hp = hp;
  world.createBossNameView(fighter.entity, CNameRender.boss);
  return { fighter, bar: barsOf(fighter)[0].bar as BossFightBar };
}

// The boss and the servant are both monster 2, so it is the boss bar that makes the difference and
// not the table. The goddess has a bar as well, but of the other class and in the player's group.
test('an enemy with the bar of a boss is drawn as one, whatever he came as, and a goddess is not', () => {
  const goddess = addFighter({ group: EGroup.main }).entity;
  const servant = addFighter({ group: EGroup.enemy, monster: 2 }).entity;
  world.createBossNameView(goddess, CNameRender.bossNormal);
  expect([fightBoss(1).fighter.entity, goddess, servant].map(looksLikeBoss)).toEqual([true, false, false]);
});

/** The bars that are seen, the upper one last, with their widths. */
const stackOf = ({ m_box_Bgs: box }: BossFightBar) =>
  box.children.filter(({ visible }) => visible).map(({ name, width }) => [name, width]);

// A full layer is 390 wide. 3,500,000 makes three full layers and a half one of 195, so the count
// is x4. Exactly 3,000,000 is x3, without an empty fourth. The five pictures go round: of seven
// layers the top one has index 6 and shows ImgBar1, with a tenth of 390. Only the two upper layers
// are seen, and a single one has no count.
test.each([
  [3_500_000, 'x4', ['ImgBar2', 390], ['ImgBar3', 195]],
  [3_000_000, 'x3', ['ImgBar1', 390], ['ImgBar2', 390]],
  [6_100_000, 'x7', ['ImgBar0', 390], ['ImgBar1', 39]],
  [500_000, '', ['ImgBar0', 195]],
  [0, ''],
] as const)('a boss with %i hit points', (hp, count, ...stack) => {
  const { bar } = fightBoss(hp);
  // Gives the layers time to come to rest before they are measured.
  clock.advance(250);
  expect([bar.m_txt_BarNum.visible ? bar.m_txt_BarNum.text : '', stackOf(bar)]).toEqual([count, stack]);
  // Unlike the bars of others, this one hangs on the root of the map and not on the sprite of its
  // role.
  expect(bar.parent).toBe(map.root);
});

// With 1000 hit points at most, measuring by the million would leave a bar too thin to see. Here
// the width follows the share of the role's own maximum: 500 of 1000 gives 195 of 390.
test('a boss who never has a million hit points begins with a full bar', () => {
  const { fighter, bar } = fightBoss(1000, 1);
  clock.advance(250);
  expect([bar.m_txt_BarNum.visible, stackOf(bar)]).toEqual([false, [['ImgBar0', 390]]]);
  fighter.role.hp = 500;
  clock.advance(250);
  expect(stackOf(bar)).toEqual([['ImgBar0', 195]]);
});

test('lost bars run out in leaps, won ones are there at once', () => {
  const { fighter, bar } = fightBoss(2500 * MILLION);
  fighter.role.hp = 1.2 * MILLION;
  let steps = 0;
  // Counts the frames in which the shown number falls, until two layers are left.
  for (let shown = bar.m_animeNum; bar.m_animeNum > 2 && steps < 100; clock.step(16)) {
    if (bar.m_animeNum < shown) steps++;
    shown = bar.m_animeNum;
  }
  // From 2500 layers down to 2, one layer a frame would need almost 2500 steps, and a single jump
  // just one. The bounds ask for something that can be seen running but ends soon.
  expect([steps > 8, steps < 60]).toEqual([true, true]);
  clock.advance(300);
  // 1.2 million is one full layer and a fifth of the next: 0.2 × 390 = 78.
  expect(stackOf(bar)).toEqual([
    ['ImgBar0', 390],
    ['ImgBar1', 78],
  ]);
  fighter.role.hp = 2.1 * MILLION;
  // A single frame has to be enough when life is won, in contrast to the long way down.
  clock.step(16);
  expect(bar.m_txt_BarNum.text).toBe('x3');
});

test.each<[kind: keyof typeof kinds, head: boolean, reward: boolean, strategy: boolean]>([
  ['copy', false, false, false],
  ['story', true, false, false],
  ['boss', true, true, false],
  ['cooperate', true, false, true],
  ['guildBoss', true, true, false],
  ['freeForAll', true, false, false],
])('a fight of the kind "%s" tells about its boss', (kind, head, reward, strategy) => {
  const { fighter, bar } = fightBoss(MILLION);
  // The kind changes when the bar is already there, so the update has to be emitted for the bar to
  // look at it again.
  battlefield.kind = kinds[kind];
  fighter.entity.emit('update', fighter.entity);
  const shown = [bar.m_box_Boss, bar.m_img_Reward, bar.m_img_Strategy].map(({ visible }) => visible);
  expect(shown).toEqual([head, reward, strategy]);
});

// Both names are the same text and so equally wide, and the fighters stand close together. The
// leader belongs to the main group, whose worth is the highest, so the foe's name gives way. It
// comes back once 300 pixels lie between them.
test('of names that cover each other the leader keeps his, and the other returns when they part', () => {
  const [foe, leader] = [addFighter({ group: EGroup.enemy }), addFighter({ group: EGroup.main, x: 1010 })];
  const bars = [hang<NameBarBase>(foe, CNameRender.other), hang<NameBarMain>(leader, CNameRender.main)];
  // A follower's bar is hidden at full life, and a hidden bar would say nothing about its name.
  foe.role.hp = 900;
  for (const { entity } of [foe, leader]) stage.add(entity.transform!);
  clock.step(16);
  // Written after the frame, for the update of the hurt foe fills in the name of the role again.
  for (const bar of bars) bar.m_txt_Name.text = 'Ember Slime';
  const names = (): number[] => {
    thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
    return bars.map(({ m_txt_Name }) => m_txt_Name.parent!.alpha);
  };
  expect(names()).toEqual([0, 1]);
  foe.entity.transform!.x += 300;
  expect(names()).toEqual([1, 1]);
});

test.each([
  ['a few', 4, [1, 1]],
  ['many', 8, [0, 1]],
])('among %s foes common ones and bosses have these names', (_crowd, count, names) => {
  // The first foe is monster 3, whose danger makes him uncommon, and the others are monster 1. All
  // stand in one field, so the number of foes is what differs between the two rows.
  const foes = Array.from({ length: count }, (_, i) =>
    addFighter({ group: EGroup.enemy, monster: i ? 1 : 3, x: 1000 + 200 * i }),
  );
  const bars = foes.map((foe) => hang<NameBarBase>(foe, CNameRender.other));
  for (const [i, { entity, role }] of foes.entries()) {
    // Two columns and wide steps downwards keep the names apart, so that a missing name comes from
    // the crowd and not from a neighbour.
    stage.add(entity.transform!).moveTo(200 + 200 * (i % 2), 200 + 150 * i);
    role.hp = 900;
  }
  clock.step(16);
  thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
  const [boss, ...others] = bars.map(({ m_txt_Name }) => m_txt_Name.parent!.alpha);
  // The greatest alpha of the common ones is compared: 0 proves that none has a name.
  expect([Math.max(...others), boss]).toEqual(names);
});

test('a bar that lies on somebody who matters more waits until they part', () => {
  const [own, foe] = [EGroup.main, EGroup.enemy].map((group) => addFighter({ group }));
  const [ownBar, foeBar] = [
    hang<NameBarMain>(own, CNameRender.main),
    hang<NameBarBase>(foe, CNameRender.other),
  ];
  stage.add(own.entity.transform!).moveTo(300, 600);
  stage.add(foe.entity.transform!);
  foe.role.hp = 900;
  // The foe stands this many pixels below the leader. At 70 his bar lies on the leader's body and
  // is hidden, at 108 it is low enough at the boots to show.
  const shown = (away: number): number[] => {
    foe.entity.transform!.moveTo(300, 600 + away);
    // Three rounds of 700 ms make 2100, less than the 3000 for which the foe's bar shows after his
    // hurt. So it is not the timer that hides it.
    clock.advance(700);
    thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
    return [ownBar.m_bar_Hp.alpha, foeBar.m_bar_Hp.alpha];
  };
  expect([shown(70), shown(108), shown(300)]).toEqual([
    [1, 0],
    [1, 1],
    [1, 1],
  ]);
});

test.each([
  [15, 1],
  [8, 0],
])('a bar %i pixels below the end of the name of the own leader shows %i', (below, alpha) => {
  battlefield.kind = kinds.duel;
  const [own, companion] = [EGroup.main, EGroup.friend].map((group) => addFighter({ group }));
  // A brief name has no level or titles beside it, so its end is the end of the text alone.
  const leaderBar = Object.assign(hang<NameBarMain>(own, CNameRender.main), { isBrief: true });
  const { m_grp_Content: name } = leaderBar;
  const { m_bar_Hp: bar } = hang<NameBarBase>(companion, CNameRender.other);
  for (const { entity } of [own, companion]) stage.add(entity.transform!).moveTo(300, 600);
  companion.role.hp = 900;
  clock.step(16);
  // Set after the frame, because a fill takes isOwn from the hero and writes the name anew.
  leaderBar.isOwn = true;
  leaderBar.m_txt_Name.text = 'Ember Knight of the Moon';
  const end = name.toStage({ x: name.width, y: name.height / 2 });
  const middle = bar.toStage({ x: bar.width / 2, y: bar.height / 2 });
  const sprite = companion.entity.transform!;
  // Moves the companion by the distance between where the middle of his bar is and where it should
  // be: 25 pixels to the right of the name's end and the given number below it.
  sprite.moveTo(sprite.x + end.x + 25 - middle.x, sprite.y + end.y + below - middle.y);
  thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
  expect(bar.alpha).toBe(alpha);
});

test('the title of another leader keeps off figures, but not in the city', () => {
  const [leader, behind] = [addFighter({ group: EGroup.other }), addFighter({ group: EGroup.other })];
  const bar = hang<NameBarMain>(leader, CNameRender.main);
  hang(behind, CNameRender.other);
  stage.add(leader.entity.transform!);
  // He stands 110 pixels higher, where the title over the leader's head would lie on his figure.
  stage.add(behind.entity.transform!).y -= 110;
  bar.hasTitle = true;
  const titleIn = (kind: FightKind): number => {
    battlefield.kind = kind;
    thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
    return bar.m_grp_Medal.alpha;
  };
  // The same places give 0 in a fight and 1 in the city, so the kind alone decides here. Once the
  // other has moved 300 pixels aside, the title shows in the fight too.
  expect([titleIn(kinds.copy), titleIn(kinds.city)]).toEqual([0, 1]);
  behind.entity.transform!.x += 300;
  expect(titleIn(kinds.copy)).toBe(1);
});

test('a bar has the colour of its side, and warns when own life runs out', () => {
  Object.assign(Game.getEntity('guildEntity'), { guildId: 7 });
  // Hangs a new leader for each case, after the kind is set, since the skin is chosen while the
  // bar is filled.
  const skinOf = (group: EGroup, kind: FightKind, guildId = 0, life = 100): string => {
    battlefield.kind = kind;
    const hero = createNewEnemy({ 1: 5, 2: 1 }, [], [], { guildId });
    const fighter = addFighter({ group, hero });
    // With a maximum of 100 the life handed over reads as a percentage.
    vi.spyOn(fighter.role, 'maxHpFight', 'get').mockReturnValue(100);
    fighter.role.hp = life;
    const bar = hang<NameBarMain>(fighter, CNameRender.main);
    return /progress_(\w+)/.exec(bar.m_bar_Hp.skin)![1];
  };
  // At 20 of 100 the player's own bar turns to the warning colour, while an enemy's keeps that of
  // a foe. Guild 7 is the player's: its members are fellows in a guild war, but foes where
  // everybody fights everybody.
  expect([
    skinOf(EGroup.main, kinds.duel),
    skinOf(EGroup.main, kinds.duel, 0, 20),
    skinOf(EGroup.enemy, kinds.duel, 0, 20),
    skinOf(EGroup.enemy, kinds.city),
    skinOf(EGroup.other, kinds.boss),
    skinOf(EGroup.other, kinds.guildWar, 7),
    skinOf(EGroup.other, kinds.guildWar, 8),
    skinOf(EGroup.other, kinds.freeForAll, 7),
    skinOf(EGroup.other, kinds.guidedFieldBoss),
  ]).toEqual(['life', 'low', 'foe', 'fellow', 'fellow', 'fellow', 'foe', 'foe', 'foe']);
});

test('of those who come for the same boss, his owner and whoever fights the player are red', () => {
  battlefield.kind = kinds.boss;
  const [ME, BOSS] = [1, 2];
  const add = (id: number, group: EGroup, targetId: number, values?: object): Fighter => {
    const fighter = addFighter({ group, hero: createNewEnemy({ 1: 5, 2: 1 }, [], [], {}) });
    fighter.role.setPropByIndex(heroPropKey.maxHp, 100);
    fighter.role.reset();
    fighter.entity.set('info', { id, target: { id: targetId }, ...values });
    return fighter;
  };
  const me = add(ME, EGroup.main, BOSS);
  // The boss belongs to number 3 at first. Of the others, 3 is red as the owner, 4 because he
  // attacks the player, and 5, who merely attacks the same boss, is a fellow.
  const boss = add(BOSS, EGroup.enemy, 3, { ownerId: 3 });
  boss.entity.type = EType.boss;
  const others = [3, 4, 5].map((id) => add(id, EGroup.other, id === 4 ? ME : BOSS));
  const bars = others.map((one) => hang<NameBarMain>(one, CNameRender.main));
  const colours = (): string[] => {
    clock.advance(200);
    return bars.map((bar) => /progress_(\w+)/.exec(bar.m_bar_Hp.skin)![1]);
  };
  expect(colours()).toEqual(['foe', 'foe', 'fellow']);
  // Now all three reasons change at once: the boss is the player's, 4 turns to the boss, and the
  // player himself goes for 5. So the first two become fellows and the third a foe.
  boss.entity.set('info', { id: BOSS, ownerId: ME });
  others[1].entity.set('info', { id: 4, target: { id: BOSS } });
  me.entity.set('info', { id: ME, target: { id: 5 } });
  expect(colours()).toEqual(['fellow', 'fellow', 'foe']);
});

test('whoever could be attacked but only passes by has no red bar until he is hurt or fights the player', () => {
  battlefield.kind = kinds.freeForAll;
  const stranger = addFighter({ group: EGroup.other, hero: createNewEnemy({ 1: 5, 2: 1 }, [], [], {}) });
  const { entity, role } = stranger;
  entity.type = EType.hero;
  vi.spyOn(role, 'maxHpFight', 'get').mockReturnValue(100);
  const bar = hang<NameBarMain>(stranger, CNameRender.main);
  stage.add(entity.transform!).moveTo(300, 600);
  // Full life and no rivalry gives 0. In the third case life is full again, so rivalry alone has
  // to bring the bar back.
  const strength = (hp: number, isRival: boolean): number => {
    Object.assign(role, { hp, isRival });
    clock.advance(1500);
    thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
    return bar.m_bar_Hp.alpha;
  };
  expect([strength(100, false), strength(60, false), strength(100, true)]).toEqual([0, 1, 1]);
});

test('the name of another player stands over his leader alone', () => {
  const names = [EGroup.enemy, EGroup.friend].map((group, place) => {
    const hero = addFighter({ group, x: 400 * place });
    // They stand 400 pixels apart, so neither name can be missing for lack of room.
    const bar = hang<NameBarBase>(hero, CNameRender.other);
    stage.add(hero.entity.transform!);
    // The type decides whether a name is taken for that of a leader. Both are heroes then, and
    // only the enemy loses his name, because friends are left out of that rule.
    hero.entity.type = EType.hero;
    hero.role.hp = 900;
    return bar.m_txt_Name.parent!;
  });
  clock.step(16);
  thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
  expect(names.map(({ alpha }) => alpha)).toEqual([0, 1]);
});

// The one behind is unhurt, so his own bar and name are not seen. It is his figure, 110 pixels
// higher, that the companion's name must not cover; at 300 pixels the name is clear of him.
test('the name of a companion stands on nobody', () => {
  const [companion, behind] = [EGroup.friend, EGroup.enemy].map((group) => addFighter({ group }));
  const name = hang<NameBarBase>(companion, CNameRender.other).m_txt_Name.parent!;
  hang(behind, CNameRender.other);
  stage.add(companion.entity.transform!).moveTo(300, 600);
  stage.add(behind.entity.transform!);
  companion.role.hp = 900;
  clock.step(16);
  const shown = [110, 300].map((above) => {
    behind.entity.transform!.moveTo(300, 600 - above);
    thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
    return name.alpha;
  });
  expect(shown).toEqual([0, 1]);
});

test('a name that would run into the tag of the next opponent waits', () => {
  const tag = new Box();
  // The tag reaches from 76 to 180 across and from 310 to 352 down. A name that begins at 190 is
  // too near, at 200 it has room enough, and at 190 but with its middle at 370 it passes below.
  tag.moveTo(76, 310);
  tag.setSize(104, 42);
  const menu = stage.add(new Box());
  menu.add(tag);
  keepClearOf(menu);
  keepTeamOff(tag);
  const companion = addFighter({ group: EGroup.friend });
  const bar = hang<NameBarBase>(companion, CNameRender.other);
  const name = bar.m_txt_Name.parent!;
  const sprite = stage.add(companion.entity.transform!);
  companion.role.hp = 900;
  clock.step(16);
  // Comes after menu and tag are registered and before the names are checked, so that the check
  // knows of them.
  findPanels(1000);
  const shown = [
    [190, 330],
    [200, 330],
    [190, 370],
  ].map(([left, y]) => {
    const corner = name.toStage({ x: 0, y: name.height / 2 });
    // Puts the left end of the name, at half its height, on the wanted point of the stage by
    // moving the whole companion.
    sprite.moveTo(sprite.x + left - corner.x, sprite.y + y - corner.y);
    thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
    return name.alpha;
  });
  expect(shown).toEqual([0, 1, 1]);
  // The menu hangs on the shared stage and would push names aside in later tests.
  menu.destroy();
});

test('the name of a leader without titles stands right over his bar', () => {
  battlefield.kind = kinds.duel;
  const { m_txt_Name: name, m_bar_Hp: bar } = hang<NameBarMain>(
    addFighter({ group: EGroup.enemy, hero: createNewEnemy({ 1: 5, 2: 1 }, [30, 0, '风行']) }),
    CNameRender.main,
  );
  thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
  const [above, below] = [name, bar].map((part) => part.toStage({ x: part.width / 2, y: 0 }).x);
  // Without titles their labels must take no room in the row, else the name would be pushed off
  // the middle. With 0 digits the two middles may differ by less than half a pixel.
  expect(above).toBeCloseTo(below, 0);
});

/**
 * Two places are offered in this order: the point itself, and one 200 pixels above it. Whether a
 * number stays at the first tells whether that point is free.
 */
const ways = [{ places: placesOf([0, 'head', 0], [0, 'head', -200]), cares: NUMBER }];

/** Whether a number may lie at a place of the stage. */
function mayLieAt({ x, y }: Point, sprite?: StageNode): boolean {
  // Run first, so that findRoom sees names and figures where they stand now.
  thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
  const number = stage.add(createFlyLabel());
  findRoom(number, { x, head: y, feet: y, sprite }, ways, 1);
  const isThere = number.y === y;
  // The label goes back before the next call, else the last number would still take room.
  restoreFlyLabel(number);
  return isThere;
}

test('numbers keep clear of a name, and those of others of the whole of its hero', () => {
  const leader = addFighter({ group: EGroup.main });
  const bar = hang<NameBarMain>(leader, CNameRender.main);
  const sprite = stage.add(leader.entity.transform!);
  sprite.moveTo(300, 600);
  bar.isOwn = true;
  bar.m_txt_Name.text = 'Ember Knight';
  const { m_grp_Content: name } = bar;
  // The name is closed even to numbers of the leader himself.
  expect(mayLieAt(name.toStage({ x: name.width / 2, y: name.height / 2 }), sprite)).toBe(false);
  // A point on the body, 70 pixels below the head. Numbers of others may not lie there, but his
  // own may, which is what the sprite tells findRoom.
  const legs = bar.toStage({ x: bar.width / 2, y: bar.pivotY + 70 });
  expect([mayLieAt(legs), mayLieAt(legs, sprite)]).toEqual([false, true]);
});

test('a number keeps clear of a bar', () => {
  const foe = addFighter({ group: EGroup.enemy });
  const { m_bar_Hp: bar } = hang<NameBarBase>(foe, CNameRender.other);
  const sprite = stage.add(foe.entity.transform!);
  sprite.moveTo(300, 600);
  foe.role.hp = 900;
  clock.step(16);
  // The foe's own sprite is handed over, so his body is no obstacle and the bar alone must keep
  // the number away.
  expect(mayLieAt(bar.toStage({ x: bar.width / 2, y: bar.height / 2 }), sprite)).toBe(false);
});

test('a number keeps clear of the whole name of a companion, which the next blow may show', () => {
  const companion = addFighter({ group: EGroup.friend });
  // visible is read here once, at full life, so the bar is hidden. Its name has to count as taken
  // all the same.
  const { m_txt_Name: name, visible } = hang<NameBarBase>(companion, CNameRender.other);
  const sprite = stage.add(companion.entity.transform!);
  sprite.moveTo(300, 600);
  name.text = 'Silver Shield of the North';
  clock.advance(200);
  const end = name.toStage({ x: name.width, y: name.height / 2 });
  expect([visible, mayLieAt(end, sprite)]).toEqual([false, false]);
});

test('the number of whoever falls behind a name stands elsewhere', () => {
  const [own, foe] = [addFighter({ group: EGroup.main }), addFighter({ group: EGroup.enemy })];
  const bar = hang<NameBarMain>(own, CNameRender.main);
  for (const { entity } of [own, foe]) stage.add(entity.transform!).moveTo(300, 600);
  bar.m_txt_Name.text = 'Ember Knight';
  thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
  foe.role.hp = 0;
  // Places the foe, lets one number rise for him, and returns how far it stands from the top of
  // his drawn figure.
  const belowHead = (y: number): number => {
    foe.entity.transform!.y = y;
    const data = Object.assign(HurtData.get(), { fromRole: own.role, targetRole: foe.role, hp: -5 });
    showHurt(data);
    const [number] = flyLabels.values();
    expect(liesOnBar(number)).toBe(false);
    const below = number.y - drawnTop(foe.entity.transform!);
    // Takes the number away, so that the next call finds its own as the first in flyLabels.
    restoreLabels();
    return below;
  };
  const { y } = bar.m_grp_Content.toStage({ x: 0, y: 10 });
  // The first height puts the top of the foe's figure on the line of the leader's name, the second
  // far above it. In the open the number takes its usual place, so the two distances have to
  // differ.
  expect(belowHead(600 + y - drawnTop(foe.entity.transform!))).not.toBe(belowHead(200));
});

test('in the city all names and titles show, also where they touch', () => {
  battlefield.kind = kinds.city;
  // The three stand at the same x and up to 80 pixels apart, so names and titles overlap. The six
  // values are three names and three titles, all fully shown.
  const bars = [20, 0, 80].map((y) => {
    const leader = addFighter({ group: EGroup.main });
    const bar = hang<NameBarMain>(leader, CNameRender.main);
    stage.add(leader.entity.transform!).y = y;
    bar.m_txt_Name.text = 'Ember Knight';
    return Object.assign(bar, { isOwn: y === 0, hasTitle: true });
  });
  thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
  expect(bars.flatMap((bar) => [bar.m_grp_Content.alpha, bar.m_grp_Medal.alpha])).toEqual(Array(6).fill(1));
});

test('where friends stand together in the city, each name and title has a place of its own', () => {
  battlefield.kind = kinds.city;
  const bars = [0, 10, 15].map((x) => {
    const leader = addFighter({ group: EGroup.enemy });
    const bar = hang<NameBarMain>(leader, CNameRender.main);
    stage.add(leader.entity.transform!).moveTo(300 + x, 600);
    return Object.assign(bar, { m_exInfo: { name: 'Ember Knight' } });
  });
  // One run may lift a name to where the next run finds it in the way of another. The 300 ms let
  // each lift of 250 ms end before the places are looked at again.
  for (let i = 0; i < 3; i++) {
    for (const bar of bars) bar.hasTitle = true;
    thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
    clock.advance(300);
  }
  const lines = bars.flatMap((bar) => [bar.m_grp_Content, bar.m_grp_Medal]);
  const heights = lines.map((line) => line.toStage({ x: 0, y: 0 }).y).sort((a, b) => a - b);
  // Six lines, sorted by height, must leave more than 20 pixels between neighbours.
  for (let i = 1; i < heights.length; i++) expect(heights[i] - heights[i - 1]).toBeGreaterThan(20);
});

test('whoever comes near, the name of the own leader stays over his head', () => {
  battlefield.kind = kinds.duel;
  const [own, rival] = [EGroup.main, EGroup.enemy].map((group) => addFighter({ group }));
  const bar = hang<NameBarMain>(own, CNameRender.main);
  hang<NameBarMain>(rival, CNameRender.main);
  stage.add(own.entity.transform!).moveTo(300, 600);
  stage.add(rival.entity.transform!);
  const { m_grp_Content: name } = bar;
  const places = [200, 500, 560, 670].map((rivalY) => {
    rival.entity.transform!.moveTo(300, rivalY);
    // Set again in each round, since thinOutNames can fill a bar anew and would then undo both.
    bar.isOwn = true;
    bar.m_txt_Name.text = 'Ember Knight';
    thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
    return [name.alpha, name.toStage({ x: 0, y: 0 }).y];
  });
  // Alpha and height are compared as one text, so a single entry means that the name did not move
  // or fade in any of the four places.
  expect(new Set(places.map(String)).size).toBe(1);
  expect(places[0][0]).toBe(1);
});

test.each<[kind: keyof typeof kinds, above: number, alpha: number]>([
  ['boss', 70, 0],
  ['boss', 110, 1],
  ['boss', -200, 1],
  ['city', 70, 1],
])('in a fight of the kind "%s" a name %i px over that of the player: %i', (kind, above, alpha) => {
  battlefield.kind = kinds[kind];
  const hero = createNewEnemy({ 1: 5, 2: 1 });
  // The real flag is set here, so every refill finds the second leader to be the player and his
  // name keeps its place.
  hero.isSelf = true;
  const [{ m_grp_Content: name }] = [
    addFighter({ group: EGroup.other }),
    addFighter({ group: EGroup.main, hero }),
  ].map((leader, place) => {
    stage.add(leader.entity.transform!).moveTo(300, 600 - (place === 0 ? above : 0));
    const bar = hang<NameBarMain>(leader, CNameRender.main);
    bar.m_txt_Name.text = 'Ember Knight';
    return bar;
  });
  thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
  expect(name.alpha).toBe(alpha);
});

test('wherever the leaders of a duel stand, both names show, apart from each other', () => {
  battlefield.kind = kinds.duel;
  const [own, rival] = [EGroup.main, EGroup.enemy].map((group) => {
    const leader = addFighter({ group });
    stage.add(leader.entity.transform!).moveTo(300, 600);
    return { ...leader, bar: Object.assign(hang<NameBarMain>(leader, CNameRender.main), { isBrief: true }) };
  });
  // No time passes within the loop, so the names have to stand apart right after the call. At 0
  // both leaders are on the same spot.
  for (const away of [0, 40, 90, 200]) {
    rival.entity.transform!.y = 600 - away;
    own.bar.isOwn = true;
    for (const { bar } of [own, rival]) bar.m_txt_Name.text = 'Ember Knight';
    thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
    const [below, above] = [own, rival].map(({ bar }) => bar.m_grp_Content);
    expect([below.alpha, above.alpha]).toEqual([1, 1]);
    expect(below.toStage({ x: 0, y: 0 }).y - above.toStage({ x: 0, y: 0 }).y).toBeGreaterThan(20);
  }
});

test("the player's name stands alone in a fight, from the first moment on, and in the city with his guild", () => {
  const hero = createNewEnemy({ 1: 5, 2: 1 });
  hero.isSelf = true;
  vi.spyOn(Game.getEntity('guildEntity'), 'getName').mockReturnValue('Sparks');
  const { m_txt_Name } = hang<NameBarMain>(addFighter({ group: EGroup.main, hero }), CNameRender.main);
  const hasGuild = (): boolean => m_txt_Name.text.includes('Sparks');
  const hasGuildIn = (kind: FightKind): boolean => {
    battlefield.kind = kind;
    thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
    return hasGuild();
  };
  // The first fill already leaves the guild out, before any run of thinOutNames. In the city that
  // run has to take isBrief back, and in the field the guild goes again.
  expect(hasGuild()).toBe(false);
  expect([kinds.city, kinds.field].map(hasGuildIn)).toEqual([true, false]);
});

test('in a crowd that fights leaders show their mere names, and in the city all the rest as well', () => {
  const hero = () => createNewEnemy({ 1: 5, 2: 1 }, [30, 0, '风行', 0, 0, 0, 0, 0, 0, 0, [500, 9, 1]]);
  // 300 pixels apart, so the names have room and only the size of the crowd shortens them. Each
  // leader gets a record of his own.
  const crowd = [0, 300, 600].map((x) => addFighter({ group: EGroup.other, hero: hero(), x }));
  const { m_txt_Name: name, m_grp_Noble: badge } = crowd.map((one) =>
    hang<NameBarMain>(one, CNameRender.main),
  )[0];
  const seen = (): unknown[] => {
    thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender));
    return [name.text, badge.parent !== null];
  };
  expect(seen()).toEqual(['风行', false]);
  battlefield.kind = kinds.city;
  expect(seen()).toEqual(['风行', true]);
});

test('in the city signs stay on the screen and rise over names', () => {
  battlefield.kind = kinds.city;
  const [own, other] = [
    { x: 300, y: 400 },
    { x: 330, y: 380 },
  ].map(({ x, y }) => {
    const leader = addFighter({ group: EGroup.other });
    const bar = hang<NameBarMain>(leader, CNameRender.main);
    stage.add(leader.entity.transform!).moveTo(x, y);
    bar.m_exInfo = { name: 'Ember Knight' };
    return bar;
  });
  const { x, y } = own.m_grp_Content.toStage({ x: own.m_grp_Content.width / 2, y: 10 });
  const line = (): Label => Object.assign(new Label('Guild Master'), { anchorX: 0.5 });
  const lines = [line(), line()];
  const signs = lines.map((text, place) => {
    const sprite = stage.add(new StageNode());
    // The first sign begins 10 pixels above the middle of a name and has to rise. The second
    // stands 5 pixels from the left edge, where half of its centred line would be cut off.
    sprite.moveTo(place === 0 ? x : 5, place === 0 ? y - 10 : 900);
    sprite.add(text);
    return new Sign(sprite, [text]);
  });
  // 40 frames of 16 ms are 640 ms, in which a sign can rise by up to 256 pixels at 0.4 a
  // millisecond.
  for (let i = 0; i < 40; i++) {
    clock.step(16);
    own.isOwn = true;
    for (const sign of signs) sign.follow();
    thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender), signs);
  }
  const [over, inside] = lines.map((text) => text.toStage({ x: 0, y: text.height }));
  expect(over.y).toBeLessThan(other.m_grp_Content.toStage({ x: 0, y: 0 }).y + 2);
  expect(inside.x).toBeGreaterThan(0);

  // Whoever has left takes it along, and no half of it stays.
  signs[1].sprite.x = -10;
  // Sign checks the place before it is pushed inwards, so at -10 the whole line is hidden,
  // although a push could still have brought it onto the screen.
  signs[1].follow();
  expect(lines.map(({ visible }) => visible)).toEqual([true, false]);

  // Somebody near the top of the screen keeps his sign below the icons.
  for (const bar of [own, other]) bar.parent!.y -= 60;
  signs[0].sprite.y -= 60;
  for (let i = 0; i < 40; i++) {
    clock.step(16);
    signs[0].follow();
    thinOutNames(World.instance.findEntitiesByCompType(CpType.NameRender), signs);
  }
  // So near to the top the sign moves to the feet, and even its upper edge must lie below the
  // header.
  expect(lines[0].toStage({ x: 0, y: 0 }).y).toBeGreaterThan(kinds.city.screen.header);
  for (const { sprite } of signs) sprite.destroy();
});

test.each([
  [-90, 20],
  [90, 20],
  [0, 100],
])('what a hero suffers stands nearer to him than to a fellow at %i, %i', (right, down) => {
  const [own, fellow, foe] = [EGroup.main, EGroup.friend, EGroup.enemy].map((group) => addFighter({ group }));
  // The foe gets neither a bar nor a place on the stage, for he is needed only as the one who
  // strikes.
  hang<NameBarMain>(own, CNameRender.main);
  hang<NameBarBase>(fellow, CNameRender.other);
  const [at, beside] = [own, fellow].map(({ entity }) => stage.add(entity.transform!));
  at.moveTo(300, 600);
  beside.moveTo(300 + right, 600 + down);
  clock.advance(200);
  const data = HurtData.get();
  Object.assign(data, { fromRole: foe.role, targetRole: own.role, hp: -5 });
  // Three blows at once make the numbers take different places, so that more than the best one is
  // tested.
  for (let hit = 0; hit < 3; hit++) showHurt(data);
  // Takes a body as a box 50 wide and 90 high whose middle is 45 below the point of its node, and
  // gives 0 inside. A number 60 pixels to the side at that height is 60 - 25 = 35 away.
  const way = ({ x, y }: Point, to: StageNode): number =>
    Math.max(0, Math.abs(x - to.x) - 25, Math.abs(y - to.y - 45) - 45);
  for (const number of flyLabels.values()) expect(way(number, at)).toBeLessThanOrEqual(way(number, beside));
  // Given back only after the last blow, since all three use the same data.
  HurtData.restore(data);
  restoreLabels();
});
