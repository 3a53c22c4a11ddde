import { rowOf } from '../../../content/data';
import { cmdID } from '../../../src/defs/models/battleEntity';
import type { BossListRecord } from '../../../src/defs/protocol/battleMessages';
import type { Deed } from '../../players/Deed';
import type { Player } from '../../players/Player';
import type { ById } from '../../players/records';
import { Company } from '../../rooms/Company';
import { FightRoom } from '../../rooms/FightRoom';
import type { Member } from '../../rooms/Member';
import type { Monster } from '../../rooms/Monster';
import type { Sent } from '../../rooms/Room';
import { leaveRoom } from '../../rooms/rooms';
import type { Action } from '../../services/Action';
import type { GameService } from '../../services/GameService';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import type { Timer } from '../../services/Schedule';
import { shared } from '../shared';
import { mostFights, payFights, type TicketKind } from './entries';
import type { Lives } from './lives';

/** Where a boss lives. */
export interface Lair {
  readonly game: GameService;
  /** As in `BossBattleType`. */
  readonly type: number;
  readonly bossId: number;
  /** 0 for a boss whom all servers share. */
  readonly serverId: number;
  /** The list of its kind, which it keeps up to date. */
  readonly list: { tellFollowers(): void; readonly records: BossListRecord[] };
}

/** What outlasts a restart of the services. */
interface Fate {
  slainAt: number;
  lastOwner?: { id: number; name: string; guildName: string };
  /** The fights that players have paid for, and the start of the life to which they belong. */
  paid?: { life: number; fights: ById<number> };
  /** The players whose fight has been counted for tasks, likewise. */
  counted?: { life: number; playerIds: number[] };
}

const fates = shared<Fate>('boss', () => ({ slainAt: 0 }));

/** Whoever was slain in the future, by a clock that was ahead, lives, and nobody has fought him yet. */
const revived = (fate: Readonly<Fate>): Fate => ({
  ...fate,
  slainAt: 0,
  paid: undefined,
  counted: undefined,
});

const SCATTER = 724;
/** At these shares of his hit points a boss throws everybody about. */
const SCATTERS_AT = [0.75, 0.5, 0.25];

/** The room of one boss through all his lives: when he comes and goes, and what the lists say of him. */
export abstract class BossRoom extends FightRoom {
  readonly lair: Lair;
  abstract readonly mapId: number;
  protected abstract readonly lives: Lives;
  /** Neighbours come by until so many teams are there. */
  protected readonly teams: number = 3;
  protected readonly company = new Company(this);
  /** The start of the present or last life. */
  protected bornAt = 0;
  private nextChange: Timer | undefined;

  constructor(lair: Lair) {
    super(lair.game);
    this.lair = lair;
  }

  // ---- what each kind of boss decides

  /** Refuses a player who may not fight this boss, or takes his payment. */
  protected abstract charge(player: Player, enter: Sent): void;
  /** Gives the rewards for the slain boss, saved in one with his death. What it returns tells the result. */
  protected abstract reward(action: Action, slayer: Member, boss: Monster): () => void;
  /** A life begins, or begins anew because everybody has left. */
  protected reset(): void {
    this.ranks.clear();
  }
  /** An entry is for one life: who has stayed behind would fight the next without its price and checks. */
  protected clearOut(): void {
    for (const member of this.players) {
      this.tell(member, 'enterMapRet', {});
      leaveRoom(this.game, member.player);
    }
  }

  /** His time is up. */
  protected escaped(_boss: Monster): void {
    this.tellAll('syncOver', { ret: 1 });
  }
  /** He has just fallen to or below this share of his hit points. */
  protected hasFallenTo(share: number, boss: Monster, hurt: number): boolean {
    return boss.hp <= share * boss.maxHp && boss.hp + hurt > share * boss.maxHp;
  }

  // ---- his lives

  private get key(): string {
    return `${this.lair.serverId}-${this.lair.bossId}`;
  }
  protected get fate(): Readonly<Fate> {
    const fate = fates.find(this.game, this.key) ?? { slainAt: 0 };
    return fate.slainAt > this.now ? revived(fate) : fate;
  }
  protected changeFate(action: Action): Fate {
    const fate = fates.change(action, this.key);
    return fate.slainAt > action.now ? Object.assign(fate, revived(fate)) : fate;
  }
  protected get life(): ReturnType<Lives> {
    return this.lives(this.now, this.fate.slainAt);
  }

  /** Lets the boss come or go as the time says. Answers whether he did. */
  catchUp(): boolean {
    const { now, boss: before } = this;
    const { from, until, next } = this.life;
    if (before && (from !== this.bornAt || now >= until)) {
      this.removeMonster(before);
      this.escaped(before);
    }
    this.bornAt = from;
    if (!this.boss && now < until && this.fate.slainAt < from) {
      this.clearOut();
      this.spawn();
    }
    const change = this.boss ? Math.min(until, next) : next;
    this.nextChange?.cancel();
    if (change < Infinity) this.nextChange = this.game.schedule.after(change - now, () => this.update());
    return this.boss !== before;
  }

