import { isPlainObject } from '../../src/core/base/values';
import { spItemIdKey as item } from '../../src/defs/enums/items';
import { RoleType } from '../../src/defs/enums/world';
import type {
  BattleNews,
  BossRecord,
  MonsterRecord,
  TargetRecord,
} from '../../src/defs/protocol/battleMessages';
import { id_c_msgCode } from '../../src/defs/tables/rowIds';
import { REVIVE_PRICE, REVIVE_WAIT } from '../../src/rules/revival';
import { SECOND } from '../../src/rules/time/serverDays';
import { CLEARING, type Ground, near, type Point } from './grounds';
import { type Hero, type Member, NOBODY } from './Member';
import { Monster } from './Monster';
import { Ranks } from './Ranks';
import { readPositions, Room, type Sent } from './Room';

/** Nobody arrives inside the boss. */
const ARRIVAL_SPREAD = 70;
/** Of so many places each takes the one with the most room, so that his name can be read. */
const CHOICE = 8;
/** Names are so much broader than high. */
const NAME_SHAPE = 4;
/** Whoever hits something is about this near to it, in pixels; some shoot a little farther. */
const REACH = 300;
const REVIVE_AT_ONCE = 1;

/**
 * A room in which heroes and monsters fight. It keeps their hit points and targets; the clients work out the
 * hits. Each reports those of its own heroes, and the master's also the moves, targets and hits of the monsters.
 */
export abstract class FightRoom extends Room {
  readonly ground: Ground = CLEARING;
  readonly ranks = new Ranks();
  /** The living ones, the boss among them. */
  readonly monsters = new Map<number, Monster>();
  boss: Monster | undefined;
  /** Seconds until a fallen team may come back for nothing. */
  readonly reviveWait: number = REVIVE_WAIT.usual;
  private master: Member | undefined;
  /** Monsters whose hit points are told when the message that changed them is through. */
  private readonly wounded = new Set<Monster>();

  // ---- what each kind of fight decides

  /** Whether a player may attack another. */
  mayAttack(_member: Member, _other: Member): boolean {
    return true;
  }
  /** The hit points that a reported hurt takes from a monster; below 0 it heals. */
  protected worthOf(_member: Member, _monster: Monster, hurt: number): number {
    return hurt;
  }
  /** The same for a monster's hit on a hero. */
  protected harmOf(_hero: Hero, hurt: number): number {
    return hurt;
  }
  /** A monster has lost hit points, and may have none left. */
  protected struck(_member: Member, _monster: Monster, _hurt: number): void {}
  protected slain(_member: Member, _monster: Monster): void {}
  /** The last hero of a team has fallen. */
  protected fallen(_member: Member, _killer: Member | undefined): void {}
  protected revived(_member: Member, _hasPaid: boolean): void {}
  /** Once a second while players are there. */
  protected beat(): void {}

  /** Whom a team attacks when it has nothing else to do. */
  usualTarget(_member: Member): TargetRecord {
    return this.boss?.asTarget ?? NOBODY;
  }

  protected bossRecord(boss: Monster): BossRecord {
    return boss.record;
  }

  // ---- coming and going

  protected entranceFor(_member: Member): Point {
    return this.ground.entrance;
  }

  protected place(member: Member): void {
    const entrance = this.entranceFor(member);
    const others = [...this.members.values()].flatMap((other) =>
      other === member ? [] : (other.place ?? []),
    );
    const roomAt = ({ x, y }: Point): number =>
      Math.min(...others.map((other) => Math.max(Math.abs(x - other.x) / NAME_SHAPE, Math.abs(y - other.y))));
    const places = Array.from({ length: CHOICE }, () => near(entrance, ARRIVAL_SPREAD, this.random));
    member.standAt(places.reduce((best, place) => (roomAt(place) > roomAt(best) ? place : best)));
  }

  protected override wake(): void {
    this.timers.every(SECOND, () => this.beat());
  }

  protected get monsterList(): MonsterRecord[] {
    const others = [...this.monsters.values()].filter((monster) => monster !== this.boss);
    return [...others, ...this.gatherPoints.values()].map(({ record }) => record);
  }

  protected override view(member: Member): BattleNews['syncEnter'] {
    return {
      ...super.view(member),
      me: { posArr: [...member.places.values()] },
      boss: this.boss && this.bossRecord(this.boss),
      monsterList: this.monsterList,
    };
  }

