import { rowsOf } from '../../../../content/data';
import { copyTypeKey } from '../../../../src/defs/enums/fights';
import { userExDataKey as extra } from '../../../../src/defs/enums/player';
import { dsConsts } from '../../../../src/defs/protocol/dsConsts';
import type { NamedRow } from '../../../../src/defs/tables/namedRows';
import { REVIVE_WAIT } from '../../../../src/rules/revival';
import { BossBattleType } from '../../../../src/defs/enums/battle';
import { readNumbers } from '../../../../src/rules/text/parameters';
import type { TargetRecord } from '../../../../src/defs/protocol/battleMessages';
import { SECOND } from '../../../../src/rules/time/serverDays';
import { bringBack } from '../../../players/bringBack';
import { isNeighbour } from '../../../players/neighbours';
import type { Player } from '../../../players/Player';
import type { ById } from '../../../players/records';
import { Company } from '../../../rooms/Company';
import { FightRoom } from '../../../rooms/FightRoom';
import { around } from '../../../rooms/grounds';
import type { Member } from '../../../rooms/Member';
import type { Monster } from '../../../rooms/Monster';
import type { GameService } from '../../../services/GameService';
import { refuse } from '../../../services/refuse';
import { isSameWeek } from '../../../services/serverDay';
import type { Call } from '../../Feature';
import { bossDeeds } from '../bossDeeds';
import { drop, mailSpoils, type Spoils } from '../spoils';

type Row = NamedRow<'c_bossOther'>;
type Win = [isBeaten: 1, unused: 0, last: number];

const { exData } = dsConsts.UserEntity;
const SERVANTS = { wave: 3, most: 6, every: 40 * SECOND, ring: 300 };
/** However strong a team is, he holds out so long from when all are there, or nobody would see him. */
const HOLDS_OUT = 12 * SECOND;
/** So long the fight waits for those whose map is still loading. */
const PATIENCE = 20 * SECOND;

const CHAIN = rowsOf('c_bossOther').filter(({ type }) => type === BossBattleType.cooperate);

function hasWonThisWeek({ user }: Player, bossId: number, now: number): boolean {
  const win = (user[exData][extra.CooperateCopyData] as ById<Win | undefined> | undefined)?.[bossId];
  return win !== undefined && isSameWeek(win[2], now);
}

export function bringWinsBack({ player: { user }, now }: Call): void {
  const wins = (user[exData][extra.CooperateCopyData] ?? {}) as ById<Win>;
  for (const win of Object.values(wins)) bringBack(win, now, 2);
}

/** Each boss opens the way to the next for the rest of the week. */
export function reachableBoss(player: Player, bossId: unknown, now: number): Row {
  const row = CHAIN.find(({ id }) => id === bossId) ?? refuse('noBossInfo');
  const before = CHAIN.find(({ nextCopy }) => nextCopy === row.id);
  return !before || hasWonThisWeek(player, before.id, now) ? row : refuse('bossOnlock');
}

/** One attempt of a team at a boss and his servants, within a time limit. Each is rewarded once a week. */
export class CooperativeBoss extends FightRoom {
  readonly row: Row;
  override readonly reviveWait = REVIVE_WAIT.choice;
  /** Those for whom the map was made. */
  private readonly team: readonly Player[];
  private readonly company = new Company(this);
  private isOver = false;
  /** When the last of the team had come. */
  private completeAt = Infinity;
  /** What each has won here. */
  private readonly won = new Map<number, Spoils>();

  constructor(game: GameService, row: Row, team: readonly Player[]) {
    super(game);
    this.row = row;
    this.team = team;
    this.boss = this.addMonster(row.id, this.ground.middle);
    this.callServants();
  }

  get isRunning(): boolean {
    return !this.isOver;
  }

  override mayAttack(): boolean {
    return false;
  }

  /** Neighbours keep the servants off the players. */
  override usualTarget(member: Member): TargetRecord {
    const servant = [...this.monsters.values()].find((monster) => monster !== this.boss);
    return member.isNeighbour && servant ? servant.asTarget : super.usualTarget(member);
  }

  protected override admit(player: Player): void {
    if (!this.team.includes(player) || (this.isOver && !this.isWon)) refuse('teamInCopy');
  }

