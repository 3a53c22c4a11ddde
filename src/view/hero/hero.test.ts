/*
 * Checks the hero pages against a game with small tables, from the text of a skill to the timing
 * of the mage's story. The command queue and the clock are moved by hand: serve empties the queue
 * and lets 20 ms pass, so data reaches a page when a test wants it. Pages are added to the real
 * scenes and destroyed again, because the clock and the scenes are shared between tests.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { viewer } from '../../platform/clock/viewer';
import { pointer } from '../../platform/input/Pointer';
import { dialogs } from '../../platform/screen/dialogs';
import { scenes } from '../../platform/screen/scenes';
import { classes } from '../../platform/layout/ClassRegistry';
import { Game } from '../../core/app/Game';
import { uncover } from '../../core/base/renewal';
import { cmdDispather } from '../../core/model/CmdDispatcher';
import { Scene } from '../../core/screen/Scene';
import { GameEvent } from '../../defs/enums/app';
import { heroEquipIndexKey } from '../../defs/enums/equipment';
import { getItemById } from '../../defs/tables/access';
import { cfg_t_skill } from '../../defs/tables/columns';
import { setLangTexts } from '../../defs/util/lang';
import { useGame } from '../../model/testing/useGame';
import { useLayouts } from '../../widgets/testing/useLayouts';
import { useTables } from '../../rules/testing/useTables';
import { EquipChoose } from '../equip/EquipChoose';
import { GuideMgr } from '../guide/GuideMgr';
import { GameMenu } from '../hud/GameMenu';
import { HeroItem } from '../hud/HeroItem';
import { RoleMain } from './RoleMain';
import { RoleProperty } from './RoleProperty';
import { RoleSkill } from './RoleSkill';
import { skillText } from './skillText';
import { UnlockAlice } from './UnlockAlice';
import { UnlockJob } from './UnlockJob';

const [LASTING, PERCENT] = [72, 22];

beforeAll(() => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  useLayouts();
  classes.add('runtime.HeroItem', HeroItem);
});

beforeEach(() => {
  // The patterns hold nothing but places for values, so the expected texts below are bare numbers
  // joined by slashes.
  setLangTexts({ 1: '%s', 2: '%s/%s', 3: '%s/%s/%s', 3154: '%s %s %s %s' });
  useTables({
    t_buff: {
      5: { propertyID: PERCENT, baseValue1: 1500, linerScale: 100 },
      [LASTING]: { propertyID: 1, baseValue1: 3000, linerScale: 0 },
    },
    t_hero: { 1: { job: 1, skillIds: [] }, 2: { job: 2, skillIds: [] } },
    t_skill: {
      1: { desc: 2, cd: 700, damage: -14_000, damageScaleA: -140 },
      2: { desc: 2, cd: 1600, buffID: '5,6' },
      3: { desc: 1, cd: 100, buffID: `${LASTING}` },
      9999: { desc: 3, cd: 0, damage: -1000, damageScaleA: -20, damageScaleB: -6, damageScaleC: -20 },
    },
  });
});

// The texts show a hundredth of the table's values: at level 101 the first skill has 14,000 + 100
// × 140 = 28,000, which reads 280, and its cd of 700 reads 7. The buff at level 6 has 1,500 + 5 ×
// 100 = 2,000, which reads 20.
test.each([
  ['damage', 1, 1, '140/7'],
  ['damage of a higher level', 1, 101, '280/7'],
  ['a buff, and one that is unknown', 2, 6, '20/16'],
  ['a buff that lasts for ever', 3, 1, '30'],
  ['the finger of the player', 9999, 11, '12/86/0'],
])('the text of a skill tells its numbers: %s', (_, id, level, text) => {
  expect(skillText(getItemById(cfg_t_skill, id)!, level)).toBe(text);
});

test("a magister's buff is worth more than before, like his damage", () => {
  const buff = getItemById(cfg_t_skill, 2)!;
  // Level 200 adds 199 steps of 100 to 1,500 and reads 214; a third argument of 201 adds 200 steps
  // and reads 215, so the count goes on without a gap.
  expect([skillText(buff, 200), skillText(buff, 1, 201)]).toEqual(['214/16', '215/16']);
});

const serve = (): void => {
  while (cmdDispather.length > 0) cmdDispather.update();
  clock.advance(20);
};

test('a page shows the hero who is selected, and only the hub returns to the first one', () => {
  useGame();
  const heroes = Game.getEntity('heroManagerEntity');
  heroes.init({}, [
    { 1: 7, 3: 1, 13: [0, 100] },
    { 1: 8, 3: 2, 13: [0, 200] },
  ]);
  Scene.gameMenu = scenes.add(new GameMenu());
  const hub = scenes.add(new RoleMain());
  const page = scenes.add(new RoleProperty());
  page.onOpened({ retainHero: true });
  // Selected after both pages are there, so the page must follow: 200 is the value of the second
  // hero, 100 that of the first.
  heroes.selectedIndex = 1;
  serve();
  expect(page.m_div_Prop1.innerHTML).toBe('200 0 0 0');
  page.destroy();
  serve();
  expect(heroes.selectedIndex).toBe(1);
  hub.destroy();
  serve();
  expect(heroes.selectedIndex).toBe(0);
});

test('the circle around a slot goes when a dialog above has closed, also when the equipment is the same', () => {
  useGame();
  Game.getEntity('heroManagerEntity').init({}, [{ 1: 7, 3: 1, 13: [0, 100] }]);
  const page = scenes.add(new RoleMain());
  page.onOpened({ tipPart: heroEquipIndexKey.ring1 });
  serve();
  const before = page.m_img_Tip.visible;
  // Nothing changes the equipment in between, so the refresh itself has to hide the circle.
  uncover(() => page.onRefresh());
  serve();
  expect([before, page.m_img_Tip.visible]).toEqual([true, false]);
  page.destroy();
});

test('a guide hears of taps on the equipment, not of those on the crystals', () => {
  useGame();
  const page = new RoleMain();
  const heard = vi.fn();
  Game.instance.on(GameEvent.evt_guideClickResp, heard);
  scenes.add(page);
  // The calls add up: still 0 after the crystals, 1 after the equipment.
  const counts = [page.m_grp_Crystal, page.m_grp_Equip].map((box) => {
    box.emit('click', { target: box, current: box });
    return heard.mock.calls.length;
  });
  expect(counts).toEqual([0, 1]);
  page.destroy();
});

test.each([
  ['the next hero', () => scenes.add(new UnlockJob())],
  ['pieces to wear', () => dialogs.show(new EquipChoose(), false, heroEquipIndexKey.weapon)],
])('with long frames, too, a guide waits for the data of a screen: %s', (_what, open) => {
  // Screens of earlier tests may still be about to tell.
  clock.advance(200);
  useGame();
  Game.getEntity('heroManagerEntity').init({}, [{ 1: 7, 3: 1 }]);
  const heard = vi.fn();
  Game.instance.on(GameEvent.evt_viewReady, heard);
  open();
  // One long frame passes while the data still waits in the queue; a screen that told of itself on
  // a timer alone would be heard here.
  clock.step(400);
  const early = heard.mock.calls.length;
  serve();
  clock.step(400);
  dialogs.closeAll();
  scenes.destroyChildren();
  expect([early, heard.mock.calls.length]).toEqual([0, 1]);
});

test.each([
  ['stays idle', false, 1],
  ['leaves', true, 0],
])('after a guide into the skills, a player who %s is led back so often', (_, leaves, times) => {
  useGame();
  GuideMgr.__init__();
  const guider = GuideMgr.instance!;
  const start = vi.spyOn(guider, 'start').mockReturnValue();
  vi.spyOn(GuideMgr, 'needGuide', 'get').mockReturnValue(true);
  // The flag is up just while the page is added, as if a guide had led there; its end is told
  // afterwards.
  guider.m_inGuide = true;
  const page = scenes.add(new RoleSkill());
  guider.m_inGuide = false;
  guider.emit(GuideMgr.evt_guideDone);
  if (leaves) page.destroy();
  for (let ms = 0; ms < 5000; ms += 20) clock.advance(20);
  expect(start).toHaveBeenCalledTimes(times);
  page.destroy();
});

test('the story of the mage waits for a player who does not see the page, and ends once', () => {
  useGame();
  vi.spyOn(Scene, 'backView').mockReturnValue();
  const story = scenes.add(new UnlockAlice());
  story.onOpened();
  const look = (): [shown: boolean, left: string | undefined] => [
    story.m_grp_Box1.visible,
    /\d/.exec(story.m_btn_Sure1.label)?.[0],
  ];
  clock.advance(4500);
  viewer.seesPage = false;
  clock.advance(60_000);
  viewer.seesPage = true;
  clock.step(900);
  // Half a second was left when the player looked away. It does not run out meanwhile: the chapter
  // stands and its time begins again at 5.
  const back = look();
  clock.advance(4500);
  const later = look();
  clock.advance(600);
  const next = story.m_grp_Box2.visible;
  expect([back, later, next]).toEqual([[true, '5'], [true, '1'], true]);
  // Whoever taps at once when he is back reads on with the whole time.
  viewer.seesPage = false;
  clock.advance(60_000);
  viewer.seesPage = true;
  story.onClickSure2();
  // The tap led to the third chapter, which again shows its time on the first button; after 4.9 of
  // 5 seconds it reads 1.
  clock.advance(4900);
  expect(look()).toEqual([true, '1']);
  // Long enough for the rest: chapters 4 and 5 take five seconds each and the fade one, and
  // backView must not be called again after that.
  clock.advance(20_000);
  expect(Scene.backView).toHaveBeenCalledTimes(1);
  story.destroy();
});

test('a tap that was aimed at what the story has just left does not end her next line', () => {
  useGame();
  const story = scenes.add(new UnlockAlice());
  story.onOpened();
  // At 5,100 ms she has just begun to speak, and a tap changes nothing; the one half a second
  // later ends her line.
  const speaks = [5100, 500].map((ms) => {
    clock.advance(ms);
    pointer.press(320, 400);
    pointer.release(320, 400);
    return story.m_grp_Box2.visible;
  });
  story.destroy();
  expect(speaks).toEqual([true, false]);
});

test('a guide that waits for a tap on the story goes on when the story does so by itself', () => {
  useGame();
  const story = scenes.add(new UnlockAlice());
  const heard = vi.fn();
  Game.instance.on(GameEvent.evt_guideClickResp, heard);
  story.onOpened({ openState: 6 });
  // The first 4,900 ms are short of the five seconds, the next 200 pass them; the event comes
  // without a tap.
  const calls = [4900, 200].map((ms) => {
    clock.advance(ms);
    return heard.mock.calls.length;
  });
  story.destroy();
  expect(calls).toEqual([0, 1]);
});
