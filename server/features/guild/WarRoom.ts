/*
 * Runs a guild war as a room that goes from preparing through fighting and an egg hunt to its
 * close, as the clock demands. Each beat first follows the clock and then does the work of the
 * phase: it pays out pillars, posts guards and sends neighbours on errands. Points go through
 * score and record into the saved war, and the ranks are sent at most once a beat, at its end. A
 * member must have been welcomed before anything is scored for him, because welcome creates his
 * warrior.
 */
import { rankTypeKey } from '../../../src/defs/enums/ranks';
import type { TargetRecord } from '../../../src/defs/protocol/battleMessages';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { footOf, HITS_A_GUARD, PILLARS, RUIN_GUARD, SECONDS_A_CAPTURE } from '../../../src/rules/guild';
import { REVIVE_WAIT } from '../../../src/rules/revival';
import { SECOND } from '../../../src/rules/time/serverDays';
import type { Player } from '../../players/Player';
import { Company, neighboursNear } from '../../rooms/Company';
import { FightRoom } from '../../rooms/FightRoom';
import { distance, type Ground, near, type Point } from '../../rooms/grounds';
import { type Member, NOBODY } from '../../rooms/Member';
import type { Monster } from '../../rooms/Monster';
import { Chest, GatherPoint, type Prize } from '../../rooms/Prize';
import { sumByGuild } from '../../rooms/Ranks';
import type { Sent } from '../../rooms/Room';
import type { GameService } from '../../services/GameService';
import { whole } from '../../services/input';
import { refuse } from '../../services/refuse';
import { findGuild, guildOf, rankOf } from './guilds';
import { BOXES, closeWars } from './warResults';
import { byScore, forgetFuture, isDecided, openWars, type Warrior, wars } from './wars';
import type { WarTimes } from './warTimes';

/**
 * Guilds ranked below this place are refused at the entrance.
 */
const GUILDS = 8;
/**
 * Points go to single warriors: three comrades who capture a pillar together get 30 each, and then
 * 5 each at every yield.
 */
const POINTS = { guard: 5, kill: 20, capture: 30, pillar: 5 };
/** Comrades this near to whoever captures a pillar have captured it with him. */
const BESIDE = 200;
/** A pillar brings its points to those who captured it. */
const SECONDS_A_YIELD = 5;
/** So often one of the neighbours makes for a pillar. */
const SECONDS_A_RAID = 40;
/** Pixels that heroes walk in a second. */
const PACE = 300;
const BETWEEN_ARRIVALS = SECOND;
/** They stand at both sides behind a pillar, clear of what it tells and of those who capture it. */
const GUARDS = { beside: 165, behind: 95, back: 10 * SECOND };
/** Where the guilds arrive and come back to life, in the order in which they come. */
const CAMPS = [
  [1440, 2090],
  [880, 1800],
  [2000, 1800],
  [1440, 1250],
  [880, 2040],
  [2000, 2040],
  [620, 1920],
  [2260, 1920],
].map(([x, y]) => ({ x, y }));
/** The chance of an idle neighbour to set out for an egg, each second. */
const EAGERNESS = 0.2;
/**
 * The map is filled up to count, within reach of the middle; each is the most that one warrior may
 * pick. The two large numbers are the item ids handed to the winner.
 */
const EGGS = { count: 12, reach: 330, seconds: 2, each: 5, coloured: 1_300_012, golden: 1_300_013 };

/**
 * A war moves through these in this order and never back.
 */
type Phase = 'preparing' | 'fighting' | 'eggs' | 'closed';

