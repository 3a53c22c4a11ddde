/*
 * Runs the timed holding of things on the map and settles who gets them. `take` makes a member the
 * holder and starts a timer among his own; when it runs out, the hold ends, `goTo` hands the prize
 * over and `won` is called last. `release` ends a hold early and tells the room. The member's
 * `holding` and the prize's `holder` point at each other, so they are set and cleared together.
 */
import { RoleType } from '../../src/defs/enums/world';
import {
  type ChestRecord,
  ChestStatus,
  GatherStatus,
  type MonsterRecord,
} from '../../src/defs/protocol/battleMessages';
import { SECOND } from '../../src/rules/time/serverDays';
import type { GuildTag } from '../features/guild/guilds';
import type { Timer } from '../services/Schedule';
import type { Point } from './grounds';
import type { Member } from './Member';
import type { Room } from './Room';

export interface PrizeRules {
  readonly place: Point;
  /** How long it has to be held. */
  readonly seconds: number;
  readonly won: (member: Member) => void;
}

/** Something on the map that goes to whoever holds it long enough. One holds it at a time. */
export abstract class Prize {
  readonly id: number;
  protected readonly room: Room;
  protected readonly rules: PrizeRules;
  protected holder: Member | undefined;
  private until = 0;
  private timer: Timer | undefined;

  constructor(room: Room, rules: PrizeRules) {
    this.id = room.newId();
    this.room = room;
    this.rules = rules;
  }

  get place(): Point {
    return this.rules.place;
  }

  protected get secondsLeft(): number {
    // Rounded up: with 2.1 seconds to go it gives 3.
    return this.holder ? Math.ceil((this.until - this.room.now) / SECOND) : 0;
  }

  /** Tells its state to one member, or to the room. */
  protected abstract tell(only?: Member): void;
  protected abstract goTo(winner: Member): void;

  take(member: Member): void {
    // A second taker only gets the present state, told to him alone. The holder himself can't
    // restart his time this way either.
    if (this.holder) return this.tell(member);
    // This has to come before `holding` is set, because letting go of the old prize clears that
    // field.
    member.holding?.release();
    member.holding = this;
    this.holder = member;
    const ms = this.rules.seconds * SECOND;
    this.until = this.room.now + ms;
    this.timer = member.timers.after(ms, () => {
      // From here on the prize has no holder, which is why the winner is passed along.
      this.letGo();
      this.goTo(member);
      this.rules.won(member);
    });
    this.tell();
  }

  release(): void {
    this.letGo();
    this.tell();
  }

  /**
   * Tells nobody; that is left to the caller. It may run twice, as when a chest is won: the timer
   * calls it, then `remove` does, and finds no holder.
   */
  protected letGo(): void {
    this.timer?.cancel();
    if (this.holder) this.holder.holding = undefined;
    this.holder = undefined;
  }
}

/** A chest or an egg; it is gone once it is opened. */
export class Chest extends Prize {
  private readonly itemId: number | undefined;

  constructor(room: Room, rules: PrizeRules, itemId?: number) {
    super(room, rules);
    this.itemId = itemId;
    room.chests.set(this.id, this);
  }

  get record(): ChestRecord {
    const { id, itemId, holder } = this;
    const status = holder ? ChestStatus.picking : ChestStatus.free;
    return {
      id,
      itemId,
      ...this.place,
      status,
      ownerId: holder?.id ?? 0,
      statusEndTime: this.secondsLeft,
    };
  }

  protected tell(only?: Member): void {
    if (only) this.room.tell(only, 'syncChestProfile', this.record);
    else this.room.tellAll('syncChestProfile', this.record);
  }

  protected goTo(winner: Member): void {
    this.remove();
    // The record by now shows a free chest with owner 0, so status and owner are overwritten.
    this.room.tellAll('syncChestProfile', { ...this.record, status: ChestStatus.taken, ownerId: winner.id });
  }

  /** Takes it off the map without a word. */
  remove(): void {
    this.letGo();
    this.room.chests.delete(this.id);
  }
}

/** Stands among the monsters. A sword is gone once it is gathered; a pillar stays and belongs to a guild. */
export class GatherPoint extends Prize {
  guild: GuildTag | undefined;
  private readonly npcId: number;
  private readonly stays: boolean;

  constructor(room: Room, rules: PrizeRules, { npcId, stays = false }: { npcId: number; stays?: boolean }) {
    super(room, rules);
    this.npcId = npcId;
    this.stays = stays;
    room.gatherPoints.set(this.id, this);
  }

  /**
   * `holdingGId` is the guild of whoever is gathering now, `holderGid` that of the last one who
   * finished, or 0 before anyone has.
   */
  get record(): MonsterRecord {
    const { id, npcId, holder, guild } = this;
    return {
      id,
      type: RoleType.gather,
      npcId,
      ...this.place,
      gatherStatus: holder ? GatherStatus.gathering : GatherStatus.free,
      gatherStatusEndTime: this.secondsLeft,
      holdingUserId: holder?.id ?? 0,
      holdingGId: holder?.guild.id ?? 0,
      holderGid: guild?.id ?? 0,
      holderGName: guild?.name ?? '',
    };
  }

  protected tell(only?: Member): void {
    if (only) this.room.tell(only, 'syncMonsterProfile', this.record);
    else this.room.tellAll('syncMonsterProfile', this.record);
  }

  protected goTo(winner: Member): void {
    // Set before anything is told, so that the record already names the new guild.
    this.guild = winner.guild;
    if (this.stays) this.tell();
    else this.remove();
  }

  remove(): void {
    this.letGo();
    this.room.gatherPoints.delete(this.id);
    this.room.tellAll('syncMonsterProfile', { ...this.record, gatherStatus: GatherStatus.gone });
  }
}
