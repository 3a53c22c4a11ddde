import type { Kind } from '../kind';
import { LIGHTS } from './effectSeries';
import { FIGURES } from './figureSeries';
import { maps } from './maps';
import { toKind } from './series';

export const FIGURE_KINDS = FIGURES.map(toKind);
export const LIGHT_KINDS = LIGHTS.map(toKind);

/** Everything that moves or lies in the world: figures, effects, titles and maps. */
export const WORLD_KINDS: Kind[] = [...FIGURE_KINDS, ...LIGHT_KINDS, maps];
