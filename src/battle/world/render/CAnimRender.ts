import type { PlainRecord } from '../../../core/base/values';
import { Component } from '../../../core/ecs/Component';
import type { Entity } from '../../../core/ecs/Entity';
import { Action, CpType, type Direction } from '../../../defs/enums/world';
import { clock } from '../../../platform/clock/Clock';
import { type BattleMap, battlefield } from '../battlefield';
import { RoleSprite } from './RoleSprite';

export interface AnimRenderValues {
  /** Folder and first letter of the atlases. */
  prefix: string;
  id: number | string;
  action: Action;
  subAction?: string;
  aspect?: Direction;
  parent?: BattleMap | undefined;
  x?: number;
  y?: number;
  zOrder?: number;
  /** Shown without any picture. */
  noPlay?: boolean;
  interval?: number;
  delayDie?: number;
  fadesIn?: boolean;
}

/** What an entity looks like. It makes the entity's sprite, so it comes before all that read its place. */
export class CAnimRender extends Component {
  /** Milliseconds per frame of running and other endless actions. */
  static readonly interval = 80;
  static readonly IdleInterval = 130;
  /** For attack and magic. */
  static readonly AttackInterval = 70;

  override type = CpType.AnimRender;
  readonly sprite: RoleSprite;
  isDying = false;

  constructor(values: PlainRecord & AnimRenderValues, entity?: Entity) {
    super(values, entity);
    this.sprite = new RoleSprite(values);
    this.sprite.needsBody = !values.prefix.startsWith('angel');
    if (values.fadesIn) this.sprite.fadeIn();
    values.parent?.addChild(this.sprite);
    if (entity) entity.transform = this.sprite;
  }

  get prefix(): string {
    return this.get('prefix')!;
  }
  get parent(): BattleMap | undefined {
    return this.get('parent');
  }
  get noPlay(): boolean {
    return this.get('noPlay') === true;
  }
  get interval(): number {
    return this.get<number>('interval') || CAnimRender.interval;
  }
  /** Milliseconds between the end of the death fade and its notice. */
  get delayDie(): number {
    return this.get('delayDie') ?? 0;
  }

  get id(): number | string {
    return this.get('id')!;
  }
  set id(id: number | string) {
    this.markDirty('id', id);
  }

  get action(): Action {
    return this.get('action')!;
  }
  set action(action: Action) {
    this.sprite.isRunning = action === Action.run;
    if (this.sprite.isRunning) this.leaveFoe();
    if (action !== Action.idle) this.sprite.runsAside = undefined;
    this.markDirty('action', action);
  }

  get subAction(): string | undefined {
    return this.get('subAction');
  }
  set subAction(text: string | undefined) {
    this.markDirty('subAction', text);
  }

  get aspect(): Direction | undefined {
    return this.get('aspect');
  }
  /** Nothing and negative facings leave it as it is. */
  set aspect(aspect: Direction | -1 | undefined) {
    if (aspect === undefined || aspect === null || aspect < 0) return;
    if (aspect !== this.aspect) this.leaveFoe();
    if (this.get('glance') !== undefined) this.markDirty('glance', undefined);
    this.markDirty('aspect', aspect);
    this.sprite.aspect = aspect as Direction;
  }

  /**
   * Where the picture looks, which may be at somebody to whom the role has not turned. Rules of the fight use `aspect`.
   */
  get drawnAspect(): Direction | undefined {
    const { isRunning, isBeforeTeam, looksTo, runsAside } = this.sprite;
    if (runsAside !== undefined) return runsAside;
    if (isRunning && !isBeforeTeam) return this.aspect;
    return looksTo ?? this.get('glance') ?? this.aspect;
  }
  /** What the picture does. It may still run where its role is already. */
  get drawnAction(): Action {
    return this.sprite.runsAside === undefined ? this.action : Action.run;
  }
  /** Lets the picture of an idle role run, or stand again. */
  runAside(aspect: Direction | undefined): void {
    if (this.action !== Action.idle || aspect === this.sprite.runsAside) return;
    this.sprite.runsAside = aspect;
    this.dirty = true;
  }
  glance(aspect: Direction | -1): void {
    if (aspect >= 0) this.markDirty('glance', aspect);
  }
  /** In a duel everybody keeps his eyes on the others, and so does a boss before the player's team. */
  private leaveFoe(): void {
    if (battlefield.kind.formation !== 'rows' && !this.sprite.isBeforeTeam) this.sprite.looksTo = undefined;
  }

  override dtor(): void {
    if (this.destroyed) return;
    clock.timers.clearAll(this);
    this.sprite.changeTo();
    this.sprite.destroy();
    super.dtor();
  }
}