/** One war of a server. Scores are saved as they are made; pillars and eggs live only here. */
export class WarRoom extends FightRoom {
  override readonly ground: Ground = { middle: { x: 1440, y: 1790 }, entrance: CAMPS[0] };
  override readonly reviveWait = REVIVE_WAIT.crowd;
  readonly times: WarTimes;
  private readonly serverId: number;
  private readonly company = new Company(this);
  /** Player ids by pillar. */
  private readonly captors = new Map<GatherPoint, number[]>();
  /** By guild. */
  private readonly camps = new Map<number, Point>();
  /** Neighbours on their way to a pillar or an egg. */
  private readonly errands = new WeakSet<Member>();
  private phase: Phase = 'preparing';
  /**
   * Counts only the beats of the fighting phase, and the intervals below are measured by it.
   */
  private beats = 0;
  private hasNewScores = false;

  constructor(game: GameService, serverId: number, times: WarTimes) {
    super(game);
    this.serverId = serverId;
    this.times = times;
    for (const corner of PILLARS) this.raisePillar(footOf(corner));
    game.act((action) => {
      closeWars(action, serverId);
      const record = openWars(action, serverId);
      // It was decided before its end, by a clock that was ahead or at an earlier hour of the day.
      if (action.now < times.ends && isDecided(record, times.opens)) forgetFuture(record, action.now);
      // A war with the same opening time is kept, so a room built anew during a war finds its
      // warriors and scores again.
      if (record.current.opens !== times.opens) record.current = { opens: times.opens, warriors: {} };
    });
  }

  // ---- scores

  private get warriors(): Readonly<Record<number, Warrior>> {
    // Looked up afresh at each use, because the current war in the record can be replaced. Changes
    // belong in record, which also tells the player.
    return wars.find(this.game, this.serverId)!.current.warriors;
  }

  /** Changes a warrior together with his player, and tells him. */
  private record(id: number, change: (warrior: Warrior, player: Player) => void): void {
    // Works through the world's players and not the room's members, so a captor who has left still
    // earns from his pillar; only the message needs him to be here.
    this.game.actFor(this.game.world.players.get(id)!, (call) =>
      change(openWars(call, this.serverId).current.warriors[id], call.player),
    );
    const member = this.members.get(id);
    if (member) this.tellSelf(member);
  }

  private score(id: number, points: number): void {
    // The clock is checked besides the phase, since the phase changes only when followClock runs.
    // Points made between the end and the next beat are dropped.
    if (this.phase !== 'fighting' || this.now >= this.times.ends) return;
    this.record(id, (warrior) => (warrior.score += points));
    this.hasNewScores = true;
  }

  private tellSelf(member: Member): void {
    const { score, boxes: rewards, eggs: pickedNum } = this.warriors[member.id];
    this.tell(member, 'syncSelf', { score, rewards, pickedNum, pickMax: EGGS.each });
  }

  private tellRanks(): void {
    const players = byScore(this.warriors);
    this.tellAll('syncGuildRanks', sumByGuild(players));
    this.tellAll('syncRanks', players);
    this.hasNewScores = false;
  }

  override on_userRank(member: Member): void {
    this.tell(member, 'userRank', byScore(this.warriors));
  }

  override on_guildRankAll(member: Member): void {
    this.tell(member, 'guildRankAll', sumByGuild(byScore(this.warriors)));
  }

  on_getPReward({ id }: Member, { idx }: Sent): void {
    const index = whole(idx, 0, BOXES.length - 1);
    const [need, item, count] = BOXES[index];
    this.record(id, ({ score, boxes }, player) => {
      // Too low a score or a box already taken changes nothing, and the player merely hears his
      // state again. The mark is set together with the gift, so a box is given once.
      if (score < need || boxes[index]) return;
      boxes[index] = 1;
      player.give([[item, count]]);
    });
  }

  // ---- coming and going

  protected override admit(player: Player): void {
    const guild = findGuild(this.game, player.id) ?? refuse('wsNoGuild');
    // Whoever has already been in this war for one guild can't come back for another.
    if ((this.warriors[player.id]?.guildId ?? guild.id) !== guild.id) refuse('notInSameGild');
    const rank = this.game.act((action) => rankOf(action, guild, rankTypeKey.guildCombatRank));
    if (rank > GUILDS) refuse('wsGuildNotTop8');
    // Brings the phase up to date for the newcomer without waiting for the next beat.
    this.followClock();
  }

