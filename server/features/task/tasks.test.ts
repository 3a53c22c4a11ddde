/*
 * Plays whole sessions with a headless client against a running game server and looks at both
 * ends: `tasks` is the client's model, `player` the server's own object. A fresh game with two
 * accounts starts before each test, and a test has to call `play` before it uses `tasks` or
 * `player`. Many tests write straight into the server's record to reach a rare state, then send a
 * heartbeat or another request, so that the server counts anew and the client hears of it.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { rowsOf } from '../../../content/data';
import { pieceId } from '../../../content/tables/equip';
import { Game } from '../../../src/core/app/Game';
import { doCmd } from '../../../src/core/model/commands';
import { CommonState } from '../../../src/defs/consts/states';
import {
  cTaskTypeKey as kind,
  entrustTaskTypeKey as entrust,
  taskTypeKey,
} from '../../../src/defs/enums/tasks';
import { chatChannelTypeKey as channel } from '../../../src/defs/enums/chat';
import { cmdID } from '../../../src/defs/models/taskEntity';
import type { Command } from '../../../src/defs/models/tables';
import { userExDataKey } from '../../../src/defs/enums/player';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { id_c_msgCode as code } from '../../../src/defs/tables/rowIds';
import { STAGE_BASE } from '../../../src/rules/copies';
import type { TaskEntity } from '../../../src/model/task/TaskEntity';
import { clock } from '../../../src/platform/clock/Clock';
import type { Player } from '../../players/Player';
import type { Services } from '../../services/startServices';
import { HeadlessClient } from '../../testing/HeadlessClient';
import { MORNING } from '../../testing/morning';
import { type RunningGame, startGame } from '../../testing/startGame';
import { recordOf, renew, taskOf } from './taskRecord';

const user = dsConsts.UserEntity;
const hero = dsConsts.HeroEntity;
const field = dsConsts.TaskEntity;
const DAY = 86_400_000;
const { reward_can: CAN, reward_cannot: CANNOT, reward_already: TAKEN } = CommonState;

let game: RunningGame;
let services: Services;
let client: HeadlessClient;
let player: Player;
let tasks: TaskEntity;
/**
 * The server reads its time through this variable, so adding `DAY` brings on the next day.
 */
let now: number;

beforeEach(async () => {
  now = MORNING;
  game = await startGame({ now: () => now }, 'novice:one,master:two');
  ({ services } = game);
  client = new HeadlessClient(game.port);
});

afterEach(async () => {
  client.close();
  await game.stop();
});

async function play(name: string, password: string): Promise<void> {
  await client.enter('Login', name, password);
  tasks = Game.getEntity('taskEntity');
  // The client's user id finds the same player on the server, so this can only run after the
  // login.
  player = [...services.players.all()].find(({ id }) => id === Game.getEntity('userEntity').getId())!;
  // The model has to hold today's tasks before a test reads it.
  await client.until(() => tasks.isToday);
}

/** Asks the server, and waits until the client has heard the answer too. */
const ask: HeadlessClient['ask'] = async (...request) => {
  const answer = await client.ask(...request);
  clock.step(1);
  return answer;
};

/** Does it as the screens do, and waits for the answer. */
async function act(command: Command, params: object): Promise<void> {
  // Older frames are dropped first, or an earlier answer to the same command would end the wait at
  // once.
  client.frames.length = 0;
  doCmd(command, params);
  await client.until(() => client.frames.some(({ cmd }) => cmd === command));
  clock.step(1);
}

/**
 * Type 0 holds the daily tasks and type 12 those of entrusts. The first row that asks for the
 * wanted deed is taken.
 */
const taskFor = (type: number, wanted: number): number =>
  rowsOf('c_task').find(({ taskType, cTaskType }) => taskType === type && cTaskType === wanted)!.id;
const progress = (taskId: number): unknown[] => {
  const { value, rewardState } = tasks.getTaskOpt(taskId)!;
  return [value, rewardState];
};