  protected override welcome(member: Member): void {
    if (!member.isNeighbour) {
      // Records show every hero in full health.
      for (const { id, heroes, isAlive } of this.members.values()) {
        for (const { id: heroId, hp, maxHp } of isAlive ? heroes : []) {
          if (hp < maxHp) this.tell(member, 'syncHp', { id, heroId, hp });
        }
      }
      this.master ??= member;
      this.tell(member, 'syncMasterUser', { id: this.master.id });
    }
    this.aim(member, this.usualTarget(member));
  }

  protected override farewell(member: Member): void {
    this.forget(member.id);
    if (member !== this.master) return;
    this.master = this.players[0];
    if (this.master) this.tellAll('syncMasterUser', { id: this.master.id });
  }

  // ---- monsters

  protected addMonster(npcId: number, place: Point): Monster {
    const monster = new Monster(this.newId(), npcId, place);
    this.monsters.set(monster.id, monster);
    return monster;
  }

  protected removeMonster(monster: Monster): void {
    this.monsters.delete(monster.id);
    if (monster === this.boss) this.boss = undefined;
    this.forget(monster.id);
  }

  override on_syncPos(member: Member, sent: Sent): void {
    if (sent.type !== RoleType.monster) return super.on_syncPos(member, sent);
    const monster = this.monsterOf(member, sent.id);
    const [position] = readPositions(sent.posArr);
    if (!monster || !position) return;
    monster.place = position;
    this.tellAll('syncPos', { id: monster.id, type: RoleType.monster, posArr: [position] }, member);
  }

  /** A monster on which this member may report. */
  private monsterOf(member: Member, id: unknown): Monster | undefined {
    return member === this.master ? this.monsters.get(id as number) : undefined;
  }

  // ---- targets

  aim(who: Member | Monster, target: TargetRecord): void {
    who.target = target;
    this.tellAll('syncTarget', { id: who.id, type: who.asTarget.type, target });
  }

  on_syncTarget(member: Member, { id, type, senderId, senderType }: Sent): void {
    const victim = type === RoleType.player ? this.members.get(id as number) : undefined;
    if (senderType === RoleType.monster) {
      const monster = this.monsterOf(member, senderId);
      if (!monster || monster.target.id === id) return;
      if (victim?.isAlive) this.aim(monster, victim.asTarget);
      else if (id === 0) this.callBack(monster);
    } else if (senderId === member.id && member.isAlive) {
      const target = id === 0 ? NOBODY : (victim ?? this.monsters.get(id as number))?.asTarget;
      if (target && (!victim || this.isEnemy(member, victim))) this.aim(member, target);
    }
  }

  isEnemy(member: Member, other: Member): boolean {
    return other !== member && other.isAlive && this.mayAttack(member, other);
  }

  placeOf({ id }: TargetRecord): Point | undefined {
    return this.monsters.get(id)?.place ?? this.members.get(id)?.place;
  }

  private callBack(monster: Monster): void {
    this.aim(monster, NOBODY);
    if (monster !== this.boss) return;
    monster.place = monster.home;
    this.tellAll('syncBossBack', monster.home);
  }

  /** Nobody goes on attacking what has fallen or left. */
  private forget(id: number): void {
    for (const monster of this.monsters.values()) if (monster.target.id === id) this.aim(monster, NOBODY);
    for (const member of this.members.values()) {
      if (member.target.id === id) this.aim(member, this.usualTarget(member));
    }
  }

  // ---- hits

  on_syncHurt(member: Member, sent: unknown): void {
    for (const record of Array.isArray(sent) ? sent : []) {
      if (isPlainObject(record) && isPlainObject(record.attack) && isPlainObject(record.hurt)) {
        this.hear(member, record.attack, record.hurt);
      }
    }
    this.tellWounds();
  }

  private hear(reporter: Member, attack: Sent, { id, type, heroId, hurt }: Sent): void {
    if (typeof hurt !== 'number' || !Number.isFinite(hurt)) return;
    const isOwn = attack.type === RoleType.player;
    const attacker = isOwn && attack.id === reporter.id ? reporter.hero(attack.heroId) : undefined;
    if (isOwn ? !attacker || !reporter.isAlive : !this.monsterOf(reporter, attack.id)) return;
    const amount = Math.trunc(hurt);
    if (type === RoleType.player) {
      const victim = this.members.get(id as number);
      const hero = victim?.hero(heroId);
      if (!victim || !hero) return;
      const foe = attacker ? victim.places.get(hero.id)! : this.monsters.get(attack.id as number)!.place;
      // Of other players' heroes a client knows only what it was told.
      if (isOwn !== (victim === reporter)) this.noticeAt(reporter, [attacker ?? hero], foe, REACH);
      this.hitHero(isOwn ? reporter : undefined, victim, hero, amount);
      return;
    }
    const monster = this.monsters.get(id as number);
    if (monster && attacker) {
      this.noticeAt(reporter, [attacker], monster.place, REACH);
      this.hitMonster(reporter, monster, amount);
    } else if (monster && amount < 0) this.change(monster, amount);
  }

