/*
 * Checks where links lead, when they are refused and what the caller learns of it. Before each
 * test a new LinkMgr registers the real link table, while models, dialogs and screen loading are
 * replaced by stubs. The stubs record opened screens and messages in shared variables, and other
 * variables steer what the models answer. A test therefore sets its state, calls navigate and
 * compares the records.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../../platform/clock/Clock';
import { pointer } from '../../platform/input/Pointer';
import { dialogs } from '../../platform/screen/dialogs';
import { BaseMap } from '../../core/base/BaseMap';
import { Game } from '../../core/app/Game';
import { type OpenParams, Scene } from '../../core/screen/Scene';
import { TimeActiveType } from '../../defs/enums/app';
import { LinkMainId as to } from '../../defs/screens/links';
import { screens } from '../../defs/screens/screens';
import { id_c_open as open } from '../../defs/tables/rowIds';
import { setLangTexts } from '../../defs/util/lang';
import { BattleMgr } from '../../battle/BattleMgr';
import { useTables } from '../../rules/testing/useTables';
import { LinkMgr } from './LinkMgr';
import { LINKS } from './linkTable';
import { openDiolog, openGuild, openView } from './openScreen';

let opened: [string | undefined, unknown][];
let tips: string[];
let closed: number;
let locked: number[];
/**
 * The model stubs read this and the variables below on each call, so a test can change them after
 * the setup has run.
 */
let openNow: number[];
let hasGuild: boolean;
let room: number;
let heroes: number[];
let links: LinkMgr;

const nameOf = (url: string): string | undefined =>
  Object.entries(screens).find(([, screen]) => screen.url === url)?.[0];

beforeEach(() => {
  opened = [];
  tips = [];
  closed = 0;
  locked = [];
  openNow = [];
  hasGuild = false;
  room = 20;
  heroes = [];
  // Each unlock row carries its own id as the requirement. The checkOpen stub finds it at
  // needs[0][1] and can thus lock a single feature by its id.
  useTables({
    c_open: Object.fromEntries(Object.values(open).map((id) => [id, { openRequired: [[1, id]] }])),
  });
  setLangTexts({ 1118: 'day %s', 2119: 'later', 11022: 'in battle', 1109: 'no activity' });
  Game.instance = {
    emit() {},
    on() {},
    msgBox: (text: string) => tips.push(text),
    error: ({ id }: { id: number }) => tips.push(`code ${id}`),
  } as unknown as Game;
  const models: Record<string, object> = {
    userEntity: {
      checkOpen: (needs: [number, number][]) => ({
        isOpen: !locked.includes(needs[0][1]),
        tips: `needs ${needs[0][1]}`,
      }),
    },
    timeEntity: { checkTimeLimitOpen: (kind: number) => ({ isOpen: openNow.includes(kind) }) },
    guildEntity: { get: () => hasGuild },
    equipEntity: { getEquipBagSurplusGrid: () => room },
    heroManagerEntity: { isHeroInBattle: (id: number) => heroes.includes(id), heroList: heroes },
    activityEntity: { getActivityByType: (type: number) => ({ id: type * 10, canOpen: () => type !== 4 }) },
  };
  // A model without a stub is an empty BaseMap, so looking it up does not fail.
  vi.spyOn(Game, 'getEntity').mockImplementation((name) => (models[name] ?? new BaseMap()) as never);
  vi.spyOn(dialogs, 'closeAll').mockImplementation(() => {
    closed++;
  });
  vi.spyOn(Scene, 'loadView').mockImplementation((url, _info, params) => {
    opened.push([nameOf(url), params]);
  });
  vi.spyOn(Scene, 'loadDialog').mockImplementation((url, _closeOther, params) => {
    opened.push([nameOf(url), params]);
  });
  // Built directly and not through __init__, which would keep one manager in the static field for
  // all tests.
  links = new LinkMgr();
  links.registerAll();
});

afterEach(() => void vi.restoreAllMocks());

test('a missing sub id is the first one; a place without a row is refused in silence', () => {
  const answers = [null, undefined, 0, 3].map((subId) => links.navigate(to.CopyEntrance, subId));
  expect(answers).toEqual([true, true, true, false]);
  expect(opened).toEqual(
    Array.from({ length: 3 }, () => ['CopyEntrance', { linkParam: undefined, subId: 0 }]),
  );
  // No message appears here, so the mark on the parameter and the false answer are the only signs
  // of the refusal.
  const param: OpenParams = {};
  expect([links.navigate(to.PoolLottery, 0, param), param.notAllow, tips]).toEqual([false, true, []]);
});

