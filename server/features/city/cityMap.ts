import { cmdID } from '../../../src/defs/models/battleEntity';
import type { BattleNews, ChestRecord, Position } from '../../../src/defs/protocol/battleMessages';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import type { Player } from '../../players/Player';
import type { Players } from '../../players/Players';
import type { Call } from '../Feature';

const { serverId } = dsConsts.UserEntity;

/** Somebody who is in the city. */
export interface Visitor {
  readonly player: Player;
  /** Where he was last seen. */
  posArr: Position[];
  /** What others see of him, to notice changes. */
  look: string;
  /** The chest that he is opening. */
  opening?: ChestRecord | undefined;
}

/** The city of one server, as long as the program runs. */
export interface City {
  readonly visitors: Map<number, Visitor>;
  readonly chests: Map<number, ChestRecord>;
  lastChest: number;
}

const cities = new WeakMap<Players, Map<number, City>>();

export function cityOf({ players, player }: Call): City {
  const all = cities.get(players) ?? new Map<number, City>();
  cities.set(players, all);
  const server = player.user[serverId];
  const city = all.get(server) ?? { visitors: new Map(), chests: new Map(), lastChest: 0 };
  all.set(server, city);
  return city;
}

/** Tells something to everybody in the city of this server, the player himself only if wanted. */
export function tellCity<M extends keyof BattleNews>(
  call: Call,
  message: M,
  data: BattleNews[M],
  withPlayer = false,
): void {
  const { visitors } = cityOf(call);
  const isMeant = (other: Player): boolean => visitors.has(other.id) && (withPlayer || other !== call.player);
  call.tell(isMeant, cmdID[message], data);
}
