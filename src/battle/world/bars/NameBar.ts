import type { Entity } from '../../../core/ecs/Entity';
import type { StageNode } from '../../../platform/node/StageNode';

/** What a bar shows instead of what its role says. */
export interface BarNames {
  name?: string;
}

/** A bar that shows how a role does. It is told of every change and works nothing out by itself. */
export interface NameBar extends StageNode {
  m_exInfo: BarNames | undefined;
  updateNameViewShow(target: Entity): void;
  /** Ends what still runs, before the bar waits in its pool. */
  rest?(): void;
}

export interface BarClass {
  new (): NameBar;
  /** Name of its pool. */
  readonly PNAME: string;
}
