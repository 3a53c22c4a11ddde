import { type Career, live } from '../../server/players/careers';
import type { Player } from '../../server/players/Player';
import { daysLater } from '../../server/services/serverDay';
import { SERVERS } from '../../server/services/servers';
import { AGE } from '../../server/services/ServiceClock';
import { type Services, startServices } from '../../server/services/startServices';
import { WebServer } from '../../server/web/WebServer';

export const PASSWORD = 'moonlight';
const SEED = 1;

/** Fresh services whose time is the client's. */
export class World {
  readonly services: Services;
  now: number;
  port = 0;
  private readonly web = new WebServer();

  constructor(now: number, serverDay: number) {
    // New services take themselves for some days old.
    this.now = daysLater(now, AGE + 1 - serverDay);
    // A busy machine may leave this process no time for longer than players are silent.
    this.services = startServices(this.web, { seed: SEED, now: () => this.now, givenUp: Infinity });
    this.now = now;
  }

  async open(): Promise<void> {
    this.port = await this.web.listen(0);
  }

  /** Waits until the services have dealt with all that has reached them. */
  dealtWith(): Promise<void> {
    return new Promise((done) => this.services.game.turns.add(done));
  }

  passTo(time: number): void {
    this.now = time;
    this.services.game.schedule.runDue();
  }

  /** Makes a player who has come as far as the career says. */
  async settle(name: string, career: Career): Promise<void> {
    const { accounts, players } = this.services;
    const account = await accounts.register(name, PASSWORD);
    const player = players.create(account.id, SERVERS, this.now);
    live(player, career);
    player.settle();
    accounts.played(account, SERVERS);
  }

  /** The player of an account. */
  playerOf(name: string): Player {
    const { accounts, players } = this.services;
    const account = accounts.find(name);
    const player = account && players.find(account.id, account.servers[0]);
    if (!player) throw new Error(`"${name}" has no player`);
    return player;
  }

  /** Makes changes of saved states final, and tells them to those who are in the game. */
  publish(): void {
    const { players, game } = this.services;
    for (const player of players.all())
      for (const push of player.settle()) game.tell((one) => one === player, push);
  }

  async close(): Promise<void> {
    await this.services.close();
    await this.web.close();
  }
}
