/*
 * Checks both ways to the battle service, the own server's and the one across servers, against a
 * client that records what it is asked to send. Each test starts with new gateways, a small boss
 * table and a few plain models. Commands go in through the shared dispatcher and incoming messages
 * through the client, so both gateways get the chance to react to either. Reading the record also
 * empties it, so an expectation covers what was sent since the last reading.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Game } from '../../core/app/Game';
import { Emitter } from '../../core/base/Emitter';
import { cmdDispather } from '../../core/model/CmdDispatcher';
import { doCmd } from '../../core/model/commands';
import { SocketEvent } from '../../core/net/WsClient';
import { cmdID } from '../../defs/models/battleEntity';
import type { Command } from '../../defs/models/tables';
import { useTables } from '../../rules/testing/useTables';
import { BattleEntity } from './BattleEntity';
import { CSBattleEntity } from './CSBattleEntity';

const { zhongLi, devil, box } = { zhongLi: 14, devil: 20, box: 23 };
const { destiny, destinyAcross } = { destiny: 13, destinyAcross: 17 };

/**
 * Each frame is message, data and route; the route is undefined for the own server and 'toCs'
 * across servers.
 */
let sent: unknown[][];
let followed: number[];
let hasFund: boolean;
let own: BattleEntity;
let across: CSBattleEntity;
let client: Emitter & { connected: boolean };

beforeEach(() => {
  sent = [];
  followed = [];
  hasFund = false;
  // The dispatcher is shared by the tests, so handlers of earlier gateways have to go or they
  // would react as well.
  cmdDispather.off();
  client = Object.assign(new Emitter(), {
    connected: true,
    request: (...frame: unknown[]) => void sent.push(frame),
  });
  // Has to be in place before the gateways are built, since their constructors subscribe to the
  // client.
  Game.instance = { client, msgBox() {} } as unknown as Game;
  const account = Object.assign(new Emitter(), { accountId: 7, serverIndex: 2, loginKey: 'k', serverId: 3 });
  const models: Record<string, unknown> = {
    userEntity: { getBossFollowList: () => followed, getId: () => 7 },
    accountEntity: account,
    activityEntity: { isTMUser: () => hasFund },
  };
  // The models are looked up at the time of the call, so the gateway across servers, which joins
  // them later, is found too.
  vi.spyOn(Game, 'getEntity').mockImplementation((name) => models[name] as never);
  useTables({
    c_bossOther: {
      1: { type: zhongLi },
      2: { type: zhongLi },
      3: { type: devil },
      4: { type: box },
      5: { type: destiny },
      6: { type: destinyAcross },
    },
  });
  own = new BattleEntity();
  across = new CSBattleEntity();
  models.csBattleEntity = across;
});

/** A frame of the battle service, which both ways hear. */
const hear = (message: string, data: unknown): void => client.emit(cmdID.battle, message, data);
const take = (): unknown[][] => sent.splice(0);

test('each service follows its own kinds of bosses, once', () => {
  // Bosses 1 and 2 are of the same kind and give one following. The kind of boss 4 belongs to
  // neither service, and 99 has no row, so both are passed over.
  followed = [1, 2, 3, 4, 99];
  for (const round of ['first', 'second']) {
    doCmd(cmdID.persistFollowList);
    // The round is part of the comparison so that a failure tells which one it was.
    expect([round, take()]).toEqual([
      round,
      round === 'first'
        ? [
            ['followBossHp', { type: devil }, 'toCs'],
            ['syncBossInfo', { type: devil }, 'toCs'],
            ['followBossHp', { type: zhongLi }, undefined],
            ['syncBossInfo', { type: zhongLi }, undefined],
          ]
        : [],
    ]);
  }
});

test('buyers of the destiny fund hear of its bosses without their page', () => {
  // The player's own list stays empty here, so the frames can come only from the fund.
  hasFund = true;
  doCmd(cmdID.persistFollowList);
  expect(take()).toEqual([
    ['followBossHp', { type: destiny }, undefined],
    ['syncBossInfo', { type: destiny }, undefined],
  ]);
});

