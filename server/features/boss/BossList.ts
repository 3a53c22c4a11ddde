import { rowsOf } from '../../../content/data';
import { ABYSS } from '../../../content/tables/boss';
import { BossBattleType as kind } from '../../../src/defs/enums/battle';
import { cmdID } from '../../../src/defs/models/battleEntity';
import type { BossListRecord } from '../../../src/defs/protocol/battleMessages';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { Random } from '../../../src/platform/clock/random';
import type { Player } from '../../players/Player';
import type { GameService } from '../../services/GameService';
import { startOfDay } from '../../services/serverDay';
import { lasting } from '../shared';
import type { BossRoom, Lair } from './BossRoom';
import { AllPeopleBoss } from './kinds/AllPeopleBoss';
import { DestinyBoss } from './kinds/DestinyBoss';
import { DevilBoss } from './kinds/DevilBoss';
import { FieldBoss, SecretBoss } from './kinds/FieldBoss';
import { GuildBoss } from './kinds/GuildBoss';
import { IllusionBoss } from './kinds/IllusionBoss';
import { WorldBoss } from './kinds/WorldBoss';
import { WORLD_BOSS } from './worldBoss';

const user = dsConsts.UserEntity;

interface Kind {
  readonly Room: new (lair: Lair) => BossRoom;
  /** All servers share its bosses; else each has its own. */
  readonly isShared?: boolean;
  /** Left out where all rows of the kind are meant. */
  readonly bossIds?: readonly number[];
}

/** The kinds whose bosses live on whether somebody fights them or not, by `BossBattleType`. */
const KINDS: ReadonlyMap<unknown, Kind> = new Map<number, Kind>([
  [kind.zhongLi, { Room: FieldBoss }],
  [kind.bigSecret, { Room: SecretBoss }],
  [kind.quanMing, { Room: AllPeopleBoss }],
  [kind.tianMing, { Room: DestinyBoss }],
  [kind.csTianMingBoss, { Room: DestinyBoss, isShared: true }],
  [kind.huanjingBoss, { Room: IllusionBoss, isShared: true }],
  [kind.devilBoss, { Room: DevilBoss, isShared: true }],
  [kind.csGuildBoss, { Room: GuildBoss, isShared: true, bossIds: [...ABYSS.phantoms, ABYSS.disguise] }],
  [kind.csWorldBoss, { Room: WorldBoss, isShared: true, bossIds: [WORLD_BOSS.id] }],
]);

/** The bosses of one kind on one server, or on all, and the players who want to hear of them. */
export class BossList {
  readonly followers = new Set<number>();
  /** By boss id. */
  readonly rooms: ReadonlyMap<unknown, BossRoom>;
  private readonly game: GameService;
  private readonly type: number;

  constructor(game: GameService, type: number, serverId: number) {
    this.game = game;
    this.type = type;
    const { Room, bossIds } = KINDS.get(type)!;
    const ids = bossIds ?? rowsOf('c_bossOther').flatMap((row) => (row.type === type ? [row.id] : []));
    this.rooms = new Map(
      ids.map((bossId) => [bossId, new Room({ game, type, bossId, serverId, list: this })]),
    );
  }

  /** Timers look after this too, but the clock may have been set since they last did. */
  catchUp(): void {
    const changes = [...this.rooms.values()].map((room) => room.catchUp());
    if (changes.includes(true)) this.tellFollowers();
  }

  get records(): BossListRecord[] {
    const records = [...this.rooms.values()].map(({ listRecord }) => listRecord);
    if (this.type !== kind.csGuildBoss) return records;
    // The dragon in disguise stands in another place of the list each day.
    const place = new Random(startOfDay(this.game.world.now()) / 1000).whole(0, records.length - 1);
    return records.slice(0, -1).toSpliced(place, 0, records.at(-1)!);
  }

  tellFollowers(): void {
    if (this.followers.size > 0) this.game.send(this.followers, cmdID.syncBossInfo, this.records);
  }
}

/** A list is made when somebody first asks for it. */
export const bossLists = lasting(() => new Map<string, BossList>());

/** The list of a kind as a player sees it; nothing for what is no such kind. */
export function bossListOf(game: GameService, player: Player, type: unknown): BossList | undefined {
  const rules = KINDS.get(type);
  if (!rules) return undefined;
  const serverId = rules.isShared ? 0 : player.user[user.serverId];
  const key = `${serverId}-${type as number}`;
  const list = bossLists(game).get(key) ?? new BossList(game, type as number, serverId);
  bossLists(game).set(key, list);
  list.catchUp();
  return list;
}
