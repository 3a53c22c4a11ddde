import type { Direction } from '../../../defs/enums/world';
import { AnimationWrapper } from '../../../widgets/anim/AnimationWrapper';

/** The sprite of an entity on the map: its place, its size and where it looks. */
export class RoleSprite extends AnimationWrapper {
  /** Unset until the entity turns for the first time. */
  aspect: Direction | undefined = undefined;
  private isFrozen = false;

  /** A frozen role is grey and stands still, whichever animation it gets meanwhile. */
  set frozen(frozen: boolean) {
    this.isFrozen = this.gray = frozen;
    if (frozen) this.stop();
    else this.play();
  }

  override play(start?: number, loop?: boolean): void {
    super.play(start, loop);
    if (this.isFrozen) this.stop();
  }
}
