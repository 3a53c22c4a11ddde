import { cmdID } from '../../src/defs/models/battleEntity';
import type { BattleAnswers, Feature } from '../features/Feature';
import { lasting } from '../features/shared';
import type { Player } from '../players/Player';
import type { GameService } from '../services/GameService';
import { fields } from '../services/input';
import { Refusal, refuse } from '../services/refuse';
import type { Member } from './Member';
import type { Room } from './Room';

/** What members say to their room. */
const IN_ROOMS = [
  'syncPos',
  'syncTarget',
  'syncHurt',
  'syncBossOwner',
  'syncRevive',
  'gather',
  'ungather',
  'pickChest',
  'unpickChest',
  'resetHurt',
  'inspire',
  'userRank',
  'guildRankAll',
  'getPReward',
] as const;

/** A room hears those messages for which it has a method. */
type Hearing = {
  readonly [M in (typeof IN_ROOMS)[number] as `on_${M}`]?: (member: Member, sent: never) => void;
};

/** The room of each player who is in one. */
const whereabouts = lasting(() => new Map<number, Room>());

export const roomOf = (game: GameService, player: Player): Room | undefined =>
  whereabouts(game).get(player.id);

export function leaveRoom(game: GameService, player: Player): void {
  const room = roomOf(game, player);
  whereabouts(game).delete(player.id);
  room?.leave(room.members.get(player.id)!);
}

/** Tells a refusal as a tip, and answers whether there was one. Battles don't hear bare error codes. */
export function isRefused(game: GameService, player: Player, run: () => void): boolean {
  try {
    run();
    return false;
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    game.send([player.id], cmdID.syncTips, { code: error.code });
    return true;
  }
}

function enter(game: GameService, player: Player, sent: unknown): void {
  const data = fields(sent);
  let room: Room | undefined;
  for (const feature of game.features) room ??= feature.roomFor?.(game, player, data);
  (room ?? refuse('noBossInfo')).enter(player, data);
  whereabouts(game).set(player.id, room!);
}

const passedOn: BattleAnswers = Object.fromEntries(
  IN_ROOMS.map((message) => [
    message,
    (game: GameService, player: Player, sent: unknown) => {
      const room = roomOf(game, player);
      if (room) (room as Hearing)[`on_${message}`]?.(room.members.get(player.id)!, sent as never);
    },
  ]),
);

/** Lets players into the rooms that features offer, one at a time, and passes on what they say there. */
export const rooms: Feature = {
  battle: {
    ...passedOn,
    syncEnter(game, player, sent) {
      leaveRoom(game, player);
      if (isRefused(game, player, () => enter(game, player, sent)))
        game.send([player.id], cmdID.enterMapRet, {});
    },
    syncLeave: leaveRoom,
    // All servers are one program, so there is one battle server, and everybody is in it already.
    enterBattleServer: () => ({}),
  },
  answers: { a_csBoss_getBattleServer: () => 1 },
  left: ({ game, player }) => leaveRoom(game, player),
};