test('the work of a day is counted, paid once, and fills the chests', async () => {
  await play('master', 'two');
  const [smelting, strengthening, chat, arena] = [kind.equipSmelt, kind.equipStrengthNum, kind.chat, kind.rankFighting].map((one) => taskFor(0, one)); // prettier-ignore
  expect(tasks.getDailyTaskList().map(({ taskId }) => taskId)).toContain(arena);

  // Nine of the ten pieces leave the task one short, and the last one fulfils it.
  const junk = Array.from({ length: 10 }, () => player.givePiece(pieceId(1, 1, 0, 1)));
  await ask('a_smelt_smelt', { equipArr: junk.slice(0, 9) });
  expect(progress(smelting)).toEqual([9, CANNOT]);
  expect(await ask('a_task_taskAward', { taskId: smelting })).toMatchObject({ m: code.conditionMiss });
  await ask('a_smelt_smelt', { equipArr: [junk[9]] });
  const [{ [hero.id]: heroId }] = player.state.heroes;
  await ask('a_hero_strength2', { heroId, equip: { 0: 190 } });
  await ask('a_chat_sendData', { channelType: channel.servers, content: 'hello' });
  // However far the slot has risen, strengthening shows 5, because progress stops at the target.
  expect([smelting, strengthening, chat].map(progress)).toEqual([[10, CAN], [5, CAN], [1, CAN]]); // prettier-ignore

  const before = player.count(19);
  for (const taskId of [smelting, strengthening]) await act(cmdID.taskAward, { taskId });
  expect([player.count(19) - before, progress(smelting)]).toEqual([15, [10, TAKEN]]);
  expect(await ask('a_task_taskAward', { taskId: smelting })).toMatchObject({ m: code.hasReward });

  await act(cmdID.getVitalityChest, { index: 0 });
  expect([0, 1].map((index) => tasks.getDailyVitalityBoxState(index))).toEqual([TAKEN, CANNOT]);
  // Chest 0 is taken, chest 1 not yet earned, 5 lies past the five chests, and '0' is text instead
  // of a number.
  for (const index of [0, 1, 5, '0'])
    expect(await ask('a_task_getVitalityChest', { index })).toHaveProperty('m');

  now += DAY;
  await ask('a_user_heartbeat');
  const today = recordOf(player);
  // The new day itself counts as a login, so that task stands at 1 already, while smelting starts
  // from 0 again.
  expect([smelting, taskFor(0, kind.loginGame)].map((id) => today[field.dailyTasks][id])).toEqual([[0, 0], [1, 0]]); // prettier-ignore
  expect([today[field.vitality], today[field.vitalityChests][0]]).toEqual([0, 0]);
});

test('daily tasks join the day when their features open, beside what is done already', async () => {
  await play('novice', 'one');
  const chat = taskFor(0, kind.chat);
  player.user[user.lvl] = 30;
  await ask('a_chat_sendData', { channelType: channel.servers, content: 'hello' });
  const before = tasks.getDailyTaskList().length;
  player.user[user.lvl] = 46;
  // The level was set behind the server's back, and this request makes it offer what has opened
  // since.
  await ask('a_user_heartbeat');
  clock.step(1);
  // Three tasks join at level 46. Only absent ones are added, so the chat from before keeps its
  // step.
  expect([before, tasks.getDailyTaskList().length, progress(chat)]).toEqual([16, 19, [1, CAN]]);
});

test('no daily task asks for more steps than the ladder has left', async () => {
  await play('master', 'two');
  const offeredTomorrow = () => {
    const record = recordOf(player);
    // Each call first moves the time on by a day, as `renew` leaves the daily tasks alone within
    // the same day.
    renew(player, record, (now += DAY));
    return Object.keys(record[field.dailyTasks]).map((id) => taskOf(id).cTaskType);
  };
  const ladders = [kind.equipStrengthNum, kind.equipUpStar, kind.passPataNum];
  player.user[user.highPaTa] = 198;
  expect(offeredTomorrow()).toEqual(expect.arrayContaining(ladders));
  // One floor makes the difference: at 199 the floors left no longer cover the target of the
  // climbing task.
  player.user[user.highPaTa] = 199;
  for (const record of player.state.heroes) {
    record[hero.intensifyArr].fill(200);
    record[hero.starArr].fill(50);
  }
  const offered = offeredTomorrow();
  expect(ladders.filter((one) => offered.includes(one))).toEqual([]);
  // Gems have no `left`, so the state of the gear does not keep their task away.
  expect(offered).toContain(kind.gemUp);
});

