/*
 * Keeps the pictures of the eggs on the map and takes the player through picking one. A tap
 * chooses an egg and starts the approach; on arrival the pick is requested, and the service's
 * answer comes back through change. There the record is replaced, the progress circle shown or
 * removed, and a taken egg flies off or disappears. chosen and circle belong to the egg of the
 * moment, and forget ends both together.
 */
import { Game } from '../../core/app/Game';
import { ResFolder, ResType } from '../../defs/consts/resources';
import * as Lang from '../../defs/lang';
import { type ChestRecord, ChestStatus } from '../../defs/protocol/battleMessages';
import { getLang } from '../../defs/util/lang';
import { getResPath } from '../../defs/util/resPath';
import { Picture } from '../../platform/controls/Picture';
import { middleOfMap } from '../../widgets/overFight';
import { BattleMgr } from '../BattleMgr';
import { onTap } from '../city/walking';
import { Flight } from '../Flight';
import { MapView } from '../MapView';
import type { Approach } from './Approach';
import { BossBattle } from './BossBattle';
import { PickCircle } from './hud/Pickings';

const COLOURED = 1_300_012;
const CIRCLE = { seconds: 2, belowMiddle: 150 };

class Egg extends Picture {
  declare info: ChestRecord;
}

/** The eggs that lie about after the guild war. The player picks one at a time. */
export class Eggs {
  private readonly shown = new Map<number, Egg>();
  private readonly flight = new Flight();
  private chosen: Egg | undefined;
  private circle: PickCircle | undefined;

  constructor(
    private readonly battle: BossBattle,
    private readonly approach: Approach,
  ) {}

  add(records: readonly ChestRecord[]): void {
    // An egg that is already on the map keeps its picture, so a repeated list adds nothing for it.
    for (const info of records.filter(({ id }) => !this.shown.has(id))) {
      const egg = new Egg();
      egg.info = info;
      egg.skin = getResPath(
        ResType.rt_commRes,
        info.itemId === COLOURED ? 'egg_color' : 'egg_gold',
        ResFolder.ui_fight,
      );
      egg.moveTo(info.x, info.y);
      onTap(egg, this, () => this.choose(egg));
      MapView.instance!.addChild(egg);
      this.shown.set(info.id, egg);
    }
  }

  private choose(egg: Egg): void {
    // A second tap on the chosen egg must not restart the walk or the pick.
    if (egg === this.chosen) return;
    const { pickedNum = 0, pickMax = 0 } = this.battle.selfInfoData;
    // The former targets are dropped even if the egg is then refused.
    this.battle.clearTargets();
    if (egg.info.status !== ChestStatus.free) return Game.instance.error(getLang(Lang.eggBeingTaken));
    // A limit of 0 or a missing one means no limit. With a limit of 3, the fourth egg is refused.
    if (pickMax > 0 && pickedNum >= pickMax) return Game.instance.error(getLang(Lang.basketFull));
    this.chosen = egg;
    // The record is read from the egg on arrival, not at the tap, because change may have replaced
    // it during the walk. pick therefore checks the latest status.
    this.approach.start(
      () => this.chosen,
      () => this.pick(egg.info),
    );
  }

  private pick({ id, status }: ChestRecord): void {
    if (status === ChestStatus.free) this.battle.battleEntity.pickChest({ chestId: id });
    else Game.instance.error(getLang(Lang.othersWereFaster));
  }

  /** What the battle service tells of one egg. */
  change(info: ChestRecord): void {
    const egg = this.shown.get(info.id);
    if (!egg) return;
    const isOwn = info.ownerId === BattleMgr.userId;
    egg.info = info;
    // While the status is picking, the choice stays. Free or taken ends it, and the circle goes
    // with it.
    if (egg === this.chosen && info.status !== ChestStatus.picking) this.forget();
    if (info.status === ChestStatus.picking && isOwn) {
      // A repeated message would otherwise leave the earlier circle on the screen.
      this.circle?.destroy();
      this.circle = PickCircle.show(CIRCLE.seconds, CIRCLE.seconds, middleOfMap() + CIRCLE.belowMiddle);
      this.circle.m_box_Tips.visible = false;
    }
    if (info.status !== ChestStatus.taken) return;
    // Removed from the map before the flight begins, so clear does not destroy an egg that is in
    // the air; it stops the flight instead.
    this.shown.delete(info.id);
    if (isOwn) this.flight.start(egg);
    else egg.destroy();
  }

  /** Leaves the chosen egg to others. */
  letGo(): void {
    const info = this.chosen?.info;
    // Only an egg that the record gives to the player is handed back. On the way to an egg there
    // is nothing to undo but the choice.
    if (info?.ownerId === BattleMgr.userId) this.battle.battleEntity.unpickChest({ chestId: info.id });
    this.forget();
  }

  private forget(): void {
    this.chosen = undefined;
    this.circle?.destroy();
  }

  clear(): void {
    this.forget();
    this.flight.stop();
    for (const egg of this.shown.values()) egg.destroy();
    this.shown.clear();
  }
}
