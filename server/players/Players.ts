import { dsConsts } from '../../src/defs/protocol/dsConsts';
import type { Random } from '../../src/platform/clock/random';
import type { Feature } from '../features/Feature';
import type { Saves } from '../saves/Saves';
import { nameDeeds } from './countDeeds';
import { newPlayer } from './newPlayer';
import { Player, type PlayerRules } from './Player';
import type { PlayerState } from './records';
import { readPlayer } from './savedPlayer';

const user = dsConsts.UserEntity;

/** Player ids are made of both numbers, so nobody has to look them up. */
const SERVER = 1_000_000;
const idOf = (accountId: number, serverId: number): number => serverId * SERVER + accountId;
export const accountOf = (id: number): number => id % SERVER;

const EPITHETS = [
  '勇敢的',
  '迷路的',
  '早起的',
  '爱笑的',
  '饿了的',
  '安静的',
  '发光的',
  '认真的',
  '犯困的',
  '幸运的',
];
/** None of them is a monster's name, for heroes fight beside these names. */
const FOLK = [
  '小铁匠',
  '小骑士',
  '面包师',
  '月光兔',
  '星星鱼',
  '吟游者',
  '小火苗',
  '采药人',
  '守夜人',
  '云朵羊',
];

/** Everybody who has ever played, on all servers. */
export class Players {
  private readonly random: Random;
  private readonly byId = new Map<number, Player>();
  private readonly rules: PlayerRules;
  /** The ids of the players whose saves were set aside. */
  private readonly damaged: ReadonlySet<number>;

  constructor(random: Random, features: readonly Feature[], saves: Saves) {
    this.random = random;
    this.rules = {
      features,
      deeds: nameDeeds(features),
      chance: () => random.next(),
      save: (id, content) => saves.write('players', id, content),
    };
    // What the game's data had lost may be back.
    saves.takeBack('players', this.read);
    for (const player of saves.load('players', this.read).values()) this.byId.set(player.id, player);
    this.damaged = new Set(saves.damaged('players').map(Number));
  }

  /** A player from his record, or nothing when that cannot be. */
  readonly read = (content: unknown, id: string): Player | undefined => {
    const state = readPlayer(content, id);
    const player = state && new Player(state, this.rules);
    // Whose strength cannot be worked out can do nothing, and would spoil what others do with him.
    player?.strengthen();
    return player;
  };

  /** The accounts to which saves belong, damaged ones included. */
  accountIds(): number[] {
    return [...this.byId.keys(), ...this.damaged].map(accountOf);
  }

  /** Such a player must not begin anew: his save may still be mended. */
  isDamaged(accountId: number, serverId: number): boolean {
    const id = idOf(accountId, serverId);
    return this.damaged.has(id) && !this.byId.has(id);
  }

  all(): Iterable<Player> {
    return this.byId.values();
  }

  find(accountId: number, serverId: number): Player | undefined {
    return this.byId.get(idOf(accountId, serverId));
  }

  get(id: number): Player | undefined {
    return this.byId.get(id);
  }

  create(accountId: number, serverId: number, now: number): Player {
    const id = idOf(accountId, serverId);
    return this.keep(newPlayer({ id, accountId, serverId, name: this.inventName(serverId) }, now));
  }

  /** False when the name belongs to somebody else. */
  rename(player: Player, name: string): boolean {
    const full = fullName(player.user[user.serverId], name);
    if (this.isTaken(full)) return false;
    player.user[user.nickName] = full;
    return true;
  }

  private keep(state: PlayerState): Player {
    const player = new Player(state, this.rules);
    this.byId.set(player.id, player);
    return player;
  }

  private isTaken(name: string): boolean {
    for (const { user: other } of this.all()) if (other[user.nickName] === name) return true;
    return false;
  }

  /** A name that nobody has. */
  inventName(serverId: number): string {
    for (let tries = 0; ; tries++) {
      const number = tries < 5 ? '' : this.random.whole(1, 9999);
      const name = fullName(serverId, `${this.random.pick(EPITHETS)}${this.random.pick(FOLK)}${number}`);
      if (!this.isTaken(name)) return name;
    }
  }
}

/** Players are known to others with their server. */
const fullName = (serverId: number, name: string): string => `S${serverId}.${name}`;