test('an entrust is accepted, done and rewarded before the next one is offered', async () => {
  await play('novice', 'one');
  // Entrusts are accepted in order: the second is refused before the first, and the first cannot
  // be accepted twice.
  expect(await ask('a_task_ratifyEntrust', { index: 1 })).toHaveProperty('m');
  await act(cmdID.approveUrgentEntrust, { id: 0 });
  expect(await ask('a_task_ratifyEntrust', { index: 0 })).toHaveProperty('m');
  const [boss, training] = [entrust.normalBoss, entrust.upSkill].map((one) => taskFor(12, one));
  // The boss deed keeps the copy id of the passed stage and not its number, which is why the
  // progress is this large from the start.
  expect(progress(boss)).toEqual([100_004, CANNOT]);
  player.give([[99, 100_000]]);
  const [{ [hero.id]: heroId }] = player.state.heroes;
  await ask('a_hero_upSkill', { heroId, index: 0 });
  expect(progress(training)).toEqual([1, CANNOT]);
  expect(await ask('a_task_receiveEntrustAward', { index: 0 })).toMatchObject({ m: code.conditionMiss });

  // These are the server's own entries, so raising them past their targets fulfils all tasks of
  // the entrust at once.
  const entries = recordOf(player)[field.entrustTasks][0].tasks;
  for (const entry of entries) entry[1] = 200_000;
  for (const [taskId] of entries) await ask('a_task_taskAward', { taskId });
  // Counted only after the tasks have paid their own awards, so that the 50 are the entrust's
  // alone.
  const diamonds = player.count(200);
  await act(cmdID.getUrgentEntrustReward, { id: 0 });
  expect([player.count(200) - diamonds, tasks.getCurUrgentEntrustId()]).toEqual([50, 1]);
});

test('an entrust counts the letters taken before it, and the fights of its day', async () => {
  await play('novice', 'one');
  const record = recordOf(player);
  // The first two entrusts are written down as done, which makes the third, with id 2, the next
  // one to accept.
  record[field.entrustTasks] = [0, 1].map(() => ({ tasks: [], isDone: 1 }));
  const [letters, duels] = [entrust.getMail, entrust.goArenaNum].map((one) => taskFor(12, one));
  await ask('a_mail_pickAllItems');
  player.did([...player.rules.deeds.keys()].find((deed) => deed.entrust === entrust.goArenaNum)!);
  await ask('a_user_heartbeat');
  await act(cmdID.approveUrgentEntrust, { id: 2 });
  // Both deeds were done before the entrust was accepted, and still count in full.
  expect([letters, duels].map(progress)).toEqual([[1, CAN], [1, CAN]]); // prettier-ignore
});

test('whoever has made his abyss gear before he is asked for some has done that', async () => {
  await play('master', 'two');
  const composing = taskFor(12, entrust.hellComposeNum);
  // The entrust begins at 0 and nothing is composed afterwards: the heartbeat alone must find the
  // gear that is there already.
  recordOf(player)[field.entrustTasks] = [{ tasks: [[composing, 0, 0]], isDone: 0 }];
  await ask('a_user_heartbeat');
  expect(progress(composing)).toEqual([1, CAN]);
});

test('tasks that have left the game are forgotten, and nobody waits for them', async () => {
  await play('master', 'two');
  const record = recordOf(player);
  // No row has this id. `taskOf` would refuse it and fail the whole request, so the count has to
  // drop such entries before it looks up what each task asks for.
  const GONE = 99_999;
  record[field.dailyTasks][GONE] = [0, 0];
  record[field.weekTasks][GONE] = [0, 0, 1];
  record[field.tasks][GONE] = GONE;
  record[field.entrustTasks] = [{ tasks: [[GONE, 0, 0]], isDone: 0 }];
  const talk = await ask('a_chat_sendData', { channelType: channel.servers, content: 'hello' });
  expect([talk, await ask('a_task_achieveTaskAwardAll')].map(({ m }) => m)).toEqual([undefined, undefined]);
  // The entrust has lost its only task, and an empty list counts as finished.
  expect(tasks.checkUrgentFinish()).toBe(true);
  await act(cmdID.getUrgentEntrustReward, { id: 0 });
  expect(tasks.getCurUrgentEntrustId()).toBe(1);
});

