/*
 * Puts the chests of the battle service on the map and leads the player to the one he taps. A tap
 * passes through choose to approach, which repeats itself by timer until he is near enough, then
 * asks for the chest and shows a ring. The fields chosen and isOnTheWay hold the state of that one
 * attempt, and forget resets them together with the timer. News of a chest comes back through
 * change, which may end the attempt.
 */
import { clock } from '../../platform/clock/Clock';
import { Picture } from '../../platform/controls/Picture';
import { Game } from '../../core/app/Game';
import { ResFolder, ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { type ChestRecord, ChestStatus, type OwnRecord } from '../../defs/protocol/battleMessages';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { BattleMgr } from '../BattleMgr';
import { Flight } from '../Flight';
import { MapView } from '../MapView';
import type { OwnRole } from './OwnRole';
import { PickRing } from './PickRing';
import { onTap } from './walking';

/**
 * He has arrived when closer than this; at exactly 60 he still walks.
 */
const REACH = 60;
const LOOK = 150;

class Chest extends Picture {
  declare info: ChestRecord;
}

/** Treasure that lies in the city while the goddess is there. The player opens one chest at a time. */
export class Chests {
  private readonly me: OwnRole;
  private readonly leaveOthers: () => void;
  private readonly shown = new Map<number, Chest>();
  private chosen: Chest | undefined;
  private isOnTheWay = false;
  private record: OwnRecord = {};
  private ring: PickRing | undefined;
  private readonly flight = new Flight();

  /** `leaveOthers` is called when the player sets out for a chest. */
  constructor(me: OwnRole, leaveOthers: () => void) {
    this.me = me;
    this.leaveOthers = leaveOthers;
  }

  count(record: OwnRecord = {}): void {
    this.record = record;
  }

  add(records: readonly ChestRecord[]): void {
    for (const info of records) {
      // A chest already on the map keeps its old record here; change is what replaces it.
      if (this.shown.has(info.id)) continue;
      const chest = new Chest();
      chest.info = info;
      chest.skin = getResPath(ResType.rt_commRes, 'co_re_box1', ResFolder.ui_left);
      chest.moveTo(info.x, info.y);
      onTap(chest, this, () => this.choose(chest));
      MapView.instance!.addChild(chest);
      this.shown.set(info.id, chest);
    }
  }

  /** An empty list ends the treasure hunt. A ring that is closing still closes. */
  clear(): void {
    for (const chest of this.shown.values()) chest.destroy();
    this.shown.clear();
    this.forget();
  }

  // ---- opening one

  private choose(chest: Chest): void {
    const { pickedNum = 0, pickMax = 0 } = this.record;
    // Before any count is known both numbers are 0 and nothing is barred; 9 of 9 is.
    if (pickedNum > 0 && pickedNum >= pickMax) {
      Game.instance.msgBox(getLang(Lang.chestsDone));
      return;
    }
    if (chest === this.chosen) return;
    // This comes before chosen is set, since it gives up the previous chest and clears the field.
    this.letGo();
    this.leaveOthers();
    if (!this.me.entity) return;
    this.chosen = chest;
    this.approach();
  }

  private approach(): void {
    const { chosen } = this;
    if (!chosen || !this.me.entity) return;
    this.isOnTheWay = this.me.distanceTo(chosen) >= REACH;
    if (this.isOnTheWay) {
      this.me.goStraight(chosen);
      clock.timers.once(LOOK, this, this.approach);
    } else if (chosen.info.status === ChestStatus.picking) {
      Game.instance.msgBox(getLang(Lang.othersWereFaster));
    } else {
      BattleMgr.battleEntity.pickChest({ chestId: chosen.info.id });
      this.ring?.destroy();
      this.ring = PickRing.show(this.record);
    }
  }

  /** The player goes elsewhere. A chest that he is opening already still opens. */
  turnBack(): void {
    if (this.isOnTheWay) this.letGo();
  }

  /** Leaves the chosen chest to others. */
  letGo(): void {
    if (!this.chosen) return;
    this.ring?.destroy();
    // Sent also for a chest he was merely walking to; the id must be read before forget clears
    // chosen.
    BattleMgr.battleEntity.unpickChest({ chestId: this.chosen.info.id });
    this.forget();
  }

  private forget(): void {
    this.chosen = undefined;
    this.isOnTheWay = false;
    // Otherwise a look left over from this chest would go on for the next one.
    clock.timers.clear(this, this.approach);
  }

  /** What the battle service tells of one chest. */
  change(info: ChestRecord): void {
    const chest = this.shown.get(info.id);
    if (!chest) return;
    chest.info = info;
    const isChosen = chest === this.chosen;
    if (info.status === ChestStatus.taken) {
      // Once out of the map, a taken chest is no longer destroyed by clear, so a flight in
      // progress keeps its picture.
      this.shown.delete(info.id);
      if (isChosen) this.flight.start(chest);
      else chest.destroy();
    }
    if (isChosen && info.status !== ChestStatus.picking) this.forget();
  }

  stopFlight(): void {
    this.flight.stop();
  }

  end(): void {
    this.clear();
    // clear leaves the ring standing, so the end of the visit removes it here.
    this.ring?.destroy();
    this.stopFlight();
  }
}
