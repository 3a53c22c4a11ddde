/*
 * Measures the server and the browser under a crowd, and answers each measurement with one line of
 * text. The first one starts services on a free port with saves in a temporary folder, registers
 * all accounts, connects the players one after another, and only then lets them fight at once.
 * Their waits are gathered in one sorted list. The second one plays the game in a browser and puts
 * the other teams straight into the services behind it. Both close what they use in a finally
 * block, so a failed run ends that way too.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { rowsOf } from '../../content/data';
import { live } from '../../server/players/careers';
import { MASTER } from '../../server/players/guests';
import { roomOf } from '../../server/rooms/rooms';
import type { FightRoom } from '../../server/rooms/FightRoom';
import { openSaves } from '../../server/saves/openSaves';
import { SERVERS } from '../../server/services/servers';
import { type Services, startServices } from '../../server/services/startServices';
import { blow, enter, heroesOf, monster } from '../../server/testing/fighting';
import { PlainLink } from '../../server/testing/PlainLink';
import { Guest } from '../../server/testing/Playground';
import { WebServer } from '../../server/web/WebServer';
import { BossBattleType } from '../../src/defs/enums/battle';
import { RoleType } from '../../src/defs/enums/world';
import { iface } from '../../src/defs/protocol/iface';
import { routeArgs } from '../../src/defs/protocol/routeArgs';
import { play } from '../browser/play';
import { COUNT_FRAMES, frameTime, SMALL } from './entrance';

/**
 * Counts the browser's own player, so one team fewer is created.
 */
const TEAMS = 20;
const FRAME_GOAL = 4;
const PLAYERS = 100;
const ROOMS = 5;
const ROUNDS = 30;
const ROUND_MS = 500;
/** In rounds. */
const SAVE_EVERY = 5;
const GOAL = 50;
/** Answered after all that was sent before it. */
const PROBE = 'guildRankAll';

const nameOf = (place: number): string => `fighter${place}`;

/** Takes so long that links would fall silent meanwhile. */
async function settle({ accounts, players, clock }: Services): Promise<void> {
  for (let place = 0; place < PLAYERS; place++) {
    const { id } = await accounts.register(nameOf(place), 'secret');
    const player = players.create(id, SERVERS, clock.now());
    live(player, MASTER);
    player.settle();
  }
}

/**
 * One player: twice a second his four heroes move and hit, and now and then something is saved. Gives his waits for
 * an answer.
 */
async function fighter(port: number, services: Services, place: number): Promise<() => Promise<number[]>> {
  const { accounts, players, game } = services;
  const link = await PlainLink.open(port, services, nameOf(place));
  await link.enter();
  const player = players.find(accounts.find(nameOf(place))!.id, SERVERS)!;
  const { socket } = link;
  // An undefined route or args drops out of the JSON, so the probe is sent as its cmd alone.
  const say = (cmd: string, args?: unknown, route?: string): void =>
    socket.send(JSON.stringify({ cmd, iface: route, args }));
  const bosses = rowsOf('c_bossOther').filter(({ type }) => type === BossBattleType.quanMing);
  // Places 0 to 4 take the last five rows, counted from the end, and place 5 starts again with the
  // last. So 100 players make 20 for each boss.
  say('syncEnter', { id: bosses.at(-1 - (place % ROOMS))!.id });
  // The entering was sent without waiting, so the room is looked up only after this.
  await link.beat();
  const boss = monster((roomOf(game, player) as FightRoom).boss!);
  const heroes = heroesOf({ player });

  // All clients share this thread with the services, so they read no more than they must.
  let answered = (): void => {};
  // The raw bytes are searched and not parsed. Earlier message listeners are gone from here on, so
  // entering must be finished by now.
  socket.removeAllListeners('message').on('message', (data: Buffer) => data.includes(PROBE) && answered());
  // Handing back a function keeps the fight from starting before every player is connected.
  return async () => {
    const waits: number[] = [];
    // Spreads the players over the round, 5 ms apart: place 99 starts after 495 ms.
    await wait((place * ROUND_MS) / PLAYERS);
    for (let round = 0; round < ROUNDS; round++) {
      const start = performance.now();
      for (const { heroId: id } of heroes) {
        say('syncPos', {
          id: player.id,
          type: RoleType.player,
          posArr: [{ id, x: 500 + round, y: 900, dir: 0 }],
        });
      }
      say(
        'syncHurt',
        heroes.map((hero) => blow(hero, boss, 1)),
      );
      // In each round a fifth of the players save. Place 3 does so in rounds 2, 7, 12 and so on,
      // with isAuto 0, 1, 0, so two saves in a row never carry the same value.
      if ((place + round) % SAVE_EVERY === 0) {
        const isAuto = Math.floor(round / SAVE_EVERY) % 2;
        say('save', routeArgs('a_user_setAutoFight', { isAuto }), iface.a_user_setAutoFight);
      }
      say(PROBE);
      // The handler is set in the same turn as the sending, so no answer can come before it.
      await new Promise<void>((done) => (answered = done));
      waits.push(performance.now() - start);
      // An answer after 120 ms leaves a pause of 380. After one slower than the round the
      // difference is negative and the next round follows almost at once, without catching up.
      await wait(ROUND_MS - waits[round]);
    }
    return waits;
  };
}

/** How long players who fight wait for the services. */
export async function crowdedRooms(): Promise<string> {
  const web = new WebServer();
  const folder = await mkdtemp(join(tmpdir(), 'bench-'));
  const services = startServices(web, { saves: await openSaves(folder) });
  const port = await web.listen(0);
  try {
    await settle(services);
    const fighters = [];
    for (let place = 0; place < PLAYERS; place++) fighters.push(await fighter(port, services, place));
    const waits = (await Promise.all(fighters.map((fight) => fight()))).flat().sort((a, b) => a - b);
    // With 3000 sorted waits these are the ones at index 1500 and 2970, so 29 lie beyond the
    // second.
    const [half, most] = [0.5, 0.99].map((share) => waits[Math.floor(waits.length * share)].toFixed(1));
    return `${PLAYERS} players in ${ROOMS} rooms: half of the answers within ${half} ms, 99 of 100 within ${most} (goal ${GOAL})`;
  } finally {
    await services.close();
    await web.close();
    // Goes last, since the saves were opened in it.
    await rm(folder, { recursive: true });
  }
}

/** What a frame's scripts take while twenty teams fight the world boss. */
export async function crowdedFight(): Promise<string> {
  const game = await play({ as: 'master', at: '2027-01-04T21:01' });
  try {
    const { players, clock, game: service } = game.services;
    const others = Array.from({ length: TEAMS - 1 }, (_, place) => {
      const player = players.create(1_000_000 + place, SERVERS, clock.now());
      live(player, MASTER);
      player.settle();
      return new Guest(service, player);
    });
    for (const guest of others) enter(guest, { mapType: BossBattleType.csWorldBoss });
    await game.tap('worldBoss');
    // A tap while the screen is still coming would be lost.
    await game.wait(3);
    await game.tap('Go');
    await game.see('BtnInspire');
    await game.wait(5);
    const { page } = game;
    const session = await page.context().newCDPSession(page);
    // Counts the time a thread really ran, so waiting for a busy processor is left out.
    await session.send('Performance.enable', { timeDomain: 'threadTicks' });
    await page.evaluate(COUNT_FRAMES);
    await page.setViewportSize(SMALL);
    await game.drawEvery(0);
    const frame = await frameTime(page, session);
    return `scripts of a fight of ${TEAMS} teams take ${frame.toFixed(1)} ms a frame (goal ${FRAME_GOAL})`;
  } finally {
    await game.close();
  }
}
