import { onAnswer } from '../../core/model/answers';
import type { Command } from '../../defs/models/tables';
import { beforeEach, expect, test, vi } from 'vitest';
import { Game } from '../../core/app/Game';
import { presenters } from '../../core/app/presenters';
import { BaseMap } from '../../core/base/BaseMap';
import { Emitter } from '../../core/base/Emitter';
import { cmdDispather } from '../../core/model/CmdDispatcher';
import { doCmd, getEntityInfo } from '../../core/model/commands';
import { cmdID, prop_HeroManagerEntity as key } from '../../defs/models/heroManagerEntity';
import { setLangTexts } from '../../defs/util/lang';
import { useTables } from '../../rules/testing/useTables';
import { HeroManagerEntity } from './HeroManagerEntity';

let heroes: HeroManagerEntity;
let client: Emitter;
let sent: unknown[];
let tips: unknown[];
let told: [string, unknown][];
/**
 * Stands in for every other model. It calls all conditions met, so a hero can be refused only for
 * reasons that lie in the hero code itself.
 */
const player = Object.assign(new BaseMap(), { checkOpen: () => ({ isOpen: true }), getId: () => 1 });

/** A hero of a job at a place in the fight, with 1000 hit points. */
const record = (id: number, job: number, place = 0, attack = 0): Record<number, unknown> => ({
  1: id,
  3: job,
  13: [0, 1000, 0, attack],
  17: id * 100,
  26: place,
});
/**
 * The command serves as the event name and is also passed on as the first argument.
 */
const answer = (command: string, value: unknown): void => client.emit(command, command, value);
const names = () => told.map(([name]) => name);
const ids = () => heroes.heroList.map(({ id }) => id);

// The arrays and the model are made anew, and the shared dispatcher is emptied, so that nothing
// told in one test reaches the next.
beforeEach(() => {
  useTables({
    c_game: { 3: ['', '', '', '', '1'] },
    c_open: {
      1: { openRequired: [[2, 100_030]] },
      2: {
        openRequired: [
          [1, 100],
          [6, 3],
          [8, 2],
        ],
      },
      33: {},
    },
    t_hero: {
      1: { job: 1, skillIds: [1] },
      2: { job: 2, skillIds: [2] },
      3: { job: 3, skillIds: [3] },
      207: { job: 2, skillIds: [2] },
    },
    t_rebirth: { 3: { name: 'B' } },
    t_skill: { 71: {}, 73: {} },
  });
  // Only the texts that the tests compare are set; %s marks where the number or name goes in.
  setLangTexts({ 16: 'stage %s', 115: 'win', 116: 'rating %s', 117: 'level %s' });
  cmdDispather.off();
  sent = [];
  tips = [];
  presenters.gains = (gains) => tips.push(gains);
  told = [];
  // Keeps the first three arguments of a request: the command, its numbered parameters and the
  // name of the call.
  client = Object.assign(new Emitter(), {
    request: (...request: unknown[]) => sent.push(request.slice(0, 3)),
  });
  Game.instance = { client, msgBox: (text: string) => tips.push(text) } as unknown as Game;
  // Field 9 starts at 50; the test of pushes raises it to 120 to silence the gains.
  player.set(9, 50);
  vi.spyOn(Game, 'getEntity').mockImplementation(() => player as never);
  heroes = new HeroManagerEntity();
  heroes.name = 'heroManagerEntity';
  // Hero 10 comes first in the records and holds place 0, while hero 9 holds place 1. Order by id
  // and order by place therefore differ, and a test can tell them apart.
  heroes.init({ 44: { 207: {} } }, [record(10, 2, 0), record(9, 1, 1)]);
  heroes.watch((values: object) => told.push(Object.entries(values)[0] as [string, unknown]), undefined);
});

/** What a screen that waits hears. */
const screen = <C extends Command>(command: C) => {
  // The returned object doubles as the page that is handed to doCmd, and heard fills up when the
  // answer arrives.
  const heard: unknown[] = [];
  return { heard, ...onAnswer(command, (data) => heard.push(data)) };
};

// Sorting by id gives 9, 10, and sorting by place gives 10, 9. The published queue follows the
// places.
test('heroes stand by id in the bar and by their places in a fight', () => {
  expect([ids(), heroes.getFightList().map(({ id }) => id)]).toEqual([
    [9, 10],
    [10, 9],
  ]);
  doCmd('cmd_get_entity_info' as never, ['heroManagerEntity', 'cp_heroQuene'] as never);
  expect(told).toMatchObject([
    [
      '1002',
      [
        { heroId: 10, pos: 0 },
        { heroId: 9, pos: 1 },
      ],
    ],
  ]);
});

test('the bar shows the heroes, the next place with its conditions, and the locked rest', () => {
  heroes.updateHeroList();
  const value = told[0][1] as { curHero: object; heroList: { state: number; openCfg?: object }[] };
  // Two owned heroes have state 0, the next place has state 1 and carries its conditions, and the
  // last has state 2 without them.
  expect(value.heroList.map(({ state, openCfg }) => [state, Boolean(openCfg)])).toEqual([
    [0, false],
    [0, false],
    [1, true],
    [2, false],
  ]);
  // Index 0 is hero 9, the lowest id: he stands at place 1 in the fight and has 9 * 100 combat
  // power.
  expect(value.curHero).toMatchObject({ index: 0, isSelect: true, pos: 1, combat: 900 });
});

