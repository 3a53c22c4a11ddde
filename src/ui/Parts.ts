import type { View } from '../core/screen/View';

/**
 * Classes that layouts nest in others. Each adds itself:
 * `declare module './Parts' { interface Parts { HeroItem: HeroItem } }`
 */
// oxlint-disable-next-line typescript/no-empty-object-type -- filled by the classes' own files
export interface Parts {}

/** The type of a nested class by its name. */
export type Part<N extends string> = N extends keyof Parts ? Parts[N] : View;
