/*
 * Binds a bar from a pool to a target entity for as long as the target lasts. The constructor
 * takes the bar, listens to the target's updates, hangs the bar and fills it once. Later updates
 * go to SNameRender while the target is active; the first one after that starts a timer, at whose
 * end the render's own entity is removed. dtor undoes these steps and gives the bar back.
 */
import { clock } from '../../../platform/clock/Clock';
import { get, restore } from '../../../core/base/pool';
import type { PlainRecord } from '../../../core/base/values';
import { Component } from '../../../core/ecs/Component';
import type { Entity } from '../../../core/ecs/Entity';
import { CpType, EntityEvent } from '../../../defs/enums/world';
import type { BattleMap } from '../battlefield';
import type { CAnimRender } from '../render/CAnimRender';
import { RoleWorld } from '../RoleWorld';
import { BossFightBar } from './BossFightBar';
import { BossNormalBar } from './BossNormalBar';
import type { BarClass, BarNames, NameBar } from './NameBar';
import { NameBarBase } from './NameBarBase';
import { NameBarMain } from './NameBarMain';
import { SNameRender } from './SNameRender';

export type { BarClass, BarNames } from './NameBar';

export interface NameRenderValues {
  target: Entity;
  viewCF: BarClass;
  /** Holds the bars of bosses; others hang on their role. */
  root?: BattleMap | undefined;
  exInfo?: BarNames | undefined;
}

/** How long a role fades when it dies. */
const FADE = 400;

/** The bar of a role. It follows what the role tells and leaves with it. */
export class CNameRender extends Component {
  static readonly main: BarClass = NameBarMain;
  static readonly other: BarClass = NameBarBase;
  static readonly boss: BarClass = BossFightBar;
  static readonly bossNormal: BarClass = BossNormalBar;

  override type = CpType.NameRender;
  readonly target: Entity;
  readonly viewCF: BarClass;
  readonly bar: NameBar;
  private isLeaving = false;

  constructor(values: PlainRecord & NameRenderValues, entity?: Entity) {
    super(values, entity);
    this.target = values.target;
    this.viewCF = values.viewCF;
    this.bar = get(this.viewCF.PNAME, this.viewCF);
    this.bar.centerX = this.bar.centerY = NaN;
    this.target.on(EntityEvent.update, this.dataChanged, this);
    if (entity) entity.transform = this.bar;
    this.hang();
    // Set before the first fill, so that the bar can already use it there; undefined wipes what an
    // earlier owner had.
    this.bar.m_exInfo = values.exInfo;
    this.bar.updateNameViewShow(this.target);
  }

  /** Puts the bar where it belongs. */
  hang(): void {
    // Without a root and without a transform of the target the bar stays without a parent, and
    // SNameRender tries again at the next update.
    const root = this.get<BattleMap>('root');
    if (root) root.addChild(this.bar, true);
    else this.target.transform?.add(this.bar);
  }

  private dataChanged(role: Entity): void {
    if (role.actived) {
      SNameRender.execute(this);
    } else if (!this.isLeaving) {
      // Later updates of the inactive role must not start the wait again.
      this.isLeaving = true;
      // A delayDie of 100 makes the bar leave after 500 ms.
      const delay = role.getComponent<CAnimRender>(CpType.AnimRender)?.delayDie ?? 0;
      clock.timers.once(FADE + delay, this, this.leave);
    }
  }

  private leave(): void {
    if (this.entity) RoleWorld.instance.removeEntity(this.entity);
  }

  override dtor(): void {
    // A second run would put the same bar into its pool twice, and two roles would then share it.
    if (this.destroyed) return;
    const { bar } = this;
    clock.timers.clear(this, this.leave);
    this.target.off(EntityEvent.update, this.dataChanged, this);
    // A role that was taken away alive took its bar along.
    if (!bar.destroyed) {
      bar.rest?.();
      bar.m_exInfo = undefined;
      bar.offAll();
      bar.detach();
      // Comes last, when the bar is at rest, without listeners and without a parent, for the next
      // get may hand it out.
      restore(this.viewCF.PNAME, bar);
    }
    super.dtor();
  }
}