  /** Call `tellWounds` after the last of some hits. */
  hitMonster(member: Member, monster: Monster, reported: number): void {
    const hurt = this.change(monster, this.worthOf(member, monster, reported));
    if (hurt <= 0) return;
    this.struck(member, monster, hurt);
    if (monster.hp > 0) return;
    this.tellWounds();
    this.removeMonster(monster);
    this.slain(member, monster);
  }

  /** Gives the hit points that were really lost. */
  private change(monster: Monster, hurt: number): number {
    const before = monster.hp;
    monster.hp = Math.max(0, Math.min(monster.maxHp, before - hurt));
    if (monster.hp !== before) this.wounded.add(monster);
    return before - monster.hp;
  }

  tellWounds(): void {
    for (const { id, hp } of this.wounded) this.tellAll('syncHp', { id, hp });
    this.wounded.clear();
  }

  /** Without an attacker it is a monster's hit. */
  hitHero(attacker: Member | undefined, victim: Member, hero: Hero, reported: number): void {
    if (hero.hp <= 0 || (reported > 0 && attacker && !this.isEnemy(attacker, victim))) return;
    const hurt = attacker ? reported : this.harmOf(hero, reported);
    const hp = Math.max(0, Math.min(hero.maxHp, hero.hp - hurt));
    if (hp === hero.hp) return;
    if (hp === 0 && this.standsUp(victim, hero)) return;
    hero.hp = hp;
    this.tellAll('syncHp', { id: victim.id, heroId: hero.id, hp });
    if (hp > 0) return;
    if (!victim.isAlive) return this.fall(victim, attacker);
    for (const monster of this.monsters.values()) {
      if (monster.target.heroId === hero.id) this.aim(monster, victim.asTarget);
    }
  }

  private standsUp(member: Member, hero: Hero): boolean {
    if (hero.revived >= hero.revivals || this.random.next() >= hero.revivalChance) return false;
    hero.revived++;
    hero.hp = hero.maxHp;
    const { x, y } = member.places.get(hero.id)!;
    this.tellAll('syncReviveHero', { id: member.id, heroId: hero.id, hp: hero.hp, x, y });
    return true;
  }

  // ---- falling and coming back

  private fall(member: Member, killer: Member | undefined): void {
    member.fellAt = this.now;
    member.holding?.release();
    this.aim(member, NOBODY);
    this.forget(member.id);
    if (killer) {
      const { iconId: attackIconId, name: attackName } = killer;
      this.tellAll('syncEvent', { attackIconId, attackName, iconId: member.iconId, userName: member.name });
    }
    this.tell(member, 'syncPlayerDie', {});
    this.fallen(member, killer);
    if (member.isNeighbour) this.reviveInTime(member);
  }

  on_syncRevive(member: Member, { type }: Sent): void {
    if (member.isAlive) return;
    if (type !== REVIVE_AT_ONCE) return this.reviveInTime(member);
    if (member.player.count(item.diamond) < REVIVE_PRICE) {
      // His dialog has closed, and without it he would lie there for good.
      this.tell(member, 'syncTips', { code: id_c_msgCode.noDiamond });
      return this.tell(member, 'syncPlayerDie', {});
    }
    this.game.actFor(member.player, ({ player }) => player.pay([[item.diamond, REVIVE_PRICE]]));
    this.revive(member, true);
  }

  private reviveInTime(member: Member): void {
    const { fellAt } = member;
    const wait = fellAt + this.reviveWait * SECOND - this.now;
    if (wait <= 0) return this.revive(member, false);
    member.timers.after(wait, () => {
      if (!member.isAlive && member.fellAt === fellAt) this.revive(member, false);
    });
  }

  private revive(member: Member, hasPaid: boolean): void {
    this.place(member);
    this.tellAll('syncRevive', member.record);
    this.revived(member, hasPaid);
    this.aim(member, this.usualTarget(member));
  }

  // ---- ranks

  on_userRank(member: Member): void {
    this.tell(member, 'userRank', this.ranks.players);
  }

  on_guildRankAll(member: Member): void {
    this.tell(member, 'guildRankAll', this.ranks.guilds);
  }
}