  protected override entranceFor({ guild }: Member): Point {
    // A guild keeps the camp it got with its first member. The count of known guilds chooses the
    // next: the third guild gets index 2, and a ninth, possible when ranks shift during a war,
    // shares the first camp.
    const camp = this.camps.get(guild.id) ?? CAMPS[this.camps.size % CAMPS.length];
    this.camps.set(guild.id, camp);
    return camp;
  }

  protected override welcome(member: Member): void {
    super.welcome(member);
    const { id, name: nickName, guild } = member;
    const names = { userId: id, nickName, guildId: guild.id, guildName: guild.name };
    this.game.act((action) => {
      // Someone who returns keeps his score, boxes and eggs. This has to come before tellSelf,
      // which reads the entry.
      openWars(action, this.serverId).current.warriors[id] ??= {
        ...names,
        score: 0,
        hurt: 0,
        boxes: BOXES.map(() => 0),
        eggs: 0,
      };
    });
    // Neighbours stop here, so only real players set off the chain of arrivals.
    if (member.isNeighbour) return;
    const { begins, ends, closes } = this.times;
    this.tell(member, 'syncMapData', {
      prepareEndTime: begins,
      battleEndTime: ends,
      eggactCloseTime: closes,
    });
    this.tellSelf(member);
    this.tellRanks();
    this.callNeighbour(member);
  }

  /** Each guild of neighbours sends the one who is nearest to the player's level; they come one by one. */
  private callNeighbour(member: Member): void {
    const { player } = member;
    member.timers.after(BETWEEN_ARRIVALS, () => {
      const next = neighboursNear(this.game, player, player.user[dsConsts.UserEntity.lvl]).find((one) => {
        const { id } = guildOf(this.game, one.id);
        // Neighbours without a guild are passed over, as are guilds that already have a neighbour
        // in the room. Once nobody is left, the chain ends.
        return (
          id && ![...this.members.values()].some(({ isNeighbour, guild }) => isNeighbour && guild.id === id)
        );
      });
      if (!next) return;
      this.enter(next);
      this.callNeighbour(member);
    });
  }

  // ---- phases

  private followClock(): void {
    const { now, times } = this;
    // These are separate checks and not alternatives, so a clock that has moved far runs through
    // several phases in one call, each with its own work. At a time past closes, a preparing war
    // begins, lays its eggs and closes at once.
    if (this.phase === 'preparing' && now >= times.begins) this.begin();
    if (this.phase === 'fighting' && now >= times.ends) this.layEggs();
    if (this.phase === 'eggs' && now >= times.closes) {
      this.phase = 'closed';
      this.tellAll('syncQuitMap', {});
    }
  }

  private begin(): void {
    this.phase = 'fighting';
    this.tellAll('syncReady', {});
    this.postGuards();
  }

  protected override beat(): void {
    this.followClock();
    if (this.phase === 'eggs') {
      this.scatterEggs();
      this.huntEggs();
    }
    if (this.phase !== 'fighting') return;
    this.beats++;
    // The beats of all pillars fall together: one captured at beat 3 pays first at beat 5, then at
    // 10. Someone listed at two pillars is paid for both.
    if (this.beats % SECONDS_A_YIELD === 0)
      for (const id of [...this.captors.values()].flat()) this.score(id, POINTS.pillar);
    // Every tenth beat, so a slain guard's post stays empty for ten beats at most.
    if (this.beats % (GUARDS.back / SECOND) === 0) this.postGuards();
    if (this.beats % SECONDS_A_RAID === 0) this.raid();
    this.company.act();
    // Sent last, so that all points of this beat go out in one message.
    if (this.hasNewScores) this.tellRanks();
  }

  // ---- the fight

