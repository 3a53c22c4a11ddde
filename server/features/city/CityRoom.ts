import { rowOf } from '../../../content/data';
import { goldOfMinute, TOP_LEVEL } from '../../../content/tables/curves';
import { spItemIdKey as item } from '../../../src/defs/enums/items';
import { RoleType } from '../../../src/defs/enums/world';
import type { ChestRecord, Position } from '../../../src/defs/protocol/battleMessages';
import { dsConsts } from '../../../src/defs/protocol/dsConsts';
import { MINUTE } from '../../../src/rules/time/serverDays';
import { shownHeroes } from '../../players/shownHeroes';
import { distance, type Point } from '../../rooms/grounds';
import type { Member } from '../../rooms/Member';
import { Chest } from '../../rooms/Prize';
import { readPositions, Room, type Sent } from '../../rooms/Room';
import type { Timer } from '../../services/Schedule';
import { isSameDay, isSunday } from '../../services/serverDay';
import { keepsake } from '../Feature';
import { guildOf } from '../guild/guilds';
import { openTimes } from '../time/openTimes';

const time = dsConsts.OpenTimeData;
const { id: heroId } = dsConsts.HeroEntity;
const { otherDataList } = dsConsts.ShowHeroData;

/** Chests that lie in the city at a time, and those that one player may open on a day. */
const CHESTS = 6;
const MOST = 9;
const SECONDS_TO_OPEN = 2;
/** Where chests may lie. */
const PLACES = [
  [640, 980],
  [760, 1300],
  [1120, 1340],
  [1240, 1140],
  [880, 900],
  [720, 1560],
  [1180, 1580],
  [940, 1720],
  [620, 1140],
  [1320, 1260],
].map(([x, y]) => ({ x, y }));
const MINUTES_OF_GOLD = 5;
const STONES = 3;

/** Whoever comes closer to somebody than this is shown aside. */
const SAME_SPOT = 60;
/** Where he stands then: to the side, since figures are taller than broad. */
const ASIDE = [
  [95, 0],
  [-95, 0],
  [80, 50],
  [-80, 50],
  [80, -50],
  [-80, -50],
] as const;
/** A walk is told step by step. It is over when no step follows. */
const REST = 1000;

const opened = keepsake('treasure', () => ({ count: 0, at: 0 }));

const lookOf = ({ iconId, guild, player }: Member): string =>
  JSON.stringify([iconId, guild.name, shownHeroes(player)[otherDataList]]);

/** Others see the first hero of a team, whichever of them the player walks about with. */
const seenAs = ({ player }: Member, [position]: readonly Position[]): Position[] =>
  position ? [{ ...position, id: player.state.heroes[0][heroId] }] : [];

const spotOf = ({ places }: Member): Position | undefined => places.values().next().value;

/** The city of one server. While the goddess is there, chests lie about and every visitor gains experience. */
export class CityRoom extends Room {
  /** What others see of each visitor, to notice changes. */
  private readonly looks = new WeakMap<Member, string>();
  private readonly walks = new WeakMap<Member, Timer>();

  /** She comes for an hour a day, and rests on Sundays. */
  private get isGoddessHere(): boolean {
    const { now } = this;
    const times = openTimes(now, this.game.world.openedAt);
    return !isSunday(now) && now >= times[time.godnessOpenTime] && now <= times[time.godnessEndTime];
  }

  protected place(member: Member, { posArr }: Sent): void {
    for (const position of seenAs(member, readPositions(posArr))) member.places.set(position.id, position);
  }

  override move(member: Member, posArr: Position[]): void {
    super.move(member, seenAs(member, posArr));
    this.walks.get(member)?.cancel();
    this.walks.set(
      member,
      member.timers.after(REST, () => this.makeRoom(member)),
    );
  }

  /** Everybody stands in the middle of his own screen. Others on the same spot are shown beside him. */
  private makeRoom(member: Member): void {
    const spot = spotOf(member);
    for (const other of this.members.values()) {
      const his = spotOf(other);
      if (other === member || !spot || !his || distance(spot, his) >= SAME_SPOT) continue;
      this.showBeside(member, other, spot);
      this.showBeside(other, member, his);
    }
  }

  private showBeside(viewer: Member, { id, places }: Member, spot: Point): void {
    const [x, y] = ASIDE[id % ASIDE.length];
    const posArr = [...places.values()].map((seen) => ({ ...seen, x: spot.x + x, y: spot.y + y }));
    this.tell(viewer, 'syncPos', { id, type: RoleType.player, posArr });
  }

  protected override admit(): void {
    this.layOutChests();
  }

  protected override wake(): void {
    this.timers.every(MINUTE, () => this.layOutChests());
  }

  protected override welcome(member: Member): void {
    this.looks.set(member, lookOf(member));
    this.tellCount(member);
    this.makeRoom(member);
    member.timers.every(MINUTE, () => {
      if (!this.isGoddessHere) return;
      const exp = rowOf('c_lvl', Math.min(member.level, TOP_LEVEL))?.goldnessExp ?? 0;
      this.game.actFor(member.player, ({ player }) => player.give([[item.exp, exp]]));
    });
  }

  /** Others see it when somebody puts on something else, or joins or leaves a guild. */
  noticeLook(member: Member): void {
    member.guild = guildOf(this.game, member.id);
    const look = lookOf(member);
    if (look === this.looks.get(member)) return;
    this.looks.set(member, look);
    this.tellAll('syncPlayerProfile', member.record, member);
  }

  /** Puts new chests in the place of those that were opened, or takes all away when the goddess has left. */
  private layOutChests(): void {
    const { chests } = this;
    if (!this.isGoddessHere) {
      if (chests.size > 0) this.tellAll('synChestList', { chestList: [] });
      for (const chest of chests.values()) chest.remove();
      return;
    }
    const hasJustCome = chests.size === 0;
    const fresh: ChestRecord[] = [];
    while (chests.size < CHESTS) {
      const lying = [...chests.values()].map(({ record }) => record);
      const place = this.random.pick(
        PLACES.filter(({ x, y }) => !lying.some((one) => one.x === x && one.y === y)),
      )!;
      fresh.push(
        new Chest(this, { place, seconds: SECONDS_TO_OPEN, won: (member) => this.open(member) }).record,
      );
    }
    if (hasJustCome) this.tellAll('synChestList', { chestList: fresh });
    else if (fresh.length > 0) this.tellAll('syncChestEnter', fresh);
  }

  private countOf({ player }: Member): number {
    const { count, at } = opened(player);
    return isSameDay(at, this.now) ? count : 0;
  }

  protected override mayPick(member: Member): boolean {
    return this.countOf(member) < MOST;
  }

  private open(member: Member): void {
    this.game.actFor(member.player, ({ player, now }) => {
      Object.assign(opened(player), { count: this.countOf(member) + 1, at: now });
      player.give([
        [item.gold, Math.round(MINUTES_OF_GOLD * goldOfMinute(member.level))],
        [item.intensify, STONES],
      ]);
    });
    this.tellCount(member);
  }

  private tellCount(member: Member): void {
    this.tell(member, 'syncSelf', { pickedNum: this.countOf(member), pickMax: MOST });
  }
}
