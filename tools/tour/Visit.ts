import type { Career } from '../../server/players/careers';
import type { Player } from '../../server/players/Player';
import type { PlayerState } from '../../server/players/records';
import { answersIn, reasonOf } from './answers';
import type { ArgsOf, Client, Deed, ResultOf, Venue } from './Client';
import { Companion } from './Companion';
import type { Findings } from './inside/Watch';
import { Relay } from './Relay';
import type { Arrived, Sent } from './wire';
import { PASSWORD, World } from './World';

/** The account of the stop's own player. */
export const ME = 'visitor';
/** Game time from the start scene to the field, and for the first pop-ups there. */
const ENTERING = 30_000;
const ARRIVAL = 1500;

export interface Setting {
  /** Nothing for somebody who has no account, and stays on the start scene. */
  career: Career | undefined;
  time: number;
  /** 1 on the day on which the server opened. */
  serverDay: number;
}

export interface Photo {
  caption: string;
  picture: Buffer;
}

/** One stop while it runs: its services, its client, and what was noticed on the way. */
export class Visit {
  readonly world: World;
  readonly photos: Photo[] = [];
  readonly findings: Findings[] = [];
  /** Refusals that no step has expected yet. */
  refusals: { cmd: string; code: number }[] = [];
  /** How often the services have granted each command. */
  readonly granted = new Map<string, number>();
  /** Hears what the client sends, each time before it is delivered. */
  listener: ((now: number, sent: readonly Sent[]) => void) | undefined;
  /** The player's saved state before the last deed. */
  before: PlayerState | undefined;
  private readonly companions = new Map<string, Companion>();
  private running: { client: Client; relay: Relay } | undefined;

  constructor(
    private readonly venue: Venue,
    private readonly setting: Setting,
  ) {
    this.world = new World(setting.time, setting.serverDay);
  }

  get player(): Player {
    return this.world.playerOf(ME);
  }

  /** The client, if a step has needed one yet. */
  get client(): Client | undefined {
    return this.running?.client;
  }

  async begin(): Promise<void> {
    await this.world.open();
    if (this.setting.career) await this.world.settle(ME, this.setting.career);
  }

  /** Asks the visitor. The first call starts the client, so that steps before it prepare the saved state. */
  async ask<D extends Deed>(deed: D, ...args: ArgsOf<D>): ResultOf<D> {
    return (this.client ?? (await this.enter())).ask(deed, ...args);
  }

  /** Like `ask`, for what the player does. */
  async act<D extends Deed>(deed: D, ...args: ArgsOf<D>): ResultOf<D> {
    if (!this.client) await this.enter();
    if (this.setting.career) this.before = structuredClone(this.player.state);
    return this.ask(deed, ...args);
  }

  async photograph(caption: string): Promise<void> {
    const picture = await (this.client ?? (await this.enter())).photograph();
    if (picture) this.photos.push({ caption, picture });
  }

  /** Lets the client hear what has happened in the services. */
  async publish(): Promise<void> {
    this.world.publish();
    await this.client?.ask('catchUp');
  }

  /** Another player, who is in the game from the first call on. */
  async companion(name: string): Promise<Companion> {
    let companion = this.companions.get(name);
    if (!companion) {
      this.companions.set(name, (companion = new Companion(this.world)));
      await companion.enter(name);
    }
    return companion;
  }

  async dismiss(name: string): Promise<void> {
    await this.companions.get(name)?.close();
    this.companions.delete(name);
  }

  takeRefusals(): string[] {
    return this.refusals.splice(0).map(({ cmd, code }) => `the services refused ${cmd}: ${reasonOf(code)}`);
  }

  /** Closes the client; the next step that needs one logs in again. Gives the faults that were left. */
  async leave(): Promise<string[]> {
    const { running } = this;
    if (!running) return [];
    const findings = await running.client.ask('finish');
    this.findings.push(findings);
    this.running = undefined;
    await running.relay.close();
    return findings.faults;
  }

  async close(): Promise<void> {
    await this.running?.relay.close();
    for (const companion of this.companions.values()) await companion.close();
    await this.world.close();
  }

  private async enter(): Promise<Client> {
    const { world } = this;
    const relay = new Relay(world);
    const client = await this.venue.open((now, sent) => this.exchange(relay, now, sent));
    this.running = { client, relay };
    await client.ask('start', world.now, `127.0.0.1:${world.port}`);
    if (!world.services.accounts.find(ME)) return client;
    await client.ask('type', 'm_txt_Account', ME);
    await client.ask('type', 'm_txt_Password', PASSWORD);
    await client.ask('tap', 'Login');
    await client.ask('tap', 'EnterGame');
    await client.ask('gone', 'Index', ENTERING);
    await client.ask('wait', ARRIVAL);
    return client;
  }

  private async exchange(relay: Relay, now: number, sent: Sent[]): Promise<Arrived[]> {
    this.world.passTo(now);
    this.listener?.(now, sent);
    const arrived = await relay.carry(sent);
    for (const { cmd, res } of answersIn(arrived)) {
      if (res.m) this.refusals.push({ cmd, code: res.m });
      else this.granted.set(cmd, (this.granted.get(cmd) ?? 0) + 1);
    }
    return arrived;
  }
}