test('a task that gets easier during the week is done by what was done before', async () => {
  await play('master', 'two');
  const { id, targetValue = 0 } = rowsOf('c_task').find(({ taskType }) => taskType === taskTypeKey.week)!;
  // With a target of 10 this is [11, 0, 20], not yet done by the old target. The count lowers the
  // target to 10 and then cuts the progress to 10 as well, because the client wants the two to be
  // equal.
  recordOf(player)[field.weekTasks][id] = [targetValue + 1, 0, 2 * targetValue];
  await ask('a_user_heartbeat');
  expect(progress(id)).toEqual([targetValue, CAN]);
  await act(cmdID.taskAward, { taskId: id });
  expect(progress(id)).toEqual([targetValue, TAKEN]);
});

test('the achievements of each tier pay for the way to the next one, up to the last', async () => {
  await play('master', 'two');
  const model = Game.getEntity('achieveEntity');
  Object.assign(player.user, { [user.achieveLvl]: 0, [user.achieveExp]: 0 });
  player.settle();
  const combat = player.user[user.combat];
  for (let tier = 0; tier < 11; tier++) {
    await act(cmdID.achieveTaskAwardAll, {});
    // The levels are 10, 21, 32 and so on, up to 120 in the eleventh round, and each time the next
    // raise must be ready.
    expect([model.getAchieveLvl(), model.checkAchievementUp()]).toEqual([tier * 11 + 10, true]);
    await ask('a_achieve_levelUp');
    expect(tasks.getAchievementTaskList()!.length).toBeGreaterThan(5);
  }
  expect(player.user[user.exData][userExDataKey.achieveSkill]).toHaveLength(10);
  expect(player.user[user.combat]).toBeGreaterThan(combat);
});

test('who has claimed all that there was at earlier rates finds new achievements', async () => {
  await play('master', 'two');
  const achievements = rowsOf('c_task').filter(({ taskType }) => taskType === taskTypeKey.honor);
  for (const type of new Set(achievements.map(({ cTaskType }) => cTaskType!))) {
    const chain = achievements.filter(({ cTaskType }) => cTaskType === type);
    // The first three achievements of each chain count as claimed, so the fourth is the next on
    // offer.
    recordOf(player)[field.doneTasks][type] = chain[2].id;
  }
  Object.assign(player.user, { [user.achieveLvl]: 5, [user.achieveExp]: 107 });
  player.settle();
  // The first login leaves four raises to make. The second must not make up for the same claims
  // again, so it leaves none.
  for (const raises of [4, 0]) {
    client.close();
    client = new HeadlessClient(game.port);
    await play('master', 'two');
    for (let i = 0; i < raises; i++) expect(await ask('a_achieve_levelUp')).not.toHaveProperty('m');
    expect(tasks.getAchievementTaskList()!.length).toBeGreaterThan(5);
    // `raises` stands in both lists only to show which round has failed.
    expect([raises, await ask('a_achieve_levelUp')]).toEqual([
      raises,
      expect.objectContaining({ m: code.conditionMiss }),
    ]);
  }
});

test('whoever has come to the last stage has passed it, as his screen says', async () => {
  await play('master', 'two');
  const [last] = rowsOf('c_task')
    .filter(({ taskType, cTaskType }) => taskType === taskTypeKey.honor && cTaskType === kind.closeTollGate)
    .slice(-1);
  // A single entry for the last stage replaces all others. Its value is 0, so the player has come
  // to the stage and nothing more is noted.
  player.state.copies[0][dsConsts.CopyProgressEntity.copyObj] = { [STAGE_BASE + last.targetValue!]: 0 };
  // One less than the last id leaves just that achievement to claim, since the next on offer is
  // the first with a higher id than this.
  recordOf(player)[field.doneTasks][kind.closeTollGate] = last.id - 1;
  player.user[user.achieveLvl] = rowsOf('t_achieve').at(-1)!.id;
  client.close();
  client = new HeadlessClient(game.port);
  await play('master', 'two');
  // Both ends must agree: the client shows all stages as passed, and the server pays the
  // achievement for the last one.
  expect(Game.getEntity('copyEntity').isNormalCopyAllPass()).toBe(true);
  expect(await ask('a_task_taskAward', { taskId: last.id })).not.toHaveProperty('m');
});
