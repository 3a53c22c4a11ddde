import type { Direction } from '../../../defs/enums/world';
import { AnimationWrapper } from '../../../widgets/anim/AnimationWrapper';

/** The sprite of an entity on the map: its place, its size and where it looks. */
export class RoleSprite extends AnimationWrapper {
  /** Unset until the entity turns for the first time. */
  aspect: Direction | undefined = undefined;
}
