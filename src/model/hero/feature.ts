import type { cmdID, prop_HeroManagerEntity } from '../../defs/models/heroManagerEntity';
import type { HeroManagerEntity } from './HeroManagerEntity';

export type HeroCommand = (typeof cmdID)[keyof typeof cmdID];
export type HeroValue = keyof typeof prop_HeroManagerEntity;

/** Works on the roster with the parameters of a screen or with what the server sent. */
export type HeroStep = (heroes: HeroManagerEntity, data: never) => unknown;

/** A feature of the heroes: what it does for the screens, for the server, and what it tells. */
export interface HeroFeature {
  /** Wishes of the screens. */
  readonly commands?: { readonly [C in HeroCommand]?: HeroStep };
  /** Answers and pushes of the server. What a step returns goes to the waiting screen. */
  readonly answers?: { readonly [C in HeroCommand]?: HeroStep };
  /** Builds the values that screens watch; nothing is told when there is nothing. */
  readonly values?: { readonly [V in HeroValue]?: HeroStep };
}