  override mayAttack(member: Member, other: Member): boolean {
    return this.phase === 'fighting' && member.guild.id !== other.guild.id;
  }

  /** Players choose for themselves. */
  override usualTarget(member: Member): TargetRecord {
    const guards = [...this.monsters.values()];
    const isBusy = !member.isNeighbour || member.holding || this.errands.has(member);
    // The id spreads the neighbours over the guards: id 17 among 6 guards takes the one at index
    // 5. Those holding something or on an errand get no target, which would draw them away.
    return isBusy || guards.length === 0 ? NOBODY : guards[member.id % guards.length].asTarget;
  }

  private postGuards(): void {
    // A pillar with its foot at 1000, 1500 gets posts at 835, 1405 and 1165, 1405.
    const posts = PILLARS.map(footOf).flatMap(({ x, y }) =>
      [-1, 1].map((side) => ({ x: x + side * GUARDS.beside, y: y - GUARDS.behind })),
    );
    const homes = [...this.monsters.values()].map(({ home }) => home);
    // Compared by home and not by present place, so a post counts as taken for as long as its
    // guard is in the list.
    const free = posts.filter((post) => !homes.some((home) => distance(home, post) < 1));
    const guards = free.map((post) => this.addMonster(RUIN_GUARD, post));
    if (guards.length > 0)
      this.tellAll('syncMonsterList', { monsterList: guards.map(({ record }) => record) });
  }

  protected override worthOf(_member: Member, guard: Monster): number {
    // Rounded up, so that HITS_A_GUARD times this amount covers the whole of maxHp: 1000 divided
    // by 30 gives 34.
    return Math.ceil(guard.maxHp / HITS_A_GUARD);
  }

  protected override slain({ id }: Member): void {
    this.score(id, POINTS.guard);
  }

  protected override fallen(_member: Member, killer: Member | undefined): void {
    if (killer) this.score(killer.id, POINTS.kill);
  }

  private raisePillar(place: Ground['middle']): void {
    const won = (captor: Member): void => {
      const ids = this.comradesBeside(captor).map(({ id }) => id);
      // Replaces the former captors, who earn nothing more from this pillar. The list is fixed at
      // the capture: whoever walks away keeps earning, and whoever comes later doesn't.
      this.captors.set(pillar, ids);
      for (const id of ids) this.score(id, POINTS.capture);
    };
    const pillar: GatherPoint = new GatherPoint(
      this,
      { place, seconds: SECONDS_A_CAPTURE, won },
      { npcId: 0, stays: true },
    );
  }

  /** Himself among them. */
  private comradesBeside(captor: Member): Member[] {
    return [...this.members.values()].filter(
      ({ guild, place }) => guild.id === captor.guild.id && place && distance(place, captor.place!) <= BESIDE,
    );
  }

  override on_gather(member: Member, sent: Sent): void {
    const owner = this.gatherPoints.get(whole(sent.id))?.guild;
    // A guild can't capture its own pillar again, which would otherwise bring the points for a
    // capture over and over. Such a request is dropped silently, as is any outside the fight.
    if (this.phase === 'fighting' && owner?.id !== member.guild.id) super.on_gather(member, sent);
  }

  private raid(): void {
    const raider = this.random.pick(
      [...this.members.values()].filter((one) => one.isNeighbour && one.isAlive),
    );
    const pillar = this.random.pick(
      [...this.gatherPoints.values()].filter(({ guild }) => guild?.id !== raider?.guild.id),
    );
    // Either pick may come up empty, when no neighbour is alive or his guild holds all pillars.
    if (!raider || !pillar) return;
    this.aim(raider, NOBODY);
    // Asked again on arrival, because the fight may have ended or his guild may have won the
    // pillar while he walked.
    this.fetch(raider, pillar, () => this.phase === 'fighting' && pillar.guild?.id !== raider.guild.id);
  }