test('choosing the chosen hero tells nobody', () => {
  // Index 0 is already chosen and the second 1 repeats the first, so one change out of three is
  // told.
  for (const index of [0, 1, 1]) doCmd(cmdID.heroChange, { index });
  expect(told).toEqual([['1000', 1]]);
  // A new init leaves the chosen index alone. With one hero left, index 1 points at nobody, and a
  // request for his properties must stay silent.
  heroes.init({}, [record(9, 1)]);
  expect([heroes.selectedIndex, heroes.selectedHero]).toEqual([1, undefined]);
  told = [];
  doCmd('cmd_get_entity_info' as never, ['heroManagerEntity', 'cp_roleProp'] as never);
  expect(told).toEqual([]);
});

test('a push changes known heroes, tells their gains, and brings new ones', () => {
  const [first] = heroes.heroBaseData;
  // Hero 10 rises from 1000 to 1120 hit points and from 0 to 30 attack. Hero 9 falls to 900, which
  // is no gain, and hero 11 is new, so neither of them brings a tip.
  answer(cmdID.update, [{ 1: 10, 13: [0, 1120, 0, 30] }, { 1: 9, 13: [0, 900] }, record(11, 3)]);
  expect(tips).toEqual([
    {
      job: '法师',
      rises: [
        ['生命', 120],
        ['攻击', 30],
      ],
    },
  ]);
  expect([ids(), told]).toEqual([[9, 10, 11], []]);
  // The push left out field 17, so the combat power stays at 1000. The first record of hero 10
  // must keep its old properties, while the newcomer is added to the list.
  expect([heroes.getHeroById(10)!.combat, heroes.heroBaseData.length, first[13]]).toEqual([
    1000,
    3,
    [0, 1000, 0, 0],
  ]);
  // The hit points rise again, from 1120 to 2000, but with field 9 at 120 no tip may appear.
  player.set(9, 120);
  tips = [];
  answer(cmdID.update, [{ 1: 10, 13: [0, 2000] }]);
  expect(tips).toEqual([]);
});

test('a new order is sent as it is, and its answer rebuilds the team', () => {
  const dialog = screen(cmdID.saveFightList);
  doCmd(cmdID.saveFightList, { fightArr: [9, 10] }, dialog);
  expect(sent).toEqual([[cmdID.saveFightList, { _0: [9, 10] }, 'a.he.q2']]);
  // The places are swapped in the answer, so hero 9 now leads. The waiting dialog hears the
  // records just as they came.
  const answered = [record(9, 1, 0), record(10, 2, 1)];
  answer(cmdID.saveFightList, answered);
  expect([heroes.getFightList()[0].id, names(), dialog.heard]).toEqual([9, ['heroMap', '1001'], [answered]]);
});

test('a hero takes the template of a partner of his job', () => {
  // Nobody has job 4, so this command sends nothing. The next one finds hero 10 by job 2 and sends
  // his id with the template.
  doCmd(cmdID.saveFightHero, { job: 4, tempId: 407 });
  doCmd(cmdID.saveFightHero, { job: 2, tempId: 207 });
  expect(sent).toEqual([[cmdID.saveFightHero, { _0: 10, _1: 207 }, 'a.he.q3']]);
  // Field 3 changes from 2 to 207, which is what isHeroInBattle compares.
  answer(cmdID.saveFightHero, { 1: 10, 3: 207 });
  expect([heroes.isHeroInBattle(207), names()]).toEqual([
    true,
    [String(key.cp_partnerHeroAll), 'heroMap', '1001'],
  ]);
});

test('the next job joins', () => {
  const page = screen(cmdID.callHero);
  heroes.publish('cp_unlockJob');
  // Two heroes make job 3 the next one. Its third condition is of a kind without a text, which
  // leaves an empty last line.
  expect(told[0][1]).toMatchObject({ job: 3, unlockInfo: 'level 100\nrating B\n', canUnlock: true });
  doCmd(cmdID.callHero, { job: 3 }, page);
  expect(sent).toEqual([[cmdID.callHero, { _0: 3, _1: 0 }, 'a.he.a']]);
  answer(cmdID.callHero, record(12, 3));
  // The conditions still count as met, so checkCallHero turns false only because the job is now
  // taken.
  expect([heroes.hasHeroByJob(3), heroes.checkCallHero(3), page.heard]).toEqual([
    true,
    false,
    [{ success: true }],
  ]);
  // With one hero the next job is 2, whose stage is cut from 100030 down to 30.
  heroes.init({}, [record(9, 1)]);
  told = [];
  heroes.publish('cp_unlockJob');
  expect(told[0][1]).toMatchObject({ job: 2, unlockInfo: 'win\nstage 30' });
});

test('events of the server', () => {
  // Of these five ways to get a partner, just one is told to the watchers.
  for (const getType of [1, 4, 25, 58, 2]) answer(cmdID.eventHeroSkin, { 1: 1, 2: { getType, tempId: 207 } });
  // Skill 72 has no row in the table and is left out of the list.
  answer(cmdID.eventHeroSkin, { 1: 3, 2: { type: 0, skillIds: [71, 72, 73] } });
  // An event of an unknown kind passes without a word.
  answer(cmdID.eventHeroSkin, { 1: 99, 2: {} });
  expect(told).toEqual([
    [String(key.cp_unlockPartner), 207],
    [
      String(key.cp_getFightskill),
      [
        [0, { A: 71 }],
        [0, { A: 73 }],
      ],
    ],
  ]);
});

test('asked for everything, only what the server gave is told again', () => {
  getEntityInfo('heroManagerEntity');
  cmdDispather.update();
  // Neither the hero map nor the chosen index is repeated, as both are the client's own; 44 came
  // with the player's data.
  expect(names()).toEqual(['44']);
});