  update(): void {
    if (this.catchUp()) this.lair.list.tellFollowers();
  }

  protected spawn(): void {
    if (this.boss) this.removeMonster(this.boss);
    const boss = (this.boss = this.addMonster(this.lair.bossId, this.ground.middle));
    this.reset();
    this.tellAll('spawnBoss', this.bossRecord(boss));
    for (const member of this.members.values()) {
      const target = this.usualTarget(member);
      if (target.id && member.isAlive && !member.holding && !member.target.id) this.aim(member, target);
    }
  }

  protected override admit(player: Player, enter: Sent): void {
    if (!this.boss) refuse('killAndCding');
    this.charge(player, enter);
  }

  protected override place(member: Member): void {
    super.place(member);
    if (member.isNeighbour && this.boss) this.company.arrive(member, this.boss);
  }

  /** With nobody to fight he recovers. */
  protected override sleep(): void {
    if (this.boss) this.spawn();
  }

  protected override beat(): void {
    if (this.boss) this.letNeighboursFight(this.players[0].player, this.teams, this.boss);
  }

  /** For a second. */
  protected letNeighboursFight(player: Player, teams: number, boss: Monster): void {
    this.company.gather(teams, rowOf('t_monster', boss.npcId)!.level!, player);
    this.company.act((damage) => this.blowOfNeighbour(damage));
  }

  protected blowOfNeighbour(damage: number): number {
    return damage;
  }

  protected override struck(member: Member, monster: Monster, hurt: number): void {
    this.ranks.of(member).hurt += hurt;
    if (monster.hp > 0 && SCATTERS_AT.some((share) => this.hasFallenTo(share, monster, hurt))) {
      this.tellAll('executeSkill', { skillId: SCATTER });
      this.company.regroup();
    }
  }

  protected override slain(slayer: Member, boss: Monster): void {
    const tellResult = this.game.act((action) => {
      this.changeFate(action).slainAt = action.now;
      return this.reward(action, slayer, boss);
    });
    tellResult();
    this.catchUp();
    this.lair.list.tellFollowers();
  }

  /** The list names the one who has last won him. */
  protected noteOwner(action: Action, id: number, name: string, guildName: string): void {
    this.changeFate(action).lastOwner = { id, name, guildName };
  }

  /** Where the entry is free, going out and in again must not count as another fight. */
  protected countFight(player: Player, deed: Deed): void {
    const { counted } = this.fate;
    const playerIds = counted?.life === this.bornAt ? counted.playerIds : [];
    if (playerIds.includes(player.id)) return;
    this.game.actFor(player, (call) => {
      player.did(deed);
      this.changeFate(call).counted = { life: this.bornAt, playerIds: [...playerIds, player.id] };
    });
  }

  // ---- fights that are paid for

  /** By player. Who has paid comes back into this life for nothing. */
  protected get paidFights(): Readonly<ById<number>> {
    const { paid } = this.fate;
    return paid?.life === this.bornAt ? paid.fights : {};
  }

  /** Takes the price of as many fights as the player wants at once, unless he has paid for this life. */
  protected takeTickets(player: Player, { num }: Sent, type: TicketKind, deed: Deed): void {
    if (player.id in this.paidFights) return;
    const fights = whole(num ?? 1, 1, mostFights(this.lair.bossId));
    this.game.actFor(player, (call) => {
      payFights(call, type, fights);
      player.did(deed, fights);
      this.changeFate(call).paid = { life: this.bornAt, fights: { ...this.paidFights, [player.id]: fights } };
    });
    this.tellList([player.id]);
  }

  // ---- the list

  get listRecord(): BossListRecord {
    const { boss, fate, bornAt, mapId, lair } = this;
    return {
      type: lair.type,
      npcId: lair.bossId,
      hp: boss?.hp ?? 0,
      bornTime: bornAt,
      deadTime: boss ? this.leavesAt : fate.slainAt >= bornAt ? fate.slainAt : this.life.until,
      mapLogicId: lair.bossId,
      mapId,
      userIdList: boss ? Object.keys(this.paidFights) : [],
      lastOwnerUId: fate.lastOwner?.id ?? 0,
      lastOwnerUName: fate.lastOwner?.name ?? '',
      lastOwnerGName: fate.lastOwner?.guildName ?? '',
    };
  }

  /** The `deadTime` of a living boss. The devil field takes one that lies in the past for "away". */
  protected get leavesAt(): number {
    return 0;
  }

  protected tellList(playerIds: Iterable<number>): void {
    this.game.send(playerIds, cmdID.syncBossInfo, this.lair.list.records);
  }
}
