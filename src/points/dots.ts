import { Game } from '../core/app/Game';
import type { DotName } from '../core/model/dots';
import { prop_PointEntity as numbers } from '../defs/models/pointEntity';
import { screens } from '../defs/screens/screens';
import { PointChecker } from '../model/point/PointChecker';
import { isUnlocked } from '../model/unlocked';

export type { DotName };

/**
 * Computes what is told under a key: one dot, a number of dots, or an entry for each cell of a list; nothing is told
 * without a value. It is given what the screen asks about, or an empty record.
 */
export type Part = (about: never) => unknown;

export interface Dots {
  /** What screens are told, by key. */
  readonly tells: { readonly [K in DotName]?: Part };
  /** Whether any of it would show, where the told dots do not say so. */
  readonly isLit?: Part;
  /** Screens are told also when only the button above asks. */
  readonly always?: boolean;
}

/**
 * How each key is decided. Most tell only their own dot. Tables are written with `satisfies`: their keys are what
 * screens can ask for.
 */
export type DotTable = { readonly [K in DotName]?: Part | Dots };

/** Whether a value shows a dot: a flag, a count, or some entry of a list. */
const lights = (told: unknown): boolean =>
  typeof told === 'object' ? Object.values(told ?? {}).some(lights) : Boolean(told);

/** The dot of a button above others: keys and own tests are asked, up to the first that says yes. */
export const any =
  (...parts: readonly (DotName | Part)[]) =>
  (about: unknown): boolean =>
    parts.some((part) =>
      typeof part === 'string' ? PointChecker.ask(part, about, true) : lights(part(about as never)),
    );

/** The dot of a button that leads to a screen. Nothing calls the player to one that he cannot enter. */
export const entry =
  (screen: keyof typeof screens, ...parts: readonly (DotName | Part)[]) =>
  (about: unknown): boolean =>
    Game.instance.checkOpen(screens[screen].url)?.isOpen !== false && any(...parts)(about);

/** Whether the player has unlocked a feature, by its row of the opening table. */
export const checkOpen = isUnlocked;

/** Decides a key as its row says. */
export class DotChecker extends PointChecker {
  private readonly parts: readonly (readonly [key: DotName, part: Part])[];
  private readonly isLit: Part;
  private readonly isAlwaysTold: boolean;

  constructor({ tells, isLit, always = false }: Dots) {
    super();
    this.parts = Object.entries(tells) as [DotName, Part][];
    this.isLit = isLit ?? any(...Object.values(tells));
    this.isAlwaysTold = always;
  }

  override cal(asked: unknown = null, isOR = false): boolean {
    const about = (asked ?? {}) as never;
    if (isOR && !this.isAlwaysTold) return lights(this.isLit(about));
    const told = this.parts.map(([key, part]) => [numbers[key], part(about)] as const);
    for (const [key, value] of told) if (value !== undefined) this.setOne(key, value);
    return told.some(([, value]) => lights(value));
  }
}
