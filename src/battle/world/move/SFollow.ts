import { System } from '../../../core/ecs/System';
import { CpType } from '../../../defs/enums/world';
import type { CFollow } from './CFollow';

/** Sends followers back to their leader when they have left their distance. */
export class SFollow extends System<CFollow> {
  constructor() {
    super(CpType.Follow, 5);
  }

  override execute(_component: CFollow): boolean {
    return true;
  }
}
