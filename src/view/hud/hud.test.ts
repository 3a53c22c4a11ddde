/*
 * Runs the menus around the field against real layouts, with bare models in place of the game's
 * own. A test sends screen infos through `show` or values through `setOne`, moves the clock by
 * hand where something takes time, and then reads the nodes. The app, the model map and the
 * current menu are shared by all tests, so `beforeEach` empties the scenes and models before it
 * builds a new menu.
 */
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { Box } from '../../platform/controls/Box';
import { classes } from '../../platform/layout/ClassRegistry';
import { scenes } from '../../platform/screen/scenes';
import type { StageNode } from '../../platform/node/StageNode';
import { App } from '../../core/app/App';
import { Game } from '../../core/app/Game';
import { Model } from '../../core/model/Model';
import { Scene } from '../../core/screen/Scene';
import { CommonState } from '../../defs/consts/states';
import { ClientStateType } from '../../defs/enums/app';
import { prop_CopyEntity } from '../../defs/models/copyEntity';
import { prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import type { ModelName } from '../../defs/models/tables';
import { prop_PointEntity as dot } from '../../defs/models/pointEntity';
import { prop_TaskEntity } from '../../defs/models/taskEntity';
import { LinkMainId } from '../../defs/screens/links';
import { screens } from '../../defs/screens/screens';
import { c_task_uiLink } from '../../defs/tables/columns';
import { setLangTexts } from '../../defs/util/lang';
import { BattleMgr } from '../../battle/BattleMgr';
import { WordBubble } from '../../widgets/banner/WordBubble';
import { useLayouts } from '../../widgets/testing/useLayouts';
import { useTables } from '../../rules/testing/useTables';
import * as hudClasses from './classes';
import { FightBottomMenu } from './FightBottomMenu';
import { FightLeftMenu } from './FightLeftMenu';
import { FightRightMenu } from './FightRightMenu';
import { FightTopMenu } from './FightTopMenu';
import { inField } from '../../widgets/controls/followScreens';
import { showWhile } from './following';
import { GameMenu } from './GameMenu';
import { MidItem } from './MidItem';

const app = new App();
/**
 * Models by name, so that a menu and the test that feeds it hold the same object.
 */
const models = new Map<string, Model>();

class Quiet extends Model {}

/** The model of a name, which only tells what a test gives it. */
function model(name: ModelName): Model {
  // Made at the first request, by the menu or by the test, whichever comes first.
  let one = models.get(name);
  if (!one) {
    one = new Quiet();
    one.name = name;
    models.set(name, one);
  }
  return one;
}

let menu: GameMenu;

/**
 * `checkOpen` gives this one answer for whatever feature a menu asks about.
 */
const unlock = (isOpen: boolean): void =>
  void Object.assign(model('userEntity'), { checkOpen: () => ({ isOpen }) });

beforeAll(() => {
  useLayouts();
  useTables({});
  setLangTexts({ 7: 'Bag', 3: 'Role', 9: 'Sure?' });
  for (const [name, type] of Object.entries(hudClasses)) {
    if (!classes.get(`runtime.${name}`)) classes.add(`runtime.${name}`, type);
  }
});

beforeEach(() => {
  scenes.destroyChildren();
  // Has to precede `unlock`, which puts `checkOpen` on the user model that this would throw away.
  models.clear();
  app.clientState = ClientStateType.cst_inGame;
  // Must be in place before the menu is built, or its parts would look for the game's own models.
  vi.spyOn(Game, 'getEntity').mockImplementation((name) => model(name) as never);
  unlock(false);
  menu = scenes.add(new GameMenu());
  clock.advance(400);
});

const show = (info: object): void => scenes.emit(Scene.ShowView, info);
/**
 * A copy from the time of loading, so screens shown later cannot replace its entries.
 */
const field = { ...Scene.topViewInfo };

/**
 * The names come in the order of the menu's children, and the expected lists must keep that order.
 */
const shownParts = (): string[] =>
  menu.children.filter((part) => part.visible).map((part) => part.constructor.name);

/** All nodes in and under one. */
const all = (node: StageNode): StageNode[] => [node, ...node.children.flatMap(all)];
/**
 * The cast hides a miss: a wrong name gives undefined and fails only where the node is used.
 */
const member = <T extends StageNode>(name: string): T => all(menu).find((node) => node.member === name) as T;
const named = (name: string): StageNode => all(menu).find((node) => node.name === name)!;

/**
 * A tab counts as open when its second child shows; with no such tab the result is undefined.
 */
const openTab = (): string | undefined =>
  ['Fight', 'Role', 'Partner', 'Make', 'Promote', 'Bag', 'Shop'].find(
    (tab) => named(tab).children[1].visible,
  );

test.each<[string, object, string[], string | undefined]>([
  ['the field', field, ['UserMenu', 'MainMenu'], 'Fight'],
  ['the city', { ...field, city: true }, ['UserMenu', 'MainMenu'], undefined],
  ['the bag', screens.Bag.info, ['MainMenu', 'TitleMenu'], 'Bag'],
  ['the heroes', screens.RoleMain.info, ['MainMenu', 'HeroMenu', 'TitleMenu'], 'Role'],
  ['pets', screens.PetMain.info, ['HeroMenu', 'TitleMenu'], undefined],
  ['the arena', screens.ArenaMain.info, ['TitleMenu'], undefined],
])('around %s', (_name, info, parts, tab) => {
  // Another screen goes first, so that each case has to change the menu and cannot pass on what
  // was there before.
  show(screens.GuildWarMain.info);
  show(info);
  expect(shownParts()).toEqual(parts);
  // The tabs are compared only where the main menu shows, as elsewhere they cannot be seen.
  if (parts.includes('MainMenu')) expect(openTab()).toBe(tab);
});

test('fights with bosses have no header', () => {
  // Holds for a single read, which the visibility rule of UserMenu uses up; the header of the
  // field would otherwise show it.
  vi.spyOn(BattleMgr, 'isBossBattle', 'get').mockReturnValueOnce(true);
  show({ ...field, notNormalBattle: true });
  expect(shownParts()).toEqual(['MainMenu']);
});

test('a title that comes later stays until then; the way back may ask first', () => {
  const back = vi.spyOn(Scene, 'backView').mockImplementation(() => {});
  const ask = vi.spyOn(app, 'error').mockImplementation(() => {});
  show(screens.Bag.info);
  // This screen brings no title, so TitleMenu leaves the old one standing until somebody sets
  // another.
  show(screens.AngelAndDevil.info);
  const title = member<StageNode & { text: string }>('m_txt_Title');
  expect(title.text).toBe('Bag');
  menu.updateTitleMenuTitle('Angels');
  expect(title.text).toBe('Angels');
  menu.updateTitleMenuTips(9);
  // The click goes to the parent with the button as its target, the way a tap on the button
  // arrives there.
  const press = (): void => named('Back').parent!.emit('click', { target: named('Back') });
  press();
  // TitleMenu hands over its callback and target separately, so the test has to join them again
  // with `call`.
  const { cb, target } = ask.mock.calls[0][0] as { cb: (answer: string) => void; target: object };
  cb.call(target, 'cancel');
  expect(back).not.toHaveBeenCalled();
  cb.call(target, 'yes');
  // The yes has cleared the question, so this second press goes back at once: two ways back in
  // all, but one question.
  press();
  expect([back.mock.calls, ask.mock.calls.length]).toEqual([[[false], [false]], 1]);
});

test('buttons hear each time that the player comes to the field, the first time too', () => {
  const buttons = scenes.add(new Box());
  const comes = vi.fn();
  showWhile(buttons, inField, comes);
  // The second field in a row adds nothing, because the menu is still seen. The bag ends that, and
  // the next field counts again.
  const heard = [field, field, screens.Bag.info, field].map((info) => {
    show(info);
    return comes.mock.calls.length;
  });
  expect(heard).toEqual([1, 1, 1, 2]);
});

test('a nearly full bag is told once, but not in the bag itself', () => {
  const bubbles = (): boolean[] =>
    all(menu)
      .filter((node) => node instanceof WordBubble)
      .map((bubble) => bubble.visible);
  // The bubble comes at 20 free places. At 19 no second one joins it, at 21 it goes, and at 20 it
  // may come anew.
  const seen = [21, 20, 19, 21, 20].map((room) => {
    model('equipEntity').setOne(2001, room);
    return bubbles().length;
  });
  expect(seen).toEqual([0, 1, 1, 0, 1]);
  // Inside the bag the bubble is hidden but kept, so it shows again on the next screen.
  show(screens.Bag.info);
  expect(bubbles()).toEqual([false]);
  show(screens.RoleMain.info);
  expect(bubbles()).toEqual([true]);
});

test('activities stand eight in a row; folded, only some stay and the rest leave one dot', () => {
  const grid = scenes.add(new FightTopMenu());
  // The sort falls from 20 to 4, so the last icon, i16, must end up in the first cell. Icons i10
  // to i16 are the seven that stay when folded.
  const icons = Array.from({ length: 17 }, (_, i) => ({
    icon: `i${i}`,
    sort: 20 - i,
    isPersistIcon: i > 9,
    isShowRed: i === 0,
  }));
  model('activityEntity').setOne(1009, icons);
  const cells = (): readonly MidItem[] => grid.m_grp_Items.children as readonly MidItem[];
  // The list alone draws nothing; the cells appear once the dots have come too.
  expect(cells()).toEqual([]);
  model('pointEntity').setOne(dot.rd_fightTopActList, { i3: true });
  // Columns are 73 apart and rows 80. Cell 7 ends the first row at 39 + 7 * 73 = 550, cell 8
  // begins the second, and cell 16 stands in the third, one column in.
  expect([0, 7, 8, 16].map((i) => [cells()[i].x, cells()[i].y])).toEqual([
    [39, 35],
    [550, 35],
    [39, 115],
    [112, 195],
  ]);
  expect(cells()[0].dataSource?.icon).toBe('i16');
  grid.onClickShrink();
  clock.advance(600);
  // Both i0 and i3 have a red mark and are folded away, yet the button carries a single dot for
  // them.
  expect([cells().filter((cell) => cell.visible).length, grid.m_img_Shrink.children.length]).toEqual([7, 1]);
  grid.onClickShrink();
  clock.advance(600);
  // Opacity is checked as well, since a cell that is visible but still faded would not be fully
  // back.
  expect(cells().every((cell) => cell.visible && cell.alpha === 1)).toBe(true);
  expect(grid.m_img_Shrink.children[0].visible).toBe(false);
});

// The last column holds the expected rise of the left and the right side. One free row of
// activities is worth 80, which the right side loses to a button above the others.
test.each([
  ['one row', 8, false, false, [80, 80]],
  ['one row, and a button above the others at the right', 8, true, false, [80, 0]],
  ['two rows', 9, false, false, [0, 0]],
  ['one row, while the world boss may bring another', 8, false, true, [0, 0]],
])('the columns begin level below the activities: %s', (_, count, isTopTaken, hasWorldBoss, rises) => {
  unlock(hasWorldBoss);
  const right = scenes.add(new FightRightMenu());
  const left = scenes.add(new FightLeftMenu());
  scenes.add(new FightTopMenu());
  // Eight icons just fill one row, and the ninth opens the second.
  const icons = Array.from({ length: count }, (_, sort) => ({ icon: `i${sort}`, sort }));
  model('activityEntity').setOne(1009, icons);
  model('pointEntity').setOne(dot.rd_fightTopActList, {});
  right.m_img_Save.visible = isTopTaken;
  right.cp_fightRightMenu = { email: true } as typeof right.cp_fightRightMenu;
  // Adding 0 turns -0 into 0, which `toEqual` would otherwise tell apart.
  expect([-left.y, -right.y].map((rise) => rise + 0)).toEqual(rises);
});

test('the button of the mage goes when she joins, and stays away at later news of her stage', () => {
  let hasJoined = false;
  const heroes = Object.assign(model('heroManagerEntity'), { hasHeroByJob: () => hasJoined });
  const bottom = scenes.add(new FightBottomMenu());
  const reachStage = (): void =>
    model('copyEntity').setOne(prop_CopyEntity.cp_normal_alice, { isShow: true, showAlice: true });
  const join = (): void => {
    // Set before the news goes out, because the menu may ask `hasHeroByJob` while it handles the
    // hero list.
    hasJoined = true;
    heroes.setOne(prop_HeroManagerEntity.cp_heroList, { heroList: [] });
  };
  // The third step repeats the first with the same value, but now that she has joined it must not
  // bring the button back.
  const shows = [reachStage, join, reachStage].map((happen) => {
    happen();
    return bottom.m_grp_Alice.visible;
  });
  expect(shows).toEqual([true, false, false]);
});

// The button takes taps once the streak reaches 2 of 2. Circle and arrow also need a current task
// that links to the boss.
test('the way to the boss is marked while his button takes taps', () => {
  const bottom = scenes.add(new FightBottomMenu());
  const stageAt = (streak: number): object => ({
    allPass: false,
    winProgress: [streak, 2],
    curCopyId: 100_004,
  });
  const taskTo = (link: number): object => {
    const curTask = { taskId: 1, value: 1, targetValue: 9, rewardState: CommonState.reward_cannot };
    return { entrustId: 0, hasApprove: true, curTask: { ...curTask, taskInfo: { [c_task_uiLink]: [link] } } };
  };
  // Stage and task news alternate, so the marks must follow from both values, whichever came last.
  const marks = [
    ['copyEntity', prop_CopyEntity.cp_normal_process, stageAt(1)],
    ['taskEntity', prop_TaskEntity.cp_urgentTaskList, taskTo(LinkMainId.RootFightAndResetBoss)],
    ['copyEntity', prop_CopyEntity.cp_normal_process, stageAt(2)],
    ['taskEntity', prop_TaskEntity.cp_urgentTaskList, taskTo(LinkMainId.RoleSkill)],
    ['taskEntity', prop_TaskEntity.cp_urgentTaskList, taskTo(LinkMainId.RootFightAndResetBoss)],
    ['copyEntity', prop_CopyEntity.cp_normal_process, stageAt(0)],
  ] as const;
  const seen = marks.map(([name, key, value]) => {
    model(name).setOne(key, value);
    return [bottom.m_img_TouchBoss.mouseEnabled, bottom.m_img_Circle.visible, bottom.m_img_Arrow.visible];
  });
  // The fourth row keeps the button but drops the marks, as the task now leads elsewhere; the last
  // loses everything with the streak.
  expect(seen).toEqual([
    [false, false, false],
    [false, false, false],
    [true, true, true],
    [true, false, false],
    [true, true, true],
    [false, false, false],
  ]);
});
