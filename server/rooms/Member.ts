import { rowOf } from '../../content/data';
import { fightValue } from '../../content/growth';
import { Scale_Num } from '../../src/defs/consts/scale';
import { type HeroJob, heroPropKey as prop } from '../../src/defs/enums/heroes';
import { Direction, RoleType } from '../../src/defs/enums/world';
import type { PlayerRecord, Position, TargetRecord } from '../../src/defs/protocol/battleMessages';
import { dsConsts } from '../../src/defs/protocol/dsConsts';
import { type GuildTag, guildOf } from '../features/guild/guilds';
import { isNeighbour } from '../players/neighbours';
import type { Player } from '../players/Player';
import type { HeroRecord } from '../players/records';
import { shownHeroes } from '../players/shownHeroes';
import type { GameService } from '../services/GameService';
import type { Point } from './grounds';
import type { Prize } from './Prize';
import { Timers } from './Timers';

const user = dsConsts.UserEntity;
const field = dsConsts.HeroEntity;

export const NOBODY: TargetRecord = { id: 0, type: RoleType.monster, heroId: 0 };

/** A hero as he was when his player came in. */
export interface Hero {
  readonly id: number;
  readonly job: HeroJob;
  readonly maxHp: number;
  readonly attack: number;
  /** How often in one life of the team he may stand up again by himself, and his chance each time. */
  readonly revivals: number;
  readonly revivalChance: number;
  hp: number;
  revived: number;
}

function heroOf({ [field.id]: id, [field.tempId]: row, [field.propArr]: values }: HeroRecord): Hero {
  const maxHp = fightValue(values, prop.maxHp, prop.maxHpTemp, prop.maxHpScale2);
  return {
    id,
    job: rowOf('t_hero', row)!.job as HeroJob,
    maxHp,
    attack: fightValue(values, prop.attack, prop.attackTemp, prop.attackScale2),
    revivals: values[prop.reviveCount],
    revivalChance: values[prop.reviveHPScale] / Scale_Num,
    hp: maxHp,
    revived: 0,
  };
}

/** A player or a neighbour in a room, from his entry until he leaves. */
export class Member {
  readonly player: Player;
  readonly id: number;
  readonly isNeighbour: boolean;
  /** In a fight it stays the one with which he came. */
  guild: GuildTag;
  /** The leader comes first. */
  readonly heroes: readonly Hero[];
  /** They end when he leaves. */
  readonly timers: Timers;
  /** Where his heroes were last seen, by hero id. */
  readonly places = new Map<number, Position>();
  target = NOBODY;
  /** What he is picking or gathering. */
  holding: Prize | undefined;
  fellAt = 0;

  constructor(game: GameService, player: Player) {
    this.player = player;
    this.id = player.id;
    this.isNeighbour = isNeighbour(player);
    this.guild = guildOf(game, player.id);
    this.heroes = player.state.heroes.toSorted((a, b) => a[field.fightSort] - b[field.fightSort]).map(heroOf);
    this.timers = new Timers(game.schedule);
  }

  get name(): string {
    return this.player.user[user.nickName];
  }
  get iconId(): number {
    return this.player.user[user.iconId];
  }
  get level(): number {
    return this.player.user[user.lvl];
  }
  get combat(): number {
    return this.player.user[user.combat];
  }
  /** The first hero who still stands. */
  get front(): Hero | undefined {
    return this.heroes.find(({ hp }) => hp > 0);
  }
  /** Where the first hero who still stands was last seen. */
  get place(): Position | undefined {
    return this.front && this.places.get(this.front.id);
  }
  get isAlive(): boolean {
    return this.front !== undefined;
  }
  get asTarget(): TargetRecord {
    return { id: this.id, type: RoleType.player, heroId: this.front?.id ?? 0 };
  }

  hero(id: unknown): Hero | undefined {
    return this.heroes.find((hero) => hero.id === id);
  }

  /** The whole team stands there in full health. */
  standAt({ x, y }: Point): void {
    for (const hero of this.heroes) {
      hero.hp = hero.maxHp;
      hero.revived = 0;
      this.places.set(hero.id, { id: hero.id, x, y, dir: Direction.up });
    }
  }

  get record(): PlayerRecord {
    const { id, name, iconId, guild, heroes, target } = this;
    return {
      id,
      type: RoleType.player,
      name,
      iconId,
      guildId: guild.id,
      guildName: guild.name,
      mhId: heroes[0].id,
      hp: heroes.reduce((sum, { hp }) => sum + hp, 0),
      maxHp: heroes.reduce((sum, { maxHp }) => sum + maxHp, 0),
      target,
      posArr: [...this.places.values()],
      data: { v: shownHeroes(this.player) },
    };
  }
}