  /** A neighbour walks to a prize and takes it, if he still may when he is there. */
  private fetch(neighbour: Member, prize: Prize, mayTake: () => boolean): void {
    const { x, y } = prize.place;
    // Measured before the move, as the walking time depends on where he sets out.
    const way = distance(neighbour.place!, prize.place);
    this.errands.add(neighbour);
    this.move(
      neighbour,
      neighbour.heroes.map(({ id }) => ({ id, x, y })),
    );
    // A way of 600 pixels takes two seconds at this pace.
    neighbour.timers.after((way / PACE) * SECOND, () => {
      // Cleared whether or not he gets the prize; otherwise he would count as busy and never be
      // sent out again.
      this.errands.delete(neighbour);
      // He must stand exactly on the spot, so a death or another move in the meantime makes the
      // errand void.
      const isThere = neighbour.isAlive && distance(neighbour.place!, prize.place) === 0;
      if (isThere && mayTake()) prize.take(neighbour);
    });
  }

  // ---- the eggs

  private layEggs(): void {
    this.phase = 'eggs';
    // The result has to be settled first, since outcomeFor reads it from the last war.
    this.game.act((action) => closeWars(action, this.serverId));
    for (const member of this.members.values()) {
      this.tell(member, 'syncTips', { tips: this.outcomeFor(member) });
      // Gathering and targets are dropped before pillars and guards vanish, so nobody goes on with
      // something that is gone.
      member.holding?.release();
      this.aim(member, NOBODY);
    }
    this.gatherPoints.clear();
    this.monsters.clear();
    this.tellAll('syncMonsterList', { monsterList: [] });
    this.scatterEggs();
  }

  /** Short enough for one line: it shows for a moment only. */
  private outcomeFor({ guild }: Member): string {
    const { guilds } = wars.find(this.game, this.serverId)!.last;
    if (guilds.length === 0) return '争夺战结束，没有人占领遗迹';
    // A guild missing from the result gives -1 + 1 = 0, which selects the text for no score.
    const place = guilds.findIndex(({ guildId }) => guildId === guild.id) + 1;
    if (place === 1) return '我们赢了，遗迹是我们的！';
    return `${guilds[0].guildName}占领了遗迹，我们${place > 0 ? `第${place}名` : '没有得分'}`;
  }

  /** Fills the map with eggs again once half of them are gone. */
  private scatterEggs(): void {
    // With 12 eggs to a full map, 7 left change nothing and 6 left bring 6 new ones. On most beats
    // this returns here and sends nothing.
    if (this.chests.size > EGGS.count / 2) return;
    // Ends only because a new Chest enters itself into chests; layEgg doesn't add it.
    while (this.chests.size < EGGS.count)
      this.layEgg(this.random.next() < 1 / 4 ? EGGS.golden : EGGS.coloured);
    this.tellAll('synChestList', { chestList: [...this.chests.values()].map(({ record }) => record) });
  }

  private huntEggs(): void {
    for (const member of this.members.values()) {
      const isIdle = member.isNeighbour && member.isAlive && !member.holding && !this.errands.has(member);
      if (!isIdle || !this.mayPick(member) || this.random.next() >= EAGERNESS) continue;
      // There is an egg to pick, because beat calls scatterEggs right before this.
      const egg = this.random.pick([...this.chests.values()])!;
      // Someone else may have taken the egg while he walked.
      this.fetch(member, egg, () => this.chests.has(egg.id));
    }
  }

  private layEgg(item: number): Chest {
    const won = ({ id }: Member): void =>
      this.record(id, (warrior, player) => {
        warrior.eggs++;
        player.give([[item, 1]]);
      });
    return new Chest(
      this,
      { place: near(this.ground.middle, EGGS.reach, this.random), seconds: EGGS.seconds, won },
      item,
    );
  }

  protected override mayPick({ id }: Member): boolean {
    return this.phase !== 'closed' && this.warriors[id].eggs < EGGS.each;
  }
}