test.each([
  ['unlocking comes first', to.ForgeMain, 3, [open.enchant], `needs ${open.enchant}`],
  ['each page has its own lock', to.ForgeMain, 0, [open.enchant], 'ForgeMain'],
  ['other worlds have a day', to.BossWar, 3, [], 'day 3'],
  ['timed features have hours', to.Girl, 0, [], 'later'],
  ['a running boss fight', to.DevilField, 4, [], 'in battle'],
])('%s', (_name, mainId, subId, closedIds, answer) => {
  locked = closedIds;
  // The boss fight runs in all five cases, yet only the DevilField link is refused for it.
  vi.spyOn(BattleMgr, 'isCSGuildBoss', 'get').mockReturnValue(true);
  const param: OpenParams = {};
  const isDone = links.navigate(mainId, subId, param);
  // Messages and screens are joined into one list, so a link that did both, or neither, would
  // fail.
  expect([...tips, ...opened.map(([name]) => name)]).toEqual([answer]);
  // Only a link that leads somewhere closes the dialogs.
  expect([isDone, param.notAllow, closed]).toEqual(tips.length > 0 ? [false, true, 0] : [true, undefined, 1]);
});

test('the finger is covered where it has tapped a link, and not where one is followed later', () => {
  const cover = vi.spyOn(dialogs, 'coverFinger');
  pointer.press(320, 500);
  pointer.release(320, 500);
  links.navigate(to.StoreGold);
  // After these two seconds the tap no longer counts as fresh, and the second link must leave the
  // finger alone.
  clock.advance(2000);
  links.navigate(to.ArenaMain);
  expect(cover).toHaveBeenCalledTimes(1);
});

test('every link to a screen finds one', () => {
  // All timed features are open, so no link is refused for its hours.
  openNow = Object.values(TimeActiveType);
  // Openers are compared by identity, so links with an opener of their own are left out. The count
  // guards against a filter that finds next to nothing and passes unnoticed.
  const plain = LINKS.filter(([, , opener]) => [openView, openDiolog, openGuild].includes(opener));
  // Only the first sub id of each row is tried.
  const lost = plain.filter(([mainId, [subId]]) => !links.navigate(mainId, subId));
  expect([lost, opened.filter(([name]) => name === undefined), plain.length > 70]).toEqual([[], [], true]);
});

test('guild links hand over their parameter as it is, and lead to the list without a guild', () => {
  const param = { chapterId: 3 };
  // The loop assigns to the shared variable itself, which the guild stub reads at each navigate.
  for (hasGuild of [false, true]) links.navigate(to.GuildCopyDetail, 0, param);
  expect(opened).toEqual([
    ['GuildList', undefined],
    ['GuildCopyDetail', param],
  ]);
});

test.each([
  ['with the partner in the party', [2], 'CopyAbyss', 0],
  ['without her', [], 'PartnerMain', 4],
])('an entrust for a partner, %s', (_name, party, screen, subId) => {
  // With hero 2 in battle, entrust 2 leads to CopyAbyss at sub id 0; otherwise the fallback is
  // PartnerMain at 4.
  heroes = party;
  expect(links.navigate(to.Urgent, 2)).toBe(true);
  expect(opened).toEqual([[screen, { linkParam: undefined, subId }]]);
});

test('mail needs room in the bag', () => {
  // 20 free places are just enough and 19 are one short. The refused link still opens BagFull,
  // hence two screens for one success.
  const answers = [19, 20].map((free) => {
    room = free;
    return links.navigate(to.MailSystem);
  });
  expect([answers, opened.map(([name]) => name)]).toEqual([
    [false, true],
    ['BagFull', 'MailSystem'],
  ]);
});

test('an activity opens by its kind, when it runs and has a screen', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  // Kind 26 runs and hands over its id, 26 * 10 = 260. Kind 4 cannot open and gives the message.
  // Kind 9 runs but has no screen, so it only warns on the console.
  expect([26, 4, 9].map((kind) => links.navigate(to.Activity, 0, kind))).toEqual([true, false, false]);
  expect([opened, tips]).toEqual([[['AngelAndDevil', 260]], ['no activity']]);
});

test('a screen that is locked itself marks the parameter of the link', () => {
  // Replaces the recording stub with a screen that refuses. The mark makes the opener answer
  // false, and navigate then marks the parameter of the link.
  vi.spyOn(Scene, 'loadView').mockImplementation((_url, _info, params) => {
    (params as OpenParams).notAllow = true;
  });
  // Lets the link pass the check of hours, so that the refusal comes from the screen.
  openNow = [TimeActiveType.infiniteMaze];
  const param: OpenParams = {};
  expect([links.navigate(to.MazeMain, 0, param), param.notAllow]).toEqual([false, true]);
});