test('a fight across servers ends no following', () => {
  followed = [6];
  doCmd(cmdID.persistFollowList);
  // Throws away the frames of the following itself, so that the check sees just what the
  // unfollowing sends.
  take();
  doCmd(cmdID.unfollowBossList, { type: destinyAcross });
  expect(take()).toEqual([]);
});

test('a kind that a page has ended to follow is followed again', () => {
  followed = [3];
  const counts = [
    'cmd_battle_persistFollowList',
    'cmd_battle_unfollowCSBossList',
    'cmd_battle_persistFollowList',
  ];
  // The comma runs the command and then counts its frames: two to follow, one to end it, two to
  // follow again.
  expect(counts.map((command) => (doCmd(command as Command, { type: devil }), take().length))).toEqual([
    2, 1, 2,
  ]);
});

test('a new connection follows anew', () => {
  followed = [1];
  doCmd(cmdID.persistFollowList);
  const first = take();
  // Opening a connection clears what is remembered as followed; without it the second call would
  // send nothing.
  client.emit(SocketEvent.open);
  doCmd(cmdID.persistFollowList);
  expect(take()).toEqual(first);
});

// The number is the total of frames over all commands of a row. A repeated following is sent once
// to the own server but twice across servers. In the last row both frames come from the lasting
// following, and leaving adds none.
test.each<[string, Command[], number]>([
  ['followed twice', ['cmd_battle_followBossList', 'cmd_battle_followBossList'], 1],
  ['followed twice across servers', ['cmd_battle_followCSBossList', 'cmd_battle_followCSBossList'], 2],
  [
    'left though the player follows such a boss',
    ['cmd_battle_persistFollowList', 'cmd_battle_unfollowBossList'],
    2,
  ],
])('%s', (_name, commands, frames) => {
  followed = [1];
  for (const command of commands) doCmd(command, { type: zhongLi });
  expect(take()).toHaveLength(frames);
});

test('a battle hears the service once while it is bound; boss lists are always heard', () => {
  const fight = { on_syncHp: vi.fn(), on_syncBossInfo: vi.fn() };
  const boss = { type: zhongLi, npcId: 1, hp: 5, bornTime: 10 };
  // Replacing the method keeps the real storing out of the test and records the calls of each
  // gateway.
  const stores = [own, across].map((gateway) => vi.spyOn(gateway, 'takeBossList').mockReturnValue());
  own.register(fight);
  hear('syncHp', { id: 1, hp: 2 });
  own.register();
  hear('syncHp', { id: 1, hp: 1 });
  hear('syncBossInfo', [boss]);
  // An empty list has no first boss to tell its kind, so it must not reach the store.
  hear('syncBossInfo', []);
  expect(fight.on_syncHp.mock.calls).toEqual([[{ id: 1, hp: 2 }, 'syncHp']]);
  expect(fight.on_syncBossInfo).not.toHaveBeenCalled();
  for (const store of stores) expect(store.mock.calls).toEqual([[zhongLi, [boss]]]);
});

test('null for an empty list counts as none, so that whoever is alone can fight', () => {
  // A default in a parameter pattern steps in for undefined but not for null, so the listener gets
  // its empty list only if the gateway has removed the null.
  const present: unknown[] = [];
  own.register({ on_syncEnter: ({ userList = [] }) => present.push(userList) });
  hear('syncEnter', { userList: null });
  expect(present).toEqual([[]]);
});

test('the service across servers is entered again with every connection', () => {
  followed = [3];
  across.enterBattleServer(0);
  Game.getEntity('accountEntity').emit('enterGameOK');
  const entry = [
    'enterBattleServer',
    { accountId: 7, serverIndexId: 2, loginKey: 'k', battleId: 1, serverId: 3 },
    'toCs',
  ];
  // One entry comes from the direct call, the other from the event that the game was entered.
  expect(take()).toEqual([entry, entry]);
  client.connected = false;
  hear('enterBattleServer', {});
  client.connected = true;
  hear('enterBattleServer', {});
  // Counts the frames after both answers together: following one kind takes two, so just one of
  // the answers has led to it.
  expect(take()).toHaveLength(2);
});