  protected override wake(): void {
    if (this.isOver) return;
    super.wake();
    this.timers.after(PATIENCE, () => this.begin());
    this.timers.every(SERVANTS.every, () => this.callServants());
    this.timers.after(this.row.cooperateCopyTime! * SECOND, () => this.end(1));
  }

  protected override welcome(member: Member): void {
    super.welcome(member);
    if (this.isWon) return this.receiveLate(member);
    const absent = this.team.filter(({ id }) => !this.members.has(id));
    const neighbour = absent.find(isNeighbour);
    if (neighbour) this.enter(neighbour);
    else if (absent.length === 0) this.begin();
  }

  private begin(): void {
    this.completeAt = Math.min(this.completeAt, this.now);
  }

  protected override worthOf(_member: Member, monster: Monster, hurt: number): number {
    if (monster !== this.boss) return hurt;
    const share = Math.min(1, Math.max(0, this.now - this.completeAt) / HOLDS_OUT);
    return Math.min(hurt, Math.max(0, monster.hp - Math.ceil(monster.maxHp * (1 - share))));
  }

  protected override sleep(): void {
    this.isOver = true;
  }

  protected override beat(): void {
    this.company.act();
  }

  private callServants(): void {
    const kinds = readNumbers(this.row.littleMonster);
    const count = Math.min(SERVANTS.wave, SERVANTS.most + 1 - this.monsters.size);
    const wave = Array.from({ length: count }, (_, n) =>
      this.addMonster(kinds[n % kinds.length], around(this.ground.middle, SERVANTS.ring, this.random.next())),
    );
    if (count > 0)
      this.tellAll(
        'syncMonsterEnter',
        wave.map(({ record }) => record),
      );
  }

  protected override struck(member: Member, _monster: Monster, hurt: number): void {
    this.ranks.of(member).hurt += hurt;
  }

  protected override slain(_member: Member, monster: Monster): void {
    if (monster.npcId !== this.row.id) return;
    const ids = new Set([...this.members.keys(), ...this.ranks.players.map(({ userId }) => userId)]);
    this.crown(this.team.filter((one) => ids.has(one.id) && !isNeighbour(one)));
    this.end(0);
  }

  private get isWon(): boolean {
    return this.won.size > 0;
  }

  /** No way leads on from the last boss, so his victors go back, each by himself. */
  get isLastWon(): boolean {
    return this.isWon && !this.row.nextCopy;
  }

  /** His map took longer to load than the fight. */
  private receiveLate(member: Member): void {
    this.crown([member.player]);
    this.tell(member, 'syncOver', { ret: 0 });
  }

  private crown(players: readonly Player[]): void {
    const newcomers = players.filter(({ id }) => !this.won.has(id));
    const spoils = this.game.act(({ callOf }) => newcomers.map((player) => this.reward(callOf(player))));
    for (const [place, { id }] of newcomers.entries()) this.won.set(id, spoils[place]);
    for (const player of players) this.showResult(player);
  }

  private reward(call: Call): Spoils {
    const { row } = this;
    const { player, now, random } = call;
    const spoils = hasWonThisWeek(player, row.id, now) ? [] : drop(row.RewardOwner, 1, 1, random);
    mailSpoils(call, {
      bossId: row.id,
      copyType: copyTypeKey.cooperate,
      title: '通关奖励',
      spoils,
      series: '组队剧情',
    });
    ((player.user[exData][extra.CooperateCopyData] ??= {}) as ById<Win>)[row.id] = [1, 0, now];
    player.did(bossDeeds.cooperativeWins);
    return spoils;
  }

  /** Its button leads the team on, so whoever takes over the lead after a victory needs it again. */
  showResult({ id }: Player): void {
    const [member, items] = [this.members.get(id), this.won.get(id)];
    if (!member || !items) return;
    // Only players without a team are led back.
    if (this.isLastWon) this.tell(member, 'syncTeam', null);
    this.tell(member, 'syncResult', { owner: id, items, bossNpcId: this.row.id });
  }

  /** The servants flee with their master's end, or with the team's. */
  private end(ret: 0 | 1): void {
    this.isOver = true;
    this.timers.clear();
    for (const monster of this.monsters.values()) {
      if (ret === 0) this.tellAll('syncHp', { id: monster.id, hp: 0 });
      this.removeMonster(monster);
    }
    this.tellAll('syncOver', { ret });
  }
}
