import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Random } from '../../../src/platform/clock/random';
import type { ById } from '../../players/records';
import type { Call } from '../Feature';
import { type Shared, shared } from '../shared';

const user = dsConsts.UserEntity;

const KEPT = 20;
const INVENTED = 6;

export interface Win {
  items: ById<number>;
  /** Who or what has brought it. */
  id2?: number;
}

type Line = Win & { userName: string };

/** What the players of a server have won somewhere lately, the newest first. It begins with invented lines. */
export class History {
  private readonly lists: Shared<Line[]>;
  private readonly invent: (random: Random) => Win;

  constructor(name: string, invent: (random: Random) => Win) {
    this.lists = shared(name, () => []);
    this.invent = invent;
  }

  read(call: Call): Line[] {
    const server = call.player.user[user.serverId];
    const line = (): Line => ({ userName: call.players.inventName(server), ...this.invent(call.random) });
    return this.lists.change(call, server, () => Array.from({ length: INVENTED }, line));
  }

  note(call: Call, win: Win): void {
    const lines = this.read(call);
    lines.unshift({ userName: call.player.user[user.nickName], ...win });
    lines.splice(KEPT);
  }
}
