/*
 * Plays a guild war against a started game and checks how the player's orders about a pillar
 * survive a rival, a death and a revival. The service's messages are fed in by hear, while the
 * commands that the client would send are recorded in sent. The steps build on each other, so
 * their order matters: contest, fall of the rival, death of the player, revival, and at last the
 * words of the heroes.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { neighbours } from '../../../server/players/neighbours';
import { shownHeroes } from '../../../server/players/shownHeroes';
import { PlayedGame } from '../../../tools/fights/PlayedGame';
import { presenters } from '../../core/app/presenters';
import { BattleType, BossBattleType } from '../../defs/enums/battle';
import { RoleType } from '../../defs/enums/world';
import { prop_UserEntity as user } from '../../defs/models/userEntity';
import { type BattleNews, GatherStatus, type MonsterRecord } from '../../defs/protocol/battleMessages';
import { footOf, PILLARS } from '../../rules/guild';
import { WordBubble } from '../../widgets/banner/WordBubble';
import { BattleMgr } from '../BattleMgr';
import { World } from '../world/World';
import type { GuildBattle } from './GuildBattle';
import { infoOf, rolesOf } from './roles';

const FOOT = footOf(PILLARS[0]);
const PILLAR = 7;

let game: PlayedGame;
let war: GuildBattle;
let sent: string[];

/**
 * Hands a message to the battle as if it had come from the service.
 */
const hear = <M extends keyof BattleNews>(message: M, data: BattleNews[M]): void =>
  BattleMgr.battleEntity.network(message, data);

beforeAll(async () => {
  for (const kind of ['log', 'warn', 'info'] as const) vi.spyOn(console, kind).mockImplementation(() => {});
  // Presenters that would open something on the screen are replaced by empty functions.
  presenters.box = presenters.fly = presenters.getItem = presenters.combat = () => {};
  game = await PlayedGame.start();
  await game.enter('war');
});
afterAll(() => game.close());

/**
 * A pillar at the first corner. With holder 0 it is free, and holdingGId becomes 0 too; with a
 * player's id it is being captured by guild 5.
 */
const pillar = (holdingUserId: number): MonsterRecord => ({
  id: PILLAR,
  type: RoleType.gather,
  npcId: 0,
  ...FOOT,
  gatherStatus: holdingUserId ? GatherStatus.gathering : GatherStatus.free,
  gatherStatusEndTime: 9,
  holdingUserId,
  holdingGId: holdingUserId && 5,
  holderGid: 5,
  holderGName: '',
});

test('who is sent to a pillar beats the rival there first, and goes on after a fall', async () => {
  // push returns the new length, so the comparison is true and the caller takes the request as
  // sent.
  vi.spyOn(game.client.app.client, 'request').mockImplementation((cmd) => sent.push(cmd) > 0);
  sent = [];
  BattleMgr.startBattle(BattleType.boss, BossBattleType.guildBattle, { mapType: 15, mapId: 104 });
  war = BattleMgr.battle as GuildBattle;
  await game.passUntil(() => sent.includes('syncEnter'), 60_000);

  const [someone] = neighbours(game.services.players, game.mine(user.serverId), 0);
  const { id, state } = someone;
  const data = { v: shownHeroes(someone) };
  const posArr = [{ id: state.heroes[0][1], ...FOOT, dir: 0 }];
  const rival = { id, type: 1, name: '', iconId: 1, guildId: 5, guildName: '', mhId: 1, hp: 1, maxHp: 1 };
  // The heroes begin 300 to the side of the pillar, so they have to walk before they can gather.
  const start = { x: FOOT.x + 300, y: FOOT.y };
  hear('syncEnter', {
    me: start,
    userList: [{ ...rival, posArr, data } as never],
    monsterList: [pillar(id)],
  });
  hear('syncReady', {});

  const target = (to: number): void =>
    hear('syncTarget', { id: BattleMgr.userId, type: 1, target: { id: to, type: 1, heroId: 0 } });
  // Needs the rival's record, so it can come only after the entry has put his team on the map.
  war.fightForPillar(pillar(id), infoOf(rolesOf(id)[0])!);
  target(id);
  await game.pass(500);
  // While the rival is still the target, the pillar must not be asked for.
  expect(sent).not.toContain('gather');
  hear('syncLeave', [id]);
  hear('syncMonsterProfile', pillar(0));
  // The empty target is what tells the battle that the rival has fallen; now the walk to the
  // pillar begins.
  target(0);

  hear('syncPlayerDie', {});
  // The heroes are taken away before they arrive, so no gather may follow in the next two seconds.
  for (const role of rolesOf(BattleMgr.userId)) World.instance.removeEntity(role);
  await game.pass(2000);
  expect(sent).not.toContain('gather');
  hear('syncRevive', { id: BattleMgr.userId, ...start } as never);
  // The order was kept through the death, and the revival alone has to set the walk going again.
  expect(await game.passUntil(() => sent.includes('gather'), 10_000)).toBe(true);

  // The heroes tell of a rival at a pillar of their guild.
  const words = (): unknown[] =>
    World.instance.getMainRole()!.transform!.parent!.children.filter((node) => node instanceof WordBubble);
  const ours = { holderGid: BattleMgr.guildId, holdingGId: 99 };
  // Makes the pillar the guild's own and free, so that the next message is a change from free to
  // attacked.
  hear('syncMonsterProfile', { ...pillar(0), ...ours });
  const before = words().length;
  hear('syncMonsterProfile', { ...pillar(id), ...ours });
  await game.pass(500);
  // Exactly one bubble more: the attack is told once, not by each hero.
  expect(words().length).toBe(before + 1);
  BattleMgr.backToNormalBattle();
});
